namespace vanto.nexa.native;

// Notifications, permissions and the start of the program, as the application component needs them.
partial class VantoPlugin
{
    public static void CancelNotifications(bool notify, bool alarm)
    {
        if (notify || alarm)
            Tell("cancelNotifications", notify, alarm);
    }

    public static void SetNotificationBackground(bool enable) => Tell("setNotificationBackground", enable);

    public static bool HasPermission(string permissionName) =>
        string.IsNullOrEmpty(permissionName) || Ask("hasPermission", true, permissionName);

    public static bool CheckPermissionConfirmAfter(string permissionName) =>
        !string.IsNullOrEmpty(permissionName) && Ask("checkPermissionConfirmAfter", false, permissionName);

    public static void RequestPermission2(string permissionName)
    {
        if (!string.IsNullOrEmpty(permissionName))
            Tell("requestPermission", permissionName);
    }

    public static void ShowDetailsSettings() => Tell("showDetailsSettings");

    public static void StartAdvertisingId() => Tell("startAdvertisingId");
    /// <summary>0 or 1 once the id is known.</summary>
    public static int CheckAdvertisingId() => Ask("checkAdvertisingId", 0);
    public static string GetAdvertisingId() => Ask("getAdvertisingId", "");

    /// <summary>The command line as one text, each argument in quotes.</summary>
    public static string GetLaunchArguments() => Config.IsAndroidApp
        ? Ask("getLaunchArguments", "")
        : string.Join(' ', Machine.Arguments.Select(a => '"' + a.Replace("\"", "") + '"'));
}
