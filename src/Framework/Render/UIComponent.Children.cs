namespace vanto.nexa.component;

partial class UIComponent : IComponentContainer
{
    public List<UIComponent> Components { get; } = [];
    public UIComponent Parent { get; private set; }

    public T AddComponent<T>(T component) where T : UIComponent =>
        AddComponent(component, component.DefaultDisplayMode, component.DefaultLayer);

    /// <summary>A component that floats goes to the form, where it is drawn above all others.</summary>
    public T AddComponent<T>(T component, DisplayModes mode, int layer) where T : UIComponent
    {
        var owner = this;
        while (owner.Form == null && owner.Parent != null)
            owner = owner.Parent;
        if (mode == DisplayModes.Float && owner.Form != null)
            return owner.Form.AddComponent(component, mode, layer);

        (component.DisplayMode, component.Layer) = (mode, layer);
        Components.Add(component);
        component.Parent = this;
        component.Form = owner.Form ?? component.Form;
        AddComponentHierarchy(component);
        component.InvokeAddComponent(this);
        return component;
    }

    public void RemoveComponent(UIComponent component) => component.InvokeRemoveComponent(this);

    // Only the component's own children, not theirs. By type parameter a derived class is found too, by type object it is not.

    public T GetComponent<T>() where T : UIComponent => (T)Components.Find(c => c is T);
    public T GetComponent<T>(string name) where T : UIComponent => (T)Components.Find(c => c is T && c.Name == name);
    public T[] GetComponents<T>() where T : UIComponent => [.. Components.OfType<T>()];
    public UIComponent GetComponent(string name) => Components.Find(c => c.Name == name);
    public UIComponent GetComponent(Type type) => Components.Find(c => c.GetType() == type);
    public UIComponent GetComponent(Type type, string name) => Components.Find(c => c.GetType() == type && c.Name == name);
    public UIComponent[] GetComponents(Type type) => [.. Components.FindAll(c => c.GetType() == type)];
}
