/*
 * Lays out and draws one balloon, or hands it on when the target is not the screen's GUI. The
 * public Draw sets scale, coordinates and font, then the private Draw measures the text, places
 * the frame above the point, moves it inside the borders and cuts it at clip and masks before
 * frame, text and side pictures are drawn. The static rectangles body and area carry the result of
 * the cutting from step to step; each drawing sets them anew, so two threads must not draw
 * balloons at once.
 */
using System.Numerics;

namespace vanto.nexa.ui;

partial class Balloon
{
    /// <summary>Size of the frame's parts; all 0 without a frame.</summary>
    readonly record struct Corners(int Left, int Right, int Top, int Bottom);

    static readonly RectangleF screenCell = new();
    static readonly float[] imagePoint = new float[2];

    // Scratch of one drawing: the visible part of the balloon and of everything around it.
    static readonly RectangleF body = new(), area = new();
    /// <summary>
    /// Handed to the render callbacks and set again in each drawing, so a callback must not keep
    /// them for later.
    /// </summary>
    readonly RectangleF leftSpaceRect_ = new(), rightSpaceRect_ = new();

    /// <param name="matrix">Where the screen's borders, the clip and the masks lie now.</param>
    public void Draw(Graphics g, float x, float y, Matrix4x4 matrix)
    {
        if (!g.isGUI_)
        {
            // Without a collector of balloon tasks nothing is drawn, and Frame does not advance.
            if (g.render_ != null)
                LeaveToImage(g, x, y);
            return;
        }
        // Zero or less draws nothing, which also keeps the division in Screen away from zero.
        var scale = Scale * scale2_;
        if (scale <= 0)
            return;
        // Taken before BeginLocalCoordination, which receives x and y by reference and may change
        // them.
        var origin = new Vector2(x, y);
        g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
        g.BeginLocalCoordination(ref x, ref y);
        g.PushFont(GetTextSize(g));
        try
        {
            Draw(g, x, y, new Screen(matrix, origin, scale));
        }
        finally
        {
            // Undone in reverse order, even when drawing throws, so that the caller's graphics
            // state is left balanced.
            g.PopFont();
            g.EndLocalCoordination();
            g.PopMatrix();
        }
        // Counts after the drawing, so callbacks see 0 the first time. A balloon hidden by a mask
        // counts too.
        Frame++;
    }

    /// <summary>Pictures show their balloons when they come to the screen: in its pixels, and above everything else.</summary>
    void LeaveToImage(Graphics g, float x, float y)
    {
        g.GetTransPoint(x, y, imagePoint);
        var task = g.render_.AddBalloonRenderTask(this, imagePoint[0], imagePoint[1], g.offscreen_);
        const int Width = 60, Height = 20;
        // A sample cell shows how much the current transformation enlarges. If 60 x 20 becomes 120
        // x 30, the factors are 2 and 1.5, and the smaller one is used.
        g.GetTransRectGUI(0, 0, Width, Height, screenCell);
        task.Balloon.Scale *= Math.Min(screenCell.Width() / Width, screenCell.Height() / Height);
        if (g.IsClipEnable())
        {
            // The pattern matches only an array of exactly four numbers; with null or another
            // length no clip is set here.
            if (g.GetClip() is [var left, var top, var width, var height])
                task.Balloon.SetClip(left, top, width, height);
        }
        else if (g.GetImageClip() is [var left, var top, var width, var height])
            task.Balloon.SetClip((int)left, (int)top, (int)width, (int)height);
        Frame++;
    }

    /// <summary>Small enough for <see cref="WidthMax"/>.</summary>
    int GetTextSize(Graphics g)
    {
        const int Smallest = 5;
        var size = FontSize;
        if (WidthMax <= 0)
            return size;
        // Tries one size after the other. From 9 it measures 9, 8, 7 and 6, then settles for 5
        // even if that is still too wide. A FontSize of 5 or less is returned unmeasured.
        for (; size > Smallest; size--)
        {
            g.PushFont(size);
            var width = g.StringWidth(Text);
            g.PopFont();
            if (width <= WidthMax * Scale * scale2_)
                break;
        }
        return size;
    }

    /// <summary>From pixels of the screen to the units in which the balloon is drawn.</summary>
    readonly struct Screen(Matrix4x4 matrix, Vector2 origin, float scale)
    {
        /// <summary>
        /// With an identity matrix, origin 100 and scale 2, screen x 140 becomes 20.
        /// </summary>
        Vector2 Map(float x, float y) => (Vector2.Transform(new Vector2(x, y), matrix) - origin) / scale;
        /// <summary>
        /// Each axis is mapped with the other at 0, which fits a matrix that moves and scales but
        /// does not turn.
        /// </summary>
        public float MapX(float x) => Map(x, 0).X;
        public float MapY(float y) => Map(0, y).Y;
    }

    void Draw(Graphics g, float x, float y, Screen screen)
    {
        var text = Text;
        var size = g.font_.size_;
        // A width of 50 gives an inner width of 46: 47 with its lowest bit cleared.
        var textWidth = g.StringWidth(text);
        // The corners reach below the text's ends. Even, so that the tail stands in the middle.
        var inner = textWidth < 4 ? 0 : (textWidth - 3) & ~1;
        var corners = GetCorners(Seb);
        var width = inner + corners.Left + corners.Right + leftSpace_ + rightSpace_;
        // Font sizes up to 9 fit between the corners; size 12 adds 3.
        var height = corners.Top + corners.Bottom + Math.Max(size - 9, 0) + topSpace_ + bottomSpace_;
        var left = x - width / 2 - 1;
        var top = y - height - 2;
        // Only left and top move. The tail is still placed from x, so it keeps pointing at the
        // speaker.
        KeepInBorders(ref left, ref top, width, height, screen);

        // The tail hangs 2 below the frame and has to count when masks are checked.
        body.Set(left, top, left + width, top + height + (isTail_ ? 2 : 0));
        // Leaves before ClipRect, so no PopClip is owed.
        if (!FindVisibleArea(screen))
            return;
        g.ClipRect(area.left, area.top, area.Width(), area.Height(), true);
        if (Seb != null)
            DrawBody(g, x, left, top, width, height);

        // Half of what the text is wider than the inner part: (50 - 46) / 2 = 2 on each side,
        // which centres it.
        var overhang = (textWidth - inner) * 0.5f;
        var textX = left + corners.Left + leftSpace_ - overhang;
        var textTop = top + 4 + topSpace_;
        // Small text moves down by half of what it lacks to 9: size 5 by 2.
        DrawText(g, text, textX, size < 10 ? textTop + (9 - size) * 0.5f : textTop);
        // The two x values are where the text begins, less the left space, and where it ends.
        DrawSpaces(g, left + corners.Left - overhang, left + width - corners.Right - rightSpace_ + overhang,
            textTop, top + corners.Top - 4, top + height - corners.Bottom + 5);
        g.PopClip();
    }

    void KeepInBorders(ref float left, ref float top, int width, int height, Screen screen)
    {
        // NaN has to be skipped, as Math.Max would pass it on to the position.
        if (!float.IsNaN(borderLeft_))
            left = Math.Max(left, screen.MapX(borderLeft_));
        // Applied after the left border, so it wins when both cannot be kept: width 60 between 0
        // and 50 ends at left -10. Bottom wins over top likewise.
        if (!float.IsNaN(borderRight_))
            left = Math.Min(left, screen.MapX(borderRight_) - width);
        if (!float.IsNaN(borderTop_))
            top = Math.Max(top, screen.MapY(borderTop_));
        if (!float.IsNaN(borderBottom_))
            top = Math.Min(top, screen.MapY(borderBottom_) - height);
    }

    /// <summary>Cuts <see cref="body"/> and the <see cref="area"/> around it at the clip and at the masks.</summary>
    /// <returns>False: nothing sensible is left.</returns>
    bool FindVisibleArea(Screen screen)
    {
        // Room for what callers draw beside the text.
        const int Around = 200;
        area.Set(body.left - Around, body.top - Around, body.right + Around, body.bottom + Around);
        if (isClip_)
        {
            area.left = Math.Max(area.left, screen.MapX(clip_.X));
            area.top = Math.Max(area.top, screen.MapY(clip_.Y));
            // Never less than the left edge, so a clip outside the area leaves width 0, not a
            // negative one.
            area.right = Math.Max(area.left, Math.Min(area.right, screen.MapX(clip_.X + clip_.Width)));
            area.bottom = Math.Max(area.top, Math.Min(area.bottom, screen.MapY(clip_.Y + clip_.Height)));
            body.Set(Math.Max(body.left, area.left), Math.Max(body.top, area.top), Math.Min(body.right, area.right), Math.Min(body.bottom, area.bottom));
        }
        // Each mask meets the body as the masks before it have cut it; one failure hides the
        // balloon.
        foreach (var mask in maskList_)
        {
            var (left, top) = (screen.MapX(mask.X), screen.MapY(mask.Y));
            if (!ApplyMask(left, top, screen.MapX(mask.X + mask.Width), screen.MapY(mask.Y + mask.Height)))
                return false;
        }
        return true;
    }

    static bool ApplyMask(float left, float top, float right, float bottom)
    {
        if (!VantoMath.CheckHitRect(body.left, body.top, body.Width(), body.Height(), left, top, right - left, bottom - top))
        {
            KeepBeside(left, top, right, bottom);
            return true;
        }
        // Each flag tells whether that edge of the body lies within the mask's span, ends
        // included.
        var coversLeft = left <= body.left && body.left <= right;
        var coversRight = left <= body.right && body.right <= right;
        var coversTop = top <= body.top && body.top <= bottom;
        var coversBottom = top <= body.bottom && body.bottom <= bottom;
        // Three covered edges mean the mask swallows one whole side, and a rectangle remains. With
        // the body at 0 to 30 and a mask from 20 to 50 across its full width, the bottom becomes
        // 20. A covered corner, a hole, a band through the middle or full cover ends in default.
        switch (coversLeft, coversRight, coversTop, coversBottom)
        {
            case (true, true, true, false):
                body.top = area.top = bottom;
                return true;
            case (true, true, false, true):
                body.bottom = area.bottom = top;
                return true;
            case (false, true, true, true):
                body.right = area.right = left;
                return true;
            case (true, false, true, true):
                body.left = area.left = right;
                return true;
            default:
                return false;
        }
    }

    /// <summary>The balloon itself is clear of the mask; what hangs on it must not reach there either.</summary>
    static void KeepBeside(float left, float top, float right, float bottom)
    {
        var isLeft = right < body.left;
        var isRight = left > body.right;
        var isAbove = bottom < body.top;
        var isBelow = top > body.bottom;
        // Cuts only when the mask lies on a single side. A diagonal one matches no case and leaves
        // the area whole, since a straight cut would also take room that the mask does not touch.
        switch (isLeft, isRight, isAbove, isBelow)
        {
            case (true, false, false, false):
                area.left = Math.Max(area.left, right);
                break;
            case (false, true, false, false):
                area.right = Math.Min(area.right, left);
                break;
            case (false, false, true, false):
                area.top = Math.Max(area.top, bottom);
                break;
            case (false, false, false, true):
                area.bottom = Math.Min(area.bottom, top);
                break;
        }
    }

    void DrawText(Graphics g, string text, float x, float y)
    {
        // Both switches are static and affect other texts, so the finally block puts them back.
        var (isInternal, visible) = (Language.InternalTranslateEnable, TextLayout.pictographVisible_);
        // The text is translated already. Without its colours, the shadow could be taken for another one.
        Language.InternalTranslateEnable = false;
        try
        {
            if (isShadow_)
            {
                // Pictographs belong to the text itself; the shadow pass leaves them out.
                TextLayout.pictographVisible_ = false;
                g.SetColor(shadowColor_);
                var plain = TextLayout.RemoveColorTag(text);
                DrawLine(g, plain, x, y + 0.5f);
                // A second, closer copy thickens the shadow; weak devices are spared the extra
                // drawing.
                if (!VantoPlugin.IsWeakDrawDevice())
                    DrawLine(g, plain, x, y + 0.25f);
                TextLayout.pictographVisible_ = visible;
            }
            // Set after the shadow, which used its own colour, and drawn last to lie on top.
            g.SetColor(TextColor);
            DrawLine(g, text, x, y);
        }
        finally
        {
            (Language.InternalTranslateEnable, TextLayout.pictographVisible_) = (isInternal, visible);
        }
    }

    static void DrawLine(Graphics g, string text, float x, float y)
    {
        if (text == null)
            return;
        // A '<' may open a tag, so such text takes the other drawing method.
        if (text.Contains('<'))
            g.DrawString2(text, x, y);
        else
            g.DrawString(text, x, y);
    }

    void DrawSpaces(Graphics g, float left, float right, float textTop, float top, float bottom)
    {
        DrawPicture(g, leftSpaceSeb_, leftSpaceSebFrame_, left, textTop);
        // The space for a picture is its width plus 1. That one unit is the gap to the text, hence
        // the shift on this side.
        DrawPicture(g, rightSpaceSeb_, rightSpaceSebFrame_, right + 1, textTop);
        leftSpaceRect_.Set(left, top, left + leftSpace_, bottom);
        rightSpaceRect_.Set(right, top, right + rightSpace_, bottom);
        // At most one is called, and render2_ goes first.
        if (render2_ != null)
            render2_(g, textTop, leftSpaceRect_, rightSpaceRect_, Frame);
        else
            render_?.Invoke(g, textTop, leftSpaceRect_, rightSpaceRect_);
    }

    /// <summary>In the middle of the text's height.</summary>
    static void DrawPicture(Graphics g, Seb seb, int frame, float x, float textTop)
    {
        if (seb == null)
            return;
        var box = seb.GetBRect(frame);
        // Subtracting the box's offset puts its visible corner at x. With usedSize_ 9 and a box 13
        // high, the picture starts 2 above the text.
        seb.Draw(g, x - box.X, textTop - box.Y + (g.font_.usedSize_ - box.Height) * 0.5f, frame, -1);
    }
}
