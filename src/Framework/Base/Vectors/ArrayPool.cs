namespace ext.util;

/// <summary>Free arrays for reuse, by their length. For one thread.</summary>
public class ArrayPool<T>
{
    readonly Dictionary<int, Stack<T[]>> pools_ = [];

    /// <summary>An array of the values, with more of them behind. It need not come back.</summary>
    public T[] Rent(ReadOnlySpan<T> values, ReadOnlySpan<T> more = default)
    {
        var length = values.Length + more.Length;
        var array = pools_.TryGetValue(length, out var free) && free.TryPop(out var old) ? old : new T[length];
        values.CopyTo(array);
        more.CopyTo(array.AsSpan(values.Length));
        return array;
    }

    /// <summary>Nobody else may hold the array any more.</summary>
    public void Return(T[] array)
    {
        if (!pools_.TryGetValue(array.Length, out var free))
            pools_[array.Length] = free = new();
        free.Push(array);
    }
}
