namespace game;

// The map file: five lines with the grid, one for each layer, then areas. Rows and areas are counted from the top of the map.
partial class Map
{
    public const int SAVE_LINEINDEX_LAYER_TENANT = 1;
    public const int SAVE_LINEINDEX_LAYER_ROAD = 2;
    public const int SAVE_LINEINDEX_LAYER_GROUND3 = 3;
    public const int SAVE_LINEINDEX_LAYER_GROUND2 = 4;
    public const int SAVE_LINEINDEX_LAYER_GROUND1 = 5;

    // Numbers of areas. The areas themselves follow on the next line.
    public const int SAVE_LINEINDEX_APPEAR = 6;
    public const int SAVE_LINEINDEX_CONNER = 8;
    public const int SAVE_LINEINDEX_EXTEND_START = 10;
    public const int SAVE_LINEINDEX_MONSTERAPPEAR = 12;
    public const int SAVE_LINEINDEX_PORT = 14;

    /// <summary>The land that is open for building from the start: corners with the lowest x and highest y, and the other way round.</summary>
    public static int[][][] EXTENDSTART_ADDRESS = [];

    /// <summary>Areas without a use: the lowest corner, and the highest.</summary>
    public static int[][][] MONSTERAPPEAR_ADDRESS = [], PORT_ADDRESS = [];

    /// <summary>Tiles on which guests come in.</summary>
    public int[][] appearPoint_ = [];

    void ReadMapFile(byte[] source)
    {
        var lines = StringUtil.Split(JString.New(source), "\n", true, false, false);
        for (var i = SAVE_LINEINDEX_LAYER_TENANT; i <= SAVE_LINEINDEX_LAYER_GROUND1; i++)
            ReadLine(lines, i, ReadLayer);
        ReadLine(lines, SAVE_LINEINDEX_APPEAR + 1, ReadAppearPoints);
        EXTENDSTART_ADDRESS = ReadAreas(lines, SAVE_LINEINDEX_EXTEND_START, area => [[area.Left, area.Top], [area.Right, area.Bottom]]);
        try
        {
            MONSTERAPPEAR_ADDRESS = ReadAreas(lines, SAVE_LINEINDEX_MONSTERAPPEAR, area => [[area.Left, area.Bottom], [area.Right, area.Top]]);
            PORT_ADDRESS = ReadAreas(lines, SAVE_LINEINDEX_PORT, area => [[area.Left, area.Bottom], [area.Right, area.Top]]);
        }
        catch (IllegalFileException e)
        {
            // Nobody misses them.
            Log.Error(e);
        }
    }

    /// <summary>Whatever is wrong with the line: a map that is only half there would fail much later, in the middle of the game.</summary>
    static void ReadLine(string[] lines, int index, Action<string> read)
    {
        try
        {
            read(lines[index]);
        }
        catch (Exception e) when (e is FormatException or OverflowException or IndexOutOfRangeException or ArgumentException or InvalidDataException)
        {
            throw new IllegalFileException($"The map file is damaged in line {index + 1}: {e.Message}");
        }
    }

    void ReadLayer(string line)
    {
        var rows = StringUtil.Split(line, "\t", true, false, false);
        if (apdat_.mapchip_.Length == 0)
            CreateTiles(StringUtil.Split(rows[0], ",").Length, rows.Length);
        if (rows.Length != MAPCHIP_HNUM)
            throw new InvalidDataException($"{rows.Length} rows in place of {MAPCHIP_HNUM}.");
        for (var j = 0; j < rows.Length; j++)
        {
            var tiles = apdat_.mapchip_[rows.Length - 1 - j];
            var cells = StringUtil.Split(rows[j], ",");
            for (var x = 0; x < cells.Length; x++)
            {
                var cell = StringUtil.SplitIntegers(cells[x], "&");
                if (cell[0] != -1)
                    tiles[x].Set_mapchipDataId(cell[0], apdat_.mapchipData_[cell[0]].layerId_, cell[1]);
            }
        }
    }

    static void CreateTiles(int width, int height)
    {
        (MAPCHIP_WNUM, MAPCHIP_HNUM) = (width, height);
        (apdat_.mapchip_, MAPCHIP_SPOS) = (new Mapchip[height][], new int[height][][]);
        for (var y = 0; y < height; y++)
        {
            (apdat_.mapchip_[y], MAPCHIP_SPOS[y]) = (new Mapchip[width], new int[width][]);
            for (var x = 0; x < width; x++)
            {
                apdat_.mapchip_[y][x] = new Mapchip(x, y);
                MAPCHIP_SPOS[y][x] = [STEP_W / 2 * (x + y), STEP_H / 2 * (y - x) + STEP_H / 2];
            }
        }
        foreach (var tile in apdat_.mapchip_.SelectMany(row => row))
        {
            for (var i = 0; i < tile.around_.Length; i++)
                tile.around_[i] = apdat_.map_.Get_mapchip(tile.address_[0] + GameUtil.DIRECT[i][0], tile.address_[1] + GameUtil.DIRECT[i][1]);
        }
    }

    void ReadAppearPoints(string line)
    {
        var points = new List<int[]>();
        foreach (var area in StringUtil.Split(line, "&").Select(ReadArea))
        {
            for (var y = area.Bottom; y <= area.Top; y++)
            {
                for (var x = area.Left; x <= area.Right; x++)
                    points.Add([x, y]);
            }
        }
        if (points.Count == 0 || !points.TrueForAll(InMap))
            throw new InvalidDataException("Guests have no tile of the map to appear on.");
        appearPoint_ = [.. points];
    }

    static (int Left, int Bottom, int Right, int Top) ReadArea(string text)
    {
        var corners = StringUtil.SplitIntegers(text, ",");
        var (y1, y2) = (MAPCHIP_HNUM - 1 - corners[1], MAPCHIP_HNUM - 1 - corners[3]);
        return (Math.Min(corners[0], corners[2]), Math.Min(y1, y2), Math.Max(corners[0], corners[2]), Math.Max(y1, y2));
    }

    /// <param name="countLine">Fewer areas than it says leave zeros.</param>
    static int[][][] ReadAreas(string[] lines, int countLine, Func<(int Left, int Bottom, int Right, int Top), int[][]> convert)
    {
        int[][][] areas = null;
        ReadLine(lines, countLine, line => areas = new int[JInteger.ParseInt(line)][][]);
        Array.Fill(areas, [[0, 0], [0, 0]]);
        ReadLine(lines, countLine + 1, line =>
        {
            foreach (var (i, text) in StringUtil.Split(line, "&").Index())
                areas[i] = convert(ReadArea(text));
        });
        return areas;
    }
}
