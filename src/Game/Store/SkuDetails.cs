/*
 * Picks a product's id, type, price and texts out of the store's flat text once, on construction,
 * and keeps that text in mJson.
 */
namespace system.billing.util;

/// <summary>What the platform store says about a product.</summary>
public class SkuDetails
{
    public string mItemType, mSku, mType, mPrice, mTitle, mDescription, mJson;

    public SkuDetails() { }
    public SkuDetails(string json) : this(IabHelper.ITEM_TYPE_INAPP, json) { }

    public SkuDetails(string itemType, string json)
    {
        (mItemType, mJson) = (itemType, json);
        // ReadMember accepts only a colon here and gives null for a missing member or a null text,
        // so fields may be null. An unquoted number comes as its digits: "price":1.99 gives 1.99.
        mSku = Json.ReadMember(json, "productId");
        mType = Json.ReadMember(json, "type");
        mPrice = Json.ReadMember(json, "price");
        mTitle = Json.ReadMember(json, "title");
        mDescription = Json.ReadMember(json, "description");
    }

    public string GetSku() => mSku;
    public string GetTypeA() => mType;
    public string GetPrice() => mPrice;
    public string GetTitle() => mTitle;
    public string GetDescription() => mDescription;
    public override string ToString() => "SkuDetails:" + mJson;
}
