using System.Text;

namespace java.lang;

// Shift_JIS as the system reads it: a character without a value becomes U+0000, and nothing is dropped.
partial class JString
{
    /// <summary>
    /// Each row is {first code, last code, the character of every code between them}, sorted. A code is one byte, or two
    /// with the first one high.
    /// </summary>
    public static ushort[][] SJIS_UNICODE => ShiftJis.Rows;

    public static string GetSJIS(byte[] sjis_bytes, int offset, int length)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(offset);
        ArgumentOutOfRangeException.ThrowIfNegative(length);
        var end = offset + length;
        var text = new StringBuilder(length);
        for (var i = offset; i < end; i++)
        {
            int code = sjis_bytes[i];
            // Later rows of the table are out of reach here: their lead bytes stand for themselves.
            if (code is (>= 0x81 and <= 0x9F) or (>= 0xE0 and <= 0xEA))
            {
                if (++i == end)
                    throw new IndexOutOfRangeException("The text ends in the middle of a Shift_JIS character.");
                code = code << 8 | sjis_bytes[i];
            }
            text.Append((char)GetUnicode((ushort)code));
        }
        return text.ToString();
    }

    /// <summary>0 for a code without a character.</summary>
    public static ushort GetUnicode(ushort sjis)
    {
        foreach (var row in SJIS_UNICODE)
        {
            if (row[0] > sjis)
                break;
            if (sjis <= row[1])
                return row[2 + sjis - row[0]];
        }
        return 0;
    }

    // A class of its own, so that the table is only made when the first Shift_JIS text comes.
    static class ShiftJis
    {
        public static readonly ushort[][] Rows = [.. CreateRows()];

        static IEnumerable<ushort[]> CreateRows()
        {
            var encoding = GetEncoding("Shift_JIS");
            var row = new List<ushort>();
            for (var code = 1; code <= 0xFFFF; code++)
            {
                var character = GetCharacter(encoding, code);
                if (character != 0)
                {
                    if (row.Count == 0)
                        row.AddRange([(ushort)code, 0]);
                    row[1] = (ushort)code;
                    row.Add(character);
                }
                else if (row.Count > 0)
                {
                    yield return row.ToArray();
                    row.Clear();
                }
            }
        }

        static ushort GetCharacter(Encoding encoding, int code)
        {
            var (high, low) = ((byte)(code >> 8), (byte)code);
            if (high == 0)
            {
                return low < 0x80 ? low
                    : low is >= 0xA1 and <= 0xDF ? (ushort)(0xFF61 + low - 0xA1)
                    : (ushort)0;
            }
            // F0 to F9 are left to each maker's own characters.
            if (high is < 0x81 or (>= 0xA0 and < 0xE0) or (>= 0xF0 and <= 0xF9) or > 0xFC)
                return 0;
            // The codec answers U+30FB for everything that it doesn't know, and for the one code that means it.
            const char unknown = '\u30FB';
            var text = encoding.GetString([high, low]);
            return text.Length == 1 && (text[0] != unknown || code == 0x8145) ? text[0] : (ushort)0;
        }
    }
}
