/*
 * Moves a vehicle through one tick and queues its picture for drawing. Update_vehicle raises the
 * counters, lets the bus steps or Update_aircraft act, then runs the script and refreshes place
 * and direction; its result is the delete flag, so a vehicle ends by setting that flag. A bus
 * passes through steps 0 to 4 in order, with PARAMI_STEP holding the step and PARAMI_STEPCNT the
 * ticks spent in it. Draw_vehicle_insert queues the parts by depth, and Draw_vehicle picks the
 * frame from a tick count.
 */
namespace game;

// Buses. They drive along the road at the edge of the map, stop in its middle, let guests off, and leave on the other side.
partial class Character2
{
    const int VECHICLE_CARRIAGE_STEP_00_START_WAIT = 0;
    const int VECHICLE_CARRIAGE_STEP_005_MOVE_TOWNGATE = 1;

    /// <summary>Tells why the bus has come.</summary>
    const int VECHICLE_CARRIAGE_STEP_01_MOVE_TOWNGATE2 = 2;

    /// <summary>Guests get off.</summary>
    const int VECHICLE_CARRIAGE_STEP_02_WAIT = 3;
    const int VECHICLE_CARRIAGE_STEP_03_MOVE_END = 4;

    const int StartWait = 100, GetOffTick = 25, WaitAfterwards = 50;

    /// <summary>World units between two buses.</summary>
    const float BUS_DIS_MIN = 300;

    // Messages at the top of the screen.
    const int PopupCircle = 16, PopupBonus = 18, PopupEntrants = 25;

    static readonly Vector3D work_vehicleGoalPos = new();

    public int Get_vehicleId() => paramI_[PARAMI_DATAID];
    public int Get_vehicleParam() => paramI_[PARAMI_VEHICLE_IMGID];
    public bool Is_vehicle(int vehicleId) => Get_vehicleId() == vehicleId;
    public bool Is_vehicle_ship() => Is_vehicle(VEHICLEID_SHIP);
    public bool Is_vehicle_bus() => Is_vehicle(VEHICLEID_BUS);
    public bool Is_vehicle_balloon() => Is_vehicle(VEHICLEID_BALLOON);
    public bool Is_vehicle_airship() => Is_vehicle(VEHICLEID_AIRSHIP);
    public bool Is_busEventType_compe() => paramI_[PARAMI_BUS_EVENTTYPE] == BUS_EVENTTYPE_COMPE;
    public bool Is_busEventType_generationLvUp() => paramI_[PARAMI_BUS_EVENTTYPE] == BUS_EVENTTYPE_GENERATION_LVUP;
    public bool Is_busEventType_groupLvUp() => paramI_[PARAMI_BUS_EVENTTYPE] == BUS_EVENTTYPE_GROUP_LVUP;
    public bool Is_busEventType_advertiseBonus() => paramI_[PARAMI_BUS_EVENTTYPE] == BUS_EVENTTYPE_ADVERTISE_BONUS;

    /// <summary>
    /// The count must restart with the step, since the waits are measured by it. Update_vehicle
    /// raises it before the steps look, so a new step first sees 1.
    /// </summary>
    public void Change_step(int step) => (paramI_[PARAMI_STEP], paramI_[PARAMI_STEPCNT]) = (step, 0);

    /// <summary>A tick of the world.</summary>
    /// <returns>Its work is done: it leaves the world.</returns>
    public bool Update_vehicle()
    {
        paramI_[PARAMI_STATECNT]++;
        paramI_[PARAMI_STEPCNT]++;
        old_pos.Set(pos_);
        if (Is_vehicle_bus())
            Update_vehicle_bus();
        else
            Update_aircraft();
        Script();
        UpdatePlace();
        Update_direct_fromGPos();
        return Check_gameFlag(GAMEFLAG_OBJ_DELETE);
    }

    void Update_vehicle_bus()
    {
        // The move comes before the switch and uses the step as it was, so a step chosen below
        // starts driving only in the next tick.
        var (hasArrived, ticks) = (Move_vehicle_bus(), paramI_[PARAMI_STEPCNT]);
        switch (paramI_[PARAMI_STEP])
        {
            case VECHICLE_CARRIAGE_STEP_00_START_WAIT when ticks >= StartWait:
                Change_step(VECHICLE_CARRIAGE_STEP_005_MOVE_TOWNGATE);
                break;
            case VECHICLE_CARRIAGE_STEP_005_MOVE_TOWNGATE when hasArrived:
                Change_step(VECHICLE_CARRIAGE_STEP_01_MOVE_TOWNGATE2);
                break;
            // Lasts a single tick, so the message comes once per bus. It must precede the wait,
            // because AnnounceEntrants may set the flag that keeps the guests in.
            case VECHICLE_CARRIAGE_STEP_01_MOVE_TOWNGATE2:
                if (Is_busEventType_compe())
                    AnnounceEntrants();
                else if (Check_gameFlag(GAMEFLAG_BUS_EVENTFLAG))
                    AnnounceCircle(apdat_.groupData_[paramI_[PARAMI_BUS_GROUP_DATAID]]);
                Change_step(VECHICLE_CARRIAGE_STEP_02_WAIT);
                break;
            case VECHICLE_CARRIAGE_STEP_02_WAIT:
                StandStill();
                // Equality, not >=, lets the guests off just once: the count passes 25 one time in
                // this step.
                if (ticks == GetOffTick && !Check_gameFlag(GAMEFLAG_BUS_COMPE_NOTROUTE))
                    Proc_vehicle_appearGuest();
                // The stop lasts as long as getting off takes, plus 50 ticks: if that time were
                // 100, the bus would leave at tick 150.
                if (ticks >= Get_getOffGuestTime(Is_busEventType_compe()) + WaitAfterwards)
                    Change_step(VECHICLE_CARRIAGE_STEP_03_MOVE_END);
                break;
            case VECHICLE_CARRIAGE_STEP_03_MOVE_END when hasArrived:
                Set_deleteFlag();
                break;
        }
        // A way out for a bus that doesn't arrive. The count rises only in the two driving steps
        // with route and script empty, and at 200 the bus is deleted.
        if (paramI_[PARAMI_STEP] is VECHICLE_CARRIAGE_STEP_005_MOVE_TOWNGATE or VECHICLE_CARRIAGE_STEP_03_MOVE_END
            && routeData_.IsEmpty() && script_.IsEmpty() && ++moveStopCnt_ >= MoveStopLimit)
            Set_deleteFlag();
    }

    /// <summary>
    /// Called after Update_vehicle has raised both counters, so they stay at 0 for the whole stop.
    /// Draw_vehicle_insert passes PARAMI_STATECNT on for the picture.
    /// </summary>
    void StandStill() => paramI_[PARAMI_SEBCNT] = paramI_[PARAMI_STATECNT] = 0;

    /// <summary>Drives on, if this is the time for it.</summary>
    /// <returns>The bus is at its stop, or at the end of the road.</returns>
    bool Move_vehicle_bus()
    {
        var step = paramI_[PARAMI_STEP];
        if (step is not (VECHICLE_CARRIAGE_STEP_005_MOVE_TOWNGATE or VECHICLE_CARRIAGE_STEP_03_MOVE_END))
            return false;
        // Must come before Proc_move, which stores old_pos at its start: a push back then doesn't
        // count as part of the drive in the test below.
        Collision_bus();
        var goal = work_vehicleGoalPos;
        Map.GetGlobalPosFromAddress(apdat_.map_.busAddress_[step == VECHICLE_CARRIAGE_STEP_03_MOVE_END ? 2 : 1], goal);
        if (Proc_move(goal, SpeedFast, false))
            return true;
        // Proc_move may step past the goal, as it isn't told to stop there. The same sign on both
        // sides means not yet passed. With the goal at 500, going from 480 to 505 gives -20 * 5 <
        // 0, so the bus is set on the goal.
        if ((old_pos.x_ - goal.x_) * (pos_.x_ - goal.x_) > 0)
            return false;
        (pos_.x_, pos_.z_) = (goal.x_, goal.z_);
        return true;
    }

    /// <summary>Buses keep their distance.</summary>
    void Collision_bus()
    {
        foreach (var other in apdat_.vehicleList_)
        {
            // Only one at the same or a greater x counts as in front. With the other at 1000, a
            // bus at 800 is set back to 699, just outside the limit.
            if (!other.Is_equalObj(this) && pos_.x_ <= other.pos_.x_ && other.pos_.x_ - pos_.x_ < BUS_DIS_MIN)
                pos_.x_ = other.pos_.x_ - (BUS_DIS_MIN + 1);
        }
    }

    /// <summary>The entrants of a competition are here. Without a way to a hole they stay in the bus.</summary>
    void AnnounceEntrants()
    {
        if (!udat_.Is_existCourseRoute())
        {
            // Read at the tick for getting off. The bus still waits out its stop and drives on,
            // but empty.
            On_gameFlag(GAMEFLAG_BUS_COMPE_NOTROUTE);
            udat_.compeHoleOutInfoList_.RemoveAllElements();
            udat_.End_compe();
            return;
        }
        var compe = udat_.Get_compeData();
        apdat_.Push(new SubForm(SubForm.TYPE_COMPE_BUSCOME) { compeData_ = compe });
        apdat_.AddPopuupMessageLvUp(PopupEntrants, compe.Get_name(), null, compe.id_, 0);
    }

    /// <summary>A circle sends guests, for a new level or a campaign.</summary>
    void AnnounceCircle(GroupData circle)
    {
        // The camera event below comes only the first time, the message for each bus that has this
        // flag.
        Off_gameFlag(GAMEFLAG_BUS_EVENTFLAG);
        if (!apdat_.CheckAlreadyEvent(AppData.EVENT_GROUP_GENERATIONLVUP_BUS_CAMERA))
        {
            apdat_.ExecEvent(AppData.EVENT_GROUP_GENERATIONLVUP_BUS_CAMERA, null, null);
            if (Is_busEventType_generationLvUp())
                circle.Speak(AppData.EVENT_GROUP_GENERATIONLVUP_BUS_TEMPLATE, null);
            apdat_.ExecOnce(AppData.EVENT_INIT_COMEBUS_AFTER);
        }
        if (Is_busEventType_advertiseBonus())
            apdat_.AddPopupMessage(PopupBonus, circle.name_);
        else
            apdat_.AddPopuupMessageLvUp(PopupCircle, circle.name_, null, circle.id_, 0);
    }

    /// <summary>Drawing. The picture of a bus is its parameter; all others have four directions.</summary>
    public void Draw_vehicle_insert(Graphics g)
    {
        if (Check_gameFlag(GAMEFLAG_NOTDISP))
            return;
        var pack = Is_vehicle_bus() ? apdat_.resGolfCom_ : apdat_.resQuillonCom_;
        if (pack.seb[VehiclePicture].GetSpriteLocal(0, 0) is not { } sprite)
            return;
        var (width, height) = (sprite[Seb.SP_W], sprite[Seb.SP_H]);
        Camera.ConvertGlobalToCamera(pos_, camera_pos);
        var (x, y) = (camera_pos[0], camera_pos[1]);
        // The position is the middle of the lower edge, with 5 to spare all round: a 40 by 30
        // picture is tested from x - 25 to x + 25 and from y - 35 to y + 5.
        if (!AppData.IsInGameView(x - (width + 10) / 2, y - height - 5, width + 10, height + 10))
            return;
        shadowPos_.Set(pos_.x_, 0, pos_.z_);
        Camera.ConvertGlobalToCamera(shadowPos_, camera_pos_shadow);
        var depth = GetDepth() + paramI_[PARAMI_ADDDEPTH_SOFA] + (Is_vehicle_airship() ? 16 : 1);
        // The ship goes in twice, the hull moved by the depth of the pier and the deck at the
        // plain depth, so that the pier can lie between them.
        var hull = Is_vehicle_ship() ? depth + MapchipData.data_pierData.depth_ : depth;
        if (Is_vehicle_bus() || Is_vehicle_ship())
            Draw_charaShadow_insert(g, camera_pos_shadow[0], camera_pos_shadow[1], true, hull - 5);
        Insert(Get_vehicleId(), hull, Get_vehicleParam());
        // A pier covers the hull, but not the deck.
        if (Is_vehicle_ship())
            Insert(ShipDeck, depth, 0);

        void Insert(int part, int depth, int image) => apdat_.InsertGameObject(AppData.GOBJTYPE_VEHICLE, part, depth, image, Get_direct(),
            paramI_[PARAMI_STATECNT], x, y + (Is_vehicle_balloon() ? 2 : 10), false, 0, 255, 100);
    }

    const int ShipDeck = 10;
    const int VehiclePicture = 69;

    public static void Draw_vehicle(Graphics g, int ox, int oy, int vehicleId, int direct, int updateCnt, int vehicleParam)
    {
        // Two frames of 10 ticks each: 7 gives 0, 13 gives 1, 20 gives 0 again. Vehicles other
        // than buses hold four directions per frame, so direction 3 in frame 1 is picture 7.
        var step = updateCnt % 20 / 10;
        if (vehicleId == VEHICLEID_BUS)
            apdat_.DrawSeb(g, ox, oy, apdat_.resGolfCom_, vehicleParam, step);
        else
            apdat_.DrawSeb(g, ox, oy, apdat_.resQuillonCom_, VehiclePicture, direct + 4 * step);
    }
}
