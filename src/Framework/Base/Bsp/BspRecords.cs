namespace vanto.nexa.bsp;

/// <summary>Leads from an object back to its record in the map.</summary>
public class BspKey(BspContents contents)
{
    public BspContents contents_ = contents;
}

/// <summary>An object in a map, and the cells that hold it.</summary>
public class BspContents(IBspObject contents)
{
    public IBspObject contents_ = contents;
    public BspRange range_;

    /// <summary>Set while a query has already found it.</summary>
    public bool check_;
}

/// <summary>One cell.</summary>
public class BspNode
{
    public readonly List<BspContents> list_ = [];
}

/// <summary>The cells that a rectangle touches, first and last included.</summary>
public struct BspRange
{
    public int X1, Y1, X2, Y2;

    internal BspRange(int x1, int y1, int x2, int y2) => (X1, Y1, X2, Y2) = (x1, y1, x2, y2);

    internal readonly bool Equals(BspRange obj) => (X1, Y1, X2, Y2) == (obj.X1, obj.Y1, obj.X2, obj.Y2);
    internal readonly bool Contains(int x, int y) => x >= X1 && x <= X2 && y >= Y1 && y <= Y2;

    /// <summary>Row by row.</summary>
    internal readonly CellWalk Cells() => new(this);

    internal struct CellWalk(BspRange range)
    {
        int x_ = range.X1 - 1, y_ = range.Y1;

        public readonly (int X, int Y) Current => (x_, y_);
        public readonly CellWalk GetEnumerator() => this;

        public bool MoveNext()
        {
            if (range.X1 > range.X2)
                return false;
            if (++x_ > range.X2)
                (x_, y_) = (range.X1, y_ + 1);
            return y_ <= range.Y2;
        }
    }
}
