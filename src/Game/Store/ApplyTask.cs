namespace system.billing.ui;

/// <summary>Something to grant or to take back as soon as the game allows it: a product, or a gift from the server.</summary>
public class ApplyTask : ISerializable
{
    public const int TYPE_PROVISION = 0;
    public const int TYPE_CANCEL = 1;

    /// <summary>The usual speaker.</summary>
    const int NoPortrait = -1;

    /// <summary>Null for a gift.</summary>
    public BillingItem item_;

    /// <summary>A talk ("3", a tab, its text), a script ("@..."), or a product id, perhaps with a name behind a comma.</summary>
    public string gift_ = "";

    /// <summary>The player is told.</summary>
    public bool notice_;

    /// <summary>Somebody is at it: a screen may show it for a while before it is granted.</summary>
    public bool lock_;
    public int type_;
    public string name_, productId_, provisionType_, provisionValueS_;
    public int provisionValueI_;
    public int talkCharaId_;
    public string talkText_;

    public ApplyTask() { }
    public ApplyTask(BillingItem item, int type, bool notice) => Init(item, "", type, notice);
    public ApplyTask(string gift) => Init(null, gift, TYPE_PROVISION, true);

    public void Init(BillingItem item, string gift, int type, bool notice)
    {
        (item_, gift_, type_, notice_, lock_) = (item, gift ?? "", type, notice, false);
        (name_, productId_, provisionType_, provisionValueS_, provisionValueI_) = ("", "", "", "", 0);
        if (item != null)
        {
            (name_, productId_) = (item.GetName(), item.GetProductId());
            (provisionType_, provisionValueS_, provisionValueI_) = (item.GetProvisionType(), item.GetProvisionValueText(), item.GetProvisionValue());
        }
        else if (gift_.Split('\t') is [var portrait, var talk, ..])
            (talkCharaId_, talkText_) = (int.TryParse(portrait, out var speaker) ? speaker : NoPortrait, talk);
        else if (IsGift() && !IsGiftScript())
            InitProductGift();
    }

    void InitProductGift()
    {
        var parts = gift_.Split(',');
        productId_ = parts[0];
        name_ = parts.Length > 1 ? parts[1] : "";
        var grant = productId_.Split('_');
        provisionType_ = grant[0];
        if (grant.Length > 1)
            (provisionValueS_, provisionValueI_) = (grant[1], BillingItem.ParseValue(grant[1]));
        if (name_ == "")
            name_ = BorrowName();
    }

    /// <summary>From the product that is most like the gift: "Ticket" for one, "Tickets" for several.</summary>
    string BorrowName()
    {
        var alike = BillingManager.GetInstance().GetItems().Where(item => item != null && item.GetProvisionType() == provisionType_).ToArray();
        var best = alike.LastOrDefault(item => item.GetProvisionValueText() == provisionValueS_)
            ?? alike.LastOrDefault(item => item.GetProvisionValue() >= 2 && provisionValueI_ >= 2)
            ?? alike.LastOrDefault();
        return best?.GetName() ?? "";
    }

    public bool IsItem() => item_ != null;
    public bool IsGift() => gift_ != "";
    public bool Enable() => IsItem() || IsGift();
    public bool IsGiftScript() => gift_.StartsWith('@');

    /// <summary>It needs a running game.</summary>
    public bool IsGameApply() => IsGift() || item_ != null && item_.Check(BillingItem.FLAG_GAMEONLY);

    public override bool Equals(object obj) => obj is ApplyTask other && (
        IsItem() && other.IsItem() ? item_ == other.item_ && type_ == other.type_
        : IsGift() ? other.gift_ == gift_
        : !IsItem() && !other.Enable());

    public override int GetHashCode() => HashCode.Combine(item_, gift_);

    public void Serialize(OutputStream os)
    {
        StreamUtil.WriteInt(os, item_?.GetId() ?? -1);
        StreamUtil.WriteString(os, gift_);
        StreamUtil.WriteByte(os, (byte)type_);
        StreamUtil.WriteBoolean(os, notice_);
    }

    public void Deserialize(InputStream stream)
    {
        var item = BillingManager.GetInstance().GetItem(StreamUtil.ReadInt(stream));
        var gift = StreamUtil.ReadString(stream);
        Init(item, gift, StreamUtil.ReadByte(stream), StreamUtil.ReadBoolean(stream));
    }
}
