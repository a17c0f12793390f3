namespace game;

partial class Character2
{
    /// <summary>On the way home.</summary>
    public const int FLG_GOHOME = 512;

    public const int PARAMI_GOTYPE = 1;

    public const int GOTYPE_FREE = 0;
    public const int GOTYPE_GOHOME = 1;
    public const int GOTYPE_VEHICLEPLACE = 7;
    public const int GOTYPE_VEHICLE_GOAL = 8;

    /// <summary>To the tee.</summary>
    public const int GOTYPE_GOLF_STARTPOS = 10;
    public const int GOTYPE_GOLF_BALLPOS = 11;
    public const int GOTYPE_GOLF_TO_AUTODOOR = 12;

    public int[] paramI_ = new int[103];

    /// <summary>Tile on which it stands.</summary>
    public int[] address_ = new int[2];
    public int flag_;

    /// <summary>Tiles that it still walks to, and which of them is next.</summary>
    public Vector<int[]> routeData_ = new();
    public int routeIndex_;

    /// <summary>Number of the facility that it used last.</summary>
    public int lastUseTenantUID_;
}
