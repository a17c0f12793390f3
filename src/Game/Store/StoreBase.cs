using System.Text.RegularExpressions;
using system.billing.util;

namespace system.billing.ui;

/// <summary>
/// What lies between the game's products and the platform's store: the store's own steps, and the receipts that are kept
/// until their products are granted.
/// </summary>
public abstract partial class StoreBase
{
    public enum RestoreResult { Complete, Faild }

    public const int TYPE_CONSUMABLE = 0;
    public const int TYPE_NON_CONSUMABLE = 1;
    public const int TYPE_SUBSCRIPTION = 2;

    const string RESTORE_KEY = "_restore_transactions";

    /// <summary>The platform's store. Tests put a scripted one here.</summary>
    public static IPlatformStore platform_ = new EmptyStore();

    /// <summary>Products that credit a currency kept by the server have one of these words in their id.</summary>
    public static string[] PAYMENT_PRODUCTS;

    public RestoreResult restoreResult_;

    public virtual void Init(string[][] data, string paymentProduct, string[] subscription)
    {
        VantoService.GetInstance();
        PAYMENT_PRODUCTS = string.IsNullOrEmpty(paymentProduct) ? [] : paymentProduct.Split(',');
    }

    public virtual bool CheckPaymentProduct_NonConsumable(int productType, string productID, string paymentProduct) =>
        productType != TYPE_CONSUMABLE && productID.Contains(paymentProduct);

    /// <summary>All products by table id, with gaps.</summary>
    public abstract BillingItem[] GetItems();

    public void InitializePurchasing(string[][] data, string paymentProduct, string[] subscriptions) =>
        platform_.InitializePurchasing([.. data.Select(row => row[2])]);
    public bool IsInitialized() => platform_.IsInitialized;
    public void WaitForInitialized() => platform_.WaitForInitialized();
    public Inventory QueryInventory(bool querySkuDetails, List<string> moreItemSkus, bool checkSubscription) =>
        platform_.QueryInventory(querySkuDetails, moreItemSkus, checkSubscription);
    public Purchase LaunchPurchaseFlow(string productId) => platform_.LaunchPurchaseFlow(productId);
    public RestoreResult Restore() => restoreResult_ = platform_.Restore();
    public Purchase SetTime(Receipt receipt) => null;
    public int GetProductType(string productID) => throw new Exception($"[ 存在しないproductID : {productID} ]");

    public static bool IsPaymentProduct(string productId) =>
        PAYMENT_PRODUCTS != null && productId != null && Array.Exists(PAYMENT_PRODUCTS, word => Regex.IsMatch(productId, $"(_|^){word}(_|$)"));

    /// <summary>Whether purchases are to be restored at the next start: 1, 0, or -1 when nobody has said.</summary>
    public static int GetRestoreRequest() => (int)UiThread.Run(() => (object)PlayerPrefs.GetInt(RESTORE_KEY, -1));

    public static void SetRestoreRequest(int value) => UiThread.Run(() =>
    {
        PlayerPrefs.SetInt(RESTORE_KEY, value);
        PlayerPrefs.Save();
    });

    /// <summary>The player has asked for his purchases once more. Blocks.</summary>
    public bool CallRestoreFlow(out string message)
    {
        var isJapanese = Language.Japanese();
        try
        {
            VantoService.GetInstance();
            var store = BillingManager.GetInstance();
            if (store.Restore() != RestoreResult.Complete)
            {
                message = isJapanese ? "復元エラー" : "Error";
                return false;
            }
            store.UpdateBillingItems(false);
            store.UpdateApplyTask(false);
            message = isJapanese ? "課金情報の復元が完了しました。" : "Purchase info restored.";
            return true;
        }
        catch (Exception e)
        {
            Log.Info(e);
            message = Http.GetErrorText();
            return false;
        }
    }
}
