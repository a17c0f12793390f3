namespace vanto.nexa.surface;

// Fingers and mouse arrive as motion events. A surface keeps the first and the latest of a frame, and how far two
// fingers moved apart.
partial class SurfaceBase
{
    /// <summary>A copy of a motion event; action -1 = empty.</summary>
    public class MotionEventRecord
    {
        static readonly MultiTouch multiTouch_ = new();

        public int action = -1;

        /// <summary>First pointer in screen pixels, a finger with the touch offset added.</summary>
        public float x, y;
        public float deltaX, deltaY, deltaTime;
        public int pointerCount;
        public int[] pointerIds = [];

        /// <summary>Without the touch offset.</summary>
        public float[] pointerPos = [];
        public float[] pointerDelta = [];
        public bool isMousePointer;
        public bool isRightClick;

        public bool IsEmpty() => action == -1;
        public void Clear() => action = -1;

        public void Copy(SurfaceBase surface, MotionEvent evt)
        {
            action = evt.GetAction();
            x = evt.GetX();
            y = evt.GetY() + (evt.isMousePointer ? 0 : surface.GetTouchOffset());
            (deltaX, deltaY, deltaTime) = (evt.GetDeltaX(), evt.GetDeltaY(), evt.GetDeltaTime());
            isMousePointer = evt.isMousePointer;
            isRightClick = evt.isRightClick;

            SetPointerCount(evt.GetPointerCount());
            multiTouch_.Set(evt);
            for (var i = 0; i < pointerCount; i++)
            {
                pointerIds[i] = multiTouch_.GetPointerId(i);
                pointerPos[i * 2] = multiTouch_.GetX(i);
                pointerPos[i * 2 + 1] = multiTouch_.GetY(i);
                pointerDelta[i * 3] = multiTouch_.GetDeltaX(i);
                pointerDelta[i * 3 + 1] = multiTouch_.GetDeltaY(i);
                pointerDelta[i * 3 + 2] = multiTouch_.GetDeltaTime(i);
            }
        }

        public void Copy(SurfaceBase surface, MotionEventRecord evt)
        {
            (action, x, y) = (evt.action, evt.x, evt.y);
            (deltaX, deltaY, deltaTime) = (evt.deltaX, evt.deltaY, evt.deltaTime);
            (isMousePointer, isRightClick) = (evt.isMousePointer, evt.isRightClick);
            SetPointerCount(evt.pointerCount);
            Array.Copy(evt.pointerIds, pointerIds, pointerCount);
            Array.Copy(evt.pointerPos, pointerPos, pointerCount * 2);
            Array.Copy(evt.pointerDelta, pointerDelta, pointerCount * 3);
        }

        void SetPointerCount(int count)
        {
            pointerCount = count;
            if (pointerIds.Length == count)
                return;
            pointerIds = new int[count];
            pointerPos = new float[count * 2];
            pointerDelta = new float[count * 3];
        }

        public int GetAction() => action;
        public float GetX() => x;
        public float GetY() => y;
        public float GetDeltaX() => deltaX;
        public float GetDeltaY() => deltaY;
        public float GetDeltaTime() => deltaTime;
        public bool IsMousePointer() => isMousePointer;
        public bool IsRightClick() => isRightClick;
        public int GetPointerCount() => pointerCount;
        public int GetPointerId(int index) => pointerIds[index];
        public float GetX(int index) => pointerPos[index * 2];
        public float GetY(int index) => pointerPos[index * 2 + 1];
        public float GetDeltaX(int index) => pointerDelta[index * 3];
        public float GetDeltaY(int index) => pointerDelta[index * 3 + 1];
        public float GetDeltaTime(int index) => pointerDelta[index * 3 + 2];
    }

    /// <summary>Reads the pointers of an event; one that is missing lies at (0, 0).</summary>
    public class MultiTouch
    {
        MotionEvent event_;

        public void Set(MotionEvent evt) => event_ = evt;
        public int GetPointerCount() => event_.GetPointerCount();
        public int GetPointerId(int index) => event_.GetPointerId(index);
        public float GetX(int index) => index * 2 + 1 < event_.pointerPos.Length ? event_.GetX(index) : 0;
        public float GetY(int index) => index * 2 + 1 < event_.pointerPos.Length ? event_.GetY(index) : 0;
        public float GetDeltaX(int index) => event_.GetDeltaX(index);
        public float GetDeltaY(int index) => event_.GetDeltaY(index);
        public float GetDeltaTime(int index) => event_.GetDeltaTime(index);
    }

    /// <summary>First and latest record of this frame, latest record of the frame before.</summary>
    public MotionEventRecord start_ = new(), last_ = new(), last2_ = new();

    /// <summary>What arrived while the surface handed out its events; it belongs to the next frame.</summary>
    MotionEventRecord[] delay_ = [];
    int delayNum_;

    /// <summary>The surface is between <see cref="DoBegin"/> and <see cref="DoEnd"/>.</summary>
    bool lock_;

    /// <summary>Events may come from any thread: guards the records and the pinch.</summary>
    readonly Lock intakeLock_ = new();
    readonly MotionEventRecord onReceiveTouchEvent_tmp = new();

    public bool multiTouchEnable_ = true;

    /// <summary>The two fingers of a pinch as x, y and id in whole screen pixels; id -1 = absent.</summary>
    readonly int[][] pinchPointer_ = [[0, 0, -1], [0, 0, -1]];
    readonly int[][] pinchStartPoint_ = [[0, 0], [0, 0]];

    /// <summary>Screen pixels that the fingers moved apart since the last pinch event.</summary>
    int pinchDistance_;
    bool pinchStart_;

    /// <summary>Moves every finger up a little, in pixels of a 320 dpi screen.</summary>
    int touchOffset_ = -18;

    public MotionEventRecord Last => last_;
    public bool IsMultiTouchEnable() => multiTouchEnable_;

    /// <summary>Screen pixels that are added to the height at which a finger is reported.</summary>
    public int GetTouchOffset()
    {
        var offset = 0;
        if (IApplication.GetCurrentApp() is { TouchOffset: true } app)
            offset = (int)(DisplayMetrics.Density * 160 * touchOffset_ / 320 * app.resolutionScaleRatio_ / 100);
        var canvas = Canvas.GetInstance();
        if (!canvas.IsFullscreen() && canvas.GetStatusBarPosition() == 0)
            offset -= canvas.GetStatusBarHeight();
        return offset;
    }

    public virtual void OnReceiveTouchEvent(MotionEvent evt)
    {
        lock (intakeLock_)
        {
            onReceiveTouchEvent_tmp.Copy(this, evt);
            OnReceiveTouchEvent(onReceiveTouchEvent_tmp);
        }
    }

    public void OnReceiveTouchEvent(MotionEventRecord evt)
    {
        lock (intakeLock_)
        {
            if (lock_)
            {
                Delay(evt);
                return;
            }
            if (start_.IsEmpty())
                start_.Copy(this, evt);
            last_.Copy(this, evt);
            if (multiTouchEnable_)
                TrackPinch(evt);
        }
    }

    public void OnReceiveTrackballEvent(MotionEvent evt)
    {
    }

    void Delay(MotionEventRecord evt)
    {
        if (delayNum_ == delay_.Length)
        {
            Array.Resize(ref delay_, delayNum_ + 1);
            delay_[delayNum_] = new MotionEventRecord();
        }
        delay_[delayNum_++].Copy(this, evt);
    }

    // Only fingers 0 and 1 pinch, and only in events that report both.
    void TrackPinch(MotionEventRecord evt)
    {
        var action = evt.GetAction();
        var before = GetPinchWidth();
        pinchPointer_[0][2] = pinchPointer_[1][2] = -1;
        if (action is MotionEvent.ACTION_CANCEL or MotionEvent.ACTION_OUTSIDE)
        {
            pinchDistance_ = 0;
            return;
        }

        var offset = evt.IsMousePointer() ? 0 : GetTouchOffset();
        for (var i = 0; i < Math.Min(evt.GetPointerCount(), 2); i++)
        {
            var id = evt.GetPointerId(i);
            if (id > 1 || id == 0 && (action & 6) == 6 || id == 1 && (action & 262) == 262)
                continue;
            pinchPointer_[i][0] = (int)evt.GetX(i);
            pinchPointer_[i][1] = (int)evt.GetY(i) + offset;
            pinchPointer_[i][2] = id;
        }

        var after = GetPinchWidth();
        if (after != -1 && before == -1)
        {
            for (var i = 0; i < 2; i++)
                (pinchStartPoint_[i][0], pinchStartPoint_[i][1]) = (pinchPointer_[i][0], pinchPointer_[i][1]);
            pinchStart_ = true;
        }
        pinchDistance_ = before != -1 && after != -1 ? pinchDistance_ + after - before : 0;
    }

    /// <summary>Distance between the two fingers in whole pixels, -1 unless both are there.</summary>
    int GetPinchWidth()
    {
        var (a, b) = (pinchPointer_[0], pinchPointer_[1]);
        if (a[2] == -1 || b[2] == -1)
            return -1;
        double dx = a[0] - b[0], dy = a[1] - b[1];
        return (int)Math.Sqrt(dx * dx + dy * dy);
    }
}
