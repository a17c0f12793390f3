namespace vanto.nexa.ui;

// The rectangles that frames cover, seen from the point the set is drawn at.
partial class Seb
{
    /// <summary>
    /// x, y, width and height of each frame. Where one doesn't fit into a byte, the first is -128, and the next two are the
    /// number of the entry in boundingRectsEx_, its low byte first.
    /// </summary>
    sbyte[] boundingRects_;
    short[] boundingRectsEx_;

    /// <summary>Of all frames: x, y, width and height, 16 bits each from the top.</summary>
    long boundingRect_;

    /// <summary>What really shows something, where the file says it.</summary>
    Rect[] pixelBoundingRects_;
    Rect pixelBoundingRect_ = Rect.Null;

    void MakeFrameRectangles()
    {
        boundingRects_ = new sbyte[maxFrame_ * 4];
        var overflow = new List<short>();
        (int Left, int Top, int Right, int Bottom) all = default;
        for (var frame = 0; frame < maxFrame_; frame++)
        {
            var box = Measure(GetSpritesLocal(frame)) ?? default;
            all = frame == 0 ? box : Join(all, box);
            var (x, y, w, h) = (box.Left, box.Top, box.Right - box.Left, box.Bottom - box.Top);
            var entry = boundingRects_.AsSpan(frame * 4, 4);
            if (x != OVERFLOW && x == (sbyte)x && y == (sbyte)y && w == (sbyte)w && h == (sbyte)h)
            {
                (entry[0], entry[1], entry[2], entry[3]) = ((sbyte)x, (sbyte)y, (sbyte)w, (sbyte)h);
                continue;
            }
            var index = overflow.Count / 4;
            (entry[0], entry[1], entry[2]) = (OVERFLOW, (sbyte)index, (sbyte)(index >> 8));
            overflow.AddRange([(short)x, (short)y, (short)w, (short)h]);
        }
        boundingRectsEx_ = overflow.Count > 0 ? [.. overflow] : null;
        boundingRect_ = (long)(ushort)all.Left << 48 | (long)(ushort)all.Top << 32 | (long)(ushort)(all.Right - all.Left) << 16 | (ushort)(all.Bottom - all.Top);
    }

    /// <summary>What the sprites cover together; null when none of them shows anything.</summary>
    static (int Left, int Top, int Right, int Bottom)? Measure(ReadOnlySpan<int[]> sprites)
    {
        (int, int, int, int)? all = null;
        foreach (var sprite in sprites)
        {
            if (sprite == null || sprite[SP_TEX_ID] is TEXID_NONE or TEXID_HIDELINE or TEXID_HIDERECT)
                continue;
            var (x, y) = (sprite[SP_TRANS_X], sprite[SP_TRANS_Y]);
            var box = (x, y, x + sprite[SP_W], y + sprite[SP_H]);
            all = all is { } others ? Join(others, box) : box;
        }
        return all;
    }

    static (int Left, int Top, int Right, int Bottom) Join((int Left, int Top, int Right, int Bottom) a, (int Left, int Top, int Right, int Bottom) b) =>
        (Math.Min(a.Left, b.Left), Math.Min(a.Top, b.Top), Math.Max(a.Right, b.Right), Math.Max(a.Bottom, b.Bottom));

    /// <param name="frame">Below the number of frames, apart from the mirror.</param>
    public Rect GetBRect(int frame)
    {
        var entry = boundingRects_.AsSpan(frame % MIRRORED * 4, 4);
        if (entry[0] != OVERFLOW)
            return Turn(new Rect(entry[0], entry[1], entry[2], entry[3]), IsFlipFrame(frame));
        var r = boundingRectsEx_.AsSpan(((byte)entry[2] << 8 | (byte)entry[1]) * 4, 4);
        return Turn(new Rect(r[0], r[1], r[2], r[3]), IsFlipFrame(frame));
    }

    /// <summary>Of all frames together.</summary>
    public Rect GetBRect() =>
        Turn(new Rect((short)(boundingRect_ >> 48), (short)(boundingRect_ >> 32), (short)(boundingRect_ >> 16), (short)boundingRect_), false);

    /// <summary>Of one layer. In the mirror it is turned twice: once as a sprite, once as a rectangle.</summary>
    public Rect GetBRect(int frame, int layer) => GetSprite(frame, layer) is { } sprite
        ? Turn(new Rect(sprite[SP_TRANS_X], sprite[SP_TRANS_Y], sprite[SP_W], sprite[SP_H]), IsFlipFrame(frame))
        : new Rect(0, 0, 0, 0);

    Rect Turn(Rect r, bool isFlipFrame)
    {
        if (isFlipFrame != IsFlipHorizontal)
            r.X = Mirror(r.X, r.Width);
        if (IsFlipVertical)
            r.Y = Mirror(r.Y, r.Height);
        return r;
    }

    /// <summary>{x, y, width, height}. The thread's next call fills the array again.</summary>
    public short[] GetBoundingRect(int frame)
    {
        var (r, result) = (GetBRect(frame), Work.getBoundingRect_result);
        (result[0], result[1], result[2], result[3]) = ((short)r.X, (short)r.Y, (short)r.Width, (short)r.Height);
        return result;
    }

    public int[] GetBoundingRect()
    {
        var (r, result) = (GetBRect(), Work.getBoundingRectI_result);
        (result[0], result[1], result[2], result[3]) = (r.X, r.Y, r.Width, r.Height);
        return result;
    }

    public Rect GetPixelRect(int frame) => pixelBoundingRects_ is { } rects && frame % MIRRORED < rects.Length
        ? Turn(rects[frame % MIRRORED], IsFlipFrame(frame))
        : GetBRect(frame);

    /// <summary>Of all frames together. The first answer stays, whatever becomes of the mirror.</summary>
    public Rect GetPixelRect()
    {
        if (!pixelBoundingRect_.IsEmpty)
            return pixelBoundingRect_;
        if (pixelBoundingRects_ is not { Length: > 0 } rects)
            return pixelBoundingRect_ = GetBRect();
        var all = (rects[0].X, rects[0].Y, rects[0].Right, rects[0].Bottom);
        foreach (var r in rects)
            all = Join(all, (r.X, r.Y, r.Right, r.Bottom));
        var (left, top, right, bottom) = all;
        return pixelBoundingRect_ = Turn(new Rect(left, top, right - left, bottom - top), false);
    }

    /// <summary>Whether the frame shows nothing.</summary>
    public bool CheckEmpty(int frame)
    {
        foreach (var sprite in GetSprites(frame % MIRRORED))
            if (sprite != null && sprite[SP_TEX_ID] is >= 0 or TEXID_FRECT or TEXID_RECT or TEXID_LINE && (sprite[SP_W] != 0 || sprite[SP_H] != 0))
                return false;
        return true;
    }

    /// <summary>ARGB of a pixel of the sprite.</summary>
    public int GetPixel(int frame, int layer, int x, int y) =>
        GetSprite(frame, layer) is { } sprite ? GetImage(sprite[SP_TEX_ID]).GetARGBPixel(sprite[SP_U] + x, sprite[SP_V] + y) : 0;

    public int GetTextureColor(int frame, int layer) =>
        GetSprite(frame, layer) is { } sprite && sprite[SP_TEX_ID] >= 0 ? GetPixel(frame, layer, 0, 0) : Graphics.GetColorOfRGB(0, 0, 0);
}
