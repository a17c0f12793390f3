/*
 * Writes pages to the dump folder: the picture trimmed and whole, the places as text, and lists of
 * pictures that need attention. Saving by number or saving all pages empties the folder first,
 * while saving a given page only adds its files to what is there.
 */
using System.Text;

namespace vanto.nexa.ui;

// Pages as files, for developers and for the page that comes with the game's content.
partial class ImageAtlasManager
{
    const string DumpFolder = "atlas/";

    public void SavePng()
    {
        ClearDumps();
        foreach (var atlas in imageAtlas_)
            if (atlas != null)
                SavePng(atlas);
    }

    public void SavePng(int id)
    {
        // Runs before the page is looked up, so an unknown number still empties the folder.
        ClearDumps();
        if (FindAtlas(id) is { } atlas)
            SavePng(atlas);
    }

    static void ClearDumps()
    {
        Storage.Delete(Storage.MEDIA_DATAFOLDER, DumpFolder);
        Storage.Write(Storage.MEDIA_DATAFOLDER, false, DumpFolder, null);
    }

    public void SavePng(ImageAtlas atlas)
    {
        var regions = atlas.Regions.ToArray();
        // A page without pictures leaves no files.
        if (regions.Length == 0)
            return;
        var name = DumpFolder + atlas.GetImage().GetName();
        void Save(string ending, byte[] data) => Storage.Write(Storage.MEDIA_DATAFOLDER, false, name + ending, data);

        Save(".png", atlas.GetPng(true));
        Save("_check.png", atlas.GetPng(false));
        Save(".txt", Encoding.UTF8.GetBytes(atlas.GetHint()));

        var outside = regions.Where(region => !region.Valid).Select(region => region.Image.GetFullName()).ToArray();
        if (outside.Length > 0)
            Save("_over.txt", Encoding.UTF8.GetBytes(string.Join('\n', outside)));

        // A later run can't tell these apart.
        var doubles = regions.GroupBy(region => (Name: region.Image.GetFullName(), region.Width, region.Height))
            .Where(group => group.Key.Name != "" && group.Count() > 1)
            .Select(group => $"{group.Key.Name} ({group.Key.Width}x{group.Key.Height})\n").ToArray();
        // Two pictures "a" of 32x32 give one line "a (32x32)"; a second "a" of 64x32 is no double.
        // Pictures without a name don't count.
        if (doubles.Length > 0)
            Save("_重複.txt", Encoding.UTF8.GetBytes(string.Concat(doubles)));
    }
}
