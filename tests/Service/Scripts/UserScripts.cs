namespace Larkmoor.Service.Scripts;

/// <summary>What belongs to a player: his coins by day, his wishes about the account, a block of data for all his machines.</summary>
public sealed class UserScripts : ScriptGroup
{
    /// <summary>Time in seconds, coins gained and spent.</summary>
    public List<(int Time, int Gained, int Spent)> Coins { get; } = [];

    /// <summary>Player and what he wants.</summary>
    public List<(int User, string Operation, string? More)> Operations { get; } = [];

    public Dictionary<string, byte[]> Cloud { get; } = [];

    [Script("com/cgi/coin.php")]
    byte[] LogCoins(Request request)
    {
        var reader = new BodyReader(request.Body!);
        while (reader.HasMore)
            Coins.Add((reader.Number(), reader.Number(), reader.Number()));
        return Ok();
    }

    [Script("user_operation.php")]
    byte[] Operate(Request request)
    {
        var reader = new BodyReader(request.Body!);
        Operations.Add((reader.Number(), request["mode"], reader.HasMore ? reader.Text() : null));
        return Ok();
    }

    [Script("version.php")]
    byte[] Version(Request request) => Ok(Server.Get<PlayerScripts>().LatestVersion);

    [Script("gm3/cgi/user.php")]
    byte[] KeepData(Request request)
    {
        if (request["mode"] == "set_data")
            Cloud[request["userid"]] = request.Body!;
        return Ok(Cloud.GetValueOrDefault(request["userid"], []));
    }
}
