namespace main;

// Pages of this game and others in the stores of phones. Other machines cannot open these links.
partial class AppData
{
    public static bool IsAmazon() => Config.BUILD_TYPE == Config.BUILDTYPE_AMAZON;

    // One link for every store form of it: the last two arguments count only at the other store.
    public static void OpenAmazonStoreBrowser(string destPackageName, string srcPackageName, string referrerName) =>
        Canvas.OpenBrowser(StringUtil.Replace("amzn://apps/android?p=<0>", destPackageName));

    /// <param name="referrerName">Which of our links was used.</param>
    public static void OpenGooglePlayBrowser(string destPackageName, string srcPackageName, string referrerName)
    {
        var source = srcPackageName[(srcPackageName.LastIndexOf('.') + 1)..];
        Canvas.OpenBrowser(StringUtil.Replace(
            "market://details?id=<0>&referrer=utm_source%3Dappli%26utm_medium%3Dhouse_ad%26utm_content%3D"
            + source + "_" + referrerName + "%26utm_campaign%3Dbanner", destPackageName));
    }
}
