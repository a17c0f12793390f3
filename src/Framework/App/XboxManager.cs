namespace vanto.nexa.ui;

/// <summary>Signs a console player in. Here its steps have nothing to do; only the report of a failed start works.</summary>
public static class XboxManager
{
#pragma warning disable CS0414 // Nothing reads it yet.
    static bool initialized_, stopExecution_;
#pragma warning restore CS0414

    public static void Create() { }
    public static void Initialize() => initialized_ = true;
    public static void Update() { }

    public static void Finish()
    {
        if (!Config.NEXA_EDITOR)
            stopExecution_ = true;
    }

    public static void DrawGamerTag(Graphics g) { }
    public static void DrawGamerTag(Graphics g, Point offset) { }

    /// <summary>Shows the code and waits until the player has seen it. Not for the UI thread, which shows the dialog.</summary>
    public static void ShowErrorDialog(string title, int code)
    {
        var (text, button) = Language.Japanese() ? ("起動に失敗しました", "再試行") : ("Startup failed.", "Retry");
        var app = IApplication.GetCurrentApp();
        var dialog = (FormBase)app.RunOnUiThread(() =>
        {
            DialogForm.Start(Dialog.DIALOG_INFO, title + " " + code.ToString("x"), text, button);
            return app.GetFormManager().GetTopForm();
        }, true);
        while (dialog.formProcMode_ != FormManagerBase.MODE_FINISH)
            JThread.Sleep(50);
        JThread.Sleep(1000);
    }
}
