/*
 * Draws small pictures by code and enters them in the catalog under two name prefixes. Register
 * hands over delegates, so the drawing waits until one of them is called. Pictures with several
 * frames are rows, where the frame number goes to the drawing method as season, direction, step or
 * edge. The methods keep no state between calls, so a frame depends on its arguments alone. Ground
 * tiles are passed on to Ground with a function that draws one joint.
 */
namespace Larkmoor.Pictures;

/// <summary>Two packs of things that every screen may need: seasons, fingers, cursors, and the joints of ground tiles.</summary>
public sealed class CommonPictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        void Picture(string name, Func<Pixmap> draw) => catalog.Picture($"RESCOM_IMG_{name}", draw);
        void Second(string name, Func<Pixmap> draw) => catalog.Picture($"RESCOM2_IMG_{name}", draw);

        Picture("ICON_SEASON", () => Brush.Row([.. Enumerable.Range(0, 4).Select(i => Season(i, 22))]));
        Picture("ICON_SEASON_02", () => Brush.Row([.. Enumerable.Range(0, 4).Select(i => Season(i, 16))]));
        Picture("ARROW02", () => Brush.Row([.. Enumerable.Range(0, 4).Select(direction => Arrow(12, direction))]));
        Picture("FINGER_R", () => Brush.Row(Finger(0), Finger(1)));
        Picture("FUKIDASHI_BACK", Balloon);
        Picture("LVUP_SIGN", () => Lettering.Normal.Word(44, 14, "LEVEL UP", Yellow, Red));
        Picture("BUILD_CURSOR", () => Marks.Frame(1, 1, Blue));
        Picture("EFF_OPEN00", () => Brush.Row([.. Enumerable.Range(0, 5).Select(Opening)]));
        // Times runs once and its one pixmap is repeated, so the three frames are equal.
        Picture("MENURT01", () => Brush.Row([.. Enumerable.Repeat(Times(), 3)]));
        Picture("MAP_CURSOR", MapCursor);
        Picture("ICON_EVENT", () => Icons.Exclamation().Done());
        Picture("NOT_BUILD", () => new Layer(22, 22).Add(Red, Ring(11, 11, 9.8, 6.6).Or(Stroke(1.7, 5.6, 5.6, 16.4, 16.4))).Done());
        Picture("SAVESLOT", SaveSlots);
        Picture("RANKUP_STAR", () => new Layer(12, 12).Add(Yellow, Star(6, 6.4, 5.2, 2.4), 4).Done());

        // The ground function gets a number that tells how the tile is joined. Depth stays 0 for
        // flat ground; bunkers and ponds hand over their own.
        void Joint(string name, Func<int, Pixmap> ground, int depth = 0) => Picture($"ROADBLOCK_{name}", () => Ground.Joint(ground, depth));
        Joint("PUBLICROAD", Ground.CartPath);
        Joint("ROAD", Ground.Path);
        Joint("FAIRWAY", Ground.Fairway);
        Joint("GREEN", joined => Ground.Green(joined));
        Joint("GREEN2", joined => Ground.Green(joined, Leaf));
        Joint("BUNKER", joined => Ground.Bunker(joined), Ground.BunkerDepth);
        Joint("ROUGH", joined => Ground.Rough(joined));
        Joint("LAKE1", joined => Ground.Pond(joined), Ground.PondDepth);
        Joint("LAKE2", joined => Ground.Pond(joined, 1), Ground.PondDepth);
        Joint("LIGHTLAKE1", joined => Ground.Pond(joined, 0, true), Ground.PondDepth);
        Joint("LIGHTLAKE2", joined => Ground.Pond(joined, 1, true), Ground.PondDepth);

        // Frames 0 to 7 are pixmaps with nothing drawn on them; only frame 8 shows the red frame.
        Second("SELECT_TILE", () => Brush.Row([.. Enumerable.Repeat(new Pixmap(60, 30), 8), Marks.Frame(1, 1, Red)]));
        Second("SCROLL_BAR", () => Brush.Row([.. Enumerable.Range(0, 4).Select(ScrollGlow)]));
        Second("SCROLL_ARROW", () => Brush.Row([.. Enumerable.Range(0, 4).Select(direction => Arrow(20, direction))]));
        Second("DRAG_ARROW", () => Brush.Row([.. Enumerable.Range(0, 4).Select(direction => Marks.SmallArrow(direction, Orange))]));
    }

    /// <summary>Cherry blossom, sunflower, maple leaf, snowman.</summary>
    static Pixmap Season(int season, int size)
    {
        // Centre, radius and scale against a grid of 16. Size 22 gives c = 11, r = 9.6 and k =
        // 1.375; size 16 gives 8, 6.6 and 1.
        double c = size / 2.0, r = c - 1.4, k = size / 16.0;
        var layer = new Layer(size, size);
        switch (season)
        {
            // The cosine of five times the angle makes five petals, with an edge that swings
            // between .44 r and r. Straight up the angle is -π/2, so the cosine is taken of -2π
            // and is 1: one petal points upwards.
            case 0:
                return layer.Add(Blossom, (x, y) => Math.Sqrt((x - c) * (x - c) + (y - c) * (y - c)) < r * (.72 + .28 * Math.Cos(Math.Atan2(y - c, x - c) * 5 + Math.PI / 2)), 4)
                    .Flat(Blossom, Star(c, c, r * .6, r * .22, 5, .1), 2).Add(Yellow, Disc(c, c, r * .24), 4).Done();
            case 1:
                return layer.Add(Yellow, Star(c, c, r + .6, r * .66, 12), 4).Add(Wood, Disc(c, c, r * .5), 3).Flat(Wood, Disc(c, c, r * .2), 1).Done();
            case 2:
                // The leaf is laid out on a 16 x 16 grid. Dividing the point by k stretches it,
                // line widths included: at size 22 the pixel at 11 asks the shape at 8.
                Shape Big(Shape shape) => (x, y) => shape(x / k, y / k);
                return layer.Add(Orange, Big(Poly(8, 1, 10, 4.4, 13, 3.4, 12.4, 6.6, 15, 7.6, 11.6, 10.2, 12, 12, 8.6, 11.4, 7.4, 11.4, 4, 12, 4.4, 10.2, 1, 7.6, 3.6, 6.6, 3, 3.4, 6, 4.4)))
                    .Flat(Red, Big(Stroke(.5, 8, 4, 8, 14.6).Or(Stroke(.4, 8, 10, 11.6, 6.4)).Or(Stroke(.4, 8, 10, 4.4, 6.4))), 2).Done();
            // Painted from the back: body, head, scarf, its loose end, eyes, nose and hat. A part
            // moved forward in this chain would be covered by the next ones that overlap it.
            default:
                return layer.Add(White, Disc(c, size * .68, r * .68, r * .6), 4).Add(White, Disc(c, size * .38, r * .48), 4)
                    .Add(Red, Rect(c - r * .5, size * .5, c + r * .5, size * .6)).Flat(Red, Rect(c + r * .2, size * .56, c + r * .46, size * .76), 2)
                    .Flat(Ink, Disc(c - r * .2, size * .35, .75 * k).Or(Disc(c + r * .22, size * .35, .75 * k)), 0).Flat(Orange, Rect(c - .4, size * .4, c + 1.8 * k, size * .4 + 1), 3)
                    .Add(Blue, Rect(c - r * .36, size * .06, c + r * .36, size * .2).Or(Rect(c - r * .56, size * .18, c + r * .56, size * .25))).Done();
        }
    }

    /// <summary>A small cross behind a number: so many.</summary>
    static Pixmap Times()
    {
        var layer = new Layer(10, 10);
        // Two diagonals, from 2,3 to 6,7 and from 6,3 to 2,7. They meet at 4,5 when i is 2.
        for (int i = 0; i < 5; i++)
            layer.Dot(2 + i, 3 + i, Wood, 1).Dot(6 - i, 3 + i, Wood, 1);
        return layer.Outline(Cream, 5).ToPixmap();
    }

    /// <summary>0 up or top, 1 right, 2 down or bottom, 3 left.</summary>
    static Pixmap Arrow(int size, int direction)
    {
        // Here a is the reach of the tip and of half the base, b the distance of the base behind
        // the centre. At size 20 the upward arrow has its tip at 10,1.6 and its base on y = 16,
        // from 1.6 to 18.4.
        double m = size / 2.0, a = size * .42, b = size * .3;
        return new Layer(size, size).Add(Orange, direction switch
        {
            0 => Poly(m, m - a, m + a, m + b, m - a, m + b),
            1 => Poly(m + a, m, m - b, m + a, m - b, m - a),
            2 => Poly(m, m + a, m - a, m - b, m + a, m - b),
            _ => Poly(m - a, m, m + b, m - a, m + b, m + a),
        }, 4).Done();
    }

    /// <summary>Pokes at the item to its right; set 7 is the same picture mirrored.</summary>
    internal static Pixmap Finger(int step)
    {
        // A step moves the whole hand one pixel to the left, so two frames in turn make it poke.
        // The cuff starts at 2 in step 0 and at 1 in step 1.
        int x = -step;
        return new Layer(18, 14)
            .Add(Red, Rect(2 + x, 4, 5 + x, 12)).Add(White, Disc(8.5 + x, 8.4, 4.2).Or(Stroke(1.7, 8 + x, 5.6, 15.4 + x, 5.6)), 4)
            .Box(9 + x, 8, 4, 1, White, 2).Box(9 + x, 10, 3, 1, White, 2).Done();
    }

    /// <summary>Caps, a middle to repeat, and between them the piece with the pointer.</summary>
    static Pixmap Balloon()
    {
        // The bubble takes rows 0 to 17. The tail begins on row 17, the bubble's last, so that no
        // gap opens between them.
        var p = new Pixmap(72, 23);
        Ui.Bubble(p, 0, 0, 72, 18);
        Ui.Tail(p, 32, 17, 7, 5);
        return p;
    }

    static Pixmap MapCursor() => new Layer(16, 18)
        .Add(White, Stroke(1.5, 2.6, 2.6, 8, 9).Or(Disc(9, 10, 4)).Or(Stroke(1.3, 9, 6, 11, 9)).Or(Stroke(1.2, 11.6, 7.6, 12, 10)), 4).Add(Red, Poly(8, 14.6, 13, 10.6, 15, 13, 10.4, 17)).Done();

    /// <summary>Streamers and paper fly up, spread, and come to rest.</summary>
    static Pixmap Opening(int step)
    {
        var layer = new Layer(60, 44);
        Ramp[] colours = [Red, Yellow, Blue, Leaf, Blossom, Orange];
        // Step must be 0 to 4, as it indexes the table; another value throws. The pieces reach
        // full distance in step 3, and only then begin to sink.
        double spread = new[] { .35, .65, .9, 1, 1 }[step], fall = step == 4 ? 8 : step == 3 ? 3 : 0;
        for (int i = 0; i < 26; i++)
        {
            // The noise depends on the piece and not on the step, so a piece keeps its direction
            // through the five frames. With noise of .5 the angle is π/2 and the distance 21; step
            // 0 shortens that to 7.35 and puts the piece at 30,25.
            double angle = Math.PI * (.08 + .84 * Noise.Unit(i, 1)), distance = (12 + 18 * Noise.Unit(i, 2)) * spread;
            int x = (int)(30 + Math.Cos(angle) * distance * 1.05), y = (int)(34 - Math.Sin(angle) * distance * 1.15 + fall * Noise.Unit(i, 3));
            // The last frame leaves out the even pieces, so 13 of 26 still lie there.
            if (step == 4 && i % 2 == 0)
                continue;
            // Sizes go 3 x 2, 2 x 3, 2 x 2 in turn. The tone changes between 3 and 4 with each
            // step, which makes the paper flicker.
            layer.Box(x, y, i % 3 == 0 ? 3 : 2, i % 3 == 1 ? 3 : 2, colours[i % 6], 3 + (i + step) % 2);
        }
        // The flash lasts two frames, with an outer radius of 9 and then 7.
        if (step < 2)
            layer.Flat(Yellow, Star(30, 34, 9 - 2 * step, 4, 8), 5);
        return layer.Done();
    }

    /// <summary>A book for the manual save, a sleeping cart for the suspended game.</summary>
    static Pixmap SaveSlots()
    {
        var p = new Pixmap(32, 48);
        // The book fills rows 3 to 18 and the cart below rows 23 to 42, so neither can paint over
        // the other.
        p.Put(new Layer(16, 16).Add(Blue, Rect(2, 2, 14, 14)).Box(3, 3, 1, 10, Blue, 1).Box(13, 3, 1, 10, White, 4).Add(Yellow, Star(8, 8, 4, 1.9), 4).Done(), 6, 3);
        p.Put(new Layer(25, 20).Add(Teal, Rect(3, 6, 18, 8), 4).Box(4, 8, 1, 5, Metal, 3).Box(16, 8, 1, 5, Metal, 3).Add(White, Poly(2, 12, 17, 12, 22, 14, 22, 17, 2, 17), 4)
            .Flat(Ink, Disc(6, 17, 2.2).Or(Disc(18, 17, 2.2)), 1).Art(19, 1, "zzzz/..z./.z../zzzz").Art(16, 3, "zz/.z").Done(), 2, 23);
        return p;
    }

    /// <summary>Stretched along the edge of the view: equal along it, fading inwards in steps.</summary>
    static Pixmap ScrollGlow(int edge) => Brush.Paint(24, 24, (x, y) =>
    {
        // Distance from the edge that glows: 0 top, 1 right, 2 bottom, 3 left.
        int inwards = edge switch { 0 => y, 1 => 23 - x, 2 => 23 - y, _ => x };
        // Whole-number division makes steps of four pixels with alpha 150, 116, 82, 48 and 14. The
        // next step would be -20, so everything from 20 inwards is left transparent.
        return inwards >= 20 ? 0 : WithAlpha(Yellow[4], 150 - inwards / 4 * 34);
    });
}
