namespace vanto.nexa.native;

// What a phone's owner must allow, and the pages where it is changed later. IApplication.RequestPermission leads through it.
partial class VantoPlugin
{
    public static bool HasPermission(string permissionName) =>
        string.IsNullOrEmpty(permissionName) || Ask("hasPermission", true, permissionName);

    /// <summary>The player has refused, and the system won't ask again.</summary>
    public static bool CheckPermissionConfirmAfter(string permissionName) =>
        !string.IsNullOrEmpty(permissionName) && Ask("checkPermissionConfirmAfter", false, permissionName);

    public static void RequestPermission2(string permissionName)
    {
        if (!string.IsNullOrEmpty(permissionName))
            Tell("requestPermission", permissionName);
    }

    public static void RequestPermission(string permissionName, bool changeReboot) =>
        IApplication.GetCurrentApp().RequestPermission(permissionName, null, changeReboot, null);

    public static void ShowDetailsSettings() => Tell("showDetailsSettings");
    public static void LaunchSetting() => Tell("launchSetting");
    public static int IsPB() => 0;
}
