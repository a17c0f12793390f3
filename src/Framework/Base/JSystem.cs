namespace java.lang;

public static class JSystem
{
    /// <summary>UTC, since 1970.</summary>
    public static long CurrentTimeMillis() => Machine.Clock.UtcMillis;

    /// <summary>
    /// Also moves a range within one array. Both hold the same type, signed and unsigned bytes counting as one: a copy
    /// that would convert each element is refused.
    /// </summary>
    public static void Arraycopy(Array src, int src_position, Array dst, int dst_position, int length) =>
        Array.ConstrainedCopy(src, src_position, dst, dst_position, length);

    public static void Exit(int status) => JRuntime.GetRuntime().Exit(status);
    public static void Gc() => JRuntime.GetRuntime().Gc();

    /// <summary>The kind of machine, null for every other key.</summary>
    public static string GetProperty(string key) =>
        key is "microedition.platform" or "Platform" ? "Desktop" : null;
}
