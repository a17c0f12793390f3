using System.Globalization;
using System.Text;
using System.Text.RegularExpressions;

namespace vanto.nexa.util;

// A translation may be a formula, so that names with a common stem are translated once: "=#12" is the whole of text 12,
// "=MID(#12,1,-3)&'s'" that text without its last three characters, and an s.
partial class Language
{
    /// <summary>Formulas that feed each other would double their length with each step.</summary>
    const int LongestFormulaResult = 4000;

    [GeneratedRegex(@"^(<po=[^>]+>)?\s*=.*#[0-9]+")]
    private static partial Regex Formula { get; }

    [GeneratedRegex(@"^(<po=[^>]+>)?\s*=\s*#([0-9]+)\s*$")]
    private static partial Regex Reference { get; }

    [GeneratedRegex("#([0-9]+)")]
    private static partial Regex RecordNumber { get; }

    static void ResolveFormulas()
    {
        // By number: a formula cuts what its source says at that moment.
        var waiting = langPackRecords_.Where(record => record != null && Resolve(record) != null).ToList();
        // What is left are references to references.
        foreach (var record in waiting)
            FollowReferences(record);
    }

    static void FollowReferences(LangPackRecord first)
    {
        var chain = new List<LangPackRecord>();
        var seen = new HashSet<LangPackRecord>();
        for (var record = first; record != null; record = Resolve(record))
        {
            chain.Add(record);
            if (seen.Add(record))
                continue;
            Log.Info($"Language pack: text {first.Id} refers to itself in the end.", null);
            foreach (var member in seen)
                member.To = [];
            return;
        }
        for (var i = chain.Count - 1; i >= 0; i--)
            Resolve(chain[i]);
    }

    /// <returns>The text that this one refers to, when it is a formula that must be resolved first. Null: done.</returns>
    static LangPackRecord Resolve(LangPackRecord record)
    {
        for (var i = 0; i < record.To.Count; i++)
        {
            if (!Formula.IsMatch(record.To[i]))
                continue;
            if (Reference.Match(record.To[i]) is not { Success: true } reference)
            {
                record.To[i] = Evaluate(record.To[i]);
                continue;
            }
            var source = FindRecord(reference.Groups[2].ValueSpan);
            if (source?.To.Count > 0 && Formula.IsMatch(source.To[0]))
                return source;
            // Nothing to refer to: the text stays as it is in English.
            record.To = source?.To ?? [];
            return null;
        }
        return null;
    }

    static LangPackRecord FindRecord(ReadOnlySpan<char> number) =>
        int.TryParse(number, CultureInfo.InvariantCulture, out var id) && id < langPackRecords_.Length ? langPackRecords_[id] : null;

    /// <summary>Reads "&amp;'text'" and "MID(text, start, count)" one after the other. Anything else has no meaning.</summary>
    static string Evaluate(string formula)
    {
        var prefix = TakePositionTag(ref formula);
        var result = new StringBuilder(prefix);
        var token = new StringBuilder();
        // The character that ends the token, 0 while none has begun.
        var end = '\0';
        foreach (var c in formula.TrimStart('='))
        {
            if (token.Length == 0 && c is ' ' or '\u3000')
                continue;
            token.Append(c);
            if (end == '\0')
            {
                end = token.Length == 1 && c == '&' ? '\''
                    : token.Length == 3 && token.ToString().Equals("MID", StringComparison.OrdinalIgnoreCase) ? ')'
                    : '\0';
                if (end != '\0')
                    token.Clear();
                continue;
            }
            if (token.Length < 2 || c != end)
                continue;
            var text = token.ToString().Trim().Trim('(', ')', '\'', '"');
            result.Append(end == '\'' ? text : Cut(text));
            if (result.Length > LongestFormulaResult)
                throw new IllegalFileException("A formula of the language pack gives too long a text.");
            token.Clear();
            end = '\0';
        }
        return result.ToString();
    }

    /// <summary>"text,start,count": the start counts from 1, a negative number from the end.</summary>
    static string Cut(string arguments)
    {
        var items = arguments.Split(',', StringSplitOptions.TrimEntries);
        if (items.Length < 2)
            throw new IllegalFileException("A formula of the language pack lacks a number: " + arguments);
        var text = items[0];
        if (RecordNumber.Match(text) is { Success: true } number && FindRecord(number.Groups[1].ValueSpan) is { To.Count: > 0 } source)
            text = source.To[0];

        var start = Number(items[1]);
        start = items[1].StartsWith('-') ? text.Length + start : start - 1;
        var count = items.Length < 3 ? text.Length - start
            : items[2].StartsWith('-') ? Number(items[2]) + text.Length - start
            : Number(items[2]);
        if (start < 0 || count < 0 || (long)start + count > text.Length)
            throw new IllegalFileException("A formula of the language pack cuts outside its text: " + arguments);
        return text.Substring(start, count);

        static int Number(string item) => int.Parse(item, CultureInfo.InvariantCulture);
    }
}
