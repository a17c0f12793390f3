using System.Text;
using vanto.nexa.system.payment;

namespace vanto.nexa.system;

// A currency that the server keeps. What can't be delivered now waits in the queue of requests: nobody loses what he paid for.
partial class VantoBase
{
    public const int PAY_MODE_GET = 1;
    public const int PAY_MODE_ADD = 2;
    public const int PAY_MODE_USE = 3;

    const int QueuedTries = 15;

    /// <summary>What the last call has sent. Each call has its own list, so that two at once don't mix theirs.</summary>
    public List<PaymentDataRecord> paymemtList_ = [];
    public List<string> connectPaymemtMoneyResponse = [];

    /// <summary>The balance; -1 where the server can't say. Blocks.</summary>
    public int GetPaymentMoney()
    {
        try
        {
            return ConnectPaymemtMoney(PAY_MODE_GET, paymemtList_ = [new("get_product", "get_order", 0, PaymentDataRecord.ACT_NONE) { send_ = true }], false);
        }
        catch (Exception e)
        {
            Log.Info(e);
            return -1;
        }
    }

    /// <returns>Whether the server has taken it. False also means: it is in the queue.</returns>
    public bool AddPaymentMoney(string product_id, string order_code, string purchaseToken, int amount, int action, bool async) =>
        SendPayment(PAY_MODE_ADD, [MakePayment(product_id, order_code, purchaseToken, amount, action)], async);

    public bool UsePaymentMoney(int use_amount, int action) => UsePaymentMoney(use_amount, action, null, false);
    public bool UsePaymentMoney(List<PaymentDataRecord> payList, bool async) => UsePaymentMoney(0, 0, payList, async);
    public bool UsePaymentMoney(int use_amount, int action, List<PaymentDataRecord> payList, bool async) =>
        SendPayment(PAY_MODE_USE, payList ?? [MakePayment("", "", "ex", use_amount, action)], async);

    static PaymentDataRecord MakePayment(string productId, string orderId, string token, int amount, int action) =>
        new(productId, orderId, amount, action) { purchaseToken_ = token, timestamp_ = ClockTime.GetTime(), send_ = true };

    bool SendPayment(int mode, List<PaymentDataRecord> list, bool async)
    {
        paymemtList_ = list;
        try
        {
            if (async || !UiThread.IsCurrent)
            {
                var result = ConnectPaymemtMoney(mode, list, async);
                if (result == 1 || async)
                    return result == 1 || result == 0 && SaveQueue();
            }
            // The main thread never waits for a server, and what a server didn't take it gets later.
            if (ConnectPaymemtMoney(mode, list, true) == 0)
                SaveQueue();
            return false;
        }
        catch (Exception e) when (mode == PAY_MODE_USE || e is not VantoException)
        {
            Log.Info(e);
            return false;
        }
    }

    bool SaveQueue()
    {
        try
        {
            Save();
        }
        catch (Exception e)
        {
            Log.Info(e);
        }
        return true;
    }

    /// <summary>One request about all entries of <paramref name="list"/> that are to be sent.</summary>
    /// <returns>The server's number, 1 for a text, 0 for what is queued, -1 for a failure.</returns>
    public int ConnectPaymemtMoney(int mode, List<PaymentDataRecord> list, bool async)
    {
        if (!CheckUserId() || list is not { Count: > 0 } || mode is < PAY_MODE_GET or > PAY_MODE_USE)
            return -1;
        var text = string.Join('\t', list.Where(record => record.send_).Select(record => Describe(mode, record)));
        if (text == "")
            return -1;
        if (mode == PAY_MODE_USE && !async)
            DeliverQueue();
        var body = Encoding.UTF8.GetBytes(text);
        var result = async ? Queue(body) : Request(body, CONNECT_TRY[mode]);
        if (mode != PAY_MODE_GET && IsAutoBackup)
            BackupUploadReserve();
        return result;
    }

    string Describe(int mode, PaymentDataRecord record)
    {
        var order = record.GetOrderId();
        if (mode == PAY_MODE_USE && Config.APPLI_TYPE == Config.APPLITYPE_IPHONE)
            order += "_" + GetUserId();
        return $"{mode},{order},{record.GetProductId()},{VantoPlugin.GetPackageName()},{record.GetAmount()},{record.GetActionCode()},"
            + $"{record.timestamp_},{record.purchaseToken_}" + (mode == PAY_MODE_ADD ? ",1" : "");
    }

    void DeliverQueue()
    {
        try
        {
            ExecuteConnectTask();
        }
        catch (Exception e)
        {
            Log.Info(e);
        }
    }

    int Queue(byte[] body)
    {
        ConnectAsync(PAYMENT_CGI + MakeQuery(PAY_ASYNC_TAG, "1"), body, QueuedTries, -1);
        return 0;
    }

    int Request(byte[] body, int tries)
    {
        for (; ; JThread.Sleep(CONNECT_TRY_SLEEP))
        {
            try
            {
                if (Connect(PAYMENT_CGI, body, false, true) is [{ Length: > 0 } answer, ..])
                    return ReadPayment(answer);
            }
            catch (Exception e)
            {
                Log.Info(e);
                // Trying again doesn't help: the player has to finish what he began to buy.
                if (e is VantoException { DisplayMessage: { } told } && (told.Contains("Process pending purchases") || told.Contains("保留中の購入を処理して下さい")))
                    throw;
            }
            if (--tries <= 0)
                return -1;
        }
    }

    int ReadPayment(byte[] answer)
    {
        if (answer.Length <= 4)
            return EncodeUtil.ByteAryToInt(answer, true);
        connectPaymemtMoneyResponse.Add(Encoding.UTF8.GetString(answer));
        return 1;
    }
}
