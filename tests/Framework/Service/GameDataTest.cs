using java.io;
using Larkmoor.Service.Scripts;
using vanto.nexa.system;

namespace Larkmoor.Tests.Framework.Service;

public sealed class GameDataTest : IDisposable
{
    readonly ServiceStage stage = new();

    public GameDataTest() => stage.Service.Start();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Columns_are_set_and_read_in_one_request()
    {
        byte[] big = [.. Enumerable.Repeat((byte)3, 500)], small = [1, 2, 3];
        var row = new GameDataRecord(2, 0, "s_name = x, d1, d2, other.a=1, v0", true);
        row.Add("s_name", " O'Hara ");
        row.Add("d1", big);
        row.Add("d2", small);
        row.Add("v0", 70);
        row.Add("s_name");
        var missing = new GameDataRecord(1, 5, "v0", true);

        var rows = stage.Service.ConnectGameData([row, missing]);
        Assert.Equal("set,get", stage.Server.Received.Last(request => request.Script == "gamedata.php")["mode"]);
        Assert.Equal((true, false), (rows[0].Exist(), rows[1].Exist()));
        Assert.Equal([big, small], [rows[0].GetData("d1"), rows[0].GetData("d2")]);
        // Spaces around the text are gone and the apostrophe has survived; a number from a row
        // that doesn't exist reads as int.MinValue.
        Assert.Equal(("O'Hara", 70, int.MinValue), (rows[0].GetString("s_name"), rows[0].GetInteger("v0"), rows[1].GetInteger("v0")));
        var stored = stage.Server.Get<GameDataScripts>().Rows[(2, 0)];
        // The 500 equal bytes are stored shorter, while the three small ones take one byte more
        // than they have. The column with a table name before it is not stored.
        Assert.Equal((true, 4, false), (stored["d1"]!.Length < big.Length, stored["d2"]!.Length, stored.ContainsKey("other.a")));
        Assert.Equal([0], stage.Service.ConnectGameDataNumbers());

        var copy = new GameDataRecord();
        var bytes = new ByteArrayOutputStream();
        rows[0].Serialize(bytes);
        copy.Deserialize(new ByteArrayInputStream(bytes.ToByteArray()));
        Assert.Equal(rows[0].ToString(), copy.ToString());
    }

    [Fact]
    public void Other_players_are_found_and_ranked_by_a_column()
    {
        var rows = stage.Server.Get<GameDataScripts>().Rows;
        // Each player's v0 is his own number as one ASCII digit, so player 3 holds the text 3.
        for (var friend = 1; friend <= 5; friend++)
            rows[(friend, 0)] = new() { ["v0"] = "0123456789"u8[friend..(friend + 1)].ToArray() };

        var found = stage.Service.ConnectGameDataSearch(null, "s1=Rose, v0=5", null, "v0", long.MinValue, 2, 5, "2", 1);
        Assert.Equal([3, 2], found.Select(record => record.GetInteger("v0")));
        var request = stage.Server.Received.Last();
        // The value of s1 gets quotes because it is a text column; that of v0 stays bare.
        Assert.Equal(("v0,3", "s1='Rose',v0=5"), (request["value"], request["where"]));

        var ranking = stage.Service.ConnectGameDataRanking("2", "v0", null, "v0", "3", true, null);
        Assert.Equal(["5 1", "4 2", "3 3"], ranking[0].Select(record => record.GetString("v0") + " " + record.GetString("_rank")));
        // The second list holds the asked player alone: his 2 comes after 5, 4 and 3. Without a
        // player it is null, as the last line checks.
        Assert.Equal(4, Assert.Single(ranking[1]).GetInteger("_rank"));
        Assert.Null(stage.Service.ConnectGameDataRanking(null, "v0", null, "v0", "3", false, "ASC")[1]);
    }

    [Theory]
    [InlineData("s", 1)]
    [InlineData("s12_name", 1)]
    [InlineData("sea", 0)]
    [InlineData("dat_1", 2)]
    [InlineData("v0", 0)]
    [InlineData(null, -1)]
    public void A_columns_name_tells_its_type(string? column, int type) => Assert.Equal(type, VantoBase.GetColumnType("t_gamedata", column));
}
