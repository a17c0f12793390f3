using system.form;

namespace system.service;

// A screen that lets games move calls Update with its own update, Draw with its drawing, and hands on its touches.
partial class Migration
{
    const int DLGID_MIG_CANCEL = 900;

    /// <summary>Milliseconds between two questions to the service.</summary>
    const int PollInterval = 10_000;

    const int ButtonTouch = GameView.ID_DLGSEL;
    const int ButtonValue = 20180622;

    static readonly int noticeColor = Graphics.GetColorOfRGB(0, 60, 120);

    protected int CANCEL_SOFT_KEY = AppData.SOFT_MODORU;

    SubForm dialog_;
    long migrationCheckTime_;

    /// <returns>False: the game is on its way, and the screen should leave the keys alone.</returns>
    public bool Update(FormBase form)
    {
        if (dialog_ != null)
        {
            var isCalledOff = dialog_.result_ == 0;
            dialog_ = null;
            if (isCalledOff)
                form.Push(MigrationForm.CreateMigrationThread(MigrationForm.THMODE_MIG_CANCEL, Code));
        }
        if (!IsMigrationStarted())
            return true;

        form.SetSoftLabel(AppData.softLabels_[AppData.SOFT_NONE], AppData.softLabels_[CANCEL_SOFT_KEY], "", "");
        if (apdat_.IsPushSoftLabel(CANCEL_SOFT_KEY))
        {
            CallOff(form);
            return true;
        }
        var now = JSystem.CurrentTimeMillis();
        if (migrationCheckTime_ == 0)
            migrationCheckTime_ = now;
        if (fm_.GetTopForm() == form && now - migrationCheckTime_ > PollInterval)
        {
            migrationCheckTime_ = now;
            form.Push(MigrationForm.CreateMigrationThread(MigrationForm.THMODE_MIG_STATE, Code));
        }
        return false;
    }

    void CallOff(FormBase form)
    {
        if (migSave_.ints[MIGSAVEI_FORCE_MIGRATION] == 1)
        {
            form.Push(MigrationForm.CreateMigrationThread(MigrationForm.THMODE_MIG_CANCEL, Code));
            return;
        }
        dialog_ = SubForm.MakeDialog(VantoText.LT("データ移行を中止します"), VantoText.LT(SubForm.BUTTONSTR_HAI_IIE), 1);
        dialog_.dialogId_ = DLGID_MIG_CANCEL;
        form.Push(dialog_);
    }

    /// <returns>True: there was nothing to tell.</returns>
    public bool Draw(Graphics g)
    {
        if (!IsMigrationStarted())
            return true;
        var view = GameView.GetInstance();
        var (x, y) = (view.GetGameWidth() / 2 - 105, (view.GetGameHeight() - 160) / 2 + 120);
        g.SetColor(AppData.COLOR_WHITE);
        MigrationForm.FillArcRect(g, x, y, 210, 80, 3);
        g.SetColor(noticeColor);
        MigrationForm.FillArcRect(g, x + 2, y + 2, 206, 76, 2);
        var text = State == VantoBase.MIGRATION_START
            ? "移行先の端末を起動して、\nﾃﾞｰﾀｺｰﾄﾞを入力してください。\n\nﾃﾞｰﾀｺｰﾄﾞ『<co=255,255,0><0></co>』"
            : "データの移行が完了しました。\nこちらのアプリは削除して下さい。\nﾃﾞｰﾀｺｰﾄﾞ『<0>』";
        TextLayout.Draw(g, VantoText.LT(text, Code), x + 5, y + 5, 200, 70, AppData.COLOR_WHITE, 6, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        return false;
    }

    /// <summary>Opens the screen that sends and receives games. Draws nothing while there is no service.</summary>
    /// <param name="scale">Not used.</param>
    public static void DrawButton(Graphics g, int x, int y, float scale)
    {
        if (Config.SERVICE_DEV + Config.SERVICE_PUB == "" || R.Library.Dazorovu.ButtonMigration is not { } button)
            return;
        LibraryButton.Draw(g, button, x, y, ButtonTouch, ButtonValue);
    }

    /// <returns>True: it was not for the button.</returns>
    public static bool OnTouchEvent(TouchEvent e)
    {
        if (e.component.id != ButtonTouch || e.component.value != ButtonValue)
            return true;
        if (e.type == TouchEvent.TYPE_UP)
            FormManager.GetInstance().Push(MigrationForm.CreateMigration());
        return false;
    }
}
