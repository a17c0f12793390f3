/*
 * Pairs the names of small event pictures with the code that draws them. Register hands the
 * catalog a name, prefixed with RESEVENT_IMG_, and a delegate that builds a new Pixmap, so the
 * drawing is done in the delegates. Where a picture has several frames or halves, its delegate
 * draws them one by one and Brush.Row joins them. Couple and FrontRow take their guests from the
 * shared people array. FinalePictures also calls Ribbon and Confetti, so a change to them shows
 * there too.
 */
namespace Larkmoor.Pictures;

/// <summary>Crowds, banners and plates of events.</summary>
public sealed class EventPictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        void Picture(string name, Func<Pixmap> draw) => catalog.Picture($"RESEVENT_IMG_{name}", draw);

        foreach (string blank in new[] { "BG", "CHARA", "MINIHAPPY", "BOX" })
            Picture(blank, () => new Pixmap(8, 8));
        Picture("CONFETTI", () => Brush.Row(Confetti(30, 280, 0), Confetti(30, 280, 1)));
        for (int i = 0; i < 3; i++)
        {
            // A for loop has one i for all its rounds, and the delegates below capture the
            // variable, not its value. Without this copy, a delegate run after the loop would see
            // 3, and Couple would ask for people[6], past the end.
            int group = i;
            Picture($"EVENT_HAPPY_CHARA{i:00}", () => Brush.Row(Couple(group, 1, Face.Smiling), Couple(group, 2, Face.Smiling)));
            Picture($"EVENT_SAD_CHARA{i:00}", () => Brush.Row(Couple(group, 1, Face.Normal), Couple(group, -1, Face.Crying)));
        }
        Picture("EVENT_HAPPY_FRONT", FrontRow);
        Picture("PRESENTBACK01", PrizeFrame);
        Picture("PRIZE_STAND", PrizeStand);

        Picture("LESSON_BANNER", () => Ribbon(70, 16, Yellow));
        Picture("LESSON_METER_MARK", () => new Layer(9, 8).Add(Red, Poly(.6, 1, 8.4, 1, 4.5, 7.4)).Done());
        Picture("METER_LESSON", () =>
        {
            var p = new Pixmap(113, 16);
            Ui.Frame(p, 0, 0, 113, 16, Wood);
            return p.Fill(2, 2, 109, 12, Cream[2]).Fill(2, 2, 109, 1, Cream[1]);
        });
        Picture("LESSON_APPROACH", () => new Pixmap(50, 20).Fill(Disc(25, 10, 24, 9), Palette.Green[2]).Fill(Disc(25, 9.6, 23, 8.2), Palette.Green[4]));
        // The last three fills, 6, 8 and 6 wide, round off the hole and keep it centred on 34,
        // like the discs.
        Picture("LESSON_CUP", () => new Pixmap(68, 20).Fill(Disc(34, 10, 33, 9), Palette.Green[2]).Fill(Disc(34, 9.6, 32, 8.2), Palette.Green[4]).Fill(31, 9, 6, 1, Ink[0]).Fill(30, 10, 8, 1, Ink[0]).Fill(31, 11, 6, 1, Ink[2]));

        Picture("RANKUP_BACK01", () => Ribbon(84, 26, Teal));
        Picture("RANK_BANNER", RankBanner);
        Picture("YEARAWARD_BANNER", YearBanner);
        Picture("YEARAWARD_PANEL", () =>
        {
            var p = new Pixmap(130, 34);
            Ui.Frame(p, 0, 0, 130, 34, Orange, 4, 3);
            Ui.Frame(p, 3, 3, 124, 28, Wood);
            return p.Fill(5, 5, 120, 24, Cream[5]).Fill(5, 5, 120, 1, Cream[3]);
        });
        Picture("YEARAWARD_DECO", () => Brush.Row(Laurel(false), Laurel(true)));
        Picture("SHOP_SIGN", ShopSign);
        Picture("SHOP_LEVEL", () => Ribbon(60, 14, Red));
    }

    /// <summary>Paper that turns over in two phases; every piece keeps inside the strip, which repeats both ways.</summary>
    public static Pixmap Confetti(int width, int height, int phase, int seed = 0)
    {
        Ramp[] colours = [Red, Yellow, Blue, Leaf, Blossom, Orange, White];
        var p = new Pixmap(width, height);
        // One piece for 440 pixels, rounded down: 30 x 280 gives 19.
        for (int i = 0; i < width * height / 440; i++)
        {
            // The phase stays out of the hash, so a piece keeps its place while it turns over.
            // With x at most width - 4 and y at most height - 5, a piece 3 long ends at column
            // width - 2 or row height - 3 at the furthest. Both sides must be above 4, or the
            // modulus becomes zero or wraps to a huge number.
            int x = 1 + (int)(Noise.Hash(i, 1, seed) % (uint)(width - 4)), y = (int)(Noise.Hash(i, 2, seed) % (uint)(height - 4));
            bool turned = (i + phase) % 2 == 0;
            var ramp = colours[i % colours.Length];
            p.Fill(x, y, turned ? 3 : 2, turned ? 2 : 3, ramp[3]).Fill(x, y, turned ? 3 : 2, 1, ramp[turned ? 5 : 4]);
        }
        return p;
    }

    /// <summary>
    /// Group n takes entries 2n and 2n + 1, so three groups need six looks. FrontRow's % 6 counts
    /// on the same length.
    /// </summary>
    static readonly Look[] people =
    [
        new() { Hair = HairBrown, Shirt = Red, Legs = Cream, Hat = "cap", HatColour = White, Trim = Red }, new() { Hair = HairRed, Style = "pony", Shirt = White, Legs = Blossom, Skirt = true, Shoes = Red },
        new() { Hair = HairGrey, Style = "old", Shirt = Teal, Vest = true, Legs = Metal, Shoes = Wood }, new() { Hair = HairBlond, Style = "bun", Shirt = Purple, Legs = Purple, Skirt = true },
        new() { Hair = HairBlack, Skin = Tan, Shirt = Yellow, Legs = Blue }, new() { Hair = HairBrown, Shirt = Orange, Legs = Blue, Child = true, Hat = "cap", HatColour = Teal, Trim = Yellow },
    ];

    /// <summary>Two guests in a cell of 40 x 34. Set -1 sobs into both hands.</summary>
    static Pixmap Couple(int group, int set, Face face)
    {
        var p = new Pixmap(40, 34);
        for (int i = 0; i < 2; i++)
        {
            var look = people[group * 2 + i];
            // Sobbing guests share one pose with the hands moved; the other sets pass i, which
            // lets the two differ.
            var pose = set < 0 ? Poses.Get(1, false, 0) with { Bob = 1, FarHand = (4, -15), NearHand = (-2, -15), Joined = true } : Poses.Get(set, false, i);
            p.Draw(Figure.Turned(Figure.Make(look, pose, false, face, "bfh").Whole(), i == 1), i == 0 ? 11 : 29, 33);
        }
        return p;
    }

    /// <summary>The first row of the crowd from behind, under streamers.</summary>
    static Pixmap FrontRow()
    {
        var p = new Pixmap(180, 82);
        for (int i = 0; i < 12; i++)
        {
            // Leaves a gap in the middle, between the heads at 68 and 113.
            if (i is 5 or 6)
                continue;
            // Steps of 5 modulo 6 walk backwards through the looks, 2, 1, 0, 5, 4, so neighbours
            // differ.
            var head = Figure.DrawHead(people[(i * 5 + 2) % 6], true);
            p.Draw(new Sprite(head.ToPixmap(), Figure.FootX, Figure.FootY), 8 + i * 15, 97 + i * 7 % 4);
        }
        Ramp[] colours = [Red, Yellow, Blue];
        for (int side = 0; side < 2; side++)
            for (int strip = 0; strip < 3; strip++)
                for (int t = 0; t < 60; t++)
                {
                    // Half a column for a step makes the 2 x 2 dots overlap, so the streamer has
                    // no holes. The other side starts at 178, not 179, because a dot is 2 wide.
                    double x = t * .5 + strip * 7, y = 2 + Math.Sin(t * .35 + strip) * 3 + t * .25 + strip * 2;
                    p.Fill(side == 0 ? (int)x : 178 - (int)x, (int)y, 2, 2, colours[strip][Math.Sin(t * .35 + strip) > 0 ? 4 : 2]);
                }
        return p;
    }

    static Pixmap PrizeFrame()
    {
        var p = new Pixmap(66, 68);
        Ui.Frame(p, 0, 0, 66, 68, Orange, 4);
        p.Fill(3, 3, 60, 62, Wood[0]);
        // Starts one pixel inside the dark fill, which stays visible as an outline. The tests run
        // from the top down, so a row takes the first band whose limit it is under: row 20 is
        // Water, row 26 Glass.
        for (int y = 4; y < 64; y++)
            p.Fill(4, y, 58, 1, y < 14 ? Glass[4] : y < 24 ? Water[5] : y < 28 ? Glass[5] : Grass[y == 28 ? 4 : 3]);
        return p;
    }

    /// <summary>A prize of 16 pixels stands on the cushion, in the middle at 38 from the top.</summary>
    static Pixmap PrizeStand()
    {
        // The angle becomes a number from 0 to 16, and even ones are yellow. Adding .5 centres a
        // ray on the seam at the left, where 0 and 16 are both even, so that ray isn't split.
        var p = Brush.Paint(58, 60, (x, y) => y > 46 ? Wood[y == 47 ? 5 : y < 53 ? 4 : 3]
            : (int)((Math.Atan2(y - 29.5, x - 28.5) + Math.PI) / Math.PI * 8 + .5) % 2 == 0 ? Yellow[5] : Cream[5]);
        p.Draw(new Layer(58, 60).Add(Stone, Rect(17, 43, 41, 56), 4).Add(Stone, Rect(14, 54, 44, 58), 4).Add(Stone, Rect(15, 41, 43, 45), 4).Add(Red, Rect(16, 37, 42, 42)).Done(), 0, 0);
        foreach (var (x, y) in new[] { (10, 17), (46, 13), (49, 32), (8, 34), (29, 7) })
            p.Fill(x - 1, y, 3, 1, White[5]).Fill(x, y - 1, 1, 3, White[5]).Fill(x, y, 1, 1, Yellow[3]);
        return p;
    }

    /// <summary>Folded ends behind a light middle that carries dark text.</summary>
    public static Pixmap Ribbon(int w, int h, Ramp ramp)
    {
        // The ends start a quarter of the way down and reach two rows below the middle. They run
        // in to 12 while the middle starts at 7, so it covers their inner edges.
        double lower = h * .25;
        var layer = new Layer(w, h).Add(ramp, Poly(1, lower, 12, lower, 12, h - 1, 1, h - 1, 5, (lower + h) / 2).Or(Poly(w - 1, lower, w - 12, lower, w - 12, h - 1, w - 1, h - 1, w - 5, (lower + h) / 2)), 2)
            .Add(ramp, Rect(7, 1, w - 7, h - 3), 3);
        // Teal and Red keep the shaded middle; other ramps get a flat field of tone 5 over it.
        if (ramp != Teal && ramp != Red)
            layer.Flat(ramp, Rect(8, 2, w - 8, h - 4), 5);
        return layer.Done();
    }

    /// <summary>The resort's name stands on the light strip above, five stars below it.</summary>
    static Pixmap RankBanner()
    {
        var p = Ribbon(150, 38, Teal);
        Ui.Plate(p, 12, 1, 126, 17, Wood);
        return p;
    }

    static Pixmap YearBanner()
    {
        var p = new Pixmap(426, 60);
        // The order of the tests matters: rows 0 and 59 must be taken before the wider yellow
        // test, which would match them too.
        for (int y = 0; y < 60; y++)
            p.Fill(0, y, 426, 1, y is 0 or 59 ? Wood[0] : y is < 4 or > 55 ? Yellow[y is 1 or 56 ? 5 : 3] : y is 4 or 55 ? Red[0] : Cream[5]);
        for (int x = 6; x < 426; x += 24)
            foreach (int y in new[] { 6, 47 })
                p.Draw(new Layer(9, 9).Add(Yellow, Star(4.5, 4.8, 3.9, 1.8), 4).Done(), x, y);
        return p;
    }

    static Pixmap Laurel(bool right)
    {
        var layer = new Layer(20, 30);
        Shape stem = Stroke(.8, 15, 28, 8, 22, 5, 14, 7, 5);
        layer.Flat(Leaf, stem, 2);
        // A leaf is its root and the way to its tip. The decimals in the first entry give the
        // array a type that the mixed whole and decimal entries convert to.
        foreach (var (x, y, dx, dy) in new[] { (7.0, 4.0, 3.0, -2.0), (5, 9, -3, -2), (8, 9, 4, -1), (4.6, 15, -3, -1), (8, 15, 4, 0), (6, 21, -3.4, 1), (10, 20, 4, 1), (11, 26, -3, 2), (14, 25, 4, 1) })
            layer.Add(Leaf, Stroke(1.7, x, y, x + dx, y + dy), 4);
        return new Pixmap(20, 30).Draw(layer.Done(), 0, 0, mirror: right);
    }

    static Pixmap ShopSign()
    {
        var p = new Pixmap(110, 28);
        // The board starts at row 6, so nothing is drawn in the six rows above it.
        Ui.Frame(p, 0, 6, 110, 22, Wood, 3, 3);
        Ui.Bar(p, 4, 9, 102, 16, Purple);
        return p;
    }
}
