namespace Larkmoor.Tests.Game;

/// <summary>A new game whose golf side is a bare meadow, to draw holes on: one sign a tile, the far row first.</summary>
sealed class Meadow : IDisposable
{
    /// <summary>Lower left corner of the land that is open from the start. It is 25 tiles wide and 16 high.</summary>
    public const int Left = 10, Bottom = 17;

    public readonly HubStage Stage = new();

    public AppData Hub => Stage.Hub;
    public UserData Player => UserData.GetInstance();

    public Meadow()
    {
        Stage.StartGame();
        // What may be built where depends on the tool in hand, and the test before may have left one there.
        TenantData.tenantBuildMode = TenantData.TBMODE_B_TENANT;
        Hub.courseList_.RemoveAllElements();
        foreach (var tile in Hub.mapchip_.Skip(Bottom).SelectMany(row => row))
        {
            if (tile.tenant_ != null)
                Player.tenantList_.RemoveElement(tile.tenant_);
            tile.Init();
            tile.Set_mapchipDataId(MapchipData.data_basePlainData.id_, Mapchip.DATALAYER_GROUND1, 0);
            tile.Change_state(tile.Get_groundState());
        }
        Hub.map_.Set_clubHouseWallInfo();
        Hub.map_.Proc_updateMapchip(false);
    }

    /// <summary>Counted from the corner of the open land.</summary>
    public Mapchip this[int x, int y] => Hub.map_.Get_mapchip(Left + x, Bottom + y);

    /// <summary>
    /// Dot: grass, o: tree, f: fairway, g: green, s: bunker, w: pond, #: bridge over it, =: cart path, +: footpath, t: tee,
    /// M: a facility of four tiles by its near right one.
    /// </summary>
    public void Draw(params string[] rows)
    {
        for (var y = 0; y < rows.Length; y++)
        {
            for (var x = 0; x < rows[y].Length; x++)
                Lay(this[x, rows.Length - 1 - y], rows[y][x]);
        }
    }

    public void Lay(Mapchip tile, char sign)
    {
        switch (sign)
        {
            case 'o':
                tile.Set_mapchipDataId(FindTile(MapchipData.SPPROCTYPE_EXTENDAREA_TREE), Mapchip.DATALAYER_TOP, 0);
                tile.Change_state(tile.Get_groundState());
                break;
            case 't':
                tile.Set_mapchipDataId(MapchipData.data_golf_startPos.id_, MapchipData.data_golf_startPos.layerId_, 0);
                break;
            case 'M':
                TenantData.Build(tile.address_, Find(row => row.IsSpProc(TenantData.SPPROCTYPE_DATA_TENANT_MOUNTAIN)), 0, false, false);
                break;
            case '#':
                Lay(tile, 'w');
                TenantData.Build(tile.address_, Find(row => row.type_ == TenantData.TYPE_BRIDGE), 0, false, false);
                break;
            case not ('.' or ' '):
                tile.Build_road(sign switch
                {
                    'f' => Find(row => row.IsSpProc(TenantData.SPPROCTYPE_FAIRWAY)),
                    'g' => TenantData.Get_baseGreenData().id_,
                    's' => Find(row => row.IsSpProc(TenantData.SPPROCTYPE_BUNKER)),
                    'w' => Find(row => row.IsSpProc(TenantData.SPPROCTYPE_TENANT_RIVER)),
                    '=' => TenantData.data_publicRoad.id_,
                    '+' => TenantData.data_road.id_,
                    _ => throw new ArgumentException($"Nothing is drawn as '{sign}'."),
                });
                break;
        }
    }

    int Find(Predicate<TenantData> match) => Array.FindIndex(Hub.tenantData_, match);
    int FindTile(int bit) => Array.FindIndex(Hub.mapchipData_, row => row.IsSpProc(bit));

    /// <summary>Tee and pin as in a drawing.</summary>
    public Course AddHole((int X, int Y) tee, (int X, int Y) pin)
    {
        var hole = Course.Generate_course();
        hole.Set_courseMain_test(Left + tee.X, Bottom + tee.Y, Left + pin.X, Bottom + pin.Y, false);
        return hole;
    }

    public void Refresh(bool tellsPlayer = false) => Hub.map_.Proc_updateMapchip(tellsPlayer);

    /// <summary>The tiles of a hole, drawn as x.</summary>
    public string[] Show(Course hole, int width, int height) =>
    [
        .. Enumerable.Range(0, height).Select(row =>
            string.Concat(Enumerable.Range(0, width).Select(x => hole.mapchipList_.Contains(this[x, height - 1 - row]) ? 'x' : '.')))
    ];

    public void Dispose() => Stage.Dispose();
}
