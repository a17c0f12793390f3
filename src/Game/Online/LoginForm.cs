using System.Collections;
using java.net;

namespace system.form;

/// <summary>
/// The link to the player's account. A screen that offers it draws the badge and hands on the touches that it gets; all else
/// happens on the server's pages in the player's browser. The routines run on the application.
/// </summary>
public class LoginForm : SelectForm
{
    public const int FORMID_LOGIN = 911;

    const int BadgeTouch = GameView.ID_DLGSEL, BadgeValue = 1;

    /// <summary>Who holds the badge this long, in milliseconds, unlinks the account.</summary>
    const int LongPress = 5000;

    /// <summary>When the badge was pressed, 0 = it is not.</summary>
    static long touchBegin_;

    /// <summary>A page was opened on which the player may link another account.</summary>
    static bool flgLogin;

    public LoginForm(int type) : base(FORMID_LOGIN)
    {
        touchBegin_ = 0;
        (app_, formMan_) = (IApplication.GetCurrentApp(), FormManager.GetInstance());
    }

    /// <summary>"" for none.</summary>
    public static string GetUsrObjId() => VantoAccount.UserObjectId;
    public static bool IsLogined() => VantoAccount.IsLogined;
    public static string GetKey() => VantoAccount.Key;
    public static bool isOpenLoginPage() => flgLogin;

    public void ResetUsrObjId()
    {
        VantoAccount.Unlink();
        Log.Info("アカウント連携をリセットしました", null);
    }

    static string FriendId => VantoService.Open().GetFriendId() ?? "";

    public IEnumerator GetUsrObjIdFromSrv(string key)
    {
        yield return VantoAccount.AskForId(key);
        flgLogin = false;
    }

    /// <summary>The player's own page, or the login where there is no account yet.</summary>
    public IEnumerator CheckOpenPage()
    {
        yield return GetUsrObjIdFromSrv(GetKey());
        yield return IsLogined() ? OpenMyPage() : OpenLoginPage();
    }

    public IEnumerator OpenLoginPage()
    {
        var values = new string[2];
        yield return AccountPages.Encrypt(values, (AccountPages.Pid, VantoAccount.ENC_KEY_0, VantoAccount.ENC_PID_ERR_01),
            (FriendId, VantoAccount.ENC_KEY_4, VantoAccount.ENC_FRIID_ERR_01));
        if (values[^1] == null)
            yield break;
        flgLogin = true;
        Canvas.OpenBrowser($"{Config.NUMB_SERVER}html/login.html?keyword1={URLEncoder.Encode(values[0])}&keyword2={GetKey()}"
            + $"&keyword3={URLEncoder.Encode(values[1])}");
    }

    public IEnumerator OpenMyPage()
    {
        var values = new string[3];
        yield return AccountPages.Encrypt(values, (GetUsrObjId(), VantoAccount.ENC_KEY_3, VantoAccount.ENC_USRID_ERR_01),
            (AccountPages.Pid, VantoAccount.ENC_KEY_0, VantoAccount.ENC_PID_ERR_02), (FriendId, VantoAccount.ENC_KEY_4, VantoAccount.ENC_FRIID_ERR_02));
        if (values[^1] == null)
            yield break;
        flgLogin = true;
        Canvas.OpenBrowser(GetPlayerPage("mypage.php", values) + "&keyword3=" + URLEncoder.Encode(values[2]));
    }

    public IEnumerator OpenFriendSearch()
    {
        var values = new string[2];
        yield return AccountPages.Encrypt(values, (GetUsrObjId(), VantoAccount.ENC_KEY_3, VantoAccount.ENC_USRID_ERR_01),
            (AccountPages.Pid, VantoAccount.ENC_KEY_0, VantoAccount.ENC_PID_ERR_02));
        if (values[^1] != null)
            Canvas.OpenBrowser(GetPlayerPage("friend_find.php", values));
    }

    /// <param name="values">Account and game first.</param>
    static string GetPlayerPage(string page, string[] values) =>
        $"{Config.VANTO_ACOUNT_SERVER}{page}?keyword={URLEncoder.Encode(values[0])}&keyword1={URLEncoder.Encode(values[1])}&keyword2={GetKey()}";

    /// <summary>Draws the badge: the lock is closed where the game has an account.</summary>
    public static void DrawButton(Graphics g, int x, int y)
    {
        if ((IsLogined() ? R.Library.Dazorovu.Linked : R.Library.Dazorovu.Unlinked) is { } badge)
            LibraryButton.Draw(g, badge, x, y, BadgeTouch, BadgeValue);
    }

    /// <returns>True: it was not for the badge, or it ended a long press.</returns>
    public static new bool OnTouchEvent(TouchEvent e)
    {
        if (e.component.id != BadgeTouch || e.component.value != BadgeValue)
            return true;
        switch (e.type)
        {
            case TouchEvent.TYPE_DOWN:
                touchBegin_ = JSystem.CurrentTimeMillis();
                break;
            case TouchEvent.TYPE_ON when touchBegin_ > 0 && JSystem.CurrentTimeMillis() - touchBegin_ > LongPress:
                var login = new LoginForm(-1);
                login.ResetUsrObjId();
                login.app_.StartCoroutine(login.OpenLoginPage());
                return true;
            case TouchEvent.TYPE_UP:
                var link = new LoginForm(-1);
                link.app_.StartCoroutine(link.CheckOpenPage());
                break;
        }
        return false;
    }

    public override string ToString() => "LoginForm";
}
