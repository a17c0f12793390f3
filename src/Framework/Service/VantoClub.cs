namespace vanto.nexa.system;

/// <summary>The maker's companion application, which links its games on a phone.</summary>
public static class VantoClub
{
    public const string APP_NAME = "ヴァントクラブ";
    public static string PACKAGE_NAME => Config.MAKER_PACKAGE + ".android.vantoclub";
    public static string CLASS_NAME => PACKAGE_NAME + ".Main";
    public static string RARO_CLASS_NAME => PACKAGE_NAME + ".RaroMain";

    /// <summary>Tells players what it is.</summary>
    public static string SITE_URL => Language.Japanese() ? Config.COMPANION_SITE_JA : Config.COMPANION_SITE_EN;

    public static bool FinishActivity() => VantoPlugin.CloseVantoClub();
}
