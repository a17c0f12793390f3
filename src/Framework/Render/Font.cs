namespace vanto.nexa.ui;

/// <summary>The text font of a drawing context and of everybody who measures text.</summary>
public partial class Font
{
    static readonly int[] HEIGHT = [12, 24, 30];

    /// <summary>Number of a preset height, or a height in drawing units.</summary>
    public int size_;
    public bool usePreset_;

    /// <summary>Height in drawing units.</summary>
    public int usedSize_;
    public bool useFontTexture_;

    public Font() => Init();
    public Font(Font font) => Set(font);

    public void Init() => SetSize(0, true);

    public void SetSize(int size, bool usePreset)
    {
        (size_, usePreset_) = (size, usePreset);
        usedSize_ = usePreset && size < HEIGHT.Length ? HEIGHT[size] : size;
    }

    public void Set(Font font)
    {
        useFontTexture_ = font.useFontTexture_;
        SetSize(font.size_, font.usePreset_);
    }

    public void Copy(Font font) => Set(font);
    public void AdjustFontSize(float scaleRatio) { }

    public int StringWidth(string text) => (int)StringWidthF(text);
    public int StringWidth(TextFormat lf, string text) => StringWidth(text);
    public float StringWidthF(string text) => (text?.Length ?? 0) * usedSize_ * 0.5f;
    public float StringWidthF(TextFormat lf, string text) => StringWidthF(text);

    public static void UnlockLocalizeSetting() { }
    public static void ClearLocalizeSettings() { }
    public static void PushLocalizeSetting(bool scale) { }
    public static void PopLocalizeSetting() { }
}
