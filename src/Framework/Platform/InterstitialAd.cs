namespace vanto.nexa.ad;

public static partial class InterstitialAd
{
    public static void DrawLoading(Graphics g) { }
}
