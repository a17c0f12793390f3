/*
 * Lets a translator pick a sheet, loads it on a thread of its own, shows its first lines and
 * installs it as a language pack; it also writes template files. OpenSheets leads to the sheet
 * list, whose choice starts LoadLangPack. Run then fills the result fields while UpdateLoading and
 * DrawLoading watch th_ and leave the results alone until it is null. Dialogs are pushed on top,
 * and their number tells HandleDialog how to go on.
 */
using vanto.nexa.system;

namespace vanto.nexa.form;

// For translators, in builds for developers: templates are written to a folder, and a pack is read from a sheet of a web app.
partial class LanguageSelectForm
{
    // What the open dialog told.
    const int Told = 0;
    /// <summary>
    /// Leads HandleDialog to app_.Gameover(), so the picker isn't resumed after an installation.
    /// </summary>
    const int PackInstalled = 39;
    const int LoadFailed = 99;

    /// <summary>Lines of a loaded pack that are shown.</summary>
    const int PreviewLines = 12;

    string accessID_;
    string[] sheets_;
    int sheetSelect_;
    DialogForm dialogForm_;

    /// <summary>The loader. It is cleared last, when its results are there.</summary>
    volatile JThread th_;
    /// <summary>
    /// Written by the loader before it clears th_. As th_ is volatile, a thread that sees null
    /// there also sees these values; read them only after that check.
    /// </summary>
    bool thSuccess_;
    byte[][] receiveBytes_;
    string preview_;

    void InitPacks()
    {
        (dialogForm_, th_, thSuccess_, receiveBytes_) = (null, null, false, null);
        (accessID_, sheets_, sheetSelect_) = (Config.CSV_ID, StringUtil.Split(Config.CSV_NAMES, "/"), 0);
    }

    void ShowDialog(string title, string message, int number)
    {
        // The number travels with the dialog, and dialogForm_ makes the next Update of this screen
        // call HandleDialog before anything else.
        dialogForm_ = new DialogForm(Dialog.DIALOG_INFO, title, message, null, false) { bgDraw_ = false, number_ = number };
        Push(dialogForm_);
    }

    void HandleDialog()
    {
        // Read before the reference is dropped. Clearing it makes sure that a dialog is handled
        // once; with Told the state stays as it was.
        var number = dialogForm_.number_;
        dialogForm_ = null;
        if (number == PackInstalled)
            app_.Gameover();
        else if (number == LoadFailed)
            ChangeState(STATE_SELECT);
    }

    bool CheckSpreadsheetSetting() => Config.SHEET_ROOT.Length > 0 && accessID_.Length > 0 && sheets_.Length > 0;

    void OpenSheets()
    {
        if (CheckSpreadsheetSetting())
            ChangeState(STATE_SHEET_SELECT);
        else
            ShowDialog("CSV ERROR", $"下記の設定を見直してください。\nConfig.CSV_ID = \"{Config.CSV_ID}\"\nConfig.CSV_NAMES = \"{Config.CSV_NAMES}\"", Told);
    }

    void UpdateSheets()
    {
        // Going up adds count - 1 instead of subtracting 1, which avoids a negative remainder:
        // with 3 sheets, 0 goes to 2.
        var count = sheets_.Length;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            sheetSelect_ = (sheetSelect_ + count - 1) % count;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            sheetSelect_ = (sheetSelect_ + 1) % count;
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            // Must precede the start of the loader: Run sets the label for going back when it
            // ends, and a later ChangeState would cover it with the one for cancelling.
            ChangeState(STATE_LOADING);
            LoadLangPack();
        }
        else if (IsPushSoftLabel("戻る", 0))
            ChangeState(STATE_SELECT);
    }

    void UpdateLoading()
    {
        if (th_ != null)
        {
            // Closes the whole picker, not just this state. The loader isn't stopped here.
            if (IsPushSoftLabel("ｷｬﾝｾﾙ", 0))
                Leave();
        }
        else if (!thSuccess_)
            ShowDialog("CSV ERROR", "CSV読込に失敗しました。", LoadFailed);
        else if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            if (Language.SetLanguagePack("CustomCsv", receiveBytes_[0], true))
                ShowDialog("CSV OK", "CSV読込が完了しました。", PackInstalled);
        }
        else if (IsPushSoftLabel("戻る", 0))
            ChangeState(STATE_SELECT);
    }

    void LoadLangPack()
    {
        (receiveBytes_, thSuccess_, preview_) = (null, false, null);
        th_ = new JThread(this);
        th_.Start();
    }

    static string GetSpreadsheetURL(string deployId, string sheetName) => $"{Config.SHEET_ROOT}/macros/s/{deployId}/exec?sheetName={URLEncoder.Encode(sheetName)}";

    /// <summary>The loader.</summary>
    public void Run()
    {
        try
        {
            // The remainder keeps the index in range, as SetTouchValue stores a touched number
            // unchecked.
            receiveBytes_ = Http.Connect(GetSpreadsheetURL(accessID_, sheets_[sheetSelect_ % sheets_.Length]), null, false, false);
            if (receiveBytes_.Length != 1)
                throw new IOException($"受信データの数が違います( receiveBytes_.Length={receiveBytes_.Length} )");
            preview_ = string.Join('\n', StringUtil.GetString(receiveBytes_[0]).Split('\n').Take(PreviewLines));
            // Last step of the try block: an exception before it leaves false, which UpdateLoading
            // answers with the LoadFailed dialog.
            thSuccess_ = true;
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Error(e);
            // The early return skips the dialog, yet the finally block still runs and marks the
            // loader as done.
            if (!CheckUsable())
                return;
            var dialog = new Dialog(Dialog.DIALOG_INFO, "ｴﾗｰ");
            dialog.SetText("エラーが発生しました。" + (Config.DEBUG ? "\n" + e : ""));
            dialog.Show();
        }
        finally
        {
            th_ = null;
            // UpdateLoading recognises soft keys by their text, so going back works only once this
            // label is set.
            SetSoftLabel("", "戻る", null, null);
        }
    }

    /// <summary>Writes the texts of the game for the language in use, to be translated.</summary>
    void CreateLangPack()
    {
        // Chosen by the language in use, not by the one that is selected in the list.
        var (isJapanese, ending) = langs_[index_] switch
        {
            "日本語" => (true, "_ja"),
            "中文(简体)" => (true, "_SC"),
            "中文(繁體)" => (true, "_TC"),
            "한국어" => (true, "_ko"),
            _ => (false, "_ja"),
        };
        // Year and month in one number, with months counted from 0: March 2024 gives 202402.
        var now = DateTime.Now;
        Language.MakeLangPackTemplate(isJapanese, now.Year * 100 + now.Month - 1, out var file, out var original, out var copy, true);
        file = file.Replace("_ja", ending);
        var folder = Path.GetFullPath(Path.Combine(Machine.DataFolder, "Localize"));
        Directory.CreateDirectory(folder);
        var name = Path.GetFileNameWithoutExtension(file);
        // Without a copy the template is a single file; otherwise both texts are written under the
        // same name with different endings.
        if (copy == null)
            Write(file, original);
        else
        {
            Write(name + "(org).csv", original);
            Write(name + "(cpy).csv", copy);
        }
        Machine.System.OpenFolder(folder);
        Log.Info($"outputCSV[{folder}]", null);

        // Expects bare \n in the text; a \r already there would be doubled.
        void Write(string fileName, string text) => File.WriteAllText(Path.Combine(folder, fileName), text.Replace("\n", "\r\n"));
    }

    void DrawSheets(Graphics g, int width, int height)
    {
        // 28 for each sheet and 24 for the title: 3 sheets make 108, so the window starts 54 above
        // the middle.
        var (x, y) = (width / 2 - 111, height / 2 - (28 * sheets_.Length + 24) / 2);
        DrawWindow(g, x, y, 222, 28 * sheets_.Length + 24);
        DrawText(g, accessID_, x, y, 222, 20, TitleColor, 0);
        for (var i = 0; i < sheets_.Length; i++)
        {
            var (row, isSelected) = (y + 24 + 28 * i, i == sheetSelect_);
            DrawBar(g, x + 16, row + 6, 188, isSelected ? 2 : 1);
            DrawLanguageTitle(g, sheets_[i], x, row, 220, isSelected);
            // The row number sits in the lower half of the value and the type above it;
            // SetTouchValue gets them apart and selects the row.
            AddTouch(ID_DLGCMD, x, row, 220, 28, i | VALUE_SELMENU, null);
        }
    }

    void DrawLoading(Graphics g, int width, int height)
    {
        if (th_ != null)
        {
            var (left, top) = (width / 2 - 100, height / 2 - 55);
            DrawWindow(g, left, top, 200, 110);
            DrawText(g, LT("メッセージ"), left, top, 200, 21, TitleColor, 0);
            // Zero to three dots, changing after 8 updates. A round takes 32, which divides
            // FRAME_MAX, so the wrap of frame_ doesn't show.
            DrawText(g, LT("通信中") + new string('.', frame_ / 8 % 4), left, top + 21, 200, 89, TextColor, 6);
        }
        else if (thSuccess_)
        {
            var (x, y) = (width / 2 - 112, height / 2 - 100);
            DrawWindow(g, x, y, 224, 200);
            DrawText(g, LT("メッセージ"), x, y, 224, 21, TitleColor, 0);
            TextLayout.Draw(g, preview_, x, y + 25, 224, 147, Graphics.BLACK, 0, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_TOP, false);
            DrawBar(g, x + 52, y + 178, 120, 2);
            DrawLabel(g, "Load Start", x + 52, y + 178, 120, true);
            // Carries no value, so a touch changes no selection; lifting the finger clicks
            // KEY_SELECT, which UpdateLoading takes as the order to install.
            AddTouch(ID_DLGCMD, x + 52, y + 172, 120, 28, null);
        }
    }

    public override int GetTouchValue(int type, int index) => (type & ~0xFFFF) == VALUE_SELMENU ? sheetSelect_ : base.GetTouchValue(type, index);

    public override void SetTouchValue(int type, int value)
    {
        if ((type & ~0xFFFF) == VALUE_SELMENU)
            sheetSelect_ = value;
        else
            base.SetTouchValue(type, value);
    }

    /// <summary>No touch reaches the game below.</summary>
    public override bool OnTouchEvent(TouchEvent e)
    {
        if (e.component.id == ID_DLGCMD)
            OnTouchDlgCmd(e.type, e.component.value, e);
        return false;
    }
}
