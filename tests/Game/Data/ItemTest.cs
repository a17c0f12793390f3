/*
 * Checks on single items, without a game, how a strengthened feature keeps its points and then
 * fades month by month, and how many plus signs a gain is shown with.
 */
namespace Larkmoor.Tests.Game.Data;

public sealed class ItemTest : IDisposable
{
    readonly HubStage stage = new();

    public void Dispose() => stage.Dispose();

    [Fact]
    public void Strengthened_features_last_eight_months_and_then_fade()
    {
        var item = new ItemData { attributeParam_ = [[12, 10, 0]] };
        // Two uses at 10 points each give 20, which hold for 8 months. From the ninth month they
        // shrink, at last to 1, where they stay.
        item.Add_attributeParam(2, false);
        Assert.Equal([12, 0, 20, 8], Assert.Single(item.elementList_));
        var points = new List<int>();
        for (var month = 0; month < 19; month++)
        {
            item.Update_attributeParamMonth();
            points.Add(item.elementList_.Get(0)[ItemData.ELEMENTINDEX_02_TEMPVALUE]);
        }
        Assert.Equal([20, 20, 20, 20, 20, 20, 20, 20, 17, 14, 11, 9, 7, 5, 4, 3, 2, 1, 1], points);
        // The 1 that is left plus 1 * 10, doubled by the true, makes 21, and the 8 months begin
        // anew.
        item.Add_attributeParam(1, true);
        Assert.Equal([12, 0, 21, 8], item.elementList_.Get(0));
    }

    [Theory]
    [InlineData(0, 0, 0)]
    [InlineData(0, 49, 1)]
    [InlineData(0, 50, 2)]
    [InlineData(2, 6, 3)]
    public void Plus_signs_of_a_gain(int parameter, int gain, int signs)
    {
        var item = new ItemData();
        // The steps depend on the parameter: a gain of 6 earns three signs for parameter 2, while
        // 49 earns one for parameter 0.
        item.tenantItemUp_[parameter] = gain;
        Assert.Equal(signs, item.Get_tenantItemUpPlusNum(parameter));
    }
}
