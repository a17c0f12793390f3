namespace vanto.nexa.ui;

// The font of the context and the settings of text. Drawing text is in Graphics.Text.cs.
partial class Graphics
{
    /// <summary>The look from which every paint pass starts.</summary>
    static readonly GUIStyle defaultGuiStyle_ = new();

    public static float outlineWidth_ = 1;
    public static int outlineQuality_;
    public static int lineSpacing_;

    /// <summary>A plain text that contains tags is laid out by them.</summary>
    public static bool autoTextLayout_;

    [ThreadStatic]
    static StateStack<bool> autoTextLayoutStack_;

    /// <summary>Labels are centred in their line. Only for engines that place glyphs so.</summary>
    public static bool enableFontOffsetNexa6_;

    public static bool DefaultUseFontTexture { get; set; }

    /// <summary>The context's own: fonts are copied into it, never shared.</summary>
    public readonly Font font_ = new();

    /// <summary>How labels are drawn. Its colour is always the current one.</summary>
    public readonly GUIStyle guiStyle_ = new();

    /// <summary><see cref="guiStyle_"/> carries the current font already.</summary>
    public bool fontKeep_;

    /// <summary>Off while the text layout places the lines itself.</summary>
    public bool fontScaleOffsetEnable_ = true;

    readonly StateStack<Font> fontStack_ = new();
    readonly StateStack<bool> useFontTextureStack_ = new();

    /// <summary>Scratch of the operation that changes the font's size alone.</summary>
    readonly Font fontBuf_ = new();
    bool beginReduceFont_;

    void ResetFonts()
    {
        ResetDefaultGUIStyleAlignment();
        guiStyle_.Copy(defaultGuiStyle_);
        Font.UnlockLocalizeSetting();
        Font.ClearLocalizeSettings();
        fontStack_.Clear();
        fontScaleOffsetEnable_ = true;
        fontKeep_ = false;
        font_.Init();
    }

    public void SetFont(Font f)
    {
        fontKeep_ = false;
        var useFontTexture = font_.useFontTexture_;
        font_.Copy(f);
        font_.useFontTexture_ = useFontTexture;
        font_.AdjustFontSize(scale_);
    }

    /// <summary>A copy to keep. Whoever only wants to know its size reads <see cref="font_"/>.</summary>
    public Font GetFont() => GetFont(null);

    /// <param name="copy">Takes the copy; null makes a new font.</param>
    public Font GetFont(Font copy)
    {
        if (copy == null)
            return new Font(font_);
        copy.Copy(font_);
        return copy;
    }

    public void PushFont()
    {
        ref var saved = ref fontStack_.Push();
        (saved ??= new Font()).Set(font_);
    }

    public void PushFont(Font f)
    {
        PushFont();
        SetFont(f);
    }

    public void PushFont(int fontSize)
    {
        fontBuf_.Copy(font_);
        fontBuf_.SetSize(fontSize, true);
        PushFont(fontBuf_);
    }

    public void PopFont()
    {
        if (fontStack_.Count > 0)
            SetFont(fontStack_.Pop());
    }

    /// <summary>The largest size below the present one at which all texts fit, at least 5; -1 when they fit as they are.</summary>
    public int GetFontSize(int widthMax, string[] strings)
    {
        if (Fits(widthMax, strings))
            return -1;
        for (var size = font_.usedSize_ - 1; ; size--)
        {
            if (size <= 5)
                return size;
            PushFont(size);
            var fits = Fits(widthMax, strings);
            PopFont();
            if (fits)
                return size;
        }
    }

    bool Fits(int widthMax, string[] strings)
    {
        foreach (var text in strings)
            if (StringWidth(Language.LT(text)) > widthMax)
                return false;
        return true;
    }

    /// <summary>Makes the font small enough for the texts, up to <see cref="EndReduceFont"/>. Returns by how many units.</summary>
    public int BeginReduceFont(int widthMax, string[] strings)
    {
        if (Language.IsShortWords())
            return 0;
        var size = GetFontSize(widthMax, strings);
        if (size == -1)
            return 0;
        var used = font_.usedSize_;
        PushFont(size);
        beginReduceFont_ = true;
        return used - size;
    }

    public void EndReduceFont()
    {
        if (beginReduceFont_)
            PopFont();
        beginReduceFont_ = false;
    }

    public int StringWidth(string text) => font_.StringWidth(text);
    public int StringWidth(TextFormat lf, string text) => font_.StringWidth(lf, text);
    public float StringWidthF(string text) => font_.StringWidthF(text);
    public float StringWidthF(TextFormat lf, string text) => font_.StringWidthF(lf, text);

    public static void SetLineSpace(int spacing) => lineSpacing_ = spacing;
    public static int GetLineSpace() => lineSpacing_;
    public static void SetOutlineWidth(float width) => outlineWidth_ = width;
    public static float GetOutlineWidth() => outlineWidth_;
    public static void SetOutlineQuality(int quality) => outlineQuality_ = quality;
    public static int GetOutlineQuality() => outlineQuality_;

    public static void SetEnableFontOffsetNexa6(bool enable)
    {
        enable = enable && NexaUtil.CheckNexaVersion("6000.0.0");
        if (enable == enableFontOffsetNexa6_)
            return;
        enableFontOffsetNexa6_ = enable;
        if (enable)
            Log.Info("SetEnableFontOffsetNexa6(True)", null);
        ResetDefaultGUIStyleAlignment();
    }

    public static void ResetDefaultGUIStyleAlignment() => defaultGuiStyle_.isCentred = enableFontOffsetNexa6_;

    public static void SetAutoTextLayout(bool enable) => autoTextLayout_ = enable;
    public static bool IsAutoTextLayout() => autoTextLayout_;

    /// <summary>Overrules the switch for this thread.</summary>
    public static void PushAutoTextLayout(bool enable) => (autoTextLayoutStack_ ??= new StateStack<bool>()).Push() = enable;
    public static bool PopAutoTextLayout() => autoTextLayoutStack_ is { Count: > 0 } stack ? stack.Pop() : autoTextLayout_;

    public static bool PeekAutoTextLayout()
    {
        if (autoTextLayoutStack_ is not { Count: > 0 } stack)
            return autoTextLayout_;
        var top = stack.Pop();
        stack.Push() = top;
        return top;
    }
}
