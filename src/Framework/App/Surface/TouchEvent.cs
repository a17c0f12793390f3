namespace vanto.nexa.surface;

/// <summary>What a touch did to one area in one frame. The object is used again in the next frame: keep none.</summary>
public class TouchEvent
{
    public const int TYPE_DOWN = 0;
    public const int TYPE_UP = 1;
    public const int TYPE_ENTER = 2;
    public const int TYPE_LEAVE = 3;

    /// <summary>Moves on an area on which the touch did not begin.</summary>
    public const int TYPE_MOVE = 4;

    /// <summary>Released close to where it went down, or the area's game-pad button was pressed.</summary>
    public const int TYPE_CLICK = 5;

    /// <summary>Follows <see cref="TYPE_LEAVE"/> on the area where the touch began.</summary>
    public const int TYPE_LOST = 6;

    /// <summary><see cref="dx"/>, <see cref="dy"/>: way from where the touch began, in local units.</summary>
    public const int TYPE_DRAG = 7;

    /// <summary><see cref="dx"/>, <see cref="dy"/>: whole grid steps since the last such event.</summary>
    public const int TYPE_GRID_DRAG = 8;

    /// <summary><see cref="dx"/>, <see cref="dy"/>: column and row under the touch.</summary>
    public const int TYPE_CELL_DRAG = 9;

    /// <summary>The area vanished under the touch.</summary>
    public const int TYPE_CANCEL = 10;
    public const int TYPE_PINCH_START = 11;
    public const int TYPE_PINCH = 12;

    /// <summary>Once in every frame in which the touch holds the area.</summary>
    public const int TYPE_ON = 13;

    /// <summary>Down, enter, move and the three drags: the touch is on the area now.</summary>
    const int PositiveTypes = 1 << TYPE_DOWN | 1 << TYPE_ENTER | 1 << TYPE_MOVE | 1 << TYPE_DRAG | 1 << TYPE_GRID_DRAG | 1 << TYPE_CELL_DRAG;

    static readonly string[] TypeNames =
    [
        "TYPE_DOWN", "TYPE_UP", "TYPE_ENTER", "TYPE_LEAVE", "TYPE_MOVE", "TYPE_CLICK", "TYPE_LOST", "TYPE_DRAG",
        "TYPE_GRID_DRAG", "TYPE_CELL_DRAG", "TYPE_CANCEL",
    ];

    public int type;

    /// <summary>Last position of the touch, in local units.</summary>
    public int x, y;
    public int dx, dy;

    /// <summary>Screen pixels a second.</summary>
    public float speedX, speedY;

    /// <summary>How much further the fingers are apart, in local units.</summary>
    public int pinch;

    /// <summary>The two fingers in screen pixels; only pinch events have them.</summary>
    public int[][] pinchPointBegin_, pinchPointNow_;
    public TouchComponent component;

    public TouchEvent()
    {
    }

    public TouchEvent(int type, TouchComponent component) => (this.type, this.component) = (type, component);

    internal void Reset(int type, TouchComponent component)
    {
        (this.type, this.component) = (type, component);
        x = y = dx = dy = pinch = 0;
        speedX = speedY = 0;
        if (pinchPointBegin_ == null)
            return;
        for (var i = 0; i < 2; i++)
        {
            Array.Clear(pinchPointBegin_[i]);
            Array.Clear(pinchPointNow_[i]);
        }
    }

    public static bool IsPositive(int type) => (PositiveTypes >> type & 1) != 0;
    public bool IsPositive() => IsPositive(type);

    public override string ToString()
    {
        if (component == null)
            return $"{GetType().FullName}:component=";
        var name = type == TYPE_ON ? "TYPE_ON" : (uint)type < TypeNames.Length ? TypeNames[type] : $"NONE[{type}]";
        return $"TouchEvent:{name} ({component.id},{component.value})";
    }
}
