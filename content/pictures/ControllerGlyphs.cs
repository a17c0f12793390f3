/*
 * Draws the sheet of game pad buttons, one cell for each button number. Glyph picks a drawing by
 * number, and the helpers build it as a layer from metal shapes with the meant part in orange, or
 * with a white sign or letter. Directions are the four constants throughout, and At and Pointer
 * turn them into places around the cell's centre at 24,24. Sheet turns the finished layers into
 * pixels.
 */
namespace Larkmoor.Pictures;

/// <summary>Buttons of a game pad, 44 cells of 48 in the framework's button order. They are shown at a quarter to a third of this size.</summary>
static class ControllerGlyphs
{
    public static Pixmap Sheet() => Brush.Sheet(48, 48, 20, [.. Enumerable.Range(0, 44).Select(i => Glyph(i).Done())]);

    /// <summary>
    /// The numbers count: Glyph gets them by subtracting 12, 16 or 20 from a button, and the loops
    /// below run over 0 to 3. Button 13 is 13 - 12 = 1, up on the pad.
    /// </summary>
    const int Left = 0, Up = 1, Right = 2, Down = 3;

    /// <summary>
    /// Numbers 0 to 41 and 43 have an arm of their own, so the last arm serves 42. It would also
    /// take any number out of range without an error.
    /// </summary>
    static Layer Glyph(int button) => button switch
    {
        0 => Face(Down),
        1 => Face(Right),
        2 => Face(Up),
        3 => Face(Left),
        4 => Stick("L", press: true),
        5 => Stick("R", press: true),
        6 => Shoulder("L", false),
        7 => Shoulder("R", false),
        8 => Shoulder("L", true),
        9 => Shoulder("R", true),
        10 => Pill(Poly(19, 16, 32, 24, 19, 32)),
        11 => Pill(Rect(17, 17, 31, 31)),
        >= 12 and < 16 => Pad(button - 12),
        >= 16 and < 20 => Stick("L", button - 16),
        >= 20 and < 24 => Stick("R", button - 20),
        24 or 26 => Shoulder("L", false),
        25 or 27 => Shoulder("R", false),
        28 or 32 or 35 => Pad(),
        29 or 36 or 39 => Stick("L"),
        30 or 40 or 43 => Stick("R"),
        31 => Pill(Poly(24, 13, 35, 24, 13, 24).Or(Rect(16, 24, 32, 34))),
        33 => Pad(Up, Down),
        34 => Pad(Left, Right),
        37 => Stick("L", Up, Down),
        38 => Stick("L", Left, Right),
        41 => Stick("R", Up, Down),
        _ => Stick("R", Left, Right),
    };

    static (double X, double Y) At(int direction, double distance) => direction switch
    {
        Left => (24 - distance, 24), Up => (24, 24 - distance), Right => (24 + distance, 24), _ => (24, 24 + distance),
    };

    static Shape Pointer(int direction, double distance, double size)
    {
        var (x, y) = At(direction, distance);
        // The vector dx,dy leads to the tip, and its quarter turn to the corners of the base, set
        // back by .3 of the size. Right with distance 13 and size 6.5 gives the tip 43.5,24 and
        // the corners 35.05,30.5 and 35.05,17.5.
        double dx = direction == Left ? -size : direction == Right ? size : 0, dy = direction == Up ? -size : direction == Down ? size : 0;
        return Poly(x + dx, y + dy, x - dy - dx * .3, y + dx - dy * .3, x + dy - dx * .3, y - dx - dy * .3);
    }

    /// <summary>Four buttons as they lie under the thumb, the meant one lit.</summary>
    static Layer Face(int lit)
    {
        var layer = new Layer(48, 48);
        for (int direction = 0; direction < 4; direction++)
        {
            var (x, y) = At(direction, 14.5);
            // The lit disc reaches 14.5 + 8.6 = 23.1 from the centre and so just stays within the
            // half cell of 24.
            layer.Add(direction == lit ? Orange : Metal, Disc(x, y, direction == lit ? 8.6 : 7), direction == lit ? 4 : 2);
        }
        return layer;
    }

    static Layer Pad(params int[] lit)
    {
        var layer = new Layer(48, 48).Add(Metal, Rect(16, 3, 32, 45).Or(Rect(3, 16, 45, 32)), 2);
        // No directions given means that all four are lit, whereas Stick then draws no pointer.
        for (int direction = 0; direction < 4; direction++)
            if (lit.Length == 0 || lit.Contains(direction))
                layer.Flat(Orange, Pointer(direction, 13, 6.5), 4);
        return layer;
    }

    static Layer Stick(string name, params int[] lit) => Stick(name, false, lit);

    static Layer Stick(string name, bool press, params int[] lit)
    {
        var layer = new Layer(48, 48).Add(Metal, Disc(24, 24, 13), 4).Flat(Metal, Disc(24, 24, 10), 3);
        Letter(layer, name, 24, 24, press ? Orange : Ink, press ? 2 : 1);
        // A pressed stick gets a ring and returns here, so directions passed along with press
        // would not be drawn.
        if (press)
            return layer.Flat(Orange, Ring(24, 24, 20, 16.5), 4);
        foreach (int direction in lit)
            layer.Flat(Orange, Pointer(direction, 17.5, 5.4), 4);
        return layer;
    }

    static Layer Shoulder(string name, bool trigger)
    {
        // A trigger is a block with a bevelled top; the other shoulder button is a lying pill of
        // two discs and a bar.
        var shape = trigger ? Poly(10, 42, 10, 14, 16, 5, 32, 5, 38, 14, 38, 42) : Disc(12, 24, 9).Or(Disc(36, 24, 9)).Or(Rect(12, 15, 36, 33));
        var layer = new Layer(48, 48).Add(Metal, shape, 3);
        Letter(layer, name, trigger ? 19 : 20, 25, White, 5);
        return Letter(layer, trigger ? "2" : "1", trigger ? 30 : 31, 25, White, 5);
    }

    static Layer Pill(Shape sign) => new Layer(48, 48).Add(Metal, Disc(24, 24, 17), 2).Flat(White, sign, 5);

    /// <summary>Letters of the sign font in double pixels.</summary>
    static Layer Letter(Layer layer, string name, int x, int y, Ramp ramp, int tone)
    {
        // Only the first character is drawn, so an empty name would throw.
        string[] rows = Lettering.Bold[name[0]];
        // Doubled pixels make a letter twice as wide as its row is long, so taking off the length
        // once centres it. Five columns around 24 start at 19 and end at 28.
        int left = x - rows[0].Length, top = y - rows.Length;
        for (int j = 0; j < rows.Length; j++)
            for (int i = 0; i < rows[j].Length; i++)
                if (rows[j][i] == '#')
                    layer.Box(left + 2 * i, top + 2 * j, 2, 2, ramp, tone);
        return layer;
    }
}
