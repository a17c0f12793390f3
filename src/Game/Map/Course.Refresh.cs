namespace game;

// After a change of the map: which tiles belong to which hole, and what each hole is worth now.
partial class Course
{
    const int NoCourse = -1;

    /// <param name="eff">Tells the player what the holes have gained.</param>
    public static void Proc_updateCourseInfo(bool eff)
    {
        foreach (var course in apdat_.courseList_)
        {
            if (course.Is_setStartPos())
                course.Set_mapchipList(course.StartAddress.X, course.StartAddress.Y);
        }
        ClearOwners();
        MarkOwners();
        MarkLandOnOffer();
        ShareGaps(FindOwnerOfOpenGap);
        MarkOwners();
        ShareGaps(FindOwnerOfClosedGap);
        foreach (var course in apdat_.courseList_)
        {
            if (!course.Is_setStartPos())
                continue;
            course.Cal_attributeList();
            course.Proc_setCourceCombiData(eff);
            course.Update_courseParam();
            course.Init_guestRouteCache();
        }
    }

    // While this runs, a tile's first work value is the number of its hole, and the second one is 1 on land that is not bought.

    static void ClearOwners()
    {
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
                (tile.work_value1_, tile.work_value2_) = (NoCourse, 0);
        }
    }

    static void MarkOwners()
    {
        foreach (var course in apdat_.courseList_)
        {
            if (course.Is_creatingCourse())
                continue;
            foreach (var tile in course.mapchipList_)
                tile.work_value1_ = course.Get_objId();
        }
    }

    static void MarkLandOnOffer()
    {
        if (Map.extendBaseAddressList_.IsEmpty())
            return;
        foreach (var land in apdat_.extendData_)
        {
            if (land.Is_finsh())
                continue;
            foreach (var address in land.Get_extendAddressList())
                apdat_.map_.Get_mapchip(address[0], address[1]).work_value2_ = 1;
        }
    }

    /// <summary>Gives loose tiles between holes to the hole that they belong to.</summary>
    static void ShareGaps(Func<Mapchip, int> findOwner)
    {
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                if (tile.work_value1_ == NoCourse && tile.work_value2_ == 0 && tile.address_[1] > AUTODOOR_CHECK_Y + 1 && !HasPublicRoad(tile)
                    && Get_course_fromObjId(findOwner(tile)) is { } owner)
                {
                    // Where holes have grown together, a pin among trees still belongs to its own.
                    var own = FindByEnd((tile.address_[0], tile.address_[1]), isTee: false);
                    (own != null && Array.Exists(tile.around_, own.mapchipList_.Contains) ? own : owner).mapchipList_.Add(tile);
                }
            }
        }
    }

    static bool HasPublicRoad(Mapchip tile) =>
        tile.Get_mapchipDataId(MapchipData.data_publicRoad.layerId_) == MapchipData.data_publicRoad.id_;

    static bool IsEdge(Mapchip tile) => tile.work_value2_ == 1 || HasPublicRoad(tile);

    /// <summary>A tile between a hole and a road, or another edge.</summary>
    static int FindOwnerOfOpenGap(Mapchip tile)
    {
        var (owner, isOpen) = (NoCourse, false);
        foreach (var next in tile.around_)
        {
            if (next == null)
            {
                // Not asked here: beyond the map, the next neighbour decides.
                isOpen = true;
                continue;
            }
            if (next.work_value1_ != NoCourse)
                owner = next.work_value1_;
            else
                isOpen |= IsEdge(next);
            if (isOpen && owner != NoCourse)
                return owner;
        }
        return NoCourse;
    }

    /// <summary>A tile that one hole encloses, alone or together with an edge.</summary>
    static int FindOwnerOfClosedGap(Mapchip tile)
    {
        var (owner, same, closed) = (NoCourse, 0, 0);
        foreach (var next in tile.around_)
        {
            if (next == null)
            {
                closed++;
                continue;
            }
            if (next.work_value1_ != NoCourse)
            {
                if (owner != NoCourse && owner != next.work_value1_)
                    return NoCourse;
                (owner, same) = (next.work_value1_, same + 1);
            }
            else if (IsEdge(next))
                closed++;
            if (same + closed >= 4 && same >= 1)
                return owner;
        }
        return NoCourse;
    }
}
