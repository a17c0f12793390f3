using System.Globalization;

namespace vanto.nexa.ui;

// The places of all pictures as a text, by which a later run fills the page in the same way. The same text belongs to a
// page that is loaded as a whole. Lines: number of columns, "x,y" of each skyline point, number of pictures, and for each
// "name,x,y,width,height,kind of pixels", with -1,-1 for one that stays outside.
partial class ImageAtlas
{
    /// <summary>Reserved places by name and size of their picture.</summary>
    readonly Dictionary<string, AtlasRegion> hintRegions_ = [];
    HeightPoint[] hintHeightMap_ = [];

    static string GetKey(string name, int width, int height) => name + "," + width + "," + height;

    public string GetHint()
    {
        var lines = new List<string> { heightMap_.Length.ToString() };
        foreach (var point in heightMap_)
            lines.Add(point.X + "," + point.Y);
        var count = lines.Count;
        lines.Add("");
        foreach (var (image, region) in regions_)
        {
            var name = image.GetFullName();
            if (image.GetName() == "" || name.AsSpan().ContainsAny(',', '\n'))
            {
                if (Config.PRINT)
                    Log.Info("GetHint : 名前が設定されてないイメージがあります", null);
                continue;
            }
            var (x, y) = region.Valid ? (region.X, region.Y) : (-1, -1);
            lines.Add(name + "," + x + "," + y + "," + region.Width + "," + region.Height + "," + image.GetAlphaType());
        }
        lines[count] = (lines.Count - count - 1).ToString();
        return string.Join('\n', lines);
    }

    public void SetHint(string data) => SetHint(data, null);

    /// <summary>Empties the page and reserves the places. A damaged text reserves nothing.</summary>
    /// <param name="excludeFiles">Names of pictures that keep textures of their own; without extension, PNG files too.</param>
    public void SetHint(string data, string[] excludeFiles)
    {
        hintRegions_.Clear();
        hintHeightMap_ = [];
        Reset();
        try
        {
            ReadHint(data.Split('\n'), excludeFiles ?? []);
        }
        catch (Exception e) when (e is FormatException or OverflowException or IndexOutOfRangeException)
        {
            // It may come from a save, and places that overlap would show the wrong pictures.
            Log.Info("The places of the atlas page can't be used", e);
            hintRegions_.Clear();
            hintHeightMap_ = [];
        }
        Reset();
    }

    void ReadHint(string[] lines, string[] excludeFiles)
    {
        static int ToInt(string text) => int.Parse(text, CultureInfo.InvariantCulture);

        var next = 0;
        var points = new HeightPoint[ToInt(lines[next++])];
        for (var i = 0; i < points.Length; i++)
        {
            var cells = lines[next++].Split(',');
            points[i] = new HeightPoint(ToInt(cells[0]), ToInt(cells[1]));
        }

        var count = ToInt(lines[next++]);
        for (var i = 0; i < count; i++)
        {
            var cells = lines[next++].Split(',');
            if (cells.Length is not (5 or 6))
                throw new FormatException("A picture has " + cells.Length + " values: " + lines[next - 1]);
            var region = new AtlasRegion
            {
                Atlas = this,
                X = ToInt(cells[1]),
                Y = ToInt(cells[2]),
                Width = ToInt(cells[3]),
                Height = ToInt(cells[4]),
                AlphaType = cells.Length > 5 ? ToInt(cells[5]) : 0,
                Hint = true,
            };
            if (IsExcluded(cells[0], excludeFiles))
                continue;
            if (region.X != -1)
                Reserve(region, cells[0]);
            hintRegions_[GetKey(cells[0], region.Width, region.Height)] = region;
        }
        hintHeightMap_ = points;
    }

    static bool IsExcluded(string name, string[] excludeFiles)
    {
        var file = name[(name.LastIndexOfAny(['/', '\\']) + 1)..];
        foreach (var exclude in excludeFiles)
            if (name == exclude || file == exclude || !exclude.Contains('.') && (name == exclude + ".png" || file == exclude + ".png"))
                return true;
        return false;
    }

    void Reserve(AtlasRegion region, string name)
    {
        if (region.X < 0 || region.Y < 0 || region.Width <= 0 || region.Height <= 0
            || region.Width > imgAtlas_.GetWidth() - region.X || region.Height > imgAtlas_.GetHeight() - region.Y)
            throw new FormatException(name + " lies outside the page");
        if (IsOccupied(region.X, region.Y, region.Width, region.Height))
            throw new FormatException(name + " lies over another picture");
        RegistBSP(region);
    }

    /// <summary>After the page was emptied.</summary>
    void ReserveHints()
    {
        foreach (var region in hintRegions_.Values)
        {
            region.Image = null;
            if (region.X != -1)
                RegistBSP(region);
        }
        hintHeightMap_.AsSpan(0, Math.Min(hintHeightMap_.Length, heightMap_.Length)).CopyTo(heightMap_);
    }

    /// <summary>Puts the picture where it was in an earlier run, inside the page or outside.</summary>
    bool TakeHint(AtlasRegion region)
    {
        if (type_ == Types.Load || hintRegions_.Count == 0
            || !hintRegions_.TryGetValue(GetKey(region.Image.GetFullName(), region.Width, region.Height), out var hint)
            || hint.Image != null)
            return false;
        region.Hint = true;
        (region.X, region.Y) = (hint.X, hint.Y);
        if (hint.X == -1)
            return true;
        // Another picture of the same name and size must find its own place.
        hint.Image = region.Image;
        region.Reserved = hint;
        MovePixels(region);
        return true;
    }

    /// <summary>The picture of a file as a part of this loaded page; null when the page doesn't hold it.</summary>
    /// <param name="data">The file. Only its size is read.</param>
    public Image LoadImageFromAtlas(string file, byte[] data)
    {
        if (FindHint(file, data) is not { } hint)
            return null;
        var image = new Image { name_ = file, width_ = hint.Width, height_ = hint.Height, alphaType_ = hint.AlphaType, imageAtlasId_ = id_ };
        image.atlasRegion_ = regions_[image] = new AtlasRegion
        {
            Atlas = this, Image = image, X = hint.X, Y = hint.Y, Width = hint.Width, Height = hint.Height,
            AlphaType = hint.AlphaType, Valid = true, Hint = true,
        };
        return image;
    }

    /// <summary>Whether <see cref="LoadImageFromAtlas"/> would give a picture.</summary>
    public bool Holds(string file, byte[] data) => FindHint(file, data) != null;

    AtlasRegion FindHint(string file, byte[] data)
    {
        if (type_ != Types.Load)
            return null;
        var size = Image.GetAreaSize(data);
        return hintRegions_.TryGetValue(GetKey(file, size[0], size[1]), out var hint) && hint.X != -1 ? hint : null;
    }
}
