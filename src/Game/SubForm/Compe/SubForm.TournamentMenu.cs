/*
 * Runs the menu that prepares a tournament and starts it. Rows are mapped to step ids through
 * TOURNAMENTTOP_DIRECTARY; a chosen step opens its form or is merely marked, and Start works once
 * Check_tournamentStartTerm passes the four steps before it. The choices live in udat_, not in the
 * form, so the forms for holes and prize write them there and this menu reads them back on its
 * next draw. Update and Draw use the same check, which keeps the look of the button in line with
 * what it does.
 */
namespace form;

// Another way to hold a competition: plan, prize, holes and advertising are settled one by one, and then it starts. The game opens
// the list of competitions instead.
partial class SubForm
{
    public const int TYPE_TOURNAMENT_TOP = 63;

    // Steps of the set-up, and the order in which they are shown.
    public static readonly string[] TOURNAMENTTOP_NAME = ["コースを決める", "賞品を決める", "宣伝を実行する", "企画を決める", "大会スタート"];
    /// <summary>
    /// Row to step id: row 0 is the plan (3), row 2 the holes (0). Start has to stay last, because
    /// drawing relies on its row and its id both being 4.
    /// </summary>
    static readonly int[] TOURNAMENTTOP_DIRECTARY = [3, 1, 0, 2, 4];

    public const int TOURNAMENTTOP_ID_COURSE = 0;
    public const int TOURNAMENTTOP_ID_PRIZE = 1;
    public const int TOURNAMENTTOP_ID_ADVERTISE = 2;
    public const int TOURNAMENTTOP_ID_PLAN = 3;
    public const int TOURNAMENTTOP_ID_START = 4;

    const int PopularityOfTournament = 500, CostOfTournament = 4000;

    static readonly int tournamentLabelColor = Graphics.GetColorOfRGB(138, 89, 51);

    /// <summary>A bit for each entry that the player has chosen since the menu opened.</summary>
    static ref int TournamentMarks => ref udat_.paramI_[UserData.PARAMI_COMPE_PRIPARE_CHECKFLAG];
    /// <summary>
    /// Id of the prize item, with -1 for none. As a ref into the saved parameters, an assignment to
    /// it changes the user data directly.
    /// </summary>
    static ref int TournamentPrize => ref udat_.paramI_[UserData.PARAMI_COMPE_PRIZE_DATAID];
    static ref int TournamentPrizeCount => ref udat_.paramI_[UserData.PARAMI_COMPE_PRIZE_NUM];

    /// <param name="text">What is missing; stays when nothing is.</param>
    /// <param name="mark">1 when something is missing.</param>
    public static bool Check_tournamentStartTerm(int selectId, ref string text, ref int mark)
    {
        // Holes and prize need real data. Advertising and plan also pass once their entry has been
        // chosen: picking the plan sets bit 1 << 3 = 8, and that is enough even when
        // compeTargetList_ is empty.
        var (isDone, missing) = selectId switch
        {
            TOURNAMENTTOP_ID_COURSE => (!udat_.compeCourseList_.IsEmpty(), "大会コースを設定します"),
            TOURNAMENTTOP_ID_PRIZE => (TournamentPrize != -1, "大会賞品が設定されてません"),
            TOURNAMENTTOP_ID_ADVERTISE => (!udat_.compeAdvertiseList_.IsEmpty() || BitUtil.Check(TournamentMarks, 1 << selectId), "未設定"),
            TOURNAMENTTOP_ID_PLAN => (!udat_.compeTargetList_.IsEmpty() || BitUtil.Check(TournamentMarks, 1 << selectId), "未設定"),
            _ => (true, ""),
        };
        // Written on a miss and left alone otherwise, so one mark passed through several checks
        // keeps an earlier miss.
        if (!isDone)
            (text, mark) = (LT(missing), 1);
        return isDone;
    }

    /// <summary>
    /// Runs the four steps with one shared mark, which stays 0 if none of them misses. The text is
    /// dropped. Nothing is changed, so drawing can call this too.
    /// </summary>
    static bool IsTournamentReady()
    {
        var (text, mark) = ("", 0);
        for (var id = TOURNAMENTTOP_ID_COURSE; id < TOURNAMENTTOP_ID_START; id++)
            Check_tournamentStartTerm(id, ref text, ref mark);
        return mark == 0;
    }

    /// <summary>
    /// Clears the marks alone: holes and prize settled earlier still count, whereas plan and
    /// advertising must be chosen again if their lists are empty.
    /// </summary>
    void Init_tournament_top() => TournamentMarks = 0;

    void Update_tournament_top()
    {
        MoveInList(TOURNAMENTTOP_DIRECTARY.Length, TOURNAMENTTOP_DIRECTARY.Length);
        if (IsConfirmed())
            ChooseTournamentStep(TOURNAMENTTOP_DIRECTARY[select_]);
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void ChooseTournamentStep(int id)
    {
        if (id == TOURNAMENTTOP_ID_START)
        {
            // Start does nothing while a step is missing; the button is then drawn with its other
            // image.
            if (!IsTournamentReady())
                return;
            udat_.Start_compePripare(apdat_.compeData_[0]);
            Pop();
            return;
        }
        // Plan and advertising have no form here, so for them the mark below is the whole effect.
        // Holes and prize get a mark as well, but their check looks at the data instead.
        if (id == TOURNAMENTTOP_ID_COURSE)
            Push(new SubForm(TYPE_TOURNAMENT_COURSENUM));
        else if (id == TOURNAMENTTOP_ID_PRIZE)
            Push(new SubForm(TYPE_TOURNAMENT_PRIZESELECT));
        TournamentMarks |= 1 << id;
    }

    void Draw_tournament_top(Graphics g)
    {
        const int RowTop = 89, RowHeight = 24;
        apdat_.Draw_window(g, 236, 216, 0, LT("コンペを開催する"), 0);
        apdat_.Draw_box(g, 7, 68, 233, 184, 0);
        DrawTournamentGrade(g, 14, 27);
        g.FillRect(9, 70, 222, 16, valueColor);
        DrawString_colorAndFontSizeLimit(g, LT("大会名"), 14, 72, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, 60);
        DrawCompetitionName(g, apdat_.compeData_[0], 90, 72, AppData.COLOR_BLACK, 12, 136);
        // The id of Start doubles as the number of rows above the button, so a further step needs
        // a new id for Start and a longer row table.
        for (var row = 0; row < TOURNAMENTTOP_ID_START; row++)
        {
            DrawTournamentStep(g, row, RowTop + RowHeight * row);
            if (row < TOURNAMENTTOP_ID_START - 1)
                g.FillRect(9, RowTop + RowHeight * (row + 1) - 2, 222, 1, valueColor);
        }
        DrawSelectButton(g, SYSTEMBUTTON_BASE_BUTTON, 77, 189, LT(TOURNAMENTTOP_NAME[TOURNAMENTTOP_ID_START]), 87,
            IsTournamentReady() ? AppData.RESGOLFCOM_IMG_BUTTON01 : AppData.RESGOLFCOM_IMG_BUTTON02, TOURNAMENTTOP_ID_START, select_ == TOURNAMENTTOP_ID_START);
    }

    static void DrawTournamentGrade(Graphics g, int x, int y)
    {
        const int Grade = 5;
        // The returned font size is needed to measure the label as it was really drawn, so that
        // the icon sits right behind it.
        var size = DrawString_colorAndFontSizeLimit(g, LT("コンペグレード"), x, y + 13, tournamentLabelColor, 10, Graphics.ANCHOR_LEFT, 74);
        Draw_icon(g, x + Get_strLen(g, LT("コンペグレード"), size) + 5, y + 11, ICON_RANK, Grade);

        const int Labels = 168, Values = 217;
        // Affects the choice of digits for the price, not whether the tournament can start.
        var canPay = apdat_.save_.lngs[AppData.SAVEL_MONEY] >= CostOfTournament;
        DrawString_colorAndFontSizeLimit(g, LT("人気："), Labels, y + 8, tournamentLabelColor, 10, Graphics.ANCHOR_RIGHT, 56);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, PopularityOfTournament, Values, y + 9, 0, Graphics.ANCHOR_RIGHT);
        DrawString_colorAndFontSizeLimit(g, LT("費用："), Labels, y + 21, tournamentLabelColor, 10, Graphics.ANCHOR_RIGHT, 56);
        apdat_.Draw_money(g, Values, y + 22, CostOfTournament, GetPriceDigits(canPay), Graphics.ANCHOR_RIGHT, 0);
    }

    void DrawTournamentStep(Graphics g, int row, int y)
    {
        const int Middle = 189, Room = 82;
        // Both are passed by ref and stay as set here if the step is done; mark then picks the
        // frame of the check icon, 0 for done and 1 for missing.
        var (id, text, mark) = (TOURNAMENTTOP_DIRECTARY[row], "", 0);
        var isDone = Check_tournamentStartTerm(id, ref text, ref mark);
        if (row == select_)
        {
            g.FillRect(9, y - 1, 222, 23, AppData.COLOR_SELECTRECT);
            DrawMovingFinger(g, 7, y + 11);
        }
        DrawGolfSeb(g, 13, y + 3, AppData.RESGOLFCOM_SEB_ICON_CHECK, mark);
        systemButton_.Draw(g, 35, y - 1, GetTouchCommand_select(GameView.VALUE_SELECT + row, 0, 0, 0, 0, -1), MakeStepButton(id, 109));
        if (!isDone)
        {
            // Text that fits gets the full room of 82. In Japanese style layout, text 100 wide at
            // size 9 gets 100 / 2 + 9 = 59, so it breaks into lines of similar length; the result
            // is capped at 82.
            var width = GetEvenWidth(g, text, 9, Room);
            PushFontSize(g, 9);
            TextLayout.Draw(g, text, Middle - width / 2, y, width, 22, nameColor, 1, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
            BackFontSize(g);
        }
        else if (id == TOURNAMENTTOP_ID_PRIZE)
        {
            Draw_icon(g, Middle - 20, y + 2, ICON_ITEM_AND_BACK, TournamentPrize);
            apdat_.Draw_multiValue(g, Middle, y + 7, TournamentPrizeCount, AppData.RESCOMNUMBER_SEB_NUMBER02, AppData.NUMF_MULTI, 0, Graphics.ANCHOR_LEFT);
        }
        else if (id == TOURNAMENTTOP_ID_COURSE)
        {
            // Many holes overlap, so that none leaves the row.
            var count = udat_.compeCourseList_.Size();
            // Fewer than two holes need no pitch, and a single one would divide by zero. The cap
            // 64 / (count - 1) keeps the first and last slot at most 64 apart: nine holes get 8 or
            // less.
            var pitch = count < 2 ? 0 : Math.Min(18 + GameUtil.RateConvert(count, 3, 6, 4, 0, true), 64 / (count - 1));
            // Half of the total spread is taken off the start, which keeps the group centred
            // whatever the count.
            for (var i = 0; i < count; i++)
                DrawHoleSlot(g, Middle - 10 - pitch * (count - 1) / 2 + pitch * i, y + 1, udat_.compeCourseList_.Get(i));
        }
    }

    /// <summary>
    /// Where lines may end after any letter, two lines are about equally long: a single letter in the second one looks lost.
    /// </summary>
    /// <returns>Width for the text.</returns>
    static int GetEvenWidth(Graphics g, string text, int fontSize, int room) =>
        Language.IsJapaneseStyleTextLayout() && Get_strLen(g, text, fontSize) is var length && length > room ? Math.Min(length / 2 + fontSize, room) : room;

    /// <param name="hole">Null: the slot is empty.</param>
    static void DrawHoleSlot(Graphics g, int x, int y, Course hole)
    {
        const int Empty = 5;
        DrawGolfSeb(g, x, y, AppData.RESGOLFCOM_SEB_COURSE_SLOT, hole == null ? Empty : 0);
        hole?.Draw_courseIcon(g, x + 2, y + 1, true, false);
    }
}
