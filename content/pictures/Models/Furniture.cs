/*
 * Builds the indoor furniture and games as small models, one public method for each. A method
 * makes a Model sized in tiles of thirty units, adds solids and returns it; where the last call
 * already returns the model, the whole chain is returned. Ball with a single radius and a ramp
 * comes from House and sets Round itself, while Ball with two radii and a material leaves that to
 * its caller. The two tables share Stool and Gingham; other special surfaces are painted by
 * functions written in place.
 */
namespace Larkmoor.Pictures.Models;

/// <summary>
/// What stands in the open inside the club house. Guests stop in the middle of a tile, so things keep to its far edge and
/// nothing near the viewer is high.
/// </summary>
public static class Furniture
{
    /// <summary>A bench under a clock.</summary>
    public static Model MeetingBench()
    {
        var m = new Model(1, 1);
        foreach (int x in new[] { 6, 22 })
            m.Next().Box(x, 20, 0, x + 2, 26, 5, Plain(Metal));
        m.Next().Box(4, 19.4, 5, 26, 25, 6.5, Boards(Wood, 3));
        m.Next().Box(4, 25.4, 8, 26, 26.4, 12.6, Boards(Wood, 99));
        m.Next().Box(14.2, 27, 0, 15.8, 28.6, 26, Plain(Teal));
        // The clock is centred on its post: 9.6 to 20.4 and 14.2 to 15.8 both have their middle at
        // x 15.
        m.Next().Box(9.6, 26.4, 24, 20.4, 28.8, 35, Plain(Teal)).PutBoth(0, 0, "TTTTTTTTTTT/TTXXXXXXXTT/TXXXX#XXXXT/TXXXX#XXXXT/TXXXX#XXXXT/TXXXX###XXT/TXXXXXXXXXT/TXXXXXXXXXT/TXXXXXXXXXT/TTXXXXXXXTT/TTTTTTTTTTT");
        return m;
    }

    /// <summary>
    /// Adds a leg up to z 4 and a seat that starts exactly there. It calls Next before each part,
    /// so a caller need not do so first.
    /// </summary>
    static void Stool(Model m, double x, double y, Ramp ramp)
    {
        m.Next().Post(x, y, 2, 0, 4, Plain(Wood));
        m.Next().Post(x, y, 4.6, 4, 5.4, Plain(ramp));
    }

    static void Gingham(ref Hit h)
    {
        // The top is measured by position and the sides by their own U and V, so that the checks
        // run on over every face. Each direction has bands 2 units wide: where both bands meet the
        // cloth is red, where one passes it is pink, elsewhere white. At x 25, y 9 both remainders
        // are 1, so red; at x 27 the first is 3, so pink. The tone is kept, which leaves the
        // shading alone.
        bool a = Wrap(Whole(h.Side == Top ? h.X : h.U), 4) < 2, b = Wrap(Whole(h.Side == Top ? h.Y : h.V), 4) < 2;
        (h.Ramp, h.Tone) = a && b ? (Red, h.Tone) : a || b ? (Blossom, h.Tone) : (White, h.Tone);
    }

    /// <summary>The seats are the middles of its two tiles.</summary>
    public static Model TableForTwo()
    {
        var m = new Model(2, 1);
        Stool(m, 15, 15, Red);
        Stool(m, 45, 15, Red);
        m.Next().Post(30, 15, 2.4, 0, 8, Plain(Wood));
        m.Next().Box(24, 8, 8, 36, 22, 10, Gingham);
        m.Next().Post(30, 17, 1.6, 10, 13.6, Plain(Glass));
        return m.Next().Ball(30, 17, 15, 2, Blossom, 1).Next();
    }

    public static Model TableForFour()
    {
        var m = new Model(2, 2);
        // The four points are the middles of the four tiles, 15 and 45 each way, with the table on
        // the corner they share at (30, 30).
        foreach (var (x, y) in new[] { (15, 15), (45, 15), (15, 45), (45, 45) })
            Stool(m, x, y, Teal);
        m.Next().Post(30, 30, 5, 0, 8, Plain(Wood));
        m.Next().Post(30, 30, 17, 8, 10, Gingham);
        m.Next().Post(30, 30, 3, 10, 12, Plain(White));
        return m.Next().Ball(30, 30, 14, 3, Yellow, 1).Ball(28, 32, 13.4, 2, Red).Ball(32, 29, 13.4, 2, Palette.Leaf).Next();
    }

    /// <summary>Green velvet, one cushion.</summary>
    public static Model Sofa()
    {
        var m = new Model(1, 1);
        m.Next().Box(3, 9, 1, 27, 20, 5.4, Plain(Palette.Leaf));
        m.Next().Box(3, 20, 1, 27, 24, 14, Boards(Palette.Leaf, 6));
        // The arms start at y 9 with the seat and end at 24 with the back, and overlap the seat's
        // ends by 1.6 units, so no gap opens between them.
        foreach (double x in new[] { 1.4, 25.4 })
            m.Next().Box(x, 9, 1, x + 3.2, 24, 9, Plain(Palette.Leaf));
        m.Next().Box(18, 17.6, 5.4, 24, 20, 10.6, Plain(Yellow));
        return m;
    }

    /// <summary>The cup lies on the second tile.</summary>
    public static Model PuttingMat()
    {
        var m = new Model(2, 1);
        m.Box(3, 7, 0, 57, 23, 1.2, (ref Hit h) =>
        {
            h.Ramp = Palette.Green;
            if (h.Side != Top)
                return;
            double cup = Math.Sqrt((h.X - 49) * (h.X - 49) + (h.Y - 15) * (h.Y - 15));
            (h.Ramp, h.Tone) = cup < 2 ? (Ink, 0) : cup < 3.2 ? (Metal, 4) : h.Y is < 8.4 or > 21.6 ? (White, 4) : (Palette.Green, Whole(h.X) / 8 % 2 == 0 ? 3 : 4);
        });
        m.Next().Box(48.6, 14.6, 1, 49.4, 15.4, 16, Plain(White));
        m.Next().Box(49.4, 14.8, 10, 55, 15.2, 16, Plain(Red));
        return m.Next().Ball(22, 12, 2.4, 1.2, White, 1).Next();
    }

    /// <summary>Hit from the first tile into the net behind the second. From the near side the net stays low.</summary>
    public static Model DrivingBay()
    {
        // The net stands at the right end, which is nearest the viewer at turns 0 and 3.
        static bool Near(int turns) => turns is 0 or 3;

        var m = new Model(2, 1);
        // Sides are fairway with their own shading. On top the first tile is stone with a joint
        // every 10 units, and from x 29 on there is striped grass.
        m.Box(1, 1, 0, 59, 29, 1, (ref Hit h) => (h.Ramp, h.Tone) = h.Side != Top ? (Palette.Fairway, h.Tone) : h.X < 29 ? (Stone, Wrap(Whole(h.X), 10) == 0 ? 3 : 4) : (Palette.Fairway, Whole(h.X) / 8 % 2 == 0 ? 3 : 4));
        m.Next().Box(6, 8, 1, 24, 22, 1.8, Plain(Palette.Green, -1));
        m.Next().Ball(19, 15, 3, 1.2, White, 1);
        // The machine talks while it serves.
        m.Next().Box(4, 23, 1, 12, 28, 12, Plain(Orange)).Put(Front, 1, 3, "#..#../....../######/#kkkk#/######");
        m.Next().Ball(8, 25.4, 14, 3, White);
        m.Next().Box(44, 14, 1, 45, 15, 14, Plain(White));
        m.Next().Box(45, 14.2, 8, 51, 14.8, 14, Plain(Yellow));
        // The posts are cut above 10 in the same views as the net, which would otherwise hang
        // lower than its own posts.
        foreach (double y in new[] { 1.4, 27.4 })
            m.Next().Box(57, y, 1, 58.2, y + 1.2, 32, Plain(Teal)).Hole = (p, turns) => Near(turns) && p.Z > 10;
        var net = m.Next().Box(57.4, 2, 1, 57.8, 28, 30, (ref Hit h) => (h.Ramp, h.Tone) = (h.V > 28 ? White : Palette.Green, 4));
        net.Thin = net.NoShadow = true;
        // The condition covers both parts before the question mark: near and above 9, only the
        // edge up to 10.2 stays. In every other case the mesh is drawn up to 29, with diagonal
        // strands 6 units apart. X hardly changes along this net, so y alone counts along it.
        net.Hole = (p, turns) => Near(turns) && p.Z > 9 ? p.Z > 10.2 : p.Z < 29 && Wrap(Whole(p.Y + p.Z), 6) != 0 && Wrap(Whole(p.Y - p.Z), 6) != 0;
        return m;
    }

    public static Model CheerStand()
    {
        var m = new Model(1, 1);
        m.Box(3, 19, 0, 27, 23, 4, Boards(Red, 6));
        m.Next().Box(3, 23, 0, 27, 28, 8, Boards(Red, 6));
        // Each flag needs 7 units to the right of its x, one for the pole and six for the cloth.
        // The last, at 23, ends at 30, the very edge of the tile.
        foreach (var (x, ramp) in new[] { (4.0, Yellow), (13.6, Blue), (23.0, Palette.Leaf) })
        {
            m.Next().Box(x, 26, 8, x + 1, 27, 32, Plain(Wood));
            m.Next().Box(x + 1, 26.2, 23, x + 7, 26.8, 31, Plain(ramp)).PutBoth(2, 3, "X.X/.X./X.X");
        }
        m.Next().Ball(20, 20.6, 6, 2.2, White).Ball(18.6, 20, 6, 1.6, Orange);
        return m.Next();
    }

    /// <summary>It has googly eyes.</summary>
    public static Model PottedFern()
    {
        var m = new Model(1, 1);
        m.Post(15, 15, 6, 0, 9, Plain(Blue));
        m.Next().Post(15, 15, 7, 9, 11, Plain(Blue, 1));
        for (int frond = 0; frond < 9; frond++)
        {
            // Nine fronds at equal angles; each gets its own Next before its eight balls.
            double a = frond * Math.PI * 2 / 9;
            m.Next();
            for (int k = 0; k < 8; k++)
            {
                // Divided by 7.0 and not 7, since whole-number division would give 0 for all but
                // the last ball.
                double t = k / 7.0;
                // The height rises and falls along the frond: 12 at the pot, 17.4 at t = .6, and
                // 15 at the tip. Both radii shrink towards the tip, and the first three balls,
                // with t up to about .29, are a tone darker.
                m.Ball(15 + Math.Cos(a) * t * 10, 15 + Math.Sin(a) * t * 10, 12 + 18 * t - 15 * t * t, 3 - t * 1.4, 2.2 - t, Plain(Palette.Leaf, t < .3 ? -1 : 0)).Round = true;
            }
        }
        m.Next().Ball(15, 15, 17, 5.4, Palette.Leaf);
        // Each pupil lies 1.6 units nearer the front than its white, and .4 to the right.
        foreach (double x in new[] { 12.0, 17.4 })
            m.Next().Ball(x, 11.4, 19, 2.5, White, 1).Ball(x + .4, 9.8, 18.6, 1.2, Ink, -2);
        return m.Next();
    }

    public static Model GoldfishBowl()
    {
        var m = new Model(1, 1);
        m.Box(9, 18, 0, 21, 28, 11, Boards(Wood, 4));
        m.Next().Box(8, 17, 11, 22, 29, 12.4, Plain(Wood, 1));
        m.Next().Ball(15, 23, 18.6, 10.4, 7.4, (ref Hit h) =>
        {
            // Sand, water and air; a goldfish looks out on each side
            double turn = Math.Atan2(h.Y - 23, h.X - 15) + Math.PI, along = (turn % (Math.PI / 2) - Math.PI / 4) * 7, up = Math.Abs(h.Z - 18);
            // The first half is the body, 1.9 high at along -.8 and thinner to both ends; the
            // second is the tail, which widens from .3 at 1 to 2.1 at 3.4. The fish is chosen
            // before sand, water and air, and stays within the water between 14.6 and 21.4.
            bool fish = along is > -3 and < 1.4 && up < 1.9 - Math.Abs(along + .8) * .45 || along is >= 1 and < 3.4 && up < (along - .6) * .75;
            (h.Ramp, h.Tone) = fish ? (Orange, 3) : h.Z > 21.4 ? (Glass, 5) : h.Z < 14.6 ? (Sand, 4) : (Water, 4);
        }).Round = true;
        m.Next().Post(15, 23, 7, 23, 24.4, Plain(Glass, 2));
        return m;
    }

    /// <summary>Steps, and a brass telescope on the top one.</summary>
    public static Model Lookout()
    {
        var m = new Model(1, 1);
        m.Box(3, 3, 0, 27, 27, 2, Boards(Wood, 5));
        m.Next().Box(3, 19, 2, 27, 27, 7, Boards(Wood, 5));
        foreach (var (x, y) in new[] { (12.6, 21.0), (17.4, 21.0), (15.0, 25.0) })
            m.Next().Box(x, y, 7, x + 1, y + 1, 20, Plain(Metal));
        m.Next();
        // Nine balls in a slanting row form the tube. Each is 1.1 further back, 1.25 higher and
        // .16 larger than the one before, and the last is the lens.
        for (int i = 0; i < 9; i++)
            m.Ball(15.4, 19 + i * 1.1, 20 + i * 1.25, 2 + i * .16, 2 + i * .16, Plain(i == 8 ? Glass : Yellow)).Round = true;
        foreach (double x in new[] { 3.0, 26.0 })
            m.Next().Box(x, 26, 7, x + 1, 27, 16, Plain(Wood));
        m.Next().Box(3, 26.2, 14.6, 27, 26.8, 15.6, Plain(Wood, 1));
        return m;
    }
}
