using System.Security.Cryptography;
using System.Text;

namespace Larkmoor.PackBuilder;

/// <summary>
/// Built files by the hash of what they were made from, in the user's cache folder. All checkouts share them, so a fresh
/// one draws only what nobody has drawn yet.
/// </summary>
static class Pieces
{
    static readonly TimeSpan unusedLimit = TimeSpan.FromDays(30);

    static readonly string folder = Path.Combine(
        Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } cache ? cache : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".cache"),
        "larkmoor-links", "pictures");

    public static byte[] Get(string recipe, Func<byte[]> make, out bool isNew)
    {
        string file = Path.Combine(folder, Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(recipe)), 0, 16));
        isNew = !File.Exists(file);
        if (!isNew)
        {
            // The time of writing tells when a piece was last of use.
            if (File.GetLastWriteTimeUtc(file) < DateTime.UtcNow.AddDays(-1))
                File.SetLastWriteTimeUtc(file, DateTime.UtcNow);
            return File.ReadAllBytes(file);
        }

        byte[] piece = make();
        Directory.CreateDirectory(folder);
        // Another build may want the same piece at this moment: only complete files get the final name.
        string draft = $"{file}.{Environment.ProcessId}";
        File.WriteAllBytes(draft, piece);
        File.Move(draft, file, overwrite: true);
        return piece;
    }

    /// <summary>Every change leaves pieces behind that nothing asks for any more.</summary>
    public static void DeleteUnused()
    {
        foreach (var file in new DirectoryInfo(folder).EnumerateFiles().Where(file => file.LastWriteTimeUtc < DateTime.UtcNow - unusedLimit))
            file.Delete();
    }
}
