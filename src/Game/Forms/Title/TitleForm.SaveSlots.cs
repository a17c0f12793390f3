/*
 * Draws the save window in a square of 240 that _draw has centred. Draw_saveSlot first has
 * ReadSlot fetch the texts if the slot has changed or shownSlot was set to -1, then draws the
 * frame and one box for each save. Type 0 is the auto-save and type 1 the player's own, the same
 * numbers as in selectSaveType_. Whoever changes or removes a save must reset shownSlot, or old
 * texts stay.
 */
namespace form;

// The window with the two saves of a slot: above the auto-save, below the player's own.
partial class TitleForm
{
    static readonly int frameColor = Graphics.GetColorOfRGB(194, 174, 136), iconLineColor = Graphics.GetColorOfRGB(156, 156, 156);
    static readonly int autoColor = Graphics.GetColorOfRGB(255, 196, 103), ownColor = Graphics.GetColorOfRGB(205, 243, 255);
    static readonly int nameBarColor = Graphics.GetColorOfRGB(135, 230, 255), nameColor = Graphics.GetColorOfRGB(0, 6, 255);
    static readonly int footerColor = Graphics.GetColorOfRGB(143, 122, 81);

    /// <summary>Icon of the player's own save, and of the auto-save: where it lies in its box, and on the picture.</summary>
    static readonly int[][] IMG_SL = [[0, 0, 6, 3, 16, 16], [-4, -2, 2, 23, 25, 20]];

    /// <summary>The texts belong to this slot; -1 = read them again.</summary>
    int shownSlot = -1;
    string slotTitle;

    /// <summary>Name, date and money: of the auto-save and of the player's own.</summary>
    readonly string[][] summaries = [new string[3], new string[3]];

    /// <summary>Of the letters of both dates.</summary>
    int dateSize;

    /// <summary>
    /// Formats the texts once for each slot rather than for each picture. It needs the Graphics
    /// only to measure letters.
    /// </summary>
    void ReadSlot(Graphics g)
    {
        shownSlot = selectSave_;
        slotTitle = LT("セーブスロット <0>/2", selectSave_ + 1);
        for (var type = 0; type < 2; type++)
        {
            var isAuto = type == 0;
            var date = apdat_.GetSaveDate(selectSave_, isAuto);
            summaries[type][0] = LT(apdat_.GetSaveName(selectSave_, isAuto));
            // Negative dates stand for no usable save. The texts become empty, not null, because
            // they are still measured below.
            if (date < 0)
            {
                summaries[type][1] = summaries[type][2] = "";
                continue;
            }
            // Other languages put a word before the year: blanks would leave gaps.
            var digits = Language.Japanese() ? 2 : 1;
            // Year, month and week are stored from zero as year * 10000 + month * 100 + week:
            // 20103 is year 3, month 2, week 4. They go in as one text with tabs between them.
            summaries[type][1] = LT("<0>年<1>月<2>週", $"{Format(date / 10000 + 1, digits)}\t{Format(date / 100 % 100 + 1, digits)}\t{date % 100 + 1}");
            summaries[type][2] = Comma(apdat_.GetSaveMoney(selectSave_, isAuto)) + "G";
        }
        // One size for both rows, so that they look alike. The date may take 82, or less beside a
        // long sum: money 60 wide leaves it 75.
        dateSize = SubForm.GetListFontSize<string[]>(g, summaries, texts => (texts[1], Math.Min(82, 135 - SubForm.Get_strLen(g, texts[2], 12))));
    }

    void Draw_saveSlot(Graphics g)
    {
        if (shownSlot != selectSave_)
            ReadSlot(g);
        apdat_.Draw_window(g, 208, 158, 0, slotTitle, 0);
        if (Active())
            SubForm.Draw_titleBarArrow_static(g, 208, 158, this, frame_, slotTitle);

        // The strip ends at 85, where the upper box begins, so the two figures, placed at 87,
        // don't reach into it.
        g.PushClip(0, 59, 240, 26);
        SubForm.Draw_windowChara(g, SubForm.WINDOWCHARAID_PRESIDENT, SubForm.WINDOWCHARA_SEB_GOOD, 1, frame_, 40, 87);
        SubForm.Draw_windowChara(g, SubForm.WINDOWCHARAID_SECRETARY, SubForm.WINDOWCHARA_SEB_SPECIAL, 2, frame_, 202, 87);
        g.PopClip();
        SubForm.DrawString_colorAndFontSizeLimit(g, LT(selectSaveType_ == 1 ? "セーブデータを読込" : "中断データから再開"), 120, 65,
            AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 130);
        // The boxes begin at 85 and 135 and are 38 high, which leaves the line at 177 free.
        for (var type = 0; type < 2; type++)
            DrawSave(g, type, 85 + 50 * type);
        SubForm.DrawString_colorAndFontSizeLimit(g, LT("タッチでゲームスタート"), 120, 177, footerColor, 12, Graphics.ANCHOR_CENTER, 184);
    }

    void DrawSave(Graphics g, int type, int y)
    {
        var (isSelected, isAuto) = (type == selectSaveType_, type == 0);
        g.FillRect(30, y, 182, 38, frameColor);
        g.FillRect(32, y + 2, 178, 34, isSelected ? AppData.COLOR_SELECTRECT : AppData.COLOR_WHITE);
        // A tap hands over the type, which SetTouchValue puts into selectSaveType_.
        GameView.AddTouch(g, GameView.ID_DLGSEL, 31, y + 1, 179, 35, GameView.VALUE_SELECT + type);
        g.DrawRect(34, y + 4, 23, 29, iconLineColor);
        g.FillRect(35, y + 5, 22, 28, isAuto ? autoColor : ownColor);
        // This table has the player's own save first, the reverse of type.
        var icon = IMG_SL[isAuto ? 1 : 0];
        g.DrawImage(apdat_.resCom_.img[AppData.RESCOM_IMG_SAVESLOT], 38 + icon[0], y + 11 + icon[1] + (isAuto ? 1 : 0), icon[2], icon[3], icon[4], icon[5]);
        // The date is asked for anew here; only the texts come from summaries. An unreadable save
        // is told apart from a missing one.
        var date = apdat_.GetSaveDate(selectSave_, isAuto);
        if (date < 0)
            SubForm.DrawString_colorAndFontSizeLimit(g, LT(date == AppData.UnreadableDate ? "読めないデータ" : isAuto ? "中断データなし" : "空きスロット"), 134, y + 13, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 142);
        else
            DrawSummary(g, summaries[type], date / 10000 + 1, y);
        // The finger goes away while a dialog or menu lies on top.
        if (isSelected && formMan_.GetTopForm() == this)
            apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_R].Draw(g, 32, y + 21);
    }

    /// <summary>
    /// The year is needed only to place the date in Japanese.
    /// </summary>
    void DrawSummary(Graphics g, string[] texts, int year, int y)
    {
        g.DrawRect(59, y + 3, 149, 16, AppData.COLOR_WHITE);
        g.FillRect(60, y + 4, 148, 15, nameBarColor);
        SubForm.DrawString_colorAndFontSizeLimit(g, texts[0], 134, y + 5, nameColor, 12, Graphics.ANCHOR_CENTER, 142);

        SubForm.DrawString_colorAndFontSize(g, texts[2], 206, y + 22, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_RIGHT);
        // Elsewhere the date begins at 61 and the money ends at 206. Of these 145, ReadSlot gives
        // out 135, so a gap of 10 remains.
        SubForm.DrawListText(g, texts[1], Language.Japanese() ? 51 + 6 * AppData.GetFig(year) : 61, y + 22, AppData.COLOR_BLACK, dateSize);
    }
}
