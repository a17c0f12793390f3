/*
 * Checks the growable Vector, which can be used through a typed and an untyped handle on the same
 * contents, and FastVector, which exposes its array. The Vector tests cover type checks,
 * enumeration, capacity and index limits. The FastVector tests look at elementData directly,
 * because what stays in unused slots is part of its behaviour. Of builds most of the typed vectors
 * by appending one element at a time.
 */
namespace Larkmoor.Tests.Framework.Base;

public class VectorTest
{
    static Vector<T> Of<T>(params T[] elements)
    {
        var vector = new Vector<T>();
        foreach (var element in elements)
            vector.AddElement(element);
        return vector;
    }

    [Fact]
    public void A_number_added_through_the_plain_handle_shows_in_the_typed_one()
    {
        var numbers = Of(4);
        Vector plain = numbers;
        plain.Add(5);
        // The value comes first and the index second, so this puts 3 in place of the 4.
        plain.SetElementAt(3, 0);
        Assert.Equal([3, 5], numbers);
        Assert.Equal(5, plain.LastElement());
        Assert.Equal(1, plain.IndexOf(5));
        Assert.True(numbers == plain && numbers.Equals(plain) && numbers.GetHashCode() == plain.GetHashCode());
        // Equality is identity: two vectors with the same contents, even none, are different.
        Assert.False(new Vector<int>() == new Vector<int>());
    }

    [Fact]
    public void An_object_of_another_type_fails_only_when_the_typed_handle_reads_it()
    {
        var texts = Of("a");
        Vector plain = texts;
        // A list of references takes any object through the plain handle; the cast happens when
        // the typed handle reads that element, so Size and the other elements keep working.
        plain.Add(new object());
        Assert.Equal(2, texts.Size());
        Assert.Equal("a", texts.ElementAt(0));
        Assert.Throws<InvalidCastException>(() => texts.ElementAt(1));
    }

    [Fact]
    public void What_a_list_of_numbers_refuses_leaves_no_trace()
    {
        Vector numbers = Of(1, 2);
        // Numbers are stored unboxed, so the cast has to happen on insertion. It must come before
        // any element is shifted, or the failed call would leave a gap.
        Assert.Throws<InvalidCastException>(() => numbers.InsertElementAt("a", 1));
        Assert.Equal([1, 2], numbers);
    }

    [Fact]
    public void A_missing_vector_equals_null()
    {
        // Converting a null typed vector gives a null plain one, and the operators accept null on
        // either side.
        Vector<int> none = null;
        Vector plain = none;
        Assert.True(none == null && plain == null && none == plain);
        Assert.True(Of(1) != null);
    }

    /// <summary>
    /// Replacing an element counts as a change although the size stays the same, and a change
    /// through the plain handle is noticed by the typed enumerator.
    /// </summary>
    public static TheoryData<string, Action<Vector<int>>> Changes => new()
    {
        { "add", v => v.Add(9) },
        { "insert", v => v.InsertElementAt(9, 0) },
        { "replace", v => v.SetElementAt(1, 0) },
        { "remove", v => v.RemoveElementAt(0) },
        { "clear", v => v.Clear() },
        { "through the plain handle", v => ((Vector)v).Add(9) },
    };

    [Theory, MemberData(nameof(Changes))]
    public void A_change_stops_an_enumeration_at_its_next_step(string name, Action<Vector<int>> change)
    {
        var vector = Of(1, 2);
        var steps = vector.GetEnumerator();
        vector.Add(3); // before the first step: not noticed
        // Three steps visit 1, 2 and 3. The next one would merely report the end, yet it must
        // still throw.
        for (var i = 0; i < 3; i++)
            Assert.True(steps.MoveNext());
        change(vector);
        var error = Assert.Throws<InvalidOperationException>(() => steps.MoveNext());
        Assert.Equal("Collection was modified; enumeration operation may not execute.", error.Message);
        // The name just labels the case in the test report; using it here keeps the parameter from
        // being unused.
        Assert.NotEmpty(name);
    }

    [Fact]
    public void More_room_does_not_stop_an_enumeration()
    {
        var vector = Of(1, 2);
        var seen = 0;
        foreach (var number in vector)
        {
            // Asking for one slot more than present forces a new array in each round. Enumeration
            // must carry on, since the contents are the same.
            vector.EnsureCapacity(vector.Capacity() + 1);
            seen += number;
        }
        Assert.Equal(3, seen);
    }

    [Fact]
    public void Capacity_doubles_from_four_and_otherwise_is_what_was_asked_for()
    {
        var vector = new Vector<string>();
        Assert.Equal(0, vector.Capacity());
        vector.Add("a");
        Assert.Equal(4, vector.Capacity());
        // Five elements do not fit into four slots, so the capacity doubles to 8.
        // EnsureCapacity(10) then gives exactly 10, not 16.
        vector.SetSize(5);
        Assert.Equal(8, vector.Capacity());
        vector.EnsureCapacity(10);
        Assert.Equal(10, vector.Capacity());
        vector.TrimToSize();
        Assert.Equal(5, vector.Capacity());
        Assert.Equal(["a", null, null, null, null], vector.ToArray());
        Assert.Equal(5, new Vector(5, 0).Capacity());
    }

    [Fact]
    public void An_index_outside_fails_and_changes_nothing()
    {
        var vector = Of(1, 2);
        var error = Assert.Throws<ArgumentOutOfRangeException>(() => vector.ElementAt(2));
        Assert.StartsWith("Index was out of range. Must be non-negative and less than the size of the collection.", error.Message);
        Assert.Throws<ArgumentOutOfRangeException>(() => vector.InsertElementAt(9, 3));
        Assert.Throws<ArgumentOutOfRangeException>(() => vector.SetElementAt(9, -1));
        Assert.Throws<ArgumentOutOfRangeException>(() => vector.RemoveElementAt(2));
        // A backward search must start on an existing element, so index 2 fails; a forward search
        // may start at the size and finds nothing.
        Assert.Throws<ArgumentOutOfRangeException>(() => vector.LastIndexOf(1, 2));
        Assert.Throws<ArgumentOutOfRangeException>(() => new Vector<int>(-1));
        Assert.Equal(-1, vector.IndexOf(1, 2));
        // Inserting at the size is allowed and appends; 3 was one too far.
        vector.InsertElementAt(3, 2);
        Assert.Equal([1, 2, 3], vector);
    }

    [Fact]
    public void The_ends_of_an_empty_vector_are_default_values()
    {
        // Unlike ElementAt, FirstElement and LastElement do not throw on an empty vector.
        Assert.Equal((0, 0), (new Vector<int>().FirstElement(), new Vector<int>().LastElement()));
        Assert.Null(new Vector<string>().LastElement());
    }

    [Fact]
    public void Removing_by_value_takes_the_first_equal_element()
    {
        var vector = Of("a", "b", "a");
        Assert.True(vector.Remove("a"));
        Assert.False(vector.Remove("c"));
        Assert.Equal(["b", "a"], vector);
    }

    [Fact]
    public void Reading_numbers_makes_no_garbage()
    {
        var vector = Of(1, 2, 3);
        // The elements sum to 6 and are added twice, by index and by foreach, giving 12. Both
        // loops must run without allocating, so neither the elements nor the enumerator may be
        // boxed.
        Assert.Equal(12, Sum(vector));
        Assert.Equal(0, Garbage.Of(() => Sum(vector)));

        static int Sum(Vector<int> vector)
        {
            var sum = 0;
            for (var i = 0; i < vector.Size(); i++)
                sum += vector.ElementAt(i);
            foreach (var number in vector)
                sum += number;
            return sum;
        }
    }

    [Fact]
    public void A_fast_vector_grows_by_its_increment_and_frees_what_it_removes()
    {
        var vector = new FastVector<string>();
        foreach (var text in new[] { "a", "b", "c" })
            vector.Add(text);
        Assert.Equal(4, vector.Capacity());
        Assert.EndsWith(":size=4", vector.ToString());
        vector.Remove(0);
        // Remove takes an index here. The later elements move down and the vacated slot is set to
        // null, so that the removed object can be collected.
        Assert.Equal(["b", "c", null, null], vector.elementData);
        Assert.Equal(["b", "c"], vector);
        vector.SetSize(1);
        // SetSize shrinks the array itself, not just the count.
        Assert.Equal(["b"], vector.elementData);
        vector.InsertElementAt("a", 0);
        Assert.Equal(["a", "b"], vector);
        vector.RemoveAllElements();
        Assert.Equal(0, vector.Capacity());
        Assert.Empty(vector);
    }

    [Fact]
    public void An_emptied_pool_keeps_its_elements_for_reuse()
    {
        var vector = new FastVector<string>(3);
        vector.SetSize(3);
        vector.SetElementAt("a", 2);
        // This resets the count but leaves the array filled, so growing back to 3 brings "a" into
        // view again; RemoveAllElements would have dropped it.
        vector.RemoveAllElementsKeep();
        Assert.True(vector.IsEmpty());
        vector.SetSize(3);
        Assert.Equal("a", vector.LastElement());
    }

    [Fact]
    public void The_fast_searches_know_only_the_very_same_object()
    {
        var vector = new FastVector<string> { "text" };
        // Makes a separate object with equal text: IndexOf compares by value and finds it,
        // IndexOfFast compares references and does not.
        var equal = new string("text");
        Assert.Equal(0, vector.IndexOf(equal));
        Assert.Equal(-1, vector.IndexOfFast(equal));
        // The literal is the very object stored, but the search starts behind it.
        Assert.Equal(-1, vector.IndexOfFast("text", 1));
    }
}
