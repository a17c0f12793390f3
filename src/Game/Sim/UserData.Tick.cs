namespace game;

// A step of the whole world. Nothing else moves it, and each step sees what those before it have done.
partial class UserData
{
    /// <summary>Ticks of the world; no save holds them.</summary>
    public int frame_;

    /// <summary>Twenty times a second at normal speed. Leaves no garbage: allocate only when something new comes into the world.</summary>
    public void Update()
    {
        frame_ = (frame_ + 1) % int.MaxValue;
        drawAbleBtmBarCnt++;
        paramI_[PARAMI_WEATHER_CNT]++;
        UpdatePointer();
        apdat_.map_.Update();
        Proc_checkStartEndMonth();
        Update_endMonth();
        Update_appear_manage();
        Update_btmBarMsg();
        Update_addTPP();
        TutorialData.Update_tutorial();
        TenantData.Proc_updateExistInfo();
        Update_bonusReport();
        Update_tournamentRecordOrder();
        Update_existTable();
        Update_compeFinish();
        Update_compeStart();
        ShareOutTiles();
        UpdateObjects();
        UpdateSideLine();
        foreach (var circle in apdat_.groupData_)
            circle.Update_delayEvent();
    }

    /// <summary>What moves even while the world stands still.</summary>
    public void Update_allState()
    {
        Update_slideMsg();
        var holes = apdat_.courseList_;
        for (var i = holes.Size() - 1; i >= 0; i--)
            holes.ElementAt(i).Update_allState();
    }

    static void UpdatePointer()
    {
        var point = GameCursor.Point;
        apdat_.camera.Collision(point.X, point.Y);
        GameCursor.Update();
    }

    /// <summary>Guests only look for a table where there is one.</summary>
    public void Update_existTable()
    {
        var isThere = false;
        foreach (var tenant in tenantList_)
            isThere |= tenant.Get_tenantData().role_ == TenantData.ROLE_TABLEEAT;
        SetGameFlag(GAMEFLAG_EXIST_TABLE, isThere);
    }

    /// <summary>A tile on which holes overlap belongs to the first of them.</summary>
    static void ShareOutTiles()
    {
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
                tile.belongCourseObjId_ = -1;
        }
        foreach (var hole in apdat_.courseList_)
        {
            foreach (var tile in hole.mapchipList_)
            {
                if (tile.belongCourseObjId_ == -1)
                    tile.belongCourseObjId_ = hole.Get_objId();
            }
        }
    }

    /// <summary>From the end, so that whoever leaves makes nobody miss his turn. New guests have theirs in the next tick.</summary>
    void UpdateObjects()
    {
        var hub = apdat_;
        for (var i = hub.groupList_.Size() - 1; i >= 0; i--)
            hub.groupList_.ElementAt(i).Update();
        for (var i = 0; i < tenantList_.Size(); i++)
            tenantList_.ElementAt(i).Update();
        for (var i = hub.vehicleList_.Size() - 1; i >= 0; i--)
        {
            var vehicle = hub.vehicleList_.ElementAt(i);
            if (!vehicle.Update_vehicle())
                continue;
            vehicle.Get_group()?.Proc_checkDeleteGroup(false);
            hub.vehicleList_.RemoveElementAt(i);
        }
        for (var i = hub.guestList_.Size() - 1; i >= 0; i--)
        {
            var guest = hub.guestList_.ElementAt(i);
            guest.Update();
            if (guest.Check_gameFlag(Character2.GAMEFLAG_OBJ_DELETE))
                RemoveGuest(i);
        }
        for (var i = hub.ballList_.Size() - 1; i >= 0; i--)
            hub.ballList_.ElementAt(i).Update();
        for (var i = hub.courseList_.Size() - 1; i >= 0; i--)
            hub.courseList_.ElementAt(i).Update_mainState();
    }

    /// <summary>The guest has left the resort.</summary>
    static void RemoveGuest(int index)
    {
        var guest = apdat_.guestList_.ElementAt(index);
        guest.BookEffects();
        guest.Get_characterData().Proc_recordEff_valueMax(guest.Get_recordEffValueMax(), guest.Check_gameFlag(Character2.GAMEFLAG_AURA_ONCE));
        guest.Delete_registProc();
        LeaveParty(guest);
        apdat_.guestList_.RemoveElementAt(index);
    }

    /// <summary>A party ends with the last who goes. When one goes before the others, they must follow somebody who is still there.</summary>
    static void LeaveParty(Character2 guest)
    {
        if (guest.Get_group() is not { } party)
            return;
        if (!IsAnyoneStaying(party))
        {
            Group.Remove_group(party);
            return;
        }
        party.Remove_member(guest);
        guest.Set_group(null);
        party.Get_leader().GoHome("a member of the party has left");
    }

    static bool IsAnyoneStaying(Group party)
    {
        foreach (var member in party.memberList_)
        {
            if (!member.Check_gameFlag(Character2.GAMEFLAG_OBJ_DELETE))
                return true;
        }
        return false;
    }

    void UpdateSideLine()
    {
        var (x, y) = (Camera.camera_address[0], Camera.camera_address[1]);
        if (paramI_[PARAMI_SIDELINE_ADDRESSX] == x && paramI_[PARAMI_SIDELINE_ADDRESSY] == y)
            return;
        Course.Check_selectSideLine(x, y);
        (paramI_[PARAMI_SIDELINE_ADDRESSX], paramI_[PARAMI_SIDELINE_ADDRESSY]) = (x, y);
    }
}
