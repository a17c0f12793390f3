/*
 * Keeps four mutable integer edges and works out width, height and a RectF from them on demand, so
 * no stored size can go stale.
 */
namespace vanto.nexa.graphics;

/// <summary>A rectangle of whole pixels, given by its edges. It may be turned inside out.</summary>
public sealed class Rectangle
{
    public int bottom, left, right, top;

    public Rectangle() { }
    public Rectangle(int left, int top, int right, int bottom) => Set(left, top, right, bottom);
    public Rectangle(Rectangle rc) => Set(rc);

    public void Set(int left, int top, int right, int bottom) =>
        (this.left, this.top, this.right, this.bottom) = (left, top, right, bottom);
    public void Set(Rectangle rc) => Set(rc.left, rc.top, rc.right, rc.bottom);

    /// <summary>
    /// Negative when the edges are swapped: left 10 and right 4 give -6, and ToRect passes that on.
    /// </summary>
    public int Width() => right - left;
    public int Height() => bottom - top;
    public RectF ToRect() => new(left, top, Width(), Height());

    public override bool Equals(object obj) =>
        obj is Rectangle rc && left == rc.left && top == rc.top && right == rc.right && bottom == rc.bottom;
    /// <summary>
    /// Built from the mutable edges, so an instance must not change while it is a key in a hash
    /// table.
    /// </summary>
    public override int GetHashCode() => HashCode.Combine(left, top, right, bottom);
}
