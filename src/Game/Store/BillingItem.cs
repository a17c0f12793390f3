using System.Globalization;
using system.billing.util;

namespace system.billing.ui;

/// <summary>
/// A product of the store. Its id says what it grants: "ticket_10_case0_01" is ten tickets, the second of a series; "base"
/// in place of "case" makes it a product for tests.
/// </summary>
public class BillingItem : ISerializable
{
    public const int TYPE_INAPP = 0;
    public const int TYPE_SUBSCRIPTION = 1;

    /// <summary>Used up and granted each time it is bought.</summary>
    public const int FLAG_CONSUME = 1;

    /// <summary>Works in one game save, not in all.</summary>
    public const int FLAG_GAMEONLY = 2;
    public const int FLAG_NOTSALE = 4;
    public const int FLAG_NEW = 8;

    public const int STATE_SALE = 0;
    public const int STATE_PURCHASED = 1;

    public int id_;
    public string productId_, name_;
    public int type_;
    public string price_, explain_;
    public int flag_, state_;

    /// <summary>What it grants is in force.</summary>
    public bool provision_;

    /// <summary>Null while nobody owns it.</summary>
    public Purchase purchase_;

    /// <summary>Bought in this run: once granted, the server hears of it.</summary>
    public bool purchaseNow_;

    public string provisionType_, provisionValueS_;
    public int provisionValueI_;
    public bool testProduct_;

    /// <summary>The store has been asked to use it up, and may have done so.</summary>
    public bool consuming_;

    /// <summary>The server remembers a purchase that the platform store no longer tells of.</summary>
    public bool recovery_;

    public string seriesName_;
    public int seriesNumber_ = -1;

    public virtual void Init(int id, int flag, string productId, string name, string price, int type, string explain)
    {
        (id_, flag_, productId_, name_, type_) = (id, flag, productId, name, type);
        (price_, explain_) = (price ?? "", explain ?? "");
        (state_, provision_, consuming_) = (STATE_SALE, false, false);
        (seriesName_, seriesNumber_) = (null, -1);
        if (productId == null)
            return;
        var parts = productId.Split('_', StringSplitOptions.TrimEntries);
        var end = Array.FindIndex(parts, part => part.StartsWith("base") || part.StartsWith("case"));
        testProduct_ = end >= 0 && parts[end].StartsWith("base");
        provisionType_ = parts[0];
        if ((end >= 0 ? end : parts.Length) > 1)
            (provisionValueS_, provisionValueI_) = (parts[1], ParseValue(parts[1]));
        if (parts.Length >= 4)
            (seriesName_, seriesNumber_) = (string.Join('_', parts[..3]), int.Parse(parts[3], CultureInfo.InvariantCulture));
    }

    internal static int ParseValue(string text) => text switch
    {
        "on" => 1,
        "off" => 0,
        _ => int.TryParse(text, CultureInfo.InvariantCulture, out var value) ? value : 0,
    };

    public int GetId() => id_;
    public string GetName() => name_;
    public int GetItemType() => type_;
    public string GetPrice() => price_;
    public string GetExplain() => explain_;
    public string GetProductId() => productId_;
    public string GetProvisionType() => provisionType_;
    public string GetProvisionValueText() => provisionValueS_;
    public int GetProvisionValue() => provisionValueI_;
    public int GetState() => state_;
    public void ChangeState(int state) => state_ = state;
    public string GetSeriesName() => seriesName_;
    public int GetSeriesNumber() => seriesNumber_;
    public bool CheckTestProduct() => testProduct_;
    public bool Check(int bit) => BitUtil.Check(flag_, bit);
    public void On(int bit) => flag_ = BitUtil.On(flag_, bit);
    public void Off(int bit) => flag_ = BitUtil.Off(flag_, bit);

    /// <param name="force">Also for a product of a game that is not being played.</param>
    public bool CheckProvision(bool force) =>
        provision_ && (force || !Check(FLAG_GAMEONLY) || BillingManager.GetInstance().CheckPlayingGame());
    public void SetProvision(bool value) => provision_ = value;
    public Purchase GetPurchase() => purchase_;
    public void SetPurchase(Purchase purchase) => purchase_ = purchase;
    public static string GetPlatformProductID(string productID) => productID;

    public virtual void Serialize(OutputStream os)
    {
        StreamUtil.WriteByte(os, (byte)state_);
        StreamUtil.WriteByte(os, (byte)flag_);
        StreamUtil.WriteBoolean(os, provision_);
        StreamUtil.WriteBoolean(os, consuming_);
    }

    public virtual void Deserialize(InputStream stream)
    {
        state_ = StreamUtil.ReadByte(stream);
        // What a product is may change with the game's version; only what the player has seen is his.
        flag_ = BitUtil.Off(flag_, FLAG_NEW) | StreamUtil.ReadByte(stream) & FLAG_NEW;
        provision_ = StreamUtil.ReadBoolean(stream);
        consuming_ = StreamUtil.ReadBoolean(stream);
    }
}
