/*
 * Opens every menu at once and hands out money, points, competitions, groups, advertisements and
 * course combinations by changing the player's state and the shared tables directly. The last
 * steps recompute the town's attributes and clear the bonus reports.
 */
namespace game;

// Developers can open everything at once.
partial class UserData
{
    const int ManyPoints = 999;
    const int MuchMoney = 1000000;

    /// <param name="openGameType">Not used.</param>
    public void Proc_openGameElement(int openGameType)
    {
        var hub = apdat_;
        var introduction = hub.eventData_[AppData.EVENT_INTRODUCTION];
        if (introduction.termsScript_.Length == 0)
            introduction.termsScript_ = [[0, 0]];
        isManyCostomer = true;
        On_gameFlag(GAMEFLAG_GUEST_COME | GAMEFLAG_APPEAR_AREACHARA_OK);
        On_eventFlg(EVENTFLG_EXTEND);
        // Added, not set: a second call brings another 1000000, and so does Add_haveNum(1) below
        // with one more of each tenant.
        hub.save_.lngs[AppData.SAVEL_MONEY] += MuchMoney;
        // Set, not added: whoever had 2000 points is left with 999.
        Array.Fill(researchPoint_, ManyPoints);
        Open_allMenu();
        Array.ForEach(hub.compeData_, row => row.ChangeState(CompeData.STATE_FINDED));
        Array.ForEach(hub.groupData_, row => row.ChangeState(GroupData.STATE_FINDED));
        Array.ForEach(hub.advertiseData_, row => row.ChangeState(AdvertiseData.STATE_FINDED));
        Array.ForEach(hub.courseCombiData_, row => row.ChangeState(CourseCombiData.STATE_FINDED));
        if (!MyConfig.DEBUG_CHECK_SHOP_TENANT)
            Array.ForEach(hub.tenantData_, kind => kind.Add_haveNum(1));
        (MyConfig.DEBUG_TEST_REQUESTLIST, MyConfig.DEBUG_CHECK_ADVERTISE) = (true, true);
        On_menuOpenFlag(MENUOPENID_03_SHOP, false);
        Set_townAttributeValue();
        Copy_townAttributeValue();
        // Comes last, so that reports registered by the steps above go too.
        bonusReportList_.RemoveAllElements();
    }
}
