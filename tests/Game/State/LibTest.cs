/*
 * Pins down what Lib's static helpers and the tab-separated StringArrayStream return, edge cases
 * included.
 */
using ext.util;

namespace Larkmoor.Tests.Game.State;

public class LibTest
{
    /// <summary>
    /// Sorts by the first character alone, so 2 and 2' are equal to the sort but can still be told
    /// apart in the result.
    /// </summary>
    static string Sort(bool upsort, params string[] items) =>
        string.Join(' ', Lib.Sort(upsort, [.. items], item => ((string)item)[0]));

    [Fact]
    public void Equal_items_change_places_while_others_are_sorted()
    {
        // False gives rising order and true falling order, whatever the parameter's name suggests.
        Assert.Equal("1 2' 2", Sort(false, "2", "2'", "1"));
        Assert.Equal("9 4 2", Sort(true, "2", "9", "4"));
        Assert.Equal("", Sort(true));
    }

    [Fact]
    public void Sums()
    {
        Assert.Equal([-1f, 0.5f, 1f], [Lib.Sin(-90), Lib.Sin(30), Lib.Cos(0)]);
        // No items still make one page, and 21 items at 10 a page need a third.
        Assert.Equal((1, 3), (Lib.GetPageMax(0, 10), Lib.GetPageMax(21, 10)));
        Assert.Equal((1, -1), (Lib.GetRatioValue(5, 10, 10), Lib.GetRatioValue(-5, 10, 10)));
        Assert.Equal([0, 1, 2, 3, 4], Lib.GetRandTable(5).Order());
        Assert.Equal("abc", Lib.GetEraseTagStr("a<co=ff0000>b</co>>c", null));
    }

    [Fact]
    public void Typed_values_from_a_text()
    {
        // GetByte keeps the low eight bits: 300 - 256 = 44. An array is preceded by its count, and
        // a count of -1 stands for null. The closing tab leaves one empty field to read.
        var stream = new StringArrayStream("3\t 7 \tabc\t300\t2\t5\t\t-1\t");
        Assert.Equal((3, 7, "abc", 44), (stream.GetInt(), stream.GetInt(), stream.GetString(), stream.GetByte()));
        Assert.Equal(["5", ""], stream.GetStringArray());
        Assert.Null(stream.GetIntArray());
        Assert.True(stream.IsRead());
        Assert.Equal("", stream.GetString());
        Assert.False(stream.IsRead());
    }
}
