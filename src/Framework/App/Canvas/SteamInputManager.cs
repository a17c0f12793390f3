namespace vanto.nexa.ui;

/// <summary>What the desktop needs around game controllers.</summary>
public static partial class SteamInputManager
{
    public static bool HasController() => false;
}
