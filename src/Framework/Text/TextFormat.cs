using System.Globalization;

namespace vanto.nexa.ui;

/// <summary>
/// Another size, place and anchor for one text, for languages in which it would not fit: "10,,+1" draws at size 10, one
/// unit lower. Japanese ignores it.
/// </summary>
/// <remarks>Up to four items: font size, x, y, anchor. An empty one keeps what the caller gives.</remarks>
public partial class TextFormat
{
    const int ABSOLUTE = 0;
    const string OPERATORS = "+-*/";

    /// <summary>The two parts of an anchor.</summary>
    internal const int HORIZONTAL = 7, VERTICAL = 0x70;

    static TextFormat textFormat_;

    /// <summary>-1 keeps the size.</summary>
    public int font_;

    /// <summary>{operator, tenths}; null keeps the place.</summary>
    public int[] x_, y_;

    /// <summary>Bits to impose, -1 for none.</summary>
    public int anchor_;

    public TextFormat() => Init(null);
    public TextFormat(string format) => Init(format);

    /// <summary>The next call changes the same object. Make your own to keep one.</summary>
    public static TextFormat Create(string format)
    {
        textFormat_ ??= new TextFormat();
        textFormat_.Init(format);
        return textFormat_;
    }

    public void Init(string format)
    {
        (font_, x_, y_, anchor_) = (-1, null, null, -1);
        if (format == null)
            return;
        var items = format.Split(',', StringSplitOptions.TrimEntries);
        string Item(int i) => i < items.Length ? items[i] : "";

        if (Item(0) != "")
            font_ = int.Parse(Item(0), CultureInfo.InvariantCulture);
        x_ = ParsePlace(Item(1));
        y_ = ParsePlace(Item(2));
        if (Item(3) != "")
            anchor_ = int.Parse(Item(3), CultureInfo.InvariantCulture);
    }

    /// <summary>A minus always subtracts: there is no negative place to set.</summary>
    static int[] ParsePlace(string item)
    {
        if (item == "")
            return null;
        var kind = OPERATORS.IndexOf(item[0]) + 1;
        var number = double.Parse(kind == ABSOLUTE ? item : item[1..], CultureInfo.InvariantCulture);
        return [kind, (int)(number * 10)];
    }

    public int GetFont() => font_;
    public float GetX(float x) => GetXY(x, x_);
    public float GetY(float y) => GetXY(y, y_);

    public float GetXY(float basis, int[] elem)
    {
        if (elem == null)
            return basis;
        var value = elem[1] / 10f;
        return elem[0] switch
        {
            ABSOLUTE => value,
            1 => basis + value,
            2 => basis - value,
            3 => basis * value,
            _ => basis / value,
        };
    }

    public int GetAnchor(int anchor)
    {
        if (anchor_ == -1)
            return anchor;
        if ((anchor_ & HORIZONTAL) != 0)
            anchor &= ~HORIZONTAL;
        if ((anchor_ & VERTICAL) != 0)
            anchor &= ~VERTICAL;
        return anchor | anchor_;
    }
}
