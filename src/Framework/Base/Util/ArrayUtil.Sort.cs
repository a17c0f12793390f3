namespace vanto.nexa.util;

// Arrays, vectors and platform lists all sort and search through IList.
public static partial class ArrayUtil
{
    /// <summary>Negative when x sorts before y, 0 when they are equal, positive when x sorts after y.</summary>
    public delegate long CompareMethod<T>(T x, T y);

    public delegate bool EqualsMethod<TVal, TKey>(TVal x, TKey y);

    /// <summary>Swaps two elements of the list being sorted, the lower position first, and whatever must move along.</summary>
    public delegate void ChangeMethod(int x, int y);

    /// <summary>Ranges that the running quicksort has still to sort. Kept, so that sorting makes no garbage.</summary>
    static readonly List<(int First, int Last)> quickBuffer_ = [];

    public static int Search<T>(IList<T> ary, T key, CompareMethod<T> compare = null) => Search(ary, key, 0, -1, compare);

    /// <param name="length">-1 searches to the end.</param>
    /// <param name="compare">May be null for numbers, texts and whatever else has an order of its own.</param>
    public static int Search<T>(IList<T> ary, T key, int index, int length, CompareMethod<T> compare = null)
    {
        if (!HasRange(ary, index, ref length))
            return -1;
        compare ??= GetCompareMethod(ary);
        for (var i = index; i < index + length; i++)
            if (compare(ary[i], key) == 0)
                return i;
        return -1;
    }

    public static int Search<TAry, TKey>(IList<TAry> ary, TKey key, EqualsMethod<TAry, TKey> equals) => Search(ary, key, 0, -1, equals);

    /// <param name="length">-1 searches to the end.</param>
    public static int Search<TAry, TKey>(IList<TAry> ary, TKey key, int index, int length, EqualsMethod<TAry, TKey> equals)
    {
        if (!HasRange(ary, index, ref length))
            return -1;
        for (var i = index; i < index + length; i++)
            if (equals(ary[i], key))
                return i;
        return -1;
    }

    public static void Sort<T>(IList<T> ary, CompareMethod<T> compare = null, ChangeMethod change = null) => Sort(ary, 0, -1, compare, change);

    /// <summary>Equal elements keep their order. Meant for short lists: the time grows with the square of the length.</summary>
    /// <param name="length">-1 sorts to the end.</param>
    /// <param name="compare">May be null for numbers, texts and whatever else has an order of its own.</param>
    /// <param name="change">Null swaps only the elements.</param>
    public static void Sort<T>(IList<T> ary, int index, int length, CompareMethod<T> compare = null, ChangeMethod change = null)
    {
        if (!HasRange(ary, index, ref length))
            return;
        compare ??= GetCompareMethod(ary);
        var last = index + length - 1;
        for (var i = index; i < last; i++)
            for (var j = last; j > i; j--)
                if (compare(ary[j - 1], ary[j]) > 0)
                    Swap(ary, j - 1, j, change);
    }

    public static void QuickSort<T>(IList<T> ary, CompareMethod<T> compare = null, ChangeMethod change = null) =>
        QuickSort(ary, 0, -1, compare, change);

    /// <summary>Does not keep the order of equal elements. Only one may run at a time, so none may start in a callback of another.</summary>
    /// <inheritdoc cref="Sort{T}(IList{T}, int, int, CompareMethod{T}, ChangeMethod)"/>
    public static void QuickSort<T>(IList<T> ary, int index, int length, CompareMethod<T> compare = null, ChangeMethod change = null)
    {
        if (!HasRange(ary, index, ref length))
            return;
        compare ??= GetCompareMethod(ary);
        quickBuffer_.Clear();
        quickBuffer_.Add((index, index + length - 1));
        while (quickBuffer_.Count > 0)
        {
            var (first, last) = quickBuffer_[^1];
            quickBuffer_.RemoveAt(quickBuffer_.Count - 1);

            // The larger of the first two that differ: so neither part is ever empty.
            var other = first + 1;
            while (other <= last && compare(ary[first], ary[other]) == 0)
                other++;
            if (other > last)
                continue;
            var pivot = compare(ary[first], ary[other]) < 0 ? ary[other] : ary[first];

            var low = Partition(ary, first, last, pivot, compare, change);
            quickBuffer_.Add((low, last));
            quickBuffer_.Add((first, low - 1));
        }
    }

    /// <returns>Where the part begins that holds the pivot and all above it.</returns>
    static int Partition<T>(IList<T> ary, int first, int last, T pivot, CompareMethod<T> compare, ChangeMethod change)
    {
        var (low, high) = (first, last);
        while (low <= high)
        {
            while (low <= high && compare(ary[low], pivot) < 0)
                low++;
            while (high >= first && compare(ary[high], pivot) >= 0)
                high--;
            if (high < low)
                break;
            Swap(ary, low++, high--, change);
        }
        return low;
    }

    /// <summary>Not a fair shuffle: every element is swapped once with one from the whole list.</summary>
    public static void Shuffle<T>(IList<T> ary)
    {
        for (var i = 0; i < ary.Count; i++)
            Change(ary, i, Random.Shared.Next() % ary.Count);
    }

    static bool HasRange<T>(IList<T> ary, int index, ref int length)
    {
        if (ary != null && length == -1)
            length = ary.Count - index;
        return ary != null && length > 0;
    }

    static void Swap<T>(IList<T> ary, int low, int high, ChangeMethod change)
    {
        if (change != null)
            change(low, high);
        else
            Change(ary, low, high);
    }

    static CompareMethod<T> GetCompareMethod<T>(IList<T> ary)
    {
        if (typeof(T) == typeof(string) || ary.Count > 0 && ary[0] is IComparable)
            return DefaultOrder<T>.Compare;
        throw new Exception("比較メソッドを指定してください。");
    }

    static class DefaultOrder<T>
    {
        public static readonly CompareMethod<T> Compare = typeof(T) == typeof(string)
            ? (x, y) => string.CompareOrdinal((string)(object)x, (string)(object)y)
            : (x, y) => x is IComparable value ? value.CompareTo(y) : throw new InvalidCastException($"{x?.ToString() ?? "null"} has no order.");
    }
}
