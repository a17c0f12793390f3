namespace data;

// Facilities as they will stand: under the build cursor, in shops and lists.
partial class MapchipData
{
    /// <summary>The pin stands in the middle of its tile.</summary>
    const int PinX = AppData.STEP_X, PinY = 14;

    /// <param name="buildWindowCnt">Not used.</param>
    /// <param name="isBuild_mainWindow">On the map, where pieces of road join those that lie there.</param>
    public static void Draw_mapchip(Graphics g, int dx, int dy, int tenantDataId, int rotate, int buildWindowCnt, bool isBuild_mainWindow)
    {
        var tenant = apdat_.tenantData_[tenantDataId];
        var cells = TenantData.SETMAPCHIP_ADDRESS[tenant.mapchipPattern_][rotate];
        // Half a pixel closer, so that no seam shows between the pieces.
        var shrink = IsShrunk(tenant) ? 0.5f : 0;
        var (stepX, stepY) = (AppData.STEP_X - shrink, AppData.STEP_Y - shrink);
        for (var i = 0; i < cells.Length; i++)
        {
            var (cx, cy) = (cells[i][0], cells[i][1]);
            var piece = apdat_.mapchipData_[tenant.mapchipDataId_[i]];
            piece.DrawPiece(g, dx + stepX * (cx + cy), dy + stepY * (cx - cy), tenant, rotate, isBuild_mainWindow);
        }
    }

    static bool IsShrunk(TenantData tenant) => !tenant.IsSpProc(TenantData.SPPROCTYPE_DATA_TENANT_KUNUGITREE)
        && (tenant.mapchipPattern_ is not (TenantData.MAPCHIPPATTERN_1_2 or TenantData.MAPCHIPPATTERN_2_2) || tenant.category_ != 2);

    void DrawPiece(Graphics g, float x, float y, TenantData tenant, int rotate, bool isOnMap)
    {
        DrawFurther(g, x, y, mapchipGroundImgId_, rotate);
        DrawFurther(g, x, y, mapchipOverWriteImgId_groundUp_, rotate);
        var isRoad = tenant.type_ is TenantData.TYPE_ROAD or TenantData.TYPE_RIVER;
        var isGreen = tenant.IsSpProc(TenantData.SPPROCTYPE_GREEN);
        var isEdged = isRoad && !isOnMap && tenant.IsSpProc(TenantData.SPPROCTYPE_EDGE_ROAD);
        apdat_.resMapChip_.DrawSeb(g, x, y, seb_, !isRoad ? rotate : !isEdged || isGreen ? 0 : rotate == 1 ? 1 : 11);
        if (isEdged && isGreen)
            apdat_.resGolfCom_.DrawSeb(g, x + PinX, y + PinY, AppData.RESGOLFCOM_SEB_BUILD_PIN, 0);
        DrawFurther(g, x, y, mapchipOverWriteImgId_, rotate);
    }

    /// <summary>Pixels of each frame that somebody has pointed at.</summary>
    readonly Dictionary<int, int[]> pixels = [];

    /// <summary>Whether the piece shows something there, from where it is drawn.</summary>
    public bool IsSeenAt(int frame, int x, int y)
    {
        var sprite = apdat_.resMapChip_.seb[seb_].GetSpriteLocal(frame, 0);
        var (w, h) = (sprite[Seb.SP_W], sprite[Seb.SP_H]);
        (x, y) = (x - sprite[Seb.SP_TRANS_X], y - sprite[Seb.SP_TRANS_Y]);
        if (x < 0 || x >= w || y < 0 || y >= h)
            return false;
        if (!pixels.TryGetValue(frame, out var seen))
            pixels[frame] = seen = ReadPixels(sprite);
        return seen?[y * w + (sprite[Seb.SP_REVERS_U] == 1 ? w - 1 - x : x)] >>> 24 > 0;
    }

    int[] ReadPixels(int[] sprite) =>
        apdat_.resMapChip_.img[img_].GetARGBPixels(sprite[Seb.SP_U], sprite[Seb.SP_V], sprite[Seb.SP_W], sprite[Seb.SP_H], null, 0);

    static void DrawFurther(Graphics g, float x, float y, int[] picture, int frame)
    {
        if (picture.Length > 0)
            apdat_.resImageElse_.DrawSeb(g, x, y, picture[1], frame);
    }

    /// <param name="direct">Not used.</param>
    public static void Draw_mapchip_type(Graphics g, int ox, int oy, int mapchipDrawType, int direct)
    {
        if (mapchipDrawType != MAPCHIPDRAW_TYPE_STANDPLAIN)
            return;
        var plain = Array.Find(apdat_.mapchipData_, row => row.IsSpProc(SPPROCTYPE_STANDPLAIN));
        apdat_.resMapChip_.DrawSeb(g, ox, oy, plain.seb_, 0);
    }
}
