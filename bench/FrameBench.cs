using System.Diagnostics;
using form;
using game;
using Larkmoor.Host;
using Larkmoor.Host.Headless;
using Larkmoor.Host.Sdl;
using main;
using vanto.nexa.ui;

namespace Larkmoor.Bench;

/// <summary>
/// What the game takes from the processor at its usual pace, in a real window that the processor draws too, as on a machine without a
/// good card. Each scene runs in a process of its own, on a display that nobody sees.
/// </summary>
static class FrameBench
{
    public const string Child = "frame-child";
    const int Runs = 2, Parts = 5, FramesOfPart = 100, WarmUp = 400;

    static readonly (string Name, string Text, int Limit)[] scenes =
    [
        ("title", "title with its walking guests", 10),
        ("quiet", "first summer of a resort", 5),
        ("compe", "competition in year 8", 15),
        ("scroll", "the same resort after it, scrolled all the time", 25),
    ];

    public static void Run()
    {
        var folder = ResortSave.Get();
        var wanted = Environment.GetCommandLineArgs();
        foreach (var (name, text, limit) in scenes.Where(scene => !scenes.Any(s => wanted.Contains(s.Name)) || wanted.Contains(scene.Name)))
        {
            var runs = Enumerable.Range(0, Runs).Select(_ => Start(name, folder)).ToArray();
            Console.WriteLine($"{text}: {runs.Min(run => run[0]):F1} % of a core (at most {limit}), {runs.Min(run => run[1])} MB of memory without the system's shared files, {runs.Min(run => run[3])} MB with them, {runs.Min(run => run[2])} bytes of garbage in a usual frame, {runs.Min(run => run[4])} on average");
        }
    }

    static double[] Start(string scene, string folder)
    {
        using var process = Process.Start(new ProcessStartInfo("xvfb-run", ["-a", "-s", "-screen 0 1280x800x24", Environment.ProcessPath, Child, folder, scene])
        {
            RedirectStandardOutput = true,
            Environment = { ["SDL_AUDIO_DRIVER"] = "dummy" },
        });
        var line = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return Array.ConvertAll(line.Trim().Split(' '), double.Parse);
    }

    public static void RunChild(string scene)
    {
        // Frames follow each other at once: what each takes is the same, and the bench is over sooner.
        Machine.Clock = new HandClock();
        SdlWindow.Open("Larkmoor Links", 1280, 720);
        Machine.Audio = SdlAudio.Open();
        MainLoop.Run(new Game(scene));
        Machine.Audio.Dispose();
    }

    sealed class Game(string scene) : main.Main
    {
        int frame;
        TimeSpan begin, least = TimeSpan.MaxValue;
        readonly long[] garbage = new long[Parts * FramesOfPart];
        long allocated;

        public override void OnUpdate()
        {
            var (hub, forms) = (AppData.GetInstance(), FormManager.GetInstance());
            if (frame > 0 || forms.GetTopForm() == hub.frmTitle_ && forms.GetFormsNum() == 1)
                Play(hub, frame++);
            base.OnUpdate();
        }

        /// <summary>In kilobytes.</summary>
        static int GetOwnMemory() => File.ReadLines("/proc/self/status").Where(line => line.StartsWith("RssAnon", StringComparison.Ordinal))
            .Select(line => int.Parse(line.Split((char[])null, StringSplitOptions.RemoveEmptyEntries)[1])).First();

        void Play(AppData hub, int frame)
        {
            if (frame == 0 && scene != "title")
            {
                if (scene == "quiet")
                {
                    hub.NewGame(0, "bench", true, 0);
                    // The story would open its own screens.
                    Array.Fill(hub.eventNum_, 1);
                }
                else
                {
                    hub.LoadGame(0, false);
                    if (scene == "scroll")
                        UserData.GetInstance().Change_compeState(UserData.COMPESTATE_00_NONE);
                }
                FormManager.GetInstance().ChangeCurrentForm(hub.frmGame_, false);
            }
            if (scene == "scroll")
            {
                Machine.Input.SetKey(Key.Right, frame % 80 < 40);
                Machine.Input.SetKey(Key.Left, frame % 80 >= 40);
            }
            // Whoever wants to talk is heard to the end.
            Machine.Input.SetKey(Key.Return, FormManager.GetInstance().GetTopForm() is SubForm && frame % 4 < 2);
            // What is called often is counted, then compiled better, both in the background. At the usual pace that is over long before.
            if (frame <= WarmUp && frame % FramesOfPart == 0)
                Thread.Sleep(500);
            if (frame > WarmUp)
                garbage[frame - WarmUp - 1] = GC.GetAllocatedBytesForCurrentThread() - allocated;
            if (frame >= WarmUp && (frame - WarmUp) % FramesOfPart == 0)
                Measure(frame);
            allocated = GC.GetAllocatedBytesForCurrentThread();
        }

        void Measure(int frame)
        {
            var now = Environment.CpuUsage.TotalTime;
            if (frame > WarmUp && now - begin < least)
                least = now - begin;
            if (frame == WarmUp + Parts * FramesOfPart)
            {
                var percent = least.TotalSeconds * 20 / FramesOfPart * 100;
                Console.WriteLine($"{percent:F2} {GetOwnMemory() >> 10} {garbage.Order().ElementAt(garbage.Length / 2)} {Environment.WorkingSet >> 20} {garbage.Average():F0}");
                MainLoop.Quit();
            }
            begin = now;
        }
    }
}
