using System.Diagnostics;

namespace vanto.nexa.ui;

// Letters appear one after the other. Pictures and buttons count as one letter.
partial class TextLayout
{
    /// <summary>Milliseconds for one letter at speed 1000.</summary>
    const int LetterMillis = 50;

    /// <summary>Shown so far, in thousandths of a letter.</summary>
    int pos_;

    /// <summary>Letters of the whole text.</summary>
    int length_;

    /// <summary>Thousandths of a letter in 50 milliseconds.</summary>
    int speed_;

    /// <summary>When the first letter began to appear; null before.</summary>
    long? beginTime_;

    /// <summary>Milliseconds won by further steps within one frame.</summary>
    int timeOffset_;
    int lastAppFrame_ = -1;

    /// <summary>Never runs backwards: what has been read stays on the screen when somebody sets the clock.</summary>
    static long Now => Machine.Clock.Ticks * 1000 / Stopwatch.Frequency;

    /// <summary>Once in each update. A second call in the same frame makes the text faster.</summary>
    public void Frame()
    {
        beginTime_ ??= Now - LetterMillis;
        if (lastAppFrame_ == IApplication.TotalFrames)
            timeOffset_ += LetterMillis;
        lastAppFrame_ = IApplication.TotalFrames;
        pos_ = (int)Math.Clamp(speed_ * (Now + timeOffset_ - beginTime_.Value) / LetterMillis, 0, length_ * 1000L);
        foreach (var block in textBlocks_)
            if (block.blink_ > 0)
                block.blinkCnt_ = (block.blinkCnt_ + 1) % (2 * block.blink_);
    }

    public void Reset()
    {
        pos_ = 0;
        beginTime_ = null;
        timeOffset_ = 0;
        lastAppFrame_ = -1;
    }

    /// <summary>Languages with longer words appear faster.</summary>
    public void SetSpeed(int speed) => speed_ = Language.IsShortWords() ? speed : speed * 3 / 2;
    public int GetSpeed() => speed_;

    /// <summary>Shows the whole text.</summary>
    public void Flush()
    {
        pos_ = length_ * 1000;
        beginTime_ = Now - (speed_ <= 0 ? 0 : length_ * 1000L * LetterMillis / speed_ + LetterMillis);
    }

    public bool IsEnd() => pos_ >= length_ * 1000;

    /// <summary>Bottom of what is shown so far.</summary>
    public int GetNextHeight()
    {
        var begin = beginTime_ ?? Now - LetterMillis;
        var letters = (int)(Math.Clamp(speed_ * (Now - begin) / LetterMillis, 0, length_ * 1000L) / 1000);
        var bottom = 0;
        for (var i = 0; i < textBlocks_.Length && letters > 0; i++)
        {
            var block = textBlocks_[i];
            letters -= block.text_.Length;
            if (block.text_ != "")
                bottom = Math.Max(bottom, (int)(block.y_ + block.font_.usedSize_));
        }
        return bottom;
    }

    /// <summary>Width of what is shown so far.</summary>
    public int StringWidth()
    {
        var letters = pos_ / 1000;
        var right = 0f;
        using var font = new LayoutFont(this);
        for (var i = 0; i < textBlocks_.Length && letters > 0; i++)
        {
            right = textBlocks_[i].x_ + textBlocks_[i].StringWidth(letters, out var shown);
            letters -= shown;
        }
        return textBlocks_.Length == 0 || pos_ < 1000 ? 0 : (int)(right - textBlocks_[0].x_);
    }

    partial class TextBlock
    {
        string shownText = "";

        /// <summary>The first letters. Made anew only when one more has appeared.</summary>
        string GetShownText(int letters)
        {
            if (letters >= text_.Length)
                return text_;
            if (shownText.Length != letters)
                shownText = text_[..letters];
            return shownText;
        }

        /// <param name="shown">Of the letters asked for, those that this block has.</param>
        internal int StringWidth(int letters, out int shown)
        {
            shown = IsItem ? 1 : Math.Min(letters, text_.Length);
            return IsItem ? (int)width_ : font_.StringWidth(GetShownText(shown));
        }
    }
}
