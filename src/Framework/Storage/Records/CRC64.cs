namespace vanto.nexa.util;

/// <summary>
/// The checksum of records: 32 bits in a 64-bit number. Its table asks the lowest bit the other way round than the usual
/// CRC-32 does, and all stored records depend on that.
/// </summary>
public static class CRC64
{
    /// <summary>Bytes that it takes in a record.</summary>
    public const int SIZE = 8;

    const long ALL = 0xFFFFFFFF;

    static long[] crcTable_;

    public static void MakeCrcTable()
    {
        var table = new long[256];
        for (var i = 0; i < table.Length; i++)
        {
            long entry = i;
            for (var bit = 0; bit < 8; bit++)
                entry = (entry & 1) == 0 ? entry >> 1 ^ 0xEDB88320 : entry >> 1;
            table[i] = entry;
        }
        crcTable_ = table;
    }

    /// <summary>Goes on from <paramref name="crc"/> over the first bytes.</summary>
    public static long Update(long crc, byte[] buf, int len)
    {
        if (crcTable_ == null)
            MakeCrcTable();
        var table = crcTable_;
        for (var i = 0; i < len; i++)
            crc = table[(byte)(crc ^ buf[i])] ^ crc >> 8;
        return crc;
    }

    public static long GetValue(byte[] buf) => Update(ALL, buf, buf.Length) ^ ALL;
}
