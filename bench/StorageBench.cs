/*
 * Times three ways of storing data and prints each as a ratio to a plainer job, with the
 * microseconds of both behind it. Run goes through a save, a pack and loose files in turn. Their
 * contents come from one random generator through Blocks, so a change in one part changes the
 * bytes of those after it.
 */
using Larkmoor.Host;
using Larkmoor.PackBuilder;
using vanto.nexa.io;
using vanto.nexa.util;

namespace Larkmoor.Bench;

/// <summary>Saves, and finding files by name. A name is tried in ten variants, none of which may ask the disk.</summary>
static class StorageBench
{
    const int Entries = 500;

    /// <summary>
    /// The fixed seed gives the same bytes from run to run, as long as the calls of Blocks keep
    /// their order and sizes.
    /// </summary>
    static readonly Random random = new(1);

    public static void Run()
    {
        Save();
        Pack();
        LooseFiles();
    }

    static void Save()
    {
        var save = new Property(null, new int[64], null, ["resort"], Blocks(24, 12_500));
        var bytes = save.ToByteArray();
        var sum = 0L;
        // The spread makes the copy that the printed line counts beside the checksum.
        var bare = Measure.Time(() => sum += CRC64.GetValue([.. bytes]));
        var saved = Measure.Time(() => new Property().Load(save.ToByteArray()));
        Console.WriteLine($"a save of {bytes.Length / 1000} KB written and read: {saved / bare:F1} times one copy and its checksum"
            + $" ({saved:F0} µs, {bare:F0} µs)");
    }

    static void Pack()
    {
        var files = Blocks(Entries, 2000).Select((data, i) => (Name: $"img/{i}.png", Data: data)).ToList();
        var bytes = PackWriter.Write(files);
        var variants = files.SelectMany(file => AssetReader.GetAccessFilesList(file.Name)).ToList();
        var asked = Measure.Time(() => variants.ForEach(name => File.Exists(name)));
        var read = Measure.Time(() =>
        {
            // Opened inside the timed lambda, so the figure holds the cost of opening as well as
            // of reading the 500 entries.
            using var pack = new JarInflater(bytes);
            foreach (var (name, _) in files)
                pack.GetData(name);
        });
        Console.WriteLine($"a pack of {Entries} entries opened and read: {read / asked:F1} times asking the disk for their {variants.Count} variants"
            + $" ({read:F0} µs, {asked:F0} µs)");
    }

    static void LooseFiles()
    {
        // AssetReader gets bare names below, so the folder has to be set before it is timed.
        var folder = Machine.ContentFolder = Directory.CreateTempSubdirectory("larkmoor-bench-").FullName;
        var names = Enumerable.Range(0, Entries).Select(i => $"img/{i}.png").ToList();
        foreach (var name in names)
            ContentFolder.Write(folder, name, Blocks(1, 2000)[0]);
        var bare = Measure.Time(() => names.ForEach(name => File.ReadAllBytes(Path.Combine(folder, name))), 50);
        var read = Measure.Time(() => names.ForEach(name => AssetReader.GetData(name)), 50);
        Directory.Delete(folder, recursive: true);
        Console.WriteLine($"{Entries} loose files found and read: {read / bare:F1} times reading them where they are"
            + $" ({read:F0} µs, {bare:F0} µs)");
    }

    static byte[][] Blocks(int count, int size)
    {
        var blocks = new byte[count][];
        // The assignment stores the new array in its slot and hands the same array to the
        // generator to fill.
        for (var i = 0; i < count; i++)
            random.NextBytes(blocks[i] = new byte[size]);
        return blocks;
    }
}
