namespace vanto.nexa.surface;

// Once a frame, the manager asks every surface to begin, offers the touch to the areas from the highest priority down,
// and lets every surface end: that completes the events and hands each one to its receiver.
partial class SurfaceBase
{
    /// <summary>Where a touch stands on one area.</summary>
    public class TouchPoint
    {
        public long key;
        public int id, value;

        /// <summary>Local position where the point was made.</summary>
        public float x, y;

        /// <summary>Origin of the next grid step.</summary>
        public float dragBaseX, dragBaseY;
        public TouchComponent component;
        internal bool inUse;
    }

    /// <summary>Squared way in local units that a finger may slip during a tap.</summary>
    const int ClickDistance2 = 15 * 15;

    /// <summary>Areas on which the touch began, and areas that it held at the end of the last frame.</summary>
    List<TouchPoint> startTouchList_ = [], lastTouchList_ = [];
    readonly List<TouchPoint> touchListBuffer_ = [];

    /// <summary>Id of the area on which the touch went down, until the frame after its release; -1 = none.</summary>
    int touchDownComponentId_ = -1;
    bool delayEraseTouchDownComponentId_;

    /// <summary>An area that the next frame treats as if a finger had gone down on it.</summary>
    TouchComponent touchDownComponent_;

    /// <summary>A finger is down.</summary>
    public bool touch_;

    /// <summary>Events to hand out, and events that the hit test of this frame made.</summary>
    readonly List<TouchEvent> touchEvents_ = [], taskBuffer_ = [];

    /// <summary>Pools of events: [0] ordinary ones, [1] pinches.</summary>
    readonly List<TouchEvent>[] touchEventBuffer_ = [[], []];
    readonly int[] touchEventBufferNum_ = new int[2];

    /// <summary>Local position of the latest record.</summary>
    public int lastTouchX, lastTouchY;

    /// <summary>Drops events until the next one that begins or ends something.</summary>
    public bool touchCancelOnce;

    int invalidTouchFrames_;
    bool clearTouchEvent_;

    public bool IsTouch() => touch_;

    (int X, int Y) ToLocal(float x, float y)
    {
        var scale = (double)scaleRatio_ / 100;
        return ((int)((x - x_) / scale), (int)((y - y_) / scale));
    }

    (int X, int Y) ToLocal(MotionEventRecord record) => ToLocal(record.GetX(), record.GetY());

    public TouchEvent CreateTouchEvent(int type) => CreateTouchEvent(type, null);

    public TouchEvent CreateTouchEvent(int type, TouchComponent c)
    {
        var isPinch = type is TouchEvent.TYPE_PINCH_START or TouchEvent.TYPE_PINCH;
        var pool = isPinch ? 1 : 0;
        var number = touchEventBufferNum_[pool]++;
        if (number == touchEventBuffer_[pool].Count)
        {
            touchEventBuffer_[pool].Add(new TouchEvent
            {
                pinchPointBegin_ = isPinch ? [new int[2], new int[2]] : null,
                pinchPointNow_ = isPinch ? [new int[2], new int[2]] : null,
            });
        }
        var evt = touchEventBuffer_[pool][number];
        evt.Reset(type, c);
        return evt;
    }

    void AddTask(int type, TouchComponent c) => taskBuffer_.Add(CreateTouchEvent(type, c));

    void AddTask(int type, TouchComponent c, int dx, int dy)
    {
        var evt = CreateTouchEvent(type, c);
        (evt.dx, evt.dy) = (dx, dy);
        taskBuffer_.Add(evt);
    }

    void AddPoint(List<TouchPoint> list, TouchComponent c, int x, int y)
    {
        TouchPoint point = null;
        foreach (var candidate in touchListBuffer_)
        {
            if (candidate.inUse)
                continue;
            point = candidate;
            break;
        }
        if (point == null)
            touchListBuffer_.Add(point = new TouchPoint());
        point.inUse = true;
        point.key = c.GetKey();
        (point.id, point.value) = (c.id, c.value);
        (point.x, point.y, point.dragBaseX, point.dragBaseY) = (x, y, x, y);
        point.component = c;
        list.Add(point);
    }

    static void RemovePoint(List<TouchPoint> list, int index)
    {
        list[index].inUse = false;
        list.RemoveAt(index);
    }

    static void ClearPoints(List<TouchPoint> list)
    {
        foreach (var point in list)
            point.inUse = false;
        list.Clear();
    }

    /// <summary>Forgets the areas that are touched, without telling them: a pinch gives way to a mouse press.</summary>
    internal void ResetTouchPoints()
    {
        ClearPoints(startTouchList_);
        ClearPoints(lastTouchList_);
    }

    public virtual void DoBegin()
    {
        lock (intakeLock_)
            lock_ = true;
        touchEvents_.Clear();
        Array.Clear(touchEventBufferNum_);
        CancelVanished(startTouchList_);
        CancelVanished(lastTouchList_);
        SortByPriority();
        if (!last_.IsEmpty())
            (lastTouchX, lastTouchY) = ToLocal(last_);
        taskBuffer_.Clear();
    }

    // One area that is still registered keeps the whole touch alive.
    void CancelVanished(List<TouchPoint> list)
    {
        foreach (var component in components_)
        {
            if (SearchTouchKey(list, component.GetKey()) != -1)
                return;
        }
        for (var i = list.Count - 1; i >= 0; i--)
        {
            touchEvents_.Add(CreateTouchEvent(TouchEvent.TYPE_CANCEL, list[i].component));
            RemovePoint(list, i);
        }
    }

    // Stable, and nearly free of work on a list that is sorted already.
    void SortByPriority()
    {
        for (var i = 1; i < components_.Count; i++)
        {
            var component = components_[i];
            var priority = component.GetPriority();
            var at = i;
            for (; at > 0 && components_[at - 1].GetPriority() > priority; at--)
                components_[at] = components_[at - 1];
            components_[at] = component;
        }
    }

    /// <summary>The next frame acts as if a finger had gone down on the first area with this id.</summary>
    public void TouchDown(int componentId)
    {
        if (GetComponentId(componentId) is { } component)
            touchDownComponent_ = new TouchComponent(component);
    }

    public void ProcessTouchDown()
    {
        if (touchDownComponent_ is not { } component)
            return;
        var (x, y) = !last_.IsEmpty() ? ToLocal(last_) : !last2_.IsEmpty() ? ToLocal(last2_) : (0, 0);
        AddTask(TouchEvent.TYPE_ENTER, component);
        AddTask(TouchEvent.TYPE_DOWN, component);
        touchDownComponentId_ = component.id;
        AddPoint(startTouchList_, component, x, y);
        touchDownComponent_ = null;
    }

    /// <summary>Offers this frame's touch to one area.</summary>
    /// <returns>True: the area took it, no other one is asked.</returns>
    public virtual bool DoEvent(TouchComponent c)
    {
        if (last_.IsEmpty())
            return false;
        var (x, y) = ToLocal(last_);
        if (!c.Contains(x, y))
            return false;
        var action = last_.GetAction();
        if (action != MotionEvent.ACTION_DOWN && c.Check(TouchOption.FLAG_SAME_ID)
            && touchDownComponentId_ != -1 && touchDownComponentId_ != c.id)
            return false;

        var firstTask = taskBuffer_.Count;
        if (action == MotionEvent.ACTION_DOWN)
            Press(c, x, y);
        else if (action == MotionEvent.ACTION_MOVE)
            Move(c, x, y);
        else if (action == MotionEvent.ACTION_UP)
            Release(c, x, y);
        Pinch(c, firstTask);
        return !c.Check(TouchOption.FLAG_THROUGH);
    }

    /// <summary>The touch went down on this area earlier in this very frame.</summary>
    bool BeganNowOn(TouchComponent c)
    {
        var (x, y) = ToLocal(start_);
        return start_.GetAction() == MotionEvent.ACTION_DOWN && c.Contains(x, y);
    }

    void Press(TouchComponent c, int x, int y)
    {
        if (SearchTouchKey(lastTouchList_, c.GetKey()) != -1)
            return;
        AddTask(TouchEvent.TYPE_ENTER, c);
        if (SearchTouchKey(startTouchList_, c.GetKey()) != -1)
            return;
        touchDownComponentId_ = c.id;
        AddTask(TouchEvent.TYPE_DOWN, c);
        AddPoint(startTouchList_, c, x, y);
    }

    void Move(TouchComponent c, int x, int y)
    {
        var start = SearchTouchKey(startTouchList_, c.GetKey());
        if (SearchTouchKey(lastTouchList_, c.GetKey()) != -1)
        {
            if (start == -1)
                AddTask(TouchEvent.TYPE_MOVE, c);
            else
                Drag(c, startTouchList_[start], x, y);
            return;
        }
        AddTask(TouchEvent.TYPE_ENTER, c);
        if (!BeganNowOn(c))
            return;
        var (startX, startY) = ToLocal(start_);
        touchDownComponentId_ = c.id;
        AddTask(TouchEvent.TYPE_DOWN, c);
        AddTask(TouchEvent.TYPE_DRAG, c, x - startX, y - startY);
        if (start != -1)
            RemovePoint(startTouchList_, start);
        AddPoint(startTouchList_, c, x, y);
    }

    void Release(TouchComponent c, int x, int y)
    {
        var start = SearchTouchKey(startTouchList_, c.GetKey());
        if (SearchTouchKey(lastTouchList_, c.GetKey()) != -1)
        {
            if (start != -1)
            {
                var point = startTouchList_[start];
                if ((point.x - x) * (point.x - x) + (point.y - y) * (point.y - y) < ClickDistance2)
                    AddTask(TouchEvent.TYPE_CLICK, c);
                else
                    Drag(c, point, x, y);
            }
            AddTask(TouchEvent.TYPE_UP, c);
            return;
        }
        if (BeganNowOn(c))
        {
            touchDownComponentId_ = c.id;
            AddTask(TouchEvent.TYPE_DOWN, c);
            AddTask(TouchEvent.TYPE_CLICK, c);
            AddTask(TouchEvent.TYPE_UP, c);
            AddTask(TouchEvent.TYPE_LEAVE, c);
            AddTask(TouchEvent.TYPE_LOST, c);
        }
        else
        {
            AddTask(TouchEvent.TYPE_ENTER, c);
            AddTask(TouchEvent.TYPE_UP, c);
            AddTask(TouchEvent.TYPE_LEAVE, c);
        }
    }

    // Only the first area under both fingers gets the pinch: it takes the whole distance.
    void Pinch(TouchComponent c, int firstTask)
    {
        var distance = multiTouchEnable_ ? pinchDistance_ / (scaleRatio_ / 100) : 0;
        if (distance == 0)
            return;
        for (var i = 0; i < 2; i++)
        {
            var (x, y) = ToLocal(pinchStartPoint_[i][0], pinchStartPoint_[i][1]);
            if (!c.Contains(x, y))
                return;
        }
        var at = firstTask;
        while (at < taskBuffer_.Count && taskBuffer_[at].IsPositive())
            at++;
        if (pinchStart_)
            taskBuffer_.Insert(at++, CreatePinch(TouchEvent.TYPE_PINCH_START, c, 0));
        taskBuffer_.Insert(at, CreatePinch(TouchEvent.TYPE_PINCH, c, (int)distance));
        pinchDistance_ = 0;
    }

    TouchEvent CreatePinch(int type, TouchComponent c, int pinch)
    {
        var evt = CreateTouchEvent(type, c);
        evt.pinch = pinch;
        for (var i = 0; i < 2; i++)
        {
            Array.Copy(pinchStartPoint_[i], evt.pinchPointBegin_[i], 2);
            Array.Copy(pinchPointer_[i], evt.pinchPointNow_[i], 2);
        }
        return evt;
    }

    /// <summary>Tells an area that the touch left it, unless an event of this frame says that it is still there.</summary>
    void Leave(TouchPoint point)
    {
        var at = taskBuffer_.Count;
        for (var i = taskBuffer_.Count - 1; i >= 0; i--)
        {
            if (taskBuffer_[i].component.GetKey() != point.key)
                continue;
            if (taskBuffer_[i].IsPositive())
                return;
            at = i + 1;
            break;
        }
        if (GetComponent(point.id, point.value) is not { } component)
            return;
        taskBuffer_.Insert(at, CreateTouchEvent(TouchEvent.TYPE_LEAVE, component));
        if (SearchTouchKey(startTouchList_, point.key) != -1)
            taskBuffer_.Insert(at + 1, CreateTouchEvent(TouchEvent.TYPE_LOST, component));
    }

    /// <summary>Ends the touch, and ignores the fingers for two frames. The game pad goes on: a held key stays held.</summary>
    public void ClearTouchEvent()
    {
        if (GetType().Name.Contains("Pad", StringComparison.Ordinal))
            return;
        invalidTouchFrames_ = 2;
        clearTouchEvent_ = true;
    }

    public virtual void DoEnd()
    {
        try
        {
            CompleteEvents();
            DispatchEvents();
        }
        finally
        {
            // Also after a handler that failed: the frame's touch would be built, and fail, once more.
            EndTouchFrame();
        }
    }

    void CompleteEvents()
    {
        if (clearTouchEvent_)
        {
            for (var i = lastTouchList_.Count - 1; i >= 0; i--)
                Leave(lastTouchList_[i]);
            ResetTouchPoints();
            touchEvents_.Clear();
            touchEvents_.AddRange(taskBuffer_);
        }
        if (invalidTouchFrames_ > 0)
        {
            last_.Clear();
            if (!clearTouchEvent_)
                touchEvents_.Clear();
            invalidTouchFrames_--;
        }
        var firstEvent = touchEvents_.Count;
        if (!last_.IsEmpty() && !clearTouchEvent_)
            FollowTouch();
        HoldAreas(firstEvent);
        SetPositions();
    }

    void FollowTouch()
    {
        var (x, y) = ToLocal(last_);
        for (var i = lastTouchList_.Count - 1; i >= 0; i--)
            Leave(lastTouchList_[i]);
        ClearPoints(lastTouchList_);
        foreach (var component in components_)
        {
            if (HasPositiveTask(component))
                AddPoint(lastTouchList_, component, x, y);
        }
        for (var i = startTouchList_.Count - 1; i >= 0; i--)
        {
            if (SearchTouchKey(lastTouchList_, startTouchList_[i].key) == -1)
                RemovePoint(startTouchList_, i);
        }
        pinchStart_ = false;

        var isPinch = false;
        foreach (var evt in taskBuffer_)
            isPinch |= evt.type is TouchEvent.TYPE_PINCH_START or TouchEvent.TYPE_PINCH;
        foreach (var evt in taskBuffer_)
        {
            // While two fingers pinch, nothing is tapped or dragged.
            if (!isPinch || evt.type is TouchEvent.TYPE_LEAVE or TouchEvent.TYPE_LOST or TouchEvent.TYPE_CANCEL
                    or TouchEvent.TYPE_PINCH_START or TouchEvent.TYPE_PINCH)
                touchEvents_.Add(evt);
        }

        touch_ = last_.GetAction() is MotionEvent.ACTION_DOWN or MotionEvent.ACTION_MOVE;
        if (!touch_)
            ResetTouchPoints();
    }

    bool HasPositiveTask(TouchComponent component)
    {
        foreach (var evt in taskBuffer_)
        {
            if (evt.component == component && evt.IsPositive())
                return true;
        }
        return false;
    }

    void HoldAreas(int firstEvent)
    {
        foreach (var point in lastTouchList_)
        {
            var at = firstEvent;
            while (at < touchEvents_.Count && !touchEvents_[at].IsPositive())
                at++;
            var component = GetComponent(point.id, point.value) ?? point.component;
            touchEvents_.Insert(Math.Min(at + 1, touchEvents_.Count), CreateTouchEvent(TouchEvent.TYPE_ON, component));
        }
    }

    void SetPositions()
    {
        var record = last_.IsEmpty() ? last2_ : last_;
        if (record.IsEmpty())
            return;
        var (x, y) = ToLocal(record);
        var time = record.GetDeltaTime();
        foreach (var evt in touchEvents_)
        {
            if (evt.type == TouchEvent.TYPE_CANCEL)
                continue;
            (evt.x, evt.y) = (x, y);
            (evt.speedX, evt.speedY) = time > 0 ? (record.GetDeltaX() / time, record.GetDeltaY() / time) : (0, 0);
        }
    }

    void DispatchEvents()
    {
        var hook = FindHook();
        while (touchEvents_.Count > 0)
        {
            var evt = touchEvents_[0];
            touchEvents_.RemoveAt(0);
            Dispatch(evt, hook);
        }
    }

    void Dispatch(TouchEvent evt, TouchEventHook hook)
    {
        var option = evt.component?.option;
        if (option != null && option.Check(TouchOption.FLAG_CANCEL_TOUCH))
            return;
        if (option?.onTouchEvent != null)
        {
            option.onTouchEvent(evt);
            return;
        }
        if (hook != null && !hook.method_(evt))
            return;
        if (touchCancelOnce)
        {
            if (evt.type is not (TouchEvent.TYPE_DOWN or TouchEvent.TYPE_LEAVE or TouchEvent.TYPE_CANCEL))
                return;
            touchCancelOnce = false;
        }
        if (evt.component != null && evt.component.id == scrollBgComponent_)
            OnScrollBg(evt);
        else
            OnTouchEvent(evt);
    }

    void EndTouchFrame()
    {
        if (!last_.IsEmpty())
            last2_.Copy(this, last_);
        start_.Clear();
        last_.Clear();
        clearTouchEvent_ = false;
        lock (intakeLock_)
        {
            lock_ = false;
            for (var i = 0; i < delayNum_; i++)
                OnReceiveTouchEvent(delay_[i]);
            delayNum_ = 0;
        }

        if (delayEraseTouchDownComponentId_)
        {
            touchDownComponentId_ = -1;
            delayEraseTouchDownComponentId_ = false;
        }
        else if (touchDownComponentId_ != -1 && !Canvas.IsPointerDown())
            delayEraseTouchDownComponentId_ = true;
    }
}
