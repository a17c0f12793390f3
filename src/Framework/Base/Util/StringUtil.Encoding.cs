using System.Text.Unicode;

namespace vanto.nexa.util;

// Guesses in which encoding bytes were written. Old data is Shift_JIS, all newer data UTF-8.
partial class StringUtil
{
    /// <summary>Never fails: what cannot be told is read as UTF-8.</summary>
    public static string GetString(byte[] bytes) => TryDecode(bytes, GetCode(bytes) ?? "UTF-8") ?? JString.New(bytes);

    /// <summary>Name of the encoding, null when the bytes are no text.</summary>
    public static string GetCode(byte[] bytes)
    {
        // Whatever the text holds, even a damaged character that was stored as U+FFFD: a whole name must not turn into
        // garbage because of one letter.
        if (Utf8.IsValid(bytes))
            return "UTF-8";
        return TryDecode(bytes, "Shift_JIS") != null ? "Shift_JIS" : GetRareCode(bytes);
    }

    /// <summary>Null when the encoding is unknown here, or when the bytes end in the middle of a character.</summary>
    static string TryDecode(byte[] bytes, string code)
    {
        try
        {
            return JString.New(bytes, code);
        }
        catch (Exception e) when (e is IndexOutOfRangeException or ArgumentException)
        {
            return null;
        }
    }

    static string GetRareCode(byte[] bytes)
    {
        var binary = false;
        for (var i = 0; i < bytes.Length; i++)
        {
            if (bytes[i] == 0 && i + 1 < bytes.Length && bytes[i + 1] < 0x80)
                return "UTF-16";
            binary |= bytes[i] is <= 6 or 0x7F or 0xFF;
        }
        return !binary && HasJisEscape(bytes) ? "JIS" : null;
    }

    static bool HasJisEscape(ReadOnlySpan<byte> bytes) =>
        bytes.IndexOf("\x1B$@"u8) >= 0 || bytes.IndexOf("\x1B$B"u8) >= 0 || bytes.IndexOf("\x1B(B"u8) >= 0
        || bytes.IndexOf("\x1B(I"u8) >= 0 || bytes.IndexOf("\x1B(J"u8) >= 0 || bytes.IndexOf("\x1B$(D"u8) >= 0;
}
