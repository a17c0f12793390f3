/*
 * Draws the title screen's logo, arrows, waving flag and landscape from shapes and formulas.
 * Register gives the catalog one drawing function for each picture name. Logo and Landscape each
 * paint onto a single pixmap from back to front, so a later call covers an earlier one and the
 * order of calls is part of the picture. The smaller methods build the pieces these two put
 * together, or the cells that Register joins into rows.
 */
using Larkmoor.Pictures.Models;

namespace Larkmoor.Pictures;

/// <summary>The title screen. On a wide view only the lowest 240 rows of the landscape show, the logo over their upper third.</summary>
public sealed class TitlePictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        catalog.Picture("RESTITLE_IMG_LOGO", Logo);
        catalog.Picture("RESTITLE_IMG_IVON_TITLE", () => Brush.Row(Arrow(false), Arrow(true)));
        catalog.Picture("RESTITLE_IMG_TITLE_FLAG", () => Brush.Row(Flag(0), Flag(1), Flag(2)));
        catalog.Picture("RESTITLE_IMG_TITLE_BACK", Landscape);
    }

    /// <summary>
    /// Word cuts its discs and BallLetter draws its balls with this one radius, so the rims around
    /// the discs fit the balls laid on them.
    /// </summary>
    const double BallRadius = 11.6;

    static Pixmap Logo()
    {
        const double unitX = 3.55, unitY = 5, pen = 3.6, gap = 1.6, top = 15;
        var p = new Pixmap(200, 95);
        p.Put(Ribbon(), 36, 60);

        double x0 = (200 - BigLetters.Width("LARKMOOR", unitX, pen, gap)) / 2;
        // The letters follow a shallow arc. As y grows downwards, the ends hang lower: 15 at x =
        // 100, 20 at x = 0 or 200.
        double Rise(double x) => top + 5 * Math.Pow((x - 100) / 100, 2);
        var letters = BigLetters.Layout("LARKMOOR", x0, 0, unitX, unitY, pen, gap).Select(l => (l.X, Middle: l.X + l.Width / 2, l.Width)).ToArray();
        // The whole name as one shape, spread by grow on each side: a letter's start moves back by
        // grow while its pen gains as much, and a disc gains it in radius.
        Shape Word(double grow)
        {
            Shape all = (_, _) => false;
            for (int i = 0; i < letters.Length; i++)
            {
                // Taken at the letter's middle, so that a letter moves as a whole and is not bent
                // along the arc.
                double y = Rise(letters[i].Middle);
                all = all.Or("LARKMOOR"[i] == 'O'
                    ? Disc(letters[i].Middle, y + pen + unitY * 3, BallRadius + grow)
                    : BigLetters.Text($"{"LARKMOOR"[i]}", letters[i].X - grow, y - grow, unitX, unitY, pen + grow));
            }
            return all;
        }

        // Widest first, so each narrower word leaves a rim of the one before: 1.2 of wood (4.2 -
        // 3), 1.7 of cream, 1.3 of red. The copies shifted down thicken the wood and the red
        // below.
        p.Fill(Word(4.2).Shift(0, 2), Wood[0]).Fill(Word(4.2), Wood[0]).Fill(Word(3), Cream[5]).Fill(Word(1.3).Shift(0, 1), Red[0]).Fill(Word(1.3), Red[0]);
        CloseGaps(p);
        var face = Word(0);
        for (int y = 0; y < p.Height; y++)
            for (int x = 0; x < p.Width; x++)
                if (face(x + .5, y + .5))
                {
                    // Runs from 0 at the letter's top to 1 at its foot, 37.2 pixels lower. At x =
                    // 100, y = 40 it is 25 / 37.2 = .67, hence Orange[4], unless the pixel lies on
                    // an upper or lower edge, which is tested first.
                    double down = (y - Rise(x)) / (unitY * 6 + 2 * pen);
                    p[x, y] = !face(x + .5, y - .5) ? Yellow[5] : !face(x + .5, y + 1.5) ? Orange[2] : down < .32 ? Yellow[4] : down < .6 ? Yellow[3] : down < .85 ? Orange[4] : Orange[3];
                }
        // Indices 5 and 6 are the O letters. The loop above has coloured their discs like the
        // other letters, so the balls must come after it; 14 is half a ball's box.
        foreach (int i in new[] { 5, 6 })
            p.Put(BallLetter(), (int)Math.Round(letters[i].Middle - 14), (int)Math.Round(Rise(letters[i].Middle) + pen + unitY * 3 - 14));
        p.Draw(Lark(), 5, 0);
        return p;
    }

    /// <summary>Specks of the light rim inside small counters would only make dirt.</summary>
    static void CloseGaps(Pixmap p)
    {
        // Looks 1 to 6 pixels away. A gap 6 wide between red walls therefore passes sideways in
        // full, one 8 wide only in its middle four pixels.
        bool Dark(int x, int y, int dx, int dy)
        {
            for (int i = 1; i < 7; i++)
                if (p[x + dx * i, y + dy * i] == Red[0])
                    return true;
            return false;
        }

        // Collected before painting: a pixel filled during the search would count as red for its
        // neighbours and let the filling spread.
        var gaps = new List<(int X, int Y)>();
        for (int y = 0; y < p.Height; y++)
            for (int x = 0; x < p.Width; x++)
                if (p[x, y] == Cream[5] && Dark(x, y, 1, 0) && Dark(x, y, -1, 0) && Dark(x, y, 0, 1) && Dark(x, y, 0, -1))
                    gaps.Add((x, y));
        foreach (var (x, y) in gaps)
            p[x, y] = Red[0];
    }

    /// <summary>The two O of the name are golf balls.</summary>
    static Pixmap BallLetter()
    {
        const double r = BallRadius;
        var ball = new Layer(28, 28).Add(White, Disc(14, 14, r), 4).Flat(White, Disc(13, 13, r - 2.4), 5);
        // Taking away a disc moved up and to the left leaves a crescent of shade at the lower
        // right.
        ball.Flat(White, Disc(14, 14, r - .6).Without(Disc(11.5, 11, r)), 3).Flat(White, Disc(14, 14, r - .6).Without(Disc(10, 9, r + 1)), 2);
        for (int row = 0; row < 5; row++)
            for (int i = 0; i < 5; i++)
            {
                // Odd rows are shifted by half a step. The test below keeps dimples off the rim:
                // (14, 5) is 9 from the centre and passes the limit of 9.6, (4, 5) is 13.5 away
                // and is dropped.
                double x = 4 + i * 5 + row % 2 * 2.5, y = 5 + row * 4.4;
                if (Disc(14, 14, r - 2)(x, y))
                    ball.Box((int)x, (int)y, 2, 1, White, 3).Box((int)x, (int)y, 1, 1, White, 2);
            }
        return ball.Outline(Red).ToPixmap();
    }

    static Pixmap Ribbon()
    {
        var layer = new Layer(128, 32);
        layer.Add(Teal, Poly(4, 10, 26, 10, 26, 27, 4, 27, 10, 18.5), 2).Add(Teal, Poly(124, 10, 102, 10, 102, 27, 124, 27, 118, 18.5), 2);
        layer.Flat(Teal, Poly(18, 23, 26, 23, 26, 27).Or(Poly(110, 23, 102, 23, 102, 27)), 1);
        layer.Add(Teal, Rect(18, 4, 110, 23)).Flat(Teal, Rect(19, 5, 109, 7), 4).Flat(Teal, Rect(19, 20, 109, 21), 2);
        var p = layer.Done();
        const double unit = 1.9, pen = 1.5, gap = 3;
        double x = 64 - BigLetters.Width("LINKS", unit, pen, gap) / 2;
        // The dark backing must stay aligned with the text over it: a pen 1.2 thicker makes each
        // letter 2.4 wider, so the start moves back by 1.2 and the gap shrinks by 2.4.
        p.Fill(BigLetters.Text("LINKS", x - 1.2, 5 - .2, unit, 1.75, pen + 1.2, gap - 2.4), Teal[0]);
        p.Fill(BigLetters.Text("LINKS", x, 6, unit, 1.75, pen, gap), Cream[5]);
        foreach (int side in new[] { 0, 1 })
            p.Draw(new Layer(9, 9).Add(Yellow, Star(4.5, 4.7, 4, 1.8), 4).Done(), side == 0 ? 23 : 96, 9);
        return p;
    }

    /// <summary>The lark of the name, singing on its first letter.</summary>
    static Pixmap Lark() => new Layer(30, 24)
        .Add(Wood, Poly(1, 17, 8, 13, 12, 17, 4, 21), 2)
        .Add(Wood, Disc(14, 14, 7.2, 5.4).Or(Disc(20, 8, 4.6)), 4).Flat(Cream, Disc(17, 16, 4.6, 3.2).Or(Disc(21, 10.6, 2.4, 1.8)), 4)
        .Add(Wood, Disc(10.5, 13.5, 5.4, 3.2), 2).Add(Wood, Poly(15, 5, 16, 1, 21, 4), 3)
        .Flat(Orange, Poly(24, 6, 28.6, 5, 25, 8), 3).Flat(Orange, Poly(24, 8.5, 28, 9.5, 24, 10.5), 2)
        .Box(21, 6, 1, 2, Ink, 0).Box(14, 19, 1, 3, Orange, 2).Box(17, 19, 1, 3, Orange, 2)
        .Flat(Wood, Rect(8, 13, 13, 14), 1).Done();

    /// <summary>
    /// The left arrow is the right one with each x replaced by 19 - x, the layer's width; change
    /// both outlines together.
    /// </summary>
    static Pixmap Arrow(bool right) => new Layer(19, 20)
        .Add(Orange, right ? Poly(17, 10, 6, 18, 6, 13.5, 2, 13.5, 2, 6.5, 6, 6.5, 6, 2) : Poly(2, 10, 13, 18, 13, 13.5, 17, 13.5, 17, 6.5, 13, 6.5, 13, 2))
        .Done();

    /// <summary>The pole stands at the left of the cell, its foot on the lower edge.</summary>
    static Pixmap Flag(int step)
    {
        var layer = new Layer(24, 24);
        for (int x = 4; x < 22; x++)
        {
            // The swing grows from .25 beside the pole to 1.6 at x = 10. Three steps of 2.1 make
            // 6.3, nearly a full turn, so the third picture leads back into the first.
            double wave = Math.Sin(x * .42 - step * 2.1) * Math.Min(1.6, (x - 3) * .25);
            int top = (int)Math.Round(2 + wave), height = 10 - (x - 4) / 6;
            layer.Box(x, top, 1, height, Red, wave < -.5 ? 4 : wave > .8 ? 2 : 3);
            layer.Box(x, top, 1, 1, Red, 4);
        }
        // The pole gets its own outline and goes on last, so the cloth's outline cannot cover it.
        return layer.Outline().Put(new Layer(24, 24).Box(2, 1, 1, 22, White, 4).Outline()).ToPixmap();
    }

    const uint SkyAbove = 0xff3d8fff;

    static Pixmap Landscape()
    {
        var p = new Pixmap(480, 400);
        // The colour above the picture goes on in its first rows.
        p.Sky(226, [SkyAbove, SkyAbove, .. Enumerable.Range(1, 5).Select(i => Mix(SkyAbove, Water[4], i / 5.0)), Blue[5], Glass[4], Water[5], Glass[5]]);
        foreach (var (x, y, size, seed) in new[] { (90, 70, 34, 1), (330, 52, 42, 2), (430, 124, 26, 3), (200, 116, 22, 4), (30, 162, 30, 5), (378, 180, 24, 6), (250, 178, 18, 7), (130, 200, 16, 2) })
            p.Cloud(x, y, size, seed);
        foreach (var (x, y) in new[] { (150, 150), (162, 144), (171, 152), (300, 120), (312, 126) })
            p.Bird(x, y, Ink[2]);

        // A bay with two sails; behind it the moor in bloom, and the lighthouse where the logo leaves room.
        double Moor(double x) => 240 - 12 * Smooth((x - 266) / 34) - 24 * Smooth((x - 290) / 180) - 2 * Math.Sin(x * .05);
        // The sea starts at row 226, where the sky ends. The lighthouse goes on before the moor,
        // whose edge near y = 224 then hides its foot.
        p.Sea(226, 290).Draw(Lighthouse(), 343, 172);
        // A ground line of 400 lies below the bottom given here, so nothing is drawn left of the
        // moor and the bay stays open.
        p.Hill(x => x < 266 ? 400 : Moor(x), Purple, 4, bottom: 240).Hill(x => x < 262 ? 400 : 240 - 4 * Smooth((x - 280) / 90), Rough, 3, bottom: 242);
        // The var patterns always match and only name the hashed position. Tries that fall above
        // the moor's edge, or within 2 pixels below it, are dropped, so fewer than 70 flowers may
        // appear.
        for (int i = 0; i < 70; i++)
            if (300 + (int)(Noise.Hash(i, 1) % 180) is var x && 206 + (int)(Noise.Hash(i, 2) % 28) is var y && y > Moor(x) + 2)
                p.Fill(x, y, 3, 1, Purple[i % 3 == 0 ? 5 : 3]);
        p.Draw(Sail(), 222, 226).Draw(Sail(), 178, 219);
        // The trees repeat the hill's formula 4 pixels lower, which roots them in the slope.
        // Change both formulas together, here and in the lines that follow.
        p.Hill(x => 232 + 36 * Smooth((x + 20) / 190), Rough, 4).Treeline(x => 236 + 36 * Smooth((x + 20) / 190), 0, 90, 6, Pine, 3);
        p.Hill(x => 266 - 26 * Smooth((x - 330) / 130), Rough, 4).Treeline(x => 270 - 26 * Smooth((x - 330) / 130), 420, 480, 7, Pine, 3);

        // The course: three lawns, each nearer and brighter.
        p.Hill(x => 268 + 9 * Math.Sin(x * .013 + 1.2), Grass, 3);
        p.Treeline(x => 274 + 9 * Math.Sin(x * .013 + 1.2), 0, 200, 8, Leaf, 5).Treeline(x => 276 + 9 * Math.Sin(x * .013 + 1.2), 310, 480, 7, Leaf, 8);
        p.Hill(x => 290 + 8 * Math.Cos(x * .016 + .4), Palette.Fairway, 3, 34);
        p.Fill(Disc(258, 308, 62, 13), Palette.Green[1]).Fill(Disc(258, 307, 62, 12.4), Palette.Green[3]).Fill(Disc(256, 306, 52, 9.5), Palette.Green[4]);
        p.Fill(Disc(244, 305.5, 3, 1), Ink[0]);
        Bunker(p, 352, 318, 30, 8);
        Bunker(p, 176, 318, 22, 6);
        p.Hill(x => 338 + 5 * Math.Sin(x * .02 + 2), Grass, 3).Tufts(345, 398, 60, Grass, 9);

        // The club house and its trees stand at the sides, clear of logo and menu.
        p.Draw(Facilities.Lodge().Render(), 4, 322).Draw(Facilities.Restaurant().Render(1), 372, 336);
        foreach (var (model, x, y) in new (Model, int, int)[]
            {
                (Nature.Tree(seed: 1), 130, 334), (Nature.Tree(Blossom, 4), 154, 346), (Nature.Fir(), -20, 340), (Nature.Tree(Blossom, 2), 330, 340),
                (Nature.Tree(seed: 5), 448, 352), (Nature.Fountain(), 184, 344), (Nature.FlowerBed(), 345, 352),
            })
            p.Draw(model.Render(), x, y);

        // Guests walk along this path.
        for (int y = 364; y < 392; y++)
            for (int x = 0; x < 480; x++)
            {
                // Joints come every 18 pixels, shift by 9 from row to row and lean right by one
                // pixel every two lines: at y = 371 they fall on x = 2, 20, 38, at y = 379 on 11,
                // 29. Above 367 the values go unused.
                int row = (y - 367) / 8, seam = Noise.Wrap(x + row * 9 - (y - 367) % 8 / 2, 18);
                p[x, y] = Stone[y == 364 ? 5 : y < 367 ? 4 : y == 391 ? 0 : y > 388 ? 2 : (y - 367) % 8 == 7 || seam == 0 ? 3 : 4];
            }
        p.Treeline(_ => 401, -4, 484, 7, Leaf, 2);
        // As 17 % 4 is 1, neighbours take the next colour in turn: x = 9 is yellow, 26 white, 43
        // red, 60 blossom.
        for (int x = 9; x < 480; x += 17)
            p.Fill(x, 394 + x % 3, 2, 2, (x % 4) switch { 0 => Blossom[4], 1 => Yellow[4], 2 => White[5], _ => Red[4] });
        return p;
    }

    /// <summary>
    /// Eases from 0 to 1 and is level at both ends, so slopes join flat ground without a kink; .25
    /// gives .156, .5 gives .5. Values outside the range are clamped.
    /// </summary>
    static double Smooth(double part)
    {
        double t = Math.Clamp(part, 0, 1);
        return t * t * (3 - 2 * t);
    }

    /// <summary>
    /// The light sand is 1 smaller and 1.2 lower than the dark ellipse, which leaves a shaded lip
    /// of 2.2 at the top and none at the bottom. Both radii must exceed 1.
    /// </summary>
    static void Bunker(Pixmap p, double x, double y, double rx, double ry) => p
        .Fill(Disc(x, y, rx, ry), Sand[1]).Fill(Disc(x, y + 1.2, rx - 1, ry - 1), Sand[4]).Fill(Disc(x + 2, y + 2, rx * .6, ry * .5), Sand[3]).Fill(Disc(x + 2, y + 2.6, rx * .55, ry * .42), Sand[4]);

    /// <summary>
    /// Red fills the even bands of 8 rows: 16 to 23, 32 to 39 and from 48 down.
    /// </summary>
    static Pixmap Lighthouse() => new Layer(16, 56)
        .Add(White, Poly(5, 14, 11, 14, 13, 55, 3, 55), 4).Flat(Red, Poly(5, 14, 11, 14, 13, 55, 3, 55).And((_, y) => (int)y / 8 % 2 == 0), 3)
        .Add(Glass, Rect(5, 7, 11, 13), 4).Box(7, 8, 2, 4, Yellow, 5).Add(Red, Poly(8, 1, 13, 7, 3, 7)).Box(3, 13, 10, 1, Metal, 1).Done();

    static Pixmap Sail() => new Layer(18, 18).Add(White, Poly(9, 1, 9, 13, 2, 13), 4).Add(Blossom, Poly(10, 4, 15, 13, 10, 13)).Add(Wood, Poly(2, 14, 16, 14, 14, 17, 4, 17)).Done();
}
