namespace game;

// Balloons and airships cruise, sink, let guests off, and rise again. Ships only follow their commands. Nothing sends any of them.
partial class Character2
{
    const int VECHICLE_BALLOON_STEP_00_MOVE_TOWNGATE = 0;
    const int VECHICLE_BALLOON_STEP_01_DOWN = 1;
    const int VECHICLE_BALLOON_STEP_02_WAIT = 2;
    const int VECHICLE_BALLOON_STEP_03_UP = 3;
    const int VECHICLE_BALLOON_STEP_04_MOVE_END = 4;

    /// <summary>World units that they rise or sink in a tick.</summary>
    const float BALLOON_MOVE_VY = 1.5f;

    void Update_aircraft()
    {
        if (Is_vehicle_ship())
            return;
        var (ground, cruise, speed) = Is_vehicle_balloon() ? (0, 80, 50) : (58, 88, SpeedWalk);
        var ticks = paramI_[PARAMI_STEPCNT];
        switch (paramI_[PARAMI_STEP])
        {
            case VECHICLE_BALLOON_STEP_00_MOVE_TOWNGATE when Cruise(cruise, speed, 0):
                Change_step(VECHICLE_BALLOON_STEP_01_DOWN);
                break;
            case VECHICLE_BALLOON_STEP_01_DOWN when ticks >= 10:
                pos_.y_ = Math.Max(pos_.y_ - BALLOON_MOVE_VY, ground);
                if (pos_.y_ == ground)
                    Change_step(VECHICLE_BALLOON_STEP_02_WAIT);
                break;
            case VECHICLE_BALLOON_STEP_02_WAIT:
                StandStill();
                if (ticks == 24)
                    Proc_vehicle_appearGuest();
                if (ticks < 80)
                    break;
                Change_step(VECHICLE_BALLOON_STEP_03_UP);
                Set_vehicle_goHome(false);
                break;
            case VECHICLE_BALLOON_STEP_03_UP:
                pos_.y_ = Math.Min(pos_.y_ + BALLOON_MOVE_VY, cruise);
                if (pos_.y_ == cruise)
                    Change_step(VECHICLE_BALLOON_STEP_04_MOVE_END);
                break;
            case VECHICLE_BALLOON_STEP_04_MOVE_END when Cruise(cruise, speed, 10):
                Set_deleteFlag();
                break;
        }
    }

    /// <param name="entranceStep">First away from the pier.</param>
    public void Set_vehicle_goHome(bool entranceStep)
    {
        const int AwayFromPier = 20;
        if (entranceStep)
        {
            var step = GameUtil.DIRECT[paramI_[PARAMI_SHIP_ENTRANCE_DIRECT]];
            Add_commandMoveGoalPos((int)(pos_.x_ + step[0] * AwayFromPier), (int)(pos_.z_ + step[1] * AwayFromPier), SpeedWalk, false);
        }
        Add_commandGoTenant(GOTYPE_VEHICLE_GOAL);
    }

    // No vehicle has a place that the player builds.
    public static bool Is_buildVehiclePlaceData(int vehicleId) => false;
    public bool Proc_checkGoalPlace() => false;

    /// <summary>Flies on, bobbing a little.</summary>
    /// <param name="wait">Ticks before it sets off.</param>
    /// <returns>It is there.</returns>
    bool Cruise(int height, int speed, int wait)
    {
        var ticks = paramI_[PARAMI_STEPCNT];
        pos_.y_ = height - (int)GameUtil.GetParabolaValue(5, 40, Math.Max(ticks % 60 - 20, 0), true);
        if (ticks < wait || routeData_.LastElement() is not { } goal)
            return false;
        Map.GetGlobalPosFromAddress(goal, work_vehicleGoalPos);
        return Proc_move(work_vehicleGoalPos, speed, false);
    }
}
