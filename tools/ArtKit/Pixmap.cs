namespace Larkmoor.ArtKit;

/// <summary>A picture while it is being made: 0xAARRGGBB, rows from the top, not premultiplied.</summary>
public sealed class Pixmap(int width, int height)
{
    public int Width { get; } = width;
    public int Height { get; } = height;
    public uint[] Pixels { get; } = new uint[width * height];

    /// <summary>Reading outside gives clear, writing outside does nothing: drawings may run over the edge.</summary>
    public uint this[int x, int y]
    {
        get => (uint)x < (uint)Width && (uint)y < (uint)Height ? Pixels[y * Width + x] : 0;
        set
        {
            if ((uint)x < (uint)Width && (uint)y < (uint)Height)
                Pixels[y * Width + x] = value;
        }
    }

    /// <summary>Copies the opaque and half-transparent pixels of another picture over this one.</summary>
    public void Put(Pixmap picture, int x, int y)
    {
        for (int row = 0; row < picture.Height; row++)
            for (int column = 0; column < picture.Width; column++)
                if (picture[column, row] is var colour && colour >> 24 != 0)
                    this[x + column, y + row] = colour;
    }
}
