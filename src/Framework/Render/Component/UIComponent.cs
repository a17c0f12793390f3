namespace vanto.nexa.component;

/// <summary>
/// An element that a form or another element owns: it has a place, is drawn and updated by its owner, and may take the keys
/// for itself. What it shows and does is written in classes derived from it.
/// </summary>
/// <remarks>.Children, .Update, .Draw, and .Picture for those that draw into a picture of their own. UI thread only.</remarks>
public partial class UIComponent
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

        /// <summary>Without a meaning here. Derived classes may give it one.</summary>
        Modeless,

        /// <summary>Takes the keys for itself.</summary>
        Modal,
    }

    /// <summary>The element that draws or updates right now.</summary>
    public static UIComponent Current;

    readonly Keypad keypad_;
    bool visible_ = true;
    PointF position_;
    SizeF size_;

    public UIComponent(string name)
    {
        Name = name;
        keypad_ = new Keypad(this);
        Offscreen = new UIOffscreen(this);
    }

    public string Name { get; set; }

    /// <summary>The form that holds it, or one of its parents.</summary>
    public FormBase Form { get; set; }

    /// <summary>Takes input. While it is drawn, it is as its parent is, and off below the top form.</summary>
    public bool Enable { get; set; }

    /// <summary>Also its rank among those that want the keys.</summary>
    public int Layer { get; set; }
    public KeyInputModes KeyInputMode { get; set; }
    public DisplayModes DisplayMode { get; set; }
    public DisplayModes DefaultDisplayMode { get; set; }
    public int DefaultLayer { get; set; }

    /// <summary>Opacity up to 255.</summary>
    public int Alpha { get; set; } = 255;
    public int BackColor { get; set; }
    public int ForeColor { get; set; }

    // The owner's.
    public object Tag { get; set; }
    public object Option { get; set; }

    public Keypad Keypad => KeyInputMode == KeyInputModes.Modal ? keypad_ : null;

    public bool Visible
    {
        get => visible_;
        set
        {
            visible_ = value;
            VisibleChanged();
        }
    }

    public PointF Position
    {
        get => position_;
        set
        {
            position_ = value;
            PositionChanged();
        }
    }

    public SizeF Size
    {
        get => size_;
        set
        {
            size_ = value;
            SizeChanged();
        }
    }

    public void SetPosition(float x, float y, float width, float height)
    {
        Position = new PointF(x, y, 0);
        Size = new SizeF(width, height);
    }

    public virtual void PositionChanged() { }
    public virtual void SizeChanged() { }
    public virtual void VisibleChanged() { }

    /// <summary>Without input an element lets its touches pass on.</summary>
    public bool DoTouchEvent(TouchEvent e) => !Enable || OnTouchEvent(e);

    bool TakesValues => Enable || Current == this;

    /// <summary>Inactive: the form answers.</summary>
    public TouchValue DoGetTouchValue(int type, int index) => TakesValues ? GetTouchValue(type, index) : false;
    public bool DoSetTouchValue(int type, int value) => TakesValues && SetTouchValue(type, value);

    public virtual bool OnTouchEvent(TouchEvent e) => true;
    public virtual TouchValue GetTouchValue(int type, int index) => false;
    public virtual bool SetTouchValue(int type, int value) => false;
}
