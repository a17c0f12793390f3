using Larkmoor.Host;
using Larkmoor.Host.Sdl;
using main;
using vanto.nexa.ui;

namespace Larkmoor.Gallery;

/// <summary>A window for the real game, which begins anew each time and leaves nothing behind.</summary>
static class GameWindow
{
    public static void Run(string title, int width, int height, Func<Main> make)
    {
        Machine.DataFolder = Directory.CreateTempSubdirectory("larkmoor-gallery").FullName;
        try
        {
            using var window = SdlWindow.Open("Larkmoor Links: " + title, width, height);
            using var audio = Machine.Audio = SdlAudio.Open();
            MainLoop.Run(make());
        }
        finally
        {
            Directory.Delete(Machine.DataFolder, recursive: true);
        }
    }
}
