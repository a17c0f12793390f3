using System.Runtime.InteropServices;

namespace Larkmoor.Host;

/// <summary>
/// Linux hands out memory in pages of 4 KB when they are first touched, and each one holds up all threads that want memory
/// too. It has larger ones for who asks.
/// </summary>
static unsafe partial class LargePages
{
    const nint PageSize = 2 << 20;
    const int MADV_HUGEPAGE = 14;

    /// <summary>Before the memory is first written. What comes of it only shows in the time it takes.</summary>
    public static void Ask(int* from, int count)
    {
        var begin = ((nint)from + PageSize - 1) & -PageSize;
        var end = (nint)(from + count) & -PageSize;
        if (OperatingSystem.IsLinux() && begin < end)
            _ = madvise(begin, end - begin, MADV_HUGEPAGE);
    }

    [LibraryImport("libc")]
    private static partial int madvise(nint address, nint length, int advice);
}
