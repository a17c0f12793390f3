using System.Text;
using System.Text.RegularExpressions;

namespace vanto.nexa.system;

// Addresses of requests. The service reads the fields of a script from one scrambled field with a checksum.
partial class VantoBase
{
    public const string PAYMENT_CGI = "virtual_currency.php";
    public const string PAY_ASYNC_TAG = "startUpSync";
    public const string PAY_ASYNC_TAG_S = "sus";

    /// <summary>Log levels of a script where none is set: one digit each for what is sent, received and asked.</summary>
    const int UsualLogLevel = 222;

    /// <summary>One field of a query, "" for an empty value.</summary>
    public static string MakeQuery(string query, string param)
    {
        if (string.IsNullOrEmpty(param))
            return "";
        // The text entry panel ends its texts with this mark.
        param = URLEncoder.Encode(param.Replace("\b", ""));
        return (query.StartsWith('&') ? "" : "&") + query + (query.EndsWith('=') ? "" : "=") + param;
    }

    public static string MakeQuery(string query, int param) => MakeQuery(query, param.ToString());

    public string MakeUrl(string cgi) => MakeUrl(cgi, null);
    public string MakeUrl(string cgi, byte[] send) => MakeUrl(this, appliVersion_, userId_, host_, cgi, send);

    /// <param name="vw">May be null.</param>
    /// <param name="cgi">
    /// Name of a script, followed by the fields that <see cref="MakeQuery(string, string)"/> made. With a complete address
    /// the request goes there instead of to the host.
    /// </param>
    /// <param name="send">What will be posted, null for nothing: its checksum becomes part of the address.</param>
    public static string MakeUrl(VantoBase vw, int appliVersion, string userId, string host, string cgi, byte[] send)
    {
        string ownBase = null;
        if (cgi.StartsWith("http://") || cgi.StartsWith("https://"))
        {
            var end = cgi.LastIndexOf('/') + 1;
            (ownBase, cgi) = (cgi[..end], cgi[end..]);
        }
        var logLevel = vw != null && vw.cgiLogLevel_.TryGetValue(GetLogKey(cgi), out var level) ? level : UsualLogLevel;

        var script = AddStandardFields(cgi, appliVersion, userId);
        var url = ownBase != null ? ownBase + script : GetAddress(vw, host, script);

        var fields = new StringBuilder();
        if (url.IndexOf('?') is >= 0 and var begin)
        {
            fields.Append(Scramble(url[(begin + 1)..]));
            url = url[..begin];
        }
        if (send != null)
            fields.Append("&_3=").Append(MD5.GetValue(send));
        fields.Append("&hl=").Append(Language.Japanese() ? "ja" : "en");
        fields.Append("&log=").Append(logLevel);
        fields.Append("&pkg=").Append(VantoPlugin.GetPackageName());
        if (script.Contains(PAY_ASYNC_TAG))
            fields.Append('&').Append(PAY_ASYNC_TAG_S).Append("=1");
        return url + "?" + fields.ToString(1, fields.Length - 1);
    }

    /// <summary>The script's name without folder and ending.</summary>
    static string GetLogKey(string cgi)
    {
        var end = cgi.IndexOf(".php");
        if (end < 0)
            end = cgi.IndexOf(".cgi");
        return end < 0 ? cgi : cgi[(cgi.LastIndexOf('/', end) + 1)..end];
    }

    static string AddStandardFields(string cgi, int appliVersion, string userId)
    {
        var begin = cgi.IndexOf('?');
        if (begin < 0)
            begin = cgi.IndexOf('&');
        var query = begin < 0 || begin + 1 == cgi.Length ? "" : "&" + cgi[(begin + 1)..];
        Add("&pid=", Config.PID.ToString());
        Add("&ver=", appliVersion.ToString());
        Add("&userid=", userId);
        Add("&pkg=", VantoPlugin.GetPackageName());
        query = query.Replace("&&", "&");
        var name = begin < 0 ? cgi : cgi[..begin];
        return query == "" ? name : name + "?" + query[1..];

        void Add(string field, string value)
        {
            if (!query.Contains(field))
                query += MakeQuery(field, value);
        }
    }

    static string GetAddress(VantoBase vw, string host, string script)
    {
        if (script.Contains(PAYMENT_CGI))
            return Required(vw?.GetPaymentHost() ?? GetPaymentHost(-1)) + "vc/cgi/" + script;
        var url = Required(host);
        if (!OwnPath().IsMatch(script))
        {
            if (Config.APPLI_TYPE is Config.APPLITYPE_ANDROID or Config.APPLITYPE_IPHONE)
                url += "android";
            url += $"/gm{Config.PID}/cgi/";
        }
        url += script;
        return vw == null ? url : vw.Proc_changeUrl(url, script);
    }

    [GeneratedRegex("/gm[0-9]+/cgi/")]
    private static partial Regex OwnPath();

    /// <summary>The address, which must be set.</summary>
    protected static string Required(string host) =>
        !string.IsNullOrEmpty(host) ? host : throw new InvalidOperationException("No address is set for this service.");

    static string Scramble(string query)
    {
        var bytes = Encoding.UTF8.GetBytes(query);
        ScrambleQuery(bytes);
        var text = Base64.Encode(bytes);
        return "&_1=" + URLEncoder.Encode(text) + "&_2=" + MD5.GetValue(Encoding.UTF8.GetBytes(text));
    }

    /// <summary>In place. Twice gives the bytes back.</summary>
    protected static void ScrambleQuery(byte[] query) => Encrypter.Encode(query, Config.GetKey(Config.QUERY_KEY, 3));

    /// <summary>How much the service writes down of a script's requests; -1 for the usual.</summary>
    public void SetLogLevel(string cgi, int send, int recv, int query) =>
        cgiLogLevel_[cgi] = (send == -1 ? 200 : send * 100) + (recv == -1 ? 20 : recv * 10) + (query == -1 ? 3 : query);
}
