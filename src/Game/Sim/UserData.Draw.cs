/*
 * Draws the moving things of the map in two passes. Draw_dynamicRender has vehicles, guests, balls
 * and holes put themselves on the drawing list. Draw_afterZSort takes the rest in a fixed order,
 * each step on top of the one before: the tenants' own pictures, the tiles in Course.sharedTiles_,
 * then the warnings. The work_ fields are scratch space that these methods share and refill on
 * each use.
 */
namespace game;

// What stands and walks on the map, each in its depth.
partial class UserData
{
    static readonly Vector<Tenant> work_drawTenantList = new();
    /// <summary>
    /// Each conversion overwrites it, so its two numbers must be used before the next one is made.
    /// </summary>
    static readonly int[] work_cpos = new int[2];
    static readonly Vector3D work_gpos = new();
    static readonly Func<Tenant, Tenant, bool> isHigher = static (a, b) => GetBaseY(a) > GetBaseY(b);

    /// <summary>Queues everything that moves.</summary>
    public void Draw_dynamicRender(Graphics g)
    {
        var hub = apdat_;
        foreach (var vehicle in hub.vehicleList_)
            vehicle.Draw_vehicle_insert(g);
        for (var i = 0; i < hub.guestList_.Size(); i++)
            hub.guestList_.ElementAt(i).Draw_charaObj_insert(g, i);
        foreach (var ball in hub.ballList_)
            ball.Draw_insert(g);
        foreach (var hole in hub.courseList_)
            hole.Draw_insert(g);
    }

    /// <summary>What lies over all of it: balloons of facilities, and warnings at holes that nobody can play.</summary>
    public void Draw_afterZSort(Graphics g)
    {
        // The sort works on a copy, so tenantList_ itself keeps its order.
        var tenants = work_drawTenantList;
        tenants.RemoveAllElements();
        foreach (var tenant in tenantList_)
            tenants.Add(tenant);
        GameUtil.ExchangeSort(tenants, isHigher);
        foreach (var tenant in tenants)
            tenant.Draw_dynamicRender_afterZSort(g);
        DrawSharedTiles(g);
        foreach (var hole in apdat_.courseList_)
            DrawWarnings(g, hole);
    }

    /// <summary>
    /// The table is read row first: address 1 is Y, address 0 is X, and the last index picks the Y
    /// of the place found.
    /// </summary>
    static int GetBaseY(Tenant tenant) => Map.MAPCHIP_SPOS[tenant.baseAddress_[1]][tenant.baseAddress_[0]][1];

    /// <summary>Red ground shines through what stands on it.</summary>
    static void DrawSharedTiles(Graphics g)
    {
        if (Course.sharedTiles_.IsEmpty())
            return;
        g.PushRenderMode(Graphics.OP_ADD, 210, 60);
        foreach (var tile in Course.sharedTiles_)
        {
            Camera.ConvertScreenToCamera(Map.MAPCHIP_SPOS[tile.address_[1]][tile.address_[0]], work_cpos);
            if (AppData.IsInGameView(work_cpos[0], work_cpos[1], AppData.SIZE_W, AppData.SIZE_H))
                apdat_.DrawSeb(g, work_cpos[0], work_cpos[1], apdat_.resQuillonCom_, AppData.RESQUILLONCOM_SEB_DESTRUCT_TILE, 0);
        }
        g.PopRenderMode();
    }

    static void DrawWarnings(Graphics g, Course hole)
    {
        var isCreating = hole.Is_creatingCourse();
        // Overlap counts only while the hole is being made, and then wins over a missing road:
        // with both flags set, the tee reads 重複中.
        var isOverlap = isCreating && hole.Check_gameFlag(Course.GAMEFLAG_OVERLAP);
        if (isOverlap || hole.Check_gameFlag(Course.GAMEFLAG_ROUTENG_OUT_START))
            DrawWarning(g, hole.StartAddress, isOverlap ? "重複中" : "道がない…");
        // A hole in the making gets its balloon at the pin whatever its route flags say.
        if (isCreating || hole.Check_gameFlag(Course.GAMEFLAG_ROUTENG_START_PIN | Course.GAMEFLAG_NONE_PIN))
            DrawWarning(g, hole.PinAddress, isCreating ? "コース作成中" : "道がない…");
    }

    static void DrawWarning(Graphics g, (int X, int Y) address, string text)
    {
        // A tee or pin that is not on the map, such as one at -1, -1, has no place to point at.
        if (!Map.Is_inMap(address.X, address.Y))
            return;
        Camera.ConvertGlobalToCamera(Map.GetGlobalPosFromAddress(address.X, address.Y, work_gpos), work_cpos);
        Course.Draw_fukidasi_cpos(g, work_cpos[0] - 2, work_cpos[1] - 60, Language.LT(text), false);
    }
}
