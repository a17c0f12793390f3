namespace vanto.nexa.surface;

/// <summary>What the fingers, or the mouse, did since the last event. Positions in screen pixels, y grows downward.</summary>
public class MotionEvent
{
    public const int ACTION_DOWN = 0;
    public const int ACTION_UP = 1;
    public const int ACTION_MOVE = 2;
    public const int ACTION_CANCEL = 3;
    public const int ACTION_OUTSIDE = 4;

    // A further finger: 256 << id is added for each one that went down or up.
    public const int ACTION_POINTER_DOWN = 5;
    public const int ACTION_POINTER_UP = 6;
    public const int ACTION_POINTER_1_DOWN = 5;
    public const int ACTION_POINTER_2_DOWN = 261;
    public const int ACTION_POINTER_3_DOWN = 517;
    public const int ACTION_POINTER_4_DOWN = 773;
    public const int ACTION_POINTER_5_DOWN = 1029;
    public const int ACTION_POINTER_1_UP = 6;
    public const int ACTION_POINTER_2_UP = 262;
    public const int ACTION_POINTER_3_UP = 518;
    public const int ACTION_POINTER_4_UP = 774;
    public const int ACTION_POINTER_5_UP = 1030;

    public int action;
    public int[] pointerIds;

    /// <summary>x and y of each pointer.</summary>
    public float[] pointerPos;

    /// <summary>Delta x, delta y and delta time of each pointer, or null.</summary>
    public float[] pointerDelta;
    public bool isMousePointer;
    public bool isRightClick;

    public MotionEvent(int action, int[] pointerIds, float[] pointerPos, float[] pointerDelta, bool isMousePointer)
    {
        this.action = action;
        this.pointerIds = pointerIds;
        this.pointerPos = pointerPos;
        this.pointerDelta = pointerDelta;
        this.isMousePointer = isMousePointer;
    }

    public int GetAction() => action;
    public bool IsMousePointer() => isMousePointer;
    public int GetPointerCount() => pointerIds.Length;
    public int GetPointerId(int index) => pointerIds[index];

    public float GetX() => GetX(0);
    public float GetY() => GetY(0);
    public float GetDeltaX() => GetDeltaX(0);
    public float GetDeltaY() => GetDeltaY(0);
    public float GetDeltaTime() => GetDeltaTime(0);

    public float GetX(int index) => pointerPos[index * 2];
    public float GetY(int index) => pointerPos[index * 2 + 1];
    public float GetDeltaX(int index) => pointerDelta == null ? 0 : pointerDelta[index * 3];
    public float GetDeltaY(int index) => pointerDelta == null ? 0 : pointerDelta[index * 3 + 1];
    public float GetDeltaTime(int index) => pointerDelta == null ? 0 : pointerDelta[index * 3 + 2];
}
