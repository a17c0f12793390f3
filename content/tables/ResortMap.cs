using System.Reflection;

namespace Larkmoor.Tables;

/// <summary>
/// The moor on the first day. <c>content/map/resort.txt</c> shows it from above, one sign a tile; the first line is the
/// far end. Its size is part of every saved game. <c>Gallery --map FILE.png</c> draws all of it.
/// </summary>
static class ResortMap
{
    const int Width = 44, Height = 64;

    /// <summary>Where guests come in, and the field that is open for building from the start: x, y, x, y with y upward.</summary>
    static readonly int[] entrance = [21, 1, 22, 1], openField = [10, 17, 34, 32];

    static readonly Dictionary<char, string[]> tiles = new()
    {
        ['.'] = [], ['a'] = ["wild tree 1"], ['b'] = ["wild tree 2"], ['c'] = ["wild tree 3"],
        ['h'] = ["heather clump"], ['y'] = ["wild cherry"], ['m'] = ["grazing sheep"], ['i'] = ["lamp"], ['o'] = ["footpath", "fountain"],
        ['k'] = ["footpath", "parked cart"], ['u'] = ["footpath", "parasol"], ['U'] = ["footpath", "second parasol"], ['p'] = ["putting corner"],
        ['~'] = ["sea"], ['P'] = ["pier", "sea"], ['L'] = ["lighthouse"], ['V'] = ["sailing boat"], ['R'] = ["rocks"],
        ['w'] = ["pond"], ['f'] = ["fairway"], ['g'] = ["fairway", "green"], ['s'] = ["fairway", "bunker"], ['r'] = ["fairway", "rough"],
        ['T'] = ["fairway", "tee"], ['S'] = ["fairway", "GuideSign 1"], ['='] = ["cart path"], ['+'] = ["footpath"], ['1'] = ["first guest"],
        ['#'] = ["floor"], ['D'] = ["floor", "door"], ['E'] = ["footpath", "entrance"],
        ['O'] = ["Oak 1"], ['F'] = ["FlowerBed 1"], ['M'] = ["MeetingBench 1"],
    };

    /// <summary>Frame by the neighbours that belong to the same surface: 1 for +x, 2 for +y, 4 for -x, 8 for -y.</summary>
    static readonly int[] edgeFrame = [0, 15, 13, 3, 12, 1, 9, 10, 14, 5, 11, 7, 4, 6, 8, 2];

    /// <summary>What has sea on all of its tile. It goes on beyond the map.</summary>
    const string InTheSea = " ~PLVR";

    /// <summary>Neighbours in the order of the sea's frames: the sides, then the corners.</summary>
    static readonly (int X, int Y)[] around = [(1, 0), (0, 1), (-1, 0), (0, -1), (1, 1), (-1, 1), (-1, -1), (1, -1)];

    static readonly HashSet<string> joined = ["pond", "fairway", "green", "bunker", "rough", "cart path", "footpath", "first guest"];

    public static string Write()
    {
        var rows = Read();
        var lines = new List<string> { "" };
        for (int layer = 0; layer < 5; layer++)
        {
            lines.Add(string.Join('\t', Enumerable.Range(0, Height).Select(fromTop =>
                string.Join(',', Enumerable.Range(0, Width).Select(x => Cell(rows, x, Height - 1 - fromTop, layer))))));
        }
        lines.AddRange(["1", Area(entrance), "0", "", "1", Area(openField), "0", "", "0", ""]);
        return string.Join('\n', lines);
    }

    static string[] Read()
    {
        using var source = Assembly.GetExecutingAssembly().GetManifestResourceStream("resort.txt")!;
        string[] rows = new StreamReader(source).ReadToEnd().Split('\n', StringSplitOptions.RemoveEmptyEntries);
        if (rows.Length != Height || rows.Any(row => row.Length != Width))
            throw new InvalidDataException($"resort.txt must have {Height} lines of {Width} signs");
        return rows;
    }

    static char At(string[] rows, int x, int y) => x is >= 0 and < Width && y is >= 0 and < Height ? rows[Height - 1 - y][x] : ' ';

    static string Cell(string[] rows, int x, int y, int layer)
    {
        char sign = At(rows, x, y);
        if (!tiles.TryGetValue(sign, out var names))
            throw new InvalidDataException($"resort.txt: unknown sign '{sign}' at {x}, {y}");
        foreach (string name in names)
        {
            if (Tiles.LayerOf(name) == layer)
                return $"{Tiles.Find(name)}&{Frame(rows, x, y, name)}";
        }
        return layer == 4 ? $"{Tiles.Find("grass")}&0" : "-1";
    }

    static int Frame(string[] rows, int x, int y, string name)
    {
        if (joined.Contains(name))
        {
            bool Same(int dx, int dy) => tiles.TryGetValue(At(rows, x + dx, y + dy), out var other) && other.Any(o => Surface(o) == Surface(name));
            return edgeFrame[(Same(1, 0) ? 1 : 0) | (Same(0, 1) ? 2 : 0) | (Same(-1, 0) ? 4 : 0) | (Same(0, -1) ? 8 : 0)];
        }
        return name switch
        {
            "floor" => (x + y) & 1,
            "grazing sheep" => (x + y) & 3,
            "sea" => Enumerable.Range(0, around.Length).Sum(i => InTheSea.Contains(At(rows, x + around[i].X, y + around[i].Y)) ? 1 << i : 0),
            "pier" => At(rows, x - 1, y) == 'P' || At(rows, x + 1, y) == 'P' ? 1 : 0,
            // Left leaf and right leaf; the gate's first part is a post, the others let people through.
            "door" => At(rows, x - 1, y) == 'D' ? 1 : 0,
            "entrance" => At(rows, x - 1, y) != 'E' ? 0 : At(rows, x - 2, y) != 'E' ? 1 : 2,
            _ => 0,
        };
    }

    static string Surface(string tile) => tile == "first guest" ? "footpath" : tile;

    /// <summary>Areas are counted from the top of the file.</summary>
    static string Area(int[] area) => $"{area[0]},{Height - 1 - area[1]},{area[2]},{Height - 1 - area[3]}";
}
