using R.Library;

namespace vanto.nexa.ui;

// The frame of a balloon: nine parts and a tail. Frames of common widths are drawn into a picture once, so that most
// balloons cost one picture, not ten.
partial class Balloon
{
    // Frames of the set.
    const int TOP_LEFT = 0, TOP = 1, TOP_RIGHT = 2, LEFT = 3, CENTRE = 4, RIGHT = 5, BOTTOM_LEFT = 6, BOTTOM = 7, BOTTOM_RIGHT = 8, TAIL = 9;

    /// <summary>Widths of the drawn frames: 10, 20 and so on.</summary>
    const int TemplateStep = 10, TemplateCount = 11;

    /// <summary>Up to this width a stretched frame would show.</summary>
    const int ExactWidth = 24;

    /// <summary>Where in the picture the frames are, the narrowest first.</summary>
    static Rect[] balloonTemplateList_;
    static Image balloonTemplateImage_;
    static int balloonTemplateHeight_;
    static Seb balloonTemplateSeb_;

    static Corners GetCorners(Seb seb) => seb == null ? default
        : new Corners(seb.GetBRect(TOP_LEFT).Width, seb.GetBRect(TOP_RIGHT).Width, seb.GetBRect(TOP_LEFT).Height, seb.GetBRect(BOTTOM_LEFT).Height);

    void DrawBody(Graphics g, float x, float left, float top, int width, int height)
    {
        if (FindTemplate(width, height) is { Width: > 0 } template)
            g.DrawScaledImage(balloonTemplateImage_, left, top, width, template.Height, template.X, template.Y, template.Width, template.Height);
        else
            DrawParts(g, Seb, left, top, width, height, isTail_ ? x - 5 : float.NaN);
    }

    Rect FindTemplate(int width, int height)
    {
        if (!HasTemplate() || !isTail_ || Seb != balloonTemplateSeb_ || height != balloonTemplateHeight_
            || !float.IsNaN(borderLeft_) || !float.IsNaN(borderRight_) || !float.IsNaN(borderTop_) || !float.IsNaN(borderBottom_))
            return default;
        foreach (var template in balloonTemplateList_)
            if (template.Width == width || template.Width > width && width > ExactWidth)
                return template;
        return default;
    }

    /// <param name="tail">Left edge of the tail, NaN for none. Near the ends it is left out.</param>
    static void DrawParts(Graphics g, Seb seb, float left, float top, int width, int height, float tail)
    {
        var corners = GetCorners(seb);
        var (right, bottom) = (left + width, top + height);
        var innerWidth = width - corners.Left - corners.Right;
        var innerHeight = height - corners.Top - corners.Bottom;
        seb.Draw(g, left, top, TOP_LEFT, -1);
        DrawRepeat(g, left + corners.Left, top, innerWidth, -1, seb, TOP);
        seb.Draw(g, right - corners.Right, top, TOP_RIGHT, -1);
        DrawRepeat(g, left, top + corners.Top, -1, innerHeight, seb, LEFT);
        DrawRepeat(g, left + corners.Left, top + corners.Top, innerWidth, innerHeight, seb, CENTRE);
        DrawRepeat(g, right - corners.Right, top + corners.Top, -1, innerHeight, seb, RIGHT);
        seb.Draw(g, left, bottom - corners.Bottom, BOTTOM_LEFT, -1);
        DrawRepeat(g, left + corners.Left, bottom - corners.Bottom, innerWidth, -1, seb, BOTTOM);
        seb.Draw(g, right - corners.Right, bottom - corners.Bottom, BOTTOM_RIGHT, -1);
        if (tail >= left + 4 && tail + seb.GetBRect(TAIL).Width <= right - 4)
            seb.Draw(g, tail, bottom - 4, TAIL, -1);
    }

    /// <summary>Fills an area with copies of a frame.</summary>
    /// <param name="width">-1: as wide as the frame.</param>
    public static void DrawRepeat(Graphics g, float x, float y, int width, int height, Seb seb, int frame) =>
        seb.DrawRepeat(g, x, y, width, height, frame);

    public static bool HasTemplate() => balloonTemplateList_ != null && balloonTemplateImage_ != null;

    /// <summary>Draws the frames. Tried again in every frame until the framework's pictures are there.</summary>
    public static void MakeTemplate()
    {
        if (Dazorovu.Balloon is not { } seb || seb.GetMaxFrame() <= TAIL)
            return;
        balloonTemplateImage_?.Dispose();
        var corners = GetCorners(seb);
        (balloonTemplateSeb_, balloonTemplateHeight_) = (seb, corners.Top + corners.Bottom);
        // Two in a row, a wide one beside a narrow one; the widest has a row for itself.
        var step = balloonTemplateHeight_ + 3;
        var width = TemplateStep * TemplateCount + 1;
        var image = Image.CreateImage(GetPowerOfTwo(width), GetPowerOfTwo(step * (TemplateCount + 1) / 2), Image.Format.ARGB32, Image.Filter.Point);
        var list = new Rect[TemplateCount];
        for (var i = 0; i < TemplateCount; i++)
        {
            var own = (i + 1) * TemplateStep;
            var isNarrow = i < TemplateCount / 2;
            var row = isNarrow ? i + 1 : TemplateCount - 1 - i;
            list[i] = new Rect(isNarrow || row == 0 ? 0 : row * TemplateStep + 1, row * step, own, balloonTemplateHeight_ + 2);
        }
        Offscreen.Render(image, (g, _) =>
        {
            foreach (var place in list)
                DrawTemplate(g, place.X, place.Y, place.Width, balloonTemplateHeight_);
            return true;
        });
        (balloonTemplateImage_, balloonTemplateList_) = (image, list);
    }

    static int GetPowerOfTwo(int size) => (int)System.Numerics.BitOperations.RoundUpToPowerOf2((uint)size);

    public static void DrawTemplate(Graphics g, int x, int y, int width, int height) =>
        DrawParts(g, balloonTemplateSeb_, x, y, width, height, x + width / 2 - 5);
}
