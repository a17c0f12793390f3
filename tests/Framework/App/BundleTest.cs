/*
 * Tests how Bundle reads name=value pairs from a line of text, and when a number falls back to its
 * default.
 */
namespace Larkmoor.Tests.Framework.App;

public class BundleTest
{
    /// <summary>
    /// Blanks and commas part the pairs, quotes keep blanks inside a value, and a name without '='
    /// is dropped.
    /// </summary>
    [Theory]
    [InlineData("a=1 b=2", "a:1 b:2")]
    [InlineData("a=1,,b=2 ", "a:1 b:2")]
    [InlineData("a=\"\" b=2", "a: b:2")]
    [InlineData("t=\"x \\\"y\\\" z\" u=3", "t:x \"y\" z u:3")]
    [InlineData("a=1 b", "a:1")]
    [InlineData("", "")]
    public void A_line_of_text_becomes_named_values(string text, string expected)
    {
        var bundle = new Bundle(text);
        Assert.Equal(expected, string.Join(' ', bundle.Keys.Select(k => k + ":" + bundle.GetString(k))));
    }

    [Fact]
    public void A_default_stands_in_for_a_missing_or_unreadable_number()
    {
        // n is there but is no number, and m is missing.
        var bundle = new Bundle("n=x");
        Assert.Equal((7, 7), (bundle.GetInt("n", 7), bundle.GetInt("m", 7)));
        Assert.ThrowsAny<Exception>(() => bundle.GetInt("n"));
    }
}
