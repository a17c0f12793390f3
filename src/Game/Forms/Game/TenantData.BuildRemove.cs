namespace data;

partial class TenantData
{
    /// <summary>What the removal that the player is dragging will cost.</summary>
    public static int RD_AREACOST;

    /// <summary>Ticks between the guests who leave a removed facility.</summary>
    const int LeaveTime = 5;

    static readonly int[] RD_CPOS = new int[2];

    /// <param name="layer">Layer of the tile that the drag clears.</param>
    public static void DestructRoadFirstSelect(int[] address, int layer)
    {
        address.CopyTo(firstSelectAddress, 0);
        firstSelectLayer = layer;
    }

    /// <summary>Removes the facility on a tile. Whoever was inside goes elsewhere.</summary>
    /// <param name="effect">With smoke.</param>
    public static void Destruct_tenant(int[] address, bool effect)
    {
        if (apdat_.map_.Get_mapchip(address[0], address[1])?.tenant_ is not { } tenant)
            return;
        foreach (var tile in tenant.mapchips_)
            tile.Destruct_tenant(effect);
        udat_.tenantList_.RemoveElement(tenant);
        apdat_.map_.Proc_updateMapchip(true);
        apdat_.frmGame_.Set_allDraw(2);
        Update_tenantAroundBonus(effect);
        for (var i = 0; i < tenant.tenantUserList_.Size(); i++)
            SendAway(tenant.tenantUserList_.ElementAt(i), i * LeaveTime);
        apdat_.map_.Proc_fixBridgeRoute();
    }

    static void SendAway(Character2 guest, int wait)
    {
        guest.Off_gameFlag(Character2.GAMEFLAG_NOTDISP);
        if (guest.group_ is not { } group)
            return;
        // The others were out of sight with their leader, or sat beside him.
        foreach (var member in group.memberList_)
        {
            member.Off_gameFlag(Character2.GAMEFLAG_NOTDISP);
            member.paramI_[Character2.PARAMI_ADDDEPTH_SOFA] = 0;
        }
        group.Decide_nextAction(wait);
    }

    /// <summary>The piece that a drag removes, or -1.</summary>
    static int GetPieceToRemove() =>
        apdat_.map_.Get_mapchip(firstSelectAddress[0], firstSelectAddress[1])?.Get_mapchipDataId(firstSelectLayer) ?? -1;

    /// <summary>Removes from the rectangle whatever equals the first selected piece.</summary>
    /// <param name="effect">The player clears it away; else it only moves.</param>
    /// <returns>Tiles that changed.</returns>
    public static int Destruct_road(int[] address_end, bool effect)
    {
        var (piece, tiles) = (GetPieceToRemove(), Get_dragMapchipList(address_end, TBMODE_D_ROAD2, -1));
        foreach (var tile in tiles)
        {
            tile.Destruct_road(effect);
            if (piece == -1)
                continue;
            if (tile.paramI_[Mapchip.PARAMI_NATUREP_BONUS] > 0)
                TellOfNaturePoints(piece);
            tile.Add_destructNaturePoint();
        }
        apdat_.map_.Proc_updateMapchip(true);
        if (effect)
            udat_.Add_popular_regist(-tiles.Size(), true, PopularFromBuild);
        return tiles.Size();
    }

    /// <summary>Once in a game.</summary>
    static void TellOfNaturePoints(int piece)
    {
        if (!apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_DESTRUCT_GET_NATUREP) && apdat_.mapchipData_[piece].Get_tenantData() is { } kind)
            apdat_.ExecEvent(AppData.EVENT_INIT_DESTRUCT_GET_NATUREP,
                $"{kind.Get_name(true)}\t<pic=goo2>{UserData.RESEARCHP_NAME[UserData.RESEARCHP_NATURE]}", null);
    }

    /// <summary>Marks what a drag will remove.</summary>
    public static void Draw_destructArea(Graphics g, int[] address_end)
    {
        var tiles = Get_dragMapchipList(address_end, TBMODE_D_ROAD2, -1);
        foreach (var tile in tiles)
        {
            Camera.ConvertScreenToCamera(Map.MAPCHIP_SPOS[tile.address_[1]][tile.address_[0]], RD_CPOS);
            Draw_buildRoad(g, RD_CPOS[0], RD_CPOS[1]);
        }
        apdat_.frmGame_.Draw_buildSelectEffect(g, address_end[0], address_end[1]);
        if (Map.Is_inMap(address_end[0], address_end[1]))
            RD_AREACOST = tiles.Size() * DESTRUCT_COST;
    }
}
