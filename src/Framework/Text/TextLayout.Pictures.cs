/*
 * Keeps a shared table of pictures by name, measures the room that a picture takes in a line, and
 * draws pictures and controller buttons at the place of their block. Both measuring and drawing
 * look the picture up by the key in the tag's first parameter, then let the further parameters
 * override the values stored with it. Offsets and sizes count in units of a text of height 12 and
 * grow with the font in use. DrawPicture picks the frame and hands its layers to DrawSprite, which
 * sets up colour, matrix and blending for one image and takes them back afterwards.
 */
using R.Library;

namespace vanto.nexa.ui;

// Pictures (<pic=...>) and buttons of controllers (<btn=...>) between letters.
partial class TextLayout
{
    /// <summary>In a tag, a frame that runs.</summary>
    const string Animated = "∞";

    /// <summary>
    /// Static, so a key means the same picture in all layouts. Texts hold only the key and look it
    /// up at each drawing, so a removed picture is gone from the next drawing on.
    /// </summary>
    static readonly Dictionary<string, Pictograph> pictographList_ = [];

    /// <summary>Pictures and buttons in texts are drawn. Off while outlines are; their room stays.</summary>
    public static bool pictographVisible_ = true, buttonVisible_ = true;

    public static void SetPictographVisible(bool visible) => pictographVisible_ = visible;
    public static bool IsPictographVisible() => pictographVisible_;
    public static void SetButtonVisible(bool visible) => buttonVisible_ = visible;
    public static bool IsButtonVisible() => buttonVisible_;

    /// <summary>Gives a picture the name by which texts ask for it. One that has the name already changes for all who hold it.</summary>
    public static Pictograph AddPictograph(string key, Seb seb, int frame, int wait, int x, int y, int margin, int scale, bool enableColor)
    {
        if (GetPictograph(key) is not { } picture)
            return pictographList_[key] = new Pictograph(key, seb, frame, wait, x, y, margin, scale, enableColor);
        picture.Set(seb, frame, wait, x, y, margin, scale, enableColor);
        return picture;
    }

    /// <summary>
    /// Null for an unknown key; the callers here test for that.
    /// </summary>
    public static Pictograph GetPictograph(string key) => pictographList_.GetValueOrDefault(key);
    public static void RemovePictograph(string key) => pictographList_.Remove(key);
    public static void ClearPictographs() => pictographList_.Clear();

    /// <summary>Of {key, frame, wait, x, y}; those behind the key may be missing or empty.</summary>
    static int GetParameter(string[] parameters, int index, int otherwise) =>
        index >= parameters.Length || parameters[index] == "" ? otherwise
        : parameters[index] == Animated ? -1
        : ReadNumber(parameters[index]);

    /// <summary>0 for a picture that nobody has added.</summary>
    static float GetPictureWidth(string[] parameters, Font font)
    {
        if (GetPictograph(parameters[0]) is not { Seb: { } seb } picture || seb.GetMaxFrame() == 0)
            return 0;
        // An empty or missing frame falls back to the picture's own, which may itself be negative
        // and so make it run.
        var frame = GetParameter(parameters, 1, picture.Frame);
        // A running picture is measured without naming a frame, so its room stays the same while
        // the frames change.
        var box = frame < 0 ? seb.GetBRect() : seb.GetBRect(Math.Min(frame, seb.GetMaxFrame() - 1));
        var (right, bottom) = ((float)(box.X + box.Width), (float)(box.Y + box.Height));
        picture.Transform.MapPoints(ref right, ref bottom);
        // Counts from the origin to the right edge, so a gap left of the image is part of the
        // width. With an edge at 22.3, margin 2, x 1 and scale 50 this is (23 + 2 + 1) * 50 / 100
        // = 13, and a font of 24 makes it 26.
        var width = ((int)(right + 0.9f) + picture.Margin + GetParameter(parameters, 3, picture.X)) * picture.Scale / 100;
        return (int)(font.usedSize_ / 12f * width + 0.01f);
    }

    partial class TextBlock
    {
        /// <summary>Pictures are drawn for texts of this height.</summary>
        const int PictureFont = 12;

        /// <summary>By language: whether its letters stand so low that pictures go down with them.</summary>
        static readonly Dictionary<string, bool> languageCheckCache_ = [];

        static bool HasLowLetters()
        {
            var code = Language.GetLanguageCode();
            // Only the part before the hyphen decides: "zh-TW" gives false, "en-US" gives true.
            // The result is kept under the full code, so the splitting is done once for each.
            if (!languageCheckCache_.TryGetValue(code, out var isLow))
                languageCheckCache_[code] = isLow = code.Split('-')[0].ToLowerInvariant() is not ("ja" or "ko" or "zh");
            return isLow;
        }

        void DrawPicture(Graphics g, float x, float y, float boxY, float boxH)
        {
            // Same test as in GetPictureWidth: what got no width isn't drawn. It also keeps the
            // remainders below from dividing by zero frames.
            if (!pictographVisible_ || GetPictograph(pictographParam_[0]) is not { Seb: { } seb } picture || seb.GetMaxFrame() == 0)
                return;
            var unit = font_.usedSize_ / (float)PictureFont;
            var frame = GetParameter(pictographParam_, 1, picture.Frame);
            // Each frame lasts for "wait" steps of draw_, at least one, which also rules out a
            // division by zero. With wait 3 and 4 frames, draw_ 7 shows frame 2 and draw_ 12
            // starts again at 0.
            if (frame < 0)
                frame = parent_.draw_ / Math.Max(GetParameter(pictographParam_, 2, picture.Wait), 1) % seb.GetMaxFrame();
            x += x_ + unit * GetParameter(pictographParam_, 3, picture.X);
            y += y_ + unit * (GetParameter(pictographParam_, 4, picture.Y) + (HasLowLetters() ? 1 : 0));
            var box = seb.GetBRect(frame % seb.GetMaxFrame());
            // Skips a picture that lies wholly above or below the box; one that is partly inside
            // is still drawn whole. A height of -1 means no box.
            if (boxH != -1 && (y + unit * (box.Y + box.Height) < boxY || boxY + boxH < y + unit * box.Y))
                return;
            // Layers are drawn in ascending order, so later ones lie on top. Those without a
            // sprite or with a negative image number are left out.
            for (var layer = 0; layer < seb.GetLayersNum(); layer++)
                if (seb.GetSpriteLocal(frame, layer) is { } sprite && sprite[Seb.SP_TEX_ID] >= 0)
                    DrawSprite(g, picture, sprite, x, y, unit);
        }

        void DrawSprite(Graphics g, Pictograph picture, int[] sprite, float x, float y, float unit)
        {
            // Rounds down twice, first after the unit and then after the percentage: unit 1.5,
            // size 5 and scale 50 give 7, then 3. The 0.01 keeps a product just below a whole
            // number from losing one.
            int Scaled(int size) => (int)(unit * size + 0.01f) * picture.Scale / 100;
            // Only sprites with blend 0 take the text colour. PushSpriteBlend pushes nothing for
            // these, so tint and render mode never meet on one sprite.
            var isTinted = picture.EnableColor && sprite[Seb.SP_BLEND] == 0;
            var isTransformed = !picture.Transform.IsIdentity();
            if (isTinted)
                g.PushBlendMode(Graphics.BLEND_LIGHT, color_);
            if (isTransformed)
                g.PushMatrix(picture.Transform);
            var isBlended = PushSpriteBlend(g, sprite);
            // The flip mode is set, not pushed, so it has to be put back to none by hand after the
            // image.
            g.SetFlipMode((sprite[Seb.SP_REVERS_U] != 0 ? Graphics.FLIP_HORIZONTAL : 0) | (sprite[Seb.SP_REVERS_V] != 0 ? Graphics.FLIP_VERTICAL : 0));
            g.DrawScaledImage(picture.Seb.GetImage(sprite[Seb.SP_TEX_ID]), x + unit * sprite[Seb.SP_TRANS_X], y + unit * sprite[Seb.SP_TRANS_Y],
                Scaled(sprite[Seb.SP_W]), Scaled(sprite[Seb.SP_H]), sprite[Seb.SP_U], sprite[Seb.SP_V], sprite[Seb.SP_W], sprite[Seb.SP_H]);
            g.SetFlipMode(Graphics.FLIP_NONE);
            // The pops undo the pushes in reverse order, each under the condition of its push.
            if (isBlended)
                g.PopRenderMode();
            if (isTransformed)
                g.PopMatrix();
            if (isTinted)
                g.PopBlendMode();
        }

        /// <summary>Translucent, brighter or darker, as the sprite says and the context lets through.</summary>
        static bool PushSpriteBlend(Graphics g, int[] sprite)
        {
            const int Translucent = 1, Additive = 2, Subtractive = 3;
            // The unsigned shift keeps the top byte between 0 and 255; a signed one would turn
            // 0xFF into -1.
            var alpha = sprite[Seb.SP_COLOR] >>> 24;
            // A context that is itself translucent weakens the sprite too: alpha 128 at a ratio of
            // 128 becomes 64.
            if (g.renderOperator_ == Graphics.OP_REPL && g.renderSrcRatio_ != 255)
                alpha = Math.Min(255, alpha * g.renderSrcRatio_ / 255);
            switch (sprite[Seb.SP_BLEND])
            {
                case Translucent:
                    // The two ratios add up to 255, so the sprite replaces as much of the
                    // background as it covers. The other two modes keep the background at 255 and
                    // add to it or subtract from it.
                    g.PushRenderMode(Graphics.OP_ADD, alpha, 255 - alpha);
                    return true;
                case Additive:
                    g.PushRenderMode(Graphics.OP_ADD, alpha, 255);
                    return true;
                case Subtractive:
                    g.PushRenderMode(Graphics.OP_SUB, alpha, 255);
                    return true;
                default:
                    // Nothing was pushed, so the caller must not pop.
                    return false;
            }
        }

        void DrawButton(Graphics g, float x, float y)
        {
            // The pictures are four times as large as a text of size 12 needs them.
            const float PictureScale = 0.25f;
            if (!buttonVisible_)
                return;
            var size = font_.usedSize_;
            // A text of 24 gives 0.25 * 24 / 12 = 0.5.
            var scale = PictureScale * size / PictureFont;
            // The switch is static and shared, so its value is kept, turned off for this one call
            // and put back at the end.
            var isCancelShown = Dazorovu.AutoCancelJoystick;
            Dazorovu.AutoCancelJoystick = false;
            g.PushMatrix(Matrix.TranslateTemporary(size * 0.5f + 1, size * 0.5f));
            g.PushMatrix(Matrix.ScaleTemporary(scale, scale, 0, 0));
            Dazorovu.DrawButtons(g, (int)x, (int)y, GetParameter(pictographParam_, 0, 0), GetParameter(pictographParam_, 1, 0), true, true);
            g.PopMatrix();
            g.PopMatrix();
            Dazorovu.AutoCancelJoystick = isCancelShown;
        }
    }
}
