namespace vanto.nexa.ui;

// Texts as pictures that the platform makes, for machines whose letters come from the system.
partial class Graphics
{
    const int MaxFontTextures = 100;

    /// <summary>Frames after which an unused picture may go for a new one, and after which it goes anyway.</summary>
    const int ReplaceableFrames = 5, ExpiredFrames = 40;

    /// <param name="Color">The opacity has no say: it is the render mode's part.</param>
    readonly record struct FontTextureKey(string Text, int Size, int Color, bool Bold);

    sealed class FontTexture
    {
        public FontTextureKey Key;
        public Image Image;
        public int LastFrame;
    }

    /// <summary>The last used comes first.</summary>
    static readonly List<FontTexture> fontTextureList_ = [];

    /// <summary>Draws the current font with such pictures, or not, up to <see cref="PopFontTexture"/>.</summary>
    public void PushFontTexture(bool use)
    {
        useFontTextureStack_.Push() = font_.useFontTexture_;
        font_.useFontTexture_ = use;
    }

    public void PopFontTexture()
    {
        if (useFontTextureStack_.Count > 0)
            font_.useFontTexture_ = useFontTextureStack_.Pop();
    }

    /// <summary>The text in the present colour and size; null when the platform makes none.</summary>
    public Image GetFontTexture(string text) => GetFontTexture(text, false);
    public Image GetFontTextureBold(string text) => GetFontTexture(text, true);

    Image GetFontTexture(string text, bool isBold)
    {
        var size = guiStyle_.fontSize * Font.GetFontTextureScale() / 100;
        var key = new FontTextureKey(text ?? "null", size, ColorToRgb(guiStyle_.textColor), isBold);
        var now = IApplication.TotalFrames;
        for (var i = 0; i < fontTextureList_.Count; i++)
        {
            var known = fontTextureList_[i];
            if (known.Key != key)
                continue;
            known.LastFrame = now;
            fontTextureList_.RemoveAt(i);
            fontTextureList_.Insert(0, known);
            return known.Image;
        }

        if (fontTextureList_.Count > MaxFontTextures && now - fontTextureList_[^1].LastFrame > ReplaceableFrames)
            RemoveLastFontTexture();
        var color = ColorToArgb(guiStyle_.textColor);
        var image = isBold
            ? VantoPlugin.MakeFontTextureBold(key.Text, color, size, (int)(outlineWidth_ * scale_ / 100), outlineQuality_)
            : VantoPlugin.MakeFontTexture(key.Text, color, size);
        if (image != null)
        {
            fontTextureList_.Insert(0, new FontTexture { Key = key, Image = image, LastFrame = now });
            IApplication.GetCurrentApp()?.AddUpdatedEvent(RemoveExpiredFontTextures);
        }
        return image;
    }

    static void RemoveLastFontTexture()
    {
        fontTextureList_[^1].Image.Dispose();
        fontTextureList_.RemoveAt(fontTextureList_.Count - 1);
    }

    /// <summary>Once in each frame.</summary>
    public static void RemoveExpiredFontTextures(object sender, EventArgs e)
    {
        while (fontTextureList_.Count > 0 && IApplication.TotalFrames - fontTextureList_[^1].LastFrame > ExpiredFrames)
            RemoveLastFontTexture();
    }

    /// <param name="ratio">Pixels of the screen for one drawing unit.</param>
    void DrawFontTexture(string text, float x, float y, float ratio)
    {
        if (GetFontTexture(text, FontTextureBold_) is not { } image)
            return;
        var alpha = (int)(guiStyle_.textColor.A * 255);
        if (alpha <= 254)
            PushRenderMode(OP_ADD, alpha, 255 - alpha);
        var outline = FontTextureBold_ ? outlineWidth_ : 0;
        var (width, height) = (image.GetWidth(), image.GetHeight());
        DrawScaledImage(image, x - outline, y - outline, width / ratio, height / ratio, 0, 0, width, height);
        if (alpha <= 254)
            PopRenderMode();
    }
}
