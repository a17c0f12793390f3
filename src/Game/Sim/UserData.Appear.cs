/*
 * Sends walking guests into the resort, one party at a time, from a countdown kept in paramI_.
 * Each time it reaches 0, Update_appear_manage rates the resort, derives a guest limit from the
 * rating, sets the next wait from the free places and starts a party if there is room. The rating
 * adds points for holes, shops, found guests and time bars, then scales them by the weather and by
 * whether holes can be played and reached. Developer settings can replace the limit, the rating
 * and the party size.
 */
namespace game;

// When guests come on foot, and how many: the better the resort, the sooner and the more.
partial class UserData
{
    /// <summary>
    /// The three scores go up to 2000 each, so these weights give at most 700 + 300 + 600 = 1600;
    /// more has to come from GetAdvertiseEff.
    /// </summary>
    const float w_courseNum = 0.35f;
    const float w_tenantNum = 0.15f;
    const float w_charaFindNum = 0.3f;

    /// <summary>Guest types that are known from the start.</summary>
    const int StartGuests = 6;
    const int OtherTimeBarEff = 50;
    /// <summary>
    /// Returned for developers before weather and closed holes are applied, so neither lowers it.
    /// </summary>
    const int EvaMax = 2000;

    /// <summary>Guests on the map at an evaluation of 0, 1000 and 2000.</summary>
    static readonly int[] GUESTNUM_LIMIT = [5, 70, 140];

    /// <summary>How often a party has 1, 2, 3 and 4 members; a row for each 100 of the evaluation.</summary>
    static readonly int[][] APPEARNUM_DATA =
    [
        [100, 0, 0, 0],
        [90, 10, 0, 0],
        [75, 15, 5, 0],
        [70, 20, 10, 0],
        [60, 25, 15, 0],
        [50, 30, 20, 5],
        [45, 35, 25, 5],
        [35, 30, 30, 5],
        [30, 25, 35, 5],
        [25, 25, 30, 10],
    ];

    /// <summary>Developers: as many guests as the map can hold.</summary>
    public bool isManyCostomer;

    public int Get_appearCnt_chara() => paramI_[PARAMI_APPEARCNT_CHARA];

    /// <summary>
    /// Stops at 0, which is the value that lets Update_appear_manage go on.
    /// </summary>
    public void Update_appearCnt_chara()
    {
        if (paramI_[PARAMI_APPEARCNT_CHARA] > 0)
            paramI_[PARAMI_APPEARCNT_CHARA]--;
    }

    public void Update_appear_manage()
    {
        // -1 means no cap. At the cap the countdown below stands still too, and this test counts
        // entrants of a competition, unlike Get_charaAppearNum.
        if (MyConfig.DEBUG_CHARANUM_MAX != -1 && apdat_.guestList_.Size() >= MyConfig.DEBUG_CHARANUM_MAX)
            return;
        if (apdat_.frmGame_.manyAppearHumanCnt > 0)
            apdat_.frmGame_.manyAppearHumanCnt--;
        Update_appearCnt_chara();
        if (Get_appearCnt_chara() > 0)
            return;
        // The stored rating changes only here, so between two countdowns readers get the one from
        // the last time.
        var eva = paramI_[PARAMI_APPEAR_EVA] = Get_charaAppearEva();
        // Drops below 0 when the rating falls while many guests are there. Nobody is sent away
        // then; no new party comes.
        var room = Get_charaAppearAbleNum(eva) - Get_charaAppearNum();
        // Set even when nobody can come, so that a full resort is looked at again after a wait and
        // not in the very next tick.
        Set_appearCnt_chara(GetAppearInterval(room, Get_charaAppearRate(eva)));
        // One free place is enough for a whole party, so 4 guests can pass the limit by 3.
        if (room > 0 && (MyConfig.DEBUG_GROUPNUM_MAX == -1 || apdat_.groupList_.Size() < MyConfig.DEBUG_GROUPNUM_MAX))
            AppearParty(ChangeForTests(Get_appearNum(eva)));
    }

    /// <summary>Developers can ask for parties of their own size.</summary>
    static int ChangeForTests(int number)
    {
        if (MyConfig.DEBUG_CHECK_GROUP)
            number = 1 + GameUtil.Random(4);
        if (MyConfig.DEBUG_GROUPNUM_MAX == 1)
            number = MyConfig.DEBUG_CHARANUM_MAX;
        // Only a cap of 0 to 3 is below the largest usual party of 4. With a cap of 2, a party of
        // 4 becomes 2.
        return MyConfig.DEBUG_CHARANUM_MAX is >= 0 and < 4 and var most ? Math.Min(number, most) : number;
    }

    /// <summary>Ticks until the next party: fewer the emptier the resort is. The first half year is slow.</summary>
    int GetAppearInterval(int room, int rate)
    {
        var calendar = apdat_.save_.ints;
        if (calendar[AppData.SAVEI_YEAR] == 0 && calendar[AppData.SAVEI_MONTH] < 6)
            return 100 + GameUtil.Random(150);
        // One free place counts 0 and ten count 1000; below, a resort without guests counts 1000
        // and one half full counts 0. The mean decides: 1000 gives a wait of 5 to 19 ticks, 0 one
        // of 100 to 249.
        var free = GameUtil.RateConvert(room, 1, 10, 0, 1000, true);
        var empty = GameUtil.RateConvert(rate, 0, 50, 1000, 0, true);
        var hurry = (free + empty) / 2;
        var least = GameUtil.RateConvert(hurry, 0, 1000, 100, 5, true);
        var most = GameUtil.RateConvert(hurry, 0, 1000, 250, 20, true);
        return least + GameUtil.Random(most - least);
    }

    void AppearParty(int number)
    {
        var entrances = apdat_.map_.appearPoint_;
        var entrance = entrances[GameUtil.Random(entrances.Length)];
        var guests = new Vector<Character2>();
        for (; number > 0; number--)
        {
            // Each member is drawn anew, so the same type can be picked twice. Without any guest
            // type the method ends before a group is made.
            if (Get_appearCharaDataId() is not (>= 0 and var dataId))
                return;
            var guest = Character2.Generate_guest(dataId);
            SetInitPosData(entrance, guest);
            guests.Add(guest);
        }
        var party = Group.Generate_group(guests);
        // True for the first party only, as the flag is set at once. The party gets its own flag
        // before Decide_nextAction, so it is there when the first action is chosen.
        if (!Check_gameFlag(GAMEFLAG_APPEAR_GROUP))
        {
            On_gameFlag(GAMEFLAG_APPEAR_GROUP);
            party.On_gameFlag(Group.GAMEFLAG_GO_GOLFCOURSE_FIRSTCHARA);
        }
        party.Decide_nextAction(0);
    }

    /// <summary>How much the resort draws guests, 0 to 2000 and a little more.</summary>
    public int Get_charaAppearEva()
    {
        // A rating of 0 does not close the resort: Get_charaAppearAbleNum still allows 5 guests.
        if (Course.Get_availableCourseNum() == 0)
            return 0;
        if (Is_debug_apeearEvaMax())
            return EvaMax;
        var sum = (int)(GetHoleScore() * w_courseNum + GetShopScore() * w_tenantNum + GetFoundScore() * w_charaFindNum + GetAdvertiseEff());
        // Holes that nobody can play or reach draw hardly anybody.
        return sum * WEATHER_APPEAREVA_RATE[Get_weatherId()] / (Is_existCourseAble() && Is_existCourseRoute() ? 100 : 1000);
    }

    static int GetHoleScore()
    {
        // Holes still being made don't count. One hole gives 0, nine give 1000, and the last
        // number of COURSECREATE_ABLE_DATA gives 2000.
        var holes = 0;
        foreach (var hole in apdat_.courseList_)
            holes += hole.Is_creatingCourse() ? 0 : 1;
        return holes <= 9
            ? GameUtil.RateConvert(holes, 1, 9, 0, 1000, true)
            : GameUtil.RateConvert(holes, 9, Course.COURSECREATE_ABLE_DATA[^1], 1000, 2000, true);
    }

    int GetShopScore()
    {
        var shops = 0;
        foreach (var tenant in tenantList_)
        {
            var kind = tenant.Get_tenantData();
            // Only shops inside the club house count: 5 give 0, 30 give 1000 and 60 give 2000.
            if (kind.type_ == TenantData.TYPE_TENANT && kind.role_ == TenantData.ROLE_TENANT && IsInClubHouse(tenant))
                shops++;
        }
        return shops <= 30 ? GameUtil.RateConvert(shops, 5, 30, 0, 1000, true) : GameUtil.RateConvert(shops, 30, 60, 1000, 2000, true);
    }

    static int GetFoundScore()
    {
        // Only STATE_FINDED counts here, whereas Get_appearCharaDataId takes all but
        // STATE_UNFINDED.
        var guests = apdat_.characterData_;
        var found = 0;
        foreach (var guest in guests)
            found += guest.state_ == CharacterData.STATE_FINDED ? 1 : 0;
        var most = guests.Length - StartGuests;
        var half = most / 2 + StartGuests;
        return found <= half ? GameUtil.RateConvert(found, StartGuests, half, 0, 1000, true) : GameUtil.RateConvert(found, half, most, 1000, 2000, true);
    }

    int GetAdvertiseEff()
    {
        var sum = 0;
        foreach (var bar in timeBarList_)
        {
            // These points go into the rating without a weight. An advertisement whose campaign is
            // not found adds 0.
            sum += bar[TIMEBAR_IDX_DATATYPE] != TIMEBAR_TYPE_ADVERTISE ? OtherTimeBarEff
                : GetCampaign(bar) is { } campaign ? campaign.Get_advertiseData().advertiseEff_ : 0;
        }
        return sum;
    }

    /// <summary>Guests on the map in percent of those whom it draws.</summary>
    public int Get_charaAppearRate(int eva)
    {
        // The limit can be 0 through the developers' cap, hence the test before the division.
        // Multiplying first keeps the percent: 35 of 70 gives 50, while 35 / 70 would be 0.
        var allowed = Get_charaAppearAbleNum(eva);
        return allowed == 0 ? 0 : Get_charaAppearNum() * 100 / allowed;
    }

    public int Get_charaAppearAbleNum(int eva)
    {
        // The cap wins over isManyCostomer, and both win over the rating.
        if (MyConfig.DEBUG_CHARANUM_MAX != -1)
            return MyConfig.DEBUG_CHARANUM_MAX;
        if (isManyCostomer)
            return GUESTNUM_LIMIT[2];
        return eva < 1000
            ? (int)GameUtil.RateConvert(eva, 0f, 1000, GUESTNUM_LIMIT[0], GUESTNUM_LIMIT[1], true)
            : (int)GameUtil.RateConvert(eva, 1000f, 2000, GUESTNUM_LIMIT[1], GUESTNUM_LIMIT[2], true);
    }

    /// <summary>Guests on the map. Entrants of a competition don't count.</summary>
    public int Get_charaAppearNum()
    {
        var count = 0;
        foreach (var guest in apdat_.guestList_)
            count += guest.Check_gameFlag(Character2.GAMEFLAG_COMPE_JOIN) ? 0 : 1;
        return count;
    }

    /// <summary>Members of a new party.</summary>
    public int Get_appearNum(int eva) => GameUtil.GetAryRateIndex2(APPEARNUM_DATA[Math.Clamp(eva / 100, 0, APPEARNUM_DATA.Length - 1)]) + 1;

    /// <summary>-1 when the resort has no guests yet.</summary>
    public int Get_appearCharaDataId()
    {
        var count = 0;
        foreach (var guest in apdat_.characterData_)
            count += guest.state_ != CharacterData.STATE_UNFINDED ? 1 : 0;
        if (count == 0)
            return -1;
        // Picks the n-th of the available types. The && lets choice fall only at those: with a
        // choice of 1 the first is passed over and the second returned.
        var choice = GameUtil.Random(count);
        foreach (var guest in apdat_.characterData_)
        {
            if (guest.state_ != CharacterData.STATE_UNFINDED && choice-- == 0)
                return guest.id_;
        }
        return -1;
    }
}
