using SkiaSharp;

namespace Larkmoor.Host;

/// <summary>A picture in memory: ARGB numbers, row by row from the top. All members may be used from any thread.</summary>
public sealed class Picture(int width, int height, int[] pixels)
{
    /// <summary>Twice our largest page of pictures, and a photograph of a very large screen.</summary>
    const int MaxPixels = 4096 * 4096;

    public int Width => width;
    public int Height => height;
    public int[] Pixels => pixels;

    /// <summary>The picture of a PNG, JPEG or GIF file; null when the file is damaged, cut off or something else.</summary>
    /// <param name="maxPixels">Larger pictures are damaged too, or meant to fill the memory: a small file can hold a huge one.</param>
    public static unsafe Picture? Decode(byte[] file, int maxPixels = MaxPixels)
    {
        using var data = SKData.CreateCopy(file);
        using var codec = SKCodec.Create(data);
        if (codec == null || (long)codec.Info.Width * codec.Info.Height > maxPixels)
            return null;
        var info = new SKImageInfo(codec.Info.Width, codec.Info.Height, SKColorType.Bgra8888, SKAlphaType.Unpremul);
        var pixels = GC.AllocateUninitializedArray<int>(info.Width * info.Height);
        fixed (int* p = pixels)
        {
            if (codec.GetPixels(info, (nint)p) != SKCodecResult.Success)
                return null;
        }
        return new Picture(info.Width, info.Height, pixels);
    }

    public unsafe byte[] ToPng()
    {
        fixed (int* p = pixels)
        {
            using var map = new SKPixmap(new SKImageInfo(width, height, SKColorType.Bgra8888, SKAlphaType.Unpremul), (nint)p);
            using var data = map.Encode(SKEncodedImageFormat.Png, 100) ?? throw new InvalidOperationException("The picture can't be written as PNG.");
            return data.ToArray();
        }
    }
}
