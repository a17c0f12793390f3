using system.billing.ui;

namespace system.billing;

/// <summary>What this game sells, and what that does in the game.</summary>
public class MyBilling : BillingManager
{
    /// <summary>Id of the product that removes adverts.</summary>
    public const int ITEM_AD_OFF = 0;
    public const int TICKET_MAX = 999;
    public const string TICKET_PRODUCT = "ticket";

    /// <summary>Who speaks in the ticket shop, as talks number their portraits.</summary>
    public const int SHOP_OWNER = 4;

    // The shop outlives an application that another one takes the place of.
    static IApplication app_ => IApplication.GetCurrentApp();
    static FormManagerBase fm_ => FormManager.GetInstance();
    static AppData apdat_ => AppData.GetInstance();

    protected MyBilling() { }

    public static new MyBilling GetInstance() => (MyBilling)(instance_ ??= new MyBilling());

    public void Init() => Init(GetBillingTable());

    public static string[][] GetBillingTable()
    {
        static string Name(string japanese, string english) => Language.Japanese() ? Language.LT(japanese, "") : english;

        return
        [
            //id    flags   product id                 name                                                                  price, type, explanation
            ["00", "0000", "ad_off_case0", Name("広告OFF+横回転", "Remove ads"), "", "0", ""],
            ["10", "1100", "ticket_1_case0", Name("ﾁｹｯﾄ|枚|枚", "Ticket||Ticket"), "", "0", ""],
            ["20", "0100", "ticket_10_case0_00", Name("ﾁｹｯﾄ|枚|枚ｾｯﾄ", "Tickets||Tickets"), "", "0", ""],
            ["21", "0100", "ticket_10_case0_01", Name("ﾁｹｯﾄ|枚|枚ｾｯﾄ", "Tickets||Tickets"), "", "0", ""],
        ];
    }

    public override bool CheckPlayingGame() =>
        base.CheckPlayingGame() || fm_.GetFormsNum() > 0 && fm_.GetForm(0) is { } bottom && bottom.IsAlive() && bottom.id_ is not (AppData.FORMID_BOOT or AppData.FORMID_TITLE);

    public override bool ExecuteApplyTask(ApplyTask task)
    {
        if (task.IsGift() && task.talkText_ != null)
        {
            fm_.Push(SubForm.MakeTalkForm2(task.talkText_, "", 0, task.talkCharaId_, 0));
            Provisioning(task);
        }
        else if (task.type_ == ApplyTask.TYPE_CANCEL)
            Cancel(task);
        else if (task.type_ == ApplyTask.TYPE_PROVISION && task.notice_)
            fm_.Push(new BillingForm(BillingForm.TYPE_RECEIVED_MARKET, task));
        else if (task.type_ == ApplyTask.TYPE_PROVISION)
            Provisioning(task);
        return true;
    }

    public override void Provisioning(ApplyTask task)
    {
        if (task.provisionType_ == "ad")
            FreeScreen(task.notice_);
        base.Provisioning(task);
    }

    /// <summary>At the start: whoever has paid for it sees no adverts. Where there are none, nobody looks into the shop.</summary>
    public static void HideBoughtOff()
    {
        if (!Config.ADMOB_ENABLE)
            return;
        try
        {
            VantoService.Open();
            Config.ADMOB_ENABLE = !GetInstance().GetItem(ITEM_AD_OFF).provision_;
        }
        catch (IOException e)
        {
            Log.Error(e);
        }
    }

    /// <summary>Without adverts there is room for a screen that turns.</summary>
    static void FreeScreen(bool notice)
    {
        Config.ADMOB_ENABLE = false;
        var top = fm_.GetTopForm();
        SetOrientation(top, -1);
        if (!notice)
            return;
        SubForm[] screens =
        [
            SubForm.MakeEvent("0&" + VantoText.LT("画面が広くなって<br>さらに<co=60,100,200>横回転</co>も<br>可能になりました!"), ""),
            MakeTalk("無事に広告表示が解除されたようですね！"),
            MakeTalk("さらに、画面の回転に対応しました!!ﾒﾆｭｰ｢ｼｽﾃﾑ｣-｢設定変更｣から横回転のON/OFFが切り替えられます。"),
            MakeTalk("画面も変わって新しい気分で<br>経営を進めていきましょう!"),
        ];
        foreach (var screen in screens)
            top.Push(screen);
    }

    static SubForm MakeTalk(string text) => SubForm.MakeTalkForm2(VantoText.LT(text), "", 0, -1, 0);

    public override void Cancel(ApplyTask task)
    {
        if (task.provisionType_ == "ad")
        {
            // The screen stays as the player holds it.
            var (canvas, orientation) = (Canvas.GetInstance(), app_.GetOrientation());
            SetOrientation(fm_.GetTopForm(), canvas.GetWidth() > canvas.GetHeight() ? (orientation + 1) % 4 : orientation);
            Config.ADMOB_ENABLE = MyConfig.ADMOB_ENABLE;
        }
        base.Cancel(task);
    }

    /// <param name="value">For a phone. A desktop has a window or the full screen, and keeps what it has.</param>
    static void SetOrientation(FormBase top, int value)
    {
        top.SetTouchValue(GameView.VALUE_ORIENTATION, Config.IsDesktop ? apdat_.sysSave_.ints[AppData.SYSSAVEI_SCREEN_ORIENTATION] : value);
        try
        {
            apdat_.SaveSystem();
        }
        catch (Exception e)
        {
            Log.Info(e);
        }
    }
}
