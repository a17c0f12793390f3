/*
 * Reads the options, claims the data folder and fills in Machine, then hands control to
 * MainLoop.Run, which holds it until the game ends. The order matters: the data folder is set
 * before it is claimed, the content is checked before a window opens, and the signal handlers come
 * last because they reach for Machine.Window. The exit code is 0 after the loop, 1 when the start
 * fails and 2 for an option that isn't understood.
 */
using System.Runtime.InteropServices;
using java.util;
using Larkmoor.Host;
using Larkmoor.Host.Headless;
using Larkmoor.Host.Sdl;
using vanto.common.cfg;
using vanto.nexa.form;
using vanto.nexa.ui;

namespace Larkmoor.Desktop;

/// <summary>Picks the machine and the folders, then starts the game.</summary>
static class Program
{
    const string Usage = """
        Larkmoor Links
            --data DIR         keeps saves and settings in this folder
            --services FILE    takes the addresses of the online services from this file
            --headless         runs without a window and without waiting, for tests
        """;

    /// <summary>Milliseconds in which a second signal is only an echo: a terminal that closes sends two.</summary>
    const int SignalEcho = 1000;

    /// <summary>
    /// Tick count of the first signal, null until one arrives. The three handlers share it, so
    /// SIGINT followed by SIGTERM counts as a first and a second request.
    /// </summary>
    static long? askedToEnd;

    static int Main(string[] arguments)
    {
        var isHeadless = false;
        var services = Path.Combine(AppContext.BaseDirectory, "services.ini");
        for (var i = 0; i < arguments.Length; i++)
        {
            switch (arguments[i])
            {
                // Without a value, or with an empty one, this case doesn't match and the argument
                // falls to the one for a leading dash, which prints the usage. Taking the value
                // with ++i keeps it from being read as an option itself.
                case "--data" when i + 1 < arguments.Length && arguments[i + 1] != "":
                    Machine.DataFolder = Path.GetFullPath(arguments[++i]);
                    break;
                case "--services" when i + 1 < arguments.Length:
                    services = arguments[++i];
                    break;
                case "--headless":
                    isHeadless = true;
                    break;
                case var other when other.StartsWith('-'):
                    Console.Error.WriteLine(Usage);
                    return 2;
            }
        }
        Machine.Arguments = arguments;

        var isFirstCopy = Machine.ClaimDataFolder();
        // Only a headless second copy gives up here. One with a window goes on and is given
        // main.SecondCopy instead of main.Main.
        if (isHeadless && !isFirstCopy)
        {
            Console.Error.WriteLine("Another copy of the game uses " + Machine.DataFolder);
            return 1;
        }

        try
        {
            StartFailure.CheckContent(Machine.ContentFolder);
            Config.ReadServices(File.ReadAllLines(services));
            if (isHeadless)
                Machine.Clock = new HandClock();
            else
            {
                // Files are looked up by the player's language, and the first one to ask settles it for this run.
                Machine.System = new SdlSystem();
                JLocale.GetDefault();
                form.EarlyAtlas.Begin();
                SdlWindow.Open("Larkmoor Links", 1280, 720);
                SdlWindow.BeforeLoss(() => FormManagerBase.ProcessEvent(AppEventType.Exit, []));
                Machine.Audio = SdlAudio.Open();
            }
        }
        catch (Exception e)
        {
            Console.Error.WriteLine(e.Message);
            if (!isHeadless)
                StartFailure.Tell(e);
            return 1;
        }

        using var end = OnSignal(PosixSignal.SIGTERM);
        using var interrupt = OnSignal(PosixSignal.SIGINT);
        using var hangup = OnSignal(PosixSignal.SIGHUP);
        // Disposal runs backwards: audio first, then the window, the signal registrations last.
        using var window = Machine.Window;
        using var audio = Machine.Audio;
        ApplicationManager.RegisterRoot(() => new main.Main());
        MainLoop.Run(isFirstCopy ? new main.Main() : new main.SecondCopy());
        return 0;
    }

    /// <summary>Leaves through the main loop, so that the game is saved. Whoever insists doesn't wait for it.</summary>
    static PosixSignalRegistration OnSignal(PosixSignal signal) => PosixSignalRegistration.Create(signal, context =>
    {
        askedToEnd ??= Environment.TickCount64;
        // Cancel keeps the system from ending the process. With the first signal at 0 ms, one at
        // 400 ms is still cancelled, but one at 1500 ms isn't and ends the program at once. The
        // first time is kept, so repeated signals don't prolong the wait.
        context.Cancel = Environment.TickCount64 - askedToEnd < SignalEcho;
        Machine.Window.QuitRequested = true;
    });
}
