/*
 * Scores a finished game and stores the result. Init_clearPoint2 makes a new workI_, reads the old
 * best and has Set_clearPoint work out the points. Updates then go through intro, count and
 * result: CountScore raises the shown numbers and at last sets the sum, and a confirmed result
 * runs FinishGame, which raises an ending event, writes the records and closes the form. The
 * drawing reads its progress from workI_ as well.
 */
namespace form;

// The game is over: what the resort is worth. The points of each measure count up, one measure after the other, and their sum is
// compared with the best of all games.
partial class SubForm
{
    public const int TYPE_CLEARPOINT2 = 13;

    /// <summary>Updates of each step of the count; -1: as long as it takes.</summary>
    static readonly int[] CLEARPOINT_ANIME = [15, -1, 15];
    static readonly int[] CLEARPOINT_TROPHY_DATA = [0, 150000, 300000, 500000];
    public static readonly string[] TROPHY_NAME = ["", "銅の", "銀の", "金の", "金のｳﾞｧﾝﾄ"];

    // Measures.
    const int CP_MONEY = 0;
    const int CP_GENERATIONLV_SUM = 1;
    const int CP_COURSEHEART_SUM = 2;
    const int CP_GUESTPARAM_SUM = 3;
    const int CP_GROUPLV_SUM = 4;
    const int CP_MAX = 5;

    // Points for one of each.
    const float W_MONEY = 0.1f;
    const float W_GENERATIONLV_SUM = 1000;
    const float W_COURSEHEART_SUM = 30;
    const float W_GUESTPARAM_SUM = 1;
    const float W_GROUPLV_SUM = 500;

    const int WORKI_CLEARPOINT2_STATE = 0;
    const int WORKI_CLEARPOINT2_STATECNT = 1;

    /// <summary>The measure that counts up, or <see cref="CP_MAX"/> for the sum.</summary>
    const int WORKI_CLEARPOINT2_PHASE = 2;
    const int WORKI_CLEARPOINT2_PHASECNT = 3;

    /// <summary>Points as shown, for each measure.</summary>
    const int WORKI_CLEARPOINT2_DISP00 = 4;
    /// <summary>
    /// Has to come right after the measures: DrawScoreRow reads the sum as DISP00 + CP_MAX.
    /// </summary>
    const int WORKI_CLEARPOINT2_DISP_SUM = 9;
    const int WORKI_CLEARPOINT2_DISP_HIGHSCORE = 10;
    const int WORKI_CLEARPOINT2_MAX = 11;

    const int ScoreIntro = 0, ScoreCounts = 1, ScoreResult = 2;

    /// <summary>What was reached, and its points, for each measure.</summary>
    readonly long[][] clear_point = [new long[2], new long[2], new long[2], new long[2], new long[2]];

    /// <summary>The best before this game, that of this game, and the better of both.</summary>
    long clearPoint_highScore_disp, clearPoint_score, clearPoint_highScore;

    /// <summary>
    /// Writing to these references changes workI_, so they need the array that Init_clearPoint2
    /// makes.
    /// </summary>
    ref int ScoreState => ref workI_[WORKI_CLEARPOINT2_STATE];
    ref int ScoreTime => ref workI_[WORKI_CLEARPOINT2_STATECNT];
    ref int ScorePhase => ref workI_[WORKI_CLEARPOINT2_PHASE];
    ref int ScorePhaseTime => ref workI_[WORKI_CLEARPOINT2_PHASECNT];
    ref int ShownScore => ref workI_[WORKI_CLEARPOINT2_DISP_SUM];
    ref int ShownBest => ref workI_[WORKI_CLEARPOINT2_DISP_HIGHSCORE];

    void Init_clearPoint2()
    {
        workI_ = new int[WORKI_CLEARPOINT2_MAX];
        apdat_.PlayBgm(AppData.RESSOUND_SND_BGM03_TITLE);
        // The copy for display stays at the old best, so that IsNewRecord has something to compare
        // with once ShownBest has risen.
        clearPoint_highScore = clearPoint_highScore_disp = apdat_.GetHighScore();
        ShownBest = (int)clearPoint_highScore;
        Set_clearPoint();
    }

    void Set_clearPoint()
    {
        // Whoever is richer than the counter can tell gets its highest value.
        Set(CP_MONEY, (int)Math.Clamp(apdat_.save_.lngs[AppData.SAVEL_MONEY], 0, int.MaxValue), W_MONEY);
        Set(CP_GENERATIONLV_SUM, apdat_.generationData_.Sum(row => row.Get_lv()), W_GENERATIONLV_SUM);
        Set(CP_COURSEHEART_SUM, ListHoles().Sum(hole => ((Course)hole).Get_pointGood()), W_COURSEHEART_SUM);
        // Guests not found yet add nothing.
        Set(CP_GUESTPARAM_SUM, apdat_.characterData_.Where(guest => guest.state_ != CharacterData.STATE_UNFINDED)
            .Sum(guest => guest.Get_golfParam(0) + guest.Get_golfParam(1) + guest.Get_golfParam(2)), W_GUESTPARAM_SUM);
        Set(CP_GROUPLV_SUM, apdat_.groupData_.Sum(row => row.Get_lv()), W_GROUPLV_SUM);

        // Fractions of a point are dropped: 12,345 of money at 0.1 gives 1,234.
        void Set(int measure, int value, float weight) => (clear_point[measure][0], clear_point[measure][1]) = (value, (long)(weight * value));
    }

    void Update_clearPoint2()
    {
        var isHurried = ScoreState == ScoreCounts && (canvas_.CheckKeyState(Canvas.KEY_SELECT) || UserData.Is_padKeySelectOn());
        // A press counts in the intro and the result, and not before their 15 updates are over.
        var isRead = canvas_.CheckKeyPulse(Canvas.KEY_SELECT) || apdat_.IsPushSoftLabel(AppData.SOFT_MODORU);
        // Hurrying runs three steps in one update. If the count ends among them, the rest go to
        // the time of the result.
        for (var steps = isHurried ? 3 : 1; steps > 0; steps--)
        {
            ScoreTime++;
            if (ScoreState == ScoreCounts)
                CountScore();
            else if (isRead && ScoreTime >= CLEARPOINT_ANIME[ScoreState])
            {
                if (ScoreState == ScoreIntro)
                    ChangeScoreState(ScoreCounts);
                else
                    FinishGame();
                return;
            }
        }
    }

    void ChangeScoreState(int state) => (ScoreState, ScoreTime) = (state, 0);

    void CountScore()
    {
        const int Steps = 50, TimeOfSum = 12;
        ScorePhaseTime++;
        if (ScorePhase < CP_MAX)
        {
            var goal = (int)clear_point[ScorePhase][1];
            ref var shown = ref workI_[WORKI_CLEARPOINT2_DISP00 + ScorePhase];
            // A fiftieth per update, at least 1, and never past the goal. 1,234 points rise by 24
            // and take 52 updates, 30 points take 30, and 0 is done in the first.
            shown = Math.Min(shown + Math.Max(goal / Steps, 1), goal);
            if (shown == goal)
                (ScorePhase, ScorePhaseTime) = (ScorePhase + 1, 0);
            return;
        }
        // Holds for a single update, as the time was set to 0 when the last measure was done.
        if (ScorePhaseTime == 1)
        {
            AddEffectAnime(EFID_WIN_KIRAN_EFF_SE, 191, 145, 0, 0);
            ShownScore = (int)clear_point.Sum(measure => measure[1]);
            ShownBest = Math.Max(ShownBest, ShownScore);
        }
        if (ScorePhaseTime >= TimeOfSum)
            ChangeScoreState(ScoreResult);
    }

    /// <summary>
    /// Equalling the old best is no record, and before the result the answer is no.
    /// </summary>
    bool IsNewRecord => ScoreState == ScoreResult && ShownScore > clearPoint_highScore_disp;

    /// <summary>Remembers the score, and what the next game inherits.</summary>
    void FinishGame()
    {
        apdat_.PlayBgmMain();
        clearPoint_score = ShownScore;
        clearPoint_highScore = Math.Max(clearPoint_highScore, clearPoint_score);
        var score = AppData.CommaSeparate(clearPoint_score);
        if (IsNewRecord)
        {
            // The lowest limit is 0, so a record earns at least trophy 1; 320,000 reaches the
            // third limit and gives 3, the gold one.
            var trophy = Array.FindLastIndex(CLEARPOINT_TROPHY_DATA, least => clearPoint_score >= least) + 1;
            apdat_.sysSave_.ints[AppData.SYSSAVEI_TROPHY] = trophy;
            apdat_.ExecEvent(AppData.EVENT_ED_HIGHSCORE_1, $"{score}\t{LT(TROPHY_NAME[trophy])}", null);
            apdat_.SetHighScore(clearPoint_score);
            apdat_.sysSave_.strs[AppData.SYSSAVES_HIGHSCORE_NAME] = apdat_.save_.strs[AppData.SAVES_NAME];
        }
        else
            apdat_.ExecEvent(AppData.EVENT_ED_HIGHSCORE_2, score, null);
        apdat_.save_.ints[AppData.SAVEI_ENDING] = 1;
        apdat_.Set_ending(true);
        apdat_.Set_openHighSpeed(true);
        udat_.Set_continueGameData();
        // Comes after the writes to sysSave_, which would otherwise miss this save.
        apdat_.SaveSystem();
        Pop();
    }
}
