using data;
using form;
using game;
using Larkmoor.Host;
using Larkmoor.Host.Headless;
using main;
using vanto.nexa.graphics;
using vanto.nexa.ui;

namespace Larkmoor.Bench;

/// <summary>
/// A picture of the whole view at 1280 x 720, over a club house full of shops: the ground is kept as meshes and only moved.
/// Compared with a picture that draws the ground anew.
/// </summary>
static class MapBench
{
    public static void Run()
    {
        var hub = StartGame();
        FillClubHouse(hub);
        Camera.pos.Set(1000, -100, 0);
        Draw();

        var moved = Measure.Time(() =>
        {
            Camera.pos.Add(1, 0, 0);
            Draw();
            Camera.pos.Add(-1, 0, 0);
        });
        var (tiles, things) = (hub.mapchip_.Sum(row => row.Length), hub.gameObjectSize_[AppData.ZLIST_TMP]);
        var anew = Measure.Time(() =>
        {
            hub.frmGame_.Set_allDraw(1);
            Draw();
        }, 50);
        var garbage = Measure.Garbage(Draw);
        Console.WriteLine($"a picture of the map, {tiles} tiles and {things} things that move: {anew / moved:F1} times as fast as with the ground drawn anew"
            + $" ({moved:F0} µs, {anew:F0} µs), {garbage} bytes of garbage");
    }

    static void Draw()
    {
        Offscreen.UpdateAll();
        Offscreen.RenderAll();
    }

    /// <summary>The whole game on its main screen, with a clock that moves by hand.</summary>
    public static AppData StartGame()
    {
        (Machine.Clock, Machine.Window, Machine.System) = (new HandClock(), new HeadlessWindow(), new HeadlessSystem());
        Machine.ContentFolder = Path.Combine(AppContext.BaseDirectory, "Data");
        MainLoop.Start(new main.Main());
        var (hub, forms) = (AppData.GetInstance(), FormManager.GetInstance());
        Wait(() => forms.GetTopForm() == hub.frmTitle_ && forms.GetFormsNum() == 1);
        hub.NewGame(0, "bench", true, 0);
        // The story would open its own screens.
        Array.Fill(hub.eventNum_, 1);
        forms.ChangeCurrentForm(hub.frmGame_, false);
        Wait(() => forms.GetTopForm() == hub.frmGame_ && hub.frmGame_.IsAlive());
        return hub;

        static void Wait(Func<bool> isReached)
        {
            while (!isReached())
            {
                MainLoop.Step();
                MainLoop.WaitForNextFrame();
            }
        }
    }

    static void FillClubHouse(AppData hub)
    {
        var shops = hub.tenantData_.Where(row => row.type_ == TenantData.TYPE_TENANT && row.mapchipPattern_ == TenantData.MAPCHIPPATTERN_1_1
            && !row.Is_data_waitingPlace()).ToArray();
        var (left, right) = (Map.CLUBHOUSE_ADDRESS[0], Map.CLUBHOUSE_ADDRESS[1]);
        var count = 0;
        for (var y = right[1] + 1; y < left[1]; y += 2)
        {
            for (var x = left[0] + 1; x < right[0]; x += 2)
                TenantData.Build([x, y], shops[count++ % shops.Length].id_, count % 4, false, false);
        }
        hub.map_.Proc_updateMapchip(true);
    }
}
