using System.Buffers.Binary;

namespace Larkmoor.ArtKit;

/// <summary>
/// A sprite set while it is being written: layers from back to front, each with keys in the order of their frames.
/// <code>
/// new SpriteSource(frames: 8)
///     .Layer(Cut(picture: 3, 0, 0, 16, 22).At(-8, -22), Cut(3, 16, 0, 16, 22).At(-8, -22).From(4))
///     .Layer(Fill(0xff2a34f8, 10, 2).At(-5, 0))
/// </code>
/// Between two keys the place moves evenly and everything else stays as the earlier key says. A layer keeps its last key
/// to the end.
/// </summary>
public sealed class SpriteSource(int frames)
{
    public const int None = -1, Filled = -2, Outlined = -3, Ruled = -4, DepthLine = -8, DepthPoint = -9;

    /// <summary>What a layer shows from one frame on.</summary>
    /// <param name="Picture">Number of a picture in the same pack, or one of the marks above.</param>
    /// <param name="Blend">0 opaque, 1 translucent, 2 added, 3 subtracted; the alpha of <paramref name="Colour"/> says how much.</param>
    public readonly record struct Key(int Picture, int U, int V, int W, int H, int X = 0, int Y = 0, int Frame = 0,
        bool Mirrored = false, bool Upended = false, int Blend = 0, uint Colour = uint.MaxValue)
    {
        public Key At(int x, int y) => this with { X = x, Y = y };
        public Key From(int frame) => this with { Frame = frame };
        public Key Mirror(bool mirror = true) => this with { Mirrored = mirror };
        public Key Translucent(int alpha) => this with { Blend = 1, Colour = (uint)alpha << 24 | 0xffffff };
    }

    public static Key Cut(int picture, int u, int v, int w, int h) => new(picture, u, v, w, h);
    public static Key Nothing() => new(None, 0, 0, 0, 0);
    public static Key Fill(uint colour, int w, int h) => new(Filled, 0, 0, w, h, Colour: colour);
    public static Key Outline(uint colour, int w, int h) => new(Outlined, 0, 0, w, h, Colour: colour);

    /// <summary>To the point that lies (w, h) from its place.</summary>
    public static Key Line(uint colour, int w, int h) => new(Ruled, 0, 0, w, h, Colour: colour);

    /// <summary>The layers after this one, up to the next mark, lie at this depth.</summary>
    public static Key Depth(int depth) => new(DepthPoint, 0, 0, 0, depth);

    readonly List<Key[]> layers = [];
    readonly List<(int X, int Y, int W, int H)> boxes = [];

    public int Frames => frames;
    public IReadOnlyList<Key[]> Layers => layers;

    /// <summary>The part of each frame, from the first on, that really shows something.</summary>
    public IReadOnlyList<(int X, int Y, int W, int H)> Boxes => boxes;

    public SpriteSource Layer(params IEnumerable<Key> keys)
    {
        layers.Add([.. keys]);
        return this;
    }

    public SpriteSource Box(int x, int y, int w, int h)
    {
        boxes.Add((x, y, w, h));
        return this;
    }

    /// <summary>The set as the game reads it: big-endian, layer after layer.</summary>
    public byte[] Compile()
    {
        var file = new MemoryStream();
        file.WriteByte(0xff);
        Short(layers.Count);
        Short(frames);
        for (int layer = 0; layer < layers.Count; layer++)
        {
            var keys = ToTheEnd(layer);
            Short(keys.Count);
            foreach (var key in keys)
                Write(key);
        }
        if (boxes.Count > 0)
        {
            Span<byte> length = stackalloc byte[sizeof(int)];
            BinaryPrimitives.WriteInt32BigEndian(length, 4 + 2 + 8 * boxes.Count);
            file.Write(length);
            file.Write("RECT"u8);
            Short(boxes.Count);
            foreach (var (x, y, w, h) in boxes)
                Shorts(x, y, w, h);
        }
        return file.ToArray();

        void Write(Key key)
        {
            bool cut = key.Picture >= 0;
            Shorts(key.Frame, key.Picture, key.X, key.Y);
            file.WriteByte((byte)key.Blend);
            if (cut ? key.Blend != 0 : key.Picture is <= Filled and > -7)
                Shorts((int)(key.Colour >> 16), (int)(key.Colour & 0xffff));
            if (cut || key.Picture == DepthLine)
                Shorts(key.U, key.V);
            Shorts(key.W, key.H);
            if (cut)
                file.WriteByte((byte)((key.Mirrored ? 1 : 0) | (key.Upended ? 2 : 0)));
        }

        void Shorts(params ReadOnlySpan<int> values)
        {
            foreach (int value in values)
                Short(value);
        }

        void Short(int value)
        {
            if (value is < short.MinValue or > ushort.MaxValue)
                throw new InvalidDataException($"{value} does not fit into a sprite set.");
            file.WriteByte((byte)(value >> 8));
            file.WriteByte((byte)value);
        }
    }

    /// <summary>Lookups find a layer only between its first and its last key.</summary>
    List<Key> ToTheEnd(int layer)
    {
        var keys = layers[layer].ToList();
        for (int i = 1; i < keys.Count; i++)
            if (keys[i].Frame <= keys[i - 1].Frame)
                throw new InvalidDataException($"Layer {layer}: the key of frame {keys[i].Frame} follows that of frame {keys[i - 1].Frame}.");
        if (keys.Count == 0 || keys[0].Frame != 0 || keys[^1].Frame >= frames)
            throw new InvalidDataException($"Layer {layer} needs a key at frame 0 and none beyond its {frames} frames.");
        if (keys[^1].Frame < frames - 1)
            keys.Add(keys[^1].From(frames - 1));
        return keys;
    }
}
