using System.Collections;

namespace vanto.nexa.util;

public static class EnumArray
{
    public static int GetLength<T>() => GetLength(typeof(T));

    /// <summary>One slot for every number up to the highest value.</summary>
    public static int GetLength(Type type)
    {
        var length = 0;
        foreach (var value in Enum.GetValues(type))
            length = Math.Max(length, ToIndex(value) + 1);
        return length;
    }

    /// <summary>Of numbers beyond 32 bits, the low ones: 0xFFFFFFFF is -1.</summary>
    internal static int ToIndex(object value) => unchecked((int)Convert.ToInt64(value));
}

/// <summary>An array with one slot per value of an enumeration.</summary>
public class EnumArray<T, U> : ICollection, ICloneable where T : struct, Enum
{
    protected U[] ary_ = new U[EnumArray.GetLength<T>()];

    public EnumArray() { }

    /// <summary>Takes what fits.</summary>
    public EnumArray(U[] values) => Array.Copy(values, ary_, Math.Min(values.Length, ary_.Length));

    /// <summary>Works on the caller's own array, whatever its length.</summary>
    public EnumArray(ref U[] values) => ary_ = values;

    public U this[int index] { get => ary_[index]; set => ary_[index] = value; }
    public U this[T index] { get => ary_[GetIndex(index)]; set => ary_[GetIndex(index)] = value; }

    static int GetIndex(T key) => EnumArray.ToIndex(key);

    public int Length => ary_.Length;
    public int Count => ary_.Length;
    public object SyncRoot => ary_.SyncRoot;
    public bool IsSynchronized => ary_.IsSynchronized;

    public void Init(U value) => Array.Fill(ary_, value);
    public void Clear() => Array.Clear(ary_);

    public void CopyTo(Array array, int index) => ary_.CopyTo(array, index);
    public IEnumerator GetEnumerator() => ary_.GetEnumerator();

    public object Clone()
    {
        var clone = new EnumArray<T, U>();
        for (var i = 0; i < ary_.Length; i++)
            clone[i] = ary_[i];
        return clone;
    }
}
