/*
 * Paints the form without changing its state: Draw picks the waiting picture while the worker
 * runs, and otherwise DrawScreen picks a screen by type_. Lists and buttons register their touch
 * areas as they are painted, so those follow the same positions and the same conditions.
 * Selection, scrolling and frame_ are read here and moved by the updates. Positions count from the
 * corner of the square that Draw sets as the origin.
 */
using system.billing;
using system.billing.ui;

namespace system.form;

// Everything stands in a square of 240 units in the middle of the view.
partial class BillingForm
{
    const int Middle = 120, RowHeight = 26;

    static readonly int quietColor = Graphics.GetColorOfRGB(150, 140, 125), priceColor = Graphics.GetColorOfRGB(196, 84, 32);
    static readonly int cardColor = Graphics.GetColorOfRGB(193, 251, 255), cardLineColor = Graphics.GetColorOfRGB(172, 202, 208), cardPriceColor = Graphics.GetColorOfRGB(222, 238, 243);
    static readonly int shopRuleColor = Graphics.GetColorOfRGB(149, 244, 123);

    public override void Draw(Graphics g)
    {
        base.Draw(g);
        // The first update clears untilActiveHide_, so a form that was just opened isn't painted
        // half prepared.
        if (untilActiveHide_ || !Active())
            return;
        var down = formMan_.GetForm(0).id_ == AppData.FORMID_GAME ? 13 : 0;
        // A view 320 wide puts the square at 40. One narrower than 240 gives 0, so the left edge
        // never goes negative. Above a running game everything stands 13 lower.
        g.SetOrigin(Math.Max(view_.GetGameWidth() - 240, 0) / 2, Math.Max(view_.GetGameHeight() - 240, 0) / 2 + down);
        try
        {
            if (threadState_ == THSTATE_RUN)
                DrawWaiting(g);
            else
                DrawScreen(g);
        }
        finally
        {
            // Put back even after an exception, or whatever is painted next would be shifted too.
            g.SetOrigin(0, 0);
        }
    }

    /// <summary>First the worker gets a moment, and the screens below are drawn once more; then the wheel.</summary>
    void DrawWaiting(Graphics g)
    {
        // threadFrame_ grows by one with each update during the work: at 0 only the time slice is
        // given away, at 1 the forms are painted once more, from 2 on the wheel shows.
        if (threadFrame_ < 2)
        {
            if (threadFrame_ == 1)
                formMan_.DrawAllForms();
            JThread.Yield();
            return;
        }
        // The wheel is placed in the whole view, not in the square.
        g.SetOrigin(0, 0);
        ConnectForm.DrawConnect(g);
    }

    void DrawScreen(Graphics g)
    {
        switch (type_)
        {
            // Without a text, as when the terms open in the browser instead, this case is passed
            // over and nothing is painted.
            case TYPE_MARKET_NOTES when textLay_ != null:
                apdat_.Draw_window(g, 190, 180, 1, VantoText.LT("利用規約"), 0);
                apdat_.Draw_box(g, 37, 55, 203, 202, 0);
                textLay_.Draw(g, 48, 70);
                GameView.AddTouch(GameView.ID_KEYCLICK);
                break;
            case TYPE_HTTP_CONNECT_ERR:
                apdat_.Draw_window(g, 190, 180, 1, VantoText.LT("メッセージ"), 0);
                apdat_.Draw_box(g, 34, 54, 206, 181, 0);
                textLay_.Draw(g, 40, 68);
                GameView.AddTouch(GameView.ID_KEYCLICK);
                break;
            // An empty array is a shop with nothing to sell and is painted; null means that no
            // list has been built yet, and the stall stays hidden.
            case TYPE_SHOP when sales_ != null:
                DrawShop(g);
                break;
            case TYPE_BILLING_ITEM:
                DrawPurchase(g);
                break;
            case TYPE_RECEIVED_MARKET:
                DrawArrived(g);
                break;
            case TYPE_SHOP_CHOICE:
                DrawChoice(g);
                break;
        }
    }

    /// <summary>"10 Tickets": a name holds the noun and how it is counted, with bars between.</summary>
    static string GetTitle(string name, int value) => name.Split('|') switch
    {
        [var noun, _, var counted] when noun == counted || !Jp() => $"{value} {counted}",
        [var noun, _, var unit] => noun + value + unit,
        _ => name,
    };

    /// <summary>A stall like Marrow's.</summary>
    void DrawShop(Graphics g)
    {
        var pictures = apdat_.resEvent_.img;
        apdat_.Draw_window(g, 224, 218, 1, "", 0);
        apdat_.Draw_box(g, 13, 30, 227, 223, 0);
        g.DrawImage(pictures[AppData.RESEVENT_IMG_SHOP_AWNING], 14, 16);
        var sign = pictures[AppData.RESEVENT_IMG_SHOP_SIGN];
        g.DrawImage(sign, Middle - sign.width_ / 2, -3);
        SubForm.DrawString_colorAndFontSizeLimit(g, VantoText.LT("チケットショップ"), Middle, 8, AppData.COLOR_WHITE, 12, Graphics.ANCHOR_CENTER, 98);

        if (sales_.Length == 0)
            SubForm.DrawString_colorAndFontSizeLimit(g, VantoText.LT("売り切れ"), Middle, 104, quietColor, 12, Graphics.ANCHOR_CENTER, 180);
        // Only the rows in sight are painted, but each gets its index in the whole list, which
        // selection and touch work with. With scrollValue_ at 2, item 4 stands at 34 + 26 * 2 =
        // 86.
        for (var i = scrollValue_; i < Math.Min(scrollValue_ + SHOW_SALE_H, sales_.Length); i++)
            DrawShopRow(g, sales_[i], i, 34 + RowHeight * (i - scrollValue_));
        if (sales_.Length > SHOW_SALE_H)
            view_.DrawVerticalScroll(g, 216, 34, 9, SHOW_SALE_H * RowHeight, scrollValue_, sales_.Length - 1, SHOW_SALE_H, true);

        g.FillRect(15, 191, 210, 2, shopRuleColor);
        // Cuts the owner off at the edges of her corner. The clip must be popped before the text,
        // which lies outside it.
        g.ClipRect(15, 193, 40, 29, true);
        resBilling_?.seb[AppData.RESBILLING_SEB_OWNER_R].Draw(g, 34, 228, frame_ / 20 % 2, -1);
        g.PopClip();
        TextLayout.Draw(g, VantoText.LT("ﾌﾌﾌﾌ。\nどれにします"), 54, 194, 168, 26, AppData.COLOR_BLACK, 1, Graphics.ANCHOR_LEFT | Graphics.ANCHOR_MIDDLE, false);
    }

    void DrawShopRow(Graphics g, BillingItem item, int index, int y)
    {
        // One unit less than the distance between rows leaves a gap between the cards.
        const int X = 17, Height = RowHeight - 1, Picture = 32, Price = 60;
        // With a scroll bar, which starts at 216, the row ends at 17 + 197 = 214; without one it
        // may reach 223.
        var (width, isSold) = (sales_.Length > SHOW_SALE_H ? 197 : 206, item.GetState() == BillingItem.STATE_PURCHASED);
        GameView.AddTouch(g, GameView.ID_SLIST, X, y, width, Height, GameView.VALUE_SELECT + index, TouchOption.Create(TouchOption.FLAG_MARKER));
        // Painted before the card, which is two units smaller on each side, so the selection
        // remains as a frame around it.
        if (index == select_)
            FillRect(g, X, y, width, Height, AppData.COLOR_SELECTRECT);
        FillRect2(g, X + 2, y + 2, width - 4, Height - 4, cardLineColor, AppData.COLOR_WHITE);
        FillRect(g, X + 3, y + 3, Picture, Height - 6, cardColor);
        FillRect(g, X + width - 3 - Price, y + 3, Price, Height - 6, cardPriceColor);
        g.ClipRect(X + 3, y + 3, Picture, Height - 6, true);
        DrawProduct(g, item.GetProvisionType(), X + 3 + Picture / 2, y + Height / 2);
        g.PopClip();
        // The title gets what picture, price and margins leave: 206 - 32 - 60 - 14 = 100 units, or
        // 91 beside a scroll bar.
        SubForm.DrawString_colorAndFontSizeLimit(g, GetTitle(item.GetName(), item.GetProvisionValue()), X + Picture + 8, y + 7, isSold ? quietColor : AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT, width - Picture - Price - 14);
        SubForm.DrawString_colorAndFontSizeLimit(g, isSold ? VantoText.LT("売り切れ") : item.GetPrice(), X + width - 7, y + 7, isSold ? quietColor : priceColor, 12, Graphics.ANCHOR_RIGHT, Price - 8);
        // Comes last so that the finger lies on top of the card.
        if (index == select_)
            apdat_.resCom_.seb[AppData.RESCOM_SEB_FINGER_R].Draw(g, 15, y + Height / 2);
    }

    void DrawPurchase(Graphics g)
    {
        apdat_.Draw_window(g, 204, 176, 1, VantoText.LT("アイテムの購入"), 0);
        apdat_.Draw_box(g, 24, 52, 216, 128, 0);
        DrawProduct(g, item_.GetProvisionType(), Middle, 65);
        SubForm.DrawString_colorAndFontSizeLimit(g, GetTitle(item_.GetName(), item_.GetProvisionValue()), Middle, 76, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 180);
        SubForm.DrawString_colorAndFontSizeLimit(g, item_.GetPrice(), Middle, 89, priceColor, 12, Graphics.ANCHOR_CENTER, 180);
        TextLayout.Draw(g, item_.GetExplain(), 30, 101, 180, 26, quietColor, 2, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        // The order of the labels must match OptionNotes and OptionBuy, since UpdateScreen acts on
        // the index alone.
        DrawOptions(g, 137, 184, VantoText.LT("利用規約を読む(必読)"), VantoText.LT("規約に同意して買いに行く"));
    }

    /// <summary>Its picture, around a point.</summary>
    static void DrawProduct(Graphics g, string provisionType, int x, int y)
    {
        // Whatever isn't a ticket gets the picture for removed adverts, so a new kind of product
        // needs its own branch. Without the picture pack nothing is painted.
        if (provisionType == MyBilling.TICKET_PRODUCT)
            resBilling_?.seb[AppData.RESBILLING_SEB_TICKET].Draw(g, x - 10, y - 7);
        else
            resBilling_?.seb[AppData.RESBILLING_SEB_NO_ADS].Draw(g, x, y);
    }

    /// <summary>
    /// Buttons stand 28 units apart, centred in the square; a width of 184 begins at 120 - 92 = 28.
    /// The index of a label is also the value that a touch selects.
    /// </summary>
    void DrawOptions(Graphics g, int y, int width, params ReadOnlySpan<string> labels)
    {
        for (var i = 0; i < labels.Length; i++)
        {
            systemButton_.Draw(g, Middle - width / 2, y + 28 * i, GetTouchCommand_select(GameView.VALUE_SELECT + i, 0, 0, 0, 0, -1),
                MakeLabelButton(SYSTEMBUTTON_BASE_BUTTON, labels[i], width, AppData.RESGOLFCOM_IMG_BUTTON01, i == select_));
        }
    }

    /// <summary>On a pedestal, with two who are glad for the player.</summary>
    void DrawArrived(Graphics g)
    {
        const int Ground = 127;
        apdat_.Draw_window(g, 204, 176, 1, VantoText.LT("メッセージ"), 0);
        apdat_.Draw_box(g, 24, 49, 216, 134, 0);
        // The pictures are decoration: without the pack the title, the text and the button still
        // appear.
        if (resBilling_ is { seb: var pictures })
        {
            // Moves on every fourth update and starts again after sixteen. The second assistant is
            // two steps ahead, so the two jump in turn.
            var step = frame_ / 4 % 4;
            pictures[AppData.RESBILLING_SEB_JUMP_ASSIST00].Draw(g, 56, Ground, step, -1);
            pictures[AppData.RESBILLING_SEB_JUMP_ASSIST01].Draw(g, 184, Ground, (step + 2) % 4, -1);
            pictures[AppData.RESBILLING_SEB_FOUNDATION].Draw(g, Middle - 24, Ground - 16);
            // Swaps between two heights one unit apart every ten updates, which makes the product
            // bob.
            DrawProduct(g, task_.provisionType_, Middle, Ground - 27 + frame_ / 10 % 2);
            pictures[AppData.RESBILLING_SEB_EFFECT00].Draw(g, Middle + 14, Ground - 36, step, -1);
            pictures[AppData.RESBILLING_SEB_GET].Draw(g, Middle - 17, 54, frame_ / 8 % 2, -1);
        }
        SubForm.DrawString_colorAndFontSizeLimit(g, GetTitle(task_.name_, task_.provisionValueI_), Middle, 71, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_CENTER, 150);
        TextLayout.Draw(g, VantoText.LT("アイテムが無事に\n届きました"), 30, 137, 180, 32, AppData.COLOR_BLACK, 4, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_MIDDLE, false);
        // The same condition under which UpdateScreen accepts a key, so the button shows just when
        // it works.
        if (frame_ > MAKET_ITEM_GET_END_FRAME)
            DrawOptions(g, 172, 80, VantoText.LT("了解"));
    }

    void DrawChoice(Graphics g)
    {
        FillRect3(g, 33, 67, 174, 107, Graphics.GetColorOfRGB(150, 153, 225), Graphics.GetColorOfRGB(85, 87, 171), Graphics.GetColorOfRGB(253, 253, 253));
        apdat_.Draw_box(g, 42, 91, 198, 168, 0);
        SubForm.DrawString_colorAndFontSizeLimit(g, VantoText.LT("どちらに入店しますか"), Middle, 75, Graphics.GetColorOfRGB(55, 55, 55), 12, Graphics.ANCHOR_CENTER, 160);
        // The index is the answer that Pop hands back: 0 for the first shop, 1 for the second.
        // Going back gives -1 instead.
        DrawOptions(g, 101, 130, VantoText.LT("マロウ商会"), VantoText.LT("チケットショップ"));
    }
}
