using data;
using form;
using game;
using Larkmoor.Host;
using main;
using java.util;
using vanto.nexa.form;
using vanto.nexa.ui;
using static Larkmoor.Bench.MonkeyHands;

namespace Larkmoor.Bench;

/// <summary>
/// Somebody who taps, types and builds at random while the resort lives, with all screens and the whole story. Nothing of it may end
/// the game or keep the calendar from going on. Every second one is rich.
/// </summary>
static class MonkeyBench
{
    const int Years = 2, Seeds = 4;

    /// <summary>Frames without a new week before somebody who wants to play on closes what is open, and before the game counts as stuck.</summary>
    const int Patience = 4_000, Stuck = 60_000;

    static readonly int[] keys = [Key.Return, Key.Return, Key.Escape, Key.Left, Key.Right, Key.Up, Key.Down];

    public static void Run()
    {
        var hub = MapBench.StartGame();
        for (var seed = 1; seed <= Seeds; seed++)
        {
            if (!Play(hub, seed))
                break;
        }
    }

    /// <returns>The game goes on.</returns>
    static bool Play(AppData hub, int seed)
    {
        var (chance, forms) = (new Random(seed), FormManagerBase.GetInstance());
        GameUtil.random = new JRandom(seed);
        hub.NewGame(0, "monkey", true, 0);
        forms.ChangeCurrentForm(hub.frmGame_, false);
        if (seed % 2 == 0)
            hub.save_.lngs[AppData.SAVEL_MONEY] = 5_000_000;
        var (frames, since, week) = (0, 0, -1);
        while (hub.save_.ints[AppData.SAVEI_YEAR] < Years)
        {
            if (GetWeek(hub) != week)
                (week, since) = (GetWeek(hub), 0);
            if (++since > Stuck)
            {
                Console.WriteLine($"seed {seed}: nothing moves any more in {GetDate(hub)}, below {forms.GetTopForm()} ({(forms.GetTopForm() as SubForm)?.type_})");
                return true;
            }
            if (since > Patience && frames % 12 == 0)
                Press(chance.Next(3) == 0 ? keys[chance.Next(keys.Length)] : Key.Escape);
            else if (frames % 12 == 0)
            {
                if (forms.GetTopForm() == hub.frmGame_ && hub.frmGame_.state_ == GameForm.STATE_MAIN && chance.Next(12) == 0)
                    Build(hub, chance);
                else
                    Act(hub, chance);
            }
            Frame();
            frames++;
            if (forms.GetFormsNum() == 0 || forms.GetTopForm() == hub.frmTitle_)
            {
                var errors = Path.Combine(Machine.DataFolder, "error.log");
                Console.WriteLine($"seed {seed}: the game has ended in {GetDate(hub)}: {(File.Exists(errors) ? File.ReadAllText(errors) : "no error")}");
                return false;
            }
        }
        Console.WriteLine($"seed {seed}: {Years} years in {frames} frames, {UserData.GetInstance().tenantList_.Size()} facilities, {hub.courseList_.Size()} holes, rank {UserData.GetInstance().townRank_}, {hub.save_.lngs[AppData.SAVEL_MONEY]:N0} G");
        return true;
    }

    static int GetWeek(AppData hub) => hub.save_.ints[AppData.SAVEI_YEAR] * 48 + hub.save_.ints[AppData.SAVEI_MONTH] * 4 + hub.save_.ints[AppData.SAVEI_WEEK];
    static string GetDate(AppData hub) => $"year {hub.save_.ints[AppData.SAVEI_YEAR] + 1}, month {hub.save_.ints[AppData.SAVEI_MONTH] + 1}";

    /// <summary>Takes something in hand that the resort can build, and goes to a place. Whether it gets built is up to the next taps.</summary>
    static void Build(AppData hub, Random chance)
    {
        var rows = Array.FindAll(hub.tenantData_, row => row.state_ != TenantData.STATE_UNFINDED && row.Check(TenantData.FLAG_BUILDABLE));
        TenantData.tenantBuildId = rows[chance.Next(rows.Length)].id_;
        TenantData.tenantBuildRotate = chance.Next(4);
        TenantData.ChangeTBMode(TenantData.TBMODE_B_TENANT);
        hub.frmGame_.ChangeState(GameForm.STATE_BUILD);
        var place = Map.MAPCHIP_SPOS[chance.Next(5, 45)][chance.Next(8, 40)];
        hub.frmGame_.Set_cameraPosition(place[0] + 30, place[1] - 15);
        Press(Key.Return);
        Press(Key.Return);
    }

    static void Act(AppData hub, Random chance)
    {
        // It likes the game too much to leave it.
        if (SubForm.Is_topSubForm(SubForm.TYPE_SYSTEM_MENU))
        {
            Press(Key.Escape);
            return;
        }
        if (chance.Next(4) == 0)
        {
            Press(keys[chance.Next(keys.Length)]);
            return;
        }
        Tap(chance, chance.Next(Machine.Window.Width), chance.Next(Machine.Window.Height));
    }
}
