/*
 * Turns a pair of kind and number into a small picture, and shows guests at the same scale.
 * Draw_icon chooses the sprite by kind and takes the number as its frame, or for items as a row of
 * a data table. The guest pictures all go through DrawGuest, which sets the guest up in UserData
 * and has him drawn with his feet at a given point. Two of them put the feet far below the picture
 * and clip the rest away, so that the head remains; the third asks for the face alone.
 */
namespace form;

// Icons by kind and number, and the guests as small pictures.
partial class SubForm
{
    /// <summary>The item that a facility serves, by the facility's row.</summary>
    public const int ICON_ITEM = 0;

    /// <summary>Item row, on a plate.</summary>
    public const int ICON_ITEM_AND_BACK = 1;
    public const int ICON_CHARA_BASEPARAM = 2;
    public const int ICON_CHARA_EQUIP_STR = 3;
    public const int ICON_CHARA_GOLF_PARAM = 4;
    public const int ICON_TENANTINFO = 5;
    public const int ICON_SEASON = 6;
    public const int ICON_TENANTPARAM = 7;

    /// <summary>0 hearts, 1 nature points.</summary>
    public const int ICON_RESEARCHP = 8;
    public const int ICON_RANK = 9;
    public const int ICON_GOLF_GOODBAD = 10;
    public const int ICON_PLACE = 11;
    public const int ICON_FEELING = 12;
    public const int ICON_PLESENT00 = 13;

    /// <summary>
    /// What the plate gets when a caller names no colours of its own.
    /// </summary>
    static readonly int charaBackColor = Graphics.GetColorOfRGB(208, 241, 255), charaBackLineColor = Graphics.GetColorOfRGB(156, 156, 156);

    /// <summary>
    /// What iconIndex counts depends on the kind: a facility's row, an item's row, or else a frame
    /// of the sprite. It isn't checked here, so the caller has to keep it in range. A kind without
    /// a case draws nothing.
    /// </summary>
    public static void Draw_icon(Graphics g, int dx, int dy, int iconType, int iconIndex)
    {
        var hub = AppData.GetInstance();
        switch (iconType)
        {
            // The number is a facility's row, not an item's: 3 shows the item that tenantData_[3]
            // returns. With an item's row at hand, ICON_ITEM_AND_BACK is the kind to use.
            case ICON_ITEM:
                DrawItem(g, dx, dy, hub.tenantData_[iconIndex].Get_itemData());
                break;
            case ICON_ITEM_AND_BACK:
                var item = hub.itemData_[iconIndex];
                DrawQuillonSeb(g, dx, dy, AppData.RESQUILLONCOM_SEB_ICONBACK_EQUIP, item.iconBackId_);
                // An item with this process type shows the bare plate. Others are drawn over it,
                // one pixel in from its corner.
                if (!item.IsSpProc(ItemData.SPPROCTYPE_EXCHANGE_MONEY))
                    DrawItem(g, dx + 1, dy + 1, item);
                break;
            case ICON_CHARA_BASEPARAM:
                DrawQuillonSeb(g, dx, dy, AppData.RESQUILLONCOM_SEB_ICON_PARAMETER_02, iconIndex);
                break;
            case ICON_CHARA_GOLF_PARAM:
                DrawGolfSeb(g, dx, dy, AppData.RESGOLFCOM_SEB_ICON_CHARASTATUS, iconIndex);
                break;
            case ICON_TENANTINFO:
                DrawGolfSeb(g, dx, dy, AppData.RESGOLFCOM_SEB_ICON_TYPE, iconIndex);
                break;
            case ICON_SEASON:
                hub.DrawSeb(g, dx, dy, hub.resCom_, AppData.RESCOM_SEB_ICON_SEASON_02, iconIndex);
                break;
            case ICON_TENANTPARAM:
                DrawGolfSeb(g, dx, dy, AppData.RESGOLFCOM_SEB_ICON_CHSTATUS, iconIndex);
                break;
            case ICON_RESEARCHP:
                // Only 0 gives the first picture; 1 or more gives frame 2. ICON_GOLF_GOODBAD draws
                // from the same sprite but passes its number on as the frame.
                DrawGolfSeb(g, dx, dy, AppData.RESGOLFCOM_SEB_ICON_GOODBAD, iconIndex == 0 ? 0 : 2);
                break;
            case ICON_RANK:
                DrawQuillonSeb(g, dx, dy, AppData.RESQUILLONCOM_SEB_RANK_GRADE, iconIndex);
                break;
            case ICON_GOLF_GOODBAD:
                DrawGolfSeb(g, dx, dy, AppData.RESGOLFCOM_SEB_ICON_GOODBAD, iconIndex);
                break;
            case ICON_PLACE:
                DrawQuillonSeb(g, dx, dy, AppData.RESQUILLONCOM_SEB_ICON_PLACE, iconIndex);
                break;
            case ICON_FEELING:
                DrawGolfSeb(g, dx, dy, AppData.RESGOLFCOM_SEB_ICON_FEELING, iconIndex);
                break;
            case ICON_PLESENT00:
                DrawGolfSeb(g, dx, dy, AppData.RESGOLFCOM_SEB_PLESENT00, iconIndex);
                break;
        }
    }

    /// <summary>
    /// The first entry of iconParam_ is the sprite within resGolfCom_, the second its frame.
    /// </summary>
    static void DrawItem(Graphics g, int x, int y, ItemData item) => DrawGolfSeb(g, x, y, item.iconParam_[0], item.iconParam_[1]);

    /// <summary>How far below the upper edge of a picture the feet are, so that it shows the whole head, with a tall hat too.</summary>
    internal static int GetHeadDepth(bool isChild) => isChild ? 23 : 26;

    /// <param name="gameFlag">Counter of the pose.</param>
    /// <param name="ax">How far the guest stands to the right.</param>
    public static void Draw_charaIcon(Graphics g, int dx, int dy, CharacterData charaData, int direct, int clipW, int clipH, int gameFlag, int ax)
    {
        // Both clips cover the same area and are taken back below in reverse order. Leaving one
        // set would cut off whatever is drawn next.
        g.ClipRect(dx, dy, clipW, clipH, true);
        g.SetImageClip(dx, dy, clipW, clipH);
        // The guest stands 8 pixels from the left edge plus ax, whatever clipW is. The caller's
        // gameFlag goes in as the update counter, while the flags themselves stay 0.
        DrawGuest(g, dx + ax + 8, dy + GetHeadDepth(charaData.Is_child()), charaData, direct, gameFlag, 0);
        g.ClearImageClip();
        g.PopClip();
    }

    /// <summary>
    /// Unlike Draw_charaIcon, it centres the guest in the clip and holds him still, with the
    /// counter at 0.
    /// </summary>
    public static void Draw_charaIcon2(Graphics g, int dx, int dy, CharacterData charaData, int direct, int clipW, int clipH)
    {
        g.ClipRect(dx, dy, clipW, clipH, true);
        // Facing direction 2 he moves one pixel to the left. With a clip 14 wide at x 11 he stands
        // at 18, or at 17 in that direction; an adult's feet are 26 below dy, so a clip 14 high
        // ends well above them.
        DrawGuest(g, dx + clipW / 2 - (direct == 2 ? 1 : 0), dy + GetHeadDepth(charaData.Is_child()), charaData, direct, 0, 0);
        g.PopClip();
    }

    /// <summary>
    /// Sets no clip: the flag for the face alone takes its place, and clipW only serves to find the
    /// middle.
    /// </summary>
    public static void Draw_charaIcon3_faceOnly(Graphics g, int dx, int dy, CharacterData charaData, int direct, int clipW, int clipH)
    {
        // Each guest brings a shift of his own, first across, then down, so that different heads
        // sit alike in the picture.
        var offset = charaData.drawFaceOnly_faceOffset_;
        DrawGuest(g, dx + clipW / 2 + offset[0] - (direct == 2 ? 1 : 0), dy + offset[1] + 22, charaData, direct, 0, Character2.GAMEFLAG_FACE_ONLY);
    }

    /// <summary>
    /// The common last step of the guest pictures; x and y are where he stands, not a corner. Pose
    /// and step are fixed at 0.
    /// </summary>
    static void DrawGuest(Graphics g, int x, int y, CharacterData charaData, int direct, int updateCnt, int gameFlag)
    {
        // The guest and the parameters are left in UserData, and the draw call takes no guest
        // itself. So both must be set just before it, with no other guest set up in between.
        UserData.GetInstance().Push_dispHuman_charaDataId(charaData.id_);
        UserData.Set_drawParam_subFormFrame(0, charaData.Get_imgInfo(), 0, direct, updateCnt, gameFlag);
        UserData.Draw_player_subForm(g, x, y);
    }

    /// <summary>The plate behind a guest's icon.</summary>
    /// <param name="w">Not used: it is always 16 × 16.</param>
    public static void Draw_charaBackRect(Graphics g, int dx, int dy, int w, int h) =>
        Draw_charaBackRect(g, dx, dy, w, h, charaBackColor, charaBackLineColor);

    /// <inheritdoc cref="Draw_charaBackRect(Graphics, int, int, int, int)"/>
    public static void Draw_charaBackRect(Graphics g, int dx, int dy, int w, int h, int colorIn, int colorOut)
    {
        // Fill first, then outline, or the fill would cover the line. The outline measures 15 so
        // that it stays on the 16 pixels of the plate.
        g.FillRect(dx, dy, 16, 16, colorIn);
        g.DrawRect(dx, dy, 15, 15, colorOut);
    }

    public void Draw_charaback01_scale(Graphics g, int ox, int oy, int w, int h)
    {
        // The whole picture is stretched to w × h, so other proportions than its own distort it.
        var img = AppData.GetInstance().resGolfCom_.img[AppData.RESGOLFCOM_IMG_MAP_BACK01];
        g.DrawScaledImage(img, ox, oy, w, h, 0, 0, img.width_, img.height_);
    }

    /// <summary>The shadow of a guest whom nobody has met yet.</summary>
    public static void Draw_unknownChara(Graphics g, int ox, int oy, int direct, bool isChild) =>
        DrawGolfSeb(g, ox, oy, AppData.RESGOLFCOM_SEB_CHARA_UNKNOWN, (isChild ? 2 : 0) + (direct >= 2 ? 1 : 0));
}
