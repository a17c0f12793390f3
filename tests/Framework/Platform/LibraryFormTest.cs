using Larkmoor.Host;
using Larkmoor.Tests.Framework.App;
using vanto.nexa.form;
using vanto.nexa.ui;

namespace Larkmoor.Tests.Framework.Platform;

public class LibraryFormTest
{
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
        Assert.Equal((width, height), (dialog.buttonWidth_, dialog.windowSize_[1]));
        stage.Forms.Push(dialog);
        stage.Frames(4);
        Press(stage, keys);
        Assert.Equal(answer, dialog.result_);
        Assert.Equal(1, stage.Forms.GetFormsNum());
    }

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
}
