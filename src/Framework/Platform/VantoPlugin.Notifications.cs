namespace vanto.nexa.native;

// Messages that the system shows beside the game or while it is closed. A desktop shows none.
partial class VantoPlugin
{
    /// <param name="delay">Milliseconds from now.</param>
    /// <param name="option">Directives such as "@id 5 @level 0 ".</param>
    public static void SendNotification(long delay, string text, string option)
    {
        if (Config.IsAndroidApp)
            UiThread.Run(() => Tell("sendNotification", JSystem.CurrentTimeMillis() + delay, text, option));
    }

    /// <param name="notify">Those that show.</param>
    /// <param name="alarm">Those still to come.</param>
    public static void CancelNotifications(bool notify, bool alarm)
    {
        if (notify || alarm)
            Tell("cancelNotifications", notify, alarm);
    }

    public static void ClearNotifications(bool notify, bool alarm) => CancelNotifications(notify, alarm);

    /// <summary>Tells whether the game is out of sight, so that its messages show.</summary>
    public static void SetNotificationBackground(bool enable) => Tell("setNotificationBackground", enable);

    /// <summary>What the messages brought that the player has tapped. Null: nothing.</summary>
    public static string[] GetNotificationData() => Ask<string[]>("getNotificationData", null);
    public static string[] GetNotificationDataDirect() => Ask<string[]>("getNotificationData", []);
    public static void RemoveNotificationData() => Tell("removeNotificationData");

    public static void SetNotificationFilter(int filterLevel) => Tell("setNotificationFilter", filterLevel);
    public static int GetNotificationFilter() => Ask("getNotificationFilter", 0, [null]);

    /// <summary>Where servers reach this device. Null: nowhere.</summary>
    public static string GetGCMRegistrationId() => Ask<string>("getGCMRegistrationId", null);
    public static void SetGCMRegistrationId(string regId) => Tell("setGCMRegistrationId", regId);
    public static bool CheckPlayServices() => Ask("checkPlayServices", false);

    public static bool CheckNotification() => true;
    public static void StartNotificationEnableDialog() { }
    public static void jumpNotificationSettings() { }
    public static void QuestionDialog_PushNotify() { }
}
