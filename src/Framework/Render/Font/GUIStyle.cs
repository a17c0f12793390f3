namespace vanto.nexa.ui;

/// <summary>How a label looks.</summary>
public partial class GUIStyle
{
    /// <summary>Null: the one that is always there.</summary>
    public Typeface font;

    /// <summary>Height of a line in pixels.</summary>
    public int fontSize;
    public LetterStyle fontStyle;
    public Rgba textColor;

    /// <summary>The text stands in the middle of its line, not at the top.</summary>
    public bool isCentred;

    public void Copy(GUIStyle style)
    {
        font = style.font;
        fontSize = style.fontSize;
        fontStyle = style.fontStyle;
        textColor = style.textColor;
        isCentred = style.isCentred;
    }

    internal Typeface Face => font ?? Typeface.BuiltIn;

    /// <summary>Pixels of a dot of the letters.</summary>
    internal int DotSize => Face?.GetDotSize(fontSize) ?? 1;

    /// <summary>Width of the text in pixels.</summary>
    public float CalcWidth(string text) => Face?.Measure(text, fontSize) ?? 0;
}
