namespace vanto.nexa.system.appli;

/// <summary>One of the publisher's games, and where the stores have it.</summary>
public struct GameAppli
{
    public int Pid;
    /// <summary>"ja" or "en"; empty speaks to everybody.</summary>
    public string Language;
    public string Name;
    public string AndPkg;
    public int AndPrice;
    /// <summary>Day of release, -1 for none.</summary>
    public int AndDate;
    public string IOSPkg;
    public string IOSId;
    public int IOSPrice;
    /// <inheritdoc cref="AndDate"/>
    public int IOSDate;

    public readonly bool IsReleaseAndroid() => AndDate != -1;
    public readonly bool IsReleaseIOS() => IOSDate != -1;
}
