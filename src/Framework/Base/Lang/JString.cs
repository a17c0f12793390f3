/*
 * Decodes byte arrays into strings and formats single values independently of the user's culture.
 * Shift_JIS goes to the table-driven GetSJIS, and other encoding names go to the platform's
 * codecs. The table itself is built with GetEncoding, so both routes need the code pages that the
 * static constructor registers.
 */
using System.Globalization;
using System.Text;

namespace java.lang;

/// <summary>Makes texts of bytes and values.</summary>
public static partial class JString
{
    /// <summary>
    /// Runs before the first use of any member here. Encodings such as Shift_JIS are unknown to the
    /// platform until this is done, so lookups should go through GetEncoding below.
    /// </summary>
    static JString() => Encoding.RegisterProvider(CodePagesEncodingProvider.Instance);

    public static string New() => "";
    public static string New(string value) => new(value.ToCharArray());

    /// <summary>UTF-8. A byte-order mark is skipped only by the forms that take the whole array.</summary>
    public static string New(byte[] bytes) => New(bytes, "UTF-8");
    public static string New(byte[] bytes, int off, int len) => Encoding.UTF8.GetString(bytes, off, len);

    public static string New(byte[] bytes, string enc)
    {
        // EF BB BF 41 decodes to "A" because decoding starts at index 3. In Shift_JIS these bytes
        // are not a mark, so they are kept.
        var start = !IsShiftJis(enc) && bytes is [0xEF, 0xBB, 0xBF, ..] ? 3 : 0;
        return New(bytes, start, bytes.Length - start, enc);
    }

    public static string New(byte[] bytes, int off, int len, string enc) =>
        IsShiftJis(enc) ? GetSJIS(bytes, off, len) : GetEncoding(enc).GetString(bytes, off, len);

    static bool IsShiftJis(string enc) => enc.Equals("Shift_JIS", StringComparison.OrdinalIgnoreCase);

    internal static Encoding GetEncoding(string enc) => Encoding.GetEncoding(enc);

    public static string ValueOf(int value) => JInteger.ToString(value);
    public static string ValueOf(long value) => JLong.ToString(value);
    public static string ValueOf(float value) => JFloat.ToString(value);
    public static string ValueOf(double value) => JDouble.ToString(value);
    public static string ValueOf(bool value) => value ? "True" : "False";
    public static string ValueOf(char value) => value.ToString();
    public static string ValueOf(char[] data) => new(data, 0, data.Length);
    public static string ValueOf(char[] data, int offset, int count) => new(data, offset, count);

    /// <summary>
    /// Values that can format themselves get the invariant culture, so 1.5 never becomes "1,5"; the
    /// box classes here fall to the last case, their own ToString.
    /// </summary>
    public static string ValueOf(object obj) => obj switch
    {
        null => "null",
        IFormattable number => number.ToString(null, CultureInfo.InvariantCulture),
        _ => obj.ToString(),
    };
}
