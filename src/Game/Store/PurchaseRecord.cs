/*
 * Keeps the progress of one order as the latest state and one time per state. ChangeState moves it
 * on and raises send_ when a time changes, GetReport turns it into comma-separated text, and
 * Serialize and Deserialize carry it through a save. The state constants double as indexes into
 * timestamp_.
 */
using system.billing.util;

namespace system.billing.ui;

/// <summary>When a purchase was bought, used up and granted.</summary>
public class PurchaseRecord : ISerializable
{
    public const int NONE = -1;
    public const int PURCHASE = 0;
    public const int CONSUME = 1;
    public const int PROVISION = 2;

    public string productId_, orderId_;

    /// <summary>Seconds since 1970 for each step, -1 for one that has not come.</summary>
    public int[] timestamp_ = [-1, -1, -1];
    public int state_ = NONE;

    /// <summary>The server has not heard of the last change.</summary>
    public bool send_;

    public PurchaseRecord() : this("", "") { }
    public PurchaseRecord(string productId, string orderId) => (productId_, orderId_) = (productId, orderId);

    public string GetProductId() => productId_;
    public string GetOrderId() => orderId_;
    public int GetState() => state_;

    /// <summary>
    /// Repeating the current state does nothing, so the first time stands. Otherwise state must be
    /// 0 to 2, since it indexes timestamp_.
    /// </summary>
    public void ChangeState(int state, Purchase purchase)
    {
        if (state == state_)
            return;
        state_ = state;
        // Both clocks give milliseconds; dividing before the cast makes them fit an int:
        // 1700000000500 becomes 1700000000.
        var time = (int)((state == PURCHASE && purchase != null ? purchase.GetPurchaseTime() : ClockTime.GetTime()) / 1000);
        if (timestamp_[state] != time)
            (timestamp_[state], send_) = (time, true);
    }

    /// <summary>
    /// The long factor keeps the multiplication from overflowing an int. A step not reached passes
    /// on -1000.
    /// </summary>
    public string GetTimeStamp(int state) => TimeUtil.GetTimeStamp(timestamp_[state] * 1000L);
    public string GetTimeStampNengappi(int state) => TimeUtil.GetTimeStamp(timestamp_[state] * 1000L, true);

    /// <summary>What the server is told.</summary>
    public string GetReport() => $"{productId_},{orderId_},{state_},{string.Join(',', timestamp_)}";

    public override string ToString() =>
        $"{productId_} ({state_}) [{GetTimeStamp(PURCHASE)}][{GetTimeStamp(CONSUME)}][{GetTimeStamp(PROVISION)}]\n{orderId_}";

    /// <summary>
    /// Deserialize reads the same fields in the same order. No count is written for the times, so
    /// another array length would shift what follows.
    /// </summary>
    public void Serialize(OutputStream os)
    {
        StreamUtil.WriteString(os, productId_);
        StreamUtil.WriteString(os, orderId_);
        foreach (var time in timestamp_)
            StreamUtil.WriteInt(os, time);
        StreamUtil.WriteByte(os, (sbyte)state_);
        StreamUtil.WriteBoolean(os, send_);
    }

    public void Deserialize(InputStream stream)
    {
        productId_ = StreamUtil.ReadString(stream);
        orderId_ = StreamUtil.ReadString(stream);
        for (var i = 0; i < timestamp_.Length; i++)
            timestamp_[i] = StreamUtil.ReadInt(stream);
        state_ = StreamUtil.ReadByte(stream);
        send_ = StreamUtil.ReadBoolean(stream);
    }
}
