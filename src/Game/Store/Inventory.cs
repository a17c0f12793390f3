namespace system.billing.util;

/// <summary>What the platform store knows, by product id: what the player owns, and what products say and cost.</summary>
public class Inventory
{
    public Dictionary<string, SkuDetails> mSkuMap = [];
    public Dictionary<string, Purchase> mPurchaseMap = [];

    public SkuDetails GetSkuDetails(string sku) => mSkuMap.GetValueOrDefault(sku);
    public Purchase GetPurchase(string sku) => mPurchaseMap.GetValueOrDefault(sku);
    public bool HasPurchase(string sku) => mPurchaseMap.ContainsKey(sku);
}
