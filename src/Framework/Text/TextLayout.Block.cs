namespace vanto.nexa.ui;

partial class TextLayout
{
    /// <summary>Letters of one look in one line, or a picture between them.</summary>
    public sealed partial class TextBlock(TextLayout parent, Font font, int color, float x, float y, int blink)
    {
        public readonly TextLayout parent_ = parent;

        /// <summary>Blocks of one look share it: never change it.</summary>
        public readonly Font font_ = font;
        public readonly int color_ = color;
        public string text_ = "";
        public float x_ = x, y_ = y;
        public float width_;

        /// <summary>Steps for which the block is shown, and then hidden. 0: always shown.</summary>
        public readonly int blink_ = blink;
        public int blinkCnt_;

        /// <summary>Its letters in the translated text, -1 for none.</summary>
        public int start_ = -1;
        public int length_;

        public int borderColor_ = -1;
        public bool isBold_;

        /// <summary>Dots above the letters.</summary>
        public bool isEmphasis_;

        public bool isButton_, isPictograph_;

        /// <summary>What the tag of a picture or a button says.</summary>
        public string[] pictographParam_;

        /// <summary>A picture or a button: it appears as one letter.</summary>
        public bool IsItem => isButton_ || isPictograph_;
    }
}
