/*
 * Reads a sprite set from a stream into flat tables. _load takes the header, ReadSprites the keys
 * of the layers, and ReadChunk whatever follows them. A record is first spread out into an int
 * array with the SP_ indexes, then AddCell packs it into spriteBuffer_, and into spritesBufferEx_
 * where a cell is too small. ConvBufferToSprite is the counterpart of AddCell, so the two have to
 * change together.
 */
using static vanto.nexa.util.StreamUtil;

namespace vanto.nexa.ui;

// The file, and the tables made from it. Big-endian; layer after layer, then chunks behind their lengths.
partial class Seb
{
    // One cell a sprite. Where a value does not fit into a byte, or the sprite has a colour, the first byte is -128, and
    // the cell holds the colour and the number of a record in spritesBufferEx_: its low byte in SPBUF_X, its high one in
    // SPBUF_H.
    const int SPBUF_TEX = 0;
    const int SPBUF_X = 1;
    const int SPBUF_Y = 2;
    const int SPBUF_U = 3;
    const int SPBUF_V = 4;
    const int SPBUF_W = 5;
    const int SPBUF_H = 6;
    const int SPBUF_FLAG = 7;
    const int SPBUF_END = 8;

    const int SPBUFEX_TEX = 0;
    const int SPBUFEX_X = 1;
    const int SPBUFEX_Y = 2;
    const int SPBUFEX_U = 3;
    const int SPBUFEX_V = 4;
    const int SPBUFEX_W = 5;
    const int SPBUFEX_H = 6;
    const int SPBUFEX_END = 7;

    /// <summary>
    /// Stands in SPBUF_TEX. A texture whose number really is -128 therefore has to go into a
    /// record.
    /// </summary>
    const sbyte OVERFLOW = -128;

    /// <summary>Number of the first sprite of each layer.</summary>
    int[] layerHeads_ = [];

    /// <summary>From which frame on each sprite counts; ascending within a layer.</summary>
    short[] spriteFrames_;
    /// <summary>
    /// SPBUF_END bytes a sprite, in the order of spriteFrames_: sprite 5 begins at 5 * 8 = 40.
    /// </summary>
    sbyte[] spriteBuffer_;
    /// <summary>
    /// SPBUFEX_END values a record. Null when no sprite needed one.
    /// </summary>
    short[] spritesBufferEx_;

    void _load(InputStream stream)
    {
        Dispose();
        var lead = ReadByte(stream);
        // A negative first byte is the version with its sign turned: -1 is version 1, and the
        // layer count follows as a short. Otherwise the byte is already the high half of the
        // count: 1 and then 44 make 256 + 44 = 300 layers.
        var version = lead < 0 ? -lead : 0;
        if (version > 1)
            throw new IllegalFileException($"A sprite set of version {version} can't be read.");
        var layers = version == 1 ? ReadShort(stream) : lead << 8 | ReadUnsignedByte(stream);
        maxFrame_ = ReadShort(stream);
        if (layers < 0 || maxFrame_ < 0)
            throw new IllegalFileException($"The sprite set is damaged: {layers} layers, {maxFrame_} frames.");

        ReadSprites(stream, version, layers);
        // GetSprite writes into these arrays, so they must exist, in the number of layers just
        // read, before a sprite is looked up.
        threadLocal_ = new WorkValue(layers);
        MakeFrameRectangles();
        while (stream.Available() > 0)
            ReadChunk(stream);
    }

    void ReadSprites(InputStream stream, int version, int layers)
    {
        layerHeads_ = new int[layers];
        List<short> frames = [], overflow = [];
        List<sbyte> cells = [];
        // Values that a record leaves out stay as the record before it said, even across layers.
        var sprite = new int[SP_END];
        for (var layer = 0; layer < layers; layer++)
        {
            // A layer without sprites gets the same head as the next one: counts of 2, 0 and 3
            // give 0, 2 and 2. Decode knows an empty layer by that.
            layerHeads_[layer] = frames.Count;
            var count = ReadShort(stream);
            if (count < 0)
                throw new IllegalFileException($"The sprite set is damaged: {count} sprites in layer {layer}.");
            // Version 0 has one more value here. It is read just to reach the first sprite.
            if (version == 0)
                ReadShort(stream);
            for (var i = 0; i < count; i++)
            {
                if (version == 0)
                    ReadSprite0(stream, sprite);
                else
                    ReadSprite1(stream, sprite);
                // At full alpha, blend 1 would push the ratios 255 and 0. It is stored as no
                // blend, which saves the render mode and lets a picture fit into a plain cell.
                if (sprite[SP_BLEND] == 1 && sprite[SP_COLOR] >>> 24 == 255)
                    sprite[SP_BLEND] = 0;
                frames.Add((short)sprite[SP_FRAME_NO]);
                AddCell(sprite, cells, overflow);
            }
        }
        spriteFrames_ = [.. frames];
        spriteBuffer_ = [.. cells];
        spritesBufferEx_ = overflow.Count > 0 ? [.. overflow] : null;
    }

    static void ReadSprite0(InputStream stream, int[] sprite)
    {
        foreach (var index in (ReadOnlySpan<int>)[SP_FRAME_NO, SP_TEX_ID, SP_U, SP_V, SP_W, SP_H, SP_TRANS_X, SP_TRANS_Y])
            sprite[index] = ReadShort(stream);
        // The last two values depend on the texture. For a picture they are the two mirrors; for a
        // negative number they hold blend and colour: 0x20FF and 0x8000 give blend 1 and, with
        // alpha 0x80, the colour 0x80FF8000.
        int attribute = ReadShort(stream), parameter = ReadShort(stream);
        if (sprite[SP_TEX_ID] >= 0)
        {
            (sprite[SP_REVERS_U], sprite[SP_REVERS_V], sprite[SP_BLEND], sprite[SP_COLOR]) = (attribute, parameter, 0, -1);
            return;
        }
        sprite[SP_REVERS_U] = sprite[SP_REVERS_V] = 0;
        sprite[SP_BLEND] = (attribute & 0xff00) switch { 0x2000 => 1, 0x4000 => 2, 0x8000 => 3, _ => 0 };
        var alpha = sprite[SP_BLEND] == 0 ? 0xff : 0x80;
        // ReadShort gives a signed value; without the mask a negative parameter would set alpha
        // and red to ones.
        sprite[SP_COLOR] = alpha << 24 | (attribute & 0xff) << 16 | parameter & 0xffff;
    }

    static void ReadSprite1(InputStream stream, int[] sprite)
    {
        foreach (var index in (ReadOnlySpan<int>)[SP_FRAME_NO, SP_TEX_ID, SP_TRANS_X, SP_TRANS_Y])
            sprite[index] = ReadShort(stream);
        sprite[SP_BLEND] = ReadUnsignedByte(stream);
        var texture = sprite[SP_TEX_ID];
        // From here on the length of a record depends on its texture and blend. The conditions
        // must match the file exactly, or later reads start at the wrong byte.
        if (texture >= 0 ? sprite[SP_BLEND] != 0 : texture is >= -6 and <= TEXID_FRECT)
            sprite[SP_COLOR] = ReadInt(stream);
        if (texture is >= 0 or TEXID_HIDELINE)
            (sprite[SP_U], sprite[SP_V]) = (ReadShort(stream), ReadShort(stream));
        (sprite[SP_W], sprite[SP_H]) = (ReadShort(stream), ReadShort(stream));
        // Pictures alone have this byte: bit 0 mirrors across, bit 1 upside down.
        var flags = texture >= 0 ? ReadByte(stream) : 0;
        (sprite[SP_REVERS_U], sprite[SP_REVERS_V]) = (flags & 1, flags >> 1 & 1);
    }

    static void AddCell(int[] sprite, List<sbyte> cells, List<short> overflow)
    {
        // Bits 0 to 3 hold the blend, bit 5 the vertical mirror, bit 6 the horizontal one. They
        // stand in the cell even when the rest goes to a record.
        var flags = (sbyte)(sprite[SP_BLEND] & 15 | sprite[SP_REVERS_V] << 5 | sprite[SP_REVERS_U] << 6);
        var (texture, x, y) = (sprite[SP_TEX_ID], sprite[SP_TRANS_X], sprite[SP_TRANS_Y]);
        var (u, v, w, h) = (sprite[SP_U], sprite[SP_V], sprite[SP_W], sprite[SP_H]);
        // Place and texture are stored signed, the other four unsigned: x = 127 or w = 255 still
        // fits, x = 128 or w = 256 needs a record. Shapes need one for their colour whatever their
        // size.
        if (sprite[SP_BLEND] == 0 && texture is not (TEXID_FRECT or TEXID_RECT or TEXID_LINE or TEXID_HIDELINE)
            && texture != OVERFLOW && texture == (sbyte)texture && x == (sbyte)x && y == (sbyte)y
            && u == (byte)u && v == (byte)v && w == (byte)w && h == (byte)h)
        {
            cells.AddRange([(sbyte)texture, (sbyte)x, (sbyte)y, (sbyte)u, (sbyte)v, (sbyte)w, (sbyte)h, flags]);
            return;
        }
        var record = overflow.Count / SPBUFEX_END;
        // The number has two bytes in the cell, so 65535 is the last record. Number 300 is split
        // into 44 in SPBUF_X and 1 in SPBUF_H.
        if (record > ushort.MaxValue)
            throw new IllegalFileException("The sprite set has too many large sprites.");
        var colour = sprite[SP_COLOR];
        cells.AddRange([OVERFLOW, (sbyte)record, (sbyte)(colour >> 24), (sbyte)(colour >> 16), (sbyte)(colour >> 8), (sbyte)colour, (sbyte)(record >> 8), flags]);
        overflow.AddRange([(short)texture, (short)x, (short)y, (short)u, (short)v, (short)w, (short)h]);
    }

    void ReadChunk(InputStream stream)
    {
        // The chunk is taken out of the stream as a whole, so the next one begins at the right
        // place even if this one is unknown or not read to its end.
        var chunk = Read(stream, ReadInt(stream)) ?? [];
        using var body = new ByteArrayInputStream(chunk);
        if (System.Text.Encoding.ASCII.GetString(Read(body, 4)) != "RECT")
            return;
        pixelBoundingRects_ = new Rect[maxFrame_];
        var count = ReadShort(body);
        // The chunk may hold fewer rectangles than there are frames: with 3 for 5 frames, frames 3
        // and 4 take theirs from GetBRect. Surplus ones are not read.
        for (var frame = 0; frame < maxFrame_; frame++)
            pixelBoundingRects_[frame] = frame < count
                ? new Rect(ReadShort(body), ReadShort(body), ReadShort(body), ReadShort(body))
                : GetBRect(frame);
    }
}
