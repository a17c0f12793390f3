namespace ext.util;

public static partial class Lib
{
    public static void ShowDialog(string str)
    {
        var dialog = new Dialog(Dialog.DIALOG_INFO, "ｴﾗｰ");
        dialog.SetText(str);
        dialog.Show();
    }
}
