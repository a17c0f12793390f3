namespace game;

// Arrays of a fixed length: the save has no count of them.
partial class SaveStream
{
    public static void PutInts(OutputStream os, ReadOnlySpan<int> values)
    {
        foreach (var value in values)
            StreamUtil.WriteInt(os, value);
    }

    /// <summary>Each number in two bytes.</summary>
    public static void PutShorts(OutputStream os, int[] values)
    {
        foreach (var value in values)
            StreamUtil.WriteShort(os, (short)value);
    }

    public static void FillInts(InputStream stream, int[] values)
    {
        for (var i = 0; i < values.Length; i++)
            values[i] = StreamUtil.ReadInt(stream);
    }

    public static void FillShorts(InputStream stream, int[] values)
    {
        for (var i = 0; i < values.Length; i++)
            values[i] = StreamUtil.ReadShort(stream);
    }
}
