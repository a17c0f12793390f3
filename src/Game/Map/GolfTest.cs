namespace game;

public partial class GolfTest
{
    static GolfTest instance_;

    public static GolfTest GetInstance() => instance_ ??= new GolfTest();

    /// <summary>Makes a hole of each tee that the map file names.</summary>
    public void Start_golfGame() { }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }
}
