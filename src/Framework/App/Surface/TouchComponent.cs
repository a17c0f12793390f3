using vanto.nexa.component;

namespace vanto.nexa.surface;

/// <summary>A rectangle that a form declared while it drew, in local units of its surface.</summary>
public class TouchComponent
{
    const int NoPaintPoint = int.MaxValue;

    public SurfaceBase surface_;
    public int id;
    public int x, y, width, height;

    /// <summary>By custom a value type in the high 16 bits and the number of an item in the low ones.</summary>
    public int value;
    public TouchOption option;

    /// <summary>Where the touch light is drawn; <see cref="int.MaxValue"/> = nowhere in particular.</summary>
    public int paintX, paintY;
    public int paintFrame;

    /// <summary>The pool entry is in use.</summary>
    public bool isLock;

    /// <summary>Somebody keeps this area across repaints while it is 1 or more.</summary>
    public int hasCount;

    /// <summary>The component that was drawing when the area was registered.</summary>
    public UIComponent component;

    public TouchComponent() => Clear();

    /// <summary>A copy that belongs to no pool.</summary>
    public TouchComponent(TouchComponent source)
    {
        Set(source.surface_, source.id, source.x, source.y, source.width, source.height, source.value,
            source.option == null ? null : new TouchOption(source.option));
        (paintX, paintY, paintFrame) = (source.paintX, source.paintY, source.paintFrame);
        component = source.component;
        isLock = true;
    }

    internal void Clear()
    {
        Set(null, -1, 0, 0, 0, 0, 0, null);
        paintX = paintY = NoPaintPoint;
        paintFrame = 0;
        isLock = false;
        hasCount = 0;
        component = null;
    }

    internal void Set(SurfaceBase surface, int id, int x, int y, int width, int height, int value, TouchOption option)
    {
        surface_ = surface;
        this.id = id;
        (this.x, this.y, this.width, this.height) = (x, y, width, height);
        this.value = value;
        this.option = option;
    }

    public void SetPaint(int x, int y) => (paintX, paintY) = (x, y);
    public void SetPaint(int x, int y, int frame) => (paintX, paintY, paintFrame) = (x, y, frame);

    public long GetKey() => GetKey(id, value);
    public static long GetKey(int id, int value) => (long)id << 32 | (uint)value;
    public static int GetId(long key) => (int)(key >> 32);
    public static int GetValue(long key) => (int)key;

    public bool Check(int bit) => option != null && option.Check(bit);

    /// <summary>3 is asked first. What <see cref="TouchOption.denyFlag"/> takes away still counts here.</summary>
    public int GetPriority()
    {
        var flag = option?.flag ?? 0;
        if ((flag & TouchOption.FLAG_TOP_PRIORITY) != 0)
            return 3;
        if ((flag & TouchOption.FLAG_MAX_PRIORITY) != 0)
            return 2;
        if ((flag & TouchOption.FLAG_MIN_PRIORITY) != 0)
            return 0;
        return hasCount >= 1 ? -10 : 1;
    }

    internal bool Contains(int px, int py) => px >= x && px < x + width && py >= y && py < y + height
        && (!Check(TouchOption.FLAG_ROUND) || IsInEllipse(px, py));

    bool IsInEllipse(int px, int py)
    {
        // From the middle, in half widths and half heights.
        var (dx, dy) = ((2 * (px - x) + 1f) / width - 1, (2 * (py - y) + 1f) / height - 1);
        return dx * dx + dy * dy <= 1;
    }
}
