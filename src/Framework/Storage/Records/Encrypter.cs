namespace vanto.nexa.util;

/// <summary>
/// Hides bytes from casual reading by XOR with a repeating key. This is no encryption. Encoding twice gives the bytes
/// back, and every operation works in place.
/// </summary>
public static class Encrypter
{
    // One zero byte changes nothing: records are readable until a key is set.
    static byte[] key_ = [0];
    static byte[] storedKey_;
    static readonly Stack<byte[]> keyStack_ = new();

    public static void SetEncryptionKey(sbyte[] key) => SetEncryptionKey(ToBytes(key));

    /// <summary>The key of all records from now on. The array is kept, not copied.</summary>
    public static void SetEncryptionKey(byte[] key)
    {
        key_ = key;
        keyStack_.Clear();
    }

    public static void PushEncryptionKey(sbyte[] key) => PushEncryptionKey(ToBytes(key));

    public static void PushEncryptionKey(byte[] key)
    {
        keyStack_.Push(key_);
        key_ = key;
    }

    public static void PopEncryptionKey()
    {
        if (keyStack_.TryPop(out var key))
            key_ = key;
    }

    public static void BackupKey() => storedKey_ = key_;
    public static void RestoreKey() => key_ = storedKey_ ?? key_;

    public static void Encode(byte[] src) => Encode(src, key_);
    public static void Encode(byte[] src, sbyte[] key) => Encode(src, ToBytes(key));
    public static void Decode(byte[] src) => Encode(src, key_);
    public static void Decode(byte[] src, byte[] key) => Encode(src, key);
    public static void Decode(byte[] src, sbyte[] key) => Encode(src, ToBytes(key));

    public static void Encode(byte[] src, byte[] key)
    {
        for (int i = 0, k = 0; i < src.Length; i++)
        {
            src[i] ^= key[k];
            if (++k == key.Length)
                k = 0;
        }
    }

    static byte[] ToBytes(sbyte[] key) => Array.ConvertAll(key, b => (byte)b);
}
