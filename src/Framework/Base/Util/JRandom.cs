namespace java.util;

/// <summary>
/// The random numbers of the simulation. The same seed gives the same sequence for ever: replays and tests rely on it.
/// </summary>
public sealed class JRandom
{
    public enum Logics
    {
        Default,
        Nexa2018,
        Xorshift128,
    }

    /// <summary>Which of the three generators answers, for every <see cref="JRandom"/> at once. The others stand still.</summary>
    public static Logics Logic { get; set; }

    /// <summary>Every seed counts as 0: a recorded input meets the same numbers when it is played back.</summary>
    public static bool fix_;

    Subtractive random_;
    Random2018 random2018_;
    Xorshift128 randomXor_;

    public JRandom() : this(JSystem.CurrentTimeMillis()) { }
    public JRandom(long seed) => SetSeed(seed);

    public void SetSeed(long seed)
    {
        var s = fix_ ? 0 : (int)seed;
        random_ = new Subtractive(s, 21);
        random2018_ = new Random2018(s);
        randomXor_ = new Xorshift128(s);
    }

    /// <summary>0 to 2147483646; from <see cref="Logics.Xorshift128"/> any int, negative ones too.</summary>
    public int NextInt() => Logic switch
    {
        Logics.Xorshift128 => randomXor_.Next(),
        Logics.Nexa2018 => random2018_.Next(),
        _ => random_.Next(),
    };

    /// <summary>Below <paramref name="n"/>. 0 gives the whole number, and -1 gives 0.</summary>
    public int NextInt(int n)
    {
        // Drawn in any case: the next number must not depend on the limit.
        var r = NextInt();
        return n switch
        {
            0 => r,
            -1 => 0,
            _ => r % n,
        };
    }

    public long NextLong() => NextInt();

    /// <summary>
    /// Knuth's subtractive generator: each number is the difference of two older ones, which stand
    /// <paramref name="distance"/> apart in a ring of 55.
    /// </summary>
    class Subtractive
    {
        const int Top = int.MaxValue;

        // Entries 1 to 55 take part.
        readonly int[] table = new int[56];
        int inext;
        int inextp;

        public Subtractive(int seed, int distance)
        {
            var mj = 161803398 - (seed == int.MinValue ? Top : Math.Abs(seed));
            table[55] = mj;
            var mk = 1;
            for (var i = 1; i < 55; i++)
            {
                var ii = 21 * i % 55;
                table[ii] = mk;
                mk = mj - mk;
                if (mk < 0)
                    mk += Top;
                mj = table[ii];
            }
            for (var round = 0; round < 4; round++)
            {
                for (var i = 1; i < 56; i++)
                {
                    table[i] -= table[1 + (i + 30) % 55];
                    if (table[i] < 0)
                        table[i] += Top;
                }
            }
            inextp = distance;
        }

        public int Next()
        {
            if (++inext >= 56)
                inext = 1;
            if (++inextp >= 56)
                inextp = 1;
            var r = table[inext] - table[inextp];
            if (r == Top)
                r--;
            if (r < 0)
                r += Top;
            table[inext] = r;
            return r;
        }
    }

    public sealed class Random2018
    {
        readonly Subtractive random;

        public Random2018() : this(Environment.TickCount) { }
        public Random2018(int seed) => random = new Subtractive(seed, 31);

        public int Next() => random.Next();
    }

    public sealed class Xorshift128
    {
        uint _x, _y, _z, _w;

        public Xorshift128() : this(Environment.TickCount) { }
        public Xorshift128(int seed) => SetSeed(seed);

        public void SetSeed(int seed) => SetSeed((uint)seed & 0x7FFFFFFF, 362436069, 521288629, 88675123);

        public void SetSeed(uint seedX, uint seedY, uint seedZ, uint seedW)
        {
            if ((seedX | seedY | seedZ | seedW) == 0)
                throw new ArgumentException("Four zeros would stay zeros for ever.");
            (_x, _y, _z, _w) = (seedX, seedY, seedZ, seedW);
        }

        public int Next()
        {
            var t = _x ^ (_x << 11);
            _x = _y;
            _y = _z;
            _z = _w;
            _w = _w ^ (_w >> 19) ^ t ^ (t >> 8);
            return (int)_w;
        }
    }
}
