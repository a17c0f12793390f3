using System.Text.RegularExpressions;

namespace vanto.nexa.util;

// The way of a text through the tables: text table, built-in texts, soft-key labels, built-in texts of further languages,
// wording for controllers. The first table that knows the text decides.
partial class Language
{
    /// <summary>Stands in front of a text that is shown as it is: names that players gave.</summary>
    const char DoNotTranslate = '\b';

    static bool translateEnable_ = true;

    /// <summary>Off: everything is shown as it is written.</summary>
    public static bool TranslateEnable
    {
        get => translateEnable_;
        set
        {
            if (value == translateEnable_)
                return;
            translateEnable_ = value;
            TextLayout.ClearCache();
        }
    }

    /// <summary>The drawing context translates what it draws. Off while a layout draws texts that are translated already.</summary>
    public static bool InternalTranslateEnable { get; set; } = true;

    [GeneratedRegex("<co=[0-9A-Z]+>")]
    private static partial Regex ColorTag { get; }

    [GeneratedRegex("</[a-z]+>$")]
    private static partial Regex LastClosingTag { get; }

    /// <summary>The text in the current language; the text itself where it has no translation.</summary>
    /// <param name="tabCheck">A text that is not known as a whole is translated piece by piece between its tabs.</param>
    public static string TranslateText(string text, bool tabCheck)
    {
        if (string.IsNullOrEmpty(text))
            return text;
        if (GetTranslateCache(text, null) is { } known)
            return known;
        var result = CallTranslateText(text, tabCheck);
        var isOpen = result == text || langPackRecords_ != null && !langPackDefines_.ContainsKey(text);
        if (isOpen && TranslateBuiltInMultiLangText(text, out var to))
            TranslateConsoleText(to, out result);
        SetTranslateCache(text, null, result);
        return result;
    }

    public static string LT(string text) => TranslateText(text, true);

    /// <summary>The translated text with the tab-separated items of <paramref name="arg"/> in it.</summary>
    public static string LT(string text, string arg)
    {
        if (text == null || string.IsNullOrEmpty(arg))
            return LT(text);
        if (GetTranslateCache(text, arg) is { } known)
            return known;
        var result = StringUtil.Replace(LT(text), arg);
        SetTranslateCache(text, arg, result);
        return result;
    }

    public static string LT(string text, long arg) => LT(text, JLong.ToString(arg));
    public static string LT(string text, Exception e) => LT(text, e.ToString());

    /// <summary><see cref="TranslateText"/> without its memory.</summary>
    public static string CallTranslateText(string text, bool tabCheck)
    {
        // This framework's games save in a moment; the warning would only frighten.
        if (text == "電源キーを押さないでください。")
            return "";
        text = WithYen(text);
        if (text.Contains(DoNotTranslate))
        {
            if (!forceTranslateEnable_)
                return text.Replace("\b", "");
            text = text.Trim(DoNotTranslate);
        }
        if (!TranslateEnable)
        {
            TranslateConsoleText(text, out text);
            return text;
        }
        if (text.Contains('<'))
            text = ColorTag.Replace(text, tag => tag.Value.ToLowerInvariant());

        var hasTabs = text.Contains('\t');
        var key = hasTabs ? text.Replace("\t", "¥t") : text;
        if (Translate(key, out var result) || Translate(WithBreakTags(key), out result))
            return hasTabs ? result.Replace("¥t", "\t") : result;
        return hasTabs && tabCheck ? string.Join('\t', text.Split('\t').Select(_translateText)) : text;
    }

    static bool Translate(string key, out string result)
    {
        result = _translateText(key);
        return result != key;
    }

    /// <summary>The Japanese font shows a yen sign for a backslash, so tables and lookups agree on it.</summary>
    static string WithYen(string text) => text.Replace('\\', '¥');

    static string WithBreakTags(string text) => text.Replace("\r\n", "<br>").Replace("\n", "<br>");

    /// <summary>Looks a text up, if need be without the closing tags at its end, which come back behind the result.</summary>
    public static string _translateText(string text)
    {
        var rest = text;
        while (true)
        {
            var result = _translateText2(rest);
            if (result != rest)
                return result + text[rest.Length..];
            if (!rest.EndsWith('>') || LastClosingTag.Match(rest) is not { Success: true } tag)
                return text;
            rest = rest[..tag.Index];
        }
    }

    /// <summary>One pass through all tables.</summary>
    public static string _translateText2(string text)
    {
        // Where a text stands is no part of what it says.
        var prefix = TakePositionTag(ref text);
        if (FindText(textTable_, text) is { } row)
        {
            var cell = row[1];
            TakePositionTag(ref cell);
            return prefix + ForController(cell);
        }
        if (!Japanese() && FindText(GetBuiltInTextTable(), text) is { } builtIn)
            return prefix + ForController(builtIn[GetColumn(builtIn)]);
        return prefix + ForceTranslation(ForController(TranslateSoftLabel(text)));
    }

    static string ForController(string text)
    {
        TranslateConsoleText(text, out text);
        return text;
    }

    /// <summary>Cuts a position tag off the beginning of the text and returns it.</summary>
    static string TakePositionTag(ref string text)
    {
        if (!text.StartsWith("<po=", StringComparison.Ordinal) || text.IndexOf('>') is not (>= 0 and var end))
            return "";
        var tag = text[..(end + 1)];
        text = text[(end + 1)..];
        return tag;
    }

    /// <summary>Of a built-in row: Japanese, English, and the loaded pack's wording where it has one.</summary>
    static int GetColumn(string[] row) => langPackRecords_ != null && row.Length > 2 ? 2 : Get() < row.Length ? Get() : ENGLISH;

    public static string TranslateSoftLabel(string softlabel)
    {
        if (string.IsNullOrEmpty(softlabel) || !TranslateEnable)
            return softlabel;
        if (FindLabel(softlabelTable_, softlabel) is { } row)
            return row[1];
        if (Japanese())
            return softlabel;
        if (langPackRecords_ != null && TranslateBuiltInMultiLangText(softlabel, out var to))
            return ForController(to);
        return FindLabel(builtInSoftLabels_ ?? BUILTIN_SOFTLABEL_TABLE, softlabel) is { } builtIn ? builtIn[GetColumn(builtIn)] : softlabel;
    }

    static string[] FindLabel(string[][] table, string label)
    {
        foreach (var row in table ?? [])
            if (row[0] == label)
                return row;
        return null;
    }

    /// <summary>Looks into the texts that the framework has in more languages than two.</summary>
    public static bool TranslateBuiltInMultiLangText(string text, out string to)
    {
        if (builtInMultiLangCode_ != null && builtInMultiLangCode_ != GetLanguageCode())
            MakeBuiltInMultiLangTable();
        if (builtInMultiLangTable_.TryGetValue(text, out to) || builtInMultiLangTable_.TryGetValue(WithBreakTags(text), out to))
            return true;
        to = text;
        return false;
    }

    [GeneratedRegex("(<po=[a-z]+>|</po>)")]
    private static partial Regex PositionTags { get; }

    /// <summary>"Press" in place of "tap", while the player uses a controller.</summary>
    public static bool TranslateConsoleText(string text, out string to)
    {
        to = text;
        if (consoleTextTable_.Count == 0 || !Joystick.IsShown())
            return false;
        var rest = text;
        var prefix = TakePositionTag(ref rest);
        var key = prefix == "" ? text : PositionTags.Replace(text, "");
        if (!Find(key, out var wording) && !Find(WithBreakTags(key), out wording))
            return false;
        to = prefix + wording;
        return true;

        static bool Find(string key, out string wording) =>
            consoleTextTable_.TryGetValue(key, out wording) || consoleTextTable_.TryGetValue(key.TrimEnd('\r'), out wording);
    }
}
