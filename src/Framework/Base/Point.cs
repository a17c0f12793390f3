namespace vanto.nexa.type;

/// <summary>A place on the screen, or none.</summary>
public partial struct Point
{
    public static readonly Point Null = new(0, 0, 0, true);

    public int X, Y, H;
    bool empty_;

    public Point(int x, int y, int h) : this(x, y, h, false) { }
    public Point(int x, int y, int h, bool empty) => (X, Y, H, empty_) = (x, y, h, empty);

    public bool IsEmpty => empty_;
}
