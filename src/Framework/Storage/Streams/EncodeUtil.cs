/*
 * Turns numbers into byte arrays and back with BitConverter, which works in the byte order of the
 * machine. A writer sends the fresh array through Order, which reverses it when endian is true,
 * and the overloads with a buffer then copy the result in with Put. A reader sends its input
 * through Take first, which picks out and reverses the bytes in the same case. No state is kept
 * between calls, but callers must know which array a call changes or returns.
 */
namespace vanto.nexa.util;

/// <summary>Numbers to bytes and back. <c>endian</c> true puts the most significant byte first.</summary>
public static class EncodeUtil
{
    /// <summary>
    /// On a little-endian machine 258 (0x0102) leaves BitConverter as 02 01, and endian true makes
    /// it 01 02.
    /// </summary>
    public static byte[] ShortToByteAry(short data, bool endian) => Order(BitConverter.GetBytes(data), endian);
    public static byte[] ShortToByteAry(ushort data, bool endian) => Order(BitConverter.GetBytes(data), endian);
    public static byte[] IntToByteAry(int data, bool endian) => Order(BitConverter.GetBytes(data), endian);
    public static byte[] IntToByteAry(uint data, bool endian) => Order(BitConverter.GetBytes(data), endian);
    public static byte[] LongToByteAry(long data, bool endian) => Order(BitConverter.GetBytes(data), endian);
    public static byte[] LongToByteAry(ulong data, bool endian) => Order(BitConverter.GetBytes(data), endian);
    public static byte[] FloatToByteAry(float data, bool endian) => Order(BitConverter.GetBytes(data), endian);
    public static byte[] DoubleToByteAry(double data, bool endian) => Order(BitConverter.GetBytes(data), endian);

    // The same over the first bytes of a buffer, which is also the result.
    public static byte[] ShortToByteAry(short data, byte[] buffer, bool endian) => Put(ShortToByteAry(data, endian), buffer);
    public static byte[] ShortToByteAry(ushort data, byte[] buffer, bool endian) => Put(ShortToByteAry(data, endian), buffer);
    public static byte[] IntToByteAry(int data, byte[] buffer, bool endian) => Put(IntToByteAry(data, endian), buffer);
    public static byte[] IntToByteAry(uint data, byte[] buffer, bool endian) => Put(IntToByteAry(data, endian), buffer);
    public static byte[] LongToByteAry(long data, byte[] buffer, bool endian) => Put(LongToByteAry(data, endian), buffer);
    public static byte[] LongToByteAry(ulong data, byte[] buffer, bool endian) => Put(LongToByteAry(data, endian), buffer);
    public static byte[] FloatToByteAry(float data, byte[] buffer, bool endian) => Put(FloatToByteAry(data, endian), buffer);
    public static byte[] DoubleToByteAry(double data, byte[] buffer, bool endian) => Put(DoubleToByteAry(data, endian), buffer);

    // With endian true these turn an array of exactly the number's width round in place: see ConvertEndian.
    public static short ByteAryToShort(byte[] data, bool endian) => BitConverter.ToInt16(Take(data, 2, endian), 0);
    public static ushort ByteAryToUShort(byte[] data, bool endian) => BitConverter.ToUInt16(Take(data, 2, endian), 0);
    /// <summary>
    /// With endian true the bytes 00 00 01 02 give 258 on a little-endian machine. The array may be
    /// longer in either order, as just the first four bytes count.
    /// </summary>
    public static int ByteAryToInt(byte[] data, bool endian) => BitConverter.ToInt32(Take(data, 4, endian), 0);
    public static uint ByteAryToUInt(byte[] data, bool endian) => BitConverter.ToUInt32(Take(data, 4, endian), 0);
    public static long ByteAryToLong(byte[] data, bool endian) => BitConverter.ToInt64(Take(data, 8, endian), 0);
    public static ulong ByteAryToULong(byte[] data, bool endian) => BitConverter.ToUInt64(Take(data, 8, endian), 0);
    public static float ByteAryToFloat(byte[] data, bool endian) => BitConverter.ToSingle(Take(data, 4, endian), 0);
    public static double ByteAryToDouble(byte[] data, bool endian) => BitConverter.ToDouble(Take(data, 8, endian), 0);

    /// <summary>
    /// The first bytes in reversed order. An array of exactly that length is reversed in place and returned; a longer
    /// one stays as it is.
    /// </summary>
    public static byte[] ConvertEndian(byte[] data, int length)
    {
        if (data.Length != length)
        {
            var head = new byte[length];
            // Throws when data is shorter than length, so too short an input ends here.
            Array.Copy(data, head, length);
            data = head;
        }
        Array.Reverse(data);
        return data;
    }

    /// <summary>
    /// GetBytes has just made this array, so reversing it in place touches nothing a caller holds.
    /// </summary>
    static byte[] Order(byte[] data, bool endian) => endian ? ConvertEndian(data, data.Length) : data;
    /// <summary>
    /// With endian false the input goes on uncopied and unchanged, as BitConverter reads just the
    /// bytes it needs from index 0.
    /// </summary>
    static byte[] Take(byte[] data, int width, bool endian) => endian ? ConvertEndian(data, width) : data;

    static byte[] Put(byte[] data, byte[] buffer)
    {
        // The width of the number sets the count: a longer buffer keeps the rest of its bytes, a
        // shorter one throws once it is full.
        for (var i = 0; i < data.Length; i++)
            buffer[i] = data[i];
        return buffer;
    }
}
