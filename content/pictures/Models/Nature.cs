/*
 * Builds plants, a lamp, a fountain and a golf pin, each on one tile of 30 by 30 units and grouped
 * around its middle. They start at height 0, as no plinth lies below them. The builders add solids
 * to a new model and return it, and Next() decides what counts as one thing: the clumps of a crown
 * share one, and so do the balls of a palm frond. Irregular looks come from Hash over indices,
 * positions and a seed, not from a random generator.
 */
using static System.Math;

namespace Larkmoor.Pictures.Models;

/// <summary>Trees and what stands in the open.</summary>
public static class Nature
{
    /// <summary>An oak; with the blossom ramp a cherry tree.</summary>
    public static Model Tree(Ramp? leaves = null, int seed = 0)
    {
        var m = new Model(1, 1);
        m.Post(15, 15, 2.6, 0, 16, Boards(Wood, 2));
        m.Next().Post(15, 15, 3.6, 0, 1.5, Plain(Wood));
        Crown(m, new V3(15, 15, 27), 15, 14, leaves ?? Leaf, seed);
        return m;
    }

    /// <summary>One core and fifteen smaller balls over an egg. Even spread or equal sizes would look like a lollipop.</summary>
    static void Crown(Model m, V3 centre, double radius, double height, Ramp leaves, int seed)
    {
        const int count = 15;
        m.Next();
        Clump(centre, radius * .8);
        for (int i = 0; i < count; i++)
        {
            // up falls from .967 at i = 0 through 0 at i = 7 to -.967 at i = 14, and level is
            // widest, about 7.6, where up is 0; together they trace the egg. 2.39996 is the golden
            // angle in radians, which keeps successive clumps from lining up. Hash then shifts the
            // angle by at most 1.1.
            double up = 1 - 2 * (i + .5) / count, angle = i * 2.39996 + seed * 1.7 + Hash(i, seed, 5) % 100 / 90.0, level = Sqrt(1 - up * up) * radius * .7071 * .72;
            // The size factor grows with the hash remainder: 0 gives a radius of 4.65, 99 gives
            // about 8.06.
            Clump(centre + new V3(Cos(angle) * level, Sin(angle) * level, up * height * .9 * .74), 6.2 * (.75 + Hash(i, seed) % 100 / 180.0));
        }

        void Clump(V3 at, double size)
        {
            var ball = m.Ball(at.X, at.Y, at.Z, size, size * .9, Plain(leaves));
            ball.Round = true;
            // The crown's centre, not the clump's own, so all sixteen balls carry the same value.
            ball.Crown = (centre, .3);
        }
    }

    public static Model Fir(Ramp? needles = null)
    {
        var m = new Model(1, 1);
        m.Post(15, 15, 2.2, 0, 12, Plain(Wood));
        double[] skirts = [13, 11, 8.5, 6];
        // Each skirt starts below the tip of the last, so no trunk shows between them: 7 to 22,
        // then 15.2 to 29.2, 23.4 to 36.4 and 31.6 to 43.6.
        for (int i = 0; i < skirts.Length; i++)
            m.Next().Cone(15, 15, skirts[i], 7 + i * 8.2, 22 + i * 7.2, Plain(needles ?? Pine)).Round = true;
        return m;
    }

    public static Model Palm()
    {
        var m = new Model(1, 1);
        // Ten stacked pieces of 3.4 reach 34 and lean a little further each time. An eleventh
        // would stand at 16.2, 13.8, which is where the fronds spring from.
        for (int i = 0; i < 10; i++)
            m.Post(14 + i * .22, 16 - i * .22, 2.4 - i * .07, i * 3.4, i * 3.4 + 3.4, Siding(Wood, 3));
        for (int frond = 0; frond < 9; frond++)
        {
            double angle = frond * PI * 2 / 9 + .35;
            m.Next();
            for (int k = 0; k < 14; k++)
            {
                // q runs from 0 at the stem to 1 at the tip. The height 36 + 7q - 15q² rises to
                // about 36.8 and droops to 28, and w shrinks every second ball to give a ragged
                // edge.
                double q = k / 13.0, w = k % 2 == 0 ? 1 : .72;
                m.Ball(16.2 + Cos(angle) * q * 12, 13.8 + Sin(angle) * q * 12, 36 + 7 * q - 15 * q * q, (3.4 - q * 2) * w, (2.2 - q) * w, Plain(Leaf, q < .25 ? -1 : 0)).Round = true;
            }
        }
        m.Next().Ball(15.5, 12, 32, 2.2, 2.2, Plain(Wood)).Round = true;
        m.Ball(18, 12.5, 32, 2.2, 2.2, Plain(Wood)).Round = true;
        return m;
    }

    public static Model FlowerBed()
    {
        var m = new Model(1, 1);
        m.Box(4, 4, 0, 26, 26, 3, Brick(Red));
        m.Next().Box(5.5, 5.5, 3, 24.5, 24.5, 3.6, Plain(Wood, -1));
        Ramp[] colours = [Red, Yellow, Blossom, Purple, White];
        for (int j = 0; j < 4; j++)
            for (int i = 0; i < 4; i++)
            {
                double x = 8 + i * 4.7, y = 8 + j * 4.7;
                m.Next().Ball(x, y, 5, 3.2, 2.6, Plain(Leaf)).Round = true;
                // i - j goes down to -3 and % keeps the sign in C#, so 5 is added first. For i =
                // 0, j = 3 the index is 2, Blossom; equal colours run along diagonals.
                m.Ball(x, y, 7.5, 2.1, 1.9, Plain(colours[(i - j + 5) % 5])).Round = true;
            }
        return m;
    }

    public static Model Lamp()
    {
        var m = new Model(1, 1);
        m.Post(15, 15, 2.4, 0, 2, Plain(Metal));
        m.Box(14.6, 14.6, 0, 15.6, 15.6, 24, Plain(Metal));
        m.Next().Ball(15, 15, 27, 3.4, 3.4, Plain(Yellow, 1)).Round = true;
        m.Next().Cone(15, 15, 3.4, 29, 32, Plain(Metal));
        return m;
    }

    public static Model Fountain()
    {
        var m = new Model(1, 1);
        m.Post(15, 15, 17, 0, 5, Plain(Stone));
        m.Next().Post(15, 15, 14, 4, 5.6, (ref Hit h) =>
        {
            h.Ramp = Water;
            // Dividing the whole number by 3 joins neighbouring points into patches. About one
            // patch in four gets the higher tone, as glitter.
            h.Tone = Hash(Whole(h.X + h.Y) / 3, Whole((h.X - h.Y) / 2), 4) % 4 == 0 ? 5 : 4;
        });
        m.Next().Post(15, 15, 3, 5, 12, Plain(Stone));
        m.Next().Post(15, 15, 7, 12, 14, Plain(Stone));
        m.Next().Post(15, 15, 5, 13.5, 14.6, Plain(Water, 1));
        m.Next().Ball(15, 15, 19, 2.6, 5, Plain(Water, 1)).Round = true;
        for (int i = 0; i < 7; i++)
        {
            double angle = i * PI * 2 / 7 + .2;
            // At 10 - 4.4 = 5.6 the jets meet the pool's surface, and at 14.4 they clear the upper
            // bowl's edge.
            m.Next().Ball(15 + Cos(angle) * 6.2, 15 + Sin(angle) * 6.2, 10, 1.2, 4.4, Plain(Water, 1)).Round = true;
        }
        return m;
    }

    /// <summary>Pin, cup and flag of a green.</summary>
    public static Model Pin(Ramp? flag = null)
    {
        var m = new Model(1, 1);
        m.Post(15.6, 15.4, 3.2, 0, .3, Plain(Ink)).NoShadow = true;
        m.Next().Box(15, 15, 0, 16, 16, 30, Plain(White, 1));
        m.Next().Box(16, 15, 21, 25, 15.6, 29, Boards(flag ?? Red, 5));
        return m;
    }
}
