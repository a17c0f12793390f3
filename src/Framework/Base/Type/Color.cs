/*
 * Packs four channels of 8 bits into one int, which is also what goes to streams, hashing and
 * comparison. The channel properties shift and mask that int, while Set and the constructors with
 * separate channels build it anew. Conversions to and from Rgba go through Graphics.
 */
namespace vanto.nexa.type;

/// <summary>A colour with its opacity, packed as the drawing context takes it: alpha, red, green, blue from the top.</summary>
public struct Color : ISerializable
{
    int color_;

    public Color(int argb) => color_ = argb;
    /// <summary>
    /// Hex literals with a high alpha, such as 0xFF000000, are of type uint in C#, so they need
    /// this overload.
    /// </summary>
    public Color(uint argb) => color_ = (int)argb;
    public Color(Rgba color) => color_ = Graphics.ColorToArgb(color);
    public Color(int r, int g, int b) => Set(r, g, b);
    public Color(int r, int g, int b, int a) => Set(r, g, b, a);

    // Setting one channel takes the low 8 bits of the number; the constructors and Set limit it to 0 to 255.
    public int A { get => Channel(24); set => SetChannel(24, value); }
    public int R { get => Channel(16); set => SetChannel(16, value); }
    public int G { get => Channel(8); set => SetChannel(8, value); }
    public int B { get => Channel(0); set => SetChannel(0, value); }

    /// <summary>
    /// The mask also removes the sign bits that the right shift drags in when alpha is 128 or more.
    /// </summary>
    int Channel(int shift) => color_ >> shift & 0xFF;
    /// <summary>
    /// Clears the channel's 8 bits, then puts the new ones in: 256 is stored as 0.
    /// </summary>
    void SetChannel(int shift, int value) => color_ = color_ & ~(0xFF << shift) | (value & 0xFF) << shift;

    public void Set(int r, int g, int b) => Set(r, g, b, 255);
    /// <summary>
    /// Without the limits a number above 255 would spill into the channel above it.
    /// </summary>
    public void Set(int r, int g, int b, int a) =>
        color_ = Math.Clamp(a, 0, 255) << 24 | Math.Clamp(r, 0, 255) << 16 | Math.Clamp(g, 0, 255) << 8 | Math.Clamp(b, 0, 255);

    public int GetArgb() => color_;
    public Rgba GetColor() => Graphics.ArgbToColor(color_);

    public static implicit operator Color(int argb) => new(argb);
    public static implicit operator Color(uint argb) => new(argb);
    public static implicit operator Color(Rgba color) => new(color);
    public static implicit operator Rgba(Color color) => color.GetColor();
    public static implicit operator int(Color color) => color.color_;

    public readonly void Serialize(OutputStream stream) => StreamUtil.WriteInt(stream, color_);
    public void Deserialize(InputStream stream) => color_ = StreamUtil.ReadInt(stream);

    public override bool Equals(object obj) => obj is Color other && color_ == other.color_;
    public override int GetHashCode() => color_;
    public override string ToString() => $"ARGB({A},{R},{G},{B})";
}
