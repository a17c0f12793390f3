using System.Text.RegularExpressions;

namespace Larkmoor.ArtKit;

/// <summary>
/// One numbered picture ("img"), sprite set ("seb") or sound ("snd") of content/registry.tsv. The texts are written for
/// people, but the builder takes from them how many cells a set has, where they lie, and from which point they are drawn.
/// </summary>
/// <param name="Width">Of the whole picture, or of one cell of a set.</param>
public sealed record RegistryRow(string Pack, string Kind, int Number, string Constant, int Width, int Height, string Frames, string Anchor, string Shows)
{
    public static RegistryRow[] Read(string file) => [.. System.IO.File.ReadLines(file).Skip(1).Select(Parse)];

    public static RegistryRow Parse(string line)
    {
        string[] cells = line.Split('\t');
        int Size(string cell) => cell == "" ? 0 : int.Parse(cell);
        return new(cells[0], cells[1], int.Parse(cells[2]), cells[3], Size(cells[4]), Size(cells[5]), cells[6], cells[7], cells[8]);
    }

    /// <summary>
    /// Unique over all packs: pictures are also found by their bare name. A picture that code asks for by name has that
    /// name before its rectangles.
    /// </summary>
    public string File => Regex.Match(Frames, @"^(?:entry )?(\w+\.png)") is { Success: true } name ? name.Groups[1].Value
        : (Pack + "_" + Regex.Replace(Constant, "^(RES[A-Z0-9]+_)?((IMG|SEB|SND)_)?", "")).ToLowerInvariant() + Kind switch { "img" => ".png", "seb" => ".seb", _ => ".ogg" };

    /// <summary>"4 frames"; with "each held 8" every cell stays for eight frames of the animation.</summary>
    public int Cells => Find(Frames, @"^(\d+) frames?\b", 1);
    public int Hold => Find(Frames, @"each held (\d+)", 1);

    /// <summary>A set is cut from the picture of its own number, unless "cells lie on image 7".</summary>
    public int Sheet => Find(Frames, @"cells lie on images? (\d+)", Number);

    /// <summary>"from cell 20": the earlier ones belong to other sets.</summary>
    public int FirstCell => Find(Frames, @"from cell (\d+)", 0);

    /// <summary>Looks the other way than its cells do.</summary>
    public bool IsMirrored => Frames.Contains(" mirrored");

    /// <summary>The pixel of a cell that lands on the place it is drawn at.</summary>
    public (int X, int Y) Origin
    {
        get
        {
            if (Anchor.StartsWith("top left", StringComparison.Ordinal))
                return (0, Find(Anchor, @", (\d+) higher", 0));
            if (Regex.Match(Anchor, @"^[a-z ]+ at (\d+),(\d+)") is { Success: true } at)
                return (int.Parse(at.Groups[1].Value), int.Parse(at.Groups[2].Value));
            return Regex.Match(Anchor, "centre|foot point|bottom centre|top centre|bottom left|left edge|right edge|part origin|by anchor").Value switch
            {
                "centre" => (Width / 2, Height / 2),
                "foot point" or "bottom centre" => (Width / 2, Height),
                "top centre" => (Width / 2, 0),
                "bottom left" => (0, Height),
                "left edge" => (0, Height / 2),
                "right edge" => (Width, Height / 2),
                "part origin" or "by anchor" => (0, 0),
                _ => throw new InvalidDataException($"{Constant}: \"{Anchor}\" names no point of the cell."),
            };
        }
    }

    static int Find(string text, string pattern, int otherwise) =>
        Regex.Match(text, pattern) is { Success: true } match ? int.Parse(match.Groups[1].Value) : otherwise;

    /// <summary>The set that most rows need: one layer, one cell after the other, left to right, then down.</summary>
    /// <param name="sheetWidth">Width of the picture that the cells lie on.</param>
    public SpriteSource Sprites(int sheetWidth)
    {
        var (originX, originY) = Origin;
        int columns = Math.Max(1, sheetWidth / Width);
        return new SpriteSource(Cells * Hold).Layer(Enumerable.Range(0, Cells).Select(i =>
        {
            int cell = FirstCell + i;
            return SpriteSource.Cut(Sheet, cell % columns * Width, cell / columns * Height, Width, Height).At(-originX, -originY).From(i * Hold).Mirror(IsMirrored);
        }));
    }
}
