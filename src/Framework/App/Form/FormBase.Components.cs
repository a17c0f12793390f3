using vanto.nexa.component;

namespace vanto.nexa.form;

partial class FormBase
{
    public List<UIComponent> Components { get; set; } = [];

    public virtual T AddComponent<T>(T component, UIComponent.DisplayModes mode, int layer) where T : UIComponent
    {
        component.DisplayMode = mode;
        component.Layer = layer;
        Components.Add(component);
        component.Form = this;
        component.InvokeAddComponent(this);
        return component;
    }

    public virtual T AddComponent<T>(T component) where T : UIComponent =>
        AddComponent(component, component.DefaultDisplayMode, component.DefaultLayer);

    /// <summary>A component that nobody holds any more disposes itself, and that takes it out of the list.</summary>
    public virtual void RemoveComponent(UIComponent component) => component?.InvokeRemoveComponent(this);

    // Own components first, then those of the other forms, from the lowest up, that float over all of them. By type
    // parameter a derived class is found too, by type object it is not.

    public virtual T GetComponent<T>() where T : UIComponent => (T)Find(c => c is T);
    public virtual T[] GetComponents<T>() where T : UIComponent => Array.ConvertAll(FindAll(c => c is T), c => (T)c);
    public virtual T GetComponent<T>(string name) where T : UIComponent => (T)Find(c => c is T && c.Name == name);
    public virtual UIComponent GetComponent(Type type) => Find(c => c.GetType() == type);
    public virtual UIComponent[] GetComponents(Type type) => FindAll(c => c.GetType() == type);
    public virtual UIComponent GetComponent(Type type, string name) => Find(c => c.GetType() == type && c.Name == name);
    public virtual UIComponent GetComponent(string name) => Find(c => c.Name == name);

    UIComponent Find(Predicate<UIComponent> isMatch) => FindAll(isMatch) is [var first, ..] ? first : null;

    UIComponent[] FindAll(Predicate<UIComponent> isMatch)
    {
        var found = Components.FindAll(isMatch);
        for (var i = 0; i < (formManager_?.GetFormsNum() ?? 0); i++)
        {
            if (formManager_.GetForm(i) is var form && form != this)
                found.AddRange(form.Components.FindAll(c => c.DisplayMode == UIComponent.DisplayModes.Float && isMatch(c)));
        }
        return [.. found];
    }

    public void UpdateComponents()
    {
        // From the end: a component may remove itself.
        for (var i = Components.Count - 1; i >= 0; i--)
        {
            if (Components[i].DisplayMode != UIComponent.DisplayModes.Float)
                Components[i].Update();
        }
    }

    public void DrawComponents(Graphics g) => DrawComponents(g, int.MinValue, int.MaxValue);
    public void DrawComponents(Graphics g, int layer) => DrawComponents(g, layer, layer);

    public void DrawComponents(Graphics g, int beginLayer, int lastLayer)
    {
        foreach (var component in Components)
        {
            if (component.DisplayMode == UIComponent.DisplayModes.Form && component.Layer >= beginLayer && component.Layer <= lastLayer)
                component.Draw(g);
        }
    }
}
