/*
 * Adds up the booked income and expenses by kind and draws them as a table with the balance below.
 * The resort's information window comes in through Draw_townInfo_p2_incomeMonth, the separate
 * window through Draw_type_info_income; both end in DrawBooks with colors of their own. DrawBooks
 * gets its numbers from SumBooks at each drawing and keeps none, so a change in the records shows
 * at once.
 */
namespace form;

// Income and expenses of this month or of this year, by their kinds.
partial class SubForm
{
    public const int TYPE_INFO_INCOME = 18;

    void Draw_townInfo_p2_incomeMonth(Graphics g, bool isMonth) => DrawBooks(g, isMonth, panelColor, AppData.COLOR_SELECTRECT);

    static void DrawBooks(Graphics g, bool isMonth, int barColor, int totalColor)
    {
        const int RowHeight = 21;
        DrawBooksTitle(g, isMonth);
        apdat_.Draw_box(g, 5, 62, 235, 215, 0);
        g.FillRect(7, 64, 226, 18, barColor);
        var headSize = GetListFontSize(g, 43, "収入", "支出");
        DrawListText(g, LT("収入"), 127, 67, AppData.COLOR_BLUE, headSize, Graphics.ANCHOR_CENTER);
        DrawListText(g, LT("支出"), 211, 67, AppData.COLOR_BLUE, headSize, Graphics.ANCHOR_CENTER);

        var (balance, size) = (0L, GetListFontSize(g, 81, UserData.RECORD_NAME));
        for (var kind = 0; kind < UserData.RECORD_ID_MAX; kind++)
        {
            var (income, expense) = SumBooks(isMonth, kind);
            balance += income - expense;
            // Kinds beyond the named ones get no row, so this has to stay behind the line that
            // adds them to the balance.
            if (kind >= UserData.RECORD_NAME.Length)
                continue;
            var y = 86 + RowHeight * kind;
            DrawListText(g, LT(UserData.RECORD_NAME[kind]), 10, y, AppData.COLOR_BLACK, size);
            apdat_.Draw_money(g, 145, y + 2, income, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_RIGHT, 0);
            apdat_.Draw_money(g, 229, y + 2, expense, AppData.RESCOMNUMBER_SEB_NUMBER06, Graphics.ANCHOR_RIGHT, 0);
            // The last row needs no thin line, as the total's thick one follows at 186. A fifth
            // row's would lie just there, 86 + 21 * 4 + 16 = 186, so a sixth row would run into
            // the total.
            if (kind < UserData.RECORD_NAME.Length - 1)
                g.FillRect(7, y + 16, 226, 1, tableLineColor);
        }
        g.FillRect(7, 186, 226, 2, totalColor);
        DrawString_colorAndFontSizeLimit(g, LT("合計"), 12, 194, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 116);
        if (balance >= 0)
            apdat_.Draw_money(g, 229, 195, balance, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_RIGHT, 0);
        else
            apdat_.Draw_minusMoney(g, 229, 195, -balance, AppData.RESCOMNUMBER_SEB_NUMBER06, Graphics.ANCHOR_RIGHT);
        var iconX = 229 - GetMoneyWidth(Math.Abs(balance)) - 27;
        DrawGolfSeb(g, iconX, 192, AppData.RESGOLFCOM_SEB_ICON_MONEY, 0);

        // What was built has no row, but counts.
        if (SumBooks(isMonth, UserData.RECORD_ID_TENANT_BUILD).Expense is > 0 and var built)
        {
            // Starts 6 behind the word for the total and may reach as far as the money icon, so a
            // long balance leaves the note less room.
            var x = 12 + Get_strLen(g, LT("合計"), 12) + 6;
            DrawString_colorAndFontSizeLimit(g, LT("(建設費 <0>)", $"{built:N0}"), x, 195, nameColor, 10, Graphics.ANCHOR_LEFT, iconX - x);
        }
    }

    static (long Income, long Expense) SumBooks(bool isMonth, int kind)
    {
        var (income, expense) = (0L, 0L);
        for (var month = 0; month < 12; month++)
        {
            // For the month just the saved month passes; for the year the twelve are added. Slot 0
            // of a record is income, slot 1 expense.
            if (isMonth && month != apdat_.save_.ints[AppData.SAVEI_MONTH])
                continue;
            var record = udat_.records_[0][month][kind];
            (income, expense) = (income + record[0], expense + record[1]);
        }
        return (income, expense);
    }

    /// <summary>The year is between its seasons, the month between coins.</summary>
    static void DrawBooksTitle(Graphics g, bool isMonth)
    {
        var title = LT("<0>の収支", LT(isMonth ? "月間" : "年間"));
        var size = DrawString_colorAndFontSizeLimit(g, title, 120, 43, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 130);
        // Measured in the size the title was really drawn in, so the icons keep their distance
        // from it. A title 60 wide gives 36: the season icons stand at 50 and 67 on the left, at
        // 157 and 174 on the right.
        var room = Get_strLen(g, title, size) / 2 + 6;
        if (isMonth)
        {
            DrawGolfSeb(g, 120 - room - 16, 41, AppData.RESGOLFCOM_SEB_ICON_MONEY, 0);
            DrawGolfSeb(g, 120 + room, 41, AppData.RESGOLFCOM_SEB_ICON_MONEY, 0);
            return;
        }
        for (var season = 0; season < 2; season++)
        {
            Draw_icon(g, 120 - room - 34 + 17 * season, 41, ICON_SEASON, season);
            Draw_icon(g, 120 + room + 1 + 17 * season, 41, ICON_SEASON, season + 2);
        }
    }

    // The same books in a window of their own. No screen opens it.

    void Update_type_info_income()
    {
        // A step in either direction swaps 0 and 1.
        if (GetPageStep() != 0)
            page_ = 1 - page_;
        if (IsConfirmed() || apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_type_info_income(Graphics g)
    {
        DrawTurningWindow(g, 240, 201, LT("収支情報 <0>/2", page_ + 1));
        DrawBooks(g, page_ == 0, tableLineColor, chosenValueColor);
    }
}
