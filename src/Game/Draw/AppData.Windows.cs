namespace main;

// Windows, boxes and commands. All in logical pixels; windows stand around x = 120.
partial class AppData
{
    public const int DRAWWINDOWFLAG_TITLEBAR_NOTDRAW = 1;
    public const int DRAWWINDOWFLAG_WINDOW_NOTDRAW = 2;
    public const int DRAWWINDOWFLAG_TITLEBAR_ADD_W = 4;

    /// <summary>The frame's nine pieces in its picture, row by row. The middle one is not drawn.</summary>
    public static readonly int[][] DRAWWINDOW_EDGE =
    [
        [0, 0, 10, 10], [10, 0, 28, 10], [38, 0, 10, 10],
        [0, 10, 10, 28], [10, 10, 28, 28], [38, 10, 10, 28],
        [0, 38, 10, 10], [10, 38, 28, 10], [38, 38, 10, 10],
    ];

    static readonly int boxBorderColor = Graphics.GetColorOfRGB(194, 174, 136), boxColor = Graphics.GetColorOfRGB(251, 254, 255);
    static readonly int commandColor = Graphics.GetColorOfRGB(205, 235, 111);

    /// <summary>The touch area of the last command.</summary>
    readonly int[] drawCommand_tmp = new int[4];

    /// <param name="topHeight">How far below y = 119 the window's middle lies.</param>
    /// <param name="titleStr">Null: the bar stays empty.</param>
    /// <returns>Width of the title bar, 0 without one.</returns>
    public int Draw_window(Graphics g, int windowW, int windowH, int topHeight, string titleStr, int windowFlag)
    {
        var top = topHeight - windowH / 2;
        if (!BitUtil.Check(windowFlag, DRAWWINDOWFLAG_WINDOW_NOTDRAW))
            DrawWindowFrame(g, 120 - windowW / 2, top + 119, windowW, windowH);
        if (BitUtil.Check(windowFlag, DRAWWINDOWFLAG_TITLEBAR_NOTDRAW))
            return 0;

        var titleW = SubForm.Get_strLen(g, titleStr, 12);
        var barW = Math.Max(Math.Min(windowW + 4, titleW + 50), windowW - 20);
        if (BitUtil.Check(windowFlag, DRAWWINDOWFLAG_TITLEBAR_ADD_W))
            barW += 3;
        var (img, x, y) = (resGolfCom_.img[RESGOLFCOM_IMG_WINDOW_BASE03], 120 - barW / 2, top + 106);
        g.DrawImage(img, x, y, 0, 0, 20, 27);
        g.DrawScaledImage(img, x + 20, y, barW - 40, 27, 20, 0, 166, 27);
        g.DrawImage(img, x + barW - 20, y, 186, 0, 20, 27);
        if (titleStr != null)
            SubForm.DrawString_colorAndFontSizeLimit(g, titleStr, 120, top + 112, COLOR_WHITE, 12, Graphics.ANCHOR_CENTER, barW - 24);
        return barW;
    }

    /// <summary>How far down windows have reached since somebody last asked: in the last picture.</summary>
    int windowBottom_;

    internal int TakeWindowBottom()
    {
        var bottom = windowBottom_;
        windowBottom_ = 0;
        return bottom;
    }

    void DrawWindowFrame(Graphics g, int left, int top, int w, int h)
    {
        windowBottom_ = Math.Max(windowBottom_, g.GetOriginY() + top + h);
        var body = resGolfCom_.img[RESGOLFCOM_IMG_WINDOW_BASE02];
        g.DrawImage(body, left + 5, top + 5, body.width_ / 2 - w / 2 + 5, body.height_ / 2 - h / 2 + 5, w - 10, h - 10);

        var (cornerW, cornerH) = (DRAWWINDOW_EDGE[0][2], DRAWWINDOW_EDGE[0][3]);
        var (right, bottom, insideW, insideH) = (left + w - cornerW, top + h - cornerH, w - 2 * cornerW, h - 2 * cornerH);
        DrawWindowEdge(g, 0, left, top, cornerW, cornerH);
        DrawWindowEdge(g, 2, right, top, cornerW, cornerH);
        DrawWindowEdge(g, 6, left, bottom, cornerW, cornerH);
        DrawWindowEdge(g, 8, right, bottom, cornerW, cornerH);
        DrawWindowEdge(g, 1, left + cornerW, top, insideW, cornerH);
        DrawWindowEdge(g, 3, left, top + cornerH, cornerW, insideH);
        DrawWindowEdge(g, 5, right, top + cornerH, cornerW, insideH);
        DrawWindowEdge(g, 7, left + cornerW, bottom, insideW, cornerH);
    }

    void DrawWindowEdge(Graphics g, int edge, int x, int y, int w, int h)
    {
        var piece = DRAWWINDOW_EDGE[edge];
        g.DrawScaledImage(resGolfCom_.img[RESGOLFCOM_IMG_WINDOW_BASE01], x, y, w, h, piece[0], piece[1], piece[2], piece[3]);
    }

    /// <summary>A light panel inside a window, from corner to corner.</summary>
    /// <param name="mode">Not used.</param>
    public void Draw_box(Graphics g, int ox1, int oy1, int ox2, int oy2, int mode)
    {
        g.SetColor(boxBorderColor);
        g.FillRect(ox1, oy1, ox2 - ox1, oy2 - oy1);
        g.SetColor(boxColor);
        g.FillRect(ox1 + 2, oy1 + 2, ox2 - ox1 - 4, oy2 - oy1 - 4);
    }

    public void Draw_fukidashi(Graphics g, string str, int ox, int oy) => Draw_fukidashi(g, str, ox, oy, 0, 12);

    /// <summary>A speech balloon whose pointer is at ox.</summary>
    /// <param name="color">Not used.</param>
    public void Draw_fukidashi(Graphics g, string str, int ox, int oy, int color, int fontSize)
    {
        var (img, w) = (resCom_.img[RESCOM_IMG_FUKIDASHI_BACK], SubForm.Get_strLen(g, str, fontSize) + 16);
        Draw_extendImg_yoko(g, img, ox - w / 2, oy, w, 23, 0, 0, 8, 23, 8, 0, 24, 23, 64, 0, 8, 23);
        g.DrawImage(img, ox - 4, oy, 31, 0, 9, 23);
        SubForm.DrawString_colorAndFontSize(g, str, ox, oy + (12 - fontSize) / 2 + 3, COLOR_BLACK, fontSize, Graphics.ANCHOR_CENTER);
    }

    /// <summary>A text to choose, in the current colour and font.</summary>
    /// <param name="margin">Room on both sides of the text.</param>
    /// <returns>The command's touch area {x, y, width, height}, overwritten by the next call.</returns>
    public int[] DrawCommand(Graphics g, string str, int x, int y, int anchor, bool active, int margin)
    {
        var (w, h) = (g.StringWidth(str), g.font_.usedSize_);
        var position = Graphics.GetAnchorPosition(x, y, w, h, anchor);
        var (px, py) = (position[0], position[1]);
        if (active)
            g.FillRect(px - margin, py - 1, w + 2 * margin, h + 2, commandColor);
        g.DrawString(str, px, py);
        (drawCommand_tmp[0], drawCommand_tmp[1], drawCommand_tmp[2], drawCommand_tmp[3]) = (px - margin - 4, py - 2, w + 2 * margin + 8, h + 4);
        return drawCommand_tmp;
    }

    /// <param name="w">Of the mark behind a chosen command, around x.</param>
    public void DrawCommand(Graphics g, string str, int x, int y, int w, int anchor, bool active)
    {
        var h = g.font_.usedSize_;
        var position = Graphics.GetAnchorPosition(x, y, g.StringWidth(str), h, anchor);
        var (px, py) = (position[0], position[1]);
        if (active)
            g.FillRect(x - w / 2, py - 1, w, h + 2, commandColor);
        g.DrawString(str, px, py);
    }
}
