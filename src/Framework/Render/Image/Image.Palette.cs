namespace vanto.nexa.ui;

// A GIF can be shown in other colours: its table of colours is replaced before it is decoded. A palette file holds red,
// green and blue of one colour after the other.
partial class Image
{
    static readonly int[] getPaletteInfo_result = new int[2];

    /// <summary>{offset, number} of the colours in a GIF file, null when there are none. The next call reuses the array.</summary>
    public static int[] GetPaletteInfo(byte[] data)
    {
        const int Extension = 0x21, Descriptor = 0x2C;
        var format = GetFileFormat(data);
        if (format == "png" && Config.DEBUG)
            Log.Info("getPaletteInfo:PNGは対応していません", null);
        if (format != "gif")
            return null;

        var offset = 13;
        var flags = data[10];
        if (!HasColors(flags))
        {
            // No colours for the whole file: the first picture in it may have its own.
            while (offset < data.Length && data[offset] == Extension)
            {
                offset += data[offset + 2];
                offset += data[offset + 3] == 0 ? 4 : 3;
            }
            if (offset >= data.Length || data[offset] != Descriptor || !HasColors(flags = data[offset + 9]))
                return null;
            offset += 10;
        }
        (getPaletteInfo_result[0], getPaletteInfo_result[1]) = (offset, 2 << (flags & 7));
        return getPaletteInfo_result;

        static bool HasColors(byte flags) => (flags & 0x80) != 0;
    }

    /// <summary>Changes the picture file itself.</summary>
    public static byte[] OverwritePaletteData(byte[] image, byte[] palette) => OverwritePaletteData(image, palette, 0, 0, int.MaxValue);

    /// <param name="colors">How many at most. Neither table is read or written beyond its end.</param>
    public static byte[] OverwritePaletteData(byte[] image, byte[] palette, int imageOffset, int paletteOffset, int colors)
    {
        if (image == null || palette == null || GetPaletteInfo(image) is not { } info)
            return image;
        colors = Math.Min(colors, Math.Min(palette.Length / 3 - paletteOffset, info[1] - imageOffset));
        if (colors > 0)
            Array.Copy(palette, paletteOffset * 3, image, info[0] + imageOffset * 3, colors * 3);
        return image;
    }
}
