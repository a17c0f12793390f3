namespace Larkmoor.Pictures;

/// <summary>What the system shows for the game: the ball beside the flag. No row of the registry, as only the window uses it.</summary>
public static class WindowIcon
{
    /// <summary>The small ones are drawn pixel by pixel, the large ones in larger pixels.</summary>
    public static readonly int[] Sizes = [16, 32, 48, 64, 128, 256];

    public static Pixmap Draw(int size) => size switch { 16 => Small(), 48 => Small().Scale(3), _ => Large().Scale(size / 32) };

    static Pixmap Large()
    {
        var plate = new Layer(32, 32).Flat(Teal, Round(32, 1, 6), 3);
        Shape inside = Round(32, 3, 4);
        plate.Flat(Glass, inside, 4).Flat(Glass, inside.And((_, y) => y > 10), 5)
            .Flat(Palette.Fairway, inside.And((x, y) => y > 20 - 3 * Math.Sin(x * .12)), 4).Flat(Palette.Fairway, inside.And((x, y) => y > 24 - 3 * Math.Sin(x * .12)), 3);
        var flag = new Layer(32, 32).Box(18, 5, 2, 18, White, 4).Add(Red, Poly(20, 5, 29, 9, 20, 13.4)).Outline();
        var ball = new Layer(32, 32).Add(White, Disc(11.5, 20.5, 6.8), 4).Flat(White, Disc(9, 18, 2.4), 5);
        foreach (var (x, y) in new[] { (12, 15), (15, 18), (11, 20), (14, 22), (8, 23), (11, 25) })
            ball.Dot(x, y, White, 2);
        return plate.Outline().Put(flag).Put(ball.Outline()).ToPixmap();
    }

    static Pixmap Small()
    {
        var plate = new Layer(16, 16).Flat(Glass, Round(16, 1, 3), 4).Flat(Palette.Fairway, Round(16, 1, 3).And((_, y) => y > 10), 3);
        var flag = new Layer(16, 16).Box(9, 2, 1, 10, White, 4).Add(Red, Poly(10, 2, 14.4, 4.4, 10, 7)).Outline();
        return plate.Outline(Teal).Put(flag).Put(new Layer(16, 16).Add(White, Disc(6, 10, 3.2), 4).Outline()).ToPixmap();
    }

    /// <summary>A square with round corners in a box of this size.</summary>
    static Shape Round(int size, double margin, double radius) => (x, y) =>
    {
        double half = size / 2.0, dx = Math.Max(0, Math.Abs(x - half) - (half - margin - radius)), dy = Math.Max(0, Math.Abs(y - half) - (half - margin - radius));
        return dx * dx + dy * dy < radius * radius;
    };
}
