/*
 * Plays the game through SensiblePlayer and prints one table for each play, with a fresh Diary
 * every time. The player calls back with the current second, and the diary samples the state of
 * the game on each call. On its first look in a new January it prints the year that has ended and
 * sets Years, by which the callback knows when to stop. Close comes last, as it sums up the whole
 * play.
 */
using data;
using game;
using main;

namespace Larkmoor.Bench;

/// <summary>
/// Ten years of the resort with a sensible player, and with one who takes his time: how money, guests and ranks grow, and how long
/// they wait for something new. A number after the bench's name plays the game with that seed.
/// </summary>
static class PlayBench
{
    const int Years = 10;

    public static void Run()
    {
        var hub = NewGame.Open();
        // Without arguments the last entry is the program itself, which is no number, so the four
        // plays below run.
        if (Environment.GetCommandLineArgs()[^1] is var last && int.TryParse(last, out var seed))
        {
            Play(hub, seed, 10);
            return;
        }
        for (seed = 1; seed <= 3; seed++)
            Play(hub, seed, 10);
        // Seed 1 again, so that only the pause differs from the first play.
        Play(hub, 1, 30);
    }

    static void Play(AppData hub, int seed, int pause)
    {
        var player = new SensiblePlayer(hub);
        var diary = new Diary(hub, player);
        Console.WriteLine($"seed {seed}, does something every {pause} seconds\n{Diary.Head}");
        player.Play(seed, pause, second =>
        {
            diary.Look(second);
            return diary.Years == Years;
        });
        diary.Close();
    }
}

/// <summary>A line for each year, and when things were reached for the first time.</summary>
sealed class Diary(AppData hub, SensiblePlayer player)
{
    public const string Head = "year |     money | golf, shops, upkeep a month | guests known  pop. | rank holes shops | hearts nature | camp. comp. | new things, longest wait | idle money, hearts";

    readonly List<string> firsts = [];
    public int Years { get; private set; }
    /// <summary>
    /// A month of -1 means that nothing has been looked at yet. Write clears the yearly counts but
    /// leaves news, lastNews and heartsIdleSince, so a wait runs on over New Year.
    /// </summary>
    int month = -1, monthsInDebt, news, newsOfYear, lastNews, longestWait, guests, looks, idleMonths, heartsIdleSince, longestIdle;

    static UserData State => UserData.GetInstance();
    int Known => hub.characterData_.Count(row => row.state_ == CharacterData.STATE_FINDED);

    public void Look(int second)
    {
        (guests, looks) = (guests + hub.guestList_.Size(), looks + 1);
        // Only a new maximum is news: a count that falls and climbs back brings nothing.
        var count = hub.eventNum_.Count(times => times > 0) + hub.tenantData_.Count(row => row.state_ == TenantData.STATE_HAVE) + Known + player.Holes.Count();
        if (count > news)
        {
            // Known only when the wait ends: news at second 100 and again at 400 makes 300,
            // printed as 5.0 min.
            longestWait = Math.Max(longestWait, second - lastNews);
            (newsOfYear, news, lastNews) = (newsOfYear + count - news, count, second);
        }
        // Starts anew as long as the hearts don't exceed the next wish.
        if (State.researchPoint_[0] <= player.NextHeartWish)
            heartsIdleSince = second;
        longestIdle = Math.Max(longestIdle, second - heartsIdleSince);
        var (year, now) = (hub.save_.ints[AppData.SAVEI_YEAR], hub.save_.ints[AppData.SAVEI_MONTH]);
        if (now == month)
            return;
        // Stands before Write, so January's look still belongs to the year that has ended.
        idleMonths += player.Free > Math.Max(GetIncomeOfHalfYear(now), player.DearestWish) ? 1 : 0;
        if (now == 0 && month != -1)
            Write(year);
        month = now;
        monthsInDebt += hub.save_.lngs[AppData.SAVEL_MONEY] < 0 ? 1 : 0;
        string[] reached =
        [
            player.Shops > 0 ? "shop" : "", $"hole {player.Holes.Count()}", $"rank {State.townRank_}", hub.extendData_.Any(land => land.Is_finsh()) ? "land" : "",
            State.paramI_[UserData.PARAMI_ADVERTISENUM] > 0 ? "campaign" : "", State.paramI_[UserData.PARAMI_COMPENUM] > 0 ? "competition" : "",
        ];
        foreach (var goal in reached)
        {
            // Without the colon, a line for "rank 10" would pass for "rank 1". Month 3 of year 0
            // is noted as 4/1.
            if (goal != "" && !firsts.Exists(line => line.StartsWith(goal + ":", StringComparison.Ordinal)))
                firsts.Add($"{goal}: {now + 1}/{year + 1}");
        }
    }

    /// <summary>
    /// The six months before this one. For now = 2 the range is 8 to 13: 8 to 11 come from last
    /// year's records, 12 and 13 are months 0 and 1 of this year's.
    /// </summary>
    static long GetIncomeOfHalfYear(int now) => Enumerable.Range(now + 6, 6)
        .Sum(month => UserData.RECORD_INCOMELIST.Sum(kind => (long)State.records_[month < 12 ? 1 : 0][month % 12][kind][0]));

    /// <summary>The year has just ended: its books are those of the last year. The first one begins in April.</summary>
    void Write(int year)
    {
        var months = year == 1 ? 9 : 12;
        int Average(int kind, int cell) => State.records_[1].Sum(entries => entries[kind][cell]) / months;
        var (golf, shops) = (UserData.RECORD_ID_GOLF, UserData.RECORD_ID_TENANT);
        Console.WriteLine($"{year,4} | {hub.save_.lngs[AppData.SAVEL_MONEY],9:N0} | {Average(golf, 0),7:N0} {Average(shops, 0),8:N0} {Average(golf, 1) + Average(shops, 1),9:N0}  |"
            + $" {guests / looks,6} {Known,5} {State.Get_storePopular(),5} | {State.townRank_,4} {player.Holes.Count(),5} {player.Shops,5} |"
            + $" {State.researchPoint_[0],6} {State.researchPoint_[1],6} | {State.paramI_[UserData.PARAMI_ADVERTISENUM],5} {State.paramI_[UserData.PARAMI_COMPENUM],5} |"
            + $" {newsOfYear,10}, {longestWait / 60f:F1} min |"
            + $" {idleMonths,3} mo., {longestIdle / 60f:F1} min");
        (Years, newsOfYear, longestWait, guests, looks, idleMonths, longestIdle) = (year, 0, 0, 0, 0, 0, 0);
    }

    public void Close()
    {
        Console.WriteLine($"first {string.Join(", ", firsts)}; {monthsInDebt} months in debt");
        // Names just the first hole that has its tee but is still being made.
        if (hub.courseList_.FirstOrDefault(hole => hole.Is_creatingCourse() && hole.Is_setStartPos()) is { } plan)
            Console.WriteLine($"the hole with its tee at {plan.StartAddress} has never been finished");
    }
}
