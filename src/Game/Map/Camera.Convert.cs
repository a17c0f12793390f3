namespace game;

// Places on the map: in the world (100 units a tile), as tiles, and in map pixels, whose y goes up.
partial class Camera
{
    /// <summary>Tile under the pointer.</summary>
    public static int[] camera_address = new int[2];

    /// <summary>The place in map pixels that the view shows in its middle.</summary>
    public static Vector3D pos = new();

    public void Set_initPos() { }

    public static void ConvertGlobalToCamera(Vector3D pos, int[] c)
    {
        ConvertGlobalToScreen(pos, c);
        ConvertScreenToCamera(c[0], c[1], c);
    }

    public static void ConvertGlobalToCamera_dynamicRender(Vector3D pos, int[] c)
    {
        ConvertGlobalToScreen(pos, c);
        ConvertScreenToCamera_dynamicRender(c[0], c[1], c);
    }

    public static void ConvertAddressToGlobal(int[] address, Vector3D pos) => pos.Set(address[0] * 100, pos.y_, address[1] * 100);
    public static void ConvertGlobalToAddress(Vector3D pos, int[] address) => (address[0], address[1]) = ((int)(pos.x_ / 100), (int)(pos.z_ / 100));

    public static void ConvertAddressToScreen(int[] address, int[] spos) =>
        (spos[0], spos[1]) = (30 * (address[0] + address[1]), 15 * (address[1] - address[0]));

    public static void ConvertGlobalToScreen(Vector3D pos, int[] spos) =>
        (spos[0], spos[1]) = ((int)(0.3f * pos.x_ + 0.3f * pos.z_), (int)(0.15f * pos.z_ - 0.15f * pos.x_ + (int)pos.y_));

    public static void ConvertScreenToGlobal(int sx, int sy, Vector3D pos) =>
        pos.Set((sx - sy * 60 / 30) * 100f / 60, 0, (sx * 30 / 60 + sy) * 100f / 30);

    public static void ConvertScreenToCamera_dynamicRender(int sx, int sy, int[] c) => (c[0], c[1]) = (sx, -sy);
}
