using system.form;

namespace system.service;

/// <summary>
/// The bonus for players who have the maker's companion application too: the game describes itself and what it has got
/// already, and is told what it gets. Beside this file: .Save.
/// </summary>
public partial class InstallManager
{
    public const int REQUEST_CODE = 11000;

    /// <summary>At most one bonus a day. Any other layout has no daily bonus.</summary>
    public const int LAYOUT_TYPE_ONEDAY_ONCE = 0;

    public const sbyte YES = 0, NO = 1;
    public const int STATE_NONE = -1, STATE_RECEIVE = 0, STATE_PROVISION = 1;

    const int SaveTries = 3, SavePause = 500;

    /// <summary>For how long the player sees that the companion application is being closed, in milliseconds.</summary>
    const int ClosePause = 1000;

    public static int LAYOUT_ID = LAYOUT_TYPE_ONEDAY_ONCE;
    public static string BONUS_NAME = "ﾎﾞｰﾅｽ";
    public static int BONUS_MAX = 100;

    protected static InstallManager instance_;

    /// <summary>For whose installation a bonus came, and when the last one did.</summary>
    readonly record struct InstallDataInfo(int gid_, long gottenTime_);

    sbyte hasReceivedToday_ = NO;
    long lastReceivedTimeMillis_;
    int state_ = STATE_NONE;
    IbHelper helper_;
    IbResult ibResult_;
    BonusItem ibBonus_;
    List<InstallDataInfo> installList_ = [];
    List<GameAppliState> gameAppliStateList_ = [];

    public static InstallManager GetInstance() => instance_;

    public virtual void Init()
    {
        (hasReceivedToday_, lastReceivedTimeMillis_, state_) = (NO, 0, STATE_NONE);
        (ibResult_, ibBonus_, installList_, gameAppliStateList_) = (null, null, [], []);
    }

    /// <summary>How much the companion application grants at which stage.</summary>
    protected virtual int[][] GetBonusItemRateTable() => [[0, 100], [100, 300]];

    public void SetIbResult(int result, string message) => ibResult_ = new(result, message);
    public void SetIbBonus(BonusItem item) => ibBonus_ = item;
    public string GetUserObjectId() => LoginForm.GetUsrObjId();

    public IbHelper GetIbHelper()
    {
        ibResult_ = null;
        return helper_ ??= new(Config.PRINT);
    }

    /// <summary>Asks the companion application for a bonus. It waits for the answer: not for the thread that draws.</summary>
    /// <returns>There was an answer.</returns>
    public bool LaunchBonusFlow()
    {
        var service = VantoService.Open();
        var helper = GetIbHelper();
        service.SetReserveSaveEnable(false);
        try
        {
            if (VantoClub.FinishActivity())
                ShowThatItCloses();
            (ibResult_, ibBonus_) = (null, null);
            helper.LaunchBonusFlow(IntentUtil.PackSendData(WriteSendData(null)), REQUEST_CODE, (result, bonus) => (ibResult_, ibBonus_) = (result, bonus));
            return TakeAnswer();
        }
        finally
        {
            try
            {
                service.Save();
            }
            finally
            {
                service.SetReserveSaveEnable(true);
            }
        }
    }

    static void ShowThatItCloses()
    {
        var forms = FormManager.GetInstance();
        forms.Push(new InstallForm(InstallForm.TYPE_BOOT_WAIT));
        UiThread.Run(() => forms.DrawAllForms());
        JThread.Sleep(ClosePause);
        InstallForm.close_ = true;
    }

    bool TakeAnswer()
    {
        if (ibResult_ == null)
            return false;
        if (ibResult_.response_ == IbHelper.IBHELPER_ACTIVITY_NOT_FOUND_EXCEPTION)
            FormManager.GetInstance().Push(new InstallForm(InstallForm.TYPE_NO_INSTALL));
        if (ibBonus_ != null)
            ExecuteApplyBonus(ibBonus_);
        else if (!ibResult_.IsSuccess())
            throw new IOException(ibResult_.response_ + "," + ibResult_.message_);
        return true;
    }

    public virtual bool ExecuteApplyBonus(BonusItem item)
    {
        item.bonusValue_ = Math.Min(item.bonusValue_, BONUS_MAX);
        Provisioning(item);
        return true;
    }

    /// <summary>Remembers the bonus, so that it comes only once, and saves.</summary>
    public virtual void Provisioning(BonusItem item)
    {
        if (item == ibBonus_)
        {
            lastReceivedTimeMillis_ = Math.Max(lastReceivedTimeMillis_, item.receivedTimeMillis_);
            if (item.state_ is STATE_NONE or STATE_RECEIVE)
                state_ = item.state_;
            installList_ = [.. installList_.Where(info => info.gid_ != item.installDataGid_), new(item.installDataGid_, item.receivedTimeMillis_)];
            gameAppliStateList_ = item.gameAppliStateList_;
            ibBonus_ = null;
        }
        for (var tries = SaveTries; tries > 0; tries--)
        {
            try
            {
                VantoService.GetInstance().SaveAll();
                return;
            }
            catch (Exception e)
            {
                Log.Info(e);
                JThread.Sleep(SavePause);
            }
        }
    }

    /// <summary>A day has begun since the last bonus.</summary>
    public bool EnableTodayBonus() =>
        LAYOUT_ID == LAYOUT_TYPE_ONEDAY_ONCE && (lastReceivedTimeMillis_ == 0 || getNextDay0HourSec(lastReceivedTimeMillis_) < 1);

    /// <summary>Milliseconds until the day after <paramref name="time"/> begins.</summary>
    public static long getNextDay0HourSec(long time) => getNextDay0Hour(time).GetTimeInMillis() - ClockTime.GetTime();

    public static JCalendar getNextDay0Hour(long timeMillis)
    {
        var day = JCalendar.GetInstance();
        day.SetTimeInMillis(timeMillis);
        day.Set(day.Get(JCalendar.YEAR), day.Get(JCalendar.MONTH), day.Get(JCalendar.DATE), 0, 0, 0);
        day.Set(JCalendar.MILLISECOND, 0);
        day.Add(JCalendar.DATE, 1);
        return day;
    }

    /// <summary>Nothing was granted yet for the same installation.</summary>
    public bool EnableBonusItemData(BonusItem item) =>
        item != null && LAYOUT_ID == LAYOUT_TYPE_ONEDAY_ONCE && !installList_.Exists(info => info.gid_ == item.installDataGid_);
}
