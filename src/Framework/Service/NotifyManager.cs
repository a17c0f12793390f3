namespace vanto.nexa.system.notification.ui;

/// <summary>Messages that the system shows while the game is closed. A game that wants them makes the one instance.</summary>
public partial class NotifyManager
{
    protected static NotifyManager instance_;

    public static NotifyManager GetInstance() => instance_;
    public void UpdateValues() { }
    public void DoNotify() { }
    public void DoCancel() { }
}
