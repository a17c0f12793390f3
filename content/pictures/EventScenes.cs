/*
 * Draws the backdrops of events, ceremonies, lessons and the shop, and registers them under
 * RESEVENT_IMG_ names. A scene is painted from back to front on one Pixmap: sky, clouds, hills or
 * trees, then lawn, buildings and what stands before them, so the order of calls decides what
 * covers what. Helpers such as Lawn, Boards, Glory, Curtain and Bunting paint straight into the
 * Pixmap they are given. Course is the base of three pictures: the happy event, the sad one, which
 * Gloomy recolours, and the opening day, which adds a path and flags.
 */
using Larkmoor.Pictures.Models;

namespace Larkmoor.Pictures;

/// <summary>Backdrops of events and ceremonies. Figures stand on their lower third; code draws them.</summary>
public sealed class EventScenes : IDrawings
{
    public void Register(Catalog catalog)
    {
        void Picture(string name, Func<Pixmap> draw) => catalog.Picture($"RESEVENT_IMG_{name}", draw);

        Picture("EVENT_HAPPY", Course);
        // Gloomy changes the picture it is given, so it gets a Course of its own.
        Picture("EVENT_SAD", () => Gloomy(Course()));
        Picture("EVENT_SAD_PATTERN", Gloom);
        Picture("EVENT_PRESENT", PrizeStage);
        Picture("EVENT_ENTRANCE", Entrance);
        Picture("EVENT_CLUBHOUSE", OpeningDay);
        Picture("RANKUP_STAGE", RankUpStage);
        Picture("YEARAWARD_STAGE", YearStage);
        Picture("COMPE_ARRIVAL", Arrival);
        Picture("COMPE_STAGE", AwardStage);
        Picture("COMPE_PODIUM", Podium);
        Picture("LESSON_LANE01", () => Lane(false));
        Picture("LESSON_LANE02", () => Lane(true));
        Picture("SHOP_BACK", ShopInside);
        Picture("SHOP_SHELF_L", () => Shelf(1));
        Picture("SHOP_SHELF_R", () => Shelf(2));
        Picture("SHOP_AWNING", () => Awning(212, 14));
    }

    /// <summary>The club house from the front, 92 x 46.</summary>
    static Pixmap ClubHouse()
    {
        // Later shapes cover earlier ones: the gable has to follow the roof and its stripes, which
        // fall on rows 12, 16 and 20.
        var house = new Layer(92, 46)
            .Add(Cream, Rect(5, 21, 87, 44), 4).Add(Teal, Poly(1, 22, 9, 10, 83, 10, 91, 22))
            .Flat(Teal, (x, y) => y is > 11 and < 21 && x is > 9 and < 83 && (int)y % 4 == 0, 2)
            .Add(Cream, Rect(32, 13, 60, 44), 4).Add(Teal, Poly(46, 1.4, 65, 16, 27, 16), 4)
            .Add(White, Disc(46, 10.4, 3.2), 4).Box(45, 9, 1, 1, White, 2).Box(47, 11, 1, 1, White, 2)
            .Add(Stone, Rect(2, 42, 90, 45), 4);
        // Two windows on either side of the gabled part, which spans 32 to 60.
        foreach (int x in new[] { 9, 20, 65, 76 })
            house.Art(x, 27, "window");
        house.Box(36, 20, 20, 3, Wood, 2).Art(36, 29, "kkkkkkkkkkkkkkkkkkkk/kHHGGGGGGkkGGGGGGGgk/kHGGGGGGgkkGGGGGGggk/kGGGGGGGgkkGGGGGgggk/kGGGGGGMgkkgMGGGgggk/kGGGGGGMgkkgMGGggggk/kGGGGGGMgkkgMGGggggk/kGGGGGGGgkkgGGGggggk/kGGGGGGggkkggGGggggk/kGGGGGgggkkggGggggkk/kGGGGGgggkkggGgggggk/kGGGGGgggkkggGgggggk/kkkkkkkkkkkkkkkkkkkk");
        return house.Done();
    }

    /// <summary>
    /// Paints over what lies below top, so hills and trees come before it and buildings after it.
    /// It returns the same picture for chaining.
    /// </summary>
    static Pixmap Lawn(Pixmap p, int top) => p.Hill(_ => top, Palette.Fairway, 3, 12).Tufts(top + 6, p.Height - 2, p.Width / 12, Palette.Fairway, top);

    static Pixmap Tree(Pixmap p, int x, int y, Ramp leaves, int seed) => p.Draw(Nature.Tree(leaves, seed).Render(groundShadow: false), x - 30, y);

    static Pixmap Course()
    {
        var p = new Pixmap(180, 82).BrightSky(44);
        p.Cloud(24, 17, 15, 1).Cloud(118, 13, 13, 2).Cloud(164, 24, 10, 4);
        // Two bell curves lift the ridge from row 36 to about 28 at x = 150 and 31 at x = 20. The
        // fill goes down to 50, so the lawn from 45 hides its lower edge.
        p.Hill(x => 36 - 8 * Math.Exp(-Math.Pow((x - 150) / 40, 2)) - 5 * Math.Exp(-Math.Pow((x - 20) / 34, 2)), Teal, 4, bottom: 50);
        p.Treeline(x => 46 + Math.Sin(x * .05), 0, 180, 6, Leaf, 3);
        // 44 + 92 + 44 = 180 puts the house in the middle. Its 46 rows from 7 end at 52, on the
        // grass.
        Lawn(p, 45).Draw(ClubHouse(), 44, 7);
        // The light disc sits a little higher than the dark one, which leaves a dark rim below and
        // raises the green. The sand does the reverse: its light disc is lower, so the dark rim is
        // above and it looks sunken.
        p.Fill(Disc(158, 58, 18, 5), Palette.Green[2]).Fill(Disc(158, 57.4, 18, 4.6), Palette.Green[4]).Draw(Nature.Pin().Render(groundShadow: false), 128, 58);
        p.Fill(Disc(22, 60, 14, 3.6), Sand[2]).Fill(Disc(22, 60.8, 13, 3), Sand[4]);
        return Tree(Tree(p, 34, 52, Blossom, 4), 146, 50, Leaf, 1);
    }

    /// <summary>The same place under a closed sky: greys above, and every colour of the ground two tones deeper.</summary>
    static Pixmap Gloomy(Pixmap p)
    {
        // Keys are exact colours, so a sky tone that isn't listed is deepened like the ground. If
        // two keys held the same colour, the later entry would win without an error.
        var greys = new Dictionary<uint, uint>
        {
            [Water[4]] = Metal[2], [Blue[5]] = Metal[2], [Glass[4]] = Metal[3], [Water[5]] = Metal[3], [Glass[5]] = Metal[4], [White[5]] = Metal[3], [White[4]] = Metal[2], [White[3]] = Metal[1],
        };
        for (int y = 0; y < p.Height; y++)
            for (int x = 0; x < p.Width; x++)
                p[x, y] = y < 46 && greys.TryGetValue(p[x, y], out uint grey) ? grey : Shaded(Shaded(p[x, y]));
        return p;
    }

    /// <summary>Lines that slide down over the sad picture; they repeat every 90 and 40 pixels.</summary>
    static Pixmap Gloom()
    {
        var p = new Pixmap(90, 40);
        for (int i = 0; i < 15; i++)
        {
            // Lines stand 6 apart with a shift of 0 to 2, so at least 4 lie between neighbours'
            // columns. A length of 9 to 22 is less than the 40 rows, so a line can't close on
            // itself.
            int x = i * 6 + (int)(Noise.Hash(i, 3) % 3), start = (int)(Noise.Hash(i, 1) % 40), length = 9 + (int)(Noise.Hash(i, 2) % 14);
            // The remainder carries a line over the lower edge: start 35 and length 12 fill rows
            // 35 to 39, then 0 to 6.
            for (int j = 0; j < length; j++)
                p[x, (start + j) % 40] = Shadow;
        }
        return p;
    }

    // ---- stages

    /// <summary>Folds of cloth that hang from a valance; the middle is free.</summary>
    static void Curtain(Pixmap p, int width, int bottom, Ramp cloth)
    {
        for (int side = 0; side < 2; side++)
            for (int i = 0; i < width; i++)
                for (int y = 0; y < bottom; y++)
                {
                    // The cloth hangs straight for the upper 30 percent, then draws in and widens
                    // again. For width 26 and bottom 70, it is narrowest near row 45, where the
                    // sine gives 6.99, cut to 6, and the reach is 20.
                    int reach = width - (int)(7 * Math.Sin(Math.Clamp((y - bottom * .3) / (bottom * .7), 0, 1) * Math.PI));
                    if (i >= reach)
                        continue;
                    int fold = i % 7;
                    p[side == 0 ? i : p.Width - 1 - i, y] = cloth[i == reach - 1 ? 0 : fold switch { 0 => 1, 1 or 6 => 2, 3 => 4, _ => 3 }];
                }
        // Comes after the sides, since the valance hangs over them. Its edge swings from 9 rows at
        // multiples of 20 to 13 halfway between, with two gold rows above a dark hem.
        for (int x = 0; x < p.Width; x++)
        {
            int drop = 9 + (int)(4 * Math.Abs(Math.Sin(x * Math.PI / 20)));
            for (int y = 0; y < drop; y++)
                p[x, y] = y == drop - 1 ? cloth[0] : y >= drop - 3 ? Yellow[y == drop - 3 ? 4 : 2] : cloth[x % 20 is 0 or 19 ? 1 : y < 2 ? 2 : 3];
        }
    }

    static void Boards(Pixmap p, int top)
    {
        for (int y = top; y < p.Height; y++)
            for (int x = 0; x < p.Width; x++)
            {
                // Boards are 5 rows high, the last being the seam. Joints lie 40 apart and move 17
                // to the left with each board: x = 40 in the first, 23 in the second, 6 in the
                // third.
                int row = (y - top) / 5;
                p[x, y] = Wood[y == top ? 5 : (y - top) % 5 == 4 || (x + row * 17) % 40 == 0 ? 2 : row % 2 == 0 ? 4 : 3];
            }
    }

    /// <summary>Rays round a point, brighter towards it.</summary>
    static void Glory(Pixmap p, double cx, double cy, double inner, double outer, int bottom)
    {
        for (int y = 0; y < bottom; y++)
            for (int x = 0; x < p.Width; x++)
            {
                double dx = x - cx, dy = y - cy, distance = Math.Sqrt(dx * dx + dy * dy);
                // Cuts the circle into 24 wedges, every other one bright. Adding a full turn keeps
                // the number positive; otherwise the cast would round towards zero from both sides
                // and make one wedge double. The .13 is about half a wedge, so a ray lies centred
                // on the horizontal.
                bool ray = (int)((Math.Atan2(dy, dx) + Math.Tau + .13) / Math.Tau * 24) % 2 == 0;
                // Zones give tones 3, 2 and 1 outwards and a ray adds one, so tones stay within 1
                // to 4. Inner must be less than outer, or the middle zone vanishes.
                p[x, y] = Purple[(distance < inner ? 3 : distance < outer ? 2 : 1) + (ray ? 1 : 0)];
            }
    }

    /// <summary>As wide as most views. The folds at its ends go on for wider ones.</summary>
    static Pixmap YearStage()
    {
        const int Cloth = 63, Floor = 148;
        var p = new Pixmap(426, 192);
        // 212.5 is the middle of columns 0 to 425, as Glory measures from pixel indices.
        Glory(p, 212.5, 120.5, 62, 116, Floor);
        Boards(p, Floor);
        p.Fill(Disc(213, Floor + 18, 128, 12), Wood[5]);
        for (int x = 0; x < Cloth; x++)
            for (int y = 0; y < p.Height; y++)
            {
                uint colour = Red[x == Cloth - 1 ? 0 : (x % 7) switch { 0 => 1, 1 or 6 => 2, 3 => 4, _ => 3 }];
                // The edge swings in by up to 8: at row 96 the cloth ends at column 54. Both sides
                // are set at once, as mirror images.
                if (x < Cloth - 8 * Math.Sin(Math.PI * y / p.Height))
                    p[x, y] = p[p.Width - 1 - x, y] = colour;
            }
        // The fills overlap on purpose and leave tones 1, 4, 3, 1 from the top.
        foreach (int y in new[] { 0, p.Height - 4 })
            p.Fill(0, y, p.Width, 4, Yellow[1]).Fill(0, y + 1, p.Width, 2, Yellow[3]).Fill(0, y + 1, p.Width, 1, Yellow[4]);
        return p;
    }

    static Pixmap PrizeStage()
    {
        var p = new Pixmap(180, 82);
        Glory(p, 89.5, 40.5, 20, 44, 62);
        // Glints start at x = 26, where the left curtain ends, and stay above row 55, clear of the
        // boards at 62.
        for (int i = 0; i < 22; i++)
            p.Draw(SharedMapPictures.Glint(5, i % 3 == 0 ? 2 : 1), 26 + (int)(Noise.Hash(i, 5) % 124), 15 + (int)(Noise.Hash(i, 6) % 40));
        Boards(p, 62);
        p.Fill(Disc(90, 68, 40, 5), Wood[5]);
        // Last, because it hangs in front of the rays and down over the floor to row 69.
        Curtain(p, 26, 70, Red);
        return p;
    }

    static Pixmap AwardStage()
    {
        var p = new Pixmap(180, 82).BrightSky(40);
        p.Cloud(40, 26, 12, 1).Cloud(140, 30, 11, 3).Treeline(_ => 44, 0, 180, 6, Leaf, 9);
        Lawn(p, 43);
        Boards(p, 62);
        Bunting(p, 4);
        foreach (int x in new[] { 12, 166 })
            p.Draw(Pennant(x < 90 ? Red : Blue), x - 6, 20);
        p.Fill(0, 61, 180, 1, Wood[0]);
        return p;
    }

    static Pixmap Pennant(Ramp cloth) => new Layer(14, 44).Box(6, 1, 2, 42, Wood, 3).Add(cloth, Poly(1, 5, 13, 5, 13, 30, 7, 25, 1, 30)).Flat(White, Star(7, 14, 4, 1.9), 5).Done();

    /// <summary>One step in the middle, for the winner. All others stand beside it, so it has no places for them.</summary>
    static Pixmap Podium()
    {
        var p = new Layer(100, 20).Add(Cream, Rect(37, 15, 63, 19), 3).Add(Cream, Rect(38, 1, 62, 16), 4).Box(38, 1, 24, 2, Red, 4).Box(37, 15, 26, 1, Red, 3).Done();
        Lettering.Bold.Centre(p, 50, 7, "1", Orange[2]);
        return p;
    }

    /// <summary>Spectators stand at both sides, the two speakers on the carpet in the middle.</summary>
    static Pixmap RankUpStage()
    {
        var p = new Pixmap(180, 84).BrightSky(46);
        p.Cloud(22, 18, 12, 2).Cloud(158, 22, 12, 5).Treeline(_ => 48, 0, 180, 6, Leaf, 11);
        Lawn(p, 47).Draw(ClubHouse(), 44, 9);
        for (int y = 54; y < 84; y++)
        {
            // Multiplies before it divides, since 2 / 3 alone is 0 in whole numbers. The half
            // width grows from 22 at row 54 to 41 at row 83.
            int half = 22 + (y - 54) * 2 / 3;
            p.Fill(90 - half, y, 2 * half, 1, Red[3]).Fill(90 - half, y, 2, 1, Yellow[3]).Fill(90 + half - 2, y, 2, 1, Yellow[3]);
        }
        Bunting(p, 3);
        return p;
    }

    static void Bunting(Pixmap p, int top)
    {
        Ramp[] colours = [Red, Yellow, Blue, White, Leaf];
        for (int x = 0; x < p.Width; x++)
        {
            // The string sags by up to 5 in arcs of 60 and meets the next arc at top.
            int y = top + (int)(5 * Math.Sin(x % 60 / 60.0 * Math.PI));
            p[x, y] = Wood[1];
            // Flags 9 wide every 10 pixels leave one column free. An arc holds six flags but there
            // are five colours, so the next arc starts one colour on.
            if (x % 10 == 2)
                p.Draw(new Layer(9, 10).Add(colours[x / 10 % 5], Poly(1, 1, 8, 1, 4.5, 8.6)).Done(), x, y);
        }
    }

    // ---- places

    static Pixmap Entrance()
    {
        var p = new Pixmap(180, 80).BrightSky(44);
        p.Cloud(30, 18, 14, 3).Cloud(150, 14, 12, 1).Treeline(_ => 46, 0, 180, 7, Leaf, 13);
        Lawn(p, 45);
        // Stones are 18 x 7, and the whole-number division shifts a course by 9: joints at 0 and
        // 18 in the first, 9 and 27 in the second.
        for (int y = 56; y < 76; y++)
            for (int x = 0; x < 180; x++)
                p[x, y] = Stone[y == 56 ? 5 : y == 75 ? 1 : (y - 56) % 7 == 6 || (x + (y - 56) / 7 * 9) % 18 == 0 ? 3 : 4];
        // The arch is what remains of one disc without a lower one, cut to the rows above 20 so
        // that it ends between the posts.
        var gate = new Layer(96, 58).Add(Stone, Rect(4, 16, 14, 56).Or(Rect(82, 16, 92, 56)), 4).Flat(Stone, (x, y) => y is > 18 and < 55 && (x is > 5 and < 13 || x is > 83 and < 91) && (int)y % 6 == 0, 2)
            .Add(Teal, Rect(2, 12, 16, 17).Or(Rect(80, 12, 94, 17))).Add(Wood, Disc(48, 46, 44, 42).Without(Disc(48, 50, 42, 34)).And(Rect(8, 0, 88, 20)), 4)
            .Add(White, Disc(9, 8, 4).Or(Disc(87, 8, 4)), 4).Done();
        p.Draw(gate, 42, 2);
        // Needs the gate beneath it: 42 + 48 = 90 is the middle of the arch as well as of the
        // name.
        Lettering.Normal.Centre(p, 90, 8, "LARKMOOR", Cream[5], Wood[0]);
        return Tree(Tree(p, 22, 56, Leaf, 2), 160, 56, Blossom, 3);
    }

    static Pixmap OpeningDay()
    {
        var p = Course();
        for (int y = 54; y < 82; y++)
        {
            // The half width grows from 10 to 30. The shaded right edge lies one column outside
            // the main fill, so the path is 2 * half + 1 wide.
            int half = 10 + (y - 54) * 3 / 4;
            p.Fill(90 - half, y, 2 * half, 1, Stone[y % 6 == 0 ? 3 : 4]).Fill(90 - half, y, 1, 1, Stone[5]).Fill(90 + half, y, 1, 1, Stone[1]);
        }
        Bunting(p, 2);
        return p;
    }

    static Pixmap Arrival()
    {
        var p = new Pixmap(180, 82).BrightSky(40);
        p.Cloud(130, 16, 14, 2).Treeline(_ => 43, 0, 180, 6, Leaf, 15);
        // At -26, 26 of the house's 92 columns fall outside, which leaves the right side to the
        // bus.
        Lawn(p, 42).Draw(ClubHouse(), -26, 6);
        for (int y = 58; y < 82; y++)
            for (int x = 0; x < 180; x++)
                p[x, y] = Palette.Road[y == 58 ? 5 : y == 59 ? 2 : Noise.Hash(x / 2, y, 4) % 31 == 0 ? 3 : 4];
        return p.Draw(Vehicles.Bus().Render(groundShadow: false), 100, 54);
    }

    /// <summary>Seen from the side, in pieces that join left and right. The guest stands 65 down; below lie meter and button.</summary>
    static Pixmap Lane(bool green)
    {
        const int width = 180;
        var p = new Pixmap(width, 132).BrightSky(34);
        p.Cloud(green ? 60 : 110, 18, 14, green ? 3 : 1);
        p.HedgeRow(width, 40, 7, Leaf, 6);
        // Diagonal stripes repeat every 30 pixels. The width must stay a multiple of 30, as 180
        // is, or the pieces show a seam where they join.
        for (int y = 37; y < 76; y++)
            for (int x = 0; x < width; x++)
                p[x, y] = Palette.Fairway[y == 37 ? 5 : ((x + y) / 15 & 1) == 0 ? 3 : 4];
        // The green spans 12 to 168, so the grass at both ends still matches a piece without one.
        if (green)
            p.Fill(Disc(90, 62, 78, 12), Palette.Green[1]).Fill(Disc(90, 61, 78, 12), Palette.Green[3]).Fill(Disc(90, 60, 72, 9.6), Palette.Green[4]);
        for (int y = 76; y < 132; y++)
            for (int x = 0; x < width; x++)
                p[x, y] = y == 76 ? Wood[0] : Wood[y == 77 ? 5 : (y - 77) % 9 == 8 ? 2 : 3];
        return p;
    }

    // ---- the travelling shop

    static Pixmap ShopInside()
    {
        var p = new Pixmap(172, 121);
        for (int y = 0; y < 121; y++)
            for (int x = 0; x < 172; x++)
                p[x, y] = y >= 104 ? Wood[y == 104 ? 5 : (y - 104) % 6 == 5 ? 1 : 2] : Cream[x % 14 == 0 ? 1 : y < 12 ? 2 : 3];
        // Both lamps hang 30 from the middle at 86. The cord fills rows 0 to 8, and the lamp's
        // upper bar follows at row 9.
        foreach (int x in new[] { 56, 116 })
            p.Fill(x - 1, 0, 2, 9, Wood[1]).Draw(new Layer(14, 14).Add(Orange, Disc(7, 7, 5.6, 5.4), 4).Box(3, 1, 8, 1, Wood, 1).Box(3, 12, 8, 1, Wood, 1).Done(), x - 7, 8);
        return p;
    }

    /// <summary>Boards with the shop's goods, each in its place.</summary>
    static Pixmap Shelf(int seed)
    {
        var p = new Pixmap(44, 121);
        var goods = Goods.Sheet();
        // The seed also picks the side: 1 puts the post at the right edge, another value at the
        // left, where the goods move 2 over.
        p.Fill(seed == 1 ? 41 : 0, 8, 3, 113, Wood[2]).Fill(seed == 1 ? 41 : 0, 8, 1, 113, Wood[4]).Fill(seed == 1 ? 43 : 2, 8, 1, 113, Wood[0]);
        for (int row = 0; row < 5; row++)
        {
            int y = 26 + row * 22;
            p.Fill(0, y, 44, 4, Wood[3]).Fill(0, y, 44, 1, Wood[5]).Fill(0, y + 3, 44, 1, Wood[0]);
            for (int i = 0; i < 3; i++)
            {
                // Fifteen goods in sequence, starting at 7 for seed 1 and 14 for seed 2, so a
                // shelf has no doubles. The sheet has 20 in a row: item 21 is the second cell of
                // its second row.
                int item = (row * 3 + i + seed * 7) % 24;
                p.Draw(goods.Part(item % 20 * 14, item / 20 * 14, 14, 14), i * 14 + (seed == 1 ? 0 : 2), y - 13);
            }
        }
        return p;
    }

    public static Pixmap Awning(int width, int height)
    {
        var p = new Pixmap(width, height);
        for (int x = 0; x < width; x++)
        {
            var cloth = x / 8 % 2 == 0 ? Red : White;
            // Trims the corners of an 8 wide stripe by 2 and 1 rows, which rounds its lower end.
            int end = height - (x % 8 is 0 or 7 ? 2 : x % 8 is 1 or 6 ? 1 : 0);
            for (int y = 0; y < end; y++)
                p[x, y] = cloth[y == end - 1 ? 0 : y == 0 ? 5 : y < height / 2 ? 4 : cloth == White ? 4 : 3];
        }
        return p;
    }
}
