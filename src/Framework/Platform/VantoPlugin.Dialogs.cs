namespace vanto.nexa.native;

partial class VantoPlugin
{
    /// <summary>Shows a message and waits for the answer, one of the BUTTON_ constants of <see cref="Dialog"/>.</summary>
    /// <param name="buttons">Captions parted by commas, null for those that belong to the type.</param>
    public static int ShowDialog(int type, string title, string msg, string buttons) => (int)UiThread.Run(() =>
    {
        if (Config.GUI_DIALOG)
            return -1;
        var results = DialogResults(type);
        var captions = (buttons ?? DialogCaptions(type)).Split(',');
        return results[Math.Min(Machine.System.ShowMessage(title, msg, captions), results.Length - 1)];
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
