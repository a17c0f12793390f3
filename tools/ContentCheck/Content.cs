using System.Text;
using Larkmoor.ArtKit;
using vanto.nexa.io;
using vanto.nexa.ui;
using vanto.nexa.util;

namespace Larkmoor.ContentCheck;

/// <summary>The registry, and the packs as they ship.</summary>
public sealed class Content(string registry, string data)
{
    readonly Dictionary<string, JarInflater> packs = [];

    public RegistryRow[] Rows { get; } = RegistryRow.Read(registry);
    public IEnumerable<RegistryRow> Of(string kind) => Rows.Where(row => row.Kind == kind);

    /// <summary>The data tables as the game reads them.</summary>
    public Tables Japanese => field ??= new Tables(ReadTable(""), "");
    public Tables English => field ??= new Tables(ReadTable(EnglishFolder), EnglishFolder);

    /// <summary>English in the words of the German pack; English alone where the folder has no packs.</summary>
    public Tables German => field ??= !File.Exists(Path.Combine(data, "language.dat")) ? English
        : new Tables(new LanguagePack(Read("language_pack_template_en.txt"), Pack("language").GetData("de.csv"), ReadTable(EnglishFolder)).Read, "de.csv/");

    const string EnglishFolder = "English.lproj/";

    /// <summary>The texts of a row, in Japanese.</summary>
    /// <param name="line">From 1 on.</param>
    public string[] ReadRow(string table, int line)
    {
        char end = table is "talk.txt" or "news.txt" or "evtmsgs.txt" ? '|' : '\n';
        return ReadTable("")(table).Split(end).ElementAtOrDefault(line - 1)?.Split('\t', '&') ?? [];
    }

    Func<string, string> ReadTable(string folder) => file => Pack("xls").GetData(folder + file) is { } text ? Encoding.UTF8.GetString(text) : "";

    public JarInflater Pack(string name)
    {
        if (packs.TryGetValue(name, out var pack))
            return pack;
        return packs[name] = new JarInflater(Read(File.Exists(Path.Combine(data, name)) ? name : name + ".dat"));
    }

    byte[] Read(string file)
    {
        byte[] bytes = File.ReadAllBytes(Path.Combine(data, file));
        if (AssetReader.IsScrambled(file))
            Encrypter.Decode(bytes, RecordKey.Make());
        return bytes;
    }

    /// <summary>Of the picture as it was drawn; 0 when the pack doesn't hold it.</summary>
    public (int Width, int Height) SizeOf(RegistryRow picture) =>
        Pack(picture.Pack).GetData(picture.File) is { } file && Image.GetAreaSize(file) is [var width, var height] ? (width, height) : (0, 0);

    /// <summary>0 when the pack has no such set.</summary>
    public int FramesOf(string pack, int set) =>
        Array.Find(Rows, row => row.Kind == "seb" && row.Pack == pack && row.Number == set) is { } row && Pack(pack).GetData(row.File) is { } file
            ? new Seb(file).GetMaxFrame() : 0;

    public Fault Fault(RegistryRow row, string what) => new(registry, Array.IndexOf(Rows, row) + 2, $"{row.Constant}: {what}");
}
