namespace vanto.nexa.surface;

/// <summary>
/// How one touch area behaves. Options come from a pool and are free again at the next repaint, unless a finger still
/// holds their area: ask for a new one each time an area is registered, and keep none.
/// </summary>
public class TouchOption
{
    /// <summary>Areas below this one get the touch as well.</summary>
    public const int FLAG_THROUGH = 1;
    public const int FLAG_MIN_PRIORITY = 2;
    public const int FLAG_MAX_PRIORITY = 4;
    public const int FLAG_TOP_PRIORITY = 8;

    // These are for the surface that registers the area. The touch machine does not read them.
    public const int FLAG_MARKER = 16;
    public const int FLAG_CANCEL_SCREEN_LIMIT = 32;
    public const int FLAG_CANCEL_COMPONENT = 64;
    public const int FLAG_TOUCH_RECT = 128;
    public const int FLAG_TOUCH_F_RECT = 256;
    public const int FLAG_SCROLL_BAR_ADD_MARGIN = 512;
    public const int FLAG_TOUCH_LIGHT = 2048;

    /// <summary>A finger that slides in must have gone down on an area with the same id.</summary>
    public const int FLAG_SAME_ID = 1024;
    public const int FLAG_RIGHT_CLICK = 4096;
    public const int FLAG_CANCEL_TOUCH = 8192;

    /// <summary>The area is the ellipse in its rectangle.</summary>
    public const int FLAG_ROUND = 16384;

    static readonly List<TouchOption> buffer = [];
    static int firstFree;

    public int flag;

    /// <summary>Bits that <see cref="Check"/> leaves out of <see cref="flag"/>.</summary>
    public int denyFlag;

    /// <summary>Step of a grid drag in local units; 0 = none on this axis.</summary>
    public float dragGridW, dragGridH;

    /// <summary>Bounds of a grid drag in local units, NaN = not set.</summary>
    public float dragTop, dragBottom, dragLeft, dragRight;

    /// <summary>
    /// [x, y, width, height, columns, rows], and behind it perhaps [s, n]: the n cells from s on then count as one, as
    /// the thumb of a scroll bar does.
    /// </summary>
    public int[] dragCell;

    /// <summary>Lists and scroll bars pass [number of items, visible items, ...].</summary>
    public int[] args;

    /// <summary>Left, right, top, bottom.</summary>
    public int[] margin;
    public int collisionBits;
    public int[] extendValues;

    /// <summary>Logical keys that a tap on the area stands for.</summary>
    public int[] keys;

    /// <summary>Game-pad button that taps the area: [button, x, y, anchor, scale].</summary>
    public int[] button;

    /// <summary>The pool entry is in use.</summary>
    public bool Lock;

    /// <summary>Somebody keeps this option across repaints while it is 1 or more.</summary>
    public int hasCount;

    /// <summary>Takes every event of the area; neither form nor surface then sees one.</summary>
    public Action<TouchEvent> onTouchEvent;

    // Small arrays that live as long as the pool entry, so that a repaint allocates nothing.
    readonly int[] keysBuf_ = new int[1];
    readonly int[] extendValueBuf_ = new int[1];
    readonly int[] marginBuf_ = new int[4];
    readonly int[] dragCellBuf_ = new int[6];
    readonly int[] buttonBuf_ = new int[5];
    readonly int[] scrollArgsBuf_ = new int[2];

    public TouchOption() => Clear();

    /// <summary>A copy that belongs to no pool and shares no array with its source.</summary>
    public TouchOption(TouchOption source)
    {
        flag = source.flag;
        denyFlag = source.denyFlag;
        dragGridW = source.dragGridW;
        dragGridH = source.dragGridH;
        dragTop = source.dragTop;
        dragBottom = source.dragBottom;
        dragLeft = source.dragLeft;
        dragRight = source.dragRight;
        collisionBits = source.collisionBits;
        onTouchEvent = source.onTouchEvent;
        dragCell = Copy(source.dragCell);
        args = Copy(source.args);
        margin = Copy(source.margin);
        extendValues = Copy(source.extendValues);
        keys = Copy(source.keys);
        button = Copy(source.button);
        Lock = true;
    }

    static int[] Copy(int[] values) => (int[])values?.Clone();

    void Clear()
    {
        flag = denyFlag = collisionBits = hasCount = 0;
        dragGridW = dragGridH = 0;
        dragTop = dragBottom = dragLeft = dragRight = float.NaN;
        dragCell = args = margin = extendValues = keys = button = null;
        onTouchEvent = null;
    }

    public static TouchOption Create()
    {
        while (firstFree < buffer.Count && buffer[firstFree].Lock)
            firstFree++;
        if (firstFree == buffer.Count)
            buffer.Add(new TouchOption());
        var option = buffer[firstFree++];
        option.Clear();
        option.Lock = true;
        return option;
    }

    /// <summary>Frees every option that nobody holds. Called when a repaint starts to register its areas.</summary>
    internal static void FreeUnused()
    {
        foreach (var option in buffer)
        {
            if (option.hasCount < 1)
                option.Lock = false;
        }
        firstFree = 0;
    }

    public static TouchOption Create(int[] args) => Create().Arg(args);
    public static TouchOption Create(int[] args, int flag) => Create().Arg(args).Flag(flag);
    public static TouchOption Create(int flag) => Create().Flag(flag);

    public static TouchOption Drag(int gridX, int gridY) => Drag((float)gridX, gridY, 0);
    public static TouchOption Drag(float gridX, float gridY) => Drag(gridX, gridY, 0);
    public static TouchOption Drag(int gridX, int gridY, int flag) => Drag((float)gridX, gridY, flag);

    public static TouchOption Drag(float gridX, float gridY, int flag)
    {
        var option = Create(flag);
        option.dragGridW = gridX;
        option.dragGridH = gridY;
        return option;
    }

    public static TouchOption Drag(int x, int y, int w, int h, int xcells, int ycells) => Drag(x, y, w, h, xcells, ycells, 0);

    public static TouchOption Drag(int x, int y, int w, int h, int xcells, int ycells, int flag)
    {
        var option = Create(flag);
        option.dragCell = option.dragCellBuf_;
        (option.dragCell[0], option.dragCell[1], option.dragCell[2]) = (x, y, w);
        (option.dragCell[3], option.dragCell[4], option.dragCell[5]) = (h, xcells, ycells);
        return option;
    }

    /// <summary>The array is shared, not copied.</summary>
    public TouchOption Arg(int[] args)
    {
        this.args = args;
        return this;
    }

    public TouchOption Flag(int flag)
    {
        this.flag = flag;
        return this;
    }

    public TouchOption DenyFlag(int flag)
    {
        denyFlag = flag;
        return this;
    }

    public TouchOption Margin(int left, int right, int top, int bottom)
    {
        margin = marginBuf_;
        (margin[0], margin[1], margin[2], margin[3]) = (left, right, top, bottom);
        return this;
    }

    public TouchOption Collision(int bits)
    {
        collisionBits |= bits;
        return this;
    }

    public TouchOption ExtendValues(int[] values)
    {
        extendValues = values;
        return this;
    }

    public TouchOption ExtendValues(int value)
    {
        extendValues = extendValueBuf_;
        extendValues[0] = value;
        return this;
    }

    public TouchOption Keys(int[] keys)
    {
        this.keys = keys;
        return this;
    }

    public TouchOption Keys(int key)
    {
        keys = keysBuf_;
        keys[0] = key;
        return this;
    }

    public TouchOption OnTouchEvent(Action<TouchEvent> callback)
    {
        onTouchEvent = callback;
        return this;
    }

    public TouchOption Button(Joystick.Buttons btn, int x, int y, int anchor, int scale)
    {
        button = btn == Joystick.Buttons.None ? null : buttonBuf_;
        if (button != null)
            (button[0], button[1], button[2], button[3], button[4]) = ((int)btn, x, y, anchor, scale);
        return this;
    }

    public void Dispose()
    {
        onTouchEvent = null;
        args = margin = dragCell = button = null;
        dragTop = dragBottom = dragLeft = dragRight = float.NaN;
    }

    /// <summary>Gives a scroll background its arguments: lines for each item, and 1 where the list runs sideways.</summary>
    internal void SetScrollBackground(int linesPerItem, bool horizontal)
    {
        args = scrollArgsBuf_;
        (args[0], args[1]) = (linesPerItem, horizontal ? 1 : 0);
    }

    public bool Check(int bit) => (bit & flag & ~denyFlag) != 0;
}
