namespace game;

/// <summary>What the mouse rests on.</summary>
public static class GameCursor
{
    /// <summary>In map pixels.</summary>
    public static Point Point => new(0, 0, 0);

    public static bool Update() => false;
}
