/*
 * Holds the current drawing colour and converts between ARGB numbers, single channels and shares
 * of 1. SetColor is where a new colour enters: it keeps the number, the colour for shapes and the
 * text colour of the label style in step. The static conversions share no state and can be called
 * at any time.
 */
namespace vanto.nexa.ui;

// Colours are ARGB numbers, the opacity on top. The graphics card takes the same as four shares of 1.
partial class Graphics
{
    public const int AQUA = unchecked((int)0xFF00FFFF);
    public const int BLACK = unchecked((int)0xFF000000);
    public const int BLUE = unchecked((int)0xFF0000FF);
    public const int FUCHSIA = unchecked((int)0xFFFF00FF);
    public const int GRAY = unchecked((int)0xFF808080);
    public const int GREEN = unchecked((int)0xFF008000);
    public const int LIME = unchecked((int)0xFF00FF00);
    public const int MAROON = unchecked((int)0xFF800000);
    public const int NAVY = unchecked((int)0xFF000080);
    public const int OLIVE = unchecked((int)0xFF808000);
    public const int PURPLE = unchecked((int)0xFF800080);
    public const int RED = unchecked((int)0xFFFF0000);
    public const int SILVER = unchecked((int)0xFFC0C0C0);
    public const int TEAL = unchecked((int)0xFF008080);
    public const int WHITE = unchecked((int)0xFFFFFFFF);
    public const int YELLOW = unchecked((int)0xFFFFFF00);

    public struct ARGB
    {
        public int A, R, G, B;
    }

    /// <summary>
    /// Set it through SetColor, as a direct write leaves the shape and text colours behind.
    /// </summary>
    public int color_;

    /// <summary>The current colour as shapes take it.</summary>
    Rgba drawColor_;

    public int GetColor() => color_;

    public void SetColor(int c)
    {
        color_ = c;
        drawColor_ = ArgbToColor(c);
        guiStyle_.textColor = drawColor_;
    }

    public void SetColor(int r, int g, int b) => SetColor(GetColorOfRGB(r, g, b));
    public void SetColor(int r, int g, int b, int a) => SetColor(GetColorOfRGB(r, g, b, a));

    public static int GetColorOfName(int name) => name;
    public static int GetColorOfRGB(int r, int g, int b) => GetColorOfRGB(r, g, b, 255);
    /// <summary>
    /// Clamping keeps a channel from spilling into its neighbour: 300, -5, 0 with opacity 255 gives
    /// RED.
    /// </summary>
    public static int GetColorOfRGB(int r, int g, int b, int a) =>
        Math.Clamp(a, 0, 255) << 24 | Math.Clamp(r, 0, 255) << 16 | Math.Clamp(g, 0, 255) << 8 | Math.Clamp(b, 0, 255);

    /// <summary>
    /// An opaque colour is a negative int, so the opacity needs the unsigned shift: &gt;&gt; would
    /// give -1 instead of 255.
    /// </summary>
    public static ARGB GetColorElements(int color) =>
        new() { A = color >>> 24, R = color >> 16 & 255, G = color >> 8 & 255, B = color & 255 };

    public static Rgba ArgbToColor(int argb) =>
        new((argb >> 16 & 255) / 255f, (argb >> 8 & 255) / 255f, (argb & 255) / 255f, (argb >>> 24) / 255f);

    /// <summary>
    /// Sets the opacity to full, whatever the top byte held.
    /// </summary>
    public static Rgba RgbToColor(int rgb) => ArgbToColor(rgb | BLACK);

    // The small extra brings a byte that went through a float back to itself.
    public static int ColorToArgb(Rgba color) => GetColorOfRGB(ToByte(color.R), ToByte(color.G), ToByte(color.B), ToByte(color.A));
    /// <summary>
    /// Expects shares from 0 to 1, since nothing is clamped here.
    /// </summary>
    public static int ColorToRgb(Rgba color) => BLACK | ToByte(color.R) << 16 | ToByte(color.G) << 8 | ToByte(color.B);
    /// <summary>
    /// Cuts off rather than rounds: 0.5 gives 127.
    /// </summary>
    static int ToByte(float share) => (int)(share * 255 + 0.001f);
}
