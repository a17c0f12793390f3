namespace vanto.nexa.util;

public static class MD5
{
    /// <summary>32 hexadecimal digits in lower case.</summary>
    public static string GetValue(byte[] buf) => Convert.ToHexStringLower(System.Security.Cryptography.MD5.HashData(buf));
}
