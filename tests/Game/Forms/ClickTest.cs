/*
 * Plays the game frame by frame with a scripted mouse and checks that a click opens, closes or
 * turns what the player meant, even when a queued story or report comes up at the same moment. A
 * test sets up a ResortStage, puts a DelayEvent into the shared Hub, moves and presses through
 * Machine.Input or Tap, then looks at the stack of forms. Frames must run between these steps,
 * since the outcome is read after the game has stepped. FindKey and MoveMouse count Y from the
 * bottom of the window, whereas Tap is given Y from the top, hence the many subtractions from the
 * window height.
 */
using vanto.nexa.surface;

namespace Larkmoor.Tests.Game.Forms;

public class ClickTest
{
    /// <summary>Scripts begin in nearly every step: some talk, some only give money.</summary>
    [Fact]
    public void No_click_on_Save_or_Menu_is_lost_in_a_busy_minute()
    {
        // Target, script, hold and delay repeat with periods 2, 3, 4 and 7, so the whole pattern
        // repeats after 84 clicks and 1200 clicks run through it 14 times. Even clicks go to Save
        // and are held for 0 or 2 frames, odd ones go to Menu and are held for 1 or 3.
        const int Clicks = 1200;
        using var resort = new ResortStage();
        var (save, menu) = (FindKey(Canvas.KEY_SOFT1), FindKey(Canvas.KEY_SOFT2));
        for (var click = 0; click < Clicks; click++)
        {
            int[][] script = click % 3 == 0 ? [[2, 2]] : [[0, 100]];
            ResortStage.Hub.delayEvents_.Add(new DelayEvent(script, 0, click % 7, -1, -1, "", null));
            CloseAll(resort.Game);

            var (x, y, wanted) = click % 2 == 0 ? (save.X, save.Y, SubForm.TYPE_SAVE) : (menu.X, menu.Y, SubForm.TYPE_MAIN_MENU);
            Machine.Input.MoveMouse(x, y);
            Machine.Input.SetButton(0, true);
            // With 0 frames the button goes down and up before the game has run a single frame,
            // and the click must still count.
            resort.Game.Frames(click % 4);
            Machine.Input.SetButton(0, false);
            // A quick hand is somewhere else at once.
            Machine.Input.MoveMouse(x, y + 300);
            resort.Game.Frames(4);
            Assert.True(IsOpen(wanted), $"click {click} opened {GameStage.Forms.GetTopForm()} instead of {wanted}");
        }
    }

    /// <summary>The save would miss what lies below it.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void Nothing_opens_below_a_save(int speed)
    {
        using var resort = new ResortStage();
        var save = FindKey(Canvas.KEY_SOFT1);
        Array.Fill(ResortStage.Hub.eventNum_, 1);
        Machine.Input.MoveMouse(save.X, save.Y);
        Machine.Input.SetButton(0, true);
        resort.Game.Frames(3);
        var calendar = ResortStage.Hub.save_.ints;
        // The time stops one short of 70 percent of a week, so the very next step reaches the mark
        // while the button is still held.
        calendar[AppData.SAVEI_GAME_SPEED] = speed;
        // The country's ranking comes with the next step, and a story waits.
        (calendar[AppData.SAVEI_MONTH], calendar[AppData.SAVEI_WEEK], calendar[AppData.SAVEI_TIME]) = (11, 3, AppData.WEEK_VALUE * 70 / 100 - 1);
        ResortStage.Hub.delayEvents_.Add(new DelayEvent([[2, 2]], 0, 1, -1, -1, "", null));
        // Released only now, so that save, ranking and story all fall due together.
        Machine.Input.SetButton(0, false);
        resort.Game.Until(() => IsOpen(SubForm.TYPE_SAVE));
        // Index 1 is the first place above the bottom form. Had the ranking or the talk come in
        // first, the save would stand higher and this would fail.
        Assert.True(GameStage.Forms.GetForm(1) is SubForm { type_: SubForm.TYPE_SAVE });
    }

    [Fact]
    public void A_story_waits_for_a_hand_on_its_way_to_the_menu()
    {
        const int Steps = 12;
        using var resort = new ResortStage();
        Array.Fill(ResortStage.Hub.eventNum_, 1);
        var menu = FindKey(Canvas.KEY_SOFT2);
        // Waits run from 8 to 23. The hand travels for 12 frames and rests for 5 before the tap,
        // so at one update a frame the story falls due late on the way, during the rest or after
        // the tap.
        for (var wait = Steps - 4; wait < Steps + 12; wait++)
        {
            CloseAll(resort.Game);
            // A story left from the round before would otherwise come up during the still frames
            // below.
            ResortStage.Hub.delayEvents_.RemoveAllElements();
            // Nobody keeps the world waiting for long.
            Machine.Input.MoveMouse(500, 400);
            resort.Game.Frames(30);
            ResortStage.Hub.delayEvents_.Add(new DelayEvent([[2, 2]], 0, wait, -1, -1, "", null));
            for (var i = 1; i <= Steps; i++)
            {
                // Even steps along a straight line: i = 6 is halfway, and i = 12 lands exactly on
                // the key.
                Machine.Input.MoveMouse(500 + (menu.X - 500) * i / Steps, 400 + (menu.Y - 400) * i / Steps);
                resort.Game.Frame();
            }
            resort.Game.Frames(5).Tap(Device.Mouse, menu.X, Machine.Window.Height - menu.Y);
            Assert.True(IsOpen(SubForm.TYPE_MAIN_MENU), $"after {wait} updates came {GameStage.Forms.GetTopForm()}");
        }
    }

    [Theory]
    [InlineData("2,2", SubForm.TYPE_TALK, 5, true)]
    // The view moves for more than a second before it.
    [InlineData("48,10&2,2", SubForm.TYPE_TALK, 5, true)]
    [InlineData("51,0", SubForm.TYPE_GUEST_REQUEST_NEWVER, 5, true)]
    [InlineData("51,0", SubForm.TYPE_GUEST_REQUEST_NEWVER, 25, false)]
    public void A_click_is_meant_for_the_map_until_somebody_can_have_seen_the_story(string script, int story, int age, bool isForMap)
    {
        using var resort = new ResortStage();
        Array.Fill(ResortStage.Hub.eventNum_, 1);
        var menu = FindKey(Canvas.KEY_SOFT2);
        // The goal lies 700 to the right at the same height, which gives the script that moves the
        // view a way to go.
        ResortStage.Screen.cameraMoveGoalSpos[0] = (int)Camera.pos.x_ + 700;
        ResortStage.Screen.cameraMoveGoalSpos[1] = (int)Camera.pos.y_;
        ResortStage.Hub.delayEvents_.Add(new DelayEvent(EventData.ReadScript(script), 0, 0, -1, -1, "", null));
        resort.Game.Until(() => SubForm.Is_topSubForm(story)).Frames(age).Tap(Device.Mouse, menu.X, Machine.Window.Height - menu.Y);
        // A click on a story 5 frames old must leave it standing; at 25 frames the click belongs
        // to the story and closes it.
        Assert.Equal(isForMap, SubForm.Is_topSubForm(story));
        while (SubForm.Is_topSubForm(story))
            resort.Game.Press(Key.Return);
        // The early click was kept, not dropped: once the story is gone the menu is open. A click
        // that closed the story must not open the menu as well.
        Assert.Equal(isForMap, IsOpen(SubForm.TYPE_MAIN_MENU));
        // Whoever sees it only now may click once more. "Back" stands there meanwhile.
        if (isForMap)
            resort.Game.Tap(Device.Mouse, menu.X, Machine.Window.Height - menu.Y);
        Assert.Equal(isForMap, IsOpen(SubForm.TYPE_MAIN_MENU));
    }

    [Fact]
    public void A_click_turns_the_page_of_a_talk_after_the_clock_was_set_back()
    {
        using var resort = new ResortStage();
        Array.Fill(ResortStage.Hub.eventNum_, 1);
        ResortStage.Hub.delayEvents_.Add(new DelayEvent([[2, 2]], 0, 0, -1, -1, "", null));
        // After 100 frames the talk is old enough to take a click. Setting the clock back an hour
        // then makes a plain difference of times negative, and the talk must not count as new
        // again.
        resort.Game.Until(() => SubForm.Is_topSubForm(SubForm.TYPE_TALK)).Frames(100);
        ((HandClock)Machine.Clock).StartMillis -= 3_600_000;
        resort.Game.Tap(Device.Mouse, Machine.Window.Width / 2f, Machine.Window.Height / 2f);
        Assert.Equal(1, ((SubForm)GameStage.Forms.GetTopForm()).textIdx_);
    }

    /// <summary>The world goes on behind it, and scripts with it.</summary>
    [Fact]
    public void The_season_report_hides_no_key_and_closes_with_one_click_on_its_cross()
    {
        // Button, report page and delay repeat together after 42 rounds, so 90 rounds meet each
        // combination at least twice.
        const int Clicks = 90;
        using var resort = new ResortStage();
        var (player, menu) = (ResortStage.Player, FindKey(Canvas.KEY_SOFT2));
        Array.Fill(ResortStage.Hub.eventNum_, 1);
        for (var click = 0; click < Clicks; click++)
        {
            CloseAll(resort.Game);
            player.Start_endMonth(UserData.ENDMONTHSTATE_INCOME + click % 3);
            resort.Game.Until(() => Hands.Find(GameView.ID_KEYCLICK, Canvas.KEYID_2) != null);
            ResortStage.Hub.delayEvents_.Add(new DelayEvent([[0, 100]], 0, click % 7, -1, -1, "", null));
            if (click % 2 == 0)
            {
                resort.Game.Tap(Device.Mouse, GameView.ID_KEYCLICK, Canvas.KEYID_2);
                Assert.False(player.IsEndMonth, $"click {click}");
            }
            else
            {
                resort.Game.Tap(Device.Mouse, menu.X, Machine.Window.Height - menu.Y);
                Assert.True(IsOpen(SubForm.TYPE_MAIN_MENU), $"click {click}");
            }
        }
    }

    [Theory]
    [InlineData(20, false)]
    [InlineData(0, true)]
    public void A_hand_that_goes_on_moving_the_map_turns_no_page_of_the_report(int steps, bool turnsPage)
    {
        using var resort = new ResortStage();
        Array.Fill(ResortStage.Hub.eventNum_, 1);
        ResortStage.Player.Start_endMonth(UserData.ENDMONTHSTATE_POPULAR5);
        resort.Game.Frames(20);
        Machine.Input.MoveMouse(700, 400);
        Machine.Input.SetButton(0, true);
        resort.Game.Frames(2);
        // Twenty steps of 10 pixels carry the held mouse from 700 to 500, which is a drag. With no
        // steps the release falls where the press was, and that click turns the page.
        for (var i = 1; i <= steps; i++)
        {
            Machine.Input.MoveMouse(700 - 10 * i, 400);
            resort.Game.Frame();
        }
        Machine.Input.SetButton(0, false);
        resort.Game.Frames(5);
        Assert.Equal(turnsPage, ResortStage.Player.paramI_[UserData.PARAMI_ENDMONTH_STATE] != UserData.ENDMONTHSTATE_POPULAR5);
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(5)]
    public void An_entry_of_the_main_menu_opens_in_place_of_the_one_beside_it(int frames)
    {
        const int Info = 2, System = 3;
        using var resort = new ResortStage();
        ResortStage.Screen.Push_menuForm();
        resort.Game.Frames(8).Tap(Device.Mouse, GameView.ID_MAINMENU, GameView.VALUE_SELECT + Info);
        Assert.True(SubForm.Is_topSubForm(SubForm.TYPE_INFO_MENU));
        resort.Game.Tap(Device.Mouse, GameView.ID_MAINMENU, GameView.VALUE_SELECT + System, frames);
        Assert.True(SubForm.Is_topSubForm(SubForm.TYPE_SYSTEM_MENU));
        // A second tap on the entry already shown must leave its form open.
        resort.Game.Tap(Device.Mouse, GameView.ID_MAINMENU, GameView.VALUE_SELECT + System, frames);
        Assert.True(SubForm.Is_topSubForm(SubForm.TYPE_SYSTEM_MENU));
    }

    [Fact]
    public void The_mouse_on_a_key_selects_nothing_below_it()
    {
        using var resort = new ResortStage();
        Array.Fill(ResortStage.Hub.eventNum_, 1);
        var board = ResortStage.Player.tenantList_.First(tenant => tenant.Get_tenantData().Is_data_singBoard());
        var (menu, tile) = (FindKey(Canvas.KEY_SOFT2), board.baseAddress_);
        // The map table is indexed row first, tile[1] before tile[0], while GetTilePlace takes
        // them the other way round.
        var place = Map.MAPCHIP_SPOS[tile[1]][tile[0]];
        ResortStage.Screen.Set_cameraPosition(place[0], place[1]);
        resort.Game.Frames(2);
        // The way from the sign to the key, as far as the view moves for a map pixel.
        var (x, y) = ResortStage.GetTilePlace(tile[0], tile[1]);
        // Both scales are percentages. At 200 and 100 the factor is 2, so a way of 120 pixels
        // moves the camera by 60.
        var (way, scale) = ((X: menu.X - x, Y: Machine.Window.Height - menu.Y - y), GameView.GetInstance().GetScaleRatio() / 100 * ResortStage.Screen.scale_ / 100);
        // The picture moves against the camera: X is subtracted to bring the sign right, and Y is
        // added to bring it down.
        ResortStage.Screen.Set_cameraPosition(place[0] - (int)(way.X / scale), place[1] + (int)(way.Y / scale));
        resort.Game.Frames(2);
        Machine.Input.MoveMouse(menu.X, menu.Y);
        resort.Game.Frames(6);
        Assert.Null(ResortStage.Hub.camera.cursorTenant_);
    }

    /// <summary>A talk may lie over it.</summary>
    static bool IsOpen(int type) =>
        Enumerable.Range(0, GameStage.Forms.GetFormsNum()).Any(i => GameStage.Forms.GetForm(i) is SubForm screen && screen.type_ == type);

    /// <summary>
    /// A frame follows each pop, and a form that opens during it is popped too. Screen must be in
    /// the stack, or the loop finds no end; if it is already on top, no frame runs.
    /// </summary>
    static void CloseAll(GameStage game)
    {
        while (GameStage.Forms.GetTopForm() != ResortStage.Screen)
        {
            GameStage.Forms.Pop();
            game.Frame();
        }
    }

    /// <summary>The middle of a key beside the view, in pixels from the lower left corner.</summary>
    static (float X, float Y) FindKey(int key)
    {
        var pad = GamePad.GetInstance();
        var area = Enumerable.Range(0, pad.GetComponentLength()).Select(i => pad.GetComponent(i)).First(area => area.value == key);
        var scale = pad.GetScaleRatio() / 100;
        // With a window 600 high, pad.y_ 20, area.y 100, height 40 and scale 2, Y is 600 - 20 -
        // 240 = 340. An unknown key makes First throw.
        return (pad.x_ + (area.x + area.width / 2) * scale, Machine.Window.Height - pad.y_ - (area.y + area.height / 2) * scale);
    }
}
