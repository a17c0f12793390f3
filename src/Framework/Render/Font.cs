namespace vanto.nexa.ui;

/// <summary>The text font of a drawing context and of everybody who measures text.</summary>
public partial class Font
{
    public int StringWidth(string text) => 0;
}
