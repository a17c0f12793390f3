using system.billing.util;

namespace system.billing.ui;

/// <summary>
/// The store that the machine buys from. Its calls block, so they run on workers. The game ships with
/// <see cref="EmptyStore"/>; who connects a real one implements this and sets <see cref="StoreBase.platform_"/>.
/// </summary>
public interface IPlatformStore
{
    bool IsInitialized { get; }
    void InitializePurchasing(string[] productIds);
    void WaitForInitialized();

    /// <summary>What the player owns and, with <paramref name="querySkuDetails"/>, what the products say. Throws where it can't tell.</summary>
    Inventory QueryInventory(bool querySkuDetails, List<string> moreItemSkus, bool checkSubscription);

    /// <summary>Null where the player changed his mind.</summary>
    Purchase LaunchPurchaseFlow(string productId);
    StoreBase.RestoreResult Restore();

    /// <summary>Uses a purchase up, so that the product can be bought again. True also when that has happened before.</summary>
    bool ConsumeItem(Purchase purchase);
}

/// <summary>Sells nothing, and is always ready to say so.</summary>
public sealed class EmptyStore : IPlatformStore
{
    public bool IsInitialized => true;
    public void InitializePurchasing(string[] productIds) { }
    public void WaitForInitialized() { }
    public Inventory QueryInventory(bool querySkuDetails, List<string> moreItemSkus, bool checkSubscription) => new();
    public Purchase LaunchPurchaseFlow(string productId) => null;
    public StoreBase.RestoreResult Restore() => StoreBase.RestoreResult.Complete;
    public bool ConsumeItem(Purchase purchase) => false;
}
