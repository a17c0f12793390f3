/*
 * Checks how a circle gains levels, when it introduces itself and how many customers its members
 * bring. The constructor starts a game, whose characters and competitions the tests use. Whether
 * members are known is set through their state, and the circle's own calls then react to it.
 */
namespace Larkmoor.Tests.Game.Data;

public sealed class CircleTest : IDisposable
{
    readonly HubStage stage = new();

    public CircleTest() => stage.StartGame();
    public void Dispose() => stage.Dispose();

    [Fact]
    public void Levels_take_longer_and_longer()
    {
        var circle = new GroupData { needLv10Exp_ = 100 };
        // The need at level 10 equals needLv10Exp_, and beyond it each level takes 10 more.
        Assert.Equal([0, 16, 21, 27, 33, 41, 51, 62, 74, 86, 100, 110, 120], Enumerable.Range(0, 13).Select(circle.Get_nextLvUpExp));
        circle.NewGame();
        Assert.True(circle.Add_exp(40));
        // The first two levels take 16 and 21 of the 40, and 3 remain.
        Assert.Equal((3, 3), (circle.Get_lv(), circle.Get_exp()));
    }

    [Fact]
    public void A_circle_introduces_itself_170_ticks_after_enough_members_are_known()
    {
        stage.SetEvents(("0,0", ""));
        var circle = stage.Hub.groupData_.First(row => !row.Is_associationData() && row.Get_compeData() != null);
        foreach (var member in circle.Get_charaDataList())
            member.state_ = CharacterData.STATE_FINDED;
        GroupData.Proc_createGroupAll();
        // Known members are not enough: nothing is queued until the menu of competitions has been
        // opened.
        Assert.Empty(circle.delayEventList_);
        UserData.GetInstance().paramI_[UserData.PARAMI_MENUOPENFLAG] = 0;
        UserData.GetInstance().On_menuOpenFlag(UserData.MENUOPENID_09_COMPE, false);
        GroupData.Proc_createGroupAll();
        // Asking again must not queue the event a second time.
        GroupData.Proc_createGroupAll();
        Assert.Single(circle.delayEventList_);
        // The loop makes 169 updates, after which the circle is still unknown; the one below is
        // the 170th.
        for (var tick = 1; tick < 170; tick++)
            circle.Update_delayEvent();
        Assert.Equal(GroupData.STATE_UNFINDED, circle.state_);
        circle.Update_delayEvent();
        Assert.Equal(GroupData.STATE_FINDED, circle.state_);
        Assert.Empty(circle.delayEventList_);
        // Once the circle is known, its competition can be held.
        Assert.Contains(stage.Hub.compeData_, row => row.groupDataId_ == circle.id_ && row.Is_compeAble());
    }

    [Fact]
    public void First_members_bring_the_most_friends()
    {
        var circle = new GroupData { id_ = 5, memberDataIds_ = [.. stage.Hub.characterData_.Take(4).Select(row => row.id_)] };
        circle.NewGame();
        circle.LvUp();
        // The members' states are set both ways, since only those who are known bring customers:
        // none at first, then all four together 27.
        foreach (var member in circle.Get_charaDataList())
            member.state_ = CharacterData.STATE_UNFINDED;
        Assert.Equal(0, circle.Get_customerNum());
        foreach (var member in circle.Get_charaDataList())
            member.state_ = CharacterData.STATE_FINDED;
        Assert.Equal(27, circle.Get_customerNum());
    }
}
