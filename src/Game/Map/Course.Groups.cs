namespace game;

// Bunkers, roughs, greens and lakes of a hole: tiles with the same surface that touch. They go on beyond its edge.
partial class Course
{
    /// <summary>Those of the hole at work.</summary>
    static readonly Vector<Vector<Mapchip>> courseObjList = new();

    /// <summary>Tiles that a group has reached, its own and those around it.</summary>
    static readonly List<Mapchip> reached_ = [];
    static readonly Stack<Mapchip> spread_ = new();

    public void Set_courseObjMain()
    {
        courseObjList.RemoveAllElements();
        foreach (var tile in mapchipList_)
        {
            if (!tile.Check_gameFlag(Mapchip.GAMEFLAG_GOLF_WORKCHECK_COURSEOBJ2))
                AddGroups(tile);
        }
        // The marks are saved with the tiles: none may stay.
        foreach (var group in courseObjList)
        {
            foreach (var tile in group)
                tile.Off_gameFlag(Mapchip.GAMEFLAG_GOLF_WORKCHECK_COURSEOBJ2);
        }
    }

    void AddGroups(Mapchip tile)
    {
        for (var layer = Mapchip.DATALAYER_GROUND3; layer <= Mapchip.DATALAYER_GROUND2; layer++)
        {
            if (tile.Get_mapchipData(layer) is not { } piece)
                continue;
            if (layer == Mapchip.DATALAYER_GROUND2 && !piece.IsSpProc(MapchipData.SPPROCTYPE_GOLF_LAKE))
                return;
            var group = new Vector<Mapchip>();
            Set_courseObj(tile, piece.id_, ref group, layer);
            courseObjList.Add(group);
            foreach (var member in group)
                member.On_gameFlag(Mapchip.GAMEFLAG_GOLF_WORKCHECK_COURSEOBJ2);
            foreach (var seen in reached_)
                seen.Off_gameFlag(Mapchip.GAMEFLAG_GOLF_WORKCHECK_COURSEOBJ);
            reached_.Clear();
        }
    }

    /// <summary>Adds the tile and all that follow from it, each way to its end before the next.</summary>
    public void Set_courseObj(Mapchip mapchip, int dataId, ref Vector<Mapchip> mapchipList, int checkLayerId)
    {
        spread_.Push(mapchip);
        while (spread_.TryPop(out var tile))
        {
            if (tile.Check_gameFlag(Mapchip.GAMEFLAG_GOLF_WORKCHECK_COURSEOBJ))
                continue;
            tile.On_gameFlag(Mapchip.GAMEFLAG_GOLF_WORKCHECK_COURSEOBJ);
            reached_.Add(tile);
            if (tile.Get_mapchipDataId(checkLayerId) != dataId)
                continue;
            mapchipList.Add(tile);
            for (var i = tile.around_.Length - 1; i >= 0; i--)
            {
                if (tile.around_[i] is { } next)
                    spread_.Push(next);
            }
        }
    }
}
