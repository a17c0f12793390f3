namespace vanto.nexa.ui;

/// <summary>The text font of a drawing context and of everybody who measures text.</summary>
/// <remarks>
/// .Face finds the font file for the language, .Localize makes texts smaller in languages that need more room, .Width
/// measures. A font belongs to whoever made it; what fonts share belongs to the UI thread, and calls from other threads
/// wait for it.
/// </remarks>
public partial class Font
{
    public const int SIZE_SMALL = 0;
    public const int SIZE_MEDIUM = 1;
    public const int SIZE_LARGE = 2;

    public const int STYLE_PLAIN = 0;
    public const int STYLE_BOLD = 1;
    public const int STYLE_ITALIC = 2;

    public const int FACE_SYSTEM = 0;
    public const int FACE_MONOSPACE = 1;
    public const int FACE_PROPORTIONAL = 2;

    /// <summary>Heights of the preset sizes.</summary>
    static readonly int[] HEIGHT = [12, 24, 30];
    static readonly LetterStyle[] STYLE = [LetterStyle.Plain, LetterStyle.Bold, LetterStyle.Italic];

    /// <summary>Percent by which new fonts are larger, and how far lower texts stand for each 12 units of height. A language pack sets both.</summary>
    public static int requestFontScale_ = 100;
    public static float requestFontOffset_;

    /// <summary>Number of a preset size, or a height in drawing units.</summary>
    public int size_;
    public int style_;
    public int face_;

    /// <summary>Height in drawing units.</summary>
    public int usedSize_;
    public bool usePreset_;
    public int guiStyleId_ = -1;
    public LetterStyle guiFontStyle_;
    public int guiFontSize_;
    public Rgba guiTextColor_;
    public float scale_ = 1;
    public int fontScale_ = requestFontScale_;

    /// <summary>Texts are drawn as pictures that the platform makes.</summary>
    public bool useFontTexture_;

    public Font() => Init();
    public Font(Font font) => Set(font);

    public void Init()
    {
        guiStyleId_ = GetGUIStyleId(GetDefaultGUIFont());
        face_ = FACE_PROPORTIONAL;
        SetSize(SIZE_SMALL, true);
        SetStyle(STYLE_PLAIN);
    }

    /// <summary>Takes over size, style and letters, not the scale.</summary>
    public void Set(Font font)
    {
        useFontTexture_ = font.useFontTexture_;
        guiStyleId_ = GetGUIStyleId(font.UpdateGUIFont());
        SetSize(font.size_, font.usePreset_);
        SetStyle(font.style_);
    }

    public void Copy(Font font)
    {
        (size_, style_, face_, usedSize_, usePreset_) = (font.size_, font.style_, font.face_, font.usedSize_, font.usePreset_);
        (scale_, fontScale_, useFontTexture_) = (font.scale_, font.fontScale_, font.useFontTexture_);
        (guiStyleId_, guiFontSize_, guiFontStyle_, guiTextColor_) = (font.guiStyleId_, font.guiFontSize_, font.guiFontStyle_, font.guiTextColor_);
    }

    public bool Equals(Font font) => face_ == font.face_ && size_ == font.size_ && style_ == font.style_;

    /// <param name="usePreset">Sizes 0 to 2 are presets. False: they are heights as all others.</param>
    public void SetSize(int size, bool usePreset)
    {
        (size_, usePreset_) = (size, usePreset);
        guiFontSize_ = usedSize_ = (usePreset && size < HEIGHT.Length ? HEIGHT[size] : size) * fontScale_ / 100;
    }

    /// <summary>Takes the size at which a line is this high after the font scale.</summary>
    internal void SetHeight(int height) => SetSize((height * 100 + fontScale_ - 1) / fontScale_, false);

    public void SetStyle(int style)
    {
        style_ = style;
        guiFontStyle_ = STYLE[style];
    }

    public int GetSize() => size_;
    public int GetStyle() => style_;
    public int GetFace() => face_;
    public void SetFace(int face) => face_ = face;
    public int GetHeight() => usedSize_;

    /// <summary>Width of a letter, or of half a Japanese one.</summary>
    public float GetWidth() => usedSize_ * 0.5f;
    public LetterStyle GetFontStyle() => STYLE[style_];

    /// <summary>It measures nothing any more.</summary>
    public void Dispose() => guiStyleId_ = -1;

    public void Draw(Graphics g, string text, float x, float y)
    {
        g.PushFont(this);
        g.DrawString(text, x, y);
        g.PopFont();
    }

    /// <summary>A context takes the font.</summary>
    /// <param name="scaleRatio">Of the context, in percent.</param>
    public void AdjustFontSize(float scaleRatio)
    {
        UpdateFontScale();
        scale_ = scaleRatio / 100;
        guiFontSize_ = usedSize_;
    }

    public void UpdateFontScale()
    {
        if (fontScale_ == requestFontScale_)
            return;
        fontScale_ = requestFontScale_;
        SetSize(size_, usePreset_);
    }

    public float GetOffset() => requestFontOffset_ * usedSize_ / 12;
    public static void SetScale(int scale) => requestFontScale_ = scale;
    public static void SetOffset(float offset) => requestFontOffset_ = offset;
}
