/*
 * Holds the store's raw text for one purchase together with how far it has been dealt with.
 * StoreBase keeps these in a list, finds one by the text of GetJson or by order id, and gets a
 * Purchase from GetPurchase when a payment has to be completed. Being used up (state_) and being
 * credited (paymentComplete_) are separate marks, and both are saved.
 */
using system.billing.util;

namespace system.billing.ui;

/// <summary>A platform store's receipt, kept until its product is granted for good.</summary>
public class Receipt
{
    public enum State { None, Consume }

    public string productID_, receipt_;
    public State state_;

    /// <summary>One of the TYPE_ constants of <see cref="StoreBase"/>.</summary>
    public int productType_;

    /// <summary>Its virtual currency has been credited.</summary>
    public bool paymentComplete_;
    public long purchaseTime_;

    /// <summary>1 and 0 once asked, -1 before.</summary>
    public int IsTicketProductTmp_ = -1;

    public Receipt() { }
    public Receipt(string product, string receipt) { }

    public string GetProductID() => productID_;
    public string GetReceipt() => receipt_;
    public int GetProductType() => productType_;
    /// <summary>
    /// Built anew from the raw text on each call, with members in fixed order. SearchReceipt
    /// compares this form, not receipt_, with a purchase's mOriginalJson.
    /// </summary>
    public string GetJson() => Json.AdjustJson(GetReceipt(), GetProductID(), purchaseTime_ > 0 ? $"{purchaseTime_}" : "");
    public string GetJsonParam(string tag) => Json.ReadJSon(GetJson(), tag);
    public string GetOrderId() => GetJsonParam(Json.JsonParam.ORDER_ID);
    /// <summary>
    /// Throws when the text has no purchase time or state, because the constructor parses both as
    /// numbers.
    /// </summary>
    public Purchase GetPurchase() => new(GetItemType(productType_), GetJson(), GetJsonParam(Json.JsonParam.SIGNATURE));

    public static string GetItemType(int type) => type == StoreBase.TYPE_SUBSCRIPTION ? IabHelper.ITEM_TYPE_SUBS : IabHelper.ITEM_TYPE_INAPP;
    public static string GetItemType(string product) => null;

    /// <summary>
    /// Only sets the mark; other product types stay as they are, so IsConsume remains false for
    /// them.
    /// </summary>
    public void Consume()
    {
        if (productType_ == StoreBase.TYPE_CONSUMABLE)
            state_ = State.Consume;
    }

    public bool IsConsume() => productType_ == StoreBase.TYPE_CONSUMABLE && state_ == State.Consume;

    /// <summary>
    /// The answer is worked out once from the product id and then kept, so productID_ must be set
    /// before the first call. It isn't saved, and a loaded receipt asks again.
    /// </summary>
    public bool IsTicketProduct()
    {
        if (IsTicketProductTmp_ == -1)
            IsTicketProductTmp_ = StoreBase.IsPaymentProduct(GetProductID()) ? 1 : 0;
        return IsTicketProductTmp_ == 1;
    }

    public void Copy(Receipt r) => (productID_, receipt_, state_, productType_) = (r.productID_, r.receipt_, r.state_, r.productType_);

    // Two receipts are one when they share their texts, not when the texts read the same.
    public override bool Equals(object o) => ReferenceEquals(this, o)
        || o is Receipt other && ReferenceEquals(productID_, other.productID_) && ReferenceEquals(receipt_, other.receipt_);

    public override int GetHashCode() => HashCode.Combine(productID_, receipt_);

    public void Save(OutputStream os)
    {
        StreamUtil.WriteString(os, productID_);
        StreamUtil.WriteString(os, receipt_);
        // Saved by number, None as 0 and Consume as 1, so reordering the enum would change the
        // meaning of existing saves.
        StreamUtil.WriteInt(os, (int)state_);
        StreamUtil.WriteInt(os, productType_);
        StreamUtil.WriteBoolean(os, paymentComplete_);
        StreamUtil.WriteLong(os, purchaseTime_);
    }

    /// <summary>
    /// Initializers run from top to bottom, so the order of these lines is the order of reading and
    /// must match Save.
    /// </summary>
    public static Receipt Load(InputStream stream) => new()
    {
        productID_ = StreamUtil.ReadString(stream),
        receipt_ = StreamUtil.ReadString(stream),
        state_ = (State)StreamUtil.ReadInt(stream),
        productType_ = StreamUtil.ReadInt(stream),
        paymentComplete_ = StreamUtil.ReadBoolean(stream),
        purchaseTime_ = StreamUtil.ReadLong(stream),
    };
}
