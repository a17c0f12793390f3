/*
 * Checks what mouse, finger and wheel do on the map. Move and Drag feed raw input to the game and
 * run frames, since input takes effect only there; Hands.Tap does the same for single taps. The
 * tests then read the camera's static position and address, its selected building or the build
 * mode. Screen places are in window pixels, of which three make one map pixel at the usual scale.
 * Guests are often removed first, because they could be selected instead of a building.
 */
namespace Larkmoor.Tests.Game.Forms;

public sealed class MapTouchTest : IDisposable
{
    readonly ResortStage resort = new();
    GameStage Game => resort.Game;

    static GameForm Screen => ResortStage.Screen;
    static Camera View => ResortStage.Hub.camera;
    static (int, int) Position => ((int)Camera.pos.x_, (int)Camera.pos.y_);

    public void Dispose() => resort.Dispose();

    /// <summary>
    /// Takes y from the top, while the input counts from the bottom, hence the subtraction. One
    /// frame lets the game see the new place.
    /// </summary>
    void Move(float x, float y)
    {
        Machine.Input.MoveMouse(x, Game.Window.Height - y);
        Game.Frame();
    }

    /// <summary>
    /// Goes to the first point with the button up, holds it there for two frames and then spends
    /// one frame on each further point. The distance between points is therefore the speed of the
    /// hand.
    /// </summary>
    void Drag(params (int X, int Y)[] way)
    {
        Move(way[0].X, way[0].Y);
        Machine.Input.SetButton(0, true);
        Game.Frames(2);
        foreach (var (x, y) in way[1..])
            Move(x, y);
        Machine.Input.SetButton(0, false);
        Game.Frame();
    }

    [Fact]
    public void The_map_follows_the_hand_and_glides_on_after_a_flick()
    {
        Screen.Set_cameraPosition(900, 0);
        // The hand goes 90 pixels to the right, which is 30 map pixels, so the camera goes left
        // from 900 to 870.
        Drag((600, 300), (630, 300), (660, 300), (690, 300));
        Assert.Equal((870, 0), Position);

        // Ten map pixels a frame at first.
        var steps = new List<int>();
        // The last step of the drag was 30 window pixels, or 10 map pixels, and the glide begins
        // with that speed. Each entry is the way since the frame before, cut to whole pixels.
        for (var last = 870; steps.Count < 7; last = (int)Camera.pos.x_)
        {
            Game.Frame();
            steps.Add(last - (int)Camera.pos.x_);
        }
        Assert.Equal([10, 5, 3, 2, 1, 1, 0], steps);
    }

    [Fact]
    public void A_finger_puts_the_cursor_where_it_taps_also_while_the_view_follows_a_guest()
    {
        Array.Fill(ResortStage.Hub.eventNum_, 1);
        var guest = Character2.Generate_guest(1);
        Camera.ConvertAddressToGlobal([20, 8], guest.pos_);
        View.Set_cursorChara(guest);
        // The camera now follows the guest, which would pull the cursor back if the tap did not
        // end the chase.
        View.ChangeState(Camera.STATE_CHASE);
        Game.Frames(2);
        // A tile near the cursor but not under it, so that the tap has to move something.
        var (x, y) = (Camera.camera_address[0] + 2, Camera.camera_address[1] - 1);
        var place = ResortStage.GetTilePlace(x, y);
        Game.Tap(Device.Finger, place.X, place.Y);
        Assert.Equal([x, y], Camera.camera_address);
    }

    [Fact]
    public void Who_offers_land_shows_it()
    {
        const int Offer = 462;
        ResortStage.Player.storePopuarPoint_ = 200;
        ResortStage.Hub.ExecEvent(Offer, null, null);
        var isOver = 0;
        Game.Until(() =>
        {
            // Counts the checks in a row that find the main screen on top, and starts again at 0
            // when a talk covers it. Short gaps between two talks therefore do not end the loop.
            isOver = GameForm.IsTopFormMain() ? isOver + 1 : 0;
            if (isOver == 0)
                Game.Press(Key.Return);
            return isOver > 20 && ResortStage.Player.Check_eventFlg(UserData.EVENTFLG_EXTEND);
        });
        var place = new int[2];
        Camera.ConvertScreenToAddress([(int)Camera.pos.x_, (int)Camera.pos.y_], place);
        // The view must have been moved to land that is for sale, otherwise there is no entry for
        // the tile in its middle.
        Assert.NotNull(ExtendData.Get_extendData(place));
        // A fourth hole brings the same offer only to those who haven't heard it.
        Assert.True(ResortStage.Hub.CheckAlreadyEvent(AppData.EVENT_INIT_COURSECREATE4));
    }

    /// <summary>The mouse selects a sign board.</summary>
    (float X, float Y) PointAtBoard()
    {
        var board = ResortStage.Player.tenantList_.First(tenant => tenant.Get_tenantData().Is_data_singBoard());
        // The table is indexed by row and then column, while an address holds x first, hence the
        // swapped order.
        var place = Map.MAPCHIP_SPOS[board.baseAddress_[1]][board.baseAddress_[0]];
        Screen.Set_cameraPosition(place[0], place[1]);
        Game.Frame();
        // The place on the screen depends on the camera, so it is asked for only after the view
        // has moved and a frame has run.
        var (x, y) = ResortStage.GetTilePlace(board.baseAddress_[0], board.baseAddress_[1]);
        Move(x, y);
        Game.Frames(3);
        Assert.Equal(board, View.cursorTenant_);
        return (x, y);
    }

    [Fact]
    public void A_click_on_free_ground_does_not_open_what_the_mouse_has_just_left()
    {
        Array.Fill(ResortStage.Hub.eventNum_, 1);
        ResortStage.Hub.guestList_.RemoveAllElements();
        ResortStage.Player.Set_appearCnt_chara(int.MaxValue);
        var (x, y) = PointAtBoard();
        // Tap moves the mouse and presses the button with no frame between them. The board is thus
        // still selected when the press arrives, which is the case to be tested.
        Game.Tap(Device.Mouse, x + 200, y).Frames(4);
        Assert.True(GameForm.IsTopFormMain());
    }

    [Fact]
    public void What_the_mouse_rests_on_stays_selected_for_a_moment_after_it_has_left()
    {
        // A guest who walks past would be selected in its place.
        ResortStage.Player.Set_appearCnt_chara(int.MaxValue);
        ResortStage.Hub.groupList_.RemoveAllElements();
        ResortStage.Hub.guestList_.RemoveAllElements();
        var bench = ResortStage.Player.tenantList_.LastElement();
        var (x, y) = ResortStage.GetTilePlace(bench.baseAddress_[0], bench.baseAddress_[1]);
        Move(x, y);
        // Also after a long rest.
        for (var i = 0; i < 120; i++)
        {
            Game.Frame();
            Assert.Equal(bench, View.cursorTenant_);
        }
        Move(x + 200, y + 100);
        var kept = 0;
        for (; View.cursorTenant_ == bench; kept++)
            Game.Frame();
        // The loop counts the frames until the selection is given up. At 20 frames a second, 45 to
        // 52 of them are about two and a half seconds.
        Assert.InRange(kept, 45, 52);
    }

    [Fact]
    public void The_mouse_selects_the_shop_whose_roof_it_points_at()
    {
        var hub = ResortStage.Hub;
        hub.guestList_.RemoveAllElements();
        ResortStage.Player.Set_appearCnt_chara(int.MaxValue);
        var stand = Array.Find(hub.tenantData_, row => row.type_ == TenantData.TYPE_TENANT && row.Get_name(false) == "Drink Stand")!;
        // The middle of the clubhouse area gives a tile for the front shop, and its neighbour one
        // column left and one row down holds the shop behind it.
        var (leftTop, rightBottom) = (Map.CLUBHOUSE_ADDRESS[0], Map.CLUBHOUSE_ADDRESS[1]);
        var (x, y) = ((leftTop[0] + rightBottom[0]) / 2, (leftTop[1] + rightBottom[1]) / 2);
        Tenant Build(int tileX, int tileY) => TenantData.Build([tileX, tileY], stand.id_, 0, false, false);
        var (front, behind) = (Build(x, y), Build(x - 1, y + 1));
        var corner = Map.MAPCHIP_SPOS[y][x];
        Screen.Set_cameraPosition(corner[0], corner[1]);
        Game.Frames(2);
        var (middleX, middleY) = ResortStage.GetTilePlace(x, y);
        // Its roof hides the wall of the shop behind it.
        foreach (var (height, shop) in new[] { (0, front), (30, front), (60, behind) })
        {
            Move(middleX, middleY - 3 * height);
            Game.Frames(3);
            Assert.Equal(shop, View.cursorTenant_);
        }

        // The same roof is meant when something is to be removed: the first tap goes there, the next one takes it away.
        Screen.TakeInHand(TenantData.TBMODE_D_TENANT, TenantData.DESTRUCT_TENANTID);
        // Moves the view away so that the cursor is not yet on the shop. Only then does the first
        // tap have to select and the second to remove.
        Screen.Set_cameraPosition(corner[0] + 150, corner[1]);
        Game.Frames(2);
        for (var taps = 0; taps < 2; taps++)
        {
            // Asked for again before each tap, because the first one may move the view.
            var (tileX, tileY) = ResortStage.GetTilePlace(x, y);
            Game.Tap(Device.Mouse, tileX, tileY - 3 * 30).Frames(20);
        }
        Assert.Equal((false, true), (ResortStage.Player.tenantList_.Contains(front), ResortStage.Player.tenantList_.Contains(behind)));
    }

    [Fact]
    public void A_tap_beside_the_build_cursor_only_moves_it()
    {
        var (x, y) = PointAtBoard();
        Screen.TakeInHand(TenantData.TBMODE_B_ROAD1, Array.FindIndex(ResortStage.Hub.tenantData_, row => row.IsSpProc(TenantData.SPPROCTYPE_FAIRWAY)));
        Game.Frames(2);
        // A copy, since the same array could be written in place and would then be equal to
        // itself.
        var cursor = Camera.camera_address.ToArray();
        Game.Tap(Device.Mouse, x + 200, y).Frames(20);
        Assert.NotEqual(cursor, Camera.camera_address);
        // The mode is still the first step of road building, so the tap has not set the start of a
        // road.
        Assert.Equal(TenantData.TBMODE_B_ROAD1, TenantData.tenantBuildMode);

        // Also from the sky, where a drag of the view has left it.
        var corner = Map.MAPCHIP_SPOS[0][0];
        Screen.Set_cameraPosition(corner[0] - 60, corner[1]);
        Game.Frames(2);
        // Makes sure that the cursor really is outside the map before the tap that must bring it
        // back.
        Assert.False(Map.Is_inMap(Camera.camera_address[0], Camera.camera_address[1]));
        Game.Tap(Device.Mouse, Machine.Window.Width / 2f + 300, Machine.Window.Height / 2f).Frames(40);
        Assert.True(Map.Is_inMap(Camera.camera_address[0], Camera.camera_address[1]));
    }

    [Theory]
    [InlineData(3, true)]
    [InlineData(4, false)]
    public void A_finger_may_slip_a_little_during_a_tap(int way, bool isTap)
    {
        var (x, y) = ((int X, int Y))ResortStage.GetTilePlace(20, 5);
        var position = Position;
        // A way of 3 is 9 window pixels on each axis and still a tap, so the view stays. A way of
        // 4 is 12 pixels and already moves it.
        Drag((x, y), (x + 3 * way, y + 3 * way));
        Assert.Equal(isTap, position == Position);
    }

    [Fact]
    public void The_wheel_zooms_from_65_to_200_percent_around_the_middle_of_the_view()
    {
        // The first guest would speak to the player meanwhile.
        Array.Fill(ResortStage.Hub.eventNum_, 1);
        Move(900, 200);
        var position = Position;
        // Thirty notches are enough to reach the lower limit, and sixty to cross the whole range
        // upwards.
        Turn(-1, 30);
        Assert.Equal((65, position), (Screen.scale_, Position));
        Turn(1, 60);
        Assert.Equal((200, position), (Screen.scale_, Position));

        void Turn(int notches, int times)
        {
            while (times-- > 0)
            {
                Machine.Input.TurnWheel(notches);
                Game.Frame();
            }
            // The scale needs some frames to settle after the last notch.
            Game.Frames(20);
        }
    }
}
