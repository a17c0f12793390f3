using System.Text;

namespace main;

// A frame that fails ends the game: nobody knows what state the world is in. The error is written down, the player is told,
// and the saves stay as they were.
partial class Main
{
    /// <summary>How many characters of errors the system save keeps for the support.</summary>
    const int ErrorTextMax = 10_240;
    const string LogFile = "error.log";

    bool isEnding_;

    protected virtual void EndAfterError(Exception e)
    {
        if (isEnding_)
        {
            // The screens fail even while they close.
            Log.Error(e);
            Terminate();
            return;
        }
        isEnding_ = true;
        // What was to be saved after this frame is half a step.
        AppData.GetInstance().AbandonSaves();
        if (e is NotPermitException refusal)
            Tell("確認", Language.LT("起動できません。") + "<br>" + refusal.DisplayMessage);
        else
            Report(e);
    }

    void Report(Exception e)
    {
        Log.Error(e);
        var hub = AppData.GetInstance();
        var text = $"ver{AppData.APPLI_VERSION}, {e}:{ListForms()}";
        var file = WriteLog(text);
        if (hub.save_ != null)
        {
            ref var errors = ref hub.sysSave_.strs[AppData.SYSSAVES_ERROR];
            errors += text;
            errors = errors[^Math.Min(errors.Length, ErrorTextMax)..];
            hub.SaveSystem();
        }

        if (!Config.HasSupport)
            Tell("ｴﾗｰ", Language.LT("エラーが発生しました。<br>セーブデータは無事です。<br>ゲームを終了します。<br><0>", file != "" ? file : e.Message));
        else if (hub.save_ == null)
            Tell("ｴﾗｰ", "エラーが発生しました。\nアプリを消さずサポートに\nご連絡をお願い致します。");
        else
            AskForReport(e);
    }

    static string ListForms()
    {
        var forms = FormManager.GetInstance();
        var list = new StringBuilder();
        for (var i = 0; i < forms.GetFormsNum(); i++)
            list.Append(forms.GetForm(i)).Append('\n');
        return list.ToString();
    }

    /// <returns>Where the player finds it; empty when it could not be written.</returns>
    public static string WriteLog(string text)
    {
        var file = Path.Combine(Machine.DataFolder, LogFile);
        try
        {
            File.WriteAllText(file, $"{DateTime.UtcNow:u}\n{text}\n");
            return file;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error(file, e);
            return "";
        }
    }

    void Tell(string title, string text)
    {
        var dialog = new Dialog(Dialog.DIALOG_INFO, title);
        dialog.SetText(text);
        dialog.Show(_ => Close(null));
    }

    void AskForReport(Exception e)
    {
        var dialog = new Dialog(Dialog.DIALOG_YESNO, "ｴﾗｰ");
        dialog.SetText("エラーが発生しました。\n問題解決の為にエラー情報を送信して頂けませんか？\n（※個人情報は送信されません）");
        dialog.Show(answer => Close(answer == Dialog.BUTTON_YES ? new SpForm(e, $"error_{AppData.APPLI_VERSION}_") : null));
    }

    /// <param name="last">The one screen that is left; null ends the program.</param>
    void Close(FormBase last)
    {
        var forms = FormManager.GetInstance();
        forms.RemoveAllForms();
        if (last == null)
            Terminate();
        else
            forms.Push(last);
    }
}
