namespace system.form;

/// <summary>
/// Sends the game to the service, which gives a code for it, or fetches one with such a code. It also opens for a moment to ask
/// the service how a move stands, or to call it off. Beside this file: .Worker (what waits for the service), .Draw.
/// </summary>
public partial class MigrationForm() : MyFormBase(FORMID_MIGRATION)
{
    public const int FORMID_MIGRATION = 915;

    const int DLGID_MIG_START = 901;

    /// <summary>A touch that selects a row.</summary>
    const int KEY_VALUE_MIGRATION_SELECT = 8192000;

    // The two rows.
    const int Send = 0, Receive = 1;

    const int LongestCode = 12;

    static readonly MyMigration mig_ = MyMigration.GetInstance();

    /// <summary>A game has arrived in this run of the program.</summary>
    static bool migrationReboot_;

    int frame_, migrationSelect_;

    /// <summary>What to do at once, and then close; -1 shows the rows.</summary>
    int thExeOrderMode_ = -1;
    string thExeOrderArg_;

    /// <summary>A game that the player's account knows of.</summary>
    string accountUserId_ = "", accountUserCode_ = "";

    /// <summary>Seconds; 0 for none.</summary>
    long accountTimeStamp_;

    public static MigrationForm CreateMigration() => new();
    public static MigrationForm CreateMigrationThread(int thMode, string arg) => new() { thExeOrderMode_ = thMode, thExeOrderArg_ = arg };

    public static bool GetMigrationReboot() => migrationReboot_;
    public static bool IsMigrationStart() => Migration.IsMigrationStarted();

    public override string ToString() => "MigrationForm:" + thExeOrderMode_;
    public override bool CheckMainWindow() => false;

    public override int GetTouchValue(int type, int index) =>
        (type & ValueTypes) == KEY_VALUE_MIGRATION_SELECT ? migrationSelect_ : base.GetTouchValue(type, index);

    public override void SetTouchValue(int type, int value)
    {
        if ((type & ValueTypes) == KEY_VALUE_MIGRATION_SELECT)
            migrationSelect_ = value;
        else
            base.SetTouchValue(type, value);
    }

    public override bool Init()
    {
        base.Init();
        VantoService.Open();
        thState_ = THSTATE_NONE;
        if (thExeOrderMode_ != -1)
            ThreadStart(thExeOrderMode_, thExeOrderArg_);
        else if (VantoService.GetInstance().IsLogin() && VantoAccount.IsLogined && accountUserId_ == "")
            ThreadStart(THMODE_MIG_ACCOUNTT, null);
        SetSoftLabel();
        return true;
    }

    void SetSoftLabel() =>
        SetSoftLabel("", AppData.softLabels_[thState_ == THSTATE_RUN ? AppData.SOFT_NONE : AppData.SOFT_MODORU], "", "");

    public override bool Update()
    {
        base.Update();
        frame_ = (frame_ + 1) % int.MaxValue;
        if (dialog_ != null)
        {
            var isYes = dialog_.dialogId_ == DLGID_MIG_START && dialog_.result_ == 0;
            dialog_ = null;
            if (isYes)
                ThreadStart(THMODE_MIG_START, null);
        }
        if (thState_ == THSTATE_NONE)
            UpdateMenu();
        else if (thState_ != THSTATE_RUN)
            EndWork();
        SetSoftLabel();
        return true;
    }

    void UpdateMenu()
    {
        if (!Active())
            return;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP) || canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            migrationSelect_ ^= 1;
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            if (migrationSelect_ == Receive)
                ChooseGame();
            else
            {
                Push(VantoText.LT("ゲームデータの移行を始めます"), LT(SubForm.BUTTONSTR_HAI_IIE));
                dialog_.dialogId_ = DLGID_MIG_START;
            }
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    /// <summary>The one that the account knows of, or one whose code the player has.</summary>
    void ChooseGame()
    {
        if (!VantoAccount.IsLogined || accountTimeStamp_ < 1)
        {
            AskForCode();
            return;
        }
        var date = DateTimeOffset.FromUnixTimeSeconds(accountTimeStamp_).LocalDateTime.ToString("yyyy'/'MM'/'dd HH':'mm':'ss");
        var question = new Dialog(Dialog.DIALOG_YESNOCANCEL, VantoText.LT("データ受信"));
        question.SetButtons([VantoText.LT("ｺｰﾄﾞ入力"), LT("いいえ"), LT("はい")]);
        question.SetText(VantoText.LT("最終更新[<0>]<br>ヴァントアカウントに紐づいたデータが見つかりました。<br>このデータで復元しますか?", date));
        question.Show(answer =>
        {
            // The buttons answer in this order, whatever they say.
            if (answer == Dialog.BUTTON_YES)
                AskForCode();
            else if (answer == Dialog.BUTTON_CANCEL)
                ThreadStart(THMODE_MIG_READ, accountUserCode_);
        });
    }

    void AskForCode() =>
        new panel.InputPanel(VantoText.LT("ﾃﾞｰﾀｺｰﾄﾞを入力して下さい"), "", LongestCode, 1, VantoText.LT("ﾃﾞｰﾀｺｰﾄﾞ")).Show(canvas_, code =>
        {
            if (code != null)
                ThreadStart(THMODE_MIG_READ, code);
        });
}
