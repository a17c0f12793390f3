/*
 * Checks AppData's record of the most money held and its test of what can be paid, along with the
 * season of a month and a point in a polygon. xUnit makes a new instance for each test, so each
 * has its own HubStage.
 */
namespace Larkmoor.Tests.Game.State;

public sealed class MoneyTest : IDisposable
{
    readonly HubStage stage = new();
    AppData Hub => stage.Hub;

    public void Dispose() => stage.Dispose();

    [Fact]
    public void The_most_money_ever_held_is_remembered_until_the_game_has_ended()
    {
        stage.StartGame(name: "Heather");
        Hub.SetMoneyHighScore(12000);
        // A game starts with 10000, so this only equals the high score of 12000 and the name
        // stays. The next coin beats it.
        Hub.Add_money(2000, 0);
        Assert.NotEqual("Heather", Hub.sysSave_.strs[AppData.SYSSAVES_MONEY_HIGHSCORE_NAME]);
        Hub.Add_money(1, 0);
        Assert.Equal("Heather", Hub.sysSave_.strs[AppData.SYSSAVES_MONEY_HIGHSCORE_NAME]);
        // With the ending set, the money rises to 12002 but the high score stays at 12001.
        Hub.save_.ints[AppData.SAVEI_ENDING] = 1;
        Hub.Add_money(1, 0);
        Assert.Equal(12001, Hub.GetMoneyHighScore());
        Assert.True(Hub.ChPayMoney(12002));
        Assert.False(Hub.ChPayMoney(12003));
    }

    /// <summary>
    /// Months count from 0, so March is index 2 and begins season 0.
    /// </summary>
    [Fact]
    public void Seasons_begin_in_March_June_September_and_December() =>
        Assert.Equal([3, 3, 0, 0, 0, 1, 1, 1, 2, 2, 2, 3], Enumerable.Range(0, 12).Select(Hub.GetSeason));

    [Theory]
    [InlineData(5, 5, true)]
    [InlineData(0, 5, false)]
    [InlineData(8, 1, false)]
    public void A_point_in_a_triangle(int x, int y, bool isInside) =>
        Assert.Equal(isInside, Hub.CheckPointInPolygon(x, y, [[5, 0], [10, 10], [0, 10]]));
}
