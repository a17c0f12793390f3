/*
 * Lets the player edit one line of text and confirm or cancel it. The base panel's Read passes
 * keys to ReadKeys and then the pointer to ReadPointer; both change the TextLine, which holds
 * text, caret and selection. DrawBody paints that state and also updates scroll, which ReadPointer
 * needs to turn a click into a caret position.
 */
namespace vanto.nexa.ui;

/// <summary>One line for the player to type in, above a button that cancels and one that confirms.</summary>
sealed class GuiInput(string title, string text, string positive, string negative) : GuiPanel(title, [negative, positive], OkButton)
{
    /// <summary>
    /// Must match the order of the buttons given to the base panel, where the negative one comes
    /// first.
    /// </summary>
    public const int OkButton = 1;

    const int FieldWidth = 200;
    const int FieldHeight = 20;
    const int TextSize = 12;
    const int Margin = 14;
    const int BlinkMillis = 500;

    const int Marked = unchecked((int)0xFFB2E4C2);

    readonly TextLine line = new(text);
    /// <summary>
    /// Shared by ReadPointer and DrawBody, so that clicks are measured with the font that is drawn.
    /// </summary>
    readonly Font font = MakeFont();

    /// <summary>The keys write; otherwise they choose a button.</summary>
    bool hasFocus = true;

    /// <summary>Units by which a long text is moved to the left, so that the caret is seen.</summary>
    float scroll;

    public string Text => line.Text;

    static Font MakeFont()
    {
        var font = new Font();
        font.SetSize(TextSize, true);
        return font;
    }

    protected override int CancelButton => 0;
    protected override float BodyHeight => FieldHeight + 2 * Margin;

    float FieldX => X + (Width - FieldWidth) / 2f;
    float FieldY => Y + TitleHeight + Margin;

    /// <summary>Tells the input method where its candidates belong.</summary>
    public void Open()
    {
        // FieldX and FieldY depend on X and Y, which stay zero until Place has run.
        Place();
        Machine.Window.StartTextInput((int)(FieldX * Scale), (int)(FieldY * Scale), FieldWidth * Scale, FieldHeight * Scale);
    }

    protected override void ReadKeys(Input input)
    {
        // During a composition keys belong to the input method: only strokes that carry text (Key
        // 0) get through, and Return must not close the panel.
        var isComposing = IApplication.ImeComposition;
        foreach (ref readonly var stroke in input.Strokes)
        {
            if (hasFocus && (!isComposing || stroke.Key == 0))
                line.Edit(stroke);
        }
        if (isComposing)
            return;
        if (input.WentDown(Key.Up))
            hasFocus = true;
        if (input.WentDown(Key.Down))
            (hasFocus, Selected) = (false, CancelButton);
        // Tab goes round: field, cancel, confirm, field. While the field has focus, Selected stays
        // on OkButton.
        if (input.WentDown(Key.Tab))
            (hasFocus, Selected) = hasFocus ? (false, CancelButton) : Selected == CancelButton ? (false, OkButton) : (true, OkButton);
        if (!hasFocus && input.WentDown(Key.Right))
            Selected = OkButton;
        if (!hasFocus && input.WentDown(Key.Left))
            Selected = CancelButton;
        if (IsSelect(input))
            Answer = hasFocus ? OkButton : Selected;
        else if (IsCancel(input))
            Cancel();
    }

    protected override void ReadPointer(float x, float y, bool isDown)
    {
        if (y < FieldY || y >= FieldY + FieldHeight || x < FieldX || x >= FieldX + FieldWidth)
            return;
        (hasFocus, Selected) = (true, OkButton);
        var caret = 0;
        // The caret passes a letter once the pointer is beyond its middle. With letters 8 wide, 13
        // units into the text passes the middles at 4 and 12 but not 20, so the caret is 2. The 4
        // is the text's inset in DrawBody.
        while (caret < Text.Length && font.StringWidthF(Text[..(caret + 1)]) - font.StringWidthF(Text[caret].ToString()) / 2 < x - FieldX - 4 + scroll)
            caret++;
        // The press sets both ends of the selection; later frames of a drag move only the caret.
        line.MoveTo(caret, select: !isDown);
    }

    protected override void DrawBody(Graphics g, float y)
    {
        g.FillRect(FieldX - 1, FieldY - 1, FieldWidth + 2, FieldHeight + 2, GuiLook.Ink);
        g.FillRect(FieldX, FieldY, FieldWidth, FieldHeight, GuiLook.White);
        g.PushFont(font);
        var composition = Machine.Input.Composition;
        var before = Text[..line.Caret];
        // The composition is not yet in Text, so its part before the caret is measured too.
        var caretX = g.StringWidthF(before + composition[..Math.Clamp(Machine.Input.CompositionCaret, 0, composition.Length)]);
        // Moves only when the caret would leave the field: at caretX 230, scroll is at least 40,
        // which puts the caret 190 units into the text area.
        scroll = Math.Clamp(scroll, Math.Max(0, caretX - FieldWidth + 10), caretX);

        g.PushClip();
        g.SetClip(FieldX + 2, FieldY, FieldWidth - 4, FieldHeight);
        var (left, top) = (FieldX + 4 - scroll, FieldY + (FieldHeight - TextSize) / 2f);
        var (begin, end) = line.Selection;
        // Painted before the text, which would otherwise be covered.
        if (begin < end)
            g.FillRect(left + g.StringWidthF(Text[..begin]), top - 2, g.StringWidthF(Text[begin..end]), TextSize + 4, Marked);
        g.DrawString(before + composition + Text[line.Caret..], left, top, 17, GuiLook.Ink);
        if (composition != "")
            g.FillRect(left + g.StringWidthF(before), top + TextSize + 1, g.StringWidthF(composition), 1, GuiLook.Ink);
        if (hasFocus && Machine.Clock.UtcMillis / BlinkMillis % 2 == 0)
            g.FillRect(left + caretX, top - 1, 1, TextSize + 2, GuiLook.Ink);
        g.PopClip();
        g.PopFont();
    }
}
