namespace vanto.nexa.system.payment;

/// <summary>One entry of the currency that the server keeps: bought, used, or only asked for.</summary>
public class PaymentDataRecord(string productId, string orderId, int amount, int actCode) : ISerializable
{
    public const int ACT_NONE = 0;
    public const int ACT_NORMAL_BUY = 1;
    public const int ACT_NORMAL_USE = 2;

    public string productId_ = productId, orderId_ = orderId;

    /// <summary>The store's proof of the purchase.</summary>
    public string purchaseToken_ = " ";

    /// <summary>Milliseconds since 1970, or -1.</summary>
    public long timestamp_ = -1;
    public bool send_;
    public int amount_ = amount, actCode_ = actCode;

    public PaymentDataRecord() : this("", "", 0, 0) { }

    public string GetProductId() => productId_;
    public string GetOrderId() => orderId_;
    public int GetAmount() => amount_;
    public int GetActionCode() => actCode_;
    public void SetTimeStamp(long time) => timestamp_ = time;
    public void SetSendFlags(bool send) => send_ = send;
    public void SetPurchaseToken(string token) => purchaseToken_ = token;

    /// <param name="dayling">Without the hour.</param>
    public string GetTimeStamp(bool dayling) => TimeUtil.GetTimeStamp(timestamp_, dayling);

    public override string ToString() => $"{productId_}[{timestamp_}]\n{orderId_}";

    public virtual void Serialize(OutputStream stream)
    {
        StreamUtil.WriteString(stream, productId_);
        StreamUtil.WriteString(stream, orderId_);
        StreamUtil.WriteString(stream, purchaseToken_);
        StreamUtil.WriteLong(stream, timestamp_);
        StreamUtil.WriteBoolean(stream, send_);
        StreamUtil.WriteInt(stream, amount_);
        StreamUtil.WriteInt(stream, actCode_);
    }

    public virtual void Deserialize(InputStream stream)
    {
        productId_ = StreamUtil.ReadString(stream);
        orderId_ = StreamUtil.ReadString(stream);
        purchaseToken_ = StreamUtil.ReadString(stream);
        timestamp_ = StreamUtil.ReadLong(stream);
        send_ = StreamUtil.ReadBoolean(stream);
        amount_ = StreamUtil.ReadInt(stream);
        actCode_ = StreamUtil.ReadInt(stream);
    }
}
