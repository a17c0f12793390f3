using System.Collections;

namespace vanto.nexa.system;

/// <summary>
/// Links this copy of the game to the player's account. The player logs in on the account server's page, which knows the
/// copy by a random key. When the game comes back to the front, it asks whose key that is.
/// </summary>
public static class VantoAccount
{
    public const string PREF_USROBJID = "USR_OBJ_ID";
    public const string PREF_KEY = "KEY";

    // Stand in the message to the player, for the support.
    public const string ENC_PID_ERR_01 = "E101";
    public const string ENC_PID_ERR_02 = "E102";
    public const string ENC_USRID_ERR_01 = "E111";
    public const string ENC_FRIID_ERR_01 = "E121";
    public const string ENC_FRIID_ERR_02 = "E122";

    // What the account server is asked to encrypt: the game for the login, for rankings and for a registration, the account, the friend id.
    public const string ENC_KEY_0 = "0";
    public const string ENC_KEY_1 = "1";
    public const string ENC_KEY_2 = "2";
    public const string ENC_KEY_3 = "3";
    public const string ENC_KEY_4 = "4";

    const int KeyLength = 12;

    static string userObjectId_;
    static volatile Exception error_;
    static volatile bool isOpendLoginPage_;

    /// <summary>The player is on the login page, and somebody waits for the result.</summary>
    public static bool IsOpendLoginPage { get => isOpendLoginPage_; set => isOpendLoginPage_ = value; }

    /// <summary>12 hexadecimal digits, made when they are needed first.</summary>
    public static string Key => (string)UiThread.Run(() =>
    {
        if (PreferenceStore.GetString(PREF_KEY) is { Length: > 0 } key)
            return key;
        key = Guid.NewGuid().ToString("N")[..KeyLength];
        PreferenceStore.SetString(PREF_KEY, key);
        // At once: an account that is linked to a lost key is lost too.
        PreferenceStore.Save();
        return key;
    });

    /// <summary>The account's id, "" for none.</summary>
    public static string UserObjectId => userObjectId_ ??= (string)UiThread.Run(() => PreferenceStore.GetString(PREF_USROBJID));

    public static bool IsLogined => UserObjectId != "";

    /// <summary>The game is back at the front.</summary>
    public static void Resume() => UpdateUserObjectId();

    public static void UpdateUserObjectId() => IApplication.GetCurrentApp().StartCoroutine(AskForId(Key));

    /// <summary>Asks the server whose key that is.</summary>
    public static IEnumerator AskForId(string key)
    {
        yield return IApplication.GetCurrentApp().DoProcOnSrv(Config.NUMB_SERVER + "getUsrObjId.php", [key]);
        if (IApplication.GetRetOfSrvProc() is { Length: > 0 } id)
            Link(id);
        isOpendLoginPage_ = false;
    }

    /// <summary>This copy forgets the account. The server still knows its key.</summary>
    public static void Unlink() => Link("");

    static void Link(string id) => UiThread.Run(() =>
    {
        PreferenceStore.SetString(PREF_USROBJID, id);
        PreferenceStore.Save();
        userObjectId_ = id;
    });

    /// <summary>Opens the login page and waits until the player is back: not for the thread that draws.</summary>
    /// <returns>An account is linked now.</returns>
    public static bool OpenLoginPage()
    {
        if (UiThread.IsCurrent)
            throw new Exception("UIスレッドからは開けません");
        (isOpendLoginPage_, error_) = (true, null);
        UiThread.Run(() => IApplication.GetCurrentApp().StartCoroutine(OpenPage()));
        while (isOpendLoginPage_)
            JThread.Sleep(100);
        return error_ == null ? IsLogined : throw error_;
    }

    static IEnumerator OpenPage()
    {
        yield return IApplication.GetCurrentApp().DoProcOnSrv(Config.NUMB_SERVER + "getEncKeyOpenSSL.php", [Config.PID.ToString(), ENC_KEY_0]);
        if (IApplication.GetRetOfSrvProc() is { Length: > 0 } token)
        {
            Canvas.OpenBrowser($"{Config.NUMB_SERVER}html/login.html?keyword1={URLEncoder.Encode(token)}&keyword2={Key}");
            yield break;
        }
        error_ = new Exception(Language.LT("サーバーエラーが発生しました。") + StringUtil.Replace("\n(<0>)", ENC_PID_ERR_01));
        isOpendLoginPage_ = false;
    }
}
