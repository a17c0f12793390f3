/*
 * Puts the unmoving parts of the map on the hub's list: layers of tiles, walls, cliffs, mats,
 * overlays, ends of bridges, road joints and sign numbers. Draw_staticRender makes one pass for
 * each group, and each piece gets its depth from the y of its tile plus an offset for its kind, so
 * what stands lower on the screen comes in front. Places go through the shared array draw_cpos,
 * which GetCameraPlace copies into a tuple. Insert, InsertElse, GetAddDepth and the inner
 * InsertJoint serve the moving pictures as well.
 */
namespace game;

// The still layer: all that changes only when somebody builds. It is drawn once, with the camera at the origin, and then
// shown again and again where the camera looks. Pieces are put on the hub's list, which sorts them by depth.
partial class Map
{
    // Depths against those of the tile.
    const int DepthOfObject = 15;
    /// <summary>
    /// Bridges lie above roads at -100 and below objects at 15; their ends, at -58, come just above
    /// them.
    /// </summary>
    const int DepthOfBridge = -60;
    const int DepthOfCliff = -94;
    /// <summary>
    /// Just above the lowest ground at -400, and so under the other ground layers.
    /// </summary>
    const int DepthOfFloorMark = -397;
    const int DepthOfGround = -62;
    const int DepthOfOverlay = 22;
    const int DepthOfLowOverlay = 8;
    const int DepthOfBridgeEnd = -58;
    /// <summary>
    /// Added to the depth of the piece's layer, not to the tile alone: on the road layer it makes
    /// -100 + 35 = -65, above the road but under bridges.
    /// </summary>
    const int DepthOfJoint = 35;
    const int DepthOfPlate = 16;

    /// <summary>
    /// Scratch for the camera's conversions, here and in the moving part. Each conversion
    /// overwrites it, so read the values out at once.
    /// </summary>
    static readonly int[] draw_cpos = new int[2], draw_dpos = new int[2];

    /// <summary>Walls at the back lie behind what stands before them.</summary>
    public static int Get_addDepth_backWallLine() => -5;

    public void Draw_staticRender(Graphics g)
    {
        var isHighQuality = apdat_.Is_qualityDraw();
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                var (x, y) = GetCameraPlace(tile);
                InsertLayers(tile, x, y, isHighQuality);
                InsertWalls(tile, x, y);
                // Soil shows only along the two edges that face the viewer: row 0 takes the left
                // cliff, the last column the right one. The corner tile takes both.
                if (tile.address_[1] == 0)
                    InsertCliff(tile, x, y, 0);
                if (tile.address_[0] == row.Length - 1)
                    InsertCliff(tile, x, y, 1);
            }
        }
        foreach (var tenant in udat_.tenantList_)
            InsertFloorMark(tenant);
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
            {
                // The site is drawn with the moving pictures; overlays of the finished piece would
                // float above it.
                if (IsBuildingSite(tile))
                    continue;
                var (x, y) = GetCameraPlace(tile);
                InsertOverlays(tile, x, y);
                if (tile.bridgeFlag_ > 0)
                    InsertBridgeEnds(tile, x, y);
            }
        }
        for (var y = apdat_.mapchip_.Length - 1; y >= 0; y--)
        {
            foreach (var tile in apdat_.mapchip_[y])
                InsertJoint(tile, isHighQuality);
        }
        foreach (var course in apdat_.courseList_)
            InsertPlate(course);
    }

    static (int X, int Y) GetCameraPlace(Mapchip tile)
    {
        Camera.ConvertScreenToCamera(MAPCHIP_SPOS[tile.address_[1]][tile.address_[0]], draw_cpos);
        return (draw_cpos[0], draw_cpos[1]);
    }

    /// <summary>
    /// A tile without a tenant gives null, which equals no state, so it is not a site.
    /// </summary>
    static bool IsBuildingSite(Mapchip tile) => tile.tenant_?.state_ == Tenant.STATE_BUILD;

    /// <summary>
    /// Frames beyond the table add nothing: with [3, 5], frame 1 adds 5 and frame 2 adds 0.
    /// </summary>
    static int GetAddDepth(MapchipData piece, int frame) => frame < piece.addDepth_.Length ? piece.addDepth_[frame] : 0;

    static void Insert(int type, int depth, int img, int seb, int frame, int x, int y) =>
        apdat_.InsertGameObject(type, 0, depth, img, seb, frame, x, y, false, 0, 255, 100);

    /// <summary>
    /// The one number is passed both as image and as seb.
    /// </summary>
    static void InsertElse(int seb, int frame, int x, int y, int depth) => Insert(AppData.GOBJTYPE_IMAGEELSE_SEB, depth, seb, seb, frame, x, y);

    static void InsertLayers(Mapchip tile, int x, int y, bool isHighQuality)
    {
        for (var layer = 0; layer < Mapchip.DATALAYER_MAX; layer++)
        {
            // Three reasons to leave a layer out: it is empty, its water moves and is drawn each
            // frame, or it is the top of a tenant still being built.
            if (tile.Get_mapchipData(layer) is not { } piece || isHighQuality && IsMovingWater(piece, layer)
                || layer == Mapchip.DATALAYER_TOP && IsBuildingSite(tile))
                continue;
            var depth = y + GetLayerDepth(piece, layer) + piece.depth_;
            if (tile.tenant_ != null)
                depth += GetAddDepth(piece, tile.tenant_.Get_rotate());
            // Open land ignores the frame stored in the tile and takes one worked out from its
            // address.
            var frame = piece.IsSpProc(MapchipData.SPPROCTYPE_BASE_PLAIN | MapchipData.SPPROCTYPE_EXTEND_GROUND) ? GetFrameOfPlace(tile, piece) : tile.Get_mapchipFrame(layer);
            Insert(AppData.GOBJTYPE_MAPCHIP, depth, piece.img_, piece.seb_, frame, x, y);
        }
    }

    /// <summary>Open land looks different from tile to tile, and always the same at its place.</summary>
    static int GetFrameOfPlace(Mapchip tile, MapchipData piece)
    {
        // Only the address goes in, so drawing the layer again gives the same land. Overflow is
        // wanted here and wraps; tile (0, 0) gives 0 and so frame 0.
        var hash = unchecked((uint)(tile.address_[0] * 374761393 + tile.address_[1] * 668265263));
        hash = unchecked((hash ^ hash >> 13) * 1274126177);
        // The remainder is taken unsigned, which keeps the frame from 0 to GetMaxFrame() - 1. The
        // piece needs at least one frame.
        return (int)((hash ^ hash >> 16) % (uint)apdat_.resMapChip_.seb[piece.seb_].GetMaxFrame());
    }

    /// <summary>The picture of every frame has it instead.</summary>
    static bool IsMovingWater(MapchipData piece, int layer) =>
        layer == WaterLayer && piece.IsSpProc(MapchipData.SPPROCTYPE_LAKE_ANIME);

    static int GetLayerDepth(MapchipData piece, int layer)
    {
        // The order decides. What is not ground never reaches the table, and the road flag wins
        // over the layer. At y 200 an object lands at 215, a flagged road at 100, and ground on
        // the top layer at -200.
        if (!piece.Check(MapchipData.FLAG_GROUND))
            return piece.IsSpProc(MapchipData.SPPROCTYPE_BRIDGE) ? DepthOfBridge : DepthOfObject;
        if (piece.Check(MapchipData.FLAG_DEPTH_ROAD))
            return DEPTH_ROAD;
        return layer == Mapchip.DATALAYER_TOP ? DEPTH_GROUND1 : DEPTH_LAYER_DATA[layer];
    }

    static void InsertWalls(Mapchip tile, int x, int y)
    {
        for (var side = 0; side < WALL_SEB_DATA.Length; side++)
        {
            // A negative number means no wall on this side; any other is the frame to draw.
            if (tile.GetWall(side) is not (>= 0 and var frame))
                continue;
            var seb = WALL_SEB_DATA[side];
            // The upper wall alone gets the extra -5.
            var depth = y + WALL_DEPTH_DATA[side] + (seb == AppData.RESIMAGEELSE_SEB_WALL_UP ? Get_addDepth_backWallLine() : 0);
            InsertElse(seb, frame, x, y, depth);
        }
    }

    static void InsertCliff(Mapchip tile, int x, int y, int index)
    {
        Get_criffSebF(tile, index, out var seb, out _, out var frame);
        InsertElse(seb, frame, x, y, y + DepthOfCliff);
    }

    /// <summary>What is seen of the soil where the map ends.</summary>
    /// <param name="index">0 on the left, 1 on the right.</param>
    public static void Get_criffSebF(Mapchip tile, int index, out int seb, out int img, out int frame)
    {
        (seb, img, frame) = (AppData.RESIMAGEELSE_SEB_CRIFF, AppData.RESIMAGEELSE_IMG_CRIFF, index);
        // Searches from the highest layer down and stops at the first road; without one, the plain
        // soil set above stays.
        for (var layer = Mapchip.DATALAYER_MAX - 1; layer >= 0; layer--)
        {
            if (tile.Get_mapchipData(layer)?.IsSpProc(MapchipData.SPPROCTYPE_ROAD_MAPCHIP) != true)
                continue;
            (seb, img) = (AppData.RESIMAGEELSE_SEB_CRIFF_ROAD, AppData.RESIMAGEELSE_IMG_CRIFF_ROAD);
            // Frames 0 and 1 are the left and right cliff for other roads, 2 and 3 those for roads
            // with frame 2 or 3. On the right, such a road gives 1 + 2 = 3.
            if (tile.Get_mapchipFrame() is 2 or 3)
                frame += 2;
            return;
        }
    }

    /// <summary>Things for the golf land get a mat where they stand in the club house.</summary>
    static void InsertFloorMark(Tenant tenant)
    {
        // One mat for each tenant, under its first tile; a tenant without tiles has no place for
        // one.
        if (tenant.mapchips_.Length == 0 || tenant.Get_tenantData().category_ != 0)
            return;
        var tile = tenant.mapchips_[0];
        if (!Is_inClubHouse(tile.address_[0], tile.address_[1]))
            return;
        var ((x, y), piece) = (GetCameraPlace(tile), tile.Get_mapchipData(-1));
        InsertElse(AppData.RESIMAGEELSE_SEB_FLOOR_MARK, 0, x, y, y + piece.depth_ + GetAddDepth(piece, tenant.Get_rotate()) + DepthOfFloorMark);
    }

    static void InsertOverlays(Mapchip tile, int x, int y)
    {
        for (var layer = 0; layer < Mapchip.DATALAYER_MAX; layer++)
        {
            if (tile.Get_mapchipData(layer) is not { } piece)
                continue;
            var frame = tile.Get_mapchipFrame(layer);
            // The second entry names the picture. A list that is null or has fewer than two
            // entries does not match and draws nothing.
            if (piece.mapchipGroundImgId_ is [_, var ground, ..])
                InsertElse(ground, frame, x, y, y + DepthOfGround);
            // Unlike in InsertLayers, the extra depth is looked up by the tile's frame, not by the
            // tenant's rotation.
            if (piece.mapchipOverWriteImgId_ is [_, var overlay, ..])
                InsertElse(overlay, frame, x, y, y + GetAddDepth(piece, frame) + DepthOfOverlay);
            if (piece.mapchipOverWriteImgId_groundUp_ is [_, var low, ..])
                InsertElse(low, frame, x, y, y + GetAddDepth(piece, frame) + DepthOfLowOverlay);
        }
    }

    static void InsertBridgeEnds(Mapchip tile, int x, int y)
    {
        var (piece, address) = (tile.Get_mapchipData(Mapchip.DATALAYER_TOP), tile.address_);
        // The end is drawn on this tile, so it is raised by the depth of whatever stands here; an
        // empty top layer counts as 0.
        var height = piece == null ? 0 : piece.depth_ + GetAddDepth(piece, tile.Get_mapchipFrame(Mapchip.DATALAYER_TOP));
        for (var side = 0; side < GameUtil.DIRECT.Length; side++)
        {
            // Bit n of bridgeFlag_ belongs to entry n of GameUtil.DIRECT, and the same n is the
            // frame of the picture.
            if (!BitUtil.Check(tile.bridgeFlag_, 1 << side))
                continue;
            var step = GameUtil.DIRECT[side];
            var bridge = apdat_.map_.Get_mapchip(address[0] + step[0], address[1] + step[1])?.Get_mapchipData(Mapchip.DATALAYER_TOP);
            // The neighbour must still hold a bridge, and its workValue_ names the picture of the
            // end, with -1 for none.
            if (bridge?.IsSpProc(MapchipData.SPPROCTYPE_BRIDGE) == true && bridge.workValue_ != -1)
                InsertElse(bridge.workValue_, side, x, y, height + y + DepthOfBridgeEnd);
        }
    }

    /// <summary>Four pieces of road that meet leave a hole between them.</summary>
    static void InsertJoint(Mapchip tile, bool isHighQuality)
    {
        // At high quality the joints of moving water are left to InsertWaterJoints, or they would
        // stay in one phase.
        if (!tile.is4Ground_ || GetJoiningLayer(tile) is not (>= 0 and var layer) || tile.Get_mapchipData(layer) is not { } piece
            || isHighQuality && IsMovingWater(piece, layer))
            return;
        var (x, y) = GetCameraPlace(tile);
        InsertJoint(piece, x, y, y);
    }

    /// <summary>
    /// Place and depth are separate because the moving part passes a y that follows the camera and
    /// a depth that does not. An id of -1 means that the piece has no joint.
    /// </summary>
    static void InsertJoint(MapchipData piece, int x, int y, int depth)
    {
        if (piece.mapchipRoadBlockImgId_ != -1)
            Insert(AppData.GOBJTYPE_COM_IMG, depth + DEPTH_LAYER_DATA[piece.layerId_] + DepthOfJoint, piece.mapchipRoadBlockImgId_, 0, 0, x + 14, y + 21);
    }

    /// <summary>
    /// The lowest layer with such a road wins; -1 if there is none.
    /// </summary>
    static int GetJoiningLayer(Mapchip tile)
    {
        for (var layer = 0; layer < Mapchip.DATALAYER_MAX; layer++)
        {
            if (tile.Get_tenantData(layer)?.IsSpProc(TenantData.SPPROCTYPE_EDGE_ROAD) == true)
                return layer;
        }
        return -1;
    }

    /// <summary>The number on the sign board of a hole.</summary>
    static void InsertPlate(Course course)
    {
        var board = apdat_.map_.Get_mapchip(course.paramI_[Course.PARAMI_SIGNBOARD_ADDRESS_X], course.paramI_[Course.PARAMI_SIGNBOARD_ADDRESS_Y]);
        // The stored address counts only while its tile belongs to the course; otherwise no number
        // is drawn.
        if (board == null || !course.mapchipList_.Contains(board))
            return;
        var (x, y) = GetCameraPlace(board);
        apdat_.InsertGameObject(AppData.GOBJTYPE_GOLF_COURSENUMBER, course.Get_courseNumber(), y + board.Get_mapchipData(-1).depth_ + DepthOfPlate,
            0, 0, 0, x + 31, y - 4, false, 0, 255, 100);
    }
}
