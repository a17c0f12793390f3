using System.Buffers;
using System.Text;

namespace vanto.nexa.util;

/// <summary>
/// The one byte encoding of saves, packs and messages: big-endian numbers, and blocks behind their int32 length, where
/// -1 stands for none. Values follow one another without tags, so reader and writer must agree on the order.
/// </summary>
public static partial class StreamUtil
{
    // An empty value type writes these in place of its numbers.
    public const int INT_NULL = 123456789;
    public const float FLOAT_NULL = 123456789;
    public const double DOUBLE_NULL = 123456789;

    const int PIECE = 64 * 1024;

    /// <summary>Exactly <paramref name="size"/> bytes; null for -1.</summary>
    public static byte[] Read(InputStream stream, int size)
    {
        if (size == -1)
            return null;
        // A damaged length must not claim memory for bytes that never come: the array grows with what arrives.
        var data = new byte[Math.Min(size, Math.Max(stream.Available(), PIECE))];
        for (var count = 0; ;)
        {
            count += Fill(stream, data, count, data.Length);
            if (count < data.Length)
                throw EndOfData(size, count);
            if (count == size)
                return data;
            Array.Resize(ref data, (int)Math.Min(size, data.Length * 2L));
        }
    }

    /// <summary>Fills the head of <paramref name="buf"/> with exactly <paramref name="size"/> bytes; null for -1.</summary>
    public static byte[] Read(InputStream stream, byte[] buf, int size)
    {
        if (size == -1)
            return null;
        var count = Fill(stream, buf, 0, size);
        return count == size ? buf : throw EndOfData(size, count);
    }

    /// <summary>A block behind its length, or without <paramref name="size"/> all that is left.</summary>
    public static byte[] Read(InputStream stream, bool size) => size ? Read(stream, ReadInt(stream)) : Read(stream);

    public static byte[] Read(InputStream stream)
    {
        var all = new MemoryStream();
        var piece = new byte[1024];
        for (int count; (count = stream.Read(piece, 0, piece.Length)) > 0;)
            all.Write(piece, 0, count);
        return all.ToArray();
    }

    public static void Write(OutputStream os, byte[] data) => os.Write(data, 0, data.Length);

    /// <param name="size">Puts the length in front; then there may be no data at all.</param>
    public static void Write(OutputStream os, byte[] data, bool size)
    {
        if (size)
            WriteInt(os, data?.Length ?? -1);
        if (data != null || !size)
            Write(os, data);
    }

    /// <summary>Reads until <paramref name="end"/> or the end of the data. Returns the number of bytes read.</summary>
    static int Fill(InputStream stream, byte[] data, int start, int end)
    {
        var position = start;
        while (position < end)
        {
            var count = stream.Read(data, position, end - position);
            if (count <= 0)
                break;
            position += count;
        }
        return position - start;
    }

    static EOFException EndOfData(int size, int read) => new($"request[{size}] read[{read}]");

    public static string ReadString(InputStream stream)
    {
        if (Read(stream, true) is not { } data)
            return null;
        var text = StringUtil.GetString(data);
        return Config.SAVEDATA_LOCALIZE ? ReadTranslate(text) : text;
    }

    public static void WriteString(OutputStream os, string data)
    {
        if (Config.SAVEDATA_LOCALIZE)
            WriteTranslate(data);
        if (data == null)
        {
            WriteInt(os, -1);
            return;
        }
        // A running game is packed again and again.
        var bytes = ArrayPool<byte>.Shared.Rent(Encoding.UTF8.GetMaxByteCount(data.Length));
        var size = Encoding.UTF8.GetBytes(data, bytes);
        WriteInt(os, size);
        os.Write(bytes, 0, size);
        ArrayPool<byte>.Shared.Return(bytes);
    }

    /// <summary>Enumerations travel by name, so that their numbers may change.</summary>
    public static T ReadEnum<T>(InputStream stream) where T : struct, Enum => Enum.Parse<T>(ReadString(stream));

    public static void WriteEnum(OutputStream os, Enum data) => WriteString(os, data.ToString());

    /// <summary>An object that the application knows by a number.</summary>
    public static T ReadId<T>(InputStream stream)
    {
        var id = ReadInt(stream);
        return id == -1 ? default : IApplication.GetCurrentApp().GetCommonControl().FromId<T>(id);
    }

    public static void WriteId<T>(OutputStream os, T data) =>
        WriteInt(os, data == null ? -1 : IApplication.GetCurrentApp().GetCommonControl().ToId(data));

    /// <summary>A new object, or the default value when none was written.</summary>
    public static T ReadObject<T>(InputStream stream) where T : ISerializable, new()
    {
        if (!ReadBoolean(stream))
            return default;
        var obj = new T();
        obj.Deserialize(stream);
        return obj;
    }

    /// <summary>
    /// Fills <paramref name="obj"/> and returns it; null when none was written. Data from before this object existed
    /// has ended by now, and leaves it as it is.
    /// </summary>
    public static ISerializable ReadObject(InputStream stream, ISerializable obj)
    {
        if (stream.Available() <= 0)
            return obj;
        if (!ReadBoolean(stream))
            return null;
        obj.Deserialize(stream);
        return obj;
    }

    public static void WriteObject(OutputStream os, ISerializable obj)
    {
        WriteBoolean(os, obj != null);
        obj?.Serialize(os);
    }
}
