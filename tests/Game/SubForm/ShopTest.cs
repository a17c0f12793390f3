/*
 * Buys the first goods on the shelf with Return, first with one point too few and then with 1000
 * to spare. It checks that the price is taken once, that the goods count as owned and that their
 * row leaves the list.
 */
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.SmallScreens;

public sealed class ShopTest : ResortTest
{
    [Fact]
    public void Goods_are_paid_once_and_leave_the_shelf()
    {
        GameStage.Forms.Push(new SubForm(SubForm.TYPE_SHOPPING_TOP));
        resort.Game.Frames(4);
        resort.Game.Press(Key.Return).Frames(4);
        var shelf = (SubForm)GameStage.Forms.GetTopForm();
        var (count, goods) = (shelf.ary1_.Size(), (TenantData)shelf.ary1_.Get(0));
        Assert.All(shelf.ary1_, row => Assert.Equal(0, ((TenantData)row).sellTownRank_));

        // One point short: the refusal has to be told and the goods must stay unowned.
        State.researchPoint_[UserData.RESEARCHP_NATURE] = goods.buyCost_ - 1;
        resort.Game.Press(Key.Return);
        Assert.True(Hub.CheckAlreadyEvent(AppData.EVENT_NONE_NATUREPOINT) && goods.state_ != TenantData.STATE_HAVE);
        Return(() => GameStage.Forms.GetTopForm() == shelf);

        // At a price of 50, 1050 points leave 1000; paying twice would leave 950.
        State.researchPoint_[UserData.RESEARCHP_NATURE] = goods.buyCost_ + 1000;
        resort.Game.Press(Key.Return);
        Return(() => GameStage.Forms.GetTopForm() == shelf);
        resort.Game.Frames(2);
        Assert.Equal((1000, TenantData.STATE_HAVE, count - 1), (State.researchPoint_[UserData.RESEARCHP_NATURE], goods.state_, shelf.ary1_.Size()));
    }

    /// <summary>
    /// Closes whatever lies above the awaited screen, with at most 100 presses, and fails if it
    /// does not come.
    /// </summary>
    void Return(Func<bool> isReached)
    {
        for (var i = 0; i < 100 && !isReached(); i++)
            resort.Game.Press(Key.Return);
        Assert.True(isReached());
    }
}
