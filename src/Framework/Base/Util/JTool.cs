namespace java.util;

/// <summary>Makes nested arrays from one count per level.</summary>
public static class JTool
{
    /// <summary>Levels without a count stay null; counts without a level are ignored.</summary>
    public static T MakeArray<T>(int[] counts) =>
        counts.Length == 0 ? default : (T)(object)MakeArrayRecursive(typeof(T).GetElementType(), counts, 0);

    static Array MakeArrayRecursive(Type type, int[] counts, int index)
    {
        var array = Array.CreateInstance(type, counts[index]);
        if (index + 1 < counts.Length && type.IsArray)
            for (var i = 0; i < array.Length; i++)
                array.SetValue(MakeArrayRecursive(type.GetElementType(), counts, index + 1), i);
        return array;
    }
}
