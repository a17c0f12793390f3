/*
 * Carries one job at a time from the screen to a thread and back. ThreadStart notes the job and
 * starts Run, which does it in Work and leaves success or failure in threadState_. While that says
 * running, Update only counts frames; afterwards EndWork collects the result, resets the state and
 * decides whether the screen goes on in the same update. The job's fields are shared, so a second
 * one must not start before the first is collected.
 */
using system.billing.ui;

namespace system.form;

// What waits for the store or a server runs on a thread; the screen looks at its state once in each update.
partial class BillingForm
{
    const int THTYPE_GETLIST = 0;
    const int THTYPE_PURCHASE = 1;
    const int THTYPE_GIFT = 2;

    const int THSTATE_NONE = 0;
    const int THSTATE_RUN = 1;
    const int THSTATE_SUCCESS = 2;
    const int THSTATE_FAILURE = 3;

    /// <summary>The wheel turns at least this long, in milliseconds: a flash would look like a fault.</summary>
    const int ListTime = 350;

    int threadType_, threadFrame_;

    /// <summary>Written after everything that the worker has found, and read before it.</summary>
    volatile int threadState_;
    long threadBeginTime_;
    string error_;
    JThread th_;

    /// <summary>A gift code, which no screen asks for yet, and what it brought.</summary>
    string password_ = null;
    string[] gift_ = [];

    public void ThreadStart(int type)
    {
        (threadType_, error_, threadFrame_, threadBeginTime_) = (type, null, 0, JSystem.CurrentTimeMillis());
        // Set before the thread starts: a quick worker could otherwise finish first and have its
        // result overwritten.
        threadState_ = THSTATE_RUN;
        th_ = new JThread(Run);
        th_.Start();
    }

    /// <summary>
    /// Every exception ends here as a failure, so none leaves the thread and the screen doesn't
    /// wait forever.
    /// </summary>
    void Run()
    {
        try
        {
            Work();
            th_ = null;
            threadState_ = THSTATE_SUCCESS;
        }
        catch (Exception e)
        {
            Log.Info(e);
            error_ = e.Message;
            th_ = null;
            threadState_ = THSTATE_FAILURE;
        }
    }

    void Work()
    {
        switch (threadType_)
        {
            case THTYPE_GETLIST:
                Store.UpdateBillingItems(true);
                // Other screens that fetch the list only need its prices.
                if (type_ == TYPE_SHOP)
                    UpdateTasks();
                break;
            case THTYPE_PURCHASE:
                Store.LaunchPurchaseFlow(item_);
                break;
            case THTYPE_GIFT:
                gift_ = Service.ConnectGift(password_);
                break;
        }
    }

    /// <summary>
    /// Fails quietly: the list has arrived by then, and trouble with waiting tasks shouldn't keep
    /// the shop closed.
    /// </summary>
    static void UpdateTasks()
    {
        try
        {
            Store.UpdateApplyTask(true);
        }
        catch (Exception e)
        {
            Log.Info(e);
        }
    }

    /// <returns>False: the screen closes, or the wheel still turns.</returns>
    bool EndWork()
    {
        if (threadState_ == THSTATE_NONE)
            return true;
        // An answer after 100 ms stays in threadState_ and is collected by the first update after
        // 350 ms.
        if (threadType_ == THTYPE_GETLIST && JSystem.CurrentTimeMillis() - threadBeginTime_ < ListTime)
            return false;
        var isDone = threadState_ == THSTATE_SUCCESS;
        // Reset before anything is handled, so a result counts once and the code below may start
        // another job.
        threadState_ = THSTATE_NONE;
        if (threadType_ == THTYPE_PURCHASE)
        {
            // The purchase screen closes after success and failure alike.
            Pop();
            return false;
        }
        if (threadType_ == THTYPE_GIFT)
        {
            if (isDone)
                TakeGifts();
            else
                TellGiftFailure();
            return !isDone;
        }
        if (!isDone)
        {
            TellListFailure();
            return false;
        }
        // Must happen before this returns, as UpdateShop reads sales_ in the same update.
        if (type_ == TYPE_SHOP)
            UpdateSaleList();
        return true;
    }

    void TakeGifts()
    {
        foreach (var gift in gift_.Reverse())
        {
            // An empty text makes a task that is neither product nor gift, which is left out.
            if (new ApplyTask(gift) is var task && task.Enable())
                Store.AddApplyTask(task, false);
        }
        // One save for the whole batch, before the tasks are taken up.
        Service.SaveAll();
        Store.UpdateApplyTask(true);
    }

    void TellGiftFailure()
    {
        if (Http.PopErrorCode() == ErrorCode.ERROR_GIFT_NOT_FOUND)
            Push(Http.PopErrorText());
        else
            Push(new BillingForm(TYPE_HTTP_CONNECT_ERR));
    }

    void TellListFailure()
    {
        // Only the first failure in the shop is explained by its owner. Later ones, and those of
        // other screens, open the plain error screen; this screen closes either way.
        if (type_ == TYPE_SHOP && !Service.Check(VantoService.FLAG_BILLING_LIST_ERR))
        {
            Talk("おっと…<br>本部との<co=60,100,200>通信に失敗</co>してしまいました。", "電波や通信の状態を確認して<br>もう一回お店に来ると…",
                "本来のステキな商品が陳列されますよ。", "というわけで…<br>またお待ちしています。");
            Remember(VantoService.FLAG_BILLING_LIST_ERR);
        }
        else
            Push(new BillingForm(TYPE_HTTP_CONNECT_ERR));
        Pop();
    }
}
