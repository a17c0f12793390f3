/*
 * Takes everything from one clock, frame_: the table LESSON_ANIME cuts it into a short wait, three
 * rounds with a swing each, a closing message and the end. Update hurries the clock on a key press
 * and shows each gain when its moment is passed; drawing works out the swing and the pose from the
 * same clock. The gains are only read here, from the table of lesson values. At the end the select
 * key replaces this form with the result.
 */
namespace form;

// A lesson that goes by itself: three swings and their gains, which are known from the start. The game plays its lessons shot by
// shot instead.
partial class SubForm
{
    public const int TYPE_GUEST_LESSON_ANIME = 76;

    /// <summary>
    /// Frames, counted from the start of the swing, at which each of its five poses ends.
    /// </summary>
    static readonly int[] LESSON_ANIME_SWINTTIME = [12, 20, 22, 24, 34];
    /// <summary>
    /// Within one round: the calls start at 10 and stop at 30, and the round ends at 68.
    /// </summary>
    static readonly int[] LESSON_ANIME_ONE = [10, 30, 68];
    /// <summary>
    /// Comes to 10, 214, 228 and 248. Static fields are set in the order in which they are written,
    /// so this one has to stay below LESSON_ANIME_ONE, which would still be null above it.
    /// </summary>
    static readonly int[] LESSON_ANIME = [10, 3 * LESSON_ANIME_ONE[^1] + 10, 3 * LESSON_ANIME_ONE[^1] + 24, 3 * LESSON_ANIME_ONE[^1] + 44];
    /// <summary>
    /// The first row is for the first swing, the second for those after it.
    /// </summary>
    static readonly string[][] LESSON_ANIME_FUKIDASI = [["がんばってこー!"], ["そこだ!", "なるほど", "いいね!", "サイコー", "うまい!", "ナイス!", "いいぞ!"]];

    const int LESSON_ANIME_00_WAIT = 0;
    const int LESSON_ANIME_01_METER = 1;
    const int LESSON_ANIME_02_MSG = 2;
    const int LESSON_ANIME_03_WAIT = 3;

    /// <summary>What the hosts call out at each swing.</summary>
    const int WORKI_LESSONANIME_FUKIDASHI1 = 0;
    const int WORKI_LESSONANIME_FUKIDASHI2 = 1;
    const int WORKI_LESSONANIME_FUKIDASHI3 = 2;

    /// <summary>What each swing brings.</summary>
    const int WORKI_LESSONANIME_POINTADD1 = 3;
    const int WORKI_LESSONANIME_POINTADD2 = 4;
    const int WORKI_LESSONANIME_POINTADD3 = 5;
    /// <summary>
    /// Frames that are added at each update on top of the normal one: 0, or 1 once the player has
    /// pressed.
    /// </summary>
    const int WORKI_LESSONANIME_SPEEDUP = 6;
    /// <summary>
    /// The clock as it stood at the end of the previous update, needed to see which moments were
    /// passed since.
    /// </summary>
    const int WORKI_LESSONANIME_CNT_OLD = 7;
    const int WORKI_LESSONANIME_MAX = 8;

    /// <summary>Updates from one swing to the next, and those of the swing itself, which ends them.</summary>
    static int SwingRound => LESSON_ANIME_ONE[^1];
    static int SwingLength => LESSON_ANIME_SWINTTIME[^1];

    bool IsPracticeOver => frame_ >= LESSON_ANIME[LESSON_ANIME_03_WAIT];
    bool IsPractising => frame_ >= LESSON_ANIME[LESSON_ANIME_00_WAIT] && frame_ < LESSON_ANIME[LESSON_ANIME_01_METER];

    void Init_type_guest_lessonAnime()
    {
        // A table begun here has only zeros as gains, so the three swings would then show 0.
        if (WORK_LESSON_VALUE == null)
            BeginLessonValues();
        workI_ = new int[WORKI_LESSONANIME_MAX];
        for (var swing = 0; swing < LessonShots; swing++)
        {
            // Row 0 has a single line, so the first swing takes index 0. The others pick among the
            // 7 lines of row 1, and DrawCheer chooses the row in the same way.
            workI_[WORKI_LESSONANIME_FUKIDASHI1 + swing] = swing == 0 ? 0 : GameUtil.Random(LESSON_ANIME_FUKIDASI[1].Length);
            // The number of the swing is also the column of the skill, so each swing shows the
            // gain of one skill. Satisfaction in column 3 is not shown.
            workI_[WORKI_LESSONANIME_POINTADD1 + swing] = WORK_LESSON_VALUE[LessonGain][swing];
        }
        textAry_ = [LT("<0><1></co>を", $"{AppData.COLOR_TAG_BLUE}\t{course_.Get_courseName()}")];
        apdat_.PlayBgm(AppData.RESSOUND_SND_BGM_POOL_LOOP);
    }

    void Update_type_guest_lessonAnime()
    {
        if (IsPracticeOver)
        {
            Remove_effect();
            if (!canvas_.CheckKeyRepeat(Canvas.KEY_SELECT))
                return;
            Push(new SubForm(TYPE_GUEST_LESSON_RESULT) { charaData_ = charaData_, course_ = course_ });
            Pop();
            return;
        }
        if (canvas_.CheckKeyRepeat(Canvas.KEY_SELECT))
        {
            // A press jumps 34 / 3 = 11 frames ahead, and the speed-up it sets is not taken back,
            // so the rest runs faster without further presses.
            frame_ += SwingLength / 3;
            workI_[WORKI_LESSONANIME_SPEEDUP] = 1;
        }
        frame_ += workI_[WORKI_LESSONANIME_SPEEDUP];
        for (var swing = 0; swing < LessonShots; swing++)
        {
            // Five frames into the swing, which fills the last 34 frames of its round. For the
            // three swings that is frame 49, 117 and 185.
            var hit = LESSON_ANIME[LESSON_ANIME_00_WAIT] + SwingRound * (swing + 1) - SwingLength + 5;
            // Asks whether the moment was passed, not whether it is now, because the clock can
            // jump: going from 45 to 57 still catches 49. At the next update the old value is past
            // it, so a gain shows just once.
            if (workI_[WORKI_LESSONANIME_CNT_OLD] < hit && frame_ >= hit)
                ShowGain(swing, workI_[WORKI_LESSONANIME_POINTADD1 + swing], 120, 101);
        }
        workI_[WORKI_LESSONANIME_CNT_OLD] = frame_;
    }

    void Draw_type_guest_lessonAnime(Graphics g)
    {
        apdat_.Draw_window(g, 224, 169, 0, LT("ゴルフレッスン"), 0);
        apdat_.Draw_box(g, 13, 54, 227, 199, 0);
        g.DrawImage(apdat_.resEvent_.img[AppData.RESEVENT_IMG_EVENT_HAPPY], 30, 61);
        g.FillRect(122, 61, 88, 18, nameStripColor);
        apdat_.DrawNumImageComma(g, AppData.RESCOMNUMBER_SEB_NUMBER02, LessonDifficulty, 207, 66, 0, 0, Graphics.ANCHOR_RIGHT);
        DrawDifficultyName(g, 174, 62, Graphics.ANCHOR_RIGHT, 34);
        var time = frame_ - LESSON_ANIME[LESSON_ANIME_00_WAIT];
        // Frame 100 gives a time of 90, so swing 1 and moment 22. After the last round the
        // division gives 3, hence the clamp. Before frame 10 the moment is negative, but both
        // methods below ask IsPractising before they use it.
        var (swing, moment) = (Math.Clamp(time / SwingRound, 0, LessonShots - 1), time % SwingRound);
        DrawPractice(g, moment);
        DrawCheer(g, swing, moment);
        if (frame_ < LESSON_ANIME[LESSON_ANIME_01_METER])
        {
            // Runs from 0 at frame 10 to 100 at frame 214, so frame 112 gives 50. Only this entry
            // changes; the width beside it stays.
            gaugeOfPractice[0] = GameUtil.RateConvert(frame_, LESSON_ANIME[LESSON_ANIME_00_WAIT], LESSON_ANIME[LESSON_ANIME_01_METER], 0, 100, true);
            UserData.Draw_meter(g, 72, 146, UserData.METERID_METER_EVENT, gaugeOfPractice);
            DrawEventLine(g, textAry_[0], 161);
            DrawString_colorAndFontSize(g, LT("レッスン中"), 120, 179, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER);
        }
        else
        {
            // The message slides down 16 pixels in the 14 frames after the last round; at frame
            // 221 it is at 158.
            var y = GameUtil.RateConvert(frame_, LESSON_ANIME[LESSON_ANIME_01_METER], LESSON_ANIME[LESSON_ANIME_02_MSG], 150, 166, true);
            DrawString_colorAndFontSizeLimit(g, LT("レッスンを完了しました!"), 120, y, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 200);
        }
        DrawNextCursor(g, 213, 186, LESSON_ANIME[LESSON_ANIME_03_WAIT]);
        // While the lesson runs, a tap counts as the select key and hurries it; at the end the
        // touch for confirming takes its place.
        if (IsPracticeOver)
            AddConfirmTouch();
        else
            GameView.AddTouch(GameView.ID_KEYPRESS, GameView.KEYID_SELECT);
    }

    /// <summary>Percent and width.</summary>
    static readonly int[] gaugeOfPractice = [0, 96];

    void DrawPractice(Graphics g, int moment)
    {
        if (IsPractising)
        {
            // Finds the first pose that has not ended yet: moment 55 is 21 frames into the swing,
            // which is pose 2, ending at 22. Before the swing the number is negative and gives
            // pose 0. The largest is 67 - 34 = 33, still below the last end of 34, so a pose is
            // always found.
            var step = Array.FindIndex(LESSON_ANIME_SWINTTIME, end => end > moment - (SwingRound - SwingLength));
            DrawGuestFigure(g, 120, 126, charaData_, Character2.SEB_H_SWING, step, 1);
        }
        else if (IsPracticeOver)
        {
            DrawGuestFigure(g, 120, 126, charaData_, Character2.SEB_H_CHEER, frame_ % 12 / 6, 1);
            apdat_.Draw_fukidashi(g, LT("ありがとう!"), 120, 69);
        }
        else
            DrawGuestFigure(g, 120, 126, charaData_, Character2.SEB_H_WALK, 0, 1);
    }

    void DrawCheer(Graphics g, int swing, int moment)
    {
        var isCheering = IsPractising && moment >= LESSON_ANIME_ONE[0] && moment < LESSON_ANIME_ONE[1];
        // Two poses of 6 frames each while they cheer, during the calls and again after the
        // lesson; otherwise the hosts stand still. The speech bubble below belongs to the calls
        // only.
        var (pose, step) = isCheering || IsPracticeOver ? (WINDOWCHARA_SEB_CHEER, frame_ % 12 / 6) : (WINDOWCHARA_SEB_TATI, 0);
        DrawHostFigure(g, 67, 123, WINDOWCHARAID_PRESIDENT, pose, 1, step);
        DrawHostFigure(g, 48, 129, WINDOWCHARAID_SECRETARY, pose, 1, step);
        if (isCheering)
            apdat_.Draw_fukidashi(g, LT(LESSON_ANIME_FUKIDASI[Math.Min(swing, 1)][workI_[WORKI_LESSONANIME_FUKIDASHI1 + swing]]), 67, 66);
    }
}
