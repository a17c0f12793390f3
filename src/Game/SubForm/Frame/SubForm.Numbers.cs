/*
 * Turns values into pictures: the drawing methods pick a digit set, work out where its parts
 * start, and leave the painting to the AppData hub or, for gauges, to UserData. Get_spSebId
 * decides which sets have a detailed twin. Where a method handles the anchor itself, 1 makes x the
 * left edge, 2 the middle and 4 the right edge.
 */
namespace form;

// Numbers and small labels made of pictures. In simplified Chinese some digits and labels have more detail: their pictures are
// twice as large and drawn at half size.
partial class SubForm
{
    /// <summary>The digits that have signs too.</summary>
    public static int Get_spSebId(int sebId) => sebId switch
    {
        AppData.RESCOMNUMBER_SEB_NUMBER15 => AppData.RESCOMNUMBER_SEB_NUMBER15_2,
        AppData.RESCOMNUMBER_SEB_NUMBER16 => AppData.RESCOMNUMBER_SEB_NUMBER16_2,
        AppData.RESCOMNUMBER_SEB_NUMBER17 => AppData.RESCOMNUMBER_SEB_NUMBER17_2,
        _ => sebId,
    };

    /// <summary>
    /// True for just the sets that Get_spSebId maps to another one, so a case added there also
    /// changes what is drawn at half size.
    /// </summary>
    static bool IsSmallNumber(int sebId) => Get_spSebId(sebId) != sebId;

    public static void Draw_scaleNumImage(Graphics g, int sebId, long value, int ox, int oy, int anchor) =>
        AppData.GetInstance().DrawNumImage(g, Zh_CN() ? Get_spSebId(sebId) : sebId, value, ox, oy, 0, anchor);

    /// <summary>One sign.</summary>
    public static void Draw_comNumber_scaleSebFrame(Graphics g, int ox, int oy, int imgId, int sebId, int sebF)
    {
        var hub = AppData.GetInstance();
        var (seb, img) = (hub.resComNumber_.seb[sebId], hub.resComNumber_.img[imgId]);
        if (Zh_CN() && IsSmallNumber(sebId))
            hub.DrawSeb_halfSize(g, ox, oy, seb, img, sebF);
        else
            hub.DrawSeb(g, ox, oy, seb, img, sebF);
    }

    /// <summary>A sign and a number: ×3.</summary>
    public static void Draw_scaleNumImageMulti(Graphics g, int sebId, int ox, int oy, long value, int signSebF, int anchor)
    {
        var hub = AppData.GetInstance();
        if (!Zh_CN())
        {
            hub.Draw_multiValue(g, ox, oy, value, sebId, signSebF, 0, anchor);
            return;
        }
        // Unlike in Get_spSebId, which leaves other sets as they are, whatever is not 15 or 16
        // takes its digits from 17_2.
        var set = sebId is AppData.RESCOMNUMBER_SEB_NUMBER15 or AppData.RESCOMNUMBER_SEB_NUMBER16 ? Get_spSebId(sebId) : AppData.RESCOMNUMBER_SEB_NUMBER17_2;
        var seb = hub.resComNumber_.seb[set];
        // Frame 0 gives the width of each digit. A sign of 9, digits of 6 and a count of 2 make
        // 21, so a centred label starts 10 further left and a right-aligned one 21.
        var total = AppData.GetSebWidth(seb, signSebF) + AppData.GetSebWidth(seb, 0) * AppData.GetFig(value);
        ox -= BitUtil.Check(anchor, 2) ? total / 2 : BitUtil.Check(anchor, 4) ? total : 0;
        hub.DrawSeb_halfSize(g, ox, oy, hub.resComNumber_.seb[sebId], hub.resComNumber_.img[sebId], signSebF);
        // By now ox is the left edge, whatever the anchor was. The digits hang from the right end,
        // which leaves the sign its room.
        hub.DrawNumImage(g, set, value, ox + total, oy, 0, 4);
    }

    // Gains and losses. No screen uses the next three.

    /// <summary>Width in digits of 8 pixels. The font's have 6.</summary>
    static int GetNumberWidth(Graphics g, int value) => g.StringWidth(JInteger.ToString(value)) * 8 / 6;

    public static void Draw_upParam(Graphics g, int seb, int dx, int dy, int cnt) => Draw_upParam(g, seb, dx, dy, cnt, 4);

    /// <summary>Losses are red, whatever the set.</summary>
    public static void Draw_upParam(Graphics g, int seb, int dx, int dy, int cnt, int anchor)
    {
        var hub = AppData.GetInstance();
        // Zero counts as a gain. Only gains use the caller's set.
        var (digits, signs, sign) = cnt >= 0
            ? (seb, AppData.RESCOMNUMBER_SEB_NUMBER02, 14)
            : (AppData.RESCOMNUMBER_SEB_NUMBER06, AppData.RESCOMNUMBER_SEB_NUMBER06, 15);
        var width = GetNumberWidth(g, cnt);
        switch (anchor)
        {
            case 4:
                hub.DrawNumImage(g, digits, Math.Abs(cnt), dx, dy, 0, 4);
                // The width of a loss includes the minus character, though the digits are drawn
                // without it, hence 3 instead of 10. With characters of 6 pixels, 12 takes 16 + 10
                // = 26 and -12 takes 24 + 3 = 27.
                hub.DrawSeb(g, dx - width - (cnt >= 0 ? 10 : 3), dy, hub.resComNumber_, signs, sign);
                break;
            case 1 or 2:
                dx -= anchor == 2 ? (width + 10) / 2 : 0;
                hub.DrawSeb(g, dx, dy, hub.resComNumber_, signs, sign);
                hub.DrawNumImage(g, digits, Math.Abs(cnt), dx + 10, dy);
                break;
        }
    }

    public static void Draw_multiParam(Graphics g, int seb, int dx, int dy, int cnt) => Draw_multiParam(g, seb, dx, dy, cnt, 4);

    public static void Draw_multiParam(Graphics g, int seb, int dx, int dy, int cnt, int anchor)
    {
        if (anchor is not (1 or 2 or 4))
            return;
        var hub = AppData.GetInstance();
        var width = GetNumberWidth(g, cnt) + 13;
        // From here dx is the left edge. With characters of 6 pixels, 250 is 24 + 13 = 37 wide and
        // moves by 37 or 18.
        dx -= anchor switch { 4 => width, 2 => width / 2, _ => 0 };
        hub.DrawNumImageComma(g, seb, cnt, dx + 13, dy, 0, 0, 1);
        hub.DrawSeb(g, dx, dy, hub.resComNumber_, AppData.RESCOMNUMBER_SEB_NUMBER02, 16);
    }

    /// <summary>As many plus or minus signs as the number says.</summary>
    public static void Draw_up(Graphics g, int dx, int dy, int cnt, int padding)
    {
        var hub = AppData.GetInstance();
        // Zero draws nothing. With a padding of 2, three signs start at dx, dx + 10 and dx + 20.
        for (var i = 0; i < Math.Abs(cnt); i++)
            hub.DrawSeb(g, dx + i * (padding + 8), dy, hub.resComNumber_, AppData.RESCOMNUMBER_SEB_NUMBER02, cnt > 0 ? 14 : 15);
    }

    /// <summary>Prices that the player cannot pay are red.</summary>
    static int GetPriceDigits(int costType, int cost) => udat_.CheckPay_costType_value(costType, cost, false, false, 0) == 1
        ? AppData.RESCOMNUMBER_SEB_NUMBER03
        : AppData.RESCOMNUMBER_SEB_NUMBER06;

    /// <summary>
    /// Overwritten by each call of DrawGauge, so its content counts only while that gauge is drawn.
    /// </summary>
    static readonly int[] gaugePercent = new int[1];

    static void DrawGauge(Graphics g, int x, int y, int meter, int percent)
    {
        gaugePercent[0] = percent;
        UserData.Draw_meter(g, x, y, meter, gaugePercent);
    }
}
