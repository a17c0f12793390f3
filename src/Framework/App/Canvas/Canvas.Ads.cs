using System.Text.RegularExpressions;
using vanto.nexa.ad;

namespace vanto.nexa.ui;

// The banner advert, as the settings want it. This game has none.
partial class Canvas
{
    AdMobView admobView_;

    /// <summary>A change is on its way to the UI thread.</summary>
    bool updateAdMobViewRun_;

    public AdMobView admobView => admobView_;
    public AdMobView GetAdMobView() => admobView_;

    /// <returns>True: the banner appears or goes.</returns>
    public bool UpdateAdMobView()
    {
        if (updateAdMobViewRun_ || !IApplication.GetReadyAd() || Config.NEXA_EDITOR)
            return false;
        if (Config.ADMOB_ENABLE && admobView_ != null && IsBannerOutgrown())
            UiThread.Run(RemoveAdMobView);
        if (Config.ADMOB_ENABLE == (admobView_ != null))
            return false;
        updateAdMobViewRun_ = true;
        IApplication.GetCurrentApp().RunOnUiThread(ChangeAdMobView, false);
        return true;
    }

    /// <summary>The plug-in made the banner for another screen height.</summary>
    static bool IsBannerOutgrown() =>
        Config.IsAndroidApp && NexaUtil.CheckNexaVersion("2018.1.0")
        && int.TryParse(VantoPlugin.GetParam("ADMOB_SCREEN_HEIGHT"), out var height) && height != VantoPlugin.GetHeight();

    void ChangeAdMobView()
    {
        try
        {
            if (!Config.ADMOB_ENABLE)
                RemoveAdMobView();
            else if (AdMobPlugin.CreateAdMobView(Config.AD_SIZE, GetAdUnitId(Config.AD_UNIT_ID, Language.Japanese()), Config.AD_LOCATION) is { } banner)
                admobView_ = new AdMobView(banner);
        }
        finally
        {
            updateAdMobViewRun_ = false;
        }
    }

    /// <param name="ids">One id, or one for each language behind "@ja" and "@en".</param>
    internal static string GetAdUnitId(string ids, bool isJapanese) =>
        ids.Contains('@') ? Regex.Match(ids, isJapanese ? @"@ja\s+([^\s@]+)" : @"@en\s+([^\s@]+)").Groups[1].Value : ids;

    public void RemoveAdMobView()
    {
        admobView_?.Dispose();
        admobView_ = null;
    }
}
