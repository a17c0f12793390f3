/*
 * Draws a ball with a face at different sizes from one routine. Ball paints into the layer it is
 * given and takes the size of each feature from the radius. Face uses it alone, while Stand adds
 * legs, arms and tuft on layers of their own and stacks them.
 */
namespace Larkmoor.Pictures;

/// <summary>The framework's mascot: a golf ball with a face, a tuft of grass and good manners.</summary>
static class Mascot
{
    /// <summary>Only the ball, filling the box.</summary>
    public static Pixmap Face(int w, int h, bool blinks) => Ball(new Layer(w, h), w / 2.0, h / 2.0 + .5, Math.Min(w, h) / 2.0 - 1.5, blinks).Done();

    static Layer Ball(Layer layer, double cx, double cy, double r, bool blinks, bool glad = false)
    {
        layer.Add(White, Disc(cx, cy, r), 4).Flat(White, Disc(cx - r * .35, cy - r * .45, r * .35), 5);
        // Places are in radii from the centre. The lower limit of .72 applies up to a radius of
        // about 10, so the dimples do not shrink away on small faces.
        foreach (var (x, y) in new[] { (-.1, -.72), (.45, -.6), (.78, -.1), (-.75, .25), (.72, .42), (.1, .82), (-.45, .7) })
            layer.Flat(White, Disc(cx + x * r, cy + y * r, Math.Max(.72, r * .07)), 2);
        int ex = (int)Math.Round(r * .38), ey = (int)(cy - r * .05), size = Math.Max(1, (int)(r / 6)), height = Math.Max(2, (int)(r / 3.2));
        foreach (int side in new[] { -1, 1 })
        {
            // A box starts at its left edge, so the left eye moves by its own width to mirror the
            // right one: with cx 24, ex 7 and size 3 they cover columns 14 to 16 and 31 to 33.
            int x = (int)cx + side * ex - (side < 0 ? size : 0);
            if (blinks)
                layer.Box(x - 1, ey + height / 2, size + 1, 1, Ink, 0);
            else
                layer.Box(x, ey, size, height, Ink, 0);
            // The 12 x 12 face has a radius of 4.5 and goes without cheeks.
            if (r > 6)
                layer.Box((int)cx + side * (ex + size + 1) - (side < 0 ? size : 0), ey + height + 1, size, Math.Max(1, size - 1), Red, 5);
        }
        int my = ey + height + 1;
        layer.Box((int)cx - size, my, 2 * size, 1, Ink, 0);
        if (r > 6)
            layer.Dot((int)cx - size - 1, my - 1, Ink, 0).Dot((int)cx + size, my - 1, Ink, 0);
        if (glad)
            layer.Box((int)cx - size + 1, my + 1, 2 * size - 2, size, Red, 3);
        return layer;
    }

    /// <summary>The whole figure in a box of 48 x 56, standing on its lower edge. Steps: 0 rest, 1 dips, 2 blinks, 3 waves.</summary>
    public static Pixmap Stand(int step)
    {
        // Only the parts placed by cy sink; the legs keep fixed rows, so the feet stay put.
        int dip = step == 1 ? 2 : 0;
        bool wave = step == 3;
        double cy = 27 + dip;
        var legs = new Layer(48, 56).Box(18, 44, 3, 9, White, 3).Box(27, 44, 3, 9, White, 3).Add(Red, Disc(18, 53, 4, 2.5).Or(Disc(30, 53, 4, 2.5))).Outline();
        var arms = new Layer(48, 56)
            .Add(White, Stroke(1.6, 6.5, cy + 3, 3.5, cy + 11).Or(wave ? Stroke(1.6, 41.5, cy + 2, 44.5, cy - 9) : Stroke(1.6, 41.5, cy + 3, 44.5, cy + 11)))
            .Add(Yellow, Disc(3.5, cy + 12, 2.4).Or(wave ? Disc(44.2, cy - 10, 2.6) : Disc(44.5, cy + 12, 2.4)), 4).Outline();
        var ball = Ball(new Layer(48, 56), 24, cy, 19, step == 2, wave).Outline();
        var tuft = new Layer(48, 56).Add(Leaf, Poly(24, cy - 17, 17, cy - 26, 23, cy - 21, 25, cy - 27, 27, cy - 21, 32, cy - 25, 27, cy - 17), 4).Outline();
        // The ball goes on last and hides the inner ends of the other parts.
        return legs.Put(arms).Put(tuft).Put(ball).ToPixmap();
    }
}
