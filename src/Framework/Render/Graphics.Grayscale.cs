/*
 * Hands out grey copies of parts of pictures, found again by source picture and exact rectangle,
 * and built anew from the pixels when there is none or it has been disposed.
 */
namespace vanto.nexa.ui;

partial class Graphics
{
    /// <summary>Frames after which an unused grey copy goes.</summary>
    const int GrayscaleFrames = 20;

    /// <summary>A part of a picture without its colours.</summary>
    readonly record struct GrayscaleImage(Image Source, Image Image, int X, int Y, int Width, int Height);

    readonly List<GrayscaleImage> grayscaleImages_ = [];

    Image GetGrayscaleImage(Image image, int x, int y, int width, int height)
    {
        for (var i = 0; i < grayscaleImages_.Count; i++)
        {
            var gray = grayscaleImages_[i];
            if (gray.Source != image || gray.X != x || gray.Y != y || gray.Width != width || gray.Height != height)
                continue;
            if (!gray.Image.IsDisposed)
                return gray.Image;
            // The copy is disposed, so its entry makes room for the new one: a part has one entry
            // at most.
            grayscaleImages_.RemoveAt(i);
            break;
        }
        var copy = MakeGrayscaleImage(image, x, y, width, height);
        grayscaleImages_.Add(new GrayscaleImage(image, copy, x, y, width, height));
        return copy;
    }

    static Image MakeGrayscaleImage(Image image, int x, int y, int width, int height)
    {
        var pixels = new int[width * height];
        // A picture in an atlas has its pixels there, so the part is shifted by the region's
        // corner. With no image_ to read, the array stays at zero.
        if (image.atlasRegion_ is { Valid: true } region)
            region.Atlas.imgAtlas_.image_?.Read(region.X + x, region.Y + y, width, height, pixels);
        else
            image.image_?.Read(x, y, width, height, pixels);
        foreach (ref var pixel in pixels.AsSpan())
        {
            // The plain mean, rounded down: pure red (255, 0, 0) gives 85 in all three channels.
            var gray = ((pixel >> 16 & 255) + (pixel >> 8 & 255) + (pixel & 255)) / 3;
            pixel = pixel & BLACK | gray << 16 | gray << 8 | gray;
        }
        var copy = Image.CreateImage(width, height, Image.Format.ARGB32, Image.Filter.Default);
        copy.image_.Write(0, 0, width, height, pixels);
        copy.SetAlphaType(image.GetAlphaType());
        copy.SetExpiration(true, GrayscaleFrames);
        copy.SetName(Path.GetFileNameWithoutExtension(image.GetName()) + "_grayscale");
        return copy;
    }
}
