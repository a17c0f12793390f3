/*
 * Turns a translated text with tags into blocks, each with one look and a place in the box.
 * _makeTextBlocks sets up a LayoutFont, lets a Flow walk through the text once with Run and takes
 * the blocks from Finish. Run gives letters to PutLetter and known tags to Apply; both fill the
 * current line, which BreakLine places and closes. Heights come in two steps: PlaceLine counts y
 * from the top of the text, and Finish adds the shift for the anchor once the whole height is
 * known. LayoutFont changes static settings, so it must be disposed before other code measures or
 * draws.
 */
namespace vanto.nexa.ui;

partial class TextLayout
{
    /// <summary>Breaks the translated text into lines and blocks.</summary>
    void _makeTextBlocks()
    {
        // Cleared before the early return, so that an empty text keeps nothing of the one before.
        overArea_ = false;
        textWidth_ = 0;
        textBlocks_ = [];
        macroRubies_.Clear();
        if (text_ == "")
            return;
        using var font = new LayoutFont(this);
        var text = Language.UnicodeToChanakya(Language.TranslateText(text_, true)).Replace("<br>", "\n", StringComparison.Ordinal);
        // Switched off only after the conversion above, so that measuring does not convert the
        // letters again. LayoutFont has saved the value before and restores it.
        Language.UnicodeToChanakyaEnable = false;
        var flow = new Flow(this, text);
        flow.Run();
        textBlocks_ = flow.Finish();
        if (width_ == -1 || autoScale_)
            return;
        // One block past the right or lower edge is enough: in a box 40 high, a block at 24 with
        // size 20 ends at 44. Draw clips such a text.
        foreach (var block in textBlocks_)
            overArea_ |= block.x_ + block.width_ > width_ || block.y_ + block.font_.usedSize_ > height_;
    }

    /// <summary>
    /// While it lives, the layout has the font in the size for the language, and widths are those of the letters as they
    /// stand, without translation or tags.
    /// </summary>
    readonly ref struct LayoutFont
    {
        readonly TextLayout layout;
        readonly Font font;
        /// <summary>
        /// Initializers run before the constructor body, so these hold the settings from before it
        /// changes them.
        /// </summary>
        readonly bool isPlain = Font.LT_DISABLE_TEXTLAYOUT, isHindi = Language.UnicodeToChanakyaEnable;

        public LayoutFont(TextLayout layout)
        {
            (this.layout, font) = (layout, layout.font_);
            Graphics.PushAutoTextLayout(false);
            if (layout.localizeFontEnable_ && font.IsNeedLocalizeScale())
            {
                // A copy is resized, because the layout gets its own font back in Dispose.
                layout.font_ = new Font();
                layout.font_.Copy(font);
                layout.font_.SetHeight(font.GetLocalizeScale());
            }
            Font.PushLocalizeSetting(false);
            // -1 means that no size has been noted yet. The first layout notes the localized one,
            // and later ones leave it.
            if (layout.requestFontSize_ == -1)
                layout.requestFontSize_ = layout.font_.usedSize_;
            Font.LT_DISABLE_TEXTLAYOUT = true;
        }

        public void Dispose()
        {
            Font.LT_DISABLE_TEXTLAYOUT = isPlain;
            Language.UnicodeToChanakyaEnable = isHindi;
            Font.PopLocalizeSetting();
            Graphics.PopAutoTextLayout();
            // The blocks keep their size, since Flow works with copies of the font.
            layout.font_ = font;
        }
    }

    /// <summary>One walk through a text.</summary>
    sealed class Flow
    {
        // Texts come from anywhere, so their numbers have limits.
        const int LargestFont = 300, LongestBlink = 10_000;

        readonly TextLayout layout;
        readonly List<TextBlock> blocks = [];

        /// <summary>Letters up to this one carry no marks of others.</summary>
        readonly char lastSimpleLetter = Language.GetLanguageCode() == "hi" ? '\u0080' : '\u00FF';

        /// <summary>Lines break between words, not after any letter.</summary>
        readonly bool hasWords = !Language.IsJapaneseStyleTextLayout();
        bool wrapsWords;
        /// <summary>
        /// Set by a space and cleared by WrapWord. A line feed need not set it, as the word behind
        /// it already stands at the start of a line.
        /// </summary>
        bool isWordStart = true;

        /// <summary>Something but spaces has come.</summary>
        bool hasLetters;

        /// <summary>Particles join it on the way.</summary>
        string text;
        /// <summary>
        /// Position in text, shared by all steps of the walk. Run alone moves it.
        /// </summary>
        int index;

        // The look of what comes next.
        Font font;
        int color, blink, borderColor = -1;
        bool isBold, isEmphasis;
        MacroRuby ruby;

        /// <summary>Null: the next letter begins one.</summary>
        TextBlock block;

        // The current line, and where in the box it stands.
        int firstOfLine, lineHeight, anchor;
        float x, y;
        bool isPageFull;

        /// <summary>
        /// The copy leaves layout.font_ untouched, to which the closing size and style tags return.
        /// </summary>
        public Flow(TextLayout layout, string text)
        {
            (this.layout, this.text) = (layout, text);
            font = new Font();
            font.Copy(layout.font_);
            font.AdjustFontSize(layout.scaleRatio_);
            (color, anchor, lineHeight) = (layout.color_, layout.anchor_, font.usedSize_);
            wrapsWords = hasWords && layout.multiLine_;
        }

        public void Run()
        {
            // The length is read anew in each round, because a particle tag makes the text longer.
            for (index = 0; index < text.Length; index++)
            {
                if (text[index] != '<')
                {
                    PutLetter();
                    continue;
                }
                // The search covers at most LongestTag characters, both brackets included, and
                // stops at the end of the text.
                var end = text.IndexOf('>', index, Math.Min(LongestTag, text.Length - index));
                if (end >= 0 && FindTag(text.AsSpan(index..(end + 1)), out var value) is var tag and not Tag.None)
                {
                    // A block is cut from the text as one piece, from start_ over length_. It must
                    // therefore end before a tag, or the tag would be drawn with it.
                    block = null;
                    Apply(tag, value, end);
                    index = end;
                }
                else if (end < 0 && text.IndexOf('>', index) >= 0)
                    // Dropped: the tag that it begins is too long to be one.
                    block = null;
                else
                    PutLetter();
            }
        }

        void Apply(Tag tag, string value, int end)
        {
            switch (tag)
            {
                case Tag.Color:
                    color = ReadColor(value);
                    break;
                case Tag.EndColor:
                    color = layout.color_;
                    break;
                case Tag.Size:
                    SetSize(Math.Clamp(ReadNumber(value), 0, LargestFont), true);
                    break;
                // Tags are not stacked: any closing tag goes back to the look of the layout, not
                // to that of an outer tag.
                case Tag.EndSize:
                    SetSize(layout.font_.size_, layout.font_.usePreset_);
                    break;
                case Tag.Style:
                    SetStyle(ReadNumber(value));
                    break;
                case Tag.EndStyle:
                    SetStyle(layout.font_.style_);
                    break;
                case Tag.Blink:
                    blink = Math.Clamp(ReadNumber(value), 0, LongestBlink);
                    break;
                case Tag.EndBlink:
                    blink = 0;
                    break;
                // Lines read the anchor when they are placed, so the tag also moves what already
                // stands in its line.
                case Tag.Position:
                    anchor = ReadAnchor(value);
                    y = 0;
                    break;
                case Tag.Border:
                    (isBold, borderColor) = (true, ReadColor(value));
                    break;
                case Tag.EndBorder:
                    isBold = false;
                    break;
                case Tag.PageFeed:
                    // Only noted here; BreakLine does the feed at the end of this line.
                    isPageFull = true;
                    break;
                case Tag.KoreanParticle:
                    // Put behind the tag, so Run reads it next as letters and earlier blocks keep
                    // their positions. "나<kr=0>" goes on with "는", as 나 has no final consonant. A
                    // tag at the very start has no letter before it and passes 0.
                    text = text.Insert(end + 1, GetKoreanParticle(ReadNumber(value), index == 0 ? '\0' : text[index - 1]));
                    break;
                case Tag.Emphasis or Tag.EndEmphasis:
                    isEmphasis = tag == Tag.Emphasis;
                    break;
                case Tag.Ruby:
                    layout.macroRubies_.Add(ruby = new MacroRuby(value));
                    break;
                case Tag.EndRuby:
                    ruby = null;
                    break;
                case Tag.Picture:
                    var picture = value.Split(',', StringSplitOptions.TrimEntries);
                    PutItem(GetPictureWidth(picture, font), picture, end).isPictograph_ = true;
                    break;
                case Tag.Button:
                    PutItem(font.usedSize_ + 2, value.Split(',', StringSplitOptions.TrimEntries), end).isButton_ = true;
                    break;
            }
        }

        void SetSize(int size, bool usePreset)
        {
            ChangeFont();
            font.SetSize(size, usePreset);
            // A line is as high as its largest font: 20, then 30, then 20 again gives 30. Only
            // BreakLine lowers it.
            lineHeight = Math.Max(lineHeight, font.usedSize_);
        }

        void SetStyle(int style)
        {
            ChangeFont();
            // Any other number, and 0 for an unreadable one, means plain.
            font.SetStyle(style is Font.STYLE_BOLD or Font.STYLE_ITALIC ? style : Font.STYLE_PLAIN);
        }

        /// <summary>The blocks so far keep theirs.</summary>
        void ChangeFont()
        {
            // Blocks hold the font by reference, so changing it in place would change those
            // already made.
            var old = font;
            font = new Font();
            font.Copy(old);
        }

        /// <summary>
        /// A direction that is not named keeps its present value: "c" turns right and bottom into
        /// center and bottom. Of several letters for one direction, r goes before c before l, and b
        /// before m before t.
        /// </summary>
        int ReadAnchor(string value)
        {
            var horizontal = value.Contains('r') ? Graphics.ANCHOR_RIGHT : value.Contains('c') ? Graphics.ANCHOR_CENTER : value.Contains('l') ? Graphics.ANCHOR_LEFT : 0;
            var vertical = value.Contains('b') ? Graphics.ANCHOR_BOTTOM : value.Contains('m') ? Graphics.ANCHOR_MIDDLE : value.Contains('t') ? Graphics.ANCHOR_TOP : 0;
            return (horizontal == 0 ? anchor & TextFormat.HORIZONTAL : horizontal) | (vertical == 0 ? anchor & TextFormat.VERTICAL : vertical);
        }

        TextBlock PutItem(float width, string[] parameters, int end)
        {
            // An item and the letters right behind it count as one word, so they move to the next
            // line together.
            if (wrapsWords && isWordStart)
                WrapWord(width, end + 1);
            if (IsTooWide(width))
                BreakLine();
            hasLetters = true;
            var item = AddBlock();
            (item.isBold_, item.isEmphasis_, item.pictographParam_, item.width_) = (false, false, parameters, width);
            Advance(width);
            // The item has no letters of its own; those that follow need a new block.
            block = null;
            return item;
        }

        void PutLetter()
        {
            var letter = text[index];
            if (letter is '\n' or '\r')
            {
                if (letter == '\n')
                    BreakLine();
                // Also for a carriage return, which is left out without breaking the line, so that
                // a pair of both breaks it once.
                block = null;
                return;
            }
            var isMark = IsMark(index);
            var width = isMark ? 0 : GetWidth(index);
            // Japanese commas and full stops may stand beyond the right edge rather than begin a
            // line. They add no width, so the line is aligned as if they were not there.
            var hangs = layout.format_ && letter is '、' or '。' && IsTooWide(width);
            if (wrapsWords && isWordStart && letter != ' ')
                WrapWord(0, index);
            var isDropped = false;
            if (!isMark && !hangs && IsTooWide(width))
            {
                BreakLine();
                // The line feed stands for the space.
                isDropped = letter == ' ' && hasWords;
            }
            if (!isDropped)
                Append(letter, isMark, hangs ? 0 : width);
            // A dropped space counts too, as the next letter still begins a word.
            isWordStart |= letter == ' ';
        }

        void Append(char letter, bool isMark, float width)
        {
            hasLetters |= letter != ' ';
            block ??= AddBlock();
            if (block.start_ < 0)
                block.start_ = index;
            // Counted from the index, so that marks are included although they add no width.
            block.length_ = index - block.start_ + 1;
            block.width_ += width;
            Advance(width);
            // Marks belong to the letter before them and are not passed to the ruby. Add ends the
            // ruby by returning true.
            if (ruby == null || isMark)
                return;
            if (ruby.Add(index, letter))
                ruby = null;
        }

        TextBlock AddBlock()
        {
            var added = new TextBlock(layout, font, color, 0, 0, blink) { borderColor_ = borderColor, isBold_ = isBold, isEmphasis_ = isEmphasis };
            blocks.Add(added);
            return added;
        }

        void Advance(float width)
        {
            // Keeps the width of the widest line, spaces at its end included. StringWidthF returns
            // this value.
            x += width;
            layout.textWidth_ = Math.Max(layout.textWidth_, x);
        }

        /// <summary>
        /// A line may be filled exactly: at x 90 in a box of 100, a width of 10 still fits.
        /// </summary>
        bool IsTooWide(float width) => layout.multiLine_ && layout.width_ != -1 && x + width > layout.width_;

        /// <summary>Stands above or below the letter before it, or is the second half of it.</summary>
        bool IsMark(int i) =>
            i > 0 && (char.IsLowSurrogate(text[i]) || text[i - 1] > lastSimpleLetter && text[i] > lastSimpleLetter && GetWidth(i) == 0);

        /// <summary>
        /// A surrogate pair is measured whole at its first half; IsMark gives the second half no
        /// width.
        /// </summary>
        float GetWidth(int i) => font.StringWidthF(char.IsSurrogatePair(text, i) ? text.Substring(i, 2) : text[i].ToString());

        /// <summary>Moves a word that does not fit to the next line.</summary>
        /// <param name="width">Of a picture that it begins with.</param>
        void WrapWord(float width, int start)
        {
            // Cleared at once, so that a word is measured at its first letter only.
            isWordStart = false;
            if (layout.width_ == -1 || x + MeasureWord(width, start) <= layout.width_)
                return;
            if (!hasLetters)
                // The very first word is wider than the box, so this is no place for whole words.
                wrapsWords = false;
            else if (x > 0)
                BreakLine();
        }

        /// <summary>
        /// Known tags add no width, and letters are measured in the present font. Measuring stops
        /// as soon as the word is too wide, so the result may then be less than its full width.
        /// </summary>
        float MeasureWord(float width, int start)
        {
            for (var i = start; i < text.Length && text[i] is not (' ' or '\n'); i++)
            {
                if (text[i] == '<' && text.IndexOf('>', i, Math.Min(LongestTag, text.Length - i)) is >= 0 and var end
                    && FindTag(text.AsSpan(i..(end + 1)), out _) != Tag.None)
                    i = end;
                else if (!char.IsLowSurrogate(text[i]))
                    width += GetWidth(i);
                if (x + width > layout.width_)
                    break;
            }
            return width;
        }

        void BreakLine()
        {
            // Comes first, since PlaceLine and FeedPage need x, y and lineHeight of the line that
            // ends.
            PlaceLine();
            if (isPageFull && !layout.autoScale_)
                FeedPage();
            isPageFull = false;
            x = 0;
            y += layout.lineSpace_ + lineHeight;
            lineHeight = font.usedSize_;
            block = null;
        }

        void PlaceLine()
        {
            // Without a limit the line is aligned to x 0: if it is 60 wide, it begins at -60 for
            // right and at -30 for center. In a box of 100 it would be 40 and 20.
            var room = layout.width_ == -1 ? -x : layout.width_ - x;
            var left = (anchor & TextFormat.HORIZONTAL) switch
            {
                Graphics.ANCHOR_RIGHT => room,
                Graphics.ANCHOR_CENTER => room / 2,
                _ => 0,
            };
            for (; firstOfLine < blocks.Count; firstOfLine++)
            {
                // Smaller letters stand in the middle of the line: size 20 in a line of 30 gets 5
                // above it.
                var placed = blocks[firstOfLine];
                (placed.x_, placed.y_) = (left, y + (lineHeight - placed.font_.usedSize_) / 2);
                left += placed.width_;
            }
        }

        /// <summary>So that the next line is the first of a page.</summary>
        void FeedPage()
        {
            // With height 100, line space 4 and lines of 20, a step is 24 and a page has 104 / 24
            // = 4 lines. A feed at y 24 goes on to 96 and back to 72; BreakLine adds 24, so the
            // next line begins the second page at 96. A feed at 96 also ends there, so a full page
            // is not followed by an empty one.
            var step = layout.lineSpace_ + lineHeight;
            var linesPerPage = step <= 0 ? 0 : (int)((layout.height_ + layout.lineSpace_) / step);
            // Without this, a box lower than one line would lead to a remainder by zero.
            if (linesPerPage < 1)
                return;
            while ((int)(y / step + 0.1f) % linesPerPage != 0)
                y += step;
            y -= step;
        }

        public TextBlock[] Finish()
        {
            // The last line has had no line feed. It adds its height but no line space: two lines
            // of 20 with space 4 are 44 high.
            if (firstOfLine < blocks.Count)
            {
                PlaceLine();
                y += lineHeight;
            }
            // Never below 0 in a box, so a text that is too high begins at the top. Without a
            // limit, the bottom anchor lets it end at 0.
            var room = layout.height_ == -1 ? -y : Math.Max(layout.height_ - y, 0);
            var top = (anchor & TextFormat.VERTICAL) switch
            {
                Graphics.ANCHOR_MIDDLE => room / 2,
                Graphics.ANCHOR_BOTTOM => room,
                _ => 0,
            };
            foreach (var placed in blocks)
            {
                placed.y_ += top;
                if (placed.start_ >= 0)
                    placed.text_ = text.Substring(placed.start_, placed.length_);
            }
            return [.. blocks];
        }
    }
}
