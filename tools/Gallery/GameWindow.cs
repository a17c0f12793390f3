using Larkmoor.Host;
using Larkmoor.Host.Sdl;
using main;
using vanto.nexa.ui;

namespace Larkmoor.Gallery;

/// <summary>A window for the real game, which begins anew each time and leaves nothing behind.</summary>
static class GameWindow
{
    public static void Run(string title, int width, int height, Func<Main> make) => LeaveNothing(() =>
    {
        using var window = SdlWindow.Open("Larkmoor Links: " + title, width, height);
        using var audio = Machine.Audio = SdlAudio.Open();
        MainLoop.Run(make());
    });

    /// <summary>What runs here finds no saves, and its own are gone afterwards.</summary>
    public static void LeaveNothing(Action run)
    {
        var saves = Machine.DataFolder = Directory.CreateTempSubdirectory("larkmoor-gallery").FullName;
        try
        {
            run();
        }
        finally
        {
            Directory.Delete(saves, recursive: true);
        }
    }
}
