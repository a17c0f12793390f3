namespace form;

// Drawing that no screen uses today.
partial class SubForm
{
    /// <summary>A strip of the picture moves on by a step, so often, until it begins again.</summary>
    const int ConfettiSteps = 8, ConfettiStepTime = 12;

    static readonly int[] sidewaysLeft = [0, 0, 8, 18], sidewaysMiddle = [8, 0, 36, 18], sidewaysRight = [44, 0, 8, 18];

    public int[] DrawCommand(Graphics g, string str, int x, int y, bool active, bool cursor) => DrawCommand(g, str, x, y, 0, active, cursor);
    public int[] DrawCommand(Graphics g, string str, int x, int y, int anchor, bool active, bool cursor) => DrawCommand(g, str, x, y, anchor, active, 1, cursor);

    /// <summary>A text to choose.</summary>
    /// <param name="margin">Room on both sides of the text.</param>
    /// <param name="cursor">A finger points at it while it is chosen.</param>
    /// <returns>See <see cref="AppData.DrawCommand(Graphics, string, int, int, int, bool, int)"/>.</returns>
    public int[] DrawCommand(Graphics g, string str, int x, int y, int anchor, bool active, int margin, bool cursor)
    {
        var area = apdat_.DrawCommand(g, str, x, y, anchor, active, margin);
        if (active && cursor)
            apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_R].Draw(g, area[0], area[1] + area[3] / 2);
        return area;
    }

    public static void Draw_eventWindow_confetti(Graphics g, int ox, int oy, int w, int h, int updateCnt)
    {
        var picture = apdat_.resRankUp_.img[AppData.RESRANKUP_IMG_CONFETTI];
        var start = w * (updateCnt % (ConfettiSteps * ConfettiStepTime) / ConfettiStepTime) % picture.width_;
        for (var drawn = 0; drawn < w; start = 0)
        {
            var part = Math.Min(picture.width_ - start, w - drawn);
            g.DrawImage(picture, ox + drawn, oy, start, 0, part, h);
            drawn += part;
        }
    }

    /// <summary>A speech balloon whose speaker stands at its left.</summary>
    public static void Draw_fukidashiYoko(Graphics g, int ox, int oy, string str, int length, int fontSize, int ay, bool drawCenter)
    {
        var pictures = apdat_.resQuillonCom_.img;
        apdat_.Draw_extendImg_yoko(g, pictures[AppData.RESQUILLONCOM_IMG_FUKIDASHI], ox + 5, oy, length - 5, 18, sidewaysLeft, sidewaysMiddle, sidewaysRight);
        g.DrawImage(pictures[AppData.RESQUILLONCOM_IMG_FUKIDASHI_YOKO_TAIL], ox, oy + 5);
        var (x, anchor) = drawCenter ? (ox + length / 2 + 4, Graphics.ANCHOR_CENTER) : (ox + (Korea() ? 15 : 19), Graphics.ANCHOR_LEFT);
        DrawString_colorAndFontSize(g, str, x, oy + ay + 4, AppData.COLOR_BLACK, fontSize, anchor);
    }

    /// <summary>How far above its guest a balloon hangs.</summary>
    public static int Get_charaFukidashiAy() => -47;
}
