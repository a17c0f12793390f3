/*
 * Answers questions about the current touches by searching lists that the rest of the surface
 * fills. Events are looked up in touchEvents_ by id, key or flag; held areas are looked up in
 * lastTouchList_ and startTouchList_, where the area in touchDownComponent_ can stand in for a
 * real finger. Forms can also register hooks here, from which FindHook picks the one that applies.
 */
using vanto.nexa.component;

namespace vanto.nexa.surface;

// Which areas are touched, and which events are still to be handed out.
partial class SurfaceBase
{
    /// <summary>A form's own touch handler: true passes the event on, false keeps it.</summary>
    public class TouchEventHook
    {
        public FormBase form_;
        public Func<TouchEvent, bool> method_;
    }

    readonly List<TouchEventHook> touchEventHooks_ = [];

    public void RegistTouchEventHook(FormBase form, Func<TouchEvent, bool> callback) =>
        touchEventHooks_.Add(new TouchEventHook { form_ = form, method_ = callback });

    /// <summary>
    /// Removes all hooks of the form, however often it registered.
    /// </summary>
    public void UnregistTouchEventHook(FormBase form)
    {
        // Going backwards, a removal shifts only entries that were already visited.
        for (var i = touchEventHooks_.Count - 1; i >= 0; i--)
        {
            if (touchEventHooks_[i].form_ == form)
                touchEventHooks_.RemoveAt(i);
        }
    }

    /// <summary>The latest hook of the top form; hooks of forms that finish are forgotten here.</summary>
    TouchEventHook FindHook()
    {
        TouchEventHook found = null;
        var top = FormManagerBase.GetInstance()?.GetTopForm();
        for (var i = touchEventHooks_.Count - 1; i >= 0; i--)
        {
            var hook = touchEventHooks_[i];
            // The mode is tested before the match, so a finishing form gets no hook even while it
            // is on top. The loop runs on after a match, because older entries may still need
            // removing.
            if (hook.form_.GetProcessMode() == FormManagerBase.MODE_FINISH)
                touchEventHooks_.RemoveAt(i);
            else if (hook.form_ == top)
                found ??= hook;
        }
        return found;
    }

    public List<TouchEvent> GetTouchEventsId(int id) => GetTouchEventsId(id, -1);
    /// <summary>
    /// FindAll builds a new list, empty if nothing matches, so callers may change it without
    /// touching touchEvents_; the events in it are shared.
    /// </summary>
    public List<TouchEvent> GetTouchEventsId(int id, int type) => touchEvents_.FindAll(e => IsType(e, type) && e.component.id == id);
    public List<TouchEvent> GetTouchEventsKey(long key) => GetTouchEventsKey(key, -1);
    public List<TouchEvent> GetTouchEventsKey(long key, int type) => touchEvents_.FindAll(e => IsType(e, type) && e.component.GetKey() == key);
    public List<TouchEvent> GetTouchEventsFlag(int flag) => GetTouchEventsFlag(flag, -1);
    public List<TouchEvent> GetTouchEventsFlag(int flag, int type) => touchEvents_.FindAll(e => IsType(e, type) && e.component.Check(flag));

    public TouchEvent GetTouchEventId(int id) => GetTouchEventId(id, -1);

    /// <summary>
    /// Returns the first match in the order of touchEvents_, or null.
    /// </summary>
    public TouchEvent GetTouchEventId(int id, int type)
    {
        foreach (var evt in touchEvents_)
        {
            if (IsType(evt, type) && evt.component.id == id)
                return evt;
        }
        return null;
    }

    public TouchEvent GetTouchEventKey(long key) => GetTouchEventKey(key, -1);

    public TouchEvent GetTouchEventKey(long key, int type)
    {
        foreach (var evt in touchEvents_)
        {
            if (IsType(evt, type) && evt.component.GetKey() == key)
                return evt;
        }
        return null;
    }

    public TouchEvent GetTouchEventFlag(int flag) => GetTouchEventFlag(flag, -1);

    public TouchEvent GetTouchEventFlag(int flag, int type)
    {
        foreach (var evt in touchEvents_)
        {
            if (IsType(evt, type) && evt.component.Check(flag))
                return evt;
        }
        return null;
    }

    /// <summary>
    /// Type -1 accepts every type. Events without an area are rejected here, which lets the callers
    /// read evt.component after the &amp;&amp; without a null check of their own.
    /// </summary>
    static bool IsType(TouchEvent evt, int type) => evt.component != null && (type == -1 || evt.type == type);

    /// <summary>A touch holds this area now.</summary>
    public bool CheckTouch(int id, int value) => IsForced(id, value) || CheckTouchKey(lastTouchList_, TouchComponent.GetKey(id, value));
    /// <summary>
    /// Without a value, a finger counts only if its area belongs to the current UIComponent; the
    /// overload with a value compares keys and has no such limit.
    /// </summary>
    public bool CheckTouch(int id) => IsForced(id) || CheckTouchId(lastTouchList_, id);

    /// <summary>The touch began on this area.</summary>
    public bool CheckFirstTouch(int id, int value) => IsForced(id, value) || CheckTouchKey(startTouchList_, TouchComponent.GetKey(id, value));
    public bool CheckFirstTouch(int id) => IsForced(id) || CheckTouchId(startTouchList_, id);

    /// <summary>A touch that began on this area is still down, or its click has not reached the keys yet.</summary>
    public bool CheckPress(int id)
    {
        if (CheckTouchId(startTouchList_, id))
            return true;
        // A press that has arrived but is not in startTouchList_ yet is found by its position, and
        // only while the latest record is a plain ACTION_DOWN.
        if (last_.IsEmpty() || last_.GetAction() != MotionEvent.ACTION_DOWN)
            return false;
        foreach (var component in components_)
        {
            // Only id and position decide here, so an area that lies under another one counts as
            // pressed too.
            if (component.id == id && CheckTouchComponent(component, last_.GetX(), last_.GetY()))
                return true;
        }
        return false;
    }

    bool IsForced(int id) => touchDownComponent_ != null && touchDownComponent_.id == id;
    /// <summary>
    /// IsForced(id) must come first: it rules out a null touchDownComponent_.
    /// </summary>
    bool IsForced(int id, int value) => IsForced(id) && touchDownComponent_.value == value;

    public bool CheckTouchKey(List<TouchPoint> list, long key) => SearchTouchKey(list, key) != -1;
    public bool CheckTouchId(List<TouchPoint> list, int id) => SearchTouchId(list, id) != -1;

    /// <summary>
    /// Gives the index of the first point with this key, or -1; the Check methods only compare the
    /// result with -1.
    /// </summary>
    public int SearchTouchKey(List<TouchPoint> list, long key)
    {
        for (var i = 0; i < list.Count; i++)
        {
            if (list[i].key == key)
                return i;
        }
        return -1;
    }

    /// <summary>Counts only areas of the component that is drawing or updating now.</summary>
    public int SearchTouchId(List<TouchPoint> list, int id)
    {
        for (var i = 0; i < list.Count; i++)
        {
            // The same id in another UIComponent does not match.
            if (list[i].id == id && list[i].component.component == UIComponent.Current)
                return i;
        }
        return -1;
    }

    /// <summary>The screen point lies in the area.</summary>
    public bool CheckTouchComponent(TouchComponent c, float x, float y)
    {
        // Expects the touch offset to be included already, as in the x and y of a
        // MotionEventRecord; ScreenTouchToLocal adds it itself.
        var (localX, localY) = ToLocal(x, y);
        return c.Contains(localX, localY);
    }

    /// <summary>
    /// Right and bottom edges lie outside, so neighbouring rectangles share no pixel: rcx 10 and
    /// rcw 5 cover x from 10 to 14. A width or height of 0 is never hit.
    /// </summary>
    public bool CheckHitPointRect(int x, int y, int rcx, int rcy, int rcw, int rch) =>
        x >= rcx && x < rcx + rcw && y >= rcy && y < rcy + rch;
}
