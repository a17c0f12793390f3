using System.Text.RegularExpressions;

namespace vanto.nexa.util;

// The Hindi font knows no Unicode: it has a code for each shape, and its vowel signs stand where they are drawn, not where
// they are spoken. Texts are rewritten right before they are drawn or measured.
partial class Language
{
    const int ChanakyaCacheFrames = 21;

    const char Virama = '\u094D', ShortI = '\u093F', DrawnShortI = '\u00E7', DrawnReph = '\u00FC';

    /// <summary>Ra with virama: drawn as a hook above the letters that follow.</summary>
    const string Reph = "\u0930\u094D";

    /// <summary>Vowel signs and dots.</summary>
    const string HindiSigns = "\u093E\u093F\u0940\u0941\u0942\u0943\u0947\u0948\u094B\u094C\u0902\u003A\u0901\u0945";

    sealed class ChanakyaCache
    {
        public string Text;
        public int Frame;
    }

    static readonly Dictionary<string, ChanakyaCache> chanakyaCacheTable_ = [];
    static int chanakyaCacheCheckFrame_;

    /// <summary>Off while a layout draws what it has rewritten already.</summary>
    public static bool UnicodeToChanakyaEnable { get; set; } = true;

    public static bool CheckHindi() => UnicodeToChanakyaEnable && langPackCode_ == "hi";

    [GeneratedRegex("^[ -~]*$")]
    private static partial Regex PrintableAscii { get; }

    [GeneratedRegex("[^!-~]")]
    private static partial Regex NoAsciiLetter { get; }

    public static bool IsAlphabetOnly(string text) => PrintableAscii.IsMatch(text);
    public static bool IsAlphabetInHindi(string text) => CheckHindi() && text.AsSpan().ContainsAnyInRange('!', '~');

    /// <summary>Null when nothing is left.</summary>
    public static string ExtractAlphabet(string text) =>
        text != null && NoAsciiLetter.Replace(text, "") is { Length: > 0 } letters ? letters : null;

    /// <summary>The text as the letters of the Hindi font are numbered. In every other language, the text itself.</summary>
    public static string UnicodeToChanakya(string str)
    {
        if (string.IsNullOrEmpty(str) || !CheckHindi())
            return str;
        var now = IApplication.TotalFrames;
        if (chanakyaCacheTable_.TryGetValue(str, out var known))
        {
            known.Frame = now;
            return known.Text;
        }
        if (chanakyaCacheCheckFrame_ != now)
        {
            chanakyaCacheCheckFrame_ = now;
            foreach (var (text, entry) in chanakyaCacheTable_)
                if (now - entry.Frame >= ChanakyaCacheFrames)
                    chanakyaCacheTable_.Remove(text);
        }
        var result = ConvertHindi(str);
        chanakyaCacheTable_[str] = new ChanakyaCache { Text = result, Frame = now };
        return result;
    }

    /// <summary>Codes of the font that are those of ASCII letters lie higher, out of their way.</summary>
    public static string conv(string str) => string.Concat(str.Select(c => c is >= '@' and <= '}' ? (char)(c + 0xC0) : c));

    /// <summary>Replaces the first one from there on.</summary>
    public static string ReplaceOnce(string source, int begin, string find, string replace) =>
        source.IndexOf(find, begin, StringComparison.Ordinal) is >= 0 and var at ? source[..at] + replace + source[(at + find.Length)..] : source;

    static string ConvertHindi(string text)
    {
        text = ReplaceAll(text, hindiDots);
        text = ReplaceAll(text, hindiRareClusters);
        text = MoveShortI(text);
        text = ReplaceAll(text, hindiClusters);
        text = JoinHalfLetter(text, '\u0915', "\u0136");
        text = JoinHalfLetter(text, '\u092E', "\u013B");
        text = JoinHalfLetter(text, '\u0916', "\u0137");
        text = JoinHalfLetter(text, '\u092C', "\u0139");
        text = MoveReph(ReplaceAll(text, hindiRa));
        foreach (var (from, to) in hindiLetters)
            while (text.Contains(from, StringComparison.Ordinal))
                text = text.Replace(from, to, StringComparison.Ordinal);
        return ReplaceAll(text, hindiOrder);
    }

    static string ReplaceAll(string text, (string From, string To)[] pairs)
    {
        foreach (var (from, to) in pairs)
            text = text.Replace(from, to, StringComparison.Ordinal);
        return text;
    }

    /// <summary>The short i is spoken after its cluster of consonants and drawn in front of it.</summary>
    static string MoveShortI(string text)
    {
        var letters = text.ToCharArray();
        // At the very beginning it belongs to nothing and stays.
        for (var i = Array.IndexOf(letters, ShortI, Math.Min(1, letters.Length)); i >= 0; i = Array.IndexOf(letters, ShortI, i))
        {
            var start = i - 1;
            while (start >= 2 && letters[start - 1] == Virama)
                start -= 2;
            Array.Copy(letters, start, letters, start + 1, i - start);
            letters[start] = DrawnShortI;
        }
        return new string(letters);
    }

    /// <summary>A consonant with virama in front of another one is half a letter.</summary>
    static string JoinHalfLetter(string text, char letter, string half)
    {
        const char Ka = '\u0915', Ra = '\u0930', Va = '\u0935', Ssa = '\u0937';
        for (var i = text.IndexOf(letter); i >= 0; i = text.IndexOf(letter, i + 1))
        {
            if (i + 2 >= text.Length || text[i + 1] != Virama || text[i + 2] is not (>= '\u0915' and <= '\u0939' or >= '\u0958' and <= '\u095F'))
                continue;
            // These have a shape of their own.
            if (letter == Ka && text[i + 2] is Ra or Va or Ssa)
                continue;
            text = text[..i] + half + text[(i + 2)..];
        }
        return text;
    }

    /// <summary>The hook stands behind the cluster that it hovers over.</summary>
    static string MoveReph(string text)
    {
        for (var i = text.IndexOf(Reph, StringComparison.Ordinal); i > 0; i = text.IndexOf(Reph, StringComparison.Ordinal))
        {
            var last = i + Reph.Length;
            while (last < text.Length && HindiSigns.Contains(text[last]))
                last++;
            while (last + 1 < text.Length && text[last + 1] == Virama)
                last += 2;
            last = Math.Min(last, text.Length - 1);
            var cluster = text[(i + Reph.Length)..(last + 1)];
            text = text.Replace(Reph + cluster, cluster + DrawnReph, StringComparison.Ordinal);
        }
        return text;
    }
}
