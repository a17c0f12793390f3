using System.Diagnostics;
using game;
using main;

namespace Larkmoor.Bench;

/// <summary>A year of a resort where nobody builds anything, and what each tick of it costs beside a bare walk over the map's tiles.</summary>
static class TickBench
{
    public static void Run()
    {
        var hub = NewGame.Open();
        var state = UserData.GetInstance();
        var begin = Stopwatch.GetTimestamp();
        // What the year opens stays shut.
        for (var step = 0; step < 12 * AppData.MONTH_FRAME; step++)
            hub.frmGame_._update(0);
        var year = Stopwatch.GetElapsedTime(begin);

        var tick = Measure.Time(state.Update, 3000);
        var bare = Measure.Time(() => WalkTiles(hub), 3000);
        // Guests who come need memory: a long wait keeps them away.
        state.Set_appearCnt_chara(int.MaxValue);
        var garbage = Measure.Garbage(state.Update);
        Console.WriteLine($"an empty year: {year.TotalSeconds:F2} s; a tick: {tick / bare:F1} times a walk over the tiles ({tick:F1} µs, {bare:F1} µs),"
            + $" {garbage} bytes of garbage");
    }

    static void WalkTiles(AppData hub)
    {
        foreach (var row in hub.mapchip_)
        {
            foreach (var tile in row)
                tile.belongCourseObjId_ = -1;
        }
    }
}
