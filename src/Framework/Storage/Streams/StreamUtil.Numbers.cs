/*
 * Reads and writes numbers of fixed width. Every read ends in ReadBytes, and writes of more than
 * one byte in WriteBytes; both work on a ulong, which the public methods cast from or to their own
 * type. Nothing in the stream marks a type or width, so a reader must make its calls in the order
 * in which the writer made them.
 */
using System.Buffers.Binary;

namespace vanto.nexa.util;

// Numbers, the most significant byte first unless the name ends in LE.
partial class StreamUtil
{
    /// <summary>
    /// The cast brings the sign back: FF arrives as 255 and becomes -1, while ReadUnsignedByte
    /// keeps 255.
    /// </summary>
    public static sbyte ReadByte(InputStream stream) => (sbyte)ReadBytes(stream, 1);
    public static byte ReadUnsignedByte(InputStream stream) => (byte)ReadBytes(stream, 1);
    public static short ReadShort(InputStream stream) => (short)ReadBytes(stream, 2);
    public static ushort ReadUnsignedShort(InputStream stream) => (ushort)ReadBytes(stream, 2);
    public static int ReadInt(InputStream stream) => (int)ReadBytes(stream, 4);
    public static uint ReadUnsignedInt(InputStream stream) => (uint)ReadBytes(stream, 4);
    public static long ReadLong(InputStream stream) => (long)ReadBytes(stream, 8);
    public static ulong ReadUnsignedLong(InputStream stream) => ReadBytes(stream, 8);
    /// <summary>
    /// Just the byte 1 is true; 2, for example, reads as false.
    /// </summary>
    public static bool ReadBoolean(InputStream stream) => ReadBytes(stream, 1) == 1;
    public static float ReadFloat(InputStream stream) => BitConverter.Int32BitsToSingle(ReadInt(stream));
    public static double ReadDouble(InputStream stream) => BitConverter.Int64BitsToDouble(ReadLong(stream));

    public static short ReadShortLE(InputStream stream) => BinaryPrimitives.ReverseEndianness(ReadShort(stream));
    /// <summary>
    /// ReadInt takes the first byte as the highest, so its result is turned round: 01 00 00 00 is
    /// read as 0x01000000 and becomes 1.
    /// </summary>
    public static int ReadIntLE(InputStream stream) => BinaryPrimitives.ReverseEndianness(ReadInt(stream));
    public static long ReadLongLE(InputStream stream) => BinaryPrimitives.ReverseEndianness(ReadLong(stream));

    /// <summary>Old records hold numbers with a fraction as ten-thousandths.</summary>
    public static float ReadFloat_iOS_OLD(InputStream stream) => ReadInt(stream) / 10000f;

    public static void WriteByte(OutputStream os, sbyte data) => os.Write((byte)data);
    public static void WriteByte(OutputStream os, byte data) => os.Write(data);
    /// <summary>
    /// A negative number is widened with one bits, and WriteBytes takes the low two bytes: -2 goes
    /// out as FF FE.
    /// </summary>
    public static void WriteShort(OutputStream os, short data) => WriteBytes(os, (ulong)data, 2);
    public static void WriteShort(OutputStream os, ushort data) => WriteBytes(os, data, 2);
    public static void WriteInt(OutputStream os, int data) => WriteBytes(os, (ulong)data, 4);
    public static void WriteInt(OutputStream os, uint data) => WriteBytes(os, data, 4);
    public static void WriteLong(OutputStream os, long data) => WriteBytes(os, (ulong)data, 8);
    public static void WriteLong(OutputStream os, ulong data) => WriteBytes(os, data, 8);
    public static void WriteBoolean(OutputStream os, bool data) => os.Write(data ? 1 : 0);
    /// <summary>
    /// The bit pattern travels as an int, so the value comes back exactly.
    /// </summary>
    public static void WriteFloat(OutputStream os, float data) => WriteInt(os, BitConverter.SingleToInt32Bits(data));
    public static void WriteDouble(OutputStream os, double data) => WriteLong(os, BitConverter.DoubleToInt64Bits(data));

    // Byte by byte: saves hold tens of thousands of numbers, and an array for each would be garbage.
    static ulong ReadBytes(InputStream stream, int width)
    {
        ulong value = 0;
        for (var i = 0; i < width; i++)
        {
            var next = stream.Read();
            if (next == -1)
                throw EndOfData(width, i);
            // Earlier bytes move up by eight bits: 00 00 01 02 gives 0, 0, 1 and then 1 * 256 + 2
            // = 258.
            value = value << 8 | (byte)next;
        }
        return value;
    }

    static void WriteBytes(OutputStream os, ulong value, int width)
    {
        // Width 4 takes the shifts 24, 16, 8 and 0. Bits above the width are left out.
        for (var shift = (width - 1) * 8; shift >= 0; shift -= 8)
            os.Write((byte)(value >> shift));
    }
}
