/*
 * Paints the form according to state_: the wait for the ranks, the menu, or an empty ruled list
 * for the remaining states. It changes no state, but while painting the menu it registers a touch
 * area for each row and for the arrows beside it. IsEnabledMenu decides which rows are grey, and
 * GetMenuStringID which rows show a key and get arrows.
 */
namespace vanto.nexa.form;

partial class SocialForm
{
    const int MenuWidth = 152, RowHeight = 28;

    static readonly int greyColor = Graphics.GetColorOfRGB(128, 128, 128, 255);

    public override void Draw(Graphics g)
    {
        g.PushOrigin(0, 0, false);
        var (width, height) = (view_?.GetGameWidth() ?? 240, view_?.GetGameHeight() ?? 240);
        if (state_ == STATE_LEADERBOARD_RECV)
        {
            g.FillRect(0, 0, width, height, Graphics.GetColorOfRGB(0, 0, 0, 64));
            R.Library.Dazorovu.DrawConnectingAnim(g, width / 2, height / 2 + 12, false);
        }
        else if (state_ == STATE_MAINSELECT)
            DrawMenu(g, width / 2, height / 2);
        else
            DrawEmptyList(g, width / 2, height / 2, Math.Min(height, 320));
        g.PopOrigin();
    }

    void DrawMenu(Graphics g, int cx, int cy)
    {
        // 7 rows of 28 and 24 for the title make 220; the rows start right below those 24.
        const int Height = MENU_MAX * RowHeight + 24;
        var (left, top) = (cx - MenuWidth / 2, cy - Height / 2);
        DrawWindow(g, left, top, MenuWidth, Height);
        DrawText(g, $"{TITLE_SOCIAL_MENU}({LT(IsLogin() ? "ログイン済み" : "未ログイン")})", left + 3, top + 4, 146, 13, TitleColor, 0);
        for (var i = 0; i < MENU_MAX; i++)
            DrawRow(g, i, left, top + 24 + RowHeight * i);
    }

    void DrawRow(Graphics g, int row, int left, int y)
    {
        var isSelected = row == select_;
        // The grey covers the bar alone, as it is popped before the text. Both tests must agree,
        // or push and pop would not pair.
        if (!IsEnabledMenu(row))
            g.PushBlendMode(Graphics.BLEND_COLOR, greyColor);
        DrawBar(g, left + 16, y + 6, 118, isSelected ? 2 : 1);
        if (!IsEnabledMenu(row))
            g.PopBlendMode();
        var (text, key) = (LT(menus_[row]), GetMenuStringID(row));
        // A key adds a second line, so the font drops to 8. Otherwise the current size is pushed
        // again, so that the one PopFont fits both cases.
        g.PushFont(key == null ? g.font_.size_ : 8);
        DrawText(g, key == null ? text : $"{text}\n({key})", left + 20, y + 4, 110, 20, isSelected ? SelectedColor : ButtonColor, 0);
        g.PopFont();
        // Disabled rows can be touched too; UpdateMenu is what refuses to run them.
        AddTouch(ID_DLGCMD, left, y, 150, RowHeight, VALUE_SELECT + row, null);
        if (key == null)
            return;
        DrawArrow(g, row, left, y, Canvas.JOYSTICK_INDEX_Left, 16);
        DrawArrow(g, row, left + 150, y, Canvas.JOYSTICK_INDEX_Right, 18);
    }

    /// <param name="key">Number of the key that a click presses.</param>
    static void DrawArrow(Graphics g, int row, int x, int y, int glyph, int key)
    {
        g.PushMatrix(Matrix.ScaleTemporary(0.3f, 0.3f, 0, 0));
        R.Library.Dazorovu.DrawButtons(g, x, y + RowHeight / 2, glyph, 0, true);
        g.PopMatrix();
        // Reaches from x - 14 to x + 14, so half of it overlaps the row's own area.
        AddTouch(ID_ARROW, x - 14, y, RowHeight, RowHeight, VALUE_SELECT + row, TouchOption.Create().ExtendValues(VALUE_KEY + key));
    }

    void DrawEmptyList(Graphics g, int cx, int cy, int height)
    {
        const int Width = 240, Row = 32;
        var (left, top) = (cx - Width / 2, cy - height / 2);
        DrawWindow(g, left + 8, top + 8, Width - 16, height - 16);
        DrawText(g, LT(menus_[state_ % 3]), left + 8, top + 9, Width - 16, 13, TitleColor, 0);
        // The clip cuts off the last row: at height 240 the rows start at top + 30, 62 and so on
        // up to 222, while the area ends at 230.
        g.ClipRect(left + 8, top + 30, Width - 16, height - 40, true);
        g.FillRect(left + 8, top + 30, Width - 16, height - 40, TitleColor);
        g.SetColor(Graphics.GetColorOfRGB(30, 30, 30));
        for (var y = top + 30; y < top + height - 10; y += Row)
            g.DrawRect(left + 8, y, Width - 17, Row - 1);
        g.PopClip();
    }
}
