namespace vanto.nexa.ui;

partial class TextLayout
{
    static readonly RectangleF letterCell = new();

    static bool renderRectVisible_;

    /// <summary>Texts that had to become smaller than this are marked in red; -1: than they were meant to be. 0 is off.</summary>
    int textCheckSize_;

    /// <summary>Drawn so many times. Pictures step by it.</summary>
    int draw_;

    /// <summary>Shows the boxes of all layouts.</summary>
    public static void SetRenderRectVisible(bool visible) => renderRectVisible_ = visible;
    public static bool GetRenderRectVisible() => renderRectVisible_;

    public void SetTextCheckSize(int size)
    {
        if (Config.DEBUG)
            textCheckSize_ = size;
    }

    public void Draw(Graphics g, float dx, float dy) => Draw(g, dx, dy, 0);

    /// <summary>Draws as much as is shown by now.</summary>
    /// <param name="scrollV">How far the text is moved up within its box.</param>
    public void Draw(Graphics g, float dx, float dy, int scrollV)
    {
        if (g.scale_ != scaleRatio_ || languageVersion_ != Language.Version)
            RenewLayout(g.scale_);
        if (textBlocks_.Length > 0)
            TextWatch.Tell(text_, font_.usedSize_, GetRenderingFontSize());
        if (overArea_)
            TextWatch.Cut?.Invoke(text_);
        var isNarrowed = PushNarrowLetters(g);
        g.BeginLocalCoordination(ref dx, ref dy);
        Graphics.PushAutoTextLayout(false);
        Font.PushLocalizeSetting(false);
        var isClipped = false;
        try
        {
            DrawBoxes(g, dx, dy);
            if (overArea_)
            {
                // Letters of other languages reach below their line.
                var margin = !Language.Japanese() && height_ > 0 ? 2 : 0;
                g.ClipRect(dx, dy, width_, height_ + margin, true);
                isClipped = true;
            }
            var letters = pos_ / 1000;
            for (var i = 0; i < textBlocks_.Length && letters > 0; i++)
                letters -= textBlocks_[i].Draw(g, dx, dy - scrollV, dy, height_, letters);
        }
        finally
        {
            if (isClipped)
                g.PopClip();
            Font.PopLocalizeSetting();
            Graphics.PopAutoTextLayout();
            g.EndLocalCoordination();
            if (isNarrowed)
                g.PopMatrix();
        }
        if (draw_ < int.MaxValue)
            draw_++;
    }

    /// <summary>Letters have one size in both directions. Where a matrix stretches them sideways, they move closer again.</summary>
    bool PushNarrowLetters(Graphics g)
    {
        if (!g.CheckLocalMatrix() || font_.usedSize_ <= 0)
            return false;
        var cell = g.GetTransRectGUI(0, 0, font_.GetWidth(), font_.usedSize_, letterCell);
        var ratio = cell.Height() / font_.usedSize_ / (cell.Width() / font_.GetWidth());
        if (ratio is not (> 0 and < 1))
            return false;
        g.PushMatrix(Matrix.ScaleTemporary(ratio, 1, 0, 0));
        return true;
    }

    void DrawBoxes(Graphics g, float x, float y)
    {
        if (!renderRectVisible_ && textCheckSize_ == 0 || width_ == -1 || height_ == -1)
            return;
        var color = g.color_;
        if (renderRectVisible_)
        {
            g.SetColor(0, 255, 0);
            g.DrawRect(x - 2, y - 2, width_ + 4, height_ + 4);
        }
        var size = GetRenderingFontSize();
        if (textCheckSize_ != 0 && autoScale_ && size != -1 && size != font_.usedSize_ && size < (textCheckSize_ == -1 ? font_.usedSize_ : textCheckSize_))
        {
            g.SetColor(255, 0, 0);
            g.DrawRect(x - 2, y - 2, width_ + 4, height_ + 4);
            g.DrawRect(x - 3, y - 3, width_ + 6, height_ + 6);
        }
        g.SetColor(color);
    }

    partial class TextBlock
    {
        /// <param name="boxY">Top of the box that the text scrolls in.</param>
        /// <param name="boxH">Its height, -1 for no limit.</param>
        /// <param name="len">Letters still to be shown.</param>
        /// <returns>How many of them belong to this block.</returns>
        public int Draw(Graphics g, float x, float y, float boxY, float boxH, int len)
        {
            if (len <= 0)
                return 0;
            var (isInternal, isHindi) = (Language.InternalTranslateEnable, Language.UnicodeToChanakyaEnable);
            // The letters are translated already.
            Language.InternalTranslateEnable = Language.UnicodeToChanakyaEnable = false;
            try
            {
                if (isPictograph_)
                    DrawPicture(g, x, y, boxY, boxH);
                else if (isButton_)
                    DrawButton(g, x + x_, y + y_);
                else
                    return DrawText(g, x, y, boxY, boxH, Math.Min(len, text_.Length));
                return 1;
            }
            catch (Exception e) when (e is not ThreadEnd)
            {
                // The rest of the text, and all that is drawn after it, can still be seen.
                Log.Info("A piece of text could not be drawn", e);
                return 0;
            }
            finally
            {
                (Language.InternalTranslateEnable, Language.UnicodeToChanakyaEnable) = (isInternal, isHindi);
            }
        }

        int DrawText(Graphics g, float x, float y, float boxY, float boxH, int len)
        {
            var top = y + y_;
            var isHidden = blink_ > 0 && blinkCnt_ >= blink_ || boxH != -1 && (boxY + boxH < top || top + font_.usedSize_ < boxY);
            if (isHidden || len == 0)
                return len;
            var color = g.color_;
            var text = GetShownText(len);
            g.SetColor(color_);
            // An outline would show through translucent letters.
            if (isBold_ && color_ >>> 24 == 255)
                DrawStringBold(g, font_, text, x + x_, top, borderColor_);
            else
                font_.Draw(g, text, x + x_, top);
            if (textRubies_.Count > 0)
                DrawRubies(g, x, y, len);
            g.SetColor(color);
            return len;
        }

        public void DrawStringBold(Graphics g, Font font, string text, float x, float y, int color)
        {
            g.PushFont(font);
            g.DrawStringBold(text, x, y, color);
            g.PopFont();
        }

        void DrawRubies(Graphics g, float x, float y, int len)
        {
            var font = GetSmallFont(this, isEmphasis_ ? GetEmphasisFontScale() : GetRubyFontScale());
            var size = font.usedSize_;
            var space = parent_.lineSpace_;
            var lift = isEmphasis_ ? (space == 0 ? -1 : (space - size) * 0.5f - 1)
                : space == 0 ? -0.25f : (space - size) * 0.5f - 0.25f;
            var right = len < text_.Length ? x_ + font_.StringWidthF(GetShownText(len)) : float.MaxValue;
            g.PushFont(font);
            foreach (var ruby in textRubies_)
                if ((isEmphasis_ ? ruby.x_ : ruby.left_) < right)
                    g.DrawString(ruby.text_, x + ruby.left_, y + ruby.y_ - size - lift);
            g.PopFont();
        }
    }
}
