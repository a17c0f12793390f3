/*
 * Checks the text helpers: encoding detection, splitting, joining, padding, number parsing and
 * query escaping. Byte inputs are given as hex so that damaged sequences can be written down.
 * Expected failures name their exception types, since callers can tell a bad format from an
 * overflow or a missing digit.
 */
using java.lang;
using java.net;

namespace Larkmoor.Tests.Framework.Base;

public class TextTest
{
    /// <summary>
    /// A byte order mark counts as UTF-8 and is dropped from the text. When no encoding fits, the
    /// code is null, yet GetString still returns what it can.
    /// </summary>
    [Theory]
    [InlineData("", "", "UTF-8")]
    [InlineData("E38182E38184", "あい", "UTF-8")]
    [InlineData("82A082A2", "あい", "Shift_JIS")]
    [InlineData("B1B2", "ｱｲ", "Shift_JIS")]
    [InlineData("EFBBBF41", "A", "UTF-8")]
    [InlineData("E38182EFBFBD", "あ\uFFFD", "UTF-8")] // one letter was damaged before: the others stay readable
    [InlineData("41E3", "A\uFFFD", null)] // cut off in the middle
    public void The_encoding_of_a_text_is_recognised(string hex, string text, string? code)
    {
        var bytes = Convert.FromHexString(hex);
        Assert.Equal(code, StringUtil.GetCode(bytes));
        Assert.Equal(text, StringUtil.GetString(bytes));
    }

    [Fact]
    public void Shift_JIS_knows_every_character_of_its_code_page()
    {
        var rows = JString.SJIS_UNICODE;
        Assert.Equal(104, rows.Length);
        // The first two entries of a row are the codes that bound it, not characters, hence the
        // subtraction of 2.
        Assert.Equal(7914, rows.Sum(row => row.Length - 2));
        Assert.Equal((0xFC40, 0xFC4B, 0x9ADC, 0x9ED1), (rows[^1][0], rows[^1][1], rows[^1][2], rows[^1][^1]));
        // 0x80 becomes a NUL of its own and does not swallow the following "A".
        Assert.Equal("・\0A、", JString.New([0x81, 0x45, 0x80, 0x41, 0x81, 0x41], "shift_jis"));
    }

    /// <summary>
    /// Expected items are joined with "|". With escapes on, a doubled backslash yields one
    /// backslash and leaves the comma a separator; the unknown \q vanishes, while \n becomes a line
    /// break.
    /// </summary>
    [Theory]
    [InlineData("a, b,,c", "a|b||c", false)]
    [InlineData("a,b,", "a|b|", false)]
    [InlineData(@"a\,b", "a,b", true)]
    [InlineData(@"a\\,b", @"a\|b", true)]
    [InlineData(@"a\qb\n", "ab\n", true)]
    public void Split_finds_the_items(string text, string items, bool escape) =>
        Assert.Equal(items.Split('|'), StringUtil.Split(text, ",", !escape, false, escape));

    [Fact]
    public void Join_separates_only_behind_text()
    {
        // A null adds no text but still gets its separator once something stands before it; the
        // array is spread into its elements.
        Assert.Equal("a,,b,1,2", StringUtil.Join(",", "a", null, "b", new[] { 1, 2 }));
        Assert.Equal("b", StringUtil.Join(",", null, "", "b"));
    }

    [Fact]
    public void Padding_counts_bytes()
    {
        // "あ" takes three bytes in UTF-8, so a width of 5 leaves room for two blanks.
        Assert.Equal("  あ", StringUtil.FormatString("あ", 5));
        Assert.Equal("7   ", StringUtil.FormatString(7, 4, ' ', true));
        Assert.Equal("123456", StringUtil.Format(123456, 3, '0'));
    }

    [Theory]
    [InlineData(" 42 ", 42)]
    [InlineData("+7", 7)]
    [InlineData("1,000", null)]
    [InlineData("0x10", null)]
    [InlineData("2147483648", null)]
    public void Integers_are_plain_digits(string text, int? value)
    {
        if (value is { } expected)
            Assert.Equal(expected, JInteger.ParseInt(text));
        else
            Assert.ThrowsAny<SystemException>(() => JInteger.ParseInt(text));
    }

    [Fact]
    public void Other_number_texts()
    {
        // Radix 16 accepts the full 32-bit pattern, which wraps to -1; ToString writes a sign,
        // ToHexString the raw bits.
        Assert.Equal(-1, JInteger.ParseInt("ffffffff", 16));
        Assert.Equal("-ff", JInteger.ToString(-255, 16));
        Assert.Equal("ffffffff", JInteger.ToHexString(-1));
        Assert.Equal(-1234.5f, JFloat.ParseFloat("1,234.5-"));
        Assert.Throws<FormatException>(() => JFloat.ParseFloat("1e3"));
        Assert.Throws<FormatException>(() => JFloat.ParseFloat("NaN"));
        Assert.Throws<OverflowException>(() => JFloat.ParseFloat(new string('9', 40)));
    }

    /// <summary>
    /// Letters and digits are escaped too, while - _ . * stay and a blank becomes "+". A surrogate
    /// pair is encoded as one four-byte character.
    /// </summary>
    [Theory]
    [InlineData("A-Z_0.9*", "%41-%5A_%30.%39*")]
    [InlineData("あ ~", "%E3%81%82+%7E")]
    [InlineData("⛳🏌", "%E2%9B%B3%F0%9F%8F%8C")]
    public void Queries_escape_nearly_everything(string text, string query)
    {
        Assert.Equal(query, URLEncoder.Encode(text));
        Assert.Equal(text, URLDecoder.Decode(query));
    }

    [Fact]
    public void A_broken_query_is_refused()
    {
        Assert.Equal("100% あ", URLDecoder.Decode("100%25+あ"));
        // A percent sign without two characters behind it fails by range, and non-hex characters
        // fail by format.
        Assert.Throws<ArgumentOutOfRangeException>(() => URLDecoder.Decode("100%"));
        Assert.Throws<FormatException>(() => URLDecoder.Decode("%zz"));
    }
}
