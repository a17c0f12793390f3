/*
 * Serves the first party in tenantUserList_ tick by tick. Update_state_normal waits until the
 * guest's entry script is over, calls Init_tenantUse on the first tick and Update_tenantUse on
 * each tick until it answers true; FinishVisit then closes the visit. Step and ticks are kept in
 * paramI_, so they are saved with the facility. GetUse chooses both the row of TimesByUse and the
 * method that plays the step, and that method can hold the step or change its length. What a guest
 * spends is taken at the start, while Pay books income later.
 */
namespace game;

// A visit: the party waits, is served, pays, eats, practises or just looks, step by step, each with its time. One party at a time.
partial class Tenant
{
    /// <summary>What one does here decides about the steps.</summary>
    enum Use
    {
        Eat,
        Buy,
        Enter,
        Putt,
        Shot,
        Cheer,
        Look,
    }

    // Ticks of each step, from the first on.
    static readonly int[] TENANTUSE_ANIME_EAT_TIME = [10, 52, 40];
    /// <summary>
    /// The last three steps have no time, yet each uses up one tick, since a step is checked once a
    /// tick. The 50 of step 4 is replaced in Buy.
    /// </summary>
    static readonly int[] TENANTUSE_ANIME_BUY_TIME = [10, 20, 10, 50, 10, 25, 10, 0, 0, 0];
    static readonly int[] TENANTUSE_ANIME_TENANTIN_TIME = [25, 25, 60];
    static readonly int[] TENANTUSE_ANIME_PAT_TIME = [10, 26, 10, 20, 25, 10];
    static readonly int[] TENANTUSE_ANIME_SHOT_TIME = [10, 27, 10, 20, 25, 10];
    static readonly int[] TENANTUSE_ANIME_CHEER_TIME = [10, 25, 10, 60, 25, 20];
    static readonly int[] TENANTUSE_ANIME_SEE_TIME = [55, 25, 20];

    /// <summary>
    /// Indexed by the number of a Use, so the rows must follow the order of the enum. Deserialize
    /// also takes the highest step it allows from a row's length.
    /// </summary>
    static readonly int[][] TimesByUse =
    [
        TENANTUSE_ANIME_EAT_TIME, TENANTUSE_ANIME_BUY_TIME, TENANTUSE_ANIME_TENANTIN_TIME, TENANTUSE_ANIME_PAT_TIME, TENANTUSE_ANIME_SHOT_TIME,
        TENANTUSE_ANIME_CHEER_TIME, TENANTUSE_ANIME_SEE_TIME,
    ];

    /// <summary>
    /// Steps count from 1 but the time arrays from 0: step 4 of buying has its time in
    /// TENANTUSE_ANIME_BUY_TIME[3].
    /// </summary>
    const int TENANTUSE_ANIME_BUY_011_HAND = 2;
    const int TENANTUSE_ANIME_BUY_02_BUYGOODS = 4;
    const int TENANTUSE_ANIME_BUY_04_INCOME = 6;
    const int TENANTUSE_ANIME_EAT_02_EATTIME = 2;
    const int TENANTUSE_ANIME_EAT_03_WAIT = 3;
    const int TENANTUSE_ANIME_CHEER_04_CHEER = 4;
    const int TENANTUSE_ANIME_CHEER_05_EFF = 5;

    /// <summary>How often practice makes a guest better by one, two and three points.</summary>
    static readonly int[] work_patParamUpNum = [80, 20, 0];

    /// <summary>A tick of the open facility.</summary>
    public void Update_state_normal()
    {
        var guest = tenantUserList_.FirstElement();
        if (guest == null || guest.Is_existScript(Character2.SCR_TENANT_IN))
            return;
        // The counter belongs to the guest, and 0 means that this visit hasn't begun. FinishVisit
        // sets it back, or the next visit would skip Init_tenantUse.
        if (guest.paramI_[Character2.PARAMI_USETENANT_CNT]++ == 0)
            Init_tenantUse();
        if (!Update_tenantUse())
            return;
        // A visit that ran to its end has step 0, and so has one whose role starts no steps. As a
        // guest is present, any other step means that Update_tenantUse gave up for want of a ball.
        var isBallLost = paramI_[PARAMI_TENANTUSE_STATE] != 0;
        FinishVisit(guest);
        if (isBallLost)
            guest.GoHome("his practice ball is lost");
    }

    public void Change_tenantUseState(int nextState) => (paramI_[PARAMI_TENANTUSE_STATE], paramI_[PARAMI_TENANTUSE_STATECNT]) = (nextState, 0);

    /// <summary>The first in the list is served.</summary>
    public void Init_tenantUse()
    {
        if (tenantUserList_.FirstElement() is not { } guest)
            return;
        var role = Get_tenantData().role_;
        if (role == TenantData.ROLE_TABLEEAT)
        {
            Change_tenantUseState(1);
            Set_tableItemData(guest.Get_haveItemDataId(), guest.Get_groupMemberNum());
        }
        else if (role == TenantData.ROLE_TENANT)
        {
            Change_tenantUseState(1);
            // The number is drawn once and kept, so that Buy hands out just what was paid for. At
            // a price of 30, 4 goods cost the guest 120 now; Pay books the sum in a later step.
            var count = paramI_[PARAMI_TENANTUSE_BUYGOODSNUM] = Get_buyGoodsNum(guest);
            paramI_[PARAMI_TENANTUSE_INCOME] = Get_param(TENANTPARAM_USEINCOME, true) * count;
            guest.Sub_haveMoney(paramI_[PARAMI_TENANTUSE_INCOME]);
        }
    }

    /// <summary>The party takes what it got, and leaves.</summary>
    void FinishVisit(Character2 guest)
    {
        var (kind, party) = (Get_tenantData(), guest.Get_group());
        // At a table the food is used up, so the guest's item is cleared. Elsewhere the food flag
        // goes before the bag flag: a kind with both gives only food.
        if (kind.role_ == TenantData.ROLE_TABLEEAT)
        {
            foreach (var member in party.memberList_)
                member.pos_.Set(party.Get_tableEatPriPos());
            guest.Set_haveItemDataId(-1);
        }
        else if (kind.Check(TenantData.FLAG_TENANT_HAVEFOOD))
            guest.Set_haveItemDataId(Get_itemDataId());
        else if (kind.Check(TenantData.FLAG_TENANT_HAVEBAG))
            guest.Set_haveBag(true);
        if (kind.role_ == TenantData.ROLE_TABLEEAT || kind.use_animeType_ == TenantData.USE_ANIMEYTPE_SIT)
            ShowAll(party, Character2.SEB_H_WALK);
        Set_tenantOut(guest);
        guest.Regist_charaFukidashi(Character2.CF_ID_TENANT_USE, 0);
        guest.paramI_[Character2.PARAMI_USETENANT_CNT] = 0;
        AddTenantUserNum(party.Get_memberNum());
        guest.Get_characterData().Proc_checkGuestRequest(null, this);
    }

    /// <summary>What the shop hands out, or -1.</summary>
    public int Get_itemDataId() => Get_tenantData().itemDataId_;

    static void ShowAll(Group party, int seb)
    {
        foreach (var member in party.memberList_)
            Show(member, seb);
    }

    static void Show(Character2 guest, int seb)
    {
        if (!guest.Is_seb(seb))
            guest.Change_seb(seb);
    }

    /// <summary>
    /// The first match wins: a table is Eat whatever its flags, and a kind with goods is Buy even
    /// if its use type is USETYPE_TENANTIN. What matches nothing is Look.
    /// </summary>
    Use GetUse()
    {
        var kind = Get_tenantData();
        return kind.role_ == TenantData.ROLE_TABLEEAT ? Use.Eat
            : kind.Check(TenantData.FLAG_TENANT_GOODS) ? Use.Buy
            : kind.useType_ == TenantData.USETYPE_TENANTIN ? Use.Enter
            : kind.use_animeType_ switch
            {
                TenantData.USE_ANIMEYTPE_SWING_PAT => Use.Putt,
                TenantData.USE_ANIMEYTPE_SWING_SHOT => Use.Shot,
                TenantData.USE_ANIMEYTPE_CHEER => Use.Cheer,
                _ => Use.Look,
            };
    }

    /// <summary>A tick of the present visit.</summary>
    /// <returns>It has ended.</returns>
    public bool Update_tenantUse()
    {
        var guest = tenantUserList_.FirstElement();
        var step = paramI_[PARAMI_TENANTUSE_STATE];
        if (guest == null || step == 0)
            return true;
        var ticks = paramI_[PARAMI_TENANTUSE_STATECNT]++;
        var use = GetUse();
        // The step stays as it is, which tells Update_state_normal that the ball is lost.
        if (use is Use.Putt or Use.Shot && guest.Get_ball() == null)
            return true;
        var time = TimesByUse[(int)use][step - 1];
        // Comes before the step's own method, which may then replace the pose, as Buy does with
        // SEB_H_HAVE2.
        ShowUsers(guest, use, step);
        // The step's method stands before the && so that it runs on each tick, and so that Buy can
        // set the time before it is compared. A time of 10 covers ticks 0 to 9, as 9 + 1 reaches
        // 10; an answer of false prolongs the step.
        var isStepOver = use switch
        {
            Use.Eat => Eat(guest, step, ticks),
            Use.Buy => Buy(guest, step, ticks, ref time),
            Use.Putt or Use.Shot => Practise(guest, use == Use.Putt, step, ticks),
            _ => Serve(guest, use, step, ticks),
        } && ticks + 1 >= time;
        if (!isStepOver)
            return false;
        if (use == Use.Buy)
            Show(guest, Character2.SEB_H_WALK);
        if (use == Use.Eat && step == TENANTUSE_ANIME_EAT_02_EATTIME)
            Set_tableItemData(-1, 0);
        if (step < TimesByUse[(int)use].Length)
        {
            Change_tenantUseState(step + 1);
            return false;
        }
        // Must be 0 before true is returned, or the caller would take the ball for lost.
        Change_tenantUseState(0);
        Ball.Delete_ball(guest.Get_ball());
        return true;
    }

    /// <summary>Guests sit, stand, or are hidden inside.</summary>
    void ShowUsers(Character2 guest, Use use, int step)
    {
        var (kind, party) = (Get_tenantData(), guest.Get_group());
        // The order of the cases matters: those for certain animations come before the general
        // USETYPE_MOVE case, which leaves the pose to the step's method. What remains hides the
        // whole party.
        switch (kind.useType_, kind.use_animeType_)
        {
            case (TenantData.USETYPE_MOVE, TenantData.USE_ANIMEYTPE_CHEER):
                var isCheering = use == Use.Cheer && step == TENANTUSE_ANIME_CHEER_04_CHEER;
                Show(guest, isCheering ? Character2.SEB_H_CHEER : Character2.SEB_H_WALK);
                if (!isCheering)
                    Freeze(guest);
                break;
            case (TenantData.USETYPE_MOVE, TenantData.USE_ANIMEYTPE_SIT):
                ShowAll(party, !guest.Is_haveItem() || kind.IsSpProc(TenantData.SPPROCTYPE_SOFA) ? Character2.SEB_H_SIT : Character2.SEB_H_SITEAT);
                break;
            case (TenantData.USETYPE_MOVE, TenantData.USE_ANIMEYTPE_TATI) or (TenantData.USETYPE_STOP, _):
                Freeze(guest);
                break;
            case (TenantData.USETYPE_MOVE, _):
                break;
            default:
                foreach (var member in party.memberList_)
                    member.On_gameFlag(Character2.GAMEFLAG_NOTDISP);
                break;
        }
    }

    static void Freeze(Character2 guest) => guest.paramI_[Character2.PARAMI_SEBCNT] = 0;

    // The steps of each kind of visit. They answer whether the step may end when its time is over.

    bool Eat(Character2 guest, int step, int ticks)
    {
        foreach (var member in guest.Get_group().memberList_)
        {
            Show(member, Character2.SEB_H_SITEAT);
            // Outside step 2 the counters of body and face go back to 0 on each tick, so only the
            // eating step is animated.
            if (step != TENANTUSE_ANIME_EAT_02_EATTIME)
                member.paramI_[Character2.PARAMI_SEBCNT] = member.paramI_[Character2.PARAMI_SEBCNT_FACE] = 0;
        }
        if (step == TENANTUSE_ANIME_EAT_03_WAIT && ticks == 10)
            TryGetPoint(guest, 35);
        return true;
    }

    /// <param name="time">Receives how long it takes to hand out all that was bought.</param>
    bool Buy(Character2 guest, int step, int ticks, ref int time)
    {
        var count = paramI_[PARAMI_TENANTUSE_BUYGOODSNUM];
        if (step == TENANTUSE_ANIME_BUY_011_HAND)
        {
            Show(guest, Character2.SEB_H_HAVE2);
            Freeze(guest);
        }
        else if (step == TENANTUSE_ANIME_BUY_02_BUYGOODS)
        {
            const int interval = 5;
            // Icons start 5 ticks apart and the last one needs its full run, so 4 goods add 15
            // ticks to the length of one effect. This is set on each tick, before the return,
            // because Update_tenantUse starts again from the table's 50.
            time = AppData.EFFECT_DATA[AppData.EFF_GET_ICON][AppData.ED_END] + interval * (count - 1);
            if (ticks > 0)
                return true;
            var (x, y) = GetPicturePlace();
            for (var i = 0; i < count; i++)
                apdat_.AddEffectVStop(AppData.EFF_GET_ICON, x + 30, y - 9, interval * i, [SubForm.ICON_ITEM, tenantDataId_]);
            Add_stock(-count);
        }
        else if (step == TENANTUSE_ANIME_BUY_04_INCOME && ticks == 0)
            Pay();
        return true;
    }

    /// <summary>
    /// Acts only on the first tick of a step. Step 2 brings the chance of a point for Look, and
    /// payment for Enter and Cheer. Only Cheer gets to step 5, as the other two have three steps.
    /// </summary>
    bool Serve(Character2 guest, Use use, int step, int ticks)
    {
        if (ticks > 0)
            return true;
        if (step == 2 && use == Use.Look)
            TryGetPoint(guest, 50);
        else if (step == 2)
            Pay();
        else if (step == TENANTUSE_ANIME_CHEER_05_EFF)
            Improve(guest, 1 + GameUtil.GetAryRateIndex2(work_patParamUpNum));
        return true;
    }

    /// <summary>Where the picture of the facility begins, in map pixels.</summary>
    (int X, int Y) GetPicturePlace()
    {
        var place = Map.MAPCHIP_SPOS[baseAddress_[1]][baseAddress_[0]];
        var offset = Get_tenantData().Get_drawOffsetPos(Get_rotate(), true);
        return (place[0] + offset[0], place[1] + offset[1]);
    }

    /// <summary>
    /// Books the sum that Init_tenantUse worked out, for the player and in the facility's record.
    /// Without income, or for a kind lacking FLAG_TENANT_INCOME, nothing happens.
    /// </summary>
    void Pay()
    {
        var income = paramI_[PARAMI_TENANTUSE_INCOME];
        if (income <= 0 || !Get_tenantData().Check(TenantData.FLAG_TENANT_INCOME))
            return;
        var (x, y) = GetPicturePlace();
        apdat_.AddEffectMoneyUp(x, y - 24, income, 0);
        apdat_.Add_money(income, UserData.RECORD_ID_TENANT);
        Add_record(income);
    }

    /// <summary>A good time may bring the player a point, in a poor resort sooner than in a famous one.</summary>
    void TryGetPoint(Character2 guest, int chance)
    {
        // At a PARAMI_APPEAR_EVA of 0 the chance stays as given, such as 35; at 1000 it is down to
        // 10. A leader with Is_aura needs no draw, but a negative getResearchPointId_ still gives
        // nothing.
        chance = GameUtil.RateConvert(udat_.paramI_[UserData.PARAMI_APPEAR_EVA], 0, 1000, chance, 10, true);
        var isGiven = guest.Get_leader()?.Is_aura() == true || GameUtil.Random(100) < chance;
        if (isGiven && Get_tenantData().getResearchPointId_ is >= 0 and var point)
            guest.Add_effect_getResearchPoint(point, 0);
    }

    /// <summary>
    /// Each point draws its skill anew: GOLFPARAM_PAT for draws below 70, else GOLFPARAM_CONTROL.
    /// Three points pass 0, 4 and 8 to their effects, which spaces them out.
    /// </summary>
    static void Improve(Character2 guest, int count)
    {
        for (var i = 0; i < count; i++)
        {
            var skill = GameUtil.Random(100) < 70 ? CharacterData.GOLFPARAM_PAT : CharacterData.GOLFPARAM_CONTROL;
            guest.AddEffectVStop(Character2.EFF_GOLF_PARAM_UP, 0, -20, 4 * i, [SubForm.ICON_CHARA_GOLF_PARAM, skill, 16]);
        }
    }
}
