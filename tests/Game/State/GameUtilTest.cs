/*
 * Checks GameUtil's number helpers against values worked out by hand: range conversion, weighted
 * choice, the arc of a hop, directions, overlap and the sine table. The helpers are static and
 * share one generator, GameUtil.random. A test that depends on such state therefore sets it first,
 * by SetSeed or Setting, and does not rely on the order in which tests run.
 */
using vanto.nexa.m3d4.util3d;

namespace Larkmoor.Tests.Game.State;

public class GameUtilTest
{
    /// <summary>
    /// The value's place between from and to is carried over to first and last, and either range
    /// may run backwards: 2 in 10..0 is 8/10 of the way, so 80 in 0..100. When from equals to there
    /// is no such place, and first comes back.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 3, 0, -10, false, -3)]
    [InlineData(15, 0, 10, 0, 100, true, 100)]
    [InlineData(15, 0, 10, 0, 100, false, 150)]
    [InlineData(2, 10, 0, 0, 100, true, 80)]
    [InlineData(12, 10, 0, 0, 100, true, 0)]
    [InlineData(7, 3, 3, 20, 40, true, 20)]
    public void From_one_range_to_another(int x, int from, int to, int first, int last, bool limit, int result)
    {
        Assert.Equal(result, GameUtil.RateConvert(x, from, to, first, last, limit));
        Assert.Equal(result, GameUtil.RateConvert((long)x, from, to, first, last, limit));
        // The float result keeps its fraction, -3.33 in the first case, so the cast cuts it to the
        // -3 of the integer versions.
        Assert.Equal(result, (int)GameUtil.RateConvert((float)x, from, to, first, last, limit));
    }

    [Fact]
    public void Weights_without_any_weight_draw_no_number()
    {
        GameUtil.random.SetSeed(1);
        // The number that the first draw after this seed gives. Had one of the weightless calls
        // below drawn too, the later Random(0) would return the second number instead.
        var next = GameUtil.Random(0);
        GameUtil.random.SetSeed(1);
        Assert.Equal(0, GameUtil.GetAryRateIndex2([]));
        Assert.Equal(0, GameUtil.GetAryRateIndex2([0, 0]));
        Assert.Equal(next, GameUtil.Random(0));
        Assert.All(Enumerable.Range(0, 20), _ => Assert.Equal(1, GameUtil.GetAryRateIndex2([0, 5, 0])));
    }

    [Fact]
    public void A_hop_is_highest_after_half_its_time()
    {
        // With a time of 20 the top is at step 10 and the ground at step 19. Step 20 lies below it
        // unless the last argument holds the result at 0.
        Assert.Equal(30, GameUtil.GetParabolaValue(30, 20, 10, false), 1e-4);
        Assert.Equal(0, GameUtil.GetParabolaValue(30, 20, 19, false), 1e-4);
        Assert.True(GameUtil.GetParabolaValue(30, 20, 20, false) < 0);
        Assert.Equal(0, GameUtil.GetParabolaValue(30, 20, 20, true));
        Assert.Equal(0, GameUtil.GetParabolaValue(30, 3, 1, false));
    }

    /// <summary>
    /// Due x gives 360 and not 0, which keeps 0 for the vector without a direction.
    /// </summary>
    [Theory]
    [InlineData(1, 0, 360)]
    [InlineData(1, 1, 45)]
    [InlineData(0, 1, 90)]
    [InlineData(-1, 0, 180)]
    [InlineData(0, -1, 270)]
    [InlineData(0, 0, 0)]
    public void Directions_in_degrees(float x, float z, int degrees) =>
        Assert.Equal(degrees, GameUtil.Get_degreeFromV(new Vector3D(x, 0, z)));

    [Fact]
    public void Rectangles_that_touch_hit_each_other()
    {
        Assert.True(GameUtil.ChRectHitRect(0, 0, 10, 10, 10, 10, 5, 5, false));
        Assert.True(GameUtil.ChRectHitRect(0, 0, 10, 10, 10, -10, 5, 5, true));
        Assert.False(GameUtil.ChRectHitRect(0, 0, 10, 10, 10, 10, 5, 4, true));
    }

    [Fact]
    public void The_sine_table_goes_round()
    {
        GameUtil.Setting();
        // Two full turns each way, so negative angles and those above 360 have to be wrapped.
        for (var angle = -720; angle <= 720; angle += 5)
        {
            Assert.Equal(Math.Sin(angle * Math.PI / 180), GameUtil.Sin(angle), 1e-6);
            Assert.Equal(Math.Cos(angle * Math.PI / 180), GameUtil.Cos(angle), 1e-6);
        }
    }
}
