/*
 * Draws a string in two steps between one BeginText and one EndText: first copies in the colour
 * that the caller passes, then the text itself in the context's current colour. The public methods
 * fill in defaults, translate and choose between plain and marked-up text; DrawOutlined and
 * DrawShadowed do the drawing, and DrawText sends each copy to DrawString or DrawString2. Both
 * steps read their colour from the context, so color_ is saved first and put back before the front
 * text. outlineWidth_ and outlineQuality_ decide how far out the copies lie and how many rings of
 * them there are.
 */
namespace vanto.nexa.ui;

// Texts that stand out from any background: with an outline around them or a shadow below, which are the same text in
// another colour, drawn several times around its place.
partial class Graphics
{
    /// <summary>
    /// Eight directions, so that a ring of copies closes around the letters; y grows downwards. The
    /// diagonal copies lie about 1.41 times as far out as the straight ones.
    /// </summary>
    static readonly (int X, int Y)[] outlineSteps = [(-1, -1), (0, -1), (1, -1), (-1, 0), (1, 0), (-1, 1), (0, 1), (1, 1)];
    static readonly (int X, int Y)[] shadowSteps = [(1, 0), (0, 1), (1, 1)];

    /// <summary>The next text picture has an outline.</summary>
    bool FontTextureBold_;

    public void DrawStringBold(string str, float x, float y, int color) => DrawStringBold(null, str, x, y, color, ANCHOR_DEFAULT);
    public void DrawStringBold(string str, float x, float y, int color, int anchor) => DrawStringBold(null, str, x, y, color, anchor);
    public void DrawStringBold(TextFormat lf, string str, float x, float y, int color) => DrawStringBold(lf, str, x, y, color, ANCHOR_DEFAULT);

    /// <param name="color">Of the outline.</param>
    public void DrawStringBold(TextFormat lf, string str, float x, float y, int color, int anchor)
    {
        // Translated before the test, because the translation may hold a '<' that str lacks. A
        // null string is handled as the word "null".
        var text = Language.TranslateText(str ?? "null", true);
        if (text.Contains('<') && PeekAutoTextLayout())
            DrawStringBold2(lf, text, x, y, color, anchor);
        else
            DrawOutlined(lf, text, text, x, y, color, anchor, isMarkedUp: false);
    }

    public void DrawStringBold2(string str, float x, float y, int color) => DrawStringBold2(null, str, x, y, color, ANCHOR_DEFAULT);
    public void DrawStringBold2(string str, float x, float y, int color, int anchor) => DrawStringBold2(null, str, x, y, color, anchor);
    public void DrawStringBold2(TextFormat lf, string str, float x, float y, int color) => DrawStringBold2(lf, str, x, y, color, ANCHOR_DEFAULT);

    public void DrawStringBold2(TextFormat lf, string str, float x, float y, int color, int anchor)
    {
        // No translation here, as DrawStringBold hands over text that is already translated.
        var text = str ?? "null";
        // A colour tag in the copies would override the outline's colour, so they lose these tags
        // while the front text keeps them.
        DrawOutlined(lf, text, TextLayout.RemoveColorTag(text), x, y, color, anchor, isMarkedUp: true);
    }

    /// <param name="behind">The text as its outline shows it: in one colour.</param>
    void DrawOutlined(TextFormat lf, string text, string behind, float x, float y, int color, int anchor, bool isMarkedUp)
    {
        // BeginText takes x, y and anchor by reference, so the copies and the front text must all
        // use the values it leaves behind.
        var state = BeginText(lf, ref x, ref y, ref anchor);
        var front = color_;
        try
        {
            SetColor(color);
            // With font textures the outline belongs to the text picture, so one draw at the
            // text's own place is enough. Other fonts need eight copies for each ring.
            if (font_.useFontTexture_)
            {
                FontTextureBold_ = true;
                DrawText(behind, x, y, anchor, isMarkedUp);
            }
            else
            {
                TextLayout.buttonVisible_ = false;
                DrawBehind(outlineSteps, isMarkedUp ? outlineQuality_ : GetOutlineSteps(), behind, x, y, anchor, isMarkedUp);
            }
        }
        finally
        {
            // Has to be undone before the front text, which would otherwise get the outline's flag
            // and colour, and also when a copy throws.
            FontTextureBold_ = false;
            TextLayout.buttonVisible_ = true;
            SetColor(front);
        }
        try
        {
            DrawText(text, x, y, anchor, isMarkedUp);
        }
        finally
        {
            EndText(state);
        }
    }

    /// <summary>Where the eye can't tell single dots, fewer copies do.</summary>
    static int GetOutlineSteps()
    {
        // With a ContentScale of 2, a ScreenRatio of 100 and an outlineWidth_ of 1 this gives 192,
        // which is above 150, so one ring is saved. The result never drops below 0 by this, which
        // still means one ring.
        var dotsPerInch = 96 * Machine.Window.ContentScale;
        return dotsPerInch * 100 / Font.ScreenRatio / outlineWidth_ > 150 ? Math.Max(outlineQuality_ - 1, 0) : outlineQuality_;
    }

    /// <summary>Drawing units between a text and the edge of its outline, which is as thick as the dots of the letters.</summary>
    float GetOutlineDistance()
    {
        var ratio = GetTextRatio(font_, out _);
        // The dot size is asked for at the size in real pixels, and dividing by ratio brings it
        // back to drawing units: ratio 2 and used size 12 ask for 24, and a dot of 1 pixel gives
        // 0.5 units at width 1. The 0.001 keeps a product such as 23.9999 from being cut to 23.
        return ratio > 0 && font_.GetFont() is { } face ? outlineWidth_ * face.GetDotSize((int)(ratio * font_.usedSize_ + 0.001f)) / ratio : outlineWidth_;
    }

    void DrawBehind((int X, int Y)[] steps, int quality, string text, float x, float y, int anchor, bool isMarkedUp)
    {
        var width = GetOutlineDistance();
        for (var i = 1; i <= quality + 1; i++)
        {
            // The rings are spread evenly and the last one lies at the full width: quality 1 gives
            // rings at half and at full width, quality 0 only the full one.
            var distance = width * i / (quality + 1);
            foreach (var step in steps)
                DrawText(text, x + distance * step.X, y + distance * step.Y, anchor, isMarkedUp);
        }
    }

    void DrawText(string text, float x, float y, int anchor, bool isMarkedUp)
    {
        if (isMarkedUp)
            DrawString2(text, x, y, anchor);
        else
            DrawString(text, x, y, anchor);
    }

    public void DrawStringShadow(string str, float x, float y, int color) => DrawStringShadow(null, str, x, y, color, ANCHOR_DEFAULT);
    public void DrawStringShadow(string str, float x, float y, int color, int anchor) => DrawStringShadow(null, str, x, y, color, anchor);
    public void DrawStringShadow(TextFormat lf, string str, float x, float y, int color) => DrawStringShadow(lf, str, x, y, color, ANCHOR_DEFAULT);

    /// <param name="color">Of the shadow.</param>
    public void DrawStringShadow(TextFormat lf, string str, float x, float y, int color, int anchor)
    {
        var text = Language.TranslateText(str ?? "null", true);
        if (text.Contains('<') && PeekAutoTextLayout())
            DrawStringShadow2(lf, text, x, y, color, anchor);
        else
            DrawShadowed(lf, text, text, x, y, color, anchor, isMarkedUp: false);
    }

    public void DrawStringShadow2(string str, float x, float y, int color) => DrawStringShadow2(null, str, x, y, color, ANCHOR_DEFAULT);
    public void DrawStringShadow2(string str, float x, float y, int color, int anchor) => DrawStringShadow2(null, str, x, y, color, anchor);
    public void DrawStringShadow2(TextFormat lf, string str, float x, float y, int color) => DrawStringShadow2(lf, str, x, y, color, ANCHOR_DEFAULT);

    public void DrawStringShadow2(TextFormat lf, string str, float x, float y, int color, int anchor)
    {
        var text = str ?? "null";
        DrawShadowed(lf, text, TextLayout.RemoveColorTag(text), x, y, color, anchor, isMarkedUp: true);
    }

    void DrawShadowed(TextFormat lf, string text, string behind, float x, float y, int color, int anchor, bool isMarkedUp)
    {
        var state = BeginText(lf, ref x, ref y, ref anchor);
        var front = color_;
        try
        {
            SetColor(color);
            // Takes the copies for every kind of font, with the full outlineQuality_. Three
            // directions towards the lower right make a shadow where eight would make an outline.
            DrawBehind(shadowSteps, outlineQuality_, behind, x, y, anchor, isMarkedUp);
            SetColor(front);
            DrawText(text, x, y, anchor, isMarkedUp);
        }
        finally
        {
            SetColor(front);
            EndText(state);
        }
    }
}
