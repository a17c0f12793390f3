/*
 * Draws the preview of the build tools and changes nothing on the map. DynamicRender calls
 * Draw_buildObj while the player builds, after it has put the depth in front of the sorted map;
 * DrawOverSight calls DrawDragCost later, when the map is already in the window at its zoom. Both
 * go by the tool in TenantData.tenantBuildMode and the tile in Camera.camera_address, and the
 * helpers turn tile addresses into places with GetTilePlace. That lookup needs a tile on the map,
 * so callers check Is_inMap first.
 */
namespace form;

// What the OK key would do at the build cursor: the thing itself, blinking on its tiles, and what a drag would cost.
partial class GameForm
{
    /// <summary>
    /// One blink, and also one run of the growing frame. While stateCnt_ % 20 is 0 to 9 the preview
    /// is lit, from 10 to 19 it is dark, unless blinkCnt_ keeps it lit.
    /// </summary>
    const int BlinkTime = 20;

    static readonly int CourseLineColor = Graphics.GetColorOfRGB(255, 255, 0), GolfLineColor = Graphics.GetColorOfRGB(250, 252, 240);

    /// <summary>The preview is in the visible half of its blinking, or the player has just turned it.</summary>
    bool IsLit() => stateCnt_ % BlinkTime < BlinkTime / 2 || blinkCnt_ > 0;

    /// <summary>
    /// Draws what belongs to the whole map first, then what belongs to the cursor tile, chosen by
    /// mode. A mode without a case gets no more than the first part.
    /// </summary>
    public void Draw_buildObj(Graphics g)
    {
        var (row, mode) = (TenantData.Get_buildTenantData(), TenantData.tenantBuildMode);
        var (x, y) = (Camera.camera_address[0], Camera.camera_address[1]);
        // With nothing chosen to build, row is null, and the golf line shows in every mode but
        // TBMODE_M_TENANT1. With a row, its category alone decides.
        if (row == null ? mode != TenantData.TBMODE_M_TENANT1 : row.category_ != 2)
            DrawGolfLine(g);
        // The area of a building drag is marked even when the cursor is off the map; that of a
        // removal is not.
        if (mode is TenantData.TBMODE_B_TENANT2 or TenantData.TBMODE_B_ROAD2)
            MarkDragArea(g);
        else if (mode == TenantData.TBMODE_D_ROAD2 && Map.Is_inMap(x, y))
            TenantData.Draw_destructArea(g, Camera.camera_address);
        // From here on the cursor tile is looked up in tables by its address, which would fail off
        // the map.
        if (!Map.Is_inMap(x, y))
            return;
        var (cx, cy) = GetTilePlace(x, y);
        (TenantData.effect_pos[0], TenantData.effect_pos[1]) = (cx, cy);
        switch (mode)
        {
            case TenantData.TBMODE_B_TENANT or TenantData.TBMODE_M_TENANT2:
                DrawPlacing(g, row, x, y, cx, cy);
                break;
            case TenantData.TBMODE_B_TENANT2:
                Draw_buildSelectEffect(g, x, y);
                DrawLit(g, row, cx, cy, false);
                row.Draw_buildArrow(g, cx, cy, TenantData.tenantBuildRotate);
                DrawTileFrame(g, x, y);
                break;
            case TenantData.TBMODE_B_ROAD1 or TenantData.TBMODE_B_ROAD2:
                Draw_buildSelectEffect(g, x, y);
                DrawTileFrame(g, x, y);
                DrawLit(g, row, cx, cy, true);
                break;
            case TenantData.TBMODE_D_TENANT or TenantData.TBMODE_D_ROAD1 or TenantData.TBMODE_D_ROAD2:
                apdat_.DrawSeb(g, cx, cy, apdat_.resQuillonCom_, AppData.RESQUILLONCOM_SEB_DESTRUCT_TILE, 0);
                // Drawn between the two marks: the tile mark is drawn before the building and the
                // blinking mark after it.
                if (mode == TenantData.TBMODE_D_TENANT)
                    DrawInFront(g, x, y);
                // Picks one of two frames: for a count of 7, 7 * 2 / 20 is 0, and for 13, 26 / 20
                // is 1. Multiplying before the division matters, as 13 / 20 alone would be 0.
                apdat_.DrawSeb(g, cx, cy, apdat_.resQuillonCom_, AppData.RESQUILLONCOM_SEB_DESTRUCT_MARK, stateCnt_ % BlinkTime * 2 / BlinkTime);
                break;
            case TenantData.TBMODE_M_TENANT1:
                DrawInFront(g, x, y);
                Draw_buildSelectEffect(g, x, y);
                DrawTileFrame(g, x, y);
                break;
            // TBMODE_B_PIN1 is the step that sets the tee, TBMODE_B_PIN2 the one that sets the
            // pin.
            case TenantData.TBMODE_B_PIN1 or TenantData.TBMODE_B_PIN2:
                DrawTeeOrPin(g, mode == TenantData.TBMODE_B_PIN1, x, y, cx, cy);
                break;
        }
    }

    /// <summary>What stands on a tile, in front of all that hides it: this is what the tool is about.</summary>
    static void DrawInFront(Graphics g, int x, int y)
    {
        // The tile must be on the map. If a tenant stands there, the pieces of all its tiles are
        // drawn, so a large building shows whole whichever of its tiles is meant.
        var tile = apdat_.map_.Get_mapchip(x, y);
        if (tile.tenant_ == null)
            DrawTopPiece(g, tile);
        else
        {
            foreach (var part in tile.tenant_.mapchips_)
                DrawTopPiece(g, part);
        }
    }

    static void DrawTopPiece(Graphics g, Mapchip tile)
    {
        // A tile without a top piece has nothing to draw.
        if (tile.Get_mapchipData(Mapchip.DATALAYER_TOP) is not { } piece)
            return;
        var (x, y) = GetTilePlace(tile.address_[0], tile.address_[1]);
        apdat_.resMapChip_.DrawSeb(g, x, y, piece.seb_, tile.Get_mapchipFrame(Mapchip.DATALAYER_TOP));
    }

    /// <summary>Where the golf ground begins: the meadow on both sides looks the same.</summary>
    static void DrawGolfLine(Graphics g)
    {
        // Finds the first row of tiles that is golf ground. The result is -1 if there is none, and
        // 0 if the map begins with it; in both cases no row lies before it to compare with.
        var (width, first) = (apdat_.mapchip_[0].Length, Array.FindIndex(apdat_.mapchip_, static line => Map.Is_inGolfCourse(0, line[0].address_[1])));
        if (first < 1)
            return;
        // Bare ground only: anything standing on a tile, or the club house, shows the border well
        // enough or would be crossed by the line.
        static bool IsMeadow(Mapchip tile) => tile.state_ == Mapchip.STATE_PLAIN && tile.tenant_ == null
            && tile.Get_mapchipData(Mapchip.DATALAYER_TOP) == null && !Map.Is_inClubHouse(tile.address_[0], tile.address_[1]);
        // Dashes of half a tile.
        for (var x = 0; x < width; x++)
        {
            // Both sides must be bare. If golf ground begins at row 12, the tiles of rows 12 and
            // 11 in this column are compared, and the dash is drawn at row 12.
            if (!IsMeadow(apdat_.mapchip_[first][x]) || !IsMeadow(apdat_.mapchip_[first - 1][x]))
                continue;
            var (cx, cy) = GetTilePlace(x, first);
            if (AppData.IsInGameView(cx, cy, AppData.SIZE_W, AppData.SIZE_H))
                g.DrawLine(cx + 7, cy + 18, cx + 21, cy + 25, 2, GolfLineColor);
        }
    }

    static void DrawTileFrame(Graphics g, int x, int y)
    {
        var (cx, cy) = GetTilePlace(x, y);
        apdat_.DrawSeb(g, cx, cy, apdat_.resCom_, AppData.RESCOM_SEB_BUILD_CURSOR, 0);
    }

    /// <summary>
    /// In the dark half nothing is drawn, and the tile below shows. The row must not be null.
    /// </summary>
    void DrawLit(Graphics g, TenantData row, int cx, int cy, bool isRoad)
    {
        if (IsLit())
            MapchipData.Draw_mapchip(g, cx, cy, row.id_, TenantData.tenantBuildRotate, frame_, isRoad);
    }

    /// <summary>
    /// Serves a new building as well as the second step of a move, where the thing moved may be a
    /// tee or a pin. The row is needed even then, as its pattern gives the tiles.
    /// </summary>
    void DrawPlacing(Graphics g, TenantData row, int x, int y, int cx, int cy)
    {
        var (isTee, isPin, rotate) = (Is_tenantMove_startPos(), Is_tenantMove_pin(), TenantData.tenantBuildRotate);
        // Each cell is an offset from the cursor for the current rotation: with the cursor at (5,
        // 7), a cell of (1, 0) means tile (6, 7). Cells beyond the edge are left out and the
        // others still show.
        foreach (var cell in TenantData.SETMAPCHIP_ADDRESS[row.mapchipPattern_][rotate])
        {
            if (!Map.Is_inMap(x + cell[0], y + cell[1]))
                continue;
            // Between two blinks, what is in the way.
            if (!IsLit())
                DrawInFront(g, x + cell[0], y + cell[1]);
            DrawTileFrame(g, x + cell[0], y + cell[1]);
        }
        if (!isTee && !isPin && !row.Is_data_singBoard())
            Draw_buildAroundBonusRect(g, Camera.camera_address, row, rotate);
        Draw_buildSelectEffect(g, x, y);
        if (!isTee && !isPin)
            DrawLit(g, row, cx, cy, false);
        else if (IsLit())
            DrawEndOfHole(g, isTee, cx, cy);
        // A pin has no direction, so it gets no arrow.
        if (!isPin)
            row.Draw_buildArrow(g, cx, cy, rotate);
        // Only a new building uses up the stock; a move does not, so it shows no number.
        if (TenantData.tenantBuildMode != TenantData.TBMODE_B_TENANT || !row.IsSpProc(TenantData.SPPROCTYPE_NUMTENANT))
            return;
        var left = row.Get_haveNum();
        apdat_.Draw_multiValue(g, cx + 47, cy + 24, left, left < 1 ? AppData.RESCOMNUMBER_SEB_NUMBER06 : AppData.RESCOMNUMBER_SEB_NUMBER03,
            AppData.NUMF_MULTI, 0, Graphics.ANCHOR_LEFT);
    }

    /// <summary>
    /// Does not blink by itself: callers ask IsLit first. Only the tee takes the rotation.
    /// </summary>
    void DrawEndOfHole(Graphics g, bool isTee, int cx, int cy)
    {
        if (isTee)
            TenantData.Draw_start(g, cx, cy, TenantData.tenantBuildRotate, frame_);
        else
            TenantData.Draw_pin(g, cx, cy, frame_, false);
    }

    static void MarkDragArea(Graphics g)
    {
        // GetDragCost counts this same list. Tiles outside the view are not drawn, yet they are
        // paid for.
        foreach (var tile in TenantData.Get_dragMapchipList(Camera.camera_address))
        {
            var (x, y) = GetTilePlace(tile.address_[0], tile.address_[1]);
            if (AppData.IsInGameView(x, y, AppData.SIZE_W, AppData.SIZE_H))
                TenantData.Draw_buildRoad(g, x, y);
        }
    }

    /// <summary>What the drag would cost. The price that is shown is the price that is asked.</summary>
    static int GetDragCost() => TenantData.Get_dragMapchipList(Camera.camera_address).Size()
        * (TenantData.tenantBuildMode == TenantData.TBMODE_D_ROAD2 ? TenantData.DESTRUCT_COST : TenantData.Get_buildTenantData().Get_buildCost());

    /// <summary>Below the tile where the drag ends, and above the hand that points at it.</summary>
    void DrawDragCost(Graphics g)
    {
        var (mode, cursor) = (TenantData.tenantBuildMode, Camera.camera_address);
        if (mode is not (TenantData.TBMODE_B_TENANT2 or TenantData.TBMODE_B_ROAD2 or TenantData.TBMODE_D_ROAD2) || !Map.Is_inMap(cursor[0], cursor[1]))
            return;
        var (cx, cy) = GetTilePlace(cursor[0], cursor[1]);
        // The window is not zoomed like the map picture, so places are scaled here. At scale_ 200
        // a tile at cy 50 gives (50 + 31) * 200 / 100 = 162 below VIEW_Y.
        var (x, y) = (VIEW_X + (cx + AppData.STEP_X) * scale_ / 100, VIEW_Y + (cy + 31) * scale_ / 100);
        // Number of tiles times the price of one: 6 tiles at 50 make 300. A removal takes
        // DESTRUCT_COST and needs no chosen row.
        var (plate, cost) = (apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_BUILD_PRICE], GetDragCost());
        var isRemoval = mode == TenantData.TBMODE_D_ROAD2;
        if (!isRemoval)
            g.DrawImage(plate, x - plate.width_ / 2, y);
        // Only trees have to wait for money.
        var isTooMuch = !CanPay(cost) && (!isRemoval || IsTreeSelected());
        apdat_.Draw_money(g, x, y + 3, cost, isTooMuch ? AppData.RESCOMNUMBER_SEB_NUMBER06 : AppData.RESCOMNUMBER_SEB_NUMBER03, Graphics.ANCHOR_CENTER, 0);
    }

    void DrawTeeOrPin(Graphics g, bool isTee, int x, int y, int cx, int cy)
    {
        DrawTileFrame(g, x, y);
        if (!isTee)
            DrawLineOfHole(g, x, y, cx, cy);
        if (IsLit())
            DrawEndOfHole(g, isTee, cx, cy);
        if (isTee)
            Draw_buildSelectEffect(g, x, y);
    }

    /// <summary>From the new tee to the cursor, with par and yards.</summary>
    void DrawLineOfHole(Graphics g, int x, int y, int cx, int cy)
    {
        var tee = TenantData.firstSelectAddress;
        var (teeX, teeY) = GetTilePlace(tee[0], tee[1]);
        DrawCourseLine(g, teeX, teeY, cx, cy);
        // The flag asks for a new search. It is cleared after it, so the search does not run again
        // for each picture while the cursor moves.
        if (udat_.Check_gameFlag(UserData.GAMEFLAG_CACHE_BUILDPIN))
        {
            // From here on every tile knows its way to the tee.
            RouteSearch.GetInstance().Get_routeCost(apdat_.map_.Get_mapchip(tee[0], tee[1]), null);
            udat_.Off_gameFlag(UserData.GAMEFLAG_CACHE_BUILDPIN);
        }
        // Yards start at -1, and while they stay negative there is no hole to tell about. The
        // cost_ of the cursor tile is read as the search has left it, so the search must come
        // first.
        var (par, yards) = (0, -1);
        Course.Set_courseCreate_setLine(tee[0], tee[1], x, y, ref par, ref yards, apdat_.map_.Get_mapchip(x, y).cost_);
        if (yards >= 0 && !IsOnNewTee)
            Course.Draw_courseInfo(g, x, y, par, yards, 0);
    }

    static void DrawCourseLine(Graphics g, int fromX, int fromY, int toX, int toY) =>
        g.DrawLine(fromX + AppData.STEP_X, fromY + AppData.STEP_Y, toX + AppData.STEP_X, toY + AppData.STEP_Y, 2, CourseLineColor);

    /// <summary>The way that the last search has found to a tile. No screen shows it.</summary>
    public void Draw_createCourse_mapchipLine(Graphics g, Mapchip tile)
    {
        // Walks back along from_ and draws one line per step: a way of four tiles gives three
        // lines. It ends where from_ is null or where either tile has no cost.
        for (; tile.from_ is { cost_: not RouteSearch.COST_NONE } last && tile.cost_ != RouteSearch.COST_NONE; tile = last)
        {
            var ((fromX, fromY), (toX, toY)) = (GetTilePlace(last.address_[0], last.address_[1]), GetTilePlace(tile.address_[0], tile.address_[1]));
            DrawCourseLine(g, fromX, fromY, toX, toY);
        }
    }

    /// <summary>A frame that grows and fades around a tile.</summary>
    public void Draw_buildSelectEffect(Graphics g, int x, int y)
    {
        if (!Map.Is_inMap(x, y))
            return;
        var isRemoval = IsRemoval(TenantData.tenantBuildMode);
        var (frame, seb) = isRemoval ? (8, apdat_.resCom2_.seb[AppData.RESCOM2_SEB_SELECT_TILE]) : (0, apdat_.resCom_.seb[AppData.RESCOM_SEB_BUILD_CURSOR]);
        var size = seb.GetSpriteLocal(frame, 0);
        // Runs from 0 to 19 and starts again; the 14 only shifts the start, so frame_ 6 gives 0.
        var time = (frame_ + 14) % BlinkTime;
        // Over one run the strength falls from 128 towards 0, while the size grows from 1.1 to
        // 1.48 times the sprite.
        var (ratio, scale) = (Graph.Easing(128, 0, BlinkTime, time, 0), 1.1f + 0.02f * time);
        var (w, h) = ((int)(scale * size[Seb.SP_W]), (int)(scale * size[Seb.SP_H]));
        var (cx, cy) = GetTilePlace(x, y);
        g.PushRenderMode(Graphics.OP_ADD, ratio, 255 - ratio);
        // Half of the growth goes to each side, so the frame stays centred: a sprite 40 wide drawn
        // 48 wide begins 4 further left.
        apdat_.DrawSebScale(g, cx + (size[Seb.SP_W] - w) / 2, cy + (size[Seb.SP_H] - h) / 2, seb, frame, w, h);
        g.PopRenderMode();
    }
}
