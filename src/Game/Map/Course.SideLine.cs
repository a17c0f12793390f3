/*
 * Marks the tile sides that carry a line, for the selected hole in sideLineFlag_ and for
 * competition holes in a slot of paramI_, so one kind of line leaves the other alone. Each setter
 * clears its marks on the whole map, then gives DrawAround a list of holes and the functions that
 * read and write those marks. Check_selectSideLine picks a hole by tile and stores its id in the
 * user data, where Get_selectCourse looks it up.
 */
namespace game;

// Lines around the selected hole, and around the holes of a competition.
partial class Course
{
    /// <summary>Inner corners: two neighbours, and the side on which each must have a line.</summary>
    static readonly int[][][] SELECT_SIDELINE_SP2 =
        [[[-1, 0, 0], [0, 1, 3]], [[0, 1, 1], [1, 0, 0]], [[1, 0, 2], [0, -1, 1]], [[0, -1, 3], [-1, 0, 2]]];

    static readonly Vector<Course> work_outlined = new();

    public void Set_selectSideLine()
    {
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
                tile.sideLineFlag_ = 0;
        }
        work_outlined.RemoveAllElements();
        work_outlined.Add(this);
        DrawAround(work_outlined, static (tile, side) => tile.Check_sideLineFlag(side), static (tile, side) => tile.On_sideLineFlag(side));
    }

    /// <summary>One line around all of them.</summary>
    public static void Set_selectSideLine_compe()
    {
        // Cleared even without a competition, so that the lines of the last one vanish.
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
                tile.paramI_[Mapchip.PARAMI_SIDELINE_COMPE] = 0;
        }
        if (udat_.Is_compeNow())
            DrawAround(udat_.compeCourseList_, static (tile, side) => tile.Check_sideLineFlag_compe(side), static (tile, side) => tile.On_sideLineFlag_compe(side));
    }

    /// <summary>
    /// Tiles of all listed holes get the work flag before an edge is drawn, so holes that touch or
    /// overlap share one outline with no line between them.
    /// </summary>
    static void DrawAround(Vector<Course> courses, Func<Mapchip, int, bool> check, Action<Mapchip, int> on)
    {
        // The marks are saved with the tiles: none may stay.
        foreach (var course in courses)
        {
            foreach (var tile in course.mapchipList_)
                tile.On_gameFlag(Mapchip.GAMEFLAG_WORK_FLAG);
        }
        foreach (var course in courses)
        {
            foreach (var tile in course.mapchipList_)
                DrawEdges(tile, on);
        }
        // Corners need a pass of their own: they read the edges of neighbours, which may belong to
        // a later hole in the list. They don't read the work flag, so it can go here.
        foreach (var course in courses)
        {
            foreach (var tile in course.mapchipList_)
            {
                DrawCorners(tile, check, on);
                tile.Off_gameFlag(Mapchip.GAMEFLAG_WORK_FLAG);
            }
        }
    }

    static void DrawEdges(Mapchip tile, Action<Mapchip, int> on)
    {
        for (var side = 0; side < tile.around_.Length; side++)
        {
            // A missing neighbour gives null, which also counts as outside, so a hole at the edge
            // of the map is closed there.
            if (tile.around_[side]?.Check_gameFlag(Mapchip.GAMEFLAG_WORK_FLAG) != true)
                on(tile, side);
        }
    }

    static void DrawCorners(Mapchip tile, Func<Mapchip, int, bool> check, Action<Mapchip, int> on)
    {
        for (var corner = 0; corner < SELECT_SIDELINE_SP2.Length; corner++)
        {
            var isCorner = true;
            // Corner 0 of tile (5, 5) needs side 0 of (4, 5) and side 3 of (5, 6). A neighbour off
            // the map rules the corner out.
            foreach (var side in SELECT_SIDELINE_SP2[corner])
                isCorner &= apdat_.map_.Get_mapchip(tile.address_[0] + side[0], tile.address_[1] + side[1]) is { } next && check(next, side[2]);
            if (isCorner)
                on(tile, Mapchip.SIDELINEFLAG_LEFT_UP + corner);
        }
    }

    /// <summary>Selects the hole at a tile, unless the selected one lies there too.</summary>
    public static void Check_selectSideLine(int addressX, int addressY)
    {
        var courses = Get_courseList_fromAddress(addressX, addressY);
        // On a tile that two holes share, the selected one stays. A tile without a hole changes
        // nothing.
        if (courses.IsEmpty() || Get_selectCourse() is { } selected && courses.Contains(selected))
            return;
        var course = courses.Get(0);
        course.Set_selectSideLine();
        udat_.paramI_[UserData.PARAMI_SIDELINE_COURSEOBJID] = course.Get_objId();
        (udat_.paramI_[UserData.PARAMI_SIDELINE_ADDRESSX], udat_.paramI_[UserData.PARAMI_SIDELINE_ADDRESSY]) = (addressX, addressY);
    }

    /// <summary>The hole with the line around it, or null.</summary>
    public static Course Get_selectCourse() => Get_course_fromObjId(udat_.paramI_[UserData.PARAMI_SIDELINE_COURSEOBJID]);
}
