using System.Text;
using system.billing.util;

namespace system.billing.ui;

// What has happened to each purchase, and what the server is told of it.
partial class BillingManager
{
    public List<PurchaseRecord> GetPurchaseLog() => purchaseLog_;
    public void ClearPurchaseLog() => purchaseLog_.Clear();

    public void AddPurchaseLog(string productId, int state, Purchase purchase)
    {
        var orderId = purchase?.GetOrderId();
        var record = purchaseLog_.FindLast(record => record.GetProductId() == productId && (orderId == null || record.GetOrderId() == orderId));
        if (record == null)
        {
            if (orderId == null)
                return;
            purchaseLog_.Add(record = new PurchaseRecord(productId, orderId));
        }
        record.ChangeState(state, purchase);
    }

    /// <summary>Added to the addresses of both scripts.</summary>
    public virtual string GetMarketPurchaseFooterParam() => "";

    /// <summary>Tells the server what has changed. Blocks.</summary>
    public void ConnectRegistMarketPurchase()
    {
        var service = VantoService.GetInstance();
        if (!service.CheckUserId())
            return;
        var sent = purchaseLog_.Where(record => record.send_).Select(record => (Record: record, Report: record.GetReport())).ToArray();
        if (sent.Length == 0)
            return;
        var body = Encoding.UTF8.GetBytes(string.Join('\t', sent.Select(entry => entry.Report)));
        Http.Connect(service.MakeUrl("regist_market_purchase.php", body) + GetMarketPurchaseFooterParam(), body, true);
        // A step taken while the report was on its way goes out with the next one.
        foreach (var (record, report) in sent)
        {
            if (record.GetReport() == report)
                record.send_ = false;
        }
    }

    /// <summary>Product id and order id of what the server has seen bought and not used up; null where it says nothing. Blocks.</summary>
    public string[][] ConnectGetMarketPurchase()
    {
        var service = VantoService.GetInstance();
        if (!service.CheckUserId())
            return null;
        ConnectRegistMarketPurchase();
        var answer = Http.Connect(service.MakeUrl("get_market_purchase.php" + VantoBase.MakeQuery("state", "0")) + GetMarketPurchaseFooterParam(), null, true);
        return answer is { Length: > 0 } ? [.. Encoding.UTF8.GetString(answer).Split('\n').Select(line => line.Split(','))] : null;
    }
}
