namespace system.form;

/// <summary>
/// Opens the language picker and puts the player's choice to work. A screen that offers this draws the button and hands on the
/// touches that it gets. Beside this file: .Packs (languages that players translate).
/// </summary>
public partial class LanguageForm() : MyFormBase(FORMID_LANGUAGE)
{
    public const int FORMID_LANGUAGE = 908;

    /// <summary>The button's touch area.</summary>
    const int ButtonTouch = GameView.ID_DLGSEL;
    const int ButtonValue = 20160614;

    const string CustomPack = "_custom_lang_pack.csv";

    // What the system's own picker may answer in place of a language. The game's never does.
    public const int AnswerDownload = -1, AnswerTemplate = -2, AnswerWebPage = -3;

    // What that picker may offer.
    const int ModeAll = 0, ModeAfterFailure = 1, ModeNoCreation = 2;

    /// <summary>Translators have been warned, or need not be.</summary>
    static bool warningTextLayout_;

    /// <summary>Told after the language has changed.</summary>
    static ThreadStart callback_;

    /// <summary>Where the player's own pack comes from, as entered last.</summary>
    static string langDownloadUrl_;

    /// <summary>Name of each language as it calls itself, and its file.</summary>
    string[][] languages_;
    bool start_;
    int mode_ = ModeAll;

    /// <param name="anchor">To which edges of the view the button keeps its distance.</param>
    public static void DrawButton(Graphics g, ThreadStart callback, int anchor)
    {
        const int distance = 20;
        var view = GameView.GetInstance();
        var (width, height) = (view.GetGameWidth(), view.GetGameHeight());
        var x = BitUtil.Check(anchor, Graphics.ANCHOR_CENTER) ? width / 2 : BitUtil.Check(anchor, Graphics.ANCHOR_RIGHT) ? width - distance : distance;
        var y = BitUtil.Check(anchor, Graphics.ANCHOR_MIDDLE) ? height / 2 : BitUtil.Check(anchor, Graphics.ANCHOR_BOTTOM) ? height - distance : distance;
        DrawButton(g, x, y, callback);
    }

    /// <summary>Draws nothing where there is only one language.</summary>
    public static void DrawButton(Graphics g, int x, int y, ThreadStart callback)
    {
        if (!Language.IsLanguageSwitch() || R.Library.Dazorovu.ButtonLanguage is not { } button)
            return;
        callback_ = callback;
        LibraryButton.Draw(g, button, x, y, ButtonTouch, ButtonValue);
        g.PushOrigin(0, 0, false);
        Language.DrawNewLanguage(g, x, y, -1, 8);
        g.PopOrigin();
        if (Config.DEBUG && !warningTextLayout_)
            WarnOfTextLayout();
    }

    static void WarnOfTextLayout()
    {
        warningTextLayout_ = true;
        if (!Graphics.IsAutoTextLayout())
            VantoPlugin.ShowToast("自動テキストレイアウトが無効になっています。\nGraphics.SetAutoTextLayout() を使って有効にする事を推奨します。", 0);
    }

    /// <returns>True: it was not for the button.</returns>
    public static new bool OnTouchEvent(TouchEvent e)
    {
        if (e.component.id != ButtonTouch || e.component.value != ButtonValue)
            return true;
        if (e.type == TouchEvent.TYPE_UP)
            FormManagerBase.GetInstance().Push(new LanguageForm());
        return false;
    }

    public override bool Init()
    {
        base.Init();
        if (mode_ == ModeAll && !Language.IsLanguageCreate())
            mode_ = ModeNoCreation;
        return true;
    }

    public override bool Update()
    {
        base.Update();
        if (!start_)
        {
            start_ = true;
            languages_ = ListLanguages();
            var current = Math.Max(0, Array.FindLastIndex(languages_, l => l[1] == Language.langPackFile_));
            langDownloadUrl_ ??= Language.GetCustomLanguagePackLocation();
            VantoPlugin.StartLanguagePanel([.. languages_.Select(l => l[0])], current, langDownloadUrl_, mode_);
        }
        else if (VantoPlugin.IsLanguagePanelFinish())
        {
            if (VantoPlugin.GetLanguagePanelResult() is [{ } choice, .. var rest])
                Choose(JInteger.ParseInt(choice), rest.FirstOrDefault());
            Pop();
        }
        return true;
    }

    /// <summary>What comes with the game, and the pack that the player has added.</summary>
    static string[][] ListLanguages()
    {
        var own = ReadCustomPack();
        return own == null ? [.. Language.systemLangPackFiles_] : [.. Language.systemLangPackFiles_, own];
    }

    static string[] ReadCustomPack()
    {
        if (Language.GetCustomLanguagePackLocation() is not { } location || !Storage.Exists(Storage.MEDIA_DATAFOLDER, CustomPack))
            return null;
        try
        {
            var info = Language.GetLanguagePackInfo(Storage.Read(Storage.MEDIA_DATAFOLDER, false, CustomPack));
            return [info.Title + (string.IsNullOrEmpty(info.Author) ? "" : "@" + info.Author), location];
        }
        catch (Exception e)
        {
            Log.Info("The player's own language pack cannot be read", e);
            return null;
        }
    }

    /// <param name="detail">Where to download from, or the language of the template.</param>
    protected void Choose(int choice, string detail)
    {
        switch (choice)
        {
            case AnswerDownload:
                langDownloadUrl_ = detail;
                Push(new HttpForm(Download, UseDownload) { ProcessError = false });
                break;
            case AnswerTemplate:
                Push(new HttpForm((_, data) => SendTemplate(detail == "ja", data), ShowTemplate));
                break;
            case AnswerWebPage:
                Canvas.OpenBrowser(Config.PORTAL_ROOT + "/language_pack_en.html");
                break;
            case >= 0 when choice < languages_.Length && languages_[choice][1] != Language.langPackFile_:
                SetLanguage(languages_[choice][1], null);
                break;
        }
    }

    static void SetLanguage(string file, byte[] pack)
    {
        if (Language.SetLanguagePack(file, pack, true))
            callback_?.Invoke();
    }

    public override bool CheckMainWindow() => false;
    public override string ToString() => "LanguageForm";
}
