using System.Text;

namespace vanto.nexa.system;

// Requests to the service. All wait for the answer, so they belong on a thread of their own.
partial class VantoBase
{
    public static byte[] Connect(string cgi) => Connect(cgi, null);
    public static byte[] Connect(string cgi, byte[] send) => Connect(cgi, send, false, true)?.FirstOrDefault();
    public static byte[][] Connect(string cgi, bool split) => Connect(cgi, null, split, true);

    /// <param name="cgi">See <see cref="MakeUrl(VantoBase, int, string, string, string, byte[])"/>. Null only delivers what waits.</param>
    /// <param name="split">The answer consists of blocks.</param>
    /// <param name="autoLogin">Logs in first where needed, and delivers afterwards what waits.</param>
    public static byte[][] Connect(string cgi, byte[] send, bool split, bool autoLogin)
    {
        var service = GetInstance();
        if (cgi != null && autoLogin && !offlineMode_ && !service.login_)
            service.ConnectLogin(false, false);
        var answer = cgi == null ? null : service.HttpConnect(service.MakeUrl(cgi, send), send, true, split);
        if (!offlineMode_ && autoLogin)
            service.Connected(cgi, send, split);
        return answer;
    }

    /// <summary>To another host than the game's own.</summary>
    public static byte[] SConnect(string host, string cgi, byte[] send)
    {
        GetInstance();
        host = Http.GetHttpsUrl(AddScheme(Required(host)));
        return cgi == null ? null : Http.Connect(MakeUrl(null, 100, null, host, cgi, send), send, true);
    }

    static string AddScheme(string host) => host.StartsWith("http") ? host : "https://" + host;

    public byte[] HttpConnect(string url, byte[] send, bool check) => HttpConnect(url, send, check, false)[0];

    /// <summary>Sends to an address that <see cref="MakeUrl(string, byte[])"/> made.</summary>
    public byte[][] HttpConnect(string url, byte[] send, bool check, bool split)
    {
        if (RegistConnectBatching(url, send, check, split) is { } known)
            return known;
        return GetOwnConnection() is { } own ? own.Connect(url, send, check, split) : Http.Connect(url, send, check, split);
    }

    /// <summary>What a code brings, as the service names it.</summary>
    public string[] ConnectGift(string pw) =>
        offlineMode_ ? [] : Encoding.UTF8.GetString(Connect("gift.php" + MakeQuery("pw", pw), null) ?? [])
            .Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries);

    static bool IsDevelopment => Config.DEBUG || ActionReplay.Mode != ActionReplay.Modes.None;

    public string GetPaymentHost() => GetPaymentHost(accountType_);
    static string GetPaymentHost(int accountType) => IsDevelopment || accountType != 1 ? Config.PAYMENT_DEV : Config.PAYMENT_PUB;

    /// <summary>The host of what all games of the publisher share. It is an error when there is none.</summary>
    public string GetCommonServer() => Required(COMMON_SERVER ??= IsDevelopment ? Config.COM_DEV : Config.COM_PUB);
}
