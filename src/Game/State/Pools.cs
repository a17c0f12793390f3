namespace ext.util;

public static class Pools
{
    public static readonly ArrayPool<int> intArrayPool = new();

    public static int rentalsCount { get; set; }
    public static int returnsCount { get; set; }
    public static int rentalIntArraysCount { get; set; }

    // Commands and effects of guests come and go in every tick: the arrays of those that are over serve the next ones.

    public static void AddRecord(this Vector<int[]> list, ReadOnlySpan<int> values, ReadOnlySpan<int> more = default) =>
        list.Add(intArrayPool.Rent(values, more));

    public static void InsertRecord(this Vector<int[]> list, int index, ReadOnlySpan<int> values) => list.Add(index, intArrayPool.Rent(values));

    /// <summary>Nobody may look at the record any more.</summary>
    public static void RemoveRecord(this Vector<int[]> list, int[] record)
    {
        if (list.RemoveElement(record))
            intArrayPool.Return(record);
    }
}
