namespace java.lang;

public static class JSystem
{
    public static long CurrentTimeMillis() => Machine.Clock.UtcMillis;

    public static void Arraycopy(Array src, int src_position, Array dst, int dst_position, int length) =>
        Array.Copy(src, src_position, dst, dst_position, length);

    /// <summary>The kind of machine, null for every other key.</summary>
    public static string GetProperty(string key) =>
        key is "microedition.platform" or "Platform" ? "Desktop" : null;
}
