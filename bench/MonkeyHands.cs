using Larkmoor.Host;
using surface;
using vanto.nexa.ui;

namespace Larkmoor.Bench;

/// <summary>What somebody does who knows nothing: a key, a tap that may slip.</summary>
static class MonkeyHands
{
    public static void Press(int key)
    {
        Machine.Input.SetKey(key, true);
        Frame();
        Frame();
        Machine.Input.SetKey(key, false);
        Frame();
    }

    public static void Tap(Random chance, int x, int y)
    {
        Machine.Input.MoveMouse(x, y);
        Machine.Input.SetButton(0, true);
        Frame();
        if (chance.Next(5) == 0)
            Machine.Input.MoveMouse(x + chance.Next(-300, 300), y + chance.Next(-300, 300));
        Frame();
        Machine.Input.SetButton(0, false);
        Frame();
        // A click counts only now.
        Frame();
    }

    public static void Frame()
    {
        MainLoop.Step();
        MainLoop.WaitForNextFrame();
    }

    /// <summary>The middle of a key beside the view, in pixels from the lower left corner. Null: it isn't there.</summary>
    public static (float X, float Y)? FindKey(int key)
    {
        var pad = GamePad.GetInstance();
        var scale = pad.GetScaleRatio() / 100;
        return Enumerable.Range(0, pad.GetComponentLength()).Select(i => pad.GetComponent(i)).FirstOrDefault(area => area?.value == key) is { } area
            ? (pad.x_ + (area.x + area.width / 2) * scale, Machine.Window.Height - pad.y_ - (area.y + area.height / 2) * scale) : null;
    }

    public static void PressSoftKey(int key)
    {
        if (FindKey(key) is not { } place)
            return;
        Machine.Input.MoveMouse(place.X, place.Y);
        Machine.Input.SetButton(0, true);
        Frame();
        Frame();
        Machine.Input.SetButton(0, false);
        for (var i = 0; i < 6; i++)
            Frame();
    }
}
