/*
 * Drives the framework's ready-made forms through a Stage, as a player would. A test typically
 * pushes the form onto a base form, runs a few frames so that it can open, presses keys, and then
 * reads the form's result and the number of forms left. Forms react only while frames run, so the
 * frame counts are part of each scenario. Tests that touch saves or the review state open a
 * PlayerFolder before the stage, so that the folder is disposed of after it.
 */
using Larkmoor.Tests.Framework.App;
using Larkmoor.Tests.Framework.Storage;

namespace Larkmoor.Tests.Framework.Platform;

public class LibraryFormTest
{
    /// <summary>
    /// Holds a key for two frames and waits three after its release, so that the same key given
    /// several times in a row counts as separate presses.
    /// </summary>
    static void Press(Stage stage, params int[] keys)
    {
        foreach (var key in keys)
        {
            stage.Input.SetKey(key, true);
            stage.Frames(2);
            stage.Input.SetKey(key, false);
            stage.Frames(3);
        }
    }

    /// <summary>
    /// Buttons with captions of their own answer with their index: of three, Left from the first
    /// wraps round to 2, and three Downs end at 0 again. Without captions the answer depends on the
    /// type, such as 8 for the second button of a yes-no question.
    /// </summary>
    [Theory]
    [InlineData(Dialog.DIALOG_INFO, null, false, 100, 76, 1, Key.Return)]
    [InlineData(Dialog.DIALOG_YESNO, null, false, 93, 76, 8, Key.Right, Key.Return)]
    [InlineData(Dialog.DIALOG_YESNOCANCEL, "a,b,c", false, 60, 76, 2, Key.Left, Key.Return)]
    [InlineData(7, "a,b,c", true, 192, 118, 0, Key.Down, Key.Down, Key.Down, Key.Return)]
    [InlineData(Dialog.DIALOG_WARNING, "a,b", false, 93, 76, 1, Key.Right, Key.Return)]
    public void A_dialog_fits_its_buttons_and_answers_with_the_chosen_one(int type, string? buttons, bool vertical, int width, int height, int answer, params int[] keys)
    {
        using var stage = new Stage(new FormBase(1));
        var dialog = new DialogForm(type, "", "One line", buttons, vertical);
        // The constructor alone settles the layout, so it can be checked before the dialog has
        // seen a frame.
        Assert.Equal((width, height), (dialog.buttonWidth_, dialog.windowSize_[1]));
        stage.Forms.Push(dialog);
        stage.Frames(4);
        Press(stage, keys);
        Assert.Equal(answer, dialog.result_);
        Assert.Equal(1, stage.Forms.GetFormsNum());
    }

    [Fact]
    public void A_comma_in_a_caption_makes_no_button()
    {
        using var stage = new Stage(new FormBase(1));
        var question = new Dialog(Dialog.DIALOG_YESNO, "");
        question.SetButtons(["Yes, please", "No"]);
        question.Start();
        stage.Frames(4);
        Assert.Equal(["Yes, please", "No"], ((DialogForm)stage.Forms.GetTopForm()).buttonTexts_);
        Press(stage, Key.Escape);
    }

    /// <summary>
    /// Seven languages take two columns: Right leads from 0 to 1, and Down from 5 and Up from 0
    /// lead to each other. Six still fit in one column, where Right changes nothing and Down from
    /// the last returns to the first. Escape leaves the choice null.
    /// </summary>
    [Theory]
    [InlineData(7, 5, "0", Key.Down, Key.Return)]
    [InlineData(7, 0, "5", Key.Up, Key.Return)]
    [InlineData(7, 0, "1", Key.Right, Key.Return)]
    [InlineData(6, 5, "0", Key.Down, Key.Return)]
    [InlineData(6, 0, "0", Key.Right, Key.Return)]
    [InlineData(3, 1, null, Key.Down, Key.Escape)]
    public void Many_languages_stand_in_two_columns(int languages, int current, string? choice, params int[] keys)
    {
        using var stage = new Stage(new FormBase(1));
        var picker = new LanguageSelectForm([.. Enumerable.Range(0, languages).Select(i => "Language " + i)], current, null);
        stage.Forms.Push(picker);
        stage.Frames(4);
        Press(stage, keys);
        Assert.Equal([choice, null], picker.GetResults());
    }

    [Fact]
    public void The_splash_gives_way_with_its_61st_update()
    {
        using var stage = new Stage(new FormBase(1));
        var next = new FormBase(2);
        var splash = new SplashForm { nextForm_ = next };
        stage.Forms.Push(splash);
        // Goes frame by frame to stop as soon as the counter reaches 61, while the splash itself
        // can still be asked for its state.
        while (splash.update_ < 61)
            stage.Frames(1);
        Assert.Equal($"SplashForm:{SplashForm.STATE_READY}", splash.ToString());
        stage.Frames(3);
        Assert.Same(next, stage.Forms.GetTopForm());
    }

    [Fact]
    public void Damaged_saves_go_when_the_player_agrees_and_a_copy_stays()
    {
        using var folder = new PlayerFolder();
        using var stage = new Stage(new FormBase(1));
        byte[] save = [1, 2, 3];
        RecordStore.WriteRecord(0, 1, save);
        // Written past RecordStore, these bytes make record 2 a damaged one, while record 1 with
        // the same content is valid and has to survive.
        File.WriteAllBytes(folder.Record("0002"), save);
        var splash = new SplashForm { nextForm_ = new FormBase(2) };
        stage.Forms.Push(splash);
        stage.Frames(1);
        splash.SetState(SplashForm.STATE_RESTART);
        stage.Frames(4);
        Assert.IsType<DialogForm>(stage.Forms.GetTopForm());
        Press(stage, Key.Return);
        stage.Frames(2);
        Assert.Equal(save, RecordStore.ReadRecord(0, 1));
        Assert.False(File.Exists(folder.Record("0002")));
        Assert.Equal(save, File.ReadAllBytes(folder.Record("damaged_0002")));
    }

    [Fact]
    public void Who_has_been_to_the_store_is_thanked_and_never_asked_again()
    {
        using var folder = new PlayerFolder();
        using var stage = new Stage(new FormBase(1));
        // ReviewManager keeps its state outside the form, so an answer from before must be cleared
        // first.
        ReviewManager.Reset();
        var question = new ReviewForm(240, 240, LibraryFormBase.ID_DLGCMD);
        stage.Forms.Push(question);
        stage.Frames(4);
        Press(stage, Key.Return);
        // The first Return already settles the matter while the question still lies on the base
        // form; the second one closes it.
        Assert.Equal((ReviewForm.RESLUT_REVIEW, 2, true), (question.result_, stage.Forms.GetFormsNum(), ReviewManager.IsFinish()));
        Press(stage, Key.Return);
        Assert.Equal(1, stage.Forms.GetFormsNum());
    }

    [Fact]
    public void An_account_goes_only_when_all_four_locks_are_open()
    {
        using var folder = new PlayerFolder();
        RecordStore.WriteRecord(0, 0, [1, 2, 3]);
        using var stage = new Stage(new FormBase(1));
        var form = new AccountDeleteForm(AccountDeleteForm.TYPE_GAME_ACCOUNT, "delete", "", LibraryFormBase.ID_DLGCMD, LibraryFormBase.ID_SWITCH);
        stage.Forms.Push(form);
        stage.Frames(4);

        void Choose(int button)
        {
            // The touch value picks the button, and Return then confirms it.
            form.SetTouchValue(LibraryFormBase.VALUE_SELECT, button);
            Press(stage, Key.Return);
        }

        Choose(AccountDeleteForm.SELECT_YES);
        // Corners 0 to 2 are only three of four, so the confirmation after them leaves the form on
        // the same page.
        for (var corner = 0; corner < 3; corner++)
            form.SetTouchValue(LibraryFormBase.VALUE_BOOL, corner);
        Choose(AccountDeleteForm.SELECT_YES);
        Assert.Equal(AccountDeleteForm.PAGE_1_FOURCORNERS, form.page_);

        form.SetTouchValue(LibraryFormBase.VALUE_BOOL, 3);
        Choose(AccountDeleteForm.SELECT_YES);
        Choose(AccountDeleteForm.SELECT_YES);
        // Each poll runs one frame, which keeps the form moving while the test waits for the
        // deletion.
        Assert.True(SpinWait.SpinUntil(() =>
        {
            stage.Frames(1);
            return form.page_ == AccountDeleteForm.PAGE_4_EXIT;
        }, TimeSpan.FromSeconds(30)));
        Assert.Equal(0, RecordStore.OpenRecordStore(0).GetNumRecords());
        Press(stage, Key.Return);
        // Not even the base form is left after an account has been deleted.
        Assert.Equal((AccountDeleteForm.RESLUT_DELETE, 0), (form.result_, stage.Forms.GetFormsNum()));
    }
}
