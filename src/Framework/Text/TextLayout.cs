namespace vanto.nexa.ui;

/// <summary>Lays out texts with tags and line breaks.</summary>
public partial class TextLayout
{
    /// <summary>Pictures in texts are drawn. Off while outlines are.</summary>
    public static bool pictographVisible_ = true;

    /// <summary>Button pictures in texts are drawn. Off while outlines are.</summary>
    public static bool buttonVisible_ = true;

    public static RectF Draw(TextFormat lf, Graphics g, string text, float x, float y, int color, int anchor, bool ruby) => RectF.Null;
<<<<<<< HEAD
    public static RectF Draw(Graphics g, string text, float x, float y, float w, float h, int color, int lineSpace, int anchor, bool ruby) => RectF.Null;
    public static float StringWidthF(TextFormat lf, Font font, string text) => 0;
    public static string RemoveColorTag(string text) => text;
    public static void ClearCache() { }
=======
    public static RectF Draw(Graphics g, string text, float x, float y, int color, int anchor, bool ruby) => RectF.Null;
    public static RectF Draw(Graphics g, string text, float x, float y, float w, float h, int color, int lineSpace, int anchor, bool ruby) => RectF.Null;
    public static float StringWidthF(TextFormat lf, Font font, string text) => 0;
    public static string RemoveTag(string text) => text;
    public static string RemoveColorTag(string text) => text;
    public static void ClearCache() => Language.ClearCache();
>>>>>>> b4c6e30 (Texts of the framework in further languages; font scale of the language)
}
