using vanto.nexa.system;

namespace ext.util;

// Pages of the publisher and of stores. An address that is not set opens nothing.
partial class Lib
{
    /// <summary>How to complain about a payment, at the store's operator.</summary>
    public static string URL_DECLINED_PAYMENTS_JA = "", URL_DECLINED_PAYMENTS_EN = "";

    static string host_;

    public static void OpenStoreReview() => Canvas.OpenBrowser(Config.URL_REVIEW);

    public static void OpenAmazonStoreBrowser(string destPackageName, string srcPackageName, string referrerName) =>
        AppData.OpenAmazonStoreBrowser(destPackageName, srcPackageName, referrerName);

    public static void OpenGooglePlayBrowser(string destPackageName, string srcPackageName, string referrerName) =>
        AppData.OpenGooglePlayBrowser(destPackageName, srcPackageName, referrerName);

    /// <param name="form">Tells the player when the page does not open; may be null.</param>
    public static void OpenNotesPage(FormBase form)
    {
        if (!Canvas.OpenBrowser(GetNotesUrl()))
            form?.Push(SubForm.Make_dialog(Language.LT("通信に失敗しました"), "", 0));
    }

    public static string GetNotesUrl() => GetPolicyUrl("policy/app_gm", "_kiyaku.html");
    public static string GetFAQUrl() => GetPolicyUrl("faq/faq_gm", ".html#billing");

    static string GetPolicyUrl(string page, string ending) => Config.PUBLISHER_ROOT.Length == 0 ? ""
        : $"{Config.PUBLISHER_ROOT}/{GetPlatform()}/{(Language.Japanese() ? "" : "en/")}{page}{Config.PID}{ending}";

    public static string GetDeclinedPaymentsUrl() => Language.Japanese() ? URL_DECLINED_PAYMENTS_JA : URL_DECLINED_PAYMENTS_EN;
    public static string GetPlatform() => "android";

    /// <summary>The host of the game's own scripts.</summary>
    public static void SetHost(string host) => host_ = "https://" + host + (host.EndsWith('/') ? "" : "/");

    /// <summary>The answer of one of them.</summary>
    public static byte[] ConnectPHP(string cgi) => Http.Connect($"{host_}{GetPlatform()}/gm{Config.PID}/cgi/{cgi}", null, false, false)[0];
    public static bool IsInstalledApplication(string appID) => true;
}
