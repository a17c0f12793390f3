using System.Globalization;
using System.Text.RegularExpressions;

namespace vanto.nexa.util;

// The tables of (Japanese, translation) that come with the content: "text.txt" for all texts, "softkey.txt" for the short
// labels of the soft keys. They count in every language, so English ones lie where only English looks.
partial class Language
{
    const string TEXT_PACK = "xls.dat", SOFTKEY_FILE = "softkey.txt", TEXT_FILE = "text.txt";

    /// <summary>By length of the Japanese text, so that a lookup compares few rows. Null where there are none.</summary>
    static string[][][] textTable_;
    static string[][] softlabelTable_;

    /// <summary>Loads the tables in place of <see cref="LoadTranslateTable"/>.</summary>
    static ThreadStart translateTableMethod_;

    public static void RegistTranslateTable(ThreadStart method) => translateTableMethod_ = method;

    public static void LoadTranslateTable()
    {
        if (translateTableMethod_ != null)
        {
            translateTableMethod_();
            return;
        }
        try
        {
            if (Storage.Read(Storage.MEDIA_RESOURCE, false, TEXT_PACK) is not { } data)
                return;
            using var pack = new JarInflater(data);
            if (StringUtil.LoadStringArray(pack, SOFTKEY_FILE) is { } labels)
                SetSoftLabelTable(CutRows(labels));
            if (StringUtil.LoadStringArray(pack, TEXT_FILE) is { } texts)
                SetTextTable(CutTextRows(texts));
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info(TEXT_PACK, e);
        }
    }

    static string[][] CutRows(string[] lines) => Array.ConvertAll(lines, line => StringUtil.Split(line, "\t", false, false, false));

    /// <summary>Texts may have line feeds, written as a backslash and an n.</summary>
    static string[][] CutTextRows(string[] lines) => CutRows(Array.ConvertAll(lines, line => line.Replace(@"\n", "\n")));

    /// <summary>A row without translation, like the one behind a last line feed, is no reason to lose all others.</summary>
    static string[][] TakeFullRows(string[][] rows) => Array.FindAll(rows, row => row.Length >= 2);

    public static void SetSoftLabelTable(string[][] softlabelTable)
    {
        if (softlabelTable != null)
        {
            softlabelTable = TakeFullRows(softlabelTable);
            foreach (var row in softlabelTable)
                (row[0], row[1]) = (WithYen(row[0]), WithYen(row[1]));
        }
        softlabelTable_ = softlabelTable;
    }

    public static void SetTextTable(string[][] textTable) => textTable_ = textTable == null ? null : MakeTextTable(TakeFullRows(textTable));

    public static void ClearTextTable() => textTable_ = null;
    public static void ClearSoftLabelTable() => softlabelTable_ = null;

    /// <summary>The first of equal rows counts.</summary>
    static string[] FindText(string[][][] table, string text)
    {
        if (table == null || text.Length >= table.Length)
            return null;
        return FindLabel(table[text.Length], text);
    }

    /// <summary>Sorts rows by length of their Japanese text, and adds other ways to write it. The rows are changed.</summary>
    public static string[][][] MakeTextTable(string[][] textTable)
    {
        var rows = new List<string[]>(textTable.Length);
        foreach (var row in textTable)
        {
            row[0] = WithHexColors(row[0]);
            TakePositionTag(ref row[0]);
            for (var i = 1; i < row.Length; i++)
                if (TakePositionTag(ref row[i]) != "")
                    row[i] = AdjustMacroScope(row[i]);
            rows.Add(row);

            var closed = WithDecimalColors(AdjustMacroScope(row[0]));
            if (closed != row[0])
                rows.Add([closed, .. row.AsSpan(1)]);
            // Two signs for the same dash, and keyboards differ.
            var waved = closed.Replace('～', '〜');
            if (waved != closed)
                rows.Add([waved, .. row.AsSpan(1)]);
        }
        return SortByLength(rows);
    }

    static string[][][] SortByLength(List<string[]> rows)
    {
        var lists = new List<string[]>[rows.Count == 0 ? 0 : rows.Max(row => row[0].Length) + 1];
        foreach (var row in rows)
        {
            (lists[row[0].Length] ??= []).Add(row);
            if (!Japanese())
                (row[0], row[1]) = (WithYen(row[0]), WithYen(row[1]));
        }
        return Array.ConvertAll(lists, list => list?.ToArray());
    }

    [GeneratedRegex("<co=([0-9A-F]+)>")]
    private static partial Regex UpperHexColor { get; }

    [GeneratedRegex(@"<co=([0-9\s]+),([0-9\s]+),([0-9\s]+)>")]
    private static partial Regex DecimalColor { get; }

    [GeneratedRegex("<co=([0-9a-f]+)>")]
    private static partial Regex HexColor { get; }

    /// <summary>Every colour as six small hex digits. What is no colour stays.</summary>
    static string WithHexColors(string text)
    {
        text = UpperHexColor.Replace(text, tag => tag.Value.ToLowerInvariant());
        return DecimalColor.Replace(text, tag =>
        {
            var hex = "";
            for (var i = 1; i <= 3; i++)
            {
                if (!byte.TryParse(tag.Groups[i].ValueSpan.Trim(), CultureInfo.InvariantCulture, out var channel))
                    return tag.Value;
                hex += channel.ToString("x2", CultureInfo.InvariantCulture);
            }
            return $"<co={hex}>";
        });
    }

    static string WithDecimalColors(string text) => HexColor.Replace(text, tag =>
    {
        var hex = tag.Groups[1].Value;
        return hex.Length < 6 ? tag.Value : $"<co={Channel(0)},{Channel(2)},{Channel(4)}>";

        int Channel(int start) => Convert.ToInt32(hex.Substring(start, 2), 16);
    });

    /// <summary>Closes colours, sizes and styles that the text leaves open.</summary>
    public static string AdjustMacroScope(string src)
    {
        var open = new List<string>();
        for (var i = src.IndexOf('<'); i >= 0; i = src.IndexOf('<', i + 1))
        {
            var tag = src.AsSpan(i);
            if (tag.StartsWith("<co=") || tag.StartsWith("<si=") || tag.StartsWith("<st="))
                open.Add($"</{tag[1..3]}>");
            else if (tag.StartsWith("</co>") || tag.StartsWith("</si>") || tag.StartsWith("</st>"))
            {
                var last = open.LastIndexOf(tag[..5].ToString());
                if (last >= 0)
                    open.RemoveAt(last);
            }
        }
        return src + string.Concat(open);
    }
}
