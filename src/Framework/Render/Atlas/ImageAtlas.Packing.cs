namespace vanto.nexa.ui;

// Where a picture goes. Each pixel column knows how far down it is filled; the picture goes to the highest point of this
// skyline where it fits without touching another one. Places of pictures that left are used again.
partial class ImageAtlas
{
    // Cells of the grid by which neighbours are found, in pixels.
    public const int BSP_WIDTH = 32;
    public const int BSP_HEIGHT = 32;

    /// <summary>Pixels between two pictures, so that neither shows at the edge of the other.</summary>
    public const int MARGIN = 1;

    /// <summary>A picture that leaves less than this of a free place takes it before all others.</summary>
    const int GoodScore = 5000;

    /// <summary>A column and its first free row.</summary>
    public readonly record struct HeightPoint(int X, int Y);

    /// <summary>One point for each column, highest first.</summary>
    readonly HeightPoint[] heightMap_;

    /// <summary>For each cell the places that touch it.</summary>
    readonly List<AtlasRegion>[][] bspMap_;
    readonly Rectangle GetBspRect_Result = new();

    /// <param name="width">0: the picture's own size.</param>
    public AtlasRegion Pack(Image image, int width, int height)
    {
        var region = new AtlasRegion
        {
            Atlas = this,
            Image = image,
            Width = width == 0 ? image.GetWidth() : width,
            Height = height == 0 ? image.GetHeight() : height,
        };
        // Asked while the picture has its texture: afterwards nobody could tell.
        region.AlphaType = image.GetAlphaType();
        regions_[image] = region;
        image.atlasRegion_ = region;
        Pack(region);
        return region;
    }

    /// <summary>Looks for a place and copies the pixels there. Without one the picture stays outside.</summary>
    public void Pack(AtlasRegion region)
    {
        if (TakeHint(region))
            return;
        region.Valid = false;
        change_ = true;
        var space = FindSpace(region, out var score);
        if (space != null && score < GoodScore)
            TakeSpace(region, space);
        else if (FindPoint(region) is { } point)
        {
            (region.X, region.Y) = (point.X, point.Y);
            RaiseColumns(region);
        }
        else if (space != null)
            TakeSpace(region, space);
        else
        {
            // Pixels are saved while the whole page is packed anew. They may be the only ones.
            if (region.Pixels != null && region.Image.GetImage() == null)
                region.Image.TakePixels(region.Width, region.Height, region.Pixels);
            region.Pixels = null;
            return;
        }
        MovePixels(region);
        RegistBSP(region);
    }

    void MovePixels(AtlasRegion region)
    {
        imgAtlas_.SetNativePixels(region.X, region.Y, region.Width, region.Height,
            region.Pixels ?? region.Image.GetNativePixels(0, 0, region.Width, region.Height));
        region.Pixels = null;
        region.Valid = true;
        region.Image.Release();
        region.Image.ForgetRenderCache();
    }

    /// <summary>The free place of which least is lost.</summary>
    AtlasRegion FindSpace(AtlasRegion region, out long score)
    {
        AtlasRegion best = null;
        score = long.MaxValue;
        foreach (var space in spaces_)
        {
            if (space.Width < region.Width || space.Height < region.Height)
                continue;
            var loss = (long)(space.Width - region.Width) * (space.Height - region.Height) * 1001;
            if (loss < score)
                (best, score) = (space, loss);
        }
        return best;
    }

    void AddSpace(AtlasRegion region)
    {
        UnregistBSP(region);
        var space = new AtlasRegion { X = region.X, Y = region.Y, Width = region.Width, Height = region.Height, Valid = true };
        spaces_.Add(space);
        RegistBSP(space);
    }

    /// <summary>What the picture leaves of it is lost.</summary>
    void TakeSpace(AtlasRegion region, AtlasRegion space)
    {
        (region.X, region.Y) = (space.X, space.Y);
        UnregistBSP(space);
        spaces_.Remove(space);
    }

    HeightPoint? FindPoint(AtlasRegion region)
    {
        foreach (var point in heightMap_)
        {
            if (point.X + region.Width <= imgAtlas_.GetWidth() && point.Y + region.Height <= imgAtlas_.GetHeight()
                && !IsOccupied(point.X - MARGIN, point.Y - MARGIN, region.Width + 2 * MARGIN, region.Height + 2 * MARGIN))
                return point;
        }
        return null;
    }

    bool IsOccupied(int x, int y, int width, int height)
    {
        var cells = GetBspRect(x, y, width, height);
        for (var row = cells.top; row <= cells.bottom; row++)
            for (var column = cells.left; column <= cells.right; column++)
                foreach (var other in bspMap_[row][column])
                    if (other.IsOccupied && CheckHitRect(x, y, width, height, other.X, other.Y, other.Width, other.Height))
                        return true;
        return false;
    }

    void RaiseColumns(AtlasRegion region)
    {
        foreach (ref var point in heightMap_.AsSpan())
            if (point.X >= region.X && point.X < region.X + region.Width)
                point = point with { Y = region.Y + region.Height + MARGIN };
        // One row counts as much as a hundred columns: pages fill from the left, not in whole rows.
        Array.Sort(heightMap_, static (a, b) => (a.Y - b.Y) * 100 + (a.X - b.X) is not 0 and var order ? order : a.Y - b.Y);
    }

    /// <summary>What comes next goes below all that is there.</summary>
    public void RaiseHeightMap()
    {
        var highest = heightMap_.Max(point => point.Y);
        for (var i = 0; i < heightMap_.Length; i++)
            heightMap_[i] = new HeightPoint(i, highest);
    }

    /// <summary>High pictures first, of equal height the wide ones, and at the end those that belong to no page.</summary>
    public static Image[] SortForAtlas(Image[] images)
    {
        static int GetKey(Image image) => image == null || image.ImageAtlasId == -1 ? 0 : image.GetWidth() + image.GetHeight() * 100;
        images.OrderByDescending(GetKey).ToArray().CopyTo(images, 0);
        return images;
    }

    public void RegistBSP(AtlasRegion region)
    {
        var cells = GetBspRect(region.X, region.Y, region.Width, region.Height);
        for (var row = cells.top; row <= cells.bottom; row++)
            for (var column = cells.left; column <= cells.right; column++)
                bspMap_[row][column].Add(region);
    }

    public void UnregistBSP(AtlasRegion region)
    {
        var cells = GetBspRect(region.X, region.Y, region.Width, region.Height);
        for (var row = cells.top; row <= cells.bottom; row++)
            for (var column = cells.left; column <= cells.right; column++)
                bspMap_[row][column].Remove(region);
    }

    /// <summary>The first and last cells that the rectangle and its margin touch. The next call reuses the result.</summary>
    public Rectangle GetBspRect(int x, int y, int width, int height)
    {
        GetBspRect_Result.Set(
            Math.Max((x - MARGIN) / BSP_WIDTH, 0),
            Math.Max((y - MARGIN) / BSP_HEIGHT, 0),
            Math.Min((x + width + BSP_WIDTH) / BSP_WIDTH, bspMap_[0].Length - 1),
            Math.Min((y + height + BSP_HEIGHT) / BSP_HEIGHT, bspMap_.Length - 1));
        return GetBspRect_Result;
    }

    public static bool CheckHitRect(int x1, int y1, int w1, int h1, int x2, int y2, int w2, int h2) =>
        x2 + w2 > x1 && y2 + h2 > y1 && x1 + w1 > x2 && y1 + h1 > y2;

    /// <summary>Packs the whole page anew. Places of earlier runs are forgotten.</summary>
    public void Compaction()
    {
        if (!change_)
            return;
        hintRegions_.Clear();
        var regions = regions_.Values.OrderByDescending(region => region.Height * 100 + region.Width).ToArray();
        try
        {
            foreach (var region in regions)
                region.Pixels = region.Image.GetNativePixels(0, 0, region.Width, region.Height);
        }
        catch (OutOfMemoryException)
        {
            foreach (var region in regions)
                region.Pixels = null;
            if (Config.PRINT)
                Log.Info("ImageAtlas.Compaction : OutOfMemory", null);
            return;
        }

        // From here on the pixels are in memory only.
        ClearSpaces();
        imgAtlas_.Clear(0);
        foreach (var region in regions)
            (region.Valid, region.Hint, region.Reserved) = (false, false, null);

        foreach (var region in regions)
            Pack(region);
        if (Array.Exists(regions, region => !region.Valid))
        {
            RaiseHeightMap();
            foreach (var region in regions)
                if (!region.Valid)
                    Pack(region);
        }
        change_ = false;
    }
}
