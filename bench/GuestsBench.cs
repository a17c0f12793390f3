using System.Diagnostics;
using game;
using Larkmoor.Host;

namespace Larkmoor.Bench;

/// <summary>Half a game year of a crowded resort where ways are torn up all the time; then what its guests cost beside a bare tick.</summary>
static class GuestsBench
{
    const int Ticks = 50_000;

    public static void Run()
    {
        var hub = NewGame.Load();
        var state = UserData.GetInstance();
        state.Set_appearCnt_chara(int.MaxValue);
        var bare = Measure.Time(state.Update, 3000);

        var begin = Stopwatch.GetTimestamp();
        var holeOuts = new RoadWorks(1).Run(Ticks);
        var time = Stopwatch.GetElapsedTime(begin);
        Console.WriteLine($"road works: nobody got lost in {Ticks} ticks and {time.TotalSeconds:F1} s, {holeOuts} holes were finished");

        // Nobody new comes: newcomers need memory.
        state.Set_appearCnt_chara(int.MaxValue);
        var guests = hub.guestList_.Size();
        var busy = Measure.Time(state.Update, 500);
        var garbage = Measure.Garbage(state.Update);
        Console.WriteLine($"{guests} guests: a tick takes {busy / bare:F1} times as long as without any ({busy:F0} µs), {garbage} bytes of garbage");
    }
}
