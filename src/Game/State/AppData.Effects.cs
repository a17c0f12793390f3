namespace main;

// Short pictures over the map. Positions are map pixels, waits are updates.
partial class AppData
{
    public const int EFF_GETMONEY = 0;
    public const int EFF_SATSMOKE_DEST = 1;
    public const int EFF_DROPITEM = 2;
    public const int EFF_GET_ICON = 3;
    public const int EFF_EFFECT_SPLASH = 4;
    public const int EFF_MAX = 5;

    /// <summary>Of each effect: kind of motion, distance, time of the motion, time until it ends.</summary>
    public static readonly int[][] EFFECT_DATA = [[0, 0, 0, 0], [0, 0, 0, 0], [0, 0, 0, 0], [1, -15, 10, 28], [2, 0, 6, 6]];
    public static readonly int[] EFF_DROPITEM_TIME = [4, 8, 12];

    public Vector<int[]> effect_ = new();

    public void SetEffectData() { }
    public void AddEffectMoneyUp(int sx, int sy, int value, int wait) { }
    public void AddEffectSatSmokeDestruct(int wait, int sx, int sy) { }
    public void Add_effectDropItem(int wait, int sx, int sy) { }
    public void AddEffectVStop(int id, int sx, int sy, int wait, int[] ary) { }
    public void Add_effectAnime(int effId, int wait, int sx, int sy, int value) { }
    public void Update_effect() { }
    public void DrawEffect(Graphics g) { }
}
