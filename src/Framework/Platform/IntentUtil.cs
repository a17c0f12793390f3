namespace vanto.nexa.util;

/// <summary>
/// Turns bytes into a text that another game of the same maker takes over as a launch argument or a shared text, and
/// back. Both games must have the same <see cref="Config.EXCHANGE_KEY"/>.
/// </summary>
public static class IntentUtil
{
    public static string PackSendData(byte[] bytes) => EncodeSendData(AddCrcTo(Compressor.Compress(bytes)));

    /// <summary>Fails when the text was damaged on its way, or packed with another key.</summary>
    public static byte[] UnpackReceivedData(string text) => Compressor.Expand(RemoveCrcFrom(DecodeReceivedData(text)));

    public static byte[] AddCrcTo(byte[] bytes)
    {
        var os = new ByteArrayOutputStream(CRC64.SIZE + bytes.Length);
        StreamUtil.WriteLong(os, CRC64.GetValue(bytes));
        StreamUtil.Write(os, bytes);
        return os.ToByteArray();
    }

    public static byte[] RemoveCrcFrom(byte[] bytes)
    {
        var stream = new ByteArrayInputStream(bytes);
        var crc = StreamUtil.ReadLong(stream);
        var data = StreamUtil.Read(stream);
        return CRC64.GetValue(data) == crc ? data : throw new Exception();
    }

    /// <summary>Scrambles the bytes in place.</summary>
    public static string EncodeSendData(byte[] bytes)
    {
        Encrypter.Encode(bytes, GetKey());
        return Base64.Encode(bytes);
    }

    public static byte[] DecodeReceivedData(string text)
    {
        var bytes = Base64.Decode(text) ?? throw new FormatException("The received text is no Base64.");
        Encrypter.Decode(bytes, GetKey());
        return bytes;
    }

    static byte[] GetKey() => Config.GetKey(Config.EXCHANGE_KEY, 44);
}
