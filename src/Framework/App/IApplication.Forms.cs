namespace vanto.nexa.ui;

partial class IApplication
{
    /// <summary>0 while neither the text panel nor a drawn dialog is open.</summary>
    public int guiMode_;

    public void CancelGUI_Dialog() => guiMode_ = 0;

    public virtual FormManagerBase GetFormManager() => FormManagerBase.GetInstance();
    public ResourceManager GetResource() => R.Library.Dazorovu.resource;

    /// <summary>The mouse in screen pixels, the empty point while the player uses something else.</summary>
    public static Point GetMouseCursor() =>
        Config.IsDesktop && Canvas.GetInstance().lastInputDevice_ == Canvas.InputDevices.Mouse ? mouseCursor_ : Point.Null;

    public static void Sleep(int ms) => JThread.Sleep(ms);
}
