namespace system.billing.util;

/// <summary>How platform stores call the two kinds of products.</summary>
public static class IabHelper
{
    public const string ITEM_TYPE_INAPP = "inapp";
    public const string ITEM_TYPE_SUBS = "subs";
}
