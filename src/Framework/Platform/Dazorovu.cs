namespace R.Library;

/// <summary>The framework's own pictures.</summary>
public static partial class Dazorovu
{
    /// <summary>Null until the pack is loaded, and where it is missing.</summary>
    public static ResourceManager resource { get; set; }

    public static Image[] img => resource?.img;
    public static Seb Balloon => resource?.seb[3];
    public static Seb SteamBg => resource.seb[22];
    public static Seb ScreenCursor => resource.seb[10];
    public static Seb Splash => resource.seb[24];

    public static void DrawButtons(Graphics g, int x, int y, int buttonFrame, int layer, bool autoKeyReverse) { }
    /// <summary>The bobbing badge on what is new.</summary>
    public static void DrawNewText(Graphics g, float x, float y, int frame, float scale) { }
    public static void DrawTouchEffect(Graphics g, float x, float y, int frame, int maxFrame) { }
}
