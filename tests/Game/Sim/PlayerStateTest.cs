using game;
using java.io;
using main;

namespace Larkmoor.Tests.Game.Sim;

public sealed class PlayerStateTest : IDisposable
{
    readonly HubStage stage = new();

    static UserData State => UserData.GetInstance();

    public void Dispose() => stage.Dispose();

    static byte[] Save()
    {
        using var os = new ByteArrayOutputStream();
        State.Serialize(os);
        return os.ToByteArray();
    }

    [Fact]
    public void A_new_game_begins_small_and_sunny()
    {
        stage.StartGame();
        (State.townRank_, State.storePopuarPoint_) = (3, 70);
        State.Add_popular_regist(5, true, UserData.TPPID_CHARA);
        State.NewGame(true);
        Assert.Equal([20, 10], State.researchPoint_);
        Assert.Equal((50, 0, UserData.WEATHERID_SUNNY), (State.storePopuarPoint_, State.townRank_, State.Get_weatherId()));
        int[] empty = [15, 16, 17, 18, 19, 20, 23, 31, 59];
        Assert.Equal(empty, Enumerable.Range(0, UserData.PARAMI_MAX).Where(slot => State.paramI_[slot] == -1));
        Assert.True(State.addTPPList_.IsEmpty());
    }

    [Fact]
    public void The_record_of_a_new_game_has_its_length_and_comes_back()
    {
        stage.StartGame();
        State.NewGame(true);
        var record = Save();
        Assert.Equal(1858, record.Length);
        State.paramI_[UserData.PARAMI_SORT_ID] = 7;
        State.Add_popular_regist(-3, true, UserData.TPPID_BOSSQUEST);
        using (var stream = new ByteArrayInputStream(record))
            State.Deserialize(stream);
        State.Deserialize_final();
        Assert.Equal(record, Save());
    }
}
