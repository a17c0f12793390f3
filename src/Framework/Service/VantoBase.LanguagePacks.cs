namespace vanto.nexa.system;

// Languages that players translate: the publisher's common server collects their packs.
partial class VantoBase
{
    /// <returns>The server wants to have this pack.</returns>
    public bool ConnectLangPackCheck(string file, int ver, int hash) =>
        int.Parse(ToText(Connect(GetLangPackCgi("check", file, ver, hash)))) == 1;

    public void ConnectLangPackSet(string file, int ver, int hash, string data) =>
        Connect(GetLangPackCgi("set", file, ver, hash), System.Text.Encoding.UTF8.GetBytes(data));

    string GetLangPackCgi(string mode, string file, int ver, int hash) =>
        LangPackCgi + MakeQuery("mode", mode) + MakeQuery("file", file) + MakeQuery("ver", ver) + MakeQuery("hash", hash);

    string LangPackCgi => GetCommonServer() + "com/cgi/langpack.php";

    /// <summary>Shows a pack in the browser.</summary>
    /// <param name="copyFile">Another one to compare it with, or null.</param>
    public void ConnectLangPackWeb(string file, string copyFile) =>
        Canvas.OpenBrowser(LangPackCgi + "?file=" + Clean(file) + (copyFile == null ? "" : "&file2=" + Clean(copyFile)));

    static string Clean(string file) => URLEncoder.Encode(file.Replace(" ", "").Replace("\u3000", ""));

    /// <summary>The packs that there are for the player's language.</summary>
    public byte[][] ConnectLangPackLib() =>
        Connect(LangPackCgi + MakeQuery("mode", "lib") + MakeQuery("lang", JLocale.GetDefault().ToString()), true);

    public byte[][] ConnectLangPackLib(string fromLang, string toLang) =>
        Connect(LangPackCgi + MakeQuery("mode", "lib") + MakeQuery("from", fromLang) + MakeQuery("lang", toLang), true);
}
