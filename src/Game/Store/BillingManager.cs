using system.billing.util;

namespace system.billing.ui;

/// <summary>
/// The store: its products, what has been bought, and what is still to be granted. Purchases, gifts and refunds become
/// <see cref="ApplyTask"/>s, which are carried out when the game allows it.
/// </summary>
public partial class BillingManager : StoreBase
{
    const int ITEM_MAX = 1000;

    protected static BillingManager instance_;

    /// <summary>By table id; null where there is none.</summary>
    public BillingItem[] items_ = new BillingItem[ITEM_MAX];

    /// <summary>In the order of the table.</summary>
    public List<BillingItem> itemList_ = [];

    /// <summary>Products of a series together, in the order in which they are sold.</summary>
    public BillingItem[][] itemGroup_ = [];

    public bool confirm_;

    /// <summary>A new game is being made ready: what belongs to games may be granted.</summary>
    public bool prepareGame_;
    public List<ApplyTask> applyTaskList_ = [];
    public List<PurchaseRecord> purchaseLog_ = [];

    /// <summary>The server's list of purchases has been read in this run.</summary>
    public bool recoveryCheck_;
    public bool bootCheckRestore_;

    // Always taken in this order: UpdateApplyTask runs RegistApplyTask.
    readonly Lock UpdateApplyTask_lock = new(), RegistApplyTask_lock = new();

    public static BillingManager GetInstance() => instance_;

    public void Init(string[][] data) => Init<BillingItem>(data, "payment", []);
    public override void Init(string[][] data, string paymentProduct, string[] subscription) => Init<BillingItem>(data, paymentProduct, subscription);
    public void Init<T>(string[][] data) where T : BillingItem, new() => Init<T>(data, "payment", []);

    /// <param name="data">Rows of id, flags, product id, name, price, type, explanation and, where it isn't sold everywhere, platforms.</param>
    public virtual void Init<T>(string[][] data, string paymentProduct, string[] subscription) where T : BillingItem, new()
    {
        base.Init(data, paymentProduct, subscription);
        (applyTaskList_, purchaseLog_) = ([], []);
        (items_, itemList_) = (new BillingItem[ITEM_MAX], []);
        foreach (var row in data)
        {
            var item = new T();
            item.Init(JInteger.ParseInt(row[0]), ParseFlags(row), row[2], row[3], row[4], JInteger.ParseInt(row[5]), row[6]);
            items_[item.GetId()] = item;
            itemList_.Add(item);
        }
        itemGroup_ = [.. itemList_.GroupBy(item => item.GetSeriesName() ?? $"{item.GetId()}").Select(group => group.OrderBy(item => item.GetSeriesNumber()).ToArray())];
        InitializePurchasing(data, paymentProduct, subscription);
    }

    static int ParseFlags(string[] row)
    {
        var flags = 0;
        for (var bit = 0; bit < row[1].Length; bit++)
        {
            if (row[1][bit] == '1')
                flags |= 1 << bit;
        }
        var isSoldHere = row.Length <= 7 || row[7] == "" || Array.Exists(row[7].Split('|'), name =>
            name == "and" && Config.APPLI_TYPE == Config.APPLITYPE_ANDROID || name == "ios" && Config.APPLI_TYPE == Config.APPLITYPE_IPHONE);
        return isSoldHere ? flags : flags | BillingItem.FLAG_NOTSALE;
    }

    public override BillingItem[] GetItems() => items_;
    public BillingItem GetItem(int id) => id >= 0 && id < items_.Length ? items_[id] : null;
    public BillingItem GetItem(string productId) => itemList_.Find(item => item.GetProductId() == productId);
    public List<BillingItem> GetItemListAll() => itemList_;
    public BillingItem[][] GetItemGroup() => itemGroup_;

    /// <param name="game">Those that belong to one game save, or the others.</param>
    public List<BillingItem> GetItemList(bool game) => itemList_.FindAll(item => item.Check(BillingItem.FLAG_GAMEONLY) == game);

    /// <summary>What the player can buy now.</summary>
    public BillingItem[] GetSales() => [.. itemList_.Where(item => !item.Check(BillingItem.FLAG_NOTSALE)
        && (!item.Check(BillingItem.FLAG_GAMEONLY) || CheckPlayingGame()) && (!item.CheckTestProduct() || Config.DEBUG))];

    public virtual bool CheckPlayingGame() => prepareGame_;
    public void Finish() { }

    /// <param name="take">What the player has bought for games holds in the new one as well.</param>
    public virtual void NewGame(bool take)
    {
        confirm_ = false;
        prepareGame_ = true;
        try
        {
            applyTaskList_.RemoveAll(task => task.IsGameApply());
            foreach (var item in GetItemList(true))
            {
                item.SetProvision(false);
                TakePurchaseItem(item, take);
            }
            UpdateApplyTask(false);
        }
        finally
        {
            prepareGame_ = false;
        }
    }

    public virtual void TakePurchaseItem(BillingItem item, bool take)
    {
        if (take && item.GetState() == BillingItem.STATE_PURCHASED)
            item.SetProvision(true);
    }
}
