/*
 * Plays the login badge, the ranking and the bonus list through the game's own forms against a
 * StandInServer. The constructor brings the game to the title screen, points Config at that server
 * and clears the account and install data that are kept in statics. From then on a test touches or
 * opens a form, and NextPage runs frames until the game opens a page, then fetches it as a browser
 * would. Pages are read strictly in the order of their opening, so one left unread is what the
 * next call returns.
 */
using System.Net.Http;
using Larkmoor.Service;
using Larkmoor.Service.Scripts;
using Larkmoor.Tests.Game.Forms;
using surface;
using system.form;
using system.service;
using vanto.common.cfg;
using vanto.nexa.form;
using vanto.nexa.system;
using vanto.nexa.surface;

namespace Larkmoor.Tests.Game.Online;

/// <summary>The account server's pages, as the title screen would open them.</summary>
public sealed class AccountPagesTest : IDisposable
{
    readonly GameStage game = new();
    readonly StandInServer server = new();
    /// <summary>
    /// How many of the opened pages NextPage has already read.
    /// </summary>
    int seen;

    public AccountPagesTest()
    {
        game.ToTitle();
        Config.ReadServices(server.Settings.Split('\n'));
        (Config.NUMB_SERVER, Config.VANTO_ACOUNT_SERVER) = (server.Address + "script/", server.Address + "web/");
        VantoAccount.Unlink();
        MyInstall.Dispose();
    }

    /// <summary>
    /// Each line of the settings is cut after its first equals sign: name=value becomes name=, and
    /// a line without one becomes empty.
    /// </summary>
    public void Dispose()
    {
        VantoAccount.Unlink();
        MyInstall.Dispose();
        Service.Remove();
        // Nobody may find the server's address any more.
        Config.ReadServices(server.Settings.Split('\n').Select(line => line[..(line.IndexOf('=') + 1)]));
        game.Dispose();
        server.Dispose();
    }

    AccountScripts Account => server.Get<AccountScripts>();

    /// <summary>The page that the game opens next, as the player's browser shows it.</summary>
    string NextPage()
    {
        Until(() => game.System.OpenedPages.Count > seen);
        using var browser = new HttpClient();
        var url = game.System.OpenedPages[seen++];
        // Puts the page's name before its text: web/login.html?a=1 gives login.html. The address
        // must have a question mark, or the slice fails.
        return url[(url.LastIndexOf('/') + 1)..url.IndexOf('?')] + "\n" + browser.GetStringAsync(url).Result;
    }

    /// <summary>The game's clock runs ahead: a server has 200 frames for its answer.</summary>
    void Until(Func<bool> isReached) => game.Until(() =>
    {
        // Slows the frames down to real time, so that the server can answer before they run out.
        Thread.Sleep(10);
        return isReached();
    });

    static bool Touch(int type) =>
        LoginForm.OnTouchEvent(new TouchEvent { type = type, component = new TouchComponent { id = GameView.ID_DLGSEL, value = 1 } });

    /// <summary>
    /// Fetching the login page is what logs the player in, so the second touch leads to the
    /// player's page instead. Both are read here, which leaves none over for the caller.
    /// </summary>
    void LogIn()
    {
        Touch(TouchEvent.TYPE_UP);
        Assert.StartsWith("login.html", NextPage());
        Touch(TouchEvent.TYPE_UP);
        Assert.Contains("keyword = 3:player1\nkeyword1 = 0:", NextPage());
    }

    [Fact]
    public void The_badge_opens_the_login_then_the_players_page_and_a_long_press_unlinks()
    {
        LogIn();
        Assert.True(LoginForm.IsLogined());

        // The press is held for 90 frames, which is too short, and then for 110 in all, which
        // unlinks the account.
        Touch(TouchEvent.TYPE_DOWN);
        for (var frame = 0; frame < 90; frame++)
            game.Frame();
        Touch(TouchEvent.TYPE_ON);
        Assert.True(LoginForm.IsLogined());
        for (var frame = 0; frame < 20; frame++)
            game.Frame();
        Touch(TouchEvent.TYPE_ON);
        Assert.False(LoginForm.IsLogined());
        Assert.StartsWith("login.html", NextPage());

        server.MakeTrouble("getEncKeyOpenSSL.php", Trouble.NotFound);
        RankingForm.DoProcRanking(RankingForm.PROC_TYPE_OPEN, "3", "");
        Until(() => GameStage.Forms.GetTopForm() is form.SubForm);
        Assert.Contains("(E202)", ((form.SubForm)GameStage.Forms.GetTopForm()).text_);
    }

    [Fact]
    public void A_score_is_registered_without_commas_and_its_result_shown_once()
    {
        // Before the login the player goes by a number with the prefix 1, and keyword2 is empty.
        RankingForm.DoProcRanking(RankingForm.PROC_TYPE_OPEN, "3", "");
        Assert.Matches("keyword1 = 1:[0-9]+\nkeyword2 = \nkeyword3 = 3", NextPage());
        LogIn();
        RankingForm.DoProcRanking(RankingForm.PROC_TYPE_SET_VIEW, "3", "1,234,567");
        Assert.Contains("4:first#1,234,567", NextPage());
        Assert.Equal(["3:player1 3 1234567"], Account.Scores);

        // A score of 0 is not registered: Scores still has one entry at the end.
        RankingForm.DoProcRanking(RankingForm.PROC_TYPE_SET_VIEW, "3", "0");
        RankingForm.DoProcRanking(RankingForm.PROC_TYPE_OPEN, "4", "");
        Assert.StartsWith("ranking.php", NextPage());
        Assert.Single(Account.Scores);
    }

    [Fact]
    public void The_bonus_comes_once_a_day_and_the_list_always()
    {
        LogIn();
        VantoService.Open();
        OpenBonus();
        Until(() => server.Received.Any(request => request.Script == "getBonus.php") && GameStage.Forms.GetTopForm() is form.SubForm);
        Assert.Contains("50", ((form.SubForm)GameStage.Forms.GetTopForm()).text_);
        Until(() => !MyInstall.GetInstance().EnableTodayBonus());

        // Writes the install data out and reads it back, so that the second visit relies on what
        // is saved and not on what is in memory.
        var save = MyInstall.GetInstance().Write();
        MyInstall.Dispose();
        MyInstall.GetInstance().Load(save);
        GameStage.Forms.Pop();
        OpenBonus();
        // The second form has to close by itself, without asking the server for another bonus.
        Until(() => GameStage.Forms.GetFormsNum() == 1);
        Assert.Single(server.Received, request => request.Script == "getBonus.php");
    }

    void OpenBonus()
    {
        GameStage.Forms.Push(new InstallForm(InstallForm.TYPE_INSTALL_BONUS));
        Assert.StartsWith("installList.php", NextPage());
    }

    /// <summary>
    /// Derives from VantoService to reach its static instance_, so that the service opened by one
    /// test is gone before the next.
    /// </summary>
    sealed class Service : VantoService
    {
        public static void Remove() => instance_ = null;
    }
}
