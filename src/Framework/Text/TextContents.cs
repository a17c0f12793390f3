/*
 * Holds one text with its size, colour and style, and paints it through a graphics context. The
 * shorter constructors chain to the five-argument one and then mark what they were not given;
 * assigning FontSize, Color or Style later clears the matching mark. Draw does not read these
 * marks, so a caller with values of its own must put them in beforehand. Being a struct, a label
 * is copied on assignment, and changes to the copy do not reach the first one.
 */
namespace vanto.nexa.ui;

/// <summary>A label with its looks. What its creator leaves open is marked as default, so that a caller may fill it in.</summary>
public struct TextContents
{
    [Flags]
    public enum Flags { Bold = 1, Shadow = 2, SizeDefault = 4, ColorDefault = 8, StyleDefault = 16 }

    public enum Styles { Plain, Bold, Shadow }

    /// <summary>
    /// The top byte is opacity: BLACK is opaque, SHADOW has 64 of 255, about a quarter. 0xFF000000
    /// is too large for an int, hence unchecked.
    /// </summary>
    const int BLACK = unchecked((int)0xFF000000);
    const int SHADOW = 64 << 24;

    public Flags flag_;
    /// <summary>
    /// Writing this field or color_ directly leaves the default mark standing; the properties clear
    /// it.
    /// </summary>
    public int fontSize_;
    public int color_;

    public string Text { get; set; }

    /// <summary>Of the outline or the shadow.</summary>
    public int Color2 { get; set; }

    /// <summary>Wider texts are drawn smaller. 0 sets no limit.</summary>
    public int WidthMax { get; set; }

    /// <summary>
    /// The marks must be set after the chained constructor, because that one assigns Style, which
    /// clears StyleDefault.
    /// </summary>
    public TextContents(string text) : this(text, BLACK, Styles.Plain, 0, 12) =>
        flag_ |= Flags.SizeDefault | Flags.ColorDefault | Flags.StyleDefault;

    public TextContents(string text, int color) : this(text, color, Styles.Plain, 0, 12) =>
        flag_ |= Flags.SizeDefault | Flags.StyleDefault;

    public TextContents(string text, int color, int size) : this(text, color, Styles.Plain, 0, size) =>
        flag_ |= Flags.StyleDefault;

    public TextContents(string text, int color, Styles style, int color2) : this(text, color, style, color2, 12) =>
        flag_ |= Flags.SizeDefault;

    /// <param name="color2">0 keeps the style's own.</param>
    public TextContents(string text, int color, Styles style, int color2, int size)
    {
        (Text, color_, fontSize_, Color2) = (text, color, size, BLACK);
        // Must come before color2 is applied, since the setter replaces Color2 with the style's
        // own.
        Style = style;
        if (color2 != 0)
            Color2 = color2;
    }

    // Colour and size of these are the context's present ones.

    public TextContents(Graphics g, string label) : this(g, label, Styles.Plain, 0) => flag_ |= Flags.StyleDefault;
    public TextContents(Graphics g, string label, Styles style) : this(g, label, style, 0) { }
    /// <summary>
    /// Colour and size are copied here, so later changes to g do not reach the label, and they are
    /// not marked as default.
    /// </summary>
    public TextContents(Graphics g, string label, Styles style, int color2) : this(label, g.color_, style, color2, g.font_.size_) { }

    public static implicit operator TextContents(string text) => new(text);

    public int FontSize
    {
        readonly get => fontSize_;
        set
        {
            fontSize_ = value;
            flag_ &= ~Flags.SizeDefault;
        }
    }

    public int Color
    {
        readonly get => color_;
        set
        {
            color_ = value;
            flag_ &= ~Flags.ColorDefault;
        }
    }

    public Styles Style
    {
        // Both bits can be set through IsBold and IsShadow; Bold is then reported.
        readonly get => IsBold ? Styles.Bold : IsShadow ? Styles.Shadow : Styles.Plain;
        set
        {
            // A value outside the enum keeps the present look, yet still clears the mark.
            if (value is Styles.Plain or Styles.Bold or Styles.Shadow)
            {
                (IsBold, IsShadow) = (value == Styles.Bold, value == Styles.Shadow);
                Color2 = value switch { Styles.Bold => BLACK, Styles.Shadow => SHADOW, _ => 0 };
            }
            flag_ &= ~Flags.StyleDefault;
        }
    }

    /// <summary>
    /// Changes just the bit; unlike Style, it leaves Color2 and StyleDefault alone.
    /// </summary>
    public bool IsBold { readonly get => Has(Flags.Bold); set => Mark(Flags.Bold, value); }
    public bool IsShadow { readonly get => Has(Flags.Shadow); set => Mark(Flags.Shadow, value); }
    public bool IsSizeDefault { readonly get => Has(Flags.SizeDefault); set => Mark(Flags.SizeDefault, value); }
    public bool IsColorDefault { readonly get => Has(Flags.ColorDefault); set => Mark(Flags.ColorDefault, value); }
    public bool IsStyleDefault { readonly get => Has(Flags.StyleDefault); set => Mark(Flags.StyleDefault, value); }

    readonly bool Has(Flags flag) => (flag_ & flag) != 0;
    void Mark(Flags flag, bool on) => flag_ = on ? flag_ | flag : flag_ & ~flag;

    public static bool operator ==(TextContents contents, string text) => contents.Text == text;
    public static bool operator !=(TextContents contents, string text) => contents.Text != text;
    /// <summary>
    /// Only the text counts, not the looks, and a plain string can match too. GetHashCode therefore
    /// uses the text alone.
    /// </summary>
    public override readonly bool Equals(object obj) => obj is TextContents other ? other.Text == Text : obj is string text && text == Text;
    public override readonly int GetHashCode() => Text?.GetHashCode() ?? 0;
    public override readonly string ToString() => Text ?? "";

    public readonly void Draw(Graphics g, float x, float y, int anchor)
    {
        if (Text == null)
            return;
        // FitWidth runs first and may move y, so all drawing below uses the adjusted place.
        g.PushFont(FitWidth(g, anchor, ref y));
        if (IsShadow)
        {
            // The offset copies go first so that the text itself lies over them.
            g.SetColor(SHADOW);
            g.DrawString(Text, x + 1, y, anchor);
            g.DrawString(Text, x + 1, y + 1, anchor);
            g.DrawString(Text, x, y + 1, anchor);
        }
        g.SetColor(color_);
        if (IsBold)
            g.DrawStringBold(Text, x, y, Color2, anchor);
        else
            g.DrawString(Text, x, y, anchor);
        g.PopFont();
    }

    /// <summary>The size at which the text fits. Smaller text of a line moves down by half of what it lost.</summary>
    readonly int FitWidth(Graphics g, int anchor, ref float y)
    {
        var size = fontSize_;
        if (WidthMax <= 0)
            return size;
        // Stops at 3 without measuring, so a very long text may still exceed WidthMax.
        for (; size > 3; size--)
        {
            g.PushFont(size);
            var width = g.StringWidth(Text);
            g.PopFont();
            if (width <= WidthMax)
                break;
            // From size 12 to 10, y grows by 1. Middle and bottom anchors need no shift.
            if ((anchor & (Graphics.ANCHOR_MIDDLE | Graphics.ANCHOR_BOTTOM)) == 0)
                y += 0.5f;
        }
        return size;
    }
}
