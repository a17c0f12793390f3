/*
 * Fills the hub's list with the pictures that have to be chosen anew in each frame.
 * Draw_dynamicRender goes through tiles, then tenants, then courses, then doors, and the Insert
 * methods work out image, frame and depth for each. For tiles, IsInView gives the place in the
 * view and a depth free of the camera, both by way of the shared array draw_dpos, so results are
 * copied out before the next call. Water is split with the still layer: at high quality it is
 * drawn here and left out there.
 */
namespace game;

// What changes from frame to frame: water, building sites, food on tables, lines around holes, doors. Only what lies in the
// view is put on the list.
partial class Map
{
    // Depths against those of the tile.
    const int DepthOfWater = -300;
    /// <summary>
    /// Larger depths lie in front. The site has the same 15 as DepthOfObject in the still layer,
    /// and the builder at 16 comes just before it.
    /// </summary>
    const int DepthOfSite = 15;
    const int DepthOfBuilder = 16;
    const int DepthOfFood = 16;
    const int DepthOfStockMark = 17;
    const int DepthOfLine = -64;
    /// <summary>
    /// One more than DepthOfLine, so on the same side of a tile this line covers that of the
    /// selected course.
    /// </summary>
    const int DepthOfCompeLine = -63;
    const int DepthOfAura = 15;

    /// <summary>How far a leaf of a door moves, in the world.</summary>
    const int LeafWidth = 60;

    /// <summary>Height that a tile takes at least.</summary>
    const int TileHeight = 29;

    /// <summary>
    /// The order is tied to the aura pictures, which are counted up from
    /// RESQUILLONCOM_IMG_AURA_LEFT by the index here. The first two sides are also sorted behind
    /// the last two.
    /// </summary>
    static readonly int[] SideOfAura = [Mapchip.SIDELINEFLAG_LEFT, Mapchip.SIDELINEFLAG_UP, Mapchip.SIDELINEFLAG_DOWN, Mapchip.SIDELINEFLAG_RIGHT];

    /// <summary>
    /// Scratch for InsertLeaf, which overwrites it for each leaf; nothing may hold on to it between
    /// calls.
    /// </summary>
    static readonly Vector3D door_gpos = new();

    /// <summary>
    /// With 30 ticks for a phase, frames 0 to 29 give 0 and 30 to 59 give 1; frame 75 leaves 15
    /// after the remainder by 60 and gives 0 again.
    /// </summary>
    public int Get_lakeAnimePattern() => udat_.frame_ % (2 * LAKE_ANIME_TIME) / LAKE_ANIME_TIME;

    public void Draw_dynamicRender(Graphics g)
    {
        // Draw_staticRender asks the same question and leaves the water out when the answer is
        // yes. If the quality changes and the still layer is not drawn again, water shows twice or
        // not at all.
        var isHighQuality = apdat_.Is_qualityDraw();
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                tile.Draw_golfTest(g);
                // Phase two brings its own image, but the frame still comes from the tile, so both
                // phases keep the same shape of shore.
                if (isHighQuality && GetMovingWater(tile) is { } water && IsInView(tile, out var x, out var y, out var depth))
                    Insert(AppData.GOBJTYPE_MAPCHIP, depth + DepthOfWater, water.img_, water.seb_, tile.Get_mapchipFrame(WaterLayer), x, y);
            }
        }
        if (isHighQuality)
            InsertWaterJoints();
        foreach (var tenant in udat_.tenantList_)
        {
            // A tenant under construction shows only the site here, and InsertLayers leaves out
            // its top layer for as long.
            if (tenant.state_ == Tenant.STATE_BUILD)
                InsertBuildingSite(g, tenant);
            else
                InsertGoods(tenant);
        }
        if (Course.Get_selectCourse() is { } selected)
            InsertLines(selected);
        foreach (var course in apdat_.courseList_)
        {
            if (course.Is_compeCourse())
                InsertCompeLines(course);
        }
        foreach (var course in apdat_.courseList_)
        {
            if (course.paramI_[Course.PARAMI_EFF_AURACNT] != 0)
                InsertAura(course);
        }
        Draw_autoDoor(g);
    }

    /// <param name="x">Place in the view.</param>
    /// <param name="depth">By which the tile is sorted; it does not change with the camera.</param>
    /// <param name="pictureHeight">Of a picture that stands up from the tile.</param>
    static bool IsInView(Mapchip tile, out int x, out int y, out int depth, int pictureHeight = TileHeight)
    {
        // The table is indexed by row first, while address_ holds x first.
        var place = MAPCHIP_SPOS[tile.address_[1]][tile.address_[0]];
        Camera.ConvertScreenToCamera_dynamicRender(place, draw_dpos);
        // Taken before the camera's offset is added, so that a tile keeps its order against others
        // while the view scrolls.
        depth = draw_dpos[1];
        (x, y) = (draw_dpos[0] - (int)Camera.pos.x_, draw_dpos[1] + (int)Camera.pos.y_);
        // The foot of the picture stays at the tile, so extra height only moves the top up: a
        // picture 60 high starts at y - 31, one of 29 at y itself. Without this, tall pieces would
        // vanish while their upper part is still in the view.
        return IsInView(x, y, STEP_W, TileHeight, y - pictureHeight + TileHeight);
    }

    /// <summary>
    /// Boxes that only touch the edge of the view count as inside.
    /// </summary>
    static bool IsInView(int x, int y, int w, int h, int top) => x + w >= GameForm.VIEW_X && GameForm.VIEW_X + GameForm.GAME_VIEW_W >= x
        && y + h >= GameForm.VIEW_Y && GameForm.VIEW_Y + GameForm.GAME_VIEW_H >= top;

    static int WaterLayer => MapchipData.data_golf_lake_base.layerId_;

    /// <summary>The phase that the water shows now; null for a tile without any.</summary>
    MapchipData GetMovingWater(Mapchip tile)
    {
        var water = tile.Get_mapchipData(WaterLayer);
        // The comparison with true covers both a tile without a piece on this layer and a piece
        // that does not move.
        if (water?.IsSpProc(MapchipData.SPPROCTYPE_LAKE_ANIME) != true)
            return null;
        // Phase 0 is the tile's own piece; for phase 1, lakeAnimeDataId_ is the index of the other
        // piece in mapchipData_.
        return Get_lakeAnimePattern() == 0 ? water : apdat_.mapchipData_[water.lakeAnimeDataId_];
    }

    void InsertWaterJoints()
    {
        for (var row = apdat_.mapchip_.Length - 1; row >= 0; row--)
        {
            foreach (var tile in apdat_.mapchip_[row])
            {
                // The still layer skips joints of moving water, so they are added here, with the
                // piece of the current phase.
                if (tile.is4Ground_ && GetMovingWater(tile) is { } water
                    && IsInView(tile, out var x, out var y, out var depth, apdat_.resMapChip_.img[water.img_].height_))
                    InsertJoint(water, x, y, depth);
            }
        }
    }

    /// <summary>The mark of an empty shop; food on a table.</summary>
    void InsertGoods(Tenant tenant)
    {
        var kind = tenant.Get_tenantData();
        if (tenant.Is_stock0())
        {
            // The mark hangs on the base tile alone, however many tiles the tenant has, and is
            // centred on the tile's width.
            var (base_, mark) = (Get_mapchip(tenant.baseAddress_[0], tenant.baseAddress_[1]), apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_TENANT_STOCK0]);
            if (IsInView(base_, out var x, out var y, out var depth, mark.height_))
                Insert(AppData.GOBJTYPE_GOLFCOM_IMG, depth + DepthOfStockMark, AppData.RESGOLFCOM_IMG_TENANT_STOCK0, 0, 0,
                    x - mark.width_ / 2 + STEP_W / 2, y - (MyFormBase.Zh_CN() ? 23 : 20));
        }
        if (kind.role_ != TenantData.ROLE_TABLEEAT || tenant.Get_tableItemData() is not { } food)
            return;
        for (var i = 0; i < tenant.mapchips_.Length; i++)
        {
            if (!tenant.Is_tableItemDrawAble(i))
                continue;
            var (tile, offset) = (tenant.mapchips_[i], Tenant.Get_tableFoodOffPos(kind.mapchipPattern_, tenant.Get_rotate(), i));
            // Called only for the place and depth. The test that counts is the next one, with a
            // box of 20 by 20 for the small picture.
            IsInView(tile, out var x, out var y, out var depth);
            if (!IsInView(x, y, 20, 20, y))
                continue;
            var piece = tile.Get_mapchipData(-1);
            // The same sum as InsertLayers makes for a tenant's piece, but with 16 in place of 15,
            // which puts the food just above the table.
            Insert(AppData.GOBJTYPE_GOLFCOM_SEB, depth + piece.depth_ + GetAddDepth(piece, tenant.Get_rotate()) + DepthOfFood,
                food.iconParam_[0], food.iconParam_[0], food.iconParam_[1], x + offset[0], y + offset[1]);
        }
    }

    void InsertBuildingSite(Graphics g, Tenant tenant)
    {
        var (kind, stage) = (tenant.Get_tenantData(), GetBuildStage(tenant));
        foreach (var tile in tenant.mapchips_)
        {
            var piece = tile.Get_mapchipData(-1);
            // Without a picture there is no height for the view test, so the tile is logged and
            // passed over while the others go on.
            if (apdat_.resMapChip_.img[piece.img_] is not { } picture)
            {
                Log.Print($"■Map DynamicRender() mapchipData = {piece.Get_name()}, mapchipData.img_ = {piece.img_}");
                continue;
            }
            if (!IsInView(tile, out var x, out var y, out var depth, picture.height_))
                continue;
            Insert(AppData.GOBJTYPE_QUILLONCOM_SEB, depth + DepthOfSite, AppData.RESQUILLONCOM_IMG_BUILD_SITE, AppData.RESQUILLONCOM_SEB_BUILD_SITE, stage, x, y);
            DrawBuildAnimeChara(g, x, y, depth + DepthOfBuilder, tenant, kind, stage, tile.address_);
        }
    }

    static int GetBuildStage(Tenant tenant)
    {
        var (ticks, end) = (tenant.stateCnt_, tenant.buildTime_);
        // For a build time of 90, ticks 0 to 29 are stage 0, 30 to 59 stage 1, and from 60 on
        // stage 2. The later stage has to be tested first, as its ticks pass the earlier test too.
        return ticks >= 2 * end / 3 ? 2 : ticks >= end / 3 ? 1 : 0;
    }

    /// <summary>The builder with his hammer. A large facility has one, too.</summary>
    public void DrawBuildAnimeChara(Graphics g, int x, int y, int depth, Tenant tenant, TenantData kind, int stage, int[] address)
    {
        // The caller comes here for each tile in view, so a facility of several tiles lets only
        // its base tile through.
        if (kind.mapchipPattern_ != TenantData.MAPCHIPPATTERN_1_1 && (address[0] != tenant.baseAddress_[0] || address[1] != tenant.baseAddress_[1]))
            return;
        // He rests before the facility opens.
        var frame = tenant.stateCnt_ >= tenant.buildTime_ - 30 ? 0 : (udat_.frame_ % 23) switch
        {
            < 6 => 2,
            6 or 7 or 22 => 1,
            _ => 0,
        };
        // Stage 1 has its own three pictures, 3 to 5. At frame 28 the remainder by 23 is 5, which
        // gives picture 2, or 5 in stage 1.
        Insert(AppData.GOBJTYPE_GOLFCOM_SEB, depth, AppData.RESGOLFCOM_IMG_BUILD_CHARA, AppData.RESGOLFCOM_SEB_BUILD_CHARA, stage == 1 ? frame + 3 : frame,
            x + BACHARA_OFF[stage][0], y + BACHARA_OFF[stage][1]);
    }

    static void InsertLines(Course course)
    {
        foreach (var tile in course.mapchipList_)
        {
            if (tile.sideLineFlag_ == 0 || !IsInView(tile, out var x, out var y, out var depth))
                continue;
            // The side serves three times: as the flag to test, as the offset to its image, and as
            // a small step in depth that keeps the lines of one tile in a fixed order. Renumbering
            // the constants would mix up the pictures.
            for (var i = Mapchip.SIDELINEFLAG_UP; i <= Mapchip.SIDELINEFLAG_DOWN_LEFT; i++)
            {
                if (tile.Check_sideLineFlag(i))
                    Insert(AppData.GOBJTYPE_GOLFCOM_SEB, depth + i + DepthOfLine, AppData.RESGOLFCOM_IMG_COURSE_LINE_UP + i, AppData.RESGOLFCOM_SEB_COURSE_LINE, 0, x, y);
            }
        }
    }

    static void InsertCompeLines(Course course)
    {
        foreach (var tile in course.mapchipList_)
        {
            // Uses a flag word of its own, so a tile can carry this line and that of the selected
            // course at once.
            if (tile.paramI_[Mapchip.PARAMI_SIDELINE_COMPE] == 0 || !IsInView(tile, out var x, out var y, out var depth))
                continue;
            for (var i = Mapchip.SIDELINEFLAG_UP; i <= Mapchip.SIDELINEFLAG_DOWN_LEFT; i++)
            {
                if (tile.Check_sideLineFlag_compe(i))
                    Insert(AppData.GOBJTYPE_GOLFCOM_SEB, depth + i + DepthOfCompeLine, AppData.RESGOLFCOM_IMG_COMPE_LINE_UP + i, AppData.RESGOLFCOM_SEB_COURSE_LINE, 0, x, y);
            }
        }
    }

    /// <summary>The edge of the hole glows.</summary>
    static void InsertAura(Course course)
    {
        // Asked once for the whole course, so that all its edges glow in step.
        course.Set_tenantAuraInfo(out var frame, out _);
        foreach (var tile in course.mapchipList_)
        {
            if (tile.sideLineFlag_ == 0 || !IsInView(tile, out var x, out var y, out var depth))
                continue;
            depth += tile.Get_mapchipData(-1).depth_ + DepthOfAura;
            for (var i = 0; i < SideOfAura.Length; i++)
            {
                // Left and up go one behind the piece's depth plus 15, down and right one before
                // it.
                if (tile.Check_sideLineFlag(SideOfAura[i]))
                    Insert(AppData.GOBJTYPE_QUILLONCOM_SEB, depth + (i < 2 ? -1 : 1), AppData.RESQUILLONCOM_IMG_AURA_LEFT + i,
                        AppData.RESQUILLONCOM_SEB_AURA_LEFT + i, frame, x, y);
            }
        }
    }

    /// <summary>Both leaves of every door slide aside as it opens.</summary>
    public void Draw_autoDoor(Graphics g)
    {
        var top = Get_autoDoorTopY();
        foreach (var door in autoDoorList_)
        {
            var (x, y) = (door[AUTODOOR_INDEX_ADDRESS_X], door[AUTODOOR_INDEX_ADDRESS_Y]);
            var closed = Math.Clamp(door[AUTODOOR_INDEX_DOORCNT], 0, AUTODOOR_OPENTIME);
            // Closed (10) gives 0, half open (5) gives -30, open (0) gives -60. The left leaf adds
            // this and the right one subtracts it, so they part evenly.
            var slide = closed * LeafWidth / AUTODOOR_OPENTIME - LeafWidth;
            var isTop = y == top;
            InsertLeaf(TileSize * x + 159 + slide, y, closed, isTop ? -18 : 0, isTop ? -28 : 0);
            InsertLeaf(TileSize * (x + 1) + 131 - slide, y, closed, isTop ? -14 : 4, isTop ? -12 : 0);
        }
    }

    /// <param name="openDepth">How much further it moves back while it opens: in the top row it slides behind the wall.</param>
    static void InsertLeaf(int globalX, int y, int closed, int addDepth, int openDepth)
    {
        door_gpos.Set(globalX, 0, TileSize * y + 106);
        Camera.ConvertGlobalToCamera(door_gpos, draw_cpos);
        Camera.ConvertGlobalToCamera_dynamicRender(door_gpos, draw_dpos);
        // The last two terms cancel out when the door is closed. With openDepth -28 the leaf is
        // moved back by 0 at closed 10, by 14 at 5 and by 28 at 0.
        var depth = draw_dpos[1] + 10 + addDepth + openDepth - closed * openDepth / AUTODOOR_OPENTIME;
        InsertElse(AppData.RESIMAGEELSE_SEB_AUTODOOR, 0, draw_cpos[0], draw_cpos[1], depth);
    }
}
