using vanto.nexa.component;

namespace vanto.nexa.surface;

// Touch areas are declared anew by every repaint. Between two repaints the last ones stay in force, and a touch in
// progress keeps the very object on which it began.
partial class SurfaceBase
{
    /// <summary>Pool of areas; it only grows.</summary>
    readonly List<TouchComponent> componentBuffer_ = [];
    int firstFreeComponent_;

    /// <summary>The areas of the last repaint, in the order in which they were registered.</summary>
    readonly List<TouchComponent> components_ = [];

    /// <summary>Registration is open.</summary>
    public bool registTouch_;

    /// <summary>Drawing into a picture of its own always registers: the areas travel with the picture.</summary>
    public bool registTouch
    {
        get => registTouch_ || Graphics.GetCurrent() is { isGUI_: false };
        set => registTouch_ = value;
    }

    public virtual void BeginTouchRegist(Graphics g)
    {
        foreach (var component in componentBuffer_)
        {
            if (component.hasCount < 1)
                component.isLock = false;
        }
        firstFreeComponent_ = 0;
        foreach (var component in components_)
            Keep(component);
        foreach (var point in startTouchList_)
            Keep(point.component);
        foreach (var point in lastTouchList_)
            Keep(point.component);
        registTouch_ = true;
    }

    static void Keep(TouchComponent component)
    {
        component.isLock = true;
        if (component.option != null)
            component.option.Lock = true;
    }

    public virtual void EndTouchRegist(Graphics g) => registTouch_ = false;
    public virtual void SetTouchRegistEnable(bool enable) => registTouch_ = enable;

    /// <returns>The area, or null while registration is closed.</returns>
    public TouchComponent AddTouchComponent(int id, int x, int y, int width, int height, int value, TouchOption option)
    {
        if (id == scrollBgComponent_)
        {
            option ??= new TouchOption();
            option.SetScrollBackground(option.args is { Length: > 0 } args ? args[0] : 1, width > height);
            if (touch_)
                return Create(new TouchComponent(), id, x, y, width, height, value, option);
            if (GetScrollBarComponent() is { } bar)
            {
                if (width < height)
                    (x, width) = (bar.x, bar.width);
                else
                    (y, height) = (bar.y, bar.height);
            }
        }
        if (!registTouch)
            return null;
        if (Graphics.GetStretchArea() is { } stretch)
        {
            x = (int)(stretch.scale * x + stretch.x);
            width = (int)(stretch.scale * width);
        }
        return AddTouchComponent(Create(TakeComponent(), id, x, y, width, height, value, option));
    }

    TouchComponent Create(TouchComponent component, int id, int x, int y, int width, int height, int value, TouchOption option)
    {
        component.Set(this, id, x, y, width, height, value, option);
        component.isLock = true;
        component.component = UIComponent.Current;
        return component;
    }

    TouchComponent TakeComponent()
    {
        while (firstFreeComponent_ < componentBuffer_.Count && componentBuffer_[firstFreeComponent_].isLock)
            firstFreeComponent_++;
        if (firstFreeComponent_ == componentBuffer_.Count)
            componentBuffer_.Add(new TouchComponent());
        var component = componentBuffer_[firstFreeComponent_++];
        component.Clear();
        return component;
    }

    /// <summary>Registers an area that was prepared elsewhere, for example with a picture.</summary>
    public TouchComponent AddTouchComponent(TouchComponent component)
    {
        if (!registTouch)
            return null;
        if (CanRegistComponent())
            components_.Add(component);
        return component;
    }

    public bool ExistTouchComponent(TouchComponent component) => GetComponent(component.id, component.value) != null;
    public int GetComponentLength() => components_.Count;
    public TouchComponent GetComponent(int index) => components_[index];

    public TouchComponent GetComponent(int id, int value)
    {
        foreach (var component in components_)
        {
            if (component.id == id && component.value == value)
                return component;
        }
        return null;
    }

    public TouchComponent GetComponentId(int id)
    {
        foreach (var component in components_)
        {
            if (component.id == id)
                return component;
        }
        return null;
    }

    public void ClearTouchComponent() => components_.Clear();
}
