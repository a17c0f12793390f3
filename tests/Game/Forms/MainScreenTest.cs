/*
 * Plays the resort through its main screen and checks stories, calendar, saves, drawing and memory
 * use. Most tests open a ResortStage, set the shared Hub to the moment they need and advance it by
 * Steps or by whole frames. Calendar is a view of Hub.save_.ints, so writing to it moves the
 * game's date. Read decodes a stored record separately, which lets a test look at a save without
 * loading it over the running game.
 */
namespace Larkmoor.Tests.Game.Forms;

public class MainScreenTest
{
    static AppData Hub => ResortStage.Hub;
    static int[] Calendar => Hub.save_.ints;

    [Fact]
    public void A_new_game_begins_with_its_first_story_and_no_other()
    {
        using var resort = new ResortStage(hasStory: true);
        resort.Game.Frames(20);
        // Lists the indexes of the stories already told, so a second one that began too early
        // shows up by its number.
        Assert.Equal([AppData.EVENT_INTRODUCTION], Enumerable.Range(0, Hub.eventNum_.Length).Where(Hub.CheckAlreadyEvent));
    }

    [Fact]
    public void The_title_leads_to_a_resort_with_a_typed_name_and_back_to_it_from_both_saves()
    {
        using var game = new GameStage().ToTitle().Frames(100);
        game.Press(Key.Return, Key.Return, Key.Return);
        // The text is typed between key presses, while the name is being entered, and is added to
        // the name already proposed.
        Machine.Input.Type("!");
        game.Press(Key.Return, Key.Down, Key.Down, Key.Return).ToResort().Frames(3);
        Assert.StartsWith("Breezy Links!", Hub.save_.strs[AppData.SAVES_NAME]);

        // The first story is over.
        GameStage.Forms.ChangeCurrentForm(Hub.frmGame_, false);
        // This is the player's own save, still in month 3. The auto save made below has month 0,
        // so the month tells later which of the two was loaded.
        Hub.SaveGame(false, true);
        (Calendar[AppData.SAVEI_WEEK], Calendar[AppData.SAVEI_TIME]) = (3, 10773);
        Calendar[AppData.SAVEI_MONTH] = 0;
        game.Frames(3);
        Assert.Equal(1, Calendar[AppData.SAVEI_MONTH]);

        // The month ends once more, as it had not when the game saved itself.
        game.BackToTitle().Press(Key.Return, Key.Return).Until(IsOpen).Frames(5);
        Assert.Equal(1, Calendar[AppData.SAVEI_MONTH]);
        // Going on from the player's own save costs him what was played after it, also when its file is a later copy.
        File.SetLastWriteTimeUtc(Path.Combine(Machine.DataFolder, "rs/0001"), new(2100, 1, 1));
        // GetSaveDate returns a reference, so this sets the date of the auto save. Dates within
        // the first year end at about 1103, so 10000 is later than the player's own save.
        Hub.GetSaveDate(0, true) = 10000;
        game.BackToTitle().Press(Key.Return, Key.Return, Key.Return);
        Assert.Equal("This replaces the game<br>you played last", Assert.IsType<SubForm>(GameStage.Forms.GetTopForm()).text_);
        game.Press(Key.Left, Key.Return).Until(IsOpen);
        Assert.Equal(3, Calendar[AppData.SAVEI_MONTH]);

        static bool IsOpen() => GameStage.Forms.GetTopForm() == Hub.frmGame_ && Hub.frmGame_.IsAlive();
    }

    /// <summary>
    /// Twelve months of four weeks share 19200 steps, which gives 400 steps a week. The week is not
    /// set here and must already be 0, as the final date expects.
    /// </summary>
    [Fact]
    public void A_year_has_19200_steps_and_four_auto_saves_each_at_the_end_of_a_quarters_first_month()
    {
        using var resort = new ResortStage();
        ResortStage.Steps(1);
        (Calendar[AppData.SAVEI_MONTH], Calendar[AppData.SAVEI_TIME]) = (0, 0);
        var saves = new List<string>();
        // The value -1 marks that no auto save has happened. The callback looks after each step
        // and puts the mark back, so each save is noted once.
        Hub.saveLine_ = -1;
        ResortStage.Steps(19200, () =>
        {
            if (Hub.saveLine_ != -1)
                saves.Add($"{Hub.GetSaveDate(0, true)} {Read(RecordStore.ReadRecord(0, AppData.RSSYS_AUTO1)).ints[AppData.SAVEI_TIME]}");
            Hub.saveLine_ = -1;
        });
        Assert.Equal((1, 0, 0, 0), (Calendar[AppData.SAVEI_YEAR], Calendar[AppData.SAVEI_MONTH], Calendar[AppData.SAVEI_WEEK], Calendar[AppData.SAVEI_TIME]));
        // The first number is 100 * month + week, so 303 is week 3 of month 3. The second is the
        // time inside the stored record, not that of the running game.
        Assert.Equal(["3 10773", "303 10773", "603 10773", "903 10773"], saves);
    }

    [Fact]
    public void A_story_that_opens_in_the_step_of_an_auto_save_opens_again_for_whoever_loads_it()
    {
        using var resort = new ResortStage();
        Array.Fill(Hub.eventNum_, 1);
        (Calendar[AppData.SAVEI_MONTH], Calendar[AppData.SAVEI_WEEK], Calendar[AppData.SAVEI_TIME]) = (0, 3, 10773);
        // The calendar stands just before the step that saves, and the event is due in that same
        // step. This makes the order of the two matter: a save taken after the event would have
        // lost it.
        Hub.delayEvents_.Add(new DelayEvent([[2, 2]], 0, 1, -1, -1, "", null));
        ResortStage.Steps(1);
        Assert.True(SubForm.Is_topSubForm(SubForm.TYPE_TALK));
        Hub.LoadGame(0, true);
        // The talk is already open, yet the loaded list still holds its event.
        Assert.Equal(1, Hub.delayEvents_.Size());
    }

    [Fact]
    public void An_auto_save_that_fails_leaves_the_game_running_and_the_old_record()
    {
        using var resort = new ResortStage();
        // Gives the record a good content first, so that a failed save has something it could
        // destroy.
        Hub.SaveGame(true, true);
        var record = RecordStore.ReadRecord(0, AppData.RSSYS_AUTO1);
        (Calendar[AppData.SAVEI_MONTH], Calendar[AppData.SAVEI_WEEK], Calendar[AppData.SAVEI_TIME]) = (0, 3, 10773);
        // Without these entries the save cannot be written. The month must still turn, and no
        // other form may come on top.
        Hub.save_.pros = [];
        resort.Game.Frames(3);
        Assert.Equal((1, Hub.frmGame_), (Calendar[AppData.SAVEI_MONTH], GameStage.Forms.GetTopForm()));
        Assert.Equal(record, RecordStore.ReadRecord(0, AppData.RSSYS_AUTO1));
    }

    [Fact]
    public void A_played_game_saves_to_the_same_bytes_after_it_was_loaded()
    {
        using var resort = new ResortStage();
        ResortStage.Steps(3000);
        Assert.False(Hub.guestList_.IsEmpty());
        // Loading sends home who was leaving, and looks at the holes anew.
        Hub.SaveGame(false, true);
        // The first round of saving and loading brings the game to a state that loading no longer
        // changes. Only the two saves after it are compared.
        Hub.LoadGame(0, false);
        Hub.SaveGame(false, true);
        var record = RecordStore.ReadRecord(0, AppData.RSSYS_SAVE1);
        Hub.LoadGame(0, false);
        Hub.SaveGame(false, true);
        var (first, second) = (Read(record), Read(RecordStore.ReadRecord(0, AppData.RSSYS_SAVE1)));
        // Sections are compared one by one before the whole record, so that a failure names the
        // part that differs.
        for (var section = 0; section < first.bins.Length; section++)
            Assert.True(first.bins[section].AsSpan().SequenceEqual(second.bins[section]), $"section {section}");
        Assert.Equal(record, RecordStore.ReadRecord(0, AppData.RSSYS_SAVE1));
    }

    [Fact]
    public void Money_that_still_rises_over_a_guest_is_in_the_save()
    {
        using var resort = new ResortStage();
        // Lets guests arrive, because the next lines need one at index 0.
        ResortStage.Steps(200);
        var money = ResortStage.Money;
        // The 70 are only shown as rising and not yet part of the player's money. No step runs
        // before the save, so saving itself has to add them.
        Hub.guestList_.Get(0).Add_effectMoneyUp(0, 0, 70, 10, UserData.RECORD_ID_GOLF);
        Hub.SaveGame(false, true);
        Hub.LoadGame(0, false);
        Assert.Equal(money + 70, ResortStage.Money);
    }

    static Property Read(byte[] record)
    {
        var save = new Property();
        save.Load(record);
        return save;
    }

    /// <summary>There the world with its weather is drawn in a small picture first, which holds no texts.</summary>
    [Fact]
    public void Guests_are_heard_in_the_rain_also_where_the_processor_draws()
    {
        var gpu = (HeadlessGpu)Machine.Gpu;
        var texts = new HashSet<string>();
        // Set before the stage is created, so the whole game runs in this mode. The stage is
        // disposed at the end of the try block, before the finally block puts the mode back for
        // other tests.
        gpu.IsProcessor = true;
        try
        {
            using var resort = new ResortStage();
            ResortStage.Player.Change_weather(UserData.WEATHERID_RAIN);
            var guest = Character2.Generate_guest(1);
            // Puts the guest where the camera looks, as a text outside the picture might not be
            // drawn.
            Camera.ConvertScreenToGlobal(Camera.pos, guest.pos_);
            guest.AddEffectCharaFukidashi(0, 100, 0, 0);
            TextWatch.Drawn = (text, _, _) => texts.Add(text);
            resort.Game.Frames(5);
        }
        finally
        {
            (gpu.IsProcessor, TextWatch.Drawn) = (false, null);
        }
        Assert.Contains(Language.LT(Hub.charaFukidashiData_[0].comment_[0]), texts);
    }

    [Fact]
    public void Steady_frames_take_no_memory_nor_does_the_preview_of_a_drag()
    {
        using var resort = new ResortStage();
        // Keeps new guests away, since each arrival would take memory. The 60 frames after it let
        // first-time work finish before the measurement.
        ResortStage.Player.Set_appearCnt_chara(int.MaxValue);
        resort.Game.Frames(60);
        Assert.Equal(0, Garbage.Of(() => resort.Game.Frames(20)));

        // Sets the fixed end of the drag. It has to come before the second mode is taken in hand,
        // whose preview runs from there to the tile shown.
        TenantData.BuildRoadFirstSelect([16, 20]);
        ResortStage.Screen.TakeInHand(TenantData.TBMODE_B_TENANT2, 13);
        ResortStage.Screen.ShowTile((20, 26));
        resort.Game.Frames(60);
        Assert.Equal(0, Garbage.Of(() => resort.Game.Frames(20)));
    }

    /// <summary>Now and then a guest comes, a ball is put on its tee or a sound begins.</summary>
    [Fact]
    public void Three_of_four_frames_of_a_busy_resort_take_no_memory()
    {
        using var resort = new ResortStage();
        new RoadWorks(1).Run(3000);
        // The story would open its own screens.
        Array.Fill(Hub.eventNum_, 1);
        resort.Open();
        // Created before the loop, so that the array itself is not counted. The bytes are those of
        // this thread alone, so a loader working beside it adds nothing.
        var garbage = new long[400];
        foreach (ref var bytes in garbage.AsSpan())
        {
            var before = GC.GetAllocatedBytesForCurrentThread();
            resort.Game.Frame();
            bytes = GC.GetAllocatedBytesForCurrentThread() - before;
        }
        Assert.InRange(Hub.guestList_.Size(), 50, 100);
        // In ascending order, index 300 of 400 must be 0, so at least 301 frames took nothing.
        Assert.Equal(0, garbage.Order().ElementAt(garbage.Length * 3 / 4));
    }
}
