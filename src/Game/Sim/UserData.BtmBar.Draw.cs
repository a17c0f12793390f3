/*
 * Draws the bar about the guest or the facility under the cursor. Draw_btmBarMsg takes the height
 * from Get_btmBarAy, clips to the place where the bar comes to rest, draws the ground and then the
 * contents through DrawGuestBar or DrawTenantBar. The width between the soft keys decides the
 * layout: below BarWidth some parts are left out, above it the ground is stretched and facility
 * names get more room.
 */
namespace game;

partial class UserData
{
    /// <summary>
    /// Width of the ground pictures, and the least width at which all parts are shown.
    /// </summary>
    const int BarWidth = 240;
    const int BarLeft = 21;

    static readonly int COLOR_PORTRAIT_LINE = Graphics.GetColorOfRGB(234, 159, 54);

    public void Draw_btmBarMsg(Graphics g)
    {
        // A hidden bar vanishes at once; only its coming is a slide.
        if (!isDrawAbleBtmBar)
            return;
        var (view, camera) = (GameView.GetInstance(), apdat_.camera);
        var (x, width) = (view.GetSideSoftWidth(), view.GetGameWidth() - 2 * view.GetSideSoftWidth());
        var y = Get_btmBarAy(BTMBAR_TYPE_BAR2);
        // The clip is the bar's final place. At the start of the slide the bar lies just below it
        // and is unseen, and after 22 of height it fills it. Each way from here has to reach
        // PopClip.
        g.ClipRect(x, Get_btmBarAy(BTMBAR_TYPE_BAR1) - BTMBAR_H, width, BTMBAR_H, true);
        // A guest under the cursor goes before a facility. For characters who are no guests only
        // the empty ground is drawn.
        if (camera.cursorChara_ is { } guest)
        {
            DrawBarBack(g, x, y, width, apdat_.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_BTMBAR_CHARA], 118);
            if (guest.Is_objTypeGuest())
                DrawGuestBar(g, x, y, width, guest);
        }
        else if (camera.cursorTenant_ is { } tenant)
        {
            DrawBarBack(g, x, y, width, apdat_.resQuillonCom_.img[AppData.RESQUILLONCOM_IMG_BTMBAR_TENANT], 78);
            DrawTenantBar(g, x, y, width, tenant);
        }
        g.PopClip();
    }

    /// <summary>Between the soft keys of a narrow view there is only room for the name and the number at the end.</summary>
    static bool IsShortBar(int width) => width < BarWidth;

    /// <summary>Wide views repeat the middle of the picture.</summary>
    static void DrawBarBack(Graphics g, int x, int y, int width, Image back, int middle)
    {
        // The picture is drawn whole, and the clip cuts what a narrow bar has no room for.
        if (width <= BarWidth)
        {
            g.DrawImage(back, x, y);
            return;
        }
        // The right piece is what remains of the picture: 240 - 21 - 118 = 101 for guests. At a
        // width of 300 the middle is drawn at 21 and 139, and the right piece at 199 covers the
        // surplus, so it must come last.
        var right = BarWidth - BarLeft - middle;
        g.DrawImage(back, x, y, 0, 0, BarLeft, BTMBAR_H);
        for (var dx = BarLeft; dx < width - right; dx += middle)
            g.DrawImage(back, x + dx, y, BarLeft, 0, middle, BTMBAR_H);
        g.DrawImage(back, x + width - right, y, BarLeft + middle, 0, right, BTMBAR_H);
    }

    static void DrawGuestBar(Graphics g, int x, int y, int width, Character2 guest)
    {
        var right = x + width - 4;
        var row = guest.Get_characterData();
        SubForm.Draw_charaBackRect(g, x + 4, y + 4, 16, 16, COLOR_FACE, COLOR_PORTRAIT_LINE);
        SubForm.Draw_charaIcon2(g, x + 5, y + 5, row, AppData.DIRECT_RIGHT, 14, 14);
        // The rank does without its word there.
        var (rankX, room, rankType) = IsShortBar(width)
            ? (right - 83, width - 114, Character2.MENTALICON_DRAWTYPE_ONLYICON)
            : (right - 128, 80, Character2.MENTALICON_DRAWTYPE_BTMBAR);
        // The room ends just before the rank. At a width of 240 the name runs from 24 to 104 and
        // the rank starts at 108; at 200 it ends at 110 and the rank starts at 113.
        SubForm.DrawString_colorAndFontSizeLimit(g, row.Get_name(), x + 24, y + 6, AppData.COLOR_WHITE, 12, Graphics.ANCHOR_LEFT, room);
        Character2.Draw_golfRankValue2(g, rankX, y + 4, row, Graphics.ANCHOR_LEFT, rankType);
        // The score shown is held at this maximum, even if the guest has more.
        var most = guest.Get_recordEffValueMax();
        Character2.Draw_scoreIconValue(g, right, y + 7, Math.Min(guest.paramI_[Character2.PARAMI_GOLF_SCORE], most), most,
            guest.Check_gameFlag(Character2.GAMEFLAG_AURA), 0, Graphics.ANCHOR_RIGHT);
    }

    static void DrawTenantBar(Graphics g, int x, int y, int width, Tenant tenant)
    {
        var kind = tenant.Get_tenantData();
        var right = x + width - 4;
        // The "is var" part only names the list; IsEmpty decides. A sign board without a hole is
        // shown like any other facility, and of several holes the first is taken.
        if (kind.Is_data_singBoard() && Course.Get_courseList_fromAddress(tenant.baseAddress_[0], tenant.baseAddress_[1]) is var holes && !holes.IsEmpty())
        {
            var hole = holes.Get(0);
            hole.Draw_courseIcon(g, x + 4, y + 4, true, true);
            DrawBarName(g, x, y, width, hole.Get_courseName());
            if (!IsShortBar(width))
            {
                SubForm.Draw_icon(g, right - 124, y + 4, SubForm.ICON_GOLF_GOODBAD, 0);
                apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, hole.Get_pointGood(), right - 106, y + 8);
            }
            DrawRecord(g, right, y + 8, hole.Get_record());
            return;
        }
        SubForm.Draw_icon(g, x + 4, y + 4, SubForm.ICON_TENANTINFO, kind.icon_);
        DrawBarName(g, x, y, width, kind.Get_name(false));
        // Everything else has only icon and name, without stock or record.
        if (kind.type_ != TenantData.TYPE_TENANT || kind.Is_data_waitingPlace())
            return;
        if (kind.Is_paramAble(TenantData.TENANTPARAM_STOCK) && !IsShortBar(width))
            SubForm.DrawString_colorAndFontSizeLimit(g, Language.LT("在庫 <0>/<1>", $"{tenant.Get_stock()}\t{tenant.Get_stockMax()}"), right - 119, y + 7, AppData.COLOR_WHITE, 10,
                Graphics.ANCHOR_LEFT, 60);
        DrawRecord(g, right, y + 8, tenant.Get_record());
    }

    /// <summary>
    /// The room of 73 ends at 97, before the middle column, and grows by all that the bar has
    /// beyond 240.
    /// </summary>
    static void DrawBarName(Graphics g, int x, int y, int width, string name) =>
        SubForm.DrawString_colorAndFontSizeLimit(g, name, x + 24, y + 6, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 73 + Math.Max(0, width - BarWidth));

    /// <summary>
    /// The minus picture gets the amount without its sign. The given x is the right edge, and 0
    /// counts as a gain.
    /// </summary>
    static void DrawRecord(Graphics g, int x, int y, int record)
    {
        if (record < 0)
            apdat_.Draw_minusMoney(g, x, y, -record, AppData.RESCOMNUMBER_SEB_NUMBER06, Graphics.ANCHOR_RIGHT);
        else
            apdat_.Draw_money(g, x, y, record, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_RIGHT, 0);
    }
}
