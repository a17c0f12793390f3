namespace vanto.nexa.ui;

// The text panel and the message that the application draws itself, over everything else.
partial class IApplication
{
    public const int GUI_MODE_NONE = 0;
    public const int GUI_MODE_INPUT = 1;
    public const int GUI_MODE_DIALOG = 2;

    /// <summary>Milliseconds for which the key that closed a panel doesn't reach the game.</summary>
    const int GuiGuardMillis = 100;

    GuiPanel panel_;

    /// <summary>What each button of the dialog means.</summary>
    int[] inputButtonsResult_;
    int guiResult_;
    string inputText_ = "Empty";

    public int guiMode_ => panel_ switch { null => GUI_MODE_NONE, GuiInput => GUI_MODE_INPUT, _ => GUI_MODE_DIALOG };

    /// <summary>Opens the text panel. A panel that is open already gives way.</summary>
    public void StartGUI_Input(string title, string text, int mode, string positive, string negative)
    {
        guiResult_ = 0;
        inputText_ = text;
        var input = new GuiInput(title, text, positive, negative);
        panel_ = input;
        input.Open();
        Canvas.GetInstance().ClearKeyBuffer();
    }

    /// <param name="cmds">Captions parted by commas, null for those of the type.</param>
    public void StartGUI_Dialog(int type, string title, string msg, string cmds) => StartGUI_Dialog(type, title, msg, cmds, 0);

    void StartGUI_Dialog(int type, string title, string msg, string cmds, int selected)
    {
        guiResult_ = 0;
        inputButtonsResult_ = Dialog.GetResults(type, cmds);
        var captions = Dialog.SplitCaptions(cmds ?? Dialog.GetCaptions(type));
        panel_ = new GuiDialog(title, msg, captions[..Math.Min(captions.Length, inputButtonsResult_.Length)], selected);
        Canvas.GetInstance().ClearKeyBuffer();
    }

    /// <summary>Reads the input of this frame.</summary>
    /// <returns>True: the panel has just closed.</returns>
    public bool UpdateGUI()
    {
        if (panel_ == null)
            return false;
        panel_.Read();
        if (panel_.Answer < 0)
            return false;
        if (panel_ is not GuiInput)
            EndGUI_DialogButton(inputButtonsResult_[panel_.Answer]);
        else if (panel_.Answer == GuiInput.OkButton)
            EndGUI_InputOK();
        else
            EndGUI_InputCancel();
        return true;
    }

    /// <summary>No panel is open any more.</summary>
    public bool IsEndGUI() => panel_ == null || UpdateGUI();

    public void CancelGUI_Dialog()
    {
        panel_?.Cancel();
        UpdateGUI();
    }

    public void EndGUI_DialogButton(int result) => EndGUI(result);
    public void EndGUI_InputOK() => EndGUI(1);
    public void EndGUI_InputCancel() => EndGUI(2);

    void EndGUI(int result)
    {
        if (panel_ is GuiInput input)
        {
            inputText_ = input.Text;
            Machine.Window.StopTextInput();
        }
        (panel_, guiResult_) = (null, result);
        var canvas = Canvas.GetInstance();
        canvas.ClearKeyBuffer();
        canvas.SetInputGuard(GuiGuardMillis);
    }

    public string GetGUI_InputText() => inputText_;

    /// <summary>Text panel: 1 confirmed, 2 cancelled. Dialog: what its button means. 0 while it is open.</summary>
    public int GetGUI_Result() => guiResult_;
    public string[] GetGUI_ResultTexts() => null;

    public void DrawGUI()
    {
        if (panel_ == null || UpdateGUI())
            return;
        InitGUI(GuiPanel.Scale);
        panel_.Draw();
    }

    /// <summary>Before a panel is drawn.</summary>
    /// <param name="scale">Pixels of one unit of its layout.</param>
    public virtual void InitGUI(float scale) { }

    /// <summary>Shows a message over the last picture and waits for the answer.</summary>
    internal int AskGUI_Dialog(int type, string title, string msg, string cmds, int selected)
    {
        var (outer, outerText) = (panel_, inputText_);
        try
        {
            using var picture = LastPicture.Take();
            StartGUI_Dialog(type, title, msg, cmds, selected);
            MainLoop.RunModal(() =>
            {
                picture.Draw();
                if (Machine.Window.CloseRequested || Machine.Window.QuitRequested)
                    panel_.Cancel();
                DrawGUI();
                return panel_ == null;
            });
        }
        finally
        {
            // A text panel that was open goes on.
            (panel_, inputText_) = (outer, outerText);
        }
        Canvas.GetInstance().CancelMouse();
        (outer as GuiInput)?.Open();
        return guiResult_;
    }
}
