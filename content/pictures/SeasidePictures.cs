/*
 * Registers single map pictures, each as a function that draws it when called. Most are a Model
 * built from balls, posts, boxes and cones, which the local Picture function sets on a tile, with
 * sea beneath if the thing swims. The cart and the parasol go another way: they are rendered
 * twice, with a person drawn in between, so that parts of the model cover the person. Things in
 * the water start with Foam.
 */
using Larkmoor.Pictures.Models;

namespace Larkmoor.Pictures;

/// <summary>What only the map itself has: things in the sea, the forecourt, heather.</summary>
public sealed class SeasidePictures : IDrawings
{
    const int OpenSea = 255;

    public void Register(Catalog catalog)
    {
        void Picture(string name, int height, Func<Model> model, bool swims = false) => catalog.Picture($"RESMAPCHIP_IMG_{name}", () =>
        {
            var cell = new Pixmap(60, height);
            // The sea goes in first, so that the model covers it. It takes the lowest 30 rows of
            // the cell: in the lighthouse's 136 it starts at row 106.
            if (swims)
                cell.Draw(Ground.Sea(OpenSea), 0, height - 30);
            return cell.Draw(GroundPictures.OnTile(model(), 0, height), 0, 0);
        });

        Picture("HEATHER", 76, Heather);
        Picture("LAMP", 76, Nature.Lamp);
        Picture("FOUNTAIN", 61, Nature.Fountain);
        catalog.Picture("RESMAPCHIP_IMG_PARKEDCART", WaitingCart);
        catalog.Picture("RESMAPCHIP_IMG_PARASOL", () => Rest(new Look { Hair = HairRed, Style = "pony", Hat = "visor", Shirt = Blossom, Legs = White, Skirt = true }));
        catalog.Picture("RESMAPCHIP_IMG_PARASOL2", () => Rest(new Look { Hair = HairBlack, Hat = "cap", HatColour = Blue, Shirt = Yellow, Legs = Blue }));
        catalog.Picture("RESMAPCHIP_IMG_PUTTINGCORNER", PuttingCorner);
        Picture("LIGHTHOUSE", 136, Lighthouse, swims: true);
        Picture("SAILBOAT", 91, SailingBoat, swims: true);
        Picture("ROCKS", 61, Rocks, swims: true);
    }

    static Model Heather()
    {
        var m = new Model(1, 1);
        foreach (var (x, y, r) in new[] { (9, 20, 5.5), (19, 22, 6.5), (24, 13, 5), (13, 11, 6.5) })
        {
            m.Next().Ball(x, y, 2, r, 3.5, Plain(Leaf)).Round = true;
            // The purple ball is a little narrower than the green one and sits higher, so that
            // green shows around the foot of each clump.
            m.Next().Ball(x, y, r * .6 + 1, r * .95, r * .75, Plain(Purple, 1)).Round = true;
        }
        return m;
    }

    /// <summary>Its driver waits for golfers who are tired of walking.</summary>
    static Pixmap WaitingCart()
    {
        // Floor is a row of the picture, Roof a height in the model. The cart is drawn whole, then
        // the driver, then once more only the roof and one side, which so cover him. Both
        // renderings need the same place to coincide, and the second has no ground shadow, which
        // would otherwise be laid on twice.
        const int Floor = 46, Roof = 33;
        var driver = new Look { Hair = HairGrey, Hat = "cap", HatColour = Teal, Shirt = Yellow, Legs = Blue };
        return new Pixmap(60, 61).Draw(Vehicles.Cart().Render(), 0, Floor).Draw(Figure.Draw(driver, 7, 1), 27, Floor - 4)
            .Draw(Vehicles.Cart().Render(groundShadow: false, keep: p => p.Z >= Roof || p.X - p.Y > 2.4), 0, Floor);
    }

    /// <summary>Somebody has played already, and sits in the shade.</summary>
    static Pixmap Rest(Look golfer)
    {
        const int Floor = 61;
        // Height 25 lies between the table top at 10.6 and the shade that starts at 32. So the
        // second rendering puts shade and upper pole over the golfer, while table and stools stay
        // behind.
        return new Pixmap(60, 76).Draw(Parasol().Render(), 0, Floor).Draw(Figure.Draw(golfer, 7, 2, 0, Face.Smiling), 40, Floor)
            .Draw(Parasol().Render(groundShadow: false, keep: p => p.Z >= 25), 0, Floor);
    }

    /// <summary>For a last try before the first tee.</summary>
    static Pixmap PuttingCorner()
    {
        var p = new Pixmap(60, 61).Draw(Ground.Green(0), 0, 31).Draw(CourseMapPictures.Pin(0), 27, 12);
        foreach (var (x, y) in new[] { (20, 47), (25, 50), (42, 48) })
            p.Fill(x, y + 1, 3, 1, Palette.Green[1]).Fill(x, y - 1, 2, 2, White[5]);
        return p;
    }

    /// <summary>A table in the shade, between two stools. It stands where its shadow stays on the tile.</summary>
    static Model Parasol()
    {
        const double X = 12, Y = 12;
        var m = new Model(1, 1);
        m.Next().Post(X, Y, 1.4, 0, 42, Plain(Wood));
        m.Next().Post(X, Y, 8, 9, 10.6, Plain(White));
        // The angle becomes a number from 5 to 15, one for each tenth of the circle, and its
        // parity picks the colour. Angle 0 gives 10 and red, 40 degrees give 11 and white. The
        // count of sectors must stay even, or two of one colour would meet.
        m.Next().Cone(X, Y, 20, 32, 42, (ref Hit h) => h.Ramp = ((int)Math.Floor(Math.Atan2(h.Y - Y, h.X - X) / Math.PI * 5 + 10) & 1) == 0 ? Red : White);
        foreach (var (x, y) in new[] { (12, 3), (22, 17) })
        {
            m.Next().Post(x, y, 1.6, 0, 5, Plain(Wood));
            m.Next().Post(x, y, 4.4, 5, 6.6, Plain(Orange));
        }
        m.Next().Ball(X, Y, 43, 2, 2, Plain(Yellow, 1));
        return m;
    }

    /// <summary>Foam where something stands in the water.</summary>
    static Solid Foam(Model m, double x, double y, double radius)
    {
        // A disc only .4 high, which must lie on the water without casting a shadow on it.
        var foam = m.Post(x, y, radius, 0, .4, Plain(White, 1));
        foam.NoShadow = true;
        return foam;
    }

    static Model Lighthouse()
    {
        var m = new Model(1, 1);
        Foam(m, 15, 15, 14);
        m.Next().Ball(15, 15, 1, 12.5, 6, Plain(Metal)).Round = true;
        m.Next().Ball(22, 9, 1, 5, 4.5, Plain(Metal)).Round = true;
        // Six rings, each 9 high, stack from 6 to 60, while the radius shrinks from 7.4 to 4.9.
        // Gallery, light and roof follow at fixed heights from 60 up, so another number of rings
        // means moving them too.
        double radius = 7.4;
        for (int ring = 0; ring < 6; ring++, radius -= .5)
            m.Post(15, 15, radius, 6 + ring * 9, 15 + ring * 9, Plain(ring % 2 == 0 ? White : Red));
        m.Next().Post(15, 15, 6.4, 60, 62, Plain(Metal));
        m.Next().Post(15, 15, 3.8, 62, 70, Plain(Yellow, 1));
        m.Next().Cone(15, 15, 5.4, 70, 77, Plain(Red));
        return m;
    }

    static Model SailingBoat()
    {
        var m = new Model(1, 1);
        Foam(m, 15, 15, 11);
        m.Next().Ball(15, 15, 2.5, 11, 4.5, Boards(Wood), 4.5).Round = true;
        m.Next().Box(14.6, 14.6, 4, 15.6, 15.6, 42, Plain(Wood));
        // Two sails, in steps that get shorter towards the top of the mast.
        for (int step = 0; step < 16; step++)
            m.Box(16, 14.8, 8 + step * 2, 16 + 10 * (1 - step / 16.0), 15.4, 10 + step * 2, Plain(White, 1));
        m.Next();
        // The divisor must stay a double: in whole numbers the fraction would be 0 at each step,
        // and the sail a rectangle. Here the width falls from 8 to about .7.
        for (int step = 0; step < 12; step++)
            m.Box(14 - 8 * (1 - step / 12.0), 14.8, 8 + step * 2, 14, 15.4, 10 + step * 2, Plain(Blossom, 1));
        return m;
    }

    static Model Rocks()
    {
        var m = new Model(1, 1);
        foreach (var (x, y, r) in new[] { (10, 17, 6.5), (20, 20, 4.5), (20, 10, 5) })
            Foam(m, x, y, r + 1.6);
        // The same places and radii as for the foam above; change both lists together, or the foam
        // no longer rings its rock.
        foreach (var (x, y, r) in new[] { (10, 17, 6.5), (20, 20, 4.5), (20, 10, 5) })
            m.Next().Ball(x, y, 1, r, r * 1.2, Plain(Metal)).Round = true;
        m.Next().Ball(10, 17, 11, 2.2, 1.8, Plain(White, 1)).Round = true;
        m.Ball(11.8, 16, 13, 1.2, 1.2, Plain(White, 1)).Round = true;
        m.Next().Box(12.8, 15.2, 12.6, 14, 15.8, 13.2, Plain(Yellow));
        return m;
    }
}
