/*
 * Takes the player through the start of the service in a fixed order. An outdated game leads to
 * the store page and nothing else; otherwise shop, friends and recommended games follow. A screen
 * is pushed and polled until it closes, so the next step begins after it. The shop comes first
 * because ShowLineup reads the state of one of its items.
 */
using system.billing;
using system.billing.ui;

namespace system.service;

// What the game does when its service starts: on a thread of its own, which waits while the player is on a screen.
partial class VantoService
{
    const int StoreTries = 3, StoreRetryPause = 1000, PollTime = 10, ForgetLineupPause = 500;

    protected override void OnStart()
    {
        if (GetAppliVersion() < GetLatestVersion())
        {
            LeaveForNewVersion();
            return;
        }
        UpdateStore();
        AskFriendName();
        UpdateFriends();
        ShowLineup();
    }

    /// <summary>Shows a screen and waits until it has closed.</summary>
    static void ShowAndWait(FormBase form)
    {
        FormManager.GetInstance().Push(form);
        while (form.CheckUsable())
            JThread.Sleep(PollTime);
    }

    static void LeaveForNewVersion()
    {
        ShowAndWait(SubForm.Make_dialog(VantoText.LT("ｱﾌﾟﾘのﾊﾞｰｼﾞｮﾝｱｯﾌﾟを行います"), "", 0));
        var package = IApplication.GetCurrentApp().GetPackageName();
        Canvas.OpenBrowser($"market://details?id={package}&referrer=utm_source%3Dappli%26utm_medium%3Dhouse_ad%26utm_content%3D{package}_lite%26utm_campaign%3Dbanner");
        FormManager.GetInstance().RemoveAllForms();
    }

    /// <summary>
    /// A failure in either call repeats both, up to three times with a second's pause after each.
    /// After the third the start goes on without the shop's news.
    /// </summary>
    static void UpdateStore()
    {
        for (var tries = StoreTries; tries > 0; tries--)
        {
            try
            {
                billing_.UpdateBillingItems(false);
                billing_.UpdateApplyTask(false);
                return;
            }
            catch (Exception e)
            {
                Log.Info(e);
                JThread.Sleep(StoreRetryPause);
            }
        }
    }

    void AskFriendName()
    {
        if (!CheckUserId() || friend_.CheckRegistFriend())
            return;
        ShowAndWait(new FriendForm(FriendForm.TYPE_INPUT_NAME));
        friend_.UpdateRandomFriend();
    }

    /// <summary>
    /// Asks again whether the player is registered, since he may have closed the name screen
    /// without registering. A failed request is logged and doesn't keep a list with room left from
    /// getting a random friend.
    /// </summary>
    void UpdateFriends()
    {
        if (!friend_.CheckRegistFriend())
            return;
        try
        {
            friend_.CgiRegistFriend(friend_.GetFriendName(), friend_.friSave_.ints[FriendData.FRISAVEI_MINUTE_MY]);
            friend_.RefreshFriendList();
        }
        catch (Exception e)
        {
            Log.Info(e);
        }
        if (friend_.GetFriendNum() < FriendData.FRIEND_MAX)
            friend_.UpdateRandomFriend();
    }

    void ShowLineup()
    {
        // The state and the start count decide about this call alone; whether the screen appears
        // is up to the check below.
        if (billing_.GetItem(MyBilling.ITEM_AD_OFF).GetState() == BillingItem.STATE_SALE && GetStartCount() >= 2)
            lineup_.Start(1);
        if (!lineup_.CheckShowableLineup())
            return;
        ShowAndWait(new LineupForm(LineupForm.TYPE_MAIN));
        JThread.Sleep(ForgetLineupPause);
    }
}
