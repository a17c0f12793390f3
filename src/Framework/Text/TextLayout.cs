namespace vanto.nexa.ui;

/// <summary>
/// A text with tags, laid out in a box: lines, colours, sizes, pictures, ruby. Its owner sets it up, gives it a text, calls
/// <see cref="Frame"/> in each update when letters shall appear one by one, and draws it. Texts that only have to be drawn
/// need no object: the static <see cref="Draw(Graphics, string, float, float, int, int, bool)"/> keeps layouts in use.
/// </summary>
/// <remarks>
/// .Markup reads the tags, .Flow breaks the text into lines and blocks, .Draw and .Reveal show it, .Ruby and .Pictures add
/// what stands above and between the letters, .Cache serves the static calls. Everything belongs to the UI thread.
/// </remarks>
public partial class TextLayout
{
    const int BLACK = unchecked((int)0xFF000000);
    const int LEFT_TOP = Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP;

    /// <summary>Replaced in every text.</summary>
    static readonly Dictionary<string, string> replaceTable_ = [];

    public TextBlock[] textBlocks_ = [];
    Font font_;
    public int color_;
    string text_;
    int textHashCode_;

    /// <summary>The box, -1 for no limit.</summary>
    float width_, height_;

    /// <summary>Between lines, in drawing units.</summary>
    public int lineSpace_;
    public int anchor_;

    /// <summary>Of the widest line.</summary>
    float textWidth_;

    /// <summary>A comma or a full stop may hang over the right edge, so that no line begins with it.</summary>
    bool format_;

    /// <summary>The text gets smaller until it fits.</summary>
    readonly bool autoScale_;

    /// <summary>Scale of the drawing context that the blocks are made for, in percent.</summary>
    float scaleRatio_;

    /// <summary>Lines break by themselves.</summary>
    bool multiLine_;

    /// <summary>The text is smaller in languages that need more room.</summary>
    bool localizeFontEnable_;

    /// <summary>The font has its size for boxes of several lines, see <see cref="SetText(string, int)"/>.</summary>
    bool adjustFontSize_;

    /// <summary>The text leaves its box and is clipped.</summary>
    bool overArea_;

    /// <summary>Height of the text before it was made smaller, -1 before the first layout.</summary>
    int requestFontSize_ = -1;

    /// <summary>The language that the blocks are in.</summary>
    int languageVersion_;

    public TextLayout() : this(!Language.Japanese(), true) { }

    public TextLayout(bool autoScale, bool localizeFontEnable)
    {
        Init();
        (autoScale_, localizeFontEnable_) = (autoScale, localizeFontEnable);
    }

    public void Init()
    {
        font_ = new Font();
        color_ = BLACK;
        (text_, textHashCode_) = ("", "".GetHashCode());
        Reset();
        (width_, height_) = (-1, -1);
        speed_ = 1000;
        anchor_ = LEFT_TOP;
        textWidth_ = 0;
        format_ = false;
        multiLine_ = true;
        lineSpace_ = Graphics.lineSpacing_;
        scaleRatio_ = Font.ScreenRatio;
    }

    // Settings count from the next text on.

    public void SetSize(float w, float h) => (width_, height_) = (w, h);
    public void SetLineSpace(int space) => lineSpace_ = space;
    public int GetLineSpace() => lineSpace_;
    public void SetAnchor(int anchor) => anchor_ = anchor;
    public int GetAnchor() => anchor_;
    public void SetColor(int color) => color_ = color;
    public int GetColor() => color_;
    public void SetTextFormat(bool format) => format_ = format;
    public void SetLocalizeFontEnable(bool enable) => localizeFontEnable_ = enable;
    public void SetGraphicsScale(float scaleRatio) => scaleRatio_ = scaleRatio;
    public Font GetFont() => font_;
    public string GetText() => text_;

    public void SetFont(Font font)
    {
        font_ = new Font(font);
        adjustFontSize_ = false;
    }

    public void SetFontSize(int size)
    {
        adjustFontSize_ = false;
        font_.SetSize(size, true);
    }

    /// <summary>The text with the tab-separated items of <paramref name="args"/> in it, and with all words replaced that are to be replaced.</summary>
    public static string Replace(string text, string args)
    {
        text = StringUtil.Replace(text, args);
        foreach (var (from, to) in replaceTable_)
            text = text.Replace(from, to, StringComparison.Ordinal);
        return text;
    }

    public static void SetReplaceWord(string from, string to) => replaceTable_[from] = to;

    public void SetText(string text)
    {
        text = Replace(text ?? "", null);
        SetText(text, text.GetHashCode());
    }

    public void SetText(string text, int hashCode)
    {
        Language.TranslateConsoleText(text, out text);
        (text_, textHashCode_) = (WithPageFeedsInLines(text), hashCode);
        Reset();
        if (!adjustFontSize_ && multiLine_)
        {
            // Boxes of several lines have room: they show a text in its own size, whatever the language scales.
            var scale = Math.Max(font_.fontScale_, 1);
            font_.SetSize(font_.usedSize_ * 100 / scale * 100 / scale, false);
            adjustFontSize_ = true;
        }
        LayOut();
    }

    /// <summary>Makes the blocks, small enough for the box.</summary>
    void LayOut()
    {
        languageVersion_ = Language.Version;
        requestFontSize_ = -1;
        var requested = font_;
        font_ = new Font();
        font_.Copy(requested);
        _makeTextBlocks();
        if (autoScale_ && height_ > 0)
        {
            for (var size = font_.usedSize_ - 1; size > 0 && IsTooLarge(); size--)
            {
                font_.SetHeight(size);
                _makeTextBlocks();
            }
            if (multiLine_ && height_ < GetHeight())
                height_ = GetHeight();
        }
        length_ = 0;
        foreach (var block in textBlocks_)
            length_ += block.IsItem ? 1 : block.text_.Length;
        _makeTextRubies();
        // Only the blocks are smaller. The next text starts from the size that was asked for.
        font_ = requested;
    }

    bool IsTooLarge() => multiLine_ ? height_ + 1 < GetHeight() : width_ > 0 && width_ < textWidth_;

    /// <summary>The language or the scale has changed since the text was laid out.</summary>
    void RenewLayout(float scale)
    {
        var isEnd = IsEnd();
        scaleRatio_ = scale;
        LayOut();
        if (isEnd)
            pos_ = length_ * 1000;
    }

    public int GetHeight()
    {
        var bottom = 0f;
        foreach (var block in textBlocks_)
            if (block.text_ != "")
                bottom = Math.Max(bottom, block.y_ + block.font_.usedSize_);
        return bottom == 0 ? 0 : (int)(bottom + 0.9f);
    }

    public int GetTextWidth() => (int)(textWidth_ + 0.9f);
    public float GetTextWidthF() => textWidth_;
    public int GetRenderingFontSize() => textBlocks_.Length == 0 ? -1 : textBlocks_[0].font_.usedSize_;
    public int GetRenderingRequestFontSize() => textBlocks_.Length == 0 ? -1 : requestFontSize_;
    public int GetRenderingWidth() => (int)width_;
    public int GetRenderingHeight() => (int)height_;
    public float GetRenderingWidthF() => width_;
    public float GetRenderingHeightF() => height_;

    /// <summary>Without a text, what a line would measure.</summary>
    public int GetLineHeight()
    {
        if (textBlocks_.Length > 0)
            return textBlocks_[0].font_.usedSize_;
        var font = new Font();
        font.Copy(font_);
        if (!adjustFontSize_ && multiLine_)
            font.SetSize(font.usedSize_ * 100 / font.fontScale_ * 100 / font.fontScale_, false);
        if (localizeFontEnable_ && font.IsNeedLocalizeScale())
            font.SetHeight(font.GetLocalizeScale());
        return font.usedSize_;
    }

    public int GetLineStep() => GetLineHeight() + lineSpace_;

    /// <summary>Cuts the box to whole lines.</summary>
    public void AdjustSize() => height_ = GetLineStep() * (int)((height_ + lineSpace_) / GetLineStep()) - lineSpace_;

    public void Dispose()
    {
        textBlocks_ = [];
        font_ = null;
        text_ = "";
    }
}
