namespace vanto.nexa.ui;

// Small letters above Japanese words tell how they are read. They come from the text itself (<ruby=...>) or from a
// dictionary that the game fills.
partial class TextLayout
{
    const float RubySpread = 0.97f;

    /// <summary>How a word is read: one part for all of it, or one for each of its letters.</summary>
    public sealed class Ruby(string word, string[] ruby)
    {
        public readonly string word_ = word;
        public readonly string[] ruby_ = ruby;
    }

    /// <summary>A word of the text with its reading.</summary>
    sealed class MacroRuby(string ruby)
    {
        public string src_ = "";
        public readonly string[] rubyAry_ = ruby.Split('/');

        /// <summary>Where the word begins in the translated text; -1 before its first letter.</summary>
        public int index_ = -1;

        /// <returns>True: the word has all letters that the reading is for.</returns>
        public bool Add(int index, char letter)
        {
            if (index_ < 0)
                index_ = index;
            src_ += letter;
            return rubyAry_.Length > 1 && src_.Length == rubyAry_.Length;
        }
    }

    partial class TextBlock
    {
        /// <summary>A small letter.</summary>
        /// <param name="x_">Centre, within the layout.</param>
        /// <param name="y_">Top of the line that it stands above.</param>
        public readonly record struct TextRuby(string text_, float x_, float y_, float left_);

        public readonly List<TextRuby> textRubies_ = [];
    }

    /// <summary>Dictionary, by the first letter of the words.</summary>
    static Dictionary<char, List<Ruby>> rubyTable_ = [];

    readonly List<MacroRuby> macroRubies_ = [];

    /// <summary>The dictionary counts. Readings in the text always do.</summary>
    bool rubyEnable_;

    public void SetRubyEnable(bool enable) => rubyEnable_ = enable;

    /// <summary>Sizes in percent of the text.</summary>
    public static int GetRubyFontScale() => 40;
    public static int GetEmphasisFontScale() => 75;

    public static void AddRuby(string word, string ruby)
    {
        (word, ruby) = (word.Trim(), ruby.Trim());
        if (word == "")
            return;
        var parts = ruby.Split('/');
        if (parts.Length > 1 && parts.Length != word.Length)
            Log.Info($"ルビの数が不一致:{word}|{ruby}", null);
        if (!rubyTable_.TryGetValue(word[0], out var words))
            rubyTable_[word[0]] = words = [];
        words.Add(new Ruby(word, parts));
    }

    /// <summary>Lines of "word|reading".</summary>
    public static void AddRuby(string source)
    {
        foreach (var line in source.Split('\n', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
        {
            if (line.Split('|') is [var word, var ruby, ..])
                AddRuby(word, ruby);
            else
                Log.Info("ルビの解析失敗:" + line, null);
        }
    }

    public static void ClearRuby() => rubyTable_ = [];

    /// <summary>The reading of the word that begins at this letter, null when none does.</summary>
    public Ruby CheckRuby(int textBlockIndex, int charaIndex)
    {
        var position = textBlocks_[textBlockIndex].start_ + charaIndex;
        foreach (var macro in macroRubies_)
            if (macro.index_ == position)
                return new Ruby(macro.src_, macro.rubyAry_);
        if (!rubyEnable_ || !rubyTable_.TryGetValue(textBlocks_[textBlockIndex].text_[charaIndex], out var words))
            return null;
        return words.Find(ruby => StartsHere(ruby.word_, textBlockIndex, charaIndex));
    }

    /// <summary>The word may go on in the next block, when a line ends in it.</summary>
    bool StartsHere(string word, int textBlockIndex, int charaIndex)
    {
        var rest = textBlocks_[textBlockIndex].text_.AsSpan(charaIndex);
        if (rest.Length >= word.Length)
            return rest.StartsWith(word);
        return word.AsSpan().StartsWith(rest)
            && textBlockIndex + 1 < textBlocks_.Length
            && textBlocks_[textBlockIndex + 1].text_.AsSpan().StartsWith(word.AsSpan(rest.Length));
    }

    /// <summary>Places readings and emphasis dots above the letters of the finished blocks.</summary>
    void _makeTextRubies()
    {
        if (!Language.Japanese() || !rubyEnable_ && macroRubies_.Count == 0 && !Array.Exists(textBlocks_, block => block.isEmphasis_))
            return;
        using var scope = new LayoutFont(this);
        for (var b = 0; b < textBlocks_.Length; b++)
        {
            var block = textBlocks_[b];
            if (block.isEmphasis_)
                PlaceDots(block);
            else
                for (var i = 0; i < block.text_.Length; i++)
                    if (CheckRuby(b, i) is { } ruby)
                        PlaceRuby(ruby, b, i);
        }
    }

    static Font fontBuf_;

    /// <summary>A font for what stands above the letters of a block. The next call changes it.</summary>
    static Font GetSmallFont(TextBlock block, int scale)
    {
        fontBuf_ ??= new Font();
        fontBuf_.Copy(block.font_);
        fontBuf_.SetHeight(Math.Max(block.font_.usedSize_ * scale / 100, 1));
        return fontBuf_;
    }

    static void PlaceDots(TextBlock block)
    {
        const string Dot = "・";
        var width = GetSmallFont(block, GetEmphasisFontScale()).StringWidthF(Dot);
        var x = block.x_;
        foreach (var letter in block.text_)
        {
            var letterWidth = block.font_.StringWidth(letter.ToString());
            var centre = x + letterWidth * 0.5f;
            block.textRubies_.Add(new TextBlock.TextRuby(Dot, centre, block.y_, centre - width * 0.5f));
            x += letterWidth;
        }
    }

    void PlaceRuby(Ruby ruby, int blockIndex, int start)
    {
        var (block, word) = (textBlocks_[blockIndex], ruby.word_);
        var next = blockIndex + 1 < textBlocks_.Length ? textBlocks_[blockIndex + 1] : null;
        var here = Math.Min(word.Length, block.text_.Length - start);
        var x = (float)(int)block.x_ + block.font_.StringWidth(block.text_[..start]);

        if (ruby.ruby_.Length == word.Length)
        {
            for (var i = 0; i < word.Length; i++)
            {
                if (i == here)
                {
                    if (next == null)
                        return;
                    (block, x) = (next, (int)next.x_);
                }
                var width = block.font_.StringWidth(word[i].ToString()) * RubySpread;
                Spread(ruby.ruby_[i], block, x, width);
                x += width;
            }
        }
        else if (ruby.ruby_ is [var reading])
        {
            // A line that ends within the word takes its share of the reading.
            var count = here == word.Length ? reading.Length : Math.Clamp((int)(reading.Length * here / (float)word.Length + 0.5f), 1, reading.Length);
            Spread(reading[..count], block, x, block.font_.StringWidth(word[..here]) * RubySpread);
            if (here < word.Length && next != null)
                Spread(reading[count..], next, (int)next.x_, next.font_.StringWidth(word[here..]) * RubySpread);
        }
    }

    /// <summary>Centres small letters above a width, as far apart as there is room.</summary>
    static void Spread(string reading, TextBlock block, float x, float width)
    {
        if (reading.Length == 0)
            return;
        var small = GetSmallFont(block, GetRubyFontScale());
        var step = Math.Max(width / reading.Length, small.usedSize_);
        x += width * 0.5f - step * (reading.Length - 1) * 0.5f;
        foreach (var letter in reading)
        {
            var text = letter.ToString();
            block.textRubies_.Add(new TextBlock.TextRuby(text, x, block.y_, x - small.StringWidth(text) / 2));
            x += step;
        }
    }
}
