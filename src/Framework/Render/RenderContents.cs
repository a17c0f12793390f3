/*
 * Bundles what to draw with its blending, so that a caller needs only a position. The constructors
 * fix the rectangle that the drawing method will get, and Draw shows the sprite frame first and
 * then runs the method over it, both inside one blend mode.
 */
namespace vanto.nexa.ui;

/// <summary>Something to draw: a frame of a sprite set, a drawing method, or both.</summary>
public sealed class RenderContents
{
    public delegate void RenderMethodDelegate(Graphics g, RectF rect);

    public Rect Rectangle;

    public Seb Seb { get; set; }
    public int Frame { get; set; }
    public int BlendMode { get; set; }

    /// <summary>ARGB.</summary>
    public int BlendColor { get; set; }
    public RenderMethodDelegate RenderMethod { get; set; }

    public RenderContents(Seb seb, int frame, int blendMode, int blendColor) : this(seb, frame, null, blendMode, blendColor) { }

    public RenderContents(RenderMethodDelegate method, Rect rect, int blendMode, int blendColor)
    {
        (RenderMethod, Rectangle) = (method, rect);
        (BlendMode, BlendColor) = (blendMode, blendColor);
    }

    /// <summary>
    /// The set must not be null, as it is asked for its bounds first. ToRect copies them out of an
    /// array that the next call refills. Setting Seb or Frame later leaves Rectangle as it was.
    /// </summary>
    public RenderContents(Seb seb, int frame, RenderMethodDelegate method, int blendMode, int blendColor)
        : this(method, ToRect(seb.GetBoundingRect(frame)), blendMode, blendColor) => (Seb, Frame) = (seb, frame);

    static Rect ToRect(short[] r) => new(r[0], r[1], r[2], r[3]);

    public static implicit operator RenderContents(Seb seb) => new(seb, 0, Graphics.BLEND_NONE, 0);

    public void Draw(Graphics g, float x, float y)
    {
        if (BlendMode != Graphics.BLEND_NONE)
            g.PushBlendMode(BlendMode, BlendColor);
        Seb?.Draw(g, x, y, Frame, -1);
        if (RenderMethod != null)
        {
            // Takes x and y by reference, so the rectangle must be built after it.
            g.BeginLocalCoordination(ref x, ref y);
            RenderMethod(g, new RectF(x + Rectangle.X, y + Rectangle.Y, Rectangle.Width, Rectangle.Height));
            g.EndLocalCoordination();
        }
        if (BlendMode != Graphics.BLEND_NONE)
            g.PopBlendMode();
    }

    public override string ToString() => Seb == null ? base.ToString() : Seb.GetName() ?? "";
}
