using system.billing;
using system.billing.ui;

namespace system.service;

/// <summary>
/// The game's link to the online service: its shop, friends, recommended games, and moving to another machine. Made when a
/// screen first asks for it. Beside this file: .Start (what happens when the service starts), .Save (its blocks in the saves).
/// </summary>
public partial class VantoService : VantoBase
{
    // Bits of the flag word. Bits 0 to 15 belong to the player, the others to the running game.
    public const int FLAG_INSTALL_BONUS_SYSTEM_SAVE_DATA = 0x1;
    public const int FLAG_MIGRATION_SYSTEM_SAVE_DATA = 0x2;
    public const int FLAG_BILLING_LIST_ERR = 0x10000;
    public const int FLAG_BILLING_IN = 0x20000;
    public const int FLAG_BILLING_OUT = 0x40000;
    public const int FLAG_BILLING_NOTES = 0x80000;
    public const int FLAG_BILLING_CONFIRM = 0x100000;
    public const int FLAG_INSTALL_BONUS_GAME_SAVE_DATA = 0x200000;

    /// <summary>Time for a quick worker to end before the player is shown that he has to wait.</summary>
    const int QuickWork = 20;

    static AppData apdat_;
    static MyBilling billing_;
    static MyFriend friend_;
    static MyLineup lineup_;
    static MyMigration migration_;

    /// <summary>Grants what was bought while the main thread goes on.</summary>
    volatile JThread provideThread_;

    /// <summary>Off once something could not be granted: it waits for the next start.</summary>
    volatile bool autoProvision_ = true;

    /// <summary>The screen at the bottom, as of the last update.</summary>
    int lastFormId_ = -1;

    /// <summary>Takes the place of the stand-by object. First of all: the shop asks for the service while it is made.</summary>
    protected VantoService()
    {
        instance_ = this;
        apdat_ = AppData.GetInstance();
        (billing_, friend_, lineup_, migration_) = (MyBilling.GetInstance(), MyFriend.GetInstance(), MyLineup.GetInstance(), MyMigration.GetInstance());
    }

    public static new VantoService GetInstance() => instance_ as VantoService ?? new VantoService();

    /// <summary>Knows the player's state, also while no network is there. It contacts nobody before <see cref="VantoBase.Start"/>.</summary>
    public static VantoService Open()
    {
        var service = GetInstance();
        if (!service.IsInit())
        {
            service.Init(AppData.APPLI_VERSION, Config.SERVICE_DEV, Config.SERVICE_PUB, AppData.ReadService(), NETLEVEL_LOW);
            if (apdat_.save_ != null)
                apdat_.UnpackServiceOfGame();
        }
        return service;
    }

    protected override void OnInit()
    {
        billing_.Init();
        lineup_.Init();
        migration_.Init();
        AnnounceMigration();
    }

    public override void Finish()
    {
        billing_?.Finish();
        base.Finish();
    }

    protected override void Connected(string cgi, byte[] send, bool split)
    {
        base.Connected(cgi, send, split);
        if (!IsLogin())
            return;
        try
        {
            billing_.ConnectRegistMarketPurchase();
        }
        // The report goes out with the next request.
        catch (Exception e)
        {
            Log.Info(e);
        }
    }

    /// <summary>A new main screen is the moment to hand over what was bought.</summary>
    public override void Update()
    {
        base.Update();
        if (!IsStart() || FormManager.GetInstance() is not { } forms || forms.GetFormsNum() == 0)
            return;
        var bottom = forms.GetForm(0).id_;
        if (autoProvision_ && provideThread_ == null && bottom != 0 && (bottom != lastFormId_ || billing_.IsUpdateWaiting))
            Provide(forms);
        lastFormId_ = bottom;
    }

    void Provide(FormManager forms)
    {
        if (!billing_.CheckNextConsume())
        {
            billing_.UpdateApplyTask(true);
            return;
        }
        ConnectForm.close_ = false;
        provideThread_ = new JThread(ProvideAll);
        provideThread_.Start();
        JThread.Sleep(QuickWork);
        if (provideThread_ != null)
            forms.Push(new ConnectForm());
    }

    void ProvideAll()
    {
        try
        {
            billing_.RegistApplyTask(true);
            billing_.UpdateApplyTask(true);
            if (billing_.CheckNextConsume())
                autoProvision_ = false;
        }
        catch (Exception e)
        {
            Log.Info(e);
            autoProvision_ = false;
        }
        finally
        {
            ConnectForm.close_ = true;
            provideThread_ = null;
        }
    }
}
