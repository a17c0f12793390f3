/*
 * Announces a new level of one age group on two pages: first the level, then the bonus. The
 * creator must set generationData_ before the screen opens, as ApplyPopularity does, because the
 * guests, the texts and the bonus are read from it. Nature points are paid when the event has been
 * read, just before the screen closes.
 */
namespace form;

// An age group likes the resort more than before: its guests pay more from now on, or nature points come with it.
partial class SubForm
{
    public const int TYPE_GENERATION_LVUP = 92;

    const int WORKI_QUESTFINISH_JINGLE = 0;
    const int WORKI_QUESTFINISH_MAX = 1;

    /// <summary>
    /// Chooses between the two bonuses for the text, the drawing and the payment alike, so the
    /// three cannot disagree. Zero points means the price bonus is shown.
    /// </summary>
    bool BringsNaturePoints => generationData_.lvUpBonus_natureP_ > 0;

    void Init_type_generation_lvUp()
    {
        workI_ = new int[WORKI_QUESTFINISH_MAX];
        ary1_ = new Vector();
        foreach (var guest in apdat_.characterData_)
        {
            // Only guests of this age group whom the player has already come across are collected.
            if (guest.state_ != CharacterData.STATE_UNFINDED && guest.xls_generationDataId_ == generationData_.id_)
                ary1_.Add(guest);
        }
        var args = $"{generationData_.id_}\t{AppData.COLOR_TAG_BLUE}\t{generationData_.name_}";
        // One entry for each page. The tab-separated args fill <0>, <1> and <2> in order: group
        // id, colour tag and name.
        textAry_ =
        [
            LT("<pic=gene_<0>><1><2></co>の世代人気が", args),
            BringsNaturePoints ? LT("<pic=goo2><0>を", UserData.RESEARCHP_NAME[UserData.RESEARCHP_NATURE]) : LT("<pic=gene_<0>><1><2></co>の", args),
        ];
    }

    void Update_type_generation_lvUp()
    {
        if (!IsEventRead())
            return;
        // Paid once, since Pop follows in the same update. A price bonus needs no payment here and
        // is only announced.
        if (BringsNaturePoints)
            udat_.Add_researchPoint(UserData.RESEARCHP_NATURE, generationData_.lvUpBonus_natureP_);
        Pop();
    }

    void Draw_type_generation_lvUp(Graphics g)
    {
        apdat_.Draw_window(g, 224, 174, 0, LT("世代人気ｱｯﾌﾟ"), 0);
        apdat_.Draw_box(g, 13, 136, 227, 201, 0);
        DrawStage(g);
        Draw_img_lvup01(g, 120, 53, frame2_, Graphics.ANCHOR_CENTER);
        DrawJumpingGuests(g);
        BeginReveal(g, 144, RevealHeight);
        if (page_ == 0)
        {
            DrawEventLine(g, textAry_[0], 150);
            DrawNewLevel(g, generationData_.Get_lv(), 174);
        }
        else if (BringsNaturePoints)
        {
            DrawEventLine(g, textAry_[1], 150);
            // w is the room for the number: 8 pixels a digit and a gap of 4, so 50 points take 20.
            // GetLineStart needs it to place number and text as one line.
            var (text, w) = (LT("いただきました!"), 8 * AppData.GetFig(generationData_.lvUpBonus_natureP_) + 4);
            var x = GetLineStart(g, w, text);
            apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, generationData_.lvUpBonus_natureP_, x, 176);
            DrawString_colorAndFontSize(g, text, x + w, 174, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT);
        }
        else
        {
            DrawEventLine(g, textAry_[1], 144);
            DrawEventLine(g, LT("コース利用料金が"), 162);
            DrawMoneyLine(g, generationData_.lvUpBonus_price_, LT("増えました！"), 180);
        }
        EndReveal(g);
        DrawNextCursor(g, 213, 191, textAsks);
        AddConfirmTouch();
    }

    static void DrawNewLevel(Graphics g, int level, int y)
    {
        const int Label = 18;
        // The width covers the level mark, the digits and a gap of 2: level 12 takes 18 + 16 + 2 =
        // 36 pixels, and the text starts there.
        var (text, w) = (LT("になりました！"), Label + 8 * AppData.GetFig(level) + 2);
        var x = GetLineStart(g, w, text);
        Draw_strLv(g, x, y + 1, false);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_QUILLON1_NUMBER03_2, level, x + Label, y + 1);
        DrawString_colorAndFontSize(g, text, x + w, y, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT);
    }

    public void Draw_img_lvup01(Graphics g, int ox, int oy, int updateCnt, int anchor)
    {
        var width = AppData.GetSebWidth(apdat_.resGolfCom_.seb[AppData.RESGOLFCOM_SEB_LVUP01], 0);
        // Only x follows the anchor: half the width for centre, all of it for right, otherwise
        // nothing. oy is used as given.
        ox -= BitUtil.Check(anchor, Graphics.ANCHOR_CENTER) ? width / 2 : BitUtil.Check(anchor, Graphics.ANCHOR_RIGHT) ? width : 0;
        // The two frames change places every 10 updates.
        DrawGolfSeb(g, ox, oy, AppData.RESGOLFCOM_SEB_LVUP01, updateCnt % 20 / 10);
    }
}
