/*
 * Writes arrays of numbers, and arrays of such arrays, to a stream and reads them back. The public
 * methods come in thin pairs that hand an element writer or reader to the generic Write and Read,
 * where the layout is kept; the nested kinds pass another such pair as the element step. Reading
 * has to follow the order of writing exactly, so a change to Write needs the same change in Read.
 */
namespace ext.util;

// Arrays in streams: a byte that is 1 when there is none, else the int32 count and the values.
partial class Lib
{
    public static void WriteIntArray(OutputStream os, int[] ary) => Write(os, ary, StreamUtil.WriteInt);
    public static int[] ReadIntArray(InputStream stream) => Read(stream, StreamUtil.ReadInt);
    public static void WriteIntArrayLength(OutputStream os, int[] ary) => WriteIntArray(os, ary);
    public static void WriteExIntArray(OutputStream os, int[] ary) => WriteIntArray(os, ary);
    public static int[] ReadExIntArray(InputStream stream) => ReadIntArray(stream);
    /// <summary>
    /// A null list goes out as a null array and comes back as null, not as an empty list.
    /// </summary>
    public static void WriteIntList(OutputStream os, List<int> list) => WriteIntArray(os, list?.ToArray());
    public static List<int> ReadIntList(InputStream stream) => ReadIntArray(stream)?.ToList();
    public static void WriteLongArray(OutputStream os, long[] ary) => Write(os, ary, StreamUtil.WriteLong);
    public static long[] ReadLongArray(InputStream stream) => Read(stream, StreamUtil.ReadLong);
    public static void WriteExLongArray(OutputStream os, long[] ary) => WriteLongArray(os, ary);
    public static long[] ReadExLongArray(InputStream stream) => ReadLongArray(stream);
    public static void WriteShortArray(OutputStream os, short[] ary) => Write(os, ary, StreamUtil.WriteShort);
    public static short[] ReadShortArray(InputStream stream) => Read(stream, StreamUtil.ReadShort);
    public static void WriteByteArray(OutputStream os, sbyte[] ary) => Write(os, ary, StreamUtil.WriteByte);
    public static sbyte[] ReadByteArray(InputStream stream) => Read(stream, StreamUtil.ReadByte);
    /// <summary>
    /// Each row has a flag and a count of its own, so rows may be null or differ in length.
    /// </summary>
    public static void WriteIntDoubleArray(OutputStream os, int[][] ary) => Write(os, ary, WriteIntArray);
    public static int[][] ReadIntDoubleArray(InputStream stream) => Read(stream, ReadIntArray);
    public static void WriteLongDoubleArray(OutputStream os, long[][] ary) => Write(os, ary, WriteLongArray);
    public static long[][] ReadLongDoubleArray(InputStream stream) => Read(stream, ReadLongArray);
    public static void WriteByteDoubleArray(OutputStream os, sbyte[][] ary) => Write(os, ary, WriteByteArray);
    public static sbyte[][] ReadByteDoubleArray(InputStream stream) => Read(stream, ReadByteArray);

    /// <summary>As long as the defaults, which stand where the stream has nothing. What it has more is dropped.</summary>
    public static int[] ReadIntArrayLength(InputStream stream, int[] def)
    {
        // A saved null stays null; the defaults don't step in for it.
        if (ReadIntArray(stream) is not { } stored)
            return null;
        // A copy keeps the caller's defaults unchanged. With defaults 1, 2, 3, stored 7, 8 gives
        // 7, 8, 3.
        var values = (int[])def.Clone();
        stored.AsSpan(0, Math.Min(stored.Length, values.Length)).CopyTo(values);
        return values;
    }

    static void Write<T>(OutputStream os, T[] values, Action<OutputStream, T> write)
    {
        // An empty array gets false and a count of 0, so it stays distinct from null.
        StreamUtil.WriteBoolean(os, values == null);
        if (values == null)
            return;
        StreamUtil.WriteInt(os, values.Length);
        foreach (var value in values)
            write(os, value);
    }

    static T[] Read<T>(InputStream stream, Func<InputStream, T> read)
    {
        if (StreamUtil.ReadBoolean(stream))
            return null;
        // An sbyte or a null row takes a single byte, so a larger minimum would refuse valid
        // arrays.
        var values = new T[SaveStream.ReadCount(stream, 1)];
        for (var i = 0; i < values.Length; i++)
            values[i] = read(stream);
        return values;
    }
}
