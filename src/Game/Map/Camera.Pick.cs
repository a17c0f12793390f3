/*
 * Finds the guest or facility at a place in map pixels and keeps it in cursorChara_ or
 * cursorTenant_, which the drawing and the bottom bar go by. Collision tries the balloons first,
 * then guests, then for a mouse the pictures of shops, and last the tile on the ground; the first
 * hit wins. The helpers leave the selection alone when they miss, so Collision clears it
 * beforehand.
 */
namespace game;

// What lies under the pointer.
partial class Camera
{
    /// <summary>The pointer is so wide when it looks for balloons.</summary>
    const int PointerSize = 8;

    static readonly Vector<Character2> hitList = new();

    /// <summary>Selects the guest or the facility at a place in map pixels.</summary>
    public void Collision(int sx, int sy)
    {
        var isMouse = GameCursor.IsMouseCursor();
        if (apdat_.frmGame_.state_ != GameForm.STATE_MAIN || FormManager.GetInstance().GetCurrentForm()?.id_ != AppData.FORMID_GAME)
            return;
        // Without a mouse a selected guest is kept until a key, ForgetGuest or the end of a chase
        // lets go of him, and nothing new is picked once the cursor has timed out.
        if (!isMouse && (cursorChara_ != null || cursorCnt_ >= CURSOR_MAX))
            return;
        cursorTenant_ = null;
        if (isMouse)
            cursorChara_ = null;
        if (Proc_updateTouchGetBonusItemTenant(sx, sy) || Proc_updateTouchChara(sx, sy, 20, 18))
            return;
        // Keys move over tiles, a pointer over pictures.
        if (isMouse && FindTileInSight(sx, sy, IsShop) is { } shop)
        {
            cursorTenant_ = shop.tenant_;
            return;
        }
        ConvertScreenToAddress(sx, sy, temp_s);
        if (apdat_.map_.Get_mapchip(temp_s[0], temp_s[1])?.tenant_ is not { } tenant)
            return;
        var kind = tenant.Get_tenantData();
        // Large things on the golf land would be in the way of everything else.
        if (IsSelectable(kind) && (Map.Is_inClubHouse(temp_s[0], temp_s[1]) || kind.mapchipPattern_ != TenantData.MAPCHIPPATTERN_2_2))
            cursorTenant_ = tenant;
    }

    static bool IsShop(Mapchip tile) =>
        tile.tenant_ is { } tenant && Map.Is_inClubHouse(tile.address_[0], tile.address_[1]) && IsSelectable(tenant.Get_tenantData());

    /// <summary>The tile of the thing that is seen at a place: it may stand some tiles farther down.</summary>
    public static Mapchip FindTileInSight(int sx, int sy, Predicate<Mapchip> isWanted)
    {
        // Map y goes up, so subtracting the height looks at tiles lower on the screen. It begins
        // 75 pixels down, two and a half tiles, because what stands farther down is in front and
        // hides what is behind. Height 0 is not tried; Collision looks at the ground itself
        // afterwards.
        const int Highest = 75, Step = 3;
        for (var height = Highest; height > 0; height -= Step)
        {
            ConvertScreenToAddress(sx, sy - height, temp_s);
            if (apdat_.map_.Get_mapchip(temp_s[0], temp_s[1]) is not { } tile || !isWanted(tile))
                continue;
            // This still needs the address in temp_s, so isWanted must not call a conversion that
            // writes there. The picture's y goes down: for a corner at y 100 and a pointer at 130,
            // it is asked about -30.
            var corner = Map.MAPCHIP_SPOS[temp_s[1]][temp_s[0]];
            if (tile.Get_mapchipData(Mapchip.DATALAYER_TOP)?.IsSeenAt(tile.Get_mapchipFrame(Mapchip.DATALAYER_TOP), sx - corner[0], corner[1] - sy) == true)
                return tile;
        }
        return null;
    }

    static bool IsSelectable(TenantData kind) =>
        kind.type_ is TenantData.TYPE_MAPOBJ or TenantData.TYPE_TENANT or TenantData.TYPE_RESIDENT or TenantData.TYPE_PORT;

    /// <summary>Selects a facility by what floats above it: presents, then the mark of a new level, then sign boards.</summary>
    public bool Proc_updateTouchGetBonusItemTenant(float sx, float sy)
    {
        // Three passes, so that a present on any facility comes before a level mark on any other.
        // In a single loop the order of the list would decide.
        foreach (var tenant in udat_.tenantList_)
        {
            var presents = tenant.paramI_[Tenant.PARAMI_TENANTUSE_GETBONUS_HAVENUM];
            if (presents == 0)
                continue;
            var (x, y) = GetCenter(tenant);
            // One present gives a width of 46, from x + 7 to x + 53. From two on there is room for
            // the number as well: if GetFig gives 1, the width is 46 + 8 + 13 = 67.
            var width = 46 + (presents >= 2 ? AppData.GetFig(presents) * 8 + 13 : 0);
            if (Select(tenant, sx, sy, x - width / 2 + 30, y + (tenant.tenantUserList_.IsEmpty() ? 53 : 83), width, 46))
                return true;
        }
        foreach (var tenant in udat_.tenantList_)
        {
            if (!tenant.Is_lvUpOk())
                continue;
            var (x, y) = GetCenter(tenant);
            if (Select(tenant, sx, sy, x - 10, y + 51, 81, 42))
                return true;
        }
        foreach (var tenant in udat_.tenantList_)
        {
            if (!tenant.Get_tenantData().Is_data_singBoard())
                continue;
            var (x, y) = GetCenter(tenant);
            if (Select(tenant, sx, sy, x + 6, y + 22, 48, 28))
                return true;
        }
        return false;
    }

    static (int X, int Y) GetCenter(Tenant tenant)
    {
        var center = tenant.Get_centerSpos();
        return (center[0], center[1]);
    }

    bool Select(Tenant tenant, float sx, float sy, int x, int y, int w, int h)
    {
        // Rectangles start at their left and upper edge, with y going up: a pointer at (100, 50)
        // covers 96 to 104 and 46 to 54.
        if (!GameUtil.ChRectHitRect(sx - PointerSize / 2, sy + PointerSize / 2, PointerSize, PointerSize, x, y, w, h, true))
            return false;
        cursorTenant_ = tenant;
        return true;
    }

    /// <summary>Selects the guest whose middle is nearest.</summary>
    public bool Proc_updateTouchChara(float sx, float sy, int addW, int addH)
    {
        hitList.RemoveAllElements();
        foreach (var guest in apdat_.guestList_)
        {
            if (guest.Check_gameFlag(Character2.GAMEFLAG_NOTDISP))
                continue;
            var (x, y) = (guest.screen_pos_[0], guest.screen_pos_[1]);
            if (!GameUtil.ChRectHitRect((int)sx - addW / 2, (int)sy + addH / 2, addW, addH, x - 7, y + 28, 14, 28, true))
                continue;
            // A guest's place is at his feet and he is 28 high, so his middle is 14 above. For a
            // guest at (100, 50) and a pointer at (103, 68) this gives -3 and -4, a distance of 5.
            var (dx, dy) = (x - sx, y + 14 - sy);
            guest.temp_dis = MathF.Sqrt(dx * dx + dy * dy);
            hitList.Add(guest);
        }
        if (hitList.IsEmpty())
            return false;
        GameUtil.ExchangeSort(hitList, static (a, b) => a.temp_dis < b.temp_dis);
        cursorChara_ = hitList.FirstElement();
        return true;
    }
}
