using System.Globalization;
using System.Text.RegularExpressions;
using system.billing.util;
using vanto.nexa.system.payment;

namespace system.billing.ui;

// Receipts of the platform's store, and purchases of the server's currency that were paid but never credited.
partial class StoreBase
{
    /// <summary>Stands before the saved receipts.</summary>
    const int VERSION = 103;

    public List<Receipt> receipts_ = [];

    public List<Receipt> GetReceipts() => receipts_;
    public Receipt SearchReceipt(string json) => receipts_.Find(receipt => receipt.GetJson() == json);
    public List<Receipt> GetIncompletePayments() => receipts_.FindAll(receipt => !receipt.paymentComplete_ && receipt.IsTicketProduct());
    public bool HasIncompletePayments() => GetIncompletePayments().Count > 0;

    /// <summary>A store that keeps receipts here has its purchases used up here; any other store does that itself.</summary>
    public bool ConsumeItem(Purchase purchase)
    {
        if (SearchReceipt(purchase.mOriginalJson) is not { } receipt)
            return platform_.ConsumeItem(purchase);
        if (receipt.productType_ != TYPE_CONSUMABLE)
            return true;
        if (receipt.IsConsume())
            return false;
        receipt.Consume();
        return true;
    }

    public Purchase CompletePayment(Purchase purchase)
    {
        var receipts = receipts_.FindAll(receipt => receipt.GetOrderId() == purchase.mOrderId);
        foreach (var receipt in receipts)
            receipt.paymentComplete_ = purchase.mPurchaseTime != 0;
        return purchase.mPurchaseTime != 0 ? purchase : throw new Exception("A purchase without a time cannot be completed.");
    }

    public bool IsCompletePayment(Purchase purchase) => purchase != null
        && receipts_.Find(receipt => receipt.GetOrderId() == purchase.mOrderId && receipt.IsTicketProduct()) is { paymentComplete_: true };

    public void ProcessIncompletePayments()
    {
        // The server doesn't know the player yet: his payments wait until it can credit them.
        if (!VantoService.GetInstance().CheckUserId())
            return;
        foreach (var receipt in GetIncompletePayments())
        {
            if (Array.Find(GetItems(), item => item?.GetProductId() == receipt.GetProductID()) is { } item)
                ProcessIncompletePayment(item, receipt.GetPurchase());
        }
    }

    public void ProcessIncompletePayment(BillingItem item, Purchase purchase)
    {
        if (!IsPaymentProduct(item.GetProvisionType()))
            return;
        var service = VantoService.GetInstance();
        service.SetReserveSaveEnable(false);
        try
        {
            item.SetProvision(false);
            service.AddPaymentMoney(item.GetProductId(), purchase.GetOrderId(), purchase.GetToken(), item.GetProvisionValue(), PaymentDataRecord.ACT_NORMAL_BUY, false);
            CompletePayment(purchase);
            service.AccessCounter(0, "purchase");
            item.SetPurchase(purchase);
            var store = BillingManager.GetInstance();
            store.Purchase(item);
            store.UpdateApplyTask(true);
        }
        finally
        {
            SaveAndGoOn(service);
        }
    }

    /// <summary>Ends a purchase: what it has changed is kept, and saves that waited for it are due.</summary>
    protected static void SaveAndGoOn(VantoService service)
    {
        try
        {
            service.Save();
        }
        finally
        {
            service.SetReserveSaveEnable(true);
        }
    }

    /// <summary>Throws, after the player has read why, while the server takes no payments.</summary>
    public bool CheckPaymentMaintenance()
    {
        if (VantoService.GetInstance().GetPaymentMoney() != -1)
            return false;
        ShowError(Http.GetErrorCode() == 0 ? Language.LT("通信に失敗しました") : Http.GetErrorText());
        throw new IOException("The server takes no payments now.");
    }

    protected static void ShowError(string text)
    {
        var dialog = new Dialog(Dialog.DIALOG_ERROR, Language.LT("ｴﾗｰ"));
        dialog.SetText(text);
        dialog.Show();
    }

    public void Save(OutputStream os)
    {
        StreamUtil.WriteInt(os, VERSION);
        StreamUtil.WriteInt(os, receipts_.Count);
        foreach (var receipt in receipts_)
            receipt.Save(os);
    }

    public void Load(InputStream stream)
    {
        // Saves from before receipts were kept end here.
        if (stream.Available() == 0)
            return;
        var version = StreamUtil.ReadInt(stream);
        if (version == 100)
            RequestRestore(1);
        var receipts = new List<Receipt>();
        for (var rest = StreamUtil.ReadInt(stream); rest > 0; rest--)
            receipts.Add(Receipt.Load(stream));
        receipts_ = receipts;
        if (version == 101)
            RequestRestore(StreamUtil.ReadInt(stream) == 1 ? 1 : 0);
    }

    static void RequestRestore(int value)
    {
        if (GetRestoreRequest() == -1)
            SetRestoreRequest(value);
    }

    /// <summary>The objects of a list in a text, without their braces; null when there is no such list.</summary>
    public static List<string> GetSplitReceipt(string json, string key)
    {
        var start = json.IndexOf(key, StringComparison.Ordinal);
        if (start < 0)
            return null;
        var open = json.IndexOf('[', start);
        var list = open < 0 ? "" : json[open..].Split(']')[0].Replace("[", "");
        return [.. Regex.Matches(list, "{,?([^}]*)}").Select(body => body.Groups[1].Value)];
    }

    public static string GetNexaJson(string json, string orderId, string key) =>
        GetSplitReceipt(json, "in_app")?.Find(body => Json.ReadJSon(body, "transaction_id") == orderId) is { } found ? Json.ReadJSon(found, key) : null;

    /// <summary>Start and end of a subscription; null where the text doesn't say.</summary>
    public static long[] GetSubscriptionTime(string json, string productID)
    {
        if (json == null)
            return null;
        try
        {
            return [.. from key in (string[])["startTimeMillis", "expiryTimeMillis"] select long.Parse(Json.ReadJSon(json, key) ?? "", CultureInfo.InvariantCulture)];
        }
        catch (Exception e) when (e is FormatException or OverflowException)
        {
            Log.Info(e);
            return null;
        }
    }
}
