/*
 * Checks how news and adverts are fetched, filtered and kept. Tests put texts and pictures into
 * the server's NewsScripts, let a NewsForm or LineupManager load them, and look at what it offers.
 * Two tests then close the server and use a new object, which has to manage with what was stored
 * locally. Because of that, the server is disposed a second time when the stage goes.
 */
using Larkmoor.Service.Scripts;
using Larkmoor.Tests.Game;
using system.form;
using vanto.common.cfg;
using vanto.nexa.io;
using vanto.nexa.system.lineup.ui;
using vanto.nexa.util;

namespace Larkmoor.Tests.Framework.Service;

/// <summary>The publisher's news, and its adverts for other games.</summary>
public sealed class NewsTest : IDisposable
{
    readonly HubStage game = new();
    readonly ServiceStage stage = new();
    /// <summary>
    /// One test changes this static setting, so it is kept for Dispose.
    /// </summary>
    readonly int type = Config.APPLI_TYPE;
    readonly byte[] banner = File.ReadAllBytes(Path.Combine(AppContext.BaseDirectory, "Data/icon/016.png"));

    NewsScripts Scripts => stage.Server.Get<NewsScripts>();

    public void Dispose()
    {
        Config.APPLI_TYPE = type;
        stage.Dispose();
        game.Dispose();
    }

    [Fact]
    public void News_once_loaded_are_there_without_a_network()
    {
        // Entries are parted by bars and their fields by number signs: picture, introduction,
        // banner text, address. The byte order mark at the front must not end up in the first
        // picture's name.
        Scripts.News = "\uFEFFspring.png#Spring has come#Spring#https://example.org/?a=1|fair.png#A fair#Fair#https://example.org/fair";
        Scripts.Banners["spring.png"] = banner;
        var news = new NewsForm();
        news.GetNewsData();
        // One missing picture holds back all the news, since fair.png is not there yet.
        Assert.False(news.isNewsActive());
        // A picture of 1024 by 1025 points is refused, and the news stay inactive as if it were
        // missing.
        Scripts.Banners["fair.png"] = new Picture(1024, 1025, new int[1024 * 1025]).ToPng();
        news.GetNewsData();
        Assert.False(news.isNewsActive());
        Scripts.Banners["fair.png"] = banner;
        news.GetNewsData();
        Assert.True(news.isNewsActive());

        stage.Server.Dispose();
        news = new NewsForm();
        news.GetNewsData();
        Assert.True(news.isNewsActive());
        Assert.Equal(["Spring has come", "A fair"], news.GetIntroList());
        Assert.Equal(["https://example.org/?a=1", "https://example.org/fair"], news.GetUrlList());
        Assert.All(news.GetBnrImgList(), Assert.NotNull);
    }

    [Theory]
    [InlineData("../evil.png")]
    [InlineData("a..b")]
    [InlineData("/tmp/evil.png")]
    [InlineData("C:evil.png")]
    [InlineData("")]
    public void Names_of_files_lead_nowhere_else(string name)
    {
        Scripts.News = name + "#intro#banner#https://example.org";
        Scripts.Banners[name] = banner;
        var news = new NewsForm();
        news.GetNewsData();
        Assert.False(news.isNewsActive());
        // The name is checked when writing too, not just when the list is read.
        Assert.ThrowsAny<IOException>(() => NewsForm.PutPreferences(name, banner));
        Assert.DoesNotContain(stage.Server.Received, request => request.Script == "getImgData.php");
    }

    [Fact]
    public void A_game_never_shown_comes_before_all_others()
    {
        stage.Server.Get<PlayerScripts>().Games = (20990101, "0,1,2\n5,,Tennis\n6,,Sailing\n7,,Skiing");
        // One without a store: whatever is on the list counts as released.
        Config.APPLI_TYPE = 0;
        stage.Service.Start();
        // After the tab come fields parted by @: text, address or package name, and a suffix for
        // the picture's name, so game 6 uses gm6_b.png. Game 7 has no picture and does not get
        // into the lineup.
        Scripts.Lineup = (Compress("5\tTennis<br>for <b>all</b>@https://example.org/t@@1@0,1000000\n6\tSail@org.example.sail@_b@1@0,1\n7\tSki@http://example.org@@1@0,0"), "now");
        Scripts.Banners["gm5.png"] = Scripts.Banners["gm6_b.png"] = banner;

        var lineup = new LineupManager();
        int Show()
        {
            lineup.Start(1);
            // Single also checks that exactly one game was chosen.
            return lineup.GetShowableLineups().Single().GetGameId();
        }
        // Games 5 and 6 each get a turn before either is repeated, though their last figures are
        // 1000000 and 1. With both shown, the third turn goes to 5.
        Assert.Equal([5, 6], new[] { Show(), Show() }.Order());
        Assert.Equal(5, Show());
        // Line breaks stay in the text while other tags are taken out.
        Assert.Equal(["Tennis<br>for all", "Sail"], lineup.GetLineups().Select(entry => entry.GetExplain()));
        Assert.Equal("https://example.org/t", lineup.GetLineups()[0].GetURL());
        Assert.StartsWith("market://details?id=org.example.sail&", lineup.GetLineups()[1].GetURL());

        // What was shown is known in the next run, and what was fetched needs no network.
        stage.Server.Dispose();
        var next = new LineupManager();
        // Load must precede Start, as it brings in what the earlier manager has shown.
        next.Load(lineup.Write());
        next.Start(2);
        Assert.Equal(2, next.GetShowableLineups().Length);
        Assert.Equal([0, 7, 0, 0, 0, 0, 0, 3, 2], next.Write());
    }

    static byte[] Compress(string text) => Compressor.Compress(System.Text.Encoding.UTF8.GetBytes(text));
}
