using System.Text;

namespace java.net;

/// <summary>
/// Texts in queries. Letters and digits are escaped too: the servers expect this form.
/// </summary>
public static class URLEncoder
{
    public static string Encode(string s) => Encode(s, "UTF-8");

    public static string Encode(string s, string enc)
    {
        var encoding = JString.GetEncoding(enc);
        var query = new StringBuilder(s.Length * 3);
        for (var i = 0; i < s.Length; i++)
        {
            switch (s[i])
            {
                case ' ':
                    query.Append('+');
                    continue;
                case '*' or '-' or '.' or '_':
                    query.Append(s[i]);
                    continue;
            }
            // An emoji is two units and only makes sense as a whole.
            var length = i + 1 < s.Length && char.IsSurrogatePair(s[i], s[i + 1]) ? 2 : 1;
            foreach (var b in encoding.GetBytes(s.Substring(i, length)))
                query.Append('%').Append(b.ToString("X2"));
            i += length - 1;
        }
        return query.ToString();
    }
}
