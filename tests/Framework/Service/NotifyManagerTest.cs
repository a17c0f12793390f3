using Larkmoor.Service.Scripts;
using Larkmoor.Tests.Framework.Platform;
using vanto.nexa.system.notification.ui;

namespace Larkmoor.Tests.Framework.Service;

public sealed class NotifyManagerTest : IDisposable
{
    sealed class Messages : NotifyManager
    {
        public Messages() => instance_ = this;

        public int Received { get; private set; }

        protected override void OnReceiveValue() => Received++;

        public static void Remove() => instance_ = null;
    }

    readonly ServiceStage stage = new();

    public void Dispose()
    {
        Messages.Remove();
        stage.Dispose();
    }

    [Fact]
    public void Messages_carry_their_directives()
    {
        using var phone = new Phone();
        var messages = new Messages();
        // Calls made before the first message would upset the list compared below.
        phone.Calls.Clear();
        messages.SendString(5, 0, "Rain", "");
        messages.SendText(7, 0, "Rain", "");
        messages.SendString(0, 0, "Rain", "@level 3 ");
        // The directives follow the text in the recorded call, so splitting there and trimming the
        // bracket leaves them alone. A level given by the caller replaces the default one instead
        // of joining it.
        Assert.Equal(["@id 5 @level 0 ", "@id 0 @level 0 @id 7 @multiline on ", "@id 0 @level 3 "],
            phone.Calls.Select(call => call.Split("Rain; ")[1].TrimEnd(')')));
    }

    [Fact]
    public void What_tapped_messages_brought_stays_until_it_is_taken()
    {
        using (var phone = new Phone())
        {
            phone.Answers["getNotificationData"] = (string[])["a", "b", "c"];
            var messages = new Messages();
            messages.UpdateValues();
            // Three values cause one notice, and the phone is then told to drop them so they
            // aren't delivered again.
            Assert.Equal((3, 1, "removeNotificationData()"), (messages.GetValuesNum(), messages.Received, phone.Calls[^1]));
        }
        var later = new Messages();
        // The repeated index counts once and 9 is out of range, so just b goes. The new object
        // found the values without a phone, hence they had been stored.
        later.RemoveValues(1, 1, 9);
        Assert.Equal(("a", "c", null), (later.GetValue(0), later.GetValue(1), later.GetValue(2)));
    }

    [Fact]
    public void A_friend_gets_a_message_only_when_the_player_allows_it()
    {
        stage.Service.Start();
        var messages = new Messages();
        messages.SendPushString("5", "Hello", "");
        Assert.DoesNotContain(stage.Server.Received, request => request.Script == "notification.php");
        messages.SetPushEnable(true);
        messages.SendPushString("5", "Hello", "");
        // The mode is compared too, since the script can be asked for other purposes.
        var request = stage.Server.Received.First(request => request.Script == "notification.php" && request["mode"] == "send");
        Assert.Equal(("5", "100", "@id 100@text Hello @level 1 "), (request["to_friendid"], request["key"], System.Text.Encoding.UTF8.GetString(request.Body!)));
    }

    [Fact]
    public void A_device_tells_where_it_is()
    {
        var address = Config.VANTO_NOTIFICATION_SERVER;
        Config.VANTO_NOTIFICATION_SERVER = stage.Server.Address + "android/notification/cgi/";
        using (var phone = new Phone())
        {
            phone.Answers["getGCMRegistrationId"] = "a+b";
            phone.Answers["getPackageName"] = "org.example.links";
            NotifyManager.RegistFcmToken();
            // Registration goes on in the background. Waiting for both the server's entry and the
            // stored token keeps the phone's answers available until it is done.
            Assert.True(SpinWait.SpinUntil(() => stage.Server.Get<NotificationScripts>().Devices.Any() && PlayerPrefs.GetString("@GCM_ID") == "a+b", 60_000));
        }
        Config.VANTO_NOTIFICATION_SERVER = address;
        Assert.StartsWith("fcm=a+b&adid=&country=", stage.Server.Get<NotificationScripts>().Devices.Single());
    }
}
