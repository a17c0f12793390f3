namespace main;

partial class AppData
{
    public const int GOBJTYPE_GOLFCOM_SEB = 0;
    public const int GOBJTYPE_GOLFCOM_IMG = 1;
    public const int GOBJTYPE_BALL_YARDNUM = 2;
    public const int GOBJTYPE_GUEST = 3;
    public const int GOBJTYPE_PLAYER_USERMODE = 4;
    public const int GOBJTYPE_MAPCHIP = 5;
    public const int GOBJTYPE_QUILLONCOM_SEB = 6;
    public const int GOBJTYPE_QUILLONCOM_IMG = 7;
    public const int GOBJTYPE_COM_SEB = 8;
    public const int GOBJTYPE_COM_IMG = 9;
    public const int GOBJTYPE_COM2 = 10;
    public const int GOBJTYPE_EFFECT_SEB = 11;
    public const int GOBJTYPE_EFFECT_SEB_SCALE = 12;
    public const int GOBJTYPE_MAPCHIP_COLOR = 13;
    public const int GOBJTYPE_VEHICLE = 14;
    public const int GOBJTYPE_GATE_SEB = 15;
    public const int GOBJTYPE_IMAGEELSE_SEB = 16;
    public const int GOBJTYPE_GOLF_COURSENUMBER = 17;
    public const int GOBJTYPE_GOLFCOM_IMG_HALF = 18;

    /// <summary>How much of the depth range the map's picture takes: 1024 / this.</summary>
    public static int ZSCALE = 10;

    public void ClearZSortObjects() { }

    /// <summary>Puts something on the map's drawing list of this frame. Larger depths are drawn later.</summary>
    /// <param name="img">Picture in the pack of the type, or what the type makes of it.</param>
    /// <param name="scale">Percent.</param>
    public void InsertGameObject(int type, int id, int depth, int img, int seb, int frame, int x, int y, bool dark, int layer, int alpha, int scale) { }
    public void zsort(int zlist) { }
    public void DrawZSortObjects(Graphics g, int zlist) { }
}
