namespace Larkmoor.Service.Scripts;

/// <summary>Copies of saves.</summary>
public sealed class BackupScripts : ScriptGroup
{
    /// <summary>The newest one of each player, as it came.</summary>
    public Dictionary<string, byte[]> Saves { get; } = [];

    /// <summary>No host of his own for any player.</summary>
    [Script("cgi/server.php")]
    byte[] Find(Request request) => Ok();

    [Script("cgi/savedata.php")]
    byte[] Keep(Request request)
    {
        Saves[request["userid"]] = request.Body!;
        return Ok();
    }
}
