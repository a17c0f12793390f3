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

    /// <summary>
    /// No game has a value beyond these: the save is damaged, and goes on with the nearest possible one. For what is an index, a
    /// size or a time.
    /// </summary>
    public static void Limit(ref int value, int from, int to)
    {
        if (value >= from && value <= to)
            return;
        Log.Info($"A save holds {value} where {from} to {to} are possible.", null);
        value = Math.Clamp(value, from, to);
    }

    /// <summary>-1 stands for none.</summary>
    public static void LimitRow(ref int id, BaseData[] table) => Limit(ref id, -1, table.Length - 1);

    /// <summary>Behind their int32 count; none for null.</summary>
    public static void WriteInts(OutputStream os, int[] values)
    {
        StreamUtil.WriteInt(os, values?.Length ?? 0);
        PutInts(os, values);
    }

    public static int[] ReadInts(InputStream stream)
    {
        var values = new int[ReadCount(stream, sizeof(int))];
        FillInts(stream, values);
        return values;
    }
}
