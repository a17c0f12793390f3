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
        var results = DialogResults(type);
        var captions = (buttons ?? DialogCaptions(type)).Split(',');
        var answer = Machine.System.ShowMessage(title, msg, captions, selected);
        var canvas = Canvas.GetInstance();
        canvas.CancelMouse();
        canvas.ClearKeyBuffer();
        return results[Math.Min(answer, results.Length - 1)];
    });

    internal static int[] DialogResults(int type) => type switch
    {
        Dialog.DIALOG_YESNO => [Dialog.BUTTON_YES, Dialog.BUTTON_NO],
        Dialog.DIALOG_YESNOCANCEL => [Dialog.BUTTON_YES, Dialog.BUTTON_NO, Dialog.BUTTON_CANCEL],
        _ => [Dialog.BUTTON_OK],
    };

    internal static string DialogCaptions(int type) => type switch
    {
        Dialog.DIALOG_YESNO => Language.LT("はい") + "," + Language.LT("いいえ"),
        Dialog.DIALOG_YESNOCANCEL => Language.LT("はい") + "," + Language.LT("いいえ") + "," + Language.LT("中止"),
        _ => Language.LT("了解"),
    };

    /// <summary>A short notice over the picture. It never takes input.</summary>
    public static void ShowToast(string text, int duration) => Log.Info(text, null);
}
