namespace vanto.nexa.ui;

// For games whose save is a record of blocks. A manual save packs them at once. An auto-save packs them on a thread of its
// own while the game goes on: twice, until both packings agree.
partial class SaveRecorder
{
    /// <summary>Packs one block. An auto-save calls it beside the running game: it may only read.</summary>
    public delegate byte[] PackMethod(int id);
    public delegate void PreSaveMethod();

    /// <param name="save">The finished record.</param>
    public delegate void PostSaveMethod(byte[] save);
    public delegate void PrePackMethod();
    public delegate void PostPackMethod(byte[][] data);

    readonly Lock asLock_ = new();
    PropertyBase asProperty_;
    PackMethod asPackMethod_;
    PreSaveMethod asPreSaveMethod_;
    PostSaveMethod asPostSaveMethod_;
    PrePackMethod asPrePackMethod_;
    PostPackMethod asPostPackMethod_;

    /// <summary>Shows how the auto-save went.</summary>
    bool asLog_;

    /// <summary>Asked to start over, and to stop.</summary>
    volatile bool asRedo_, asCancel_;

    /// <summary>The packed data may still be thrown away because the player went elsewhere.</summary>
    volatile bool asCheckSaveForm_;
    volatile JThread asThread_;

    /// <summary>The screens over which an auto-save may run.</summary>
    volatile FormBase[] asForms_ = [];

    public bool IsBreak() => asCancel_ || asRedo_;
    public bool IsAutoSaving() => asThread_ is not null && asCheckSaveForm_ && CheckSaveForm();

    public bool CheckSaveForm() =>
        FormManagerBase.GetInstance()?.GetTopForm() is { } top && Array.IndexOf(asForms_, top) >= 0;

    /// <summary>Stops an auto-save and waits until its thread has ended.</summary>
    public void CancelAutoSave()
    {
        asCancel_ = true;
        try
        {
            if (IApplication.GetCurrentApp() is { } app)
                app.Wait(() => asThread_ is null, 1, 0);
        }
        finally
        {
            asCancel_ = false;
        }
    }

    /// <param name="property">Its blocks give their number; what they hold is not changed.</param>
    /// <param name="log">Shows how it went.</param>
    public void SaveGame(bool auto, PropertyBase property, PackMethod packMethod, PreSaveMethod preSaveMethod,
        PostSaveMethod postSaveMethod, PrePackMethod prePackMethod, PostPackMethod postPackMethod, bool log)
    {
        if (!auto || IApplication.GetCurrentApp().IsTermination())
        {
            CancelAutoSave();
            SaveAtOnce(property, packMethod, preSaveMethod, postSaveMethod, prePackMethod, postPackMethod);
            return;
        }

        var forms = FormManagerBase.GetInstance();
        asForms_ = [.. Enumerable.Range(0, forms.GetFormsNum()).Select(forms.GetForm).Where(form => form.IsAlive())];
        lock (asLock_)
        {
            asRedo_ = asThread_ is not null;
            if (asRedo_)
                return;
            (asProperty_, asPackMethod_, asLog_) = (property, packMethod, log);
            (asPreSaveMethod_, asPostSaveMethod_) = (preSaveMethod, postSaveMethod);
            (asPrePackMethod_, asPostPackMethod_) = (prePackMethod, postPackMethod);
            asThread_ = new JThread(AutoSaveRun);
            asThread_.Start();
        }
    }

    static void SaveAtOnce(PropertyBase property, PackMethod packMethod, PreSaveMethod preSaveMethod,
        PostSaveMethod postSaveMethod, PrePackMethod prePackMethod, PostPackMethod postPackMethod)
    {
        var bins = property.bins;
        var old = (byte[][])bins.Clone();
        try
        {
            preSaveMethod?.Invoke();
            prePackMethod?.Invoke();
            for (var id = 0; id < bins.Length; id++)
                bins[id] = packMethod(id);
            postPackMethod?.Invoke(bins);
            postSaveMethod?.Invoke(property.ToByteArray());
        }
        finally
        {
            old.CopyTo(bins, 0);
        }
    }

    void AutoSaveRun()
    {
        try
        {
            do
                AutoSaveCycle();
            while (GoesOn());
        }
        catch (Exception e)
        {
            asThread_ = null;
            if (e is ThreadEnd)
                throw;
            Log.Error(e);
            if (asLog_)
                VantoPlugin.ShowToast(e.ToString(), 0);
        }
    }

    /// <summary>Asked to start over. If not, this thread counts as ended, and the next request starts another one.</summary>
    bool GoesOn()
    {
        lock (asLock_)
        {
            if (asRedo_ && !asCancel_)
                return true;
            asThread_ = null;
            return false;
        }
    }

    void AutoSaveCycle()
    {
        asRedo_ = false;
        asCheckSaveForm_ = true;
        var start = JSystem.CurrentTimeMillis();
        PreSaveGame();
        asPreSaveMethod_?.Invoke();
        // What was asked for until here is part of what comes now.
        asRedo_ = false;
        if (asCancel_)
            return;

        var packStart = JSystem.CurrentTimeMillis();
        var log = new AutoSaveLogData();
        var data = MakeSaveData(asProperty_, ref log);
        var packTime = JSystem.CurrentTimeMillis() - packStart;
        if (data == null || !CheckSaveForm() || IsBreak())
            return;

        asCheckSaveForm_ = false;
        asPostSaveMethod_?.Invoke(data.ToByteArray());
        PostSaveGame();
        if (!IsBreak() && asLog_)
            VantoPlugin.ShowToast(log.GetText(packTime, JSystem.CurrentTimeMillis() - start), 0);
    }
}
