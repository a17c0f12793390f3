using System.Globalization;

namespace system.billing.util;

/// <summary>One purchase as the platform store tells it.</summary>
public class Purchase
{
    public string mItemType, mOrderId, mPackageName, mSku, mDeveloperPayload, mToken, mOriginalJson, mSignature;

    /// <summary>Milliseconds since 1970.</summary>
    public long mPurchaseTime;
    public int mPurchaseState;

    public Purchase() { }

    /// <summary>A text without a time or a state is none of a purchase: it throws.</summary>
    public Purchase(string itemType, string jsonPurchaseInfo, string signature)
    {
        string Member(string key) => Json.ReadJSon(jsonPurchaseInfo, key);

        (mItemType, mOriginalJson, mSignature) = (itemType, jsonPurchaseInfo, signature);
        mOrderId = Member(Json.JsonParam.ORDER_ID);
        mPackageName = Member(Json.JsonParam.PACKAGE_NAME);
        mSku = Member(Json.JsonParam.PRODUCT_ID);
        mPurchaseTime = long.Parse(Member(Json.JsonParam.PURCHASE_TIME) ?? "", CultureInfo.InvariantCulture);
        mPurchaseState = int.Parse(Member(Json.JsonParam.PURCHASE_STATE) ?? "", CultureInfo.InvariantCulture);
        mDeveloperPayload = Member(Json.JsonParam.DEVELOPER_PAYLOAD);
        mToken = Member(Json.JsonParam.TOKEN) ?? Member(Json.JsonParam.PURCHASE_TOKEN);
        // Subscriptions may come without an order; their token begins with it.
        if (itemType == IabHelper.ITEM_TYPE_SUBS && string.IsNullOrEmpty(mOrderId) && mToken != null)
            mOrderId = mToken.Split('.')[0];
    }

    public string GetItemType() => mItemType;
    public string GetOrderId() => mOrderId;
    public string GetPackageName() => mPackageName;
    public string GetSku() => mSku;
    public long GetPurchaseTime() => mPurchaseTime;
    public string GetToken() => mToken;
}
