namespace Larkmoor.Tests.Game.Forms;

/// <summary>A new game on the main screen, played by hand or step by step.</summary>
sealed class ResortStage : IDisposable
{
    public readonly GameStage Game;

    public static AppData Hub => GameStage.Hub;
    public static GameForm Screen => Hub.frmGame_;
    public static UserData Player => UserData.GetInstance();
    public static ref long Money => ref Hub.save_.lngs[AppData.SAVEL_MONEY];

    /// <param name="hasStory">The first story opens, and is read to its end.</param>
    public ResortStage(bool hasStory = false, string language = "en")
    {
        Game = new GameStage(language: language).ToTitle();
        Hub.NewGame(0, "Larkmoor", true, 0);
        Hub.eventNum_[AppData.EVENT_INTRODUCTION] = hasStory ? 0 : 1;
        Open();
    }

    public void Dispose()
    {
        // There is only one, for all tests.
        Screen.ChangeState(GameForm.STATE_MAIN);
        Game.Dispose();
    }

    public void Open()
    {
        GameStage.Forms.ChangeCurrentForm(Screen, false);
        Game.ToResort().Frames(2);
    }

    /// <summary>Lets the calendar open a small screen. Whatever opens before it is sent away.</summary>
    /// <param name="time">Of the week, in percent.</param>
    public SubForm Await(int type, int year, int month, int week, int time)
    {
        var calendar = Hub.save_.ints;
        (calendar[AppData.SAVEI_YEAR], calendar[AppData.SAVEI_MONTH], calendar[AppData.SAVEI_WEEK]) = (year, month, week);
        calendar[AppData.SAVEI_TIME] = AppData.WEEK_VALUE * time / 100;
        Game.Until(() =>
        {
            if (GameStage.Forms.GetTopForm() is SubForm other && other.type_ != type)
                Game.Press(Key.Return);
            return SubForm.Is_topSubForm(type);
        });
        return (SubForm)GameStage.Forms.GetTopForm();
    }

    /// <summary>Steps of the game without pictures. What they open stays shut.</summary>
    public static void Steps(int count, Action? afterEach = null)
    {
        while (count-- > 0)
        {
            Screen._update(0);
            afterEach?.Invoke();
        }
    }

    /// <summary>In pixels of the window.</summary>
    public static (float X, float Y) GetTilePlace(int x, int y)
    {
        var (place, spos, view) = (new int[2], Map.MAPCHIP_SPOS[y][x], GameView.GetInstance());
        Camera.ConvertScreenToCamera(spos[0], spos[1], place);
        var scale = view.GetScaleRatio() / 100 * Screen.scale_ / 100;
        return (view.x_ + (place[0] + 30) * scale, view.y_ + (place[1] + 15) * scale);
    }
}
