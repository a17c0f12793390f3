/*
 * Brings each product's state in line with what the platform's store and the server report as
 * bought. UpdateBillingItems asks both first, has UpdateOwned settle state and cancel tasks
 * product by product, then reads prices through UpdateDetails, saves, and turns to open payments.
 * UpdateOwned grants nothing itself: it leaves states and tasks for UpdateApplyTask to act on. The
 * queries run on the calling thread.
 */
using system.billing.util;

namespace system.billing.ui;

// What the player owns, and what products cost, asked of the platform's store and of the server.
partial class BillingManager
{
    const int DETAILS_AT_ONCE = 20;

    public virtual void UpdateBillingItems(bool detail) => UpdateBillingItems(detail, true);

    /// <param name="detail">With prices and descriptions.</param>
    /// <param name="marketPHP">The server is asked as well, once in a run.</param>
    public virtual void UpdateBillingItems(bool detail, bool marketPHP)
    {
        if (!IsInitialized())
            return;
        if (!bootCheckRestore_)
        {
            // Set before the call, so that a Restore that fails or comes back here isn't started a
            // second time.
            bootCheckRestore_ = true;
            if (GetRestoreRequest() == 1)
            {
                WaitForInitialized();
                Restore();
            }
        }
        var isPaymentOpen = HasIncompletePayments();
        var owned = QueryInventory(false, [.. itemList_.Where(item => !item.Check(BillingItem.FLAG_NOTSALE)).Select(item => item.GetProductId())], true);
        var remembered = marketPHP && !recoveryCheck_ ? ReadServerList() : null;
        var isChanged = false;
        foreach (var item in itemList_)
            isChanged |= UpdateOwned(item, owned, remembered);
        if (isPaymentOpen || detail)
            UpdateDetails();
        recoveryCheck_ = true;
        if (isChanged)
            Try(VantoService.GetInstance().Save);
        if (isPaymentOpen)
            ProcessIncompletePayments();
    }

    /// <summary>
    /// Null makes UpdateOwned skip the recovery. Any other I/O error ends the whole update.
    /// </summary>
    string[][] ReadServerList()
    {
        try
        {
            return ConnectGetMarketPurchase();
        }
        // Servers of some games don't keep a list.
        catch (IOException e) when (e.Message.StartsWith("404 Not Found"))
        {
            return null;
        }
    }

    /// <returns>Whether the player owns it since now.</returns>
    bool UpdateOwned(BillingItem item, Inventory owned, string[][] remembered)
    {
        var isChanged = false;
        if (owned.HasPurchase(item.GetProductId()))
        {
            item.recovery_ = false;
            item.SetPurchase(owned.GetPurchase(item.GetProductId()));
            // Already known: the purchase object is renewed, but there is nothing to log or save.
            if (item.GetState() == BillingItem.STATE_PURCHASED)
                return false;
            item.ChangeState(BillingItem.STATE_PURCHASED);
            // It is owned again before the cancel was carried out, so the grant must stay.
            RemoveApplyTask(item, ApplyTask.TYPE_CANCEL);
            AddPurchaseLog(item.GetProductId(), PurchaseRecord.PURCHASE, item.GetPurchase());
            return true;
        }
        if (remembered != null && item.Check(BillingItem.FLAG_CONSUME))
        {
            // The line "ticket_10_case0_01,A1" gives that product a purchase with order id A1.
            // UseUp sees recovery_ and skips Consume. Of several lines for one product the last
            // one stays.
            foreach (var line in remembered.Where(line => line.Length > 1 && line[0] == item.GetProductId()))
            {
                item.SetPurchase(new Purchase { mOrderId = line[1] });
                item.recovery_ = isChanged = true;
                item.ChangeState(BillingItem.STATE_PURCHASED);
            }
        }
        // The store no longer lists it, so a grant still waiting is dropped. A recovered product
        // keeps its state, also in later calls that don't ask the server.
        if (item.GetState() == BillingItem.STATE_PURCHASED && !item.recovery_)
        {
            item.ChangeState(BillingItem.STATE_SALE);
            RemoveApplyTask(item, ApplyTask.TYPE_PROVISION);
        }
        // CheckRegistApply never asks for the cancel of a consumable, so its provision_ is cleared
        // by way of this task.
        if (item.GetState() == BillingItem.STATE_SALE && item.provision_)
            AddApplyTask(new ApplyTask(item, ApplyTask.TYPE_CANCEL, false), false);
        return isChanged;
    }

    /// <summary>Only the first of a series is asked for: all of one series say and cost the same.</summary>
    void UpdateDetails()
    {
        var missing = new List<BillingItem>();
        // With 45 groups the chunks are 20, 20 and 5. A refused chunk is tried again from the same
        // place at half the size (20, 10, 5, 2, 1), and the size stays down.
        for (int next = 0, size = DETAILS_AT_ONCE; next < itemGroup_.Length;)
        {
            var chunk = itemGroup_.Skip(next).Take(size).Select(group => group[0]).ToArray();
            if (QueryDetails(chunk) is not { } details)
            {
                // Some stores refuse long lists.
                if (size == 1)
                    break;
                size /= 2;
                continue;
            }
            missing.AddRange(chunk.Where(item => !TakeDetails(item, details) && !item.Check(BillingItem.FLAG_NOTSALE)));
            next += chunk.Length;
        }
        // Each is asked for once more, alone. A query that fails proves nothing: only an answer
        // without the product makes it unknown.
        var unknown = missing.FindAll(item => QueryDetails([item]) is { } details && !TakeDetails(item, details)).FirstOrDefault();
        foreach (var group in itemGroup_)
        {
            foreach (var item in group.Skip(1))
                (item.price_, item.type_, item.explain_) = (group[0].price_, group[0].type_, group[0].explain_);
        }
        // Thrown last, so that the series have their prices by then.
        if (unknown != null && !Config.NEXA_EDITOR)
            throw new IOException(Language.LT("存在しないサービスID:<0>", unknown.GetProductId()));
    }

    Inventory QueryDetails(BillingItem[] items)
    {
        Inventory details = null;
        Try(() => details = QueryInventory(true, [.. items.Select(item => item.GetProductId())], false));
        return details;
    }

    static bool TakeDetails(BillingItem item, Inventory inventory)
    {
        if (inventory.GetSkuDetails(item.GetProductId()) is not { } details)
            return false;
        item.price_ = details.GetPrice();
        item.type_ = details.GetTypeA() == IabHelper.ITEM_TYPE_INAPP ? BillingItem.TYPE_INAPP : BillingItem.TYPE_SUBSCRIPTION;
        item.explain_ = details.GetDescription()?.Replace("\\n", "\n");
        return true;
    }
}
