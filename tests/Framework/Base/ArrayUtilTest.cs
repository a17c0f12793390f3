/*
 * Checks sorting, searching and editing of arrays, the trimming of a grid and the making of nested
 * arrays. Sorting works in place, on a whole list or a part of it, while the edits hand back a new
 * array. Many cases look at the edges: empty input, null, equal elements and missing comparisons.
 */
namespace Larkmoor.Tests.Framework.Base;

public class ArrayUtilTest
{
    [Fact]
    public void Sort_keeps_the_order_of_equal_elements()
    {
        // The comparison sees only the first letter, so b1, b2 and b3 are equal and only a stable
        // sort leaves them in this order.
        string[] words = ["b1", "a", "b2", "b3"];
        ArrayUtil.Sort(words, (x, y) => x[0] - y[0]);
        Assert.Equal(["a", "b1", "b2", "b3"], words);
    }

    [Fact]
    public void A_change_callback_does_the_swapping()
    {
        int[] keys = [5, 3, 9, 1, 3];
        string[] names = ["five", "three", "nine", "one", "three"];
        // With a callback the sort moves nothing itself: it names two places, the lower first, and
        // the callback must swap them in every array that belongs together. Without a comparison
        // the keys follow their natural order.
        ArrayUtil.QuickSort(keys, null, (x, y) =>
        {
            Assert.True(x < y);
            ArrayUtil.Change(keys, x, y);
            ArrayUtil.Change(names, x, y);
        });
        Assert.Equal([1, 3, 3, 5, 9], keys);
        Assert.Equal(["one", "three", "three", "five", "nine"], names);
    }

    [Fact]
    public void Quicksort_orders_every_kind_of_list()
    {
        // The fixed seed repeats the same lists in each run. Values from 0 to 11 force duplicates
        // once a list is longer than 12, and lengths 0 and 1 are covered too.
        var random = new System.Random(1);
        for (var length = 0; length < 40; length++)
        {
            var numbers = Enumerable.Range(0, length).Select(_ => random.Next(12)).ToArray();
            var sorted = numbers.Order().ToArray();
            var vector = new Vector<int>();
            var fast = new FastVector<int>();
            foreach (var number in numbers)
            {
                vector.Add(number);
                fast.Add(number);
            }
            ArrayUtil.QuickSort(vector);
            ArrayUtil.QuickSort(fast);
            ArrayUtil.QuickSort(numbers);
            Assert.Equal(sorted, vector);
            Assert.Equal(sorted, fast);
            Assert.Equal(sorted, numbers);
        }
    }

    [Fact]
    public void Only_part_of_a_list_is_sorted_and_searched_when_asked()
    {
        int[] numbers = [9, 4, 3, 2, 1];
        // Places 1 to 3 are sorted, while the 9 before and the 1 behind them stay.
        ArrayUtil.Sort(numbers, 1, 3);
        Assert.Equal([9, 2, 3, 4, 1], numbers);
        // The 9 lies at place 0, before the start of the search, so it is not found. A hit is
        // counted from the start of the array, not of the search.
        Assert.Equal(-1, ArrayUtil.Search(numbers, 9, 1, -1));
        Assert.Equal(4, ArrayUtil.Search(numbers, 1, 2, -1));
    }

    [Fact]
    public void Elements_without_an_order_need_a_comparison()
    {
        // An empty array has nothing to compare and passes. Two points need an order that they
        // lack, and the sort throws. Strings have one, in which null comes first.
        ArrayUtil.Sort(new Point[0]);
        var error = Assert.Throws<Exception>(() => ArrayUtil.Sort(new Point[2]));
        Assert.Equal("比較メソッドを指定してください。", error.Message);
        string[] texts = ["b", null, "a"];
        ArrayUtil.Sort(texts);
        Assert.Equal([null, "a", "b"], texts);
    }

    [Fact]
    public void Edits_leave_the_given_array_as_it_was()
    {
        int[] numbers = [1, 2, 3];
        // Expand also shortens, and new places hold the default value. Adding to null gives null,
        // not an array of one.
        Assert.Equal([1, 2], ArrayUtil.Expand(numbers, 2));
        Assert.Equal([1, 2, 3, 0], ArrayUtil.Expand(numbers, 4));
        Assert.Equal([1, 9, 2, 3], ArrayUtil.Insert(numbers, 1, 9));
        Assert.Equal([1, 2, 3, 9], ArrayUtil.Add(numbers, 9));
        Assert.Equal([2, 3], ArrayUtil.Remove(numbers, 0));
        Assert.Equal([1, 2, 3], numbers);
        Assert.Null(ArrayUtil.Add(null, 5));
    }

    [Fact]
    public void Highest_and_lowest_of_an_empty_array_lie_nowhere()
    {
        // A tie gives all places in the plural form and the first place in the singular one.
        Assert.Equal([1, 2], ArrayUtil.GetHighIndices([4, 7, 7]));
        Assert.Equal(1, ArrayUtil.GetLowIndex([3, 1, 1]));
        Assert.Equal(-1, ArrayUtil.GetHighIndex([]));
        Assert.Equal(int.MinValue, ArrayUtil.GetHigh([]));
    }

    [Fact]
    public void The_trimmed_area_is_the_box_around_all_filled_cells()
    {
        // The callback answers true for an empty cell, so here only (1,1) and (2,2) are filled.
        // With no filled cell, or no cell at all, the result is the box at (-1,-1).
        Assert.Equal(new Rect(1, 1, 2, 2), ArrayUtil.GetTrimArea(4, 3, (x, y) => (x, y) is not ((1, 1) or (2, 2))));
        Assert.Equal(new Rect(-1, -1, 1, 1), ArrayUtil.GetTrimArea(4, 3, (_, _) => true));
        Assert.Equal(new Rect(-1, -1, 1, 1), ArrayUtil.GetTrimArea(0, 3, (_, _) => false));
    }

    [Fact]
    public void Nested_arrays_are_made_as_deep_as_counts_and_type_reach()
    {
        // Each count makes one level. With fewer counts than levels the inner arrays stay null,
        // surplus counts such as the 7 are ignored, and no count at all gives null.
        var table = JTool.MakeArray<int[][]>([2, 3]);
        Assert.Equal([[0, 0, 0], [0, 0, 0]], table);
        Assert.NotSame(table[0], table[1]);
        Assert.Equal(new int[3][], JTool.MakeArray<int[][]>([3]));
        Assert.Equal([0, 0], JTool.MakeArray<int[]>([2, 7]));
        Assert.Equal([[], []], JTool.MakeArray<byte[][]>([2, 0]));
        Assert.Null(JTool.MakeArray<int[][]>([]));
    }
}
