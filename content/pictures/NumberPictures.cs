namespace Larkmoor.Pictures;

/// <summary>Digits. Each fills its cell with its outline, so that neighbours touch but never overlap.</summary>
public sealed class NumberPictures : IDrawings
{
    static readonly Dictionary<int, string> signs = new()
    {
        [14] = "....../..##../..##../######/..##../..##../......",
        [15] = "....../....../....../######/....../....../......", [16] = "....../##..##/.####./..##../.####./##..##/......",
        // Head and shoulders: counts people.
        [18] = "..##../.####./.####./..##../.####./######/######",
        // The currency, thin and a little away from the digits: it must not be read as one.
        [20] = "..###./.#...#/.#..../.#..##/.#...#/.#...#/..###.",
        [21] = "....##/....##/...##./..##../.##.../##..../##....",
    };

    /// <summary>5 x 7, for the date, whose cells are narrower.</summary>
    static readonly string[] narrowDigits =
    [
        ".###./##.##/##.##/##.##/##.##/##.##/.###.", "..##./.###./..##./..##./..##./..##./.####", ".###./##.##/...##/..##./.##../##.../#####",
        ".###./##.##/...##/..##./...##/##.##/.###.", "...##/..###/.#.##/#..##/#####/...##/...##", "#####/##.../####./...##/...##/##.##/.###.",
        ".###./##.##/##.../####./##.##/##.##/.###.", "#####/...##/...##/..##./..##./.##../.##..", ".###./##.##/##.##/.###./##.##/##.##/.###.",
        ".###./##.##/##.##/.####/...##/##.##/.###.",
    ];

    /// <summary>6 x 8, for most numbers.</summary>
    static readonly string[] digits =
    [
        ".####./##..##/##..##/##..##/##..##/##..##/##..##/.####.", "..##../.###../..##../..##../..##../..##../..##../.####.",
        ".####./##..##/....##/...##./..##../.##.../##..../######", ".####./##..##/....##/..###./....##/....##/##..##/.####.",
        "...##./..###./.####./##.##./##.##./######/...##./...##.", "######/##..../##..../#####./....##/....##/##..##/.####.",
        ".####./##..##/##..../#####./##..##/##..##/##..##/.####.", "######/....##/....##/...##./...##./..##../..##../..##..",
        ".####./##..##/##..##/.####./##..##/##..##/##..##/.####.", ".####./##..##/##..##/##..##/.#####/....##/##..##/.####.",
    ];

    /// <summary>Other sizes repeat some rows and columns.</summary>
    static readonly Dictionary<int, int[]> rowsFor = new()
    {
        [8] = [0, 1, 2, 3, 3, 4, 5, 6], [9] = [0, 1, 1, 2, 3, 4, 5, 5, 6], [11] = [0, 0, 1, 1, 2, 3, 4, 5, 5, 6, 6],
    };

    static readonly Dictionary<int, int[]> columnsFor = new() { [5] = [0, 1, 2, 3, 4], [6] = [0, 1, 2, 3, 4, 5], [7] = [0, 1, 2, 2, 3, 4, 5], [8] = [0, 0, 1, 2, 3, 4, 5, 5] };

    public void Register(Catalog catalog)
    {
        void Digits(string name, int w, int h, Ramp ramp, int tone, Ramp line, int lineTone) =>
            catalog.Picture($"RESCOMNUMBER_IMG_{name}", () => Sheet(w, h, ramp, tone, line, lineTone));
        void Small(string name, Ramp ramp, int tone, Ramp line, int lineTone) => catalog.Picture($"RESCOMNUMBER_IMG_{name}", () => SmallSheet(ramp, tone, line, lineTone));

        catalog.Picture("RESCOMNUMBER_IMG_NUMBER01", Date);
        Digits("NUMBER02", 8, 10, Blue, 1, Cream, 5);
        Digits("NUMBER03", 8, 10, Wood, 1, Cream, 5);
        Digits("NUMBER05", 9, 11, Metal, 1, Cream, 5);
        Digits("NUMBER05_2", 9, 11, Orange, 1, Cream, 5);
        Digits("NUMBER06", 8, 10, Red, 2, Cream, 5);
        // Dark, with a rim that keeps them readable on any colour.
        Small("NUMBER15", Leaf, 0, Cream, 5);
        Small("NUMBER16", Red, 2, Cream, 5);
        Small("NUMBER15_2", Leaf, 0, Cream, 5);
        Small("NUMBER16_2", Red, 2, Cream, 5);
        Small("NUMBER17", Wood, 0, Cream, 5);
        Small("NUMBER17_2", Wood, 0, Cream, 5);
        catalog.Picture("RESCOMNUMBER_IMG_NUMBER19", () => Brush.Row([.. Enumerable.Range(1, 5).Select(Circled)]));
        Digits("QUILLON1_NUMBER03", 8, 10, Metal, 1, Cream, 5);
        Digits("QUILLON1_NUMBER03_2", 8, 10, Wood, 0, Cream, 5);
        Digits("QUILLON1_NUMBER09", 10, 13, Orange, 4, Red, 0);
    }

    /// <summary>Frames 0 to 21, 20 to a line: digits, then the signs at their places, the others empty.</summary>
    static Pixmap Sheet(int w, int h, Ramp ramp, int tone, Ramp line, int lineTone)
    {
        var cells = new Pixmap[22];
        for (int i = 0; i < cells.Length; i++)
            cells[i] = i < 10 ? Glyph(h == 10 ? digits[i].Split('/') : Lettering.Bold[(char)('0' + i)], w, h, ramp, tone, line, lineTone)
                : signs.TryGetValue(i, out string? sign) ? Glyph(sign.Split('/'), w, h, ramp, tone, line, lineTone) : new Pixmap(w, h);
        var comma = new Layer(CommaWidth, CommaHeight).Box(0, 0, 4, 2, line, lineTone).Box(0, 2, 3, 1, line, lineTone).Box(1, 1, 2, 1, ramp, tone).Dot(1, 2, ramp, tone);
        var sheet = Brush.Sheet(w, h, 20, cells);
        sheet.Put(comma.ToPixmap(), 2 * w, h);
        return sheet;
    }

    /// <summary>It hangs below the gap between two digits, which is too narrow for it. So it has no cell, but lies behind the last one.</summary>
    public const int CommaWidth = 4, CommaHeight = 3;

    static Pixmap Glyph(string[] rows, int w, int h, Ramp ramp, int tone, Ramp line, int lineTone)
    {
        int[] lines = rows.Length == h - 2 ? [.. Enumerable.Range(0, rows.Length)] : rowsFor[h - 2], columns = columnsFor[w - 2];
        var layer = new Layer(w, h);
        for (int y = 0; y < h - 2; y++)
            for (int x = 0; x < columns.Length; x++)
                if (rows[lines[y]][columns[x]] == '#')
                    layer.Dot(x + 1, y + 1, ramp, tone < 3 ? tone : y < (h - 2) / 3 ? Math.Min(5, tone + 1) : y >= h - 4 ? tone - 1 : tone);
        return layer.Outline(line, lineTone).ToPixmap();
    }

    /// <summary>4 x 5: one pixel from the next, so that they hold together.</summary>
    static readonly string[] smallDigits =
    [
        ".##./#..#/#..#/#..#/.##.", ".#../##../.#../.#../###.", "###./...#/.##./#.../####", "###./...#/.##./...#/###.", "..##/.#.#/#..#/####/...#",
        "####/#.../###./...#/###.", ".##./#.../####/#..#/####", "####/...#/..#./.#../.#..", ".##./#..#/.##./#..#/.##.", "####/#..#/####/...#/.##.",
    ];

    static Pixmap SmallSheet(Ramp ramp, int tone, Ramp line, int lineTone)
    {
        IEnumerable<string[]> signs = "+-xL/".Select(c => c == 'x' ? ["...", "#.#", ".#.", "#.#", "..."] : Lettering.Small[c]);
        return Brush.Row([.. smallDigits.Select(digit => digit.Split('/')).Concat(signs).Select(rows =>
        {
            var layer = new Layer(5, 7);
            for (int y = 0; y < 5; y++)
                for (int x = 0; x < rows[y].Length; x++)
                    if (rows[y][x] == '#')
                        layer.Dot(x + 1, y + 1, ramp, tone);
            return layer.Outline(line, lineTone).ToPixmap();
        })]);
    }

    /// <summary>Year, month and week in Japanese and Chinese. Of the kind that stands behind a number.</summary>
    static readonly string[] units =
    [
        "..#....../..#######/.#...#.../#.######./..#..#.../..#..#.../#########/.....#.../.....#...",
        "..######./..#....#./..######./..#....#./..######./..#....#./..#....#./.#.....#./#.....##.",
        ".#..#######/..#.#..#..#/....#.###.#/##..#..#..#/.#..#.###.#/.#..#.#.#.#/.#..#.###.#/.#.#.....##/#.#########",
    ];

    /// <summary>Digits and English units; below them the units of Japanese and German, and the currency.</summary>
    static Pixmap Date()
    {
        var p = new Pixmap(106, 18);
        for (int i = 0; i < 10; i++)
            p.Put(Glyph(narrowDigits[i].Split('/'), 7, 9, Wood, 1, Cream, 5), 7 * i, 0);
        for (int i = 0; i < 3; i++)
        {
            Lettering.Normal.Write(p, 70 + 12 * i, 1, new[] { "Yr", "Mo", "Wk" }[i], Wood[1]);
            string[] rows = units[i].Split('/');
            for (int y = 0; y < 9; y++)
                for (int x = 0; x < rows[y].Length; x++)
                    if (rows[y][x] == '#')
                        p[12 * i + x, 9 + y] = Wood[1];
            Lettering.Normal.Write(p, 38 + 12 * i, 10, new[] { "J.", "M.", "W." }[i], Wood[1]);
        }
        p.Put(Glyph(signs[20].Split('/'), 8, 9, Wood, 1, Cream, 5), 72, 9);
        return p;
    }

    static Pixmap Circled(int number)
    {
        var layer = new Layer(9, 9).Add(Orange, Disc(4.5, 4.5, 4.2));
        Lettering.Small.Write(layer, 3, 2, $"{number}", White, 5);
        return layer.Done();
    }
}
