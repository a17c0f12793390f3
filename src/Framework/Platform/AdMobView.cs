using vanto.nexa.native;

namespace vanto.nexa.ad;

/// <summary>The one banner advert on the screen, and the room that is kept for it.</summary>
public class AdMobView
{
    const int SMART_BANNER = 4, BannerHeight = 50;

    static object admob_;

    /// <summary>In pixels of the screen; -1 until somebody has asked.</summary>
    static int adHeight_ = -1;

    public AdMobView(object admob) => admob_ = admob;

    public void Start() => AdMobPlugin.Start(admob_);
    public bool IsStart() => AdMobPlugin.IsStart(admob_);
    public bool IsLoad() => AdMobPlugin.IsLoad(admob_);

    public void Dispose()
    {
        AdMobPlugin.RemoveAdMobView(admob_);
        admob_ = null;
    }

    public static int GetAdHeight()
    {
        // Such a banner chooses its own height, and none has none.
        if (Config.AD_SIZE == SMART_BANNER)
            adHeight_ = AdMobPlugin.GetAdHeight(admob_);
        else if (adHeight_ == -1)
            adHeight_ = (int)(DisplayMetrics.Density * BannerHeight);
        return (int)(IApplication.GetCurrentApp().resolutionScaleRatio_ * adHeight_ / 100 + 0.01f);
    }

    /// <summary>What an area of this size gives up at its lower edge: upright ones have a strip for adverts while those are on.</summary>
    public static int GetStripHeight(int width, int height) =>
        Config.ADMOB_ENABLE && (height > width || Config.AD_SIZE == SMART_BANNER) ? GetAdHeight() : 0;

    /// <summary>The canvas makes a new banner there with one of its next updates.</summary>
    public static void SetAdmobPosition(int pos)
    {
        VantoPlugin.PutPreference("ADMOB_POSITION", StringEx.GetBytes(JInteger.ToString(pos)));
        Canvas.GetInstance().RemoveAdMobView();
    }
}
