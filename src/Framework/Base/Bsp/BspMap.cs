namespace vanto.nexa.bsp;

/// <summary>Finds the objects near an area. It cuts the plane into equal cells, which know what touches them.</summary>
/// <remarks>Only one query may run at a time.</remarks>
public class BspMap<T> where T : IBspObject
{
    // Cell (x, y) is nodes_[y + offsetY_][x + offsetX_]. The grid grows to all sides and never shrinks.
    int offsetX_, offsetY_;
    readonly int bspWidth_, bspHeight_;
    BspNode[][] nodes_ = [[new BspNode()]];

    readonly List<T> list_ = [];

    // Kept, so that queries make no garbage.
    readonly FastVector<BspContents> bspList_ = new(10, 10);
    T[] bspResult_ = new T[10];
    T[][] GetRange_result;

    /// <summary>Takes the size of a cell.</summary>
    public BspMap(int width, int height) => (bspWidth_, bspHeight_) = (width, height);

    public int Count => list_.Count;
    public T this[int index] => list_[index];

    /// <summary>An object without a place is not added.</summary>
    public void Add(T contents)
    {
        if (!contents.GetBspRect(out var rect))
            return;
        var record = new BspContents(contents) { range_ = GetBspPoints(rect) };
        contents.SetBspKey(new BspKey(record));
        Expand(record.range_);
        foreach (var (x, y) in record.range_.Cells())
            Node(x, y).list_.Add(record);
        list_.Add(contents);
    }

    public void Remove(T contents)
    {
        if (contents.GetBspKey() is not { contents_: var record })
            return;
        foreach (var (x, y) in record.range_.Cells())
            Node(x, y).list_.Remove(record);
        list_.Remove(contents);
        contents.SetBspKey(null); // else the next Update would bring back half of it
    }

    /// <summary>To be called when an object has moved. Adds one that is not in the map.</summary>
    public void Update(T contents)
    {
        if (contents.GetBspKey() is not { contents_: var record })
        {
            Add(contents);
            return;
        }
        if (!contents.GetBspRect(out var rect))
            return;
        var (from, to) = (record.range_, GetBspPoints(rect));
        if (to.Equals(from))
            return;
        Expand(to);
        foreach (var (x, y) in from.Cells())
            if (!to.Contains(x, y))
                Node(x, y).list_.Remove(record);
        foreach (var (x, y) in to.Cells())
            if (!from.Contains(x, y))
                Node(x, y).list_.Add(record);
        record.range_ = to;
    }

    /// <summary>The objects in all cells that the area touches, each once. Some may lie beside the area itself.</summary>
    /// <param name="list">Holds them in front, and behind them what earlier queries left. The next query reuses it.</param>
    /// <returns>How many there are.</returns>
    public int GetRange(float x, float y, float width, float height, out T[] list)
    {
        bspList_.RemoveAllElementsKeep();
        foreach (var (column, row) in GetBspPoints(new RectF(x, y, width, height)).Cells())
        {
            if (!Exists(column, row))
                continue;
            foreach (var record in Node(column, row).list_)
                if (!record.check_)
                {
                    record.check_ = true;
                    bspList_.Add(record);
                }
        }
        var count = bspList_.Size();
        if (bspResult_.Length < count)
            bspResult_ = new T[count];
        for (var i = 0; i < count; i++)
        {
            var record = bspList_.ElementAt(i);
            record.check_ = false;
            bspResult_[i] = (T)record.contents_;
        }
        list = bspResult_;
        return count;
    }

    /// <summary>The same in an array of just that length. Short ones are reused: copy what you keep.</summary>
    public T[] GetRange(float x, float y, float width, float height)
    {
        var count = GetRange(x, y, width, height, out var list);
        GetRange_result ??= Enumerable.Range(0, 10).Select(length => new T[length]).ToArray();
        var result = count < GetRange_result.Length ? GetRange_result[count] : new T[count];
        Array.Copy(list, result, count);
        return result;
    }

    BspNode Node(int x, int y) => nodes_[y + offsetY_][x + offsetX_];

    bool Exists(int x, int y) =>
        y + offsetY_ >= 0 && y + offsetY_ < nodes_.Length && x + offsetX_ >= 0 && x + offsetX_ < nodes_[0].Length;

    BspRange GetBspPoints(RectF rect)
    {
        return new BspRange(
            Cell(rect.X, bspWidth_),
            Cell(rect.Y, bspHeight_),
            Cell(rect.X + rect.Width - 1, bspWidth_),
            Cell(rect.Y + rect.Height - 1, bspHeight_));

        static int Cell(float position, int size) => (int)position / size - ((int)position < 0 ? 1 : 0);
    }

    /// <summary>Grows the grid until it has all cells of the range.</summary>
    void Expand(BspRange range)
    {
        var (offsetX, offsetY) = (Math.Max(offsetX_, -range.X1), Math.Max(offsetY_, -range.Y1));
        var columns = offsetX + Math.Max(nodes_[0].Length - offsetX_, range.X2 + 1);
        var rows = offsetY + Math.Max(nodes_.Length - offsetY_, range.Y2 + 1);
        if (columns == nodes_[0].Length && rows == nodes_.Length)
            return;
        var nodes = new BspNode[rows][];
        for (var i = 0; i < rows; i++)
        {
            nodes[i] = new BspNode[columns];
            for (var j = 0; j < columns; j++)
                nodes[i][j] = Exists(j - offsetX, i - offsetY) ? Node(j - offsetX, i - offsetY) : new BspNode();
        }
        (nodes_, offsetX_, offsetY_) = (nodes, offsetX, offsetY);
    }
}
