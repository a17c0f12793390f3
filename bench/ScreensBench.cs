using System.Diagnostics;
using System.Text;
using form;
using game;
using java.util;
using Larkmoor.Host;
using Larkmoor.Host.Headless;
using Larkmoor.Service;
using Larkmoor.Service.Scripts;
using main;
using system.billing.ui;
using vanto.common.cfg;
using vanto.nexa.form;
using vanto.nexa.ui;
using static Larkmoor.Bench.MonkeyHands;

namespace Larkmoor.Bench;

/// <summary>
/// Every screen by its name, over a new game without a network and over a resort in its eighth year with all services. Each opens, takes
/// a thousand random keys and taps, opens anew whenever it closes, and can be left in the end. Names those where something fails.
/// </summary>
static class ScreensBench
{
    public const string Child = "screens-child";

    /// <summary>Processes for each of the two resorts.</summary>
    const int Shares = 2;
    const int Actions = 1000;

    /// <summary>Keys after which somebody is stuck who wants to leave, and seconds after which a screen hangs.</summary>
    const int Patience = 2000, Hang = 120;

    /// <summary>A resort wears out: each of its screens leaves something behind.</summary>
    const int ScreensOfResort = 20;

    static readonly int[] keys = [Key.Return, Key.Return, Key.Escape, Key.Left, Key.Right, Key.Up, Key.Down, Key.Tab, Key.Space, 'a', '0'];

    /// <summary>With the number of their pages.</summary>
    static readonly (string Name, int Pages)[] forms =
    [
        ("RankForm", 1), ("LanguageForm", 1), ("SpForm", 1), ("KeyboardForm", 1), ("MigrationForm", 1), ("LineupForm", 1),
        ("InstallForm", 4), ("FriendForm", 16), ("BillingForm", 6), ("RestoreForm", 1), ("HttpForm", 1), ("DialogForm", 5),
        ("LanguageSelectForm", 1), ("AccountDeleteForm", 1), ("SocialForm", 1), ("ControllerForm", 1), ("SplashForm", 1),
        ("ReviewForm", 1), ("TrophyManagementForm", 1), ("TitleForm", 1),
    ];

    static AppData Hub => AppData.GetInstance();
    static FormManagerBase Open => FormManagerBase.GetInstance();

    /// <summary>Nothing lies over the map, and nothing is being built.</summary>
    static bool IsOnMap => Open.GetTopForm() == Hub.frmGame_ && Hub.frmGame_.state_ == GameForm.STATE_MAIN;

    /// <summary>After "Yes" there would be no game for the other screens.</summary>
    static bool IsAskedToQuit => Open.GetFormsNum() > 1 && Open.GetForm(Open.GetFormsNum() - 2) is SubForm { type_: SubForm.TYPE_SYSTEM_MENU };

    /// <summary>Those whose names the command line has, or all.</summary>
    static (string Name, Func<FormBase> Make)[] Wanted
    {
        get
        {
            var arguments = Environment.GetCommandLineArgs();
            var named = Screens.Where(screen => arguments.Contains(screen.Name.Split(' ')[0])).ToArray();
            return named.Length > 0 ? named : [.. Screens];
        }
    }

    static IEnumerable<(string Name, Func<FormBase> Make)> Screens =>
        OneScreen.Names.Select(screen => (screen.Key, (Func<FormBase>)(() => PlayedResort.MakeScreen(screen.Value))))
        .Concat(forms.SelectMany(form => Enumerable.Range(0, form.Pages).Select(page => ($"{form.Name} {page}", (Func<FormBase>)(() => OneForm.Make(form.Name, page))))));

    public static void Run()
    {
        var resort = ResortSave.Get();
        var children = new[] { "", resort }.SelectMany(saves => Enumerable.Range(0, Shares)
            .Select(share => Process.Start(Environment.ProcessPath, [Child, saves, $"{share}", .. Environment.GetCommandLineArgs()[1..]]))).ToArray();
        foreach (var child in children)
            child.WaitForExit();
    }

    public static void RunChild(bool isOld, int share) => new Monkey(isOld).Run(share);

    /// <summary>A frame that fails is noted, and the game goes on.</summary>
    sealed class Game(List<string> faults) : main.Main
    {
        protected override void EndAfterError(Exception e) => faults.Add(e.ToString());
    }

    /// <summary>A picture that fails doesn't stop the game: only the log has it.</summary>
    sealed class DrawingFaults(List<string> faults) : TextWriter
    {
        public override Encoding Encoding => Encoding.UTF8;

        public override void WriteLine(string text)
        {
            if (text.Contains("Exception: ") && text.Contains(".Draw"))
                faults.Add(text);
        }
    }

    sealed class Monkey(bool isOld)
    {
        readonly TextWriter console = Console.Out;
        readonly List<string> faults = [];
        Random chance = new(0);
        string screen = "start";

        public void Run(int share)
        {
            using var server = isOld ? StartServices() : null;
            (Machine.Clock, Machine.Window, Machine.System) = (new HandClock(), new HeadlessWindow(), new HeadlessSystem());
            Machine.ContentFolder = Path.Combine(AppContext.BaseDirectory, "Data");
            StoreBase.platform_ = new ScriptedStore();
            // Some screens end the game. The next one needs it again.
            IApplication.TerminateCheckEnable = false;
            MainLoop.Start(new Game(faults));
            while (Open.GetTopForm() != Hub.frmTitle_ || Open.GetFormsNum() > 1)
                Frame();
            new Thread(Watch) { IsBackground = true }.Start();
            Config.PRINT = true;
            Console.SetOut(new DrawingFaults(faults));

            var count = 0;
            foreach (var (name, make) in Wanted.Where((_, i) => i % Shares == share))
            {
                (screen, chance, GameUtil.random) = (name, new Random(++count), new JRandom(count));
                Tease(make);
                if (!Leave())
                    faults.Add($"nobody gets out of {Open.GetTopForm()}");
                Report();
            }
            console.WriteLine($"{(isOld ? "a resort in its eighth year" : "a new game")}: {count} screens have taken {Actions:N0} keys and taps each");
        }

        static StandInServer StartServices()
        {
            var server = new StandInServer();
            server.Get<FriendScripts>().Populate("Marigold", "Ren", "Tilda");
            Config.ReadServices(server.Settings.Split('\n'));
            return server;
        }

        void OpenResort()
        {
            if (isOld)
                Hub.LoadGame(0, false);
            else
            {
                Hub.NewGame(0, "monkey", true, 0);
                PlayedResort.Make();
            }
            Open.ChangeCurrentForm(Hub.frmGame_, false);
            while (Open.GetTopForm() != Hub.frmGame_ || !Hub.frmGame_.IsAlive())
                Frame();
        }

        void Tease(Func<FormBase> make)
        {
            OpenResort();
            for (var (actions, opened) = (0, 0); actions < Actions; actions++)
            {
                if (Open.GetFormsNum() == 0)
                    OpenResort();
                if (IsOnMap)
                {
                    if (++opened % ScreensOfResort == 0)
                        OpenResort();
                    Open.Push(make());
                    Frame();
                    Frame();
                }
                // Time is made by hand, but stores and servers take their own.
                if (actions % 5 == 0)
                    Thread.Sleep(1);
                if (IsAskedToQuit)
                    Press(Key.Escape);
                else if (chance.Next(2) == 0)
                    Press(keys[chance.Next(keys.Length)]);
                else
                    Tap(chance, chance.Next(Machine.Window.Width), chance.Next(Machine.Window.Height));
            }
        }

        /// <returns>Back on the map, or at the end of the game.</returns>
        bool Leave()
        {
            for (var tries = 0; tries < Patience; tries++)
            {
                if (Open.GetFormsNum() == 0 || IsOnMap)
                    return true;
                Press(IsAskedToQuit || tries % 8 < 5 ? Key.Escape : keys[chance.Next(keys.Length)]);
                if (tries % 5 == 0)
                    Thread.Sleep(1);
            }
            return false;
        }

        void Report()
        {
            foreach (var fault in faults.Select(text => string.Join('\n', text.Split('\n').Take(6))).Distinct())
                console.WriteLine($"{(isOld ? "old" : "new")} {screen}: {fault}");
            faults.Clear();
        }

        void Watch()
        {
            for (var last = ""; last != screen; Thread.Sleep(Hang * 1000))
                last = screen;
            console.WriteLine($"{screen} hangs below {Open.GetTopForm()}");
            Environment.Exit(1);
        }
    }
}
