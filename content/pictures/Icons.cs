/*
 * Paints each icon by chaining calls on a fresh layer, where later calls cover earlier ones, so
 * the order within a chain is part of the picture. The icon methods hand back an unfinished Layer,
 * which lets a caller or another icon paint more on it, as Clown does on Face. Row and Sheet then
 * finish the layers with Done and join them into one picture. Weather stands apart: it paints at
 * the size it is given, calls Done itself and returns a Pixmap. No drawing is kept between calls.
 */
namespace Larkmoor.Pictures;

/// <summary>
/// Icons of 16 x 16, still without their outline, for which the outer ring of pixels stays free. One object each, no
/// letters: they must be told apart at a glance in a list.
/// </summary>
static class Icons
{
    /// <summary>
    /// A property and not a field, because the drawing calls change the layer they are called on: a
    /// shared one would gather the strokes of all icons. Shapes measure from the edge, so their
    /// middle is 8, while Box, Line and Art count whole pixels, so a centred bar takes columns 7
    /// and 8.
    /// </summary>
    static Layer New => new(16, 16);

    /// <summary>
    /// Done is called here, so pass layers that have not been finished yet. The pictures stand in
    /// the order of the arguments.
    /// </summary>
    public static Pixmap Row(params Layer[] icons) => Brush.Row([.. icons.Select(i => i.Done())]);

    /// <summary>
    /// The cell is fixed at 16 x 16, so this serves the layers made here but not the 32 size of
    /// Weather, which comes out as a finished Pixmap anyway.
    /// </summary>
    public static Pixmap Sheet(int columns, IEnumerable<Layer> icons) => Brush.Sheet(16, 16, columns, [.. icons.Select(i => i.Done())]);

    // ---- money, points, marks

    public static Layer Coin() => New.Add(Yellow, Disc(8, 8, 6.3)).Flat(Yellow, Disc(8, 8, 4.3), 2).Flat(Yellow, Disc(8, 8, 3.6), 4).Box(7, 5, 2, 6, Orange, 3);
    /// <summary>
    /// The pile is painted from the bottom up, at heights 11.5, 9 and 6.5. Each disc is 4.8 high
    /// but only 2.5 above the last, so it hides all but the lower rim of the one below. The upright
    /// coin comes last, to stand in front.
    /// </summary>
    public static Layer Coins() => New.Add(Yellow, Disc(6, 11.5, 4.6, 2.4)).Add(Yellow, Disc(6, 9, 4.6, 2.4)).Add(Yellow, Disc(6, 6.5, 4.6, 2.4), 4).Add(Yellow, Disc(11.5, 11.5, 3.4, 3.4)).Box(11, 10, 1, 3, Orange, 2);
    /// <summary>
    /// Null stands for red, because a ramp is no compile-time constant and cannot be a default
    /// value itself. The other icons with an optional ramp do the same.
    /// </summary>
    public static Layer Heart(Ramp? ramp = null) => New.Add(ramp ?? Red, Shapes.Heart(8, 7.4, 6.6)).Box(4, 4, 2, 1, White, 5).Box(4, 5, 1, 1, White, 5);
    /// <summary>
    /// The crack is six rows of one pixel each, swinging between columns 8 and 7 from row 4 to row
    /// 9. In Art a slash ends a row and a dot leaves the heart showing.
    /// </summary>
    public static Layer BrokenHeart() => New.Add(Blue, Shapes.Heart(8, 7.4, 6.6), 2).Art(7, 4, ".#/#./.#/#./.#/#.").Box(4, 4, 2, 1, White, 4);
    /// <summary>
    /// The stem goes first so that the leaves cover its top, and the soil last so that it hides the
    /// foot.
    /// </summary>
    public static Layer Sprout() => New.Box(7, 8, 2, 6, Leaf, 2).Flat(Leaf, Poly(8, 10, 1.6, 8.2, 1.6, 2.6, 5.6, 3.4, 8, 7), 4).Flat(Leaf, Poly(8, 9, 9, 4, 14.4, 1.6, 14.4, 6.6, 11.6, 9.2), 4)
        .Art(3, 4, "l/.l/..l/...l").Art(9, 4, "...l/..l/.l/l").Add(Wood, Disc(8, 14, 4, 1.4));
    public static Layer StarOf(Ramp ramp) => New.Add(ramp, Shapes.Star(8, 8.6, 7, 3.2), 4);
    public static Layer Clover() => New.Box(8, 9, 1, 5, Leaf, 2).Add(Leaf, Disc(5.2, 5.2, 2.9).Or(Disc(10.8, 5.2, 2.9)).Or(Disc(5.2, 10, 2.9)).Or(Disc(10.8, 10, 2.9)), 4).Box(7, 7, 2, 2, Leaf, 2);
    public static Layer Check() => New.Add(Leaf, Stroke(1.7, 3.5, 8.5, 6.8, 12, 12.5, 4), 4);
    public static Layer Cross(Ramp? ramp = null) => New.Add(ramp ?? Red, Stroke(1.6, 4, 4, 12, 12).Or(Stroke(1.6, 12, 4, 4, 12)));
    public static Layer EmptyBox() => New.Add(White, Rect(3, 3, 13, 13), 4).Flat(Cream, Rect(5, 5, 11, 11), 3);
    public static Layer Bulb() => New.Add(Yellow, Disc(8, 6.4, 5), 4).Box(6, 4, 2, 2, White, 5).Box(6, 11, 4, 1, Metal, 4).Box(6, 12, 4, 1, Metal, 2).Box(7, 13, 2, 1, Metal, 1).Box(7, 8, 1, 3, Orange, 3).Box(9, 8, 1, 3, Orange, 3);
    public static Layer Exclamation() => New.Add(Orange, Poly(8, 1.5, 14.6, 14, 1.4, 14)).Box(7, 6, 2, 4, White, 5).Box(7, 11, 2, 2, White, 5);

    // ---- golf

    public static Layer Ball() => New.Add(White, Disc(8, 8, 6.2), 4).Art(5, 5, "..x..x/....../x..x../.....x/.x..x./....../..x...");
    public static Layer FlyingBall() => New.Add(White, Disc(10.8, 5.2, 3.9), 4).Box(10, 4, 1, 1, White, 2).Box(12, 6, 1, 1, White, 2).Line(2, 13, 6, 9, 1, Orange, 4).Line(5, 14, 9, 10, 1, Yellow, 4).Line(1, 10, 5, 6, 1, Yellow, 4);
    public static Layer Target() => New.Add(Red, Disc(8, 8, 6.4)).Flat(White, Disc(8, 8, 4.6), 5).Flat(Red, Disc(8, 8, 2.9), 3).Flat(White, Disc(8, 8, 1.2), 5);
    /// <summary>
    /// Palette.Green is written in full because the bare name would mean the Green method of this
    /// class. Fairway, Rough and Road need the same care. The pole fills rows 1 to 9 and so ends
    /// inside the hole, whose middle is at 9.8.
    /// </summary>
    public static Layer Cup() => New.Add(Palette.Green, Disc(8, 10, 6.6, 3.6), 4).Flat(Ink, Disc(10.5, 9.8, 2.2, 1.2), 0).Add(White, Disc(5.2, 8.6, 2.3), 4).Box(11, 1, 1, 9, White, 4);
    /// <summary>
    /// The pole fills column 6 down to row 12, and the hole lies right under it in row 13, one
    /// pixel wider on either side. Move one and the other must follow.
    /// </summary>
    public static Layer Flag(Ramp? cloth = null) => New.Add(Palette.Green, Disc(8, 13, 6.2, 1.9)).Box(6, 2, 1, 11, White, 4).Add(cloth ?? Red, Poly(7, 1.6, 14, 4.5, 7, 8)).Box(5, 13, 3, 1, Ink, 0);
    public static Layer Clubs() => New.Line(4, 3, 10, 12, 1, Metal, 4).Line(11, 3, 5, 12, 1, Metal, 4).Add(Metal, Disc(11.4, 12.6, 2.4, 1.6), 4).Add(Wood, Disc(4.2, 12.6, 2.6, 1.8)).Box(3, 1, 2, 3, Ink, 2).Box(11, 1, 2, 3, Ink, 2);
    public static Layer Fairway() => New.Add(Palette.Fairway, Poly(5, 2, 11, 2, 14.6, 14, 1.4, 14), 4).Flat(Palette.Fairway, Poly(7, 3, 9, 3, 10, 13, 6, 13), 5);
    public static Layer Bunker() => New.Add(Palette.Fairway, Disc(8, 9, 6.8, 5)).Add(Sand, Disc(8, 9.4, 5.2, 3.4), 4).Box(5, 9, 4, 1, Sand, 2).Box(8, 11, 3, 1, Sand, 2).Add(White, Disc(10, 8, 1.6), 4);
    public static Layer Rough() => New.Add(Palette.Rough, Poly(2, 14, 1.5, 6, 4.5, 10, 5, 3, 7.5, 9, 9.5, 2, 10.8, 9, 14, 5, 13.6, 14), 4);
    public static Layer Pond() => New.Add(Sand, Disc(8, 9, 6.8, 4.8)).Flat(Water, Disc(8, 9, 5.4, 3.6), 3).Box(4, 8, 4, 1, Water, 5).Box(8, 10, 4, 1, Water, 5);
    /// <summary>
    /// The arch is a large ellipse less a lower, smaller one: its top is at 5.6 and the opening
    /// starts at 9, which leaves 3.4 of wood in the middle. The clip at 13 cuts both feet level.
    /// The rail comes after the posts, to run across their tops.
    /// </summary>
    public static Layer Bridge() => New.Flat(Water, Rect(1, 11, 15, 14), 3).Box(3, 12, 3, 1, Water, 5).Add(Wood, Disc(8, 12, 7, 6.4).Without(Disc(8, 14, 4.6, 5)).And(Rect(0, 0, 16, 13)), 3).Box(3, 4, 1, 3, Wood, 2).Box(8, 3, 1, 3, Wood, 2).Box(12, 4, 1, 3, Wood, 2).Box(3, 3, 10, 1, Wood, 4);
    public static Layer Tee() => New.Add(White, Disc(8, 5, 3.9), 4).Add(Orange, Poly(4.6, 9, 11.4, 9, 9, 11, 8.6, 14.6, 7.4, 14.6, 7, 11));
    public static Layer Green() => New.Add(Palette.Green, Disc(8, 10, 6.8, 4.2), 4).Box(4, 10, 3, 1, Palette.Green, 2).Box(8, 11, 4, 1, Palette.Green, 2).Box(8, 3, 1, 7, White, 4).Add(Red, Rect(9, 2, 13, 6));
    /// <summary>
    /// The handles are one ring from 2 to 14 across, painted first, so the bowl, 3.6 to 12.4,
    /// leaves only the sides showing. The bowl is the part of a tall ellipse between 2 and its
    /// lower end at 10, where the stem takes over.
    /// </summary>
    public static Layer Trophy(Ramp? ramp = null) => New.Flat(ramp ?? Yellow, Ring(8, 4.8, 6, 4.6), 2).Add(ramp ?? Yellow, Disc(8, 3, 4.4, 7).And(Rect(0, 2, 16, 12)), 4).Box(7, 9, 2, 3, ramp ?? Yellow, 3).Add(Wood, Rect(4, 12, 12, 14)).Box(6, 4, 1, 3, White, 5);

    // ---- places and work

    public static Layer ClubHouse() => New.Add(Cream, Rect(3, 7, 13, 14), 4).Add(Teal, Poly(8, 1, 15.2, 7.9, .8, 7.9)).Box(7, 10, 3, 4, Wood, 3).Art(4, 9, "BB/BB").Box(11, 9, 1, 2, Blue, 3);
    public static Layer Shop(Ramp? awning = null)
    {
        // Wall, window and door come before the awning, whose longer stripes hang over the top row
        // of the wall.
        var shop = New.Add(Cream, Rect(2, 7, 14, 14), 4).Box(4, 9, 4, 3, Glass, 4).Box(9, 9, 3, 5, Wood, 3);
        // Six stripes of two pixels fill columns 2 to 13, the width of the wall. Even ones take
        // the awning's colour and are 5 high, odd ones are white and 4 high, which gives the lower
        // edge its teeth.
        for (int i = 0; i < 6; i++)
            shop.Box(2 + i * 2, 3, 2, i % 2 == 0 ? 5 : 4, i % 2 == 0 ? awning ?? Red : White, i % 2 == 0 ? 3 : 5);
        return shop;
    }
    public static Layer Sign() => New.Box(7, 9, 2, 5, Wood, 2).Add(Wood, Poly(2, 3, 11, 3, 14.6, 6.5, 11, 10, 2, 10), 4).Box(4, 5, 6, 1, Wood, 1).Box(4, 7, 4, 1, Wood, 1);
    public static Layer Road() => New.Add(Palette.Road, Poly(6, 2, 10, 2, 14.6, 14, 1.4, 14), 4).Box(8, 3, 1, 2, White, 5).Box(7, 7, 2, 2, White, 5).Box(7, 11, 2, 3, White, 5);
    public static Layer Gate() => New.Add(Stone, Rect(2, 4, 5, 14).Or(Rect(11, 4, 14, 14)), 4).Add(Teal, Rect(1, 3, 15, 6)).Add(Wood, Rect(6, 7, 10, 14), 3).Box(8, 7, 1, 7, Wood, 1);
    public static Layer Spade() => New.Line(11, 3, 7, 7, 2, Wood, 4).Add(Metal, Poly(8.5, 8, 3.6, 14.4, 1.6, 12.4, 2.6, 8, 6, 5.6), 4).Line(10, 1, 13, 4, 2, Wood, 3);
    /// <summary>
    /// The jaw is cut out of the round head after both are painted as one shape; a cut made earlier
    /// would have nothing to remove.
    /// </summary>
    public static Layer Wrench() => New.Add(Metal, Stroke(1.5, 5, 12, 10, 6).Or(Disc(11.3, 4.6, 3.3)), 4).Cut(Poly(11, 4.6, 12.4, .5, 15.5, 1, 15.5, 3.6)).Flat(Metal, Disc(4.9, 12, .9), 1);
    public static Layer Megaphone() => New.Add(White, Rect(2, 6, 6, 11), 4).Add(Orange, Poly(5.5, 5.6, 12.5, 1.8, 12.5, 14.2, 5.5, 11.2)).Add(Red, Rect(12, 2, 14, 14)).Box(4, 11, 2, 3, Metal, 3);
    public static Layer Plan() => New.Add(Blue, Rect(2, 3, 14, 13), 3).Flat(White, Stroke(.8, 4.6, 10.6, 6, 7, 9, 8, 10.4, 5.4), 5).Box(4, 5, 2, 2, Yellow, 4).Box(9, 10, 2, 1, White, 4).Add(White, Rect(13, 2, 15, 14), 4);
    /// <summary>
    /// The guest behind is painted whole before the one in front. Both bodies are ellipses that
    /// would run past the lower edge, to 17 and 18.6, so And clips them at 14 and 14.5 to keep the
    /// last row free.
    /// </summary>
    public static Layer Guests() => New.Add(Blue, Disc(11, 13, 3.6, 4).And(Rect(0, 0, 16, 14))).Add(Skin, Disc(11, 6.5, 2.6)).Flat(HairBrown, Disc(11, 5.4, 2.7, 1.9), 3)
        .Add(Red, Disc(5.4, 14, 4, 4.6).And(Rect(0, 0, 16, 14.5))).Add(Skin, Disc(5.4, 7, 3), 4).Flat(HairBlack, Disc(5.4, 5.6, 3.1, 2), 3);
    public static Layer Group() => New.Add(Teal, Rect(2, 2, 13, 10)).Flat(White, Shapes.Star(7.5, 6.2, 3.2, 1.5), 5).Box(2, 2, 1, 12, Wood, 3);
    public static Layer Bench() => New.Add(Wood, Rect(1.5, 4, 14.5, 6).Or(Rect(1.5, 7, 14.5, 9)), 4).Add(Wood, Rect(1.5, 10, 14.5, 12), 3).Box(3, 12, 1, 2, Metal, 3).Box(12, 12, 1, 2, Metal, 3);
    /// <summary>
    /// Within the chains, .Box is the layer's call for a filled rectangle, not this icon.
    /// </summary>
    public static Layer Box() => New.Add(Wood, Rect(2, 5, 14, 14), 4).Box(7, 5, 2, 9, Cream, 3).Add(Wood, Poly(4, 2, 12, 2, 14, 5, 2, 5), 4);
    /// <summary>
    /// Only the upper half of the oval handle is kept, by the clip at 6; the bag starts at 5.9, so
    /// no gap shows between them.
    /// </summary>
    public static Layer Bag() => New.Flat(Wood, Disc(8, 5.5, 3.4, 4).Without(Disc(8, 5.5, 2, 2.6)).And(Rect(0, 0, 16, 6)), 3).Add(Teal, Poly(3, 5.9, 13, 5.9, 14.1, 14.1, 1.9, 14.1)).Art(6, 8, "YYYY/YXXY/YYYY");
    public static Layer Tag() => New.Line(13, 2, 10, 5, 1, Wood, 2).Add(Orange, Poly(6.6, 3, 12.6, 3, 12.6, 9, 7, 14.6, 1.4, 9)).Flat(Wood, Disc(10.6, 5.4, 1.2), 0).Flat(White, Stroke(.7, 5, 8.6, 7.6, 11).Or(Stroke(.7, 7, 6.8, 9.4, 9.2)), 5);
    public static Layer Present() => New.Add(Red, Rect(2, 7, 14, 14)).Add(Red, Rect(1.5, 5, 14.5, 8), 4).Box(7, 5, 2, 9, Yellow, 4).Flat(Yellow, Ring(5.6, 3.6, 2.4, 1).Or(Ring(10.4, 3.6, 2.4, 1)), 4);

    // ---- worlds and features

    public static Layer Torii() => New.Add(Red, Rect(3, 4, 5, 14).Or(Rect(11, 4, 13, 14))).Add(Red, Rect(2, 7, 14, 9)).Add(Ink, Poly(1, 1.6, 15, 1.6, 14, 4.6, 2, 4.6), 2).Box(7, 5, 2, 2, Red, 2);
    /// <summary>
    /// The cut hollows out the space under the crest. It has to come before the foam, whose last
    /// point, 13, 6.4, lies within the cut disc and would be lost.
    /// </summary>
    public static Layer Wave() => New.Add(Water, Disc(7, 9, 6).And(Rect(0, 0, 16, 14)), 3).Add(Water, Rect(1.5, 10, 14.5, 14.5), 3).Cut(Disc(11.4, 8.4, 3)).Flat(White, Stroke(.8, 8, 3.6, 11, 4.4, 13, 6.4), 5).Box(3, 11, 5, 1, Water, 5).Box(9, 12, 4, 1, Water, 5);
    public static Layer Sheep() => New.Box(5, 11, 1, 3, Ink, 1).Box(10, 11, 1, 3, Ink, 1).Add(White, Disc(6, 6, 3).Or(Disc(10, 6, 3)).Or(Disc(5, 9, 3)).Or(Disc(10.6, 9, 3.2)).Or(Disc(8, 8, 4)), 4).Add(Tan, Disc(3.6, 6.8, 2.2, 2.6), 2).Box(3, 6, 1, 1, Ink, 0);
    public static Layer Cactus() => New.Add(Leaf, Stroke(1.7, 8, 3.4, 8, 13).Or(Stroke(1.2, 4, 5, 4, 8.5, 8, 8.5)).Or(Stroke(1.2, 12, 4, 12, 7, 8, 7)), 3).Box(8, 1, 1, 1, Blossom, 3).Add(Sand, Disc(8, 14, 5.4, 1.4), 3);
    public static Layer Palm() => New.Line(8, 7, 7, 13, 2, Wood, 3).Add(Leaf, Poly(8, 6, 1.6, 8, 3.4, 3.4, 8, 4).Or(Poly(8, 6, 14.4, 8, 12.6, 3.4, 8, 4)).Or(Poly(8, 5, 5, 1.4, 9, 2, 11.6, 1.4)), 4).Box(7, 6, 1, 2, Wood, 1).Add(Sand, Disc(8, 14, 5, 1.3), 3);
    public static Layer Snowflake()
    {
        // A shape that holds no point is the neutral start for Or, so the loop needs no special
        // first step.
        Shape flake = (_, _) => false;
        for (int i = 0; i < 3; i++)
        {
            // The angles are 90, 150 and 210 degrees, and c and s reach 6 from the middle. For i =
            // 0 that gives a line from 8, 2 to 8, 14.
            double a = i * Math.PI / 3 + Math.PI / 2, c = Math.Cos(a) * 6, s = Math.Sin(a) * 6;
            // Each stroke runs through the middle to both sides, so three strokes make six arms.
            flake = flake.Or(Stroke(.9, 8 - c, 8 - s, 8 + c, 8 + s));
        }
        return New.Flat(Glass, flake.Or(Disc(8, 8, 2.2)), 5);
    }
    /// <summary>
    /// The ring is an ellipse less its inner hole, and less a third disc that removes the part
    /// passing behind the planet. In column 8 the outer ellipse spans 5.4 to 10.6 and the hole 6 to
    /// 9.2; the third disc takes 5.4 to 6, so only the front, 9.2 to 10.6, is left.
    /// </summary>
    public static Layer Planet() => New.Add(Purple, Disc(8, 8, 4.9), 3).Flat(Yellow, Disc(8, 8, 7.4, 2.6).Without(Disc(8, 7.6, 5.4, 1.6)).Without(Disc(8, 6, 4.9, 2.4)), 4).Box(5, 5, 2, 1, Purple, 5);
    public static Layer Grumble() => New.Add(White, Disc(8, 7, 6.8, 5), 4).Flat(White, Poly(4, 10, 3, 14.6, 8, 11), 4).Art(4, 5, "#.#.#.#/.#.#.#./#.#.#.#");
    public static Layer Wide() => New.Add(Orange, Poly(8, 1, 11, 5, 5, 5).Or(Poly(8, 15, 11, 11, 5, 11)).Or(Poly(1, 8, 5, 5, 5, 11)).Or(Poly(15, 8, 11, 5, 11, 11)).Or(Rect(7, 4, 9, 12)).Or(Rect(4, 7, 12, 9)));
    public static Layer Cosy() => New.Box(11, 2, 2, 4, Wood, 2).Add(Cream, Rect(3, 7, 13, 14), 4).Add(Red, Poly(8, 1.6, 14.6, 8, 1.4, 8)).Flat(Red, Shapes.Heart(8, 10.6, 2.7), 3);
    public static Layer OneLeaf() => New.Add(Leaf, Disc(5.4, 9.6, 8, 7).And(Disc(10.6, 6.4, 8, 7)), 4).Line(2, 13, 11, 4, 1, Leaf, 2).Box(7, 5, 1, 3, Leaf, 3).Box(9, 8, 3, 1, Leaf, 3);
    /// <summary>
    /// The edge swings between 2.8 and 6.8 from the middle, five times round. As y grows downwards,
    /// the added quarter turn makes one petal point straight up; without it one would point right.
    /// The heart's radius of 1.9 stays below 2.8, so petals show all round it.
    /// </summary>
    public static Layer Flower(Ramp petals, Ramp heart) => New.Add(petals, (x, y) => Math.Sqrt((x - 8) * (x - 8) + (y - 8) * (y - 8)) < 4.8 + 2 * Math.Cos(Math.Atan2(y - 8, x - 8) * 5 + Math.PI / 2), 4).Add(heart, Disc(8, 8, 1.9), 4);
    public static Layer Wool() => New.Add(Blossom, Disc(8, 8, 6)).Line(3, 6, 12, 9, 1, Blossom, 5).Line(4, 9, 10, 12, 1, Blossom, 5).Line(5, 3, 13, 6, 1, Blossom, 5).Line(12, 13, 14, 14, 1, Blossom, 3);
    public static Layer Paw() => New.Add(Wood, Disc(8, 10.4, 4, 3.6), 3).Add(Wood, Disc(3.5, 7, 1.7, 2).Or(Disc(6.4, 3.8, 1.7, 2.1)).Or(Disc(9.7, 3.8, 1.7, 2.1)).Or(Disc(12.6, 7, 1.7, 2)), 3);
    public static Layer Bow() => New.Add(Blossom, Poly(8, 7, 2, 2.4, 1.6, 11, 8, 8.6).Or(Poly(8, 7, 14, 2.4, 14.4, 11, 8, 8.6))).Add(Blossom, Poly(7, 8, 4, 14, 7, 13, 8, 9).Or(Poly(9, 8, 12, 14, 9, 13, 8, 9)), 2).Add(Blossom, Disc(8, 7.6, 1.9), 4);
    /// <summary>
    /// The two last triangles share a base from 9.4, 9.4 to 6.6, 6.6, whose middle is 8, 8, so the
    /// red and blue halves of the needle meet at the centre of the dial.
    /// </summary>
    public static Layer Compass() => New.Add(Wood, Disc(8, 8, 6.6), 3).Flat(Cream, Disc(8, 8, 5), 5).Flat(Red, Poly(8, 8, 12, 3.6, 9, 9), 3).Flat(Blue, Poly(8, 8, 4, 12.4, 7, 7), 3).Flat(Red, Poly(12, 3.6, 9.4, 9.4, 6.6, 6.6), 3).Flat(Blue, Poly(4, 12.4, 9.4, 9.4, 6.6, 6.6), 3);
    public static Layer Dumbbell() => New.Line(4, 12, 12, 4, 2, Metal, 4).Add(Ink, Stroke(1.6, 2.8, 9.4, 6.6, 13.2).Or(Stroke(1.6, 9.4, 2.8, 13.2, 6.6)), 3);
    public static Layer Arm() => New.Add(Skin, Stroke(1.9, 4, 12.4, 10, 12.6).Or(Disc(9.8, 10.6, 3)).Or(Stroke(1.6, 3.8, 12, 4, 6)).Or(Rect(2, 2, 7.4, 6)), 4).Box(4, 3, 1, 2, Skin, 2).Box(6, 3, 1, 2, Skin, 2).Box(6, 10, 1, 1, Skin, 2).Flat(Red, Poly(12, 9, 15, 8.6, 15, 15, 12, 15), 3);
    /// <summary>
    /// The cosine is above zero in eight sectors of 22.5 degrees: there the edge lies at 6.9,
    /// between them at 5.2, which makes eight teeth. The hole is cut last, through the painted
    /// metal.
    /// </summary>
    public static Layer Gear() => New.Add(Metal, (x, y) => Math.Sqrt((x - 8) * (x - 8) + (y - 8) * (y - 8)) < (Math.Cos(Math.Atan2(y - 8, x - 8) * 8) > 0 ? 6.9 : 5.2), 3).Cut(Disc(8, 8, 2.2));
    public static Layer Moon() => New.Add(Yellow, Disc(7.6, 8, 6.2).Without(Disc(10.8, 6, 5.2)), 4).Art(10, 3, "zzz/..z/.z./zzz");
    public static Layer Mountain() => New.Add(Blue, Poly(10.5, 4, 15, 14, 5, 14), 4).Add(Blue, Poly(6, 1.6, 12, 14, 1, 14), 3).Flat(White, Poly(6, 1.8, 8, 6, 6.6, 5.2, 5.4, 6.6, 3.8, 6), 5).Box(1, 13, 14, 1, Leaf, 4);
    public static Layer Paints() => New.Add(Wood, Disc(8, 8, 6.8, 5.8), 4).Cut(Disc(10.6, 10.6, 1.7)).Box(4, 6, 2, 2, Red, 3).Box(7, 4, 2, 2, Yellow, 4).Box(11, 5, 2, 2, Blue, 3).Box(4, 9, 2, 2, Leaf, 4);
    public static Layer Hourglass() => New.Add(Glass, Poly(4, 3, 12, 3, 8.6, 8, 12, 13, 4, 13, 7.4, 8), 4).Add(Wood, Rect(3, 1.5, 13, 4).Or(Rect(3, 12, 13, 14.5))).Flat(Sand, Poly(6, 6, 10, 6, 8, 8).Or(Poly(8, 9, 10.6, 12, 5.4, 12)), 3);
    public static Layer Crown(Ramp? ramp = null) => New.Add(ramp ?? Yellow, Poly(2, 13, 1.6, 4, 5.4, 8, 8, 2, 10.6, 8, 14.4, 4, 14, 13), 4).Box(3, 11, 10, 1, Red, 3).Box(8, 8, 1, 2, Red, 3);
    /// <summary>
    /// The almond is where two wide ellipses overlap, one centred below and one above: 4.4 to 11.6
    /// high at the middle, with a corner at each side.
    /// </summary>
    public static Layer Eye() => New.Add(White, Disc(8, 11.4, 7.4, 7).And(Disc(8, 4.6, 7.4, 7)), 4).Flat(Purple, Disc(8, 8, 3), 2).Flat(Ink, Disc(8, 8, 1.6), 0).Box(7, 6, 1, 1, White, 5);
    public static Layer Ghost() => New.Add(White, Disc(8, 6.6, 5.2).Or(Rect(2.8, 6.6, 13.2, 13)), 4).Flat(White, Poly(2.8, 12, 5, 14.6, 7, 12.6, 9, 14.6, 11, 12.6, 13.2, 14.6, 13.2, 12), 3).Box(5, 6, 2, 3, Ink, 1).Box(9, 6, 2, 3, Ink, 1).Box(7, 10, 2, 1, Ink, 1);
    /// <summary>
    /// Nose and hat must follow Face, since the nose covers the middle of the mouth and the hat the
    /// top of the head.
    /// </summary>
    public static Layer Clown() => Face(Yellow, Face5.Delighted).Flat(Red, Disc(8, 8.4, 1.8), 3).Add(Blue, Poly(8, .4, 12, 4.4, 4, 4.4));
    public static Layer Cake() => New.Add(Orange, Poly(3, 8, 13, 8, 11.4, 14.4, 4.6, 14.4)).Box(6, 9, 1, 5, Orange, 2).Box(9, 9, 1, 5, Orange, 2).Add(Blossom, Disc(5.4, 7, 3).Or(Disc(10.6, 7, 3)).Or(Disc(8, 5.4, 3.2)), 4).Flat(Red, Disc(8, 2.6, 1.5), 3);
    public static Layer Dome() => New.Add(Metal, Disc(8, 11, 6.2, 7.4).And(Rect(0, 0, 16, 11)), 4).Box(7, 2, 2, 2, Yellow, 4).Add(Metal, Rect(1.4, 11, 14.6, 13), 3).Line(4, 8, 6, 5, 1, White, 5);
    /// <summary>
    /// The handle is a whole ring; the cup is painted over its left part.
    /// </summary>
    public static Layer TeaCup() => New.Flat(White, Ring(12, 9, 2.8, 1.4), 3).Add(White, Poly(3, 6, 12, 6, 10.6, 12, 4.4, 12), 4).Flat(Orange, Disc(7.5, 6.6, 3.8, 1), 2).Add(White, Disc(7.5, 13, 6, 1.2), 3).Art(5, 1, "x..x/.x..x/x..x");
    public static Layer Sunglasses() => New.Add(Ink, Disc(4.6, 9, 3.2).Or(Disc(11.4, 9, 3.2)).Or(Rect(2, 6, 14, 8)), 2).Line(3, 9, 5, 7, 1, Glass, 4).Line(10, 9, 12, 7, 1, Glass, 4);
    public static Layer Apple() => New.Add(Red, Disc(5.8, 9.4, 4.2, 4.8).Or(Disc(10.2, 9.4, 4.2, 4.8))).Box(8, 2, 1, 4, Wood, 2).Add(Leaf, Disc(11, 3.4, 2.4, 1.4), 4).Box(4, 7, 1, 2, White, 5);
    public static Layer Candle() => New.Add(White, Rect(5, 7, 11, 13), 4).Add(Orange, Disc(8, 4, 1.8, 2.8), 4).Box(8, 4, 1, 2, Yellow, 5).Add(Blossom, Disc(8, 13.4, 6, 1.4), 3);
    public static Layer Bath() => New.Art(4, 1, "m..m..m/.m..m../m..m..m/.m..m..").Add(Wood, Poly(2, 7, 14, 7, 12.6, 14.4, 3.4, 14.4), 3).Flat(Water, Disc(8, 7.6, 5.4, 1.3), 4).Box(3, 10, 10, 1, Metal, 3);
    /// <summary>
    /// The poles lie over the cloth. They mirror each other as pixels, column 2 against 13, while
    /// the cloths mirror about 8, 1.4 against 14.6.
    /// </summary>
    public static Layer CrossedFlags() => New.Add(Red, Rect(1.4, 2, 7.4, 7)).Add(Blue, Rect(8.6, 2, 14.6, 7)).Line(2, 13, 12, 3, 1, Wood, 4).Line(13, 13, 3, 3, 1, Wood, 4);
    public static Layer Family() => New.Add(Blue, Disc(5, 13.4, 3.4, 5.4).And(Rect(0, 0, 16, 14.6))).Add(Skin, Disc(5, 5, 2.8), 4).Flat(HairBrown, Disc(5, 3.8, 2.9, 1.8), 3).Add(Orange, Disc(11.4, 14, 2.8, 3.6).And(Rect(0, 0, 16, 14.6))).Add(Skin, Disc(11.4, 8.6, 2.3), 4).Flat(HairBlond, Disc(11.4, 7.6, 2.4, 1.5), 3);
    public static Layer TwoHearts() => New.Add(Orange, Shapes.Heart(10.2, 9.4, 4.6)).Add(Red, Shapes.Heart(5.8, 6, 4.4));
    public static Layer Gem() => New.Add(Glass, Poly(4.6, 2.6, 11.4, 2.6, 14.8, 6.6, 8, 14.8, 1.2, 6.6), 4).Flat(Glass, Poly(5, 7, 11, 7, 8, 14), 5).Box(2, 6, 12, 1, Glass, 2).Line(5, 3, 5, 6, 1, Glass, 2).Line(10, 3, 10, 6, 1, Glass, 2);

    // ---- faces and weather

    public enum Face5 { Delighted, Glad, Calm, Doubtful, Unhappy }

    /// <summary>
    /// The mood sets only the lines of the face, the ramp its colour. The layer is unfinished, so
    /// callers can add to it.
    /// </summary>
    public static Layer Face(Ramp ramp, Face5 mood)
    {
        var face = New.Add(ramp, Disc(8, 8, 6.4), 4);
        // Rows are seven wide, from column 4 on. The last arm serves Unhappy and would also take
        // any value outside the enum.
        string art = mood switch
        {
            Face5.Delighted => ".#...#./#.#.#.#/......./#######/.#rrr#./..###..",
            Face5.Glad => ".#...#./.#...#./......./#.....#/.#####.",
            Face5.Calm => ".#...#./.#...#./......./......./.#####.",
            Face5.Doubtful => ".#...#./.#...#./......./..###../.#...#.",
            _ => "#.....#/.#...#./.#...#./.D...../.D###../.#...#.",
        };
        // Five rows of seven with four slashes make 39 characters, six rows with five slashes 47.
        // The limit of 42 tells them apart, so the taller faces start one row higher, at 5. Art
        // with other row counts or widths needs this test checked again.
        return face.Art(4, 6 - (art.Length > 42 ? 1 : 0), art);
    }

    /// <summary>
    /// Moves the head so that the foot point falls at 8, 29, well below the icon, which leaves just
    /// the head in view. The head cell of the guest sheets starts 7 left of and 27 above that
    /// point, so it lands at column 1, row 2. A look without a hat sits one row higher.
    /// </summary>
    public static Layer Person(Look look) => New.Put(Figure.DrawHead(look, false), 8 - Figure.FootX, 29 - Figure.FootY - (look.Hat == "none" ? 1 : 0));

    /// <summary>
    /// Eight beams, 45 degrees apart, one pointing right. With the limit at .1 each is about 21
    /// degrees wide and the gaps are about 24; a higher limit makes thinner beams. The beams meet
    /// in the middle, so Weather paints the sun's disc over them afterwards.
    /// </summary>
    static Shape Rays(double cx, double cy, double radius) => (x, y) =>
        Math.Sqrt((x - cx) * (x - cx) + (y - cy) * (y - cy)) < radius && Math.Cos(Math.Atan2(y - cy, x - cx) * 8) > .1;

    /// <summary>
    /// Kinds run from 0 to 5 and must keep step with the switch in Weather, where the default arm
    /// draws the last one.
    /// </summary>
    public const int Weathers = 6;

    /// <summary>In the game's order: clear, sunny, cloudy, rain, heavy rain, snow. Sizes 16 and 32.</summary>
    public static Pixmap Weather(int kind, int size)
    {
        // Divided by 16.0 so that the scale stays a fraction for sizes that are no multiple of 16.
        double k = size / 16.0;
        // Shapes below are all given on the 16 grid, and Big asks them at the shrunken point: at
        // size 32, the point 20, 10 looks up 10, 5. Edges are thus drawn afresh, not as doubled
        // pixels. Box, Line and Art would not scale, so only shapes are used here.
        Shape Big(Shape shape) => (x, y) => shape(x / k, y / k);
        var icon = new Layer(size, size);
        // Three discs and a bar joined into one shape, with the flat base at 11 + dy. Each kind
        // picks dy to leave room for what goes above or below.
        void Cloud(Ramp ramp, int tone, double dy = 0) => icon.Add(ramp, Big(Disc(5, 8 + dy, 3).Or(Disc(9, 6.4 + dy, 3.8)).Or(Disc(12, 8.6 + dy, 2.6)).Or(Rect(4, 7 + dy, 13, 11 + dy))), tone);
        void Drops(Ramp ramp, int tone, int count, double length)
        {
            for (int i = 0; i < count; i++)
            {
                // Spreads the drops evenly from 4.4 to 12, every second one 1.4 lower: three drops
                // stand at 4.4, 8.2 and 12. The count must be at least 2, since a single drop
                // would divide zero by zero and get no place.
                double x = 4.4 + i * 7.6 / (count - 1), y = 11.6 + i % 2 * 1.4;
                // The lower end moves left by half the length, so rain slants: a drop of 1.6 from
                // 4.4, 11.6 ends at 3.6, 13.2.
                icon.Flat(ramp, Big(Stroke(.55, x, y, x - length * .5, y + length)), tone);
            }
        }
        switch (kind)
        {
            case 0:
                icon.Flat(Orange, Big(Rays(8, 8, 7.4)), 3).Add(Yellow, Big(Disc(8, 8, 4.6)), 4);
                break;
            case 1:
                icon.Flat(Orange, Big(Rays(9, 7, 6.2)), 3).Add(Yellow, Big(Disc(9, 7, 4)), 4);
                // Lowered by 3.6, the cloud reaches from 6.2 at its top down to about 14.8, so it
                // hides the lower part of the sun and must be painted after it.
                Cloud(White, 4, 3.6);
                break;
            case 2:
                Cloud(Metal, 4, -1.6);
                // A second, smaller cloud in front of the raised grey one, with its own shape as
                // it is not just a shifted copy.
                icon.Add(White, Big(Disc(6, 11, 2.8).Or(Disc(9.6, 10, 3.2)).Or(Rect(5, 10.4, 12, 13.6)).Or(Disc(12, 11.8, 1.8))), 4);
                break;
            case 3:
                Cloud(Metal, 4, -1);
                Drops(Water, 4, 3, 1.6);
                break;
            case 4:
                Cloud(Metal, 2, -1.6);
                Drops(Water, 3, 5, 2);
                // The bolt starts at 7, inside the cloud, whose base is at 9.4, so it has to be
                // painted after both cloud and drops.
                icon.Flat(Yellow, Big(Poly(8.6, 7, 5.8, 11.4, 7.8, 11.4, 6.6, 15, 10.8, 10, 8.6, 10, 10.4, 7)), 4);
                break;
            // Takes snow, kind 5, and any number not listed above; nothing is thrown for an
            // unknown kind.
            default:
                Cloud(White, 4, -1.4);
                // The cloud's base is at 9.6, and the lowest flake ends at 13.8 + 1.1 = 14.9, just
                // inside the free outer ring.
                foreach (var (x, y) in new[] { (4.6, 12.4), (8.2, 13.8), (11.8, 12.2) })
                    icon.Flat(Glass, Big(Disc(x, y, 1.1)), 5);
                break;
        }
        return icon.Done();
    }
}
