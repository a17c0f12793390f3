using System.Security.Cryptography;

namespace Larkmoor.Music;

/// <summary>
/// <c>clips.txt</c>: which notation file sounds under which number of the content registry. A clip that was rendered
/// before, on any checkout of this machine, is taken from the cache.
/// </summary>
sealed class ClipList(string folder, IReadOnlyList<Clip> clips)
{
    /// <summary>A minute of music with all its parts takes half a gigabyte while it is mixed.</summary>
    const int AtOnce = 4;

    const string Prefix = "RESSOUND_SND_";

    public IReadOnlyList<Clip> Clips => clips;

    public static ClipList Read(string folder)
    {
        var clips = new List<Clip>();
        foreach (string line in File.ReadLines(Path.Combine(folder, "clips.txt")))
        {
            if (line.Split(' ', StringSplitOptions.RemoveEmptyEntries) is not [var constant, var name])
                continue;
            string path = new[] { ".score", ".sound" }.Select(e => Path.Combine(folder, name + e)).FirstOrDefault(File.Exists)
                ?? throw new FileNotFoundException($"clips.txt names '{name}' for {constant}, but there is no {name}.score or {name}.sound.");
            // Lower case, because the game lower-cases the names of its sound list before it looks them up.
            clips.Add(new Clip(path, "sound_" + constant[Prefix.Length..].ToLowerInvariant() + ".ogg"));
        }
        return new ClipList(folder, clips);
    }

    /// <returns>How many clips had to be rendered.</returns>
    public int Build(string target)
    {
        Directory.CreateDirectory(target);
        string cache = Path.Combine(
            Environment.GetEnvironmentVariable("XDG_CACHE_HOME") is { Length: > 0 } home ? home : Path.Combine(Environment.GetFolderPath(Environment.SpecialFolder.UserProfile), ".cache"),
            "larkmoor-links", "sound");
        Directory.CreateDirectory(cache);
        byte[] tool = HashTool();

        int made = 0;
        using var turn = WaitForTurn(Path.Combine(cache, "busy"));
        Parallel.ForEach(clips.OrderByDescending(c => new FileInfo(c.Path).Length), new ParallelOptions { MaxDegreeOfParallelism = AtOnce }, clip =>
        {
            string kept = Path.Combine(cache, Convert.ToHexString(SHA256.HashData([.. tool, .. File.ReadAllBytes(clip.Path)]), 0, 16) + ".ogg");
            if (!File.Exists(kept))
            {
                var take = clip.Render();
                string draft = kept + "." + Environment.ProcessId;
                Ogg.Write(draft, take.Mix, take.Title, take.Loop);
                File.Move(draft, kept, overwrite: true);
                Interlocked.Increment(ref made);
            }
            string place = Path.Combine(target, clip.File);
            if (!File.Exists(place) || !File.ReadAllBytes(place).AsSpan().SequenceEqual(File.ReadAllBytes(kept)))
                File.Copy(kept, place, overwrite: true);
        });
        return made;
    }

    /// <summary>Two builds at the same moment would mix the same music twice.</summary>
    static FileStream WaitForTurn(string file)
    {
        while (true)
        {
            try
            {
                return new FileStream(file, FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (IOException)
            {
                Thread.Sleep(100);
            }
        }
    }

    /// <summary>
    /// What makes every clip sound different: the shared patterns and the synthesiser. Its source text counts, not the
    /// compiled tool, which differs from checkout to checkout.
    /// </summary>
    byte[] HashTool()
    {
        string[] onlyTell = ["Program.cs", "Report.cs", "Check.cs", "Picture.cs", "ClipList.cs"];
        var files = Directory.GetFiles(folder, "*.patterns").Concat(Directory.GetFiles(Path.Combine(folder, "../../tools/MusicMaker"), "*.cs"));
        return SHA256.HashData([.. files.Where(f => !onlyTell.Contains(Path.GetFileName(f))).OrderBy(f => Path.GetFileName(f), StringComparer.Ordinal).SelectMany(File.ReadAllBytes)]);
    }
}
