/*
 * Draws simple figures from rectangles, lines and arcs on the Graphics it is given, and puts a
 * coloured outline around whatever a callback draws. Both scroll bars get place and length from
 * GetThumb and paint with DrawThumb, so they share one calculation. The meter and outline
 * overloads each end in one method that does the work. Nothing is kept between calls but two fixed
 * colours. Several methods leave the colour of g changed, so callers set their own before they
 * draw on.
 */
namespace main;

// Boxes, bars, meters and outlines without pictures. No screen uses them.
partial class AppData
{
    static readonly int barColor = Graphics.GetColorOfRGB(78, 85, 205), thumbColor = Graphics.GetColorOfRGB(53, 23, 216);

    /// <summary>A bar that only shows where a list stands.</summary>
    /// <param name="maximum">Number of the last item.</param>
    /// <param name="largeChange">Visible items.</param>
    public void DrawVerticalScroll(Graphics g, int x, int y, int w, int h, int value, int maximum, int largeChange)
    {
        // Rail and end marks come first, so the thumb covers them where they meet. With h = 100
        // the rail fills rows 0 to 97 and the lower mark lies on row 97.
        g.FillRect(x + 1, y, 1, h - 2, barColor);
        g.FillRect(x, y, w, 1, thumbColor);
        g.FillRect(x, y + h - 3, w, 1, thumbColor);
        var (start, length) = GetThumb(h, value, maximum, largeChange);
        DrawThumb(g, x, y + start, w, length);
    }

    public void DrawHorizontallScroll(Graphics g, int x, int y, int w, int h, int value, int maximum, int largeChange)
    {
        g.FillRect(x, y + 1, w - 2, 1, barColor);
        g.FillRect(x, y, 1, h, thumbColor);
        g.FillRect(x + w - 3, y, 1, h, thumbColor);
        var (start, length) = GetThumb(w, value, maximum, largeChange);
        DrawThumb(g, x + start, y, length, h);
    }

    static (int Start, int Length) GetThumb(int track, int value, int maximum, int largeChange)
    {
        // Counts at least the visible items and never less than 1: a list that fits gets a thumb
        // as long as the track, and the divisions below never meet a zero.
        var count = Math.Max(Math.Max(maximum, largeChange - 1), 0) + 1;
        var start = value * track / count;
        // The end of the track cuts the thumb. Track 100, value 15, maximum 19, largeChange 10:
        // count 20, start 75, length 50 cut to 25.
        return (start, Math.Min(track * largeChange / count, track - start));
    }

    static void DrawThumb(Graphics g, int x, int y, int w, int h)
    {
        // A value beyond the last item starts at or past the end of the track, which leaves a
        // length of zero or less.
        if (w <= 0 || h <= 0)
            return;
        g.FillRect(x, y, w, h, thumbColor);
        for (var corner = 0; corner < 4; corner++)
            g.FillRect(x + corner % 2 * (w - 1), y + corner / 2 * (h - 1), 1, 1, barColor);
    }

    /// <param name="r">Radius of the corners.</param>
    public void DrawArcRect(Graphics g, int x, int y, int w, int h, int r)
    {
        // The far lines lie at x + w and y + h, one pixel beyond a filled box of that size, so
        // DrawFillArcRect passes w - 1 and h - 1.
        var (right, bottom, d) = (x + w, y + h, 2 * r);
        g.DrawLine(x + r, y, right - r, y);
        g.DrawLine(x + r, bottom, right - r, bottom);
        g.DrawLine(x, y + r, x, bottom - r);
        g.DrawLine(right, y + r, right, bottom - r);
        // Each arc gets the square of side 2r in its corner. Angles run counter-clockwise from the
        // right, so 90 to 180 is the upper left.
        g.DrawArc(x, y, d, d, 90, 90, 1);
        g.DrawArc(x, bottom - d, d, d, 180, 90, 1);
        g.DrawArc(right - d, y, d, d, 0, 90, 1);
        g.DrawArc(right - d, bottom - d, d, d, 270, 90, 1);
    }

    /// <inheritdoc cref="DrawArcRect"/>
    public void FillArcRect(Graphics g, int x, int y, int w, int h, int r) => g.FillRoundRect(x, y, w, h, r);

    /// <param name="r1">Inside.</param>
    /// <param name="r2">Outline.</param>
    public void DrawFillArcRect(Graphics g, int x, int y, int w, int h, int r, int r1, int g1, int b1, int r2, int g2, int b2)
    {
        g.SetColor(r1, g1, b1);
        FillArcRect(g, x + 1, y + 1, w - 2, h - 2, r);
        g.SetColor(r2, g2, b2);
        DrawArcRect(g, x, y, w - 1, h - 1, r);
    }

    /// <param name="colors">Red, green and blue of outline, inside, lit edges and shaded edges.</param>
    public void Draw3DBox(Graphics g, int offset_x, int offset_y, int width, int height, int[][] colors)
    {
        var (x, y, right, bottom) = (offset_x, offset_y, offset_x + width - 1, offset_y + height - 1);
        SetColor(colors[0]);
        g.DrawRect(x, y, width - 1, height - 1);
        SetColor(colors[2]);
        g.DrawLine(x + 1, y + 1, right - 1, y + 1);
        g.DrawLine(x + 1, y + 1, x + 1, bottom - 1);
        // Drawn after the lit edges, so the shade wins the two corners they share: bottom left and
        // top right.
        SetColor(colors[3]);
        g.DrawLine(x + 1, bottom - 1, right - 1, bottom - 1);
        g.DrawLine(right - 1, y + 1, right - 1, bottom - 1);
        SetColor(colors[1]);
        g.FillRect(x + 2, y + 2, width - 4, height - 4);

        void SetColor(int[] rgb) => g.SetColor(rgb[0], rgb[1], rgb[2]);
    }

    /// <summary>A box with two lines around it, from corner to corner, counted from half the way down to the game view.</summary>
    public void DrawBox2(Graphics g, int BoxX1, int BoxY1, int BoxX2, int BoxY2)
    {
        var (top, w, h) = (BoxY1 + GameForm.VIEW_Y / 2, BoxX2 - BoxX1, BoxY2 - BoxY1);
        g.SetColor(247, 253, 247);
        g.FillRect(BoxX1, top, w, h);
        g.SetColor(11, 93, 196);
        g.DrawRect2(BoxX1, top, w, h);
        // Two dots soften each corner.
        for (var corner = 0; corner < 4; corner++)
        {
            // Both point inwards from the corner: corner 3, bottom right, gives -1 and -1.
            var (dx, dy) = (corner % 2 == 0 ? 1 : -1, corner < 2 ? 1 : -1);
            var (x, y) = (dx > 0 ? BoxX1 : BoxX1 + w - 1, dy > 0 ? top : top + h - 1);
            g.FillRect(x + 2 * dx, y + dy, 1, 1);
            g.FillRect(x + dx, y + 2 * dy, 1, 1);
        }
        g.SetColor(138, 171, 218);
        g.DrawRect2(BoxX1 + 1, top + 1, w - 2, h - 2);
    }

    public void DrawMeter(Graphics g, int x, int y, int value, int max, int scaleNum, bool reverse, int anchor) =>
        DrawMeter(g, x, y, value, max, scaleNum, reverse, anchor, 12);

    /// <summary>A row of bars that fill one after the other.</summary>
    /// <param name="scaleNum">Number of bars.</param>
    /// <param name="reverse">From the right.</param>
    public void DrawMeter(Graphics g, int x, int y, int value, int max, int scaleNum, bool reverse, int anchor, int height)
    {
        // One column per bar, a gap after each, and the rim: 5 bars need 13 pixels and stand at 2,
        // 4, 6, 8 and 10.
        var width = 2 * scaleNum + 3;
        x -= GetAnchorShift(anchor, width);
        g.SetColor(0, 0, 0);
        g.FillRect(x, y, width, height - 4);
        g.SetColor(64, 64, 64);
        if (height > 8)
            g.FillRect(x + 1, y + 1, width - 2, height - 6);

        var barH = Math.Max(height - 8, 1);
        for (var i = 0; i < scaleNum; i++)
        {
            var left = x + 2 + 2 * (reverse ? scaleNum - 1 - i : i);
            // Each bar stands for max / scaleNum and fills from below. Value 50 of 100, 5 bars of
            // height 4: 10, 6, 2, -2 and -6 become 4, 4, 2, 0 and 0. The long products keep large
            // values from overflowing.
            var filled = max <= 0 ? 0 : (int)Clamp(((long)value * scaleNum - (long)i * max) * barH / max, 0, barH);
            g.SetColor(32, 32, 32);
            g.FillRect(left, y + 2, 1, barH - filled);
            g.SetColor(64, 255, 128);
            g.FillRect(left, y + 2 + barH - filled, 1, filled);
        }
    }

    /// <summary>An outline around a frame, which itself stays free.</summary>
    public void DrawOutline(Graphics g, int x, int y, Seb seb, Image[] images, int frame, int lineWidth, int color) =>
        DrawOutline(g, (dx, dy) => seb.DrawFrame(g, x + dx, y + dy, images, frame, -1), lineWidth, color);

    /// <summary>An outline around a part of a picture.</summary>
    public void DrawOutline(Graphics g, int x, int y, Image img, int u, int v, int w, int h, int lineWidth, int color) =>
        DrawOutline(g, (dx, dy) => g.DrawImage(img, x + dx, y + dy, u, v, w, h), lineWidth, color);

    static void DrawOutline(Graphics g, Action<int, int> draw, int lineWidth, int color)
    {
        // The unshifted figure must be recorded before the copies, as it is what keeps them out of
        // its own area.
        g.SetFigureClipBegin(false);
        g.SetFigureClipMode(false);
        draw(0, 0);
        g.SetFigureClipEnd();
        g.PushBlendMode(Graphics.BLEND_COLOR, color);
        // Eight copies in one flat colour, shifted by lineWidth to all sides; step 4 would be the
        // unshifted one.
        for (var i = 0; i < 9; i++)
            if (i != 4)
                draw((i % 3 - 1) * lineWidth, (i / 3 - 1) * lineWidth);
        // Blend mode and clip are both undone here, or they would affect whatever is drawn next.
        g.PopBlendMode();
        g.ClearFigureClip();
    }

    /// <summary>This game has no such icons.</summary>
    public void DrawIcon(Graphics g, int x, int y, int icon) { }
}
