namespace vanto.nexa.ui;

// The text panel and the message that the application draws itself, over everything else.
partial class IApplication
{
    public const int GUI_MODE_NONE = 0;
    public const int GUI_MODE_INPUT = 1;
    public const int GUI_MODE_DIALOG = 2;

    public int guiMode_;

    /// <summary>Handles the keys of this frame.</summary>
    /// <returns>True: the panel has just closed.</returns>
    public bool UpdateGUI() => false;

    public void CancelGUI_Dialog() => guiMode_ = GUI_MODE_NONE;

    public void DrawGUI() { }

    public virtual void InitGUI(float scale) { }
}
