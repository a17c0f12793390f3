/*
 * Builds the picture models of shops on a floor 60 units wide and 60 deep by stacking simple
 * solids. x runs along the front, y from front to back and z upwards, and building starts at 1,
 * the top of the plinth. A builder reads Floor, adds walls, roof and furniture to that one mutable
 * model and returns it; HotSpring alone passes the call on to Facilities. Next() closes one thing
 * and opens another, so shapes added without it belong to the thing before. Put paints the solid
 * made just before it in the chain.
 */
namespace Larkmoor.Pictures.Models;

/// <summary>Houses on 2 x 2 tiles. Their front tiles stay open for tables, pots and queues.</summary>
public static class LargeShops
{
    /// <summary>
    /// An arrow property, so each read builds a new model. Read it once per shop and keep it in a
    /// local; a second read gives a second, empty floor.
    /// </summary>
    static Model Floor => new Model(2, 2).Plinth(Paving(Stone));

    /// <summary>
    /// Seven rows of twelve letters, parted by slashes, one letter per unit of wall. At offset 4 it
    /// covers 4 to 16 and at offset 36 it covers 36 to 48, which leaves the middle to the door at
    /// 21.
    /// </summary>
    const string window = "kkkkkkkkkkkk/kHHGGkGGGGgk/kHGGGkGGGggk/kGGGGkGGgggk/kGGGgkGggggk/kkkkkkkkkkkk/VVVVVVVVVVVV";

    public static Model CurryKitchen()
    {
        var m = Floor;
        m.Walls(24, 23, Siding(Yellow)).Put(Front, 21, 0, "glass door").Put(Front, 4, 7, window).Put(Front, 36, 7, window);
        m.Flat(21, 23, Orange);
        // Domes like upturned pots
        foreach (var (x, y, r) in new[] { (30.0, 42.0, 18.0), (14, 42, 10), (46, 42, 10) })
        {
            m.Next().Post(x, y, r, 26, 29, Plain(Cream));
            m.Next().Ball(x, y, 29, r, r * .8, Plain(Orange)).Round = true;
            // With r = 18 the ball tops out at 29 + 14.4 = 43.4 and the spike runs from 40.6 to
            // 47.4. It starts inside the ball, so no gap opens, and it ends 4 above the dome for
            // any r.
            m.Next().Box(x - .5, y - .5, 28 + r * .7, x + .5, y + .5, 33 + r * .8, Plain(Yellow));
        }
        m.Next().Awning(3, 18, 57, 24, 16, 20, 1.6, Front, Stripes(Red, Yellow, 4));
        // Copper pots on the stove, a rope for the queue
        m.Counter(33, 56, 15, Stone, 7);
        // The pots stand at 8.4, which is 1.4 above the last number given to Counter. Raise the
        // counter and these heights must rise with it.
        foreach (double x in new[] { 37.0, 44.6, 52.0 })
        {
            m.Next().Post(x, 13, 4, 8.4, 13, Plain(Orange, -1));
            m.Next().Post(x, 13, 3, 13, 13.6, Plain(Yellow, -1));
        }
        for (int i = 0; i < 4; i++)
        {
            m.Next().Post(6 + i * 7, 8, 1.4, 1, 9, Plain(Yellow));
            // Four posts need three ropes. Rope 1 runs from 13 to 20, from its own post to the
            // next; a fourth would end at 34, where no post stands.
            if (i < 3)
                m.Next().Box(6 + i * 7, 7.7, 6, 13 + i * 7, 8.3, 7, Plain(Red)).Thin = true;
        }
        return m.Board(21, 19, 26, Goods.Sign(7), Orange);
    }

    /// <summary>Silver domes on the roof's corners, lamps at the door.</summary>
    public static Model GrandDiner()
    {
        var m = Floor;
        m.Walls(22, 26, Brick(White)).Put(Front, 21, 0, "glass door").Put(Front, 4, 8, window).Put(Front, 36, 8, window);
        // Fills the step from 26, where the walls end, to 28.5, where the roof begins. Move one of
        // the three heights and the others must follow.
        m.Next().Box(3, 20, 26, 57.5, 58.5, 28.5, Plain(Yellow));
        m.Next().Roof(4, 21, 56, 58, 28.5, 15, 'x', 16, RoofTiles(Purple));
        m.Next().Box(21, 14, 20, 39, 22, 22, Plain(Yellow));
        // The .7 puts the posts at 22.3 and 37.7, mirrored about the middle at 30. They end at 20,
        // just under the slab over the door.
        foreach (double x in new[] { 21.6, 37.0 })
            m.Next().Post(x + .7, 15, 2.2, 1, 20, Plain(White));
        m.Board(21, 18, 30, Goods.Sign(9), Purple);
        // A red carpet, and tables under white cloths
        m.Next().Box(25, 1, 1, 35, 22, 1.4, Plain(Red));
        foreach (var (x, y) in new[] { (12, 9), (48, 9) })
        {
            m.Next().Post(x, y, 7, 1, 7, Plain(White));
            m.Next().Ball(x, y, 7.4, 3.6, 3, Plain(Metal, 1)).Round = true;
            // The dome below tops out at 7.4 + 3 = 10.4, so a knob centred at 10.6 is half sunk
            // into it and does not float.
            m.Next().Ball(x, y, 10.6, .9, Yellow, 1);
        }
        return m.Pot(20, 19, White).Pot(40, 19, White, 2);
    }

    public static Model Boutique()
    {
        var m = Floor;
        m.Walls(22, 24, Siding(Blossom)).Put(Front, 21, 0, "glass door").Put(Front, 3, 3, "kkkkkkkkkkkkkkk/kHHGGGGGGGGGGgk/kHGGsGGGGGsGGgk/kGGTTTGGGRRRGgk/kGTTTTTGRRRRRgk/kGGTTTGGGRRRGgk/kGGTTTGGGRRRGgk/kGGwwwGGGyyyGgk/kGGwGwGGGyGyGgk/kkkkkkkkkkkkkkk")
            .Put(Front, 35, 3, "kkkkkkkkkkkkkkk/kHHGGGGGGGGGGgk/kHGGsGGGGGsGGgk/kGGUUUGGGBBBGgk/kGUUUUUGBBBBBgk/kGGUUUGGGBBBGgk/kGGPPPGGGBBBGgk/kGPPPPPGGwwwGgk/kGPPPPPGGwGwGgk/kkkkkkkkkkkkkkk");
        m.Next().Box(3, 21, 24, 57, 58, 26, Plain(White));
        // The upper storey stands on the band that ends at 26 and is set back from the edges, so
        // all four of its sides get windows.
        m.Next().Box(14, 30, 26, 46, 54, 38, Siding(White)).Put(Front, 4, 2, "window").Put(Front, 21, 2, "window").Put(Back, 4, 2, "window").Put(Back, 21, 2, "window").Put(Right, 8, 2, "window").Put(Left, 8, 2, "window");
        m.Next().Roof(11, 27, 49, 57, 38, 12, 'x', 13, RoofTiles(Blossom));
        m.Next().Awning(3, 16, 57, 22, 17, 21, 1.6, Front, Stripes(Blossom, White, 4));
        m.Board(21, 18, 26, Goods.Sign(16), Blossom);
        // A mirror in the open
        m.Next().Box(46, 8, 1, 55, 9.4, 18, Plain(Yellow)).Put(Front, 1, 1, "gGGGGGg/GHHGGGG/GHGGGGG/HGGGGGG/GGGGGGG/GGGGGGH/GGGGGHH/GGGGHHG/GGGGHGG/GGGGGGG/GGGGGGG/GGGGGGG/GGGGGGG/gGGGGGg");
        return m.Pot(6, 8, Blossom).Pot(20, 12, White, 2).Pot(40, 12, White, 3).Pot(12, 5, Red, 4);
    }

    /// <summary>The forge glows under its own chimney.</summary>
    public static Model ClubMaker()
    {
        var m = Floor;
        m.Walls(24, 22, Brick(Stone)).Put(Front, 5, 0, "door").Put(Front, 18, 7, window).Put(Front, 35, 7, window);
        m.Tiled(20, 21, 15, Metal);
        m.Next().Box(40, 8, 1, 56, 20, 13, Brick(Metal)).Put(Front, 3, 2, "..kkkkkk../.kiiiiiik./kiioooiiik/kiooYYooik/koYYnnYYok/koYnnnnYok");
        m.Next().Box(44, 12, 13, 52, 19, 46, Brick(Metal));
        m.Next().Box(43, 11, 46, 53, 20, 48.4, Plain(Stone));
        // Anvil on its block, a barrel of clubs, the bench
        m.Next().Post(30, 9, 5, 1, 5, Plain(Wood));
        m.Next().Box(26, 7.4, 5, 34, 10.6, 9, Plain(Ink, 1));
        m.Next().Post(17, 8, 5, 1, 10, Boards(Wood, 3));
        foreach (var (x, y, top) in new[] { (15, 7, 18), (17, 9, 20), (19, 7, 17) })
        {
            // The shafts start at 10, the top of the barrel, so their three end heights alone make
            // the clubs look uneven.
            m.Next().Box(x, y, 10, x + .9, y + .9, top, Plain(Metal));
            // Without Next() the head stays one thing with its shaft.
            m.Ball(x + .4, y, top, 1.7, 1.3, Plain(Yellow)).Round = true;
        }
        m.Board(14, 18, 24, Goods.Sign(18), Metal);
        return m.Crate(4, 5, 8, 7);
    }

    /// <summary>An open stage, a red curtain, a single spotlight.</summary>
    public static Model TinyTheatre()
    {
        var m = Floor;
        m.Next().Box(5, 22, 1, 55, 56, 6, Boards(Wood, 4));
        m.Next().Box(5, 46, 6, 55, 56, 40, Plain(Purple)).Put(Back, 4, 0, "back door").Put(Back, 24, 12, "window").Put(Back, 36, 12, "window");
        // The painted strip is 4 wide and 26 high on a face of 6 by 32, so it keeps a margin of 1
        // at the sides and 3 above and below.
        foreach (double x in new[] { 5.0, 49.0 })
            m.Next().Box(x, 22, 6, x + 6, 30, 38, Plain(Yellow)).Put(Front, 1, 3, string.Join('/', Enumerable.Repeat("yYYy", 26)));
        m.Next().Box(4, 21, 38, 56, 57, 42, Plain(Yellow));
        m.Next().Roof(3, 20, 57, 58, 42, 13, 'x', 0, RoofTiles(Red));
        // The curtains fill 11 to 21 and 39 to 49, right up to the columns. Their folds repeat
        // over four units of U: remainder 0 lowers the tone by one, 2 raises it, 1 and 3 leave it.
        foreach (var (x0, x1) in new[] { (11.0, 21.0), (39.0, 49.0) })
            m.Next().Box(x0, 25, 6, x1, 27, 38, (ref Hit h) => (h.Ramp, h.Tone) = (Red, h.Tone + (Noise.Wrap(Noise.Whole(h.U), 4) switch { 0 => -1, 2 => 1, _ => 0 })));
        // Hangs at y 24 to 25, directly before the curtains. Where V is below 1.5 it is a yellow
        // hem; elsewhere one column in six gets tone 1 and the rest tone 3.
        m.Next().Box(11, 24, 31, 49, 25, 38, (ref Hit h) => (h.Ramp, h.Tone) = h.V < 1.5 ? (Yellow, 4) : (Red, Noise.Wrap(Noise.Whole(h.U), 6) == 0 ? 1 : 3));
        m.Next().Post(30, 36, 12, 6, 6.4, Plain(Yellow, 1));
        m.Next().Board(21, 19, 42, new Layer(14, 14).Flat(Yellow, Shapes.Disc(5, 6, 4, 4.6), 4).Flat(Blue, Shapes.Disc(10, 8, 3.6, 4.4), 4).Art(3, 5, "#.#/.../#.#/.#.").Art(8, 7, "#.#/.../.#./#.#").Outline(), Red);
        // Two benches for the audience
        foreach (double x in new[] { 8.0, 34.0 })
            m.Next().Box(x, 8, 1, x + 18, 12, 5, Boards(Wood, 3));
        return m;
    }

    public static Model HotSpring() => Facilities.HotSpring();
}
