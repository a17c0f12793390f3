namespace system.form;

// What waits for the service runs on a thread; the screen looks at its state once in each update.
partial class MigrationForm
{
    public const int THMODE_MIG_START = 2;
    public const int THMODE_MIG_READ = 3;
    public const int THMODE_MIG_CANCEL = 4;
    public const int THMODE_MIG_STATE = 5;
    public const int THMODE_MIG_ACCOUNTT = 6;

    const int THSTATE_NONE = -1;
    const int THSTATE_RUN = 0;
    const int THSTATE_SUCCEED = 1;
    const int THSTATE_FAILURE = 2;

    /// <summary>Seconds that the clocks of account and service may differ by when they tell of the same game.</summary>
    const int SameTime = 60;

    int thMode_;

    /// <summary>Written after everything that the worker has found, and read before it.</summary>
    volatile int thState_ = THSTATE_NONE;
    string thArguments_, thError_;
    object thResult_;

    public void ThreadStart(int thMode, string arg)
    {
        (thMode_, thArguments_, thResult_, thError_) = (thMode, arg, null, null);
        thState_ = THSTATE_RUN;
        new JThread(Run).Start();
    }

    void Run()
    {
        try
        {
            thResult_ = Work(thArguments_);
            thState_ = THSTATE_SUCCEED;
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info(e);
            // The text belongs to the thread that made the request.
            thError_ = e is not IllegalFileException && Http.PopErrorCode() != Http.HTTP_OK ? Http.PopErrorText() : LT("エラーが発生しました");
            thState_ = THSTATE_FAILURE;
        }
    }

    object Work(string code)
    {
        var service = VantoService.GetInstance();
        switch (thMode_)
        {
            case THMODE_MIG_START:
                code = service.ConnectMigrationStart(AppData.MakeTransferPackage()) ?? throw new IOException("The service is switched off.");
                VantoAccountConnect.GetInstance().SendVantoAccountMigData(code);
                return code;
            case THMODE_MIG_READ:
                Take(code);
                return null;
            case THMODE_MIG_CANCEL:
                return service.ConnectMigrationCancel(code);
            case THMODE_MIG_STATE:
                return service.ConnectMigrationState(code);
            case THMODE_MIG_ACCOUNTT:
                return FindGameOfAccount();
            default:
                return null;
        }
    }

    /// <summary>The other machine loses the game only when it is safe on this one.</summary>
    static void Take(string code)
    {
        var service = VantoService.GetInstance();
        var received = AppData.ReadTransferPackage(service.ConnectMigrationRead(code));
        UiThread.Run(() =>
        {
            apdat_.StoreReceived(received, true);
            // From now on it must not write its own state over the one that came.
            service.Reboot();
        });
        try
        {
            service.ConnectMigrationComplete(code);
        }
        // The answer may be lost on its way: better a game on both machines than on none.
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info(e);
        }
    }

    /// <returns>User id, code and time; null when the service no longer has that very game.</returns>
    static string[] FindGameOfAccount()
    {
        if (VantoAccountConnect.GetInstance().GetVantoAccountMigData() is not [var user, var code, var stored])
            return null;
        var time = VantoService.GetInstance().ConnectMigrationCheck(code, int.Parse(user));
        return time >= 1 && Math.Abs(long.Parse(stored) - time) < SameTime ? [user, code, time.ToString()] : null;
    }

    void EndWork()
    {
        var isDone = thState_ == THSTATE_SUCCEED;
        thState_ = THSTATE_NONE;
        var isClosing = thExeOrderMode_ != -1;
        if (!isDone)
            TellFailure();
        else if (thMode_ == THMODE_MIG_READ)
        {
            TellArrival();
            return;
        }
        else if (thMode_ == THMODE_MIG_START)
        {
            mig_.migSave_.strs[Migration.MIGSAVES_MIGRATION_CODE] = (string)thResult_;
            KeepState(VantoBase.MIGRATION_START);
            isClosing = true;
        }
        else if (thMode_ == THMODE_MIG_ACCOUNTT && thResult_ is string[] game)
            (accountUserId_, accountUserCode_, accountTimeStamp_) = (game[0], game[1], long.Parse(game[2]));
        else if (thResult_ is int state && state != mig_.State)
            KeepState(state);
        if (isClosing)
            Pop();
    }

    void TellFailure()
    {
        if (thMode_ == THMODE_MIG_START)
            mig_.migSave_.ints[Migration.MIGSAVEI_FORCE_MIGRATION] = 0;
        // The next question comes by itself.
        if (thMode_ != THMODE_MIG_STATE)
            Push(thError_);
    }

    static void KeepState(int state)
    {
        var save = mig_.migSave_.ints;
        (save[Migration.MIGSAVEI_MIGRATION_STATE], save[Migration.MIGSAVEI_FORCE_MIGRATION]) = (state, 0);
        apdat_.SaveSystem();
    }

    void TellArrival()
    {
        var message = new Dialog(Dialog.DIALOG_INFO, "完了");
        message.SetText(VantoText.LT("データの移行が完了しました。\nアプリを再起動します"));
        message.Show(_ => Restart());
    }

    /// <summary>As after the start of the program, with what has arrived.</summary>
    void Restart()
    {
        migrationReboot_ = true;
        (accountUserId_, accountUserCode_, accountTimeStamp_) = ("", "", 0);
        VantoAccount.Unlink();
        apdat_.LoadSystem();
        formMan_.ChangeCurrentForm(apdat_.frmBoot_, false);
    }
}
