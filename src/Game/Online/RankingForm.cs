using System.Collections;
using java.net;

namespace system.form;

/// <summary>
/// The rankings on the account server's pages. A screen that offers them draws the button and hands on the touches that it
/// gets. The routines run on the application.
/// </summary>
public class RankingForm() : MyFormBase(FORMID_RANKING)
{
    public const int FORMID_RANKING = 912;

    // What a touch on the button does.
    public const int PROC_TYPE_OPEN = 10;
    public const int PROC_TYPE_OPEN_ALL = 11;
    public const int PROC_TYPE_SET = 20;
    public const int PROC_TYPE_SET_VIEW = 21;
    public const int PROC_TYPE_SET_OPEN = 22;
    public const int PROC_TYPE_SET_OPEN_ALL = 23;

    // Stand in the message to the player, for the support.
    const string ENC_PID_ERR_01 = "E201";
    const string ENC_PID_ERR_02 = "E202";
    const string ENC_USRID_ERR_01 = "E211";
    const string ENC_USRID_ERR_02 = "E212";
    const string ENC_USRID_ERR_03 = "E213";
    const string ENC_RET_ERR_01 = "E221";
    const string ENC_RET_ERR_02 = "E222";

    const int ButtonTouch = GameView.ID_DLGSEL, ButtonValue = 20180209;

    // What the button stands for.
    static string value_, type_;
    static int proc_;

    /// <summary>The server's answer to the last score, until its page has been shown.</summary>
    static string ret_ = "";

    /// <param name="type">Which ranking.</param>
    /// <param name="value">The score, perhaps with commas.</param>
    public static void DrawButton(Graphics g, int x, int y, int type, string value, int proc)
    {
        (value_, type_, proc_) = (value, type.ToString(), proc);
        if (R.Library.Dazorovu.Ranking is { } button)
            LibraryButton.Draw(g, button, x, y, ButtonTouch, ButtonValue);
    }

    /// <returns>True: it was not for the button.</returns>
    public static new bool OnTouchEvent(TouchEvent e)
    {
        if (e.component.id != ButtonTouch || e.component.value != ButtonValue)
            return true;
        if (e.type == TouchEvent.TYPE_UP)
            DoProcRanking(proc_, type_, value_);
        return false;
    }

    public static void DoProcRanking(int proc, string type, string value)
    {
        var pid = AccountPages.Pid;
        var routine = proc switch
        {
            PROC_TYPE_OPEN => OpenRankPage(type, pid),
            PROC_TYPE_SET => SetRankData(value, type, pid),
            PROC_TYPE_SET_VIEW => SetAndViewRankData(value, type, pid),
            PROC_TYPE_SET_OPEN => SetAndOpenRankData(value, type, pid),
            _ => null,
        };
        if (routine != null)
            IApplication.GetCurrentApp().StartCoroutine(routine);
    }

    static bool IsScore(string value) => value is not (null or "" or "0");

    public static IEnumerator SetRankData(string value, string type, string pid)
    {
        ret_ = "";
        if (!LoginForm.IsLogined() || !IsScore(value))
        {
            Log.Info(IsScore(value) ? "ランキング登録にはヴァントアカウント連携が必要です。" : "登録するランキングデータがありません。", null);
            yield break;
        }
        var values = new string[2];
        yield return AccountPages.Encrypt(values, (pid, VantoAccount.ENC_KEY_2, ENC_PID_ERR_01), (LoginForm.GetUsrObjId(), VantoAccount.ENC_KEY_3, ENC_USRID_ERR_01));
        if (values[^1] == null)
            yield break;
        yield return IApplication.GetCurrentApp().DoProcOnSrv(Config.NUMB_SERVER + "ranking/accessRankData.php", [.. values, type, value.Replace(",", "")]);
        ret_ = IApplication.GetRetOfSrvProc();
        if (ret_ == "")
            AccountPages.TellError(ENC_RET_ERR_01);
    }

    /// <summary>Without an account the player sees the ranking, but not his own place.</summary>
    public static IEnumerator OpenRankPage(string type, string pid)
    {
        var values = new string[LoginForm.IsLogined() ? 2 : 1];
        (string, string, string)[] wanted = [(pid, VantoAccount.ENC_KEY_1, ENC_PID_ERR_02), (LoginForm.GetUsrObjId(), VantoAccount.ENC_KEY_3, ENC_USRID_ERR_02)];
        yield return AccountPages.Encrypt(values, wanted[..values.Length]);
        if (values[^1] != null)
            Canvas.OpenBrowser($"{Config.VANTO_ACOUNT_SERVER}ranking.php?keyword1={URLEncoder.Encode(values[0])}"
                + $"&keyword2={(values.Length > 1 ? URLEncoder.Encode(values[1]) : "")}&keyword3={type}");
    }

    /// <summary>Shows how the score did.</summary>
    public static IEnumerator SetAndViewRankData(string value, string type, string pid)
    {
        if (!LoginForm.IsLogined())
            yield break;
        if (IsScore(value))
            yield return SetRankData(value, type, pid);
        if (ret_ == "")
            yield break;
        var values = new string[1];
        yield return AccountPages.Encrypt(values, (ret_ + "#" + value, VantoAccount.ENC_KEY_4, ENC_RET_ERR_02));
        if (values[0] == null)
            yield break;
        Canvas.OpenBrowser($"{Config.VANTO_ACOUNT_SERVER}retSetRanking.php?keyword={URLEncoder.Encode(values[0])}");
        ret_ = "";
    }

    /// <summary>The page does not wait for the score.</summary>
    public static IEnumerator SetAndOpenRankData(string value, string type, string pid)
    {
        if (LoginForm.IsLogined() && IsScore(value))
            IApplication.GetCurrentApp().StartCoroutine(SetRankData(value, type, pid));
        IApplication.GetCurrentApp().StartCoroutine(OpenRankPage(type, pid));
        yield break;
    }

    /// <summary>The player's scores in all games.</summary>
    public static IEnumerator OpenAllRankPage()
    {
        var values = new[] { LoginForm.IsLogined() ? null : "" };
        if (values[0] == null)
            yield return AccountPages.Encrypt(values, (LoginForm.GetUsrObjId(), VantoAccount.ENC_KEY_3, ENC_USRID_ERR_03));
        if (values[0] != null)
            Canvas.OpenBrowser($"{Config.VANTO_ACOUNT_SERVER}scoreRanking.php?keyword={URLEncoder.Encode(values[0])}");
    }

    // Games without a score of their own have nothing to register.
    public static IEnumerator SetAndOpenAllRankData()
    {
        yield break;
    }

    public override string ToString() => "RankingForm";
}
