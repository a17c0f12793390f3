namespace game;

// Good news, one after the other: a small window slides in from the left, and what follows from the news happens when it leaves.
partial class UserData
{
    public const int BONUSREPORTTYPE_COMPEEVENT_COURSESCORE = 0;
    public const int BONUSREPORTTYPE_GUEST_RANKUP = 1;
    public const int BONUSREPORTTYPE_GUEST_MEMBERCARD = 2;
    public const int BONUSREPORTTYPE_GUEST_CLEARREQUEST = 3;

    public const int BONUSREPORT_IDX_TYPE = 0;
    public const int BONUSREPORT_IDX_CNT = 1;

    /// <summary>The guest whom it is about.</summary>
    public const int BONUSREPORT_IDX_DATAID = 2;
    public const int BONUSREPORT_IDX_VALUE1 = 3;
    public const int BONUSREPORT_IDX_VALUE2 = 4;
    public const int BONUSREPORT_IDX_VALUE3 = 5;
    public const int BONUSREPORT_IDX_VALUE4 = 6;
    public const int BONUSREPORT_IDX_VALUE5 = 7;
    public const int BONUSREPORT_IDX_BONUS_MULTINUM = 8;
    const int BONUSREPORT_MAX = 9;

    // Ticks at which it is there, sparkles, leaves, and is gone.
    const int BONUSREPORT_ANIMETIME_FADEIN = 10;
    const int BONUSREPORT_ANIMETIME_WAIT = 20;
    const int BONUSREPORT_ANIMETIME_EFFECT = 70;
    const int BONUSREPORT_ANIMETIME_FADEOUT = 80;

    const int GoodNewsPoints = 10;

    /// <summary>News to be told when a guest reaches these ranks for the first time.</summary>
    static readonly (int Rank, int Event)[] rankNews =
    [
        (AppData.RANKID_C, AppData.EVENT_NEWS_FIRST_PARAM_RANKC),
        (AppData.RANKID_A, AppData.EVENT_NEWS_FIRST_PARAM_RANKA),
        (AppData.RANKID_S, AppData.EVENT_NEWS_FIRST_PARAM_RANKS),
    ];

    /// <summary>The first one shows.</summary>
    public Vector<int[]> bonusReportList_ = new();

    /// <param name="paramsAry">Up to five numbers, which depend on the type.</param>
    public void Regist_bonusReport(int type, int dataId, int[] paramsAry)
    {
        var report = new int[BONUSREPORT_MAX];
        (report[BONUSREPORT_IDX_TYPE], report[BONUSREPORT_IDX_DATAID]) = (type, dataId);
        Array.Copy(paramsAry, 0, report, BONUSREPORT_IDX_VALUE1, Math.Min(paramsAry.Length, 5));
        bonusReportList_.Add(report);
    }

    public void Update_bonusReport()
    {
        if (bonusReportList_.IsEmpty())
            return;
        var report = bonusReportList_.FirstElement();
        var time = ++report[BONUSREPORT_IDX_CNT];
        if (time == BONUSREPORT_ANIMETIME_WAIT)
            apdat_.PlaySe(AppData.RESSOUND_SND_SE_KIRAN1);
        if (time < BONUSREPORT_ANIMETIME_FADEOUT)
            return;
        FollowUp(report);
        bonusReportList_.RemoveElementAt(0);
    }

    void FollowUp(int[] report)
    {
        var guest = apdat_.characterData_[report[BONUSREPORT_IDX_DATAID]];
        switch (report[BONUSREPORT_IDX_TYPE])
        {
            case BONUSREPORTTYPE_GUEST_RANKUP: FollowUpRank(guest); break;
            case BONUSREPORTTYPE_GUEST_MEMBERCARD: FollowUpCard(guest); break;
            case BONUSREPORTTYPE_GUEST_CLEARREQUEST: FollowUpRequest(guest); break;
        }
    }

    void FollowUpRank(CharacterData guest)
    {
        Add_researchPoint(RESEARCHP_SATISFY, GoodNewsPoints);
        if (!apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_CHARA_RANKUP))
        {
            guest.Speak(AppData.EVENT_INIT_CHARA_RANKUP, null);
            apdat_.ExecEvent(AppData.EVENT_INIT_CHARA_RANKUP_HISHO, null, null);
        }
        foreach (var (rank, news) in rankNews)
        {
            if (guest.Get_golfParamRank() == rank)
                apdat_.ExecOnce(news);
        }
    }

    /// <summary>The guest asks for something. The event is the same for all: his number goes into its commands.</summary>
    void FollowUpCard(CharacterData guest)
    {
        Add_researchPoint(RESEARCHP_SATISFY, GoodNewsPoints);
        // Nobody asks for what stands there already. The request opens quietly with the next month, and the guest will find it.
        if (guest.IsWishThere())
            return;
        var script = Array.ConvertAll(apdat_.eventData_[AppData.EVENT_GUEST_REQUEST].execsScript_, command => (int[])command.Clone());
        foreach (var command in script)
        {
            if (command[0] is EventData.SCR_TALK_CHARA or EventData.SCR_CONFIRM_GUESTREQUEST)
                command[^1] = guest.id_;
        }
        apdat_.ExecuteScript(script, true, apdat_.save_.strs[AppData.SAVES_NAME], null, 0);
        apdat_.ExecOnce(AppData.EVENT_INIT_GUEST_REQUEST);
    }

    static void FollowUpRequest(CharacterData guest)
    {
        guest.On_gameFlag(CharacterData.GAMEFLAG_REQUEST_FINISH);
        apdat_.Push(new SubForm(SubForm.TYPE_EVENT_CLEAR_REQUEST) { charaData_ = guest });
        apdat_.Push(new SubForm(SubForm.TYPE_GUEST_REQUEST_NEWVER) { charaData_ = guest, value1_ = 0, value2_ = 1, value3_ = -1 });
        guest.Speak(AppData.EVENT_GUEST_REQUEST_CLEAR, $"{apdat_.save_.strs[AppData.SAVES_NAME]}\t{guest.Get_requestName()}");
        apdat_.Push(new SubForm(SubForm.TYPE_EVENT_MEMBER) { charaData_ = guest, value1_ = guest.Get_nextMemberCardId() });
        guest.Speak(AppData.EVENT_GUEST_REQUEST_CLEAR2, null);
        var present = guest.Get_requestBonusIndex();
        guest.Set_prizeInfo(present, out var kind, out var value);
        if (kind == -1)
            return;
        apdat_.Push(SubForm.Make_getObj_event(0, [kind, value, 0, 0, guest.id_, 0]));
        guest.On_gameFlag(CharacterData.GAMEFLAG_REQUEST_BONUSGET1 << present);
    }
}
