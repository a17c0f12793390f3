namespace vanto.nexa.native;

/// <summary>
/// The way to the network of adverts. No desktop has one: there is never a banner or an advert, and whoever asks for one goes
/// on without.
/// </summary>
public static class AdMobPlugin
{
    static IApplication app_;
    static bool weakOmit_;

    public static void Init() => app_ = IApplication.GetCurrentApp();

    /// <returns>The banner, or null where there are no adverts.</returns>
    public static object CreateAdMobView(int adSize, string adUnitId, int location) => null;
    public static void RemoveAdMobView(object obj) { }
    public static void Start(object obj) { }
    public static bool IsStart(object obj) => false;
    public static bool IsLoad(object obj) => false;
    internal static int GetAdHeight(object obj) => 0;

    public static object LoadInterstitialAd(string adUnitId) => null;
    public static int GetInterstitialAdState(object obj) => (int)ad.InterstitialAd.State.None;
    public static void ShowInterstitialAd(object obj) { }

    public static void SetWeakOmit(bool flag) => weakOmit_ = flag;
    public static void ResetAdMobView() { }
}
