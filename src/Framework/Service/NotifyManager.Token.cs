using System.Text;

namespace vanto.nexa.system.notification.ui;

partial class NotifyManager
{
    /// <summary>Tells the service where it reaches this device.</summary>
    public static void RegistFcmToken() => new JThread(RegistToken).Start();

    static void RegistToken()
    {
        if (VantoPlugin.GetGCMRegistrationId() is not { Length: > 0 } token)
            return;
        try
        {
            var code = Language.GetLanguageCode();
            var locale = JLocale.GetDefault();
            var fields = new (string Name, string Value)[]
            {
                ("fcm", token),
                ("adid", IApplication.GetCurrentApp()?.GetAdvertisingId()),
                ("country", locale.GetCountry() is { Length: > 0 } country ? country : code),
                ("pkg", VantoPlugin.GetPackageName()),
                ("pid", Config.PID.ToString()),
                ("lang", locale.GetLanguage() is { Length: > 0 } language ? language : code),
            };
            var body = string.Join('&', fields.Select(field => field.Name + "=" + URLEncoder.Encode(field.Value ?? "")));
            new HttpObject(false) { HasEndMark = false }.Connect(Config.VANTO_NOTIFICATION_SERVER + "notification.php", Encoding.UTF8.GetBytes(body), false);
            UiThread.Run(() =>
            {
                PlayerPrefs.SetString("@GCM_ID", token);
                PlayerPrefs.Save();
            });
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info("notification.php", e);
        }
    }
}
