/*
 * Builds the models of the small shops on a floor of 30 by 30 units. A builder takes a new Floor,
 * whose plinth ends at 1, sets up walls or a wheeled cart, and then adds roof, sign and goods in
 * front, where y is low. The heights are plain numbers that lean on each other: goods start where
 * a counter or cart ends, so moving one solid means moving those on top. Shared pieces such as
 * Pot, Lantern and Bush come from Parts.
 */
namespace Larkmoor.Pictures.Models;

/// <summary>Shops on one tile.</summary>
public static class Shops
{
    /// <summary>
    /// A new model per read, so a builder reads it once and keeps the result.
    /// </summary>
    static Model Floor => new Model(1, 1).Plinth(Paving(Stone));

    /// <summary>Four posts, a striped roof, an urn of lemonade.</summary>
    public static Model DrinkStand()
    {
        var m = Floor.Counter(4, 26, 13, Wood, 9);
        // The posts end at 27 while the roof begins at 26, so their tops disappear inside it and
        // no gap can show.
        foreach (var (x, y) in new[] { (4, 7), (25, 7), (4, 25), (25, 25) })
            m.Next().Box(x, y, 1, x + 1, y + 1, 27, Plain(Wood));
        // Urn and cups start at 10.4, which is 1.4 above the 9 given to Counter.
        m.Next().Post(9, 11.4, 4, 10.4, 18, Plain(Yellow, 1));
        m.Next().Post(9, 11.4, 4.4, 18, 19.4, Plain(Glass));
        foreach (double x in new[] { 15.0, 18.6, 22.2 })
            m.Next().Post(x, 11, 1.6, 10.4, 14, Plain(White));
        m.Next().Box(6, 21, 1, 24, 25, 12, Boards(Wood, 4));
        m.Next().Roof(1.5, 4, 28.5, 28, 26, 9, 'x', 0, Stripes(Yellow, White, 4));
        return m.Board(6, 3, 27, Goods.Sign(0), Yellow, Teal);
    }

    public static Model RiceBallBar()
    {
        var m = Floor;
        m.Walls(10, 23, Siding(Wood)).Put(Front, 3, 7, House.Opening(16, 11));
        m.Counter(6, 24, 10, Wood).Tiled(6, 22, 10, Blue);
        m.Next().Box(6, 7, 16, 24, 7.6, 21, Plain(Blue)).Put(Front, 2, 0, "BBXBBBBXBBBBXB/BXXXBBXXXBBXXX/BBXBBBBXBBBBXB");
        // The giant one on the roof is a sign.
        m.Next().Roof(5, 12, 25, 20, 30, 13, 'y', 0, Plain(White));
        // The dark band is .6 deeper than the white shape at front and back, 11.4 to 20.6 against
        // 12 to 20. With equal depths the two faces would coincide and the band would not stand
        // out.
        m.Next().Box(11.6, 11.4, 30, 18.4, 20.6, 36, Plain(Ink, 1));
        return m.Lantern(25, 6, 15);
    }

    public static Model IceCreamBar()
    {
        var m = Floor.Wheels(8, 22);
        m.Next().Box(4, 7.6, 5, 26, 22, 14, Stripes(Blossom, White, 4));
        m.Next().Box(3, 6.6, 14, 27, 23, 15.6, Plain(White));
        // The pole ends at 34, inside the sunshade that starts at 32.
        m.Next().Box(14.4, 14.4, 15, 15.6, 15.6, 34, Plain(Wood));
        // Eight wedges in turn, by the same sum as in Parasol: the angle is mapped to 4 to 12 and
        // the parity of its whole part picks the ramp.
        m.Next().Cone(15, 15, 19, 32, 41, (ref Hit h) => h.Ramp = ((int)Math.Floor(Math.Atan2(h.Y - 15, h.X - 15) / Math.PI * 4 + 8) & 1) == 0 ? Blossom : Glass);
        foreach (var (x, ramp) in new[] { (7.0, Blossom), (12.0, Yellow), (21.0, Palette.Leaf) })
        {
            m.Next().Post(x, 9, 1.6, 15.6, 19, Plain(Orange));
            // The scoop reaches down to 20.6 - 2.5 = 18.1 and the cone up to 19, so it sits in the
            // cone and not on its edge.
            m.Next().Ball(x, 9, 20.6, 2.5, ramp, 1);
        }
        return m.Next().Ball(15, 15, 42, 2, Red).Next();
    }

    public static Model HotDogStand()
    {
        var m = Floor.Wheels(8, 22);
        m.Next().Box(4, 7.6, 5, 26, 22, 14, Plain(Red)).Put(Front, 2, 2, "y.y.....y.y.....y/.y.y...y.y.y...y./....yyy.....yyy..");
        m.Next().Box(3, 6.6, 14, 27, 23, 15.6, Plain(Metal));
        foreach (double x in new[] { 4.4, 24.6 })
            m.Next().Box(x, 20, 15, x + 1, 21, 30, Plain(Metal));
        m.Next().Awning(2, 5, 28, 23, 25, 30, 1.6, Front, Stripes(Yellow, Red, 4));
        m.Next().Post(9, 11, 3, 15.6, 20, Plain(Metal));
        // Bun, sausage and a line of mustard on the roof
        m.Next().Ball(15, 17, 33, 12, 4.6, Plain(Orange, 1), 6).Round = true;
        // With 14.4 against 12 the sausage sticks out of the bun by 2.4 at both ends.
        m.Next().Ball(15, 16, 36.4, 14.4, 3.4, Plain(Red), 4).Round = true;
        m.Next();
        // i % 2 moves every second dab back by 1, which makes the mustard zigzag. At 2.2 apart the
        // dabs of radius 1.3 still touch. They share one Next(), so they form a single line.
        for (int i = 0; i < 7; i++)
            m.Ball(8.4 + i * 2.2, 15.6 + i % 2, 39.2, 1.3, Yellow, 1);
        return m.Next();
    }

    public static Model Kiosk()
    {
        var m = Floor;
        m.Walls(9, 23, Siding(White)).Put(Front, 2, 7, "kkkkkkkkkkkkkkkkkk/kRRkBBkyykPPkTTkik/kRXkBXkyXkPXkTXkik/kkkkkkkkkkkkkkkkkk/kyykPPkTTkRRkBBkik/kyXkPXkTXkRXkBXkik/kkkkkkkkkkkkkkkkkk/VVVVVVVVVVVVVVVVVV");
        m.Counter(5, 25, 9, Teal, 6).Tiled(5, 22, 11, Teal, 8).Board(6, 4, 25, Goods.Sign(10), Teal);
        // The painted slot is 3 letters wide, exactly the width of this box, so widening the box
        // needs wider rows too.
        m.Next().Box(25, 4, 1, 28, 7, 10, Plain(Yellow)).Put(Front, 0, 5, "kkk/kCk/kkk");
        return m.Next();
    }

    public static Model HatShop()
    {
        var m = Floor;
        m.Walls(9, 22, Siding(Cream, 99)).Put(Front, 2, 0, "door").Put(Front, 13, 7, "window");
        m.Flat(7, 22, Purple);
        m.Next().Awning(3, 4, 27, 9, 16, 20, 1.6, Front, Stripes(Purple, White, 3));
        // One large hat on the roof, small ones on tees at the door
        m.Next().Post(15, 17, 15, 25, 27, Plain(Yellow));
        // The band's radius of 8.6 is just over the crown's 8.4. Make it smaller and it vanishes
        // inside the yellow ball.
        m.Next().Post(15, 17, 8.6, 27, 29.4, Plain(Red));
        m.Next().Ball(15, 17, 30, 8.4, 9, Plain(Yellow)).Round = true;
        foreach (var (x, ramp) in new[] { (19.6, Red), (24.6, Blue) })
        {
            m.Next().Box(x, 4, 1, x + 1, 5, 8, Plain(White));
            m.Next().Post(x + .5, 4.5, 3.2, 8, 9, Plain(ramp));
            // No Next() here, so brim and crown of the small hat stay one thing.
            m.Ball(x + .5, 4.5, 10, 2, ramp);
        }
        return m.Next();
    }

    public static Model Florist()
    {
        var m = Floor;
        m.Walls(12, 22, Siding(Palette.Green)).Put(Front, 2, 0, "glass door").Put(Front, 13, 8, "window");
        m.Tiled(8, 21, 11, Palette.Leaf, 7).Board(6, 6, 25, Goods.Sign(12), Palette.Leaf);
        m.Next().Awning(3, 7, 27, 12, 15, 18, 1.6, Front, Stripes(Blossom, White, 3));
        // The last number seeds the blooms; the first pot uses the default 1, so all five differ.
        return m.Pot(4.6, 5, Red).Pot(14, 8.4, Yellow, 2).Pot(17, 4, Blossom, 3).Pot(21, 8, Purple, 4).Pot(25.4, 4.6, White, 5);
    }

    public static Model MassageNook()
    {
        var m = Floor;
        // Wall, frame and doorway are painted as one picture of 14 rows with 19 letters each. The
        // doorway widens downwards from one letter to four, so a row that gains a letter there
        // must lose one beside it.
        m.Walls(9, 22, Boards(Tatami, 4)).Put(Front, 2, 0, "PXPXPXPXkkkXPXPXPXP/PXPXPXPXkikXPXPXPXP/PXPXPXPXkikXPXPXPXP/PXPXPXPXkikXPXPXPXP/PXPXPXPXkikXPXPXPXP/PXPXPXPkiikXPXPXPXP/PXPXPXPkiikXPXPXPXP/PXPXPXPkiikXPXPXPXP/PXPXPXkiiikXPXPXPXP/PXPXPXkiiikXPXPXPXP/PXPXPXkiiikXPXPXPXP/PXPXPkiiiikXPXPXPXP/PXPXPkiiiikXPXPXPXP/PXPXPkiiiikXPXPXPXP");
        m.Tiled(5, 21, 11, Blossom, 8);
        // Folded towels and a candle
        m.Next().Box(4, 3.4, 1, 11, 7, 4, Plain(Wood));
        // The towels are 2 high and start at 4, 6 and 8, so they lie on each other and on the tray
        // that ends at 4.
        foreach (var (z, ramp) in new[] { (4.0, White), (6, Glass), (8, White) })
            m.Next().Box(4.6, 3.8, z, 10.4, 6.6, z + 2, Plain(ramp));
        return m.Lantern(25, 6, 16).Bush(24, 4, 2.6);
    }

    public static Model Barber()
    {
        var m = Floor;
        m.Walls(9, 23, Siding(White)).Put(Front, 2, 0, "glass door").Put(Front, 13, 8, "window");
        m.Flat(7, 23, Blue);
        // The pole, and scissors too big for any head
        m.Next().Post(25, 5, 4, 1, 3, Plain(Metal));
        // Height and position around the pole are added, so the stripes climb at a slant. They
        // repeat every 9 units, three per colour: a sum of 13 wraps to 4 and gives White.
        m.Next().Post(25, 5, 2.8, 3, 17, (ref Hit h) => h.Ramp = Noise.Wrap(Noise.Whole(h.Z + h.U + h.Y), 9) switch { < 3 => Red, < 6 => White, _ => Blue });
        m.Next().Ball(25, 5, 18.4, 3, White);
        // Two crossing strokes make the blades, and two rings below them the handles.
        m.Board(6, 6, 25, new Layer(14, 14).Flat(Metal, Shapes.Stroke(.9, 3, 1.6, 9, 9.4).Or(Shapes.Stroke(.9, 11, 1.6, 5, 9.4)), 1)
            .Flat(Red, Shapes.Ring(4, 11, 2.4, 1.2).Or(Shapes.Ring(10, 11, 2.4, 1.2)), 3), Blue, White);
        return m;
    }
}
