using vanto.nexa.native;

namespace vanto.nexa.ad
{
    /// <summary>A banner advert on the screen.</summary>
    public partial class AdMobView(object banner)
    {
        object banner_ = banner;

        public void Dispose() => banner_ = null;
    }
}

namespace vanto.nexa.native
{
    public static partial class AdMobPlugin
    {
        /// <returns>The banner, or null where there are no adverts.</returns>
        public static object CreateAdMobView(int adSize, string adUnitId, int location) => null;
    }
}
