/*
 * Builds one-tile models of decorations and prizes from simple solids such as boxes, posts, cones
 * and blobs. The public methods without parameters take a fresh model from Tile, add shapes to it
 * and return it, so their results share nothing. Places are in units of 30 to a tile, with z as
 * the height and the front at low y, which is why faces have a smaller y than bodies. Next divides
 * a model into parts, and shapes added without it stay in the same part. Functions with a ref Hit
 * recolour a point of a surface by its place.
 */
using static System.Math;

namespace Larkmoor.Pictures.Models;

/// <summary>Small things that players put on their holes. Animals look down-left, like every front.</summary>
public static class CourseObjects
{
    /// <summary>
    /// Makes a new model at each access, so a method must read it once and keep the result.
    /// </summary>
    static Model Tile => new(1, 1);

    /// <summary>
    /// Each place is the low corner of a leg, not its middle: (9.6, 9) covers x 9.6 to 11.4. The
    /// height has to reach into the body, as the cow's 6 does into a box that starts at 5, or a gap
    /// shows.
    /// </summary>
    static void Legs(Model m, Ramp ramp, double height, params (double X, double Y)[] places)
    {
        foreach (var (x, y) in places)
            m.Next().Box(x, y, 0, x + 1.8, y + 1.8, height, Plain(ramp));
    }

    /// <summary>Two dark dots on the front of a head.</summary>
    static void Eyes(Model m, double x, double y, double z, double apart = 2)
    {
        // The distance from the middle to one eye is given, not that between the eyes. The y must
        // lie close to the front of the head: the sheep's face reaches forward to about 2, so eyes
        // at 3.2 just stand out, and further back they would sink in.
        m.Next();
        foreach (int side in new[] { -1, 1 })
            m.Blob(x + side * apart, y, z, .9, 1.1, Ink, -2);
    }

    public static Model SnowyFir()
    {
        var m = Tile;
        m.Post(15, 15, 2.2, 0, 12, Plain(Wood));
        double[] skirts = [13, 11, 8.5, 6];
        // Each skirt starts 8.2 higher and ends 7.2 higher than the last, so they overlap by 6.8,
        // 5.8 and 4.8 units and no trunk shows between them.
        for (int i = 0; i < skirts.Length; i++)
            m.Next().Cone(15, 15, skirts[i], 7 + i * 8.2, 22 + i * 7.2, (ref Hit h) =>
            {
                // Counts tenths of a unit above 7 and starts again every 82, the distance between
                // two skirts, so snow lies high on each. The hash makes its lower edge ragged, and
                // the tone test keeps it off shaded points. At height 13 the count is 60, above
                // any limit from 42 to 57, so a light point there is snow.
                bool snow = h.Z - 7 - Wrap((int)(h.Z - 7), 8) < 99 && Wrap(Whole(h.Z * 10 - 70), 82) > 42 + (int)(Hash((int)(h.X + h.Y) / 3, i) % 16) && h.Tone > 2;
                (h.Ramp, h.Tone) = (snow ? White : Pine, snow ? Min(5, h.Tone + 1) : h.Tone);
            }).Round = true;
        return m;
    }

    public static Model Bamboo()
    {
        var m = Tile;
        foreach (var (x, y, top) in new[] { (9, 20, 38), (15, 22, 42), (21, 19, 36), (11, 12, 34), (18, 13, 40), (23, 11, 31) })
        {
            m.Next().Post(x, y, 1.7, 0, top, Siding(Tatami, 6));
            for (int i = 0; i < 4; i++)
                m.Blob(x + Cos(i * 1.9 + x) * 2.6, y + Sin(i * 1.9 + x) * 2.6, top - 3 - i * 5, 3.6, 1.9, Palette.Leaf, i < 2 ? 1 : 0);
        }
        m.Next();
        m.Blob(13, 8, 27, 2.2, 2, Wood);
        return m;
    }

    /// <summary>Tulips in a wheelbarrow.</summary>
    public static Model Flowers()
    {
        var m = Tile;
        m.Post(7, 14, 3.4, .4, 1.4, Plain(Ink));
        m.Next().Box(9, 7, 3, 23, 22, 9, Boards(Wood, 3));
        m.Next().Box(10, 8, 9, 22, 21, 9.6, Plain(Wood, -1));
        m.Next().Box(23, 8, 7, 29, 9.4, 8.4, Plain(Wood, 1));
        m.Box(23, 19.6, 7, 29, 21, 8.4, Plain(Wood, 1));
        Legs(m, Wood, 5, (21, 8), (21, 19));
        m.Next().Ball(7, 14.5, 3, 3.6, 3.6, Plain(Ink, 1), 1.8).Round = true;
        Ramp[] colours = [Red, Yellow, Blossom, White, Purple];
        for (int i = 0; i < 12; i++)
        {
            double x = 11.6 + i % 4 * 3, y = 10 + i / 4 * 4.4;
            m.Next();
            m.Blob(x, y, 12, 2, 2.8, Palette.Leaf);
            // Steps of two through five colours give 0, 2, 4, 1 in the first row and 3, 0, 2, 4 in
            // the second, so neighbours differ.
            m.Blob(x, y, 15, 1.9, 2.2, colours[i * 2 % 5]);
        }
        return m;
    }

    /// <summary>A rock with a sleepy face: two closed eyes and a small mouth.</summary>
    public static Model Boulder()
    {
        var m = Tile;
        m.Ball(15, 15, 6, 12, 10, (ref Hit h) =>
        {
            double across = h.X - 12;
            // The double Abs mirrors one lid about x 12: the two cover x 7.1 to 10.1 and 13.9 to
            // 16.9. The test of Y below keeps the face off the back of the rock.
            bool lid = Abs(Abs(across) - 3.4) < 1.5 && h.Z is >= 8 and < 9.1, mouth = Abs(across) < 1.3 && h.Z is >= 4.6 and < 5.7;
            (h.Ramp, h.Tone) = h.Y < 13 && (lid || mouth) ? (Ink, 0) : (Metal, h.Tone);
        }).Round = true;
        m.Blob(22, 13, 4, 6, 6, Metal);
        m.Blob(10, 22, 4, 6, 6, Metal);
        return m.Bush(25, 20, 3.6).Bush(5, 22, 2.8);
    }

    public static Model StoneLantern()
    {
        var m = Tile;
        m.Box(9, 9, 0, 21, 21, 3, Plain(Stone));
        m.Next().Post(15, 15, 4, 3, 13, Plain(Stone));
        m.Next().Box(9.5, 9.5, 13, 20.5, 20.5, 15, Plain(Stone));
        var lamp = m.Next().Box(11, 11, 15, 19, 19, 25, Plain(Stone));
        // The window is 6 wide on a side of 8, so one unit of stone stays at its left and right.
        foreach (var side in new[] { Front, Right, Back, Side.Left })
            lamp.Put(side, 1, 1, "kkkkkk/kYYYYk/kYnnYk/kYnnYk/kYYYYk/kkkkkk");
        m.Next().Roof(8.4, 8.4, 21.6, 21.6, 25, 6, 'x', 6.6, (ref Hit h) => h.Ramp = Hash(Whole(h.X) / 3, Whole(h.Y) / 3, 3) % 4 == 0 ? Palette.Leaf : Stone);
        m.Next();
        m.Blob(15, 15, 32, 1.8, 2, Stone);
        return m.Bush(22, 9, 3);
    }

    public static Model Sheep()
    {
        var m = Tile;
        AddSheep(m, 0, 0, 0);
        return m;
    }

    /// <summary>It fills a tile that begins here, and looks to the front.</summary>
    public static void AddSheep(Model m, double left, double front, double bottom)
    {
        foreach (var (x, y) in new[] { (11, 10), (17, 10), (11, 18), (17, 18) })
            m.Next().Box(left + x, front + y, bottom, left + x + 1.8, front + y + 1.8, bottom + 6, Plain(Ink));
        m.Next();
        // The seven blobs follow a single Next, so they form one fleece and not seven balls.
        foreach (var (x, y, z, r) in new[] { (15, 15, 10, 8.0), (13, 11, 10, 5.5), (17, 11, 11, 5.5), (12, 18, 10, 6), (18, 18, 10, 6), (15, 20, 11, 5), (15, 14, 14, 5) })
            m.Blob(left + x, front + y, bottom + z, r, r * .85, White);
        m.Next();
        m.Blob(left + 15, front + 6.4, bottom + 12, 4.4, 4.6, Cream);
        m.Blob(left + 10.8, front + 7.6, bottom + 13.6, 2.2, 1.3, Cream, -1);
        m.Blob(left + 19.2, front + 7.6, bottom + 13.6, 2.2, 1.3, Cream, -1);
        m.Next();
        m.Blob(left + 15, front + 7.8, bottom + 16, 4, 2.4, White, 1);
        Eyes(m, left + 15, front + 3.2, bottom + 13, 1.7);
    }

    public static Model Cow()
    {
        var m = Tile;
        Legs(m, Ink, 6, (9.6, 9), (18, 9), (9.6, 20), (18, 20));
        m.Next().Box(8.6, 8, 5, 21, 25, 16, (ref Hit h) =>
        {
            // Patches are cells of 5 x 5 units, about one in three dark. The top is cut by x and
            // y, the sides by their own u and v. Adding .3 of u to v makes the rows slant: 10
            // units along shift them by 3.
            int a = Whole(h.Side is Top ? h.X : h.U) / 5, b = Whole(h.Side is Top ? h.Y : h.V + h.U * .3) / 5;
            (h.Ramp, h.Tone) = Hash(a, b, 4) % 3 == 0 ? (Ink, h.Tone - 1) : (White, h.Tone);
        });
        m.Next().Box(10.4, 2, 10, 19.2, 8, 19, Plain(White)).Put(Front, 0, 0, "##....../##.....#/.#....#./......../PPPPPPPP/PpPPPPpP/PPPPPPPP");
        m.Next().Box(8, 5, 16, 10.4, 6.4, 18, Plain(Ink, 1));
        m.Box(19.2, 5, 16, 21.6, 6.4, 18, Plain(Ink, 1));
        m.Next().Box(13.6, 6, 7, 16, 8, 10, Plain(Yellow));
        return m;
    }

    public static Model Cactus()
    {
        var m = Tile;
        m.Post(15, 15, 12, 0, 1, Plain(Sand));
        m.Next().Post(15, 15, 4.6, 0, 26, Boards(Palette.Leaf, 3));
        m.Blob(15, 15, 26, 4.6, 4, Palette.Leaf);
        foreach (var (dx, low) in new[] { (-7.5, 10), (7.5, 14) })
        {
            // Min and Max keep the lower x first for both arms: 7.5 to 15 on the left, 15 to 22.5
            // on the right.
            m.Next().Box(Min(15, 15 + dx), 13.8, low, Max(15, 15 + dx), 16.2, low + 3, Plain(Palette.Leaf));
            m.Next().Post(15 + dx, 15, 3, low, low + 9, Boards(Palette.Leaf, 3));
            m.Blob(15 + dx, 15, low + 9, 3, 3, Palette.Leaf);
        }
        m.Next();
        m.Blob(15, 15, 31, 2.6, 2.2, Blossom, 1);
        return m;
    }

    public static Model Camel()
    {
        var m = Tile;
        Legs(m, Sand, 11, (11, 11), (17, 11), (11, 21), (17, 21));
        m.Next();
        m.Blob(15, 17, 13, 7.4, 5.4, Sand, -1, 11);
        m.Blob(15, 13.6, 16.6, 4, 5, Sand, -1);
        m.Blob(15, 21, 16.6, 4, 5, Sand, -1);
        m.Next().Box(9.6, 15.6, 11, 20.4, 19, 17, Stripes(Red, Yellow, 3));
        m.Next().Box(13.4, 6, 12, 16.6, 10, 25, Plain(Sand, -1));
        m.Next().Box(12.8, 1.4, 22, 17.2, 8, 26.4, Plain(Sand)).Put(Front, 0, 0, "#..#/..../..../.##.").Put(Right, 3, 2, "#.").Put(Side.Left, 2, 2, "#.");
        return m;
    }

    public static Model GiantShell()
    {
        var m = Tile;
        m.Post(15, 15, 13, 0, 1, Plain(Sand));
        for (int i = 0; i < 7; i++)
        {
            m.Next();
            // The 6.0 makes t a fraction; with a whole 6 it would stay 0 until the last turn. As t
            // goes from 0 to 1 the blobs wind in to the middle, rise from 7 to 27.4 and shrink
            // from 10 to 2.5.
            double t = i / 6.0;
            m.Blob(15 + 5 * Cos(i * 1.1) * (1 - t), 15 + 5 * Sin(i * 1.1) * (1 - t), 7 + i * 3.4, 10 - i * 1.25, 6.4 - i * .5, i % 2 == 0 ? Blossom : Cream);
        }
        m.Next();
        m.Blob(13, 7, 6, 4.4, 4.4, Blossom, -2);
        return m;
    }

    public static Model DuckFamily()
    {
        var m = Tile;
        // With the ground laid out as in Marks, x + y runs across the picture and (x - y) / 2 down
        // it, so a glint is a level streak 4 pixels wide and 1 high.
        m.Post(15, 15, 16, 0, .6, (ref Hit h) => (h.Ramp, h.Tone) = (Water, Hash(Whole(h.X + h.Y) / 4, Whole((h.X - h.Y) / 2), 4) % 4 == 0 ? 5 : 4));
        Duck(m, 19, 17, 1.5, White);
        Duck(m, 13, 11, .9, Yellow);
        Duck(m, 9, 15, .9, Yellow);
        Duck(m, 8, 21, .9, Yellow);
        return m;
    }

    /// <summary>
    /// The factor k scales sizes, heights and the forward steps of head and beak, but not the
    /// place. The belly's lowest point is 3.4k - 2.8k = .6k, which is .9 or .54 here, close to the
    /// pond's surface at .6.
    /// </summary>
    static void Duck(Model m, double x, double y, double k, Ramp ramp)
    {
        m.Next();
        m.Blob(x, y, 3.4 * k, 3.6 * k, 2.8 * k, ramp, 0, 4.4 * k);
        m.Next();
        m.Blob(x, y - 2.4 * k, 7.4 * k, 2.3 * k, 2.4 * k, ramp, 0);
        m.Next();
        m.Blob(x, y - 4.4 * k, 6.8 * k, 1.3 * k, .8 * k, Orange);
    }

    public static Model Snowman()
    {
        var m = Tile;
        m.Post(15, 15, 10, 0, .8, Plain(White));
        m.Blob(15, 15, 7, 8.4, 8, White);
        m.Next();
        m.Blob(15, 15, 18, 6, 6, White);
        m.Next().Post(15, 15, 5, 12.4, 14.6, Plain(Red));
        m.Next().Post(15, 15, 5, 22, 26, Plain(Blue));
        m.Box(12, 8.6, 22, 18, 14, 23, Plain(Blue));
        m.Next();
        m.Blob(15, 9.6, 17.6, 1.2, 1, Orange, 0, 3);
        Eyes(m, 15, 11.2, 20, 2.2);
        return m;
    }

    public static Model Penguin()
    {
        var m = Tile;
        m.Blob(12.6, 12, 1, 2.6, 1.2, Orange);
        m.Blob(17.4, 12, 1, 2.6, 1.2, Orange);
        m.Next();
        m.Blob(15, 16, 10, 7, 10, Ink, 1);
        m.Next();
        // The belly is smaller than the body but set forward: its front is at y 8.4 and the body's
        // at 9, so it shows from the front only.
        m.Blob(15, 13.4, 9, 5, 8, White);
        m.Next();
        m.Blob(15, 15.4, 21.6, 5, 5, Ink, 1);
        m.Next();
        m.Blob(15, 11.4, 20.6, 1.4, 1.1, Orange, 0, 2.6);
        m.Blob(13, 11.4, 22.4, 1.3, 1.5, White, 1);
        m.Blob(17, 11.4, 22.4, 1.3, 1.5, White, 1);
        // It carries a bag of clubs, as a caddie should.
        m.Next().Post(22.5, 18, 2.8, 2, 15, Plain(Red));
        m.Next().Box(21.4, 17, 15, 22.2, 17.8, 20, Plain(Metal));
        m.Box(23, 18.4, 15, 23.8, 19.2, 22, Plain(Metal));
        return m;
    }

    public static Model MoonRock()
    {
        var m = Tile;
        // The rock hovers: its middle is at 16 and half its height is 10, so it ends 6 units above
        // the ground.
        m.Ball(15, 15, 16, 11.4, 10, (ref Hit h) =>
        {
            bool crater = Hash(Whole(h.X) / 4, Whole(h.Z + h.Y) / 4, 8) % 5 == 0;
            (h.Ramp, h.Tone) = (Purple, Min(5, h.Tone + (crater ? -1 : 1)));
        }).Round = true;
        m.Blob(22, 10, 14, 4.6, 4, Purple, 1);
        m.Next();
        foreach (var (x, y, z) in new[] { (6, 9, 8), (25, 21, 9), (7, 22, 22) })
            m.Blob(x, y, z, 1.6, 1.6, Yellow, 1);
        return m;
    }

    public static Model StarLamp()
    {
        var m = Tile;
        m.Post(15, 15, 4, 0, 2, Plain(Metal));
        m.Next().Box(14.2, 14.2, 2, 15.8, 15.8, 22, Plain(Metal));
        m.Next().Post(15, 15, 4, 22, 23.6, Plain(Metal));
        m.Next().Post(15, 15, 5.6, 23.6, 33, (ref Hit h) =>
        {
            // Star cells get tone 5 whatever the light, so they seem to shine, while the glass
            // keeps its shading.
            bool star = Hash(Whole(h.U) / 2, Whole(h.V) / 2, 6) % 4 == 0;
            (h.Ramp, h.Tone) = star ? (Yellow, 5) : (Glass, h.Tone);
        });
        m.Next().Cone(15, 15, 5.6, 33, 38, Plain(Metal));
        return m;
    }

    public static Model Scarecrow()
    {
        var m = Tile;
        m.Box(14.2, 14.4, 0, 15.8, 16, 12, Plain(Wood));
        m.Next().Box(5, 14.4, 17, 25, 16, 19, Plain(Wood));
        m.Next().Box(10.4, 12.6, 6, 19.6, 17.4, 12, (ref Hit h) => h.Ramp = Wrap(Whole(h.U + h.V), 4) < 2 ? Orange : Wood);
        m.Next().Box(10, 12, 12, 20, 18, 20, Plain(Blue)).Put(Front, 4, 1, "YY/../YY/../YY");
        foreach (double x in new[] { 3.4, 24.0 })
            m.Next().Box(x, 13.6, 16, x + 2.6, 16.8, 20, Boards(Yellow, 2));
        m.Next().Box(11, 11.6, 21, 19, 18.4, 28, Plain(Cream)).Put(Front, 1, 1, ".#..#./....../#....#/.####.");
        m.Next().Post(15, 15, 8.6, 28, 29.2, Plain(Yellow));
        m.Next().Cone(15, 15, 5.6, 29.2, 36, Plain(Yellow));
        return m;
    }

    public static Model OldStatue()
    {
        var m = Tile;
        m.Box(7, 7, 0, 23, 23, 5, Brick(Stone));
        m.Next().Box(9, 9, 5, 21, 21, 7, Plain(Stone));
        // Heights are absolute and build on each other: plinth to 7, legs to 14, trunk to 23, head
        // from 22.6. Changing one means moving all that stands on it.
        m.Next().Box(11.6, 13, 7, 14.6, 17, 14, Plain(Stone));
        m.Box(15.8, 13, 7, 18.8, 17, 14, Plain(Stone));
        m.Next().Box(11, 12.4, 14, 19.4, 17.6, 23, Plain(Stone));
        m.Next().Box(18.6, 9, 14, 20.6, 13, 21, Plain(Stone));
        m.Next().Box(19.2, 8, 7, 20.2, 9, 17, Plain(Metal));
        m.Next();
        m.Blob(15.2, 14.8, 27.4, 4.6, 4.8, Stone);
        m.Next();
        m.Blob(15.2, 14.8, 30.4, 4.8, 2.4, Palette.Leaf);
        return m.Bush(8, 20, 3.4);
    }

    /// <summary>The carved face glows on the front ribs.</summary>
    public static Model Pumpkin()
    {
        const string face = "..y......y../.yYy....yYy./yyyyy..yyyyy/............/y.yy.yy.yy.y/yYYYYYYYYYYy/.yYYyYYyYYy./..yy.yy.yy..";
        string[] rows = face.Split('/');
        var m = Tile;
        for (int i = 0; i < 8; i++)
            m.Ball(15 + Cos(i * PI / 4) * 4, 15 + Sin(i * PI / 4) * 4, 9, 7.6, 9, (ref Hit h) =>
            {
                // The lookup goes by the place in the tile, not on the rib, so the face runs on
                // across the ribs. Rows count down from the top: x 10.5 and z 11.2 give column 2
                // and row 0, a 'y', so yellow in tone 4.
                int column = Whole(h.X - 8), row = 7 - Whole(h.Z - 4);
                // The range tests must come before the lookup, since much of the surface lies
                // outside the picture.
                bool carved = h.Y < 12 && row is >= 0 and < 8 && column is >= 0 and < 12 && rows[row][column] != '.';
                (h.Ramp, h.Tone) = carved ? (Yellow, rows[row][column] == 'Y' ? 5 : 4) : (Orange, h.Tone);
            }).Round = true;
        m.Next().Post(15, 15, 1.8, 17, 21, Plain(Palette.Leaf));
        return m;
    }

    public static Model Weathercock()
    {
        var m = Tile;
        m.Post(15, 15, 4.6, 0, 2.4, Plain(Stone));
        m.Next().Box(14.4, 14.4, 2, 15.6, 15.6, 26, Plain(Metal));
        m.Next().Box(8, 14.6, 19, 22, 15.4, 20, Plain(Metal));
        m.Box(14.6, 8, 19, 15.4, 22, 20, Plain(Metal));
        m.Next();
        m.Blob(15, 15, 30, 3.6, 3, Orange, 0, 6);
        m.Blob(15, 12.6, 32, 2.4, 2.8, Orange);
        m.Blob(15, 10.8, 34.4, 2.6, 2.8, Orange);
        m.Blob(15, 20.6, 32.4, 1.6, 3.6, Orange, -1, 3.4);
        m.Next();
        m.Blob(15, 8, 33.6, .9, .8, Yellow, 1, 1.8);
        return m;
    }

    // ---- prizes

    public static Model GoldenLark()
    {
        var m = Tile;
        m.Box(8, 8, 0, 22, 22, 4, Plain(Stone));
        m.Next().Post(15, 15, 1.8, 4, 15, Plain(White));
        m.Next().Cone(15, 15, 0.1 + 5.2, 12, 17, Plain(White));
        m.Next().Post(15, 15, 5.4, 15.4, 17, Plain(White));
        m.Next();
        m.Blob(15, 16, 22, 4.6, 4.6, Yellow, 0, 7);
        m.Blob(15, 13, 25.6, 3.4, 3.8, Yellow);
        m.Blob(15, 11, 28, 3.5, 3.7, Yellow);
        m.Blob(15, 23, 23.4, 2.2, 1.6, Yellow, -1, 4.4);
        m.Next();
        m.Blob(15, 7.4, 27.6, 1.1, 1, Orange, 0, 2.4);
        Eyes(m, 15, 8.6, 29.2, 1.9);
        return m;
    }

    public static Model VictoryStone()
    {
        var m = Tile;
        m.Box(5, 8, 0, 25, 22, 4, Brick(Stone));
        m.Next().Box(7.6, 12, 4, 22.4, 18, 28, Plain(Metal)).PutBoth(2, 8, "y.yyyyy.y/yyYYYYYyy/.yYYYYYy./..yYYYy../...yYy.../...yYy.../..yyYyy..");
        m.Next().Roof(6.6, 11, 23.4, 19, 28, 5, 'x', 4, Plain(Metal));
        return m.Pot(8, 6, Red).Pot(22, 6, Red, 2);
    }

    public static Model ElderStump()
    {
        var m = Tile;
        m.Post(15, 15, 13, 0, 11, Boards(Wood, 3));
        foreach (var (x, y) in new[] { (5, 10), (24, 7), (25, 22), (8, 24) })
            m.Blob(x, y, 2, 4.4, 3.4, Wood);
        m.Next().Post(15, 15, 12, 11, 11.8, (ref Hit h) =>
        {
            // The distance from the middle times 1.3 picks the ring, and one count in three is
            // dark: 5 units give 6, which is dark, and 6 units give 7, which is light.
            double ring = Sqrt((h.X - 15) * (h.X - 15) + (h.Y - 15) * (h.Y - 15));
            (h.Ramp, h.Tone) = (Cream, Wrap(Whole(ring * 1.3), 3) == 0 ? 2 : 3);
        });
        m.Next().Post(13, 17, 3.4, 11.8, 16, Plain(White));
        m.Blob(13, 17, 17, 1.2, 1.2, Blue);
        m.Next().Post(19, 12, 2, 11.8, 14, Plain(White));
        m.Next().Post(12, 9.6, 2, 11.8, 14, Plain(White));
        return m.Bush(24, 14, 2.6).Bush(4, 17, 2.6);
    }

    /// <summary>A board with room for the hole's number, which code writes around its middle.</summary>
    public static Model GuideSign()
    {
        const string board = "wwwwwwwwwwwwwwwwww/wCCCCCCCCCCCCCCCCw/wCCCCCCCCCCCCCCCCw/wCCCCCCCCCCCCCCCCw/wCCCCCCCCCCCCCCCCw/wCCCCCCCCCCCCCCCCw/wCCCCCCCCCCCCCCCCw/wCCCCCCCCCCCCCCCCw/wCCCCCCCCCCCCCCCCw/wCCCCCCCCCCCCCCCCw/wCCCCCCCCCCCCCCCCw/wwwwwwwwwwwwwwwwww";
        var m = Tile;
        m.Box(7, 16, 0, 8.6, 17.6, 18, Plain(Wood));
        m.Box(21.4, 16, 0, 23, 17.6, 18, Plain(Wood));
        // The board is 18 columns wide and sits one unit in on a panel of 20.
        m.Next().Box(5, 14.4, 8, 25, 16, 22, Plain(Wood)).PutBoth(1, 1, board);
        m.Next().Roof(3.6, 12.6, 26.4, 17.8, 22, 3.4, 'x', 0, Plain(Teal));
        return m.Bush(6, 10, 2.8).Bush(24, 20, 2.8);
    }

    public static Model Rocket()
    {
        var m = Tile;
        m.Post(15, 15, 13, 0, 2.4, Plain(Metal));
        // The fins run in to 11 and 19, well inside a hull that spans 7 to 23, so no gap opens.
        // They start at height 2, in the pad, and carry the hull, which begins at 6.
        foreach (var (x0, y0, x1, y1) in new[] { (4.0, 14.2, 11.0, 15.8), (19.0, 14.2, 26.0, 15.8), (14.2, 4.0, 15.8, 11.0), (14.2, 19.0, 15.8, 26.0) })
            m.Next().Box(x0, y0, 2, x1, y1, 18, Plain(Red));
        m.Next().Post(15, 15, 8, 6, 44, (ref Hit h) =>
        {
            // Sets the red bands first; the patch test after it overrides them, so a patch can cut
            // into the red.
            h.Ramp = h.Z is > 36 and < 39 || h.Z < 9 ? Red : White;
            // Patches of other tins
            if (Hash(Whole(h.U) / 5, Whole(h.V) / 7, 5) % 7 == 0)
                h.Ramp = Cream;
        });
        m.Next();
        m.Blob(12.4, 9.6, 31, 3, 3.2, Glass, 0);
        m.Next().Cone(15, 15, 8, 44, 60, Plain(Red));
        m.Next();
        m.Blob(15, 15, 61, 1.4, 1.6, Yellow, 1);
        return m;
    }
}
