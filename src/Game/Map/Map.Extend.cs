namespace game;

partial class Map
{
    /// <summary>Corners from which the land on offer is measured: of the golf land, and of the club house.</summary>
    public static Vector<int[]> extendBaseAddressList_ = new();

    /// <summary>On the side of the club house where the holes lie.</summary>
    public static bool Is_inGolfCourse(int x, int y) => true;
}
