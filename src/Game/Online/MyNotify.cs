using vanto.nexa.system.notification.ui;

namespace system;

/// <summary>The game sends no messages of its own, and whatever a tapped one brings is dropped.</summary>
public class MyNotify : NotifyManager
{
    public static new NotifyManager GetInstance() => instance_ ??= new MyNotify();

    protected override void OnReceiveValue() => ClearValues();
}
