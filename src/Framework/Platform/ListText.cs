using System.Text;

namespace vanto.nexa.native.util;

/// <summary>Lists of texts cross the platform bridge as one text: <c>"a","b\,c",</c>. An item that is null stays empty.</summary>
public static class StringUtil
{
    static bool IsSpecial(char c) => c is ',' or '&' or '@' or '\\';

    public static string Escape(string s)
    {
        if (s == null)
            return "";
        var text = new StringBuilder("\"");
        foreach (var c in s)
        {
            if (IsSpecial(c))
                text.Append('\\');
            text.Append(c);
        }
        return text.Append('"').ToString();
    }

    public static string Unescape(string s)
    {
        if (s == "")
            return null;
        var text = new StringBuilder();
        for (var i = 1; i < s.Length - 1; i++)
        {
            if (IsSpecial(s[i]) && ++i == s.Length - 1)
                break;
            text.Append(s[i]);
        }
        return text.ToString();
    }

    /// <summary>Cuts at each separator without a backslash. The pieces keep their quotes and backslashes.</summary>
    public static string[] Split(string src, char sep)
    {
        var items = new List<string>();
        var begin = 0;
        for (var i = 0; i < src.Length; i++)
        {
            if (src[i] == '\\')
                i++;
            else if (src[i] == sep)
            {
                items.Add(src[begin..i]);
                begin = i + 1;
            }
        }
        items.Add(src[begin..]);
        return [.. items];
    }

    public static string[] GetStrArray(string src) => Decode(src, ',', Unescape);
    public static string[][] GetStrArray2(string src) => Decode(src, '&', GetStrArray);
    public static string[][][] GetStrArray3(string src) => Decode(src, '@', GetStrArray2);

    static T[] Decode<T>(string src, char separator, Converter<string, T> item) =>
        src == null ? null : Array.ConvertAll(Split(src, separator), item);

    // The other side reads nested lists with the separators in this order, which is not that of the decoders.
    public static string GetString(string[] items) => Encode(items, ',', Escape);
    public static string GetString(string[][] items) => Encode(items, ',', inner => Encode(inner, '&', Escape));
    public static string GetString(string[][][] items) =>
        Encode(items, ',', middle => Encode(middle, '&', inner => Encode(inner, '@', Escape)));

    static string Encode<T>(T[] items, char separator, Converter<T, string> item) =>
        items == null ? null : string.Join(separator, Array.ConvertAll(items, item));
}
