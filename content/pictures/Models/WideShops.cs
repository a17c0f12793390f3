/*
 * Builds the models of shops on a floor 60 units wide and 30 deep. The builders share one pattern:
 * read Floor once, raise the walls, paint door and window on them, then add roof, sign and goods.
 * Walls, windows and awnings are placed by separate numbers, so a change to one has to be carried
 * over to the others by hand. GolfShop is the exception and passes the call on to Facilities, and
 * SouvenirShop lets CourseObjects add the sheep to its model.
 */
namespace Larkmoor.Pictures.Models;

/// <summary>Shops on two tiles, their long side to the front.</summary>
public static class WideShops
{
    /// <summary>
    /// Each read makes a new floor, so the shops never share a model.
    /// </summary>
    static Model Floor => new Model(2, 1).Plinth(Paving(Stone));

    public static Model Cafe()
    {
        var m = Floor;
        // The big window has 24 letters and covers 16 to 40 of the wall, between the door and the
        // small window at 43. The awning below is 24 long to match it.
        m.Walls(10, 23, Boards(Wood, 4)).Put(Front, 3, 0, "glass door").Put(Front, 16, 6, "kkkkkkkkkkkkkkkkkkkkkkkk/kHHGGGGkGGGGGGkGGGGGGGgk/kHGGmmGkGGGGGGkGXGGXGggk/kGGmMMmkGXXGGGkGXXGXXggk/kGGmkMmkGxxxGGkGxxGxxggk/kwwwwwwkwwwwwwkwwwwwwwwk/kkkkkkkkkkkkkkkkkkkkkkkk").Put(Front, 43, 7, "window");
        m.Tiled(6, 22, 11, Wood, 9).Board(20, 5, 25, Goods.Sign(4), Wood);
        m.Next().Awning(18, 5, 42, 10, 16, 20, 1.6, Front, Stripes(Palette.Leaf, White, 3));
        return m.Pot(4.6, 5, Palette.Leaf).Pot(46, 5, White, 2).Pot(55, 5, Palette.Leaf, 3);
    }

    public static Model Bakery()
    {
        var m = Floor;
        m.Walls(10, 22, Brick(Cream)).Put(Front, 3, 0, "door").Put(Front, 16, 6, "kkkkkkkkkkkkkkkkkkkk/kHHGGGGGGkGGGGGGGGgk/kHoOoGoOokGOoGGooOgk/kGoooGoookGooGGooogk/kVVVVVVVVkVVVVVVVVVk/kkkkkkkkkkkkkkkkkkkk/VVVVVVVVVVVVVVVVVVVV");
        m.Tiled(6, 21, 12, Orange);
        // The oven with its chimney and a fire
        m.Next().Box(42, 4, 1, 56, 14, 14, Brick(Red)).Put(Front, 3, 1, ".kkkkkk./kiiiiiik/kiyooyik/kyYYYYyk/koyYYyok");
        // The chimney rises from 14, where the oven ends, to 38, where its cap begins; the cap
        // juts out by 1 all round.
        m.Next().Box(46, 8, 14, 52, 13, 38, Brick(Red));
        m.Next().Box(45, 7, 38, 53, 14, 40, Plain(Stone));
        // A loaf drawn for this sign alone: a disc with three slanting cuts, joined by Or into one
        // shape so that they take a single colour.
        m.Board(18, 5, 24, new Layer(14, 14).Add(Orange, Shapes.Disc(7, 8, 6, 4.4), 4).Flat(Wood, Shapes.Stroke(.6, 4, 6, 5, 9).Or(Shapes.Stroke(.6, 7, 5, 8, 9)).Or(Shapes.Stroke(.6, 10, 6, 11, 9)), 3).Outline(), Orange);
        m.Next().Awning(17, 5, 38, 10, 15, 19, 1.6, Front, Stripes(Orange, White, 3));
        return m.Crate(28, 4, 8, 4);
    }

    public static Model RamenBar()
    {
        var m = Floor;
        m.Walls(9, 24, Siding(Wood)).Put(Front, 4, 0, "sliding door").Put(Front, 20, 7, House.Opening(28, 9));
        m.Counter(23, 53, 9, Wood, 7).Tiled(5, 23, 11, Red);
        // The cloth is 46 wide and the pattern 41 letters, so offset 3 leaves 2 on the far side.
        m.Next().Box(6, 6.4, 15, 52, 7, 22, Plain(Red)).Put(Front, 3, 1, "..X.....X.....X.....X.....X.....X.....X../.XXX...XXX...XXX...XXX...XXX...XXX...XXX./..X.....X.....X.....X.....X.....X.....X..");
        // The pot never stops steaming.
        m.Next().Post(48, 7, 4.4, 8.4, 14, Plain(Metal));
        // A radius of 3 4 tenths inside the pot's 4.4 leaves a metal rim 1 wide around the broth.
        m.Next().Post(48, 7, 3.4, 14, 14.6, Plain(Yellow));
        foreach (double x in new[] { 27.0, 33.0, 39.0 })
            m.Next().Post(x, 3.6, 2, 1, 5, Plain(Red));
        // The lanterns hang at 4.6 and 55.4, mirrored about the middle at 30.
        return m.Board(21, 4, 26, Goods.Sign(6), Red).Lantern(4.6, 5, 17).Lantern(55.4, 5, 17);
    }

    public static Model SushiCounter()
    {
        var m = Floor;
        m.Walls(9, 23, Boards(Cream, 5)).Put(Front, 4, 0, "sliding door").Put(Front, 20, 7, House.Opening(30, 9)).Put(Front, 6, 16, "blue curtain");
        m.Counter(23, 54, 9, Cream, 7).Tiled(5, 22, 11, Pine, 8);
        for (int i = 0; i < 5; i++)
        {
            // Five pieces 5.4 apart start at 26, and the last ends at 51.4, still on the counter
            // that runs to 54.
            double x = 26 + i * 5.4;
            m.Next().Box(x, 6, 8.4, x + 3.6, 8, 10, Plain(White));
            // The topping lies on the rice at 10 and overhangs it by .2 all round. Even pieces are
            // Orange, so three are Orange and two Red.
            m.Next().Box(x - .2, 5.8, 10, x + 3.8, 8.2, 11.2, Plain(i % 2 == 0 ? Orange : Red));
        }
        // A fish for a lamp
        m.Next().Ball(30, 6, 35, 12, 6, Plain(Red), 4).Round = true;
        // The body reaches to 30 + 12 = 42, so the tail from 37 on starts inside it and joins
        // without a gap.
        m.Next().Box(37, 5.4, 31, 42, 6.6, 40, Plain(Red, 1));
        m.Next().Ball(24.4, 4.6, 36.4, 1.5, White, 1).Ball(24, 4, 36.4, .8, Ink, -2);
        // The rod ends at 31, above the fish's lowest point at 29, so it holds the fish from
        // within.
        m.Next().Box(29.4, 5.4, 25, 30.6, 6.6, 31, Plain(Wood));
        return m.Pot(4.4, 4.4, Palette.Leaf);
    }

    public static Model GolfShop() => Facilities.ProShop();

    public static Model SouvenirShop()
    {
        var m = Floor;
        // Eight rows of 32 letters. Goods and shelves are part of the picture, so a new article
        // means editing letters within a row, not adding solids.
        m.Walls(10, 23, Siding(Cream, 99)).Put(Front, 3, 0, "door").Put(Front, 15, 5, "kkkkkkkkkkkkkkkkkkkkkkkkkkkkkkkk/kHHGGGGGGGkGGGGGGGGGkGGGGGGGGgk/kHGXXGXXGGkXXGXXGXXGkGXXGXXGGgk/kGfXXfXXGGkXXfXXfXXGkfXXfXXGGgk/kwwwwwwwwwkwwwwwwwwwkwwwwwwwwwk/kGXXGXXGXXkGXXGXXGGGkXXGXXGXXgk/kfXXfXXfXXkfXXfXXGGGkXXfXXfXXgk/kkkkkkkkkkkkkkkkkkkkkkkkkkkkkkkk");
        m.Tiled(6, 22, 11, Yellow, 9);
        m.Next().Awning(14, 5, 50, 10, 16, 20, 1.6, Front, Stripes(Yellow, White, 4));
        // The largest sheep stands on the roof.
        CourseObjects.AddSheep(m, 14, 3, 28);
        return m.Crate(50, 4, 7, 5);
    }

    public static Model Bookshop()
    {
        var m = Floor;
        m.Walls(10, 24, Brick(Red)).Put(Front, 3, 0, "door").Put(Front, 16, 5, "kkkkkkkkkkkkkkkkkkkkkkkkkkkk/kRbTyRPbtRbkyTRbPytRbTRyPbgk/kRbTyRPbtRbkyTRbPytRbTRyPbgk/kwwwwwwwwwwkwwwwwwwwwwwwwwwk/kbTRyPbTRytkRbTyRPbtRbyTRbgk/kbTRyPbTRytkRbTyRPbtRbyTRbgk/kwwwwwwwwwwkwwwwwwwwwwwwwwwk/kkkkkkkkkkkkkkkkkkkkkkkkkkkk");
        m.Tiled(6, 23, 11, Blue, 9).Board(20, 5, 26, Goods.Sign(15), Blue);
        // A pile of books, and the cat that owns it
        foreach (var (z, ramp) in new[] { (1.0, Blue), (3.0, Red), (5.0, Teal) })
            m.Next().Box(47 + z * .2, 3, z, 55 - z * .2, 8, z + 2, Plain(ramp));
        // The books end at 7 and the cat's body reaches down to 5.4, so it sinks into the pile as
        // if lying on it. The head at 48.4 overlaps the body.
        m.Next().Ball(51, 5.4, 9, 3.6, White).Ball(48.4, 5, 10.4, 2.2, White);
        foreach (double x in new[] { 43.0, 45.6 })
            m.Next().Box(x, 9, 1, x + .8, 9.8, 22, Plain(Wood));
        return m.Next();
    }

    public static Model Jeweller()
    {
        var m = Floor;
        // The two windows mirror each other around the door: 14 letters from 5 and from 37, with
        // the door at 24.
        m.Walls(10, 24, Siding(Purple)).Put(Front, 24, 0, "glass door").Put(Front, 5, 7, "kkkkkkkkkkkkkk/kuuuuuuuuuuuuk/kuHuuYuuHuuYuk/kHGHuYYuGHuYYk/kuGuuyuuuGuyuk/kkkkkkkkkkkkkk/yyyyyyyyyyyyyy").Put(Front, 37, 7, "kkkkkkkkkkkkkk/kuuuuuuuuuuuuk/kuYuuHuuYuuHuk/kYYuHGHuYyuGHk/kuyuuGuuyuuGuk/kkkkkkkkkkkkkk/yyyyyyyyyyyyyy");
        m.Flat(8, 24, HairBlack);
        // Stands from 7.4 to 8, just before the roof edge at 8, so the gold strip shows on the
        // front.
        m.Next().Box(4, 7.4, 24.6, 56, 8, 26.4, Plain(Yellow));
        m.Next().Awning(22, 4, 38, 10, 17, 21, 1.6, Front, Stripes(Purple, Yellow, 3));
        // The gem turns in the light.
        m.Next().Cone(30, 16, 12, 33, 40, Plain(Glass, 1));
        m.Next().Post(30, 16, 12, 31, 33, Plain(Glass));
        m.Next().Box(24, 10, 27, 36, 22, 31, Plain(Glass, -1));
        return m.Pot(18, 5, White).Pot(42, 5, White, 2);
    }
}
