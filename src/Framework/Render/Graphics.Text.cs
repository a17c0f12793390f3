/*
 * Draws single texts at a point, either on the screen or as a task for an offscreen picture.
 * DrawString translates the text if asked, gives tagged or specially spaced texts to the text
 * layout, and otherwise works between BeginText and EndText, which change and restore the shared
 * font. On the screen the text becomes a label in target pixels, drawn now or kept until the
 * batched section is flushed. fontKeep_ tells whether guiStyle_ still holds the right font, so
 * code that changes the font has to clear it.
 */
namespace vanto.nexa.ui;

// Texts. Every kind of text has a form for plain text and one, with a 2 in its name, for text with tags; most callers use
// the first, which hands tagged texts over by itself.
partial class Graphics
{
    const int ANCHOR_DEFAULT = ANCHOR_LEFT | ANCHOR_TOP;

    static readonly RectangleF textCell = new();
    static readonly float[] textPosition = new float[2];

    /// <summary>
    /// What EndText needs to put the font and the lock back as BeginText found them.
    /// </summary>
    readonly record struct TextState(int Size, bool UsePreset, bool IsLocked);

    /// <summary>Takes size, place and anchor of the text in this language, up to <see cref="EndText"/>.</summary>
    TextState BeginText(TextFormat lf, ref float x, ref float y, ref int anchor)
    {
        var state = new TextState(font_.size_, font_.usePreset_, Font.IsLocalizeSettingLocked);
        var height = font_.usedSize_;
        font_.SetTextSize(lf);
        // Low lines have letters of their own.
        fontKeep_ &= font_.usedSize_ == height;
        // A text that hangs from its top stays in the middle of its line when it gets smaller.
        var isMoved = (lf == null || lf.font_ == -1) && (anchor & (ANCHOR_MIDDLE | ANCHOR_BOTTOM)) == 0;
        // The format's place and anchor are not applied in Japanese, though its size was set
        // above. isMoved is worked out before this, so it goes by the caller's anchor.
        if (lf != null && !Language.Japanese())
            (x, y, anchor) = (lf.GetX(x), lf.GetY(y), lf.GetAnchor(anchor));
        // From 20 high down to 14, the text moves down by 3.
        if (isMoved)
            y += (height - font_.usedSize_) * 0.5f;
        Font.LockLocalizeSetting();
        return state;
    }

    void EndText(TextState state)
    {
        // Only the outermost text releases the lock; a nested one found it locked and leaves it
        // so.
        if (!state.IsLocked)
            Font.UnlockLocalizeSetting();
        // Must compare before the size is put back. If the size was changed for this text, the
        // next one looks up its font again.
        fontKeep_ &= font_.size_ == state.Size;
        font_.SetSize(state.Size, state.UsePreset);
    }

    public void DrawString(string str, float x, float y) => DrawString(null, str, x, y, ANCHOR_DEFAULT);
    public void DrawString(string str, float x, float y, int anchor) => DrawString(null, str, x, y, anchor);
    public void DrawString(TextFormat lf, string str, float x, float y) => DrawString(lf, str, x, y, ANCHOR_DEFAULT);
    public void DrawString(long v, float x, float y) => DrawString(null, JLong.ToString(v), x, y, ANCHOR_DEFAULT);
    public void DrawString(long v, float x, float y, int anchor) => DrawString(null, JLong.ToString(v), x, y, anchor);
    public void DrawString(TextFormat lf, long v, float x, float y) => DrawString(lf, JLong.ToString(v), x, y, ANCHOR_DEFAULT);
    public void DrawString(TextFormat lf, long v, float x, float y, int anchor) => DrawString(lf, JLong.ToString(v), x, y, anchor);
    public void DrawString(string str, float x, float y, int anchor, int color) => DrawString(null, str, x, y, anchor, color);
    /// <summary>
    /// Takes len characters from index off.
    /// </summary>
    public void DrawChars(char[] data, float x, float y, int off, int len) => DrawString(new string(data, off, len), x, y);

    public void DrawString(TextFormat lf, string str, float x, float y, int anchor, int color)
    {
        var old = color_;
        SetColor(color);
        DrawString(lf, str, x, y, anchor);
        SetColor(old);
    }

    /// <param name="lf">Null: as for all texts.</param>
    public void DrawString(TextFormat lf, string str, float x, float y, int anchor)
    {
        // A null text is drawn as the word "null".
        var text = str ?? "null";
        if (Language.InternalTranslateEnable)
            text = Language.TranslateText(text, true);
        // Tested after the translation, which may bring in tags or line breaks of its own. Line
        // breaks alone go to the layout only when a line spacing is set.
        if ((text.Contains('<') && PeekAutoTextLayout()) || (lineSpacing_ != 0 && text.Contains('\n')))
        {
            DrawString2(lf, text, x, y, anchor);
            return;
        }
        using var sample = Profiler.BeginSample("DrawString");
        var state = BeginText(lf, ref x, ref y, ref anchor);
        try
        {
            BeginRenderMatrix(ref x, ref y);
            try
            {
                // With neither a screen nor an offscreen picture, nothing is drawn.
                if (isGUI_)
                    DrawOnScreen(text, x, y, anchor);
                else if (render_ != null)
                    LeaveToImage(text, x, y, anchor);
            }
            finally
            {
                EndRenderMatrix();
            }
        }
        finally
        {
            EndText(state);
        }
    }

    /// <summary>Pixels of the target for one unit of text.</summary>
    /// <param name="height">Of a line, in pixels.</param>
    float GetTextRatio(Font font, out float height)
    {
        // Converts a cell of one font width by one line height and takes the smaller of the two
        // scales, so that letters outgrow neither side. A font of 10 by 20 in a cell of 30 by 40
        // gives 2. A size of 0 gives 0 and avoids the division.
        GetTransRectGUI(0, 0, font.GetWidth(), font.usedSize_, textCell);
        height = textCell.Height();
        return font.usedSize_ <= 0 ? 0 : Math.Min(textCell.Width() / font.GetWidth(), height / font.usedSize_);
    }

    void DrawOnScreen(string text, float x, float y, int anchor)
    {
        // Turns y into the top of the line. Without a vertical anchor, a font scaled down is
        // centred in its unscaled line: size 16 at a scale of 80 would be 20, so y grows by 2.
        if ((anchor & ANCHOR_MIDDLE) != 0)
            y -= font_.usedSize_ * 0.5f;
        else if ((anchor & ANCHOR_BOTTOM) != 0)
            y -= font_.usedSize_;
        else if (fontScaleOffsetEnable_)
            y += (font_.usedSize_ * 100 / font_.fontScale_ - font_.usedSize_) / 2;

        if (!fontKeep_)
            (guiStyle_.font, guiStyle_.fontStyle) = (font_.GetFont(), font_.GetFontStyle());
        fontKeep_ = true;
        var ratio = GetTextRatio(font_, out var height);
        // The small addition keeps a product such as 23.9999 from being cut to 23.
        guiStyle_.fontSize = (int)(ratio * font_.usedSize_ + 0.001f);
        text = Language.UnicodeToChanakya(text);

        // guiStyle_ is shared, so its colour is changed for this label only. A waiting label has
        // its own copy of the style and is not touched when the colour is put back.
        var color = guiStyle_.textColor;
        guiStyle_.textColor = GetTextColor(color);
        // This way works in units, with the ratio passed along; the other works in pixels of the
        // target.
        if (font_.useFontTexture_)
            DrawFontTexture(text, x - GetAnchorShift(font_.GetLineWidth(text), anchor), y, ratio);
        else
        {
            GetTransPointGUI(x, y, textPosition);
            // Anchored by the very pixels that are drawn.
            var shift = (anchor & (ANCHOR_CENTER | ANCHOR_RIGHT)) == 0 ? 0 : GetAnchorShift(guiStyle_.CalcWidth(text), anchor);
            // Where dots are as large as those of the pictures, both keep to one grid.
            if (shift != 0 && guiStyle_.DotSize == ratio)
                shift -= shift % ratio;
            var left = textPosition[0] - shift;
            // Centres the letters in the line's pixel height: 40 high with letters of 32 adds 4.
            var top = textPosition[1] + (height - ratio * font_.usedSize_) * 0.5f;
            DrawLabelInOrder(new RectF(left, top, 1, 2 * height), text);
        }
        guiStyle_.textColor = color;
        if (Config.COUNT_ENABLE)
            Config.drawStringCount_++;
    }

    /// <summary>
    /// Centre wins when both bits are set; without either the text starts at x.
    /// </summary>
    static float GetAnchorShift(float width, int anchor) =>
        (anchor & ANCHOR_CENTER) != 0 ? width * 0.5f : (anchor & ANCHOR_RIGHT) != 0 ? width : 0;

    /// <summary>As much of the colour as the render mode lets through.</summary>
    Rgba GetTextColor(Rgba c)
    {
        // Replacing darkens the colour and keeps its alpha, while adding lowers only the alpha. A
        // ratio of 51 leaves a fifth; 255 leaves the colour as it is.
        var share = renderSrcRatio_ / 255f;
        return renderSrcRatio_ > 254 ? c : renderOperator_ switch
        {
            OP_REPL => new Rgba(c.R * share, c.G * share, c.B * share, c.A),
            OP_ADD => c with { A = c.A * share },
            _ => c,
        };
    }

    void DrawLabelInOrder(RectF position, string text)
    {
        if (glRender_)
        {
            // Entries are used again after a flush, so glTextCount_, not the length of the list,
            // tells how many are waiting.
            if (glTextCount_ == glTextList_.Count)
                glTextList_.Add(new GLText());
            glTextList_[glTextCount_++].Init(position, text, guiStyle_, clipRegion_);
            return;
        }
        DrawLabel(guiStyle_, position, text);
    }

    /// <summary>The picture shows the text in the pixels of the screen, when it gets there.</summary>
    void LeaveToImage(string text, float x, float y, int anchor)
    {
        // Works on a copy, so font_ keeps its size. The anchor is not applied here but goes along
        // with the task.
        taskFont.Copy(font_);
        taskFont.SetHeight((int)(GetTextRatio(font_, out _) * font_.usedSize_));
        GetTransPoint(x, y, textPosition);
        render_.AddTextRenderTask(text, textPosition[0], textPosition[1], anchor, color_, taskFont);
    }

    public void DrawString2(string str, float x, float y) => DrawString2(null, str, x, y, ANCHOR_DEFAULT);
    public void DrawString2(string str, float x, float y, int anchor) => DrawString2(null, str, x, y, anchor);
    public void DrawString2(TextFormat lf, string str, float x, float y) => DrawString2(lf, str, x, y, ANCHOR_DEFAULT);
    public void DrawString2(string str, float x, float y, int anchor, int color) => DrawString2(null, str, x, y, anchor, color);

    public void DrawString2(TextFormat lf, string str, float x, float y, int anchor, int color)
    {
        var old = color_;
        SetColor(color);
        DrawString2(lf, str, x, y, anchor);
        SetColor(old);
    }

    public void DrawString2(TextFormat lf, string str, float x, float y, int anchor) =>
        TextLayout.Draw(lf, this, str ?? "null", x, y, color_, anchor, false);
}
