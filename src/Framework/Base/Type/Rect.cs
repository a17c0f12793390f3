using static vanto.nexa.util.StreamUtil;

namespace vanto.nexa.type;

/// <summary>A rectangle in whole units, or none. Its right and bottom edges lie outside.</summary>
/// <remarks>The empty state works as in <see cref="Point"/>.</remarks>
public struct Rect : ISerializable
{
    public static readonly Rect Null = new(0, 0, 0, 0, true);

    public int X, Y, Width, Height;
    bool empty_;

    public Rect(int x, int y, int width, int height) : this(x, y, width, height, false) { }
    public Rect(int x, int y, int width, int height, bool empty) => (X, Y, Width, Height, empty_) = (x, y, width, height, empty);

    public bool IsEmpty => empty_;

    public void Set(int x, int y, int width, int height) => (X, Y, Width, Height) = (x, y, width, height);

    /// <summary>Setting it moves the rectangle: the width stays.</summary>
    public int Left { get => X; set => X = value; }

    /// <summary>Setting it moves the rectangle: the height stays.</summary>
    public int Top { get => Y; set => Y = value; }

    /// <summary>Setting it stretches the rectangle: the left edge stays.</summary>
    public int Right { get => X + Width; set => Width = value - X; }

    /// <summary>Setting it stretches the rectangle: the upper edge stays.</summary>
    public int Bottom { get => Y + Height; set => Height = value - Y; }

    public Point Center => new(X + Width / 2, Y + Height / 2, 0);

    public bool Contains(int x, int y) => !empty_ && x >= X && x < X + Width && y >= Y && y < Y + Height;

    public static Rect operator *(Rect r, int w) => new(r.X * w, r.Y * w, r.Width * w, r.Height * w);
    public static Rect operator /(Rect r, int w) =>
        new(Whole.Divide(r.X, w), Whole.Divide(r.Y, w), Whole.Divide(r.Width, w), Whole.Divide(r.Height, w));
    public static RectF operator *(Rect r, float w) => (RectF)r * w;
    public static RectF operator /(Rect r, float w) => (RectF)r / w;

    public static implicit operator RectF(Rect r) => new(r.X, r.Y, r.Width, r.Height, r.empty_);

    public static bool operator true(Rect a) => !a.empty_;
    public static bool operator false(Rect a) => a.empty_;
    public static bool operator !(Rect a) => a.empty_;

    public static bool operator ==(Rect a, Rect b) =>
        a.empty_ || b.empty_ ? a.empty_ == b.empty_ : (a.X, a.Y, a.Width, a.Height) == (b.X, b.Y, b.Width, b.Height);
    public static bool operator !=(Rect a, Rect b) => !(a == b);
    public static bool operator ==(Rect a, object b) => b == null ? a.empty_ : b is Rect other && a == other;
    public static bool operator !=(Rect a, object b) => !(a == b);

    /// <summary>Fails on an empty value: <c>StreamUtil.WriteRect</c> can store that too.</summary>
    public readonly void Serialize(OutputStream stream) => WriteFields(stream, empty_, X, Y, Width, Height);

    public void Deserialize(InputStream stream)
    {
        X = ReadInt(stream);
        Y = ReadInt(stream);
        Width = ReadInt(stream);
        Height = ReadInt(stream);
    }

    public override bool Equals(object obj) =>
        obj is Rect b && (X, Y, Width, Height, empty_).Equals((b.X, b.Y, b.Width, b.Height, b.empty_));
    public override int GetHashCode() => HashCode.Combine(X, Y, Width, Height, empty_);
    public override string ToString() => empty_ ? "null" : $"( X:{X} Y:{Y} Width:{Width} Height:{Height} )";
}
