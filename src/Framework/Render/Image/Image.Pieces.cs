namespace vanto.nexa.ui;

// A picture may be put together from pieces of others, so that repeated parts are stored once. Its table stands beside the
// picture file, under the same name and ".opt". The pieces belong either to the cells of a grid or to sub-images, each of
// which is drawn as a whole.
partial class Image
{
    // A piece: the picture it comes from (-1 = this one, else its number in images_), where it lies in its cell or
    // sub-image, and which part it is.
    public const int OPT_REF = 0;
    public const int OPT_X = 1;
    public const int OPT_Y = 2;
    public const int OPT_SRCX = 3;
    public const int OPT_SRCY = 4;
    public const int OPT_SRCW = 5;
    public const int OPT_SRCH = 6;
    public const int OPT_END = 7;

    // The rectangle of a sub-image.
    public const int OPTSEB_U = 0;
    public const int OPTSEB_V = 1;
    public const int OPTSEB_W = 2;
    public const int OPTSEB_H = 3;
    public const int OPTSEB_END = 4;

    /// <summary>First byte of a table of sub-images, and of a rectangle that doesn't fit into bytes.</summary>
    const int Escape = 255;

    static readonly int[] getOptimize_result = new int[OPT_END];
    static readonly int[] getOptimizeSeb_result = new int[OPTSEB_END];

    /// <summary>Pieces whose values fit into bytes, and all others.</summary>
    public sbyte[] optimize_;
    public short[] optimizeEx_;

    /// <summary>For each place the number of its piece. The top bit marks the second kind, all bits an empty place.</summary>
    public sbyte[] optimizeAccess_;
    public short[] optimizeAccessL_;

    public int optimizeWidthNum_, optimizeHeightNum_;

    /// <summary>Places that a cell or sub-image has; 0 = the picture is whole.</summary>
    public int optimizePass_;

    /// <summary>Rectangles of the sub-images; null: the picture is a grid.</summary>
    public sbyte[] optimizeSeb_;
    public short[] optimizeSebEx_;

    /// <summary>The pictures that pieces come from.</summary>
    public Image[] images_;
    public short optimizeBlockWidth_, optimizeBlockHeight_;

    public bool HasOptimize => optimizePass_ != 0;

    /// <summary>Name of the table for a picture of a pack list, whose options are cut off. Null without an extension.</summary>
    public static string GetOptionFile(string file)
    {
        var name = file?.Split(',')[0];
        return name?.LastIndexOf('.') is >= 0 and var dot ? name[..dot] + ".opt" : null;
    }

    public void LoadOptimize(byte[] data, Image[] images)
    {
        if (data == null)
            return;
        using var stream = new ByteArrayInputStream(data);
        LoadOptimize(stream, images);
    }

    /// <summary>The picture keeps what it had when the table is damaged.</summary>
    public void LoadOptimize(InputStream stream, Image[] images)
    {
        var data = new DataInputStream(stream);
        var first = data.ReadUnsignedByte();
        var groups = new List<short[][]>();
        if (first == Escape)
        {
            var (rects, largeRects) = ReadSubImages(data, groups);
            (optimizeSeb_, optimizeSebEx_) = (rects, largeRects);
            optimizeBlockWidth_ = optimizeBlockHeight_ = -1;
        }
        else
        {
            var (height, columns, rows) = (data.ReadUnsignedByte(), data.ReadByte(), data.ReadByte());
            for (var i = 0; i < columns * rows; i++)
                groups.Add(ReadPieces(data, ReadCount(data)));
            (optimizeSeb_, optimizeSebEx_) = (null, null);
            (optimizeBlockWidth_, optimizeBlockHeight_) = (first, height);
            (optimizeWidthNum_, optimizeHeightNum_) = (columns, rows);
        }
        images_ = images;
        StorePieces(groups);
    }

    static int ReadCount(DataInputStream data) =>
        data.ReadByte() is >= 0 and var count ? count : throw new IOException("A table of pieces holds a negative number of them.");

    static short[][] ReadPieces(DataInputStream data, int count)
    {
        var pieces = new short[count][];
        for (var i = 0; i < count; i++)
        {
            pieces[i] = new short[OPT_END];
            for (var k = 0; k < OPT_END; k++)
                pieces[i][k] = data.ReadShort();
        }
        return pieces;
    }

    static (sbyte[], short[]) ReadSubImages(DataInputStream data, List<short[][]> groups)
    {
        var rects = new sbyte[OPTSEB_END * ReadCount(data)];
        var largeRects = new List<short>();
        for (var i = 0; i < rects.Length; i += OPTSEB_END)
        {
            var pieces = ReadCount(data);
            Span<byte> rect = [data.ReadUnsignedByte(), data.ReadUnsignedByte(), data.ReadUnsignedByte(), data.ReadUnsignedByte()];
            if (rect[OPTSEB_U] == Escape)
            {
                rects[i] = unchecked((sbyte)Escape);
                rects[i + 1] = (sbyte)(largeRects.Count / OPTSEB_END);
                foreach (var value in rect)
                    largeRects.Add(value);
            }
            else
                for (var k = 0; k < OPTSEB_END; k++)
                    rects[i + k] = (sbyte)rect[k];
            groups.Add(ReadPieces(data, pieces));
        }
        return (rects, largeRects.Count > 0 ? [.. largeRects] : null);
    }

    void StorePieces(List<short[][]> groups)
    {
        var places = 1;
        foreach (var group in groups)
            places = Math.Max(places, group.Length);
        var access = new short[groups.Count * places];
        Array.Fill(access, (short)-1);

        var small = new List<sbyte>();
        var large = new List<short>();
        for (var i = 0; i < groups.Count; i++)
        {
            for (var k = 0; k < groups[i].Length; k++)
            {
                var piece = groups[i][k];
                if (IsSmall(piece))
                {
                    access[i * places + k] = (short)(small.Count / OPT_END);
                    foreach (var value in piece)
                        small.Add((sbyte)value);
                }
                else
                {
                    access[i * places + k] = (short)(large.Count / OPT_END | 0x8000);
                    large.AddRange(piece);
                }
            }
        }

        // 127 with the top bit would be an empty place.
        var isShort = Math.Max(small.Count, large.Count) / OPT_END <= 127;
        optimizePass_ = places;
        optimize_ = small.Count > 0 ? [.. small] : null;
        optimizeEx_ = large.Count > 0 ? [.. large] : null;
        optimizeAccess_ = isShort ? Array.ConvertAll(access, slot => slot == -1 ? (sbyte)-1 : (sbyte)(slot & 0x7F | (slot < 0 ? 0x80 : 0))) : null;
        optimizeAccessL_ = isShort ? null : access;
    }

    static bool IsSmall(short[] piece)
    {
        for (var i = 1; i < OPT_END; i++)
            if (piece[i] is < 0 or > 255)
                return false;
        return piece[OPT_REF] is >= -128 and <= 127;
    }

    /// <summary>The piece at a place of a cell, null when there is none. The next call reuses the array, as with all of these.</summary>
    public int[] GetOptimize(int bx, int by, int passIndex)
    {
        var slot = passIndex + optimizePass_ * (bx + by * optimizeWidthNum_);
        return optimizeAccess_ != null ? GetOptimize(optimizeAccess_[slot])
            : optimizeAccessL_ != null ? GetOptimize(optimizeAccessL_[slot])
            : null;
    }

    public int[] GetOptimize(sbyte access) => access == -1 ? null : GetOptimize(access < 0 ? 1 : 0, access & 0x7F);
    public int[] GetOptimize(short access) => access == -1 ? null : GetOptimize(access < 0 ? 1 : 0, access & 0x7FFF);

    /// <param name="type">0: the pieces in bytes, 1: the others.</param>
    public int[] GetOptimize(int type, int index)
    {
        var first = index * OPT_END;
        for (var i = 0; i < OPT_END; i++)
            getOptimize_result[i] = type == 1 ? optimizeEx_[first + i] : i == OPT_REF ? optimize_[first] : (byte)optimize_[first + i];
        return getOptimize_result;
    }

    /// <summary>{left, top, width, height} of a sub-image.</summary>
    public int[] GetOptimizeSeb(int index)
    {
        var first = index * OPTSEB_END;
        var isLarge = (byte)optimizeSeb_[first] == Escape;
        for (var i = 0; i < OPTSEB_END; i++)
            getOptimizeSeb_result[i] = isLarge ? optimizeSebEx_[optimizeSeb_[first + 1] * OPTSEB_END + i] : (byte)optimizeSeb_[first + i];
        return getOptimizeSeb_result;
    }
}
