/*
 * Draws and measures one-line texts that shrink to fit a given width. DrawText draws once, while
 * the bold and shadow forms draw the text several times in a second colour beneath the real one.
 * They all change the font through BeginText and restore it with EndText in a finally block, and
 * leave the drawing to TextLayout. DrawText_tmp is a shared scratch font for trying out smaller
 * sizes.
 */
namespace vanto.nexa.ui;

// Texts that must not be wider than their box, which is one line high. The text layout makes them fit.
partial class Graphics
{
    /// <summary>Below this height nobody can read.</summary>
    const int MinTextHeight = 4;

    static readonly Font DrawText_tmp = new();

    public float DrawText(string str, float x, float y, float width, int anchor) => DrawText(null, str, x, y, width, anchor);

    /// <param name="width">Below 0: the box lies left of the point.</param>
    /// <returns>The drawn width.</returns>
    public float DrawText(TextFormat lf, string str, float x, float y, float width, int anchor)
    {
        // A box given leftwards is turned around: x 100 and width -40 become x 60 and width 40.
        ToBox(ref x, ref width);
        var place = anchor;
        var state = BeginText(lf, ref x, ref y, ref place);
        try
        {
            var text = str ?? "null";
            var height = font_.usedSize_;
            if ((anchor & (ANCHOR_MIDDLE | ANCHOR_BOTTOM)) != 0)
            {
                // The text is placed by the height it will have after shrinking, not by the full
                // line.
                height = GetFittingHeight(text, width);
                y -= (anchor & ANCHOR_MIDDLE) != 0 ? height * 0.5f : height;
                // y now includes the vertical anchor, so its bits are removed; otherwise it would
                // be applied a second time.
                place &= ~(anchor & (ANCHOR_MIDDLE | ANCHOR_BOTTOM));
            }
            else
                place = WithMiddle(place);
            return DrawBox(text, x, y, width, height, color_, place);
        }
        finally
        {
            EndText(state);
        }
    }

    static void ToBox(ref float x, ref float width)
    {
        if (width >= 0)
            return;
        x += width;
        width = -width;
    }

    /// <summary>
    /// Centres the text in its line unless a bit of 0x70 already settles the vertical place.
    /// </summary>
    static int WithMiddle(int anchor) => (anchor & 0x70) == 0 ? anchor | ANCHOR_MIDDLE : anchor;

    /// <summary>One below the least height when the text is too wide even then.</summary>
    int GetFittingHeight(string text, float width)
    {
        var height = font_.usedSize_;
        DrawText_tmp.Copy(font_);
        // Goes down one size at a time and measures on the scratch font, so font_ is unchanged. If
        // the text is too wide even at 4, the result is 3.
        while (height >= MinTextHeight && DrawText_tmp.StringWidth(text) > width)
            DrawText_tmp.SetSize(--height, false);
        return height;
    }

    float DrawBox(string text, float x, float y, float width, int height, int color, int anchor) =>
        TextLayout.Draw(this, text, x, y, width, height, color, lineSpacing_, anchor, false).Width;

    public float DrawTextBold(string str, float x, float y, float width, int color, int anchor) =>
        DrawTextBold(null, str, x, y, width, color, anchor);

    /// <param name="color">Of the outline.</param>
    public float DrawTextBold(TextFormat lf, string str, float x, float y, float width, int color, int anchor) =>
        DrawBoxOver(outlineSteps, lf, str, x, y, width, color, anchor);

    public float DrawTextShadow(string str, float x, float y, float width, int color, int anchor) =>
        DrawTextShadow(null, str, x, y, width, color, anchor);

    /// <param name="width">Below 0: the box lies left of the point.</param>
    /// <param name="color">Of the shadow.</param>
    public float DrawTextShadow(TextFormat lf, string str, float x, float y, float width, int color, int anchor)
    {
        ToBox(ref x, ref width);
        return DrawBoxOver(shadowSteps, lf, str, x, y, width, color, anchor);
    }

    float DrawBoxOver((int X, int Y)[] steps, TextFormat lf, string str, float x, float y, float width, int color, int anchor)
    {
        var place = anchor;
        var state = BeginText(lf, ref x, ref y, ref place);
        var arePicturesVisible = TextLayout.pictographVisible_;
        try
        {
            var text = str ?? "null";
            var height = font_.usedSize_;
            // Uses the full line height, unlike DrawText. The half is a whole number: a height of
            // 15 moves y up by 7.
            y -= (anchor & ANCHOR_MIDDLE) != 0 ? height / 2 : (anchor & ANCHOR_BOTTOM) != 0 ? height : 0;
            place = WithMiddle(place);

            // Pictures in the text are left out of the copies beneath and appear once, in the last
            // drawing. The finally block restores the setting if a drawing throws.
            TextLayout.pictographVisible_ = false;
            var thickness = GetOutlineDistance();
            // Draws rings of growing distance, the last at the full thickness. A quality of 2 and
            // a thickness of 3 give distances of 1, 2 and 3; a quality of 0 gives one ring.
            for (var i = 1; i <= outlineQuality_ + 1; i++)
            {
                var distance = thickness * i / (outlineQuality_ + 1);
                foreach (var step in steps)
                    DrawBox(text, x + distance * step.X, y + distance * step.Y, width, height, color, place);
            }
            TextLayout.pictographVisible_ = arePicturesVisible;
            // Comes last so that it covers the copies; its width is the one returned.
            return DrawBox(text, x, y, width, height, color_, place);
        }
        finally
        {
            TextLayout.pictographVisible_ = arePicturesVisible;
            EndText(state);
        }
    }

    public float TextWidth(string str, float width) => TextWidth(null, str, width);

    /// <summary>The width that a text takes in a box, where it is made smaller until it fits.</summary>
    public float TextWidth(TextFormat lf, string str, float width)
    {
        // BeginText needs a place and an anchor to adjust, but only the font size it sets matters
        // here.
        float x = 0, y = 0;
        var anchor = ANCHOR_DEFAULT;
        var state = BeginText(lf, ref x, ref y, ref anchor);
        try
        {
            var text = str ?? "null";
            width = Math.Abs(width);
            var result = font_.StringWidthF(text);
            DrawText_tmp.Copy(font_);
            // A text that fits keeps its first measurement. Otherwise sizes are tried from the
            // current one down to 4, and the result may still exceed the width if even 4 is too
            // wide.
            for (var height = font_.usedSize_; result > width && height >= MinTextHeight; height--)
            {
                DrawText_tmp.SetSize(height, false);
                result = DrawText_tmp.StringWidth(text);
            }
            return result;
        }
        finally
        {
            EndText(state);
        }
    }
}
