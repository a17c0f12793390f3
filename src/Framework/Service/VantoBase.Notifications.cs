using System.Text;
using vanto.nexa.system.notification.ui;

namespace vanto.nexa.system;

partial class VantoBase
{
    /// <summary>Shows a message on a friend's device.</summary>
    /// <param name="key">Takes the place of the last message with the same one. Null: stands beside it.</param>
    public void ConnectNotificationSend(string friendId, string text, string key)
    {
        if (offlineMode_)
            return;
        if (NotifyManager.GetInstance()?.IsPushEnable() == false)
        {
            Log.Info("プッシュ通知が無効になっています。VantoBase.SetPushNotification で有効にしてください。", null);
            return;
        }
        Connect("notification.php" + MakeQuery("friendid", GetFriendId()) + MakeQuery("mode", "send") + MakeQuery("to_friendid", friendId)
            + MakeQuery("key", key), Encoding.UTF8.GetBytes(text));
    }
}
