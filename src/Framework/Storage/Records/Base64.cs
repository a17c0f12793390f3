/*
 * Turns bytes or UTF-8 text into Base64 and back.
 */
using System.Text;

namespace vanto.nexa.util;

public static class Base64
{
    public static string Encode(byte[] bytes) => Convert.ToBase64String(bytes);
    public static string Encode(string str) => Encode(Encoding.UTF8.GetBytes(str));
    public static byte[] Decode(byte[] bytes) => Decode(Encoding.UTF8.GetString(bytes));

    /// <summary>Null when the text is no Base64.</summary>
    public static byte[] Decode(string str)
    {
        if (str == null)
            return null;
        // Four characters hold at most three bytes, so the text's length is room enough; "QUI="
        // fills 2 of 4, and the rest is cut off.
        var bytes = new byte[str.Length];
        return Convert.TryFromBase64String(str, bytes, out var count) ? bytes[..count] : null;
    }
}
