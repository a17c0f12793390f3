namespace vanto.common.cfg;

// What the many tests of APPLI_TYPE and Platform really ask. Each question is answered here and nowhere else.
partial class Config
{
    public static bool IsDesktop => APPLI_TYPE == APPLITYPE_STEAM;
    public static bool IsEditor => NEXA_EDITOR;

    /// <summary>A Java runtime stands behind the platform bridge.</summary>
    public static bool IsAndroidApp => APPLI_TYPE == APPLITYPE_ANDROID && !NEXA_EDITOR;

    /// <summary>The machine itself is a phone: densities, folders and permissions follow its rules.</summary>
    public static bool IsAndroidEngine => false;

    public static bool IsWindowLandscape => Machine.Window.Width > Machine.Window.Height;
    public static bool HasMouse => Platform is not (Platforms.Android or Platforms.iOS);

    /// <summary>An address that is not set hides every button that would open it.</summary>
    public static bool HasSite => !string.IsNullOrEmpty(URL_SITE);
    public static bool HasSupport => !string.IsNullOrEmpty(SUPPORT_ROOT);
    public static bool HasStorePage => !string.IsNullOrEmpty(URL_REVIEW);
}
