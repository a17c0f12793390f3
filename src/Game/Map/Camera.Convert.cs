namespace game;

// Places. In the world: 100 units a tile, x right and down on the screen, z right and up, y above the ground. As tiles. In
// map pixels: a tile is 60 wide and 30 high, y goes up. In the view: logical pixels, y goes down.
partial class Camera
{
    /// <summary>Side of a tile in the world.</summary>
    public const float MAP_STEP_GW = 100;
    public const float MAP_STEP_GH = 100;

    /// <summary>Size of a tile in map pixels.</summary>
    public const int MAP_STEP_SW = 60;
    public const int MAP_STEP_SH = 30;

    /// <summary>The part of the view that shows the map, and its middle.</summary>
    public static int DRAW_VIEW_X, DRAW_VIEW_Y, DRAW_VIEW_W, DRAW_VIEW_H, DRAW_CENTER_X, DRAW_CENTER_Y;

    // Places on their way from one kind to another.
    static readonly Vector3D work_pos1 = new();
    static readonly int[] temp_s = new int[2];

    public void SetDrawCenter(int viewX, int viewY, int viewW, int viewH)
    {
        (DRAW_VIEW_X, DRAW_VIEW_Y, DRAW_VIEW_W, DRAW_VIEW_H) = (viewX, viewY, viewW, viewH);
        (DRAW_CENTER_X, DRAW_CENTER_Y) = ((viewX + viewW) / 2, (viewY + viewH) / 2);
    }

    // From the world. Single precision, in this order: a ball and its trial shot must land on the same tile.

    public static void ConvertGlobalToScreen(Vector3D g, int[] s) => (s[0], s[1]) =
        ((int)(g.x_ * (MAP_STEP_SW / 2) / MAP_STEP_GW + g.z_ * (MAP_STEP_SW / 2) / MAP_STEP_GH),
        (int)(g.z_ * (MAP_STEP_SH / 2) / MAP_STEP_GH + g.x_ * (-MAP_STEP_SH / 2) / MAP_STEP_GW + (int)g.y_));

    public static void ConvertGlobalToAddress(Vector3D g, int[] a) => (a[0], a[1]) = ((int)(g.x_ / MAP_STEP_GW), (int)(g.z_ / MAP_STEP_GH));

    /// <summary>In half tiles.</summary>
    public static void ConvertGlobalToAddress2(Vector3D g, int[] a) =>
        (a[0], a[1]) = ((int)(g.x_ / (MAP_STEP_GW / 2)), (int)(g.z_ / (MAP_STEP_GH / 2)));

    /// <summary>How far into its tile a place lies, in percent.</summary>
    public static void ConvertGlobalToAddressParcent(Vector3D g, int[] p) => (p[0], p[1]) = ((int)g.x_ % 100, (int)g.z_ % 100);

    public static void ConvertGlobalToCamera(Vector3D g, int[] c)
    {
        ConvertGlobalToScreen(g, c);
        ConvertScreenToCamera(c, c);
    }

    public static void ConvertGlobalToCamera_dynamicRender(Vector3D g, int[] c)
    {
        ConvertGlobalToScreen(g, c);
        ConvertScreenToCamera_dynamicRender(c, c);
    }

    /// <summary>The way across the map picture of a step in the world: x, and y as z.</summary>
    /// <returns>The next call reuses the vector.</returns>
    public static Vector3D Get_globalVecToScreenVec(float vx, float vz)
    {
        work_screenVec.Set(vx, 0, vz);
        ConvertGlobalToScreen(work_screenVec, temp_s);
        work_screenVec.Set(temp_s[0], 0, temp_s[1]);
        return work_screenVec;
    }

    static readonly Vector3D work_screenVec = new();

    // From a tile: its left corner. The height stays.

    public static void ConvertAddressToGlobal(int[] a, Vector3D g) => ConvertAddressToGlobal(a[0], a[1], g);
    public static void ConvertAddressToGlobal(int x, int y, Vector3D g) => g.Set(MAP_STEP_GW * x, g.y_, MAP_STEP_GH * y);
    public static void ConvertAddress2ToGlobal(int[] a, Vector3D g) => ConvertAddress2ToGlobal(a[0], a[1], g);
    public static void ConvertAddress2ToGlobal(int x, int y, Vector3D g) => g.Set(MAP_STEP_GW * x / 2, g.y_, MAP_STEP_GH * y / 2);

    public static void ConvertAddressToScreen(int[] a, int[] s) =>
        (s[0], s[1]) = (MAP_STEP_SW / 2 * (a[0] + a[1]), MAP_STEP_SH / 2 * (a[1] - a[0]));

    // From map pixels.

    public static void ConvertScreenToGlobal(int sx, int sy, Vector3D g) =>
        g.Set((sx - sy * MAP_STEP_SW / MAP_STEP_SH) * MAP_STEP_GW / MAP_STEP_SW, 0, (sx * MAP_STEP_SH / MAP_STEP_SW + sy) * MAP_STEP_GH / MAP_STEP_SH);

    public static void ConvertScreenToGlobal(int[] s, Vector3D g) => ConvertScreenToGlobal(s[0], s[1], g);
    public static void ConvertScreenToGlobal(Vector3D s, Vector3D g) => ConvertScreenToGlobal((int)s.x_, (int)s.y_, g);

    public static void ConvertScreenToAddress(int sx, int sy, int[] a)
    {
        ConvertScreenToGlobal(sx, sy, work_pos1);
        ConvertGlobalToAddress(work_pos1, a);
    }

    public static void ConvertScreenToAddress(int[] s, int[] a) => ConvertScreenToAddress(s[0], s[1], a);
    public static void ConvertScreenToAddress(Vector3D s, int[] a) => ConvertScreenToAddress((int)s.x_, (int)s.y_, a);

    public static void ConvertScreenToCamera(int sx, int sy, int[] c)
    {
        ConvertScreenToCamera_dynamicRender(sx, sy, c);
        (c[0], c[1]) = (c[0] - (int)pos.x_, c[1] + (int)pos.y_);
    }

    public static void ConvertScreenToCamera(int[] s, int[] c) => ConvertScreenToCamera(s[0], s[1], c);
    public static void ConvertScreenToCamera(Vector3D s, int[] c) => ConvertScreenToCamera((int)s.x_, (int)s.y_, c);

    public static void ConvertScreenToCamera(Vector3D s, Vector3D c)
    {
        ConvertScreenToCamera(s, temp_s);
        c.Set(temp_s[0], temp_s[1], c.z_);
    }

    /// <summary>Where it would lie in the view if the camera had not moved. Its y is the depth by which the map is drawn.</summary>
    public static void ConvertScreenToCamera_dynamicRender(int sx, int sy, int[] c) =>
        (c[0], c[1]) = (sx + DRAW_CENTER_X, DRAW_VIEW_Y + DRAW_VIEW_H - sy - DRAW_CENTER_Y);

    public static void ConvertScreenToCamera_dynamicRender(int[] s, int[] c) => ConvertScreenToCamera_dynamicRender(s[0], s[1], c);

    /// <summary>Whether a place in map pixels lies about in the view.</summary>
    public static bool Is_inScreen(int sx, int sy)
    {
        var screen = apdat_.frmGame_;
        return (int)Math.Abs(pos.x_ - sx) * 100 / screen.scale_ <= screen.GetGameWidth() / 2
            && (int)Math.Abs(pos.y_ - sy) * 100 / screen.scale_ <= screen.GetGameHeight() / 2;
    }

    static readonly int[] footPoint = new int[2];

    /// <summary>Somebody who stands there, or a ball, is in the view.</summary>
    public static bool IsInView(Vector3D foot)
    {
        ConvertGlobalToCamera(foot, footPoint);
        return AppData.IsInGameView(footPoint[0] - 7, footPoint[1] - 20, 14, 20);
    }
}
