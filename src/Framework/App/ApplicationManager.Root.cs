namespace vanto.nexa.ui;

public static partial class ApplicationManager
{
    /// <summary>No game runs inside this one.</summary>
    public static bool IsRootApplication => true;
}
