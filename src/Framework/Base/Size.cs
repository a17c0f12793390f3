namespace vanto.nexa.type;

public partial struct Size
{
    public static readonly Size Null = new(0, 0, true);

    public int Width, Height;
    bool empty_;

    public Size(int width, int height) : this(width, height, false) { }
    public Size(int width, int height, bool empty) => (Width, Height, empty_) = (width, height, empty);

    public bool IsEmpty => empty_;
}
