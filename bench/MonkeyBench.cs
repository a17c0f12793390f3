/*
 * Plays the game with random deeds in child processes and counts the faults that come back. Run
 * starts one child for a given seed, or keeps several going until the time is up, and reads their
 * output line by line. In the child, RunChild opens the game and Play carries out the deeds: each
 * goes through MonkeyAudit where something can be checked, and ends on the map again by way of
 * GoBackToMap. All choices come from the seed, so a fault can be played again by its number.
 */
using System.Diagnostics;
using data;
using form;
using game;
using java.util;
using Larkmoor.Host;
using main;
using vanto.nexa.form;
using vanto.nexa.ui;
using static Larkmoor.Bench.MonkeyHands;

namespace Larkmoor.Bench;

/// <summary>
/// Somebody who builds, moves, removes, buys, taps and saves at random, while the resort lives. He stays at one tee, pin, shop or fence for
/// a while, so that few things meet there in every order. <see cref="MonkeyAudit"/> looks over his shoulder.
/// </summary>
sealed class MonkeyBench
{
    /// <summary>
    /// The word that Run puts before the resort and the seed when it starts a child.
    /// </summary>
    public const string Child = "monkey-child";

    /// <summary>What he does with a seed, and how long he stays at a place.</summary>
    const int Deeds = 400, DeedsAtPlace = 15;

    /// <summary>Keys after which somebody is stuck who wants to get back to the map.</summary>
    const int Patience = 3000;

    /// <summary>
    /// Turns the seconds lived into whole years for the last line: 2000 seconds count as 2.
    /// </summary>
    const int SecondsOfYear = 12 * 80;

    /// <summary>
    /// Return is there three times, so it comes up in three of eight draws.
    /// </summary>
    static readonly int[] keys = [Key.Return, Key.Return, Key.Return, Key.Escape, Key.Left, Key.Right, Key.Up, Key.Down];

    /// <summary>Where something is paid, or given away.</summary>
    static readonly int[] counters =
    [
        SubForm.TYPE_SHOPPING_TENANT, SubForm.TYPE_ADVERTISE_LIST_PLAN, SubForm.TYPE_COMPE_LIST, SubForm.TYPE_COURSE_DEVEL_LIST,
        SubForm.TYPE_GUEST_REQUEST_LIST, SubForm.TYPE_GUEST_LESSON_COURSELIST, SubForm.TYPE_INFO_TENANT, SubForm.TYPE_COURSE_CREATE,
    ];

    /// <summary>The last argument is a seed, or a time like "30min" in which half of the processors play new ones.</summary>
    public static void Run()
    {
        var (resort, argument) = (ResortSave.Get(), Environment.GetCommandLineArgs()[^1]);
        var (resorts, seconds, faults) = (0, 0, 0);
        // A plain number plays that one seed and prints no summary. "30min" is no number and goes
        // on below; anything else there means one minute.
        if (int.TryParse(argument, out var seed))
        {
            Play(seed);
            return;
        }
        var (watch, end) = (Stopwatch.StartNew(), TimeSpan.FromMinutes(argument.EndsWith("min") ? double.Parse(argument[..^3]) : 1));
        // Seeds start from the clock, so each start plays new ones. The remainder keeps the
        // product below a billion, which fits an int.
        var first = (int)(DateTimeOffset.Now.ToUnixTimeSeconds() % 10_000_000) * 100;
        Parallel.For(0, Math.Max(Environment.ProcessorCount / 2, 1), _ =>
        {
            // The time is only looked at between two resorts, so one that has begun is played to
            // its end.
            while (watch.Elapsed < end)
                Play(first + Interlocked.Increment(ref resorts));
        });
        Console.WriteLine($"{faults} faults in {resorts} resorts, {resorts * Deeds:N0} deeds and {seconds / SecondsOfYear} years of the game,"
            + $" after {watch.Elapsed.TotalMinutes:F0} minutes");

        // Each in a process of its own: a seed does the same again by itself.
        void Play(int seed)
        {
            using var child = Process.Start(new ProcessStartInfo(Environment.ProcessPath, [Child, resort, $"{seed}"]) { RedirectStandardOutput = true });
            // Read to the end before waiting: a child that fills the pipe would otherwise stand
            // still while its parent waits for it. A line that is a number holds the seconds
            // lived, any other is a fault.
            while (child.StandardOutput.ReadLine() is { } line)
            {
                if (int.TryParse(line, out var lived))
                    Interlocked.Add(ref seconds, lived);
                else
                    Tell(line);
            }
            child.WaitForExit();
            if (child.ExitCode != 0)
                Tell($"seed {seed} has crashed");
        }

        // Called from several threads at once, hence the interlocked count.
        void Tell(string fault)
        {
            Interlocked.Increment(ref faults);
            Console.WriteLine(fault);
        }
    }

    /// <summary>Writes a line for each fault, and in the end how many seconds the resort has lived.</summary>
    public static void RunChild(int seed)
    {
        // Runs on another thread, so it ends the process even if the game never returns from a
        // frame. The exit code then tells the parent.
        using var watchdog = new Timer(_ => Environment.FailFast($"seed {seed} hangs"), null, TimeSpan.FromMinutes(10), Timeout.InfiniteTimeSpan);
        // The game has to be open first, as the new object fetches the form manager at once.
        var monkey = new MonkeyBench(NewGame.Open(), seed);
        monkey.Play();
        Console.WriteLine(monkey.lived);
    }

    readonly AppData hub;
    /// <summary>
    /// Apart from the game's own random numbers, which WatchLoading sets back to the seed.
    /// </summary>
    readonly Random chance;
    readonly SensiblePlayer player;
    readonly MonkeyAudit audit;
    readonly FormManagerBase forms = FormManagerBase.GetInstance();

    /// <summary>Where he is, and the few things that he builds there.</summary>
    (int X, int Y) place;
    TenantData[] things = [];
    int lived;

    static UserData State => UserData.GetInstance();
    bool IsBuilding => hub.frmGame_.state_ == GameForm.STATE_BUILD;

    MonkeyBench(AppData hub, int seed)
    {
        (this.hub, chance, player) = (hub, new Random(seed), new SensiblePlayer(hub));
        // Set before the game begins or loads, so that chance in there follows the seed too.
        GameUtil.random = new JRandom(seed);
        // Seed 20 begins a new game and gets no extra money, 21 loads the resort and gets it, 24
        // begins a new one with money.
        if (seed % 4 == 0)
            hub.NewGame(0, "monkey", true, 0);
        else
            hub.LoadGame(0, false);
        audit = new MonkeyAudit(hub, seed);
        // Some are never short of money.
        if (seed % 5 != 0)
            hub.Add_money(5_000_000, AppData.RECORD_ID_ELSE);
    }

    void Play()
    {
        try
        {
            // Answers whatever the start has opened, so that the first deed finds the map.
            Live(1);
            for (var deed = 0; deed < Deeds; deed++)
            {
                // 400 deeds at 15 a place make 27 places, the last with only 10 deeds.
                if (deed % DeedsAtPlace == 0)
                    GoSomewhere();
                // Of 24 draws 17 build, 3 buy, 1 saves and 3 let time pass.
                switch (chance.Next(24))
                {
                    case < 17: Build(); break;
                    case < 20: Buy(); break;
                    case 20: SaveAndLoad(); break;
                    default: Live(chance.Next(1, 60)); break;
                }
                audit.Check();
            }
        }
        catch (Exception e)
        {
            // A failure ends the deeds of this seed but not the process, so RunChild still writes
            // the seconds.
            audit.Report("the game fails", string.Join(" ", e.ToString().Split('\n').Take(5).Select(line => line.Trim())));
        }
    }

    /// <summary>He answers what comes up, and does something sensible now and then.</summary>
    void Live(int seconds)
    {
        audit.Note($"{seconds} s");
        player.GoOn(10, second => second >= seconds);
        lived += seconds;
        GoBackToMap();
    }

    void GoSomewhere()
    {
        var hole = player.Holes.OrderBy(_ => chance.Next()).FirstOrDefault();
        // Without a hole the draws 0 to 3 fall through to a tile in the club house. Draw 5 looks
        // for land on sale that borders on land that isn't. If no tile fits, he stays where he
        // was.
        place = chance.Next(7) switch
        {
            0 when hole != null => hole.StartAddress,
            1 or 2 when hole != null => hole.PinAddress,
            3 when hole != null => hole.SignBoardAddress,
            4 => Choose(tile => tile.tenant_ != null),
            5 => Choose(tile => IsForSale(tile) && tile.around_.Any(next => next != null && !IsForSale(next))),
            _ => Choose(tile => Map.Is_inClubHouse(tile.address_[0], tile.address_[1])),
        };
        // The second == compares two truths: inside the club house only rows of category 2 remain,
        // outside only the others.
        var rows = Array.FindAll(hub.tenantData_, row => row.Check(TenantData.FLAG_BUILDABLE) && row.category_ == 2 == Map.Is_inClubHouse(place.X, place.Y));
        var grounds = Array.FindAll(rows, IsGround);
        // GetItems may draw the same row twice, and throws on an empty array, hence the check for
        // grounds.
        things = [.. chance.GetItems(rows, 2), .. grounds.Length > 0 ? chance.GetItems(grounds, 2) : []];

        (int, int) Choose(Func<Mapchip, bool> isWanted) =>
            hub.mapchip_.SelectMany(row => row).Where(isWanted).OrderBy(_ => chance.Next()).FirstOrDefault()?.address_ is [var x, var y] ? (x, y) : place;
        static bool IsForSale(Mapchip tile) => tile.Check_gameFlag(Mapchip.GAMEFLAG_EXTENDMAPCHIP);
    }

    static bool IsGround(TenantData row) => row.type_ is TenantData.TYPE_ROAD or TenantData.TYPE_RIVER;

    void Build()
    {
        var row = things[chance.Next(things.Length)];
        // Half of the draws build, a quarter move, a sixth remove and one in twelve sets a tee and
        // pin.
        var (id, mode) = chance.Next(12) switch
        {
            < 6 => (row.id_, IsGround(row) ? TenantData.TBMODE_B_ROAD1 : TenantData.TBMODE_B_TENANT),
            < 9 => (TenantData.TENANTMOVE_TENANTID, TenantData.TBMODE_M_TENANT1),
            < 11 => (TenantData.DESTRUCT_TENANTID, TenantData.TBMODE_D_TENANT),
            _ => (-1, TenantData.TBMODE_B_PIN1),
        };
        // Before the tool is in hand, so that the audit has the map without any of its effects.
        audit.TakeTool();
        hub.frmGame_.TakeInHand(mode, id, chance.Next(4));
        for (var taps = chance.Next(1, 5); taps > 0 && IsBuilding; taps--)
        {
            if (chance.Next(4) == 0)
                PressSoftKey(Canvas.KEY_SOFT1);
            // A third of the taps hit the place itself, the others land up to three tiles away.
            // Clamp keeps places at the edge on the map.
            var (x, y) = chance.Next(3) == 0 ? place : (place.X + chance.Next(-3, 4), place.Y + chance.Next(-3, 4));
            hub.frmGame_.ShowTile((Math.Clamp(x, 0, Map.MAPCHIP_WNUM - 1), Math.Clamp(y, 0, Map.MAPCHIP_HNUM - 1)));
            // These frames run before Watch, which begins by reading the cursor's address and the
            // map. What they change isn't put down to the tap.
            Frame();
            Frame();
            audit.Watch(() => Press(Key.Return));
            GoBackToMap();
        }
        // One press may only go back from the second tap to the first, so it repeats until the
        // tool is gone, and each press is checked.
        while (IsBuilding)
        {
            audit.WatchCancel(() => Press(Key.Escape));
            GoBackToMap();
        }
    }

    void GoBackToMap()
    {
        // A map with a tool in hand counts as reached, so the loops in Build can go on with it.
        for (var presses = 0; forms.GetTopForm() != hub.frmGame_ || !IsBuilding && hub.frmGame_.state_ != GameForm.STATE_MAIN; presses++)
        {
            if (forms.GetFormsNum() == 0)
                throw new InvalidOperationException($"the game has ended: {File.ReadAllText(Path.Combine(Machine.DataFolder, "error.log"))}");
            // Ends up in Play as a failure of the game, which keeps a screen without a way out
            // from holding the seed for ever.
            if (presses == Patience)
                throw new InvalidOperationException($"nobody gets out of {forms.GetTopForm()}");
            // He likes the game too much to leave it.
            PressAtCounter(SubForm.Is_topSubForm(SubForm.TYPE_SYSTEM_MENU) || chance.Next(2) == 0 ? Key.Escape : keys[chance.Next(keys.Length)]);
        }
    }

    void Buy()
    {
        // Empty during a competition, so no land is bought then.
        var land = Array.FindAll(hub.extendData_, row => row.Is_extendAble() && !State.Is_compeNow());
        var counter = counters[chance.Next(counters.Length)];
        if (land.Length > 0 && chance.Next(8) == 0)
            hub.Push(new SubForm(SubForm.TYPE_EXTEND_CONFIRM) { extendData_ = land[chance.Next(land.Length)] });
        else if (chance.Next(3) == 0 || counter == SubForm.TYPE_COMPE_LIST && State.Is_compeNow())
            hub.frmGame_.Push_menuForm();
        else
            hub.Push(new SubForm(counter));
        Frame();
        audit.Note($"opens screen {(forms.GetTopForm() as SubForm)?.type_}");
        // Between 5 and 39 inputs. It stops early on the map, and at the system menu, where random
        // keys could end the game.
        for (var i = chance.Next(5, 40); i > 0 && forms.GetTopForm() != hub.frmGame_ && !SubForm.Is_topSubForm(SubForm.TYPE_SYSTEM_MENU); i--)
        {
            if (chance.Next(4) == 0)
                Tap(chance, chance.Next(Machine.Window.Width), chance.Next(Machine.Window.Height));
            else
                PressAtCounter(keys[chance.Next(keys.Length)]);
        }
        GoBackToMap();
    }

    /// <summary>
    /// Any form that isn't a SubForm becomes null, and then the press may cost nothing.
    /// </summary>
    void PressAtCounter(int key) => audit.WatchCounter(forms.GetTopForm() as SubForm, () => Press(key));

    /// <summary>By hand, often in the last steps of a month, when much opens by itself.</summary>
    void SaveAndLoad()
    {
        const int December = 11, Award = 70;
        var calendar = hub.save_.ints;
        // Multiplied before it is divided, as these are integers: in December a WEEK_VALUE of 1000
        // would give 700.
        var end = AppData.WEEK_VALUE * (calendar[AppData.SAVEI_MONTH] == December ? Award : 100) / 100;
        // Half of the time the calendar is set to the last week, a little before that end, so that
        // the change of month comes soon.
        if (chance.Next(2) == 0)
            (calendar[AppData.SAVEI_WEEK], calendar[AppData.SAVEI_TIME]) = (AppData.ONE_DAY_WEEK - 1, end - chance.Next(1, 4 * AppData.FRAME_TIME));
        PressSoftKey(Canvas.KEY_SOFT1);
        // The key may have opened something else, and then there is no save to check.
        var isSaved = SubForm.Is_topSubForm(SubForm.TYPE_SAVE);
        // The form right under the save screen. Any screen there is reported, with its text.
        if (isSaved && forms.GetForm(forms.GetFormsNum() - 2) is SubForm story)
            audit.Report("a save misses what lies below it", $"screen {story.type_}, {story.text_}");
        GoBackToMap();
        // Only after the way back, as WatchLoading describes and saves the game from the map.
        if (isSaved)
            audit.WatchLoading();
        Live(1);
    }
}
