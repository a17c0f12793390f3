/*
 * Draws the small word pictures, blinking marks and text bars that screens put beside their
 * values. Nothing is kept between calls: a blinking mark gets its frame from the caller's counter
 * by remainder and division, so the caller must count on and not go below 0. Anchors are bits that
 * shift the starting point before drawing, 2 for the middle and 4 for the right edge. The bars at
 * the bottom also register their touch area while they are drawn, from the same text width as the
 * bar.
 */
namespace form;

// Small labels and marks: level, maximum, yards, new. Counters are updates.
partial class SubForm
{
    /// <summary>By how much a line at the bottom of a window can be touched around it.</summary>
    static readonly int[][] DLGSEL_TRECT = [[-20, -20, 40, 40], [-20, -20, 40, 40], [-20, -20, 40, 40], [-20, -20, 40, 40], [-20, -20, 40, 40], [-20, -20, 40, 40]];

    /// <param name="isEnemy">In the second colour.</param>
    public static void Draw_strLv(Graphics g, int ox, int oy, bool isEnemy)
    {
        // In this language the picture is drawn at half size; the frame for the colour is the same
        // either way.
        var hub = AppData.GetInstance();
        var (seb, img) = (hub.resQuillonCom_.seb[AppData.RESQUILLONCOM_SEB_LEVEL01], hub.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_LEVEL01]);
        if (Zh_CN())
            hub.DrawSeb_halfSize(g, ox, oy, seb, img, isEnemy ? 1 : 0);
        else
            hub.DrawSeb(g, ox, oy, seb, img, isEnemy ? 1 : 0);
    }

    /// <summary>
    /// Takes no anchor: ox and oy go to the draw call as they are, at half size too.
    /// </summary>
    public static void Draw_strMax(Graphics g, int ox, int oy)
    {
        var hub = AppData.GetInstance();
        var img = hub.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_MAX01];
        if (Zh_CN())
            hub.DrawImage_halfSize(g, ox, oy, img);
        else
            g.DrawImage(img, ox, oy);
    }

    public static void Draw_strNewRecord(Graphics g, int dx, int dy, int anchor)
    {
        var hub = AppData.GetInstance();
        var img = hub.resGolfCom_.img[AppData.RESGOLFCOM_IMG_NEWRECORD];
        // Both kinds of Chinese halve this picture, while level and maximum do so only for Zh_CN.
        var scale = Zh() || Zh_CN() ? 2 : 1;
        // The shift has to follow the size as drawn, hence the division by scale. A picture 40
        // wide that is centred moves 20 to the left, but 10 when halved. If both bits are set, the
        // middle wins.
        dx -= BitUtil.Check(anchor, 2) ? img.width_ / 2 / scale : BitUtil.Check(anchor, 4) ? img.width_ / scale : 0;
        // The same for the height: 0x20 puts the middle at dy, 0x40 the lower edge; without
        // either, dy is the top.
        dy -= BitUtil.Check(anchor, 0x20) ? img.height_ / 2 / scale : BitUtil.Check(anchor, 0x40) ? img.height_ / scale : 0;
        if (scale == 2)
            hub.DrawImage_halfSize(g, dx, dy, img);
        else
            g.DrawImage(img, dx, dy);
    }

    /// <summary>
    /// Changes every 6 updates: counts 0 to 5 give frame 0, 6 to 11 frame 1, and 12 begins again.
    /// </summary>
    public static void Draw_strGet(Graphics g, int ox, int oy, int cnt) =>
        DrawQuillonSeb(g, ox, oy, AppData.RESQUILLONCOM_SEB_GET, cnt % 12 / 6);

    /// <summary>
    /// Shorthand for sprites of resQuillonCom_; the number must be one of that resource's, as the
    /// same number in another one is another picture.
    /// </summary>
    static void DrawQuillonSeb(Graphics g, int x, int y, int number, int frame)
    {
        var hub = AppData.GetInstance();
        hub.DrawSeb(g, x, y, hub.resQuillonCom_, number, frame);
    }

    /// <summary>
    /// The counterpart for resGolfCom_.
    /// </summary>
    static void DrawGolfSeb(Graphics g, int x, int y, int number, int frame)
    {
        var hub = AppData.GetInstance();
        hub.DrawSeb(g, x, y, hub.resGolfCom_, number, frame);
    }

    // Gaps before and after a label. Whoever puts a number in front leaves the first one free.

    public static int Get_textPar_leftSpace() => 5;
    /// <summary>
    /// The gaps count in the width that DrawUnit aligns, so changing one also moves labels that are
    /// centred or right-aligned.
    /// </summary>
    public static int Get_textPar_rightSpace() => 6;
    public static int Get_textYard_leftSpace() => 3;
    public static int Get_textYard_rightSpace() => 2;

    /// <summary>The word PAR.</summary>
    public static void Draw_strPer(Graphics g, int ox, int oy, int anchor) =>
        DrawUnit(g, ox, oy, anchor, AppData.RESGOLFCOM_IMG_TEXT_PAR, Get_textPar_leftSpace(), Get_textPar_rightSpace());

    /// <summary>
    /// Differs from Draw_strPer only in the picture and its narrower gaps, 3 and 2 instead of 5 and
    /// 6.
    /// </summary>
    public static void Draw_strYard(Graphics g, int ox, int oy, int anchor) =>
        DrawUnit(g, ox, oy, anchor, AppData.RESGOLFCOM_IMG_TEXT_YARD, Get_textYard_leftSpace(), Get_textYard_rightSpace());

    static void DrawUnit(Graphics g, int ox, int oy, int anchor, int number, int left, int right)
    {
        var img = AppData.GetInstance().resGolfCom_.img[number];
        var width = img.width_ + left + right;
        // Alignment includes the gaps. A picture 20 wide with gaps of 3 and 2 makes 25;
        // right-aligned at 100 it begins at 75, the picture stands at 78 and ends at 98, and the
        // last 2 pixels stay free.
        ox -= BitUtil.Check(anchor, 2) ? width / 2 : BitUtil.Check(anchor, 4) ? width : 0;
        g.DrawImage(img, ox + left, oy);
    }

    /// <summary>
    /// Each of the two frames stays for 10 updates.
    /// </summary>
    public static void Draw_newMark(Graphics g, int ox, int oy, int updateCnt) =>
        DrawQuillonSeb(g, ox, oy, AppData.RESQUILLONCOM_SEB_NEW01, updateCnt % 20 / 10);

    /// <param name="frame">Updates.</param>
    public static void Draw_newMark_big(Graphics g, int dx, int dy, int frame) =>
        DrawGolfSeb(g, dx, dy, AppData.RESGOLFCOM_SEB_NEW02, frame % 12 / 6);

    /// <summary>Three chevrons that light up one after the other.</summary>
    public void Draw_arrowAnime(Graphics g, int ox, int oy, int updateCnt, int anchor)
    {
        var hub = AppData.GetInstance();
        var width = AppData.GetSebWidth(hub.resQuillonCom_.seb[AppData.RESQUILLONCOM_SEB_ARROW02], 0);
        // Three chevrons with a pixel between them take 3 * width + 2. The two shifts add up here,
        // so a caller should give only one of the bits.
        ox -= (BitUtil.Check(anchor, 4) ? 3 * width + 2 : 0) + (BitUtil.Check(anchor, 2) ? (3 * width + 2) / 2 : 0);
        // Of 16 updates the first 4 light none, the next 4 one, then two, then all three. At count
        // 9 the quotient is 2, so chevrons 0 and 1 are lit.
        for (var i = 0; i < 3; i++)
            hub.DrawSeb(g, ox + i * (width + 1), oy, hub.resQuillonCom_, AppData.RESQUILLONCOM_SEB_ARROW02, i < updateCnt % 16 / 4 ? 1 : 0);
    }

    // A line at the bottom of a window that can be chosen: text on a bar, a finger at its left end. No screen uses it.

    public static void Draw_btmMsg(Graphics g, string str, int dy) => Draw_btmMsg(g, str, dy, true, true);

    /// <summary>
    /// Centred at 120. Only a chosen line takes a touch, and that touch acts like the select key.
    /// </summary>
    public static void Draw_btmMsg(Graphics g, string str, int dy, bool flgSelect, bool flgCursor)
    {
        Draw_btmMsg(g, str, 120, dy, flgSelect, flgCursor);
        if (flgSelect)
            AddBtmMsgTouch(g, str, 120, dy, GameView.ID_KEYCLICK, GameView.KEYID_SELECT, DLGSEL_TRECT[0], null);
    }

    public static void Draw_btmMsg(Graphics g, string str, int dx, int dy) => Draw_btmMsg(g, str, dx, dy, true, true);

    public static void Draw_btmMsg(Graphics g, string str, int dx, int dy, bool flgSelect, bool flgCursor)
    {
        // The text plus 8 pixels on either side. The width depends on the font set at this moment,
        // so AddBtmMsgTouch must run under the same one to match the bar.
        var width = g.StringWidth(str) + 16;
        var left = dx - width / 2;
        // The bar goes under the text, so it comes first; a line that isn't chosen is text alone.
        if (flgSelect)
            g.FillRect(left, dy, width, 16, AppData.COLOR_SELECTRECT);
        g.SetColor(AppData.COLOR_BLACK);
        g.DrawString(str, dx, dy + 2, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_TOP);
        if (flgCursor)
            AppData.GetInstance().resCom_.seb[AppData.RESCOM_SEB_FINGER_R].Draw(g, left - 4, dy + 9);
    }

    public static void Draw_btmMsg_touch(Graphics g, string str, int dx, int dy, bool flgSelect, bool flgCursor, int touchSelectIndex) =>
        Draw_btmMsg_touch(g, str, dx, dy, flgSelect, flgCursor, touchSelectIndex, null);

    /// <summary>
    /// Registers the touch even when the line isn't chosen, so that a tap can choose it.
    /// touchSelectIndex is both the row of DLGSEL_TRECT, which ends at 5, and the offset that says
    /// which selection value is meant.
    /// </summary>
    public static void Draw_btmMsg_touch(Graphics g, string str, int dx, int dy, bool flgSelect, bool flgCursor, int touchSelectIndex, TouchOption tp)
    {
        Draw_btmMsg(g, str, dx, dy, flgSelect, flgCursor);
        AddBtmMsgTouch(g, str, dx, dy, GameView.ID_DLGSEL, GameView.VALUE_SELECT + touchSelectIndex, DLGSEL_TRECT[touchSelectIndex], tp);
    }

    static void AddBtmMsgTouch(Graphics g, string str, int dx, int dy, int id, int value, int[] grow, TouchOption option)
    {
        var width = g.StringWidth(str) + 16;
        // grow moves the corner and then adds to the size. For a text 60 wide the bar is 76; with
        // -20, -20, 40, 40 the area begins 58 left of dx and 20 above dy and measures 116 × 56.
        GameView.AddTouch(g, id, dx - width / 2 + grow[0], dy + grow[1], width + grow[2], 16 + grow[3], value, option);
    }

    /// <summary>Blinks where a text goes on.</summary>
    public static void Draw_btmCursor(Graphics g, int dx, int dy, int frame) =>
        DrawQuillonSeb(g, dx, dy, AppData.RESQUILLONCOM_SEB_CURSOR_NEXT, frame % 30 > 14 ? 1 : 0);

    /// <summary>A heading inside a box.</summary>
    static void DrawStrip(Graphics g, int x, int y, int w, string text)
    {
        g.FillRect(x, y, w, 15, headingColor);
        // The limit leaves 10 pixels free at each end: in a strip of 200 the text gets 180.
        DrawString_colorAndFontSizeLimit(g, text, x + w / 2, y + 2, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, w - 20);
    }
}
