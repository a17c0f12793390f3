namespace vanto.nexa.ui;

/// <summary>How a label looks.</summary>
public partial class GUIStyle
{
    public Rgba textColor;

    /// <summary>The text stands in the middle of its line, not at the top.</summary>
    public bool isCentred;

    public void Copy(GUIStyle style)
    {
        textColor = style.textColor;
        isCentred = style.isCentred;
    }
}
