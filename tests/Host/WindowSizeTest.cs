/*
 * Checks the window size that WindowSize.Fit picks for 1280 by 720 from the scale and the room on
 * the screen.
 */
using Larkmoor.Host.Sdl;

namespace Larkmoor.Tests.Host;

public class WindowSizeTest
{
    /// <summary>
    /// Widths are rounded down: height 960 expects 960 * 1280 / 720 = 1706.
    /// </summary>
    [Theory]
    [InlineData(1, 1920, 1080, 720)]
    [InlineData(1, 3840, 2160, 720)]
    [InlineData(1, 1024, 768, 720)]
    [InlineData(1.25f, 1920, 1032, 720)]
    [InlineData(1.5f, 1920, 1032, 960)]
    [InlineData(2, 3840, 2080, 1440)]
    [InlineData(2, 2560, 1344, 1200)]
    [InlineData(2, 1280, 800, 720)]
    [InlineData(0, 1920, 1080, 720)]
    public void The_window_grows_with_the_scale_as_far_as_the_screen_has_room(float scale, int roomWidth, int roomHeight, int height) =>
        Assert.Equal((height * 1280 / 720, height), WindowSize.Fit(1280, 720, scale, (roomWidth, roomHeight)));
}
