/*
 * Asks whether the land in extendData_ is to be bought, and buys it on yes. The update method pays
 * through the money check and extends the land only if that succeeds; no and the back key just
 * close the screen. Drawing puts a picture, the price and the question above the two buttons, and
 * fits the texts to their width for each language.
 */
namespace form;

// Land that is for sale: its price, and yes or no.
partial class SubForm
{
    public const int TYPE_EXTEND_CONFIRM = 62;

    void Update_extendConfirm()
    {
        // Button 0 is yes and 1 is no, so a step either way switches between them.
        if (GetPageStep() != 0)
            select_ = 1 - select_;
        // A key that is still held from the map buys nothing.
        if (canvas_.CheckKeyPulse(Canvas.KEY_SELECT))
        {
            if (select_ == 1)
                Pop();
            // Without the money an event says so, and the question stays.
            else if (udat_.CheckPay_costType_value(UserData.COSTTYPE_MONEY, extendData_.cost_, true, true, UserData.RECORD_ID_ELSE) == 1)
            {
                // The check above was called with payment and returned 1, so the price is settled
                // before the land grows.
                udat_.Proc_extend(extendData_);
                Pop();
            }
        }
        else if (apdat_.IsPushSoftLabel(AppData.SOFT_MODORU))
            Pop();
    }

    void Draw_extendConfirm(Graphics g)
    {
        apdat_.Draw_window(g, 206, 127, 0, LT("敷地拡張"), 0);
        apdat_.Draw_box(g, 22, 75, 218, 139, 0);
        // The picture is cut into quarters; the edge of the box hides what is too long.
        g.ClipRect(24, 77, 192, 60, true);
        // Quarter 3 goes to 120, 132. The clip ends at 137, so only the top 5 pixels of the lower
        // two remain.
        for (var i = 0; i < 4; i++)
            DrawGolfSeb(g, 24 + 96 * (i % 2), 79 + 53 * (i / 2), AppData.RESGOLFCOM_SEB_EXTEND_FRAME, i);
        var question = LT(extendData_.type_ == ExtendData.TYPE_EXTEND_GOLFCOURSE ? "<0>ｺﾞﾙﾌｺｰｽ</co>を拡張しますか？" : "<0>ｸﾗﾌﾞﾊｳｽ</co>を拡張しますか？",
            AppData.COLOR_TAG_BLUE);
        // Measured at size 11 and capped at 182, the limit DrawFittingLine gets for the question,
        // plus 12 for the margins. A text of 100 gives a panel of 112, with an edge of one pixel
        // around it.
        var textWidth = Math.Min(Get_strLen_pic(g, question, 11), 182) + 12;
        g.FillRect(119 - textWidth / 2, 87, textWidth + 2, 40, stateColor);
        g.FillRect(120 - textWidth / 2, 88, textWidth, 38, AppData.COLOR_PAPER);
        // Still inside the clip, so the sign is cut off at the same height as the picture.
        g.DrawImage(apdat_.resGolfCom_.img[AppData.RESGOLFCOM_IMG_EXTEND_SIGN], 31, 119);
        g.PopClip();
        DrawLandPrice(g);
        DrawFittingLine(g, question, 111, 182);
        DrawSelectButton(g, SYSTEMBUTTON_BASE_BUTTON, 36, 143, LT("はい"), 73, AppData.RESGOLFCOM_IMG_BUTTON01, 0, select_ == 0);
        DrawSelectButton(g, SYSTEMBUTTON_BASE_BUTTON, 131, 143, LT("いいえ"), 73, AppData.RESGOLFCOM_IMG_BUTTON01, 1, select_ == 1);
    }

    /// <summary>The languages put the price in different places.</summary>
    void DrawLandPrice(Graphics g)
    {
        // Here the price is part of the sentence and shrinks with it. For Japanese and Korean it
        // is drawn as digits, followed by the text.
        if (!Jp() && !Korea())
        {
            DrawFittingLine(g, LT("で", $"{AppData.COLOR_TAG_BLUE}{Comma(extendData_.cost_)}G</co>"), 92, 182);
            return;
        }
        // Neither asks nor pays, as this runs at each drawing; the answer only affects the look of
        // the digits.
        var isAffordable = udat_.CheckPay_costType_value(UserData.COSTTYPE_MONEY, extendData_.cost_, false, false, 0) == 1;
        var (text, digits) = (LT("で"), GetPriceDigits(isAffordable));
        // Centres price and text together around 120, at 8 pixels a digit. A text of 20 and a
        // price of four digits give (20 + 32 + 10) / 2 = 31, so the pair reaches from 89 to 151.
        var half = (Get_strLen(g, text, 11) + 8 * AppData.GetFig(extendData_.cost_) + 10) / 2;
        apdat_.Draw_money(g, 120 - half, 93, extendData_.cost_, digits, Graphics.ANCHOR_LEFT, 0);
        DrawString_colorAndFontSize(g, text, 120 + half, 92, AppData.COLOR_BLACK, 11, Graphics.ANCHOR_RIGHT);
    }

    static void DrawFittingLine(Graphics g, string text, int y, int limit)
    {
        var size = Get_strFitLen_fontSize_pic(g, text, 11, limit, 7);
        // Smaller text is moved down by half the difference, so it stays in the middle of the
        // line: size 7 is drawn 2 pixels lower.
        DrawString2_colorAndFontSize(g, text, 120, y + (11 - size) / 2, AppData.COLOR_BLACK, size, Graphics.ANCHOR_CENTER);
    }
}
