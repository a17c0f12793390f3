/*
 * Checks how event scripts are started, delayed, saved and judged by their conditions. SetEvents
 * replaces the event table with pairs of condition and script before StartGame. After that a test
 * either runs an event directly with ExecEvent or lets Update_event pick one, and reads the
 * screens that opened from TakeScreens. In a script & parts the commands and commas part their
 * numbers: here 2 opens a talk, 4 a newsletter, and 6 waits for a number of steps.
 */
namespace Larkmoor.Tests.Game.State;

public sealed class EventTest : IDisposable
{
    readonly HubStage stage = new();
    AppData Hub => stage.Hub;

    public void Dispose() => stage.Dispose();

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_newsletter_follows_forty_steps_after_the_talk(bool isLoaded)
    {
        stage.SetEvents(("0,0", "2,10&6,40&4,3"));
        stage.StartGame();
        // The condition 0,0 does not hold, so only this direct call can start the event.
        Hub.ExecEvent(0, null, null);
        Assert.Equal(["talk 10"], stage.TakeScreens());

        for (var step = 1; step < 40; step++)
        {
            Assert.False(Hub.Update_event());
            // Saves and loads in the middle of the wait; the 20 steps already passed must not be
            // counted again.
            if (isLoaded && step == 20)
            {
                Hub.OnSaveGame(true);
                Hub.LoadGame(0, true);
            }
        }
        Assert.Empty(stage.TakeScreens());
        Assert.True(Hub.Update_event());
        Assert.Equal(["リンクス通信<br>が発行されました", "news 3"], stage.TakeScreens());
        Assert.Empty(Hub.delayEvents_);
    }

    [Fact]
    public void One_waiting_script_goes_on_in_a_step_and_those_behind_it_wait()
    {
        // Both waits end in the same step, yet each update lets only one script go on, in the
        // order they were started.
        stage.SetEvents(("0,0", "6,1&2,1"), ("0,0", "6,1&2,2"));
        stage.StartGame();
        Hub.ExecEvent(0, null, null);
        Hub.ExecEvent(1, null, null);
        Assert.True(Hub.Update_event());
        Assert.Equal(["talk 1"], stage.TakeScreens());
        Assert.True(Hub.Update_event());
        Assert.Equal(["talk 2"], stage.TakeScreens());
    }

    [Fact]
    public void Events_start_once_each_in_the_order_of_the_table()
    {
        // The game starts with 10000, so the first two updates run events 1 and 3 and pass over
        // event 2, which needs 20000. Event 0 has a condition that does not hold.
        stage.SetEvents(("0,0", "2,0"), ("", "2,1"), ("0,1,20000", "2,2"), ("", "2,3"));
        stage.StartGame();
        Assert.True(Hub.Update_event());
        Assert.True(Hub.Update_event());
        Assert.False(Hub.Update_event());
        Hub.Add_money(10000, 0);
        Assert.True(Hub.Update_event());
        Assert.Equal([0, 1, 1, 1], Hub.eventNum_);
    }

    [Fact]
    public void The_story_begins_with_the_introduction()
    {
        stage.StartGame();
        Assert.True(Hub.Update_event());
        Assert.Equal([AppData.EVENT_INTRODUCTION], Enumerable.Range(0, Hub.eventNum_.Length).Where(id => Hub.eventNum_[id] > 0));
        Assert.NotEmpty(stage.TakeScreens());
        Assert.False(Hub.Update_event());
    }

    /// <summary>
    /// No condition holds at once, and terms joined by &amp; must all hold. A leading 1 turns 0,0
    /// and 0,1,0,9999 round, but it is no plain "not" for 7: at 50 points both 0,7,51 and 1,7,51
    /// fail.
    /// </summary>
    [Theory]
    [InlineData("", true)]
    [InlineData("0,0", false)]
    [InlineData("1,0", true)]
    [InlineData("0,1,10000", true)]
    [InlineData("0,1,0,9999", false)]
    [InlineData("1,1,0,9999", true)]
    [InlineData("0,3,2,5", false)]
    [InlineData("0,4,4,4", true)]
    [InlineData("0,8", true)]
    [InlineData("0,7,51", false)]
    [InlineData("1,7,50", true)]
    [InlineData("1,7,51", false)]
    [InlineData("0,8&0,0", false)]
    [InlineData("0,2,0", false)]
    [InlineData("0,13,0", false)]
    public void Conditions(string terms, bool holds)
    {
        stage.SetEvents(("0,0", ""));
        stage.StartGame();
        UserData.GetInstance().storePopuarPoint_ = 50;
        Assert.Equal(holds, Hub.CheckTermScript(EventData.ReadScript(terms)));
    }

    [Fact]
    public void A_script_takes_numbers_from_its_caller_and_stays_as_it_is()
    {
        // A number counted up from int.MinValue stands for an argument of the caller: + 1 means
        // index 1, here 250, which is added to the 10000 at the start. The spaces must not matter.
        var script = EventData.ReadScript($" 0 , {int.MinValue + 1} ");
        stage.SetEvents();
        stage.StartGame();
        Hub.ExecuteScript(script, true, null, [1, 250], 0);
        Assert.Equal(10250, Hub.save_.lngs[AppData.SAVEL_MONEY]);
        Assert.Equal([0, int.MinValue + 1], script[0]);
        // The argument at index 1 is missing, so the script must stop instead of using the
        // placeholder as an amount.
        Assert.Throws<InvalidOperationException>(() => Hub.ExecuteScript(script, true, null, [1], 0));
        Assert.Throws<InvalidOperationException>(() => Hub.ExecuteScript(script, true, null, null, 0));
    }

    [Fact]
    public void Nothing_happens_for_an_event_that_does_not_exist()
    {
        stage.SetEvents(("0,0", ""));
        stage.StartGame();
        // The table has one event, so -1 and 1 lie just outside it on both sides.
        Assert.Null(Hub.ExecEvent(-1, null, null));
        Assert.Null(Hub.ExecEvent(1, null, null));
        Assert.Equal([0], Hub.eventNum_);
    }
}
