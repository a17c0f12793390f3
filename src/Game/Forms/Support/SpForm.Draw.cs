/*
 * Draws the support screen while it is on top: a frame, and in it either the menu or the progress
 * of a transfer, depending on state_. DrawFrame returns the edges in the order of the WNDRET_
 * constants, whichever way it drew the window, and the other methods place everything by them.
 */
namespace form;

partial class SpForm
{
    const int RowHeight = 19;

    static readonly int selectedColor = Graphics.GetColorOfRGB(200, 200, 255);
    static readonly int textColor = Graphics.GetColorOfRGB(30, 30, 30);
    static readonly int lineColor = Graphics.GetColorOfRGB(206, 187, 153);
    static readonly int hintColor = Graphics.GetColorOfRGB(60, 100, 200);

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        if (!apdat_.IsTopForm(this))
            return;
        g.SetOrigin((view_.GetGameWidth() - 240) / 2, (view_.GetGameHeight() - 240) / 2);
        try
        {
            // The window grows with the menu: two commands make it 48 + 2 * 19 = 86 high.
            var frame = DrawFrame(g, 48 + RowHeight * commands_.Count);
            if (state_ == STATE_MAIN)
                DrawCommands(g, frame);
            else
                DrawProgress(g, frame);
        }
        finally
        {
            g.SetOrigin(0, 0);
        }
    }

    int[] DrawFrame(Graphics g, int height)
    {
        if (HasDialogPictures)
            return DrawWindow(g, 220, height, LT("セーブデータの送信"), 6, 6, 21, 0, WNDFLAG_BOX);
        // After an error at the start there are no pictures.
        var (top, left) = (135 - height / 2, 10);
        // Stays close to what DrawWindow2 computes. A height of 86 gives top 92 and bottom 163,
        // with the box from 98 to 142.
        var (right, bottom) = (left + 220, top + height - 15);
        g.FillRect(left, top, right - left, bottom - top, AppData.COLOR_WHITE);
        return [top, right, bottom, left, top + 6, right - 6, bottom - 21, left + 6];
    }

    void DrawCommands(Graphics g, int[] frame)
    {
        var (left, right, y) = (frame[WNDRET_BOX_LEFT], frame[WNDRET_BOX_RIGHT], frame[WNDRET_BOX_TOP] + 6);
        for (var row = 0; row < commands_.Count; row++, y += RowHeight)
        {
            var (_, label, size) = commands_[row];
            if (row > 0)
                g.FillRect(left + 2, y - 4, right - left - 5, 1, lineColor);
            if (row == select_)
                g.FillRect(left + 4, y - 2, right - left - 8, 16, selectedColor);
            // Same rectangle as the highlight. The row added to VALUE_SELECT tells the entries
            // apart.
            GameView.AddTouch(g, GameView.ID_DLGSEL, left + 4, y - 2, right - left - 8, 16, GameView.VALUE_SELECT + row, TouchOption.Create().Margin(0, 0, 10, 10));
            SubForm.DrawString_colorAndFontSizeLimit(g, label, left + (Jp() ? 30 : 13), y, textColor, 12, 0, 145);
            // Rounds up to whole kilobytes, so 1 byte shows as 1 and 1025 as 2. A size of -1 shows
            // nothing.
            if (size >= 0)
                SubForm.DrawString_colorAndFontSize(g, LT("<0>k", (size + 1023) / 1024), right - 10, y + 1, textColor, 10, Graphics.ANCHOR_RIGHT);
        }
        SubForm.DrawString_colorAndFontSizeLimit(g, LT("送る内容を選んでください"), 120, GetBoxFooterY(frame[WNDRET_BOX_BOTTOM]) - 3, hintColor, 12, Graphics.ANCHOR_CENTER, 200);
    }

    void DrawProgress(Graphics g, int[] frame)
    {
        var text = LT(state_ == STATE_SEND ? "データの送信中" : "データの受信中");
        var (half, y) = (SubForm.Get_strLen(g, text, 12) / 2, (frame[WNDRET_BOX_TOP] + frame[WNDRET_BOX_BOTTOM] - 12) / 2 - 2);
        // Adds none to three dots, one more every four updates: frame 9 gives 9 % 16 / 4 = 2. half
        // is measured without them, so neither the text nor the percentage moves as they change.
        SubForm.DrawString_colorAndFontSize(g, text + new string('.', frame_ % 16 / 4), 105 - half, y, textColor, 12, 0);
        SubForm.DrawString_colorAndFontSize(g, Progress + "%", 105 + half + 19, y, textColor, 12, 0);
    }
}
