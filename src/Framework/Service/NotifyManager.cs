using System.Text.RegularExpressions;

namespace vanto.nexa.system.notification.ui;

/// <summary>How much the player wants to be told.</summary>
public enum FilterLevel { None, Important, Middle, All }

/// <summary>
/// Messages that the system shows while the game is closed. A game that wants them derives from this class and makes the
/// one instance. A message carries directives in a text: "@id 5 @level 0 ".
/// </summary>
public partial class NotifyManager
{
    public const string NOTIFY_DATA_PREFS = "_notification_data";

    protected static NotifyManager instance_;

    /// <summary>What tapped messages brought, the oldest first.</summary>
    readonly List<string> values_;
    bool pushEnable_;
    FilterLevel filterLevel_;

    public static NotifyManager GetInstance() => instance_;

    protected NotifyManager()
    {
        values_ = [.. PlayerPrefs.GetString(NOTIFY_DATA_PREFS).Split('\n', StringSplitOptions.RemoveEmptyEntries)];
        filterLevel_ = (FilterLevel)VantoPlugin.GetNotificationFilter();
    }

    /// <summary>The place to send messages for the time until the player comes back.</summary>
    protected virtual void OnNotify() { }

    /// <summary>The player has tapped a message.</summary>
    protected virtual void OnReceiveValue() { }

    public FilterLevel GetFilterLevel() => filterLevel_;

    public void SetFilterLevel(FilterLevel level)
    {
        filterLevel_ = level;
        VantoPlugin.SetNotificationFilter((int)level);
    }

    /// <summary>Messages may go to other players.</summary>
    public bool IsPushEnable() => pushEnable_;
    public void SetPushEnable(bool enable) => pushEnable_ = enable;

    public void SendString(long delay, string text, string customField) => SendString(0, delay, text, customField);

    /// <param name="delay">Milliseconds from now.</param>
    public void SendString(int id, long delay, string text, string customField) =>
        VantoPlugin.SendNotification(delay, text, $"@id {id} {AddLevel(customField, 0)}");

    public void SendText(long delay, string text, string customField) => SendText(0, delay, text, customField);
    public void SendText(int id, long delay, string text, string customField) =>
        SendString(0, delay, text, $"@id {id} @multiline on {customField}");

    public void SendPushString(string friendId, string text, string customField) => SendPushString(100, friendId, text, customField);

    /// <summary>To a friend's device.</summary>
    /// <param name="id">-1 lets it stand beside all earlier ones.</param>
    public void SendPushString(int id, string friendId, string text, string customField) =>
        VantoBase.GetInstance().ConnectNotificationSend(
            friendId, $"@id {id}@text {text} {AddLevel(customField, 1)}", id == -1 ? null : id.ToString());

    public void SendPushText(string friendId, string text, string customField) => SendPushText(100, friendId, text, customField);
    public void SendPushText(int id, string friendId, string text, string customField) =>
        SendPushString(100, friendId, text, $"@id {id} @multiline on {customField}");

    static string AddLevel(string customField, int level) =>
        LevelDirective().IsMatch(customField ?? "") ? customField : $"@level {level} {customField}";

    [GeneratedRegex(@"(^|\s)@level\s")]
    private static partial Regex LevelDirective();

    /// <summary>The player leaves the game.</summary>
    public void DoNotify()
    {
        if (!VantoBase.GetInstance().IsGamePlaying())
            return;
        VantoPlugin.CancelNotifications(false, true);
        OnNotify();
    }

    /// <summary>The player comes back.</summary>
    public void DoCancel() => VantoPlugin.CancelNotifications(true, VantoBase.GetInstance().IsGamePlaying());

    public int GetValuesNum() => values_.Count;
    /// <summary>Null for a number that there isn't.</summary>
    public string GetValue(int index) => values_.ElementAtOrDefault(index);

    public void RemoveValues(params int[] indices)
    {
        foreach (var index in indices.Distinct().Where(index => index >= 0 && index < values_.Count).OrderDescending())
            values_.RemoveAt(index);
        SaveValues();
    }

    public void ClearValues()
    {
        values_.Clear();
        SaveValues();
    }

    /// <summary>Takes over what tapped messages brought, once in every frame.</summary>
    public void UpdateValues()
    {
        try
        {
            if (VantoPlugin.GetNotificationData() is not { Length: > 0 } values)
                return;
            values_.AddRange(values);
            SaveValues();
            VantoPlugin.RemoveNotificationData();
            OnReceiveValue();
        }
        catch (Exception e)
        {
            Log.Info(NOTIFY_DATA_PREFS, e);
        }
    }

    public void SaveValues()
    {
        PlayerPrefs.SetString(NOTIFY_DATA_PREFS, string.Join('\n', values_));
        PlayerPrefs.Save();
    }
}
