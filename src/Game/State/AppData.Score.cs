/*
 * Builds the addresses of the score service and fetches its answers. An address comes either from
 * the CGI table under URL_CGI or from a Config address that MakeScoreUrl extends with fields.
 * Requests, those for data files included, go through Ask, which hands on the first element of the
 * reply.
 */
using vanto.nexa.system;

namespace main;

// Addresses of the score service, for a publisher who runs one.
partial class AppData
{
    /// <summary>Base address of the service, and of its scripts. Empty: none.</summary>
    public static string URL = "";
    public static string URL_CGI = "";

    /// <summary>The publisher's page of this game.</summary>
    public static string SITE_URL => Config.URL_SITE;

    public static readonly string CGI_COMMON_QUERY = Config.APPLI_TYPE != 0 ? "app=1&key=0000" : "uid=" + Config.UID;

    /// <summary>
    /// Static fields are set from top to bottom, so this stands below CGI_COMMON_QUERY and above
    /// CGI; moved, it would silently put no text where a part belongs.
    /// </summary>
    static readonly string script_ = $"{CGI_COMMON_QUERY}&pid={PID}&ver={APPLI_VERSION}";
    public static readonly string[] CGI = ["", "ranking.php?" + script_, "regist_score.php?" + script_, "get_score.php?" + script_];

    public static string GetCgiUrl(int cgiId) => URL_CGI + CGI[cgiId];
    /// <summary>
    /// A null param drops the query name as well; an empty one keeps it.
    /// </summary>
    public static string MakeQuery(string query, string param) => param == null ? "" : query + param;

    public static string CgiGetScoreURL(string m) => MakeScoreUrl(Config.URL_GET_SCORE, ("m", m));
    public static string CgiRegistScoreURL(string m, string s, string r) => MakeScoreUrl(Config.URL_REGIST_SCORE, ("m", m), ("s", s), ("r", r));
    public static string CgiRankingURL(string m, string r, string p) => MakeScoreUrl(Config.URL_RANKING, ("m", m), ("r", r), ("p", p));

    public static byte[] CgiGetScore(string m) => Ask(CgiGetScoreURL(m));
    public static byte[] CgiRegistScore(string m, string s, string r) => Ask(CgiRegistScoreURL(m, s, r));
    public static byte[] CgiRanking(string m, string r, string p) => Ask(CgiRankingURL(m, r, p));

    /// <param name="dir">Null: not in a folder of its own.</param>
    public static byte[] PhpDlFile(string dir, string file) => Ask($"{Config.URL_DATA}{(dir == null ? "" : dir + "/")}{file}.dat");

    static byte[] Ask(string url) => Http.Connect(url, null, false, false)[0];

    /// <summary>
    /// Fields are joined with &amp;, so the address must bring its own ?. Null or empty values take
    /// their key with them: m=3, r=null, p=2 ends in &amp;m=3&amp;p=2.
    /// </summary>
    static string MakeScoreUrl(string address, params (string Key, string Value)[] fields) => address + "&ver=" + APPLI_VERSION
        + string.Concat(fields.Where(field => !string.IsNullOrEmpty(field.Value)).Select(field => $"&{field.Key}={field.Value}"));
}
