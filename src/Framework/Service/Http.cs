namespace vanto.nexa.system;

public static partial class Http
{
    public static string GetHttpsUrl(string url) => url;
}
