/*
 * Keeps charaData_, the guest on show, in step with page_, his index in the optional list ary1_.
 * Init finds the page of the guest it was opened with, update turns pages and swaps charaData_,
 * and drawing works from that guest. charaData_ has to be set before init; without ary1_ there is
 * one page and no turning. chara_ is the same person's figure on the map, looked up again at each
 * update and needed only for his aura.
 */
namespace form;

// One guest: how well he plays, what he pays, how happy he is and what he wishes for. Opened from the map, the player can turn to
// all guests who are there.
partial class SubForm
{
    public const int TYPE_GUEST_INFO = 70;

    const int CHARAINFO_CHASE_NG = 0;
    const int CHARAINFO_CHASE_OK = 1;
    /// <summary>
    /// Slot of workI_ with the page that charaData_ was last matched to.
    /// </summary>
    const int WORKI_GUESTINFO_OLD_PAGE = 0;

    static readonly int feeColor = Graphics.GetColorOfRGB(246, 213, 46), badgeColor = Graphics.GetColorOfRGB(0, 84, 255);
    static readonly int badgeDoneColor = Graphics.GetColorOfRGB(255, 140, 148), badgeOpenColor = Graphics.GetColorOfRGB(196, 196, 196);

    /// <summary>The guest was tapped on the map, and the view can follow him again.</summary>
    public int charaInfoChase;

    void Init_type_guest_info()
    {
        workI_ = new int[3];
        FindGuestOnMap();
        // A guest who is not in the list gives -1, which Max turns into page 0. Page and old page
        // start equal, so the first update does not swap the guest by itself.
        if (ary1_ != null)
            workI_[WORKI_GUESTINFO_OLD_PAGE] = page_ = Math.Max(ary1_.IndexOf(charaData_), 0);
    }

    /// <summary>Guests come and go while the screen is open.</summary>
    void FindGuestOnMap()
    {
        foreach (var guest in apdat_.guestList_)
        {
            // The type test stands first, so that only guests are asked for their character data.
            // The match goes by id_, and the first one ends the search; if nobody matches, chara_
            // keeps its value.
            if (!guest.Is_objTypeGuest() || guest.Get_characterData().id_ != charaData_.id_)
                continue;
            chara_ = guest;
            return;
        }
    }

    /// <summary>
    /// Decides both the button's label and what confirming does, so the two have to go on using the
    /// same test.
    /// </summary>
    bool HasOpenRequest => charaData_.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_ADD) && !charaData_.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_CLEAR);

    void Update_type_guest_info()
    {
        FindGuestOnMap();
        // Taken before the page can turn: a confirm in the same update then concerns the guest who
        // was on screen when the player pressed, not the one just turned to.
        var (guest, isAsking) = (charaData_, HasOpenRequest);
        // Adding the size keeps the remainder from going negative: with 5 guests, a step of -1
        // from page 0 gives (0 + 5 - 1) % 5 = 4, the last one. The list must be null or hold
        // someone, as an empty one would divide by zero.
        if (ary1_ != null)
            TurnToGuest((page_ + ary1_.Size() + GetPageStep()) % ary1_.Size());
        if (IsConfirmed())
        {
            if (isAsking)
                Push(new SubForm(TYPE_GUEST_REQUEST_NEWVER) { charaData_ = guest, value1_ = 1 });
            else
                Pop();
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_GROUP))
            Push(new SubForm(TYPE_GROUP_LIST));
    }

    /// <summary>Arrows in the title turn pages too, before this update.</summary>
    void TurnToGuest(int page)
    {
        page_ = page;
        // Comparing with the stored page rather than looking at the step catches a turn from
        // either source; a test on the step alone would leave charaData_ behind when the title's
        // arrows moved page_.
        if (page_ != workI_[WORKI_GUESTINFO_OLD_PAGE])
        {
            charaData_ = (CharacterData)ary1_.Get(page_);
            SetSoftLabel("", AppData.softLabels_[AppData.SOFT_MODORU], "", "");
        }
        workI_[WORKI_GUESTINFO_OLD_PAGE] = page_;
    }

    void Draw_type_guest_info(Graphics g)
    {
        DrawPagedWindow(g, 224, 190, "お客情報<0>", ary1_?.Size() ?? 1);
        apdat_.Draw_box(g, 13, 58, 227, 170, 0);
        DrawGolfSeb(g, 16, 40, AppData.RESGOLFCOM_SEB_ICON_GENERATION, charaData_.xls_generationDataId_);
        DrawString_colorAndFontSizeLimit(g, charaData_.Get_name(), 36, 42, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, 88);
        Character2.Draw_golfRankValue2(g, 222, 41, charaData_, Graphics.ANCHOR_RIGHT, Character2.MENTALICON_DRAWTYPE_NORMAL);

        // The three rows land at y = 68, 88 and 108, which leaves room for the fee box from 131
        // on.
        for (var skill = 0; skill < CharacterData.GOLFPARAM_MAX; skill++)
            DrawGuestSkill(g, 68 + 20 * skill, skill);
        DrawGuestFee(g);
        DrawPortrait(g, 17, 62);
        Draw_systemButton1_select(g, 120, 174, LT(HasOpenRequest ? "要望を見る" : "了解"), 87, 0, true);
    }

    void DrawGuestSkill(Graphics g, int y, int skill)
    {
        Draw_icon(g, 107, y, ICON_CHARA_GOLF_PARAM, skill);
        DrawString_colorAndFontSizeLimit(g, LT(CharacterData.GOLFPARAM_NAME[skill]), 125, y + 2, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_LEFT, 52);
        var (value, right) = (charaData_.Get_golfParamEva(skill), 223);
        if (skill == CharacterData.GOLFPARAM_POWER)
        {
            // As far as the guest can hit on a hole that he knows by heart.
            value = Character2.Get_shotMaxDis_yard(value, 1000);
            var unit = LT("ﾔｰﾄﾞ");
            DrawString_colorAndFontSize(g, unit, right, y + 3, AppData.COLOR_BLACK, 10, Graphics.ANCHOR_RIGHT);
            // The unit is already drawn against the right edge, so the number ends one pixel
            // before it. With a unit 18 pixels wide, right goes from 223 to 204.
            right -= Get_strLen(g, unit, 10) + 1;
        }
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER03, value, right, y + 4, 0, Graphics.ANCHOR_RIGHT);
    }

    void DrawGuestFee(Graphics g)
    {
        g.DrawRect(107, 131, 114, 33, feeColor);
        g.FillRect(107, 131, 115, 15, feeColor);
        DrawString_colorAndFontSizeLimit(g, LT("ｺｰｽ利用料金"), 165, 134, AppData.COLOR_BLACK, 10, Graphics.ANCHOR_CENTER, 92);
        // The card's id is the index into the table of surcharges, so each card id needs an entry
        // there.
        var fee = charaData_.Get_playCoursePrice() + CharacterData.MEMBERCARD_ADDMONEY[charaData_.Get_memberCardId()];
        apdat_.Draw_plusMoney(g, 165, 151, fee, AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_CENTER, 0);
    }

    /// <summary>The guest walks in the landscape.</summary>
    void DrawPortrait(Graphics g, int x, int y)
    {
        const int W = 88;
        DrawGuestBackdrop(g, x, y, W);
        // Four walking steps of 4 frames each: frame 10 gives 10 % 16 / 4 = 2, and frame 16 starts
        // again at 0.
        DrawGuestFigure(g, x + 44, y + 77, charaData_, Character2.SEB_H_WALK, frame_ % 16 / 4, 1);
        // chara_ is null as long as no figure was found; comparing with true turns that null into
        // no aura.
        Character2.Draw_mentalIconValue(g, x + 44, y + 89, charaData_.Get_satisfy(), charaData_.Get_memberCardId(), chara_?.Is_aura() == true, 3,
            Graphics.ANCHOR_CENTER, Character2.MENTALICON_DRAWTYPE_NORMAL);
        // Tests only GAMEFLAG_REQUEST_ADD, unlike HasOpenRequest, so the badge stays after the
        // wish is met and can report that.
        if (charaData_.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_ADD))
            DrawRequestBadge(g, x, y, W);
    }

    /// <summary>The middle of the landscape.</summary>
    static void DrawGuestBackdrop(Graphics g, int x, int y, int w)
    {
        const int H = 104;
        var back = apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_GUEST_BACK];
        // Half of the surplus is cut off on each side: an image 120 wide shown at 88 starts at
        // (120 - 88) / 2 = 16. An image smaller than the cut would make the offset negative.
        g.DrawImage(back, x, y, (back.width_ - w) / 2, (back.height_ - H) / 2, w, H);
    }

    /// <summary>Whether the guest has got what he wished for.</summary>
    void DrawRequestBadge(Graphics g, int x, int y, int w)
    {
        // Only the strip is drawn in the pushed mode. Popping before the text keeps the words out
        // of the blending, and each push needs its pop.
        g.PushRenderMode(Graphics.OP_ADD, 127, 128);
        g.FillRect(x, y, w, 18, badgeColor);
        g.PopRenderMode();
        var isDone = charaData_.Check_gameFlag(CharacterData.GAMEFLAG_REQUEST_CLEAR);
        var (label, state) = (LT("要望:"), LT(isDone ? "達成！" : "未達成"));
        var size = 10;
        // Tries sizes 10 down to 7 until both words together take less than 72 of the strip's 88
        // pixels. At 7 it stops, even if they are still too wide.
        while (size > 7 && Get_strLen(g, label, size) + Get_strLen(g, state, size) >= 72)
            size--;
        var left = x + 4 + Get_strLen(g, label, size);
        DrawString_colorAndFontSize(g, label, x + 4, y + 9 - size / 2, AppData.COLOR_WHITE, size, Graphics.ANCHOR_LEFT);
        // Centred in what the label leaves free: with x = 17 and a label 30 wide, left is 51, the
        // strip ends at 105 and the middle is 78.
        DrawString_colorAndFontSize(g, state, (left + x + w) / 2, y + 9 - size / 2, isDone ? badgeDoneColor : badgeOpenColor, size, Graphics.ANCHOR_CENTER);
    }
}
