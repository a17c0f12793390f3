namespace vanto.nexa.system;

/// <summary>The player's account at the online service.</summary>
public static partial class VantoAccount
{
    public static bool IsOpendLoginPage { get; set; }
    public static void Resume() { }
}
