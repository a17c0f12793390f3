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

    /// <summary>Everybody who opens it is logged in.</summary>
    [Script("html/login.html")]
    byte[] LogIn(Request request)
    {
        Accounts[request["keyword2"]] = "player" + (Accounts.Count + 1);
        return "You are logged in. Go back to the game."u8.ToArray();
    }
}
