using system.billing.util;
using vanto.nexa.system.payment;

namespace system.billing.ui;

// Buying one product. Blocks while the player is in the platform's store.
partial class BillingManager
{
    const string MaintenanceText = "サーバーメンテナンス中です。\n\n時間を置いてから\n以下の方法で商品が届きます。\n\n・購入履歴から復元\n・アプリ再起動";
    const string MaintenanceTextEnglish = "The server is currently undergoing maintenance.\n\nPlease try again later and follow the steps below to receive your products.\n"
        + "・Restore your purchases from the Purchase History menu.\n・Restart the app.";

    /// <returns>False where the player didn't buy.</returns>
    public bool LaunchPurchaseFlow(BillingItem item)
    {
        if (itemList_.Exists(product => !product.Check(BillingItem.FLAG_NOTSALE) && IsPaymentProduct(product.GetProductId())))
            CheckPaymentMaintenance();
        var service = VantoService.GetInstance();
        service.SetReserveSaveEnable(false);
        try
        {
            service.AccessCounter(0, "shop");
            if (LaunchPurchaseFlow(item.GetProductId()) is not { } purchase)
                return false;
            // What an earlier purchase granted stays until there is a new one.
            item.SetProvision(false);
            if (IsPaymentProduct(item.GetProvisionType()))
                Credit(service, item, purchase);
            service.AccessCounter(0, "purchase");
            if (item.GetId() == 0)
                service.AccessCounter(0, "adoff");
            item.SetPurchase(purchase);
            Purchase(item);
            UpdateApplyTask(true);
            return true;
        }
        finally
        {
            SaveAndGoOn(service);
        }
    }

    void Credit(VantoService service, BillingItem item, Purchase purchase)
    {
        try
        {
            // Where the server doesn't answer, the credit waits in the queue: it will come.
            service.AddPaymentMoney(item.GetProductId(), purchase.GetOrderId(), purchase.GetToken(), item.GetProvisionValue(), PaymentDataRecord.ACT_NORMAL_BUY, false);
            CompletePayment(purchase);
        }
        catch
        {
            ShowError(DescribeFailure());
            throw;
        }
    }

    static string DescribeFailure()
    {
        if (Http.GetErrorCode() == 0)
            return Language.LT("購入が正常に完了しませんでした。");
        var text = Http.GetErrorText();
        return text.Contains(Language.LT("サーバーメンテナンス中です。")) ? Language.LT(MaintenanceText)
            : text.Contains("Server is under maintenance.") ? MaintenanceTextEnglish
            : text;
    }

    /// <summary>The store has sold it.</summary>
    public void Purchase(BillingItem item)
    {
        item.ChangeState(BillingItem.STATE_PURCHASED);
        AddPurchaseLog(item.GetProductId(), PurchaseRecord.PURCHASE, item.GetPurchase());
        // Whatever happens from here on, the next start knows that it is paid.
        Try(VantoService.GetInstance().Save);
        Try(ConnectRegistMarketPurchase);
        item.purchaseNow_ = true;
    }

    public bool Consume(BillingItem item) => item.GetPurchase() is { } purchase ? ConsumeItem(purchase) : item.consuming_;
}
