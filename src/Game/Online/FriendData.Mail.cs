/*
 * Supplies the subjects and texts of friend requests and invitations, and hands a finished letter
 * to the mail program through AppPlugin.
 */
using native;

namespace system.service;

// Letters to people whom the player would like as friends.
partial class FriendData
{
    public static string INTRODUCTION_SUBJECT => VantoText.LT("フレンド申請 ラークムーアリンクス");
    public static string INTRODUCTION_APPLY_SUBJECT => INTRODUCTION_SUBJECT;
    public static string INTRODUCTION_APPLY_TEXT =>
        ToLines(VantoText.LT("ラークムーアリンクスfor Androidで<br>フレンド申請したよ!<br>承認してね。"));

    /// <summary>"&lt;0&gt;" stands for the player's id.</summary>
    public static string INTRODUCTION_TEXT =>
        ToLines(VantoText.LT("ラークムーアリンクスfor Androidをインストールして<br>フレンドで<br>ID：「<0>」<br>を探してね。<br><br>DLはこっちだよ<br>"))
        + $"{Config.PORTAL_ROOT}/friend/?gm={Config.PID}&dl=store";

    /// <summary>
    /// The texts mark their line ends with br tags, which a plain letter would show as they stand.
    /// </summary>
    static string ToLines(string text) => text.Replace("<br>", "\n");

    public static void ActionSendMail(string subject, string text) => AppPlugin.LaunchMailer(subject, text);
}
