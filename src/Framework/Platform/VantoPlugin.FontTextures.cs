namespace vanto.nexa.native;

// Texts as pictures, made by the phone's own system. Here the graphics card draws letters, and there are none.
partial class VantoPlugin
{
    public static Image MakeFontTexture(string text, int color, int size) =>
        MakeFontTexture(Ask<byte[]>("makeFontTexture", null, text, color, size));

    public static Image MakeFontTextureBold(string text, int color, int size, int outlineWidth, int outlineQuality) =>
        MakeFontTexture(Ask<byte[]>("makeFontTextureBold", null, text, color, size, outlineWidth, outlineQuality));

    /// <summary>Pixels that the text takes at this size.</summary>
    public static SizeF GetFontTextureSize(string text, int size)
    {
        if (Ask<byte[]>("getFontTextureSize", null, text, size) is not { } data)
            return default;
        var stream = new DataInputStream(new ByteArrayInputStream(data));
        return new SizeF(stream.ReadFloat(), stream.ReadFloat());
    }

    /// <param name="data">Width, height and the colours row by row.</param>
    public static Image MakeFontTexture(byte[] data)
    {
        if (data is not { Length: > 0 })
            return null;
        var stream = new DataInputStream(new ByteArrayInputStream(data));
        var (width, height) = (stream.ReadInt(), stream.ReadInt());
        var pixels = new int[width * height];
        for (var i = 0; i < pixels.Length; i++)
            pixels[i] = stream.ReadInt();
        return (Image)UiThread.Run(() =>
        {
            var image = Image.CreateImage(width, height, Image.Format.ARGB32, Image.Filter.Default);
            image.image_.Write(0, 0, width, height, pixels);
            return image;
        });
    }
}
