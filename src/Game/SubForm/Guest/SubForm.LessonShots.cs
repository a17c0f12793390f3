namespace form;

// A lesson: a drive, an approach and a putt. For each the player stops a meter as close to its mark as he can. Every shot trains
// one skill, more on difficult holes and after good shots.
partial class SubForm
{
    public const int TYPE_GUEST_LESSON_ANIME_NEWVER = 77;

    /// <summary>-1: as long as the steps of the shot take.</summary>
    static readonly int[] LESSONANIME_NEWVER_ANIME = [10, -1, 20, -1, 20, -1, 10];
    static readonly int[] LESSONANIME_STEP_ANIME = [10, -1, -1, 30, 10, 40, 10];
    static readonly int[][] LANEWVER_TARGET_DATA = [[100, 100], [30, 90], [20, 80]];

    const int LESSONANIME_NEWVER_00_WAIT = 0;
    const int LESSONANIME_NEWVER_01_DRIVER = 1;
    const int LESSONANIME_NEWVER_02_MOVE = 2;
    const int LESSONANIME_NEWVER_03_APPROACH = 3;
    const int LESSONANIME_NEWVER_04_MOVE = 4;
    const int LESSONANIME_NEWVER_05_PAT = 5;
    const int LESSONANIME_NEWVER_07_RESULT = 6;

    const int LESSONANIME_STEP_00_WAIT = 0;
    const int LESSONANIME_STEP_01_METER = 1;
    const int LESSONANIME_STEP_02_ACTION = 2;
    const int LESSONANIME_STEP_03_FUKIDASHI = 3;
    const int LESSONANIME_STEP_04_WAIT = 4;
    const int LESSONANIME_STEP_05_EFF = 5;
    const int LESSONANIME_STEP_06_WAIT = 6;

    /// <summary>The least and the most that a shot can bring on a hole of difficulty 0, 1000 and 2000.</summary>
    static readonly int[][] LANEWVER_EFF_DATA = [[1, 3], [3, 10], [4, 14]];

    /// <summary>Chance in percent that each shot adds to that of a present, by how good it was.</summary>
    static readonly int[] presentChances = [-10, 10, 35];

    int LessonDifficulty => course_.Get_courseParam(Course.COURSEPARAM_DIFFICULT);
    bool IsShooting => LESSONANIME_NEWVER_ANIME[LessonStage] == -1;

    /// <summary>The one that is played, was played last or comes first.</summary>
    int Shot => Math.Clamp((LessonStage - 1) / 2, Drive, Putt);

    /// <summary>The guest had asked for this lesson.</summary>
    bool IsWishedLesson => course_.guestRequestLessonList_.Contains(charaData_);

    void Init_type_guest_lessonAnime_newVer()
    {
        workI_ = new int[WORKI_LANEWVER_MAX];
        (workI_[WORKI_LANEWVER_PIN_POSX1], workI_[WORKI_LANEWVER_PIN_POSX2]) = (231, 393);
        (workAry_, workAryF_) = (new int[LessonShots][], new float[LessonShots][]);
        for (var i = 0; i < LessonShots; i++)
        {
            workI_[WORKI_LANEWVER_BALL_DRAW1 + i] = 1;
            (workAry_[i], workAryF_[i]) = (new int[WORKI2_LANEWVER_SHOT_MAX], new float[WORKF2_LANEWVER_MAX]);
            GetBall(i).X = LaneLength * i;
            var (shot, range) = (GetShot(i), LANEWVER_TARGET_DATA[i]);
            (shot.FillTime, shot.EmptyTime) = (ByDifficulty(20, 12, 8), ByDifficulty(10, 7, 5));
            shot.Target = range[0] + GameUtil.Random(range[1] - range[0] + 1);
        }
        anime_ = new int[9];
        apdat_.PlayBgm(AppData.RESSOUND_SND_BGM_POOL_LOOP);
        if (MyConfig.DEBUG_CHECK_LANEWVER_STAGE is >= Drive and <= Putt and var first)
            (LessonStage, LaneScroll) = (2 * first + 1, LaneLength * first);
    }

    /// <summary>Between the values for holes of difficulty 0, 1000 and 2000.</summary>
    int ByDifficulty(int easy, int hard, int hardest) => LessonDifficulty < 1000
        ? GameUtil.RateConvert(LessonDifficulty, 0, 1000, easy, hard, true)
        : GameUtil.RateConvert(LessonDifficulty, 1000, 2000, hard, hardest, true);

    void Update_type_guest_lessonAnime_newVer()
    {
        LessonStageTime++;
        if (IsShooting ? UpdateShot() : UpdateWalk())
            NextLessonStage();
    }

    /// <returns>The time of the stage is over.</returns>
    bool UpdateWalk()
    {
        var length = LESSONANIME_NEWVER_ANIME[LessonStage];
        if (LessonStage is LESSONANIME_NEWVER_02_MOVE or LESSONANIME_NEWVER_04_MOVE)
            LaneScroll = LaneLength * Shot + GameUtil.RateConvert(LessonStageTime, 0, length, 0, LaneLength, true);
        return LessonStageTime >= length;
    }

    /// <returns>The shot is over.</returns>
    bool UpdateShot()
    {
        var (step, time) = (ShotStep, ShotStepTime++);
        var isOver = step switch
        {
            LESSONANIME_STEP_01_METER => UpdateMeter(time),
            LESSONANIME_STEP_02_ACTION => UpdateSwing(),
            _ => time + 1 >= LESSONANIME_STEP_ANIME[step],
        };
        if (!isOver)
            return false;
        if (step == LESSONANIME_STEP_06_WAIT)
            return true;
        (ShotStep, ShotStepTime) = (step + 1, 0);
        if (step == LESSONANIME_STEP_04_WAIT)
            ShowGain(Shot, GetShot(Shot).Gain, PupilX, 97);
        return false;
    }

    /// <summary>The icon of a skill rises as many times as it gains points.</summary>
    static void ShowGain(int skill, int gain, int x, int y)
    {
        var pause = GameUtil.RateConvert(gain, 3, 7, 4, 2, true);
        for (var i = 0; i < gain; i++)
            AddEffectVStop(EFF_GOLF_PARAM_UP_SE, x, y, i * pause, [ICON_CHARA_GOLF_PARAM, skill, 16]);
    }

    /// <returns>The player has stopped the meter.</returns>
    bool UpdateMeter(int time)
    {
        SwingTime = 0;
        if (!canvas_.CheckKeyRepeat(Canvas.KEY_SELECT))
            return false;
        var shot = GetShot(Shot);
        shot.Power = shot.GetMeter(time);
        var closeness = GameUtil.RateConvert(Math.Abs(shot.Power - shot.Target), shot.Target, 0, 0, 1000, true);
        shot.Gain = GetGain(closeness);
        shot.Grade = closeness < 333 ? 0 : closeness < 666 ? 1 : 2;
        if (Shot == Drive)
        {
            var longest = Character2.Get_shotMaxDis_yard(charaData_.Get_golfParamEva(CharacterData.GOLFPARAM_POWER), 1000);
            DriveYards = GameUtil.RateConvert(shot.Power, 0, 100, 25 + GameUtil.Random(11), longest + GameUtil.Random(21) - 10, true);
        }
        return true;
    }

    /// <param name="closeness">Up to 1000.</param>
    int GetGain(int closeness)
    {
        var data = LANEWVER_EFF_DATA;
        return GameUtil.RateConvert(closeness, 0, 1000, ByDifficulty(data[0][0], data[1][0], data[2][0]), ByDifficulty(data[0][1], data[1][1], data[2][1]), true);
    }

    /// <returns>The ball has come to rest, or is far away.</returns>
    bool UpdateSwing()
    {
        SwingTime++;
        MoveBall(Shot);
        var end = GetSwing(Shot)[^1];
        if (Shot == Drive ? SwingTime < end : SwingTime <= end || GetBall(Shot).SpeedX >= 0.5f)
            return false;
        Set_lessonAnimeFukidashi(Shot);
        var shot = GetShot(Shot);
        shot.Gain = GetGain(shot.Grade * 500);
        return true;
    }

    void NextLessonStage()
    {
        if (LessonStage == LESSONANIME_NEWVER_07_RESULT)
        {
            if (canvas_.CheckKeyRepeat(Canvas.KEY_SELECT))
                EndShots();
            return;
        }
        (LessonStage, LessonStageTime, ShotStep, ShotStepTime, SwingTime) = (LessonStage + 1, 0, 0, 0, 0);
        if (LessonStage != LESSONANIME_NEWVER_07_RESULT || !IsWishedLesson)
            return;
        var chance = 0;
        for (var i = 0; i < LessonShots; i++)
            chance += presentChances[GetShot(i).Grade];
        if (GameUtil.Random(100) >= chance)
            return;
        BringsPresent = 1;
        AddEffectAnime(EFID_WIN_KIRAN_EFF_SE, PupilX, 79, PresentRise, 0);
    }

    void EndShots()
    {
        Push(new SubForm(TYPE_GUEST_LESSON_RESULT) { charaData_ = charaData_, course_ = course_, value1_ = BringsPresent });
        if (WORK_LESSON_VALUE == null)
            BeginLessonValues();
        var (before, after, gains) = (WORK_LESSON_VALUE[LessonBefore], WORK_LESSON_VALUE[LessonAfter], WORK_LESSON_VALUE[LessonGain]);
        for (var skill = 0; skill < CharacterData.GOLFPARAM_MAX; skill++)
        {
            gains[skill] = GetShot(skill).Gain;
            after[skill] = Math.Min(before[skill] + gains[skill], CharacterData.SkillMax);
        }
        var mood = IsWishedLesson ? 12 + GameUtil.Random(4) : 5 + GameUtil.Random(6);
        after[LessonMood] = Math.Min(before[LessonMood] + mood, CharacterData.SatisfyMax[charaData_.Get_memberCardId()]);
        gains[LessonMood] = after[LessonMood] - before[LessonMood];
        Pop();
    }
}
