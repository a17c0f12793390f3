namespace game;

/// <summary>Makes the holes of a new game. Developers walk a guest over the map with it.</summary>
public partial class GolfTest
{
    static GolfTest instance_;

    static AppData apdat_ => AppData.GetInstance();

    public static GolfTest GetInstance() => instance_ ??= new GolfTest();

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }

    public void Init() { }
    public void Update() { }
    public void Draw(Graphics g) { }

    /// <summary>Makes a hole of each tee that the map file names, and begins the one that the player will lay out.</summary>
    public void Start_golfGame()
    {
        var tees = new List<int[]>();
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                if (tile.Is_startMapchip())
                    tees.Add(tile.address_);
            }
        }
        foreach (var tee in tees)
            Course.Generate_course().Set_courseMain_test(tee[0], tee[1], 0, 0, true);
        Course.Generate_course().Set_creatingCourse();
        apdat_.map_.Proc_updateMapchip(false);
        foreach (var course in apdat_.courseList_)
        {
            if (!course.Is_creatingCourse())
                course.Proc_setAttributeInfo();
        }
        // As after a load: sign boards know their holes, and nobody is led through the walls of the club house.
        apdat_.map_.Set_courseGuide_courseObjId();
        apdat_.map_.Set_clubHouseAround_routeState();
        if (MyConfig.GAME_START_MENUOPEN)
            UserData.GetInstance().Init_advertiseOk();
    }
}
