/*
 * Drives one Ball by hand over drawn ground and checks where it comes to rest, when it drops into
 * a hole, what water does to it and that its saved bytes survive a round trip. The constructor
 * puts the ball on the meadow, and a test then lays the ground with Cover or Draw before it
 * registers a shot. After that the tests call Move themselves, directly or through RunOut, so no
 * game loop takes part. Distances are read as differences in x, which is why the shots are aimed
 * along that axis with Along.
 */
using java.io;
using vanto.nexa.m3d4.util3d;

namespace Larkmoor.Tests.Game;

public sealed class BallTest : IDisposable
{
    readonly Meadow meadow = new();
    readonly Ball ball;

    public BallTest()
    {
        ball = Ball.Generate_ball();
        Place(1.5f, 2.5f);
    }

    public void Dispose() => meadow.Dispose();

    /// <summary>
    /// Sixteen equal rows of 25 tiles give the ball the same ground wherever it rolls within them.
    /// </summary>
    void Cover(char ground) => meadow.Draw([.. Enumerable.Repeat(new string(ground, 25), 16)]);

    /// <summary>In tiles of the open land.</summary>
    void Place(float x, float y)
    {
        // A tile is 100 units wide, so 1.5 and 2.5 mean the middle of tile (1, 2). Position and
        // address have to be set together to name the same tile.
        ball.pos_.Set((Meadow.Left + x) * 100, 0, (Meadow.Bottom + y) * 100);
        (ball.address_[0], ball.address_[1]) = (Meadow.Left + (int)x, Meadow.Bottom + (int)y);
        // One ball serves for many shots in a test, and their moves must not add up.
        ball.paramI_[Ball.PARAMI_MOVE_CNT] = 0;
    }

    Vector3D Along(float distance) => new(ball.pos_.x_ + distance, 0, ball.pos_.z_);

    /// <returns>How far the ball got.</returns>
    float RunOut()
    {
        var start = ball.pos_.x_;
        while (!ball.Is_stop())
            ball.Move();
        return ball.pos_.x_ - start;
    }

    /// <summary>Whether the ball touches the ground a tick sooner or later is a matter of rounding, so there are two places to rest.</summary>
    [Theory]
    [InlineData('f', 877, 919)]
    [InlineData('g', 824, 850)]
    [InlineData('s', 685, 703)]
    public void A_flight_ends_as_far_as_its_ground_lets_it_roll(char ground, float near, float far)
    {
        Cover(ground);
        ball.Regist_shot(Along(680), 0.8f, 32, 110);
        // Without sideways speed and acceleration the ball stays on the x axis, along which alone
        // the distance is measured.
        ball.v_.z_ = ball.a_.z_ = 0;
        var start = ball.pos_.x_;
        // Sixteen moves are half of the 32 given to Regist_shot, and there the ball is at the
        // height of 110 given with it.
        for (var i = 0; i < 16; i++)
            ball.Move();
        Assert.Equal(110, ball.pos_.y_, 0.01f);
        RunOut();
        var distance = ball.pos_.x_ - start;
        // On 'f', 878 passes as it is 1 from 877, while 900 fails, being 23 from one place and 19
        // from the other.
        Assert.True(Math.Abs(distance - near) < 2 || Math.Abs(distance - far) < 2, $"{distance}");
    }

    [Theory]
    [InlineData(20, 398)]
    [InlineData(10, 198)]
    public void A_putt_rolls_as_far_as_its_speed_lasts(float speed, float distance)
    {
        Cover('g');
        ball.Set_shotPattern(Ball.SHOTPATTERN_PAT);
        // The target gives only the direction: it is 100 away, yet a speed of 20 carries the ball
        // on to 398.
        ball.Regist_shot_pat(Along(100), speed);
        Assert.Equal(distance, RunOut(), 1.5f);
    }

    [Fact]
    public void A_hole_keeps_every_slow_ball_and_throws_out_most_fast_ones()
    {
        Cover('g');
        var hole = meadow.AddHole((1, 1), (12, 8));
        var guest = Character2.Generate_guest(0);
        // The guest ties the ball to the hole: his group has the course, and he has the ball.
        Group.Generate_group(guest).Set_course(hole);
        guest.Set_ball(ball);
        ball.Set_shotPattern(Ball.SHOTPATTERN_PAT);
        Assert.Equal(400, Enumerable.Range(0, 400).Count(_ => IsHoled(5.9f)));
        // Fast balls are kept by chance, about three in ten, so the count may vary within a range.
        Assert.InRange(Enumerable.Range(0, 1000).Count(_ => IsHoled(8)), 250, 350);

        bool IsHoled(float speed)
        {
            // The ball starts as many units before the middle of the pin's tile as its speed, 5.9
            // for a speed of 5.9, so that a single Move brings it to the hole.
            Place(12.5f - speed / 100, 8.5f);
            // A ball that dropped in the round before still carries these flags, and a miss could
            // then count as holed.
            ball.Off_gameFlag(Ball.GAMEFLAG_IN_CUP | Ball.GAMEFLAG_NOTDRAW);
            ball.Regist_shot_pat(Along(10), speed / 0.95f);
            ball.Move();
            return ball.Check_gameFlag(Ball.GAMEFLAG_IN_CUP);
        }
    }

    [Fact]
    public void Every_shot_ends_whatever_is_in_its_way()
    {
        meadow.Draw(
            "fffwwwwfffoofffffsssfffgg",
            "ffffwwwffffffffooosssfggg",
            "fffffwwfffffoofffffssffgg");
        // Every third shot is a putt, with speed 0 among them at i = 0, 210 and 420. Targets lie
        // on both sides of the ball, as the distances run from positive to negative or the other
        // way.
        for (var i = 0; i < 500; i++)
        {
            Place(i % 25, 1);
            ball.Set_shotPattern(i % 3 == 0 ? Ball.SHOTPATTERN_PAT : Ball.SHOTPATTERN_NORMAL);
            ball.Off_gameFlag(Ball.GAMEFLAG_NOTDRAW);
            if (i % 3 == 0)
                ball.Regist_shot_pat(Along(100 - i), i % 70);
            else
                ball.Regist_shot(Along(i * 3 - 700), 0.8f, 10 + i % 40, i % 120);
            RunOut();
            Assert.InRange(ball.paramI_[Ball.PARAMI_MOVE_CNT], 0, 401);
            // One coordinate that is infinite or not a number makes the whole sum so, which lets
            // one check cover all three.
            Assert.True(float.IsFinite(ball.pos_.x_ + ball.pos_.y_ + ball.pos_.z_), $"shot {i} leaves the world");
        }
    }

    [Fact]
    public void Water_takes_a_ball_and_only_a_real_one_splashes()
    {
        meadow.Draw(new string('w', 25), new string('w', 25), new string('w', 25));
        ball.Set_shotPattern(Ball.SHOTPATTERN_PAT);
        ball.On_gameFlag(Ball.GAMEFLAG_SIMULATE);
        var splashes = meadow.Hub.effect_.Size();
        // The first round is simulated and must add no effect; the flag is cleared at its end, so
        // the second round is real and adds one.
        foreach (var more in new[] { 0, 1 })
        {
            ball.Regist_shot_pat(Along(100), 20);
            ball.Move();
            Assert.True(ball.Is_stop() && ball.Check_gameFlag(Ball.GAMEFLAG_NOTDRAW));
            Assert.Equal(splashes + more, meadow.Hub.effect_.Size());
            // NOTDRAW goes too, so that the second round has to set it again to pass.
            ball.Off_gameFlag(Ball.GAMEFLAG_SIMULATE | Ball.GAMEFLAG_NOTDRAW);
        }
    }

    /// <summary>Truncated, its tile would still be the first of the map.</summary>
    [Fact]
    public void Half_a_tile_beyond_the_edge_is_out_of_bounds() => Assert.True(Ball.Is_onOBArea(new Vector3D(-50, 0, 900)));

    [Fact]
    public void A_ball_takes_144_bytes_of_a_save_and_comes_back_the_same()
    {
        Cover('f');
        ball.Regist_shot(Along(300), 0.8f, 20, 60);
        // One move puts the ball in mid-flight, so the record holds more than the values of a ball
        // at rest.
        ball.Move();
        var record = Save(ball);
        Assert.Equal(144, record.Length);
        var copy = new Ball();
        copy.Deserialize(new ByteArrayInputStream(record));
        copy.Deserialize_final();
        // Comparing a second save with the first covers whatever Serialize writes, without naming
        // the fields.
        Assert.Equal(record, Save(copy));
    }

    static byte[] Save(Ball ball)
    {
        using var stream = new ByteArrayOutputStream();
        ball.Serialize(stream);
        return stream.ToByteArray();
    }
}
