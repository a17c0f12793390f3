namespace Larkmoor.ArtKit;

/// <summary>Randomness that depends on place and seed only: every build draws the same pixels, in any order.</summary>
public static class Noise
{
    public static uint Hash(int a, int b, int c = 0)
    {
        unchecked
        {
            uint h = (uint)(a * 374761393 + b * 668265263 + c * 974634777);
            h = (h ^ (h >> 13)) * 1274126177;
            return h ^ (h >> 16);
        }
    }

    /// <summary>0 to 1.</summary>
    public static double Unit(int a, int b, int c = 0) => Hash(a, b, c) % 10007 / 10007.0;

    /// <summary>Remainder that stays positive, so that patterns run on below zero.</summary>
    public static int Wrap(int value, int period) => (value % period + period) % period;

    /// <summary>Whole part; forgives values that miss the next whole number by a rounding error.</summary>
    public static int Whole(double value) => (int)Math.Floor(value + 1e-6);
}
