/*
 * Draws the small map graphics of the golf pack in code: flag, balls, tile marks, minimap pieces,
 * crowns and target rings. Register hands the catalog names with drawing functions, and the static
 * methods below do the work once such a function is called. Frames of an animation are drawn one
 * by one and joined by Brush.Row, so the order of its arguments is the order of the cells. The
 * class keeps no fields of its own.
 */
namespace Larkmoor.Pictures;

/// <summary>Golf pack: what lies and stands on the holes.</summary>
public sealed class CourseMapPictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        void Picture(string name, Func<Pixmap> draw) => catalog.Picture($"RESGOLFCOM_IMG_{name}", draw);

        Picture("FLAG", () => Brush.Row(Pin(0), Pin(1), Pin(2)));
        Picture("BUILD_PIN", () => Pin(1));
        Picture("HOLL", () => new Pixmap(8, 4).Fill(Disc(4, 2, 4, 2), Palette.Green[5]).Fill(Disc(4, 2.2, 3, 1.4), Ink[0]));
        Picture("CHARA_SHADOW", () => new Pixmap(12, 5).Fill(Disc(6, 2.5, 6, 2.5), Shadow));
        Picture("GOLF_BALL01", Balls);
        Picture("GOLF_TARGET", () => Marks.OnTiles(1, 1, Target));

        // Both lists run clockwise and share one index: corner i lies between side i - 1 and side
        // i, so corner 0 joins LEFT and UP. Reordering one list alone would pair names with wrong
        // places.
        string[] sides = ["UP", "RIGHT", "DOWN", "LEFT"], corners = ["LEFT_UP", "UP_RIGHT", "RIGHT_DOWN", "DOWN_LEFT"];
        foreach (var (kind, ramp) in new[] { ("COURSE", Yellow), ("COMPE", Red) })
            for (int i = 0; i < 4; i++)
            {
                // The functions capture this copy. A for loop has one i for all its passes, so
                // captured directly it would read 4 once the loop has ended.
                int place = i;
                Picture($"{kind}_LINE_{sides[i]}", () => Marks.Edge(place, ramp));
                Picture($"{kind}_LINE_{corners[i]}", () => Marks.Corner(place, ramp));
            }

        // Diagonal stripes 5 wide: x - y = 0 gives 60 / 5 = 12, even and painted, while x - y = 5
        // gives 13, odd and left empty. The 60 keeps the sum positive; around zero the cast rounds
        // towards zero and would double a stripe.
        Picture("EXTEND_TILE", () => Marks.OnTiles(1, 1, (x, y, border) => border < 1.5 ? Orange[1] : border < 3.5 ? Orange[5] : ((int)(x + 60 - y) / 5 & 1) == 0 ? Orange[4] : 0));
        Picture("AROUND_BONUS", () => Brush.Row([.. new[] { Yellow, Red, Teal }.Select(ramp => Marks.OnTiles(1, 1, (_, _, border) => BonusGlow(ramp, border)))]));
        Picture("AROUND_BONUS_ARROW", () => new Layer(12, 12).Add(Red, Poly(6, 1, 11, 6.4, 8, 6.4, 8, 11, 4, 11, 4, 6.4, 1, 6.4)).Done());
        Picture("MINIMAP_TILE", MiniMap);
        Picture("MINIMAP_MARK", () => Brush.Row(
            new Layer(6, 8).Box(1, 1, 4, 3, Orange, 4).Box(2, 4, 1, 3, Wood, 2).Outline().ToPixmap(),
            new Layer(6, 8).Box(1, 1, 1, 6, White, 5).Box(2, 1, 3, 3, Red, 3).Outline().ToPixmap()));
        Picture("TENANT_STOCK0", SoldOut);
        Picture("ICON_EXCLAMATION", () => new Layer(6, 14).Add(Red, Rect(1, 1, 5, 9)).Add(Red, Rect(1, 10, 5, 13)).Done());
        Picture("COMPE_TOP", () => Crown(Yellow, Red));
        Picture("COMPE_TOP_OPEN", () => Crown(Yellow, Blue));
        Picture("COMPE_TOP_RIVAL", () => Crown(Purple, Red));
        Picture("COMPE_POINTER", () => new Pixmap(6, 4).Fill(0, 0, 6, 1, Red[3]).Fill(1, 1, 4, 1, Red[3]).Fill(2, 2, 2, 1, Red[2]).Fill(2, 3, 2, 1, Red[0]));
        Picture("LESSON_TARGET", () => Brush.Row([.. Enumerable.Range(0, 3).Select(Rings)]));
    }

    /// <summary>The foot stands in the middle of the lower edge; the cloth flutters to the right.</summary>
    public static Pixmap Pin(int step)
    {
        var cloth = new Layer(18, 34);
        for (int x = 9; x < 17; x++)
        {
            // The swing grows with the distance from the pole, from .13 at x = 9 to 1.04 at x =
            // 16. Three steps of 2.1 come to 6.3, almost a full turn, so the three frames loop
            // without a jump.
            double wave = Math.Sin(x * .7 - step * 2.1) * (x - 8) * .13;
            cloth.Box(x, (int)Math.Round(3 + wave), 1, 8 - (x - 9) / 3, Red, wave < -.4 ? 4 : wave > .5 ? 2 : 3);
        }
        // The pole needs a layer of its own because its outline is Metal, unlike that of the
        // cloth.
        return cloth.Outline().Put(new Layer(18, 34).Box(8, 2, 1, 31, White, 4).Outline(Metal, 1)).ToPixmap();
    }

    /// <summary>Ball three times, tee peg, ball shadow.</summary>
    static Pixmap Balls()
    {
        var ball = new Pixmap(5, 5).Fill(Disc(2.5, 2.5, 2.1), White[1]).Fill(Disc(2.3, 2.3, 1.6), White[5]);
        ball[3, 3] = White[3];
        var peg = new Pixmap(5, 5).Fill(1, 1, 3, 1, Orange[4]).Fill(2, 2, 1, 3, Orange[2]);
        return Brush.Row(ball, ball, ball, peg, new Pixmap(5, 5).Fill(Disc(2.5, 2.5, 2.5, 1.3), Shadow));
    }

    /// <summary>
    /// The tests run from the rim inwards, so the first that holds decides: at (22, 15) r is 7,
    /// which passes over 12, 11 and 8.5 and gives the white band between 6 and 8.5.
    /// </summary>
    static uint Target(double x, double y, double border)
    {
        double r = Math.Sqrt((x - 15) * (x - 15) + (y - 15) * (y - 15));
        return r > 12 ? 0 : r > 11 ? Red[0] : r > 8.5 ? Red[3] : r > 6 ? White[5] : r > 3 ? Red[3] : White[5];
    }

    /// <summary>This one is added onto the ground, so dark means no change.</summary>
    static uint BonusGlow(Ramp ramp, double border) => WithAlpha(ramp[border < 2 ? 4 : 3], border < 2 ? 220 : border < 5 ? 140 : 80);

    /// <summary>Plain, fairway, green, bunker, rough, water, road, object.</summary>
    static Pixmap MiniMap()
    {
        var p = new Pixmap(32, 2);
        uint[] colours = [Grass[3], Palette.Fairway[4], Palette.Green[5], Sand[4], Palette.Rough[2], Water[3], Stone[4], Leaf[1]];
        for (int i = 0; i < 8; i++)
            p.Fill(4 * i, 0, 4, 2, colours[i]);
        return p;
    }

    static Pixmap SoldOut()
    {
        var p = new Pixmap(44, 14);
        Ui.Frame(p, 0, 0, 44, 14, Red);
        Lettering.Small.Centre(p, 22, 5, "SOLD OUT", White[5]);
        return p;
    }

    static Pixmap Crown(Ramp metal, Ramp jewel) => new Layer(16, 14)
        .Add(metal, Poly(2, 12.6, 1.2, 4, 5, 7.4, 8, 1.2, 11, 7.4, 14.8, 4, 14, 12.6), metal == Purple ? 2 : 4).Box(4, 10, 2, 1, jewel, 3).Box(7, 9, 2, 2, jewel, 4).Box(10, 10, 2, 1, jewel, 3).Done();

    static Pixmap Rings(int step)
    {
        var p = new Pixmap(30, 14);
        for (int ring = 0; ring < 2; ring++)
        {
            // Both rings grow by 4 a frame and wrap after three. Ring 0 has sizes 4.6, 8.6 and
            // 12.6; ring 1, half a cycle ahead, has 10.6, 14.6 and 6.6.
            double size = (step + ring * 1.5) % 3 * 4 + 4.6;
            p.Fill(Disc(15, 7, size + 1, (size + 1) * .46).Without(Disc(15, 7, size - .8, (size - .8) * .46)), Red[ring == 0 ? 3 : 4]);
        }
        return p.Fill(Disc(15, 7, 1.6, .9), White[5]);
    }
}
