using native;

namespace system.billing.ui;

/// <summary>A list of purchases for developers, in a window of the machine.</summary>
public class PurchaseLogView(string title)
{
    readonly string title_ = title;
    int num_;
    string text_;
    bool log_;

    /// <param name="log">What has happened, not what is owned.</param>
    public void SetLog(int num, string text, bool log) => (num_, text_, log_) = (num, text.Replace("<br>", "\n"), log);

    public void Show()
    {
        if (AppPlugin.ShowPurchaseLog(title_, num_, text_, log_) != 1)
            return;
        BillingManager.GetInstance().ClearPurchaseLog();
        try
        {
            VantoBase.GetInstance().Save();
        }
        catch (Exception e)
        {
            Log.Info(e);
        }
    }
}
