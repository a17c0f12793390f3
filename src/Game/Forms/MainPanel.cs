namespace panel;

/// <summary>Asks for the name of a resort or a hole.</summary>
public class MainPanel : vanto.panel.MainPanel
{
    const int LongestName = 14;

    public MainPanel() { }
    public MainPanel(string label, string defaultText) : this(label, defaultText, LongestName) { }
    public MainPanel(string label, string defaultText, int maxLength) : base(label, defaultText, maxLength, vanto.nexa.panel.TextBox.KANA, null) { }
}
