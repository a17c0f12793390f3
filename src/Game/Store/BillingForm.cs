using system.billing;
using system.billing.ui;

namespace system.form;

/// <summary>
/// The screens of the store: the ticket shop, a purchase, what has arrived, terms and errors. Beside this file: .Shop (the
/// list of tickets), .Worker (what blocks), .Draw, .Shapes (frames and bands).
/// </summary>
public partial class BillingForm : MyFormBase
{
    public const int FORMID_BILLING = 900;

    public const int TYPE_MARKET_NOTES = 0;
    public const int TYPE_HTTP_CONNECT_ERR = 1;
    public const int TYPE_SHOP = 2;
    public const int TYPE_BILLING_ITEM = 3;
    public const int TYPE_RECEIVED_MARKET = 4;
    public const int TYPE_SHOP_CHOICE = 5;

    /// <summary>Updates for which an arrived item cannot be clicked away.</summary>
    public const int MAKET_ITEM_GET_END_FRAME = 25;
    public const int MAKET_ITEM_GET_END_FRAME2 = 50;

    // The two rows of a purchase.
    const int OptionNotes = 0, OptionBuy = 1;

    /// <summary>The offer to remove adverts has been closed in this run: the next time it goes straight to the store.</summary>
    static bool admobSkipPurchase_;
    static ResourceManager resBilling_;
    static readonly int textColor = Graphics.GetColorOfRGB(30, 30, 30);

    public int type_;

    /// <summary>Nothing shows before the first update.</summary>
    bool untilActiveHide_ = true;
    int select_, loopCounter_, frame_, page_;
    TextLayout textLay_;

    /// <summary>What has arrived.</summary>
    ApplyTask task_;

    /// <summary>What is being bought.</summary>
    public BillingItem item_;

    /// <summary>The prices are known: no need to ask for them again.</summary>
    public bool skipUpdateSales_;

    /// <summary>Pages of the terms where there is no web page for them.</summary>
    string[] marketNotes_ =
    [
        VantoText.LT("代金は現実のお金です。\nすぐに届かないときは、次の起動時に届きます。\n未成年の方は保護者の許可を得て下さい。"),
    ];

    public BillingForm() : this(TYPE_MARKET_NOTES) { }
    public BillingForm(int type) : this(type, null) { }
    public BillingForm(int type, ApplyTask provide) : base(FORMID_BILLING) => (type_, task_) = (type, provide);

    static MyBilling Store => MyBilling.GetInstance();
    static VantoService Service => VantoService.GetInstance();

    public override string ToString() => "BillingForm:" + type_;
    public override bool CheckMainWindow() => false;

    public override int GetTouchValue(int type, int index) => (type & ~0xFFFF) switch
    {
        GameView.VALUE_SCROLL => scrollValue_,
        GameView.VALUE_SELECT => select_,
        _ => base.GetTouchValue(type, index),
    };

    public override void SetTouchValue(int type, int value)
    {
        switch (type & ~0xFFFF)
        {
            case GameView.VALUE_SCROLL:
                scrollValue_ = value;
                break;
            case GameView.VALUE_SELECT:
                select_ = value;
                break;
            default:
                base.SetTouchValue(type, value);
                break;
        }
    }

    public override bool Init()
    {
        base.Init();
        Init_systemButton();
        resBilling_ ??= LoadPack("billing.dat");
        (frame_, threadState_) = (0, THSTATE_NONE);
        switch (type_)
        {
            case TYPE_BILLING_ITEM:
                BeginPurchase();
                break;
            case TYPE_HTTP_CONNECT_ERR:
                textLay_ = MakeText(GetErrorAdvice(), 160);
                break;
            case TYPE_MARKET_NOTES:
                OpenNotes();
                break;
        }
        SetSoftlabel();
        return true;
    }

    /// <summary>During a game the question comes once; after that the way leads straight into the store.</summary>
    void BeginPurchase()
    {
        if (Store.CheckPlayingGame())
        {
            if (Service.Check(VantoService.FLAG_BILLING_CONFIRM))
            {
                ThreadStart(THTYPE_PURCHASE);
                return;
            }
            Remember(VantoService.FLAG_BILLING_CONFIRM);
        }
        if (item_.GetId() == MyBilling.ITEM_AD_OFF && admobSkipPurchase_)
        {
            ThreadStart(THTYPE_PURCHASE);
            return;
        }
        if (!skipUpdateSales_)
            ThreadStart(THTYPE_GETLIST);
        select_ = OptionBuy;
    }

    /// <summary>Keeps in the save that the player has been told.</summary>
    static void Remember(int flag)
    {
        Service.On(flag);
        try
        {
            Service.Save();
        }
        catch (Exception e)
        {
            Log.Info(e);
        }
    }

    static string GetErrorAdvice() => Config.APPLI_TYPE != 0
        ? VantoText.LT("通信を許可し電波を確認して再起動してください。\n通信OFFの場合は一部の機能がご利用頂けない場合がございます。")
        : string.Join('\n', LT("通信を許可し電波を確認して再起動してください。"), LT("おまかせロック等をご利用の方は解除をご確認ください。"),
            LT("ｷｯｽﾞiﾓｰﾄﾞﾌｨﾙﾀ設定中は一部機能がご利用頂けません。"));

    static TextLayout MakeText(string text, int width)
    {
        var layout = new TextLayout();
        layout.SetSize(width, 124);
        layout.SetLineSpace(6);
        layout.SetColor(textColor);
        layout.SetText(text);
        layout.Flush();
        return layout;
    }

    void OpenNotes()
    {
        if (Config.APPLI_TYPE != Config.APPLITYPE_ANDROID)
        {
            ShowNotes(0);
            return;
        }
        if (!Canvas.OpenBrowser($"{Config.PORTAL_ROOT}/android/{(Jp() ? "policy" : "policy/en")}/app_gm{Config.PID}_kiyaku.html"))
            Push(VantoText.LT("通信に失敗しました"));
        Pop();
    }

    void ShowNotes(int page)
    {
        page_ = page;
        textLay_ = marketNotes_.Length > 0 ? MakeText(marketNotes_[page], 146) : null;
    }

    void SetSoftlabel()
    {
        var right = threadState_ == THSTATE_RUN ? AppData.SOFT_NONE : AppData.SOFT_MODORU;
        SetSoftLabel(AppData.softLabels_[AppData.SOFT_NONE], AppData.softLabels_[right], "", "");
    }

    public override bool Update()
    {
        base.Update();
        untilActiveHide_ = false;
        if (threadState_ == THSTATE_RUN)
            threadFrame_++;
        else if (EndWork())
            UpdateScreen();
        SetSoftlabel();
        return true;
    }

    void UpdateScreen()
    {
        int[] arrows = [Canvas.KEY_UP, Canvas.KEY_DOWN, Canvas.KEY_LEFT, Canvas.KEY_RIGHT];
        if (arrows.Count(canvas_.CheckKeyState) > 1)
            canvas_.ClearKeyBuffer();
        loopCounter_ = (loopCounter_ + 1) % int.MaxValue;
        apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_L].Frame();
        apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_R].Frame();
        frame_ = (frame_ + 1) % int.MaxValue;
        var (isConfirmed, isBack) = (canvas_.CheckKeyPulse(Canvas.KEY_SELECT), apdat_.IsPushSoftLabel(AppData.SOFT_MODORU));
        switch (type_)
        {
            case TYPE_MARKET_NOTES:
                var step = (canvas_.CheckKeyRepeat(Canvas.KEY_RIGHT) ? 1 : 0) - (canvas_.CheckKeyRepeat(Canvas.KEY_LEFT) ? 1 : 0);
                if (step != 0 && marketNotes_.Length > 1)
                    ShowNotes((page_ + step + marketNotes_.Length) % marketNotes_.Length);
                if (isConfirmed || isBack)
                    Pop();
                break;
            case TYPE_HTTP_CONNECT_ERR when isConfirmed || isBack:
                Pop();
                break;
            case TYPE_SHOP:
                UpdateShop(isConfirmed, isBack);
                break;
            case TYPE_BILLING_ITEM:
                ToggleOption();
                if (isConfirmed && select_ == OptionBuy)
                    ThreadStart(THTYPE_PURCHASE);
                else if (isConfirmed)
                    Push(new BillingForm(TYPE_MARKET_NOTES));
                else if (isBack)
                    Pop();
                break;
            case TYPE_RECEIVED_MARKET when frame_ > MAKET_ITEM_GET_END_FRAME && (isConfirmed || isBack):
                TakeArrived();
                break;
            case TYPE_SHOP_CHOICE:
                ToggleOption();
                if (isConfirmed || isBack)
                    Pop(isBack ? -1 : select_);
                break;
        }
    }

    void ToggleOption()
    {
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP) || canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ ^= 1;
    }

    /// <summary>Granted only now: who closes the game before he has seen it, sees it with the next start.</summary>
    public void TakeArrived()
    {
        // What follows opens above this screen, in its order: so this one closes after that.
        Store.Provisioning(task_);
        Pop();
        // Others may have waited behind it.
        Store.UpdateApplyTask(true);
    }

    public override bool Finish()
    {
        base.Finish();
        if (type_ == TYPE_BILLING_ITEM && item_.GetId() == MyBilling.ITEM_AD_OFF)
            admobSkipPurchase_ = true;
        return true;
    }
}
