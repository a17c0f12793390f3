/*
 * Pins the exact number sequences of the random generator, on which replays rely. Logic and fix_
 * are static and affect generators made later, so each test sets them before making one and
 * Dispose puts them back.
 */
namespace Larkmoor.Tests.Framework.Base;

public sealed class JRandomTest : IDisposable
{
    public void Dispose() => (JRandom.Logic, JRandom.fix_) = (JRandom.Logics.Default, false);

    [Theory]
    [InlineData(JRandom.Logics.Default, 1559595546, 1755192844)]
    [InlineData(JRandom.Logics.Nexa2018, 1976681210, 551155468)]
    [InlineData(JRandom.Logics.Xorshift128, 88675226, -1027908693)]
    public void Seed_0_starts_with_the_numbers_that_replays_know(JRandom.Logics logic, int first, int second)
    {
        JRandom.Logic = logic;
        var random = new JRandom(0);
        Assert.Equal((first, second), (random.NextInt(), random.NextInt()));
    }

    /// <summary>
    /// The seeds include both ends of int; int.MinValue has no positive counterpart, which makes it
    /// a special case for code that drops the sign.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    [InlineData(-20261223)]
    [InlineData(int.MaxValue)]
    [InlineData(int.MinValue)]
    public void The_default_numbers_are_those_of_the_runtime(int seed)
    {
        var (ours, runtime) = (new JRandom(seed), new Random(seed));
        for (var i = 0; i < 5000; i++)
            Assert.Equal(runtime.Next(), ours.NextInt());
    }

    [Fact]
    public void A_fixed_generator_ignores_its_seed()
    {
        JRandom.fix_ = true;
        // This is the first number of seed 0, whatever seed is given.
        Assert.Equal(1559595546, new JRandom(12345).NextInt());
        Assert.Equal(1559595546, new JRandom().NextInt());
    }

    [Fact]
    public void Every_limit_draws_one_number()
    {
        var random = new JRandom(0);
        // A limit below 1 gives 0 but still uses up the first number, so the next call works on
        // the second: 1755192844 % 10 = 4.
        Assert.Equal(0, random.NextInt(-1));
        Assert.Equal(1755192844 % 10, random.NextInt(10));
    }
}
