namespace vanto.nexa.form;

// What happens to the application as a whole goes through the forms from the top down, until one takes it.
partial class FormManagerBase
{
    /// <summary>The question whether to end the game comes with the next frame.</summary>
    bool showTerminationDialog_;
    bool notifiedExitEvent_;

    public static void ProcessEvent(AppEventType type, object[] args) =>
        IApplication.GetCurrentApp()?.GetFormManager()?.ProcessEvent(new AppEvent(type, args));

    public void ProcessEvent(AppEvent evt)
    {
        if (evt.Type == AppEventType.Exit)
        {
            if (notifiedExitEvent_)
                return;
            notifiedExitEvent_ = true;
        }
        OnProcessEvent(evt);
        var stack = formStack_;
        for (var i = stack.Length - 1; i >= 0; i--)
        {
            if (stack[i].IsAlive() && stack[i].ProcessEvent(evt))
                return;
        }
    }

    /// <summary>Sees every event before the forms do.</summary>
    public virtual void OnProcessEvent(AppEvent evt) { }

    public void ProcessBackKey() => ProcessBackKey(true);

    /// <param name="terminate">Asks whether to end the game when no form takes the key.</param>
    public void ProcessBackKey(bool terminate)
    {
        if (FindWebBox() is { } webBox)
        {
            webBox.Back();
            return;
        }
        var stack = formStack_;
        for (var i = stack.Length - 1; i >= 0; i--)
        {
            if (stack[i].IsAlive() && stack[i].ProcessBackKey())
                return;
        }
        if (terminate)
            ShowTerminationDialog();
    }

    /// <summary>The last web page that fills the window.</summary>
    static WebBox FindWebBox()
    {
        for (var i = WebBox.WebList.Count - 1; i >= 0; i--)
        {
            if (WebBox.WebList[i].Value is { Fullscreen: true } box && box.IsEngineView() && !box.IsDispose())
                return box;
        }
        return null;
    }

    public void ShowTerminationDialog()
    {
        showTerminationDialog_ = true;
        endUpdateForm_ = null;
    }

    public bool CheckShowTerminationDialog() => showTerminationDialog_;

    /// <summary>Asks whether to end the game. Blocks until the player answers.</summary>
    public virtual bool DoTerminationDialog() => CreateTerminationDialog().ShowSelection() == Dialog.BUTTON_YES;

    static Dialog CreateTerminationDialog()
    {
        var dialog = new Dialog(Dialog.DIALOG_YESNO, "確認");
        dialog.SetText("ゲームを終了します");
        dialog.SetSelected(1);
        return dialog;
    }

    /// <returns>True: this frame ends here.</returns>
    bool AskForTermination()
    {
        if (!showTerminationDialog_)
            return false;
        showTerminationDialog_ = false;
        if (Config.GUI_DIALOG)
        {
            CreateTerminationDialog().Show(answer =>
            {
                if (answer == Dialog.BUTTON_YES)
                    EndGame();
            });
            return true;
        }
        if (!DoTerminationDialog())
            return false;
        EndGame();
        return true;
    }

    /// <summary>The player has said that he wants to leave.</summary>
    public virtual void EndGame()
    {
        ProcessEvent(AppEventType.Exit, []);
        termination_ = true;
        RemoveAllForms();
    }

    /// <summary>The application came back: the top form resumes with the next frame.</summary>
    public virtual void Resume()
    {
        resume_ = true;
        var canvas = Canvas.GetInstance();
        canvas.surfaceManager_?.ClearTouchComponent();
        canvas.ClearKeyBuffer();
    }

    /// <summary>Time stood still for the player: no updates make up for it.</summary>
    public void Deactivate() => endUpdateForm_ = null;
}
