namespace ext.util;

/// <summary>Free arrays for reuse, by their length.</summary>
public class ArrayPool<T>
{
    readonly Dictionary<int, Stack<T[]>> pools_ = [];
}
