/*
 * Holds the rules of the resort against what a random player does, and prints what breaks them.
 * Watch, WatchCancel and WatchCounter get a deed as a delegate: they read the state, run the deed
 * and compare. Check judges the resort as it stands between deeds, and WatchLoading saves and
 * loads the game itself. TakeTool has to come before a tool is taken, then Watch for each tap and
 * WatchCancel for each way back, as these three share the map in untouched. Note collects the
 * steps that Report prints.
 */
using data;
using form;
using game;
using java.util;
using main;
using vanto.nexa.form;
using vanto.nexa.io;
using vanto.nexa.util;

namespace Larkmoor.Bench;

/// <summary>What must hold whatever a player does. What doesn't is a line with the seed and his last steps, once for each kind.</summary>
sealed class MonkeyAudit(AppData hub, int seed)
{
    const int StepsShown = 12;

    /// <summary>
    /// Never shortened, as its length is the number of the step in a report.
    /// </summary>
    readonly List<string> steps = [];
    readonly HashSet<string> reported = [];

    static UserData State => UserData.GetInstance();
    static FormManagerBase Open => FormManagerBase.GetInstance();
    long Money => hub.save_.lngs[AppData.SAVEL_MONEY];

    public void Note(string step) => steps.Add(step);

    /// <summary>
    /// The kind is the key that keeps a fault from being told twice, so whatever differs from case
    /// to case, such as a place or an amount, belongs in the detail.
    /// </summary>
    public void Report(string kind, object detail)
    {
        if (reported.Add(kind))
            Console.WriteLine($"seed {seed}, step {steps.Count}: {kind}: {detail}; after {string.Join(" | ", steps.TakeLast(StepsShown))}");
    }

    // Tools.

    /// <summary>A tile as it was.</summary>
    sealed record Tile(Mapchip Now, int[] Pieces, int[] Frames, Tenant Facility, bool IsForSale)
    {
        /// <summary>
        /// Now stays the live tile, while pieces and frames are copied. Without the copies both
        /// sides of a later comparison would be the same arrays, and no change would ever show.
        /// </summary>
        public Tile(Mapchip tile) : this(tile, [.. tile.mapchipDataId_], [.. tile.mapchipFrame_], tile.tenant_, tile.Check_gameFlag(Mapchip.GAMEFLAG_EXTENDMAPCHIP)) { }

        /// <summary>
        /// Frames are left out here: a tile that only shows another frame of the same piece looks
        /// other, but hasn't changed.
        /// </summary>
        public bool HasChanged => Now.tenant_ != Facility || !Now.mapchipDataId_.AsSpan().SequenceEqual(Pieces);
        public bool LooksOther => HasChanged || !Now.mapchipFrame_.AsSpan().SequenceEqual(Frames);
        /// <summary>
        /// Something has to be there before and after. On the first layer 5 -&gt; 7 is a
        /// replacement, while -1 -&gt; 7 is building on free ground and 5 -&gt; -1 is removing.
        /// </summary>
        public bool IsReplaced => Facility != null && Now.tenant_ != null && Now.tenant_ != Facility
            || Pieces[0] != -1 && Now.mapchipDataId_[0] is var thing && thing != -1 && thing != Pieces[0];

        /// <summary>Pieces on its layers, from the top down, each with its frame.</summary>
        static string Tell(int[] pieces, int[] frames) => string.Join("/", pieces.Zip(frames, (piece, frame) => piece == -1 ? "" : $"{piece}.{frame}"));
        /// <summary>
        /// Pieces [-1, 12] with frames [0, 3] become "/12.3": an empty layer leaves only its slash.
        /// </summary>
        public string Before => $"{Now.address_[0]},{Now.address_[1]} {Tell(Pieces, Frames)}";
        public override string ToString() => $"{Before} -> {Tell(Now.mapchipDataId_, Now.mapchipFrame_)}";
    }

    /// <summary>
    /// Copies every tile of the map, so two of these can be compared tile by tile.
    /// </summary>
    Tile[] Look() => [.. hub.mapchip_.SelectMany(row => row).Select(tile => new Tile(tile))];
    Mapchip Get((int X, int Y) place) => hub.map_.Get_mapchip(place.X, place.Y);

    /// <summary>The map before the first of two taps.</summary>
    Tile[] untouched = [];

    /// <summary>A tool is taken. All that it changes from here on is undone by going back.</summary>
    public void TakeTool() => untouched = Look();

    /// <summary>
    /// Read from the game's mode at each call. A tap may change the mode, so Watch asks before and
    /// after it.
    /// </summary>
    static bool IsSecondTap => TenantData.tenantBuildMode is TenantData.TBMODE_B_TENANT2 or TenantData.TBMODE_B_ROAD2 or TenantData.TBMODE_D_ROAD2
        or TenantData.TBMODE_M_TENANT2 or TenantData.TBMODE_B_PIN2;

    /// <returns>What the tool does under the cursor, what that costs, and how many tiles it changes; -1 = any.</returns>
    static (string Deed, int Price, int Tiles) GetOffer(TenantData row, Mapchip target)
    {
        // Four tiles under the drag at a cost of 50 each make a price of 200 and four tiles.
        // Outside a second tap the drag isn't asked for and counts as 0. The case for sign boards
        // must stay above the general one for TBMODE_B_TENANT, which would take them too. The
        // target may be null, as WatchCancel passes it: only removing a facility looks at it, and
        // then expects 0 tiles.
        var dragged = IsSecondTap ? TenantData.Get_dragMapchipList(Camera.camera_address).Size() : 0;
        return TenantData.tenantBuildMode switch
        {
            TenantData.TBMODE_B_TENANT when row.Is_data_singBoard() => ("build", row.Get_buildCost(), -1),
            TenantData.TBMODE_B_TENANT => ("build", row.IsSpProc(TenantData.SPPROCTYPE_NUMTENANT) ? 0 : row.Get_buildCost(), TenantData.SETMAPCHIP_SIZE[row.mapchipPattern_]),
            TenantData.TBMODE_B_TENANT2 or TenantData.TBMODE_B_ROAD2 => ("build", dragged * row.Get_buildCost(), dragged),
            TenantData.TBMODE_D_TENANT => ("remove", TenantData.DESTRUCT_COST, target?.tenant_?.mapchips_.Length ?? 0),
            TenantData.TBMODE_D_ROAD2 => ("remove", dragged * TenantData.DESTRUCT_COST, dragged),
            TenantData.TBMODE_M_TENANT1 => ("pick up", 0, -1),
            TenantData.TBMODE_M_TENANT2 => ("move", TenantData.TENANTMOVE_COST, -1),
            TenantData.TBMODE_B_PIN1 => ("tee", 0, -1),
            TenantData.TBMODE_B_PIN2 => ("pin", 0, -1),
            _ => ("begin", 0, -1),
        };
    }

    /// <summary>On building, in the books.</summary>
    static long Spent => State.records_.Sum(year => year.Sum(month => (long)month[UserData.RECORD_ID_TENANT_BUILD][1]));

    /// <summary>The tool acts where the cursor is.</summary>
    public void Watch(Action tap)
    {
        // All of this is read before the tap, which may change the mode, the selected row, the
        // books and the map. An offer worked out afterwards would belong to the next tap.
        var (row, isSecond, spent, map) = (TenantData.Get_buildTenantData(), IsSecondTap, Spent, Look());
        var (target, first) = (Get((Camera.camera_address[0], Camera.camera_address[1])), Get((TenantData.firstSelectAddress[0], TenantData.firstSelectAddress[1])));
        var (deed, price, tiles) = GetOffer(row, target);
        // The facility at the first selected place. When it moves by less than its own size it
        // lies partly on its old tiles, and the check for building over something has to let that
        // pass.
        var moved = first?.tenant_;
        var inCompetition = State.Is_compeNow() ? State.compeCourseList_.SelectMany(hole => hole.mapchipList_).ToHashSet() : [];
        // Finished holes whose pin can be reached now. One that is still in the list after the tap
        // but cut off has been closed by it.
        var open = hub.courseList_.Where(hole => !hole.Is_creatingCourse() && !hole.IsPinCutOff).ToArray();
        // A pin is no piece of the map.
        var pins = hub.courseList_.Select(hole => hole.PinAddress).ToArray();
        tap();
        var changed = Array.FindAll(map, tile => tile.HasChanged);
        Note($"{deed} {row?.Get_name(false)} {target?.address_[0]},{target?.address_[1]}{(changed.Length > 0 ? "" : " (nothing)")}");
        // This tap was the first of two, so the map from before it is what going back must
        // restore.
        if (!isSecond && IsSecondTap)
            untouched = map;
        // A tap that does nothing must be free, so the price is only due if something differs.
        // Other frames count as work, and so does a pin that moved, which leaves no trace on the
        // tiles.
        var hasWorked = Array.Exists(map, tile => tile.LooksOther) || !pins.SequenceEqual(hub.courseList_.Select(hole => hole.PinAddress));
        if (Spent - spent != (hasWorked ? price : 0))
            Report("another price than shown", $"{Spent - spent} G for {changed.Length} tiles, not {price}");
        // Neighbours that merely take another frame aren't in changed, so they don't spoil the
        // count.
        if (changed.Length > 0 && tiles != -1 && tiles != changed.Length)
            Report("other tiles than shown", $"{changed.Length}, not {tiles}: {changed[0]}");
        foreach (var tile in changed)
        {
            // The flag is the one from before the tap.
            if (tile.IsForSale)
                Report("works on land that isn't bought", tile);
            // A plan's old tee may lie there.
            if (inCompetition.Contains(tile.Now) && deed != "tee")
                Report("works on a hole of a competition", tile);
            if (tile.IsReplaced && (tile.Facility == null || tile.Facility != moved))
                Report("builds over something", tile);
        }
        if (Array.Find(open, hole => hub.courseList_.Contains(hole) && hole.IsPinCutOff) is { } closed && Open.GetTopForm() == hub.frmGame_)
            Report("a hole closes without a word", $"{closed.StartAddress}-{closed.PinAddress}");
        CheckMap();
    }

    /// <summary>Going back from the second tap undoes the first.</summary>
    public void WatchCancel(Action press)
    {
        // After a first tap the comparison goes back to the map before it; otherwise the map as it
        // is now must survive the press. Frames have to be restored too, hence LooksOther. The
        // name of the deed is read before the press because that may end the mode.
        var (map, deed) = (IsSecondTap ? untouched : Look(), GetOffer(TenantData.Get_buildTenantData(), null).Deed);
        press();
        Note("back");
        if (Array.Find(map, tile => tile.LooksOther) is { } other)
            Report($"a cancelled {deed} has changed the map", other);
    }

    // The resort.

    public void Check()
    {
        // Needs no earlier call. Only CheckBooks compares with the time before, and it remembers
        // that by itself.
        CheckMap();
        CheckBooks();
        if (State.Is_compeNow() && State.compeCourseList_.FirstOrDefault(hole => !hole.Is_compeAvailable()) is { } closed)
            Report("a competition on a hole that nobody can play", closed.StartAddress);
    }

    /// <summary>Tiles, facilities and holes agree.</summary>
    void CheckMap()
    {
        // Looks from the facility to its tiles: as many as its pattern asks for, each pointing
        // back to it and with one of its own pieces on the first layer. The loop over the tiles
        // below looks the other way, and finds those that point to a facility no longer in the
        // list.
        foreach (var facility in State.tenantList_)
        {
            var row = facility.Get_tenantData();
            if (facility.mapchips_.Length != TenantData.SETMAPCHIP_SIZE[row.mapchipPattern_]
                || !Array.TrueForAll(facility.mapchips_, tile => tile.tenant_ == facility && row.mapchipDataId_.Contains(tile.mapchipDataId_[0])))
                Report("a facility has lost a tile", $"{row.Get_name(false)} at {facility.baseAddress_[0]},{facility.baseAddress_[1]}");
        }
        // The tee of a hole that is just being laid out counts as well, or it would be reported as
        // a tee without a hole.
        var marked = (State.paramI_[UserData.PARAMI_CREATECOURSE_STARTX], State.paramI_[UserData.PARAMI_CREATECOURSE_STARTY]);
        var tees = hub.courseList_.Select(hole => hole.StartAddress).Append(marked).ToArray();
        foreach (var tile in hub.mapchip_.SelectMany(row => row))
        {
            var place = (tile.address_[0], tile.address_[1]);
            if (tile.tenant_ != null && !(State.tenantList_.Contains(tile.tenant_) && tile.tenant_.mapchips_.Contains(tile)))
                Report("a tile belongs to a facility that has gone", place);
            if (tile.Get_mapchipData(Mapchip.DATALAYER_ROAD) == MapchipData.data_golf_startPos && !tees.Contains(place))
                Report("a tee without a hole", place);
        }
        // Holes still being created are passed over, as they needn't have all their parts yet.
        foreach (var hole in hub.courseList_.Where(hole => !hole.Is_creatingCourse()))
        {
            var (pin, board, name) = (Get(hole.PinAddress), Get(hole.SignBoardAddress)?.tenant_, $"{hole.StartAddress}-{hole.PinAddress}");
            if (Get(hole.StartAddress)?.Is_startMapchip() != true)
                Report("a hole without its tee", name);
            if (pin == null || pin.Is_obstacleObj() || pin.Is_state(Mapchip.STATE_RIVER))
                Report("something lies on a pin", name);
            // A missing board gives null here, which differs from any id, so it is reported and
            // the next branch can rely on a board.
            if (board?.paramI_[Tenant.PARAMI_COURSEGUIDE_OBJID] != hole.Get_objId())
                Report("a hole without its sign board", name);
            else if (board.Check_gameFlag(Tenant.GAMEFLAG_OVERLAP) != hole.Check_gameFlag(Course.GAMEFLAG_OVERLAP))
                Report("a sign board doesn't tell whether its hole lies on another one", name);
        }
    }

    (long Money, long Books, int Year)? last;

    /// <summary>They have all that came and went.</summary>
    void CheckBooks()
    {
        // Income minus spending over all booked years, added up as long so that large sums don't
        // overflow.
        var now = (Money, Books: State.records_.Sum(year => year.Sum(month => month.Sum(kind => (long)kind[0] - kind[1]))), Year: hub.save_.ints[AppData.SAVEI_YEAR]);
        // If the money goes from 1000 to 1300, the books must rise by 300 too. The pattern doesn't
        // match null, so the first call only remembers. Nothing is compared across a change of
        // year either.
        if (last is var (money, books, year) && year == now.Year && now.Money - money != now.Books - books)
            Report("money that isn't in the books", $"{now.Money - money} G came, {now.Books - books} G are booked");
        last = now;
    }

    // Screens.

    /// <summary>Hearts, nature points, money.</summary>
    long[] Purse => [.. State.researchPoint_[..2], Money];

    /// <returns>The place in the purse, and how much the selected thing takes from there.</returns>
    static (int Kind, long Price)? GetPrice(SubForm screen) => screen is not { loopCounter_: > 0 } ? null : screen.type_ switch
    {
        SubForm.TYPE_SHOPPING_TENANT when screen.select_ < screen.ary1_.Size() => screen.ary1_.Get(screen.select_) is TenantData row ? (row.Get_buyCostType(), row.buyCost_) : null,
        SubForm.TYPE_ADVERTISE_INFO => (0, screen.advertiseData_.cost_),
        SubForm.TYPE_GUEST_LESSON_INFO => (0, screen.course_.Get_lessonCost()),
        SubForm.TYPE_COURSE_DEVEL_INFO2 when screen.ary1_.Size() > 0 => (1, screen.course_.Get_courseDevelCost(((TenantData)screen.ary1_.Get(screen.page_)).id_)),
        SubForm.TYPE_COMPE_COURSE_TOP2 => (2, screen.compeData_.Get_cost()),
        SubForm.TYPE_EXTEND_CONFIRM => (2, screen.extendData_.cost_),
        _ => null,
    };

    /// <summary>A press costs nothing, or what the screen says. What guests still owe may come in meanwhile.</summary>
    public void WatchCounter(SubForm screen, Action press)
    {
        // Price and purse are read before the press, which may close the screen or select
        // something else. Without a price the press may take nothing.
        var (purse, price, time) = (Purse, GetPrice(screen), hub.save_.ints[AppData.SAVEI_TIME]);
        press();
        // The game's time has moved on, so a loss could have come from the life of the resort and
        // not from the press.
        if (hub.save_.ints[AppData.SAVEI_TIME] != time)
            return;
        foreach (var (kind, now) in Purse.Index())
        {
            // With a price of 80 hearts, 500 -> 420 passes and 500 -> 419 doesn't. Any loss of
            // another kind is reported, while a gain is negative here and passes.
            if (purse[kind] - now > (price?.Kind == kind ? price.Value.Price : 0))
                Report("a screen takes more than it says", $"screen {screen?.type_}, {purse[kind] - now} of kind {kind}, not {price}");
        }
    }

    // Saves.

    /// <summary>A loaded game is the one that was saved, and goes on in one way only.</summary>
    public void WatchLoading()
    {
        // Must be called with the map on top. It leaves the game as it is some seconds after the
        // last loading, not where it was before.
        Note("save and load");
        // Loading does so, and a hole that has just become whole shows only then what it is known for.
        hub.map_.Proc_updateMapchip(true);
        hub.OnSaveGame(false);
        // Describe has to come first: Settle lets the points rise, so the text would no longer be
        // that of the saved moment.
        var (saved, points) = (Describe(), Settle());
        Load();
        Compare("a loaded game isn't what was saved", saved, Describe());
        Compare("points get lost with a save", points, Settle());
        Load();
        var first = GoOn();
        Load();
        Compare("a game loaded twice goes on otherwise", first, GoOn());
        // The amounts now belong to a reloaded game that has lived on, so CheckBooks must start
        // afresh.
        last = null;

        void Load()
        {
            hub.LoadGame(0, false);
            Open.ChangeCurrentForm(hub.frmGame_, false);
        }

        // They rise one by one.
        string[] Settle()
        {
            // Points that were still on their way at the moment of saving have arrived after these
            // rounds, both with and without loading, so the two totals can be compared.
            for (var i = 0; i < 300; i++)
                hub.Update_effect();
            return [string.Join(", ", State.researchPoint_)];
        }

        // The game's random numbers start from the same seed each time. Any difference between two
        // runs then comes from the loaded state.
        string[] GoOn()
        {
            GameUtil.random = new JRandom(seed);
            new SensiblePlayer(hub).GoOn(1_000_000, second => second >= 5);
            return Describe();
        }
    }

    /// <summary>Guests are left out: whoever was about to leave is gone when a game is loaded, and others have a new wish.</summary>
    string[] Describe() =>
    [
        $"date {string.Join("/", hub.save_.ints[1..5])}, {Money} G, points {string.Join(", ", State.researchPoint_)}, star {State.townRank_}",
        $"story {string.Join(",", hub.eventNum_)}",
        .. hub.courseList_.Where(hole => !hole.Is_creatingCourse())
            .Select(hole => $"hole {hole.StartAddress}-{hole.PinAddress} {hole.Get_courseName()} {string.Join(",", hole.courseParam_)} flags {hole.paramI_[Course.PARAMI_GAMEFLAG]}"),
        .. State.tenantList_.Select(facility => $"{facility.Get_tenantData().Get_name(false)} {facility.Get_objId()}"
            + $" {string.Join(",", [.. facility.paramI_, .. facility.bonusValue_])}"),
        .. hub.tenantData_.Select(row => $"{row.Get_name(false)} {row.state_} {row.Get_haveNum()}"), .. hub.itemData_.Select(row => $"{row.name_} {row.Get_haveNum()}"),
        .. hub.groupData_.Select(row => $"{row.name_} {row.Get_lv()} {row.Get_exp()}"), .. hub.extendData_.Select(row => $"land {row.id_} {row.Is_finsh()}"),
        .. Look().Select(tile => $"{tile.Before} {tile.Now.routeState_} {tile.Now.state_} {string.Join(",", tile.Now.paramI_)}"),
    ];

    /// <summary>
    /// Expects both arrays in the order that Describe gives, and reports the first line of before
    /// that after doesn't have.
    /// </summary>
    void Compare(string kind, string[] before, string[] after)
    {
        if (before.Except(after).FirstOrDefault() is not { } was)
            return;
        // The line at the same position, or an empty one if after is shorter.
        var now = after.ElementAtOrDefault(Array.IndexOf(before, was)) ?? "";
        // For "ab 12" and "ab 15" same is 4, and the report shows "2" -> "5". At most 60 signs of
        // each part are shown, and Min keeps the slices inside short lines.
        var same = was.AsSpan().CommonPrefixLength(now);
        Report(kind, $"{was[..Math.Min(same, 60)]}, from sign {same} {Cut(was)} -> {Cut(now)}");

        string Cut(string text) => text[same..Math.Min(same + 60, text.Length)];
    }
}
