/*
 * Turns the running game into a resort with a past and makes small screens that have something to
 * show. Make comes first, on a new game: MakeScreen relies on the guests, holes and shops it
 * leaves behind. Values of guests and holes are computed from their ids by remainders, so they
 * vary from one to the next without chance. MakeScreen also changes the shared Hub and State for
 * some types, so its screens are not independent of each other. TurnPages then leafs through a
 * screen with keys.
 */
using data;
using form;
using game;
using Larkmoor.Host;
using main;
using vanto.nexa.util;

namespace Larkmoor.Helpers;

/// <summary>A resort after some years: most guests are known, some of them wish for something, and competitions were held.</summary>
public static class PlayedResort
{
    static AppData Hub => AppData.GetInstance();
    static UserData State => UserData.GetInstance();

    /// <summary>Turns a new game into one.</summary>
    public static void Make()
    {
        // The story would open its own screens.
        Array.Fill(Hub.eventNum_, 1);
        State.Set_researchPoint(UserData.RESEARCHP_SATISFY, 480);
        State.Set_researchPoint(UserData.RESEARCHP_NATURE, 320);
        Hub.save_.lngs[AppData.SAVEL_MONEY] = 125000;
        foreach (var guest in Hub.characterData_)
            Meet(guest);
        foreach (var circle in Hub.groupData_)
        {
            // Ids 3, 7 and 11 stay as they were. Of the others 1, 4 and 10 are marked new, since
            // they leave 1 when divided by 3.
            if (circle.id_ % 4 != 3)
                (circle.state_, circle.new_) = (GroupData.STATE_FINDED, circle.id_ % 3 == 1);
        }
        foreach (var combination in Hub.courseCombiData_)
        {
            // Leaves 1, 4, 7 and so on untouched, so that the list has gaps too.
            if (combination.id_ % 3 != 1)
                combination.ChangeState(CourseCombiData.STATE_FINDED);
        }
        // Has to precede the loop over the holes below, which gives the added ones a guest and
        // points as well.
        AddHoles();
        BuildShops();
        State.townRank_ = 3;
        State.Open_allMenu();
        foreach (var hole in Hub.courseList_)
        {
            // MakeScreen picks the guest of a lesson by the same sum, object id plus 2, so the two
            // must change together. A hole with id 3 has guest 5.
            hole.guestRequestLessonList_.Add(Hub.characterData_[hole.Get_objId() + 2]);
            hole.Add_pointGood(30 + hole.Get_objId() * 7);
        }
    }

    /// <summary>One of each kind, as long as there is room in the club house beside its ways.</summary>
    internal static void BuildShops()
    {
        // The second corner holds the lower y, so bottom is the smaller number and y grows towards
        // top.
        var (left, right, bottom, top) = (Map.CLUBHOUSE_ADDRESS[0][0], Map.CLUBHOUSE_ADDRESS[1][0], Map.CLUBHOUSE_ADDRESS[1][1], Map.CLUBHOUSE_ADDRESS[0][1]);
        // The column beside the first automatic door. It and the next one stay free as a way.
        var way = Map.autoDoorList_.Get(0)[Map.AUTODOOR_INDEX_ADDRESS_X] + 1;
        foreach (var kind in Hub.tenantData_.Where(row => row.type_ == TenantData.TYPE_TENANT && row.role_ is TenantData.ROLE_TENANT or TenantData.ROLE_TABLEEAT))
        {
            var cells = TenantData.SETMAPCHIP_ADDRESS[kind.mapchipPattern_][0];
            // The first tile in map order from which the whole shape fits. Each shop is built
            // before the next kind is tried, so the tenants already placed count as occupied here.
            var corner = Hub.mapchip_.SelectMany(row => row).FirstOrDefault(tile => Array.TrueForAll(cells, cell => IsFree(tile.address_[0] + cell[0], tile.address_[1] + cell[1])));
            // A kind for which no room is left is skipped.
            if (corner != null)
                TenantData.Build(corner.address_, kind.id_, 0, true, false);
        }

        // Leaves out the lowest row and each third one above it: with bottom at 10 the rows 11 and
        // 12 can be built on, 13 stays a way. The map is asked last, after the bounds have been
        // checked.
        bool IsFree(int x, int y) => x >= left && x <= right && y > bottom && y < top && (y - bottom) % 3 != 0 && x != way && x != way + 1
            && Hub.map_.Get_mapchip(x, y) is { tenant_: null, state_: Mapchip.STATE_PLAIN or Mapchip.STATE_ROAD };
    }

    /// <summary>Puts one into the middle of the view, as if the player had bought and built it.</summary>
    /// <returns>What tells about it.</returns>
    public static SubForm ShowFacility(int id)
    {
        var kind = Hub.tenantData_[id];
        kind.Add_haveNum(1);
        TenantData.Set_buildTenantDataId(id);
        // Made into an array because the choice below counts neighbours for each candidate. As a
        // mere query it would ask Ch_buildAll again for the whole map each time.
        var free = Hub.mapchip_.SelectMany(row => row).Select(tile => tile.address_)
            .Where(at => Hub.frmGame_.Ch_buildAll(at[0], at[1], TenantData.TBMODE_B_TENANT, kind, false)).ToArray();
        // Where little stands around it, and near the entrance.
        var place = free.MaxBy(at => (free.Count(other => GetDistance(at, other) <= 2), -GetDistance(at, Camera.camera_address)));
        var tenant = TenantData.Build(place, id, 0, true, false);
        // The table is indexed by y, then x, while an address holds x first. Half a step is added
        // to aim at the middle of the tile.
        var corner = Map.MAPCHIP_SPOS[place[1]][place[0]];
        Hub.frmGame_.Set_cameraPosition(corner[0] + Map.STEP_W / 2, corner[1]);
        return new(kind.category_ == 2 ? SubForm.TYPE_TENANT_INFO : SubForm.TYPE_TENANT_INFO_GOLFOBJ) { tenant_ = tenant, tenantData_ = kind };

        // The larger of the two differences, so a distance of 2 covers a square of 5 by 5 tiles:
        // from (3, 4) to (5, 3) it is 2.
        static int GetDistance(int[] a, int[] b) => Math.Max(Math.Abs(a[0] - b[0]), Math.Abs(a[1] - b[1]));
    }

    /// <summary>They share the ground of the first hole, but have names and values of their own.</summary>
    static void AddHoles()
    {
        // Taken before the loop adds holes; its start and pin serve for all of them.
        var first = Hub.courseList_.FirstElement();
        string[] names = Language.Japanese() ? ["風の小道", "灯台ｺｰｽ", "湖の名門ｺｰｽ", "ひつじ道", "長い潮", "ヒースの丘"]
            : ["Windy Walk", "Lighthouse", "Silver Lake", "Old Sheep Walk", "Long Tide", "Heather"];
        foreach (var name in names)
        {
            var hole = Course.Generate_course();
            hole.Set_courseMain_test(first.StartAddress.X, first.StartAddress.Y, first.PinAddress.X, first.PinAddress.Y, true);
            hole.Set_courseName(name);
            // Adds 0 to 399, as the remainder is taken from the whole product. Id 2 gets 2 * 2 *
            // 37 = 148 on the first value and 222 on the second.
            for (var i = 0; i < Course.COURSEPARAM_MAX; i++)
                hole.courseParam_[i] += hole.Get_objId() * (i + 2) * 37 % 400;
        }
    }

    /// <summary>Different from one to the next.</summary>
    static void Meet(CharacterData guest)
    {
        // Rivals and the ids 6, 13, 20 and so on stay unknown, so that lists show both sorts.
        if (guest.Is_rivalData() || guest.id_ % 7 == 6)
            return;
        guest.state_ = CharacterData.STATE_FINDED;
        guest.new_ = guest.id_ % 5 == 1;
        // Ids 0 to 3 give the cards 0, 3, 2 and 1, then it starts again.
        var card = guest.id_ * 3 % 4;
        guest.Set_memberCardId(card);
        // Nine tenths of what the card needs, and up to 9 more. With a need of 200, guest 12 has
        // 182 and is close to it without reaching it.
        guest.paramI_[CharacterData.PARAMI_SATISFY] = CharacterData.MEMBERCARD_NEEDSATISFY[card] * 9 / 10 + guest.id_ % 10;
        // Guest 10 gains 210 on the first skill and 20 on the fourth, where 420 passes 400 and
        // begins anew.
        for (var skill = 0; skill < CharacterData.GOLFPARAM_MAX; skill++)
            guest.Set_golfParam(skill, guest.Get_golfParam(skill) + guest.id_ * (skill + 3) * 7 % 400);
        // After the loop, so that the ranks can follow from the raised skills.
        guest.Set_golfParamRank(false);
        if (guest.id_ % 3 != 0)
            guest.On_gameFlag(CharacterData.GAMEFLAG_REQUEST_ADD);
        // Whoever gets this flag has the one above too, since a remainder of 2 is not 0. Guest 2
        // with card 2 has both; guest 8 has card 0 and only the first.
        if (guest.id_ % 3 == 2 && card > 0)
            guest.On_gameFlag(CharacterData.GAMEFLAG_REQUEST_FINISH);
    }

    /// <summary>A competition that everybody has just finished.</summary>
    static CompeData PlayCompetition()
    {
        // The first competition in the table that is not an open tournament. It is set in State
        // before holes and players are registered for it.
        var competition = Array.Find(Hub.compeData_, row => !row.Is_openTournament());
        competition.Get_groupData().ChangeState(GroupData.STATE_FINDED);
        State.Set_compeData(competition.id_);
        foreach (var hole in Hub.courseList_)
        {
            // Five holes at the most, and none that is still being made. The loops over the
            // players below count on the same five.
            if (State.compeCourseList_.Size() == 5 || hole.Is_creatingCourse())
                continue;
            State.compeCourseList_.Add(hole);
            // The remainder applies to the product alone, so scores run from 30 to 99: id 3 gives
            // 30 + 75 % 70 = 35.
            hole.Set_compeScore(30 + 25 * hole.Get_objId() % 70);
        }
        for (var i = 0; i < 8; i++)
        {
            var player = State.Appear_guestFromBus(i, 0, true);
            // From -1 to 2 on a hole: player 1 gets 0, 1, 2, -1, 0.
            for (var hole = 0; hole < 5; hole++)
                player.paramI_[Character2.PARAMI_COMPE_COURSECORE1 + hole] = (i + hole) % 4 - 1;
            player.paramI_[Character2.PARAMI_COMPE_COURSEINDEX] = i % 5;
            // Set apart from the holes and not their sum. It runs from -3 to 4, so no two of the
            // eight players are level.
            player.paramI_[Character2.PARAMI_COMPE_SCORE] = i - 3;
            // Comes last, when the player carries the values that are to be registered.
            State.Regist_compeHoleOutInfo(player);
        }
        return competition;
    }

    /// <summary>Not on the map: it is only looked at.</summary>
    static Tenant OpenShop()
    {
        var shop = new Tenant();
        // The first kind with the flag. Its index in the table is passed as its id.
        shop.Init_param(Array.FindIndex(Hub.tenantData_, row => row.Check(TenantData.FLAG_TENANT_GOODS)), [0, 0]);
        // Filled up after Init_param, which tells the shop what kind it is.
        shop.Set_stock(shop.Get_stockMax());
        shop.paramI_[Tenant.PARAMI_LVUP_BONUS] = 3;
        return shop;
    }

    /// <summary>The page that shows, and all others beside and below it. A list that has moved by a row is another page.</summary>
    public static IEnumerable<(int Page, int Row)> TurnPages(SubForm screen, Action<int> press)
    {
        // Two sets, because moving the selection alone is a new state to walk on from but not a
        // new page to show.
        var shown = new HashSet<(int, int)>();
        var reached = new HashSet<(int, int, int)>();
        while (IsNew())
        {
            // Down is pressed until a known state returns, then Right once; the walk ends when
            // Right brings nothing new either. With two rows and two pages it sees both rows of
            // page 0, wraps, goes right and does the same on page 1.
            do
            {
                // The caller gets the page while the screen stands on it, as the next key is
                // pressed only when the next page is asked for. It must not turn the screen itself
                // meanwhile.
                if (shown.Add((screen.page_, screen.scrollValue_)))
                    yield return (screen.page_, screen.scrollValue_);
                press(Key.Down);
            }
            while (IsNew());
            press(Key.Right);
        }

        // Also records the state, so it may be asked only once after a key. The caller's press has
        // to run the game long enough for the screen to follow, or the old state is found again
        // and the walk stops early.
        bool IsNew() => reached.Add((screen.page_, screen.scrollValue_, screen.select_));
    }

    /// <summary>A screen with something to be about.</summary>
    public static SubForm MakeScreen(int type)
    {
        // A type without a case of its own gets this screen, with nothing but the second guest.
        // The cases either fill it further or return another one from a factory.
        var (guests, screen) = (Hub.characterData_, new SubForm(type) { charaData_ = Hub.characterData_[1] });
        switch (type)
        {
            case SubForm.TYPE_TALK:
                return SubForm.MakeTalkForm(Array.FindIndex(AppData.talks_, talk => talk.StartsWith("0\t-1\t")), "");
            case >= SubForm.TYPE_COURSE_MENU and <= SubForm.TYPE_SYSTEM_MENU or SubForm.TYPE_SAVE_MENU:
                // Beside the main menu, where it opens in the game.
                return new SubForm(type, 87, GameForm.Get_menuFormOffsetY());
            case SubForm.TYPE_DIALOG or SubForm.TYPE_NO_MYMENU:
                return SubForm.Make_dialog("撤去しました", "はい\tいいえ", 0);
            case SubForm.TYPE_ATTRIBUTE_INFO:
                // The first kind with more than one value, so that the list has several rows.
                screen.tenantData_ = Array.Find(Hub.tenantData_, row => row.attributeParam_.Length > 1);
                break;
            case SubForm.TYPE_ATTRIBUTE_TEST_INFO or SubForm.TYPE_EVENT_ATTRIBUTEBONUS:
                (screen.attributeData_, screen.value1_) = (Hub.courseList_.Get(0).Get_mainAttributeData(), 1500);
                break;
            case SubForm.TYPE_NEWS:
                return SubForm.MakeNews(0, null);
            case SubForm.TYPE_EVENT_MESSAGE:
                return SubForm.MakeEvent(Hub.eventMsgs_[0], "Larkmoor");
            case SubForm.TYPE_GETOBJ_EVENT:
                return SubForm.Make_getObj_event(0, [SubForm.ANIME_GETOBJEVENT_PRIZETYPE_ITEM, 0, 1, 0, 0, 0]);
            case SubForm.TYPE_EXTEND_CONFIRM:
                screen.extendData_ = Hub.extendData_[0];
                break;
            case SubForm.TYPE_TENANT_INFO_GOLFOBJ:
                screen.tenantData_ = Hub.tenantData_[12];
                break;
            case SubForm.TYPE_TENANT_INFO:
                // Needs a shop from BuildShops that can still rise a level; First throws if there
                // is none.
                screen.tenant_ = State.tenantList_.First(tenant => tenant.Get_tenantData().Is_lvUpAble());
                screen.tenantData_ = screen.tenant_.Get_tenantData();
                // Adds every kind that affects its neighbours to the bonuses. The shop is the one
                // standing in the resort, so it keeps them after this screen.
                foreach (var neighbour in Hub.tenantData_.Where(row => row.effectAroundTenantType_.Length > 0))
                    screen.tenant_.tenantBonusList_.Add([neighbour.id_, 0]);
                break;
            case >= SubForm.TYPE_TENANT_ITEMSELECT and <= SubForm.TYPE_TENANT_LVUP_BONUS:
                // Adds 0 to 3 by id, so items 0, 4 and 8 gain nothing and the list shows different
                // stocks. A further call adds the same again.
                foreach (var item in Hub.itemData_)
                    item.Add_haveNum(item.id_ % 4);
                // A shop of its own, so that stock and bonus do not touch those in the resort.
                screen.tenant_ = OpenShop();
                screen.tenantData_ = screen.tenant_.Get_tenantData();
                (screen.itemData_, screen.value1_) = (Hub.itemData_[3], 3);
                break;
            case SubForm.TYPE_REPORT:
                (screen.reportId_, screen.groupData_) = (SubForm.REPORTID_GROUP_CREATE, Hub.groupData_[1]);
                break;
            case SubForm.TYPE_COURSE_INFO:
                screen.Set_courseInfo(Hub.courseList_.Get(0), true, false, 0);
                break;
            case SubForm.TYPE_COURSE_CHANGE_COURSENO or SubForm.TYPE_COURSE_ATTRIBUTELIST or SubForm.TYPE_YEAR_AWARS_RESULT:
                (screen.course_, screen.value1_) = (Hub.courseList_.Get(0), 742);
                break;
            case SubForm.TYPE_COURSE_DEVEL_OBJLIST or SubForm.TYPE_COURSE_DEVEL_INFO2 or SubForm.TYPE_COURSE_DEVEL_RESULT_COURSE:
                screen.course_ = Hub.courseList_.Get(0);
                break;
            case SubForm.TYPE_ADVERTISE_LIST or SubForm.TYPE_ADVERTISE_INFO:
                // Only a place without a campaign can have one.
                State.timeBarList_.RemoveAllElements();
                // Follows the emptying of the time bars, so that the places are judged without
                // campaigns.
                State.Init_advertiseOk();
                (screen.advertise_, screen.advertiseData_) = (Advertise.Generate_advertise(Hub.courseList_.Get(0)), Hub.advertiseData_[2]);
                break;
            case SubForm.TYPE_COURSECOMBI_INFO:
                screen.courseCombiData_ = Hub.courseCombiData_[5];
                break;
            case SubForm.TYPE_GUEST_LIST_COMPE:
                screen.ary1_ = new java.util.Vector();
                // The first nine guests, whether known or not.
                foreach (var guest in guests[..9])
                    screen.ary1_.Add(guest);
                break;
            case SubForm.TYPE_GUEST_REQUEST_NEWVER:
                screen.value2_ = 1;
                break;
            case >= SubForm.TYPE_TOURNAMENT_TOP and <= SubForm.TYPE_TOURNAMENT_PRIZESELECT2:
                foreach (var item in Hub.itemData_)
                    item.Add_haveNum(item.id_ % 4);
                screen.itemData_ = Hub.itemData_[3];
                break;
            // The hole at index 3 is one of those that AddHoles made, so this works only after
            // Make. The guest is the one who asked there for a lesson.
            case >= SubForm.TYPE_GUEST_LESSON_GUESTLIST and <= SubForm.TYPE_GUEST_LESSON_RESULT:
                (screen.course_, screen.value1_) = (Hub.courseList_.Get(3), type == SubForm.TYPE_GUEST_LESSON_RESULT ? 1 : 0);
                screen.charaData_ = guests[screen.course_.Get_objId() + 2];
                break;
            case SubForm.TYPE_EVNET_GROUPALLMEMBER:
                screen.groupData_ = Hub.groupData_[0];
                break;
            case SubForm.TYPE_GENERATION_LIST:
                screen.Regist_areaListAddValue([5, 30, 0, 90, 12, 3]);
                break;
            case SubForm.TYPE_GENERATION_LVUP:
                screen.generationData_ = Hub.generationData_[2];
                break;
            case >= SubForm.TYPE_COMPE_INFO and <= SubForm.TYPE_COMPE_TARGET_EXP:
                // Plays a competition anew for each of these screens, and its holes and players
                // stay in State.
                screen.compeData_ = PlayCompetition();
                // Only what Init leaves in the shared state is wanted here; the form itself is
                // dropped.
                if (type == SubForm.TYPE_COMPE_COURSE_ADD)
                    new SubForm(SubForm.TYPE_COMPE_COURSE_TOP2).Init();
                if (type == SubForm.TYPE_COMPE_TARGET_EXP)
                    screen.value1_ = 110;
                break;
            case SubForm.TYPE_EVENT_MEMBER:
                screen.value1_ = CharacterData.MEMBERCARDID_SILVER;
                break;
        }
        return screen;
    }
}
