/*
 * Works on WORK_LESSON_VALUE, a static table that outlives the form and so carries the figures
 * from the price screen through the lesson to the result. The price screen begins it with the
 * guest's present values, and the result screen reads what it finds there. Update splits early: a
 * result goes to UpdateLessonResult, otherwise the player pays and starts or leaves. Both types
 * share one drawing method, which reads the table and not the guest for skills and mood.
 * charaData_ and course_ have to be set before init.
 */
namespace form;

// One guest and one hole: before the lesson with its price, and after it with what the guest has learned.
partial class SubForm
{
    public const int TYPE_GUEST_LESSON_INFO = 75;
    public const int TYPE_GUEST_LESSON_RESULT = 78;

    /// <summary>
    /// First index is the row, second the column. It is null until a lesson has begun, and each new
    /// beginning replaces it whole, so it holds one lesson at a time.
    /// </summary>
    static int[][] WORK_LESSON_VALUE;

    // Rows of the lesson's values, and their column after the three skills.
    const int LessonBefore = 0, LessonAfter = 1, LessonGain = 2, LessonMood = CharacterData.GOLFPARAM_MAX;

    const int WORKI_GUEST_LESSONRESULT_CNT_START = 1;
    const int WORKI_GUEST_LESSONRESULT_CNT_EFF = 2;
    const int WORKI_GUEST_LESSONRESULT_MAX = 3;

    bool IsLessonOver => type_ == TYPE_GUEST_LESSON_RESULT;

    void Init_type_guest_lessonInfo()
    {
        // The result must keep the table, or the gains would be lost before they are shown. Only
        // if there is none does it begin one, so that drawing has rows to read.
        if (!IsLessonOver || WORK_LESSON_VALUE == null)
            BeginLessonValues();
        (anime_, workI_) = (new int[9], new int[WORKI_GUEST_LESSONRESULT_MAX]);
    }

    void BeginLessonValues()
    {
        // The order is fixed by the column numbers: skills 0 to 2, then satisfaction at
        // LessonMood, which is 3.
        int[] values = [charaData_.Get_golfParam(0), charaData_.Get_golfParam(1), charaData_.Get_golfParam(2), charaData_.Get_satisfy()];
        // The spread makes a copy, so the rows before and after are separate arrays; with a shared
        // one, a change to the later values would alter the earlier ones too. Values of 30, 20,
        // 10, 50 give that row twice and a row of four zeros for the gains.
        WORK_LESSON_VALUE = [values, [.. values], new int[values.Length]];
    }

    void Update_type_guest_lessonInfo()
    {
        if (IsLessonOver)
        {
            UpdateLessonResult();
            return;
        }
        if (frame_ == 1)
            apdat_.ExecOnce(AppData.EVENT_INIT_LESSON_EXPLAIN);
        // With two buttons a step in either direction does the same: 1 - 0 = 1 and 1 - 1 = 0.
        // Button 0 starts the lesson, 1 declines.
        if (GetPageStep() != 0)
            select_ = 1 - select_;
        if (IsConfirmed())
        {
            if (select_ == 0)
                StartLesson();
            else
                Pop();
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void StartLesson()
    {
        // Zero means that the cost could not be met. The screen then stays open, and no lesson is
        // pushed.
        if (udat_.CheckPay_costType_value(UserData.COSTTYPE_RP_SATISFY, course_.Get_lessonCost(), true, true, 0) == 0)
            return;
        // In the initializer the left names belong to the new form and the right ones to this
        // form. This screen then goes, so that the end of the lesson does not lead back to the
        // price.
        Push(new SubForm(TYPE_GUEST_LESSON_ANIME_NEWVER) { charaData_ = charaData_, course_ = course_ });
        Pop(0);
    }

    void Draw_type_guest_lessonInfo(Graphics g)
    {
        apdat_.Draw_window(g, 240, 195, 0, LT("ゴルフレッスン"), 0);
        apdat_.Draw_box(g, 5, 62, 235, 174, 0);
        DrawLessonHole(g, 120, 42);
        DrawPupil(g, 9, 66);

        g.FillRect(84, 66, 147, 18, valueColor);
        DrawGolfSeb(g, 85, 67, AppData.RESGOLFCOM_SEB_ICON_GENERATION, charaData_.xls_generationDataId_);
        DrawString_colorAndFontSizeLimit(g, charaData_.Get_name(), 103, 69, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 96);
        // The rank stays at the old sum until the result has come to rest, and only then jumps to
        // the new one. On the price screen the first test already settles on LessonBefore.
        var row = WORK_LESSON_VALUE[IsLessonOver && ResultPhase >= ResultRests ? LessonAfter : LessonBefore];
        Character2.Draw_golfRankValue2(g, 227, 67, GetSkillSum(row), Graphics.ANCHOR_RIGHT, Character2.MENTALICON_DRAWTYPE_ONLYICON);

        for (var skill = 0; skill < CharacterData.GOLFPARAM_MAX; skill++)
            DrawPupilSkill(g, 88 + 20 * skill, skill);

        g.FillRect(84, 147, 147, 23, captionColor);
        g.FillRect(133, 148, 97, 21, paperColor);
        DrawString_colorAndFontSizeLimit(g, LT("費用"), 108, 152, AppData.COLOR_WHITE, 12, Graphics.ANCHOR_CENTER, 44);
        // Comes from the same call that StartLesson charges by, so the price on show and the price
        // asked are one.
        var cost = course_.Get_lessonCost();
        apdat_.Draw_researchPoint(g, 181, 155, UserData.RESEARCHP_SATISFY, cost, GetPriceDigits(UserData.COSTTYPE_RP_SATISFY, cost), Graphics.ANCHOR_CENTER, 0);

        if (IsLessonOver)
        {
            // As long as the result cannot be left yet, the button has its other picture and is
            // not drawn as selected.
            Draw_systemButton_one(g, 119, 178, LT("了解"), 87, CanLeaveResult ? AppData.RESGOLFCOM_IMG_BUTTON01 : AppData.RESGOLFCOM_IMG_BUTTON02, CanLeaveResult);
            AddConfirmTouch();
            return;
        }
        Draw_systemButton1_select(g, 72, 178, LT("実行する"), 82, 0, select_ == 0);
        Draw_systemButton1_select(g, 166, 178, LT("しない"), 82, 1, select_ == 1);
    }

    /// <summary>
    /// Leaves out column 3, the satisfaction: 30, 20, 10, 50 gives 60.
    /// </summary>
    static int GetSkillSum(int[] values) => values[0] + values[1] + values[2];

    /// <summary>Icon and name of the hole, both around x.</summary>
    void DrawLessonHole(Graphics g, int x, int y)
    {
        const int Icon = 19;
        var size = Get_strFitLen_fontSize(g, course_.Get_courseName(), 12, 180, 7);
        // Icon and name are centred as one block: a name 101 wide makes 120 with the icon, so
        // around x = 120 the icon starts at 60 and the name at 79. The width has to be measured at
        // the size found above.
        x -= (Icon + Get_strLen(g, course_.Get_courseName(), size)) / 2;
        course_.Draw_courseIcon(g, x, y, true, false);
        DrawString_colorAndFontSize(g, course_.Get_courseName(), x + Icon, y + 2 + (12 - size) / 2, AppData.COLOR_BLACK, size, Graphics.ANCHOR_LEFT);
    }

    /// <summary>The guest in front of the hole, with its mood.</summary>
    void DrawPupil(Graphics g, int x, int y)
    {
        var middle = x + 36;
        DrawGuestBackdrop(g, x, y, 73);
        // Above zero the counter makes the guest cheer, in two poses of 6 updates each: 8 % 12 / 6
        // = 1. At zero he stands in the first walking pose, as on the price screen.
        var time = IsLessonOver ? workI_[WORKI_GUEST_LESSONRESULT_CNT_EFF] : 0;
        DrawGuestFigure(g, middle, y + 78, charaData_, time > 0 ? Character2.SEB_H_CHEER : Character2.SEB_H_WALK, time % 12 / 6, 1);
        if (IsLessonOver && HasPresent)
        {
            Draw_icon(g, x + 16, y + 8, ICON_PLESENT00, 0);
            Draw_strGet(g, x + 35, y + 13, frame2_);
        }
        apdat_.Draw_fukidashi(g, LT(IsLessonOver ? "能力ｱｯﾌﾟ!" : "やるぞ！"), middle, y + 25, 0, 10);
        Character2.Draw_mentalIconValue(g, middle, y + 89, GetLessonValue(LessonMood), charaData_.Get_memberCardId(), false, 3,
            Graphics.ANCHOR_CENTER, Character2.MENTALICON_DRAWTYPE_NORMAL);
        if (IsLessonOver)
            DrawLessonGain(g, x + 63, y + 77, LessonMood);
    }

    void DrawPupilSkill(Graphics g, int y, int skill)
    {
        const int Right = 183;
        Draw_icon(g, 85, y, ICON_CHARA_GOLF_PARAM, skill);
        DrawString_colorAndFontSizeLimit(g, LT(CharacterData.GOLFPARAM_NAME[skill]), 103, y + 2, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, 52);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER03, GetLessonValue(skill), Right, y + 4, 0, Graphics.ANCHOR_RIGHT);
        if (skill == CharacterData.GOLFPARAM_POWER)
            DrawString_colorAndFontSizeLimit(g, LT("ﾔｰﾄﾞ"), Right + 1, y + 3, AppData.COLOR_BLACK, 10, Graphics.ANCHOR_LEFT, 22);
        if (IsLessonOver)
            DrawLessonGain(g, 226, y + 4, skill);
    }

    /// <summary>Power counts in yards, for the player.</summary>
    static int GetLessonValue(int row, int column)
    {
        var value = WORK_LESSON_VALUE[row][column];
        // The table holds the raw skill; it is rated and turned into yards only here, for display.
        // The other columns pass through unchanged. A difference in yards therefore has to be
        // taken between two converted values, not from the raw gain.
        return column == CharacterData.GOLFPARAM_POWER ? Character2.Get_shotMaxDis_yard(CharacterData.Get_golfParamEva(column, value), 1000) : value;
    }
}
