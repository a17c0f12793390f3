namespace vanto.nexa.system;

/// <summary>What a backup holds, null when there is nothing to keep.</summary>
public delegate byte[] BackupDelegate();

// Copies of the player's data on a server of its own: every few days, and when somebody asks for one.
partial class VantoBase
{
    const int Hour = 60 * 60 * 1000;
    const int AfterBackup = 180_000, AfterNothing = 30_000;
    /// <summary>Rest after one failure, after two, and so on.</summary>
    static readonly int[] AfterFailure = [Hour / 12, Hour / 6, Hour / 2, Hour];

    BackupDelegate backupMethod_;
    /// <summary>Milliseconds. None by themselves with 0 or less.</summary>
    long autoBackupInterval_;
    volatile JThread thBackupThread_;
    int failedBackupCount_;
    int lastBackupCheck_;
    /// <summary>Counts the wishes: one that comes during a backup is for the next.</summary>
    int backupWishes_;

    static int Now => (int)(ClockTime.GetTime() / 1000);

    /// <summary>A backup every three to seven days: not all players on the same one.</summary>
    public void SetBackupMethod(BackupDelegate method) =>
        SetBackupMethod(method, 72 * Hour + (uint)new JRandom().NextInt() % (96 * Hour));

    public void SetBackupMethod(BackupDelegate method, long autoBackupInterval)
    {
        (backupMethod_, autoBackupInterval_) = (method, autoBackupInterval);
        if (autoBackupInterval > 0)
            UiThread.Run(() =>
            {
                if (PreferenceStore.HasKey(BACKUP_INTERVAL_PREF))
                    return;
                PreferenceStore.SetInt(BACKUP_INTERVAL_PREF, (int)(autoBackupInterval / 1000));
                PreferenceStore.Save();
            });
    }

    /// <summary>Makes one as soon as possible.</summary>
    public void BackupUploadReserve()
    {
        Interlocked.Increment(ref backupWishes_);
        SetBackupReserve();
    }

    static void SetBackupReserve() => UiThread.Run(() =>
    {
        PreferenceStore.SetInt(BACKUP_RESERVE_PREF, 1);
        PreferenceStore.Save();
    });

    public long GetLastBackupTime() => (long)UiThread.Run(() => PreferenceStore.GetInt(BACKUP_LASTDATE_PREF) * 1000L);

    /// <summary>In every frame: starts a backup when its time has come.</summary>
    public void UpdateBackupReserve()
    {
        if (thBackupThread_ is not null || !start_ || backupMethod_ == null || lastBackupCheck_ == Now)
            return;
        lastBackupCheck_ = Now;
        if (autoBackupInterval_ > 0 && IsAutoBackup)
            CheckAutoBackup(Now);
        if (PreferenceStore.GetInt(BACKUP_RESERVE_PREF) != 1)
            return;
        thBackupThread_ = new JThread(RunBackup);
        thBackupThread_.Start();
    }

    void CheckAutoBackup(int now)
    {
        var passed = PreferenceStore.HasKey(BACKUP_LASTTIME_PREF) ? now - PreferenceStore.GetInt(BACKUP_LASTTIME_PREF) : -1;
        if (passed >= 0 && passed <= PreferenceStore.GetInt(BACKUP_INTERVAL_PREF, (int)(autoBackupInterval_ / 1000)))
            return;
        // Below 0 the clock went back, or this is the first time: the interval begins now.
        if (passed >= 0)
        {
            PreferenceStore.SetInt(BACKUP_RESERVE_PREF, 1);
            PreferenceStore.DeleteKey(BACKUP_INTERVAL_PREF);
        }
        PreferenceStore.SetInt(BACKUP_LASTTIME_PREF, now);
        PreferenceStore.Save();
    }

    /// <summary>One backup and the rest behind it, during which no other begins.</summary>
    void RunBackup()
    {
        var rest = AfterNothing;
        try
        {
            if (BackupUpload())
                (failedBackupCount_, rest) = (0, AfterBackup);
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info("Backup", e);
            rest = AfterFailure[Math.Min(failedBackupCount_++, AfterFailure.Length - 1)];
        }
        try
        {
            JThread.Sleep(rest);
        }
        finally
        {
            thBackupThread_ = null;
        }
    }

    /// <summary>Makes a backup now. It stays reserved until the server has it.</summary>
    /// <returns>False: there is nothing to keep.</returns>
    public bool BackupUpload()
    {
        var wishes = backupWishes_;
        if (GetBackup() is not { } data)
            return false;
        ConnectSaveSet(data);
        UiThread.Run(() =>
        {
            PreferenceStore.SetInt(BACKUP_LASTDATE_PREF, Now);
            PreferenceStore.SetInt(BACKUP_LASTTIME_PREF, Now);
            if (wishes == backupWishes_)
                PreferenceStore.DeleteKey(BACKUP_RESERVE_PREF);
            PreferenceStore.Save();
        });
        Save();
        return true;
    }

    byte[] GetBackup()
    {
        try
        {
            return backupMethod_?.Invoke();
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info("Backup", e);
            return null;
        }
    }

    static string SaveServer => Required(IsDevelopment ? Config.SAVE_DEV : Config.SAVE_PUB);

    /// <summary>The server that keeps this player's saves, "" for the usual one.</summary>
    public string ConnectSaveServer() =>
        ToText(Connect(SaveServer + "cgi/server.php" + MakeQuery("pid", Config.PID) + MakeQuery("userid", GetUserId())));

    public void ConnectSaveSet(byte[] data)
    {
        var body = Compress(data, true);
        var host = ConnectSaveServer();
        Connect((host == "" ? SaveServer : $"https://{host}/") + "cgi/savedata.php" + MakeQuery("mode", "set")
            + MakeQuery("pkg", VantoPlugin.GetPackageName()) + MakeQuery("userid", Config.PID == 33 ? GetNetUserId() : GetUserId()), body);
    }

    /// <summary>Puts "ZIP" in front of data that has become smaller. Other data stays as it is.</summary>
    /// <param name="verify">Makes sure that it comes back whole.</param>
    public static byte[] Compress(byte[] data, bool verify)
    {
        if (data is not { Length: > 0 })
            return data;
        try
        {
            var compressed = Compressor.Compress(data);
            if (compressed.Length < data.Length && (!verify || data.AsSpan().SequenceEqual(Compressor.Expand(compressed))))
                return [.. "ZIP"u8, .. compressed];
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info("Backup", e);
        }
        return data;
    }

    /// <summary>Null when the data is damaged.</summary>
    public static byte[] Expand(byte[] data) => data is [(byte)'Z', (byte)'I', (byte)'P', _, ..] ? Compressor.Expand(data[3..]) : data;
}
