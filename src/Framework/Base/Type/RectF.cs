using static vanto.nexa.util.StreamUtil;

namespace vanto.nexa.type;

/// <summary>A rectangle, or none. Its right and bottom edges lie outside.</summary>
/// <remarks>The empty state works as in <see cref="Point"/>.</remarks>
public struct RectF : ISerializable
{
    public static readonly RectF Null = new(0, 0, 0, 0, true);

    public float X, Y, Width, Height;
    bool empty_;

    public RectF(float x, float y, float width, float height) : this(x, y, width, height, false) { }
    public RectF(float x, float y, float width, float height, bool empty) =>
        (X, Y, Width, Height, empty_) = (x, y, width, height, empty);

    public bool IsEmpty => empty_;

    public void Set(float x, float y, float width, float height) => (X, Y, Width, Height) = (x, y, width, height);

    /// <summary>Setting it moves the rectangle: the width stays.</summary>
    public float Left { get => X; set => X = value; }

    /// <summary>Setting it moves the rectangle: the height stays.</summary>
    public float Top { get => Y; set => Y = value; }

    /// <summary>Setting it stretches the rectangle: the left edge stays.</summary>
    public float Right { get => X + Width; set => Width = value - X; }

    /// <summary>Setting it stretches the rectangle: the upper edge stays.</summary>
    public float Bottom { get => Y + Height; set => Height = value - Y; }

    public PointF Center => new(X + Width * 0.5f, Y + Height * 0.5f, 0);

    public bool Contains(float x, float y) => !empty_ && x >= X && x < X + Width && y >= Y && y < Y + Height;

    public static RectF operator *(RectF r, int w) => r * (float)w;
    public static RectF operator /(RectF r, int w) => r / (float)w;
    public static RectF operator *(RectF r, float w) => new(r.X * w, r.Y * w, r.Width * w, r.Height * w);
    public static RectF operator /(RectF r, float w) => new(r.X / w, r.Y / w, r.Width / w, r.Height / w);

    public static explicit operator Rect(RectF r) => new((int)r.X, (int)r.Y, (int)r.Width, (int)r.Height, r.empty_);

    public static bool operator true(RectF a) => !a.empty_;
    public static bool operator false(RectF a) => a.empty_;
    public static bool operator !(RectF a) => a.empty_;

    public static bool operator ==(RectF a, RectF b) =>
        a.empty_ || b.empty_ ? a.empty_ == b.empty_ : (a.X, a.Y, a.Width, a.Height) == (b.X, b.Y, b.Width, b.Height);
    public static bool operator !=(RectF a, RectF b) => !(a == b);
    public static bool operator ==(RectF a, object b) => b == null ? a.empty_ : b is RectF other && a == other;
    public static bool operator !=(RectF a, object b) => !(a == b);

    /// <summary>Fails on an empty value: <c>StreamUtil.WriteRectF</c> can store that too.</summary>
    public readonly void Serialize(OutputStream stream) => WriteFields(stream, empty_, X, Y, Width, Height);

    public void Deserialize(InputStream stream)
    {
        X = ReadFloat(stream);
        Y = ReadFloat(stream);
        Width = ReadFloat(stream);
        Height = ReadFloat(stream);
    }

    public override bool Equals(object obj) =>
        obj is RectF b && (X, Y, Width, Height, empty_).Equals((b.X, b.Y, b.Width, b.Height, b.empty_));
    public override int GetHashCode() => HashCode.Combine(X, Y, Width, Height, empty_);
    public override string ToString() => empty_ ? "null" : $"( X:{X} Y:{Y} Width:{Width} Height:{Height} )";
}
