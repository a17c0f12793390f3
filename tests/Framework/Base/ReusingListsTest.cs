/*
 * Pins down how three list types treat storage they already hold. The linked list is checked by
 * walking its links both ways and by node identity, the cache array by dumping its slots, and
 * VList by its contents after mixed removals. The tests share no state; Chain serves the
 * linked-list tests.
 */
using ext.util;

namespace Larkmoor.Tests.Framework.Base;

public class ReusingListsTest
{
    /// <summary>
    /// Prepending during the backward walk rebuilds forward order, so a wrong Previous link shows
    /// as a difference. Values must be one character long, because Count is compared with the text
    /// length.
    /// </summary>
    static string Chain(FastLinkedList<string> list)
    {
        var (forward, back) = ("", "");
        for (var node = list.First; node != null; node = node.Next)
            forward += node.Value;
        for (var node = list.Last; node != null; node = node.Previous)
            back = node.Value + back;
        Assert.Equal(forward, back);
        Assert.Equal(forward.Length, list.Count);
        return forward;
    }

    [Fact]
    public void Links_hold_in_both_directions_wherever_a_value_goes()
    {
        var list = new FastLinkedList<string>();
        var b = list.AddAfter(null, "b");
        list.AddBefore(b, "a");
        list.AddAfter(b, "d");
        list.AddAfter(b, "c");
        // A null anchor means the end of the list, so "e" lands behind "d".
        list.AddAfter(null, "e");
        Assert.Equal("abcde", Chain(list));
        list.Remove(b);
        list.RemoveFirst();
        list.RemoveLast();
        Assert.Equal("cd", Chain(list));
        list.RemoveFirst();
        list.RemoveFirst();
        // The list is already empty here; a further removal must pass quietly.
        list.RemoveFirst();
        Assert.Equal("", Chain(list));
    }

    [Fact]
    public void A_removed_node_serves_the_next_value()
    {
        var list = new FastLinkedList<string>();
        for (var i = 0; i < 70; i++)
            list.AddLast("x");
        var node = list.AddLast("y");
        list.Remove(node);
        Assert.Same(node, list.AddFirst("z"));
        Assert.Same(node, list.Find("z"));
        Assert.NotSame(list.Find("x"), list.FindLast("x"));
        while (list.Count > 0)
            list.RemoveLast();
        list.AddLast("a");
        Assert.Equal("a", Chain(list));
    }

    [Fact]
    public void An_emptied_cache_array_keeps_its_slots()
    {
        var array = new CacheArray<string>();
        foreach (var text in new[] { "a", "b", "c" })
            array.Add(text);
        array.RemoveElementAt(1);
        array.RemoveElementAt(5);
        // "c" moves down and the freed slot turns null, while the out-of-range index 5 is ignored.
        Assert.Equal(["a", "c", null], array.ToVector());
        array.Reverse();
        Assert.Equal(["c", "a", null], array.ToVector());
        Assert.Equal("array out ", Assert.Throws<Exception>(() => array.ElementAt(2)).Message);
        array.Reset();
        array.Add("d");
        Assert.Equal(["d", null, null], array.ToVector());
    }

    [Fact]
    public void A_platform_list_under_the_names_of_a_vector()
    {
        var list = new VList<int>(4, 10);
        Assert.Throws<ArgumentOutOfRangeException>(() => list.FirstElement());
        foreach (var number in new[] { 7, 8, 7, 9 })
            list.AddElement(number);
        Assert.True(list.RemoveElement(7));
        // The argument is an index: 8, 7, 9 loses its 8.
        list.Remove(0);
        Assert.Equal([7, 9], list);
    }
}
