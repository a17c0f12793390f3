/*
 * Paints five sheets of controls, each holding many parts at fixed places. Register hands the
 * catalog one method per sheet; that method makes an empty pixmap and places parts which smaller
 * helpers draw. Pad and Bands give their places in units of the view and turn them into pixels
 * with OnPad, while the other sheets count in pixels directly. Moving or resizing a part therefore
 * means checking its neighbours on the same sheet, and on the pad the rounding as well.
 */
namespace Larkmoor.Pictures;

/// <summary>The framework's own controls: arrows, slider, on-screen pad, clock and battery. All rectangles are fixed.</summary>
public sealed class SystemPictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        catalog.Picture("RESSYSTEM_IMG_BUTTONEFFECT", Controls);
        catalog.Picture("RESSYSTEM_IMG_NOTES", Notes);
        catalog.Picture("RESSYSTEM_IMG_KEYPAD01", Pad);
        catalog.Picture("RESSYSTEM_IMG_KEYPAD02", Bands);
        catalog.Picture("RESSYSTEM_IMG_BATTERY", Clock);
    }

    static Pixmap Controls()
    {
        var p = new Pixmap(128, 128);
        // Normal and pressed arrows differ in size as well as colour, 15 x 20 against 20 x 26, and
        // are packed closely: the left one fills columns 0 to 14 and the right one starts at 15.
        p.Put(Arrow(15, 20, 3, false), 0, 57);
        p.Put(Arrow(15, 20, 1, false), 15, 57);
        p.Put(Arrow(20, 26, 3, true), 31, 57);
        p.Put(Arrow(20, 26, 1, true), 52, 57);
        p.Put(Arrow(18, 14, 0, false), 0, 3);
        p.Put(Arrow(18, 14, 2, false), 0, 18);
        p.Put(Arrow(25, 17, 0, true), 22, 0);
        p.Put(Arrow(25, 17, 2, true), 22, 21);
        p.Put(Sign(22, 21, false, false), 1, 85);
        p.Put(Sign(22, 21, true, false), 24, 85);
        p.Put(Sign(28, 28, false, true), 47, 85);
        p.Put(Sign(28, 28, true, true), 76, 85);
        p.Put(Marker(), 70, 1);
        p.Put(Knob(), 73, 57);
        return p;
    }

    /// <summary>Points 0 up, 1 right, 2 down, 3 left; pressed ones shine.</summary>
    static Pixmap Arrow(int w, int h, int direction, bool pressed)
    {
        // The triangle keeps 1.5 pixels away from the sides of its cell. Direction 3 in 15 x 20
        // has its tip at (1.5, 10) and its base at x = 13.5.
        double x0 = 1.5, y0 = 1.5, x1 = w - 1.5, y1 = h - 1.5, cx = w / 2.0, cy = h / 2.0;
        var shape = direction switch
        {
            0 => Poly(cx, y0, x1, y1, x0, y1),
            1 => Poly(x1, cy, x0, y1, x0, y0),
            2 => Poly(cx, y1, x0, y0, x1, y0),
            _ => Poly(x0, cy, x1, y0, x1, y1),
        };
        return new Layer(w, h).Add(pressed ? Yellow : Orange, shape, pressed ? 4 : 3).Done();
    }

    static Pixmap Sign(int w, int h, bool plus, bool pressed)
    {
        // Arm and thickness both come from the width, so the two bars of a plus are equally long
        // even in a cell of 22 x 21.
        double cx = w / 2.0, cy = h / 2.0, arm = w * .26, half = w * .08;
        var layer = new Layer(w, h).Add(pressed ? Orange : Blue, Disc(cx, cy, w / 2.0 - 1.2, h / 2.0 - 1.2));
        layer.Flat(White, Rect(cx - arm, cy - half, cx + arm, cy + half), 5);
        if (plus)
            layer.Flat(White, Rect(cx - half, cy - arm, cx + half, cy + arm), 5);
        return layer.Done();
    }

    /// <summary>
    /// A rounded outline that is added onto the picture below: caps at 0 and 17, a middle at 8 that gets stretched.
    /// Dark columns between the pieces stay clear. Upper and lower edge are thin: tall items stretch them.
    /// </summary>
    static Pixmap Marker()
    {
        const int width = 24, height = 26;
        var outline = Brush.Paint(width, height, (x, y) =>
        {
            // Distance of the pixel's centre from an inner box that lies 7 pixels inside the
            // picture. Both are 0 within the box; dx is 0 in columns 7 to 16, where only the top
            // and bottom rows get colour.
            double dx = Math.Max(0, Math.Max(7 - (x + .5), x + .5 - (width - 7))), dy = Math.Max(0, Math.Max(7 - (y + .5), y + .5 - (height - 7)));
            if (dx == 0)
                return y is 0 or height - 1 ? Yellow[4] : 0;
            // Distance from a line that runs 5 pixels outside the inner box, round at the corners.
            // Halfway down the left side, columns 1 and 2 are .5 away and solid, columns 0 and 3
            // are 1.5 away and faint, and column 4 at 2.5 is clear.
            double distance = Math.Abs(Math.Sqrt(dx * dx + dy * dy) - 5);
            return distance > 2.2 ? 0 : WithAlpha(Yellow[distance < 1 ? 4 : 3], distance < 1 ? 255 : 110);
        });
        // Copies columns 0 to 6, 8 to 15 and 17 to 23 into a fresh pixmap, so columns 7 and 16
        // stay empty and nothing bleeds between the pieces when the middle is stretched.
        var p = new Pixmap(width, height);
        p.Put(outline.Part(0, 0, 7, height), 0, 0);
        p.Put(outline.Part(8, 0, 8, height), 8, 0);
        p.Put(outline.Part(width - 7, 0, 7, height), 17, 0);
        return p;
    }

    static Pixmap Knob()
    {
        var p = new Pixmap(9, 23);
        Ui.Frame(p, 0, 0, 9, 23, Orange);
        // Three grip lines, at y = 8, 11 and 14.
        for (int y = 8; y < 15; y += 3)
            p.Fill(3, y, 3, 1, Orange[1]);
        return p;
    }

    static Pixmap Notes()
    {
        var p = new Pixmap(63, 16);
        for (int i = 0; i < 4; i++)
            p.Put(new Layer(16, 16).Flat(i % 2 == 0 ? Teal : Orange, Disc(5, 11, 3, 2.4).Or(Rect(7, 3, 8, 11)).Or(Poly(7, 2, 12, 5, 12, 8, 7, 5))).Done(), i * 16, 0);
        return p;
    }

    /// <summary>
    /// The pad is drawn at three quarters of the view's size, and counts its places in that. A pixel of its pictures covers
    /// more than one of them, so that its dots are as large as those of the view.
    /// </summary>
    const double PadScale = .75;

    /// <summary>As the pad rounds when it cuts its pictures.</summary>
    static int OnPad(int units) => (int)(PadScale * units + .5);

    /// <summary>
    /// Lets a shape be written in units of the view: pixel (120, 60) asks the shape about (160,
    /// 80).
    /// </summary>
    static Shape OnPad(Shape shape) => (x, y) => shape(x / PadScale, y / PadScale);

    /// <summary>
    /// Centre of the ring of keys in units of the view, the middle of the 320 x 160 pad.
    /// </summary>
    const int PadX = 160, PadY = 80;

    /// <summary>The four direction keys are quarters of one ring.</summary>
    static Shape Quarter(int direction, double cx, double cy) => (x, y) =>
    {
        // Turns the point so that "along" grows outwards in the key's direction and "across" runs
        // sideways.
        double dx = x - cx, dy = y - cy, across = direction % 2 == 0 ? dx : dy, along = direction switch { 0 => -dy, 1 => dx, 2 => dy, _ => -dx };
        // A wedge of the ring between radius 42 and 77. The 2 keeps a gap between neighbours: for
        // direction 1, (60, 10) is inside because 60 > 12, while (40, 40) belongs to no key
        // because 40 is not above 42.
        return along > Math.Abs(across) + 2 && dx * dx + dy * dy is > 42 * 42 and < 77 * 77;
    };

    static Shape Pointer(int direction, double cx, double cy)
    {
        // The tip lies 66 from the centre and the base 55, so the pointer stays within the ring of
        // its key.
        const double at = 60;
        return direction switch
        {
            0 => Poly(cx, cy - at - 6, cx + 9, cy - at + 5, cx - 9, cy - at + 5),
            1 => Poly(cx + at + 6, cy, cx + at - 5, cy + 9, cx + at - 5, cy - 9),
            2 => Poly(cx, cy + at + 6, cx - 9, cy + at - 5, cx + 9, cy + at - 5),
            _ => Poly(cx - at - 6, cy, cx - at + 5, cy - 9, cx - at + 5, cy + 9),
        };
    }

    static Layer Direction(Layer layer, int direction, double cx, double cy, bool pressed) => layer
        .Add(pressed ? Orange : Cream, OnPad(Quarter(direction, cx, cy)), pressed ? 4 : 3)
        .Flat(pressed ? White : Wood, OnPad(Pointer(direction, cx, cy)), pressed ? 5 : 2);

    /// <summary>
    /// Radius 37 leaves a gap of 5 to the inner side of the direction keys.
    /// </summary>
    static Layer Select(Layer layer, double cx, double cy, bool pressed) => layer
        .Add(pressed ? Orange : Teal, OnPad(Disc(cx, cy, 37)), pressed ? 4 : 3)
        .Flat(White, OnPad(Disc(cx, cy, 14)), 4).Flat(White, OnPad(Disc(cx - 3, cy - 4, 4)), 5)
        .Flat(White, OnPad(Disc(cx + 4, cy + 2, 1.2).Or(Disc(cx - 1, cy + 6, 1.2)).Or(Disc(cx + 7, cy - 4, 1.2))), 2);

    static Pixmap Pad()
    {
        var p = new Pixmap(384, 190);
        int w = OnPad(320), h = OnPad(160);
        for (int y = 0; y < h; y++)
            p.Fill(0, y, w, 1, Teal[y == 0 ? 4 : y < 3 ? 3 : y > h - 3 ? 1 : 2]);
        // The keys share one layer. Direction draws into the layer it is given, so its result can
        // be dropped here.
        var keys = new Layer(w, h);
        for (int direction = 0; direction < 4; direction++)
            Direction(keys, direction, PadX, PadY, false);
        p.Draw(Select(keys, PadX, PadY, false).Done(), 0, 0);

        Put(1, 161, 73, 37, (w, h) => Key(w, h, Wood, Yellow));
        Put(75, 161, 81, 47, (w, h) => Key(w, h, Orange, Yellow));
        Put(237, 161, 73, 34, (w, h) => Key(w, h, Metal, White));
        Put(0, 198, 75, 20, (w, h) => Key(w, h, Wood, Yellow));
        Put(320, 230, 82, 22, (w, h) => Key(w, h, Orange, Yellow));
        Put(237, 196, 73, 17, (w, h) => Key(w, h, Metal, White));
        // Pressed keys stand alone, and the centre is moved so that just their part of the ring
        // falls into the cell. PadX - 104 means that the cell's corner is place (104, 0) of the
        // pad; laid there, the pressed key lines up with the normal one. The offsets of the next
        // four cells work alike.
        Put(322, 1, 109, 57, (w, h) => Direction(new Layer(w, h), 0, PadX - 104, PadY, true).Done());
        Put(322, 59, 109, 57, (w, h) => Direction(new Layer(w, h), 2, PadX - 106, PadY - 107, true).Done());
        Put(322, 117, 56, 109, (w, h) => Direction(new Layer(w, h), 3, PadX - 79, PadY - 27, true).Done());
        Put(379, 117, 56, 109, (w, h) => Direction(new Layer(w, h), 1, PadX - 186, PadY - 25, true).Done());
        Put(157, 161, 78, 78, (w, h) => Select(new Layer(w, h), PadX - 121, PadY - 41, true).Done());

        Put(432, 13, 21, 19, (w, h) => Mascot.Face(w, h, false));
        Put(454, 13, 20, 19, (w, h) => Mascot.Face(w, h, true));
        foreach (int y in new[] { 0, 53 })
            Lettering.Small.Centre(p, OnPad(458), OnPad(y) + 2, "LARKMOOR", White[4]);
        Put(432, 65, 21, 12, (w, h) => PadIcon(w, h, true));
        Put(453, 65, 21, 12, (w, h) => PadIcon(w, h, false));
        return p;

        // Scales place and size, each rounded by itself, and hands the drawing its size in pixels.
        // The first key covers columns 1 to 55 and the second starts at OnPad(75) = 56, so they
        // don't overlap.
        void Put(int x, int y, int w, int h, Func<int, int, Pixmap> draw) => p.Put(draw(OnPad(w), OnPad(h)), OnPad(x), OnPad(y));
    }

    /// <summary>Narrower than its place, whose middle the label misses by a little, and lower: its plate ends there.</summary>
    static Pixmap Key(int w, int h, Ramp frame, Ramp face)
    {
        var p = new Pixmap(w, h);
        Ui.LightButton(p, 0, 0, w - 2, h - 1, frame, face);
        return p;
    }

    static Pixmap PadIcon(int w, int h, bool on)
    {
        var p = new Pixmap(w, h);
        Ui.Frame(p, 0, 0, w, h, on ? Teal : Metal);
        return p.Fill(3, 4, 5, 1, White[5]).Fill(5, 2, 1, 5, White[5]).Fill(10, 4, 2, 2, on ? Yellow[4] : White[2]);
    }

    static Pixmap Bands()
    {
        var p = new Pixmap(384, 156);
        void Band(int y, int height, bool edgeBelow)
        {
            (y, height) = (OnPad(y), OnPad(height));
            for (int j = 0; j < height; j++)
                for (int i = 0; i < OnPad(320); i++)
                {
                    // Two sets of diagonals, 12 pixels apart, cross into lozenges. As 240 is a
                    // multiple of 12, adding it keeps the number positive without moving the
                    // pattern.
                    bool lozenge = (i + j) % 12 == 0 || (i - j + 240) % 12 == 0;
                    // Counts rows from the side that has the wooden edge, so one list of colours
                    // serves edges above and below. With 49 rows and the edge below, row 48 is
                    // edge 0.
                    int edge = edgeBelow ? height - 1 - j : j;
                    p[i, y + j] = edge == 0 ? Wood[0] : edge == 1 ? Wood[4] : edge == 2 ? Wood[3] : edge == 3 ? Wood[0] : Teal[lozenge ? 2 : 1];
                }
        }

        // In pixels the first two bands take rows 0 to 48 and 50 to 87, with a clear row after
        // each.
        Band(0, 65, true);
        Band(67, 50, true);
        Band(118, 90, false);
        // Each has as much room on one side of its key as on the other.
        Ui.Plate(p, OnPad(321), 0, OnPad(85) - 2, OnPad(46));
        Ui.Plate(p, OnPad(321) + 2, OnPad(48), OnPad(88) - 2, OnPad(46));
        return p;
    }

    static Pixmap Clock()
    {
        var p = new Pixmap(128, 50);
        // The clock lies over the map, light or dark: a dark edge keeps it readable.
        for (int d = 0; d < 10; d++)
        {
            // Writes the dark digit at the nine places of a 3 x 3 square. The white one goes to
            // the middle place, and must come last or the dark copies would cover it.
            for (int edge = 0; edge < 9; edge++)
                Lettering.Normal.Write(p, 3 + 10 * d + edge % 3, 1 + edge / 3, $"{d}", Ink[0]);
            Lettering.Normal.Write(p, 4 + 10 * d, 2, $"{d}", White[5]);
        }
        // The two dots of the colon, each a white pixel in a dark square of 3 x 3.
        p.Fill(102, 3, 3, 3, Ink[0]).Fill(102, 7, 3, 3, Ink[0]).Fill(103, 4, 1, 1, White[5]).Fill(103, 8, 1, 1, White[5]);
        Lettering.Small.Write(p, 106, 1, "AM", White[5]);
        Lettering.Small.Write(p, 106, 7, "PM", White[5]);
        // Levels 0 to 13, five to a row, 21 pixels across and 12 down: level 13 lands at (63, 39).
        for (int k = 0; k < 14; k++)
            p.Put(Battery(k), 21 * (k % 5), 15 + 12 * (k / 5));
        // The charging battery is a full one drawn anew, so the bolt doesn't touch the cell of
        // level 13. It takes the next place of the same grid, (84, 39).
        var charging = Battery(13);
        charging.Put(new Layer(21, 11).Flat(Yellow, Poly(11.5, 0, 6, 6, 9.5, 6, 8, 11, 14, 4.6, 10.6, 4.6), 4).Done(), 0, 0);
        p.Fill(84, 39, 21, 11, 0);
        p.Put(charging, 84, 39);
        return p;
    }

    static Pixmap Battery(int level)
    {
        var p = new Pixmap(21, 11);
        p.Fill(1, 1, 17, 9, White[4]).Fill(18, 3, 2, 5, White[4]).Fill(2, 2, 15, 7, Ink[0]);
        // The level is the width of the bar in pixels, red up to 2, yellow up to 5 and green from
        // 6. Level 0 draws no bar; 13 ends at column 15 and leaves a dark column before the rim,
        // so a higher level would need a wider case.
        p.Fill(3, 3, level, 5, level < 3 ? Red[3] : level < 6 ? Yellow[3] : Leaf[4]);
        return p;
    }
}
