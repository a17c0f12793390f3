using vanto.nexa.surface;

namespace Larkmoor.Tests.Game.Forms;

public enum Device { Keys, Mouse, Finger }

/// <summary>Somebody who plays: presses keys, or taps what the screen offers, wherever it lies.</summary>
static class Hands
{
    public static GameStage Frames(this GameStage game, int count)
    {
        while (count-- > 0)
            game.Frame();
        return game;
    }

    /// <summary>From another screen, until keys reach the menu.</summary>
    public static GameStage BackToTitle(this GameStage game)
    {
        GameStage.Forms.ChangeCurrentForm(GameStage.Hub.frmTitle_, false);
        return game.Frames(120);
    }

    /// <summary>Until the resort is on top. Whoever greets the player on the way there is read to the end.</summary>
    public static GameStage ToResort(this GameStage game)
    {
        var (forms, resort) = (GameStage.Forms, GameStage.Hub.frmGame_);
        game.Until(() =>
        {
            if (forms.GetTopForm() is SubForm { type_: SubForm.TYPE_TALK })
                game.Press(Key.Return);
            return forms.GetTopForm() == resort && resort.IsAlive();
        });
        // Whoever has read a talk builds a moment later. Time stands still meanwhile.
        return resort.state_ == GameForm.STATE_BUILD ? game.Frames(16) : game;
    }

    public static GameStage Press(this GameStage game, params int[] keys)
    {
        foreach (var key in keys)
        {
            Machine.Input.SetKey(key, true);
            game.Frames(2);
            Machine.Input.SetKey(key, false);
            game.Frames(4);
        }
        return game;
    }

    /// <summary>The touch area of this kind and value on the screen, or null.</summary>
    public static TouchComponent? Find(int id, int value)
    {
        var view = GameView.GetInstance();
        for (var i = 0; i < view.GetComponentLength(); i++)
        {
            if (view.GetComponent(i) is { } area && area.id == id && area.value == value)
                return area;
        }
        return null;
    }

    /// <param name="frames">For which the button is held.</param>
    public static GameStage Tap(this GameStage game, Device device, int id, int value, int frames = 2)
    {
        Assert.True(Find(id, value) != null, $"The screen offers no area {id} with value {value}");
        var area = Find(id, value)!;
        var view = GameView.GetInstance();
        var scale = view.GetScaleRatio() / 100;
        return game.Tap(device, view.x_ + (area.x + area.width / 2) * scale, view.y_ + (area.y + area.height / 2) * scale, frames);
    }

    /// <param name="y">From the top, in pixels.</param>
    public static GameStage Tap(this GameStage game, Device device, float x, float y, int frames = 2)
    {
        var input = Machine.Input;
        y = game.Window.Height - y;
        if (device == Device.Finger)
            input.TouchDown(1, x, y);
        else
        {
            input.MoveMouse(x, y);
            input.SetButton(0, true);
        }
        game.Frames(frames);
        if (device == Device.Finger)
            input.TouchUp(1);
        else
            input.SetButton(0, false);
        return game.Frames(5);
    }
}
