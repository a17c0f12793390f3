namespace vanto.nexa.component;

/// <summary>An element that a form or another element owns: it draws, updates and takes keys and touches by itself.</summary>
public partial class UIComponent(string name)
{
    public enum DisplayModes
    {
        /// <summary>Drawn by whoever holds it.</summary>
        Form,

        /// <summary>Drawn above all forms.</summary>
        Float,

        /// <summary>Drawn by its owner's own code.</summary>
        Manual,
    }

    public enum KeyInputModes
    {
        Disable,
        Modeless,

        /// <summary>Takes the keys for itself.</summary>
        Modal,
    }

    /// <summary>The element that draws or updates right now.</summary>
    public static UIComponent Current;

    readonly Keypad keypad_ = new((FormBase)null);

    public string Name { get; set; } = name;
    public FormBase Form { get; set; }
    public bool Visible { get; set; } = true;
    public bool Enable { get; set; }
    public int Layer { get; set; }
    public KeyInputModes KeyInputMode { get; set; }
    public DisplayModes DisplayMode { get; set; }
    public DisplayModes DefaultDisplayMode { get; set; }
    public int DefaultLayer { get; set; }
    public Keypad Keypad => KeyInputMode == KeyInputModes.Modal ? keypad_ : null;

    public void Update() { }
    public void Draw(Graphics g) { }
    public TouchValue DoGetTouchValue(int type, int index) => false;
    public bool DoSetTouchValue(int type, int value) => false;
    public void InvokeAddComponent(IComponentContainer parent) { }
    public void InvokeRemoveComponent(IComponentContainer parent) { }
    public static void AddComponentHierarchy(UIComponent component) { }
}
