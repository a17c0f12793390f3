using System.Text;
using System.Web;

namespace Larkmoor.Service.Scripts;

/// <summary>Messages to other players' devices.</summary>
public sealed class NotificationScripts : ScriptGroup
{
    /// <summary>Who gets what.</summary>
    public List<(string Friend, string Text)> Messages { get; } = [];

    /// <summary>The fields with which devices have told where they are.</summary>
    public List<string> Devices { get; } = [];

    [Script("notification.php")]
    byte[] Handle(Request request)
    {
        switch (request["mode"])
        {
            case "send":
                Messages.Add((request["to_friendid"], Encoding.UTF8.GetString(request.Body!)));
                break;
            case "regist":
                Devices.Add(request["gcmid"]);
                break;
            case "":
                Devices.Add(HttpUtility.UrlDecode(Encoding.UTF8.GetString(request.Body!)));
                break;
        }
        return Ok();
    }
}
