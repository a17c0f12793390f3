using System.Buffers.Binary;
using System.Text;

namespace Larkmoor.Service.Scripts;

/// <summary>Login, counters, the time and the list of games: what every start asks for.</summary>
public sealed class PlayerScripts : ScriptGroup
{
    const int FirstUser = 1001;
    public const int FirstFriend = 5_000_001;

    int users;

    public string LatestVersion { get; set; } = "138";

    /// <summary>Start arguments, as in "5,0x1F".</summary>
    public string Arguments { get; set; } = "";

    /// <summary>How often each thing happened: "boot", and "1001 boot" of one player.</summary>
    public Dictionary<string, long> Counters { get; } = [];

    /// <summary>The list of games and its day.</summary>
    public (int Date, string Text) Games { get; set; } = (20270201, "0,1,2\n1,,Larkmoor Links\n2,en,Larkmoor Tennis");

    [Script("login.php")]
    byte[] Login(Request request)
    {
        // A player who is new gets a number.
        int user = request.Number("userid") is > 0 and var known ? known : FirstUser + users++;
        return Ok($"{LatestVersion}\n{Now()}\n{user}\n{GetFriendId(user)}\n1\n\n{Arguments}");
    }

    static int GetFriendId(int user) => user - FirstUser + FirstFriend;

    /// <summary>The number by which others know the player who sent this.</summary>
    public static int GetFriendId(Request request) => GetFriendId(request.Number("userid"));

    [Script("counter.php")]
    byte[] Count(Request request) => Add("", request["values"]);

    [Script("user_counter.php")]
    byte[] CountOwn(Request request) => Add(request["userid"] + " ", request["values"]);

    byte[] Add(string owner, string values)
    {
        foreach (string value in values.Split(','))
        {
            int sign = value.LastIndexOfAny(['+', '-']);
            string name = owner + value[..sign];
            Counters[name] = Counters.GetValueOrDefault(name) + long.Parse(value[sign..]);
        }
        return Ok();
    }

    /// <summary>What the server takes for the time.</summary>
    public Func<long> Now { get; set; } = DateTimeOffset.UtcNow.ToUnixTimeMilliseconds;

    [Script("time.php")]
    byte[] Time(Request request) => Ok(Now().ToString());

    [Script("com/cgi/appli.php")]
    byte[] ListGames(Request request)
    {
        if (request.Number("date") >= Games.Date)
            return Ok();
        byte[] text = Encoding.UTF8.GetBytes(Games.Text), list = new byte[8 + text.Length];
        BinaryPrimitives.WriteInt32BigEndian(list, Games.Date);
        BinaryPrimitives.WriteInt32BigEndian(list.AsSpan(4), text.Length);
        text.CopyTo(list, 8);
        return Ok(list);
    }
}
