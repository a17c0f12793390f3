/*
 * Holds the tree of elements and decides how long each one lives. Adding a component links it to
 * its parent and form and records the container as a holder; removing it drops that holder, and
 * the last one to go leads to Dispose. Dispose unlinks the element first and then takes its
 * children down with it, unless Keep stops it halfway.
 */
namespace vanto.nexa.component;

partial class UIComponent : IComponentContainer
{
    /// <summary>Every element that was ever to outlive its owner.</summary>
    static readonly List<UIComponent> keepComponents_ = [];

    bool keep_;

    public List<UIComponent> Components { get; } = [];
    public UIComponent Parent { get; private set; }

    /// <summary>Who holds it. The last one to let go disposes it.</summary>
    public List<IComponentContainer> ParentContainers { get; } = [];
    public bool IsDispose { get; private set; }

    /// <summary>It lives on when its owner is gone, until <see cref="RemoveKeepComponents"/>.</summary>
    public bool Keep
    {
        get => keep_;
        // Turning it off leaves the element in the static list, so RemoveKeepComponents still
        // disposes it.
        set
        {
            keep_ = value;
            if (value && !keepComponents_.Contains(this))
                keepComponents_.Add(this);
        }
    }

    public static void RemoveKeepComponents()
    {
        for (var i = keepComponents_.Count - 1; i >= 0; i--)
        {
            var component = keepComponents_[i];
            keepComponents_.RemoveAt(i);
            // Must be off before Dispose, which otherwise returns after unlinking and leaves the
            // children and OnDispose undone.
            component.keep_ = false;
            component.Dispose();
        }
    }

    public virtual T AddComponent<T>(T component) where T : UIComponent =>
        AddComponent(component, component.DefaultDisplayMode, component.DefaultLayer);

    /// <summary>A component that floats goes to the form, where it is drawn above all others.</summary>
    public virtual T AddComponent<T>(T component, DisplayModes mode, int layer) where T : UIComponent
    {
        // Climbs to the nearest element that has a form, since a branch may be built before it is
        // attached. If there is none, even a floating component stays here.
        var owner = this;
        while (owner.Form == null && owner.Parent != null)
            owner = owner.Parent;
        if (mode == DisplayModes.Float && owner.Form != null)
            return owner.Form.AddComponent(component, mode, layer);

        (component.DisplayMode, component.Layer) = (mode, layer);
        Components.Add(component);
        // Parent and Form are set before the call below, so OnAddComponent can already use them.
        // Without a form above, the component keeps the one it had.
        component.Parent = this;
        component.Form = owner.Form ?? component.Form;
        component.InvokeAddComponent(this);
        return component;
    }

    public void InvokeAddComponent(IComponentContainer parent)
    {
        ParentContainers.Add(parent);
        OnAddComponent(parent);
        Offscreen.ResetOffscreen();
    }

    public virtual void RemoveComponent(UIComponent component) => component.InvokeRemoveComponent(this);

    public void InvokeRemoveComponent(IComponentContainer parent)
    {
        ParentContainers.Remove(parent);
        OnRemoveComponent(parent);
        // With two holders the first removal leaves one and the element lives; the second disposes
        // it.
        if (ParentContainers.Count == 0)
            Dispose();
        Offscreen.ResetOffscreen();
    }

    public virtual void Dispose()
    {
        if (IsDispose)
            return;
        Form?.Components.Remove(this);
        Parent?.Components.Remove(this);
        (Form, Parent) = (null, null);
        // A kept element is unlinked by now, but its children and holders are untouched and
        // IsDispose is still false, so a later Dispose can finish the work.
        if (keep_)
            return;
        // From the end: each leaves the list.
        for (var i = Components.Count - 1; i >= 0; i--)
            Components[i].Dispose();
        ParentContainers.Clear();
        Offscreen.ResetOffscreen();
        OnDispose();
        IsDispose = true;
    }

    public virtual void OnAddComponent(IComponentContainer parent) { }
    public virtual void OnRemoveComponent(IComponentContainer parent) { }
    /// <summary>
    /// Called once the children are disposed; Form and Parent are already null.
    /// </summary>
    public virtual void OnDispose() { }

    // Only the component's own children, not theirs. By type parameter a derived class is found too, by type object it is not.

    public virtual T GetComponent<T>() where T : UIComponent => (T)Components.Find(c => c is T);
    /// <summary>
    /// In the order of Components, and empty when none fits; the single lookups give the first
    /// match or null.
    /// </summary>
    public virtual T[] GetComponents<T>() where T : UIComponent => [.. Components.OfType<T>()];
    public virtual T GetComponent<T>(string name) where T : UIComponent => (T)Components.Find(c => c is T && c.Name == name);
    public virtual UIComponent GetComponent(Type type) => Components.Find(c => c.GetType() == type);
    public virtual UIComponent[] GetComponents(Type type) => [.. Components.FindAll(c => c.GetType() == type)];
    public virtual UIComponent GetComponent(Type type, string name) => Components.Find(c => c.GetType() == type && c.Name == name);
    public virtual UIComponent GetComponent(string name) => Components.Find(c => c.Name == name);
}
