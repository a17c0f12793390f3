namespace vanto.nexa.io;

/// <summary>Replaces a file so that whoever reads it, also after a crash or a power cut, finds the old or the new bytes.</summary>
public static class AtomicFile
{
    // In front of the name, so that no draft of a record reads as the number of another one.
    const string DRAFT_MARK = "~";

    public static bool IsDraft(string path) => Path.GetFileName(path).StartsWith(DRAFT_MARK);

    /// <summary>
    /// Makes missing folders. It returns once the disk has the new bytes; when it throws, the file is the old one, or, if the
    /// disk failed at the very last step, the new one.
    /// </summary>
    public static void Write(string path, byte[] data)
    {
        using var saving = JThread.BeginSaving();
        var folder = Path.GetDirectoryName(path);
        Directory.CreateDirectory(folder);
        var draft = Path.Combine(folder, DRAFT_MARK + Path.GetFileName(path));
        var file = new FileStream(draft, FileMode.Create, FileAccess.Write, FileShare.None, bufferSize: 0);
        try
        {
            using (file)
            {
                file.Write(data);
                Disk.Flush(file);
            }
            File.Move(draft, path, overwrite: true);
        }
        catch
        {
            // Not when opening fails: the draft is then another process's.
            File.Delete(draft);
            throw;
        }
        Disk.FlushFolder(folder);
    }
}
