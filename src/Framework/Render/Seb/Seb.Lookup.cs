/*
 * Finds what a layer shows at a frame and unpacks it into an int array with the SP_ indexes.
 * Lookups go through Find, which asks the cache if there is one, and else through Decode, which
 * searches the layer's keys and either unpacks one or interpolates between two. GetSprite and its
 * kin write into arrays of the set, the Local ones into arrays of the thread. The tables from
 * loading have to be there first.
 */
namespace vanto.nexa.ui;

// The sprite of a layer at a frame. Results are arrays that the next lookup of the same layer fills again: copy what you
// keep. They are null where the layer shows nothing.
partial class Seb
{
    /// <summary>Results that belong to one set.</summary>
    sealed class WorkValue(int layers)
    {
        /// <summary>
        /// works_ has the sprites themselves, one array a layer; result_ is the list that
        /// GetSprites fills with references to them, or with null.
        /// </summary>
        public readonly int[][] works_ = MakeSprites(layers), result_ = new int[layers][];
        public readonly Sprite[] result2_ = new Sprite[layers];
    }

    /// <summary>Results that belong to one thread; sets with the same number of layers share them.</summary>
    sealed class WorkStaticValue
    {
        /// <summary>
        /// The first index is the number of layers of a set, the second the layer.
        /// </summary>
        int[][][] works_ = [], result_ = [];
        public readonly int[] getBoundingRectI_result = new int[4], getSprite_sp1 = new int[SP_END], getSprite_sp2 = new int[SP_END];
        public readonly short[] getBoundingRect_result = new short[4];

        public int[][] GetWorks(int layers)
        {
            // The count itself is the index, so an array of that length is still too short. With 7
            // layers the length becomes 12, which serves sets of up to 11.
            if (layers >= works_.Length)
            {
                Array.Resize(ref works_, layers + 5);
                Array.Resize(ref result_, layers + 5);
            }
            return works_[layers] ??= MakeSprites(layers);
        }

        public int[][] GetResult(int layers)
        {
            // Called for its resizing: it lets both arrays grow together, so the index below
            // exists.
            GetWorks(layers);
            return result_[layers] ??= new int[layers][];
        }
    }

    /// <param name="Key">Frame, mirror and flip that it was looked up with; -1 while empty.</param>
    record struct CacheSlot(int Key, int[] Sprite);

    /// <summary>
    /// An initializer would run for one thread alone; the others would find null. Hence Work makes
    /// the object when a thread first asks.
    /// </summary>
    [ThreadStatic]
    static WorkStaticValue threadLocalStatic_;
    static WorkStaticValue Work => threadLocalStatic_ ??= new WorkStaticValue();

    /// <summary>
    /// In spite of its name one object for the set, whichever thread asks. Made by _load.
    /// </summary>
    WorkValue threadLocal_;

    /// <summary>By layer; the slot used last comes first.</summary>
    CacheSlot[][] cache_;

    static int[][] MakeSprites(int count)
    {
        var sprites = new int[count][];
        for (var i = 0; i < count; i++)
            sprites[i] = new int[SP_END];
        return sprites;
    }

    /// <summary>Keeps the last sprites of each layer decoded.</summary>
    public void SetCacheSize(int size)
    {
        // Made for the layers the set has now, so the set has to be loaded before. A size of 0
        // makes Find decode afresh at each lookup.
        cache_ = new CacheSlot[GetLayersNum()][];
        for (var layer = 0; layer < cache_.Length; layer++)
        {
            cache_[layer] = new CacheSlot[size];
            for (var i = 0; i < size; i++)
                cache_[layer][i] = new CacheSlot(-1, new int[SP_END]);
        }
    }

    /// <summary>
    /// A key tells just frame number and Flip. When something else changes that decoding depends
    /// on, such as IsFlipVertical, the slots are out of date and need this. Their arrays stay for
    /// reuse.
    /// </summary>
    void ClearCache()
    {
        foreach (var slots in cache_ ?? [])
            for (var i = 0; i < slots.Length; i++)
                slots[i].Key = -1;
    }

    public int[] GetSprite(int frameNo, int lineNo) => Find(frameNo, lineNo, threadLocal_.works_[lineNo]);
    public Sprite Get(int frameNo, int lineNo) => GetSprite(frameNo, lineNo);
    public Sprite this[int frameNo, int lineNo] => GetSprite(frameNo, lineNo);

    /// <summary>As <see cref="GetSprite"/>, with a result of the calling thread. Drawing uses this one.</summary>
    public int[] GetSpriteLocal(int frameNo, int lineNo) => Find(frameNo, lineNo, Work.GetWorks(GetLayersNum())[lineNo]);

    /// <summary>
    /// The list is refilled by the next call as well, not just the sprites in it.
    /// </summary>
    public int[][] GetSprites(int frameNo)
    {
        var result = threadLocal_.result_;
        for (var layer = 0; layer < result.Length; layer++)
            result[layer] = GetSprite(frameNo, layer);
        return result;
    }

    public int[][] GetSpritesLocal(int frameNo)
    {
        var result = Work.GetResult(GetLayersNum());
        for (var layer = 0; layer < result.Length; layer++)
            result[layer] = GetSpriteLocal(frameNo, layer);
        return result;
    }

    public Sprite[] Get(int frameNo)
    {
        var result = threadLocal_.result2_;
        for (var layer = 0; layer < result.Length; layer++)
            result[layer] = GetSprite(frameNo, layer);
        return result;
    }

    public Sprite[] this[int frameNo] => Get(frameNo);

    /// <summary>
    /// With a cache, the array returned is the slot's own and the one passed in stays untouched.
    /// Writing into it would change what later lookups of that frame get.
    /// </summary>
    int[] Find(int frameNo, int layer, int[] result)
    {
        if (cache_ == null || cache_[layer].Length == 0)
            return Decode(frameNo, layer, result);

        var slots = cache_[layer];
        // Frame 5 has key 10, and 11 with Flip.
        var key = frameNo << 1 | (Flip ? 1 : 0);
        var used = 0;
        // Stops at the key, at an empty slot or at the last slot, which was used longest ago and
        // is given up. From A, B, C, a lookup of C makes C, A, B; one of D takes over C's slot and
        // makes D, A, B.
        while (used < slots.Length - 1 && slots[used].Key != key && slots[used].Key != -1)
            used++;
        var slot = slots[used];
        Array.Copy(slots, 0, slots, 1, used);
        slots[0] = slot;
        if (slot.Key == key)
            return slot.Sprite;
        if (Decode(frameNo, layer, slot.Sprite) == null)
            return null;
        // Set after decoding succeeded. Where the layer shows nothing, Decode returns before it
        // writes, so the slot's former key and sprite still belong together.
        slots[0].Key = key;
        return slot.Sprite;
    }

    int[] Decode(int frameNo, int layer, int[] result)
    {
        var frame = frameNo % MIRRORED;
        var isMirrored = IsFlipFrame(frameNo);
        var head = layerHeads_[layer];
        var end = layer + 1 < layerHeads_.Length ? layerHeads_[layer + 1] : spriteFrames_.Length;
        // The empty layer is tested first, since its head points at a key of a later layer or past
        // the end. Before its first and after its last key a layer shows nothing.
        if (head == end || frame < spriteFrames_[head] || frame > spriteFrames_[end - 1])
            return null;

        // The first key that is not before the frame.
        int low = head, high = end - 1;
        // The key looked for stays between low and high; the test above made sure there is one.
        // Keys 0, 10, 20 and frame 15: middle is 1, 10 is too early, low becomes 2 and the search
        // ends.
        while (low < high)
        {
            var middle = (low + high) / 2;
            if (spriteFrames_[middle] < frame)
                low = middle + 1;
            else
                high = middle;
        }
        // Without an exact hit, low is past the layer's first key, so low - 1 is a key of the same
        // layer and lies before the frame.
        if (spriteFrames_[low] == frame)
            ConvBufferToSprite(low, result, isMirrored);
        else
            Interpolate(low - 1, frame, isMirrored, result);
        // Turns the picture in place, unlike the mirrors in ConvBufferToSprite, which move the
        // sprite too.
        if (Flip)
            result[SP_REVERS_U] ^= 1;
        return result;
    }

    /// <summary>Between two keys the place moves in steps of 1/4096; everything else stays.</summary>
    void Interpolate(int index, int frame, bool isMirrored, int[] result)
    {
        // Scratch arrays of the thread, overwritten by its next interpolation. Nothing outside
        // gets to see them.
        var (from, to) = (Work.getSprite_sp1, Work.getSprite_sp2);
        ConvBufferToSprite(index, from, isMirrored);
        ConvBufferToSprite(index + 1, to, isMirrored);
        // The frame lies strictly between the two keys, so span is at least 2 and can be divided
        // by.
        var (span, time) = (to[SP_FRAME_NO] - from[SP_FRAME_NO], frame - from[SP_FRAME_NO]);
        Array.Copy(from, result, SP_END);
        result[SP_FRAME_NO] = frame;
        result[SP_TRANS_X] = Between(from[SP_TRANS_X], to[SP_TRANS_X]);
        result[SP_TRANS_Y] = Between(from[SP_TRANS_Y], to[SP_TRANS_Y]);

        // Whole numbers, cut off towards a: from 0 to 10 over 4 frames, time 1 gives 10 * 4096 / 4
        // * 1 / 4096 = 2, not 2.5.
        int Between(int a, int b) => a + (b - a) * 4096 / span * time / 4096;
    }

    /// <summary>Decodes a stored sprite. One without a colour of its own leaves that of the array.</summary>
    public void ConvBufferToSprite(int index, int[] sprite, bool flip)
    {
        var cell = spriteBuffer_.AsSpan(index * SPBUF_END, SPBUF_END);
        sprite[SP_FRAME_NO] = spriteFrames_[index];
        if (cell[SPBUF_TEX] == OVERFLOW)
        {
            // The casts to byte drop the sign; a negative cell would otherwise fill the higher
            // bits with ones.
            sprite[SP_COLOR] = (byte)cell[2] << 24 | (byte)cell[3] << 16 | (byte)cell[4] << 8 | (byte)cell[5];
            // Low byte from SPBUF_X, high byte from SPBUF_H: 44 and 1 are record 300, which begins
            // at 300 * 7 = 2100.
            var record = spritesBufferEx_.AsSpan(((byte)cell[SPBUF_H] << 8 | (byte)cell[SPBUF_X]) * SPBUFEX_END, SPBUFEX_END);
            (sprite[SP_TEX_ID], sprite[SP_TRANS_X], sprite[SP_TRANS_Y]) = (record[SPBUFEX_TEX], record[SPBUFEX_X], record[SPBUFEX_Y]);
            (sprite[SP_U], sprite[SP_V], sprite[SP_W], sprite[SP_H]) = (record[SPBUFEX_U], record[SPBUFEX_V], record[SPBUFEX_W], record[SPBUFEX_H]);
        }
        else
        {
            (sprite[SP_TEX_ID], sprite[SP_TRANS_X], sprite[SP_TRANS_Y]) = (cell[SPBUF_TEX], cell[SPBUF_X], cell[SPBUF_Y]);
            (sprite[SP_U], sprite[SP_V], sprite[SP_W], sprite[SP_H]) = ((byte)cell[SPBUF_U], (byte)cell[SPBUF_V], (byte)cell[SPBUF_W], (byte)cell[SPBUF_H]);
        }
        var flags = cell[SPBUF_FLAG];
        (sprite[SP_BLEND], sprite[SP_REVERS_U], sprite[SP_REVERS_V]) = (flags & 15, flags >> 6 & 1, flags >> 5 & 1);
        // Two horizontal mirrors cancel each other, so it turns when exactly one of them is on.
        if (flip != IsFlipHorizontal)
            Turn(sprite, SP_REVERS_U, SP_TRANS_X, SP_U, SP_W);
        if (IsFlipVertical)
            Turn(sprite, SP_REVERS_V, SP_TRANS_Y, SP_V, SP_H);
    }

    /// <summary>
    /// Mirrors one axis; the indexes passed in say which. A HIDELINE mark has its three values
    /// negated. Other sprites start at an edge, so their new start depends on the size too.
    /// </summary>
    static void Turn(int[] sprite, int reverse, int start, int direction, int size)
    {
        sprite[reverse] ^= 1;
        if (sprite[SP_TEX_ID] == TEXID_HIDELINE)
            (sprite[start], sprite[direction], sprite[size]) = (-sprite[start], -sprite[direction], -sprite[size]);
        else
            sprite[start] = Mirror(sprite[start], sprite[size]);
    }
}
