namespace data;

/// <summary>A line of a table file, read cell by cell from the left.</summary>
public class TableLine
{
    readonly string[] cells_;
    int next_;

    /// <param name="columns">More may follow, as when the line ends in a tab.</param>
    public TableLine(string line, int columns)
    {
        cells_ = StringUtil.Split(line, "\t");
        if (cells_.Length < columns)
            throw new InvalidDataException($"{cells_.Length} cells in place of {columns}.");
    }

    public string Text() => cells_[next_++];
    public int Int() => Read(JInteger.ParseInt);
    public float Float() => Read(JFloat.ParseFloat);

    // Items stand between "&", the numbers of an item between ",". An empty cell is an empty list.
    public int[] Ints() => Read(cell => StringUtil.SplitIntegers(cell, "&"));
    public float[] Floats() => Read(cell => Array.ConvertAll(StringUtil.Split(cell, "&"), JFloat.ParseFloat));
    public string[] Texts() => StringUtil.Split(Text(), "&");
    public int[][] IntLists() => Read(cell => Array.ConvertAll(StringUtil.Split(cell, "&"), item => StringUtil.SplitIntegers(item, ",")));

    /// <summary>Lists that all have this many numbers; missing ones are 0.</summary>
    public int[][] IntRows(int width) => Read(cell => Array.ConvertAll(StringUtil.Split(cell, "&"), item =>
    {
        var row = new int[width];
        StringUtil.SplitIntegers(item, ",").CopyTo(row, 0);
        return row;
    }));

    public int[][] Script() => Read(EventData.ReadScript);

    /// <summary>So many scripts with "#" between them.</summary>
    public int[][][] Scripts(int count) => Read(cell =>
    {
        var scripts = Array.ConvertAll(StringUtil.Split(cell, "#"), EventData.ReadScript);
        return scripts.Length == count ? scripts : throw new InvalidDataException($"{scripts.Length} scripts in place of {count}.");
    });

    T Read<T>(Func<string, T> parse)
    {
        var cell = Text();
        try
        {
            return parse(cell);
        }
        catch (Exception e) when (e is FormatException or OverflowException or ArgumentException or InvalidDataException)
        {
            throw new InvalidDataException($"cell {next_} \"{cell}\": {e.Message}", e);
        }
    }
}
