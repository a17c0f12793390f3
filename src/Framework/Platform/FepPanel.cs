namespace vanto.nexa.panel;

/// <summary>One line of text that the player types.</summary>
public abstract partial class FepPanel
{
    protected static FepPanel current_;

    /// <summary>The panel that is open, or null.</summary>
    public static FepPanel Current => current_;

    /// <returns>True: the player has just finished.</returns>
    public bool Update() => false;
}
