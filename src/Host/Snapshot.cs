using SkiaSharp;

namespace Larkmoor.Host;

/// <summary>A still picture of the window, to be cut, scaled and written to a file.</summary>
public sealed class Snapshot : IDisposable
{
    readonly SKBitmap bitmap;

    Snapshot(SKBitmap bitmap) => this.bitmap = bitmap;

    public int Width => bitmap.Width;
    public int Height => bitmap.Height;

    /// <summary>Takes what was drawn since the last picture was shown.</summary>
    public static Snapshot Take()
    {
        var (width, height) = (Machine.Window.Width, Machine.Window.Height);
        var pixels = new int[width * height];
        Machine.Gpu.Read(0, 0, width, height, pixels);
        var bitmap = new SKBitmap(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        System.Runtime.InteropServices.Marshal.Copy(pixels, 0, bitmap.GetPixels(), pixels.Length);
        return new Snapshot(bitmap);
    }

    /// <summary>A part of it in another size. What lies outside the picture is black.</summary>
    public Snapshot Scale(int width, int height, float x, float y, float partWidth, float partHeight)
    {
        var scaled = new SKBitmap(width, height, SKColorType.Bgra8888, SKAlphaType.Opaque);
        using var canvas = new SKCanvas(scaled);
        using var image = SKImage.FromBitmap(bitmap);
        canvas.Clear(SKColors.Black);
        canvas.Scale(width / partWidth, height / partHeight);
        canvas.DrawImage(image, -x, -y, new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return new Snapshot(scaled);
    }

    public byte[] ToPng()
    {
        using var data = bitmap.Encode(SKEncodedImageFormat.Png, 100);
        return data.ToArray();
    }

    public void Dispose() => bitmap.Dispose();
}
