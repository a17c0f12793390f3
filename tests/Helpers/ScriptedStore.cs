using system.billing.ui;
using system.billing.util;

namespace Larkmoor.Helpers;

/// <summary>A platform's store that does what a test or the gallery tells it. It keeps what was sold until that is used up.</summary>
public sealed class ScriptedStore : IPlatformStore
{
    public Dictionary<string, Purchase> Owned { get; private init; } = [];

    /// <summary>Runs before and after whatever changes the store.</summary>
    public Action Step { get; set; } = () => { };

    /// <summary>The player says no at the till.</summary>
    public bool IsCancelled { get; set; }

    /// <summary>Longest list of details that it answers.</summary>
    public int DetailsLimit { get; set; } = int.MaxValue;

    /// <summary>Lengths of the lists that it was asked for details.</summary>
    public List<int> Questions { get; } = [];

    public bool IsInitialized => true;
    public void InitializePurchasing(string[] productIds) { }
    public void WaitForInitialized() { }

    /// <summary>Milliseconds that an answer takes.</summary>
    public int AnswerTime { get; set; }

    public ScriptedStore Copy() => new() { Owned = new(Owned) };

    public Inventory QueryInventory(bool querySkuDetails, List<string> moreItemSkus, bool checkSubscription)
    {
        Thread.Sleep(AnswerTime);
        var answer = new Inventory { mPurchaseMap = new(Owned) };
        if (!querySkuDetails)
            return answer;
        Questions.Add(moreItemSkus.Count);
        if (moreItemSkus.Count > DetailsLimit)
            throw new IOException("Too many at once.");
        answer.mSkuMap = moreItemSkus.ToDictionary(id => id, id => new SkuDetails($$"""{"productId":"{{id}}","type":"inapp","price":"$1","description":"{{id}}"}"""));
        return answer;
    }

    public Purchase LaunchPurchaseFlow(string productId)
    {
        if (IsCancelled)
            return null;
        Thread.Sleep(AnswerTime);
        Step();
        Owned[productId] = new Purchase { mSku = productId, mOrderId = $"order {productId}", mPurchaseTime = 1_000_000 };
        Step();
        return Owned[productId];
    }

    public StoreBase.RestoreResult Restore() => StoreBase.RestoreResult.Complete;

    public bool ConsumeItem(Purchase purchase)
    {
        Step();
        var isConsumed = Owned.Remove(purchase.mSku);
        Step();
        return isConsumed;
    }
}
