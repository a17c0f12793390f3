/*
 * Turns a picture's unpremultiplied BGRA pixels into the bytes of a PNG file, without row filters
 * and at the highest compression level.
 */
using Larkmoor.ArtKit;
using SkiaSharp;

namespace Larkmoor.PackBuilder;

public static class PictureFile
{
    public static unsafe byte[] Encode(Pixmap picture)
    {
        fixed (uint* pixels = picture.Pixels)
        {
            using var pixmap = new SKPixmap(new SKImageInfo(picture.Width, picture.Height, SKColorType.Bgra8888, SKAlphaType.Unpremul), (nint)pixels);
            using var data = pixmap.Encode(new SKPngEncoderOptions(SKPngEncoderFilterFlags.NoFilters, 9));
            // Copies the bytes out before the native data is disposed.
            return data!.ToArray();
        }
    }
}
