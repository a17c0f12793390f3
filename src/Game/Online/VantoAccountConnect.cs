using System.Text;

namespace system.service;

/// <summary>Keeps the code of a game that moves with the player's account, so that he need not type it. Blocks.</summary>
public class VantoAccountConnect
{
    const string Script = "external_vantogame/vantogame_migration.php";

    /// <summary>The account has no game on its way.</summary>
    const string Nothing = "-99";

    static VantoAccountConnect instance_;

    public static VantoAccountConnect GetInstance() => instance_ ??= new VantoAccountConnect();

    /// <returns>False: there is no account, or it did not take the code.</returns>
    public bool SendVantoAccountMigData(string passward) =>
        Connect(VantoBase.MakeQuery("mode", "start") + VantoBase.MakeQuery("pw", passward)) is { Length: > 0 };

    /// <returns>User id, code, and the time in seconds when the game was sent; null for none.</returns>
    public string[] GetVantoAccountMigData() =>
        Connect(VantoBase.MakeQuery("mode", "read")) is { Length: > 0 } answer && Encoding.UTF8.GetString(answer) is not Nothing and var text
            && text.Split(',') is { Length: 3 } data ? data : null;

    static byte[] Connect(string query)
    {
        if (!VantoAccount.IsLogined)
            return null;
        try
        {
            return VantoBase.Connect(Config.VANTO_ACOUNT_SERVER + Script + query, Encoding.UTF8.GetBytes(VantoAccount.UserObjectId));
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info(e);
            return null;
        }
    }
}
