using R.Library;

namespace vanto.nexa.ui;

// Fingers on the glass become motion events for the surfaces.
partial class Canvas
{
    public enum InputDevices
    {
        Unknown,
        Touch,
        Keyboard,
        Mouse,
        Joystick,
    }

    /// <summary>Touches of the first frames belong to what started the game.</summary>
    const int FirstTouchFrame = 11;

    /// <summary>The fingers of one frame that did the same, as one motion event.</summary>
    sealed class TouchGroup
    {
        readonly MotionEvent evt = new(0, [], [], [], false);
        readonly int[] ids = new int[16];
        readonly float[] positions = new float[32], deltas = new float[48];

        public int Count { get; private set; }

        public void Clear() => Count = 0;

        public void Add(int id, float x, float y, float dx, float dy, float dt)
        {
            ids[Count] = id;
            (positions[Count * 2], positions[Count * 2 + 1]) = (x, y);
            (deltas[Count * 3], deltas[Count * 3 + 1], deltas[Count * 3 + 2]) = (dx, dy, dt);
            Count++;
        }

        public int GetPointerBits(int from)
        {
            var bits = 0;
            for (var i = from; i < Count; i++)
                bits |= 256 << ids[i];
            return bits;
        }

        /// <summary>The event is used again by the next call: receivers copy it.</summary>
        public MotionEvent ToEvent(int action, int from, int count)
        {
            evt.action = action;
            if (evt.pointerIds.Length != count)
                (evt.pointerIds, evt.pointerPos, evt.pointerDelta) = (new int[count], new float[count * 2], new float[count * 3]);
            Array.Copy(ids, from, evt.pointerIds, 0, count);
            Array.Copy(positions, from * 2, evt.pointerPos, 0, count * 2);
            Array.Copy(deltas, from * 3, evt.pointerDelta, 0, count * 3);
            return evt;
        }
    }

    readonly TouchGroup downs = new(), moves = new(), cancels = new(), ups = new();

    /// <summary>By finger: last x, last y, delta x, delta y. No entry: the finger came down while touches were ignored.</summary>
    readonly Dictionary<int, float[]> onTouchPointer_ = [];

    /// <summary>Touches are ignored until every finger and the left mouse button are up.</summary>
    public bool invalidTouch_;

    /// <summary>Touches are ignored until every finger is up: three of them cancelled what went on.</summary>
    public bool touchCancel_;

    /// <summary>A replayed mouse button is down.</summary>
    bool isReplayInput_;
    public InputDevices lastInputDevice_, lastInputDeviceWork_;

    /// <summary>Ripples where the player touched; the frame is their age.</summary>
    List<(int X, int Y, int Frame)> touchEffects_;

    internal static bool IsMouseButton(int button) => Machine.Input.IsButtonHeld(button);

    /// <summary>A finger, or the left mouse button.</summary>
    public static bool IsPointerDown() => Machine.Input.Touches.Length > 0 || IsMouseButton(0);

    /// <summary>Hands the fingers of this frame to the surfaces. Once a frame: each call delivers them anew.</summary>
    public void OnInputUpdate()
    {
        var touches = Machine.Input.Touches;
        if (invalidTouch_ || touchCancel_ || touches.Length == 0 || IApplication.TotalFrames < FirstTouchFrame)
            return;
        downs.Clear();
        moves.Clear();
        cancels.Clear();
        ups.Clear();
        foreach (ref readonly var touch in touches)
            SortTouch(touch);
        if (Config.DEBUG && touches.Length >= 3)
            CancelByThreeFingers(touches);
        SendTouches();
    }

    void SortTouch(in Touch touch)
    {
        var y = touch.Y + (HasVanishedStatusBar() ? DisplayMetrics.Density * -25 : 0);
        var (dx, dy) = (touch.DeltaX, touch.DeltaY);
        if (touch.Phase == TouchPhase.Began)
            onTouchPointer_[touch.Finger] = new float[4];
        if (onTouchPointer_.TryGetValue(touch.Finger, out var finger))
        {
            if (dx * dx + dy * dy < 1)
                (dx, dy) = ((touch.X - finger[0]) * touch.DeltaTime, (y - finger[1]) * touch.DeltaTime);
            (finger[0], finger[1], finger[2], finger[3]) = (touch.X, y, dx, dy);
        }
        var group = touch.Phase switch
        {
            TouchPhase.Began => downs,
            TouchPhase.Moved => moves,
            TouchPhase.Ended => ups,
            TouchPhase.Cancelled => cancels,
            _ => null,
        };
        group?.Add(touch.Finger, (int)touch.X, VantoPlugin.GetHeight() - (int)y, dx, dy, touch.DeltaTime);
        if (touch.Phase is TouchPhase.Ended or TouchPhase.Cancelled)
            onTouchPointer_.Remove(touch.Finger);
    }

    /// <summary>Older telephones report fingers too low while the status bar shows.</summary>
    internal bool HasVanishedStatusBar() =>
        Config.APPLI_TYPE == Config.APPLITYPE_ANDROID && VantoPlugin.GetNexaVarsion() >= 540 && VantoPlugin.GetSDK() <= 25
        && !IsFullscreen() && GetStatusBarPosition() == 0 && VantoPlugin.GetHeight() > VantoPlugin.GetWidth()
        && IApplication.GetCurrentApp() is { IsIllegalHiddenStatusBar: false };

    void CancelByThreeFingers(ReadOnlySpan<Touch> touches)
    {
        touchCancel_ = true;
        downs.Clear();
        moves.Clear();
        ups.Clear();
        cancels.Clear();
        foreach (ref readonly var touch in touches)
        {
            if (touch.Phase == TouchPhase.Began)
                continue;
            cancels.Add(touch.Finger, (int)touch.X, VantoPlugin.GetHeight() - (int)touch.Y, touch.DeltaX, touch.DeltaY, touch.DeltaTime);
            onTouchPointer_.Remove(touch.Finger);
        }
    }

    void SendTouches()
    {
        // The first finger down and the last one up are told apart from those in between, unless others move meanwhile.
        var first = moves.Count == 0 ? 1 : 0;
        if (downs.Count > 0 && first == 1)
        {
            var down = downs.ToEvent(MotionEvent.ACTION_DOWN, 0, 1);
            AddTouchEffect(down.GetX(), down.GetY());
            OnTouchEvent(down);
        }
        if (downs.Count > first)
            OnTouchEvent(downs.ToEvent(MotionEvent.ACTION_POINTER_DOWN + downs.GetPointerBits(first), first, downs.Count - first));
        if (moves.Count > 0)
            OnTouchEvent(moves.ToEvent(MotionEvent.ACTION_MOVE, 0, moves.Count));
        if (cancels.Count > 0)
            OnTouchEvent(cancels.ToEvent(MotionEvent.ACTION_CANCEL, 0, cancels.Count));
        if (ups.Count > first)
            OnTouchEvent(ups.ToEvent(MotionEvent.ACTION_POINTER_UP + ups.GetPointerBits(first), first, ups.Count - first));
        if (ups.Count > 0 && first == 1)
            OnTouchEvent(ups.ToEvent(MotionEvent.ACTION_UP, 0, 1));
    }

    /// <summary>Tells the surfaces about touches that the system took away in the frame in which all input is forgotten.</summary>
    void CancelTouches()
    {
        cancels.Clear();
        foreach (ref readonly var touch in Machine.Input.Touches)
        {
            if (touch.Phase != TouchPhase.Cancelled)
                continue;
            cancels.Add(touch.Finger, (int)touch.X, VantoPlugin.GetHeight() - (int)touch.Y, 0, 0, 0);
            onTouchPointer_.Remove(touch.Finger);
        }
        if (cancels.Count > 0)
            OnTouchEvent(cancels.ToEvent(MotionEvent.ACTION_CANCEL, 0, cancels.Count));
    }

    public bool OnTouchEvent(MotionEvent evt)
    {
        if (surfaceManager_ != null)
        {
            for (var i = surfaceManager_.surfaceList_.Count - 1; i >= 0; i--)
                surfaceManager_.surfaceList_[i].OnReceiveTouchEvent(evt);
        }
        return true;
    }

    public bool OnTrackballEvent(MotionEvent evt)
    {
        if (surfaceManager_ != null)
        {
            for (var i = surfaceManager_.surfaceList_.Count - 1; i >= 0; i--)
                surfaceManager_.surfaceList_[i].OnReceiveTrackballEvent(evt);
        }
        return true;
    }

    /// <summary>The screen point lies on the first surface, the game's view.</summary>
    public bool CheckInGameView(float x, float y) =>
        surfaceManager_ is { surfaceList_: [var view, ..] }
        && x >= view.x_ && x < view.x_ + view.width_ && y >= view.y_ && y < view.y_ + view.height_;

    public InputDevices GetCurrentInputDevice() => lastInputDevice_;
    public void SetCurrentInputDevice(InputDevices device) => lastInputDeviceWork_ = device;
    public bool IsPointingDevice() => lastInputDevice_ is InputDevices.Touch or InputDevices.Mouse || IsScreenCursor();

    public bool IsFingerTouch() => ActionReplay.IsPlaying() || Machine.Input.Touches.Length == 0 ? isReplayInput_ : true;

    public bool IsAnyInput() =>
        ActionReplay.IsPlaying() || !RawInput.anyKey && !RawInput.anyJoystick && Machine.Input.Touches.Length == 0 ? isReplayInput_ : true;

    /// <summary>Keys that are pressed by code until <see cref="EndPhysicalInput"/> count as pressed by the player.</summary>
    public void BeginPhysicalInput() => beginPhysicalInput_ = true;
    public void EndPhysicalInput() => beginPhysicalInput_ = false;

    /// <summary>Runs the game faster while a developer holds the key for it.</summary>
    public bool IsGameSkip() =>
        Config.NEXA_EDITOR && (IsMouseButton(1)
            || IApplication.IsMetaKeyEnable() && (RawInput.GetKey(Key.LeftControl) || RawInput.GetKey(Key.RightControl)));
    public bool IsTimeSkip() => false;
    public bool IsMessageSkip() => false;

    public void InitTouchEffect() => touchEffects_ = [];

    public void AddTouchEffect(float x, float y)
    {
        if (Config.TOUCH_EFFECT_FPS > 0)
            touchEffects_?.Add(((int)x, (int)y, 0));
    }

    public void DrawTouchEffect(Graphics g)
    {
        if (Config.TOUCH_EFFECT_FPS < 1 || touchEffects_ is not { Count: > 0 })
            return;
        var frames = Config.TOUCH_EFFECT_FPS / 2;
        for (var i = touchEffects_.Count - 1; i >= 0; i--)
        {
            var (x, y, frame) = touchEffects_[i];
            if (++frame < frames)
            {
                touchEffects_[i] = (x, y, frame);
                Dazorovu.DrawTouchEffect(g, x, y, frame, frames);
            }
            else
                touchEffects_.RemoveAt(i);
        }
    }
}
