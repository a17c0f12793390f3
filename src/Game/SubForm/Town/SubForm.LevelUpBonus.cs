/*
 * Lets the player move bonus points between three places held in workI_: quality, stock, and the
 * rest that is still free. Init collects the points, Update moves them one at a time through
 * MovePoint, and the facility itself stays unchanged until GiveBonus writes the result and closes
 * the screen. Finishing with free points left asks first, and the answer comes back through
 * dialog_ in a later update. The Draw methods add the pending points to the current values, so the
 * player sees the outcome beforehand.
 */
namespace form;

// Bonus points of a shop that has reached a new level. The player shares them out between quality and stock, or keeps them for the
// next level.
partial class SubForm
{
    public const int TYPE_TENANT_LVUP_BONUS = 32;

    /// <summary>
    /// These numbers index workI_, bonusHints and the selection alike, so the order has to stay the
    /// same in all of them. The slot of FinishRow holds the free points.
    /// </summary>
    const int QualityRow = 0, StockRow = 1, FinishRow = 2;

    /// <summary>
    /// One hint for each row, in the order of the row constants.
    /// </summary>
    static readonly string[] bonusHints = ["多くの商品が売れやすくなります", "在庫があると品切れになりにくい", "ﾎﾞｰﾅｽ配分を終了します"];

    /// <summary>Points that belong to no row yet.</summary>
    ref int FreePoints => ref workI_[FinishRow];

    void Init_type_tenant_LvUpBonus()
    {
        tenantData_ = tenant_.Get_tenantData();
        // The points of the new level are joined by those kept from before: 3 new and 2 kept start
        // as [0, 0, 5].
        workI_ = [0, 0, tenant_.Get_lvUpBonusValue() + tenant_.paramI_[Tenant.PARAMI_LVUP_BONUS]];
    }

    void Update_type_tenant_LvUpBonus()
    {
        if (dialog_ != null)
        {
            var isSure = dialog_.result_ == 0;
            // Cleared at once, so the same answer is not handled again in the next update. Any
            // result but 0 leaves the points as they are and goes on with the input below.
            dialog_ = null;
            if (isSure)
            {
                GiveBonus();
                return;
            }
        }
        // Adding 2 modulo 3 is one step up with a wrap: row 0 goes to 2, row 2 to 1.
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            select_ = (select_ + 2) % 3;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = (select_ + 1) % 3;
        if (select_ != FinishRow)
            MovePoint(GetPageStep());
        else if (IsConfirmed())
        {
            if (FreePoints > 0)
                Push(LT("ﾎﾞｰﾅｽﾎﾟｲﾝﾄがまだありますが\nよろしいですか"), LT(BUTTONSTR_HAI_IIE));
            else
                GiveBonus();
        }
    }

    /// <param name="step">1 adds a point to the row, -1 takes one back.</param>
    void MovePoint(int step)
    {
        // A point is taken from the free ones when adding and from the row when taking back; if
        // that source is at zero, nothing happens. So no count falls below zero.
        if (step == 0 || (step > 0 ? FreePoints : workI_[select_]) == 0)
            return;
        // The sum stays the same: [0, 0, 5] becomes [1, 0, 4] after one step on quality. The
        // caller keeps FinishRow out, where both changes would hit the same slot and cancel out.
        workI_[select_] += step;
        FreePoints -= step;
        apdat_.PlaySe(AppData.RESSOUND_SND_06DECIDE);
    }

    void GiveBonus()
    {
        var bonus = tenant_.bonusI_[Tenant.BONUSI_INDEX_LVUP];
        // Added to what earlier levels gave, while the rest below is assigned: the points kept
        // before are already part of FreePoints, and adding would count them twice.
        bonus[Tenant.TENANTPARAM_QUALITY] += workI_[QualityRow];
        bonus[Tenant.TENANTPARAM_STOCK] += workI_[StockRow];
        tenant_.paramI_[Tenant.PARAMI_LVUP_BONUS] = FreePoints;
        // Points for stock do two things: they raise the lasting bonus above, and the same number
        // goes to Add_stock.
        tenant_.Add_stock(workI_[StockRow]);
        Pop();
    }

    void Draw_type_tenant_LvUpBonus(Graphics g)
    {
        apdat_.Draw_window(g, 222, 204, 0, LT("レベルアップボーナス"), 0);
        apdat_.Draw_box(g, 17, 50, 224, 177, 0);
        DrawBonusHeading(g);
        DrawFacilityPicture(g, 21, 54);
        g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_LVUP_FRAME], 21, 54);
        DrawFreePoints(g);
        DrawBonusRow(g, QualityRow, Tenant.TENANTPARAM_QUALITY, 87);
        DrawBonusRow(g, StockRow, Tenant.TENANTPARAM_STOCK, 127);
        g.FillRect(19, 154, 203, 2, AppData.COLOR_SELECTRECT);
        DrawString_colorAndFontSizeLimit(g, LT(bonusHints[select_]), 120, 160, nameColor, 12, Graphics.ANCHOR_CENTER, 189);
        Draw_systemButton1_select(g, 120, 181, LT("完了"), 106, FinishRow, select_ == FinishRow);
        AddConfirmTouch();
    }

    /// <summary>The secretary looks up from behind the box.</summary>
    static void DrawBonusHeading(Graphics g)
    {
        const int Y = 36, HeadW = 26;
        var text = LT("ﾎﾞｰﾅｽﾎﾟｲﾝﾄを割り振れます");
        var size = Get_strFitLen_fontSize(g, text, 12, 156, 7);
        // Head and text are centred as one: a text 100 wide starts the head at 120 - 63 = 57 and
        // itself at 83.
        var left = 120 - (HeadW + Get_strLen(g, text, size)) / 2;
        // The clip ends at 50, where the box begins, while the figure stands at 60. That cuts off
        // its lower part and makes it look hidden behind the box.
        g.ClipRect(left - 8, 27, 40, 23, true);
        Draw_windowCharaFrame(g, WINDOWCHARAID_SECRETARY, WINDOWCHARA_SEB_TATI, 1, 0, left + 11, 60, 0);
        g.PopClip();
        DrawString_colorAndFontSize(g, text, left + HeadW, Y + (12 - size) / 2, AppData.COLOR_BLACK, size, Graphics.ANCHOR_LEFT);
    }

    void DrawFreePoints(Graphics g)
    {
        const int X = 159, Y = 56, Gap = 4;
        // A digit counts as 8 wide. Two digits take 16 and leave 92 of the 108 for the words, gaps
        // not counted.
        var (before, after, digits) = (LT("残り"), LT("ﾎﾟｲﾝﾄ"), 8 * AppData.GetFig(FreePoints));
        var size = Get_strFitLen_fontSize(g, before + after, 12, 108 - digits, 7);
        var (width, y) = (Get_strLen(g, before, size) + Gap + digits + Gap + Get_strLen(g, after, size), Y + (12 - size) / 2);
        var (left, right) = (X - width / 2, X + width / 2);
        DrawString_colorAndFontSize(g, before, left, y, AppData.COLOR_RED, size, Graphics.ANCHOR_LEFT);
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER02, FreePoints, left + Get_strLen(g, before, size) + Gap, Y + 2);
        DrawString_colorAndFontSize(g, after, right, y, AppData.COLOR_RED, size, Graphics.ANCHOR_RIGHT);
    }

    void DrawBonusRow(Graphics g, int row, int id, int y)
    {
        const int X = 98, W = 122, FieldX = 174, FieldW = 29, Middle = 188;
        g.FillRect(X, y, W, 20, headingColor);
        g.FillRect(159, y + 1, 60, 18, AppData.COLOR_WHITE);
        Draw_icon(g, X, y + 2, ICON_TENANTPARAM, id);
        DrawString_colorAndFontSizeLimit(g, LT(Tenant.TENANTPARAM_NAME[id]), 137, y + 4, AppData.COLOR_BLUE, 12, Graphics.ANCHOR_CENTER, 44);
        g.FillRect(FieldX, y + 2, FieldW, 16, select_ == row ? AppData.COLOR_SELECTRECT : cellColor);
        // The value as it would be after finishing, since the points are not yet part of the
        // facility's own bonus.
        apdat_.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER03, tenant_.Get_param(id, true) + workI_[row], Middle, y + 6, 0, Graphics.ANCHOR_CENTER);
        if (workI_[row] > 0)
            apdat_.Draw_plusValue(g, Middle, y - 10, workI_[row], AppData.RESCOMNUMBER_SEB_NUMBER02, Graphics.ANCHOR_CENTER, 0, AppData.NUMF_PLUS);
        // To its right end: no scroll bar needs room here, and a press beside the row would end the screen.
        GameView.AddTouch(g, GameView.ID_SLIST, X, y, W, 20, GameView.VALUE_SELECT + row, TouchOption.Create().Margin(80, 8, 3, 3));
        if (select_ != row)
            return;
        DrawArrows(g, this, FieldX - 14, FieldW + 17, y + 2, frame_, GameView.KEYID_LEFT, GameView.KEYID_RIGHT, 8, 5, 8, 5);
        if (HasRoomForFinger(g, AppData.RESCOM_SEB_FINGER_L, X + W + 4))
            apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_L].Draw(g, X + W + 4, y + 10);
    }
}
