/*
 * Checks the framework's picture sets by loading the built pack and measuring what they draw. The
 * pack sits in the static Dazorovu.resource, which the constructor fills and Dispose empties
 * around each test, since xUnit makes a new instance for every one.
 */
using R.Library;

namespace Larkmoor.Tests.Framework.Platform;

/// <summary>With the framework's pack as the content build makes it.</summary>
public sealed class OverlaysTest : IDisposable
{
    static readonly string file = Path.Combine(AppContext.BaseDirectory, "Data", "dazorovu");

    readonly Render.Drawing drawing = new();
    Graphics G => drawing.G;

    public OverlaysTest()
    {
        Dazorovu.resource = new ResourceManager();
        Dazorovu.resource.Load(File.ReadAllBytes(file), 3);
        // With no expansion of pictures, the measured bounds can be compared with the sizes asked
        // for.
        G.PushImageExpand(0);
    }

    public void Dispose()
    {
        Dazorovu.resource.Dispose();
        Dazorovu.resource = null;
        drawing.Dispose();
    }

    [Fact]
    public void Every_set_has_its_name_and_shows_something_of_its_pictures()
    {
        Assert.Equal(31, Dazorovu.seb.Length);
        Assert.All(Dazorovu.seb, set =>
        {
            // A sprite with a negative TexId needs no picture; any other must find one and lie
            // wholly inside it.
            for (int frame = 0; frame < set.GetMaxFrame(); frame++)
                foreach (var sprite in set.Get(frame))
                    Assert.True(sprite.TexId < 0 || set.GetImage(sprite.TexId) is { } image && sprite.U + sprite.W <= image.Width && sprite.V + sprite.H <= image.Height,
                        $"{set.GetName()}, frame {frame}");
        });
        Assert.Equal(16, Dazorovu.NewText.GetMaxFrame());
        Assert.Equal(44, Dazorovu.ButtonsXbox.GetMaxFrame());
    }

    [Fact]
    public void A_window_and_its_title_bar_fill_the_size_asked_for()
    {
        Dazorovu.Window.DrawRectLayer(G, 20, 30, 150, 90, 0, 0);
        Assert.Equal((20, 30, 170, 120), drawing.TakeBounds());
        // A bar gets only a width, and its height follows from the pictures: 21 for the first, 16
        // for the second.
        Dazorovu.Window.DrawHorizontalLayer(G, 20, 30, 150, 0, 9);
        Assert.Equal((20, 30, 170, 51), drawing.TakeBounds());
        Dazorovu.Window.DrawHorizontalLayer(G, 20, 30, 60, 2, 0);
        Assert.Equal((20, 30, 80, 46), drawing.TakeBounds());
    }

    [Fact]
    public void The_new_badge_grows_from_its_corner()
    {
        Dazorovu.DrawNewText(G, 100, 50, 35, 2);
        // Left and top stay at 100 and 50, so the badge extends only right and down, here by 52
        // and 20.
        Assert.Equal((100, 50, 152, 70), drawing.TakeBounds());
    }
}
