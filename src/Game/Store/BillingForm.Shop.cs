/*
 * Runs a visit to the shop, one step for each update that reaches UpdateShop: greet, fetch the
 * list, then take keys. The list itself is fetched by the worker; EndWork then calls
 * UpdateSaleList, which fills sales_ and brings select_ and scrollValue_ back into range. Choosing
 * a row opens a second BillingForm for the purchase, and the list is rebuilt when the shop goes
 * on. What the owner has already explained is kept as flags in the service, so long speeches come
 * once.
 */
using system.billing;
using system.billing.ui;

namespace system.form;

// The ticket shop: one row for each series, which is the next of it that can be bought.
partial class BillingForm
{
    public const int SHOW_SALE_H = 6;

    // Steps of a visit.
    const int ModeGreet = 0, ModeRead = 1, ModeList = 2;

    int mode_, scrollValue_;

    /// <summary>What the debug view shows: 0 the log, otherwise what is owned.</summary>
    int select2_;

    /// <summary>Null until the store has answered.</summary>
    BillingItem[] sales_;

    /// <summary>The purchase that the shop has opened.</summary>
    BillingForm bform_;

    void Talk(params string[] texts) => TalkWith("", texts);

    void TalkWith(string argument, params string[] texts)
    {
        foreach (var text in texts)
            Push(SubForm.MakeTalkForm2(VantoText.LT(text), argument, 0, MyBilling.SHOP_OWNER, 0));
    }

    void UpdateShop(bool isConfirmed, bool isBack)
    {
        // A purchase may have changed what is sold out, so the rows are built again before any key
        // is looked at.
        if (bform_ != null)
        {
            UpdateSaleList();
            bform_ = null;
        }
        if (mode_ == ModeGreet)
        {
            // The step moves on before the talk opens, so the next update doesn't greet again.
            mode_ = ModeRead;
            Greet();
            return;
        }
        if (mode_ == ModeRead)
        {
            mode_ = ModeList;
            if (!skipUpdateSales_)
            {
                // Once the answer is in, EndWork fills sales_ and lets the same update come back
                // here, now in ModeList.
                ThreadStart(THTYPE_GETLIST);
                return;
            }
            UpdateSaleList();
        }
        if (sales_ == null)
            return;
        ScrollControl(sales_.Length, SHOW_SALE_H);
        // select_ is -1 while the list is empty.
        if (isConfirmed && select_ >= 0 && select_ < sales_.Length)
            Choose(sales_[select_]);
        else if (isBack)
            Leave();
        if (Config.DEBUG && canvas_.CheckKeyPulse(Canvas.KEY_POUND))
            ShowLog();
    }

    void Greet()
    {
        if (Service.Check(VantoService.FLAG_BILLING_IN))
        {
            Talk("フフフ<br>いらっしゃい。");
            return;
        }
        Talk("ここは、世界的に見て超レアな<br>｢チケット｣を売るお店ですよ。", "なかなかの金額だからよく考えて買っていってくださいね。", "フフフ。");
        Remember(VantoService.FLAG_BILLING_IN);
    }

    /// <summary>
    /// A sold row only gets an answer. The advice about real money comes before the first purchase
    /// screen and is remembered at once, whether or not anything is bought.
    /// </summary>
    void Choose(BillingItem item)
    {
        if (item.GetState() == BillingItem.STATE_PURCHASED)
        {
            TalkWith($"{MyBilling.TICKET_MAX}", "あー、残念ながら<br>そちらは<co=60,100,200>売り切れ</co>です。<br>他の商品もご覧下さいませ。");
            return;
        }
        if (!Service.Check(VantoService.FLAG_BILLING_NOTES))
        {
            Talk("おや、お目が高いですね。", "こちらは<co=60,100,200>現実のお金で購入する</co>ステキな商品です。",
                "ちびっこは、<co=60,100,200>保護者の方</co>に確認してから購入するようにして下さいね。フフフ。");
            Remember(VantoService.FLAG_BILLING_NOTES);
        }
        // The shop has its prices already, so the purchase screen needn't fetch them again.
        bform_ = new BillingForm(TYPE_BILLING_ITEM) { item_ = item, skipUpdateSales_ = true };
        Push(bform_);
    }

    void Leave()
    {
        if (Service.Check(VantoService.FLAG_BILLING_OUT))
            Talk("フフフ<br>また来てくださいね。");
        else
        {
            Talk("これからいつでもお店はありますからいつでも来て下さいね。");
            Remember(VantoService.FLAG_BILLING_OUT);
        }
        Pop();
    }

    void ShowLog()
    {
        var isOwned = select2_ != 0;
        string[] texts = isOwned
            ? [.. from item in Store.GetItemListAll() where item.GetState() == BillingItem.STATE_PURCHASED && item.GetPurchase() != null select $"{item.GetProductId()}\n{item.GetPurchase().GetOrderId()}"]
            : [.. Store.GetPurchaseLog().Select(record => record.ToString())];
        var view = new PurchaseLogView(LT(isOwned ? "現在の購入状態" : "過去の購入履歴"));
        view.SetLog(texts.Length, string.Join("\n\n", texts), !isOwned);
        view.Show();
    }

    /// <summary>Of a series the next that can be bought; once all are sold, the last one.</summary>
    public void UpdateSaleList()
    {
        // An item without a series gets its id as the key and so a row of its own. In a series 1,
        // 2, 3 with 1 bought, 2 is shown; with all bought, 3 stays as the sold row.
        sales_ = [.. from item in Store.GetSales()
                     group item by item.GetSeriesName() ?? $"{item.GetId()}" into series
                     let inOrder = series.OrderBy(item => item.GetSeriesNumber()).ToArray()
                     select Array.Find(inOrder, item => item.GetState() == BillingItem.STATE_SALE) ?? inOrder[^1]];
        // If the list shrinks from 5 rows to 3, a selection of 4 becomes 2. An empty list gives
        // -1, and the next filled one starts from 0 again.
        select_ = sales_.Length == 0 ? -1 : Math.Clamp(select_, 0, sales_.Length - 1);
        ScrollUpdate(sales_.Length, SHOW_SALE_H, select_);
    }

    public void ScrollControl(int num, int showMax)
    {
        if (num == 0)
            return;
        // Adding num - 1 instead of taking 1 away keeps the remainder from going negative: from
        // row 0 of 5 it goes to 4.
        if (canvas_.CheckKeyRepeat(Canvas.KEY_UP))
            select_ = (select_ + num - 1) % num;
        if (canvas_.CheckKeyRepeat(Canvas.KEY_DOWN))
            select_ = (select_ + 1) % num;
        ScrollUpdate(num, showMax, select_);
    }

    public void ScrollUpdate(int num, int showMax) => ScrollUpdate(num, showMax, select_);

    /// <summary>Moves the rows in sight so that <paramref name="value"/> is one of them, without a gap at the end.</summary>
    public void ScrollUpdate(int num, int showMax, int value)
    {
        if (num == 0)
            return;
        // With six rows in sight and value 7, the first row must lie between 2 and 7, so 0 becomes
        // 2. showMax must be at least 1, or the lower limit could pass the upper one and Clamp
        // would throw.
        scrollValue_ = Math.Clamp(scrollValue_, Math.Max(value - showMax + 1, 0), Math.Max(value, 0));
        // Ten rows with six in sight can't start later than 4, or empty rows would show at the
        // end.
        scrollValue_ = Math.Min(scrollValue_, Math.Max(num - showMax, 0));
    }

    public override bool OnTouchEvent(TouchEvent e)
    {
        if (type_ != TYPE_SHOP || e.component.id != GameView.ID_KEYCLICK)
            return true;
        if (e.type is TouchEvent.TYPE_UP or TouchEvent.TYPE_ENTER)
            select2_ = e.component.value;
        // A finished touch is turned into the key that UpdateShop watches for in debug mode;
        // select2_ is set before it, so ShowLog knows which view is meant.
        if (e.type == TouchEvent.TYPE_UP)
            canvas_.KeyClick(Canvas.KEY_POUND);
        return false;
    }
}
