/*
 * Sends two items through the text form of a list and back, where null, empty text, quotes,
 * backslashes and commas must all stay distinct.
 */
using StringUtil = vanto.nexa.native.util.StringUtil;

namespace Larkmoor.Tests.Framework.Platform;

public class ListTextTest
{
    [Theory]
    [InlineData("a,b", "")]
    [InlineData(null, "")]
    [InlineData("say \"hi\"", "\\ & @ ,")]
    public void A_list_comes_back_as_it_went(string? first, string? second) =>
        Assert.Equal([first, second], StringUtil.GetStrArray(StringUtil.GetString([first, second])));

    [Fact]
    public void An_empty_text_is_a_list_with_one_missing_item() => Assert.Equal([null], StringUtil.GetStrArray(""));
}
