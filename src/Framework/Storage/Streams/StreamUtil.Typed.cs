/*
 * Writes and reads values by their runtime Type. GetCodec finds a pair of delegates for a single
 * value: from the table, or made on the spot for enums and ISerializable types. WriteObject and
 * ReadObject handle one value and put a presence byte before an array; WriteArray and ReadArray
 * handle the length and the elements, and call themselves for arrays of arrays. The stream holds
 * no type names or length widths, so both sides must pass the same type and the same
 * arrayLengthBytes.
 */
namespace vanto.nexa.util;

// Values whose type is known only while running, and arrays of them behind a length of 1, 2, 4 or 8 bytes.
partial class StreamUtil
{
    /// <summary>
    /// Write unboxes its value, so the object must be of exactly the type the codec was looked up
    /// for: a boxed int given to the short codec throws InvalidCastException.
    /// </summary>
    sealed record Codec(Action<OutputStream, object> Write, Func<InputStream, object> Read);

    /// <summary>
    /// Looked up by exact type. The two sides of an entry must use the same width, and changing one
    /// makes existing data unreadable.
    /// </summary>
    static readonly Dictionary<Type, Codec> codecs = new()
    {
        [typeof(bool)] = new((os, v) => WriteBoolean(os, (bool)v), s => ReadBoolean(s)),
        [typeof(byte)] = new((os, v) => WriteByte(os, (byte)v), s => ReadUnsignedByte(s)),
        [typeof(sbyte)] = new((os, v) => WriteByte(os, (sbyte)v), s => ReadByte(s)),
        [typeof(short)] = new((os, v) => WriteShort(os, (short)v), s => ReadShort(s)),
        [typeof(ushort)] = new((os, v) => WriteShort(os, (ushort)v), s => ReadUnsignedShort(s)),
        [typeof(int)] = new((os, v) => WriteInt(os, (int)v), s => ReadInt(s)),
        [typeof(uint)] = new((os, v) => WriteInt(os, (uint)v), s => ReadUnsignedInt(s)),
        [typeof(long)] = new((os, v) => WriteLong(os, (long)v), s => ReadLong(s)),
        [typeof(ulong)] = new((os, v) => WriteLong(os, (ulong)v), s => ReadUnsignedLong(s)),
        [typeof(float)] = new((os, v) => WriteFloat(os, (float)v), s => ReadFloat(s)),
        [typeof(double)] = new((os, v) => WriteDouble(os, (double)v), s => ReadDouble(s)),
        [typeof(string)] = new((os, v) => WriteString(os, (string)v), ReadString),
        [typeof(FixedFloat)] = new((os, v) => WriteLong(os, ((FixedFloat)v).Value), s => new FixedFloat { Value = ReadLong(s) }),
    };

    /// <summary>Null for a type that has no encoding.</summary>
    static Codec GetCodec(Type type) =>
        codecs.TryGetValue(type, out var codec) ? codec
        : type.IsEnum ? new((os, v) => WriteInt(os, (int)Convert.ToInt64(v)), s => Enum.ToObject(type, ReadInt(s)))
        : type.IsAssignableTo(typeof(ISerializable)) ? new((os, v) => WriteObject(os, (ISerializable)v), s => ReadNew(s, type))
        : null;

    /// <summary>
    /// Reads the presence byte first, then fills a new object. The type comes from the caller and
    /// not from the stream, so it must be a concrete class with a constructor without arguments.
    /// </summary>
    static object ReadNew(InputStream stream, Type type)
    {
        if (!ReadBoolean(stream))
            return null;
        var obj = (ISerializable)Activator.CreateInstance(type);
        obj.Deserialize(stream);
        return obj;
    }

    /// <summary>Writes nothing and returns false when the type has no encoding.</summary>
    public static bool WriteObject(OutputStream os, object obj, Type type)
    {
        // An array gets a presence byte and a length of four bytes. Its element type is checked
        // later, in WriteArray, which throws for one without an encoding.
        if (type.IsArray)
        {
            WriteBoolean(os, obj != null);
            if (obj != null)
                WriteArray(os, (Array)obj, sizeof(int));
            return true;
        }
        // An enum is written as an int whatever its underlying type, so it takes four bytes even
        // when based on byte.
        var codec = GetCodec(type);
        codec?.Write(os, obj);
        return codec != null;
    }

    public static object ReadObject(InputStream stream, Type type)
    {
        if (type.IsArray)
            return ReadBoolean(stream) ? ReadArray(stream, null, type, sizeof(int)) : null;
        return (GetCodec(type) ?? throw Unsupported("ReadArray", type)).Read(stream);
    }

    /// <param name="arrayLengthBytes">Width of the length, also of arrays inside this one.</param>
    public static void WriteArray(OutputStream os, Array array, int arrayLengthBytes)
    {
        // Null is stored as length -1, which keeps it apart from an empty array with length 0.
        // Rows inside an array rely on this, as they have no presence byte.
        WriteLength(os, array?.Length ?? -1, arrayLengthBytes);
        if (array == null)
            return;
        var type = array.GetType().GetElementType();
        if (type.IsArray)
        {
            foreach (Array row in array)
                WriteArray(os, row, arrayLengthBytes);
            return;
        }
        var codec = GetCodec(type) ?? throw Unsupported("WriteArray", type);
        foreach (var item in array)
            codec.Write(os, item);
    }

    static void WriteLength(OutputStream os, int length, int width)
    {
        var limit = width switch { 1 => sbyte.MaxValue, 2 => short.MaxValue, _ => int.MaxValue };
        // The limit itself is refused too: with a width of 1 the longest array has 126 elements.
        if (length >= limit)
            throw new ArgumentException($"StreamUtil.WriteArray : out of range {length} >= {limit}");
        // -1 becomes FF in every byte, whatever the width. Widths other than 1, 2 and 8 fall back
        // to four bytes, as in ReadLength.
        WriteBytes(os, (ulong)length, width is 1 or 2 or 8 ? width : sizeof(int));
    }

    /// <summary>
    /// T is the array type itself, such as int[], not the type of its elements.
    /// </summary>
    public static T ReadArray<T>(InputStream stream, int arrayLengthBytes) => (T)ReadArray(stream, null, typeof(T), arrayLengthBytes);

    /// <summary>
    /// The array must not be null, as its type decides how to read. Use the result, which is null
    /// when a null array was stored.
    /// </summary>
    public static Array ReadArray(InputStream stream, Array array, int arrayLengthBytes) =>
        (Array)ReadArray(stream, array, array.GetType(), arrayLengthBytes);

    public static Array ReadArray(InputStream stream, Type type, int arrayLengthBytes) =>
        (Array)ReadArray(stream, null, type, arrayLengthBytes);

    /// <param name="dst">Takes as many elements as it has room for, and is the result; null for a new array.</param>
    /// <param name="type">Type of the array.</param>
    public static object ReadArray(InputStream stream, Array dst, Type type, int arrayLengthBytes)
    {
        // At the end of the data dst comes back untouched, so a field missing from the end keeps
        // its present values.
        if (stream.Available() <= 0)
            return dst;
        var count = ReadLength(stream, arrayLengthBytes);
        // A stored null wins over dst: the result is null, and dst is left as it was.
        if (count == -1)
            return null;
        if (count < 0)
            throw new ArgumentException($"StreamUtil.ReadArray : {count} elements");
        // Each element takes a byte at least. A damaged count must not claim memory.
        if (count > stream.Available())
            throw new EOFException($"request[{count}] read[{stream.Available()}]");

        var elementType = type.GetElementType();
        // All elements are read into an array of their own, even those dst has no room for, so
        // that the stream stands behind the whole array afterwards.
        var array = Array.CreateInstance(elementType, count);
        if (elementType.IsArray)
            for (var i = 0; i < count; i++)
                array.SetValue(ReadArray(stream, null, elementType, arrayLengthBytes), i);
        else
        {
            var codec = GetCodec(elementType) ?? throw Unsupported("ReadArray", elementType);
            for (var i = 0; i < count; i++)
                array.SetValue(codec.Read(stream), i);
        }
        if (dst == null)
            return array;
        // With five stored elements and room for three, the first three are kept; with two stored,
        // the third place of dst keeps its value.
        Array.Copy(array, dst, Math.Min(array.Length, dst.Length));
        return dst;
    }

    /// <summary>
    /// The reads are signed, so that FF with a width of 1 comes back as -1, the mark for null, and
    /// not as 255.
    /// </summary>
    static long ReadLength(InputStream stream, int width) => width switch
    {
        1 => ReadByte(stream),
        2 => ReadShort(stream),
        8 => ReadLong(stream),
        _ => ReadInt(stream),
    };

    static ArgumentException Unsupported(string operation, Type type) =>
        new($"StreamUtil.{operation} : unsupported by {type.FullName}");

    /// <summary>A form of its own, which nothing reads back: here the byte 01 stands for none.</summary>
    public static void WriteDoubleIntArray(OutputStream os, int[][] data)
    {
        // The flag is the reverse of the one in WriteObject. The lengths below are plain ints: a
        // single row holding 7 takes 1 + 4 + 4 + 4 = 13 bytes.
        WriteBoolean(os, data == null);
        if (data == null)
            return;
        WriteInt(os, data.Length);
        foreach (var row in data)
        {
            WriteInt(os, row.Length);
            foreach (var value in row)
                WriteInt(os, value);
        }
    }
}
