/*
 * Offers small array helpers in which Insert and Remove build a new array around the changed slot,
 * while Init and Change write into the one given. The searches for an extreme first find its value
 * with GetHigh or GetLow, then look up where it stands.
 */
namespace vanto.nexa.util;

/// <summary>Copies and one-element edits of arrays, which leave the given array as it is, and searches for the highest and lowest.</summary>
public static partial class ArrayUtil
{
    /// <summary>
    /// The copy is shallow, so objects inside are shared, and null gives null.
    /// </summary>
    public static T[] Copy<T>(T[] ary) => (T[])ary?.Clone();

    /// <summary>The first elements in an array of exactly the new length, longer or shorter.</summary>
    public static T[] Expand<T>(T[] ary, int newLength)
    {
        var result = new T[newLength];
        // Slots past the old length keep the default of T.
        Array.Copy(ary, result, Math.Min(ary.Length, newLength));
        return result;
    }

    public static T[] Insert<T>(T[] ary, int index, T item)
    {
        if (ary == null)
            return null;
        var result = new T[ary.Length + 1];
        // With A, B, C and index 1, A is copied, the item takes slot 1, and B and C move to 2 and
        // 3. An index equal to the length appends, which Add relies on.
        Array.Copy(ary, result, index);
        result[index] = item;
        Array.Copy(ary, index, result, index + 1, ary.Length - index);
        return result;
    }

    public static T[] Add<T>(T[] ary, T item) => ary == null ? null : Insert(ary, ary.Length, item);

    public static T[] Remove<T>(T[] ary, int index)
    {
        if (ary == null)
            return null;
        var result = new T[ary.Length - 1];
        Array.Copy(ary, result, index);
        // Skips the slot at index: with A, B, C and index 1, result.Length - index = 1 element, C,
        // moves to slot 1.
        Array.Copy(ary, index + 1, result, index, result.Length - index);
        return result;
    }

    public static void Init<T>(T[] ary, T value) => Array.Fill(ary, value);

    public static void Init<T>(IList<T> ary, T value)
    {
        for (var i = 0; i < ary.Count; i++)
            ary[i] = value;
    }

    public static bool Equals<T>(T[] a, T[] b)
    {
        if (a == b)
            return true;
        if (a == null || b == null || a.Length != b.Length)
            return false;
        // Compares by each element's own Equals, so the elements of a must not be null.
        for (var i = 0; i < a.Length; i++)
            if (!a[i].Equals(b[i]))
                return false;
        return true;
    }

    public static T MakeArray<T>(int[] counts) => JTool.MakeArray<T>(counts);

    /// <summary>
    /// The explicit type argument selects the generic overload below; without it this method would
    /// call itself.
    /// </summary>
    public static void Change(Vector list, int index1, int index2) => Change<object>(list, index1, index2);

    /// <summary>Swaps two slots, also those beyond the last element.</summary>
    public static void Change(FastVector list, int index1, int index2) => Change<object>(list.elementData, index1, index2);

    public static void Change<T>(IList<T> list, int index1, int index2) => (list[index1], list[index2]) = (list[index2], list[index1]);

    public static int GetHigh(int[] ary)
    {
        // Starts at the lowest int so that any element can replace it; an empty array gives that
        // start value back.
        var high = int.MinValue;
        foreach (var value in ary)
            high = Math.Max(high, value);
        return high;
    }

    public static int GetLow(int[] ary)
    {
        var low = int.MaxValue;
        foreach (var value in ary)
            low = Math.Min(low, value);
        return low;
    }

    /// <summary>
    /// The first position wins a tie, and an empty array gives -1.
    /// </summary>
    public static int GetHighIndex(int[] ary) => Array.IndexOf(ary, GetHigh(ary));
    public static int GetLowIndex(int[] ary) => Array.IndexOf(ary, GetLow(ary));
    public static int[] GetHighIndices(int[] ary) => IndicesOf(ary, GetHigh(ary));
    public static int[] GetLowIndices(int[] ary) => IndicesOf(ary, GetLow(ary));

    /// <summary>
    /// Collects the positions in rising order, so 4, 9, 9 with value 9 gives 1 and 2.
    /// </summary>
    static int[] IndicesOf(int[] ary, int value)
    {
        var indices = new List<int>();
        for (var i = 0; i < ary.Length; i++)
            if (ary[i] == value)
                indices.Add(i);
        return indices.ToArray();
    }
}
