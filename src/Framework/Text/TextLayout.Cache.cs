/*
 * Draws and measures texts on demand from a pool of finished layouts. Draw and the StringWidth
 * methods end in GetLayout, which asks SearchCache for a slot with the same key, lays the text out
 * only on a miss and hands the result to AddCache. The slots in cache_ are static and own their
 * layouts, so callers must neither dispose a layout nor hold it over frames. Drawing and measuring
 * both lock the localize setting while they work, and unlock it only if they found it unlocked.
 */
namespace vanto.nexa.ui;

// One call draws or measures a text. Layouts are kept while their texts are drawn in every frame, so that each text is laid
// out once.
partial class TextLayout
{
    const int DEFAULT_CACHE_SIZE = 20;

    public sealed class Cache
    {
        // The key.
        public string Text;
        public int HashCode;
        public float Width, Height;
        public int Color, LineSpace, Anchor, Font;
        public float ScaleRatio;

        /// <summary>Frame of the last use.</summary>
        public int LastAccess;

        /// <summary>Null: the slot is free.</summary>
        public TextLayout Layout;

        public bool IsEmpty => Layout == null;

        public void Set(string text, int hashCode, float width, float height, int color, int lineSpace, int anchor, int font, float scaleRatio)
        {
            (Text, HashCode, Width, Height) = (text, hashCode, width, height);
            (Color, LineSpace, Anchor, Font, ScaleRatio) = (color, lineSpace, anchor, font, scaleRatio);
            // Only drops the reference. AddCache disposes the former layout first, or it would be
            // lost undisposed.
            Layout = null;
        }

        /// <summary>
        /// The cheap hash goes first and the text last, because different texts can share a hash. A
        /// freed slot keeps its old key, hence the check of Layout.
        /// </summary>
        public bool Is(string text, int hashCode, float width, float height, int color, int lineSpace, int anchor, int font, float scaleRatio) =>
            HashCode == hashCode && Layout != null && Width == width && Height == height && Color == color && LineSpace == lineSpace
            && Anchor == anchor && Font == font && ScaleRatio == scaleRatio && Text == text;

        public void Dispose()
        {
            Layout?.Dispose();
            Layout = null;
        }
    }

    static Cache[] cache_ = MakeSlots(DEFAULT_CACHE_SIZE);
    static Font fontBuf2_;

    static Cache[] MakeSlots(int count)
    {
        var slots = new Cache[count];
        for (var i = 0; i < count; i++)
            slots[i] = new Cache();
        return slots;
    }

    /// <summary>
    /// The old slots are disposed before the array is replaced, since cache_ no longer reaches them
    /// afterwards. Size 0 works too: FindFreeSlot then adds the first slot.
    /// </summary>
    public static void SetCacheSize(int size)
    {
        ClearCache();
        cache_ = MakeSlots(size);
    }

    /// <summary>Forgets all layouts and translations, because the language or the font has changed.</summary>
    public static void ClearCache()
    {
        // The slots stay in the array, also those that FindFreeSlot has added.
        foreach (var slot in cache_)
            slot.Dispose();
        Language.ClearCache();
    }

    /// <summary>
    /// Returns null on a miss. A hit counts as a use, which keeps the slot from being reused in
    /// this frame and the next.
    /// </summary>
    public static Cache SearchCache(string text, int hashCode, float width, float height, int color, int lineSpace, int anchor, int font, float scaleRatio)
    {
        foreach (var slot in cache_)
        {
            if (!slot.Is(text, hashCode, width, height, color, lineSpace, anchor, font, scaleRatio))
                continue;
            slot.LastAccess = IApplication.TotalFrames;
            return slot;
        }
        return null;
    }

    /// <summary>
    /// Takes over lay, which is disposed when the slot is reused or cleared. The key is not
    /// searched again here, so SearchCache has to come first, or one text would fill two slots.
    /// </summary>
    public static Cache AddCache(string text, int hashCode, float width, float height, int color, int lineSpace, int anchor, int font, float scaleRatio, TextLayout lay)
    {
        var slot = FindFreeSlot();
        slot.Dispose();
        slot.Set(text, hashCode, width, height, color, lineSpace, anchor, font, scaleRatio);
        (slot.Layout, slot.LastAccess) = (lay, IApplication.TotalFrames);
        return slot;
    }

    /// <summary>What this frame or the last one has drawn is needed again: rather than that, there will be one slot more.</summary>
    static Cache FindFreeSlot()
    {
        Cache oldest = null;
        foreach (var slot in cache_)
        {
            if (slot.IsEmpty)
                return slot;
            // In frame 100, slots used in 99 or 100 are kept; of those last used in 98 or before,
            // the oldest goes.
            if (slot.LastAccess < IApplication.TotalFrames - 1 && (oldest == null || slot.LastAccess < oldest.LastAccess))
                oldest = slot;
        }
        // The longer array replaces the old one and keeps its length until SetCacheSize is called.
        return oldest ?? (cache_ = [.. cache_, new Cache()])[^1];
    }

    public static RectF Draw(Graphics g, string text, float x, float y, int color, int anchor, bool ruby) =>
        Draw(null, g, text, x, y, color, anchor, ruby);

    public static RectF Draw(TextFormat lf, Graphics g, string text, float x, float y, int color, int anchor, bool ruby) =>
        Draw(lf, g, text, x, y, -1, -1, color, Graphics.lineSpacing_, anchor, ruby);

    public static RectF Draw(Graphics g, string text, float x, float y, float w, float h, int color, int lineSpace, int anchor, bool ruby) =>
        Draw(null, g, text, x, y, w, h, color, lineSpace, anchor, ruby);

    /// <param name="lf">Other size, place and anchor, in every language but Japanese.</param>
    /// <param name="w">The box, -1 for no limit.</param>
    /// <param name="lineSpace">0: only line feeds break the line, and the text gets smaller until it fits.</param>
    /// <returns>Where the text lies. Its width is that of the text itself.</returns>
    public static RectF Draw(TextFormat lf, Graphics g, string text, float x, float y, float w, float h, int color, int lineSpace, int anchor, bool ruby)
    {
        using var sample = Profiler.BeginSample("TextLayout");
        var font = g.GetFont(fontBuf2_ ??= new Font());
        // The anchor is part of the key, so 0 and LEFT_TOP now share one layout.
        anchor = anchor == 0 ? LEFT_TOP : anchor;
        if (lf != null && !Language.Japanese())
        {
            // Whole units, or letters would be blurred.
            (x, y) = ((int)(lf.GetX(x) + 0.01f), (int)(lf.GetY(y) + 0.01f));
            anchor = lf.GetAnchor(anchor);
        }
        // Taken before SetTextSize, because the shift below needs both sizes: 24 reduced to 20
        // moves y down by 2.
        var height = font.usedSize_;
        font.SetTextSize(lf);
        // A text that hangs from its top stays in the middle of its line when it gets smaller.
        const int Fixed = Graphics.ANCHOR_MIDDLE | Graphics.ANCHOR_BOTTOM;
        if ((lf == null || lf.font_ == -1) && (anchor & Fixed) == 0)
            y += (height - font.usedSize_) * 0.5f;

        // Calls may be nested, so only the one that found the setting unlocked may unlock it.
        var wasLocked = Font.IsLocalizeSettingLocked;
        var hadOffset = g.fontScaleOffsetEnable_;
        Font.LockLocalizeSetting();
        // This can only switch the offset off, for middle and bottom anchors, and never on.
        g.fontScaleOffsetEnable_ &= (anchor & Fixed) == 0;
        try
        {
            var layout = GetLayout(text, w, h, color, lineSpace, anchor, font.size_, g.scale_, lineSpace > 0, ruby);
            // The first block may be smaller than the font. A quarter of the difference is added:
            // 24 against 20 moves the text down by 1.
            if ((anchor & Graphics.ANCHOR_MIDDLE) != 0 && layout.textBlocks_.Length > 0)
                y += (font.usedSize_ - layout.textBlocks_[0].font_.usedSize_) * 0.25f;
            layout.Draw(g, x, y, 0);
            // Read after Draw, which lays the text out again if the language version has changed.
            return layout.GetExtent(y, h);
        }
        finally
        {
            g.fontScaleOffsetEnable_ = hadOffset;
            if (!wasLocked)
                Font.UnlockLocalizeSetting();
        }
    }

    /// <summary>
    /// multiLine is not in the key because it follows from lineSpace in both callers. The key holds
    /// the text as Replace returns it, so a different result gets a layout of its own.
    /// </summary>
    static TextLayout GetLayout(string text, float w, float h, int color, int lineSpace, int anchor, int size, float scale, bool multiLine, bool ruby)
    {
        text = Replace(text ?? "", null);
        var hash = text.GetHashCode();
        if (SearchCache(text, hash, w, h, color, lineSpace, anchor, size, scale) is { } known)
            return known.Layout;
        var layout = new TextLayout(true, true)
        {
            rubyEnable_ = ruby,
            scaleRatio_ = scale,
            width_ = w,
            height_ = h,
            color_ = color,
            lineSpace_ = lineSpace,
            anchor_ = anchor,
            multiLine_ = multiLine,
        };
        layout.SetFontSize(size);
        layout.SetText(text, hash);
        layout.Flush();
        // Added only when it is complete: a layout that throws on the way leaves no slot behind.
        AddCache(text, hash, w, h, color, lineSpace, anchor, size, scale, layout);
        return layout;
    }

    /// <summary>
    /// Spans all lines: blocks from 10 to 40 and from 25 to 90 give x 10 and width 80. The height
    /// is passed through, so -1 stays -1.
    /// </summary>
    RectF GetExtent(float y, float height)
    {
        if (textBlocks_.Length == 0)
            return new RectF(0, y, 0, height);
        var (left, right) = (float.MaxValue, float.MinValue);
        foreach (var block in textBlocks_)
            (left, right) = (Math.Min(left, block.x_), Math.Max(right, block.x_ + block.width_));
        return new RectF(left, y, right - left, height);
    }

    public static int StringWidth(Font font, string text) => StringWidth(null, font, text);
    /// <summary>
    /// The small addition keeps a sum like 41.995 from being cut to 41; 41.5 still becomes 41.
    /// </summary>
    public static int StringWidth(TextFormat lf, Font font, string text) => (int)(StringWidthF(lf, font, text) + 0.01f);
    public static float StringWidthF(Font font, string text) => StringWidthF(null, font, text);

    /// <summary>Width of a text with tags in one line.</summary>
    public static float StringWidthF(TextFormat lf, Font font, string text)
    {
        const int Widest = 1000;
        var (size, usePreset, wasLocked) = (font.size_, font.usePreset_, Font.IsLocalizeSettingLocked);
        font.SetTextSize(lf);
        Font.LockLocalizeSetting();
        try
        {
            // Color, anchor and scale are fixed, so that repeated measurings of a text in one size
            // find the same slot.
            return GetLayout(text, Widest, font.usedSize_, BLACK, 0, LEFT_TOP, font.size_, 100, false, false).textWidth_;
        }
        finally
        {
            if (!wasLocked)
                Font.UnlockLocalizeSetting();
            // The font belongs to the caller, so the size that SetTextSize may have changed is put
            // back, also after an exception.
            font.SetSize(size, usePreset);
        }
    }
}
