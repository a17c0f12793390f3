namespace vanto.nexa.ui;

// Widths of texts in drawing units, as they are drawn: translated, and smaller where the language needs it.
partial class Font
{
    /// <summary>Texts are measured as they are. The text layout sets it: its pieces are translated already.</summary>
    public static bool LT_DISABLE_TEXTLAYOUT;

    public int StringWidth(string text) => StringWidth(null, text);

    public int StringWidth(TextFormat lf, string text)
    {
        if (text == null || guiStyleId_ == -1)
            return 0;
        text = Language.TranslateText(text, true);
        return IsMarkedUp(text) ? StringWidth2(lf, text) : (int)(StringWidthF(lf, text) + 0.01f);
    }

    public float StringWidthF(string text) => StringWidthF(null, text);

    public float StringWidthF(TextFormat lf, string text)
    {
        if (text == null || guiStyleId_ == -1)
            return 0;
        if (!UiThread.IsCurrent)
            return OnUiThread(lf, text, isMarkedUp: false);
        if (!LT_DISABLE_TEXTLAYOUT)
            text = Language.TranslateText(text, true);
        if (IsMarkedUp(text))
            return StringWidthF2(lf, text);

        var (size, usePreset) = (size_, usePreset_);
        SetTextSize(lf);
        var width = GetLineWidth(text);
        SetSize(size, usePreset);
        return width;
    }

    /// <summary>Width of a text with tags.</summary>
    public float StringWidthF2(TextFormat lf, string text)
    {
        if (text == null || guiStyleId_ == -1)
            return 0;
        return UiThread.IsCurrent ? TextLayout.StringWidthF(lf, this, text) : OnUiThread(lf, text, isMarkedUp: true);
    }

    public float StringWidthF2(string text) => StringWidthF(null, text);
    public int StringWidth2(TextFormat lf, string text) => (int)(StringWidthF2(lf, text) + 0.01f);
    public int StringWidth2(string text) => StringWidth2(null, text);

    /// <summary>Pixels of the screen for 100 drawing units.</summary>
    internal static float ScreenRatio => MeasuredScale.Current > 0 ? MeasuredScale.Current : IApplication.GetCurrentApp()?.GetScaleRatio(false) ?? 100;

    /// <summary>
    /// As long as one is in use, texts are measured for its scale: letters have whole pixels, so their widths in drawing units
    /// differ a little. Whatever is drawn in another scale than the game needs it.
    /// </summary>
    public readonly ref struct MeasuredScale
    {
        internal static float Current;
        readonly float before = Current;

        /// <param name="ratio">Percent.</param>
        public MeasuredScale(float ratio) => Current = ratio;

        public void Dispose() => Current = before;
    }

    static bool IsMarkedUp(string text) => Graphics.PeekAutoTextLayout() && text.Contains('<');

    float OnUiThread(TextFormat lf, string text, bool isMarkedUp) =>
        (float)UiThread.Run(() => isMarkedUp ? StringWidthF2(lf, text) : StringWidthF(lf, text));

    /// <summary>Width of a text that is drawn letter by letter as it stands here, in the present size.</summary>
    internal float GetLineWidth(string text)
    {
        UpdateGUIFont();
        // Counted in whole pixels of height, as letters are made.
        var ratio = ScreenRatio;
        var style = GetGUIStyle();
        style.fontSize = (int)(ratio * guiFontSize_ / 100 + 0.001f);
        style.fontStyle = guiFontStyle_;
        text = Language.UnicodeToChanakya(text);
        var width = useFontTexture_
            ? VantoPlugin.GetFontTextureSize(text, style.fontSize * GetFontTextureScale() / 100).Width
            : (GetFont() ?? style.Face)?.Measure(text, style.fontSize) ?? 0;
        return width * 100 / ratio;
    }
}
