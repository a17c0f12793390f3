/*
 * Keeps the parties that are on a hole and answers where a party or guest stands in the queue.
 * Join_course and Remove_course change groupList_, Get_groupIndex sorts it when needed, and the
 * waiting counts walk it in the order it has then. The hole also holds a cache of guest routes by
 * their end tiles, which Proc_updateCourseInfo empties after the map has changed.
 */
namespace game;

// Who plays the hole, and who waits for it.
partial class Course
{
    public Vector<Group> groupList_;

    /// <summary>Ways of guests from the tee on.</summary>
    readonly GuestRoutes guestRouteCacheList = new(10);

    /// <summary>
    /// A party that is already here is left alone, so joining twice neither lists it twice nor sets
    /// its hole again.
    /// </summary>
    public void Join_course(Group group)
    {
        if (groupList_.Contains(group))
            return;
        groupList_.Add(group);
        group.Set_course(this);
    }

    /// <summary>
    /// Only the list changes; the party keeps the hole that Set_course gave it.
    /// </summary>
    public void Remove_course(Group group) => groupList_.RemoveElement(group);

    /// <summary>Place of a party in the order of play.</summary>
    public int Get_groupIndex(Group group)
    {
        // During the preparation of a competition, while the wait count is below the number of
        // competitors, a competing party stands one place further back: the first gets 1 instead
        // of 0.
        var isHeldBack = udat_.Is_compeState(UserData.COMPESTATE_01_PRIPARE)
            && udat_.paramI_[UserData.PARAMI_COMPE_COURSEWAITNUM] < udat_.compeCharaDataList_.Size()
            && Is_compeCourse() && group.Check_gameFlag(Group.GAMEFLAG_JOINCOMPE);
        // This reorders groupList_ itself, furthest step first, and so also changes what the other
        // queue methods count. Equal steps do not trigger a sort.
        if (!IsOrdered())
            GameUtil.ExchangeSort(groupList_, static (a, b) => a.Get_step() > b.Get_step());
        // A party that is not in the list is treated like the first one, because -1 is raised to
        // 0.
        return (isHeldBack ? 1 : 0) + Math.Max(FindGroup(group), 0);
    }

    /// <summary>No party is further than the one before it.</summary>
    bool IsOrdered()
    {
        var before = int.MaxValue;
        foreach (var group in groupList_)
        {
            if (group.Get_step() > before)
                return false;
            before = group.Get_step();
        }
        return true;
    }

    int FindGroup(Group group)
    {
        for (var i = 0; i < groupList_.Size(); i++)
        {
            if (groupList_.Get(i).Get_objId() == group.Get_objId())
                return i;
        }
        return -1;
    }

    /// <summary>How many parties wait before this one.</summary>
    public int Get_orderIndex(Group group)
    {
        var waiting = 0;
        foreach (var other in groupList_)
        {
            if (other.Get_step() != Group.STEP_GOLF_005_ORDER)
                continue;
            if (other.Get_objId() == group.Get_objId())
                return waiting;
            waiting++;
        }
        // A party that is not waiting itself gets 0, just like the first in the queue.
        // Get_orderIndexAll differs: it returns the full count for a guest it does not meet.
        return 0;
    }

    /// <summary>How many guests wait before this one, at the tee or where the competition ends.</summary>
    public int Get_orderIndexAll(Character2 chara, int waitPosId)
    {
        var waiting = 0;
        foreach (var group in groupList_)
        {
            // At the end position all parties count, except on the competition's last hole, where
            // only those that have holed out do.
            var counts = waitPosId == Character2.WAITPOS_END
                ? !Is_CompeLastCourse() || group.Check_gameFlag(Group.GAMEFLAG_COMPE_HOLEOUT)
                : group.Get_step() == Group.STEP_GOLF_005_ORDER;
            if (!counts)
                continue;
            foreach (var member in group.memberList_)
            {
                if (member.Get_objId() == chara.Get_objId())
                    return waiting;
                waiting++;
            }
        }
        return waiting;
    }

    public int Get_orderMemberNum()
    {
        var waiting = 0;
        foreach (var group in groupList_)
            waiting += group.Get_step() == Group.STEP_GOLF_005_ORDER ? group.memberList_.Size() : 0;
        return waiting;
    }

    public void GoHome_guest()
    {
        // Going backwards keeps the remaining indexes valid if a party leaves the list while it is
        // sent home.
        for (var i = groupList_.Size() - 1; i >= 0; i--)
            groupList_.Get(i).Get_leader()?.GoHome("the hole is changed");
        foreach (var tile in mapchipList_)
            tile.Off_gameFlag(Mapchip.GAMEFLAG_GOLF_TARGET);
    }

    public void Init_guestRouteCache() => guestRouteCacheList.Clear();

    public bool Is_guestRouteCache(int startAddressX, int startAddressY, int endAddressX, int endAddressY) =>
        guestRouteCacheList.Find(startAddressX, startAddressY, endAddressX, endAddressY) != null;

    public void Reflect_guestRouteCache(int startAddressX, int startAddressY, int endAddressX, int endAddressY) =>
        guestRouteCacheList.Restore(startAddressX, startAddressY, endAddressX, endAddressY);

    public void Create_guestRouteCache(int startAddressX, int startAddressY, int endAddressX, int endAddressY)
    {
        var (start, goal) = (apdat_.map_.Get_mapchip(startAddressX, startAddressY), apdat_.map_.Get_mapchip(endAddressX, endAddressY));
        if (start != goal)
            guestRouteCacheList.Store(start, goal);
    }
}
