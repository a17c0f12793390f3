namespace vanto.nexa.system;

// The start: steps one after the other, on a thread of their own.
partial class VantoBase
{
    /// <param name="data">What <see cref="Write"/> gave, null at the first start.</param>
    public void Init(int ver, string devHost, string pubHost, byte[] data, int networkLevel)
    {
        (appliVersion_, developHost_, publicHost_, networkLevel_) = (ver, devHost, pubHost, networkLevel);
        host_ = IsDevelopment ? devHost : pubHost;
        init_ = true;
    }

    public void Start() => start_ = true;
    public void Restart() => Restart("");
    public void Restart(string userId) { }
    public void Reset() { }
    public void Reboot() => init_ = false;

    public void AddStartProcess(string name) => AddStartProcess(name, 1, 1);
    public void AddStartProcess(string name, int taskCount) => AddStartProcess(name, taskCount, taskCount);
    public void AddStartProcess(string name, int taskCount, int weight) =>
        processList_.Add(new() { Name = name, TaskCount = taskCount, Weight = weight });

    public void SetSystemStartProgress(int progress) => prgStart_[0] = Math.Max(prgStart_[0], Math.Min(100, progress));
    public void SetOnStartProgress(int progress) => prgStart_[1] = Math.Max(prgStart_[1], Math.Min(100, progress));
    public int GetStartProgress() => (prgStart_[0] + prgStart_[1]) / 2;

    public bool IsInit() => init_;
    public bool IsStart() => start_;
    public bool IsLogin() => login_;

    /// <summary>The machine has a network, whether or not anybody answers.</summary>
    public bool CheckNetwork() => true;

    /// <summary>Backups may be made by themselves.</summary>
    public bool IsAutoBackup
    {
        get => UiThread.Run(() => PlayerPrefs.GetInt(BACKUP_AUTO_PREF, 1)) is 1;
        set => UiThread.Run(() =>
        {
            PlayerPrefs.SetInt(BACKUP_AUTO_PREF, value ? 1 : 0);
            PlayerPrefs.Save();
        });
    }

    /// <summary>Tells whether a game is being played.</summary>
    public void SetGameState(bool playing) => isPlaying_ = playing;
    public bool IsGamePlaying() => isPlaying_;
}
