namespace game;

/// <summary>Counts and arrays of the game save. A damaged count is refused before it claims memory.</summary>
public static partial class SaveStream
{
    /// <param name="itemSize">Bytes that each item takes at least.</param>
    public static int ReadCount(InputStream stream, int itemSize) => Check(StreamUtil.ReadInt(stream), stream, itemSize);

    /// <inheritdoc cref="ReadCount"/>
    public static int ReadCount16(InputStream stream, int itemSize) => Check(StreamUtil.ReadShort(stream), stream, itemSize);

    static int Check(int count, InputStream stream, int itemSize) =>
        count >= 0 && (long)count * itemSize <= stream.Available()
            ? count
            : throw new IllegalFileException($"A save names {count} items where {stream.Available()} bytes are left.");

    /// <summary>Behind their int32 count; none for null.</summary>
    public static void WriteInts(OutputStream os, int[] values)
    {
        StreamUtil.WriteInt(os, values?.Length ?? 0);
        PutInts(os, values ?? []);
    }

    public static int[] ReadInts(InputStream stream)
    {
        var values = new int[ReadCount(stream, sizeof(int))];
        FillInts(stream, values);
        return values;
    }
}
