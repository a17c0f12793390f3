namespace vanto.nexa.ui;

/// <summary>
/// The shared pages, by number. Pictures whose pixels are in one are drawn from there, and many small ones cost no more than
/// one.
/// </summary>
/// <remarks>.Batch fills pages with many pictures at once, .Dumps writes pages to files.</remarks>
public partial class ImageAtlasManager
{
    /// <summary>Side of a page that nobody ordered.</summary>
    const int DefaultSize = 512;

    static ImageAtlasManager instance_;

    /// <summary>Empty numbers hold null.</summary>
    readonly List<ImageAtlas> imageAtlas_ = [];

    /// <summary>Off: all pictures keep textures of their own.</summary>
    public bool enable_ = true;

    /// <summary>A page came with the game's content. Packs look there first.</summary>
    public bool loadAtlas_;

    public static ImageAtlasManager GetInstance() => instance_ ??= new ImageAtlasManager();

    public void SetEnable(bool enable) => enable_ = enable;
    public int GetAtlasCount() => imageAtlas_.Count;
    public ImageAtlas GetAtlas(int id) => imageAtlas_[id];

    ImageAtlas FindAtlas(int id) => id >= 0 && id < imageAtlas_.Count ? imageAtlas_[id] : null;

    /// <summary>An empty page takes this number. The pictures of the old one get their textures back.</summary>
    public void CreateImageAtlas(int id, int width, int height, Image.Format format, Image.Filter filterMode)
    {
        if (enable_)
            UiThread.Run(() => SetAtlas(id, ImageAtlas.CreateImageAtlas(id, width, height, format, filterMode)));
    }

    void SetAtlas(int id, ImageAtlas atlas)
    {
        while (imageAtlas_.Count <= id)
            imageAtlas_.Add(null);
        imageAtlas_[id]?.Dispose();
        imageAtlas_[id] = atlas;
    }

    /// <summary>Makes sure that the page is there and has this size; below 1, any size.</summary>
    public void CheckAtlas(int id, int size)
    {
        if (FindAtlas(id)?.GetImage() is { } page && (size < 1 || page.GetWidth() == size && page.GetHeight() == size))
            return;
        var side = size < 1 ? DefaultSize : size;
        CreateImageAtlas(id, side, side, Image.Format.ARGB32, Image.Filter.Default);
    }

    public Image.Result ImageToAtlas(int id, Image image) => (Image.Result)UiThread.Run(() =>
    {
        try
        {
            CheckAtlas(id, 0);
            var region = FindAtlas(id)?.ImageToAtlas(image);
            return region == null ? Image.Result.Failure : region.Valid || region.Hint ? Image.Result.Success : Image.Result.Over;
        }
        catch (Exception e)
        {
            // It keeps its own texture.
            if (Config.PRINT)
                Log.Info(e);
            return Image.Result.Failure;
        }
    });

    /// <summary>The picture leaves its page with a texture of its own.</summary>
    public void AtlasToImage(Image image)
    {
        if (image.atlasRegion_ != null)
            UiThread.Run(() => image.atlasRegion_?.Atlas.AtlasToImage(image));
    }

    /// <summary>The picture leaves its page without its pixels.</summary>
    public void RemoveAtlas(Image image)
    {
        if (image.atlasRegion_ != null)
            UiThread.Run(() => image.atlasRegion_?.Atlas.RemoveAtlas(image));
    }

    /// <param name="id">-1: all pages.</param>
    public void Compaction(int id)
    {
        if (!enable_)
            return;
        UiThread.Run(() =>
        {
            for (var i = 0; i < imageAtlas_.Count; i++)
                if (id == -1 || id == i)
                    imageAtlas_[i]?.Compaction();
        });
    }

    /// <summary>All pages are gone, their numbers stay.</summary>
    public void Dispose()
    {
        for (var id = imageAtlas_.Count - 1; id >= 0; id--)
            Dispose(id);
    }

    public void Dispose(int id) => UiThread.Run(() =>
    {
        if (FindAtlas(id) is not { } atlas)
            return;
        atlas.Dispose();
        imageAtlas_[id] = null;
    });

    /// <summary>A page that came with the game's content.</summary>
    /// <param name="hint">Where its pictures are.</param>
    /// <param name="excludeFiles">Those that are not to be taken from it.</param>
    public void LoadImageAtlas(int id, Image image, string hint, string[] excludeFiles)
    {
        if (!enable_)
            return;
        UiThread.Run(() =>
        {
            var atlas = new ImageAtlas(id, image, ImageAtlas.Types.Load);
            atlas.SetHint(hint, excludeFiles);
            SetAtlas(id, atlas);
        });
        loadAtlas_ = true;
    }

    /// <summary>The picture of a file as a part of such a page; null when none holds it.</summary>
    public Image LoadImageFromAtlas(string file, byte[] data)
    {
        foreach (var atlas in imageAtlas_)
            if (atlas?.LoadImageFromAtlas(file, data) is { } image)
                return image;
        return null;
    }

    /// <summary>Whether <see cref="LoadImageFromAtlas"/> would give a picture.</summary>
    public bool Holds(string file, byte[] data) => imageAtlas_.Exists(atlas => atlas?.Holds(file, data) == true);
}
