/*
 * Draws the item pictures of the shops from one list of small drawing functions. The place in the
 * list is the item's number, so the list has to keep the order of the item table. Sheet calls the
 * functions in turn, finishes each layer and puts the results on one picture of 60 places, with
 * Parcel filling those the list does not reach. Sign looks up a single item in the same list and
 * returns an outlined layer that its caller can still draw on. Nothing is kept between calls, so
 * each call paints afresh.
 */
namespace Larkmoor.Pictures;

/// <summary>What shops sell, 14 x 14, in the order of the item table. Guests carry these pictures in their hands.</summary>
static class Goods
{
    /// <summary>
    /// A property, not a field: each use creates an empty layer. If it were a stored layer, all the
    /// items would be painted on top of each other.
    /// </summary>
    static Layer New => new(14, 14);

    /// <summary>Pictures after the last item show a parcel, so that a new row of the table never shows nothing.</summary>
    public static Pixmap Sheet() => Brush.Sheet(14, 14, 20, [.. Enumerable.Range(0, 60).Select(i => (i < all.Length ? all[i] : Parcel)().Done())]);

    /// <summary>One picture with its outline, for the signs of the shops that sell it.</summary>
    public static Layer Sign(int item) => all[item]().Outline();

    /// <summary>
    /// There are 24 entries: food has 0 to 9, goods 10 to 18, keepsakes 19 to 23. An entry put in
    /// the middle moves the pictures of all the later items, so a new item belongs at the place its
    /// row has in the table. Sheet shows a parcel for 24 to 59 and does not reach entries from 60
    /// on. Sign has no such fallback: its number must lie within the list, or the array access
    /// throws. The entries are functions, so building the list paints nothing yet.
    /// </summary>
    static readonly Func<Layer>[] all =
    [
        // food
        () => New.Add(White, Poly(3, 4, 10, 4, 9, 13, 4, 13), 4).Flat(Yellow, Poly(4, 7, 9.2, 7, 8.4, 12, 4.8, 12), 4).Line(6, 7, 9, 1, 1, Red, 3).Box(9, 1, 3, 1, Red, 3),
        () => New.Add(White, Poly(7, 1, 13, 10, 11, 13, 3, 13, 1, 10), 4).Box(5, 9, 4, 4, Ink, 1).Box(7, 5, 1, 1, Red, 3),
        () => New.Add(Orange, Poly(4, 8, 10, 8, 7.4, 13.4, 6.6, 13.4)).Add(White, Disc(7, 6.6, 4, 2.2).Or(Disc(7, 4.2, 2.8, 1.9)).Or(Disc(7.4, 2.2, 1.3, 1.3)), 4),
        () => New.Add(Orange, Stroke(2.6, 3.6, 9.4, 10.4, 5.6), 4).Add(Red, Stroke(1.4, 2.6, 8, 11.4, 3.4), 3).Line(4, 7, 10, 4, 1, Yellow, 4),
        () => New.Flat(White, Ring(10.6, 8.4, 2.4, 1.2), 3).Add(White, Poly(2, 5, 10, 5, 9, 12.6, 3, 12.6), 4).Flat(Wood, Disc(6, 5.6, 3.4, 1), 1).Art(4, 1, "x.x/.x."),
        () => New.Add(Orange, Disc(7, 8, 5.8, 4.6), 3).Flat(Wood, Disc(7, 6, 1.6, .9), 1).Box(4, 5, 2, 1, Orange, 5),
        () => New.Flat(Yellow, Disc(7, 6.4, 5.2, 2.2), 4).Add(Red, Disc(7, 7, 5.8, 6).And(Rect(0, 7, 14, 14))).Add(White, Disc(8.6, 5.6, 1.7, 1.2), 4).Box(4, 5, 2, 2, Leaf, 4).Line(9, 4, 12, 1, 1, Wood, 3),
        () => New.Add(White, Disc(7, 9, 6, 3.8), 4).Flat(Orange, Disc(8.6, 8.6, 3.6, 2.2), 2).Add(White, Disc(4.4, 7.4, 2.4, 1.8), 5).Box(8, 8, 1, 1, Leaf, 4).Box(10, 8, 1, 1, Red, 3),
        () => New.Add(White, Rect(1.4, 7, 6.6, 11).Or(Rect(7.6, 7, 12.6, 11)), 4).Add(Orange, Rect(1.4, 4.6, 6.6, 7.6), 4).Add(Red, Rect(7.6, 4.6, 12.6, 7.6), 4).Box(4, 5, 1, 6, Ink, 1),
        () => New.Add(Metal, Disc(7, 9, 5, 5.6).And(Rect(0, 0, 14, 9)), 4).Add(Metal, Rect(1, 9.4, 13, 11.4), 3).Box(6, 2, 2, 2, Yellow, 4),
        // goods
        () => New.Add(White, Rect(1.4, 3, 12.6, 11.6), 4).Flat(Glass, Rect(3, 4, 8, 8), 4).Box(3, 7, 5, 2, Leaf, 4).Box(9, 4, 2, 2, Red, 3).Box(9, 8, 3, 1, White, 1),
        () => New.Add(Red, Disc(6, 8.4, 4.8, 5.2).And(Rect(0, 0, 14, 9))).Add(Red, Rect(5, 8.4, 13, 10.4), 2).Box(5, 3, 2, 1, White, 5),
        () => New.Add(White, Poly(3.4, 7, 10.6, 7, 7, 13.4), 4).Add(Blossom, Disc(4.6, 4.8, 2.2), 4).Add(Yellow, Disc(9.4, 4.8, 2.2), 4).Add(Red, Disc(7, 3.2, 2.1)).Box(6, 8, 3, 1, Red, 3),
        () => New.Add(Orange, Rect(2, 7.6, 12, 12.6)).Add(White, Disc(4.4, 6, 2.3), 4).Add(White, Disc(9.6, 6, 2.3), 4).Add(White, Disc(7, 4, 2.3), 5),
        () => New.Box(4, 10, 1, 3, Ink, 1).Box(9, 10, 1, 3, Ink, 1).Add(White, Disc(5.4, 5.4, 2.6).Or(Disc(9, 5.6, 2.6)).Or(Disc(7.2, 8, 3.6)).Or(Disc(10, 8.4, 2.4)), 4).Add(Tan, Disc(3, 6.6, 1.7, 2.1), 2).Box(10, 3, 2, 2, Red, 3),
        () => New.Add(Purple, Rect(2.4, 1.4, 11.6, 12.6)).Box(3, 2, 1, 10, Purple, 1).Flat(Yellow, Ring(7.6, 5.4, 2.4, 1.3), 4).Line(9, 7, 10, 9, 1, Yellow, 4),
        () => New.Add(Teal, Poly(2.4, 2, 5, 1.4, 7, 5, 9, 1.4, 11.6, 2, 11.6, 12.6, 2.4, 12.6)).Box(6, 5, 1, 8, Teal, 1).Art(3, 6, "Y.Y/.Y./Y.Y").Art(8, 6, "Y.Y/.Y./Y.Y"),
        () => New.Add(White, Disc(7, 4.4, 3), 5).Add(White, Poly(4, 7.4, 10, 7.4, 7.8, 9.4, 7.4, 13.4, 6.6, 13.4, 6.2, 9.4), 4).Box(5, 3, 1, 1, Blossom, 4),
        () => New.Line(11, 1, 5, 9, 1, Metal, 4).Line(11, 1, 10, 3, 2, Wood, 2).Add(Yellow, Poly(1.4, 9, 6.4, 8, 6.6, 12, 3, 12.6), 4),
        // keepsakes
        () => New.Box(7, 8, 1, 5, Leaf, 2).Add(Leaf, Disc(4.8, 4.4, 2.5).Or(Disc(9.2, 4.4, 2.5)).Or(Disc(4.8, 8.6, 2.5)).Or(Disc(9.2, 8.6, 2.5)), 4).Box(6, 6, 2, 1, Leaf, 2),
        () => New.Add(Leaf, Disc(7, 11, 5.6, 2), 3).Add(White, Disc(7, 6.8, 4.4), 4).Box(5, 5, 1, 1, White, 2).Box(8, 5, 1, 1, White, 2).Box(4, 8, 3, 1, Wood, 3).Box(8, 8, 1, 1, White, 2),
        () => New.Add(Wood, Disc(8.4, 5.4, 5, 3).Or(Poly(4, 8, 12.6, 1.4, 8, 9)), 4).Line(2, 12, 11, 3, 1, Cream, 5).Box(6, 7, 3, 1, Wood, 2).Box(8, 5, 3, 1, Wood, 2),
        () => New.Add(Orange, Ring(4.4, 4.4, 3.2, 1.4), 2).Line(6, 6, 11, 11, 2, Orange, 2).Box(9, 11, 2, 1, Orange, 2).Box(7, 10, 2, 1, Orange, 2),
        () => New.Add(White, Disc(7, 4.2, 2.9), 4).Add(Yellow, Poly(3.6, 7, 10.4, 7, 8, 9.4, 7.5, 13.4, 6.5, 13.4, 6, 9.4), 4),
    ];

    /// <summary>
    /// Kept outside the list, so that it does not count as an item and move the point where Sheet
    /// changes over to it. The upright ribbon is two pixels wide and the level one a single pixel,
    /// and they cross at row 7.
    /// </summary>
    static Layer Parcel() => New.Add(Wood, Rect(2, 3, 12, 12), 4).Box(6, 3, 2, 9, Cream, 3).Box(2, 7, 10, 1, Cream, 3);
}
