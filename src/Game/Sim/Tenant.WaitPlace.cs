namespace game;

// A place where two guests who came alone meet and talk.
partial class Tenant
{
    public const int WAITPLACESTATE_NONE = 0;

    /// <summary>One guest is on the way or waits.</summary>
    public const int WAITPLACESTATE_RESERVE1 = 1;
    public const int WAITPLACESTATE_RESERVE2 = 2;
    public const int WAITPLACESTATE_TALK = 3;

    // What a guest who looks for a place is told: somebody waits there, it is a place like any other, or not now.
    public const int WAITINGPLACE_SELECTTYPE_FORCE = 0;
    public const int WAITINGPLACE_SELECTTYPE_TENANT = 1;
    public const int WAITINGPLACE_SELECTTYPE_NOTSELECT = 2;

    /// <summary>Ticks between two looks at whether both are still coming.</summary>
    const int WaitCheckInterval = 100;

    /// <summary>Ticks at which the first guest begins and ends to speak, then the second; then both go.</summary>
    static readonly int[] WAITPLACE_TALK_ANIME = [10, 40, 60, 90, 100];

    /// <summary>How often a talk makes a guest one, two or three points better.</summary>
    static readonly int[] WAITPLACE_EFFNUM = [70, 25, 5];

    /// <summary>By rotation and seat: from the corner of the tile, and where the guest looks.</summary>
    static readonly (int X, int Z, int Direct)[][] WaitSeats =
    [
        [(25, 65, 1), (75, 65, 3)],
        [(65, 75, 2), (65, 25, 0)],
        [(25, 35, 1), (75, 35, 3)],
        [(35, 75, 2), (35, 25, 0)],
    ];

    static readonly Vector3D work_waitPos = new();

    public void Init_waitPlace()
    {
        Change_waitingPlaceState(WAITPLACESTATE_NONE);
        paramI_[PARAMI_WAITPLACE_RESERVE_CHARAID1] = paramI_[PARAMI_WAITPLACE_RESERVE_CHARAID2] = -1;
        paramI_[PARAMI_WAITPLACE_TALKPREPARE_OK] = 0;
    }

    public void Change_waitingPlaceState(int state) => (paramI_[PARAMI_WAITPLACE_STATE], paramI_[PARAMI_WAITPLACE_STATECNT]) = (state, 0);

    /// <summary>A tick of the waiting place.</summary>
    public void Update_waitPlace()
    {
        var ticks = ++paramI_[PARAMI_WAITPLACE_STATECNT];
        switch (paramI_[PARAMI_WAITPLACE_STATE])
        {
            case WAITPLACESTATE_RESERVE2:
                if (ticks % WaitCheckInterval == WaitCheckInterval - 1 && IsAnyoneLost())
                    SendHome();
                else if (paramI_[PARAMI_WAITPLACE_TALKPREPARE_OK] == 3)
                    StartTalk();
                break;
            case WAITPLACESTATE_TALK when ticks >= WAITPLACE_TALK_ANIME[^1]:
                EndTalk();
                break;
        }
    }

    Character2 GetSeated(int seat) => Character2.Get_charaObj(Character2.OBJTYPE_GUEST, paramI_[PARAMI_WAITPLACE_RESERVE_CHARAID1 + seat]);

    bool IsAnyoneLost() => IsLost(GetSeated(0)) || IsLost(GetSeated(1));
    bool IsLost(Character2 guest) => guest?.Is_purposeTenant(baseAddress_[0], baseAddress_[1]) != true;

    void SendHome()
    {
        var (first, second) = (GetSeated(0), GetSeated(1));
        Init_waitPlace();
        first?.GoHome("somebody has left the waiting place");
        second?.GoHome("somebody has left the waiting place");
    }

    /// <summary>One speaks and is pleased, then the other. Both learn something.</summary>
    void StartTalk()
    {
        if (GetSeated(0) is not { } first || GetSeated(1) is not { } second)
        {
            SendHome();
            return;
        }
        Change_waitingPlaceState(WAITPLACESTATE_TALK);
        var times = WAITPLACE_TALK_ANIME;
        Speak(first, Character2.CF_ID_WAITPLACE1, times[0], times[1]);
        Speak(second, Character2.CF_ID_WAITPLACE2, times[2], times[3]);
    }

    static void Speak(Character2 guest, int balloon, int start, int end)
    {
        var last = WAITPLACE_TALK_ANIME[^1];
        guest.ClearScript();
        guest.Add_commandCharaFukidashi(balloon, start);
        guest.Add_commandWait(start, 1);
        guest.Add_commandChangeSeb(Character2.SEB_H_CHEER);
        guest.Add_commandWait(end - start, 1);
        guest.Add_commandChangeSeb(Character2.SEB_H_WALK);
        guest.Add_commandWait(last - end, 1);
        var gains = 1 + GameUtil.GetAryRateIndex2(WAITPLACE_EFFNUM);
        for (var i = 0; i < gains; i++)
            guest.AddEffectVStop(Character2.EFF_GOLF_PARAM_UP, 0, -20, last + 4 * i, [SubForm.ICON_CHARA_GOLF_PARAM, GameUtil.Random(CharacterData.GOLFPARAM_MAX), 16]);
    }

    void EndTalk()
    {
        for (var seat = 0; seat < 2; seat++)
        {
            if (GetSeated(seat) is not { } guest)
                continue;
            guest.ClearScript();
            if (seat == 1)
                guest.Add_commandWait(10, 1);
            guest.Add_commandFinishTenantUse();
            guest.Add_commandGoTenant(Character2.GOTYPE_FREE);
        }
        Init_waitPlace();
    }

    public int Get_waitPlace_selectType()
    {
        switch (paramI_[PARAMI_WAITPLACE_STATE])
        {
            case WAITPLACESTATE_RESERVE1:
                return WAITINGPLACE_SELECTTYPE_FORCE;
            case WAITPLACESTATE_RESERVE2 or WAITPLACESTATE_TALK:
                return WAITINGPLACE_SELECTTYPE_NOTSELECT;
        }
        return MyConfig.DEBUG_CHECK_TALKAREA || AreTwoAlone() ? WAITINGPLACE_SELECTTYPE_TENANT : WAITINGPLACE_SELECTTYPE_NOTSELECT;
    }

    /// <summary>Nobody waits for company that can't come.</summary>
    static bool AreTwoAlone()
    {
        var alone = 0;
        foreach (var guest in apdat_.guestList_)
        {
            if (guest.Get_group()?.Get_humanNum() <= 1 && ++alone == 2)
                return true;
        }
        return false;
    }

    /// <summary>The guest takes a seat, from the moment that it sets out.</summary>
    public bool Regist_waitPlace(Character2 chara)
    {
        var taken = paramI_[PARAMI_WAITPLACE_STATE];
        if (chara?.Is_objTypeGuest() != true || taken > WAITPLACESTATE_RESERVE1)
            return false;
        paramI_[PARAMI_WAITPLACE_RESERVE_CHARAID1 + taken] = chara.Get_objId();
        Change_waitingPlaceState(taken + 1);
        return true;
    }

    /// <summary>The guest is there.</summary>
    public void Regist_waitPlace_talkPrepareOk(Character2 chara) => paramI_[PARAMI_WAITPLACE_TALKPREPARE_OK] |= 1 << Get_waitPlace_charaIndex(chara);

    public int Get_waitPlace_charaIndex(Character2 chara) => paramI_[PARAMI_WAITPLACE_RESERVE_CHARAID1] == chara.Get_objId() ? 0 : 1;

    /// <summary>The next call reuses the vector.</summary>
    public Vector3D Get_waitPlace_standPos(Character2 chara)
    {
        var seat = WaitSeats[Get_rotate()][Get_waitPlace_charaIndex(chara)];
        work_waitPos.Set(baseAddress_[0] * TileSize + seat.X, 0, baseAddress_[1] * TileSize + seat.Z);
        return work_waitPos;
    }

    public int Get_waitPlace_direct(Character2 chara) => WaitSeats[Get_rotate()][Get_waitPlace_charaIndex(chara)].Direct;
}
