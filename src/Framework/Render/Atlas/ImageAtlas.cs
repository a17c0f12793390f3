namespace vanto.nexa.ui;

/// <summary>
/// A page that many pictures share, so that they are drawn in one go. It is either packed while the game runs, or made with
/// the game's content and loaded as a whole.
/// </summary>
/// <remarks>.Packing finds places, .Hint remembers them for the next run. UI thread only.</remarks>
public sealed partial class ImageAtlas
{
    public enum Types
    {
        Create,
        Load,
    }

    public readonly int id_;
    readonly Types type_;

    /// <summary>Of all pictures that belong to the page, also of those that found no place.</summary>
    readonly Dictionary<Image, AtlasRegion> regions_ = [];

    /// <summary>Places of pictures that left.</summary>
    readonly List<AtlasRegion> spaces_ = [];

    /// <summary>The page itself.</summary>
    public readonly Image imgAtlas_;

    /// <summary>Pictures came or left since the page was packed as a whole.</summary>
    bool change_;

    internal ImageAtlas(int id, Image picture, Types type)
    {
        (id_, imgAtlas_, type_) = (id, picture, type);
        picture.SetName("ImageAtlas" + id);
        heightMap_ = new HeightPoint[picture.GetWidth()];
        bspMap_ = new List<AtlasRegion>[(picture.GetHeight() + BSP_HEIGHT - 1) / BSP_HEIGHT][];
        for (var row = 0; row < bspMap_.Length; row++)
        {
            bspMap_[row] = new List<AtlasRegion>[(picture.GetWidth() + BSP_WIDTH - 1) / BSP_WIDTH];
            for (var column = 0; column < bspMap_[row].Length; column++)
                bspMap_[row][column] = [];
        }
        Reset();
    }

    /// <summary>An empty page. Its sides become powers of two.</summary>
    public static ImageAtlas CreateImageAtlas(int id, int width, int height, Image.Format format, Image.Filter filterMode)
    {
        if (format == Image.Format.Default)
            format = Image.Format.ARGB32;
        var picture = Image.CreateImage(Image.GetPowerOf2Value(width), Image.GetPowerOf2Value(height), format, filterMode);
        return new ImageAtlas(id, picture, Types.Create);
    }

    public Types Type => type_;
    internal IEnumerable<AtlasRegion> Regions => regions_.Values;
    public Image GetImage() => imgAtlas_;

    /// <summary>Puts the picture into the page. The region tells whether there was room.</summary>
    public AtlasRegion ImageToAtlas(Image image) => regions_.TryGetValue(image, out var region) ? region : Pack(image, 0, 0);

    /// <summary>Gives the picture a texture of its own again.</summary>
    public void AtlasToImage(Image image)
    {
        if (image == null)
            return;
        if (!image.IsDisposed && regions_.TryGetValue(image, out var region) && region.Valid && image.GetImage() == null)
            image.TakePixels(region.Width, region.Height, image.GetNativePixels(0, 0, region.Width, region.Height));
        RemoveAtlas(image);
    }

    public void AtlasToImages()
    {
        foreach (var image in regions_.Keys.ToArray())
            AtlasToImage(image);
    }

    /// <summary>The picture leaves the page. One without a texture of its own is decoded at its next drawing.</summary>
    public void RemoveAtlas(Image image)
    {
        if (image.atlasRegion_ is { } region)
        {
            // Reserved places wait: the same picture may come back.
            if (region is { Valid: true, Hint: false })
            {
                imgAtlas_.Clear(region.X, region.Y, region.Width, region.Height, 0);
                AddSpace(region);
            }
            change_ = true;
            region.Dispose();
        }
        regions_.Remove(image);
        image.imageAtlasId_ = -1;
    }

    /// <summary>Empties the page. What it can't get elsewhere, a picture takes with it.</summary>
    public void Reset()
    {
        foreach (var (image, region) in regions_.ToArray())
        {
            if (!image.HasSource)
                AtlasToImage(image);
            region.Dispose();
        }
        regions_.Clear();
        ClearSpaces();
        ReserveHints();
        change_ = false;
    }

    void ClearSpaces()
    {
        spaces_.Clear();
        foreach (var row in bspMap_)
            foreach (var cell in row)
                cell.Clear();
        for (var i = 0; i < heightMap_.Length; i++)
            heightMap_[i] = new HeightPoint(i, 0);
    }

    public void Dispose()
    {
        if (IApplication.GetCurrentApp() is not { termination_: true })
            AtlasToImages();
        foreach (var region in regions_.Values)
            region.Dispose();
        regions_.Clear();
        imgAtlas_.Dispose();
    }

    public void GetAtlasInfo(out int totalPixels, out int usedPixels, out int fragmentPixels, out int totalImages, out int atlasImages)
    {
        totalPixels = imgAtlas_.GetWidth() * imgAtlas_.GetHeight();
        usedPixels = regions_.Values.Where(region => region.Valid).Sum(region => region.Width * region.Height);
        fragmentPixels = spaces_.Sum(space => space.Width * space.Height);
        totalImages = regions_.Count;
        atlasImages = regions_.Values.Count(region => region.Valid);
    }

    public byte[] GetPng() => GetPng(false);

    /// <param name="trim">Without the empty part to the right and below.</param>
    public byte[] GetPng(bool trim)
    {
        var (width, height) = (imgAtlas_.GetWidth(), imgAtlas_.GetHeight());
        if (trim && regions_.Values.Any(region => region.Valid))
        {
            width = regions_.Values.Where(region => region.Valid).Max(region => region.X + region.Width);
            height = regions_.Values.Where(region => region.Valid).Max(region => region.Y + region.Height);
        }
        return new Picture(width, height, imgAtlas_.GetNativePixels(0, 0, width, height)).ToPng();
    }
}
