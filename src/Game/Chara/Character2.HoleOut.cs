/*
 * Settles a hole once the ball is in. Update_golf calls HoleOut in the finishing step, and HoleOut
 * leaves that step at once, so a hole is scored a single time. It works out strokes, par, result
 * and score, then hands them to the guest, the hole, lessons and the first-time messages. For an
 * entrant of a competition CountForCompe adds the hole to the tally, and after the last hole
 * FinishCompe closes the entrant's part and, when enough have finished, the competition.
 */
namespace game;

// The guest has played a hole: what it scores, thinks of the hole, and tells.
partial class Character2
{
    /// <summary>Months before guests ask for lessons.</summary>
    const int FirstRequestMonth = 16;
    /// <summary>
    /// Holes finished by all guests together, not by one.
    /// </summary>
    const int HoleOutsToTell = 5;

    void HoleOut(Course course)
    {
        udat_.paramI_[UserData.PARAMI_COURSE_HOLEOUTNUM]++;
        course.paramI_[Course.PARAMI_HOLEOUTNUM]++;
        On_gameFlag(GAMEFLAG_GOLF_HOLEOUT);
        // From here the guest may be without a ball, which only GOLFSTEP_000_WAIT allows; hence
        // the change of step just below.
        Ball.Delete_ball(ball_);
        Change_state(STATE_GOLF);
        Change_golfState(GOLFSTATE_GOLF);
        Change_golfStep(GOLFSTEP_000_WAIT);
        Proc_goWaitPos(WAITPOS_END);

        var (strokes, par, guest) = (paramI_[PARAMI_GOLF_SHOTNUM], course.paramI_[Course.PARAMI_PERVALUE], Get_characterData());
        var result = course.Get_courseResultId(strokes);
        // Held to one less than par: at most 3 on a par 4.
        var score = Math.Min(course.Get_courseScore(strokes), par - 1);
        // A running balance that gains strokes under par and loses those over, but stops at zero.
        // With 2 so far, 7 strokes on a par 4 give 2 + 4 - 7 = -1, kept as 0.
        paramI_[PARAMI_GOLF_SCORE] = Math.Max(paramI_[PARAMI_GOLF_SCORE] + par - strokes, 0);
        AskForLesson(course, result);
        guest.Proc_checkGuestRequest(course, null);

        paramI_[PARAMI_GOLF_SHOTNUM_SAVE] = strokes;
        paramI_[PARAMI_GOLF_COURSE_RESULTID] = result;
        paramI_[PARAMI_GOLF_COURSE_PERNUM] = par;
        paramI_[PARAMI_GOLF_COURSE_SCORE] = score;
        Regist_recordEff(result, score, 10);
        // A negative value counts as 0, so finishing a hole can't take popularity from it here.
        course.Add_pointGood(Math.Max(course.Get_guestHoleOutAddPopular(), 0));
        // What was counted on this hole must not carry over to the next.
        paramI_[PARAMI_BADPOINT_CNT] = 0;
        Off_gameFlag(GAMEFLAG_BADFUKIDASHI);
        Reset_greenPatNum();

        guest.Add_satisfy(Course.COURSERESULT_ADD_SATISFYVALUE[result], true);
        guest.Add_courseTacticsValue_courseResult(course, result);
        // Result ids rise with the strokes, so a smaller one is better than par. Par itself shows
        // no face.
        if (result != Course.COURSERESULT_04_PAR)
            Regist_faceFlag(result < Course.COURSERESULT_04_PAR ? GAMEFLAG_FACE_SMILE : GAMEFLAG_FACE_SLEEP);
        course.Regist_aveData(strokes);
        if (course.Is_compeCourse() && Check_gameFlag(GAMEFLAG_COMPE_JOIN))
            CountForCompe(course, strokes, par, score);
        TellOfFirstHoleOuts(course, result, strokes - par);
    }

    void AskForLesson(Course course, int result)
    {
        var guest = Get_characterData();
        // Read once, before the event below can change the answer. So a guest whose triple bogey
        // brings the first request is registered only at the end, not twice.
        var isKnown = apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_REQUEST_LESSON);
        if (result >= Course.COURSERESULT_07_TRIPLE_BOGEY)
        {
            course.Add_pointBad(1);
            if (isKnown)
                course.Regist_guestRequest(guest);
        }
        var calendar = apdat_.save_.ints;
        // The first request needs a bogey or worse, a guest in STATE_FINDED and enough time: year
        // 1, month 4 gives 12 + 4 = 16, which just passes.
        if (isKnown || result < Course.COURSERESULT_05_BOGEY || guest.state_ != CharacterData.STATE_FINDED
            || calendar[AppData.SAVEI_YEAR] * 12 + calendar[AppData.SAVEI_MONTH] < FirstRequestMonth)
            return;
        ExecEventWithFace(AppData.EVENT_INIT_REQUEST_LESSON, $"{apdat_.save_.strs[AppData.SAVES_NAME]}\t{course.Get_courseNumberName()}");
        apdat_.ExecEvent(AppData.EVENT_INIT_REQUEST_LESSON2, null, null);
        course.Regist_guestRequest(guest);
    }

    void CountForCompe(Course course, int strokes, int par, int score)
    {
        // Strokes over par, so lower is better. The hole's own score below has the opposite sign.
        paramI_[PARAMI_COMPE_SCORE] += strokes - par;
        var place = course.Get_compeCourseIndex();
        // A tournament may have more holes than there are places for their scores.
        if (PARAMI_COMPE_COURSECORE1 + place <= PARAMI_COMPE_COURSECORE5)
            paramI_[PARAMI_COMPE_COURSECORE1 + place] = score;
        paramI_[PARAMI_COMPE_COURSEINDEX] = place;
        udat_.Regist_openTournamentScore(this);
        course.Add_compeScore(par - strokes);
        // Only the score that finds the state at NONE starts the display and, outside an open
        // tournament, the report. It has been added already, so the report includes it.
        if (course.paramI_[Course.PARAMI_COMPESCORE_STATE] == Course.COMPESCORESTATE_NONE)
        {
            course.Change_compeScoreState(Course.COMPESCORESTATE_DRAW);
            var compe = udat_.Get_compeData();
            if (!compe.Is_openTournament())
                udat_.Regist_bonusReport(UserData.BONUSREPORTTYPE_COMPEEVENT_COURSESCORE, paramI_[PARAMI_DATAID],
                    [compe.Get_groupData().id_, course.Get_objId(), course.Get_compeScore(), 0, 0]);
        }
        if (course.Is_CompeLastCourse())
            FinishCompe();
    }

    void FinishCompe()
    {
        // LeaveCompe searches this list by object id, so an entrant found there isn't counted as
        // finished again.
        udat_.Regist_compeHoleOutInfo(this);
        var finished = ++udat_.paramI_[UserData.PARAMI_COMPE_HOLEOUTNUM];
        Off_gameFlag(GAMEFLAG_COMPE_JOIN);
        if (group_ != null)
        {
            // One after the other, so that they don't all leave as one crowd.
            group_.On_gameFlag(Group.GAMEFLAG_COMPE_HOLEOUT);
            // The wait per finisher shrinks as the field grows: with 10 entrants the second to
            // finish waits 10 * 2 = 20, with 30 entrants 5 * 2 = 10.
            group_.paramI_[Group.PARAMI_COMPEHOLEOUT_WAIT] = GameUtil.RateConvert(udat_.compeCharaList_.Size(), 10, 30, 10, 5, true) * finished;
        }
        // Entrants who went home early are in this count too, through LeaveCompe, so nobody has to
        // wait for them.
        if (finished >= udat_.compeCharaDataList_.Size())
            udat_.End_compe();
    }

    void TellOfFirstHoleOuts(Course course, int result, int overPar)
    {
        if (!apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_GOLFEND))
        {
            apdat_.frmGame_.ShowSpeaker(this);
            // COURSERESULT_08_OTHER is told as a number: 12 strokes on a par 4 read +8.
            ExecEventWithFace(AppData.EVENT_INIT_GOLFEND, result == Course.COURSERESULT_08_OTHER ? $"+{overPar}" : Course.COURSERESULT_NAME[result]);
            apdat_.ExecEvent(AppData.EVENT_INIT_GOLFEND2, null, null);
        }
        // HoleOut has raised this count already, so the fifth finished hole is the one that brings
        // the message.
        if (udat_.paramI_[UserData.PARAMI_COURSE_HOLEOUTNUM] >= HoleOutsToTell && !apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_GOLFEND3_1))
        {
            ExecEventWithFace(AppData.EVENT_INIT_GOLFEND3_1, null);
            apdat_.ExecEvent(AppData.EVENT_INIT_GOLFEND3_2, null, null);
        }
        if (course.Get_courseNumber() != 2 || apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_COURSE2_HOLEOUT))
            return;
        apdat_.ExecEvent(AppData.EVENT_INIT_COURSE2_HOLEOUT, null, null);
        apdat_.ExecOnce(AppData.EVENT_NEWS_FIRST_CREATECOURSE, $"{apdat_.save_.strs[AppData.SAVES_NAME]}\t{course.Get_courseName()}");
    }
}
