/*
 * Builds the club's larger buildings and grounds as models, out of boxes, posts, balls and roofs
 * placed in units of thirty to a tile, with y running from front to back and z upwards. Each
 * public method makes its own Model, adds solids to it and returns it; the class keeps no state
 * between calls. Special surfaces are private functions that receive a Hit by reference and set
 * its Ramp and Tone. They know nothing but coordinates, so RangeLawn has to repeat the places that
 * Range gives its flags. Range also hands its model to RangeNet, whose cut-outs depend on the
 * rotation.
 */
using static System.Math;

namespace Larkmoor.Pictures.Models;

/// <summary>Shops, practice grounds and lodgings of the club house.</summary>
public static class Facilities
{
    /// <summary>
    /// The door picture starts 25 units along a wall that begins at x 3, so at x 28. The awnings
    /// end at 23 and begin again at 38 to leave it clear, so moving the wall or the door means
    /// moving them as well.
    /// </summary>
    public static Model ProShop()
    {
        var m = new Model(2, 1);
        m.Plinth(Paving(Stone, 6));
        m.Box(3, 8, 1, 57, 28, 24, Siding(White, 4))
            .Put(Front, 3, 5, "kkkkkkkkkkkkkkkkkk/kHHGGGkGGGGGkGGGk/kHGGGGkGGRGGkGGgk/kGGPPGkGRRRGkBGgk/kGGPPGkGGRGGkBBgk/kGGPPGkGRRRGkBBgk/kkkkkkkkkkkkkkkkkk/VVVVVVVVVVVVVVVVVV")
            .Put(Front, 25, 0, "door").Put(Front, 39, 7, "kkkkkkkkkkkk/kHHGGkGGGGGk/kHGYYYYYGGgk/kGGYWWWYGggk/kGGGkWkGGggk/kkkkkkkkkkkk/VVVVVVVVVVVV")
            .Put(Right, 6, 8, "window").Put(Left, 6, 8, "window").Put(Back, 6, 8, "window").Put(Back, 16, 8, "window").Put(Back, 29, 0, "back door")
            .Put(Back, 42, 8, "window").Put(Left, 14, 8, "small window");
        m.Hedge(36, 28.4, 4);
        m.Next().Box(10, 28.2, 1, 15, 29.6, 6, Boards(Wood, 2));
        // The eaves at 23 lie one unit below the wall's top at 24, so wall and roof overlap and
        // leave no gap.
        m.Next().Roof(1, 6, 59, 30, 23, 13, 'x', 9, RoofTiles(Teal, 4, 6));
        m.Next().Awning(4, 3, 23, 8, 16, 20, 1.6, Front, Stripes(Teal, White, 3));
        m.Next().Awning(38, 3, 54, 8, 16, 20, 1.6, Front, Stripes(Teal, White, 3));
        m.Next().Box(21, 5, 24, 39, 7, 38, Plain(Cream, 1))
            .PutBoth(0, 0, "wwwwwwwwwwwwwwwwww/wCCCCRkCCCCCCCCCCw/wCCRRRkCCCCxxxCCCw/wRRRRRkCCCxXXXxCCw/wCCRRRkCCxXXxXXxCw/wCCCCRkCCxXXXXxxCw/wCCCCCkCCxXxXXXxCw/wCCCCCkCCCxXXXxCCw/wCCCCCkCCCCxxxCCCw/wCCCCCkCCCCCYCCCCw/wCCLLLLLLLLLYLLLCw/wCLLLLLLLLLLLLLLLw/wwwwwwwwwwwwwwwwww").Sign = true;
        m.Pot(22, 4, Blossom);
        m.Pot(38, 4, Yellow);
        m.Next().Post(55, 4, 3.2, 1, 9, Plain(Red));
        m.Next().Box(54, 4, 9, 54.8, 4.8, 13, Plain(Metal));
        m.Box(56, 4, 9, 56.8, 4.8, 14, Plain(Metal));
        return m;
    }

    /// <summary>
    /// The upper floor covers only x 24 to 54, which leaves flat roof on the left for the chimney
    /// and a ledge in front for the sign. Heights hang together: the lower walls end at 23, the
    /// slab spans 22 to 24, and upper floor, sign and chimney start at 24.
    /// </summary>
    public static Model Restaurant()
    {
        var m = new Model(2, 2);
        m.Plinth(Paving(Stone, 6));
        m.Box(4, 26, 1, 57, 57, 23, Brick(Cream))
            .Put(Front, 4, 0, "glass door").Put(Right, 4, 8, "window").Put(Right, 14, 8, "window").Put(Right, 23, 8, "small window")
            .Put(Left, 5, 8, "window").Put(Left, 17, 8, "window").Put(Back, 6, 8, "window").Put(Back, 17, 0, "back door").Put(Back, 30, 10, "vent")
            .Put(Back, 42, 8, "window").Put(Front, 18, 8, "window").Put(Front, 28, 8, "window").Put(Front, 38, 8, "window");
        m.Next().Box(3, 25, 22, 58, 58, 24, Plain(White));
        m.Next().Box(24, 34, 24, 54, 56, 40, Siding(Cream, 4))
            .Put(Front, 3, 4, "window").Put(Front, 12, 4, "window").Put(Front, 21, 4, "window").Put(Right, 3, 4, "window").Put(Right, 12, 4, "window")
            .Put(Back, 3, 4, "window").Put(Back, 12, 4, "window").Put(Back, 21, 4, "window").Put(Left, 3, 4, "window").Put(Left, 12, 4, "window");
        m.Next().Box(24, 57.5, 1, 29, 59.3, 6, Boards(Wood, 2));
        m.Next().Post(33, 58.3, 2.4, 1, 6, Plain(Blue));
        m.Hedge(8, 58.3, 3);
        // The roof reaches 3 units past the upper walls on all four sides: 21 to 57 over walls
        // from 24 to 54, and 31 to 59 over 34 to 56.
        m.Next().Roof(21, 31, 57, 59, 39, 14, 'x', 11, RoofTiles(Orange, 4, 6));
        m.Next().Awning(3, 20, 57, 26, 17, 22, 1.6, Front, Stripes(Orange, White, 4));
        m.Next().Box(5, 27, 24, 21, 29, 35, Plain(Yellow)).PutBoth(0, 1, "restaurant").Sign = true;
        m.Next().Box(8, 46, 24, 14, 52, 34, Brick(Red));
        m.Next().Box(7, 45, 34, 15, 53, 36, Plain(Stone));
        m.Parasol(14, 10, Red, White);
        m.Parasol(42, 10, Red, White);
        m.Pot(28, 17, Blossom);
        m.Pot(54, 18, Blossom);
        m.Pot(3.5, 3.5, Yellow);
        return m;
    }

    public static Model Range()
    {
        var m = new Model(2, 2);
        m.Box(.5, .5, 0, 59.5, 59.5, 1, RangeLawn);
        for (int i = 0; i < 4; i++)
        {
            // Bays repeat every 14.5 units, at offsets 0, 14.5, 29 and 43.5. The last mat then
            // ends at 56.5, inside the ground's edge at 59.5; a fifth bay would not fit.
            double x = i * 14.5;
            m.Next().Box(3 + x, 5, 1, 13 + x, 15, 1.8, Plain(Green, -1));
            // Dividers stand between bays, so four bays need three and the first gets none on its
            // left.
            if (i > 0)
                m.Next().Box(x, 4, 1, x + 1.2, 16, 7, Plain(Red));
            m.Next().Ball(10.5 + x, 12, 2.6, 1.2, 1.2, Plain(White, 1)).Round = true;
            m.Next().Post(5 + x, 16.8, 2.6, 1, 5, Plain(Yellow));
            m.Next().Ball(5 + x, 16.8, 5, 2.2, 1.8, Plain(White)).Round = true;
        }
        // RangeLawn paints its greens round these same two points, so a flag moved here must be
        // moved there too.
        foreach (var (x, y, flag) in new[] { (16, 38, Red), (44, 40, Yellow) })
        {
            m.Next().Box(x, y, 1, x + 1, y + 1, 18, Plain(White, 1));
            m.Next().Box(x + 1, y, 11, x + 9, y + .8, 18, Plain(flag));
        }
        m.Next();
        // The second argument gives x and y different numbers for the same ball. As long as Hash
        // is not negative, x stays within 5 to 54 and y within 24 to 53, past the stone floor and
        // short of the back net.
        for (int i = 0; i < 16; i++)
            m.Ball(5 + Hash(i, 1) % 50, 24 + Hash(i, 2) % 30, 1.6, 1.1, 1.1, Plain(White, 1)).Round = true;
        RangeNet(m);
        return m;
    }

    static void RangeLawn(ref Hit h)
    {
        // Set before the side test, so that the edges of the slab are coloured too and not just
        // its top.
        h.Ramp = Fairway;
        if (h.Side != Side.Top)
            return;
        // The distance to the nearer of the two flags, so one pair of limits serves both greens.
        double target = Min(Sqrt((h.X - 16) * (h.X - 16) + (h.Y - 38) * (h.Y - 38)), Sqrt((h.X - 44) * (h.X - 44) + (h.Y - 40) * (h.Y - 40)));
        // The first test that holds decides. Up to y 20 lies stone, with a joint wherever whole x
        // is a multiple of 15 and a darker edge past 18.5. Then come the greens, tone 4 within 4.5
        // and tone 2 out to 7, and last the mown stripes, 8 units deep. At y 30, 10 / 8 gives 1,
        // which is odd, so tone 4; at y 37, 17 / 8 gives 2, so tone 3.
        if (h.Y < 20)
            (h.Ramp, h.Tone) = (Stone, Wrap(Whole(h.X), 15) == 0 ? 3 : h.Y > 18.5 ? 2 : 4);
        else if (target < 7)
            (h.Ramp, h.Tone) = (Green, target < 4.5 ? 4 : 2);
        else
            h.Tone = (Whole(h.Y - 20) / 8 & 1) == 0 ? 3 : 4;
    }

    /// <summary>Nets and posts between viewer and guests stay low.</summary>
    static void RangeNet(Model m)
    {
        // The left side is nearest the viewer at turns 1 and 2, the back at 2 and 3, so at turn 2
        // both must be cut low.
        static bool NearLeft(int turns) => turns is 1 or 2;
        static bool NearBack(int turns) => turns is 2 or 3;

        foreach (var (x0, y0, x1, y1) in new[] { (1.0, 58.0, 59.0, 58.4), (1.2, 22.0, 1.6, 58.0) })
        {
            // The white band and the part that the hole function leaves whole are the same strip:
            // V 30 on a box that starts at z 1 is z 31. Change both limits together.
            var net = m.Next().Box(x0, y0, 1, x1, y1, 32, (ref Hit h) => (h.Ramp, h.Tone) = (h.V > 30 ? White : Green, 4));
            net.NoShadow = net.Thin = true;
            // True means cut away. The function is asked with the rotation, so one model serves
            // all four views.
            net.Hole = (p, turns) =>
            {
                // One of x and y hardly changes along each net, so their sum counts along either
                // of them and one formula draws both meshes.
                int u = Whole(p.X + p.Y), v = Whole(p.Z);
                // On a near side everything above 10.2 is cut away, and the strip from 9 to 10.2
                // stays solid as the upper edge of the lowered net.
                if (p.Z > 9 && (p.X < 2 ? NearLeft(turns) : NearBack(turns)))
                    return p.Z > 10.2;
                // What remains are two sets of diagonal strands, 8 units apart, where u + v or u -
                // v is a multiple of 8.
                return p.Z < 31 && Wrap(u + v, 8) != 0 && Wrap(u - v, 8) != 0;
            };
        }
        // The corner post at (1, 57.5) belongs to both nets, so it is shortened only at turn 2,
        // when both are near; at turns 1 and 3 it still carries the net that stays high.
        foreach (var (x, y) in new[] { (1, 57.5), (20, 57.5), (39, 57.5), (57.8, 57.5), (1, 39), (1, 21) })
            m.Next().Box(x, y, 0, x + 1.2, y + 1.2, 34, Plain(Teal)).Hole = (p, turns) =>
                p.Z > 11 && (x < 2 && y > 50 ? NearLeft(turns) && NearBack(turns) : x < 2 ? NearLeft(turns) : NearBack(turns));
    }

    public static Model HotSpring()
    {
        var m = new Model(2, 2);
        m.Plinth(Paving(Stone, 5));
        m.Box(5, 33, 1, 55, 57, 21, Siding(Wood, 4))
            .Put(Front, 17, 0, "sliding door").Put(Front, 4, 8, "wwwwwwwww/wCwCwCwCw/wCwCwCwCw/wCwCwCwCw/wwwwwwwww")
            .Put(Front, 35, 8, "wwwwwwwww/wCwCwCwCw/wCwCwCwCw/wCwCwCwCw/wwwwwwwww")
            .Put(Right, 7, 8, "wwwwwwwww/wCwCwCwCw/wCwCwCwCw/wCwCwCwCw/wwwwwwwww")
            .Put(Left, 7, 8, "wwwwwwwww/wCwCwCwCw/wCwCwCwCw/wCwCwCwCw/wwwwwwwww").Put(Back, 6, 8, "wwwwwwwww/wCwCwCwCw/wCwCwCwCw/wCwCwCwCw/wwwwwwwww")
            .Put(Back, 21, 0, "back door").Put(Back, 36, 8, "wwwwwwwww/wCwCwCwCw/wCwCwCwCw/wCwCwCwCw/wwwwwwwww");
        m.Hedge(38, 58.2, 4);
        m.Next().Roof(1, 29, 59, 60, 20, 15, 'x', 10, RoofTiles(Blue, 4, 4));
        // The ridge cap follows from the roof above: x 11 to 49 is 1 + 10 to 59 - 10, y 44.5 is
        // halfway between 29 and 60, and the ridge at 20 + 15 = 35 lies within 34 to 37.
        m.Next().Box(11, 43.5, 34, 49, 45.5, 37, Plain(Blue, 1));
        // The curtain hangs just before the wall at y 33 and starts at x 22, the wall's 5 plus the
        // door's offset of 17.
        m.Next().Box(22, 31.5, 12.5, 34, 32, 19, Plain(Blue)).Put(Front, 0, 0, "blue curtain");
        m.Next().Box(24, 28, 27, 36, 30, 38, Plain(White)).PutBoth(0, 1, "bath").Sign = true;
        m.Next().Post(28, 14.5, 24.5, 1, 2.2, BathWater, 17.5);
        m.Next();
        for (int i = 0; i < 17; i++)
        {
            // Seventeen equal steps close the ring, on an oval of 18 by 12.5 round the same centre
            // as the water.
            double a = i * PI * 2 / 17;
            double r = 3.2 + (Hash(i, 7) % 3) * .7;
            m.Ball(28 + Cos(a) * 18, 14.5 + Sin(a) * 12.5, 2, r, r, Plain(Metal)).Round = true;
            m.Next();
        }
        m.Box(48, 3, 1, 51, 6, 7, Plain(Metal));
        m.Next().Box(47, 2, 7, 52, 7, 11, Plain(Metal)).Put(Front, 1, 1, "YYY/YYY").Put(Right, 1, 1, "YYY/YYY");
        m.Next().Roof(45.5, .5, 53.5, 8.5, 11, 4, 'x', 3.5, Plain(Metal));
        m.Next().Box(0.8, 4, 1, 2, 32, 12, BambooFence);
        m.Next();
        m.Bush(55, 24, 7);
        m.Bush(5, 3, 5);
        return m;
    }

    static void BathWater(ref Hit h)
    {
        h.Ramp = Water;
        // The axes are turned by an eighth, so the glints lie diagonally. At x 30, y 14, a is 44
        // and b is 8; the bright test then looks at cell (8, 8) and the dark one at (11, 8), and
        // bright wins where both hold.
        int a = Whole(h.X + h.Y), b = Whole((h.X - h.Y) / 2);
        if (h.Side == Side.Top)
            h.Tone = Hash(a / 5, b, 3) % 5 == 0 ? 5 : Hash(a / 4, b, 5) % 4 == 0 ? 3 : 4;
    }

    static void BambooFence(ref Hit h)
    {
        // The height picks the rail or the canes; the darker line at every third unit comes
        // afterwards and so crosses the rail as well.
        h.Ramp = h.V is > 8 and < 9.5 ? Wood : Tatami;
        if (Wrap(Whole(h.U), 3) == 0)
            h.Tone--;
    }

    public static Model Lodge()
    {
        var m = new Model(3, 2);
        m.Plinth(Paving(Stone, 6));
        const string window = "kkkkkkkkk/kHHGkGGGk/kHGGkGGgk/kGGGkGggk/kkkkkkkkk/kGGGkGGgk/kGGgkGggk/kkkkkkkkk/VVVVVVVVV";
        // Kept in a variable because pictures are added in several loops and their offsets count
        // from this wall; b does the same for the upper floor.
        var a = m.Box(5, 20, 1, 85, 55, 22, Brick(Stone));
        foreach (int u in new[] { 5, 18, 54, 67 })
            a.Put(Front, u, 7, window);
        a.Put(Front, 34, 0, "glass door");
        foreach (int u in new[] { 4, 21 })
            a.Put(Right, u, 7, window).Put(Left, u, 7, window);
        foreach (int u in new[] { 6, 20, 48, 64 })
            a.Put(Back, u, 7, window);
        a.Put(Back, 34, 0, "back door");
        m.Next().Box(3, 17, 22, 87, 57, 24, Plain(Wood, 1));
        var b = m.Next().Box(5, 20, 24, 85, 55, 42, Siding(Cream, 99));
        // Offset 5 on a wall that starts at z 24 puts the windows' lower edge at 29, just clear of
        // the balcony boards that end at 28. The extra window at 36 fills the place above the
        // door.
        foreach (int u in new[] { 5, 18, 36, 54, 67 })
            b.Put(Front, u, 5, window).Put(Back, u, 5, window);
        foreach (int u in new[] { 4, 21 })
            b.Put(Right, u, 5, window).Put(Left, u, 5, window);
        m.Next();
        foreach (int x in new[] { 5, 31, 48, 84 })
            m.Box(x, 19.6, 24, x + 1, 20, 42, Plain(Wood));
        m.Next().Box(4, 17.2, 24, 34, 18, 28, Boards(Wood, 2));
        m.Next().Box(53, 17.2, 24, 86, 18, 28, Boards(Wood, 2));
        m.Next().Roof(1, 15, 89, 59, 41, 15, 'x', 16, RoofTiles(Purple, 4, 6));
        // Must match the roof: 17 to 73 is 1 + 16 to 89 - 16, y 37 is the middle of 15 and 59, and
        // the ridge is at 41 + 15 = 56.
        m.Next().Box(17, 36, 55, 73, 38, 58, Plain(Purple, 1));
        m.Next().Awning(31, 9, 52, 20, 19, 23, 2, Front, RoofTiles(Purple, 4, 4));
        m.Next();
        foreach (int x in new[] { 32, 50 })
            m.Box(x, 10, 1, x + 1.4, 11.4, 19, Plain(Wood));
        m.Next().Box(33, 14, 30, 51, 16, 42, Plain(Blue))
            .PutBoth(0, 0, "yyyyyyyyyyyyyyyyyy/ybbbbbbbbbbbbbbbby/ybbYYbbbbbbbbXbbby/ybYYbbbbXbbbbbbbby/ybYYbbbbbbbbbbbbby/ybbYYYbbbbbbbbbbby/ybbbbbXXXbbbbbbbby/ybWbbbXXXRRRRRRbby/ybWWWWWWWWWWWWWWby/ybWbbbbbbbbbbbbWby/ybbbbbbbbbbbbbbbby/yyyyyyyyyyyyyyyyyy").Sign = true;
        // The gap between 23 and 60 keeps the bushes away from the porch, which spans x 31 to 52.
        foreach (int x in new[] { 9, 16, 23, 60, 67, 74, 81 })
            m.Bush(x, 15, 4.6);
        m.Pot(28, 8, Blossom);
        m.Pot(55, 8, Yellow);
        m.Next().Box(70, 4, 1, 82, 8, 5, Boards(Wood, 3));
        m.Next().Box(70, 8, 1, 82, 9, 9, Boards(Wood, 3));
        return m;
    }
}
