using System.Globalization;
using System.Text.RegularExpressions;

namespace system.billing.util;

/// <summary>The flat texts in which stores describe purchases: members with a text or a number, some with "=" for ":".</summary>
public static class Json
{
    public static class JsonParam
    {
        public const string ORDER_ID = "orderId";
        public const string PACKAGE_NAME = "packageName";
        public const string PRODUCT_ID = "productId";
        public const string PURCHASE_TIME = "purchaseTime";
        public const string PURCHASE_STATE = "purchaseState";
        public const string DEVELOPER_PAYLOAD = "developerPayload";
        public const string TOKEN = "token";
        public const string PURCHASE_TOKEN = "purchaseToken";
        public const string SIGNATURE = "signature";

        /// <summary>In the order in which they are written.</summary>
        internal static readonly string[] All =
            [ORDER_ID, PACKAGE_NAME, PRODUCT_ID, PURCHASE_TIME, PURCHASE_STATE, DEVELOPER_PAYLOAD, TOKEN, PURCHASE_TOKEN, SIGNATURE];
    }

    /// <summary>Null where the text has no such member.</summary>
    public static string ReadJSon(string json, string key) => ReadMember(json, key) ?? ReadMember(json, key, '=');

    internal static string ReadMember(string json, string key, char separator = ':')
    {
        if (json == null || key == null)
            return null;
        var match = Regex.Match(json, $"\"{Regex.Escape(key)}\"\\s*{separator}\\s*(\"[^\"]*\"|[0-9.]*)");
        return match.Success ? match.Groups[1].Value.Trim('"') : null;
    }

    /// <summary>One member. Whoever reads these texts takes what looks like a number as one, so it goes without quotes.</summary>
    /// <param name="tag">Names the text in the log when the value is missing.</param>
    public static string Record(string type, string value, string tag)
    {
        if (string.IsNullOrEmpty(value))
        {
            if (!string.IsNullOrEmpty(tag))
                Log.Info($"--- {tag} に未設定の項目があります ---", null);
            Log.Info("type:" + type, null);
            value = "";
        }
        else
            value = StringUtil.Escape(value);
        return decimal.TryParse(value, NumberStyles.Float, CultureInfo.InvariantCulture, out var number)
            ? $"\"{type}\":{number.ToString(CultureInfo.InvariantCulture)}"
            : $"\"{type}\":\"{value}\"";
    }

    public static string MakeJson(IEnumerable<string> records) => "{" + string.Join(',', records) + "}";

    /// <summary>The members that a purchase needs, in a fixed order, so that two texts of one purchase are equal.</summary>
    public static string AdjustJson(string receipt, string productID, string iOSPurchaseTime)
    {
        var text = receipt?.Replace("\\", "");
        return MakeJson(from key in JsonParam.All
                        let value = ReadJSon(text, key)
                        where !string.IsNullOrEmpty(value)
                        select Record(key, value, ""));
    }

    // Answers of stores that this game is not sold in.
    public static string GetDetailJson(string product) => null;
    public static string AdjustJson(string product) => null;
    public static string GetSendTapJoy(string receipt, string products) => null;
}
