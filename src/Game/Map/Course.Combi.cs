/*
 * Finds which combinations a hole fulfils, keeps them in its list and tells the player of new
 * ones. Proc_setCourceCombiData marks the fairway tiles and has the surfaces grouped into
 * courseObjList, then tests the rows of the data table with Is_courseCombiOk. Marks and groups are
 * shared between holes and belong to the one prepared last, so a test without that preparation
 * would judge by another hole's state.
 */
namespace game;

// Combinations: what makes a hole special. They are looked for after every change of the map.
partial class Course
{
    /// <summary>
    /// Places in the array that Get_courseCombiInfoAry fills. The tenant id is 0 unless the
    /// combination is one of objects.
    /// </summary>
    public const int COURSECOMBIINFO_DATAID = 0;
    public const int COURSECOMBIINFO_TENANTDATAID = 1;
    public const int COURSECOMBIINFO_VALUE1 = 2;
    public const int COURSECOMBIINFO_MAX = 3;

    const int DiscoveryPoints = 10;

    static readonly int[] work_courseCombiInfo = new int[COURSECOMBIINFO_MAX];
    static readonly Vector<Mapchip> work_aroudMapchipList = new();

    /// <summary>Combinations that the hole has.</summary>
    public Vector<int[]> courseCombiInfoList_;

    /// <param name="eff">Tells the player of new ones.</param>
    public void Proc_setCourceCombiData(bool eff)
    {
        // A broken hole keeps its old list, so once it is whole again the combinations it had
        // before don't count as new.
        if (Check_gameFlag(GAMEFLAG_BROKEN))
            return;
        var before = courseCombiInfoList_;
        courseCombiInfoList_ = new Vector<int[]>();
        MarkFairway();
        Set_courseObjMain();
        if (MyConfig.DEBUG_CHECK_COURSECOMBI)
            return;
        foreach (var row in apdat_.courseCombiData_)
        {
            if (Is_courseCombiOk(this, row) is not { } found)
                continue;
            // Copied, because the next row that is met overwrites the same work array.
            courseCombiInfoList_.Add([.. found]);
            if (eff && FindPair(before, row.id_) == null)
                Announce(row);
        }
    }

    static void MarkFairwayOff()
    {
        // Clears the whole map, not just this hole: IsFairway reads marks by address and would
        // otherwise take a neighbour's fairway for its own.
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
                tile.work_isFairWay_ = tile.work_isCheck_ = false;
        }
    }

    void MarkFairway()
    {
        MarkFairwayOff();
        foreach (var tile in plainMapchipList_)
            tile.work_isFairWay_ = tile.Is_fairWay();
    }

    /// <summary>The first discovery of all pays nature points.</summary>
    void Announce(CourseCombiData row)
    {
        Start_courseAroundEffect();
        // The flag sits on the table row, not on the hole, so a combination pays once, whichever
        // hole has it first. The message needs its state from before it is set.
        var isFirst = !row.Check_gameFlag(CourseCombiData.GAMEFLAG_BONUS);
        udat_.Regist_slideMsg(UserData.SLIDEMSG_ID_COURSEBOMBI, [Get_objId(), row.id_, isFirst ? 1 : 0], 0);
        if (!isFirst)
            return;
        udat_.Add_researchPoint(UserData.RESEARCHP_NATURE, DiscoveryPoints);
        row.On_gameFlag(CourseCombiData.GAMEFLAG_BONUS);
    }

    /// <returns>Null when the hole has no such combination. The next call reuses the array.</returns>
    public static int[] Is_courseCombiOk(Course course, CourseCombiData courseCombiData)
    {
        var row = courseCombiData;
        // Array.TrueForAll is true for an empty array, hence the length check for objects: without
        // it a row with no tenants would be met, and reading its first id below would throw.
        var isMet = row.type_ switch
        {
            CourseCombiData.TYPE_INCOURSE_OBJECT => row.tenantDataIds_.Length > 0 && Array.TrueForAll(row.tenantDataIds_, course.HasTenant),
            CourseCombiData.TYPE_STRAIGHT_FAIRWAY => course.HasFairway(row.value1_, row.value2_),
            CourseCombiData.TYPE_BIG_BUNKER => HasGroup(row.value1_, MapchipData.SPPROCTYPE_GOLF_BUNKER),
            CourseCombiData.TYPE_BIG_ROUGH => HasGroup(row.value1_, MapchipData.SPPROCTYPE_GOLF_ROUGH),
            CourseCombiData.TYPE_BIG_SEA => HasGroup(row.value1_, MapchipData.SPPROCTYPE_GOLF_LAKE),
            CourseCombiData.TYPE_ISLAND_GREEN => course.IsGreenAnIsland(),
            CourseCombiData.TYPE_ATTRIBUTE => Array.TrueForAll(row.attributeDataIds_, id => course.Get_attributeScore(id) >= row.value1_),
            _ => false,
        };
        return isMet ? Get_courseCombiInfoAry(row.id_, row.type_ == CourseCombiData.TYPE_INCOURSE_OBJECT ? row.tenantDataIds_[0] : 0, 0) : null;
    }

    public static int[] Get_courseCombiInfoAry(int courseBombiDataId, int tenantDataId, int value1)
    {
        (work_courseCombiInfo[0], work_courseCombiInfo[1], work_courseCombiInfo[2]) = (courseBombiDataId, tenantDataId, value1);
        return work_courseCombiInfo;
    }

    bool HasTenant(int tenantDataId)
    {
        foreach (var tile in mapchipList_)
        {
            if (tile.Get_tenantData(-1)?.id_ == tenantDataId)
                return true;
        }
        return false;
    }

    /// <summary>A rectangle of fairway, lengthwise or across.</summary>
    bool HasFairway(int width, int height)
    {
        foreach (var tile in plainMapchipList_)
        {
            // Each marked tile is tried as the corner with the lowest x and y. For 2 and 5 that
            // means 2 by 5 tiles, then 5 by 2.
            if (tile.work_isFairWay_ && (IsFairway(tile, width, height) || IsFairway(tile, height, width)))
                return true;
        }
        return false;
    }

    static bool IsFairway(Mapchip corner, int width, int height)
    {
        for (var y = 0; y < height; y++)
        {
            for (var x = 0; x < width; x++)
            {
                // A missing tile fails this pattern just as an unmarked one does, so the rectangle
                // must lie within map and hole.
                if (apdat_.map_.Get_mapchip(corner.address_[0] + x, corner.address_[1] + y) is not { work_isFairWay_: true })
                    return false;
            }
        }
        return true;
    }

    static bool HasGroup(int size, int kind)
    {
        foreach (var group in courseObjList)
        {
            // The size includes tiles beyond the hole's edge, since groups spread there too.
            if (group.Size() >= size && group.Get(0).Get_mapchipData(-1).IsSpProc(kind))
                return true;
        }
        return false;
    }

    /// <summary>Around the green with the pin lies water; one way over it may lead there, and one tile more.</summary>
    bool IsGreenAnIsland()
    {
        var pin = apdat_.map_.Get_mapchip(PinAddress.X, PinAddress.Y);
        foreach (var group in courseObjList)
        {
            if (!group.Get(0).Is_green() || !group.Contains(pin))
                continue;
            var dry = 0;
            foreach (var tile in Get_aroundMapchipList(group, group.Get(0).Get_mapchipDataId(Mapchip.DATALAYER_GROUND3)))
            {
                var top = tile.Get_mapchipData(-1);
                // Lake and bridge tiles are free, anything else counts. A ring of 10 lake tiles, 1
                // bridge and 1 bunker gives 1 and passes; a second bunker gives 2 and fails.
                if (!top.IsSpProc(MapchipData.SPPROCTYPE_GOLF_LAKE) && top.Get_tenantData()?.type_ != TenantData.TYPE_BRIDGE)
                    dry++;
            }
            return dry <= 1;
        }
        return false;
    }

    /// <summary>The tiles around some others that show something else. The next call reuses the list.</summary>
    public static Vector<Mapchip> Get_aroundMapchipList(Vector<Mapchip> mapchipList, int mapchipDataId)
    {
        work_aroudMapchipList.RemoveAllElements();
        foreach (var tile in mapchipList)
        {
            foreach (var step in GameUtil.DIRECT_RECT)
            {
                var next = apdat_.map_.Get_mapchip(tile.address_[0] + step[0], tile.address_[1] + step[1]);
                // One tile can lie next to several of the list, hence the check for duplicates.
                // The id decides, not membership: a listed tile with another id here is added too.
                if (next != null && next.Get_mapchipData(-1).id_ != mapchipDataId && !work_aroudMapchipList.Contains(next))
                    work_aroudMapchipList.Add(next);
            }
        }
        return work_aroudMapchipList;
    }
}
