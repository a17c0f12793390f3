/*
 * Closes the one gap in a ring of trees around a shop and opens it again. The shop's flag follows
 * the route search, while the event that tells the player stays noted.
 */
namespace Larkmoor.Tests.Game;

public sealed class CutOffShopTest : IDisposable
{
    readonly Meadow meadow = new();

    public void Dispose() => meadow.Dispose();

    [Fact]
    public void A_shop_without_a_way_is_marked_until_the_way_is_mended()
    {
        meadow.Draw("ooooo", "o...o", "o...o", "oo+oo");
        var row = Array.FindIndex(meadow.Hub.tenantData_, row => row.type_ == TenantData.TYPE_TENANT && row.mapchipPattern_ == TenantData.MAPCHIPPATTERN_1_1);
        var shop = TenantData.Build(meadow[2, 2].address_, row, 0, true, false);
        Assert.Equal((0, false), Look());
        meadow.Lay(meadow[2, 0], 'o');
        Assert.Equal((Tenant.FLG_NOT_GOTHROUGH, true), Look());
        meadow[2, 0].Destruct_tenant(false);
        Assert.Equal((0, true), Look());

        (int Flag, bool IsPlayerTold) Look()
        {
            // The ground has to be refreshed before routes are searched, and the flag is read
            // after both.
            meadow.Refresh();
            RouteSearch.GetInstance().Set_tenantRoute();
            return (shop.flag_, meadow.Hub.CheckAlreadyEvent(main.AppData.EVENT_FIRST_NOTGOTHROUGH));
        }
    }
}
