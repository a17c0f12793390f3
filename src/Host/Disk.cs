using System.Runtime.InteropServices;
using Microsoft.Win32.SafeHandles;

namespace Larkmoor.Host;

/// <summary>
/// Waits until the disk really has what was written, and throws when it refuses. The runtime's own flush passes over such
/// errors on Linux and macOS, and can't flush folders.
/// </summary>
public static partial class Disk
{
    public static void Flush(FileStream file)
    {
        if (!OperatingSystem.IsWindows())
            Flush(file.SafeFileHandle, file.Name);
        // Windows does tell its errors. On a Mac, this also empties the memory inside the drive.
        if (!OperatingSystem.IsLinux())
            file.Flush(flushToDisk: true);
    }

    /// <summary>Until then, a power cut can undo the renaming of a file. Windows keeps a journal of that by itself.</summary>
    public static void FlushFolder(string path)
    {
        if (OperatingSystem.IsWindows())
            return;
        using var folder = new SafeFileHandle(open(path, 0), ownsHandle: true);
        if (!folder.IsInvalid)
            Flush(folder, path);
    }

    static void Flush(SafeFileHandle file, string path)
    {
        if (fsync(file) == 0)
            return;
        // Broken, full, read-only, and out of quota on either system. The rest means that there is nothing to flush in such a place.
        var error = Marshal.GetLastPInvokeError();
        if (error is 5 or 28 or 30 or 69 or 122)
            throw new IOException($"{Marshal.GetPInvokeErrorMessage(error)} : '{path}'", error);
    }

    [LibraryImport("libc", SetLastError = true, StringMarshalling = StringMarshalling.Utf8)]
    private static partial int open(string path, int flags);

    [LibraryImport("libc", SetLastError = true)]
    private static partial int fsync(SafeFileHandle file);
}
