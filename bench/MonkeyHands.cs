using Larkmoor.Host;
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
    }

    public static void Frame()
    {
        MainLoop.Step();
        MainLoop.WaitForNextFrame();
    }
}
