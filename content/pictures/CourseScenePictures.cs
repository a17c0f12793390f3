/*
 * Draws the golf pack's wide backgrounds, the campaign posters and two kinds of figures. Register
 * links names to the methods below; each returns a finished Pixmap, and series are joined by
 * Brush.Row or Brush.Sheet. Landscapes are painted from far to near, sky, hills, trees, then
 * ground, so moving a call changes what covers what. Campaign picks its motif from the campaigns
 * table, and LandForSale is drawn whole before Quarters cuts it up. The figures start from Figure
 * and are then altered.
 */
using Larkmoor.Pictures.Models;

namespace Larkmoor.Pictures;

/// <summary>Golf pack: landscapes behind portraits and standings, campaign pictures, and the figures that are no guests.</summary>
public sealed class CourseScenePictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        void Picture(string name, Func<Pixmap> draw) => catalog.Picture($"RESGOLFCOM_IMG_{name}", draw);

        Picture("GUEST_BACK", GuestBack);
        Picture("MAP_BACK01", FacilityBack);
        Picture("FORECAST_BACK", ForecastBack);
        Picture("COMPE_GROUP_BACK", Meadow);
        Picture("COMPE_STRIP", () => Strip(Grass, Palette.Fairway, Leaf, [Glass[4], Glass[5]], Red));
        Picture("COMPE_STRIP_OPEN", () => Strip(Teal, Teal, Pine, [Purple[3], Blossom[3]], Yellow));
        Picture("EXTEND_FRAME", () => Quarters(LandForSale()));
        // Sixteen cells from eight motifs, so cells 8 to 15 look like 0 to 7.
        Picture("PROMOTION", () => Brush.Sheet(45, 54, 4, [.. Enumerable.Range(0, 16).Select(Campaign)]));
        Picture("CHARA_UNKNOWN", () => Brush.Row(Unknown(false, 1), Unknown(false, 2), Unknown(true, 1), Unknown(true, 2)));
        Picture("BUILD_CHARA", () => Brush.Row([.. Enumerable.Range(0, 6).Select(Builder)]));
    }

    /// <summary>The guest walks on the path 77 down; his values stand on the paper below.</summary>
    static Pixmap GuestBack()
    {
        var p = new Pixmap(88, 104).BrightSky(46);
        p.Cloud(20, 18, 13, 2).Cloud(66, 28, 10, 5);
        p.Hill(x => 44 + 3 * Math.Sin(x * .07), Teal, 4).Treeline(x => 52 + 2 * Math.Sin(x * .1), 0, 88, 6, Leaf, 4);
        p.Hill(_ => 52, Palette.Fairway, 3, 11).Fill(Disc(68, 60, 15, 4), Palette.Green[4]).Draw(Nature.Pin().Render(groundShadow: false), 40, 61);
        // Thirteen rows of path: a light upper edge at 70, a darker line at 76 and the darkest at
        // 82, just above the border of the paper.
        for (int y = 70; y < 83; y++)
            p.Fill(0, y, 88, 1, Stone[y == 70 ? 5 : y == 82 ? 2 : y == 76 ? 3 : 4]);
        return p.Fill(0, 83, 88, 1, Wood[0]).Fill(0, 84, 88, 20, Cream[5]).Fill(0, 84, 88, 1, Cream[3]);
    }

    static Pixmap FacilityBack()
    {
        var p = new Pixmap(75, 98).BrightSky(52);
        p.Cloud(18, 20, 11, 3).Cloud(58, 32, 9, 4);
        // The trees run from -2 to 77, past both sides of the 75 wide picture, so the row is cut
        // by the edge instead of ending inside it.
        p.Hill(x => 48 + 2 * Math.Sin(x * .09), Teal, 4, bottom: 58).Treeline(x => 56, -2, 77, 6, Leaf, 7);
        return p.Hill(_ => 56, Grass, 3, 12).Tufts(62, 96, 18, Grass, 3);
    }

    /// <summary>White text on the dark bands above and below, blue names on the sky between.</summary>
    static Pixmap ForecastBack()
    {
        var p = new Pixmap(164, 115);
        Ui.Frame(p, 0, 0, 164, 115, Wood);
        Ui.Bar(p, 2, 2, 160, 19, Blue);
        // The sky has its own Pixmap, so its hills and trees are placed from its own corner and
        // cannot run over the bands. The heights must add up: band to row 20, sky 21 to 92, band
        // 93 to 112, frame to 114.
        var sky = new Pixmap(160, 72).Sky(72, Glass[4], Water[5], Glass[5]);
        sky.Hill(x => 63 + 2 * Math.Sin(x * .05), Leaf, 4).Treeline(x => 69, 0, 30, 5, Leaf, 1).Treeline(x => 69, 128, 160, 5, Leaf, 2);
        p.Put(sky, 2, 21);
        Ui.Bar(p, 2, 93, 160, 20, Blue);
        return p;
    }

    static Pixmap Meadow()
    {
        var p = new Pixmap(80, 56).Sky(26, Glass[4], Water[5], Glass[5]);
        p.Treeline(_ => 27, 0, 80, 6, Leaf, 6).Hill(_ => 26, Grass, 3, 10).Tufts(30, 54, 12, Grass, 2);
        // Twelve flowers, white and yellow in turn. Their places come from hashes of the index,
        // and the remainders keep them at x 77 and y 53 at most, inside the picture.
        for (int i = 0; i < 12; i++)
            p.Fill((int)(Noise.Hash(i, 1) % 78), 32 + (int)(Noise.Hash(i, 2) % 22), 1, 1, i % 2 == 0 ? White[5] : Yellow[4]);
        return p;
    }

    /// <summary>Repeats every 48 pixels: all shapes are drawn once more on either side.</summary>
    static Pixmap Strip(Ramp grass, Ramp lawn, Ramp trees, uint[] sky, Ramp flags)
    {
        const int period = 48;
        var p = new Pixmap(period, 50).Sky(16, sky);
        p.HedgeRow(period, 18, 6, trees, 2);
        p.Fill(0, 16, period, 34, grass[3]);
        // Slanted stripes 12 wide. A light and a dark one make 24, which divides the period of 48,
        // so the pattern meets itself at the seam: in row 18, x = 0 gives 36 / 12 = 3 and x = 48
        // would give 7, both odd. When lawn and grass are the same ramp, the second stripe is
        // darker than entry 3 instead of lighter.
        for (int y = 18; y < 48; y++)
            for (int x = 0; x < period; x++)
                p[x, y] = lawn[((x + y * 2) / 12 & 1) == 0 ? 3 : lawn == grass ? 2 : 4];
        // Bunting along the upper edge.
        for (int x = 0; x < period; x++)
            p.Fill(x, 2 + (int)(2 * Math.Sin(x % 24 / 24.0 * Math.PI)), 1, 1, Wood[1]);
        // Six pennants, at x = 2 to 42. An even number is needed for the two colours to go on
        // alternating across the seam.
        for (int x = 2; x < period; x += 8)
            p.Fill(Poly(x, 4, x + 6, 4, x + 3, 10), x / 8 % 2 == 0 ? flags[3] : White[5]);
        return p.Fill(0, 48, period, 1, grass[1]).Fill(0, 49, period, 1, Wood[0]);
    }

    /// <summary>Heather and grass behind a fence, 192 x 106.</summary>
    static Pixmap LandForSale()
    {
        var p = new Pixmap(192, 106).Fill(0, 0, 192, 106, Grass[3]);
        // Odd rows are shifted by half a tile, 30 pixels, so the diamonds interlock; row -1 counts
        // as odd too. Starting at -1 also covers the upper and left edges. The + 8 keeps the
        // variant from going below zero: row -1 and column -1 give -5 - 3 + 8 = 0.
        for (int row = -1; row < 8; row++)
            for (int column = -1; column < 4; column++)
                p.Draw(Ground.Grass((row * 5 + column * 3 + 8) % 8), column * 60 + (row & 1) * 30 + 6, row * 15 - 7);
        int[,] joined = { { 3, 9 }, { 6, 12 } };
        var m = new Model(3, 3);
        // Nine posts on each of the four sides, 10.9 apart, so the last stands at 8 * 10.9 = 87.2,
        // which is also the far edge. The corner posts are added by both calls, at the same place.
        foreach (int at in new[] { 0, 1 })
            for (int i = 0; i < 9; i++)
            {
                double along = i * 10.9, edge = at * 87.2;
                m.Next().Box(along, edge, 0, along + 1.8, edge + 1.8, 9, Plain(Wood));
                m.Next().Box(edge, along, 0, edge + 1.8, along + 1.8, 9, Plain(Wood));
            }
        // Two rails at each edge. They are .8 thick and begin .5 inside posts of 1.8, so they run
        // through the middle of them, and 89 is where the last post ends (87.2 + 1.8). Changing
        // the spacing of the posts means changing 87.7 and 89 as well.
        foreach (double edge in new[] { .5, 87.7 })
            foreach (int z in new[] { 3, 6 })
            {
                m.Next().Box(0, edge, z, 89, edge + .8, z + 1.2, Plain(Wood, 1));
                m.Next().Box(edge, 0, z, edge + .8, 89, z + 1.2, Plain(Wood, 1));
            }
        // A field of two by two tiles: x leads right and down, y right and up. The corners come to
        // (36, 38), (66, 53), (66, 23) and (96, 38), and the table gives each its joint value.
        for (int x = 0; x < 2; x++)
            for (int y = 0; y < 2; y++)
                p.Draw(Ground.Rough(joined[x, y], Purple), 36 + (x + y) * 30, 38 + (x - y) * 15);
        // Laid over the middle of the field, so it must follow the four tiles.
        p.Draw(Ground.Joint(joints => Ground.Rough(joints, Purple)), 80, 44);
        return p.Draw(m.Render(), 6, 58).Draw(Nature.Fir().Render(), 122, 30).Draw(Nature.Tree(seed: 3).Render(), -12, 34).Draw(Nature.Tree(seed: 3).Render(), 142, 43);
    }

    /// <summary>
    /// Upper left, upper right, lower left, lower right. Four parts of 96 by 53 use up the 192 by
    /// 106 exactly.
    /// </summary>
    static Pixmap Quarters(Pixmap land) => Brush.Row(land.Part(0, 0, 96, 53), land.Part(96, 0, 96, 53), land.Part(0, 53, 96, 53), land.Part(96, 53, 96, 53));

    // ---- campaigns: flyers, posters, school letter, radio, magazine, newspaper, television, sky writing

    static readonly Action<Layer>[] campaigns =
    [
        l => l.Add(White, Poly(4, 10, 17, 6, 21, 20, 8, 24), 4).Add(Yellow, Poly(20, 4, 33, 9, 28, 23, 15, 18), 4).Add(Blossom, Rect(12, 17, 26, 33), 4).Flat(Red, Disc(19, 23, 4), 3).Box(15, 29, 8, 1, Wood, 2),
        l => l.Add(Wood, Rect(5, 3, 34, 32), 3).Add(Blue, Rect(8, 6, 31, 29), 4).Flat(Leaf, Rect(9, 21, 30, 28), 4).Flat(Yellow, Disc(24, 12, 4), 4).Box(14, 10, 1, 14, White, 5).Flat(Red, Poly(15, 10, 23, 13, 15, 16), 3),
        l => l.Add(White, Rect(4, 9, 35, 30), 4).Flat(White, Poly(4, 9, 35, 9, 19.5, 21), 5).Line(5, 10, 19, 20, 1, White, 2).Line(34, 10, 20, 20, 1, White, 2).Add(Red, Heart(19.5, 21, 5)),
        l => l.Line(28, 2, 22, 11, 1, Metal, 3).Add(Red, Rect(4, 11, 35, 30)).Add(Cream, Disc(13, 20.5, 6.4), 3).Flat(Wood, Disc(13, 20.5, 4).Without(Disc(13, 20.5, 2)), 2).Add(Cream, Rect(22, 14, 33, 19), 4).Box(26, 14, 1, 5, Red, 2).Add(Yellow, Disc(25, 25, 2.4).Or(Disc(31, 25, 2.4)), 4),
        l => l.Add(Purple, Rect(9, 3, 31, 33)).Flat(Blossom, Rect(11, 11, 29, 31), 4).Add(Skin, Disc(20, 20, 5), 4).Flat(HairBrown, Disc(20, 17.6, 5.4, 3.6), 3).Add(Red, Disc(20, 31, 7, 5).And(Rect(0, 0, 40, 31))).Box(12, 5, 16, 3, Yellow, 4),
        l => l.Add(Cream, Poly(4, 8, 32, 5, 35, 28, 7, 31), 4).Box(9, 11, 22, 3, Wood, 1).Box(9, 17, 10, 8, Glass, 3).Box(9, 22, 10, 3, Leaf, 3).Box(22, 17, 9, 1, Wood, 2).Box(22, 20, 9, 1, Wood, 2).Box(22, 23, 9, 1, Wood, 2).Box(22, 26, 6, 1, Wood, 2),
        l => l.Line(19, 8, 12, 2, 1, Metal, 3).Line(20, 8, 27, 2, 1, Metal, 3).Add(Wood, Rect(4, 8, 35, 31)).Add(Glass, Rect(7, 11, 27, 28), 4).Flat(Palette.Fairway, Rect(8, 21, 26, 27), 4).Box(15, 14, 1, 9, White, 5).Flat(Red, Poly(16, 14, 22, 16, 16, 19), 3).Add(Yellow, Disc(31, 15, 2).Or(Disc(31, 21, 2)), 4),
        l => l.Flat(White, Stroke(1.6, 4, 26, 8, 16, 14, 24, 19, 14, 25, 22).Or(Stroke(1.6, 4, 26, 12, 30, 22, 29)), 5).Add(Red, Disc(29, 9, 6.6, 2.8).Or(Poly(21, 4, 24, 4, 26, 9, 22, 9))).Add(White, Rect(27, 4, 33, 6).Or(Rect(27, 11, 33, 13)), 4).Box(36, 6, 1, 7, Metal, 2),
    ];

    /// <summary>Above it ends what is written under the posters of the row before. Rows beyond the eight campaigns repeat them.</summary>
    static Pixmap Campaign(int row)
    {
        // The first four rows stay empty. Everything else is measured from here: scene in rows 6
        // to 42, dark line at 43, paper 44 to 51, and two rows of frame to 53.
        const int Top = 4;
        var p = new Pixmap(45, 54);
        Ui.Frame(p, 0, Top, 45, 54 - Top, Wood);
        var scene = new Pixmap(41, 37).BrightSky(37);
        // The last motif is up in the air, so it gets a hill; the others stand in front of a
        // wooden surface.
        if (row % 8 == 7)
            scene.Hill(x => 33 + Math.Sin(x * .2), Leaf, 4);
        else
            scene.Fill(0, 29, 41, 8, Wood[4]).Fill(0, 29, 41, 1, Wood[2]);
        var thing = new Layer(41, 37);
        campaigns[row % 8](thing);
        p.Put(scene.Draw(thing.Done(), 0, 0), 2, Top + 2);
        return p.Fill(2, Top + 39, 41, 1, Wood[0]).Fill(2, Top + 40, 41, 12 - Top, Cream[5]);
    }

    // ---- figures

    /// <summary>Only an outline and a question mark.</summary>
    static Pixmap Unknown(bool child, int facing)
    {
        var figure = new Pixmap(16, 26).Draw(Figure.Draw(new Look { Child = child }, 1, facing), 8, 26);
        // Each pixel with any alpha becomes the same ink, which leaves only the silhouette,
        // without face or clothes.
        for (int i = 0; i < figure.Pixels.Length; i++)
            if (figure.Pixels[i] >> 24 != 0)
                figure.Pixels[i] = Ink[2];
        var shape = figure.Part(0, 0, 16, 26);
        // A filled pixel with an empty neighbour becomes outline. The y < 25 belongs to the lower
        // neighbour alone, because && binds tighter than ||: feet on the last row get no line
        // merely for standing at the edge. At the sides the test does read x = -1 and x = 16.
        for (int y = 0; y < 26; y++)
            for (int x = 0; x < 16; x++)
                if (shape[x, y] != 0 && (shape[x - 1, y] == 0 || shape[x + 1, y] == 0 || shape[x, y - 1] == 0 || shape[x, y + 1] == 0 && y < 25))
                    figure[x, y] = Ink[0];
        Lettering.Normal.Write(figure, 6, child ? 6 : 3, "?", Yellow[4]);
        return figure;
    }

    /// <summary>Hammer down, half way, up; then the same from behind.</summary>
    static Pixmap Builder(int cell)
    {
        var look = new Look { Child = true, Hair = HairBlack, Hat = "helmet", HatColour = Yellow, Shirt = Orange, Legs = Blue, Shoes = Wood };
        bool back = cell >= 3;
        (double X, double Y) hand = (cell % 3) switch { 0 => (4, -9), 1 => (5, -14), _ => (4, -20) };
        var figure = Figure.Make(look, Poses.Get(1, back, 0) with { FarHand = hand, Joined = true }, back, Face.Normal, back ? "hbf" : "bfh");
        var whole = figure.Whole();
        // The hammer has to follow the hand, whose y is negative upwards. Cell 0 has the hand at
        // (4, -9), which puts the grip 3 right of the foot (3.6 cut off) and 6 above it; cell 2
        // puts it 17 above.
        int x = Figure.FootX + (int)(hand.X * .9), y = Figure.FootY + (int)hand.Y + 3;
        var hammer = new Layer(Figure.Width, Figure.Height);
        // With the hand down, the head hangs below the grip; in the other two positions it is
        // above.
        if (cell % 3 == 0)
            hammer.Line(x + 1, y + 1, x + 3, y + 4, 1, Wood, 3).Box(x + 1, y + 4, 4, 2, Metal, 3);
        else
            hammer.Line(x + 1, y, x + 2, y - 3, 1, Wood, 3).Box(x, y - 5, 4, 2, Metal, 3);
        return new Pixmap(18, 24).Draw(Figure.Turned(whole.Put(hammer.Outline()), false), 8, 23);
    }
}
