namespace game;

// How much room things take on the map.
partial class UserData
{
    public const int COLLISIONID_PLAYER = 0;
    public const int COLLISIONID_PLAYER_BATTLE = 1;
    public const int COLLISIONID_MOVEPOINT = 2;
    public const int COLLISIONID_GOLF_CUP = 3;
    public const int COLLISIONID_MOVEPOINT_CART = 4;

    // Sides of their squares, in world units.
    public const int COLLISION_H = 4;
    public const int COLLISION_H_BATTLE = 30;
    public const int COLLISION_M = 4;
    public const int COLLISION_C = 2;
    public const int COLLISION_M_CART = 13;

    /// <summary>From the middle: left, right; then width and depth.</summary>
    public static readonly int[][] COLLISION_DATA =
        [MakeSquare(COLLISION_H), MakeSquare(COLLISION_H_BATTLE), MakeSquare(COLLISION_M), MakeSquare(COLLISION_C), MakeSquare(COLLISION_M_CART)];

    /// <summary>Corners around the middle, in the world and on the map picture.</summary>
    public static Vector3D[][] COLLISION_GPOS = [];
    public static int[][][] COLLISION_SPOS = [];

    static int[] MakeSquare(int side) => [-side / 2, side / 2, side, side];

    public void Set_collisionPos()
    {
        COLLISION_GPOS = Array.ConvertAll(COLLISION_DATA, MakeCorners);
        COLLISION_SPOS = Array.ConvertAll(COLLISION_GPOS, corners => Array.ConvertAll(corners, ToScreen));
    }

    static Vector3D[] MakeCorners(int[] shape)
    {
        var (x, z) = (shape[2] / 2f, shape[3] / 2f);
        return [new(-x, 0, z), new(x, 0, z), new(x, 0, -z), new(-x, 0, -z)];
    }

    static int[] ToScreen(Vector3D corner)
    {
        var place = new int[2];
        Camera.ConvertGlobalToScreen(corner, place);
        return place;
    }

    /// <summary>Answers to ten questions at a time.</summary>
    static readonly int[][] temp_collisionData = [.. Enumerable.Range(0, 10).Select(_ => new int[4])];

    /// <returns>Corner, width and depth, from the middle. The next question with the same index overwrites them.</returns>
    public int[] GetCollisionData(int retIndex, int collisionId)
    {
        var (shape, box) = (COLLISION_DATA[collisionId], temp_collisionData[retIndex]);
        (box[0], box[1], box[2], box[3]) = (-shape[2] / 2, shape[3] / 2, shape[2], shape[3]);
        return box;
    }

    /// <summary>The same in front of somebody.</summary>
    public int[] GetCollisionDataWeapon(int retIndex, int collisionId, Character2 human)
    {
        var (box, step) = (GetCollisionData(retIndex, collisionId), GameUtil.DIRECT[human.Get_direct()]);
        box[0] += step[0] * box[2] / 2;
        box[1] += step[1] * box[3] / 2;
        return box;
    }
}
