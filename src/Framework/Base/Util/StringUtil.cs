using System.Text;
using System.Text.RegularExpressions;

namespace vanto.nexa.util;

/// <summary>Texts: filling, cutting, joining, padding.</summary>
public static partial class StringUtil
{
    /// <summary>Shortens a doubled honorific that comes about when a name with "さん" is filled into a text with "さん".</summary>
    public static bool SanSanRemove { get; set; }

    [GeneratedRegex("(さん(</co>)?)さん")]
    private static partial Regex SanSan { get; }

    /// <summary>Fills "&lt;0&gt;", "&lt;1&gt;" and so on with the items of <paramref name="args"/>, which are separated by tabs and translated first.</summary>
    public static string Replace(string value, string args)
    {
        if (value == null || string.IsNullOrEmpty(args))
            return value;
        var items = Split(args, "\t", false, false, false);
        for (var i = 0; i < items.Length; i++)
        {
            var item = Language.TranslateText(items[i], false);
            var filled = Replace(value, $"<{i}>", item);
            if (SanSanRemove && !SanSan.IsMatch(value) && !SanSan.IsMatch(item))
                filled = SanSan.Replace(filled, "$1");
            value = filled;
        }
        return value;
    }

    /// <summary>Unchanged when any of the three is missing.</summary>
    public static string Replace(string value, string oldStr, string newStr) =>
        value == null || oldStr == null || newStr == null ? value : value.Replace(oldStr, newStr, StringComparison.Ordinal);

    public static string[] Split(string value, string sep) => Split(value, sep, true, false, false);
    public static string[] Split(string value, string sep, bool zeroSkip) => Split(value, sep, true, zeroSkip, false);

    /// <param name="trim">Drops blanks and control characters around each item.</param>
    /// <param name="excludeZeroLength">Drops empty items.</param>
    /// <param name="escape">A backslash before a separator makes it part of the item; see <see cref="Escape"/>.</param>
    public static string[] Split(string text, string sep, bool trim, bool excludeZeroLength, bool escape)
    {
        if (string.IsNullOrEmpty(text))
            return [];
        if (sep == "\n" && NexaUtil.CheckNexaVersion("6000.0.0"))
            text = text.Replace("\r\n", "\n");

        var items = new List<string>();
        var carried = "";
        var start = 0;
        while (start >= 0)
        {
            var hit = text.IndexOf(sep, start, StringComparison.Ordinal);
            var end = hit < 0 ? text.Length : hit;
            if (escape && hit >= 0 && IsEscaped(text, start, hit))
            {
                carried += text[start..(hit - 1)] + sep;
                start = hit + sep.Length;
                continue;
            }
            var item = carried + text[start..end];
            carried = "";
            start = hit < 0 ? -1 : hit + sep.Length;

            if (escape)
                item = Escape(item);
            if (trim)
                item = Trim(item);
            if (item.Length > 0 || !excludeZeroLength)
                items.Add(item);
        }
        return [.. items];
    }

    /// <summary>An odd number of backslashes stands before the position.</summary>
    static bool IsEscaped(string text, int start, int position)
    {
        var first = position;
        while (first > start && text[first - 1] == '\\')
            first--;
        return (position - first) % 2 == 1;
    }

    static string Trim(string text)
    {
        var (start, end) = (0, text.Length);
        while (start < end && text[start] <= ' ')
            start++;
        while (end > start && text[end - 1] <= ' ')
            end--;
        return text[start..end];
    }

    public static int[] SplitIntegers(string src, string sep) => Array.ConvertAll(Split(src, sep, true, true, false), JInteger.ParseInt);

    /// <summary>Resolves \t, \n and \\. Any other character behind a backslash is dropped with it.</summary>
    public static string Escape(string text)
    {
        if (!text.Contains('\\'))
            return text;
        var result = new StringBuilder(text.Length);
        for (var i = 0; i < text.Length; i++)
        {
            if (text[i] != '\\')
                result.Append(text[i]);
            else if (++i < text.Length)
                result.Append(text[i] switch { 't' => "\t", 'n' => "\n", '\\' => "\\", _ => "" });
        }
        return result.ToString();
    }

    /// <summary>Arrays among the items are joined by the same rule.</summary>
    public static string Join(string sep, params object[] args)
    {
        var text = new StringBuilder();
        Join(text, sep, args);
        return text.ToString();
    }

    /// <summary>A separator stands only behind text: empty items at the beginning leave no trace.</summary>
    public static void Join(StringBuilder sb, string sep, params object[] args) => Join(sb, sep, (Array)args);

    static void Join(StringBuilder sb, string sep, Array args)
    {
        foreach (var item in args)
        {
            if (item is Array inner)
            {
                Join(sb, sep, inner);
                continue;
            }
            if (sb.Length > 0)
                sb.Append(sep);
            if (item != null)
                sb.Append(JString.ValueOf(item));
        }
    }

    public static string Format(long value, int len, char padding = ' ', bool left = false) => FormatString(value, len, padding, left);

    public static string FormatString(long value, int len, char padding = ' ', bool left = false) =>
        FormatString(JLong.ToString(value), len, padding, left);

    /// <summary>Pads to a width that counts UTF-8 bytes: a Japanese character is three wide. Nothing is ever cut off.</summary>
    /// <param name="left">The text stands left, the padding behind it.</param>
    public static string FormatString(string value, int len, char padding = ' ', bool left = false)
    {
        var missing = len - Encoding.UTF8.GetByteCount(value);
        if (missing <= 0)
            return value;
        var paddingWidth = Encoding.UTF8.GetByteCount([padding]);
        var width = value.Length + (missing + paddingWidth - 1) / paddingWidth;
        return left ? value.PadRight(width, padding) : value.PadLeft(width, padding);
    }

    /// <summary>ASCII characters in their full-width form. Blanks stay as they are.</summary>
    public static string ToWideString(string text) => string.Create(text.Length, text, (wide, narrow) =>
    {
        for (var i = 0; i < wide.Length; i++)
            wide[i] = narrow[i] is >= '!' and <= '~' ? (char)(narrow[i] - '!' + '！') : narrow[i];
    });
}
