using System.Buffers.Binary;
using System.Text;

namespace Larkmoor.Service.Scripts;

/// <summary>The account server: its login page links the key of a game to an account.</summary>
public sealed class AccountScripts : ScriptGroup
{
    /// <summary>The account of each key.</summary>
    public Dictionary<string, string> Accounts { get; } = [];

    [Script("getEncKeyOpenSSL.php")]
    byte[] Encrypt(Request request) => Encoding.UTF8.GetBytes(
        Convert.ToBase64String(Encoding.UTF8.GetBytes(request["keyword2"] + ":" + request["keyword1"])));

    [Script("getUsrObjId.php")]
    byte[] GetAccount(Request request) => Encoding.UTF8.GetBytes(Accounts.GetValueOrDefault(request["keyword1"], ""));

    /// <summary>Everybody who opens it is logged in as the same player: he has several machines.</summary>
    [Script("html/login.html")]
    byte[] LogIn(Request request)
    {
        Accounts[request["keyword2"]] = "player1";
        return "You are logged in. Go back to the game."u8.ToArray();
    }

    /// <summary>What the player sees in his browser.</summary>
    [Script("mypage.php"), Script("friend_find.php"), Script("installList.php")]
    [Script("web/ranking.php"), Script("retSetRanking.php"), Script("scoreRanking.php")]
    byte[] ShowPage(Request request) => Encoding.UTF8.GetBytes(string.Join('\n', request.Fields.AllKeys.Select(key => $"{key} = {Decrypt(request[key!])}")));

    /// <summary>What <see cref="Encrypt"/> got: kind, colon, value. Other texts stay.</summary>
    public static string Decrypt(string text) =>
        Convert.TryFromBase64String(text, new byte[text.Length], out _) && Encoding.UTF8.GetString(Convert.FromBase64String(text)) is [_, ':', ..] clear ? clear : text;

    /// <summary>Account, ranking and score of each registration.</summary>
    public List<string> Scores { get; } = [];

    [Script("ranking/accessRankData.php")]
    byte[] Register(Request request)
    {
        Scores.Add($"{Decrypt(request["keyword2"])} {request["keyword3"]} {request["keyword4"]}");
        return "first"u8.ToArray();
    }

    /// <summary>For each account the player, code and time of a game that it has sent.</summary>
    readonly Dictionary<string, string> moves = [];

    [Script("external_vantogame/vantogame_migration.php")]
    byte[] KeepMove(Request request)
    {
        string account = Encoding.UTF8.GetString(request.Body!);
        if (request["mode"] == "start")
            moves[account] = $"{request["userid"]},{request["pw"]},{DateTimeOffset.UtcNow.ToUnixTimeSeconds()}";
        return Ok(moves.GetValueOrDefault(account, "-99"));
    }

    /// <summary>Codes that still bring a bonus.</summary>
    readonly HashSet<string> codes = [];

    [Script("oneTimePassword.php")]
    byte[] MakeCode(Request request)
    {
        codes.Add("c/" + codes.Count);
        return Ok(codes.Last());
    }

    /// <summary>A bonus of 50 for the installation number 7, received now, state 0, no other applications.</summary>
    [Script("getBonus.php")]
    byte[] GrantBonus(Request request)
    {
        if (!codes.Remove(request["code"]))
            return Ok();
        var item = new byte[28];
        BinaryPrimitives.WriteInt32BigEndian(item, 1);
        BinaryPrimitives.WriteInt32BigEndian(item.AsSpan(4), 50);
        BinaryPrimitives.WriteInt64BigEndian(item.AsSpan(8), DateTimeOffset.UtcNow.ToUnixTimeMilliseconds());
        BinaryPrimitives.WriteInt32BigEndian(item.AsSpan(20), 7);
        return Ok("0||" + Convert.ToBase64String(item));
    }
}
