/*
 * Options for starting a game, one bit each, so that a single value can carry several of them
 * together.
 */
namespace vanto.nexa.ui;

[Flags]
public enum BootFlags
{
    Default = 1,
    AdMob = 4,
    OpenAppliPurchasing = 8,
    OpenPointPurchasing = 16,
    /// <summary>Goes back to the first game.</summary>
    BackToRoot = 32,
    OpenMonthlyPurchasing = 64,
}

public static class BootFlagsExtension
{
    public static bool HasFlag(this BootFlags source, BootFlags flag) => (source & flag) == flag;
}
