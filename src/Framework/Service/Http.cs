namespace vanto.nexa.system;

public static partial class Http
{
    public static string GetHttpsUrl(string url) => url;

    /// <summary>What went wrong with this thread's last request.</summary>
    public static string GetErrorText() => "";
}
