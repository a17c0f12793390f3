/*
 * Applies what falls due when a month begins: upkeep, rank, stock, features, weather and the
 * stories tied to dates. Update_month is the entry; it reads year and month once and hands the
 * month to the helpers that need it. The helpers work directly on the shared apdat_ and udat_, so
 * a step sees what the steps before it have changed. Popups, stories and screens are started along
 * the way, by the step that finds the reason for them.
 */
namespace form;

// What a new month brings. Its parts run in this order: upkeep is paid before the resort's rank is looked at, and holes know
// their features before the resort does.
partial class GameForm
{
    const int FinalYear = 15;
    /// <summary>
    /// Months count from 0, as the saved month does: April is 3 and not 4.
    /// </summary>
    const int April = 3, November = 10;
    const int YearOfAdvertiseNews = 4;
    const int HolesOfTournament = 5, RankOfTournament = 2;

    const int PopupUpkeep = 3;
    const int PopupRestocked = 13;
    const int PopupYearEnds = 26;

    public void Update_month()
    {
        var (year, month) = (apdat_.save_.ints[AppData.SAVEI_YEAR], apdat_.save_.ints[AppData.SAVEI_MONTH]);
        udat_.paramI_[UserData.PARAMI_MONTHFRAME] = 0;
        // Both values must be equal, so a later April does not bring the score again.
        if (year == FinalYear && month == April)
            ShowFinalScore();
        PayUpkeep();
        // LacksSales is looked at only when the rank check has just said no, so the rank screen
        // and the popup exclude each other.
        if (RankUpTermData.ChRankUpTerm(udat_.townRank_, true))
        {
            apdat_.ExecEvent(AppData.EVENT_RANKUP_ACHIEVE, null, null);
            Push(new SubForm(SubForm.TYPE_AS_RANKUP_TOWN) { value2_ = 1 });
        }
        else if (month == November && RankUpTermData.LacksSales)
            apdat_.AddPopupMessage(PopupYearEnds, null);
        UpdateTenants(month);
        UpdateFeatures();
        InviteToTournament();
        udat_.Reset_randomCharacterDataList();
        udat_.Update_testLogMonth();
        if (apdat_.CheckAlreadyEvent(AppData.EVENT_MONEY_MINUS))
            udat_.paramI_[UserData.PARAMI_FIRSTMINUSEVENT_MONTHNUM]++;
        GroupData.Proc_monthCompeBonus();
        udat_.Update_month_advertiseOk();
        ChangeWeather(month);
        apdat_.map_.AddMonth_mapchipNaturePoint();
        // Counted from 0, the odd months are February, April and so on: those in which
        // UpdateTenants refills nothing.
        if (month % 2 == 1)
            udat_.Proc_popUpLessonAnounceNum();
        udat_.Update_existCourseAble();
        if (year == YearOfAdvertiseNews && month == April)
            apdat_.ExecOnce(AppData.EVENT_NEWS_ADVERTISE_ATTRIBUTE);
        udat_.paramI_[UserData.PARAMI_GUESTREQUEST_ADD_MONTH_ALL]++;
        Course.Proc_checkPerValue();
        udat_.Proc_checkExtendAble();
        CharacterData.Proc_checkRequestAddAll();
        udat_.Add_userStoreSaleInfo();
    }

    void ShowFinalScore()
    {
        apdat_.ExecEvent(AppData.EVENT_ED_1, JInteger.ToString(FinalYear), null);
        apdat_.Push(new SubForm(SubForm.TYPE_CLEARPOINT2));
    }

    /// <summary>The money may fall below 0 by it.</summary>
    void PayUpkeep()
    {
        var (holes, tenants) = (0, 0);
        foreach (var hole in apdat_.courseList_)
        {
            // A hole still being built costs nothing and gets no entry in its record.
            if (hole.Is_creatingCourse())
                continue;
            var cost = hole.Get_courseParam(Course.COURSEPARAM_UPKEEP);
            hole.Add_record(-cost);
            holes += cost;
        }
        // Every cost is on the record of its own hole or tenant, but the money goes in one sum per
        // kind. Holes of 300 and 200 and a tenant of 100 book 500 under golf and 100 under
        // tenants, and the popup names 600.
        apdat_.Sub_money(holes, UserData.RECORD_ID_GOLF);
        foreach (var tenant in udat_.tenantList_)
        {
            // A higher level costs no more.
            var cost = tenant.Get_tenantData().Get_param(TenantData.TENANTPARAM_UPKEEP, Tenant.TENANTLV_MIN);
            tenant.Add_record(-cost);
            tenants += cost;
        }
        apdat_.Sub_money(tenants, UserData.RECORD_ID_TENANT);
        apdat_.AddPopupMessage(PopupUpkeep, Comma(holes + tenants) + "G");
    }

    void UpdateTenants(int month)
    {
        TenantData.UpdateTownPopular();
        var isRestocked = false;
        foreach (var tenant in udat_.tenantList_)
        {
            // Raised before the stock is looked at, so months without a refill count too.
            tenant.strenBonusData[Tenant.TSTRENBONUS_MONTH]++;
            // Refills come in months 0, 2, 4 and so on: January, March, May. A full tenant is
            // passed over, so the popup appears only if at least one was filled.
            if (month % 2 != 0 || tenant.Get_stock() >= tenant.Get_stockMax())
                continue;
            tenant.Set_stock(tenant.Get_stockMax());
            isRestocked = true;
        }
        if (isRestocked)
            apdat_.AddPopupMessage(PopupRestocked, null);
    }

    void UpdateFeatures()
    {
        foreach (var item in apdat_.itemData_)
            item.Update_attributeParamMonth();
        foreach (var hole in apdat_.courseList_)
        {
            if (!hole.Is_creatingCourse())
                hole.Cal_attributeList();
        }
        udat_.Cal_townAttributeAll();
    }

    void InviteToTournament()
    {
        // Asked anew each month, and true for many months in a row once reached, hence ExecOnce.
        if (udat_.townRank_ >= RankOfTournament && Course.Get_availableCourseNum() >= HolesOfTournament)
            apdat_.ExecOnce(AppData.EVENT_INVITE_OPENTOURNAMENT);
    }

    /// <summary>The forecast holds a whole season, from its first month on. Seasons begin in March, June, September and December.</summary>
    void ChangeWeather(int month)
    {
        // March is month 2 and gives place 0 of the forecast, April 1, May 2, and June starts
        // again at 0. December (11) gives 0 and January (0) gives 1, so winter runs on over the
        // turn of the year.
        var weather = udat_.paramI_[UserData.PARAMI_WEATHER_NEXTID + (month + 1) % 3];
        udat_.Change_weather(weather);
        // An event id of 0 means that this weather has no story.
        if (UserData.GetFirstEvent(weather) is not 0 and var story)
            apdat_.ExecOnce(story);
    }
}
