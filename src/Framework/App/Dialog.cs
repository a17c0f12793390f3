namespace vanto.nexa.ui;

/// <summary>Called with the chosen result, one of the BUTTON_ constants of <see cref="Dialog"/>.</summary>
public delegate void OnFinishMethod(int result);

/// <summary>
/// A message or a question. Without <see cref="Config.GUI_DIALOG"/> it holds everything else until it is answered; with
/// it, it becomes a form of the game and the answer comes later.
/// </summary>
public sealed class Dialog
{
    public const int DIALOG_INFO = 0;
    public const int DIALOG_WARNING = 1;
    public const int DIALOG_ERROR = 2;
    public const int DIALOG_YESNO = 3;
    public const int DIALOG_YESNOCANCEL = 4;

    public const int BUTTON_OK = 1;
    public const int BUTTON_CANCEL = 2;
    public const int BUTTON_YES = 4;
    public const int BUTTON_NO = 8;

    static Dialog current_;

    readonly int type_;
    readonly string title_;
    string msg_ = "";
    string url_;
    string[] cmds_;
    int selected_;
    int background_ = unchecked((int)0xFF000000);
    int result_ = -1;
    OnFinishMethod onFinishMethod_;

    /// <summary>The dialog that is open as a form of the game.</summary>
    public static Dialog Current => current_;

    /// <summary>What each button means: its number where a type without a meaning of its own has captions.</summary>
    /// <param name="cmds">Captions parted by commas, null for those of the type.</param>
    internal static int[] GetResults(int type, string cmds) => type switch
    {
        < DIALOG_INFO or > DIALOG_YESNOCANCEL when cmds != null => [.. Enumerable.Range(0, SplitCaptions(cmds).Length)],
        DIALOG_YESNO => [BUTTON_YES, BUTTON_NO],
        DIALOG_YESNOCANCEL => [BUTTON_YES, BUTTON_NO, BUTTON_CANCEL],
        _ => [BUTTON_OK],
    };

    /// <summary>Parted by commas.</summary>
    internal static string GetCaptions(int type) => type switch
    {
        DIALOG_YESNO => JoinCaptions(Language.LT("はい"), Language.LT("いいえ")),
        DIALOG_YESNOCANCEL => JoinCaptions(Language.LT("はい"), Language.LT("いいえ"), Language.LT("中止")),
        _ => JoinCaptions(Language.LT("了解")),
    };

    /// <summary>Stands for a comma inside of a caption.</summary>
    const char OwnComma = '\uE000';

    internal static string JoinCaptions(params string[] captions) => string.Join(',', captions.Select(caption => caption.Replace(',', OwnComma)));
    internal static string[] SplitCaptions(string captions) => Array.ConvertAll(captions.Split(','), caption => caption.Trim().Replace(OwnComma, ','));

    public Dialog(int type, string title) => (type_, title_) = (type, Language.TranslateText(title, true));

    /// <summary>An address behind a tab opens in the browser when the player answers OK or yes.</summary>
    public void SetText(string msg)
    {
        var pieces = msg.Split('\t');
        msg_ = Language.TranslateText(pieces[0], true).Replace("<br>", "\n");
        url_ = pieces.Length > 1 ? pieces[1] : null;
    }

    public void SetButtons(string[] buttons) => cmds_ = buttons;
    /// <summary>The button that is chosen at first, so that an absent-minded Return does no harm.</summary>
    public void SetSelected(int button) => selected_ = button;

    // All dialogs look the same, whatever they ask for here.
    public void SetFont(Font font) { }
    public void SetBackground(int argb) => background_ = argb;
    public void SetSoftLabel(int key, string label) { }

    /// <summary>The answer; -1 when it comes later.</summary>
    public int Show() => ShowSelection();

    public int ShowSelection()
    {
        if (!Config.GUI_DIALOG)
            return Ask();
        onFinishMethod_ = null;
        Start();
        return -1;
    }

    public void Show(OnFinishMethod onFinish)
    {
        onFinishMethod_ = onFinish;
        if (Config.GUI_DIALOG)
            Start();
        else
            onFinish?.Invoke(Ask());
    }

    string Labels => cmds_ == null ? null : JoinCaptions(cmds_);

    int Ask()
    {
        var result = VantoPlugin.ShowDialog(type_, title_, msg_, Labels, selected_);
        OpenPage(result);
        return result;
    }

    void OpenPage(int result)
    {
        if (url_ != null && result is BUTTON_YES or BUTTON_OK)
            Canvas.OpenBrowser(url_);
    }

    public void Start()
    {
        current_ = this;
        result_ = -1;
        DialogForm.Start(type_, title_, msg_, Labels);
    }

    /// <summary>The form that showed this dialog has closed.</summary>
    public void Finish()
    {
        result_ = DialogForm.dialogResult_;
        current_ = null;
        onFinishMethod_?.Invoke(result_);
        OpenPage(result_);
    }
}
