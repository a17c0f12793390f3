using System.Text;

namespace vanto.nexa.util;

// Shows texts of a save in another language, while Config.SAVEDATA_LOCALIZE is on. The editor gathers what saves hold in
// a table, translators fill its second column, and reading replaces the texts.
partial class StreamUtil
{
    const string TRANSLATE_TABLE = "translate_table.txt";
    const int TRANSLATE_LENGTH_MAX = 127;

    static OrderedDictionary<string, string> translateTable_;
    static Dictionary<string, string> translateTableRev_;
    static string translatePath_;

    /// <summary>Switched off around data that must stay as it is.</summary>
    public static bool TranslateEnable { get; set; } = true;

    public static string ReadTranslate(string s)
    {
        if (!TranslateEnable)
            return s;
        if (translateTable_ == null)
            LoadTranslateTable();
        return IsTranslatable(s) && translateTable_.TryGetValue(ToTranslateKey(s), out var text)
            ? text.Replace("\\n", "\n").Replace("\\t", "\t")
            : s;
    }

    /// <summary>Adds a text to the table. Its loss is no reason to fail the save that is being written.</summary>
    public static void WriteTranslate(string s)
    {
        if (!Config.NEXA_EDITOR || !TranslateEnable || !IsTranslatable(s))
            return;
        translateTable_ ??= [];
        translateTableRev_ ??= [];
        var key = ToTranslateKey(s);
        if (translateTable_.ContainsKey(key) || translateTableRev_.ContainsKey(key))
            return;
        Log.Info(s.Length + ":" + key, null);
        translateTable_[key] = translateTableRev_[key] = key;
        try
        {
            translatePath_ ??= Machine.DataFolder + "/Resources/Data/" + Config.ROOT_FOLDER + TRANSLATE_TABLE;
            var lines = translateTable_.Select(pair => pair.Key + "\t" + pair.Value);
            AtomicFile.Write(translatePath_, Encoding.UTF8.GetBytes(string.Join('\n', lines)));
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Info("The table of save texts cannot be written.", e);
        }
    }

    static void LoadTranslateTable()
    {
        var table = new OrderedDictionary<string, string>();
        translateTableRev_ = [];
        try
        {
            if (AssetReader.GetData(TRANSLATE_TABLE) is { } data)
                foreach (var line in JString.New(data).Split('\n'))
                    if (line.Split('\t') is [var key, var text, ..])
                    {
                        table[key] = text;
                        translateTableRev_[text] = key;
                    }
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Info("The table of save texts cannot be read.", e);
        }
        translateTable_ = table;
    }

    static bool IsTranslatable(string s) =>
        s is { Length: <= TRANSLATE_LENGTH_MAX } && s.AsSpan().ContainsAnyExceptInRange('0', '9')
        && !s.StartsWith("http://") && !s.StartsWith("https://") && !s.StartsWith("GPA.");

    static string ToTranslateKey(string s) =>
        s.Replace("\r\n", "\n").Replace("\n", "\\n").Replace("\t", "\\t").Replace("\b", "");
}
