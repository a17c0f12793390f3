using Larkmoor.Pictures.Models;

namespace Larkmoor.Pictures;

/// <summary>Cart, bus and balloon. Facings: 0 right-up, 1 right-down, 2 left-down, 3 left-up.</summary>
public sealed class VehiclePictures : IDrawings
{
    /// <summary>Turns of a model that drives towards +x, by facing.</summary>
    static readonly int[] turns = [1, 0, 3, 2];

    /// <summary>In a cart's cell of 34 x 26 the driver's feet rest here.</summary>
    public const int DriverX = 17, DriverY = 13;

    public void Register(Catalog catalog)
    {
        catalog.Picture("RESGOLFCOM_IMG_VEHICLE_CART_BACK1", () => Carts(false, 0));
        catalog.Picture("RESGOLFCOM_IMG_VEHICLE_CART_BACK2", () => Carts(false, 1));
        catalog.Picture("RESGOLFCOM_IMG_VEHICLE_CART_FRONT1", () => Carts(true, 0));
        catalog.Picture("RESGOLFCOM_IMG_VEHICLE_CART_FRONT2", () => Carts(true, 1));
        catalog.Picture("RESGOLFCOM_IMG_VEHICLE_BUS", () => Brush.Row(Bus(false), Bus(true)));
        catalog.Picture("RESQUILLONCOM_IMG_VEHICLE_ELSE", () => Brush.Row([.. Enumerable.Range(0, 8).Select(i => Balloon(i / 4))]));
    }

    /// <summary>The back half is the whole cart; the front half repeats what is nearer to the viewer than the driver.</summary>
    static Pixmap Carts(bool front, int up) => Brush.Row([.. turns.Select(turn =>
    {
        Func<V3, bool>? part = front ? p => Nearness(p, turn) > (p.Z < 5.4 ? 3 : 5.4) : null;
        return new Pixmap(34, 26).Draw(Vehicles.Buggy().Render(turn, groundShadow: false, keep: part), -13, 17 - up);
    })]);

    /// <summary>How far a point of the cart lies before the seat, as seen on the screen.</summary>
    static double Nearness(V3 p, int turn)
    {
        double along = p.X - 12, across = p.Y - 15;
        return turn switch { 0 => along - across, 1 => -across - along, 2 => across - along, _ => across + along };
    }

    static Pixmap Bus(bool wheelsTurned) => new Pixmap(56, 44).Draw(Vehicles.Shuttle(wheelsTurned).Render(groundShadow: false), -6, 27);

    /// <summary>Seen from any side alike; in its second phase it hangs a little lower.</summary>
    static Pixmap Balloon(int phase)
    {
        var layer = new Layer(72, 72);
        int y = phase;
        layer.Line(26, 40 + y, 31, 56 + y, 1, Wood, 2).Line(45, 40 + y, 40, 56 + y, 1, Wood, 2);
        var envelope = Disc(36, 24 + y, 21.5).Or(Poly(16.5, 32 + y, 55.5, 32 + y, 42, 49 + y, 30, 49 + y));
        Ramp[] gores = [Red, White, Orange, White, Red];
        for (int gore = 0; gore < gores.Length; gore++)
        {
            // Gores meet at the top and at the mouth.
            double from = -1 + gore * .4, to = from + .4;
            layer.Add(gores[gore], envelope.And((px, py) =>
            {
                double half = py < 24 + y ? Math.Sqrt(Math.Max(0, 21.5 * 21.5 - (py - 24 - y) * (py - 24 - y))) : py < 32 + y ? 21.5 - (py - 24 - y) * .25 : 19.5 - (py - 32 - y) * .79;
                double at = (px - 36) / Math.Max(half, 1);
                return at >= from && at < to + (gore == 4 ? 1 : 0);
            }), gore < 2 ? 4 : 3);
        }
        return layer.Add(Wood, Rect(30, 56 + y, 42, 66 + y), 3).Box(31, 59 + y, 10, 1, Wood, 2).Box(31, 62 + y, 10, 1, Wood, 2).Done();
    }
}
