using data;
using game;
using main;

namespace Larkmoor.Bench;

/// <summary>
/// Ways over the whole map, compared with the search as one would first write it, and what a change of the map costs when the
/// resort has all its holes.
/// </summary>
static class PathBench
{
    const int HolesAcross = 6, HoleRows = 3, HoleWidth = 7, HoleHeight = 11, FirstRow = 17;

    public static void Run()
    {
        var hub = NewGame.Load();
        var start = hub.map_.Get_mapchip(hub.map_.appearPoint_[0][0], hub.map_.appearPoint_[0][1]);
        var (guest, search, plain) = (new Character2(), RouteSearch.GetInstance(), new LinearSearch(hub.mapchip_));
        // Rounds enough for the runtime to optimise both. Home, from where guests come in: nothing is closed, so the search covers all that can be reached.
        var found = Measure.Time(() => search.RouteSearchMain(guest, start, Character2.GOTYPE_GOHOME, int.MaxValue), 3000);
        var scanned = Measure.Time(() => plain.Run(LinearSearch.Kind.Main, start, -1, Character2.GOTYPE_GOHOME), 200);
        var garbage = Measure.Garbage(() => search.RouteSearchMain(guest, start, Character2.GOTYPE_GOHOME, int.MaxValue));
        var reached = hub.mapchip_.Sum(row => row.Count(tile => tile.cost_ != int.MaxValue));
        Console.WriteLine($"ways to {reached} tiles: {scanned / found:F1} times as fast as a plain search ({found:F0} µs, {scanned:F0} µs),"
            + $" {garbage} bytes of garbage");

        BuildHoles(hub);
        var edit = Measure.Time(() => hub.map_.Proc_updateMapchip(true), 100);
        Console.WriteLine($"a change of the map with {Course.Get_availableCourseNum()} holes: {edit / 1000:F2} ms");
    }

    /// <summary>As many as a resort can have, with roads around them.</summary>
    static void BuildHoles(AppData hub)
    {
        hub.courseList_.RemoveAllElements();
        var kinds = new[] { TenantData.Get_iconFirstData(TenantData.ICONTYPE_FAIRWAY), TenantData.Get_baseGreenData(), TenantData.Get_iconFirstData(TenantData.ICONTYPE_BANKER) };
        foreach (var tile in hub.mapchip_.Skip(FirstRow).SelectMany(row => row))
        {
            tile.Init();
            tile.Set_mapchipDataId(MapchipData.data_basePlainData.id_, Mapchip.DATALAYER_GROUND1, 0);
            var (x, y) = (tile.address_[0] % HoleWidth, (tile.address_[1] - FirstRow) % HoleHeight);
            tile.Build_road(x == 0 || y == 0 ? TenantData.data_publicRoad.id_ : kinds[0].id_);
            if (x is > 2 and < 6 && y is > 6 and < 10)
                tile.Build_road(kinds[1].id_);
            else if (x == 1 && y % 3 == 0)
                tile.Build_road(kinds[2].id_);
        }
        hub.map_.Set_clubHouseWallInfo();
        for (var i = 0; i < HolesAcross * HoleRows; i++)
        {
            var (x, y) = (i % HolesAcross * HoleWidth, FirstRow + i / HolesAcross * HoleHeight);
            Course.Generate_course().Set_courseMain_test(x + 4, y + 2, 0, 0, true);
        }
        hub.map_.Proc_updateMapchip(true);
    }
}
