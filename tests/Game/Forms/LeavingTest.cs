/*
 * Checks what is kept when the game is left, by comparing the state before Leave with what
 * LoadGame brings back. Each test plays on a resort of its own, leaves in one of three ways and
 * then loads the auto save into the same Hub. As loading overwrites the live state, values to
 * compare are copied to locals first. Some tests block the save with a directory in the place of
 * its temporary file.
 */
namespace Larkmoor.Tests.Game.Forms;

public sealed class LeavingTest : IDisposable
{
    const int DrinkStand = 50;

    /// <summary>
    /// The test runner creates a new object for each test, so no test sees the resort of another.
    /// </summary>
    readonly ResortStage resort = new();

    static AppData Hub => ResortStage.Hub;
    static int[] Calendar => Hub.save_.ints;
    static string AutoSave => Path.Combine(Machine.DataFolder, "rs/0003");

    public void Dispose() => resort.Dispose();

    /// <summary>
    /// Asks the game to quit and runs frames until it does. It fails by the time limit of Until if
    /// the game stays open.
    /// </summary>
    void Leave(string way = "signal")
    {
        var game = resort.Game;
        switch (way)
        {
            case "signal":
                game.Window.QuitRequested = true;
                break;
            case "window":
                // The answer has to wait in the queue before the window asks its question. Answer
                // 0 agrees to quit.
                game.System.Answers.Enqueue(0);
                game.Window.CloseRequested = true;
                break;
            case "menu":
                GameStage.Forms.Push(new SubForm(SubForm.TYPE_SYSTEM_MENU));
                // The two frames let the pushed menu come up before it gets keys.
                game.Frames(2).Press(Key.Up, Key.Return, Key.Left, Key.Return);
                break;
        }
        game.Until(() => MainLoop.IsQuitting);
    }

    [Theory]
    [InlineData("signal")]
    [InlineData("window")]
    [InlineData("menu")]
    public void The_game_goes_on_where_the_player_has_left_it(string way)
    {
        // Both slots get a save of the player's own, slot 0 before the new game and slot 1 after
        // it. Leaving must change neither.
        Hub.SaveGame(false, true);
        Hub.NewGame(1, "Heather", true, 0);
        Hub.SaveGame(false, true);
        var saves = ReadOwnSaves();
        // An entry of 1 counts as a story already told, so none opens a talk over the resort.
        Array.Fill(Hub.eventNum_, 1);
        resort.Open();
        resort.Game.Frames(5);
        ResortStage.Money = 777;
        var time = Calendar[AppData.SAVEI_TIME];
        Leave(way);
        Hub.LoadGame(1, true);
        Assert.Equal(("Heather", 777L), (Hub.save_.strs[AppData.SAVES_NAME], ResortStage.Money));
        // Frames go on until the game quits, so up to three steps may pass between the reading and
        // the save.
        Assert.InRange(Calendar[AppData.SAVEI_TIME], time, time + 3 * AppData.FRAME_TIME);
        Assert.Equal(saves, ReadOwnSaves());
        // The game left was in slot 1, so slot 0 must not have received an auto save.
        Assert.Empty(RecordStore.ReadRecord(0, AppData.RSSYS_AUTO1));
    }

    static byte[][] ReadOwnSaves() => [RecordStore.ReadRecord(0, AppData.RSSYS_SAVE1), RecordStore.ReadRecord(0, AppData.RSSYS_SAVE2)];

    /// <summary>
    /// The event has already paid 500 when the player leaves, but the save must hold the state
    /// before it. Otherwise the event would pay again after loading, or its talk would be lost.
    /// </summary>
    [Fact]
    public void A_story_that_was_open_comes_again_with_all_that_it_brings()
    {
        Array.Fill(Hub.eventNum_, 1);
        Hub.delayEvents_.Add(new DelayEvent([[EventData.SCR_MONEY, 500], [EventData.SCR_TALK, 2]], 0, 30, -1, -1, "", null));
        var money = ResortStage.Money;
        resort.Game.Until(() => SubForm.Is_topSubForm(SubForm.TYPE_TALK)).Frames(60);
        Assert.Equal(money + 500, ResortStage.Money);
        Leave();
        Hub.LoadGame(0, true);
        Assert.Equal(money, ResortStage.Money);
        Assert.InRange(Hub.delayEvents_.FirstElement().wait_, 1, 20);
    }

    [Fact]
    public void What_was_built_is_there_and_what_was_in_the_hand_is_in_its_old_place()
    {
        Build(TenantData.TBMODE_B_TENANT, DrinkStand, 20, 11);
        // Selecting the stand for a move takes it in the hand, which the mode TBMODE_M_TENANT2
        // shows. A row of -1 names no building to choose.
        Build(TenantData.TBMODE_M_TENANT1, -1, 20, 11);
        Assert.Equal(TenantData.TBMODE_M_TENANT2, TenantData.tenantBuildMode);
        var money = ResortStage.Money;
        Leave();
        Hub.LoadGame(0, true);
        Assert.Equal((DrinkStand, money), (UserData.GetInstance().Get_tenantFromAddress(20, 11)?.tenantDataId_, ResortStage.Money));
    }

    /// <summary>
    /// Only the tee is set, and its tile counts as a start until the game is left. Loading must
    /// drop this half of a hole.
    /// </summary>
    [Fact]
    public void A_tee_without_a_pin_is_no_hole()
    {
        Build(TenantData.TBMODE_B_PIN1, -1, 20, 20);
        var tile = Hub.map_.Get_mapchip(20, 20);
        Assert.True(tile.Is_startMapchip());
        Leave();
        Hub.LoadGame(0, true);
        Assert.False(Hub.map_.Get_mapchip(20, 20).Is_startMapchip());
    }

    void Build(int mode, int row, int x, int y)
    {
        ResortStage.Screen.TakeInHand(mode, row);
        ResortStage.Screen.ShowTile((x, y));
        // A talk may just have ended, whose last presses build nothing.
        resort.Game.Frames(16).Press(Key.Return);
    }

    [Theory]
    [InlineData("the title")]
    [InlineData("an error")]
    [InlineData("a full disk")]
    public void The_old_auto_save_stays_after(string trouble)
    {
        Hub.SaveGame(true, true);
        var save = File.ReadAllBytes(AutoSave);
        // The game moves on, so an auto save written now would differ from the bytes read above.
        resort.Game.Frames(50);
        if (trouble == "the title")
            resort.Game.BackToTitle();
        else if (trouble == "an error")
            GameStage.Forms.Push(new BootTest.Broken());
        else
            // Records are written beside the old one first. Here nothing can be.
            Directory.CreateDirectory(Path.Combine(Machine.DataFolder, "rs/~0003"));
        // The broken form makes the game quit by itself, so nobody has to leave.
        if (trouble == "an error")
            resort.Game.Until(() => MainLoop.IsQuitting);
        else
            Leave();
        Assert.Equal(save, File.ReadAllBytes(AutoSave));
    }

    [Fact]
    public void Whoever_cannot_take_the_game_along_may_stay()
    {
        Array.Fill(Hub.eventNum_, 1);
        resort.Open();
        resort.Game.Frames(5);
        var obstacle = Directory.CreateDirectory(Path.Combine(Machine.DataFolder, "rs/~0003"));
        // "Quit the game?" and, as that fails, once more.
        resort.Game.System.Answers.Enqueue(0);
        // Answer 1 declines, so the game stays open. Both answers must be used up, which proves
        // that the second question was asked.
        resort.Game.System.Answers.Enqueue(1);
        resort.Game.Window.CloseRequested = true;
        resort.Game.Frames(50);
        Assert.Equal((0, false), (resort.Game.System.Answers.Count, MainLoop.IsQuitting));
        // Delete without an argument removes only an empty directory, so this also fails if
        // something was written into it.
        obstacle.Delete();
        ResortStage.Money = 777;
        Leave("window");
        Hub.LoadGame(0, true);
        Assert.Equal(777, ResortStage.Money);
    }
}
