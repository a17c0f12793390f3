/*
 * Builds the large ornaments of the course, each on a fresh model of 60 by 60 units taken from
 * Square. A method adds its solids, mostly from the base upwards, and returns the model. Repeated
 * parts such as bowls, arms, steps and towers come from loops in which size and height are worked
 * out from the index, so the limits of a loop and the parts placed on top of it must agree.
 * Ripples paints moving water for the fountain, and Sail gives the windmill both the colours and
 * the outline of its sails.
 */
using static System.Math;

namespace Larkmoor.Pictures.Models;

/// <summary>Large things for the holes, 2 x 2 tiles.</summary>
public static class Landmarks
{
    /// <summary>
    /// Makes a new model at each reading, so a method must read it once and keep it in a variable;
    /// a second reading would start an empty one.
    /// </summary>
    static Model Square => new(2, 2);

    /// <summary>
    /// Cells lie along the diagonal, since one index follows x + y and the other x - y. Cells whose
    /// hash is a multiple of 4 get the brighter tone.
    /// </summary>
    static void Ripples(ref Hit h) => (h.Ramp, h.Tone) = (Water, Hash(Whole(h.X + h.Y) / 4, Whole((h.X - h.Y) / 2), 4) % 4 == 0 ? 5 : 4);

    /// <summary>Three bowls, coins on the floor of the lowest.</summary>
    public static Model Fountain()
    {
        var m = Square;
        m.Post(30, 30, 36, 0, 6, Brick(Stone));
        m.Next().Post(30, 30, 38, 6, 8, Plain(Stone));
        m.Next().Post(30, 30, 33, 7, 8.4, (ref Hit h) =>
        {
            // The water comes first and the coins overwrite it; the other way round they would
            // vanish. A coin fills a cell of 3 by 3 units where the hash is a multiple of 13.
            Ripples(ref h);
            if (Hash(Whole(h.X) / 3, Whole(h.Y) / 3, 9) % 13 == 0)
                (h.Ramp, h.Tone) = (Yellow, 4);
        });
        // Each stem is 14 high and ends under its bowl: the first runs from 8, the rim of the
        // basin, to 22, and the second from 22 to 36. Another height for a bowl therefore moves
        // the foot of its stem too.
        foreach (var (radius, z) in new[] { (17.0, 22.0), (9.5, 36.0) })
        {
            m.Next().Post(30, 30, 5, z - 14, z, Plain(Stone));
            m.Next().Post(30, 30, radius, z, z + 3, Plain(Stone));
            // The water starts inside the bowl and stands .6 above its rim, so that it can be
            // seen.
            m.Next().Post(30, 30, radius - 2.5, z + 2.4, z + 3.6, Ripples);
            for (int i = 0; i < 8; i++)
            {
                // The height also serves as a starting angle in radians. 22 is almost exactly 28
                // eighths of a turn, while 36 leaves about .66 over, so the upper jets do not line
                // up with the lower ones.
                double a = i * PI / 4 + z;
                m.Next();
                m.Blob(30 + Cos(a) * radius * .72, 30 + Sin(a) * radius * .72, z - 5, 1.5, 6.5, Water, 1);
            }
        }
        m.Next();
        m.Blob(30, 30, 45, 3, 7, Water, 1);
        return m;
    }

    public static Model Windmill()
    {
        var m = Square;
        m.Post(30, 32, 27, 0, 2, Plain(Stone));
        // Eight drums of height 6, each narrower by .9, make the tapering tower. The last ends at
        // 8 + 42 = 50, where the cap begins.
        for (int i = 0; i < 8; i++)
            m.Next().Post(30, 32, 21 - i * .9, 2 + i * 6, 8 + i * 6, Plain(White));
        m.Next().Box(25.6, 15.6, 2, 34.4, 20, 16, Plain(Wood)).Put(Front, 0, 0, "kkkkkkkkk/kWVWVWVWk/kWVWVWVWk/kWVWVWVWk/kWVWVWVWk/kWVWVWYWk/kWVWVWVWk/kWVWVWVWk/kWVWVWVWk/kWVWVWVWk/kWVWVWVWk/kWVWVWVWk");
        m.Next().Box(26.6, 17.4, 28, 33.4, 20, 35, Plain(Glass)).Put(Front, 0, 0, "small window");
        m.Next().Cone(30, 32, 18, 50, 66, RoofTiles(Red));
        // The sails stand before the tower, on the axle.
        m.Next().Box(29, 11, 45, 31, 22, 47, Plain(Wood));
        // The board is just the space the sails may fill. Its middle, x 30 and z 46, is the hub
        // that Sail counts from, and its half width of 28 holds arms of 27. Colour and cut-out ask
        // Sail about the same point, so they always agree.
        var sails = m.Next().Box(2, 10.4, 18, 58, 11.2, 74, (ref Hit h) => (h.Ramp, h.Tone) = Sail(h.X, h.Z) == 2 ? (Cream, h.Tone + 1) : (Wood, h.Tone));
        (sails.Hole, sails.NoShadow) = ((p, _) => Sail(p.X, p.Z) == 0, true);
        return m.Bush(10, 12, 5).Bush(50, 46, 5).Pot(44, 12, Blossom).Pot(16, 16, Yellow, 2);
    }

    /// <summary>Beams and slats 1, cloth 2, air 0.</summary>
    static int Sail(double x, double z)
    {
        for (int arm = 0; arm < 4; arm++)
        {
            // Turns the point into the arm's own directions: along is the distance from the hub
            // outwards, across the distance to its side. The extra fifth of a half turn sets the
            // cross aslant.
            double a = arm * PI / 2 + PI / 5, along = (x - 30) * Cos(a) + (z - 46) * Sin(a), across = (z - 46) * Cos(a) - (x - 30) * Sin(a);
            // Tested before the cloth, so the beam stays whole where the two overlap.
            if (along is > -1 and < 27 && Abs(across) < 1.3)
                return 1;
            // The cloth lies on one side of the beam only. A slat comes every 5 units and is 1.2
            // wide, and the outer edge past 6.4 is wood too. With across 3, along 12 leaves 1 and
            // gives a slat; along 14 leaves 3 and gives cloth.
            if (along is > 6 and < 27 && across is > 0 and < 7.6)
                return (along - 6) % 5 < 1.2 || across > 6.4 ? 1 : 2;
        }
        return 0;
    }

    public static Model RedGate()
    {
        var m = Square;
        m.Box(4, 22, 0, 56, 38, 2, Paving(Stone));
        foreach (double x in new[] { 12.0, 48.0 })
        {
            m.Next().Post(x, 30, 6, 2, 7, Plain(Ink, 1));
            m.Next().Post(x, 30, 4.4, 7, 46, Plain(Red));
        }
        m.Next().Box(6, 28.4, 34, 54, 31.6, 38, Plain(Red));
        // Fills the space between the two beams, from the lower one's top at 38 to the upper one's
        // foot at 46.
        m.Next().Box(27.6, 28, 38, 32.4, 32, 46, Plain(Red)).PutBoth(0, 1, "kkkkk/kYYYk/kYkYk/kYYYk/kkkkk");
        m.Next().Box(3, 27, 46, 57, 33, 50, Plain(Red));
        m.Next().Box(0, 26, 50, 60, 34, 54, Plain(Ink, 1));
        // A straw rope with paper streamers
        m.Next();
        // Seventeen pieces, both ends included. The rope hangs from 32 at x 14 and x 46 down to
        // 28.5 in the middle, where t (1 - t) is .25.
        for (int i = 0; i <= 16; i++)
        {
            double t = i / 16.0;
            m.Blob(14 + t * 32, 27, 32 - 14 * t * (1 - t), 2, 2, Tatami);
        }
        foreach (double x in new[] { 21.0, 30.0, 39.0 })
            m.Next().Box(x - 1.4, 26.4, 20, x + 1.4, 27, 27, Plain(White));
        return m.Bush(6, 10, 4).Bush(54, 50, 4.6);
    }

    /// <summary>Small, with a door for cats.</summary>
    public static Model Pyramid()
    {
        var m = Square;
        m.Box(1, 1, 0, 59, 59, 1, Plain(Sand));
        // Each step is 4.6 high and 2.8 further in on every side. The ninth ends at 5.6 + 36.8 =
        // 42.4, just where the golden tip starts; a change in the number of steps moves that
        // height.
        for (int i = 0; i < 9; i++)
            m.Next().Box(5 + i * 2.8, 5 + i * 2.8, 1 + i * 4.6, 55 - i * 2.8, 55 - i * 2.8, 5.6 + i * 4.6, (ref Hit h) =>
            {
                h.Ramp = Sand;
                // The tops keep their tone; on the sides one unit in eight is darkened as a joint.
                if (h.Side == Top || Wrap(Whole(h.U) + i % 2 * 4, 8) != 0)
                    return;
                h.Tone--;
            });
        m.Next().Roof(30.2 - 3, 30.2 - 3, 32.8, 32.8, 42.4, 5, 'x', 2.8, Plain(Yellow));
        m.Next().Box(25.6, 3.6, 1, 34.4, 8, 10, Plain(Sand, -1)).Put(Front, 1, 0, ".kkkkkk./kiiiiiik/kiyiiyik/kiiiiiik/kiiiiiik/kiiiiiik");
        foreach (var (x, y) in new[] { (10, 3), (51, 4) })
            m.Next().Box(x - 1.4, y - 1.4, 1, x + 1.4, y + 1.4, 12, Plain(Stone));
        return m;
    }

    public static Model IceCastle()
    {
        var m = Square;
        m.Box(2, 2, 0, 58, 58, 2, Plain(White));
        m.Next().Box(12, 14, 2, 48, 48, 24, Siding(Glass, 6)).Put(Front, 12, 0, "...kkkkkk.../..kggggggk../.kgggHgggGk./kggHgggggggk/kgHggggggggk/kgggggggHggk/kggggggHgggk/kggggggggggk/kggggggggggk/kggggggggggk")
            .Put(Front, 3, 11, "small window").Put(Front, 27, 11, "small window").Put(Right, 6, 9, "small window").Put(Right, 21, 9, "small window").Put(Back, 8, 9, "small window").Put(Back, 22, 9, "small window").Put(Left, 6, 9, "small window").Put(Left, 21, 9, "small window");
        // Battlements 4 wide with gaps of 2.4. The sixth runs from 44 to 48 and so ends flush with
        // the wall.
        for (int i = 0; i < 6; i++)
            m.Next().Box(12 + i * 6.4, 13, 24, 16 + i * 6.4, 16, 28, Plain(Glass));
        // The two front towers are 6 lower than the back ones. Each roof begins at its tower's
        // top, so the third number sets both.
        foreach (var (x, y, top) in new[] { (12, 46, 40), (48, 46, 40), (12, 14, 34), (48, 14, 34) })
        {
            m.Next().Post(x, y, 9, 2, top, Siding(Glass, 6));
            m.Next().Cone(x, y, 10.6, top, top + 15, Plain(Blue));
        }
        m.Next().Post(30, 32, 12, 24, 50, Siding(Glass, 6));
        m.Next().Cone(30, 32, 14, 50, 68, Plain(Blue));
        m.Next().Box(29.6, 31.6, 66, 30.6, 32.6, 76, Plain(White));
        m.Next().Box(30.6, 31.8, 70, 39, 32.4, 75, Plain(Red));
        return m;
    }

    /// <summary>A whole mountain for the pocket, with a town at its foot.</summary>
    public static Model PocketPeak()
    {
        var m = Square;
        m.Post(30, 30, 40, 0, 2, Plain(Palette.Leaf));
        foreach (var (x, y, r, top) in new[] { (30, 33, 34.0, 62.0), (16, 24, 19, 32), (44, 22, 20, 38) })
            m.Next().Cone(x, y, r, 2, top, (ref Hit h) =>
            {
                // Both lines scale with the peak and waver with the position, so they look uneven.
                // For the peak of 62, snow begins at about 39.7, give or take 4, and meadow ends
                // at about 14.9, give or take 2.4; the tones of snow are capped at 5.
                double snow = top * .64 + 4 * Sin(h.X * .7 + h.Y * .5), meadow = top * .24 + 2.4 * Sin(h.X * .5 - h.Y * .6);
                (h.Ramp, h.Tone) = h.Z > snow ? (White, Min(5, h.Tone + 1)) : h.Z < meadow ? (Palette.Leaf, h.Tone) : (Metal, h.Tone);
                // Reads the ramp chosen just above, so only bare rock gets the darker patches.
                if (h.Ramp == Metal && Hash(Whole(h.X + h.Y) / 4, Whole(h.Z) / 5, 3) % 6 == 0)
                    h.Tone--;
            }).Round = true;
        foreach (var (x, y, roof) in new[] { (16, 6, Red), (25, 3, Orange), (34, 5, Red), (7, 13, Blue) })
        {
            m.Next().Box(x, y, 2, x + 5, y + 5, 6, Plain(Cream)).Put(Front, 1, 0, "kk/kk").Put(Right, 1, 1, "kk");
            m.Next().Roof(x - .8, y - .8, x + 5.8, y + 5.8, 6, 4, 'x', 0, Plain(roof));
        }
        return m.Bush(46, 7, 3).Bush(52, 12, 2.6).Bush(5, 22, 2.6);
    }

    /// <summary>One club in each arm.</summary>
    public static Model GreatOctopus()
    {
        var m = Square;
        m.Post(30, 30, 38, 0, 2, Plain(Sand));
        for (int arm = 0; arm < 8; arm++)
        {
            // The .39 is close to half the step between arms, so the front, where the face is,
            // looks out between two arms.
            double a = arm * PI / 4 + .39;
            m.Next();
            for (int k = 0; k < 9; k++)
            {
                // The arm reaches from 9 to 24 units out while it thins. Its height grows with the
                // square of t, from 6 through 9.5 halfway to 20, so it lies low at first and curls
                // up at the end.
                double t = k / 8.0, reach = 9 + t * 15;
                m.Blob(30 + Cos(a) * reach, 30 + Sin(a) * reach, 6 + 14 * t * t, 5.4 - 3 * t, 5 - 2.8 * t, Red);
            }
            // The club stands at 24, the reach of the last piece, and its shaft from 12 to 34
            // passes the tip's height of 20.
            m.Next().Box(30 + Cos(a) * 24 - .5, 30 + Sin(a) * 24 - .5, 12, 30 + Cos(a) * 24 + .5, 30 + Sin(a) * 24 + .5, 34, Plain(Metal, -1));
            m.Blob(30 + Cos(a) * 24 + 1, 30 + Sin(a) * 24, 34, 2.4, 1.8, arm % 2 == 0 ? Yellow : Metal, 1);
        }
        m.Next();
        m.Blob(30, 30, 16, 18, 12, Red);
        m.Blob(30, 31, 34, 20, 19, Red);
        m.Next();
        foreach (double x in new[] { 23.4, 34.6 })
        {
            m.Blob(x, 18.6, 29, 4, 4.6, White, 1);
            m.Blob(x, 16.4, 28.6, 2, 2.6, Ink, -2);
        }
        m.Next();
        m.Blob(29, 16.4, 21.6, 3.6, 3, Red, 1);
        m.Blob(29, 14.6, 21.6, 1.8, 1.6, Ink, -1);
        // A captain's cap, for dignity
        m.Next().Post(30, 31, 12, 50, 53, Plain(Blue));
        m.Next().Post(30, 31, 14, 53, 57, Plain(White));
        return m;
    }

    /// <summary>Parked badly, its ladder out.</summary>
    public static Model Saucer()
    {
        var m = Square;
        foreach (var (x, y) in new[] { (14, 20), (44, 16), (32, 48) })
        {
            m.Next().Box(x - 1, y - 1, 0, x + 1, y + 1, 16, Plain(Metal));
            m.Next().Post(x, y, 4, 0, 1.6, Plain(Metal, -1));
        }
        m.Next();
        m.Ball(30, 30, 20, 37, 8, (ref Hit h) =>
        {
            // Maps the full circle to 6 to 18, so each whole number is a twelfth of a turn. The
            // added 12 keeps it positive, which makes the cast below round down and the colours
            // alternate evenly.
            double a = Atan2(h.Y - 30, h.X - 30) / PI * 6 + 12;
            // A lamp takes the first .4 of each twelfth, in the band from 18 to 21.4. An angle of
            // 0 gives 12.0: a lamp, and yellow because 12 is even.
            bool lamp = h.Z is > 18 and < 21.4 && a - Floor(a) < .4;
            (h.Ramp, h.Tone) = lamp ? ((int)a % 2 == 0 ? Yellow : Red, 4) : (Metal, h.Tone);
        }).Round = true;
        m.Next().Ball(30, 30, 25, 18, 14, Plain(Glass)).Round = true;
        m.Next();
        m.Blob(28, 26, 30, 4, 5, Palette.Leaf, 1);
        m.Next().Box(26, 3, 0, 27.4, 5, 16, Plain(Orange));
        m.Box(33, 3, 0, 34.4, 5, 16, Plain(Orange));
        // Four rungs, 4 units apart, overlap both rails by .4; the last ends at 15.4, below the
        // rails' top at 16.
        for (int i = 0; i < 4; i++)
            m.Next().Box(27, 3.4, 2 + i * 4, 33.4, 4.4, 3.4 + i * 4, Plain(Orange, 1));
        m.Next().Box(29.6, 29.6, 38, 30.6, 30.6, 46, Plain(Metal));
        m.Blob(30, 30, 47, 2.4, 2.4, Red);
        return m;
    }
}
