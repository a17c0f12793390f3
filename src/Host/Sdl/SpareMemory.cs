using System.Runtime.InteropServices;

namespace Larkmoor.Host.Sdl;

/// <summary>What the system has given the game and nobody uses any more.</summary>
static partial class SpareMemory
{
    /// <summary>Takes a hundredth of a second or two: for moments after which everything is different anyway.</summary>
    public static void GiveBack()
    {
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
        if (!OperatingSystem.IsLinux())
            return;
        try
        {
            malloc_trim(0);
        }
        catch (TypeLoadException)
        {
            // Another C library, which gives back by itself.
        }
    }

    [LibraryImport("libc")]
    private static partial int malloc_trim(nuint pad);
}
