/*
 * Draws bars of any length by giving the middle whatever room the ends leave. Each public method
 * opens local coordinates, gets its parts from GetThree, measures them with GetBRect, draws the
 * middle if there is room, then both ends, and closes the coordinates. The plain methods draw the
 * ends at their own size through Draw and the middle through Repeat, while the Rect methods send
 * all three through Fit to reach a given thickness. DrawRect and DrawRectLayer build the top and
 * bottom rows of boxes from the horizontal methods, so a change here shows there too.
 */
namespace vanto.nexa.ui;

// Bars of three parts, whose middle repeats. The parts are either frames that follow each other or layers of one frame.
// Ends that start left of (above) their own origin are drawn around the ends of the bar; others are drawn inside, and the
// bar is at least as long as both.
partial class Seb
{
    /// <param name="Layer">-1: the part is a whole frame. Where only one layer can be drawn, that is its first.</param>
    readonly record struct Part(int Frame, int Layer)
    {
        /// <summary>
        /// Steps along frames or layers, whichever the head uses: from frame 7, layer -1, two steps
        /// lead to frame 9; from frame 7, layer 3, to layer 5 of the same frame.
        /// </summary>
        public Part Next(int count) => Layer < 0 ? this with { Frame = Frame + count } : this with { Layer = Layer + count };
    }

    /// <summary>
    /// An empty frame or layer measures as all zeros. As a first end it therefore has no negative
    /// offset and selects the layout with the ends inside.
    /// </summary>
    Rect GetBRect(Part part) => part.Layer < 0 ? GetBRect(part.Frame) : GetBRect(part.Frame, part.Layer);
    void Draw(Graphics g, float x, float y, Part part) => Draw(g, x, y, part.Frame, part.Layer);
    void Repeat(Graphics g, float x, float y, float width, float height, Part part) =>
        DrawRepeatLayer(g, x, y, width, height, part.Frame, Math.Max(part.Layer, 0));
    void Fit(Graphics g, float x, float y, float width, float height, Part part, WrapModes horizontalWrap, WrapModes verticalWrap) =>
        DrawRectLayer(g, x, y, width, height, part.Frame, Math.Max(part.Layer, 0), horizontalWrap, verticalWrap);

    public void DrawHorizontal(Graphics g, float x, float y, int width, int head)
    {
        // May change x and y, so positions are computed only after it. The pair nests, because
        // boxes call this method inside their own.
        g.BeginLocalCoordination(ref x, ref y);
        var (left, middle, right) = GetThree(new Part(head, -1));
        var (l, r) = (GetBRect(left), GetBRect(right));
        if (l.X < 0)
        {
            // The gap between the inner edges of the ends. With the left end from -4 to 6, the
            // right end's X at -6 and width 100, it is 88: the middle runs from x + 6 to x + 94,
            // where the right end begins.
            if (r.X + width - l.Right is > 0 and var between)
                Repeat(g, x + l.Right, y, between, -1, middle);
            Draw(g, x, y, left);
            Draw(g, x + width, y, right);
        }
        else
        {
            // Raised before the gap is taken, so the ends can't overlap. Two ends of 8 turn a
            // width of 10 into 16, which leaves a gap of 0 and no middle.
            width = Math.Max(width, l.Width + r.Width);
            if (width - l.Width - r.Width is > 0 and var between)
                Repeat(g, x + l.Width, y, between, -1, middle);
            Draw(g, x, y, left);
            Draw(g, x + width - r.Width, y, right);
        }
        g.EndLocalCoordination();
    }

    /// <param name="height">-1: that of the middle.</param>
    public void DrawHorizontalRect(Graphics g, float x, float y, int width, int height, int head)
    {
        g.BeginLocalCoordination(ref x, ref y);
        var (left, middle, right) = GetThree(new Part(head, -1));
        var (l, r) = (GetBRect(left), GetBRect(right));
        // Only -1 is replaced; other values go on to Fit as they are. The result applies to the
        // ends as well, which are scaled to it.
        if (height == -1)
            height = GetBRect(middle).Height;
        var isAround = l.X < 0;
        if (!isAround)
            width = Math.Max(width, l.Width + r.Width);
        // Around the bar the width has no lower limit, so this can be zero or negative; then the
        // middle is left out and the ends are still drawn.
        var between = isAround ? r.X + width - l.Right : width - l.Width - r.Width;
        if (between > 0)
            Fit(g, x + (isAround ? l.Right : l.Width), y, between, height, middle, WrapModes.Repeat, WrapModes.Scale);
        Fit(g, x, y, l.Width, height, left, WrapModes.Scale, WrapModes.Scale);
        Fit(g, x + width - (isAround ? 0 : r.Width), y, r.Width, height, right, WrapModes.Scale, WrapModes.Scale);
        g.EndLocalCoordination();
    }

    /// <param name="width">Of the middle alone, where the ends are drawn around the bar's.</param>
    public void DrawHorizontalLayer(Graphics g, float x, float y, int width, int frame, int headLayer)
    {
        g.BeginLocalCoordination(ref x, ref y);
        var (left, middle, right) = GetThree(new Part(frame, headLayer));
        var (l, m, r) = (GetBRect(left), GetBRect(middle), GetBRect(right));
        if (l.X < 0)
        {
            // No end is subtracted here, since width is already the middle's. With a left end from
            // -5 to 0 and width 40, the middle covers x to x + 40 and the right end starts at x +
            // 40.
            if (width > 0)
                Repeat(g, x + l.Right, y - m.Y, width, -1, middle);
            // Taking away a layer's Y cancels its place within the frame, so the tops of all three
            // parts meet at y. The left end keeps its negative X, which puts it outside the bar.
            Draw(g, x, y - l.Y, left);
            Draw(g, x + width - r.X, y - r.Y, right);
        }
        else
        {
            // Here width is the whole bar again. Ends of 8 and 6 in a width of 40 leave 26 for the
            // middle, and the right end starts at x + 34.
            width = Math.Max(width, l.Width + r.Width);
            if (width - l.Width - r.Width is > 0 and var between)
                Repeat(g, x + l.Width - m.X, y - m.Y, between, -1, middle);
            Draw(g, x - l.X, y - l.Y, left);
            Draw(g, x + width - r.X - r.Width, y - r.Y, right);
        }
        g.EndLocalCoordination();
    }

    /// <summary>
    /// The first layer's X decides what width means: the middle alone if it is negative, otherwise
    /// the whole bar.
    /// </summary>
    public void DrawHorizontalRectLayer(Graphics g, float x, float y, int width, int height, int frame, int headLayer)
    {
        g.BeginLocalCoordination(ref x, ref y);
        var (left, middle, right) = GetThree(new Part(frame, headLayer));
        var (l, m, r) = (GetBRect(left), GetBRect(middle), GetBRect(right));
        if (height == -1)
            height = m.Height;
        if (l.X < 0)
        {
            if (width > 0)
                Fit(g, x + l.Right, y - m.Y, width, height, middle, WrapModes.Repeat, WrapModes.Scale);
            Fit(g, x, y - l.Y, l.Width, height, left, WrapModes.Scale, WrapModes.Scale);
            Fit(g, x + width - r.X, y - r.Y, r.Width, height, right, WrapModes.Scale, WrapModes.Scale);
        }
        else
        {
            width = Math.Max(width, l.Width + r.Width);
            if (width - l.Width - r.Width is > 0 and var between)
                Fit(g, x + l.Width - m.X, y - m.Y, between, height, middle, WrapModes.Repeat, WrapModes.Scale);
            Fit(g, x - l.X, y - l.Y, l.Width, height, left, WrapModes.Scale, WrapModes.Scale);
            Fit(g, x + width - r.X - r.Width, y - r.Y, r.Width, height, right, WrapModes.Scale, WrapModes.Scale);
        }
        g.EndLocalCoordination();
    }

    public void DrawVertical(Graphics g, float x, float y, int height, int head)
    {
        g.BeginLocalCoordination(ref x, ref y);
        var (top, middle, bottom) = GetThree(new Part(head, -1));
        var (t, b) = (GetBRect(top), GetBRect(bottom));
        if (t.Y < 0)
        {
            // Same sum as in DrawHorizontal, along y: a top from -4 to 6, a bottom with Y -6 and
            // height 50 leave 38.
            if (b.Y + height - t.Bottom is > 0 and var between)
                Repeat(g, x, y + t.Bottom, -1, between, middle);
            Draw(g, x, y, top);
            Draw(g, x, y + height, bottom);
        }
        else
        {
            height = Math.Max(height, t.Height + b.Height);
            if (height - t.Height - b.Height is > 0 and var between)
                Repeat(g, x, y + t.Height, -1, between, middle);
            Draw(g, x, y, top);
            Draw(g, x, y + height - b.Height, bottom);
        }
        g.EndLocalCoordination();
    }

    /// <param name="width">-1: that of the middle.</param>
    public void DrawVerticalRect(Graphics g, float x, float y, int width, int height, int head)
    {
        g.BeginLocalCoordination(ref x, ref y);
        var (top, middle, bottom) = GetThree(new Part(head, -1));
        var (t, b) = (GetBRect(top), GetBRect(bottom));
        if (width == -1)
            width = GetBRect(middle).Width;
        // Decides three things that must agree: whether height has a minimum, how the gap is
        // measured, and whether the bottom end hangs from y + height or finishes there.
        var isAround = t.Y < 0;
        if (!isAround)
            height = Math.Max(height, t.Height + b.Height);
        var between = isAround ? b.Y + height - t.Bottom : height - t.Height - b.Height;
        if (between > 0)
            Fit(g, x, y + (isAround ? t.Bottom : t.Height), width, between, middle, WrapModes.Scale, WrapModes.Repeat);
        Fit(g, x, y, width, t.Height, top, WrapModes.Scale, WrapModes.Scale);
        Fit(g, x, y + height - (isAround ? 0 : b.Height), width, b.Height, bottom, WrapModes.Scale, WrapModes.Scale);
        g.EndLocalCoordination();
    }

    /// <param name="height">Of the middle alone, where the ends are drawn around the bar's.</param>
    public void DrawVerticalLayer(Graphics g, float x, float y, int height, int frame, int headLayer)
    {
        g.BeginLocalCoordination(ref x, ref y);
        var (top, middle, bottom) = GetThree(new Part(frame, headLayer));
        var (t, m, b) = (GetBRect(top), GetBRect(middle), GetBRect(bottom));
        if (t.Y < 0)
        {
            if (height > 0)
                Repeat(g, x - m.X, y + t.Bottom, -1, height, middle);
            Draw(g, x - t.X, y, top);
            // Taking away b.Y makes the bottom end start at y + height. With a top from -6 to 0, a
            // bottom 6 high and height 30, the whole bar covers 42.
            Draw(g, x - b.X, y + height - b.Y, bottom);
        }
        else
        {
            height = Math.Max(height, t.Height + b.Height);
            if (height - t.Height - b.Height is > 0 and var between)
                Repeat(g, x - m.X, y + t.Height - m.Y, -1, between, middle);
            Draw(g, x - t.X, y - t.Y, top);
            Draw(g, x - b.X, y + height - b.Y - b.Height, bottom);
        }
        g.EndLocalCoordination();
    }

    public void DrawVerticalRectLayer(Graphics g, float x, float y, int width, int height, int frame, int headLayer)
    {
        g.BeginLocalCoordination(ref x, ref y);
        var (top, middle, bottom) = GetThree(new Part(frame, headLayer));
        var (t, m, b) = (GetBRect(top), GetBRect(middle), GetBRect(bottom));
        // Settled before the layouts part, since ends and middle are all scaled to this width in
        // both.
        if (width == -1)
            width = m.Width;
        if (t.Y < 0)
        {
            if (height > 0)
                Fit(g, x - m.X, y + t.Bottom, width, height, middle, WrapModes.Scale, WrapModes.Repeat);
            Fit(g, x - t.X, y, width, t.Height, top, WrapModes.Scale, WrapModes.Scale);
            Fit(g, x - b.X, y + height - b.Y, width, b.Height, bottom, WrapModes.Scale, WrapModes.Scale);
        }
        else
        {
            // Ends of 5 and 7 raise a height of 9 to 12, so the bottom starts at y + 5, right
            // below the top.
            height = Math.Max(height, t.Height + b.Height);
            if (height - t.Height - b.Height is > 0 and var between)
                Fit(g, x - m.X, y + t.Bottom, width, between, middle, WrapModes.Scale, WrapModes.Repeat);
            Fit(g, x - t.X, y - t.Y, width, t.Height, top, WrapModes.Scale, WrapModes.Scale);
            Fit(g, x - b.X, y + height - b.Y - b.Height, width, b.Height, bottom, WrapModes.Scale, WrapModes.Scale);
        }
        g.EndLocalCoordination();
    }

    /// <summary>
    /// The order is fixed: first end, middle, last end, as consecutive frames or layers. For whole
    /// frames, the two after the head must exist too, because GetBRect reads their entries.
    /// </summary>
    static (Part, Part, Part) GetThree(Part head) => (head, head.Next(1), head.Next(2));
}
