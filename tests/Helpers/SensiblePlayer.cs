using data;
using form;
using game;
using java.util;
using Larkmoor.Host;
using Larkmoor.Tables;
using main;
using vanto.nexa.form;
using vanto.nexa.ui;

namespace Larkmoor.Helpers;

/// <summary>Somebody who reads the hints, saves for the next hole, and never spends the money for next month's upkeep.</summary>
public sealed class SensiblePlayer(AppData hub)
{
    /// <summary>Grass inside the paths around each hole: left, bottom, width, height. The later ones lie on land that has to be bought.</summary>
    static readonly (int X, int Y, int W, int H)[] plots =
    [
        (17, 18, 6, 9), (11, 18, 5, 9), (17, 28, 6, 14), (11, 28, 5, 14), (24, 29, 5, 13), (30, 29, 4, 13),
        (23, 43, 5, 9), (29, 43, 5, 9), (11, 43, 5, 9), (36, 18, 7, 11), (36, 34, 7, 8), (36, 43, 7, 9), (4, 26, 5, 9), (4, 36, 5, 9),
    ];

    /// <summary>More would only take guests from each other.</summary>
    const int MostShops = 30;

    static UserData State => UserData.GetInstance();
    GameForm Map => hub.frmGame_;
    long Money => hub.save_.lngs[AppData.SAVEL_MONEY];
    static int Hearts => State.Get_researchPoint(UserData.RESEARCHP_SATISFY);
    int Month => hub.save_.ints[AppData.SAVEI_MONTH];

    public IEnumerable<Course> Holes => hub.courseList_.Where(hole => !hole.Is_creatingCourse());
    IEnumerable<TenantData> Known => hub.tenantData_.Where(row => row.state_ == TenantData.STATE_HAVE && row.Check(TenantData.FLAG_BUILDABLE));
    public int Shops => State.tenantList_.Count(tenant => IsShop(tenant.Get_tenantData()));

    static bool IsShop(TenantData row) => row.type_ == TenantData.TYPE_TENANT && row.role_ == TenantData.ROLE_TENANT && !row.Is_data_waitingPlace();
    public int Count(TenantData row) => State.tenantList_.Count(tenant => tenant.tenantDataId_ == row.id_);
    bool IsOpen(int menu) => State.Is_menuOpenFlag(menu, false);

    /// <summary>Two months of upkeep stay in the purse.</summary>
    public long Free => Money - 2 * (Holes.Sum(hole => hole.Get_courseParam(Course.COURSEPARAM_UPKEEP))
        + State.tenantList_.Sum(tenant => tenant.Get_tenantData().Get_param(TenantData.TENANTPARAM_UPKEEP, 1)));

    /// <summary>The dearest thing that he could wish for now: land, or something new for the club house.</summary>
    public long DearestWish => hub.extendData_.Where(land => land.Is_extendAble()).Select(land => land.cost_)
        .Concat(Known.Where(row => row.category_ == 2 && Count(row) == 0).Select(row => row.buildCost_)).Append(0).Max();

    /// <summary>Hearts for the next thing on the merchant's cart; when that is empty, for the best campaign.</summary>
    public int NextHeartWish => hub.tenantData_.Where(row => row.category_ == 2 && IsOnCart(row)).Select(row => row.buyCost_).DefaultIfEmpty(
        hub.advertiseData_.Where(kind => kind.appearRank_ <= State.townRank_).Max(kind => kind.cost_)).Min();

    /// <summary>Begins a new game and plays it.</summary>
    /// <param name="pause">Seconds between two things that he does.</param>
    /// <param name="isOver">Asked every second, with its number.</param>
    public void Play(int seed, int pause, Func<int, bool> isOver)
    {
        GameUtil.random = new JRandom(seed);
        hub.NewGame(0, "sense", true, 0);
        GoOn(pause, isOver);
    }

    /// <summary>Plays the game that was begun or loaded.</summary>
    /// <inheritdoc cref="Play"/>
    public void GoOn(int pause, Func<int, bool> isOver)
    {
        const int Patience = 5000, TicksOfSecond = 20;
        var forms = FormManagerBase.GetInstance();
        forms.ChangeCurrentForm(hub.frmGame_, false);
        for (var (ticks, presses) = (0, 0); presses < Patience;)
        {
            if (forms.GetTopForm() is SubForm screen)
            {
                // He looks at goods before he buys. Now and then he gives up what leads nowhere, in the end with all that lies below.
                var isLooking = screen.loopCounter_ == 0 || screen is { type_: SubForm.TYPE_SHOPPING_TENANT, frame_: < 20 };
                Press(isLooking ? 0 : ++presses % 50 == 0 || presses % 500 > 480 ? Key.Escape : Answer(screen));
                if (presses == Patience)
                    Console.WriteLine($"stuck below {screen}");
            }
            else if (forms.GetTopForm() != hub.frmGame_ || hub.frmGame_.state_ != GameForm.STATE_MAIN || !hub.frmGame_.IsAlive())
                // A tool that a screen hands him goes back: he takes his own.
                Press(hub.frmGame_.state_ == GameForm.STATE_BUILD ? Key.Escape : 0);
            else
            {
                hub.frmGame_._update(0);
                presses = 0;
                if (++ticks % (pause * TicksOfSecond) == 0)
                    Act();
                if (ticks % TicksOfSecond == 0 && isOver(ticks / TicksOfSecond))
                    return;
            }
        }
    }

    static void Press(int key)
    {
        Machine.Input.SetKey(key, key != 0);
        Frame();
        if (key == 0)
            return;
        Machine.Input.SetKey(key, false);
        Frame();
    }

    static void Frame()
    {
        MainLoop.Step();
        MainLoop.WaitForNextFrame();
    }

    // What he answers to whatever opens.

    /// <summary>Chooses on a screen.</summary>
    /// <returns>The key to press.</returns>
    public int Answer(SubForm screen)
    {
        int? choice = screen.type_ switch
        {
            SubForm.TYPE_SHOPPING_TENANT => Find<TenantData>(screen, row => CanBuy(row) ? 1000 - row.buyCost_ : 0),
            SubForm.TYPE_ADVERTISE_LIST_PLAN => Find<Advertise>(screen, plan => 1 + plan.Get_attributeValueToGenerationPopularSum()),
            SubForm.TYPE_ADVERTISE_LIST => Find<AdvertiseData>(screen, kind => kind.cost_ <= HeartsForCampaigns ? kind.cost_ : 0),
            SubForm.TYPE_COMPE_LIST => Find<CompeData>(screen, RateCompetition),
            SubForm.TYPE_COURSE_CREATE => screen.page_ == 0 ? 3 : 0,
            SubForm.TYPE_COURSE_DEVEL_INFO2 => screen.result_ == 0 ? null : 0,
            SubForm.TYPE_TENANT_LVUP_BONUS => screen.workI_[2] > 0 ? 0 : 2,
            _ => screen.select_,
        };
        if (choice == null)
            return Key.Escape;
        screen.select_ = choice.Value;
        return screen.type_ == SubForm.TYPE_TENANT_LVUP_BONUS && choice == 0 ? Key.Right : Key.Return;
    }

    /// <returns>The best row of a list; null when none is worth anything.</returns>
    static int? Find<T>(SubForm screen, Func<T, int> rate)
    {
        var rates = screen.ary1_.Select(row => rate((T)row)).ToArray();
        return rates.Length > 0 && rates.Max() > 0 ? Array.IndexOf(rates, rates.Max()) : null;
    }

    int RateCompetition(CompeData row) => row.Get_cost() > (HasCompeted ? Free / 2 : Free) ? 0 : 1 + BestHoles(row).Sum(row.Get_compeScore) * (row.Is_openTournament() ? 2 : 1);
    IEnumerable<Course> BestHoles(CompeData row) => Holes.Where(hole => hole.Is_compeAvailable()).OrderByDescending(row.Get_compeScore).Take(row.Is_openTournament() ? 5 : 3);

    // What he does by himself, one thing at a time.

    public void Act()
    {
        _ = LayHole() || BuyLand() || Compete() || GoShopping() || Shops < ShopsForStar && BuildShop() || Advertise() || RaiseLevel()
            || !IsSaving && BuildShop() || Please() || Teach() || Strengthen() || !IsSaving && Decorate();
    }

    static int ShopsForStar => GetTermOfStar(RankUpTermData.TERMTYPE_TENANTNUM) ?? 0;

    /// <summary>Null: the next star doesn't ask for it.</summary>
    static int? GetTermOfStar(int kind) => State.townRank_ < UserData.TOWNRANK_MAX
        && RankUpTermData.Get_rankUpTerm() is var star && Array.IndexOf(star.terms_, kind) is >= 0 and var term ? star.termValues_[term] : null;

    /// <summary>For the land of the next hole, if his stars allow one.</summary>
    bool IsSaving => State.townRank_ is > 0 and < UserData.TOWNRANK_MAX && Course.Is_courseCreate()
        && hub.extendData_.Any(land => land.type_ == ExtendData.TYPE_EXTEND_GOLFCOURSE && land.cost_ > 0 && land.Is_extendAble());

    bool Open(SubForm screen)
    {
        hub.Push(screen);
        return true;
    }

    /// <summary>He goes round all the shops that want it.</summary>
    bool RaiseLevel()
    {
        var waiting = State.tenantList_.Where(tenant => tenant.Is_lvUpOk()).ToArray();
        foreach (var tenant in waiting)
            Open(new(SubForm.TYPE_TENANT_LVUP_ANIME_NEW) { tenant_ = tenant, tenantData_ = tenant.Get_tenantData() });
        return waiting.Length > 0;
    }

    bool Advertise() => IsOpen(UserData.MENUOPENID_10_ADVERTISE) && State.Get_advertiseOkNum() > 0 && State.Get_actingAdvertiseNum() < 4
        && hub.advertiseData_.Any(kind => kind.appearRank_ <= State.townRank_ && kind.cost_ <= HeartsForCampaigns)
        && Open(new(SubForm.TYPE_ADVERTISE_LIST_PLAN));

    /// <summary>The first star wants a competition, so he doesn't wait with that one.</summary>
    static bool HasCompeted => State.paramI_[UserData.PARAMI_COMPENUM] > 0;

    bool Compete()
    {
        if (!IsOpen(UserData.MENUOPENID_09_COMPE) || HasCompeted && Month % 4 != 1 || State.Is_compeNow())
            return false;
        var best = hub.compeData_.Where(row => row.Get_groupData().state_ != GroupData.STATE_UNFINDED).MaxBy(RateCompetition);
        if (best == null || RateCompetition(best) == 0 || BestHoles(best).Count() < (best.Is_openTournament() ? 5 : 3))
            return false;
        State.compeCourseList_.RemoveAllElements();
        foreach (var hole in BestHoles(best))
            State.compeCourseList_.Add(hole);
        return Open(new(SubForm.TYPE_COMPE_LIST));
    }

    bool GoShopping() => IsOpen(UserData.MENUOPENID_03_SHOP) && Array.Find(hub.tenantData_, CanBuy) is { } wanted
        && Open(new(SubForm.TYPE_SHOPPING_TENANT, wanted.category_ == 2 ? 1 : 0));

    /// <summary>Half of them while there is something on the cart to save for.</summary>
    int HeartsForCampaigns => hub.tenantData_.Any(row => row.category_ == 2 && IsOnCart(row)) ? Hearts / 2 : Hearts;

    public static bool IsOnCart(TenantData row) => row.state_ != TenantData.STATE_HAVE && row.sellTownRank_ >= 0 && row.sellTownRank_ <= State.townRank_;
    static bool CanBuy(TenantData row) => IsOnCart(row) && State.CheckPay_costType_value(row.Get_buyCostType(), row.buyCost_, false, false, 0) == 1;

    bool Teach() => Holes.FirstOrDefault(hole => !hole.guestRequestLessonList_.IsEmpty() && hole.Get_lessonCost() * 3 < Hearts) is { } hole
        && Open(new(SubForm.TYPE_GUEST_LESSON_INFO) { charaData_ = hole.guestRequestLessonList_.Get(0), course_ = hole });

    bool Strengthen()
    {
        foreach (var hole in Holes)
        {
            foreach (var row in hole.mapchipList_.Select(tile => tile.Get_mapchipData(-1)?.Get_tenantData()).Where(row => row is { xlsMaxLv_: > 1 }).Distinct())
            {
                if (!row.IsSpProc(TenantData.SPPROCTYPE_EQUIP_TREE) && hole.tenantDataLv_[row.id_] < row.xlsMaxLv_
                    && hole.Get_courseDevelCost(row.id_) * 2 < State.Get_researchPoint(UserData.RESEARCHP_NATURE))
                    return Open(new(SubForm.TYPE_COURSE_DEVEL_INFO2) { course_ = hole, tenantData_ = row });
            }
        }
        return false;
    }

    /// <summary>Before the first star there is room for all holes that he may lay out.</summary>
    bool BuyLand() => State.Check_eventFlg(UserData.EVENTFLG_EXTEND) && (State.townRank_ > 0 || Course.Is_courseCreate())
        && Array.Find(hub.extendData_, land => land.cost_ < Free && land.Is_extendAble() && (land.type_ == ExtendData.TYPE_EXTEND_CLUBHOUSE || !State.Is_compeNow())) is { } land
        && Open(new(SubForm.TYPE_EXTEND_CONFIRM) { extendData_ = land });

    /// <summary>What a guest asks for, a seat for every third shop, else what is still missing. The best may take the place of the plainest.</summary>
    bool BuildShop()
    {
        var seats = State.tenantList_.Count(tenant => tenant.Get_tenantData().role_ == TenantData.ROLE_TABLEEAT);
        var asked = hub.characterData_.Select(guest => guest.Get_guestRequestTenantData()).Where(row => row != null).ToHashSet();
        var isFull = Shops >= Math.Min(3 + 3 * Holes.Count(), MostShops);
        bool IsForStar(TenantData row) => row.id_ == GetTermOfStar(RankUpTermData.TERMTYPE_TENANT) && Count(row) == 0;
        var wanted = Known.Where(row => row.category_ == 2 && row.buildCost_ <= Free && (IsShop(row) || row.role_ == TenantData.ROLE_TABLEEAT && seats * 3 < Shops))
            .OrderBy(row => IsForStar(row) ? -3 : !IsShop(row) ? -2 : asked.Contains(row) && Count(row) == 0 ? -1 : Count(row)).ThenByDescending(row => row.buildCost_);
        foreach (var row in wanted)
        {
            if (FindRoom(row, isFull) is not { Old: { } old } place || old.Length > 0 && !IsForStar(row) && (Count(row) > 1 || old.Sum(GetCost) * 3 > row.buildCost_))
                continue;
            foreach (var tenant in old)
                Build(TenantData.DESTRUCT_TENANTID, tenant.baseAddress_[0], tenant.baseAddress_[1]);
            return Build(row.id_, place.X, place.Y, place.Rotate);
        }
        return false;
    }

    static int GetCost(Tenant tenant) => tenant.Get_tenantData().buildCost_;

    /// <summary>Every third row and the way between the doors stay free.</summary>
    /// <param name="isFull">Something has to go.</param>
    (int X, int Y, int Rotate, Tenant[] Old) FindRoom(TenantData row, bool isFull)
    {
        var (leftTop, rightBottom) = (game.Map.CLUBHOUSE_ADDRESS[0], game.Map.CLUBHOUSE_ADDRESS[1]);
        var way = game.Map.autoDoorList_.Get(0)[game.Map.AUTODOOR_INDEX_ADDRESS_X] + 1;
        return (from y in Enumerable.Range(rightBottom[1], leftTop[1] - rightBottom[1])
                from x in Enumerable.Range(leftTop[0], rightBottom[0] - leftTop[0] + 1)
                from rotate in (int[])[0, 1]
                let tiles = TenantData.SETMAPCHIP_ADDRESS[row.mapchipPattern_][rotate].Select(cell => hub.map_.Get_mapchip(x + cell[0], y + cell[1])).ToArray()
                where Array.TrueForAll(tiles, IsForShops)
                let old = tiles.Select(tile => tile.tenant_).Where(tenant => tenant != null).Distinct().ToArray()
                where (!isFull || old.Length > 0) && !old.Any(tenant => tenant.Get_tenantData().role_ == TenantData.ROLE_TABLEEAT)
                orderby old.Sum(GetCost)
                select (x, y, rotate, old)).FirstOrDefault();

        bool IsForShops(Mapchip tile) => tile.address_ is [var x, var y] && x >= leftTop[0] && x <= rightBottom[0] && y > rightBottom[1] && y < leftTop[1]
            && (y - rightBottom[1]) % 3 != 0 && x != way && x != way + 1;
    }

    /// <summary>A path around, fairway up the middle, a green at the end; the sides are for later. During a competition its holes refuse the path.</summary>
    bool LayHole()
    {
        const int CostOfTile = 55;
        if (!IsOpen(UserData.MENUOPENID_08_CREATEGOLFCOURSE) || !Course.Is_courseCreate() || State.Is_compeNow())
            return false;
        var (x, y, w, h) = Array.Find(plots, plot => IsOwned(plot.X - 1, plot.Y) && IsOwned(plot.X + plot.W, plot.Y + plot.H)
            && Course.Get_courseList_fromAddress(plot.X + plot.W / 2, plot.Y).IsEmpty());
        if (w == 0 || w * h * CostOfTile > Free)
            return false;
        var (right, top, middle) = (x + w - 1, y + h - 1, x + w / 2);
        for (var ty = y - 1; ty <= top + 1; ty++)
        {
            for (var tx = x - 1; tx <= right + 1; tx++)
            {
                if (hub.map_.Get_mapchip(tx, ty).Is_obstacleObj())
                    Build(TenantData.DESTRUCT_TENANTID, tx, ty);
            }
        }
        LayPath(x - 1, y - 1, right + 1, y - 1);
        LayPath(x - 1, top + 1, right + 1, top + 1);
        LayPath(x - 1, y - 1, x - 1, top + 1);
        LayPath(right + 1, y - 1, right + 1, top + 1);
        Lay(Place.Fairway, middle - 1, y, middle + 1, top);
        Lay(Place.Green, middle - 1, top - 2, middle + 1, top);
        Lay(Place.Bunker, middle - 2, top - 2, middle - 2, top - 1);
        Take(null, TenantData.TBMODE_B_PIN1, 0);
        if (Tap(middle, y + 1) && !Tap(middle, top - 1))
            State.Cancel_createCourse_start();
        Build((int)Place.GuideSign, right, y);
        return Open(new(SubForm.TYPE_COURSE_CREATE));
    }

    bool IsOwned(int x, int y) => hub.map_.Get_mapchip(x, y) is { } tile && !tile.Check_gameFlag(Mapchip.GAMEFLAG_EXTENDMAPCHIP);

    /// <summary>What most guests ask for, on the hole that has most of it already.</summary>
    bool Please()
    {
        var asked = hub.characterData_.Where(guest => guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_ADD) && !guest.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_CLEAR))
            .Select(guest => guest.Get_termScript_request()[0]).Where(wish => wish[1] == EventData.TERM_GUESTREQUEST_ATTRIBUTE);
        foreach (var wish in asked.GroupBy(wish => wish[2]).OrderByDescending(same => same.Count()).Select(same => same.MinBy(wish => wish[3])))
        {
            if (Holes.MaxBy(hole => hole.Get_attributeScore(wish[2])) is not { } hole)
                return false;
            if (hole.Get_attributeScore(wish[2]) < wish[3] && SmallThings.Where(row => row.HasAttribute(wish[2]) && row.buildCost_ < Free / 8).MinBy(row => row.buildCost_) is { } thing
                && hole.mapchipList_.Where(tile => IsDecoration(tile) && !(tile.Get_mapchipData(-1)?.Get_tenantData() is { } here && here.HasAttribute(wish[2]))).MinBy(GetWorth) is { } tile)
                return Replace(tile, thing);
        }
        return false;
    }

    IEnumerable<TenantData> SmallThings => Known.Where(row => row is { category_: 1, mapchipPattern_: TenantData.MAPCHIPPATTERN_1_1, type_: TenantData.TYPE_MAPOBJ }
        && !row.Is_data_singBoard() && row.buildCost_ > 0);

    bool Replace(Mapchip tile, TenantData thing)
    {
        var (x, y) = (tile.address_[0], tile.address_[1]);
        if (tile.Is_obstacleObj())
            Build(TenantData.DESTRUCT_TENANTID, x, y);
        return Build(thing.id_, x, y);
    }

    /// <summary>Something nice for the plainest tile beside a fairway. Each hole gets a taste of its own.</summary>
    bool Decorate()
    {
        var place = Holes.SelectMany(hole => hole.mapchipList_.Select(tile => (Tile: tile, Hole: hole.Get_objId())))
            .Where(place => IsDecoration(place.Tile)).OrderBy(place => GetWorth(place.Tile)).FirstOrDefault();
        var nice = SmallThings.Where(row => row.buildCost_ < Free / 8).OrderByDescending(row => row.buildCost_).ThenBy(row => (row.id_ + 1) * 31 % (place.Hole + 7)).FirstOrDefault();
        return nice != null && place.Tile != null && GetWorth(place.Tile) * 2 < nice.buildCost_ && Replace(place.Tile, nice);
    }

    /// <summary>Ground beside a fairway, or a small thing on it.</summary>
    bool IsDecoration(Mapchip tile) => tile.tenant_ == null && !tile.Is_fairWay() && !tile.Is_green() && !tile.Is_startMapchip() && !tile.Is_existBunker()
        && !Map.Proc_checkTournamentBuild(tile.address_[0], tile.address_[1], TenantData.TBMODE_D_TENANT, false);

    static int GetWorth(Mapchip tile) => tile.Is_obstacleObj() ? tile.Get_mapchipData(-1).Get_tenantData()?.buildCost_ ?? int.MaxValue : 0;

    // His hands.

    bool Build(int id, int x, int y, int rotate = 0) => Build(id, x, y, x, y, rotate);
    void Lay(Place kind, int x, int y, int toX, int toY) => Build((int)kind, x, y, toX, toY, 0);

    /// <summary>A drag leaves out the tiles of other holes than the one where it began: he goes on from there.</summary>
    void LayPath(int x, int y, int toX, int toY)
    {
        for (; x <= toX && y <= toY; (x, y) = x < toX ? (x + 1, y) : (x, y + 1))
        {
            if (!hub.map_.Get_mapchip(x, y).Is_publicRoad())
                Lay(Place.CartPath, x, y, toX, toY);
        }
    }

    bool Build(int id, int x, int y, int toX, int toY, int rotate)
    {
        var row = id < 0 ? null : hub.tenantData_[id];
        Take(row, row == null ? TenantData.TBMODE_D_TENANT : row.type_ == TenantData.TYPE_ROAD ? TenantData.TBMODE_B_ROAD1 : TenantData.TBMODE_B_TENANT, rotate);
        var mode = TenantData.tenantBuildMode;
        var isDone = Tap(x, y) && (TenantData.tenantBuildMode == mode || Tap(toX, toY));
        Map.ChangeState(GameForm.STATE_MAIN);
        return isDone;
    }

    void Take(TenantData row, int mode, int rotate) =>
        Map.TakeInHand(mode, row?.id_ ?? (mode == TenantData.TBMODE_D_TENANT ? TenantData.DESTRUCT_TENANTID : -1), rotate);

    bool Tap(int x, int y)
    {
        var isAllowed = Map.Ch_buildAll(x, y, TenantData.tenantBuildMode, TenantData.Get_buildTenantData(), false);
        if (isAllowed)
            Map.Proc_build([x, y], TenantData.tenantBuildRotate);
        return isAllowed;
    }
}
