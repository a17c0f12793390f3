using System.Collections.Concurrent;
using SkiaSharp;

namespace Larkmoor.Host;

/// <summary>
/// A font. Widths are shares of its height, the same at every size, so that a text keeps its layout when the window
/// changes. All members may be used from any thread.
/// </summary>
public sealed class Typeface
{
    /// <summary>Where letters stand in their box, as a share of its height from the top.</summary>
    public const float Baseline = 0.88f;

    static readonly Lazy<Typeface?> builtIn = new(() => Load("default") ?? LoadFromSystem("DotGothic16-Regular") ?? FindWith('あ') ?? FindWith('a'));

    readonly ConcurrentDictionary<int, float> advances = [];

    Typeface(string name, SKTypeface face) => (Name, Face) = (name, face);

    public string Name { get; }
    internal SKTypeface Face { get; }

    /// <summary>The game's own font, or what the system has in its place.</summary>
    public static Typeface? BuiltIn => builtIn.Value;

    /// <summary>A font from the game's folder "Fonts", by its file name without extension; null when there is none.</summary>
    public static Typeface? Load(string name) =>
        FontFiles.Find(Path.Combine(Machine.ContentFolder, "Fonts"), name) is { } file && SKTypeface.FromFile(file) is { } face
            ? new Typeface(name, face)
            : null;

    /// <summary>A font of the system, by the name of its file.</summary>
    public static Typeface? LoadFromSystem(string name) =>
        FontFiles.FindInSystem(name) is { } file && SKTypeface.FromFile(file) is { } face ? new Typeface(name, face) : null;

    static Typeface? FindWith(char letter) => FontFiles.FindFaceWith(letter) is { } face ? new Typeface(face.FamilyName, face) : null;

    /// <summary>Width of the widest line in pixels.</summary>
    /// <param name="size">Height in pixels.</param>
    public float Measure(string text, int size)
    {
        var widest = 0f;
        var width = 0f;
        foreach (var letter in text.EnumerateRunes())
        {
            if (letter.Value != '\n')
                width += GetAdvance(letter.Value);
            else
            {
                widest = Math.Max(widest, width);
                width = 0;
            }
        }
        return Math.Max(widest, width) * size;
    }

    /// <summary>Way from one letter to the next. Marks that stand over the letter before them have none.</summary>
    public float GetAdvance(int letter)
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

    static bool IsMark(int letter) => System.Text.Rune.GetUnicodeCategory(new System.Text.Rune(letter))
        is System.Globalization.UnicodeCategory.NonSpacingMark or System.Globalization.UnicodeCategory.Control
        or System.Globalization.UnicodeCategory.Format;

    /// <summary>This font, or one that has the letter where this one lacks it.</summary>
    internal SKTypeface GetFace(int letter) =>
        Face.Has(letter) ? Face : FontFiles.FindFaceWith(letter) ?? Face;
}
