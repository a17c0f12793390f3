namespace vanto.nexa.ui;

/// <summary>
/// What a desktop with game controllers would need beyond the canvas. No controller is attached here, so the title and
/// the settings show no button for its set-up: it would lead nowhere.
/// </summary>
public static class SteamInputManager
{
    /// <summary>How a screen registers the touch area of such a button.</summary>
    public delegate TouchComponent AddTouchDelegate(Graphics g, int id, int x, int y, int w, int h, int value, TouchOption opt);

    public static void Update() { }
    public static void ShowBindingPanel() { }
    public static bool HasController() => false;
    public static bool IsSteamDeck() => false;
    public static void Vibrator(long ms) { }
    public static void StartVibration() { }
    public static void StopVibration() { }

    public static void DrawButton(Graphics g, int x, int y, int id, AddTouchDelegate method) { }
    public static void DrawKeyboardButton(Graphics g, int x, int y, int id, AddTouchDelegate method) { }
}
