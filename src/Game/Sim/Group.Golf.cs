/*
 * Leads a party over one hole, handling one step per tick. Ask_state_golf puts the party in the
 * queue; from there Update takes it through order, start, main and finish, until LeaveHole removes
 * it from the hole. The party reads its members' stroke counts, golf steps and hole-out flags to
 * tell when to go on. Before a competition the parties add to a common count of waiting entrants,
 * which decides when the tournament starts.
 */
namespace game;

// A party on a hole: it queues, tees off one by one, walks to its balls, and waits until all have finished. The strokes are up
// to each member.
partial class Group
{
    /// <summary>Ticks at the tee after which somebody has got lost.</summary>
    const int LostTicks = 1000;

    /// <summary>Golfers at a tee that make the next party start sooner.</summary>
    const int Crowd = 3;

    /// <summary>
    /// Shared by all parties, so its content holds for one call of SetOutForBalls, which empties it
    /// first.
    /// </summary>
    static readonly Vector<Character2> work_guestList = new();

    /// <summary>A tick of the world.</summary>
    public void Update()
    {
        paramI_[PARAMI_STATECNT]++;
        paramI_[PARAMI_STEPCNT]++;
        if (Get_state() == STATE_GOLF)
            Update_state_golf();
    }

    /// <summary>The leader has come to the tee.</summary>
    public void Ask_state_golf()
    {
        // A second call finds a later step and does nothing, so the members are not counted twice
        // below.
        if (Get_step() != STEP_GOLF_00_MOVE)
            return;
        Change_step(STEP_GOLF_005_ORDER);
        var mustWait = course_.Get_groupIndex(this) > 0;
        foreach (var member in memberList_)
        {
            member.ClearScript();
            member.Change_state(Character2.STATE_GOLF);
            member.Change_golfStep(Character2.GOLFSTEP_000_WAIT);
            member.Off_gameFlag(Character2.GAMEFLAG_NOTDISP);
            if (mustWait)
                member.Add_commandGoGroupWaitPos();
        }
        // StartHole compares this sum with the number of entrants.
        if (udat_.Is_compeState(UserData.COMPESTATE_01_PRIPARE) && Check_gameFlag(GAMEFLAG_JOINCOMPE))
            udat_.paramI_[UserData.PARAMI_COMPE_COURSEWAITNUM] += Get_memberNum();
    }

    public void Update_state_golf()
    {
        // Must stand before the steps, which use the hole without asking whether it is there.
        if (course_ == null)
        {
            Get_leader()?.GoHome("the hole is gone");
            return;
        }
        switch (Get_step())
        {
            case STEP_GOLF_005_ORDER when MayStart():
                StartHole();
                break;
            case STEP_GOLF_01_START:
                TeeOff();
                break;
            case STEP_GOLF_02_MAIN when HaveAllFinished():
                Change_step(STEP_GOLF_03_FINISH);
                break;
            case STEP_GOLF_03_FINISH:
                LeaveHole();
                break;
        }
    }

    /// <summary>Nobody tees off into the party in front.</summary>
    bool MayStart()
    {
        var place = course_.Get_groupIndex(this);
        if (place == 0)
            return true;
        // Keeps place - 1 within the list: with two parties, place 2 looks at index 1, and place 3
        // is refused.
        if (place > course_.groupList_.Size())
            return false;
        var front = course_.groupList_.Get(place - 1);
        // The party in front must be done with its tee shots. Then either this one is next in line
        // and the front is far ahead, or the hole is crowded and everybody in front has a stroke.
        // At place 2 on a quiet hole the party goes on waiting.
        return front.Get_step() == STEP_GOLF_02_MAIN && (place == 1 && front.IsFarAhead() || IsCrowded() && front.HasTeedOff());
    }

    /// <summary>Some have finished or stand on the green, or all are on their third stroke.</summary>
    bool IsFarAhead()
    {
        var (finished, progress, isOnGreen, isOnTee) = (0, 0, false, false);
        foreach (var member in memberList_)
        {
            finished += member.Check_gameFlag(Character2.GAMEFLAG_GOLF_HOLEOUT) ? 1 : 0;
            isOnGreen |= member.Tile?.Is_green() == true;
            isOnTee |= member.ball_?.Check_gameFlag(Ball.GAMEFLAG_TEESHOT) == true;
            // The highest count in the party decides, less the entries in the member's
            // obAddressList_. Strokes of 1, 1 and 4 with one entry for the last give 3, which is
            // above 2 and enough once no ball has the tee shot flag.
            progress = Math.Max(progress, member.paramI_[Character2.PARAMI_GOLF_SHOTNUM] - member.obAddressList_.Size());
        }
        // On a par 3 with three or more members two must have finished; elsewhere one will do.
        var isShortHole = course_.paramI_[Course.PARAMI_PERVALUE] == 3 && Get_memberNum() >= 3;
        return finished >= (isShortHole ? 2 : 1) || isOnGreen || !isOnTee && progress > 2;
    }

    /// <summary>
    /// Any one of three is enough: three golfers in the queue, a party that plays in a running
    /// competition, or a competition hole.
    /// </summary>
    bool IsCrowded() => course_.Get_orderMemberNum() >= Crowd || Check_gameFlag(GAMEFLAG_JOINCOMPE) && udat_.Is_compeNow() || course_.Is_compeCourse();

    bool HasTeedOff()
    {
        foreach (var member in memberList_)
        {
            if (member.paramI_[Character2.PARAMI_GOLF_SHOTNUM] == 0)
                return false;
        }
        return true;
    }

    void StartHole()
    {
        Change_step(STEP_GOLF_01_START);
        foreach (var member in memberList_)
        {
            // Drops the walk to the waiting place that Ask_state_golf may have given, before new
            // orders are added.
            member.ClearScript();
            if (member != Get_leader())
                member.Proc_goWaitPos(Character2.WAITPOS_START);
            if (!course_.Is_compeCourse())
                continue;
            member.On_gameFlag(Character2.GAMEFLAG_COMPE_JOIN_START);
            // Counts from one: the hole with index 0 gives 1.
            member.paramI_[Character2.PARAMI_COMPE_PROGRESSCOURSENUM] = course_.Get_compeCourseIndex() + 1;
        }
        // The party whose start finds enough entrants waiting sets off the tournament. With 12
        // entrants and parties of four, the sum reaches 12 when the third has come to its tee.
        if (udat_.Is_compeState(UserData.COMPESTATE_01_PRIPARE) && Check_gameFlag(GAMEFLAG_JOINCOMPE)
            && udat_.paramI_[UserData.PARAMI_COMPE_COURSEWAITNUM] >= udat_.compeCharaDataList_.Size())
            udat_.Start_tournamentMain();
    }

    /// <summary>One after the other; then all set out for their balls.</summary>
    void TeeOff()
    {
        // Time alone does not end the wait. Somebody must still have a follow script, so a party
        // that is merely slow to tee off plays on.
        if (paramI_[PARAMI_STEPCNT] >= LostTicks && IsAnyoneFollowing())
        {
            Get_leader().GoHome("somebody hasn't come to the tee");
            return;
        }
        Character2 next = null;
        foreach (var member in memberList_)
        {
            // Anyone who is not waiting is still busy with his turn, and nobody else may be sent.
            // With strokes 1, 0, 0 and all waiting, the second member goes next; once none has 0,
            // the party sets out.
            if (member.Get_golfStep() != Character2.GOLFSTEP_000_WAIT)
                return;
            if (next == null && member.paramI_[Character2.PARAMI_GOLF_SHOTNUM] == 0)
                next = member;
        }
        if (next != null)
        {
            next.Change_golfStep(Character2.GOLFSTEP_01_MOVE_STARTPOS);
            next.Add_commandGoTenant(Character2.GOTYPE_GOLF_STARTPOS);
            return;
        }
        Change_step(STEP_GOLF_02_MAIN);
        SetOutForBalls();
    }

    bool IsAnyoneFollowing()
    {
        foreach (var member in memberList_)
        {
            if (member.Is_existScript(Character2.SCR_FOLLOW))
                return true;
        }
        return false;
    }

    /// <summary>Whose ball lies nearest to the pin goes first, the others a little later.</summary>
    void SetOutForBalls()
    {
        const int interval = 5;
        var (guests, pin) = (work_guestList, course_.Get_pinPos());
        guests.RemoveAllElements();
        foreach (var member in memberList_)
        {
            // Without a ball there is no distance to sort by and nowhere to walk to.
            if (member.ball_ == null)
                continue;
            member.temp_dis = GameUtil.Get_posDis_xz(member.ball_.pos_, pin);
            guests.Add(member);
        }
        GameUtil.ExchangeSort(guests, static (a, b) => a.temp_dis < b.temp_dis);
        for (var i = 0; i < guests.Size(); i++)
        {
            var guest = guests.Get(i);
            guest.Change_golfStep(Character2.GOLFSTEP_015_MOVE_BALLPOS);
            // The wait comes before the walk in the member's commands: three guests wait 0, 5 and
            // 10.
            guest.Add_commandWait(interval * i, 1);
            guest.Add_commandGoTenant(Character2.GOTYPE_GOLF_BALLPOS);
        }
    }

    /// <summary>At the end of a competition everybody waits for the last.</summary>
    bool HaveAllFinished()
    {
        foreach (var member in memberList_)
        {
            if (!member.Check_gameFlag(Character2.GAMEFLAG_GOLF_HOLEOUT))
                return false;
        }
        // Outside a competition, or before the party has its own competition hole-out flag, its
        // members' hole-outs are enough.
        if (!udat_.Is_compeNow() || !Check_gameFlag(GAMEFLAG_JOINCOMPE) || !Check_gameFlag(GAMEFLAG_COMPE_HOLEOUT))
            return true;
        foreach (var entrant in udat_.compeCharaList_)
        {
            // An entrant without a group gives null here, which is not false, so he holds nobody
            // up.
            if (entrant.Get_group()?.Check_gameFlag(GAMEFLAG_COMPE_HOLEOUT) == false)
                return false;
        }
        return true;
    }

    void LeaveHole()
    {
        course_.Remove_course(this);
        var wait = 0;
        // The right side is read before anything is stored: a stored 30 becomes the wait and
        // leaves 0 behind, so it is not used again. Other parties go on with a wait of 0.
        if (Check_gameFlag(GAMEFLAG_COMPE_HOLEOUT))
            (wait, paramI_[PARAMI_COMPEHOLEOUT_WAIT]) = (paramI_[PARAMI_COMPEHOLEOUT_WAIT], 0);
        Decide_nextAction(wait);
    }
}
