namespace vanto.nexa.component;

/// <summary>How an element draws into a picture of its own. It has one while this is on and somebody holds the element.</summary>
public sealed class UIOffscreen(UIComponent component)
{
    int order_;
    int density_ = 1;
    bool enable_;

    /// <summary>Null: none.</summary>
    public Offscreen Object { get; private set; }
    public Image Image => Object?.Image;

    public static implicit operator Offscreen(UIOffscreen offscreen) => offscreen.Object;

    public bool Enable
    {
        get => enable_;
        set => Set(ref enable_, value);
    }

    /// <summary>Pixels for each drawing unit, in both directions.</summary>
    public int Density
    {
        get => density_;
        set => Set(ref density_, value);
    }

    /// <summary>Of several, the lowest renders first.</summary>
    public int Order
    {
        get => order_;
        set => Set(ref order_, value);
    }

    void Set<T>(ref T field, T value) where T : IEquatable<T>
    {
        if (field.Equals(value))
            return;
        field = value;
        ResetOffscreen();
    }

    public void ResetOffscreen()
    {
        Object?.Dispose();
        Object = null;
        if (!enable_ || component.ParentContainers.Count == 0)
            return;
        Object = Offscreen.CreateOffscreen(component.DynamicRender, component.StaticRender, component.OffscreenLayout, order_, density_);
        Object.useLowDepthScaling_ = false;
    }
}
