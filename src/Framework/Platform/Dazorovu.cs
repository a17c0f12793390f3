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

    /// <summary>The button that is about to be pressed by itself blinks.</summary>
    public static bool AutoCancelJoystick { get; set; } = true;

    public static void DrawButtons(Graphics g, int x, int y, int buttonFrame, int layer, bool autoKeyReverse) =>
        DrawButtons(g, x, y, buttonFrame, layer, autoKeyReverse, false);

    /// <param name="force">Also while no controller is in use.</param>
    public static void DrawButtons(Graphics g, int x, int y, int buttonFrame, int layer, bool autoKeyReverse, bool force) { }
    /// <summary>The bobbing badge on what is new.</summary>
    public static void DrawNewText(Graphics g, float x, float y, int frame, float scale) { }
    public static void DrawTouchEffect(Graphics g, float x, float y, int frame, int maxFrame) { }
}
