/*
 * Checks how a surface shrinks a layout that is higher than its own 240 × 200 units and restores
 * the scale afterwards.
 */
namespace Larkmoor.Tests.Framework.App;

public class SurfaceTest
{
    [Fact]
    public void A_layout_that_is_too_high_is_shrunk_to_fit_and_the_scale_comes_back()
    {
        using var stage = new Stage(new Probe());
        var surface = stage.Surface;
        surface.SetSize(720, 600);
        surface.SetScaleRatio(300);
        Assert.Equal((240, 200), (surface.GetGameWidth(), surface.GetGameHeight()));

        var g = new Graphics();
        g.Scale(300);
        surface.BeginWindow(g, 240, 280);
        // 200 / 280 is 71 whole percent, and 71 percent of 300 is 213.
        Assert.Equal(213, g.GetScale());
        surface.EndWindow();
        Assert.Equal(300, g.GetScale());
        // This layout just fits, so there is no window mode.
        surface.BeginWindow(g, 240, 200);
        Assert.False(surface.IsWindowMode());
    }
}
