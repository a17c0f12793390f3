namespace vanto.nexa.ui;

/// <summary>A picture that is decoded when it is first drawn.</summary>
public partial class Image
{
    public int GetWidth() => 240;
    public int GetHeight() => 240;
    public static void UnuseExpirationImages() { }
}
