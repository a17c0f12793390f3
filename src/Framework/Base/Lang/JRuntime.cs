/*
 * Offers one shared object, obtained through GetRuntime, for ending the process, reading the
 * memory figures of JavaPlugin and requesting a generation 0 collection.
 */
using java.native;

namespace java.lang;

public sealed class JRuntime
{
    static readonly JRuntime instance = new();

    JRuntime() { }

    public static JRuntime GetRuntime() => instance;

    public void Exit(int status) => Environment.Exit(status);
    public long FreeMemory() => JavaPlugin.FreeMemory();
    public long TotalMemory() => JavaPlugin.TotalMemory();
    /// <summary>A hint: cleans up what was made last.</summary>
    public void Gc() => GC.Collect(0);
}
