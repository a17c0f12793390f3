using form;
using game;
using Larkmoor.Host;
using main;
using vanto.nexa.form;
using vanto.nexa.util;

namespace Larkmoor.Tests.Game.Forms;

public sealed class MainScreenTest : IDisposable
{
    readonly GameStage game = new GameStage().ToTitle();

    static AppData Hub => GameStage.Hub;
    static GameForm Screen => Hub.frmGame_;
    static int[] Calendar => Hub.save_.ints;

    public MainScreenTest() => StartGame();
    public void Dispose() => game.Dispose();

    void StartGame()
    {
        Hub.NewGame(0, "Larkmoor", true, 0);
        GameStage.Forms.ChangeCurrentForm(Screen, false);
        game.Until(() => GameStage.Forms.GetTopForm() == Screen && Screen.IsAlive());
    }

    /// <summary>Steps of the game without pictures. What they open stays shut.</summary>
    static void Steps(int count, Action? afterEach = null)
    {
        while (count-- > 0)
        {
            Screen._update(0);
            afterEach?.Invoke();
        }
    }

    [Fact]
    public void A_new_game_begins_with_its_first_story_and_no_other()
    {
        game.Frames(20);
        Assert.Equal([AppData.EVENT_INTRODUCTION], Enumerable.Range(0, Hub.eventNum_.Length).Where(Hub.CheckAlreadyEvent));
    }

    [Fact]
    public void A_year_has_19200_steps_and_four_auto_saves_each_at_the_end_of_a_quarters_first_month()
    {
        Steps(1);
        (Calendar[AppData.SAVEI_MONTH], Calendar[AppData.SAVEI_TIME]) = (0, 0);
        var saves = new List<string>();
        Hub.saveLine_ = -1;
        Steps(19200, () =>
        {
            if (Hub.saveLine_ != -1)
                saves.Add($"{Hub.GetSaveDate(0, true)} {ReadTime()}");
            Hub.saveLine_ = -1;
        });
        Assert.Equal((1, 0, 0, 0), (Calendar[AppData.SAVEI_YEAR], Calendar[AppData.SAVEI_MONTH], Calendar[AppData.SAVEI_WEEK], Calendar[AppData.SAVEI_TIME]));
        Assert.Equal(["3 10773", "303 10773", "603 10773", "903 10773"], saves);
    }

    static int ReadTime()
    {
        var save = new Property();
        save.Load(vanto.nexa.io.RecordStore.ReadRecord(0, AppData.RSSYS_AUTO1));
        return save.ints[AppData.SAVEI_TIME];
    }
}
