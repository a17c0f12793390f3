using system.billing;

namespace form;

/// <summary>
/// The first screen: loads the system save, and everything else beside the frame loop while a cart drives along. It runs
/// again when the player changes the language, and then replaces what it loaded before.
/// </summary>
/// <remarks>.Tables, .Packs and .Pictographs are what is loaded; .Atlas chooses pictures for shared pages.</remarks>
public partial class BootForm() : MyFormBase(AppData.FORMID_BOOT), JRunnable
{
    public const int STATE_BOOT = 0;
    public const int STATE_LOAD = 1;
    public const int STATE_ERROR = 3;
    public const int STATE_FINISH = 4;

    public const int IMAGEATLAS_NUM = 1;
    public const int IMAGEATLAS_SIZE = 2048;

    /// <summary>Updates for which the full bar stays when somebody has watched it grow. Nobody waits for one that only flashes by.</summary>
    const int FullBarUpdates = 5;

    /// <summary>Updates from which on the bar was there to be watched: a second.</summary>
    const int WatchedUpdates = 20;

    /// <summary>Pictures that are changed while the game runs, and must have pixels of their own.</summary>
    static readonly string[] ownTextures = ["golf_chip1_06a.png", "golf_course.png"];

    /// <summary>Pictures are being packed onto shared pages, which takes long.</summary>
    public static bool IS_CREATE_IMAGEATLAS;

    /// <summary>The loader writes it last, so that its other results are there when the state changes.</summary>
    volatile int state_;

    /// <summary>Updates that the full bar still stays; 0 while the loader works.</summary>
    volatile int bowWait_;
    Exception e_;
    JThread th_;

    /// <summary>The pack of this screen alone.</summary>
    ResourceManager resLoad_;

    public override bool Init()
    {
        base.Init();
        if (apdat_.sysSave_ == null)
            OpenSystemSave();
        MyBilling.HideBoughtOff();
        app_.SetOrientation(apdat_.sysSave_.ints[AppData.SYSSAVEI_SCREEN_ORIENTATION]);
        Init2();
        return true;
    }

    static void OpenSystemSave()
    {
        try
        {
            if (!apdat_.LoadSystem())
                InitApp();
        }
        catch (IOException e)
        {
            // Without rights, on a medium that can't be written, on a full one: it is always about this folder.
            throw new NotPermitException(NotPermitException.PermissionType.Storage, e.Message, e);
        }
    }

    /// <summary>The very first start.</summary>
    static void InitApp()
    {
        RecordStore.CreateRecordStore();
        using (var store = RecordStore.OpenRecordStore(AppData.RS_SYSTEM))
        {
            for (var record = AppData.RSSYS_SYSSAVE; record < AppData.RSSYS_AUTO2; record++)
                store.AddRecord(AppData.RSSYS_SIZE_SAVE1);
        }
        apdat_.InitSystemSaveData();
        apdat_.SaveSystem();
    }

    void Init2()
    {
        // Before the first picture: meanwhile the loader would have to wait for it.
        if (MyConfig.LOAD_ATLAS && !ImageAtlasManager.GetInstance().loadAtlas_)
            LoadAtlas();
        (canvas_.defaultKeyRepeatInterval_, canvas_.defaultKeyDoubleInterval_) = (10, 4);
        resLoad_ = new ResourceManager();
        resLoad_.Load(Storage.Read(Storage.MEDIA_RESOURCE, false, "load.dat"), 3);
        Graphics.SetAutoTextLayout(true);
        SetSoftLabel("", "", null, null);
        (e_, dialog_, bowWait_, frame_main) = (null, null, 0, 0);
        Init_loadNumber();
        ChangeState(STATE_BOOT);
        th_ = new JThread(this);
        th_.Start();
    }

    /// <summary>The page that comes with the game. Without it every picture gets a texture of its own.</summary>
    static void LoadAtlas()
    {
        if (EarlyAtlas.Take() is not { } picture || Storage.Read(Storage.MEDIA_RESOURCE, false, "atlas/ImageAtlas0.txt") is not { } places)
        {
            Log.Info("The atlas is missing", null);
            return;
        }
        var image = Image.Load(picture, Image.Format.Default, Image.Filter.Default);
        ImageAtlasManager.GetInstance().LoadImageAtlas(0, image, StringUtil.GetString(places), ownTextures);
    }

    void ChangeState(int state) => (frame_wait, state_) = (0, state);

    /// <summary>The loader.</summary>
    public void Run()
    {
        try
        {
            ref var version = ref apdat_.sysSave_.ints[AppData.SYSSAVEI_VER];
            if (version < AppData.APPLI_VERSION)
            {
                version = AppData.APPLI_VERSION;
                apdat_.SaveSystem();
            }
            ChangeState(STATE_LOAD);
            Load();
            apdat_.SaveSystem();
            var isWatched = frame_main >= WatchedUpdates;
            bowWait_ = isWatched ? FullBarUpdates : 1;
            if (!isWatched)
                UiThread.Run(Hurry);
            _ = GiveMemoryBack();
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Error(e);
            e_ = e;
            ChangeState(STATE_ERROR);
        }
        finally
        {
            th_ = null;
        }
    }

    /// <summary>Decoding leaves a hundred megabytes that nobody needs again. They can wait until the title is there.</summary>
    static async Task GiveMemoryBack()
    {
        await Task.Delay(1000);
        GC.Collect(GC.MaxGeneration, GCCollectionMode.Aggressive, blocking: true, compacting: true);
    }

    /// <summary>The title needn't wait until the next frame is due.</summary>
    static void Hurry() => MainLoop.TargetFrameRate = 0;

    public override bool Update()
    {
        base.Update();
        frame_wait = (frame_wait + 1) % 16;
        frame_main = (frame_main + 1) % int.MaxValue;
        if (bowWait_ > 0 && (--bowWait_ == 0 || canvas_.CheckKeyPulse(Canvas.KEY_SELECT)))
        {
            ChangeState(STATE_FINISH);
            formMan_.ChangeCurrentForm(apdat_.frmTitle_, false);
        }
        else if (state_ == STATE_ERROR)
            EndAfterError();
        return true;
    }

    /// <summary>"#", which many keyboards have only with Shift, on the 3. The "/" of the keypad stands for it everywhere.</summary>
    static bool IsHelpKeyHeld()
    {
        var keys = Machine.Input;
        return keys.IsHeld('#') || keys.IsHeld(Key.KeypadDivide) || keys.IsHeld('3') && (keys.IsHeld(Key.LeftShift) || keys.IsHeld(Key.RightShift));
    }

    void EndAfterError()
    {
        // Asked first: the other dialog forgets all keys.
        var wantsHelp = Config.HasSupport && IsHelpKeyHeld();
        if (dialog_ == null)
        {
            const string Text = "読み込みに失敗しました。";
            Main.WriteLog(e_.ToString());
            if (HasDialogPictures)
            {
                Push(LT(Text), "");
                return;
            }
            var dialog = new Dialog(Dialog.DIALOG_INFO, "ｴﾗｰ");
            dialog.SetText(Text);
            dialog.Show();
        }
        formMan_.RemoveAllForms();
        if (wantsHelp)
            formMan_.Push(new SpForm(e_, ""));
    }

    public override bool Finish()
    {
        base.Finish();
        resLoad_?.Dispose();
        resLoad_ = null;
        return true;
    }

    public override int GetTouchValue(int type, int index) => 0;
    public override void SetTouchValue(int type, int value) { }
    public override string ToString() => "BootForm:" + state_;
}
