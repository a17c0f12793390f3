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
            return data!.ToArray();
        }
    }

    /// <summary>
    /// Takes the place of a picture that nobody has drawn yet: of the right size, each cell framed, and plainly not meant
    /// to stay.
    /// </summary>
    public static Pixmap StandIn(RegistryRow row, int cellWidth, int cellHeight)
    {
        var picture = Brush.Paint(Math.Max(row.Width, 1), Math.Max(row.Height, 1), (x, y) =>
        {
            int u = x % cellWidth, v = y % cellHeight;
            bool isBorder = u == 0 || v == 0 || u == cellWidth - 1 || v == cellHeight - 1;
            return isBorder ? 0xff701050 : (x / 4 + y / 4) % 2 == 0 ? 0xffe060c0 : 0xfff0a0e0;
        });
        if (row.Width >= 16 && row.Height >= 9)
            Lettering.Small.Write(picture, 2, 2, row.Number.ToString(), 0xff000000);
        return picture;
    }
}
