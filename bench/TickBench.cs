using System.Diagnostics;
using game;
using main;

namespace Larkmoor.Bench;

/// <summary>A year of a resort where nobody builds anything, and what each tick of it costs beside a bare walk over the map's tiles.</summary>
static class TickBench
{
    public static void Run()
    {
        var hub = PathBench.StartGame();
        var state = UserData.GetInstance();
        var begin = Stopwatch.GetTimestamp();
        for (var month = 0; month < 12; month++)
        {
            hub.save_.ints[AppData.SAVEI_MONTH] = month;
            for (state.paramI_[UserData.PARAMI_MONTHFRAME] = 0; state.paramI_[UserData.PARAMI_MONTHFRAME] < AppData.MONTH_FRAME; state.paramI_[UserData.PARAMI_MONTHFRAME]++)
            {
                state.Update_allState();
                state.Update();
                state.Update_timeBar(1);
            }
        }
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
