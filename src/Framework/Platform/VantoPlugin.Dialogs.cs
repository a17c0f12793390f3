namespace vanto.nexa.native;

partial class VantoPlugin
{
    /// <summary>Shows a message and waits for the answer, one of the BUTTON_ constants of <see cref="Dialog"/>.</summary>
    /// <param name="buttons">Captions parted by commas, null for those that belong to the type.</param>
    /// <param name="selected">Number of the button that is chosen at first.</param>
    public static int ShowDialog(int type, string title, string msg, string buttons, int selected = 0) => (int)UiThread.Run(() =>
    {
        IApplication.GetCurrentApp()?.Deactivate();
        if (Config.GUI_DIALOG)
            return -1;
        if (Config.IsAndroidApp)
            return Ask("showDialog", 0, type, title, msg, buttons);
        if (Machine.Window.HasPlayer && IApplication.GetCurrentApp() is { } app)
        {
            try
            {
                return app.AskGUI_Dialog(type, title, msg, buttons, selected);
            }
            catch (Exception e)
            {
                // Perhaps drawing itself is what broke. The system can still say so.
                Log.Info("ShowDialog", e);
            }
        }
        var results = Dialog.GetResults(type, buttons);
        var answer = Machine.System.ShowMessage(title, msg, Dialog.SplitCaptions(buttons ?? Dialog.GetCaptions(type)), selected);
        return results[Math.Min(answer, results.Length - 1)];
    });

    public const int INPUT_IDOK = 1;
    public const int INPUT_IDCANCEL = 2;

    /// <summary>Typing waits for its panel now: this form of it would hold the game.</summary>
    public static string ImeOnBlock(string text, int displayMode, int inputMode) =>
        Config.IsAndroidApp ? Ask("imeOnBlock", text, text, displayMode, inputMode) : text;

    /// <summary>Opens the text panel. Its end is asked for in every frame.</summary>
    public static void StartFepPanel(string title, string text, int mode, string positive, string negative, int maxLength) => UiThread.Run(() =>
    {
        if (Config.GUI_INPUTPANEL)
            IApplication.GetCurrentApp().StartGUI_Input(title, text, mode, positive, negative);
        else
            Tell("startInputPanel", title, text, mode, positive, negative, maxLength);
    });

    public static bool IsFepPanelFinish() =>
        Config.GUI_INPUTPANEL ? IApplication.GetCurrentApp().IsEndGUI() : Ask("isInputPanelFinish", true);

    /// <summary>{not null when confirmed, the text}</summary>
    public static string[] GetFepPanelResult()
    {
        if (!Config.GUI_INPUTPANEL)
            return util.StringUtil.GetStrArray(Ask<string>("getInputPanelResult", null)) ?? new string[2];
        var app = IApplication.GetCurrentApp();
        return app.GetGUI_Result() == INPUT_IDOK ? [app.GetGUI_InputText(), app.GetGUI_InputText()] : new string[2];
    }

    public static string[] ShowFepPanel(string title, string text, int mode, string positive, string negative, int maxLength)
    {
        IApplication.GetCurrentApp()?.Deactivate();
        if (Config.GUI_INPUTPANEL)
            throw new InvalidOperationException("blocking text entry is not available with the built-in text input");
        return util.StringUtil.GetStrArray(Ask<string>("showInputPanel", null, title, text, mode, positive, negative, maxLength)) ?? [null, text];
    }

    /// <summary>A short notice over the picture. It never takes input.</summary>
    /// <param name="duration">0 for a moment, 1 for a text to read.</param>
    public static void ShowToast(string text, int duration)
    {
        Log.Info(text, null);
        if (Config.IsAndroidApp)
            Tell("showToast", text, duration);
        else
            IApplication.GetCurrentApp()?.ShowNotice(text, duration == 1);
    }
}
