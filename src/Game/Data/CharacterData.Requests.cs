namespace data;

// A guest who was offered a card first wants something: to use a certain facility, or to play a hole with a certain feature.
partial class CharacterData
{
    /// <summary>Requests, and what guests give for them: one for each card but the last.</summary>
    const int RequestLast = 2;
    static readonly int[] BonusFlag = [GAMEFLAG_REQUEST_BONUSGET1, GAMEFLAG_REQUEST_BONUSGET2, GAMEFLAG_REQUEST_BONUSGET3];

    public int[][] Get_termScript_request() => Get_termScript_request(Get_memberCardId());
    public int[][] Get_termScript_request(int memberId) => termsScript_request_[GameUtil.Clamp(memberId, 0, RequestLast)];

    /// <summary>The one thing that the guest wants: [negate, term, row, amount]. Null when it wants nothing.</summary>
    int[] Request => Get_termScript_request() is [var term, ..] ? term : null;

    bool IsRequestOpen => Check_gameFlag(GAMEFLAG_REQUEST_ADD) && !Check_gameFlag(GAMEFLAG_REQUEST_CLEAR);

    /// <summary>"&lt;0&gt;" stands for the facility or the feature.</summary>
    public string Get_requestComment() => Request == null
        ? ""
        : Language.LT(requestComment_[requestCommentIndex_[GameUtil.Clamp(Get_memberCardId(), 0, RequestLast)]]);

    TenantData RequestedTenant => Request is [_, EventData.TERM_GUESTREQUEST_TENANT, var id, ..] ? apdat_.tenantData_[id] : null;

    /// <summary>The facility or the feature.</summary>
    internal string Get_requestName() => Request is [_, EventData.TERM_GUESTREQUEST_ATTRIBUTE, var id, ..] ? apdat_.attributeData_[id].name_ : RequestedTenant?.name_ ?? "";

    /// <summary>The facility that the guest is looking for, or null.</summary>
    public TenantData Get_guestRequestTenantData() => IsRequestOpen ? RequestedTenant : null;
    public bool Is_requestBonus_courseObj() => RequestedTenant is { category_: not 2 };

    /// <summary>A guest has holed out, or has used a facility; the other is null.</summary>
    public void Proc_checkGuestRequest(Course course, Tenant tenant)
    {
        if (!IsRequestOpen || !IsFulfilled(Request, course, tenant))
            return;
        udat_.Regist_bonusReport(UserData.BONUSREPORTTYPE_GUEST_CLEARREQUEST, id_, [id_, Get_nextMemberCardId(), 0, 0, 0]);
        On_gameFlag(GAMEFLAG_REQUEST_CLEAR);
    }

    /// <summary>What the guest wants is here already.</summary>
    internal bool IsWishThere()
    {
        foreach (var tenant in udat_.tenantList_)
        {
            if (IsFulfilled(Request, null, tenant))
                return true;
        }
        foreach (var course in apdat_.courseList_)
        {
            if (!course.Is_creatingCourse() && IsFulfilled(Request, course, null))
                return true;
        }
        return false;
    }

    /// <summary>The player has or can buy what it takes.</summary>
    bool IsWishInReach()
    {
        if (Request is not { } wish)
            return true;
        foreach (var kind in apdat_.tenantData_)
        {
            if ((kind.state_ == TenantData.STATE_HAVE || udat_.IsSold(kind))
                && (wish[1] == EventData.TERM_GUESTREQUEST_TENANT ? kind.id_ == wish[2] : kind.category_ != 2 && kind.HasAttribute(wish[2])))
                return true;
        }
        return false;
    }

    static bool IsFulfilled(int[] request, Course course, Tenant tenant) => request?[1] switch
    {
        EventData.TERM_GUESTREQUEST_TENANT => tenant?.tenantDataId_ == request[2],
        EventData.TERM_GUESTREQUEST_ATTRIBUTE => course?.Get_attributeScore(request[2]) >= (request.Length > 3 ? request[3] : 0),
        _ => false,
    };

    void CloseReportedRequest()
    {
        if (Check_gameFlag(GAMEFLAG_REQUEST_ADD) && Check_gameFlag(GAMEFLAG_REQUEST_FINISH))
            Off_gameFlag(GAMEFLAG_REQUEST_ADD);
    }

    /// <summary>Opens the request of a card that was offered, unless an event is about to do so.</summary>
    public void Proc_checkRequestAdd()
    {
        var card = Get_memberCardId();
        if (card > RequestLast || Request == null || Check_gameFlag(GAMEFLAG_REQUEST_ADD) || !Check_gameFlag(OfferFlag[card + 1]))
            return;
        foreach (var waiting in apdat_.delayEvents_)
        {
            if (EventData.CheckScript(waiting.exeScript_, EventData.SCR_CONFIRM_GUESTREQUEST))
                return;
        }
        On_gameFlag(GAMEFLAG_REQUEST_ADD);
        Off_gameFlag(GAMEFLAG_REQUEST_CLEAR | GAMEFLAG_REQUEST_FINISH);
    }

    public static void Proc_checkRequestAddAll()
    {
        foreach (var row in apdat_.characterData_)
        {
            if (!row.Is_rivalData())
                row.Proc_checkRequestAdd();
        }
    }

    /// <summary>Which present is due: a facility that an earlier card should have brought comes first.</summary>
    public int Get_requestBonusIndex()
    {
        var card = Math.Min(Get_memberCardId(), RequestLast);
        for (var i = 0; i < card; i++)
        {
            if (!Check_gameFlag(BonusFlag[i]) && GetBonusTenant(i) is { } tenant
                && (tenant.state_ == TenantData.STATE_UNFINDED || tenant.IsSpProc(TenantData.SPPROCTYPE_NUMTENANT)))
                return i;
        }
        return card;
    }

    public TenantData Get_requestBonus_tenantData() => GetBonusTenant(Get_requestBonusIndex());

    TenantData GetBonusTenant(int index)
    {
        foreach (var command in execsScript_golfParam_[index])
        {
            if (command is [EventData.SCR_BONUSGET_FROM_CHARA, _, SubForm.ANIME_GETOBJEVENT_PRIZETYPE_TENANT, var id, ..])
                return apdat_.tenantData_[id];
        }
        return null;
    }

    /// <summary>The kind of research points that the present consists of.</summary>
    public int Get_requestBonus_researchPointId()
    {
        foreach (var command in execsScript_golfParam_[Get_requestBonusIndex()])
        {
            if (command is [EventData.SCR_BONUSGET_FROM_CHARA, _, SubForm.ANIME_GETOBJEVENT_PRIZETYPE_RP_SATISFYPOINT, ..])
                return UserData.RESEARCHP_SATISFY;
            if (command is [EventData.SCR_BONUSGET_FROM_CHARA, _, SubForm.ANIME_GETOBJEVENT_PRIZETYPE_RP_NATUREPOINT, ..])
                return UserData.RESEARCHP_NATURE;
        }
        return UserData.RESEARCHP_SATISFY;
    }

    /// <param name="prizeType">-1 when there is no present.</param>
    public void Set_prizeInfo(int prizeIndex, out int prizeType, out int prizeValue)
    {
        (prizeType, prizeValue) = (-1, 0);
        foreach (var command in execsScript_golfParam_[GameUtil.Clamp(prizeIndex, 0, RequestLast)])
        {
            if (command is [EventData.SCR_BONUSGET_FROM_CHARA, _, var type, var value, ..])
                (prizeType, prizeValue) = (type, value);
        }
    }

    /// <summary>An age group has reached a level: lets guests come who waited for that.</summary>
    /// <param name="value1">The age group.</param>
    /// <returns>Somebody came.</returns>
    public static bool Proc_checkFriendTerm(int checkTermScriptId, int value1)
    {
        var isAny = false;
        foreach (var row in apdat_.characterData_)
        {
            if (checkTermScriptId != EventData.TERM_GENERATION_LV || row.state_ == STATE_FINDED || !row.IsWaitingFor(value1))
                continue;
            row.Arrive();
            isAny = true;
        }
        return isAny;
    }

    bool IsWaitingFor(int generation)
    {
        foreach (var term in termsScript_getFriend_)
        {
            if (term is [_, EventData.TERM_GENERATION_LV, var id, var level, ..] && id == generation && apdat_.generationData_[id].Get_lv() >= level)
                return true;
        }
        return false;
    }

    /// <summary>One event greets them all: the guest takes the place of the one in its script.</summary>
    void Arrive()
    {
        var script = Array.ConvertAll(apdat_.eventData_[AppData.EVENT_TEMPLATE_GENERATIONLVUP_GUEST].execsScript_, ArrayUtil.Copy);
        foreach (var command in script)
        {
            if (command[0] is EventData.SCR_CHARA or EventData.SCR_TALK_CHARA)
                command[^1] = id_;
        }
        apdat_.ExecuteScript(script, true, apdat_.save_.strs[AppData.SAVES_NAME], null, 0);
    }
}
