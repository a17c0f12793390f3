using data;
using game;
using main;
using vanto.nexa.graphics;

namespace Larkmoor.Bench;

/// <summary>
/// A picture of the whole view at 1280 x 720, over a club house full of shops: the ground is kept as meshes and only moved.
/// Compared with a picture that draws the ground anew.
/// </summary>
static class MapBench
{
    public static void Run()
    {
        var hub = NewGame.Open();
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
