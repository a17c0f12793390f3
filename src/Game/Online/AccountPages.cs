using System.Collections;

namespace system.service;

/// <summary>
/// What all pages of the account server need: the game, the player and his scores stand in their addresses in a form that only
/// the server can read, and that it makes itself.
/// </summary>
static class AccountPages
{
    /// <summary>What the player was told last.</summary>
    public static string msg_ = "";

    public static string Pid => Config.PID.ToString();

    /// <summary>Asks for one value after the other. A failure is told to the player and leaves the last one null.</summary>
    /// <param name="encrypted">Takes the answers.</param>
    /// <param name="values">Each with its kind, and the code for the support when it fails.</param>
    public static IEnumerator Encrypt(string[] encrypted, params (string Value, string Kind, string ErrorCode)[] values)
    {
        for (var i = 0; i < values.Length; i++)
        {
            yield return IApplication.GetCurrentApp().DoProcOnSrv(Config.NUMB_SERVER + "getEncKeyOpenSSL.php", [values[i].Value, values[i].Kind]);
            if (IApplication.GetRetOfSrvProc() is not { Length: > 0 } answer)
            {
                TellError(values[i].ErrorCode);
                yield break;
            }
            encrypted[i] = answer;
        }
    }

    public static void TellError(string code)
    {
        msg_ = Language.LT("サーバーエラーが発生しました。") + StringUtil.Replace("\n(<0>)", code);
        FormManager.GetInstance().Push(SubForm.Make_dialog(msg_, "", 0));
    }
}
