/*
 * Takes one guest through a hole as a state machine kept in paramI_: PARAMI_GOLFSTEP holds the
 * step, PARAMI_GOLFSTEPCNT the updates spent in it. Two methods move it on. Update_golf handles
 * the steps that wait for time or for the ball, and Ask_golfProc answers when a walk has ended.
 * Between them queued commands do the walking, turning and swinging, and the last command of a
 * swing sets GOLFSTEP_04_SHOT_WAIT. JudgeShot then chooses between the pin, a replay after out of
 * bounds, waiting for the party and the walk to the next shot. A guest who can't go on ends in
 * GoHome.
 */
namespace game;

// A hole as one guest plays it, step by step: to the tee, swing, to the ball, swing, until it has dropped. The party says when
// to begin, and waits for all.
partial class Character2
{
    /// <summary>
    /// The one step in which Update_golf accepts a guest without a ball. It is used before the tee
    /// shot, after it while the others tee off, and again when the hole is finished.
    /// </summary>
    public const int GOLFSTEP_000_WAIT = 0;

    /// <summary>Nothing enters it.</summary>
    public const int GOLFSTEP_005_INIT = 1;
    /// <summary>
    /// Update_golf does nothing in this step; only the answer to the walk, in Ask_golfProc, ends
    /// it.
    /// </summary>
    public const int GOLFSTEP_01_MOVE_STARTPOS = 2;
    /// <summary>
    /// Ask_golfProc has to end this step. If Update_golf still finds the guest in it, the walk
    /// counts as failed and the guest goes home.
    /// </summary>
    public const int GOLFSTEP_015_MOVE_BALLPOS = 3;

    /// <summary>Walks to where it stands for the shot.</summary>
    public const int GOLFSTEP_02_SHOT_DECIDE = 4;
    /// <summary>
    /// Left by the last command that Swing queues, not by Swing itself.
    /// </summary>
    public const int GOLFSTEP_03_SHOT_ACTION = 5;

    /// <summary>Watches the ball.</summary>
    public const int GOLFSTEP_04_SHOT_WAIT = 6;
    /// <summary>
    /// Waits on PARAMI_GOLFSTEPCNT until PlayAgain puts the ball back.
    /// </summary>
    public const int GOLFSTEP_05_SHOT_OB = 7;
    /// <summary>
    /// The walk to a ball that is in the cup.
    /// </summary>
    public const int GOLFSTEP_07_MOVE_PINAROUND = 8;
    /// <summary>
    /// Lasts until the next update, in which HoleOut sets the guest back to waiting.
    /// </summary>
    public const int GOLFSTEP_08_FINISH = 9;

    /// <summary>Strokes over par that make a guest give up.</summary>
    const int HopelessStrokes = 11;

    /// <summary>Balls out of bounds, one after the other, that do.</summary>
    const int HopelessBalls = 5;

    // Ticks before, during and after a stroke.
    static readonly int[] GOLF_SWING_TIME = [10, 16, 10], GOLF_PAT_TIME = [10, 10, 10];

    /// <summary>Chance of a complaint, by how many bad lies came before.</summary>
    static readonly int[] BADFUKIDASHI_RATE = [15, 60, 90, 99];

    // What a golfer is told at the end of a walk.
    static readonly int[] Arrived = [], NoWay = [1];

    /// <summary>
    /// Party and guest must both be in golf. Without a party the comparison with null is false, so
    /// callers need no test of their own.
    /// </summary>
    public bool Is_playingGolf() => group_?.Get_state() == Group.STATE_GOLF && Get_golfState() == GOLFSTATE_GOLF;
    public void Change_golfState(int golfState) => (paramI_[PARAMI_GOLFSTATE], paramI_[PARAMI_GOLFSTATECNT]) = (golfState, 0);
    /// <summary>
    /// The counter restarts with the step, also when the same step is entered again; PlayAgain
    /// measures its wait with it.
    /// </summary>
    public void Change_golfStep(int golfStep) => (paramI_[PARAMI_GOLFSTEP], paramI_[PARAMI_GOLFSTEPCNT]) = (golfStep, 0);

    public void Update_golf()
    {
        if (!Is_playingGolf())
            return;
        paramI_[PARAMI_GOLFSTEPCNT]++;
        // And binds tighter than or, so there are three separate reasons: no hole, a hole closed
        // to competitions as seen by the leader, or no ball outside the waiting step. The leader
        // alone asks about the closed hole, as one call of GoHome is enough for the party.
        if (Get_course() is not { } course || !course.Is_compeAvailable() && Is_leader() || ball_ == null && Get_golfStep() != GOLFSTEP_000_WAIT)
        {
            GoHome("his hole is gone or closed, or his ball is lost");
            return;
        }
        // Steps without a matching case simply wait. That includes GOLFSTEP_04_SHOT_WAIT for as
        // long as the ball still moves.
        switch (Get_golfStep())
        {
            case GOLFSTEP_000_WAIT:
                TalkWhileWaiting();
                break;
            case GOLFSTEP_015_MOVE_BALLPOS:
                // The walk has ended nowhere.
                GoHome("the walk to the ball has ended nowhere");
                break;
            case GOLFSTEP_02_SHOT_DECIDE:
                Change_golfStep(GOLFSTEP_03_SHOT_ACTION);
                break;
            case GOLFSTEP_03_SHOT_ACTION:
                Swing(course);
                break;
            case GOLFSTEP_04_SHOT_WAIT when ball_.Is_stop():
                JudgeShot(course);
                break;
            case GOLFSTEP_05_SHOT_OB:
                PlayAgain(course);
                break;
            case GOLFSTEP_08_FINISH:
                HoleOut(course);
                break;
        }
    }

    void Swing(Course course)
    {
        var isPutt = paramI_[PARAMI_GOLF_SHOTPATTERN] == Ball.SHOTPATTERN_PAT;
        var pose = isPutt ? SEB_H_PAT : SEB_H_SWING;
        var frames = apdat_.charaSebSetData_[pose].animeFrame_;
        // The length of the animation picks the timing, not the kind of shot: more than four
        // frames take the longer stroke.
        var times = frames.Length > 4 ? GOLF_SWING_TIME : GOLF_PAT_TIME;
        // Counted before the stroke, while the ball's address is still the place it is struck
        // from.
        Proc_greenPatNum(ball_.address_[0], ball_.address_[1], paramI_[PARAMI_GOLF_SHOTPATTERN]);
        ball_.Off_gameFlag(Ball.GAMEFLAG_NOTDRAW);
        ball_.paramI_[Ball.PARAMI_CARRY_DRAWCNT] = 0;

        var hurries = ball_.Check_gameFlag(Ball.GAMEFLAG_TEESHOT) && course.Get_orderMemberNum() >= CrowdAtTee;
        // The ball is struck this long after the pose begins, and the rest of times[1] follows.
        // With frames[1] at 4 that is 6, then 16 - 6 = 10 for a full swing, so the stroke takes 16
        // in all.
        var impact = frames[1] + 2;
        // The commands are queued in the order of the stroke: ready, swing, hit, follow through,
        // walk pose. The change of step has to stay last, or the ball would be judged before the
        // stroke is over. On a crowded tee the pause before the swing drops to 0.
        Add_commandWaitSebStop(hurries ? 0 : times[0], pose, 0);
        Add_commandChangeSeb(pose);
        Add_commandWait(impact, 1);
        Add_commandShot();
        Add_commandWait(times[1] - impact, 1);
        Add_commandWaitSebStop(times[2], pose, isPutt ? 2 : 4);
        Add_commandChangeSeb(SEB_H_WALK);
        Add_commandChangeGolfStep(GOLFSTEP_04_SHOT_WAIT);

        // Must come before the count below is raised, because it knows the first shot on a hole by
        // a count of zero.
        TellOfFirstShot(course);
        course.paramI_[Course.PARAMI_GUEST_SHOTNUM]++;
        Reset_faceFlag();
        Reset_compeNotActionCnt();
    }

    void TellOfFirstShot(Course course)
    {
        if (!apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_GOLFSTART))
        {
            ExecEventWithFace(AppData.EVENT_INIT_GOLFSTART, null);
            apdat_.ExecEvent(AppData.EVENT_INIT_GOLFSTART2, null, null);
        }
        // The second message needs a hole nobody has struck a ball on yet.
        if (course.paramI_[Course.PARAMI_GUEST_SHOTNUM] != 0 || apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_GOLFSTART_COURSE2))
            return;
        // Holes still being built don't count. With two finished and one under construction this
        // gives 2, which is enough for the message.
        var finished = 0;
        foreach (var other in apdat_.courseList_)
            finished += other.Is_creatingCourse() ? 0 : 1;
        if (finished > 1)
            apdat_.ExecEvent(AppData.EVENT_INIT_GOLFSTART_COURSE2, course.Get_courseName(), null);
    }

    /// <summary>The ball lies still.</summary>
    void JudgeShot(Course course)
    {
        // Done first, on each way out of this method, because the next shot overwrites the address
        // by which the tile is found.
        ClearShotTarget();
        Proc_niceShot();
        // A ball in the cup skips the judgement of its lie and the limit on strokes.
        if (ball_.Check_gameFlag(Ball.GAMEFLAG_IN_CUP))
        {
            GoToBall(GOLFSTEP_07_MOVE_PINAROUND);
            return;
        }
        Camera.ConvertGlobalToAddress(ball_.pos_, ball_.address_);
        var isOutside = ball_.Is_onOBArea();
        Proc_courseBadJudge(course, ball_.address_[0], ball_.address_[1], isOutside);
        if (isOutside)
        {
            // The lost ball costs a stroke of its own, and its target is noted. Add_obAddressList
            // may send the guest home from here, when the list is full.
            Change_golfStep(GOLFSTEP_05_SHOT_OB);
            paramI_[PARAMI_GOLF_SHOTNUM]++;
            Add_obAddressList(paramI_[PARAMI_GOLF_SHOT_ADDRESSX], paramI_[PARAMI_GOLF_SHOT_ADDRESSY]);
            return;
        }
        // Of the shots that stay in bounds, only a putt empties the list here. Other good shots
        // leave it alone, so balls out of bounds add up across them.
        if (paramI_[PARAMI_GOLF_SHOTPATTERN] == Ball.SHOTPATTERN_PAT)
            Init_obAddressList();
        else
            ball_.Start_drawCarryValue();

        // While the party tees off, the guest waits for the others instead of following its ball.
        // After that the stroke limit applies: on a par 4 the guest gives up at 4 + 11 = 15
        // strokes.
        if (group_.Get_step() == Group.STEP_GOLF_01_START)
        {
            Change_golfStep(GOLFSTEP_000_WAIT);
            if (IsAnyoneToTeeOff())
                Proc_goWaitPos(WAITPOS_START);
        }
        else if (paramI_[PARAMI_GOLF_SHOTNUM] >= course.paramI_[Course.PARAMI_PERVALUE] + HopelessStrokes)
            GoHome("far too many strokes");
        else
            GoToBall(GOLFSTEP_015_MOVE_BALLPOS);
    }

    void GoToBall(int step)
    {
        // Set before the walk is queued, since Ask_golfProc tells from the step which walk has
        // ended.
        Change_golfStep(step);
        Proc_modifyPos(true);
        Add_commandGoTenant(GOTYPE_GOLF_BALLPOS);
    }

    bool IsAnyoneToTeeOff()
    {
        foreach (var member in group_.memberList_)
        {
            // Both tests are needed: a member who has struck its tee shot also waits in this step,
            // but with strokes to its name.
            if (member.Get_golfStep() == GOLFSTEP_000_WAIT && member.paramI_[PARAMI_GOLF_SHOTNUM] == 0)
                return true;
        }
        return false;
    }

    /// <summary>After a ball out of bounds: the same shot from the same place.</summary>
    void PlayAgain(Course course)
    {
        const int wait = 40, shortWait = 10;
        var isOnTee = course.Is_startMapchip(paramI_[PARAMI_GOLF_BALLPOSX], paramI_[PARAMI_GOLF_BALLPOSZ]);
        // Counts from the change of step, so the ball comes back at the 40th update, or at the
        // 10th on a crowded tee.
        if (paramI_[PARAMI_GOLFSTEPCNT] < (isOnTee && course.Get_orderMemberNum() >= CrowdAtTee ? shortWait : wait))
            return;
        // These hold the place of the last stroke, not where the ball ended up. Only on the tee
        // does the ball lie raised.
        ball_.pos_.Set(paramI_[PARAMI_GOLF_BALLPOSX], isOnTee ? Ball.GOLF_TEE_HEIGHT : 0, paramI_[PARAMI_GOLF_BALLPOSZ]);
        ball_.Off_gameFlag(Ball.GAMEFLAG_NOTDRAW);
        if (isOnTee)
            ball_.On_gameFlag(Ball.GAMEFLAG_TEESHOT);
        Address(ball_.pos_, true, SpeedWalk, false);
        // The next update turns this into GOLFSTEP_03_SHOT_ACTION.
        Change_golfStep(GOLFSTEP_02_SHOT_DECIDE);
    }

    /// <summary>Chooses the next shot and goes to stand beside the ball.</summary>
    void Address(Vector3D ballPos, bool isTeeShot, int speed, bool isStopGoal)
    {
        // Has to come first: the stand and the direction are both worked out from the target
        // address in paramI_.
        Decide_shotTarget();
        var direct = 0;
        var stand = Get_shotPos(ballPos, Get_shotTargetPos(paramI_[PARAMI_GOLF_SHOT_ADDRESSX], paramI_[PARAMI_GOLF_SHOT_ADDRESSY]), ref direct, isTeeShot);
        // The walk is queued before the turn, so that the guest faces the shot once it stands
        // there. Get_shotPos gives the direction through the ref argument.
        Add_commandMoveGoalPos((int)stand.x_, (int)stand.z_, speed, isStopGoal);
        Add_commandChangeDirect(direct);
        paramI_[PARAMI_GOLF_SHOT_DIRECT] = direct;
    }

    /// <summary>A walk on the hole has ended.</summary>
    /// <param name="ary">Empty on arrival; a 1 when there was no way.</param>
    public void Ask_golfProc(int[] ary)
    {
        // An answer can come after the party has stopped playing, for instance once GoHome has
        // changed its state; it is ignored then.
        if (!Is_playingGolf() || Get_course() is not { } course)
            return;
        // The first match wins, so the guarded cases for failures must stand above the plain case
        // of the same step.
        switch (Get_golfStep())
        {
            case GOLFSTEP_000_WAIT when ary.Length > 0:
            case GOLFSTEP_01_MOVE_STARTPOS when ball_ == null || ary.Length > 0:
            // Only a missing ball ends the round here. No way to an existing ball is left to
            // LoseBall, which may still save the hole.
            case GOLFSTEP_015_MOVE_BALLPOS when ball_ == null:
                GoHome("no way on the hole, or no ball");
                break;
            case GOLFSTEP_000_WAIT:
                // The party, not the guest, decides what follows when a member has reached its
                // waiting place.
                group_.Ask_state_golf();
                LeaveCart();
                break;
            case GOLFSTEP_01_MOVE_STARTPOS:
                ArriveAtTee(course);
                break;
            case GOLFSTEP_015_MOVE_BALLPOS when ary.Length > 0:
                LoseBall();
                break;
            case GOLFSTEP_015_MOVE_BALLPOS:
                ArriveAtBall();
                break;
            // The argument isn't looked at: the ball is in, so the hole counts as finished even
            // when there was no way to the pin.
            case GOLFSTEP_07_MOVE_PINAROUND:
                Change_state(STATE_GOLF);
                Change_golfStep(GOLFSTEP_08_FINISH);
                break;
        }
    }

    void ArriveAtTee(Course course)
    {
        Change_state(STATE_GOLF);
        Change_golfStep(GOLFSTEP_02_SHOT_DECIDE);
        // Balls lost on an earlier hole don't count toward giving up on this one.
        Init_obAddressList();
        var tee = course.Get_startPos();
        ball_.pos_.Set(tee.x_, Ball.GOLF_TEE_HEIGHT, tee.z_);
        ball_.On_gameFlag(Ball.GAMEFLAG_TEESHOT);
        Address(tee, true, course.Get_orderMemberNum() >= CrowdAtTee ? SpeedFast : SpeedWalk, true);
    }

    void ArriveAtBall()
    {
        Change_state(STATE_GOLF);
        // There is nothing left to strike. Going back to the wait lets JudgeShot see the cup on
        // the next update and send the guest to the pin.
        if (ball_.Is_stop() && ball_.Check_gameFlag(Ball.GAMEFLAG_IN_CUP))
        {
            Change_golfStep(GOLFSTEP_04_SHOT_WAIT);
            return;
        }
        Change_golfStep(GOLFSTEP_02_SHOT_DECIDE);
        Address(ball_.pos_, false, SpeedWalk, false);
    }

    /// <summary>Nobody gets to the ball.</summary>
    void LoseBall()
    {
        // An unreachable ball within bounds ends the round, while one out of bounds is played
        // again from the old place. Unlike JudgeShot, this way adds no stroke and notes no target.
        if (!ball_.Is_onOBArea())
        {
            GoHome("no way to the ball");
            return;
        }
        ClearScript();
        Change_state(STATE_GOLF);
        Change_golfStep(GOLFSTEP_05_SHOT_OB);
        Regist_charaFukidashi(CF_ID_GOLF_OB, 0);
    }

    /// <summary>Plans the walk to a tee or a ball. Ways to tees are remembered: whole parties take them.</summary>
    public bool Set_goBallPos(Course course, int goType, Mapchip mapchip_goal)
    {
        if (mapchip_goal == null || ball_ == null || Tile is not { } start)
            return false;
        var search = RouteSearch.GetInstance();
        var (x, y) = (mapchip_goal.address_[0], mapchip_goal.address_[1]);
        // The key is the pair of tiles, from where the guest stands to the tee. Ways to balls are
        // searched afresh each time.
        if (goType == GOTYPE_GOLF_STARTPOS && course?.Is_guestRouteCache(address_[0], address_[1], x, y) == true)
        {
            Clear_routeData();
            course.Reflect_guestRouteCache(address_[0], address_[1], x, y);
        }
        else
        {
            search.RouteSearchMain_ballPos(this, start, mapchip_goal, goType);
            if (goType == GOTYPE_GOLF_STARTPOS)
                course?.Create_guestRouteCache(address_[0], address_[1], x, y);
        }
        // Needed after both branches: a remembered way, too, becomes this guest's route only here.
        // On failure the route is cleared and the caller gets false.
        if (!search.Set_routeData(this, start, mapchip_goal))
        {
            Clear_routeData();
            return false;
        }
        Set_charaUseTenant(mapchip_goal);
        return true;
    }

    /// <summary>Balls that lie badly, again and again, speak against the hole.</summary>
    public void Proc_courseBadJudge(Course course, int ballAddressX, int ballAddressY, bool isOBArea)
    {
        var tile = apdat_.map_.Get_mapchip(ballAddressX, ballAddressY);
        // A good lie is a passable tile of green, fairway or plain ground, and it ends the series.
        // Two putts already made on the green make even such a tile count as bad, and so does a
        // place with no tile.
        if (tile != null && !Is_3Pat() && tile.routeState_ != Mapchip.ROUTESTATE_NOTPASS
            && (tile.Is_green() || tile.Is_fairWay() || tile.Get_mapchipData(-1).IsSpProc(MapchipData.SPPROCTYPE_BASE_PLAIN)))
        {
            paramI_[PARAMI_BADPOINT_CNT] = 0;
            return;
        }
        var times = ++paramI_[PARAMI_BADPOINT_CNT];
        if (isOBArea)
        {
            Regist_charaFukidashi(CF_ID_GOLF_OB, 0);
            Get_characterData().Add_satisfy(-1, false);
            Regist_faceFlag(GAMEFLAG_FACE_SURPRISE);
        }
        // The third bad lie in a row has index 2 and a chance of 90 in 100; from the fourth on,
        // the index stays at 3, which means 99.
        var complains = GameUtil.Random(100) < BADFUKIDASHI_RATE[Math.Min(times - 1, BADFUKIDASHI_RATE.Length - 1)];
        if (!isOBArea)
            Regist_charaFukidashi(complains ? CF_ID_GOLF_BADFUKIDASHI_COURSEBAD : CF_ID_GOLF_BADFUKIDASHI, 0);
        // A ball out of bounds costs the hole a point even without a complaint; other bad lies
        // cost one only with it.
        if (isOBArea || complains)
            course.Add_pointBad(1);
        if (!complains)
            return;
        // Once on each hole everybody sees it.
        if (!Check_gameFlag(GAMEFLAG_BADFUKIDASHI))
            AddEffectVStop(EFF_GOLF_ICON_VSTOP, 0, -20, apdat_.charaFukidashiData_[CF_ID_GOLF_BADFUKIDASHI].dispTime_ + 10, [SubForm.ICON_GOLF_GOODBAD, 1, 16]);
        // HoleOut takes the flag off again, so the icon can appear once more on the next hole.
        On_gameFlag(GAMEFLAG_BADFUKIDASHI);
        if (!isOBArea)
            Regist_faceFlag(GAMEFLAG_FACE_SLEEP);
    }

    /// <summary>The shot to this tile went out of bounds.</summary>
    public void Add_obAddressList(int addressX, int addressY)
    {
        obAddressList_.Add([addressX, addressY]);
        Get_course().Add_obAddressList(addressX, addressY);
        if (obAddressList_.Size() < HopelessBalls)
            return;
        // Takes away the bubble that Proc_courseBadJudge may have just shown for the same ball, to
        // make room for the last word.
        RemoveEffect(EFF_CHARAFUKIDASHI);
        Regist_charaFukidashi(CF_ID_GOLF_RETURN_OB5, 0);
        GoHome("too many balls out of bounds");
    }

    public void Init_obAddressList() => obAddressList_.RemoveAllElements();

    /// <summary>
    /// Looks only at this guest's own list, not at the one the hole keeps.
    /// </summary>
    bool IsInObList(int x, int y)
    {
        foreach (var address in obAddressList_)
        {
            if (address[0] == x && address[1] == y)
                return true;
        }
        return false;
    }

    /// <summary>Counts putts on the green.</summary>
    public void Proc_greenPatNum(int addressX, int addressY, int shotPattern)
    {
        // Anything but a putt from a green starts the count again, also a putt from a place
        // without a tile.
        if (shotPattern == Ball.SHOTPATTERN_PAT && apdat_.map_.Get_mapchip(addressX, addressY)?.Is_green() == true)
            paramI_[PARAMI_GREENPAT_NUM]++;
        else
            Reset_greenPatNum();
    }

    public void Reset_greenPatNum() => paramI_[PARAMI_GREENPAT_NUM] = 0;

    /// <summary>The third putt comes next.</summary>
    public bool Is_3Pat() => paramI_[PARAMI_GREENPAT_NUM] == 2;
}
