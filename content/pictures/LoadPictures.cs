/*
 * Draws the five pictures of the loading screen and enters them in the catalog under their names.
 * Register passes a drawing function for each picture, and these functions share no state. Cart
 * alone takes a step: its two pictures are set in a row as one strip.
 */
namespace Larkmoor.Pictures;

/// <summary>The loading screen: a cart drives home through the night.</summary>
public sealed class LoadPictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        catalog.Picture("RESLOAD_IMG_LOAD_BACK", Back);
        catalog.Picture("RESLOAD_IMG_LOAD_CART", () => Brush.Row(Cart(0), Cart(1)));
        catalog.Picture("RESLOAD_IMG_LOAD_GAGE", Gauge);
        catalog.Picture("RESLOAD_IMG_LOAD_GROUND", Ground);
        catalog.Picture("RESLOAD_IMG_VANTOWARE", Maker);
    }

    /// <summary>Knitted lozenges, as on a golfer's vest.</summary>
    static Pixmap Back() => Brush.Paint(32, 32, (x, y) =>
    {
        double u = Math.Abs(x + .5 - 16), v = Math.Abs(y + .5 - 16);
        // Both lines count modulo 32, the size of the tile, so they run on unbroken where tiles
        // meet.
        bool stitch = (x + y) % 32 == 15 || (x - y + 32) % 32 == 0;
        return stitch ? Wood[0] : u + v < 16 ? HairBrown[0] : Ink[0];
    });

    static Pixmap Cart(int step)
    {
        // Step 1 lifts all but the wheels by one pixel, while the dot on each wheel moves by one
        // pixel right and down.
        int up = step;
        var driver = new Layer(32, 28).Box(12, 14 - up, 7, 5, Teal, 3).Outline()
            .Put(Figure.DrawHead(new Look { Hair = HairRed, Style = "pony" }, false), -9, -14 - up);
        var body = new Layer(32, 28)
            .Add(White, Poly(4, 17 - up, 24, 17 - up, 30, 20 - up, 30, 24 - up, 2, 24 - up, 2, 18 - up), 4)
            .Box(3, 22 - up, 26, 1, Red, 3).Box(4, 11 - up, 3, 6, Blue, 3).Box(4, 9 - up, 1, 2, Metal, 4).Box(6, 8 - up, 1, 3, Metal, 4).Box(28, 20 - up, 2, 2, Yellow, 4).Outline();
        var frame = new Layer(32, 28).Box(3, 5 - up, 1, 13, Metal, 3).Box(23, 5 - up, 1, 13, Metal, 3).Outline();
        var roof = new Layer(32, 28).Box(2, 3 - up, 24, 2, Teal, 4).Box(2, 4 - up, 24, 1, Teal, 3).Outline();
        var wheels = new Layer(32, 28);
        foreach (int x in new[] { 8, 24 })
        {
            wheels.Flat(Ink, Disc(x, 24, 3.4), 1).Flat(Metal, Disc(x, 24, 1.5), 4);
            wheels.Dot(x - (step == 0 ? 1 : 0), 24 - (step == 0 ? 1 : 0), Metal, 2);
        }
        // Later layers cover earlier ones, so the body hides the lower part of the driver.
        return frame.Put(driver).Put(body).Put(roof).Put(wheels.Outline()).ToPixmap();
    }

    static Pixmap Gauge()
    {
        var p = new Pixmap(73, 11);
        p.Fill(0, 0, 73, 6, Cream[4]).Fill(1, 1, 71, 4, Wood[0]).Fill(1, 1, 71, 1, Ink[0]);
        Ui.GaugeFill(p, 1, 7, 71, 4, Orange);
        return p;
    }

    static Pixmap Ground()
    {
        var p = new Pixmap(88, 20);
        for (int x = 0; x < 88; x++)
        {
            // Counts the columns to the nearer end and rounds the ground off there. At x = 0 the
            // turf starts at row 3 and the earth loses 6 rows, ending at 6 to 9; from the twelfth
            // column inwards it ends at 12 to 15.
            int end = Math.Min(x, 87 - x), top = end < 4 ? 3 - end * 3 / 4 : 0, bottom = 12 + (int)(Noise.Hash(x / 3, 4) % 4) - (end < 12 ? (12 - end) / 2 : 0);
            for (int y = top; y < bottom; y++)
                p[x, y] = y < top + 1 ? Fairway[5] : y < top + 3 + (int)(Noise.Hash(x / 2, 7) % 3) ? Fairway[x / 8 % 2 == 0 ? 3 : 4] : y == bottom - 1 ? Wood[0] : Wood[y > bottom - 4 ? 1 : Noise.Hash(x / 3, y / 2, 3) % 9 == 0 ? 3 : 2];
        }
        return p;
    }

    static Pixmap Maker()
    {
        var p = new Pixmap(100, 12);
        p.Put(Mascot.Face(12, 12, false), 0, 0);
        Lettering.Normal.Write(p, 15, 2, "Vantoware", Cream[4]);
        return p;
    }
}
