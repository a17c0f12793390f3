using System.Collections.Concurrent;
using System.Globalization;
using System.Text;
using SkiaSharp;

namespace Larkmoor.Host;

/// <summary>
/// A font. The game's own is made of dots, which are always whole pixels, so that lines of some heights share one size;
/// letters that it lacks come from a font of outlines. All members may be used from any thread.
/// </summary>
public sealed class Typeface
{
    static readonly Lazy<Typeface?> builtIn = new(() => Load("default") ?? LoadFromSystem("DotGothic16-Regular") ?? FindWith('あ') ?? FindWith('a'));

    readonly DotFont[] dots;
    readonly Lazy<SKTypeface> outlines;

    /// <summary>Of letters made of outlines, as shares of the height.</summary>
    readonly ConcurrentDictionary<int, float> advances = [];

    Typeface(string name, DotFont[] dots, Func<SKTypeface> loadOutlines) => (Name, this.dots, outlines) = (name, dots, new(loadOutlines));

    public string Name { get; }

    /// <summary>
    /// For lines of 8 and 9 drawing units, whose letters would else have finer dots than the pictures beside them. It has Latin
    /// letters; others come from this font. Null where the letters of this one serve all lines.
    /// </summary>
    public Typeface? Small { get; private set; }

    /// <summary>Has the letters that this one lacks, before the outlines.</summary>
    Typeface? Rest { get; init; }

    /// <summary>The game's own font, or what the system has in its place.</summary>
    public static Typeface? BuiltIn => builtIn.Value;

    static string Folder => Path.Combine(Machine.ContentFolder, "Fonts");

    /// <summary>A font from the game's folder "Fonts", by its file name without extension; null when there is none.</summary>
    public static Typeface? Load(string name)
    {
        var dots = Path.Combine(Folder, name + ".dots");
        if (File.Exists(dots))
        {
            var font = new Typeface(name, DotFont.Read(dots), LoadForRareLetters);
            var small = Path.Combine(Folder, name + "-small.dots");
            if (File.Exists(small))
                font.Small = new Typeface(name + "-small", DotFont.Read(small), LoadForRareLetters) { Rest = font };
            return font;
        }
        return FontFiles.Find(Folder, name) is { } file ? FromFile(name, file) : null;
    }

    static SKTypeface LoadForRareLetters() =>
        (FontFiles.Find(Folder, "default") is { } file ? SKTypeface.FromFile(file) : null) ?? SKTypeface.Default;

    /// <summary>A font of the system, by the name of its file.</summary>
    public static Typeface? LoadFromSystem(string name) => FontFiles.FindInSystem(name) is { } file ? FromFile(name, file) : null;

    static Typeface? FindWith(char letter) => FontFiles.FindFaceWith(letter) is { } face ? new Typeface(face.FamilyName, [], () => face) : null;

    static Typeface? FromFile(string name, string file) => SKTypeface.FromFile(file) is { } face ? new Typeface(name, [], () => face) : null;

    /// <summary>Pixels of a dot where a line is this high.</summary>
    public int GetDotSize(int size) => Math.Max(ChooseDots(size).DotSize, 1);

    /// <summary>
    /// The finest letters that fill the line well: more dots are read more easily, but not when they must be much smaller.
    /// They may be a twentieth too high, or a line just below a whole step would get much smaller ones. None where the line is lower
    /// than all letters: outlines have any size.
    /// </summary>
    (DotFont? Font, int DotSize) ChooseDots(int size)
    {
        (DotFont? Font, int DotSize) best = default;
        foreach (var font in dots)
            if (size * 20 / 19 / font.Height is var dot && font.Height * dot * 10 > (best.Font?.Height ?? 0) * best.DotSize * 11)
                best = (font, dot);
        return best;
    }

    /// <summary>Width of the widest line in pixels.</summary>
    /// <param name="size">Height in pixels.</param>
    public float Measure(string text, int size)
    {
        var widest = 0f;
        var width = 0f;
        var (font, dot) = ChooseDots(size);
        foreach (var letter in text.EnumerateRunes())
        {
            if (letter.Value != '\n')
                width += GetAdvance(letter.Value, size, font, dot);
            else
            {
                widest = Math.Max(widest, width);
                width = 0;
            }
        }
        return Math.Max(widest, width);
    }

    /// <summary>Pixels from one letter to the next. Marks that stand over the letter before them have none.</summary>
    public float GetAdvance(int letter, int size)
    {
        var (font, dot) = ChooseDots(size);
        return GetAdvance(letter, size, font, dot);
    }

    float GetAdvance(int letter, int size, DotFont? font, int dot) =>
        font?.Find(letter) is { } found and >= 0 ? font.GetAdvance(found) * dot : Rest?.GetAdvance(letter, size) ?? GetOutlineAdvance(letter) * size;

    float GetOutlineAdvance(int letter)
    {
        if (advances.TryGetValue(letter, out var advance))
            return advance;
        if (!IsMark(letter))
        {
            // Hinting would round the widths, differently at each size.
            using var font = new SKFont(GetFace(letter), 1000) { Hinting = SKFontHinting.None, LinearMetrics = true, Subpixel = true };
            advance = MathF.Round(font.MeasureText(char.ConvertFromUtf32(letter))) / 1000;
        }
        return advances[letter] = advance;
    }

    static bool IsMark(int letter) =>
        Rune.GetUnicodeCategory(new Rune(letter)) is UnicodeCategory.NonSpacingMark or UnicodeCategory.Control or UnicodeCategory.Format;

    /// <summary>The outlines, or a font that has the letter where they lack it.</summary>
    SKTypeface GetFace(int letter) =>
        outlines.Value.Has(letter) ? outlines.Value : FontFiles.FindFaceWith(letter) ?? outlines.Value;

    internal LetterPicture Paint(int letter, int size, LetterStyle style)
    {
        var (font, dot) = ChooseDots(size);
        var top = (size - (font?.Height ?? 0) * dot) / 2;
        // A whole dot lower, never half a one. The first row is there for accents.
        if (Rest != null && dot > 0)
            top = (top + dot - 1) / dot * dot - dot;
        return font?.Find(letter) is { } found and >= 0
            ? LetterPicture.FromDots(font.GetDots(found), dot, top, style)
            : Rest?.Paint(letter, size, style) ?? LetterPicture.FromOutlines(letter, GetFace(letter), size, style);
    }
}
