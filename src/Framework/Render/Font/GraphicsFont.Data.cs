namespace vanto.nexa.util;

partial class GraphicsFont
{
    /// <summary>A text with its look, and the picture that shows it.</summary>
    public sealed class Data
    {
        public string File = "", Text = "";
        public int FontSize = 12;

        /// <summary>Units by which letters are thicker.</summary>
        public int WideSize;

        /// <summary>Of the letters from top to bottom, and how they pass into each other.</summary>
        public Rgba[] FontColors = [new(0, 0, 0, 1)];
        public int[] FontColorEasing;

        /// <summary>From the inner one to the outer one.</summary>
        public Rgba[] OutlineColors = [];
        public Rgba ShadowColor;

        public Image image_;
        public readonly string langCode_ = Language.GetLanguageCode().ToLowerInvariant();

        /// <summary>As it was stored with the picture; 0: not.</summary>
        public int hashCode_;

        public Data() { }

        public Data(string file, string text, int fontSize, int wideSize, Rgba[] fontColors, int[] fontColorEasing, Rgba shadowColor, Rgba[] outlineColors)
        {
            File = file.Split('.')[0];
            Text = text == null ? null : Language.TranslateText(text, true);
            (FontSize, WideSize) = (fontSize, wideSize);
            (FontColors, FontColorEasing) = (fontColors, fontColorEasing);
            (ShadowColor, OutlineColors) = (shadowColor, outlineColors ?? []);
        }

        public Data(string file, string text, int fontSize, int wideSize, int[] fontColors, int[] fontColorEasing, int shadowColor, int[] outlineColors)
            : this(file, text, fontSize, wideSize, Array.ConvertAll(fontColors ?? [], Graphics.ArgbToColor), fontColorEasing,
                Graphics.ArgbToColor(shadowColor), Array.ConvertAll(outlineColors ?? [], Graphics.ArgbToColor)) { }

        /// <param name="fontColors">Colours as <see cref="GetColor"/> reads them, with "|" in between.</param>
        public Data(string file, string text, int fontSize, int wideSize, string fontColors, string fontColorEasing, string shadowColor, string outlineColors)
            : this(file, text, fontSize, wideSize, GetColors(fontColors), GetInts(fontColorEasing), GetColor(shadowColor), GetColors(outlineColors)) { }

        static Rgba[] GetColors(string s) => string.IsNullOrEmpty(s) ? [] : Array.ConvertAll(s.Split('|'), GetColor);

        public void Dispose() => image_?.Dispose();

        /// <summary>The same in every run: it lies in a file beside the picture.</summary>
        public override int GetHashCode()
        {
            if (hashCode_ != 0)
                return hashCode_;
            static string Join<T>(T[] values) => string.Concat((values ?? []).Select(value => "," + value));
            var look = string.Join(",", File, Text, FontSize, WideSize, ShadowColor) + Join(FontColors) + Join(FontColorEasing) + Join(OutlineColors);
            var hash = 0;
            foreach (var letter in look)
                hash = hash * 31 + letter;
            return hash;
        }
    }
}
