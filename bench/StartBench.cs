using System.Diagnostics;
using form;
using Larkmoor.Host;
using Larkmoor.Host.Sdl;
using vanto.nexa.ui;

namespace Larkmoor.Bench;

/// <summary>
/// From the start of the process to the title's first picture, in a real window on a display that nobody sees, and how much
/// memory the game has then. It needs a quiet machine: these are times, not ratios.
/// </summary>
static class StartBench
{
    public const string Child = "start-child";
    const int Runs = 5;

    public static void RunChild()
    {
        EarlyAtlas.Begin();
        SdlWindow.Open("Larkmoor Links", 1280, 720);
        Machine.Audio = SdlAudio.Open();
        var game = new main.Main();
        MainLoop.Start(game);
        while (game.GetFormManager().GetTopForm() is not TitleForm { draw_: > 0 })
        {
            MainLoop.WaitForNextFrame();
            MainLoop.Step();
        }
        var shown = DateTime.Now;
        while ((DateTime.Now - shown).TotalSeconds < 2)
        {
            MainLoop.WaitForNextFrame();
            MainLoop.Step();
        }
        // Only now, as to ask for it takes time too.
        var start = Process.GetCurrentProcess().StartTime;
        Console.WriteLine($"{(shown - start).TotalMilliseconds:F0} {Environment.WorkingSet >> 20}");
        MainLoop.Finish();
        Machine.Audio.Dispose();
    }

    public static void Run()
    {
        var runs = Enumerable.Range(0, Runs).Select(_ => Start()).ToArray();
        Console.WriteLine($"from the start to the title's first picture: {runs.Min(run => run[0])} ms at best, {runs.Max(run => run[0])} ms at worst,"
            + $" with {runs.Max(run => run[1])} MB of memory");
    }

    /// <returns>Milliseconds and megabytes.</returns>
    static int[] Start()
    {
        using var process = Process.Start(new ProcessStartInfo("xvfb-run", ["-a", "-s", "-screen 0 1280x800x24", Environment.ProcessPath, Child])
        {
            RedirectStandardOutput = true,
            Environment = { ["SDL_AUDIO_DRIVER"] = "dummy" },
        });
        var line = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return Array.ConvertAll(line.Split(' '), int.Parse);
    }
}
