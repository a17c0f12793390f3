/*
 * Draws pictures stretched to a wanted size: as a row, a column, a panel of rows or a tiled area.
 * The forms that take single numbers pack them with Fill into static arrays and call the form that
 * takes arrays. That one works out the places, in DrawRow, DrawColumn or a loop of its own, and
 * the drawing ends in DrawPiece. Each call with numbers overwrites the shared arrays, so their
 * contents hold only until the next one, and two such calls must not run at the same time.
 */
namespace main;

// Pictures of any width or height: two ends, and between them a middle that repeats and is cut off at the end. A piece is
// {x, y, width, height} in the picture. Each form exists with arrays and with their numbers one by one.
partial class AppData
{
    /// <summary>
    /// Positions of the four numbers within a piece. Fill writes in this order, so the two must
    /// change together.
    /// </summary>
    public const int EXTENDIMG_ARY_SX = 0;
    public const int EXTENDIMG_ARY_SY = 1;
    public const int EXTENDIMG_ARY_SW = 2;
    public const int EXTENDIMG_ARY_SH = 3;
    public const int EXTENDIMG_ARY_MAX = 4;

    // The numbers of the last call.
    static readonly int[] EXTENDIMG_ARY1 = new int[4], EXTENDIMG_ARY2 = new int[4], EXTENDIMG_ARY3 = new int[4];
    /// <summary>
    /// A second set of three, because the panel form holds six pieces at once while its rows refill
    /// the first set.
    /// </summary>
    static readonly int[] EXTENDIMG_ARY4 = new int[4], EXTENDIMG_ARY5 = new int[4], EXTENDIMG_ARY6 = new int[4];

    /// <summary>
    /// Returns the array it was given, so that the call fits into an argument list. Whoever keeps
    /// the result sees the numbers of the next call.
    /// </summary>
    static int[] Fill(int[] piece, int sx, int sy, int sw, int sh)
    {
        (piece[0], piece[1], piece[2], piece[3]) = (sx, sy, sw, sh);
        return piece;
    }

    /// <param name="h">Not used: every piece has its own height.</param>
    public void Draw_extendImg_yoko(Graphics g, Image img, int ox, int oy, int w, int h, int[] img_left, int[] img_center, int[] img_right) =>
        DrawRow(g, img, ox, oy, w, img_left, img_center, img_right, img_center[EXTENDIMG_ARY_SH], 1);

    public void Draw_extendImg_yoko(Graphics g, Image img, int ox, int oy, int w, int h,
        int l_sx, int l_sy, int l_sw, int l_sh, int c_sx, int c_sy, int c_sw, int c_sh, int r_sx, int r_sy, int r_sw, int r_sh) =>
        Draw_extendImg_yoko(g, img, ox, oy, w, h, Fill(EXTENDIMG_ARY1, l_sx, l_sy, l_sw, l_sh),
            Fill(EXTENDIMG_ARY2, c_sx, c_sy, c_sw, c_sh), Fill(EXTENDIMG_ARY3, r_sx, r_sy, r_sw, r_sh));

    /// <summary>The middle is as high as the left end.</summary>
    /// <param name="scale">Of the pieces. The width stays.</param>
    public void Draw_extendImg_yoko2(Graphics g, Image img, int ox, int oy, int w, int h, int[] img_left, int[] img_center, int[] img_right, float scale) =>
        DrawRow(g, img, ox, oy, w, img_left, img_center, img_right, img_left[EXTENDIMG_ARY_SH], scale);

    public void Draw_extendImg_yoko2(Graphics g, Image img, int ox, int oy, int w, int h,
        int l_sx, int l_sy, int l_sw, int l_sh, int c_sx, int c_sy, int c_sw, int c_sh, int r_sx, int r_sy, int r_sw, int r_sh, float scale) =>
        Draw_extendImg_yoko2(g, img, ox, oy, w, h, Fill(EXTENDIMG_ARY1, l_sx, l_sy, l_sw, l_sh),
            Fill(EXTENDIMG_ARY2, c_sx, c_sy, c_sw, c_sh), Fill(EXTENDIMG_ARY3, r_sx, r_sy, r_sw, r_sh), scale);

    /// <summary>
    /// w is in target pixels, the pieces are in picture pixels. With scale 1, w = 50, ends of 8 and
    /// a middle of 24, rest starts at 34: the middle is drawn 24 wide at ox + 8, then 10 wide at ox
    /// + 32, and the right end at ox + 42.
    /// </summary>
    static void DrawRow(Graphics g, Image img, int ox, int oy, int w, int[] left, int[] center, int[] right, int centerHeight, float scale)
    {
        // If the ends together are wider than w, rest is negative, no middle is drawn and the
        // right end, drawn last, lies over the left one.
        var (x, rest) = (ox + (int)(left[EXTENDIMG_ARY_SW] * scale), w - (int)((left[EXTENDIMG_ARY_SW] + right[EXTENDIMG_ARY_SW]) * scale));
        DrawPiece(g, img, ox, oy, left, left[EXTENDIMG_ARY_SW], left[EXTENDIMG_ARY_SH], scale);
        while (rest > 0 && center[EXTENDIMG_ARY_SW] > 0)
        {
            // Turns rest back into picture pixels, so that the last repeat is cut off and not
            // squeezed.
            var width = Math.Min((int)(rest / scale), center[EXTENDIMG_ARY_SW]);
            DrawPiece(g, img, x, oy, center, width, centerHeight, scale);
            // At least 1, or the loop might not end: with scale 2 and rest 1, width is 0,
            // DrawPiece draws nothing and the step brings rest to 0.
            var step = Math.Max((int)(width * scale), 1);
            (x, rest) = (x + step, rest - step);
        }
        // Placed from the right edge and not from x, so that rounding in the loop cannot move it.
        DrawPiece(g, img, ox + w - (int)(right[EXTENDIMG_ARY_SW] * scale), oy, right, right[EXTENDIMG_ARY_SW], right[EXTENDIMG_ARY_SH], scale);
    }

    /// <param name="width">How much of the piece, from its upper left corner.</param>
    static void DrawPiece(Graphics g, Image img, int x, int y, int[] piece, int width, int height, float scale)
    {
        // A cut can leave nothing of a piece, as in the last round of a scaled row.
        if (width > 0 && height > 0)
            g.DrawScaledImage(img, x, y, width * scale, height * scale, piece[EXTENDIMG_ARY_SX], piece[EXTENDIMG_ARY_SY], width, height);
    }

    // Upright and in both directions. No screen uses them.

    /// <param name="w">Not used: every piece has its own width.</param>
    public void Draw_extendImg_tate(Graphics g, Image img, int ox, int oy, int w, int h, int[] img_top, int[] img_center, int[] img_btm) =>
        DrawColumn(g, img, ox, oy, h, img_top, img_center, img_btm, img_center[EXTENDIMG_ARY_SW], 1);

    public void Draw_extendImg_tate(Graphics g, Image img, int ox, int oy, int w, int h,
        int t_sx, int t_sy, int t_sw, int t_sh, int c_sx, int c_sy, int c_sw, int c_sh, int b_sx, int b_sy, int b_sw, int b_sh) =>
        Draw_extendImg_tate(g, img, ox, oy, w, h, Fill(EXTENDIMG_ARY1, t_sx, t_sy, t_sw, t_sh),
            Fill(EXTENDIMG_ARY2, c_sx, c_sy, c_sw, c_sh), Fill(EXTENDIMG_ARY3, b_sx, b_sy, b_sw, b_sh));

    /// <summary>The middle is as wide as the top.</summary>
    public void Draw_extendImg_tate2(Graphics g, Image img, int ox, int oy, int w, int h, int[] img_top, int[] img_center, int[] img_btm, float scale) =>
        DrawColumn(g, img, ox, oy, h, img_top, img_center, img_btm, img_top[EXTENDIMG_ARY_SW], scale);

    public void Draw_extendImg_tate2(Graphics g, Image img, int ox, int oy, int w, int h,
        int t_sx, int t_sy, int t_sw, int t_sh, int c_sx, int c_sy, int c_sw, int c_sh, int b_sx, int b_sy, int b_sw, int b_sh, float scale) =>
        Draw_extendImg_tate2(g, img, ox, oy, w, h, Fill(EXTENDIMG_ARY1, t_sx, t_sy, t_sw, t_sh),
            Fill(EXTENDIMG_ARY2, c_sx, c_sy, c_sw, c_sh), Fill(EXTENDIMG_ARY3, b_sx, b_sy, b_sw, b_sh), scale);

    /// <summary>
    /// DrawRow turned by a quarter. With scale 0.5, h = 30, ends of 10 and a middle of 16, rest is
    /// 20: the middle takes 8, 8 and 4 pixels, and the bottom begins at oy + 25.
    /// </summary>
    static void DrawColumn(Graphics g, Image img, int ox, int oy, int h, int[] top, int[] center, int[] bottom, int centerWidth, float scale)
    {
        var (y, rest) = (oy + (int)(top[EXTENDIMG_ARY_SH] * scale), h - (int)((top[EXTENDIMG_ARY_SH] + bottom[EXTENDIMG_ARY_SH]) * scale));
        DrawPiece(g, img, ox, oy, top, top[EXTENDIMG_ARY_SW], top[EXTENDIMG_ARY_SH], scale);
        while (rest > 0 && center[EXTENDIMG_ARY_SH] > 0)
        {
            var height = Math.Min((int)(rest / scale), center[EXTENDIMG_ARY_SH]);
            DrawPiece(g, img, ox, y, center, centerWidth, height, scale);
            var step = Math.Max((int)(height * scale), 1);
            (y, rest) = (y + step, rest - step);
        }
        DrawPiece(g, img, ox, oy + h - (int)(bottom[EXTENDIMG_ARY_SH] * scale), bottom, bottom[EXTENDIMG_ARY_SW], bottom[EXTENDIMG_ARY_SH], scale);
    }

    /// <summary>The pieces keep their size and lie closer together or further apart.</summary>
    public void Draw_extendImg_tate_scale(Graphics g, Image img, int ox, int oy, int w, int h, int[] img_top, int[] img_center, int[] img_btm, float scale)
    {
        // Only distances are scaled. With scale 0.5, h = 50, ends of 10 and a middle of 20, the
        // middle is drawn 20 high at oy + 5 and 10 high at oy + 15, and the bottom lies at oy +
        // 20. So h is the height that scale 1 would give.
        var y = oy + (int)(img_top[EXTENDIMG_ARY_SH] * scale);
        DrawPiece(g, img, ox, oy, img_top, img_top[EXTENDIMG_ARY_SW], img_top[EXTENDIMG_ARY_SH], 1);
        var rest = h - img_top[EXTENDIMG_ARY_SH] - img_btm[EXTENDIMG_ARY_SH];
        while (rest > 0 && img_center[EXTENDIMG_ARY_SH] > 0)
        {
            // rest falls by the unscaled height, which is at least 1 here, so the loop ends
            // whatever the scale is.
            var height = Math.Min(rest, img_center[EXTENDIMG_ARY_SH]);
            DrawPiece(g, img, ox, y, img_center, img_center[EXTENDIMG_ARY_SW], height, 1);
            (y, rest) = (y + (int)(height * scale), rest - height);
        }
        DrawPiece(g, img, ox, y, img_btm, img_btm[EXTENDIMG_ARY_SW], img_btm[EXTENDIMG_ARY_SH], 1);
    }

    public void Draw_extendImg_tate_scale(Graphics g, Image img, int ox, int oy, int w, int h,
        int t_sx, int t_sy, int t_sw, int t_sh, int c_sx, int c_sy, int c_sw, int c_sh, int b_sx, int b_sy, int b_sw, int b_sh, float scale) =>
        Draw_extendImg_tate_scale(g, img, ox, oy, w, h, Fill(EXTENDIMG_ARY1, t_sx, t_sy, t_sw, t_sh),
            Fill(EXTENDIMG_ARY2, c_sx, c_sy, c_sw, c_sh), Fill(EXTENDIMG_ARY3, b_sx, b_sy, b_sw, b_sh), scale);

    /// <summary>A panel of nine parts: the first three pieces give the columns, the others the rows.</summary>
    public void Draw_extendImg_tateYoko(Graphics g, Image img, int ox, int oy, int w, int h,
        int[] img_left, int[] img_center, int[] img_right, int[] img_top, int[] img_middle, int[] img_btm)
    {
        // Of the rows only y and height are read, of the columns only x and width. With h = 60 and
        // rows of 10, 16 and 10, the middle row is drawn at 10 and 26 in full and at 42 with a
        // height of 8, then the bottom at 50. A middle of height 0 is left out, since y would
        // stand still.
        var (top, middle, bottom) = (img_top[EXTENDIMG_ARY_SH], img_middle[EXTENDIMG_ARY_SH], img_btm[EXTENDIMG_ARY_SH]);
        Row(oy, img_top[EXTENDIMG_ARY_SY], top);
        for (var y = top; middle > 0 && y < h - bottom; y += middle)
            Row(oy + y, img_middle[EXTENDIMG_ARY_SY], Math.Min(middle, h - bottom - y));
        Row(oy + h - bottom, img_btm[EXTENDIMG_ARY_SY], bottom);

        // The columns may be the shared arrays, of which this changes only what no row reads.
        void Row(int y, int sy, int height) => Draw_extendImg_yoko(g, img, ox, y, w, height,
            img_left[EXTENDIMG_ARY_SX], sy, img_left[EXTENDIMG_ARY_SW], height,
            img_center[EXTENDIMG_ARY_SX], sy, img_center[EXTENDIMG_ARY_SW], height,
            img_right[EXTENDIMG_ARY_SX], sy, img_right[EXTENDIMG_ARY_SW], height);
    }

    /// <summary>
    /// The rows must lie in the second set: drawing a row refills the first, which would destroy
    /// the y still to be read.
    /// </summary>
    public void Draw_extendImg_tateYoko(Graphics g, Image img, int ox, int oy, int w, int h,
        int l_sx, int l_sy, int l_sw, int l_sh, int c_sx, int c_sy, int c_sw, int c_sh, int r_sx, int r_sy, int r_sw, int r_sh,
        int t_sx, int t_sy, int t_sw, int t_sh, int m_sx, int m_sy, int m_sw, int m_sh, int b_sx, int b_sy, int b_sw, int b_sh) =>
        Draw_extendImg_tateYoko(g, img, ox, oy, w, h, Fill(EXTENDIMG_ARY1, l_sx, l_sy, l_sw, l_sh),
            Fill(EXTENDIMG_ARY2, c_sx, c_sy, c_sw, c_sh), Fill(EXTENDIMG_ARY3, r_sx, r_sy, r_sw, r_sh),
            Fill(EXTENDIMG_ARY4, t_sx, t_sy, t_sw, t_sh), Fill(EXTENDIMG_ARY5, m_sx, m_sy, m_sw, m_sh), Fill(EXTENDIMG_ARY6, b_sx, b_sy, b_sw, b_sh));

    /// <summary>Fills an area with one piece.</summary>
    public void Draw_extendImg_tateYoko2(Graphics g, Image img, int ox, int oy, int w, int h, int[] img1)
    {
        var (pieceW, pieceH) = (img1[EXTENDIMG_ARY_SW], img1[EXTENDIMG_ARY_SH]);
        // A size of 0 would keep the loops below from moving on.
        if (pieceW <= 0 || pieceH <= 0)
            return;
        // Pieces at the right and lower edges are cut: with w = 50 and a piece of 20, the widths
        // are 20, 20 and 10.
        for (var y = 0; y < h; y += pieceH)
            for (var x = 0; x < w; x += pieceW)
                DrawPiece(g, img, ox + x, oy + y, img1, Math.Min(pieceW, w - x), Math.Min(pieceH, h - y), 1);
    }

    public void Draw_extendImg_tateYoko2(Graphics g, Image img, int ox, int oy, int w, int h, int sx, int sy, int sw, int sh) =>
        Draw_extendImg_tateYoko2(g, img, ox, oy, w, h, Fill(EXTENDIMG_ARY1, sx, sy, sw, sh));
}
