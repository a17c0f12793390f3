namespace game;

// What is looked at when a month ends.
partial class UserData
{
    public const int USERSTORESALEINFOIDX_POPULAR = 0;
    public const int USERSTORESALEINFOIDX_SALE = 1;

    const int PUPID_ADD_LESSONANOUNCENUM = 22;
    const int PUPID_NOTEXIST_COURSEABLE = 23;
    const int KnownMonths = 10;

    /// <summary>Holes without which nobody needs more land.</summary>
    const int HolesForMoreLand = 4;

    /// <summary>Popularity and sales of the last months, the oldest first.</summary>
    public Vector<int[]> userStoreSaleInfoList_ = new();

    public void Add_userStoreSaleInfo(int popular, int monthSale)
    {
        userStoreSaleInfoList_.Add([popular, monthSale]);
        if (userStoreSaleInfoList_.Size() > KnownMonths)
            userStoreSaleInfoList_.RemoveElementAt(0);
    }

    /// <summary>A month is over.</summary>
    public void Add_userStoreSaleInfo() =>
        Add_userStoreSaleInfo(storePopuarPoint_, (int)Math.Min(Get_lastMonthSales(), int.MaxValue));

    /// <summary>What the last months let expect at such a popularity.</summary>
    public int Get_saleValue_fromUserStoreSaleInfo(int popular)
    {
        var (popularSum, saleSum) = (0, 0L);
        foreach (var month in userStoreSaleInfoList_)
        {
            popularSum += month[USERSTORESALEINFOIDX_POPULAR];
            saleSum += month[USERSTORESALEINFOIDX_SALE];
        }
        return popularSum == 0 ? 0 : (int)(saleSum / popularSum * popular);
    }

    /// <summary>What facilities and holes have cost in the last month.</summary>
    public int Get_oldMonthUpKeep()
    {
        var month = GetRecordsOfLastMonth();
        return month[RECORD_ID_TENANT][Expense] + month[RECORD_ID_GOLF][Expense];
    }

    /// <summary>One more guest asks for a lesson.</summary>
    public void Add_lessonAnounceNum() => paramI_[PARAMI_LESSON_ANOUNCENUM]++;
    public void Reset_lessonAnounceNum() => paramI_[PARAMI_LESSON_ANOUNCENUM] = 0;

    public void Proc_popUpLessonAnounceNum()
    {
        if (!Is_menuOpenFlag(MENUOPENID_13_GUESTREQUEST, false) || paramI_[PARAMI_LESSON_ANOUNCENUM] == 0)
            return;
        apdat_.AddPopupMessage(PUPID_ADD_LESSONANOUNCENUM, JInteger.ToString(paramI_[PARAMI_LESSON_ANOUNCENUM]));
        Reset_lessonAnounceNum();
    }

    public void Update_existCourseAble()
    {
        paramI_[PARAMI_EXIST_COURSEABLE] = Course.Get_availableCourseNum() > 0 ? 1 : 0;
        if (!Is_existCourseAble())
            apdat_.AddPopupMessage(PUPID_NOTEXIST_COURSEABLE, null);
    }

    public void Set_debug_apeearEvaMax(bool isMax) => paramI_[PARAMI_DEBUG_APPEAR_EVAMAX] = isMax ? 1 : 0;

    /// <summary>Offers the right to buy land again and again, until the player has it.</summary>
    public void Proc_checkExtendAble()
    {
        if (!Check_eventFlg(EVENTFLG_EXTEND) && apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_COURSECREATE4)
            && Course.Get_availableCourseNum() >= HolesForMoreLand && !IsExtendOnItsWay() && !Is_compeNow())
            apdat_.ExecEvent(AppData.EVENT_INIT_COURSECREATE4, null, null);
    }

    static bool IsExtendOnItsWay()
    {
        foreach (var delayed in apdat_.delayEvents_)
        {
            if (EventData.OffersLand(delayed.exeScript_))
                return true;
        }
        return false;
    }

    /// <summary>The shop is about to open.</summary>
    public void Stock_shopItem() { }
}
