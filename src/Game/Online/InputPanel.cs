namespace panel;

/// <summary>The text entry of the online screens.</summary>
public class InputPanel : vanto.panel.MainPanel
{
    public InputPanel() { }

    public InputPanel(string label, string defaultText, int maxLength, int inputMode, string itemName)
        : base(label, defaultText, maxLength, inputMode, itemName) { }
}
