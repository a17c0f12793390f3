namespace vanto.nexa.panel;

/// <summary>One line of text that the player types. While it is open no screen runs.</summary>
public abstract partial class FepPanel
{
    public const int SOFT_KEY_1 = 0;
    public const int SOFT_KEY_2 = 1;

    public const int BUTTON_PRESSED = 1;
    public const int SELECTION_CHANGED = 2;
    public const int TEXT_CHANGED = 3;

    protected static FepPanel current_;

    protected Label label_;
    protected TextBox text_;

    /// <summary>The first confirms, the second goes back.</summary>
    protected Button btn1_, btn2_;

    /// <summary>The panel that is open, or null.</summary>
    public static FepPanel Current => current_;

    // Panels need no layout, listener or labels of their own: the system's or the application's has all of that.

    public static class Display
    {
        public static void SetCurrent(FepPanel panel) { }
        public static void SetCurrent(Canvas canvas) { }
    }

    public void SetLayoutManager(object manager) { }
    public void SetComponentListener(object listener) { }
    public void SetSoftLabel(int key, string text) { }

    public int GetWidth() => 240;
    public int GetHeight() => 240;

    public void Add(Component c)
    {
        switch (c)
        {
            case Label label:
                label_ = label;
                break;
            case TextBox text:
                text_ = text;
                break;
            case Button button when btn1_ == null:
                btn1_ = button;
                break;
            case Button button:
                btn2_ = button;
                break;
        }
    }

    public abstract void ComponentAction(Component c, int type, int param);

    /// <summary>Holds its caller until the player has finished. Only where the system has a panel of its own.</summary>
    public void Show() =>
        Take(VantoPlugin.ShowFepPanel(label_.text_, text_.text_, text_.mode_, btn1_.label_, btn2_.label_, text_.maxLength_));

    public void Start()
    {
        current_ = this;
        VantoPlugin.StartFepPanel(label_.text_, text_.text_, text_.mode_, btn1_.label_, btn2_.label_, text_.maxLength_);
    }

    /// <returns>True: the player has just finished.</returns>
    public bool Update()
    {
        if (!VantoPlugin.IsFepPanelFinish())
            return false;
        // First, because the action may open the panel again.
        current_ = null;
        Take(VantoPlugin.GetFepPanelResult());
        return true;
    }

    void Take(string[] result)
    {
        text_.text_ = result[1] ?? text_.text_;
        ComponentAction(result[0] != null ? btn1_ : btn2_, BUTTON_PRESSED, 0);
    }

    /// <summary>Width in half-width letters.</summary>
    public static int GetStringLength(string s) => s.Sum(c => IsSimpleChara(c) ? 1 : 2);

    /// <summary>Half as wide as it is high.</summary>
    public static bool IsSimpleChara(char c) => c is >= ' ' and <= '~' or >= '｡' and <= 'ﾟ';
}
