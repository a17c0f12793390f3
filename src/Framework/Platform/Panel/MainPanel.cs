using vanto.nexa.panel;

namespace vanto.panel;

/// <summary>
/// Asks for a name and takes none that would break a save or a server's answer. A name that the player wrote ends in U+0008,
/// which keeps it from being translated.
/// </summary>
public partial class MainPanel : FepPanel
{
    public delegate void OnFinishMethod(string result);

    const char EndMark = '\b';

    /// <summary>Names up to this length count letters; longer ones count room.</summary>
    const int ShortName = 3;
    const int GuardMillis = 100;

    /// <summary>Saves and servers part their values with it.</summary>
    const string ForbiddenEnd = "';";

    Canvas bkCanvas_;
    readonly string[] bkSoftLabels_ = new string[4];
    int maxLength_, maxWidth_;
    char[] prohibition_ = ['/', '|', '<', '>'];

    /// <summary>What the player is asked for.</summary>
    string itemName_ = "名前";
    bool endMark_ = true, trim_, end_;
    int inputMode_ = TextBox.KANA;
    string result_, defaultText_, originalText_;
    OnFinishMethod onFinishMethod_;

    public MainPanel() { }
    public MainPanel(string label, string defaultText, int maxLength, int inputMode, string itemName) => Init(label, defaultText, maxLength, inputMode, itemName);

    /// <param name="itemName">Null: a name.</param>
    public void Init(string label, string defaultText, int maxLength, int inputMode, string itemName)
    {
        (originalText_, maxLength_, inputMode_, itemName_) = (defaultText, maxLength, inputMode, itemName ?? itemName_);
        if (inputMode != TextBox.KANA)
            (endMark_, trim_) = (false, true);
        maxWidth_ = (int)(1.3f * GetStringWidth(new string('w', Math.Max(maxLength, 0))));

        var box = new TextBox(Language.Japanese() ? defaultText : CutToWidth(defaultText), 20, 1, inputMode);
        box.SetInputMode(inputMode);
        box.SetMaxLength(maxLength);
        Add(new Label(IsSupportsLanguage() ? label : "Change Name"));
        Add(box);
        Add(new Button("決定"));
        Add(new Button("戻る"));
        defaultText_ = box.GetText();
    }

    string CutToWidth(string text)
    {
        var length = text.Length;
        while (length > 0 && GetStringWidth(text[..length]) > maxWidth_)
            length--;
        return text[..length];
    }

    public static int GetStringWidth(string str) => new Font().StringWidth(str);

    /// <summary>The text panel can write the player's language.</summary>
    public static bool IsSupportsLanguage() =>
        Config.Platform != Platforms.NSwitch || !Language.GetLanguageCode().StartsWith("th", StringComparison.OrdinalIgnoreCase);

    public void SetProhibition(char[] words) => prohibition_ = [.. words ?? []];
    public void SetItemName(string name) => itemName_ = name;
    public void SetEndMark(bool enable) => endMark_ = enable;
    public void SetTrim(bool enable) => trim_ = enable;
    public void ReStart() => Start();

    /// <summary>Holds its caller, which must not be the game's own thread.</summary>
    /// <returns>Null: the player went back.</returns>
    public virtual string Show(Canvas canvas)
    {
        KeepSoftLabels(canvas);
        while (!end_)
        {
            Show();
            IApplication.Sleep(1);
        }
        return result_;
    }

    /// <param name="onFinishMethod">Gets the text, or null when the player went back.</param>
    public virtual void Show(Canvas canvas, OnFinishMethod onFinishMethod)
    {
        KeepSoftLabels(canvas);
        canvas.SetSoftLabel("", "", null, null);
        onFinishMethod_ = onFinishMethod;
        Start();
    }

    void KeepSoftLabels(Canvas canvas)
    {
        (bkCanvas_, end_) = (canvas, false);
        for (var i = 0; i < bkSoftLabels_.Length; i++)
            bkSoftLabels_[i] = canvas.GetSoftLabel(i);
    }

    public override void ComponentAction(Component c, int type, int param)
    {
        if (type == BUTTON_PRESSED)
        {
            if (c != btn1_)
                End(null);
            else if (FindFault(GetEnteredText()) is { } fault)
            {
                if (Tell(fault))
                    return;
            }
            else
                End(Accept(GetEnteredText()));
        }
        Continue();
    }

    void End(string result)
    {
        (result_, end_) = (result, true);
        bkCanvas_.SetInputGuard(GuardMillis);
    }

    /// <summary>Hands over what the player wrote, or lets him write on.</summary>
    void Continue()
    {
        if (!end_)
        {
            Start();
            return;
        }
        onFinishMethod_?.Invoke(result_);
        bkCanvas_.SetSoftLabel(bkSoftLabels_[0], bkSoftLabels_[1], bkSoftLabels_[2], bkSoftLabels_[3]);
    }

    string GetEnteredText()
    {
        var text = text_.GetText().Replace('\n', ' ');
        return trim_ ? text.Trim() : text;
    }

    /// <summary>A text that the player left as it was stays as it was, even if only its beginning was shown.</summary>
    string Accept(string text)
    {
        var result = text == defaultText_ ? originalText_ : text + EndMark;
        return endMark_ ? result : result.TrimEnd(EndMark);
    }

    /// <returns>What to tell the player; null when all is well.</returns>
    string FindFault(string text)
    {
        if (Config.CHECK_NGWORD_PANEL && text != originalText_.Replace($"{EndMark}", "") && VantoPlugin.CheckNgWord(text))
            return Language.LT("入力された言葉（単語）はご使用になれません。");
        if (text.Contains(ForbiddenEnd))
            return Language.LT("システムの都合上 <0> は使えません", ForbiddenEnd);
        if (text.Trim(EndMark).Trim().Length == 0)
            return Language.LT("<0>を入力して下さい", itemName_);
        if (text.AsSpan().ContainsAny(prohibition_))
            return Language.LT("システムの都合上 <0> は使えません", string.Join(' ', prohibition_));
        if (!IsTooLong(text))
            return null;
        if (Config.DEBUG && inputMode_ == 0)
        {
            Log.Info("文字数を超えましたが無視します　※デバッグ版", null);
            return null;
        }
        return !Language.Japanese() ? Language.LT("内容を短くして下さい")
            : inputMode_ == TextBox.KANA && maxLength_ > ShortName ? Language.LT("全角<0>文字以内にして下さい", maxLength_ / 2)
            : Language.LT("<0>文字以内にして下さい", maxLength_);
    }

    bool IsTooLong(string text) => maxLength_ <= ShortName ? text.Length > maxLength_
        : Language.Japanese() ? GetStringLength(text) > maxLength_
        : GetStringWidth(text) > maxWidth_;

    /// <returns>True: the panel opens again when the message is closed.</returns>
    bool Tell(string message)
    {
        var dialog = new Dialog(Dialog.DIALOG_WARNING, "ﾒｯｾｰｼﾞ");
        dialog.SetText(message);
        if (Config.GUI_DIALOG)
            dialog.Show(_ => Start());
        else
            dialog.Show();
        return Config.GUI_DIALOG;
    }
}
