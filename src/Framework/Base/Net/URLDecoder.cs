using System.Globalization;

namespace java.net;

public static class URLDecoder
{
    public static string Decode(string s) => Decode(s, "UTF-8");

    public static string Decode(string s, string enc)
    {
        var encoding = JString.GetEncoding(enc);
        // The bytes of one character may come from several escapes, so they are decoded together at the end.
        var bytes = new List<byte>(s.Length);
        for (var i = 0; i < s.Length;)
        {
            if (s[i] == '%')
            {
                bytes.Add(byte.Parse(s.AsSpan(i + 1, 2), NumberStyles.HexNumber, CultureInfo.InvariantCulture));
                i += 3;
                continue;
            }
            var end = s.IndexOf('%', i);
            if (end < 0)
                end = s.Length;
            bytes.AddRange(encoding.GetBytes(s[i..end].Replace('+', ' ')));
            i = end;
        }
        return encoding.GetString([.. bytes]);
    }
}
