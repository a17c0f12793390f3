namespace vanto.nexa.ui;

/// <summary>Lays out texts with tags and line breaks.</summary>
public partial class TextLayout
{
    /// <summary>Pictures in texts are drawn. Off while outlines are.</summary>
    public static bool pictographVisible_ = true;
}
