/*
 * Draws what belongs to a kind of facility in the build view and in windows: size badge, front
 * arrow, start place, pin and theme icon. The callers give a screen position, and each method
 * picks a frame and an offset from the row's pattern, flags and direction, then draws from the
 * shared resource packs of apdat_, which must be loaded first. Directions run from 0 to 3 and
 * index the arrow tables directly.
 */
namespace data;

partial class TenantData
{
    /// <summary>
    /// One array shared by all rows: copy the numbers out before asking for another offset.
    /// </summary>
    public static readonly int[] DRAW_OFFPOS = new int[2];

    // Where the arrow on the ground lies, by the way that it points.
    static readonly (int X, int Y)[] ArrowOfOneTile = [(30, -15), (30, 15), (-30, 15), (-30, -15)];
    static readonly (int X, int Y)[] ArrowOfFour = [(45, -37), (45, 8), (-45, 8), (-45, -37)];
    static readonly (int X, int Y)[] ArrowOfTwo = [(45, 8), (-15, 22), (-45, -8), (15, -22)];
    /// <summary>
    /// Differs from the plain table only at 1 and 3, the directions that mirroring swaps.
    /// </summary>
    static readonly (int X, int Y)[] ArrowOfTwoMirrored = [(45, 8), (-45, 7), (-45, -8), (45, -7)];
    static readonly (int X, int Y)[] ArrowOfTwoTurned = [(60, 30), (-60, 30), (-60, -30), (60, -30)];

    /// <summary>How it is turned in windows.</summary>
    public int Get_defaultDispDirect() => eventWindow_direct_ != -1 ? eventWindow_direct_ : mapchipPattern_ == MAPCHIPPATTERN_1_2 ? 1 : 2;

    /// <summary>From the place of a facility to where its picture begins.</summary>
    /// <param name="isSpos">For map pixels, whose y goes up.</param>
    /// <returns>The next call reuses this array.</returns>
    public int[] Get_drawOffsetPos(int rotate, bool isSpos)
    {
        (DRAW_OFFPOS[0], DRAW_OFFPOS[1]) = mapchipPattern_ switch
        {
            MAPCHIPPATTERN_1_1 => (0, -31),
            MAPCHIPPATTERN_1_2 => (rotate < 2 ? 15 : -15, rotate is 0 or 3 ? -41 : -26),
            MAPCHIPPATTERN_2_2 => (0, -45),
            _ => (0, -65),
        };
        // Only y changes sign: a one-tile facility gives (0, -31) on the screen and (0, 31) here.
        if (isSpos)
            DRAW_OFFPOS[1] = -DRAW_OFFPOS[1];
        return DRAW_OFFPOS;
    }

    /// <summary>A badge with the tiles that it takes.</summary>
    public void Draw_size(Graphics g, int ox, int oy)
    {
        // The pattern number is also the frame, so the 2 by 3 pattern gets no badge.
        if (mapchipPattern_ <= MAPCHIPPATTERN_2_2)
            apdat_.resQuillonCom_.DrawSeb(g, ox, oy, AppData.RESQUILLONCOM_SEB_BUILD_SIZE, mapchipPattern_);
    }

    /// <summary>Shows where the front of a facility that can be turned will be.</summary>
    public void Draw_buildArrow(Graphics g, int ox, int oy, int direct)
    {
        if (!Check(FLAG_ROTATE))
            return;
        // Only 1 and 3 are swapped, so 4 - direct stays within the tables.
        var isMirrored = category_ == 2 && direct is 1 or 3 && eventWindow_direct_ == 3;
        if (isMirrored)
            direct = 4 - direct;
        var isTurned = IsSpProc(SPPROCTYPE_BUILDARROW_ADJUST);
        // One step back without going below 0: 0 becomes 3, 2 becomes 1.
        if (isTurned)
            direct = (direct + 3) % 4;
        // For two tiles the frame is one step ahead of the place. With the turn above this cancels
        // out: direction 0 takes place 3, (60, -30), but frame 0.
        var (places, frame) = mapchipPattern_ switch
        {
            MAPCHIPPATTERN_1_1 => (ArrowOfOneTile, direct),
            MAPCHIPPATTERN_1_2 => (isTurned ? ArrowOfTwoTurned : isMirrored ? ArrowOfTwoMirrored : ArrowOfTwo, (direct + 1) % 4),
            MAPCHIPPATTERN_2_2 => (ArrowOfFour, direct),
            _ => (null, direct),
        };
        // Without a table the arrow lies at the given position itself.
        var (dx, dy) = places?[direct] ?? default;
        apdat_.resQuillonCom_.DrawSeb(g, ox + dx, oy + dy, AppData.RESQUILLONCOM_SEB_BUILD_BUILDABLE_ENTRANCE01, frame);
    }

    /// <param name="updateCnt">Not used.</param>
    public static void Draw_start(Graphics g, int ox, int oy, int direct, int updateCnt) =>
        apdat_.resMapChip_.DrawSeb(g, ox, oy, MapchipData.data_golf_startPos.seb_, direct);

    public static void Draw_pin(Graphics g, int ox, int oy, int updateCnt, bool notDrawGround)
    {
        if (!notDrawGround)
            apdat_.resMapChip_.DrawSeb(g, ox, oy, MapchipData.data_basePlainData.seb_, 0);
        var (x, y) = (ox + AppData.STEP_X, oy + AppData.STEP_Y);
        apdat_.resGolfCom_.DrawSeb(g, x, y, AppData.RESGOLFCOM_SEB_HOLL, 0);
        // Three frames of four counts each: count 7 gives frame 1, count 12 starts again at 0.
        apdat_.resGolfCom_.DrawSeb(g, x, y, AppData.RESGOLFCOM_SEB_FLAG, updateCnt % 12 / 4);
    }

    public void Draw_attributeViewWorldIndex(Graphics g, int ox, int oy)
    {
        var world = Get_attributeViewWorldIndex();
        // Without a theme the index is -1, which is no frame.
        if (world != -1)
            apdat_.resGolfCom_.DrawSeb(g, ox, oy, AppData.RESGOLFCOM_SEB_ICON_FEATURE, world);
    }
}
