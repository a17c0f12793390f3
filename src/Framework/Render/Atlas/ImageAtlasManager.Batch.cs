namespace vanto.nexa.ui;

partial class ImageAtlasManager
{
    public void ImageToAtlas(int id, int size, Image[] images, string hint) => ImageToAtlas(id, 1, size, images, hint);

    /// <summary>Fills pages from this number on. Pictures for which there is no room keep their textures.</summary>
    /// <param name="max">Pages to fill.</param>
    /// <param name="size">Side of a page; below 1, whatever it has.</param>
    /// <param name="hint">Places of an earlier run, or null.</param>
    public void ImageToAtlas(int id, int max, int size, Image[] images, string hint)
    {
        CheckAtlas(id, size);
        if (hint != null && FindAtlas(id) is { } first)
            UiThread.Run(() => first.SetHint(hint));

        var rest = AddAll(id, ImageAtlas.SortForAtlas(images));
        for (var end = id + max; rest.Length > 0; )
        {
            // Gaps below the skyline are lost, but what is left may fit underneath.
            if (FindAtlas(id) is { } page)
                UiThread.Run(page.RaiseHeightMap);
            rest = AddAll(id, rest);
            if (rest.Length == 0 || ++id >= end)
                return;
            CheckAtlas(id, size);
            rest = AddAll(id, rest);
        }
    }

    /// <summary>Those that found no room.</summary>
    static Image[] AddAll(int id, Image[] images) =>
        Array.FindAll(images, image => image != null && image.SetImageAtlasId(id) == Image.Result.Over);
}
