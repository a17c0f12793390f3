namespace R.Library;

/// <summary>The framework's own pictures.</summary>
public static partial class Dazorovu
{
    /// <summary>Null until the pack is loaded, and where it is missing.</summary>
    public static ResourceManager resource { get; set; }

    public static Image[] img => resource?.img;
    public static Seb SteamBg => resource.seb[22];
    public static Seb ScreenCursor => resource.seb[10];
    public static Seb Splash => resource.seb[24];

    public static void DrawButtons(Graphics g, int x, int y, int buttonFrame, int layer, bool autoKeyReverse) { }
    public static void DrawTouchEffect(Graphics g, float x, float y, int frame, int maxFrame) { }
}
