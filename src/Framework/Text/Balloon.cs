using System.Numerics;
using R.Library;

namespace vanto.nexa.ui;

/// <summary>Draws what stands beside the text of a balloon.</summary>
/// <param name="y">Top of the text.</param>
public delegate void BalloonRender(Graphics g, float y, RectangleF left, RectangleF right);

/// <param name="frame">How often the balloon was drawn before.</param>
public delegate void BalloonRender2(Graphics g, float y, RectangleF left, RectangleF right, int frame);

/// <summary>
/// A speech balloon above a point: a line of text, the frame around it, and room for pictures at its sides. A kind of thing
/// that speaks keeps one and sets it before each drawing.
/// </summary>
public partial class Balloon
{
    public enum Colors
    {
        Blue = unchecked((int)0xFF0C45FB),
        Red = unchecked((int)0xFFFF3838),
        Black = unchecked((int)0xFF1E1E1E),
        Shadow = unchecked((int)0xFFACACAC),
    }

    public const int COLOR_BLUE = (int)Colors.Blue;
    public const int COLOR_RED = (int)Colors.Red;
    public const int COLOR_BLACK = (int)Colors.Black;
    public const int COLOR_SHADOW = (int)Colors.Shadow;

    /// <summary>Screen borders that balloons stay inside, NaN for none.</summary>
    static float borderLeft_ = float.NaN, borderRight_ = float.NaN, borderTop_ = float.NaN, borderBottom_ = float.NaN;

    string text_;
    public int TextColor { get; set; }
    public float Scale { get; set; }
    public float scale2_;

    /// <summary>Corners, edges, centre and tail. Null: the text stands alone.</summary>
    public Seb Seb { get; set; }
    public int FontSize { get; set; }

    /// <summary>Longer texts are drawn smaller. 0 sets no limit.</summary>
    public int WidthMax { get; set; }

    /// <summary>Drawn so many times.</summary>
    public int Frame { get; set; }

    bool isTail_;
    bool isShadow_;
    int shadowColor_;
    int leftSpace_, rightSpace_, topSpace_, bottomSpace_;
    Seb leftSpaceSeb_, rightSpaceSeb_;
    int leftSpaceSebFrame_, rightSpaceSebFrame_;
    BalloonRender render_;
    BalloonRender2 render2_;

    /// <summary>In pixels of the screen, as the borders and the clip.</summary>
    readonly List<Rect> maskList_ = [];
    Rect clip_;
    bool isClip_;

    public Balloon(string text, int color) => Init(text, color);
    public Balloon(Balloon balloon) => Init(balloon);

    public void Init(string text, int color)
    {
        (text_, TextColor) = (text, color);
        (Scale, scale2_) = (1, 1);
        Seb = Dazorovu.Balloon;
        FontSize = 9;
        Frame = 0;
        isTail_ = true;
        SetShadow(true, COLOR_SHADOW);
        SetSpace(0, 0, 0, 0, default(BalloonRender));
        isClip_ = false;
        maskList_.Clear();
    }

    public void Init(Balloon from)
    {
        (text_, TextColor, shadowColor_, isShadow_) = (from.text_, from.TextColor, from.shadowColor_, from.isShadow_);
        (Scale, scale2_, isTail_, Seb, FontSize, Frame) = (from.Scale, from.scale2_, from.isTail_, from.Seb, from.FontSize, from.Frame);
        (leftSpaceSeb_, leftSpaceSebFrame_, rightSpaceSeb_, rightSpaceSebFrame_) =
            (from.leftSpaceSeb_, from.leftSpaceSebFrame_, from.rightSpaceSeb_, from.rightSpaceSebFrame_);
        (leftSpace_, rightSpace_, topSpace_, bottomSpace_) = (from.leftSpace_, from.rightSpace_, from.topSpace_, from.bottomSpace_);
        (render_, render2_, isClip_, clip_) = (from.render_, from.render2_, from.isClip_, from.clip_);
        maskList_.Clear();
        maskList_.AddRange(from.maskList_);
    }

    /// <summary>In the present language.</summary>
    public string Text
    {
        get => Language.LT(text_);
        set => text_ = value;
    }

    /// <summary>An area that the balloon must not cover. It is cut there, or hidden when that would leave a strange shape.</summary>
    public void AddMask(int x, int y, int width, int height) => maskList_.Add(new Rect(x, y, width, height));

    public void SetClip(int x, int y, int width, int height) => (clip_, isClip_) = (new Rect(x, y, width, height), true);

    public void SetSpace(int left, int right, int top, int bottom, BalloonRender render)
    {
        (leftSpace_, rightSpace_, topSpace_, bottomSpace_) = (left, right, top, bottom);
        (render_, render2_) = (render, null);
        (leftSpaceSeb_, rightSpaceSeb_) = (null, null);
    }

    public void SetSpace(int left, int right, int top, int bottom, BalloonRender2 render)
    {
        SetSpace(left, right, top, bottom, default(BalloonRender));
        render2_ = render;
    }

    /// <summary>Pictures at the sides, null for none.</summary>
    public void SetSpace(Seb leftSeb, int leftFrame, Seb rightSeb, int rightFrame, int top, int bottom, BalloonRender render)
    {
        static int GetSpace(Seb seb, int frame) => seb == null ? 0 : seb.GetBRect(frame).Width + 1;
        SetSpace(GetSpace(leftSeb, leftFrame), GetSpace(rightSeb, rightFrame), top, bottom, render);
        (leftSpaceSeb_, leftSpaceSebFrame_, rightSpaceSeb_, rightSpaceSebFrame_) = (leftSeb, leftFrame, rightSeb, rightFrame);
    }

    public void SetSpace(Seb leftSeb, int leftFrame, Seb rightSeb, int rightFrame, int top, int bottom, BalloonRender2 render)
    {
        SetSpace(leftSeb, leftFrame, rightSeb, rightFrame, top, bottom, default(BalloonRender));
        render2_ = render;
    }

    public void SetTail(bool show) => isTail_ = show;
    public void SetShadow(bool show, int color) => (isShadow_, shadowColor_) = (show, color);

    /// <summary>In pixels of the screen, NaN for no border.</summary>
    public static void SetBorder(float left, float right, float top, float bottom) =>
        (borderLeft_, borderRight_, borderTop_, borderBottom_) = (left, right, top, bottom);

    public static float Clamp(float v, float min, float max) => ClampMax(ClampMin(v, min), max);
    public static float ClampMin(float v, float min) => v < min ? min : v;
    public static float ClampMax(float v, float max) => v > max ? max : v;

    public void Draw(Graphics g, float x, float y) => Draw(g, x, y, Matrix4x4.Identity);
}
