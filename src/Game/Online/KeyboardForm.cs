namespace system.form;

/// <summary>Asks the player for a line of text, and keeps it for the screen below.</summary>
public class KeyboardForm() : MyFormBase(FORMID_KEYBOARD)
{
    public const int FORMID_KEYBOARD = 910;

    /// <summary>Tells the screen below what it asked for.</summary>
    public int inputID_ = -1;
    public string title_, text_;
    public int maxLength_;

    /// <summary>The text behind which the panel set its end mark; the first text as it was where the player left it.</summary>
    public string resultText_;

    /// <summary>The player has confirmed a text.</summary>
    public bool isChange_;
    bool isAsked_;

    public static KeyboardForm MakeKeyboardForm(int inputID, string title, string text, int maxLength) =>
        new() { inputID_ = inputID, title_ = title, text_ = text, maxLength_ = maxLength };

    public override bool Init()
    {
        base.Init();
        SetSoftLabel("", "", null, null);
        return true;
    }

    public override bool Update()
    {
        base.Update();
        if (!isAsked_)
            new panel.MainPanel(title_, text_, maxLength_).Show(canvas_, Take);
        isAsked_ = true;
        return true;
    }

    /// <param name="text">Null: the player went back.</param>
    void Take(string text)
    {
        (isChange_, resultText_) = (text != null, text ?? text_);
        Pop();
    }

    public override string ToString() => "KeyboardForm";
}
