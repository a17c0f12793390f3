using Larkmoor.ArtKit;
using Larkmoor.Tables;

namespace Larkmoor.PackBuilder;

/// <summary>The registry's rows for the pictures of facilities. They follow from the table of facilities, and never change.</summary>
public static class FacilityRows
{
    /// <summary>A facility that a later one has pushed out of its place would turn into another in all saves.</summary>
    static IEnumerable<(Place Place, int Tiles, string Row)> FindNew(RegistryRow[] registry)
    {
        var known = registry.ToDictionary(row => row.Constant, row => row.Number);
        foreach (var facility in PictureRows.All())
        {
            var row = RegistryRow.Parse(facility.Row);
            if (!known.TryGetValue(row.Constant, out int number))
                yield return facility;
            else if (number != row.Number)
                throw new InvalidDataException($"{facility.Place} has moved. Saves hold the places of facilities: new ones go to the end of content/tables/FacilityNames.cs");
        }
    }

    /// <returns>How many pictures were new.</returns>
    public static int Add(string registry)
    {
        var lines = File.ReadAllLines(registry).ToList();
        var found = FindNew(RegistryRow.Read(registry)).ToArray();
        foreach (var (_, _, text) in found)
        {
            var row = RegistryRow.Parse(text);
            lines.Insert(1 + lines.FindLastIndex(line => line.Split('\t') is var cells && cells[0] == row.Pack && cells[1] == row.Kind && int.Parse(cells[2]) < row.Number), text);
        }
        File.WriteAllLines(registry, lines);
        return found.Length;
    }

    public static void Check(RegistryRow[] registry, Catalog catalog)
    {
        foreach (var (place, _, _) in FindNew(registry))
            throw new InvalidDataException($"{place} is new. Its texts and pictures get their numbers from: {LanguageFiles.NumberCommand}");
        foreach (var (place, tiles, row) in PictureRows.All())
        {
            if (RegistryRow.Parse(row) is { Kind: "img" } picture && !catalog.Pictures.ContainsKey(picture.Constant))
                throw new InvalidDataException($"{place} has no picture: a class in content/pictures/Models needs the method {place}(), with a Model({tiles switch { 1 => "1, 1", 2 => "2, 1", _ => "2, 2" }})");
        }
    }
}
