using Larkmoor.ArtKit;
using vanto.nexa.io;
using vanto.nexa.ui;
using vanto.nexa.util;

namespace Larkmoor.Gallery;

/// <summary>One pack with its rows of the registry.</summary>
sealed class Shelf(string name, RegistryRow[] rows)
{
    public string Name => name;

    /// <summary>Loaded when it is first looked at.</summary>
    public ResourceManager Pack => field ??= Load();

    public RegistryRow[] Rows(string kind) => Array.FindAll(rows, row => row.Kind == kind);

    ResourceManager Load()
    {
        var pack = new ResourceManager();
        if ((AssetReader.GetData(name) ?? AssetReader.GetData(name + ".dat")) is not { } data)
            return pack;
        using var jar = new JarInflater(data);
        pack.LoadReady(jar);
        // Packs whose pictures the game finds by name have no list.
        if (!jar.Exist("img.inf"))
            pack.SetLoadFileList(ResourceManager.RES_IMAGE, [.. Rows("img").Select(row => $"{row.Number}\t{row.File}")]);
        pack.LoadStart(jar, 3);
        return pack;
    }

    public static Shelf[] ReadAll() => [.. RegistryRow.Read(Checkout.Registry).GroupBy(row => row.Pack).Select(pack => new Shelf(pack.Key, [.. pack]))];
}
