/*
 * Checks the login from a game to an account against a local server. OpenLoginPage blocks until
 * the login is done, so it runs on another thread while the test's own thread keeps the frames
 * going. The test then plays the part of the browser and finally that of the player who returns to
 * the game.
 */
using System.Net.Http;
using Larkmoor.Service;
using Larkmoor.Tests.Framework.App;
using vanto.nexa.system;

namespace Larkmoor.Tests.Framework.Service;

public class AccountTest
{
    [Fact]
    public void The_login_page_links_this_game_to_an_account()
    {
        using var server = new StandInServer();
        using var game = new LoopStage();
        var numbServer = Config.NUMB_SERVER;
        Config.NUMB_SERVER = server.Address + "script/";
        try
        {
            // The trouble meets one request: this first try fails with E101, and the next one gets
            // through.
            server.MakeTrouble("getEncKeyOpenSSL.php", Trouble.NotFound);
            Assert.Contains("E101", Assert.ThrowsAny<Exception>(() => Await(game, VantoAccount.OpenLoginPage)).Message);

            var isLogined = Task.Run(VantoAccount.OpenLoginPage);
            // Ending the loop also when the task is over keeps an early failure from hanging the
            // test.
            while (game.System.OpenedPages.Count == 0 && !isLogined.IsCompleted)
                Frame(game);
            Assert.False(isLogined.IsCompleted);
            using (var browser = new HttpClient())
                browser.GetStringAsync(game.System.OpenedPages[0]).Wait();
            VantoAccount.Resume();
            Assert.True(Await(game, () => isLogined.Result));
            Assert.Equal(("player1", 12), (VantoAccount.UserObjectId, VantoAccount.Key.Length));
        }
        finally
        {
            Config.NUMB_SERVER = numbServer;
        }
    }

    /// <summary>Runs frames until the work on another thread is done.</summary>
    static bool Await(LoopStage game, Func<bool> work)
    {
        var task = Task.Run(work);
        while (!task.IsCompleted)
            Frame(game);
        // GetResult throws the exception of the work itself, not an AggregateException around it.
        return task.GetAwaiter().GetResult();
    }

    /// <summary>The game's clock runs ahead: a server has 200 frames for its answer.</summary>
    static void Frame(LoopStage game)
    {
        game.Frame();
        // The pause gives the server and the other thread real time: 200 frames last at least
        // about two seconds.
        Thread.Sleep(10);
    }
}
