/*
 * Drives the title screen by keys, mouse and finger: its intro, the start of a game, loading and
 * deleting, the choice of language, and the way to the achievements. Most tests take a GameStage
 * to the title, press or tap, and then look at the top form, at fields of the hub or at the files
 * of the records. SaveAndReturn prepares the tests that need a save in the second slot. Others
 * measure the music after a jingle and the memory that frames use.
 */
namespace Larkmoor.Tests.Game.Forms;

public class TitleTest
{
    static AppData Hub => GameStage.Hub;
    static FormBase Top => GameStage.Forms.GetTopForm();

    static bool HasMenu => Hands.Find(GameView.ID_TITLEMENU, TitleForm.MENU_START) != null;

    [Fact]
    public void The_logo_lands_then_the_menu_comes_then_keys_reach_it_and_OK_skips_all_that()
    {
        using var game = new GameStage();
        // Taken before the title is reached, so the 75 updates below are counted from the start of
        // its intro.
        var start = Hub.frmTitle_.update_;
        game.ToTitle().Until(() => HasMenu);
        Assert.Equal(75, Hub.frmTitle_.update_ - start);

        // The intro still runs: this only ends it.
        game.Press(Key.Return);
        // The label still says "exit", so the first key opened nothing. After the second one it
        // says "back".
        Assert.Equal("終了", Hub.frmTitle_.GetRightSoftLabel());
        game.Press(Key.Return);
        Assert.Equal("戻る", Hub.frmTitle_.GetRightSoftLabel());
    }

    [Theory]
    [InlineData(Device.Keys)]
    [InlineData(Device.Mouse)]
    [InlineData(Device.Finger)]
    public void A_game_begins_with_the_owner_that_was_shown(Device device)
    {
        using var game = new GameStage().ToTitle().Frames(100);
        // Starts from 0, so that a single step to the right gives 1. A value left at 1 would hide
        // a step that did nothing.
        Hub.frmTitle_.newGameParam_userGender_ = 0;
        if (device == Device.Keys)
            game.Press(Key.Return, Key.Return, Key.Down, Key.Right, Key.Down, Key.Return);
        else
        {
            game.Tap(device, GameView.ID_TITLEMENU, TitleForm.MENU_START)
                .Tap(device, GameView.ID_DLGSEL, GameView.VALUE_SELECT + 1)
                .Tap(device, GameView.ID_SLIST, GameView.VALUE_SELECT + 1)
                .Tap(device, GameView.ID_ARROW, GameView.KEYID_RIGHT)
                .Tap(device, GameView.ID_DLGSEL, GameView.VALUE_SELECT + 2);
        }
        Assert.Equal(1, Hub.frmTitle_.newGameParam_userGender_);
        game.ToResort();
        Assert.Equal(1, UserData.GetInstance().paramI_[UserData.PARAMI_PRESIDENT_GENDER]);
        // No step typed a name, so this is the one the game gives by itself.
        Assert.Equal("Breezy Links", Hub.save_.strs[AppData.SAVES_NAME]);
    }

    /// <summary>A game of the second slot, saved by the player; then the title with its menu.</summary>
    static GameStage SaveAndReturn()
    {
        // The caller owns the stage that comes back and has to dispose of it. The sum 4321 marks
        // the save, so that a test can tell it from a new game.
        var game = new GameStage().ToTitle();
        Hub.NewGame(1, "Windy Hill", true, 0);
        Hub.save_.lngs[AppData.SAVEL_MONEY] = 4321;
        Hub.SaveGame(false, true);
        GameStage.Forms.ChangeCurrentForm(Hub.frmGame_, false);
        return game.Frames(5).BackToTitle();
    }

    [Fact]
    public void A_save_goes_on_and_one_that_was_deleted_leaves_an_empty_slot()
    {
        using var game = SaveAndReturn();
        game.Press(Key.Return, Key.Return, Key.Return).ToResort();
        Assert.Equal(("Windy Hill", 4321), (Hub.save_.strs[AppData.SAVES_NAME], Hub.save_.lngs[AppData.SAVEL_MONEY]));

        game.BackToTitle().Press(Key.Return, Key.Return, Key.Up, Key.Return, Key.Return);
        Assert.NotEqual(-1, Hub.GetSaveDate(1, false)); // the question began on "no"
        // The first key opens the question again, Left goes from "no" to "yes", and the last key
        // confirms. A date of -1 stands for an empty slot.
        game.Press(Key.Return, Key.Left, Key.Return);
        Assert.Equal(-1, Hub.GetSaveDate(1, false));
    }

    [Fact]
    public void Who_begins_anew_is_asked_before_the_auto_save_of_an_older_game_goes()
    {
        using var game = SaveAndReturn();
        var records = Path.Combine(Machine.DataFolder, "rs/000");
        // The number of the record completes the path, as in rs/0002. Under its new name the file
        // is an auto save, and the slot has no save by the player. LoadSystem must follow, so that
        // the hub notices the change.
        File.Move(records + AppData.RSSYS_SAVE2, records + AppData.RSSYS_AUTO2);
        Hub.LoadSystem();
        game.Press(Key.Return, Key.Return);
        var question = Assert.IsType<SubForm>(Top);
        Assert.Equal(("This replaces your<br>saved game", 1), (question.text_, question.select_));
        // The first key accepts the "no" that was selected, the second asks again, and Left moves
        // to "yes" before the last one.
        game.Press(Key.Return, Key.Return, Key.Left, Key.Return);
        Assert.Equal(SubForm.TYPE_NEWGAME, Assert.IsType<SubForm>(Top).type_);
    }

    [Fact]
    public void A_broken_save_is_told_and_the_title_goes_on()
    {
        using var game = SaveAndReturn();
        var record = Path.Combine(Machine.DataFolder, "rs/0002");
        File.WriteAllBytes(record, File.ReadAllBytes(record)[..200]);
        // GetSaveDate returns a reference, so this changes the date that the hub holds. The file
        // was cut behind its back.
        Hub.GetSaveDate(1, false) = AppData.UnreadableDate;
        game.Press(Key.Return, Key.Return, Key.Return);
        Assert.Equal("Load failed<br>The save is damaged", Assert.IsType<SubForm>(Top).text_);
        Assert.Null(Hub.save_);
        game.Press(Key.Return);
        Assert.Equal(Hub.frmTitle_, Top);
    }

    [Fact]
    public void The_music_waits_for_a_jingle_and_21_frames_more()
    {
        using var stage = new GameStage().ToTitle();
        var player = SoundPlayer.GetInstance();
        int Volume() => player.GetVolume(SoundPlayer.TYPE_BGM);
        GameStage.Hub.PlayJingle(AppData.RESSOUND_SND_JINGLE01_HAPPY_RE01);
        var jingle = main.Main.GetJingle();
        // While the jingle plays, the music is at 0.
        Assert.Equal((SoundBase.PLAYING, 0), (jingle.GetState(), Volume()));
        stage.Until(() => jingle.GetState() != SoundBase.PLAYING);

        var frames = 0;
        // Counting starts once the jingle has ended and stops at the first volume above 0. That is
        // already 153, so the music returns in one go and does not fade in.
        for (; Volume() == 0; frames++)
            stage.Frame();
        Assert.Equal((21, 3 * 51), (frames, Volume()));
    }

    [Fact]
    public void The_player_changes_the_language()
    {
        using var game = new GameStage().ToTitle().Frames(100);
        Assert.Equal("Start", Hub.frmTitle_.Get_titleMenuStrs()[0]);
        game.Tap(Device.Mouse, GameView.ID_DLGSEL, 20160614);
        Assert.IsType<LanguageSelectForm>(Top);

        // The language in use changes nothing.
        game.Press(Key.Return);
        Assert.Equal(Hub.frmTitle_, Top);
        // One entry further down is another language. Choosing it leads through the boot form
        // again, so the title has to be awaited a second time before its labels are read.
        game.Tap(Device.Mouse, GameView.ID_DLGSEL, 20160614).Press(Key.Down, Key.Return)
            .Until(() => Top == Hub.frmBoot_).ToTitle().Frames(1);
        Assert.Equal("スタート", Hub.frmTitle_.Get_titleMenuStrs()[0]);
        Assert.Equal("*Japanese", PreferenceStore.GetString(Language.PREF_LANG_PACK, ""));
    }

    [Fact]
    public void Guests_who_walk_by_cost_no_memory_nor_does_any_small_screen()
    {
        using var game = new GameStage().ToTitle().Frames(400);
        Assert.Equal(0, Garbage.Of(() => game.Frames(20)));
        game.Press(Key.Return).Frames(20);
        Assert.Equal(0, Garbage.Of(() => game.Frames(20)));

        Hub.NewGame(0, "Larkmoor", true, 0);
        foreach (var screen in (SubForm[])[new(SubForm.TYPE_NEWGAME), new(SubForm.TYPE_CONFIG), new(SubForm.TYPE_MANUAL), SubForm.Make_dialog("Well?", "Yes\tNo", 0)])
        {
            GameStage.Forms.Push(screen);
            // Opening a screen may take memory once. These frames let that pass before the
            // measurement starts.
            game.Frames(20);
            // The type is compared too: it shows that the screen is still on top, and names it
            // when the test fails.
            Assert.Equal((screen.type_, 0), (((SubForm)Top).type_, Garbage.Of(() => game.Frames(20))));
        }
    }

    [Fact]
    public void Developers_hold_a_button_to_get_to_the_achievements()
    {
        using var game = new GameStage().ToTitle();
        Config.DEBUG = true;
        game.Until(() => Hands.Find(GameView.ID_DLGSEL, 20211130) != null).Frames(10);
        var (area, scale) = (Hands.Find(GameView.ID_DLGSEL, 20211130)!, GameView.GetInstance().GetScaleRatio() / 100);
        // Areas count in pixels of the view from the top, the mouse in pixels of the window from
        // the bottom. At a scale of 3 and a height of 720, the centre (130, 60) becomes (390,
        // 540).
        Machine.Input.MoveMouse((area.x + area.width / 2) * scale, game.Window.Height - (area.y + area.height / 2) * scale);
        Machine.Input.SetButton(0, true);
        game.Frames(50);
        Assert.Same(Hub.frmTitle_, Top);
        // After 50 frames the title is still there, after 80 the other form is open. The time to
        // hold lies between them.
        game.Frames(30);
        Assert.IsType<vanto.nexa.form.TrophyManagementForm>(Top);
    }
}
