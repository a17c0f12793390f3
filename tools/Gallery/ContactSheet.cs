/*
 * Draws the wanted pictures of a pack and writes them as one image file, while the console lists
 * their palette faults and the pictures that the catalog lacks. Make picks the rows of the
 * registry with IsWanted, draws those that the catalog knows, and has Arrange place them under
 * their numbers. The sheet is scaled at the end, so all measures in Arrange are in unscaled
 * pixels.
 */
using Larkmoor.ArtKit;
using Larkmoor.PackBuilder;

namespace Larkmoor.Gallery;

/// <summary>Pictures of a pack on one sheet, drawn afresh, with what looks wrong about them.</summary>
static class ContactSheet
{
    const int Width = 760, Gap = 6;

    /// <param name="which">Numbers as in "4,7,20-31", or a part of the constant's name; "" is all.</param>
    public static void Make(string pack, string file, int scale, string which)
    {
        var catalog = Workshop.ReadCatalog();
        var rows = RegistryRow.Read(Checkout.Registry).Where(row => row.Pack == pack && row.Kind == "img" && IsWanted(row, which)).ToArray();
        // Pictures are drawn in parallel, but AsOrdered keeps the registry's order for the console
        // and the sheet.
        var drawn = rows.Where(row => catalog.Pictures.ContainsKey(row.Constant)).AsParallel().AsOrdered()
            .Select(row => (Row: row, Picture: catalog.Pictures[row.Constant].Draw())).ToArray();

        foreach (var (row, picture) in drawn)
        {
            foreach (string fault in PaletteCheck.Faults(row, picture))
                Console.WriteLine($"{row.Number} {row.Constant}: {fault}");
        }
        foreach (var row in rows.Where(row => !catalog.Pictures.ContainsKey(row.Constant)))
            Console.WriteLine($"{row.Number} {row.Constant}: nobody has drawn it yet");
        File.WriteAllBytes(file, PictureFile.Encode(Arrange([.. drawn.Select(d => ($"{d.Row.Number}", d.Picture))]).Scale(scale)));
    }

    /// <summary>
    /// The first character decides: a digit means numbers, anything else a part of the name. "" has
    /// no first character and is contained in every name, so it fits all. "20-31" becomes [20, 31],
    /// and "4" becomes [4], whose first and last are the same.
    /// </summary>
    static bool IsWanted(RegistryRow row, string which) => !char.IsDigit(which.FirstOrDefault()) ? row.Constant.Contains(which)
        : which.Split(',').Select(part => Array.ConvertAll(part.Split('-'), int.Parse)).Any(part => row.Number >= part[0] && row.Number <= part[^1]);

    /// <summary>In rows, each under its label, on a ground that shows both light and dark edges.</summary>
    static Pixmap Arrange(List<(string Label, Pixmap Picture)> pictures)
    {
        // A picture wider than 748 widens the sheet, so that it still fits between the two gaps.
        int widest = Math.Max(Width, pictures.Select(p => p.Picture.Width + 2 * Gap).DefaultIfEmpty(0).Max());
        var places = new List<(int X, int Y)>();
        int x = Gap, y = Gap, height = 0;
        foreach (var (_, picture) in pictures)
        {
            // A narrow picture takes 14 pixels all the same, to leave room for its label.
            int w = Math.Max(picture.Width, 14);
            // A row 16 high that starts at 6 puts the next one at 36: 7 pixels for the label above
            // the picture, and 7 below it.
            if (x + w > widest - Gap)
                (x, y, height) = (Gap, y + height + 14, 0);
            places.Add((x, y));
            x += w + Gap;
            height = Math.Max(height, picture.Height);
        }
        var sheet = new Pixmap(widest, y + height + 12);
        sheet.Fill(0, 0, sheet.Width, sheet.Height, 0xff8890a4);
        foreach (var ((label, picture), (px, py)) in pictures.Zip(places))
        {
            Lettering.Small.Write(sheet, px, py, label, 0xffffffff);
            sheet.Fill(px, py + 7, picture.Width, picture.Height, 0xff7c8498);
            sheet.Draw(picture, px, py + 7);
        }
        return sheet;
    }
}
