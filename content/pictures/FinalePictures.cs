/*
 * Registers and draws the pictures of the final score under RESRANKUP_IMG_ names, plus one small
 * blank for the RESGATE pack. Confetti and the title ribbon come from EventPictures, while the
 * rest is drawn here. Evening, Crowd and Lawn are separate strips that form the scene, and the
 * fireworks are rows of frames made by calling one method with a rising step.
 */
namespace Larkmoor.Pictures;

/// <summary>The final score: an evening crowd, fireworks, the board. Also the pack that only has to load.</summary>
public sealed class FinalePictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        void Picture(string name, Func<Pixmap> draw) => catalog.Picture($"RESRANKUP_IMG_{name}", draw);

        catalog.Picture("RESGATE_IMG_BLANK", () => new Pixmap(8, 8));
        // Seed 3 scatters the pieces differently from the event strips, which use 0.
        Picture("CONFETTI", () => EventPictures.Confetti(180, 82, 0, 3));
        Picture("CLEARPOINT_TITLE", () => EventPictures.Ribbon(160, 20, Yellow));
        Picture("CLEARPOINT_BOARD", Board);
        Picture("CLEARPOINT_MSG", MessageBar);
        Picture("CLEARPOINT_SKY", Evening);
        Picture("CLEARPOINT_CROWD", Crowd);
        Picture("CLEARPOINT_FLOOR", Lawn);
        Picture("FIREWORKS", () => Brush.Row([.. Enumerable.Range(0, 8).Select(Firework)]));
        Picture("FIREWORKS_RISING", () => Brush.Row(Rocket(0), Rocket(1)));
    }

    /// <summary>Code tints the table in pale blue, so the field inside is white.</summary>
    static Pixmap Board()
    {
        var p = new Pixmap(188, 116);
        Ui.Frame(p, 0, 0, 188, 116, Orange, 4, 3);
        Ui.Frame(p, 4, 5, 180, 107, Wood, 3, 0);
        p.Fill(7, 8, 174, 101, White[5]);
        // Last, so the stars cover the frame's corners: 176 + 12 = 188 and 104 + 12 = 116 reach
        // the edges exactly.
        foreach (var (x, y) in new[] { (0, 0), (176, 0), (0, 104), (176, 104) })
            p.Draw(new Layer(12, 12).Add(Yellow, Star(6, 6.4, 5.2, 2.4), 4).Done(), x, y);
        return p;
    }

    static Pixmap MessageBar()
    {
        var p = new Pixmap(60, 26);
        // A row has one colour from end to end, so the bar can repeat sideways without a seam. The
        // thin rows must follow the cream fill, which covers everything.
        p.Fill(0, 0, 60, 26, Cream[5]).Fill(0, 0, 60, 1, Wood[0]).Fill(0, 1, 60, 1, Wood[4]).Fill(0, 2, 60, 1, Wood[2]).Fill(0, 24, 60, 1, Wood[3]).Fill(0, 25, 60, 1, Wood[0]);
        return p;
    }

    /// <summary>From night blue to the last light. The stars keep away from the sides, so the strip repeats unseen.</summary>
    static Pixmap Evening()
    {
        var p = new Pixmap(40, 138).Sky(138, Blue[0], Purple[0], Purple[1], Purple[2], Purple[3], Blossom[2], Blossom[3], Orange[4], Orange[5]);
        foreach (var (x, y) in new[] { (7, 8), (23, 16), (33, 5), (14, 29), (29, 38), (5, 47) })
            p.Fill(x, y, 1, 1, Yellow[5]);
        return p;
    }

    static readonly Look[] spectators =
    [
        new() { Hair = HairBlack, Shirt = Blue }, new() { Hair = HairRed, Style = "pony", Shirt = Yellow }, new() { Hair = HairGrey, Style = "old", Shirt = Teal }, new() { Hair = HairBlond, Style = "bob", Shirt = Purple },
        new() { Hair = HairBrown, Hat = "cap", HatColour = Red, Shirt = White }, new() { Hair = HairBrown, Hat = "sun", HatColour = Cream, Trim = Red, Shirt = Leaf }, new() { Hair = HairBlack, Skin = Tan, Style = "curly", Shirt = Orange },
    ];

    /// <summary>People look over a hedge. Neighbours overlap by 20, where the hedge runs on alone.</summary>
    static Pixmap Crowd()
    {
        // The loop needs the seven looks of spectators. The hedge is drawn after them to hide
        // their lower parts.
        var p = new Pixmap(131, 46);
        for (int i = 0; i < 7; i++)
            p.Draw(Figure.Draw(spectators[i], i % 2 == 0 ? 2 : 9, i < 4 ? 1 : 2, i % 2, Face.Smiling), 15 + i * 14, 42 + i % 3);
        return p.HedgeRow(111, 45, 8, Leaf, 4);
    }

    /// <summary>
    /// The stripes repeat every 40 columns, the width of the picture, so it joins to itself left
    /// and right.
    /// </summary>
    static Pixmap Lawn() => Brush.Paint(40, 64, (x, y) => Palette.Fairway[y == 0 ? 5 : y == 1 ? 1 : ((x + y * 2) / 20 & 1) == 0 ? 2 : 3]);

    static Pixmap Firework(int step)
    {
        var p = new Pixmap(80, 80);
        // One radius for each of the eight steps that Register asks for; another step needs
        // another entry.
        double[] radius = [3, 12, 22, 30, 35, 37, 38, 38];
        Ramp[] colours = [Yellow, Blossom, Glass];
        for (int ring = 0; ring < 3; ring++)
            for (int i = 0; i < 16 - ring * 4; i++)
            {
                // Sparks go out at the end: step 6 keeps every second one and step 7 every fourth.
                // Those left in step 7 were also there in step 6, so none lights up again.
                if (step >= 6 && (i + ring) % (step == 6 ? 2 : 4) != 0)
                    continue;
                // Rings have 16, 12 and 8 sparks at 100, 70 and 40 percent of the radius, turned
                // by half a spark from ring to ring. From step 4 on they sink by 1.1 a step.
                double angle = (i + ring * .5) * Math.Tau / (16 - ring * 4), r = radius[step] * (1 - ring * .3), fall = Math.Max(0, step - 3) * 1.1;
                int x = (int)Math.Round(40 + Math.Cos(angle) * r), y = (int)Math.Round(40 + Math.Sin(angle) * r + fall);
                // A spark with its short trail towards the middle.
                for (int t = step is > 0 and < 6 ? 2 : 0; t >= 0; t--)
                {
                    // The count runs down to 0, so the bright head is painted over its trail.
                    int size = t == 0 && step < 5 ? 2 : 1;
                    p.Fill((int)Math.Round(x - Math.Cos(angle) * t * 3), (int)Math.Round(y - Math.Sin(angle) * t * 3), size, size, colours[ring][t == 0 ? 5 : t == 1 ? 4 : 2]);
                }
            }
        // The flash goes on top of the first sparks, which are still within 3 of the middle.
        return step == 0 ? p.Fill(Disc(40, 40, 4), White[5]) : p;
    }

    static Pixmap Rocket(int step)
    {
        var p = new Pixmap(8, 20);
        p.Fill(3, 1, 2, 3, White[5]).Fill(3, 4, 2, 3, Yellow[4]);
        // Between the two frames the tail swaps columns 3 and 4 and drops one row, so it flickers.
        // Halving i gives tones 4, 4, 3, 3, 2 downwards.
        for (int i = 0; i < 5; i++)
            p.Fill(3 + (i + step) % 2, 7 + i * 2 + step, 1, 2, Orange[4 - i / 2]);
        return p;
    }
}
