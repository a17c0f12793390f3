namespace vanto.nexa.panel;

// What a text panel consists of. The panel is drawn elsewhere: these hold its texts, and places and sizes are of no effect.

public abstract class Component
{
    public virtual int GetWidth() => 240;
    public virtual int GetHeight() => 12;
    public void SetLocation(int x, int y) { }
}

public class Button(string label) : Component
{
    public readonly string label_ = Language.TranslateSoftLabel(Language.TranslateText(label, true));

    public override int GetWidth() => 60;
    public void SetEnabled(bool enabled) { }
}

public class Label(string text) : Component
{
    public readonly string text_ = Language.TranslateText(text, true);

    public Label() : this("") { }

    /// <summary>The panel keeps its first text.</summary>
    public void SetText(string text) { }
}

public class TextBox : Component
{
    public const int DISPLAY_ANY = 0;
    public const int DISPLAY_PASSWORD = 0;
    public const int NUMBER = 0;
    public const int ALPHA = 1;
    public const int KANA = 2;

    public string text_;
    public int columns_, mode_ = KANA, maxLength_;

    /// <param name="mode">Not used; see <see cref="SetInputMode"/>.</param>
    public TextBox(string text, int columns, int rows, int mode) => (text_, columns_) = (text.Replace("\b", ""), columns);

    public void SetInputMode(int mode) => mode_ = mode;
    public void SetMaxLength(int length) => maxLength_ = length;
    public string GetText() => text_;
}
