/*
 * Keeps four mutable float edges, filled from single values or copied from either rectangle class,
 * and derives the size from them on demand.
 */
namespace vanto.nexa.graphics;

/// <summary>A rectangle given by its edges. It may be turned inside out.</summary>
public sealed class RectangleF
{
    public float bottom, left, right, top;

    public RectangleF() { }
    public RectangleF(float left, float top, float right, float bottom) => Set(left, top, right, bottom);
    public RectangleF(RectangleF rc) => Set(rc);
    public RectangleF(Rectangle rc) => Set(rc);

    public void Set(float left, float top, float right, float bottom) =>
        (this.left, this.top, this.right, this.bottom) = (left, top, right, bottom);
    public void Set(RectangleF rc) => Set(rc.left, rc.top, rc.right, rc.bottom);
    /// <summary>
    /// The int edges widen to float implicitly; beyond 16777216 not every whole number survives
    /// that.
    /// </summary>
    public void Set(Rectangle rc) => Set(rc.left, rc.top, rc.right, rc.bottom);

    public float Width() => right - left;
    public float Height() => bottom - top;
    public RectF ToRect() => new(left, top, Width(), Height());

    /// <summary>
    /// Compares exactly, without tolerance, and a Rectangle with the same edges is not equal
    /// because only this type matches.
    /// </summary>
    public override bool Equals(object obj) =>
        obj is RectangleF rc && left == rc.left && top == rc.top && right == rc.right && bottom == rc.bottom;
    public override int GetHashCode() => HashCode.Combine(left, top, right, bottom);
}
