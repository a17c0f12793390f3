using System.Net;
using vanto.nexa.analytics;
using vanto.nexa.mono;
using vanto.nexa.system.notification.ui;

namespace vanto.nexa.system;

// The start: steps one after the other, on a thread of their own.
partial class VantoBase
{
    const string LOGIN = "login", APPLIST = "applist", START = "start", END = "end";

    /// <summary>Once, before <see cref="Start"/>.</summary>
    /// <param name="devHost">The service for those who develop.</param>
    /// <param name="data">What <see cref="Write"/> gave, null at the first start.</param>
    /// <param name="networkLevel">One of the NETLEVEL constants.</param>
    public void Init(int ver, string devHost, string pubHost, byte[] data, int networkLevel)
    {
        if (init_)
            return;
        var forgets = UiThread.Run(() => PreferenceStore.GetInt(PREF_RESET)) is 1;
        Finish();
        (appliVersion_, networkLevel_, publicHost_, developHost_, accountType_) = (ver, networkLevel, pubHost, devHost, -1);
        SetCounters([], []);
        AddSteps();
        LoadAppList();
        Load(forgets ? null : data);

        if (!ChooseServers())
        {
            init_ = true;
            return;
        }
        if (startCount_ == 0)
            AccessCounter(ACCESSCOUNT_COMMON, "first_boot", 1, false);
        AccessCounter(ACCESSCOUNT_COMMON, "boot", 1, false);
        if (startCount_ < int.MaxValue)
            startCount_++;
        init_ = true;
        Save();
        if (forgets)
            UiThread.Run(() =>
            {
                PreferenceStore.DeleteKey(PREF_RESET);
                PreferenceStore.Save();
            });
    }

    void AddSteps()
    {
        (prgStart_[0], prgStart_[1], processNow_, processList_) = (0, 0, 0, []);
        AddStartProcess(LOGIN, 2);
        AddStartProcess(APPLIST);
        AddStartProcess(START);
        var count = processList_.Count;
        OnInit();
        processProgressOn_ = processList_.Count > count;
        AddStartProcess(END);
    }

    public void AddStartProcess(string name) => AddStartProcess(name, 1);
    public void AddStartProcess(string name, int taskCount) => AddStartProcess(name, taskCount, taskCount);
    public void AddStartProcess(string name, int taskCount, int weight) =>
        processList_.Add(new() { Name = name, TaskCount = taskCount, Weight = weight });

    /// <summary>Public or development servers: the account decides, and without one the build.</summary>
    /// <returns>False: a developer has called it off, and the program ends.</returns>
    bool ChooseServers()
    {
        if (accountType_ == 1 && IsDevelopment && !offlineMode_)
        {
            if (AskForPublicServers() is not { } goesPublic)
            {
                EndProgram();
                return false;
            }
            if (!goesPublic)
                accountType_ = 0;
        }
        else if (accountType_ == 0 && !IsDevelopment && !offlineMode_)
            ShowMessage(Dialog.DIALOG_INFO, "開発サーバーのユーザーIDです。\n開発サーバーへ接続します。");

        var isPublic = accountType_ == -1 ? !IsDevelopment : accountType_ == 1;
        COMMON_SERVER = isPublic ? Config.COM_PUB : Config.COM_DEV;
        host_ = ToHost(isPublic ? publicHost_ : developHost_);
        return true;
    }

    /// <returns>Null: neither of them.</returns>
    static bool? AskForPublicServers()
    {
        if (Config.GUI_DIALOG)
        {
            ShowMessage(Dialog.DIALOG_INFO, "本番サーバーのユーザーIDです。\n本番サーバーへ接続します。");
            return true;
        }
        while (true)
        {
            var answer = ShowMessage(Dialog.DIALOG_YESNOCANCEL, "本番サーバーのユーザーIDです。\n本番サーバーへ接続しますか？");
            if (answer == Dialog.BUTTON_CANCEL)
                return null;
            var isPublic = answer == Dialog.BUTTON_YES;
            if (ShowMessage(Dialog.DIALOG_YESNO, isPublic ? "本番サーバーへ接続します。" : "開発サーバーへ接続します。") == Dialog.BUTTON_YES)
                return isPublic;
        }
    }

    static int ShowMessage(int type, string text)
    {
        var dialog = new Dialog(type, "ﾒｯｾｰｼﾞ");
        dialog.SetText(text);
        return dialog.Show();
    }

    /// <summary>With scheme and a "/" at its end, null when no host is set.</summary>
    static string ToHost(string host) =>
        string.IsNullOrEmpty(host) ? null : Http.GetHttpsUrl(AddScheme(host) + (host.EndsWith('/') ? "" : "/"));

    /// <summary>Runs all steps and waits for them: not for the thread that draws. After an error the next call goes on with the step that failed.</summary>
    public void Start()
    {
        VantoPlugin.LogAndroidOnly("[VantoBase.Start] 1");
        if (!init_)
            throw new Exception("VantoServiceが初期化されていません");
        if (start_)
            return;
        prgStart_[0] = prgStart_[1] = 0;
        if (!offlineMode_ && networkLevel_ > NETLEVEL_LOW && !AwaitNetwork())
        {
            EndProgram();
            return;
        }
        if (!offlineMode_ && IsDevelopment && Uri.TryCreate(publicHost_, UriKind.Absolute, out var uri) && IPAddress.TryParse(uri.Host, out _))
            VantoPlugin.ShowToast($"『{uri.Host}』は海外でブロックされる可能性があります。\n別の名前でドメインを登録しましょう。", 1);
        for (; processNow_ < processList_.Count; processNow_++)
        {
            VantoPlugin.LogAndroidOnly("[VantoBase.Start] " + processList_[processNow_].Name);
            RunStep(processList_[processNow_].Name);
        }
    }

    void RunStep(string name)
    {
        switch (name)
        {
            case LOGIN:
                ConnectLogin(false, networkLevel_ >= NETLEVEL_HIGH || networkLevel_ == NETLEVEL_MIDDLE && !CheckNetwork());
                SetSystemStartProgress(50);
                break;
            case APPLIST:
                UpdateAppList();
                SetSystemStartProgress(100);
                break;
            case START:
                OnStart();
                break;
            case END:
                SetOnStartProgress(100);
                start_ = true;
                AnalyticsTracker.DispatchPageView();
                break;
            default:
                OnStart(name);
                break;
        }
    }

    /// <summary>The machine has a network, whether or not anybody answers.</summary>
    public bool CheckNetwork() => Machine.System.HasNetwork;

    /// <returns>False: the player gives up.</returns>
    bool AwaitNetwork()
    {
        for (var tries = 0; !CheckNetwork(); tries++)
        {
            if (tries > 0)
                JThread.Sleep(500);
            if (!HttpObject.AsksToRetry("ネットワークが検出されませんでした。", "Network was not detected. "))
                return false;
        }
        return true;
    }

    static void EndProgram() => UiThread.Run(() =>
    {
        FormManagerBase.GetInstance()?.RemoveAllForms();
        IApplication.GetCurrentApp()?.Terminate();
    });

    public void Restart() => Restart("");

    /// <summary>Starts anew as another player. Nothing that was saved of the service is taken over.</summary>
    public void Restart(string userId)
    {
        var wasInit = init_;
        ExecuteAsyncConnects();
        Reset();
        if (!wasInit)
            return;
        init_ = start_ = login_ = false;
        (userId_, friendId_, netUserId_, flag_) = (userId, "", "", 0);
        UiThread.Run(() => Init(appliVersion_, developHost_, publicHost_, null, networkLevel_));
        if (IApplication.GetCurrentApp()?.IsTermination() == true)
            return;
        Start();
        Save();
    }

    /// <summary>The next <see cref="Init"/> forgets the saved state.</summary>
    public void Reset() => UiThread.Run(() =>
    {
        PreferenceStore.SetInt(PREF_RESET, 1);
        PreferenceStore.Save();
    });

    public void Reboot() => init_ = false;

    // Progress never goes back.
    public void SetSystemStartProgress(int progress) => prgStart_[0] = Math.Max(prgStart_[0], Math.Min(100, progress));
    public void SetOnStartProgress(int progress) => prgStart_[1] = Math.Max(prgStart_[1], Math.Min(100, progress));

    /// <summary>Percent.</summary>
    public int GetStartProgress()
    {
        if (!processProgressOn_)
            return (prgStart_[0] + prgStart_[1]) / 2;
        int done = 0, all = 0;
        for (var i = 0; i < processList_.Count; i++)
        {
            var step = processList_[i];
            all += step.Weight;
            if (i < processNow_)
                done += step.Weight;
            else if (i == processNow_ && step.TaskCount != 0)
                done += step.Weight * step.TaskIndex / step.TaskCount;
        }
        return all == 0 ? 0 : 100 * done / all;
    }

    public bool IsInit() => init_;
    public bool IsStart() => start_;
    public bool IsLogin() => login_;

    /// <summary>Backups may be made by themselves.</summary>
    public bool IsAutoBackup
    {
        get => UiThread.Run(() => PreferenceStore.GetInt(BACKUP_AUTO_PREF, 1)) is 1;
        set => UiThread.Run(() =>
        {
            PreferenceStore.SetInt(BACKUP_AUTO_PREF, value ? 1 : 0);
            PreferenceStore.Save();
        });
    }

    /// <summary>Tells whether a game is being played: messages of the system are for the time when it is not.</summary>
    public void SetGameState(bool playing)
    {
        if (isPlaying_ == playing)
            return;
        isPlaying_ = playing;
        if (playing)
            NotifyManager.GetInstance()?.DoCancel();
        else
            NotifyManager.GetInstance()?.DoNotify();
    }

    public bool IsGamePlaying() => isPlaying_;

    /// <summary>Offers that pay the player; null without any.</summary>
    public static Tapjoy GetTapjoy() => (Tapjoy)UiThread.Run(() => SceneObject.Find("Main")?.Components.OfType<Tapjoy>().FirstOrDefault());
}
