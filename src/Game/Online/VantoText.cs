namespace system.service;

/// <summary>Texts of the online screens. They have a table of their own behind the game's, for what only a service needs.</summary>
public static class VantoText
{
    /// <summary>Japanese, translation.</summary>
    static readonly string[][] TRANSLATE_TABLE = [];

    static bool convertTranslateTable_;

    public static string LT(string text)
    {
        var translated = Language.TranslateText(text, true);
        if (translated != text || Language.Japanese())
            return translated;
        ConvertLineBreaks();
        var key = text.Replace("\n", "<br>");
        return Array.Find(TRANSLATE_TABLE, row => row.Length >= 2 && row[0] == key)?[1] ?? text;
    }

    public static string LT(string text, string arg) => StringUtil.Replace(LT(text), arg);
    public static string LT(string text, int arg) => LT(text, JInteger.ToString(arg));

    static void ConvertLineBreaks()
    {
        if (convertTranslateTable_)
            return;
        foreach (var row in TRANSLATE_TABLE)
        {
            for (var i = 0; i < row.Length; i++)
                row[i] = row[i].Replace("\n", "<br>");
        }
        convertTranslateTable_ = true;
    }
}
