namespace vanto.nexa.io;

/// <summary>
/// The key under which records and packaged files are stored. It belongs to the file format and is no secret: with
/// another key no save and no pack of ours opens. Game and pack builder both take it from here.
/// </summary>
public static class RecordKey
{
    public const int SIZE = 44;

    /// <summary>Four key bytes each, the lowest first.</summary>
    static readonly uint[] table =
    [
        0x9188ABFC, 0xFCECBEFE, 0xECB898D3, 0x31EAA3BD, 0x979F8DCB, 0xBCC1F356,
        0xB8266697, 0x5368A9FE, 0x19BA54BF, 0xB6162E3F, 0x351F5A76,
    ];

    /// <summary>A new array each time.</summary>
    public static byte[] Make()
    {
        var key = new byte[SIZE];
        for (var i = 0; i < SIZE; i++)
            key[i] = (byte)(table[i / 4] >> i % 4 * 8);
        return key;
    }
}
