/*
 * Chooses and starts what a party does next. Decide_nextAction takes a wish from DecideGolf and a
 * hole from Get_nextCourse, then hands over to Start_playGolf or GoToTenants. Both of these reset
 * the party's state and its members' scripts, let the others follow and give the leader alone a
 * destination. The number of club house visits, the current hole and the list of holes begun carry
 * over from one decision to the next.
 */
namespace game;

// What a party does next: the next hole, or the club house and its shops.
partial class Group
{
    /// <summary>Months of a new game in which everybody wants to play.</summary>
    const int MonthsOfGolf = 6;

    /// <summary>
    /// Scratch list that each Get_nextCourse call empties and refills, so its contents hold only
    /// until the next call.
    /// </summary>
    static readonly Vector<Course> work_nextCourseList = new();

    /// <summary>Golf, a facility or home.</summary>
    /// <param name="wait">Ticks before the leader walks to a facility.</param>
    public void Decide_nextAction(int wait)
    {
        // Asked even when the roll below replaces the answer, because DecideGolf also uses up the
        // first party's flag.
        var wantsGolf = DecideGolf();
        var course = Get_nextCourse();
        if (course != null && Get_state() == STATE_GOLF && !Check_gameFlag(GAMEFLAG_JOINCOMPE | GAMEFLAG_JOINCOMPE_AFTER))
        {
            // On they go, unless they have played the hole already.
            wantsGolf = GameUtil.Random(100) < (useCourseIdList_.Contains(course.Get_objId()) ? 50 : 100);
        }
        if (wantsGolf && course != null && !MyConfig.DEBUG_CHECK_TABLE && !MyConfig.DEBUG_CHECK_TALKAREA)
            Start_playGolf(course);
        else
            GoToTenants(wait);
    }

    bool DecideGolf()
    {
        var (calendar, chance) = (apdat_.save_.ints, GameUtil.Random(100));
        // Three separate ways to want golf: a roll below 50 before the first club house visit, the
        // first months of year 0, or the first party's flag.
        var wish = chance < 50 && paramI_[PARAMI_USE_CLUBHOUSENUM] < 1
            || calendar[AppData.SAVEI_YEAR] == 0 && calendar[AppData.SAVEI_MONTH] < MonthsOfGolf
            || Check_gameFlag(GAMEFLAG_GO_GOLFCOURSE_FIRSTCHARA);
        // Cleared only after the wish has read it, so it counts for one decision.
        Off_gameFlag(GAMEFLAG_GO_GOLFCOURSE_FIRSTCHARA);
        // Comes first, so a party that has holed out stops even while GAMEFLAG_JOINCOMPE is still
        // set.
        if (Check_gameFlag(GAMEFLAG_COMPE_HOLEOUT))
            return false;
        return Check_gameFlag(GAMEFLAG_JOINCOMPE) || wish && !Check_gameFlag(GAMEFLAG_JOINCOMPE_AFTER);
    }

    void GoToTenants(int wait)
    {
        paramI_[PARAMI_USE_CLUBHOUSENUM]++;
        Change_state(STATE_TENANT);
        Change_step(STEP_GOLF_00_MOVE);
        // Without a current hole, the next search starts at the first one again.
        Set_course(null);
        useCourseIdList_.RemoveAllElements();
        foreach (var member in memberList_)
        {
            member.Change_state(Character2.STATE_GOTENANT);
            member.paramI_[Character2.PARAMI_GOLF_TOTAL_SCORE] = 0;
            member.ClearScript();
            if (member != Get_leader())
                member.Add_commandFollow(false);
        }
        // An empty party has changed state by now, but has nobody to send.
        if (Get_leader() is not { } leader)
            return;
        if (wait > 0)
            leader.Add_commandWait(wait, 1);
        // Competitions also bring guests whom the resort doesn't know yet.
        if (leader.Get_characterData().state_ != CharacterData.STATE_FINDED)
            leader.GoHome("came for the competition only");
        else
            leader.Add_commandGoTenant(Map.Is_inGolfCourse(leader.address_[0], leader.address_[1]) ? Character2.GOTYPE_GOLF_TO_AUTODOOR : Character2.GOTYPE_FREE);
    }

    /// <summary>The hole after the present one; null after the last, and when none can be played.</summary>
    public Course Get_nextCourse()
    {
        var holes = work_nextCourseList;
        holes.RemoveAllElements();
        foreach (var course in apdat_.courseList_)
        {
            // During a competition, entrants see only its holes and others only the remaining
            // ones.
            if (course.Is_compeAvailable() && (!udat_.Is_compeNow() || course.Is_compeCourse() == Check_gameFlag(GAMEFLAG_JOINCOMPE)))
                holes.Add(course);
        }
        if (holes.IsEmpty())
            return null;
        // Entrants follow the competition's own list, which is not sorted here; others go by hole
        // number.
        if (udat_.Is_compeNow() && Check_gameFlag(GAMEFLAG_JOINCOMPE))
            holes = udat_.compeCourseList_;
        else
            GameUtil.ExchangeSort(holes, static (a, b) => a.Get_courseNumber() < b.Get_courseNumber());
        // A hole that is not in the list gives -1 + 1 = 0, the first one. With three holes, index
        // 2 gives 3, which is past the end, so null.
        var next = course_ == null ? 0 : holes.IndexOf(course_) + 1;
        return next < holes.Size() ? holes.Get(next) : null;
    }

    /// <summary>Sets out for a hole.</summary>
    public void Start_playGolf(Course course)
    {
        course.Join_course(this);
        // Must be read before Change_state overwrites the state; it decides whether the aura flag
        // goes too.
        var comesFromTown = Get_state() == STATE_TENANT;
        Change_state(STATE_GOLF);
        Change_step(STEP_GOLF_00_MOVE);
        foreach (var member in memberList_)
        {
            member.Change_state(Character2.STATE_GOLF);
            member.Change_golfState(Character2.GOLFSTATE_GOLF);
            member.Change_golfStep(Character2.GOLFSTEP_000_WAIT);
            member.paramI_[Character2.PARAMI_GOLF_SHOTNUM] = 0;
            member.Off_gameFlag(Character2.GAMEFLAG_GOLF_HOLEOUT | Character2.GAMEFLAG_GOLF_INCOME | (comesFromTown ? Character2.GAMEFLAG_AURA : 0));
            Ball.Delete_ball(member.ball_);
            var ball = Ball.Generate_ball();
            ball.On_gameFlag(Ball.GAMEFLAG_NOTDRAW);
            member.Set_ball(ball);
            member.ClearScript();
            if (member != Get_leader())
                member.Add_commandFollow(false);
        }
        // Noted at the start of play, not at the end, so the next decision already counts this
        // hole as played.
        useCourseIdList_.Add(course.Get_objId());
        Get_leader()?.Add_commandGoTenant(Character2.GOTYPE_GOLF_STARTPOS);
    }
}
