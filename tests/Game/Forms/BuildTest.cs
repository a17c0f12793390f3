/*
 * Plays the build screen as a player does: take a tool, go to a tile, press Return, then look at
 * the map, the money and the holes. Take, Point and Confirm are these steps; Lay joins them to a
 * line, SetTeeAndPin and PlanHole to a new hole. Trees, paths and the general removal need two
 * presses, for the beginning and the end of a line. The resort opens with 10000, so expected sums
 * are written as that less the prices. GetReason skips the keys and asks the screen directly why a
 * place is refused. Hub, player and chosen tool are static and shared by these helpers.
 */
namespace Larkmoor.Tests.Game.Forms;

public sealed class BuildTest : IDisposable
{
    /// <summary>
    /// Row numbers in Hub.tenantData_, which also serve as the ids of what is built.
    /// </summary>
    const int Pond = 4, Oak = 13, Fountain = 35, TableForTwo = 47, DrinkStand = 50;

    readonly ResortStage resort = new(language: "ja");

    static AppData Hub => ResortStage.Hub;
    static GameForm Screen => ResortStage.Screen;
    static UserData State => UserData.GetInstance();
    /// <summary>
    /// A reference, so a test can set or raise the player's money in place.
    /// </summary>
    static ref long Money => ref ResortStage.Money;

    public void Dispose() => resort.Dispose();

    /// <summary>A press that comes sooner after a talk builds nothing.</summary>
    const int RestOfTalk = 16;

    /// <summary>Chooses a tool and puts the build cursor on a tile.</summary>
    void Take(int mode, int row, int x, int y, int rotate = 0)
    {
        Screen.TakeInHand(mode, row, rotate);
        // The wait comes before the cursor is placed: taking a tool can send the cursor to a spot
        // of its own choice, and Point has to have the last word.
        resort.Game.Frames(RestOfTalk);
        Point(x, y);
    }

    void Point(int x, int y)
    {
        Screen.ShowTile((x, y));
        resort.Game.Frames(2);
        // If the cursor can't reach the tile, the test stops here and not later with a puzzling
        // result.
        Assert.Equal([x, y], Camera.camera_address);
    }

    void Confirm() => resort.Game.Press(Key.Return);
    static Tenant? TenantAt(int x, int y) => State.Get_tenantFromAddress(x, y);

    [Fact]
    public void What_is_built_is_paid_and_moves_with_all_that_it_is()
    {
        Take(TenantData.TBMODE_B_TENANT, DrinkStand, 20, 11, rotate: 1);
        Confirm();
        Assert.Equal(10000 - 900, Money);
        // Level, number and rotation differ from those of a fresh stand, so a move that merely
        // built a new one would be noticed.
        TenantAt(20, 11)!.Set_lv(3);
        var number = TenantAt(20, 11)!.Get_objId();

        Take(TenantData.TBMODE_M_TENANT1, -1, 20, 11);
        // Put back at once, then moved.
        for (var taps = 0; taps < 3; taps++)
            Confirm();
        // The three presses picked the stand up, put it back for nothing and picked it up again.
        // The next one sets it down here, which costs 200.
        Point(22, 12);
        Confirm();
        Assert.Null(TenantAt(20, 11));
        Assert.Equal((number, 3, 1), (TenantAt(22, 12)!.Get_objId(), TenantAt(22, 12)!.Get_lv(), TenantAt(22, 12)!.Get_rotate()));
        Assert.Equal(10000 - 900 - 200, Money);

        // Removing costs 50. It is allowed with too little money and leaves a debt: 30 - 50 = -20.
        Money = 30;
        Take(TenantData.TBMODE_D_TENANT, -1, 22, 12);
        Confirm();
        Assert.Null(TenantAt(22, 12));
        Assert.Equal(-20, Money);
    }

    [Fact]
    public void Whoever_hurries_through_a_talk_builds_nothing_with_his_last_press()
    {
        Take(TenantData.TBMODE_B_TENANT, DrinkStand, 20, 11);
        Hub.ExecEvent(AppData.EVENT_NONE_MONEY, null, null);
        resort.Game.Frames(1);
        Assert.True(SubForm.Is_topSubForm(SubForm.TYPE_TALK));
        while (SubForm.Is_topSubForm(SubForm.TYPE_TALK))
            Confirm();
        // The talk has just closed, so this press falls into the rest after it and is ignored. The
        // same press works once RestOfTalk frames have passed.
        Confirm();
        Assert.Null(TenantAt(20, 11));
        resort.Game.Frames(RestOfTalk);
        Confirm();
        Assert.NotNull(TenantAt(20, 11));
    }

    [Fact]
    public void Whoever_takes_a_shop_in_hand_is_shown_a_place_where_it_can_stand()
    {
        Take(TenantData.TBMODE_B_TENANT, DrinkStand, 20, 11);
        Confirm();
        // It may rest anywhere, for example on the menu.
        Machine.Input.MoveMouse(300, 500);
        foreach (var row in new[] { DrinkStand, TableForTwo })
        {
            // Leaving the build state and returning to the occupied tile gives both kinds the same
            // start for their search.
            Screen.ChangeState(GameForm.STATE_MAIN);
            Screen.ShowTile((20, 11));
            resort.Game.Frames(2);
            // Called directly, because Take would move the cursor and cover up the place that the
            // screen has chosen.
            Screen.TakeInHand(TenantData.TBMODE_B_TENANT, row);
            resort.Game.Frames(2);
            var (x, y) = (Camera.camera_address[0], Camera.camera_address[1]);
            Assert.True(Screen.Ch_buildAll(x, y, TenantData.TBMODE_B_TENANT, Hub.tenantData_[row], false));
            // At least one tile away, since the stand is in the way, and at most two, so the place
            // is really near.
            Assert.InRange(Math.Abs(x - 20) + Math.Abs(y - 11), 1, 2);
        }
    }

    [Fact]
    public void A_drag_costs_what_its_preview_says_and_nothing_is_built_without_the_money()
    {
        Take(TenantData.TBMODE_B_TENANT, Oak, 18, 22);
        Confirm();
        // The first press doesn't build yet. It fixes the beginning of the line and changes the
        // mode, and the second press builds.
        Assert.Equal(TenantData.TBMODE_B_TENANT2, TenantData.tenantBuildMode);
        Point(19, 23);
        var tiles = TenantData.Get_dragMapchipList(Camera.camera_address).Size();
        Assert.InRange(tiles, 2, 6);
        // An oak costs 100 a tile, so this is 1 short of the whole line. Nothing may be taken
        // then, not even for the tiles that the money would cover.
        Money = 100 * tiles - 1;
        Confirm();
        Assert.True(Hub.CheckAlreadyEvent(AppData.EVENT_NONE_MONEY));
        Assert.Equal(100 * tiles - 1, Money);

        // Now the sum is exact. The line is built and nothing is left.
        Money++;
        resort.Open();
        Confirm();
        Assert.Equal(0, Money);
        Assert.Equal(Mapchip.STATE_MAPCHIPOBJ, Hub.map_.Get_mapchip(19, 23).state_);
    }

    static bool IsPath(int x) => Hub.map_.Get_mapchip(x, 27).Get_mapchipData(Mapchip.DATALAYER_ROAD) == TenantData.data_publicRoad.Get_buildBaseMapchipData();

    [Fact]
    public void A_path_that_begins_on_another_one_is_laid_up_to_the_next_hole()
    {
        Lay(TenantData.data_publicRoad, 32, 27, 32, 27);
        // Begins on the tile that was just laid, which isn't paid again. 31 and 30 are added,
        // while 29 belongs to the hole and ends the path, so three tiles are paid at 15 each.
        Lay(TenantData.data_publicRoad, 32, 27, 29, 27);
        Assert.Equal((false, true, true), (IsPath(29), IsPath(30), IsPath(31)));
        Assert.Equal(10000 - 3 * 15, Money);
    }

    [Fact]
    public void Ground_that_a_path_would_hide_is_neither_laid_nor_paid()
    {
        // From the path around the free field onto its grass.
        Lay(TenantData.Get_baseGreenData(), 22, 17, 22, 17);
        // The tile stays a path, so green below it would never be seen. The order is refused with
        // a message and without a charge.
        Assert.Equal((10000, TenantData.TBMODE_HELPMSG_NOTSELECT), (Money, TenantData.tbmode_helpMsg));
        Assert.False(Hub.map_.Get_mapchip(22, 17).Is_green());
    }

    [Fact]
    public void No_path_is_laid_over_a_pin()
    {
        var (x, y) = Hub.courseList_.Get(0).PinAddress;
        Lay(TenantData.data_publicRoad, x, y, x, y);
        Assert.Equal(10000, Money);
        Assert.False(Hub.map_.Get_mapchip(x, y).Is_publicRoad());
    }

    [Fact]
    public void Tee_and_pin_move_onto_a_footpath_and_off_again()
    {
        var hole = Hub.courseList_.Get(0);
        foreach (var isTee in new[] { true, false })
        {
            var (x, y) = isTee ? hole.StartAddress : hole.PinAddress;
            // The footpath runs through the tile of the tee or pin, from the one below to the one
            // above, so there is a path to move onto.
            Lay(TenantData.data_road, x, y + 1, x, y - 1);
            // In older saves a tee has the frame of the path that it replaced.
            Hub.map_.Get_mapchip(x, y).Set_mapchipFrame(Mapchip.DATALAYER_ROAD, 13);
            Move(x, y, y + 1);
            Move(x, y + 1, y);
            Assert.Equal((x, y), isTee ? hole.StartAddress : hole.PinAddress);
            // Once moved back, the pin leaves the footpath below it as it was. The tee has
            // replaced it, so there the path is gone.
            Assert.Equal(!isTee, Hub.map_.Get_mapchip(x, y + 1).Get_tenantData(-1) == TenantData.data_road);
        }

        // The first press picks the tee or pin up, the second sets it down on the new tile.
        void Move(int x, int y, int toY)
        {
            Take(TenantData.TBMODE_M_TENANT1, -1, x, y);
            Confirm();
            Point(x, toY);
            Confirm();
        }
    }

    [Fact]
    public void Tee_and_pin_stay_dry()
    {
        var hole = Hub.courseList_.Get(0);
        var (x, y) = hole.PinAddress;
        // The line begins on the pin. Water is laid on the tile above it, but the pin's own tile
        // is left out.
        Lay(Hub.tenantData_[Pond], x, y, x, y - 1);
        Assert.Equal((false, true), (Hub.map_.Get_mapchip(x, y).Is_state(Mapchip.STATE_RIVER), Hub.map_.Get_mapchip(x, y - 1).Is_state(Mapchip.STATE_RIVER)));
        // The other way round, the pin can't be moved into the water that now lies beside it, and
        // below no tee is set into a pond either.
        Take(TenantData.TBMODE_M_TENANT1, -1, x, y);
        Confirm();
        Point(x, y - 1);
        Confirm();
        Assert.Equal((x, y), hole.PinAddress);

        Lay(Hub.tenantData_[Pond], 20, 22, 20, 22);
        Take(TenantData.TBMODE_B_PIN1, -1, 20, 22);
        Confirm();
        Assert.False(IsTee(20, 22));
    }

    [Fact]
    public void What_takes_four_tiles_is_built_once()
    {
        Take(TenantData.TBMODE_B_TENANT, Fountain, 19, 22);
        Confirm();
        Assert.Equal((10000 - 3500, 4), (Money, TenantAt(19, 22)!.mapchips_.Length));
        // One tile further on, a second fountain would need ground that the first one covers, so
        // the press builds nothing and costs nothing.
        Point(20, 22);
        Confirm();
        Assert.Equal(10000 - 3500, Money);
    }

    [Fact]
    public void A_click_beside_the_round_button_is_for_the_map()
    {
        Take(TenantData.TBMODE_B_TENANT, DrinkStand, 20, 11);
        Machine.Input.MoveMouse(0, 0);
        resort.Game.Frames(2);
        var (area, view) = (Hands.Find(GameView.ID_KEYCLICK, GameView.KEYID_SELECT)!, GameView.GetInstance());
        // The button's place is given in the units of the game. The ratio is in percent and turns
        // them into pixels of the window.
        var scale = view.GetScaleRatio() / 100;
        // Four units inside the corner of the button's rectangle, but outside its circle. The tap
        // moves the cursor on the map and doesn't confirm; a tap on the button itself then builds.
        resort.Game.Tap(Device.Mouse, view.x_ + (area.x + 4) * scale, view.y_ + (area.y + 4) * scale);
        Assert.Equal(10000, Money);
        Assert.NotEqual([20, 11], Camera.camera_address);
        resort.Game.Tap(Device.Mouse, GameView.ID_KEYCLICK, GameView.KEYID_SELECT);
        Assert.Equal(10000 - 900, Money);
    }

    [Fact]
    public void Whoever_leaves_the_club_house_with_a_tree_is_shown_the_nearest_hole()
    {
        // A hole that has nothing but a pin, which gives the search a known goal.
        Course.Generate_course().PinAddress = (17, 19);
        Take(TenantData.TBMODE_B_TENANT, Oak, 15, 12);
        // Entering the build state anew makes the screen look for a place that suits the tree in
        // hand, as none does at the club house.
        Screen.ChangeState(GameForm.STATE_MAIN);
        Screen.ChangeState(GameForm.STATE_BUILD);
        resort.Game.Frames(2);
        // A tile beside the pin.
        Assert.Equal(1, Character2.GetAddressDis([17, 19], Camera.camera_address));
    }

    [Fact]
    public void The_pin_stands_where_the_drag_from_the_tee_ends()
    {
        // Counts all events as having happened, so that talks which come once don't get between
        // the steps.
        Array.Fill(Hub.eventNum_, 1);
        Take(TenantData.TBMODE_B_PIN1, -1, 20, 20);
        var (tee, pin) = (ResortStage.GetTilePlace(20, 20), ResortStage.GetTilePlace(20, 23));
        Hold(tee.X, tee.Y, true);
        // A stop halfway makes this a drag with movement, not a jump from one end to the other.
        Hold((tee.X + pin.X) / 2, (tee.Y + pin.Y) / 2, true);
        Hold(pin.X, pin.Y, true);
        Hold(pin.X, pin.Y, false);
        Confirm();
        resort.Game.ToResort();
        var plan = Course.Get_createCourse();
        Assert.Equal(((20, 20), (20, 23)), (plan.StartAddress, plan.PinAddress));

        void Hold(float x, float y, bool isDown)
        {
            // The mouse is measured from the lower edge of the window and the tile from the upper
            // one, so y is turned round.
            Machine.Input.MoveMouse(x, resort.Game.Window.Height - y);
            Machine.Input.SetButton(0, isDown);
            resort.Game.Frames(3);
        }
    }

    [Fact]
    public void The_player_is_told_why_something_can_not_be_built()
    {
        Take(TenantData.TBMODE_B_TENANT, DrinkStand, 20, 12);
        Confirm();
        // Until then he reads that it is built.
        resort.Game.Frames(20);
        var hole = Hub.courseList_.Get(0);
        var (teeX, teeY) = hole.StartAddress;

        Assert.Equal(TenantData.TBMODE_HELPMSG_OUTMAP, GetReason(Oak, -1, 5));
        // Trees belong on the ground of the golf course and shops around the club house. Each is
        // tried on the other's ground here and names the one it needs.
        Assert.Equal(TenantData.TBMODE_HELPMSG_SELECT_GOLFCOUSE, GetReason(Oak, 20, 11));
        Assert.Equal(TenantData.TBMODE_HELPMSG_SELECT_CLUBHOUSE, GetReason(DrinkStand, 18, 22));
        // Only its second tile is taken.
        Assert.Equal(TenantData.TBMODE_HELPMSG_EXISTTENANT, GetReason(TableForTwo, 20, 11));
        // The same table fits two tiles further on, so the refusal before it came from the stand
        // alone.
        Assert.Null(GetReason(TableForTwo, 22, 11));
        Assert.Equal(TenantData.TBMODE_HELPMSG_NOTSELECT, GetReason(Oak, teeX, teeY));

        // With the hole in a running competition, the same tile is refused for another reason.
        State.compeCourseList_.Add(hole);
        State.Change_compeState(UserData.COMPESTATE_02_MAIN);
        Assert.Equal("コンペ中のコースは建設できません", GetReason(Oak, teeX, teeY));
        // GetReason uses the mode that is set, so from here on it asks about removing and gets the
        // messages for that.
        TenantData.ChangeTBMode(TenantData.TBMODE_D_TENANT);
        Assert.Equal("コンペコースの周囲は撤去できません", GetReason(Oak, teeX, teeY - 1));
    }

    [Fact]
    public void Nothing_takes_the_place_of_a_bridge_or_a_door()
    {
        const int Bridge = 5;
        Take(TenantData.TBMODE_B_TENANT, Bridge, 18, 22);
        // Two presses on one tile make a line of length one, which is paid once: 60.
        Confirm();
        Confirm();
        Assert.Equal(10000 - 60, Money);
        // Until then he reads that it is built.
        resort.Game.Frames(20);
        Assert.Equal(TenantData.TBMODE_HELPMSG_EXISTTENANT, GetReason(Bridge, 18, 22));
        Assert.Equal(TenantData.TBMODE_HELPMSG_EXISTTENANT, GetReason(Oak, 18, 22));

        // The tiles of the automatic doors are found by their kind, not by fixed addresses. They
        // refuse building and removal, with a message for each.
        var doors = Hub.mapchip_.SelectMany(row => row).Where(tile => tile.Get_mapchipData(-1).IsSpProc(MapchipData.SPPROCTYPE_BUILD_AUTODOOR)).ToArray();
        Assert.Equal(4, doors.Length);
        Assert.All(doors, tile => Assert.Equal(TenantData.TBMODE_HELPMSG_NOTSELECT, GetReason(DrinkStand, tile.address_[0], tile.address_[1])));
        TenantData.ChangeTBMode(TenantData.TBMODE_D_TENANT);
        Assert.All(doors, tile => Assert.Equal(TenantData.TBMODE_HELPMSG_NOTDESTRUCT, GetReason(DrinkStand, tile.address_[0], tile.address_[1])));

        // Ground can be laid below the bridge.
        Lay(TenantData.Get_baseGreenData(), 18, 22, 18, 22);
        // The green went in below the bridge: the tile can still be crossed.
        Assert.True(Hub.map_.Get_mapchip(18, 22) is { state_: Mapchip.STATE_PLAIN, routeState_: Mapchip.ROUTESTATE_PASS });
    }

    [Fact]
    public void A_removal_that_spans_the_way_to_the_door_leaves_it()
    {
        // The line goes from 21, 17 up to 21, 14, but the way to the door begins at 16 and stays.
        // One tile is removed and 50 paid.
        Take(TenantData.TBMODE_D_TENANT, TenantData.DESTRUCT_TENANTID, 21, 17);
        Confirm();
        Point(21, 14);
        Confirm();
        Assert.Equal((false, true), (Hub.map_.Get_mapchip(21, 17).Is_publicRoad(), Hub.map_.Get_mapchip(21, 16).Is_publicRoad()));
        Assert.Equal(10000 - 50, Money);
    }

    [Fact]
    public void Nobody_cuts_a_competition_off()
    {
        // There is one way out of the club house.
        foreach (var tile in Hub.mapchip_[17].Where(tile => tile.address_[0] != 21))
            tile.Change_routeState(Mapchip.ROUTESTATE_NOTIN);
        // With the rest of row 17 closed, everybody has to pass 21, 17. A pond there would cut the
        // hole of the competition off, so it is refused; elsewhere it is laid for 120.
        State.compeCourseList_.Add(Hub.courseList_.Get(0));
        State.Change_compeState(UserData.COMPESTATE_02_MAIN);
        Lay(Hub.tenantData_[Pond], 21, 17, 21, 17);
        Assert.Equal((10000, "コンペコースの周囲は建設できません"), (Money, TenantData.tbmode_helpMsg));
        Lay(Hub.tenantData_[Pond], 20, 22, 20, 22);
        Assert.Equal(10000 - 120, Money);
    }

    /// <summary>
    /// The message is reset first, so a reason from an earlier question can't be taken for this
    /// one. Null means that building is allowed.
    /// </summary>
    static string? GetReason(int row, int x, int y)
    {
        TenantData.tenantBuildId = row;
        TenantData.SetHelpMsgInit();
        return Screen.Ch_buildAll(x, y, TenantData.tenantBuildMode, Hub.tenantData_[row], true) ? null : TenantData.tbmode_helpMsg;
    }

    [Fact]
    public void The_path_that_is_proposed_parts_two_holes_that_share_ground()
    {
        // Behind the trees of the first hole.
        SetTeeAndPin((27, 29), (23, 29));
        // The columns of the ground that both holes claim. Their smallest and largest are the ends
        // of the path that parts them.
        var shared = Course.sharedTiles_.Select(tile => tile.address_[0]).ToArray();
        Assert.NotEmpty(shared);

        // Called directly, because the place that the screen proposes is what is tested, and Take
        // would overwrite it.
        Screen.TakeInHand(TenantData.TBMODE_B_ROAD1, TenantData.data_publicRoad.id_);
        resort.Game.Frames(RestOfTalk);
        var (x, y) = (Camera.camera_address[0], Camera.camera_address[1]);
        Assert.Equal(shared.Min(), x);
        Confirm();
        Point(shared.Max(), y);
        Confirm();
        Assert.Empty(Course.sharedTiles_);
    }

    [Fact]
    public void Proposed_holes_are_long_enough()
    {
        Array.Fill(Hub.eventNum_, 1);
        var pars = new List<int>();
        for (var hole = 2; hole <= 3; hole++)
        {
            Screen.TakeInHand(TenantData.TBMODE_B_PIN1, -1);
            resort.Game.Frames(RestOfTalk);
            // Accepts the proposed tee, and after a few frames the proposed pin, without moving
            // the cursor.
            Confirm();
            resort.Game.Frames(4);
            Confirm();
            resort.Game.ToResort();
            var plan = Course.Get_createCourse();
            var (par, yards) = (0, 0);
            Course.Set_courseCreate_setLine(plan.StartAddress.X, plan.StartAddress.Y, plan.PinAddress.X, plan.PinAddress.Y, ref par, ref yards, -1);
            pars.Add(par);
            // Makes this hole count as finished. Otherwise the next round would go on planning the
            // same one.
            plan.Off_gameFlag(Course.GAMEFLAG_CREATING);
        }
        Assert.Equal([3, 3], pars);
    }

    [Fact]
    public void A_hole_goes_as_a_whole_and_only_when_the_player_says_so()
    {
        var (x, y) = Hub.courseList_.Get(0).StartAddress;
        Take(TenantData.TBMODE_D_TENANT, TenantData.DESTRUCT_TENANTID, x, y);
        // One Return too many does no harm.
        Confirm();
        Confirm();
        // The first Return asked the question and the second answered it with the choice that is
        // set, which keeps the hole.
        Assert.Equal(2, Hub.courseList_.Size());

        Confirm();
        // The map glides on below the question.
        Screen.Set_cameraPosition(0, 0);
        // Left goes to the other answer. The hole that was asked about must go, not whatever lies
        // below the cursor after the map has moved.
        resort.Game.Press(Key.Left, Key.Return);
        Assert.True(Assert.Single(Hub.courseList_).Is_creatingCourse());
        Assert.False(Hub.map_.Get_mapchip(x, y).Is_startMapchip());
    }

    [Fact]
    public void A_sign_board_on_the_ground_of_another_hole_can_be_turned_and_that_hole_keeps_its_own()
    {
        var (other, hole) = (Hub.courseList_.Get(0), Course.Generate_course());
        // Looks for open ground of the golf course that is neither path nor unbought land nor part
        // of the first hole, so the second hole gets a place of its own.
        var tee = Hub.mapchip_.SelectMany(row => row).First(tile => Map.Is_inGolfCourse(tile.address_[0], tile.address_[1]) && tile.Is_inCourseObj()
            && !tile.Is_publicRoad() && !tile.Check_gameFlag(Mapchip.GAMEFLAG_EXTENDMAPCHIP) && !other.mapchipList_.Contains(tile));
        hole.Set_courseMain_test(tee.address_[0], tee.address_[1], tee.address_[0], tee.address_[1], false);
        var (x, y) = (other.StartAddress.X, other.StartAddress.Y + 2);
        // The board stands on the ground of the first hole, two tiles below its tee, but the id
        // stored in it ties it to the second.
        TenantData.Build([x, y], TenantData.data_signBoard.id_, 0, false, false).paramI_[Tenant.PARAMI_COURSEGUIDE_OBJID] = hole.Get_objId();
        hole.SignBoardAddress = (x, y);
        var (ownX, ownY) = other.SignBoardAddress;

        Take(TenantData.TBMODE_M_TENANT1, -1, x, y);
        Confirm();
        // The rotation is changed between picking up and setting down, so the same tile gets the
        // same board, turned.
        TenantData.tenantBuildRotate++;
        Confirm();
        Assert.Equal((1, true), (TenantAt(x, y)!.Get_rotate(), TenantAt(ownX, ownY)?.Get_tenantData().Is_data_singBoard()));
    }

    [Fact]
    public void The_player_is_told_when_his_trees_cut_off_a_pin_and_may_clear_them_in_peace()
    {
        var hole = Hub.courseList_.Get(0);
        var (middle, left, right) = ((hole.StartAddress.Y + hole.PinAddress.Y) / 2, 0, 0);
        // The columns of the hole in the row halfway between tee and pin. Trees from the first to
        // the last leave no way through.
        var row = hole.mapchipList_.Where(tile => tile.address_[1] == middle).Select(tile => tile.address_[0]).ToArray();
        (left, right) = (row.Min(), row.Max());
        Take(TenantData.TBMODE_B_TENANT, Oak, left, middle);
        Confirm();
        Point(right, middle);
        Confirm();
        Assert.True(Hub.CheckAlreadyEvent(AppData.EVENT_COURSE_ROUTENG_STARTTOPIN));
        resort.Game.ToResort();
        // Measured with the trees standing, when the ground behind them no longer belongs to the
        // hole. Clearing them brings it back, by more than ten tiles.
        var size = hole.mapchipList_.Size();
        Take(TenantData.TBMODE_D_TENANT, TenantData.DESTRUCT_TENANTID, left, middle);
        Confirm();
        Point(right, middle);
        Confirm();
        Assert.True(hole.mapchipList_.Size() > size + 10);
        // The hole only regains what it had, so the warning about a hole that has become too big
        // would be out of place.
        Assert.False(Hub.CheckAlreadyEvent(AppData.EVENT_INIT_DESTRUCTROAD_COURSEBIG));
    }

    [Fact]
    public void The_player_is_only_warned_of_a_hole_that_his_removal_has_opened()
    {
        var hole = Hub.courseList_.Get(0);
        Take(TenantData.TBMODE_B_TENANT, Oak, 18, 22);
        Confirm();
        Confirm();
        // Removes a tree from within the hole. That opens nothing new and must not warn.
        Clear(18, 22);
        Assert.False(Hub.CheckAlreadyEvent(AppData.EVENT_INIT_DESTRUCTROAD_COURSEBIG));

        var size = hole.mapchipList_.Size();
        // Any path tile that borders on the hole. Neighbours can be null at the edge of the map,
        // hence the question mark.
        var edge = hole.mapchipList_.SelectMany(tile => tile.around_).First(tile => tile?.Is_publicRoad() == true);
        Clear(edge!.address_[0], edge.address_[1]);
        Assert.True(hole.mapchipList_.Size() > size + 10);
        Assert.True(Hub.CheckAlreadyEvent(AppData.EVENT_INIT_DESTRUCTROAD_COURSEBIG));

        void Clear(int x, int y)
        {
            Take(TenantData.TBMODE_D_TENANT, TenantData.DESTRUCT_TENANTID, x, y);
            Confirm();
            Confirm();
        }
    }

    /// <summary>
    /// Lays a line in two presses, its beginning and its end; with the same tile twice it is one
    /// tile long. A line that isn't straight goes along x first and then along y. Ground, water and
    /// paths all use this mode.
    /// </summary>
    void Lay(TenantData kind, int x, int y, int toX, int toY)
    {
        Take(TenantData.TBMODE_B_ROAD1, kind.id_, x, y);
        Confirm();
        Point(toX, toY);
        Confirm();
    }

    static bool IsTee(int x, int y) => Hub.map_.Get_mapchip(x, y).Is_startMapchip();

    /// <summary>Tee and pin of a new hole, within a ring of cart path.</summary>
    void PlanHole()
    {
        Array.Fill(Hub.eventNum_, 1);
        // Four lines that close a ring with the corners 16, 17 and 23, 27. It bounds the new hole,
        // so its ground doesn't run into that of others.
        foreach (var (x, y, toX, toY) in new[] { (16, 17, 23, 17), (16, 27, 23, 27), (16, 17, 16, 27), (23, 17, 23, 27) })
            Lay(TenantData.data_publicRoad, x, y, toX, toY);
        SetTeeAndPin((20, 19), (20, 25));
    }

    /// <summary>
    /// The first press sets the tee, the second the pin. ToResort then leads back to the map, so
    /// the caller can go on with another tool.
    /// </summary>
    void SetTeeAndPin((int X, int Y) tee, (int X, int Y) pin)
    {
        Array.Fill(Hub.eventNum_, 1);
        Take(TenantData.TBMODE_B_PIN1, -1, tee.X, tee.Y);
        Confirm();
        Point(pin.X, pin.Y);
        Confirm();
        resort.Game.ToResort();
    }

    [Fact]
    public void A_tee_without_a_pin_is_given_up()
    {
        PlanHole();
        Assert.True(IsTee(20, 19));
        Take(TenantData.TBMODE_B_PIN1, -1, 18, 20, rotate: 1);
        Confirm();
        Assert.Equal((false, true), (IsTee(20, 19), IsTee(18, 20)));
        // Leaving before the pin is set takes the new tee back. The old one returns to its tile
        // with its own direction, although the new one was turned.
        resort.Game.Press(Key.Escape);
        Assert.Equal((true, false), (IsTee(20, 19), IsTee(18, 20)));
        Assert.Equal(((20, 19), 0), (Course.Get_createCourse().StartAddress, Hub.map_.Get_mapchip(20, 19).Get_mapchipFrame()));
    }

    [Fact]
    public void A_new_tee_spares_what_was_built_over_that_of_a_removed_hole()
    {
        PlanHole();
        Course.Get_createCourse().Delete_course();
        // Lies across the tile where the removed hole had its tee. Setting a new tee clears an old
        // one away and must not take this path with it.
        Lay(TenantData.data_publicRoad, 18, 19, 21, 19);
        Assert.True(Hub.map_.Get_mapchip(20, 19).Is_publicRoad());
        Take(TenantData.TBMODE_B_PIN1, -1, 20, 22);
        Confirm();
        Assert.True(Hub.map_.Get_mapchip(20, 19).Is_publicRoad());
    }

    [Fact]
    public void A_footpath_leaves_out_the_tee()
    {
        PlanHole();
        // The line passes over the tee. The tiles on both sides become footpath and the tee stays.
        Lay(TenantData.data_road, 19, 19, 21, 19);
        Assert.Equal((TenantData.data_road, true, TenantData.data_road),
            (Hub.map_.Get_mapchip(19, 19).Get_tenantData(-1), IsTee(20, 19), Hub.map_.Get_mapchip(21, 19).Get_tenantData(-1)));
    }

    [Fact]
    public void Whoever_confirms_his_way_back_to_the_map_is_sold_no_land()
    {
        Array.Fill(Hub.eventNum_, 1);
        State.On_eventFlg(UserData.EVENTFLG_EXTEND);
        // With the events and the flag above, this meets the terms of the land. The money below is
        // ample, so nothing but the rest after the dialog can stop the purchase.
        State.storePopuarPoint_ = 200;
        var land = Hub.extendData_.First(row => row.type_ == ExtendData.TYPE_EXTEND_GOLFCOURSE && row.extendH_ > 0 && row.Is_extendAble());
        var address = land.Get_extendAddressList().Get(land.extendW_ + 1);
        Point(address[0], address[1]);
        Money = 10 * land.cost_;
        GameStage.Forms.Push(SubForm.Make_dialog("", "", 0));
        resort.Game.Frames(4);
        // The first Return closes the dialog. The other two come too soon after it and must not
        // open the offer for the land below the cursor.
        resort.Game.Press(Key.Return, Key.Return, Key.Return);
        Assert.Equal((Screen, 10 * land.cost_), (GameStage.Forms.GetTopForm(), Money));
        resort.Game.Frames(RestOfTalk).Press(Key.Return);
        Assert.True(SubForm.Is_topSubForm(SubForm.TYPE_EXTEND_CONFIRM));
    }

    [Fact]
    public void Bought_land_is_cleared_and_can_be_built_on()
    {
        var land = Hub.extendData_.First(row => row.type_ == ExtendData.TYPE_EXTEND_GOLFCOURSE && row.extendH_ > 0);
        var address = land.Get_extendAddressList().Get(land.extendW_ + 1).ToArray();
        Assert.Equal(TenantData.TBMODE_HELPMSG_SELECT_GOLFCOUSE, GetReason(Oak, address[0], address[1]));

        // Clearing the land takes time, so the test waits for the screen to return to its main
        // state before it looks at the result.
        State.Proc_extend(land);
        resort.Game.Until(() => Screen.state_ == GameForm.STATE_MAIN);
        Assert.True(land.Is_finsh() && Hub.CheckAlreadyEvent(AppData.EVENT_FINISH_EXTEND));
        Assert.Null(GetReason(Oak, address[0], address[1]));
    }

    [Fact]
    public void Nothing_is_laid_or_paid_on_land_between_that_is_not_bought()
    {
        var east = Array.Find(Hub.extendData_, row => row.type_ == ExtendData.TYPE_EXTEND_GOLFCOURSE && row.Get_extendAddressList().Get(0)[1] == 17 && row.cost_ > 0)!;
        // Opens the land at once, without clearing it first and without a charge.
        Screen.Proc_extend(east, false);
        // Around the corner of the land in the north.
        var (x, y) = (east.Get_extendAddressList().Get(0)[0], 33);
        // The line goes along x to the bought land and then along y. It passes x, y - 1 and avoids
        // x - 1, y, which isn't for sale yet to the path: three tiles at 15 are paid.
        Lay(TenantData.data_publicRoad, x - 1, y - 1, x, y);
        Assert.Equal([true, true, true, false], new[] { (x - 1, y - 1), (x, y - 1), (x, y), (x - 1, y) }.Select(tile => Hub.map_.Get_mapchip(tile.Item1, tile.Item2).Is_publicRoad()));
        Assert.Equal(10000 - 3 * 15, Money);
    }

    [Fact]
    public void The_coast_is_for_nobody()
    {
        foreach (var land in Hub.extendData_.Where(row => row.cost_ > 0))
            Screen.Proc_extend(land, false);
        // The same answer whatever is tried there, clearing it included.
        var sea = Hub.mapchip_.SelectMany(row => row).Where(tile => tile.Get_mapchipData(-1).IsSpProc(MapchipData.SPPROCTYPE_SEA));
        // Even with all the land opened, the sea is refused with the message for places outside
        // the golf course.
        Assert.All(sea, tile => Assert.Equal(TenantData.TBMODE_HELPMSG_SELECT_GOLFCOUSE, GetReason(Oak, tile.address_[0], tile.address_[1])));
    }
}
