/*
 * Shows a finished lesson's gains, counts them up and hands them to the guest. EndShots pushes
 * this form and fills WORK_LESSON_VALUE with the values before, after and gained.
 * UpdateLessonResult moves ResultPhase on when its time is up or the player presses, while
 * GetLessonValue and DrawLessonGain read the same phase and time to choose what is seen. The guest
 * himself is changed in FinishLesson, which runs on a press in the last phase, just before the
 * form pops.
 */
namespace form;

// What a lesson was good for. The gains hop in and are counted into the guest's values; only then does the guest get them.
partial class SubForm
{
    /// <summary>
    /// Length of each phase in updates, indexed by ResultPhase, so it needs one entry per phase.
    /// The last entry is how long a press is ignored before it can close the form.
    /// </summary>
    static readonly int[] LESSON_RESULT_P2 = [10, 41, 10, 30, 10];

    /// <summary>Kind of prize and amount.</summary>
    static readonly int[][] LESSON_TRESURE_DATA = [[5, 1000], [9, 10], [9, 20], [9, 30]];

    const int LESSON_RESULTINDEX_P2_02_WAIT = 0;

    /// <summary>The gains appear.</summary>
    const int LESSON_RESULTINDEX_P2_03_EFF = 1;
    const int LESSON_RESULTINDEX_P2_04_WAIT = 2;
    const int LESSON_RESULTINDEX_P2_05_CNTANIME = 3;
    const int LESSON_RESULTINDEX_P2_06_WAIT = 4;

    const int ResultRests = LESSON_RESULTINDEX_P2_06_WAIT;

    ref int ResultPhase => ref anime_[0];
    ref int ResultTime => ref anime_[1];

    /// <summary>The guest brings one for the lesson that it had asked for.</summary>
    bool HasPresent => value1_ == 1;

    /// <summary>
    /// ResultTime goes on counting in the last phase, so this stays true once it is reached.
    /// UpdateLessonResult finishes the lesson under the same condition.
    /// </summary>
    bool CanLeaveResult => ResultPhase == ResultRests && ResultTime >= LESSON_RESULT_P2[ResultRests];

    void UpdateLessonResult()
    {
        // Both are taken before the phase can change below, so a press that meets the end of phase
        // 3 cannot finish the lesson in that same update.
        var (phase, time) = (ResultPhase, ++ResultTime);
        if (phase == LESSON_RESULTINDEX_P2_02_WAIT && time == 1)
            apdat_.PlayJingle(AppData.RESSOUND_SND_SE_LVUP);
        if (phase < ResultRests && time >= LESSON_RESULT_P2[phase])
            NextResultPhase();
        // ResultTime is 1 in just one update of the last phase, which keeps the sparkle to a
        // single one. It needs the sum of the skills to have reached another rank.
        if (ResultPhase == ResultRests && ResultTime == 1
            && CharacterData.Get_golfParamRank(GetSkillSum(WORK_LESSON_VALUE[LessonBefore])) != CharacterData.Get_golfParamRank(GetSkillSum(WORK_LESSON_VALUE[LessonAfter])))
            AddEffectAnime(EFID_WIN_KIRAN_EFF_SE, 214, 74, 0, 0);
        // With nothing gained there is nothing to hop in, so the 41 updates of this phase are
        // skipped.
        if (ResultPhase == LESSON_RESULTINDEX_P2_03_EFF && Array.TrueForAll(WORK_LESSON_VALUE[LessonGain], gain => gain == 0))
            NextResultPhase();
        workI_[WORKI_GUEST_LESSONRESULT_CNT_START]++;
        if (phase > LESSON_RESULTINDEX_P2_02_WAIT)
            workI_[WORKI_GUEST_LESSONRESULT_CNT_EFF]++;
        if (!IsConfirmed())
            return;
        if (phase < ResultRests)
            NextResultPhase();
        else if (time >= LESSON_RESULT_P2[ResultRests])
        {
            FinishLesson();
            Pop();
        }
    }

    /// <summary>
    /// The cap matters when time runs out and a press comes in the same update: this is then called
    /// twice, and from phase 3 it would reach 5, beyond the end of LESSON_RESULT_P2.
    /// </summary>
    void NextResultPhase() => (ResultPhase, ResultTime) = (Math.Min(ResultPhase + 1, ResultRests), 0);

    void FinishLesson()
    {
        var (guest, gains) = (charaData_, WORK_LESSON_VALUE[LessonGain]);
        for (var skill = 0; skill < CharacterData.GOLFPARAM_MAX; skill++)
            guest.Add_golfParam(skill, gains[skill]);
        guest.Add_satisfy(gains[LessonMood], false);
        udat_.Count_testLogParam(UserData.TESTLOG_58_LESSON_NUM, 1);
        // Thanks and present depend on a request that could really be removed; a lesson nobody
        // asked for ends with the gains alone.
        if (course_.Remove_guestRequest(guest))
        {
            guest.Speak(AppData.EVENT_GUEST_LESSON_COMMENT, null);
            if (HasPresent)
                GivePresent(guest);
        }
        apdat_.PlayBgmMain();
    }

    static void GivePresent(CharacterData guest)
    {
        guest.Speak(AppData.EVENT_LESSON_THANKS_TRESURE, null);
        var present = LESSON_TRESURE_DATA[GameUtil.Random(LESSON_TRESURE_DATA.Length)];
        apdat_.Push(Make_getObj_event(ANIME_GETOBJEVENT_TYPE_PRESENT_FROMCHARA, [present[0], present[1], 0, ANIME_GETOBJEVENT_CHARATYPE_CHARA, guest.id_, 0]));
    }

    /// <summary>The value as it is counted up.</summary>
    int GetLessonValue(int column)
    {
        var before = GetLessonValue(LessonBefore, column);
        // Counting takes the 30 updates of phase 3: from 40 to 46, update 15 shows 43. Before that
        // the old value stands, afterwards the new one.
        if (!IsLessonOver || ResultPhase < LESSON_RESULTINDEX_P2_05_CNTANIME)
            return before;
        var after = GetLessonValue(LessonAfter, column);
        return ResultPhase == ResultRests ? after : GameUtil.RateConvert(ResultTime, 0, LESSON_RESULT_P2[ResultPhase], before, after, true);
    }

    /// <summary>The gains hop in one after the other.</summary>
    void DrawLessonGain(Graphics g, int right, int y, int column)
    {
        const int Delay = 7, HopHeight = 6, HopTime = 10;
        var gain = GetLessonValue(LessonAfter, column) - GetLessonValue(LessonBefore, column);
        // Each column starts 7 updates after the one before: column 2 is hidden until update 14
        // and lands at 24. In later phases the time is held at the end of the hop, so the number
        // rests.
        var time = ResultPhase == LESSON_RESULTINDEX_P2_03_EFF ? ResultTime - Delay * column : HopTime;
        if (ResultPhase < LESSON_RESULTINDEX_P2_03_EFF || gain == 0 || time < 0)
            return;
        var lift = (int)GameUtil.GetParabolaValue(HopHeight, HopTime, time, true);
        apdat_.Draw_plusValue(g, right, y - lift, gain, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_RIGHT, 0, AppData.NUMF_PLUS);
    }
}
