/*
 * Builds the shipped folder from the registry, the drawings, the tables, the sounds and the fonts.
 * DrawPictures makes the PNG files or takes them from the cache in Pieces; Entries and Compile
 * then put the packs together, and later steps add tables, sounds, the atlas and fonts. The steps
 * share the registry, the catalog and the set of written names, by which DeleteOutdated finds at
 * the end what an earlier build left behind. A picture's recipe contains a hash of the sources it
 * depends on, so an unchanged one is not drawn again.
 */
using System.Security.Cryptography;
using System.Text;
using java.io;
using Larkmoor.ArtKit;
using Larkmoor.Music;
using Larkmoor.Tables;
using vanto.nexa.util;

namespace Larkmoor.PackBuilder;

/// <summary>Turns the sources in <c>content/</c> into the folder that ships with the game.</summary>
public sealed class Workshop(string content, string target)
{
    /// <summary>Packs whose entries are found by name: they need no lists.</summary>
    static readonly string[] plainArchives = ["system", "banner"];

    /// <summary>The framework's own pack. Its pictures stay encoded, so that unused ones can leave the graphics card.</summary>
    const string FrameworkPack = "dazorovu";

    readonly RegistryRow[] registry = RegistryRow.Read(Path.Combine(content, "registry.tsv"));
    readonly Catalog catalog = ReadCatalog();
    /// <summary>
    /// Names relative to the target, with forward slashes. A file that is missing here is deleted
    /// by DeleteOutdated if the earlier list has it.
    /// </summary>
    readonly HashSet<string> written = [];

    /// <summary>
    /// Zero until DrawPictures has run; pictures taken from the cache don't count.
    /// </summary>
    public int Drawn { get; private set; }

    public static Catalog ReadCatalog()
    {
        var catalog = new Catalog();
        // A new class of drawings is found without being listed anywhere, but it needs a public
        // constructor without parameters.
        foreach (var type in typeof(Pictures.SpriteSets).Assembly.GetTypes().Where(t => t.IsAssignableTo(typeof(IDrawings)) && !t.IsAbstract))
            ((IDrawings)Activator.CreateInstance(type)!).Register(catalog);
        return catalog;
    }

    public void Build()
    {
        FacilityRows.Check(registry, catalog);
        var pictures = DrawPictures();
        foreach (var pack in registry.Where(row => row.Kind != "snd").GroupBy(row => row.Pack))
            Write(pack.Key == FrameworkPack ? pack.Key : pack.Key + ".dat", PackWriter.Write(Entries(pack.Key, [.. pack], pictures)));
        // Only the time of a list that has no adverts yet: the service sends them.
        Write("lineup.dat", PackWriter.WriteFolder(Path.Combine(content, "packs", "lineup")));
        WriteTables();
        WriteAppList();
        WriteSounds();
        WriteAtlas(pictures);
        WriteFonts();
        foreach (int size in Pictures.WindowIcon.Sizes)
            Write($"icon/{size:000}.png", PictureFile.Encode(Pictures.WindowIcon.Draw(size)));
        // Must come after the last step that adds to the written names, or files of this build
        // would be deleted, and before the new file list is written, since it compares with the
        // earlier one.
        DeleteOutdated();
        ContentFolder.WriteFileList(target);
    }

    string Tools => Path.Combine(content, "../tools");

    /// <summary>
    /// Gives the PNG bytes by the constant of the picture's row. Packs and atlas both take them
    /// from here.
    /// </summary>
    Dictionary<string, byte[]> DrawPictures()
    {
        // Checked ahead of the parallel query, which would wrap an exception in an
        // AggregateException that the handler in Program doesn't catch.
        if (registry.FirstOrDefault(row => row.Kind == "img" && !catalog.Pictures.ContainsKey(row.Constant)) is { } missing)
            throw new InvalidDataException($"{missing.Constant} has a row in the registry, but no drawing in content/pictures");
        var sources = new Sources(Path.Combine(content, "pictures"), Path.Combine(Tools, "ArtKit"));
        // The encoder is part of each recipe, because other PNG settings give other bytes for the
        // same drawing.
        string encoder = new Sources(Path.Combine(Tools, "PackBuilder")).Hash("PictureFile.cs");
        // One file can hold many drawings, so its hash is worked out once and not for each
        // picture.
        var hashes = catalog.Pictures.Values.Select(entry => Path.GetFileName(entry.Source)).Distinct().ToDictionary(file => file, sources.Hash);
        // If the compiled programs don't match the files on disk, the id of the drawing module
        // joins the recipe. What it draws is then found again only by the same module.
        var drawing = typeof(Pictures.SpriteSets).Assembly;
        // What older code draws is not for later builds.
        string code = sources.AreCompiledIn(drawing, typeof(Catalog).Assembly) ? "" : $" {drawing.ManifestModule.ModuleVersionId}";
        int drawn = 0;
        var pictures = registry.Where(row => row.Kind == "img").AsParallel().Select(row =>
        {
            var entry = catalog.Pictures[row.Constant];
            // Draws and encodes only when no piece has this recipe. The constant is in it because
            // drawings from the same source file share the hash.
            byte[] file = Pieces.Get($"{row.Constant} {hashes[Path.GetFileName(entry.Source)]} {encoder}{code}", () => PictureFile.Encode(entry.Draw()), out bool isNew);
            // The rows are handled on several threads, so a plain increment could lose counts.
            if (isNew)
                Interlocked.Increment(ref drawn);
            return (row.Constant, file);
        }).ToDictionary();
        Drawn = drawn;
        // Once something was drawn, Get has created the cache folder that DeleteUnused goes
        // through.
        if (drawn > 0)
            Pieces.DeleteUnused();
        return pictures;
    }

    /// <summary>
    /// Yields the lists first, then the rows in the order of the registry, then the loose files of
    /// the pack's folder, if it has one.
    /// </summary>
    IEnumerable<(string, byte[])> Entries(string pack, RegistryRow[] rows, Dictionary<string, byte[]> pictures)
    {
        // A kind without rows gets no list.
        foreach (string kind in plainArchives.Contains(pack) ? [] : new[] { "img", "seb" })
            if (rows.Where(row => row.Kind == kind).ToArray() is { Length: > 0 } lines)
                yield return (kind + ".inf", List(lines, pack == FrameworkPack && kind == "img" ? ",bin" : ""));
        foreach (var row in rows)
            yield return (row.File, row.Kind == "img" ? pictures[row.Constant] : Compile(row));
        var files = new DirectoryInfo(Path.Combine(content, "packs", pack));
        // Sorted by name, so that the pack doesn't depend on the order in which the file system
        // returns the files.
        foreach (var file in (files.Exists ? files.GetFiles() : []).OrderBy(file => file.Name, StringComparer.Ordinal))
            yield return (file.Name, File.ReadAllBytes(file.FullName));
    }

    /// <summary>Without a line feed at the end: the game would number the empty line as well.</summary>
    static byte[] List(IEnumerable<RegistryRow> rows, string options) =>
        Encoding.UTF8.GetBytes(string.Join('\n', rows.Select(row => $"{row.Number}\t{row.File}{options}")));

    byte[] Compile(RegistryRow row)
    {
        // Sprites from the catalog win over the cells of the registry row.
        if (catalog.Sprites.TryGetValue(row.Constant, out var source))
            return source.Compile();
        // The row's sheet is the number of a picture in the same pack, since numbers are looked up
        // together with the pack.
        var sheet = registry.FirstOrDefault(r => r.Kind == "img" && r.Pack == row.Pack && r.Number == row.Sheet)
            ?? throw new InvalidDataException($"{row.Constant} is cut from picture {row.Sheet} of {row.Pack}, which the registry doesn't have.");
        return row.Sprites(sheet.Width).Compile();
    }

    void WriteTables()
    {
        // LanguageFiles.Make reads from this temporary folder too, so it is deleted only after
        // both loops, also when one of them fails.
        var folder = Directory.CreateTempSubdirectory("larkmoor-tables");
        try
        {
            TableFiles.Write(folder.FullName);
            foreach (var pack in folder.EnumerateDirectories())
                Write(pack.Name + ".dat", PackWriter.WriteFolder(pack.FullName));
            foreach (var (name, data) in LanguageFiles.Make(Path.Combine(folder.FullName, "xls"), Path.Combine(content, "language")))
                Write(name, data);
        }
        finally
        {
            folder.Delete(recursive: true);
        }
    }

    /// <summary>The publisher's games. The source has the day of the list in its first line, then numbers of columns, then a line for each game.</summary>
    void WriteAppList()
    {
        // Splits only at the first line feed: "7\na\nb" gives the number 7 and the single text
        // "a\nb".
        string[] source = File.ReadAllText(Path.Combine(content, "applist.csv")).TrimEnd().Split('\n', 2);
        using var os = new ByteArrayOutputStream();
        StreamUtil.WriteInt(os, int.Parse(source[0]));
        StreamUtil.WriteString(os, source[1]);
        Write("applist.txt", os.ToByteArray());
    }

    /// <summary>Sounds lie side by side in a folder, where the list ends in ".txt".</summary>
    void WriteSounds()
    {
        string folder = Path.Combine(content, "sound");
        ClipList.Read(folder).Build(Path.Combine(target, "sound"));
        var rows = registry.Where(row => row.Kind == "snd").ToArray();
        // ClipList writes the sound files without going through Write, so their names are added
        // here; otherwise DeleteOutdated could remove them.
        written.UnionWith(rows.Select(row => "sound/" + row.File));
        Write("sound/snd.txt", List(rows, ""));
    }

    void WriteAtlas(Dictionary<string, byte[]> pictures)
    {
        var held = registry.Where(row => row.Kind == "img" && AtlasPage.Holds(row)).Select(row => (row.File, pictures[row.Constant])).ToArray();
        // Names are hashed along with the contents, so a renamed picture also leads to a new page.
        var all = new MemoryStream();
        foreach (var (name, file) in held)
        {
            all.Write(Encoding.UTF8.GetBytes(name));
            all.Write(file);
        }
        // The page also depends on the code that packs it, including the framework's atlas sources
        // that AtlasPage.cs mentions.
        var packer = new Sources(Path.Combine(Tools, "PackBuilder"), Path.Combine(Tools, "../src/Framework/Render/Atlas"));
        string recipe = Convert.ToHexString(SHA256.HashData(all.ToArray())) + packer.Hash("AtlasPage.cs");
        // Picture and places have to come from the same packing. Make runs once if either is
        // missing from the cache, and not at all if both are there.
        var page = new Lazy<(byte[] Picture, byte[] Places)>(() => AtlasPage.Make(held));
        Write("atlas/ImageAtlas0.png", Pieces.Get("page " + recipe, () => page.Value.Picture, out _));
        Write("atlas/ImageAtlas0.txt", Pieces.Get("places " + recipe, () => page.Value.Places, out _));
    }

    void WriteFonts()
    {
        string letters = Path.Combine(content, "letters");
        // A missing package only costs a message, and the build goes on. Fonts that an earlier
        // build listed are then deleted as outdated.
        if (DotFont.Make(letters, isJapanese: false) is { } dots)
        {
            Write("Fonts/default.dots", dots);
            Write("Fonts/default-small.dots", DotFont.MakeSmall());
            Write("Fonts/default-ja.dots", DotFont.Make(letters, isJapanese: true)!);
            Write("Fonts/licence-mplus.txt", DotFont.ReadLicence());
        }
        else
            Console.Error.WriteLine("Texts will not be in dots: install the package xfonts-mplus.");

        // The pattern doesn't match null, which leads to the message below.
        if (FontFile.Get() is var (font, licence))
        {
            Write("Fonts/default.ttf", font);
            Write("Fonts/licence.txt", licence);
        }
        else
            Console.Error.WriteLine("There is no font for rare letters: install the package fonts-dotgothic16, or npm. The game will take one of the system's.");
    }

    /// <summary>
    /// Every name that goes through here is kept from DeleteOutdated. It has to be spelled as in
    /// the file list, because the two are compared as plain strings.
    /// </summary>
    void Write(string name, byte[] data)
    {
        written.Add(name);
        ContentFolder.Write(target, name, data);
    }

    /// <summary>What an earlier build wrote and this one did not. Other files are none of our business.</summary>
    void DeleteOutdated()
    {
        string earlier = Path.Combine(target, "filelist");
        // Without an earlier list, as in a new folder, nothing is deleted.
        foreach (string name in File.Exists(earlier) ? File.ReadAllLines(earlier) : [])
            if (!written.Contains(name))
                File.Delete(Path.Combine(target, name));
    }
}
