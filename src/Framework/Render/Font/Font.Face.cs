namespace vanto.nexa.ui;

// Which letters a font shows. Fonts share one label style for each set of letters, so that all of them change together
// with the language.
partial class Font
{
    static Typeface defaultGUIFont_;

    /// <summary>The language that <see cref="defaultGUIFont_"/> belongs to.</summary>
    static string defaultGUIFontLanguage_;

    /// <summary>Default fonts of earlier languages. Whoever still uses one takes the present one.</summary>
    static readonly HashSet<string> invalidFontNames_ = [];

    /// <summary>Never shrinks: fonts know their style by its place.</summary>
    static readonly List<GUIStyle> guiStyleTable_ = [];

    /// <summary>Texts are shown in the font that is always there, whatever the language says.</summary>
    public static bool FONT_CANCEL;

    public static Typeface GetDefaultGUIFont()
    {
        var code = Language.GetLanguageCode();
        if (defaultGUIFontLanguage_ == code)
            return defaultGUIFont_;
        if (!UiThread.IsCurrent)
        {
            UiThread.Run(() => { GetDefaultGUIFont(); });
            return defaultGUIFont_;
        }
        if (defaultGUIFontLanguage_ != null)
            invalidFontNames_.Add(GetFontKey(defaultGUIFont_));
        Graphics.SetEnableFontOffsetNexa6(true);
        defaultGUIFont_ = LoadFont(code);
        defaultGUIFontLanguage_ = code;
        invalidFontNames_.Remove(GetFontKey(defaultGUIFont_));
        TextLayout.ClearCache();
        return defaultGUIFont_;
    }

    /// <summary>The font made for the country, for the language, or for all.</summary>
    static Typeface LoadFont(string code)
    {
        var parts = (code ?? "").Trim().ToLowerInvariant().Split('-');
        Typeface font = null;
        if (parts.Length > 1)
            font = Typeface.Load("default-" + parts[0] + "-" + parts[1]) ?? Typeface.Load("default-" + parts[0]);
        if (Language.Japanese())
            font ??= Typeface.Load("default-ja");
        return font ?? Typeface.BuiltIn;
    }

    /// <summary>The letters for the present size.</summary>
    public Typeface GetFont() => UpdateGUIFont() is var font && usedSize_ is 8 or 9 && font?.Small is { } small ? small : font;

    /// <summary>The letters to show now, after the language may have changed.</summary>
    public Typeface UpdateGUIFont()
    {
        if (FONT_CANCEL)
            return null;
        var current = GetDefaultGUIFont();
        if (invalidFontNames_.Count > 0 && invalidFontNames_.Contains(GetFontKey(GetGUIStyle().font)))
            guiStyleId_ = GetGUIStyleId(current);
        return GetGUIStyle().font;
    }

    public static int GetGUIStyleId(Typeface font)
    {
        for (var i = 0; i < guiStyleTable_.Count; i++)
            if (guiStyleTable_[i].font == font)
                return i;
        guiStyleTable_.Add(new GUIStyle { font = font });
        return guiStyleTable_.Count - 1;
    }

    public GUIStyle GetGUIStyle() => guiStyleId_ == -1 ? null : GetGUIStyle(guiStyleId_);
    public static GUIStyle GetGUIStyle(int id) => id < guiStyleTable_.Count ? guiStyleTable_[id] : null;
    public static GUIStyle GetGUIStyle(Typeface font) => GetGUIStyle(GetGUIStyleId(font));
    public static string GetFontKey(Typeface font) => font?.Name ?? "*";
    public static int GetFontTextureScale() => Config.NEXA_EDITOR ? 75 : 100;
}
