/*
 * Draws the frames and controls that labels and values are later written on, and enters them in
 * the catalog under the golf prefix. Register binds each name to a delegate; plain buttons differ
 * only in size and colour and share one helper. Most larger pieces start with a frame or plate
 * from Ui, then fill its inside, then lay signs over it, so the order of calls decides what covers
 * what. The main menu goes one step further: scenes are painted into tabs, and the tabs into a
 * sheet.
 */
namespace Larkmoor.Pictures;

/// <summary>Golf pack: windows, buttons, the top bar and gauges. Code writes the labels, so their ground decides what can be read.</summary>
public sealed class CourseButtonPictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        void Picture(string name, Func<Pixmap> draw) => catalog.Picture($"RESGOLFCOM_IMG_{name}", draw);
        // The pixmap is made inside the lambda, so each call of it draws on a fresh one.
        void Button(string name, int w, int h, Ramp ramp, bool pressed = false) => Picture(name, () =>
        {
            var p = new Pixmap(w, h);
            Ui.Button(p, 0, 0, w, h, ramp, pressed);
            return p;
        });

        // White labels
        Button("BUTTON01", 87, 29, Orange);
        Button("BUTTON02", 87, 29, Metal);
        Button("BUTTON03", 138, 26, Blue);
        Button("BUTTON04", 67, 26, Orange);
        Button("BUTTON08", 48, 20, Blue);
        // Taking one pixel from each corner rounds the square of 20 x 20.
        Picture("BUTTON_CLOSE", () => new Layer(24, 24).Add(Red, Rect(2, 2, 22, 22).Without(Rect(2, 2, 3, 3)).Without(Rect(21, 2, 22, 3)).Without(Rect(2, 21, 3, 22)).Without(Rect(21, 21, 22, 22)))
            .Flat(White, Stroke(1.5, 7.6, 7.6, 16.4, 16.4).Or(Stroke(1.5, 16.4, 7.6, 7.6, 16.4)), 5).Done());
        // Dark labels
        Picture("BUTTON05", () => MenuPlate(true));
        Picture("BUTTON06", () => MenuPlate(false));
        // The sign comes as a method that draws on the button's layer, so both buttons share the
        // ground and the band for the label.
        Picture("BUTTON_BUILD", () => Brush.Row(RoundButton(Orange, Decide), RoundButton(Teal, Rotate)));

        Picture("ARROW", () => Brush.Row(PageArrow(false), PageArrow(true)));
        // The first number is the column of the tip, the second the way to the base. 0 and 1 point
        // left, 4 and -1 point right.
        Picture("TAB_ARROW", () => Brush.Row(TabArrow(0, 1), TabArrow(4, -1)));
        Picture("LIST_MARK", () => new Layer(12, 12).Add(Orange, Poly(2, 1.6, 10, 6, 2, 10.4), 4).Done());

        Picture("WINDOW_BASE01", WindowFrame);
        // Two sets of diagonals, 24 pixels apart. As 240 is a multiple of 24, the lines run on
        // without a break when the picture is tiled.
        Picture("WINDOW_BASE02", () => Brush.Paint(240, 240, (x, y) => Cream[(x + y) % 24 == 0 || (x - y + 240) % 24 == 0 ? 4 : 5]));
        Picture("WINDOW_BASE03", () => TitleBar(206, 27));
        Picture("TALK_NAME", TalkName);

        Picture("TOPBAR_LEFT", TopBar);
        Picture("TOPBAR_MONEY", () => ValuePlate(106, 18, Icons.Coin()));
        Picture("TOPBAR_RP_HEART", () => ValuePlate(50, 16, Icons.Heart()));
        Picture("TOPBAR_RP_NATURE", () => ValuePlate(50, 16, Icons.Sprout()));
        Picture("TOPBAR_WEEKGAUGE", WeekGauge);

        // The loop variables are new in each pass, so a delegate called later still has its own
        // name, size and line.
        foreach (var (name, w, h, line) in new[] { ("METER_GOLF_EXP", 45, 5, 1), ("METER_EVENT", 49, 10, 2), ("METER_GENERATION_EXP", 52, 8, 1) })
            Picture(name, () =>
            {
                var p = new Pixmap(w, h);
                Ui.Gauge(p, 0, 0, w, h, line);
                return p;
            });
        Picture("TIMEBAR", TimeBars);
        Picture("MAINMENU_BUTTON01", MainMenu);
    }

    static Pixmap MenuPlate(bool selected)
    {
        var p = new Pixmap(82, 30);
        Ui.LightButton(p, 0, 0, 82, 30, selected ? Orange : Wood, selected ? Yellow : Cream);
        return p;
    }

    /// <summary>The label runs across the middle; the sign sits above it.</summary>
    static Pixmap RoundButton(Ramp ramp, Action<Layer> sign)
    {
        // The band is cut from a disc of radius 18, so its ends follow the button's curve. It
        // starts at row 16, and a sign has to stay above that: Decide reaches down to about 14,
        // the ring in Rotate to 14.6.
        var layer = new Layer(46, 46).Add(ramp, Disc(23, 23, 21.6)).Flat(ramp, Disc(23, 23, 19), 4).Flat(Cream, Disc(23, 23, 18).And(Rect(0, 16, 46, 31)), 5);
        sign(layer);
        return layer.Done();
    }

    static void Decide(Layer layer) => layer.Flat(White, Stroke(1.5, 18, 9.4, 21.6, 12.4, 28.6, 6), 5);

    /// <summary>
    /// The rectangle takes the lower right quarter out of the ring, and the arrowhead sits at that
    /// opening with its tip down at 26.6,13.
    /// </summary>
    static void Rotate(Layer layer) => layer.Flat(White, Ring(23, 9.6, 5, 3.2).Without(Rect(23, 9, 30, 18)), 5).Flat(White, Poly(26.6, 13, 23.4, 9, 30, 9), 5);

    /// <summary>Without an outline: its tab has hardly room for the name.</summary>
    static Pixmap TabArrow(int tip, int back) => new Layer(5, 7)
        .Box(tip, 3, 1, 1, Orange, 2).Box(tip + back, 2, 1, 3, Orange, 2).Box(tip + 2 * back, 1, 1, 5, Orange, 2).Box(tip + 3 * back, 0, 1, 7, Orange, 2).ToPixmap();

    /// <summary>
    /// The two are mirror images in a width of 14: tip 12.6 becomes 1.4, base 2 becomes 12.
    /// </summary>
    static Pixmap PageArrow(bool right) => new Layer(14, 20).Add(Orange, right ? Poly(12.6, 10, 2, 18.6, 2, 1.4) : Poly(1.4, 10, 12, 18.6, 12, 1.4), 4).Done();

    static Pixmap WindowFrame()
    {
        var p = new Pixmap(48, 48);
        Ui.Frame(p, 0, 0, 48, 48, Wood, 3, 3);
        // The cream ground is one pixel smaller on each side than the dark fill below it, which
        // leaves a thin dark line inside the frame.
        p.Fill(4, 4, 40, 40, Wood[1]).Fill(5, 5, 38, 38, Cream[5]);
        return p;
    }

    static Pixmap TitleBar(int w, int h)
    {
        var p = new Pixmap(w, h);
        // The last row belongs to the shadow, so the frame is only h - 1 high.
        p.Fill(3, h - 1, w - 6, 1, Shadow);
        Ui.Frame(p, 0, 0, w, h - 1, Wood, 3, 3);
        // This fill shows as a dark line around the bar. At 206 x 27 it covers 200 x 20, and the
        // bar on top of it 198 x 18.
        p.Fill(3, 3, w - 6, h - 7, Teal[0]);
        Ui.Bar(p, 4, 4, w - 8, h - 9, Teal);
        // Rivets in the corners: arrows stand near the ends, where a long title even pushes them to the frame.
        foreach (var (x, y) in new[] { (6, 6), (w - 8, 6), (6, h - 9), (w - 8, h - 9) })
            p.Fill(x, y, 2, 2, White[4]).Fill(x, y + 2, 2, 1, Teal[0]);
        return p;
    }

    /// <summary>A golf ball on a badge, and the plate for the name.</summary>
    static Pixmap TalkName()
    {
        var p = new Pixmap(140, 30);
        Ui.Frame(p, 10, 5, 130, 24, Wood);
        p.Fill(13, 8, 124, 18, Cream[5]).Fill(13, 8, 124, 1, Cream[3]);
        // Drawn after the plate, whose left end it covers. The shade on the ball is what remains
        // of its disc once a larger one, moved up and to the left, has been taken away: a crescent
        // at the lower right.
        p.Draw(new Layer(26, 26).Add(Teal, Disc(13, 13, 11.6)).Flat(White, Disc(13, 13, 7.4), 5).Flat(White, Disc(13, 13, 7.4).Without(Disc(11, 11, 8)), 3).Done(), 0, 2);
        // Dimples go straight on the pixmap and not on the badge's layer. The badge was drawn two
        // rows down, so the ball's centre is at 13,15 here.
        foreach (var (x, y) in new[] { (11, 9), (15, 9), (9, 12), (13, 12), (17, 12), (11, 15), (15, 15), (9, 17), (13, 18) })
            p.Fill(x, y + 1, 1, 1, White[2]);
        return p;
    }

    /// <summary>Season at 0,0, date up to 90, gauge at 106,1, weather at 111,3.</summary>
    static Pixmap TopBar()
    {
        var p = new Pixmap(130, 22);
        Ui.Plate(p, 8, 1, 122, 20);
        // Ground for the weather icon: rows 3 to 10 in one tone of glass, rows 11 to 18 in the
        // next.
        for (int y = 3; y < 19; y++)
            p.Fill(104, y, 24, 1, Glass[y < 11 ? 4 : 5]);
        // The badge comes last, because the plate starts at 8 and runs under it.
        return p.Fill(103, 3, 1, 16, Wood[2]).Draw(new Layer(24, 22).Add(Teal, Disc(11, 11, 10.4)).Flat(Cream, Disc(11, 11, 8.4), 4).Done(), 0, 0);
    }

    static Pixmap ValuePlate(int w, int h, Layer icon)
    {
        var p = new Pixmap(w, h);
        Ui.Plate(p, 6, 0, w - 6, h);
        // The icon counts as 16 high and is centred: a plate of 18 puts it on row 1, one of 16 on
        // row 0. The plate starts at 6, so the icon stands out to its left.
        return p.Draw(icon.Done(), 0, (h - 16) / 2);
    }

    /// <summary>Two rows of marker, then the gauge that it slides along.</summary>
    static Pixmap WeekGauge()
    {
        var p = new Pixmap(4, 22);
        p.Fill(0, 0, 4, 2, Red[3]).Fill(0, 2, 4, 20, Wood[0]);
        // Weeks start on rows 3, 8, 13 and 18 and are four rows high, with one dark row between
        // them. The colours alternate so that neighbours can be told apart.
        for (int week = 0; week < 4; week++)
            p.Fill(1, 3 + week * 5, 2, 4, week % 2 == 0 ? Orange[4] : Yellow[4]);
        return p;
    }

    static Pixmap TimeBars()
    {
        var p = new Pixmap(82, 53);
        Ui.Plate(p, 0, 0, 17, 18, Wood);
        p.Fill(17, 0, 65, 18, Wood[0]).Fill(17, 1, 64, 16, Ink[2]);
        // Three strips one below the other: the empty bar from row 0, blue from 19, orange from
        // 37. Both fillings are 16 high like the hollow of the bar, with a light edge on top, an
        // even middle from the third row, and three darker rows at the foot.
        foreach (var (y, ramp) in new[] { (19, Blue), (37, Orange) })
            for (int i = 0; i < 16; i++)
                p.Fill(17, y + i, 64, 1, ramp[i == 0 ? 4 : i < 2 ? 3 : i < 13 ? 2 : 1]);
        return p;
    }

    // ---- main menu: tabs at the left edge of the screen, shown at half size

    /// <summary>Pairs of selected and plain: build, course, office, information, system.</summary>
    static Pixmap MainMenu()
    {
        // The place in this list decides the place in the sheet: scene n gives cell 2n when
        // selected and 2n + 1 when plain. A scene paints on the pixmap that Tab hands it.
        Action<Pixmap>[] scenes =
        [
            p => p.Hill(_ => 18, Sand, 3).Draw(House(), 8, 0).Draw(BigHammer(), 30, -1),
            p => p.Hill(x => 15 + Math.Abs(x - 28) * .06, Palette.Fairway, 3, 9).Draw(BigFlag(), 14, 0),
            p => p.Hill(_ => 19, Grass, 3).Draw(TownHall(), 11, -1),
            p => p.Hill(_ => 19, Wood, 3).Draw(Book(), 15, -1),
            p => p.Hill(_ => 19, Metal, 3).Draw(Gears(), 13, -2),
        ];
        return Brush.Sheet(160, 62, 6, [.. scenes.SelectMany(scene => new[] { Tab(scene, true), Tab(scene, false) })]);
    }

    /// <summary>
    /// The chimney is the first part, so that the roof covers its foot.
    /// </summary>
    static Pixmap House() => new Layer(26, 22).Box(17, 3, 3, 6, Wood, 2).Add(Cream, Rect(5, 10, 21, 21), 4).Add(Red, Poly(13, 1, 25, 11.6, 1, 11.6)).Box(8, 14, 4, 7, Wood, 3).Box(14, 13, 5, 4, Glass, 4).Box(16, 13, 1, 4, Wood, 2).Done();

    static Pixmap BigHammer() => new Layer(24, 24).Line(5, 20, 15, 9, 3, Wood, 4).Line(6, 22, 17, 10, 1, Wood, 2).Add(Metal, Poly(8, 5, 13, 1.4, 22.6, 10, 18.4, 14.6), 3).Done();

    static Pixmap BigFlag() => new Layer(30, 25).Add(Palette.Green, Disc(13, 20.4, 12, 3.6), 4).Flat(Ink, Disc(13, 20.4, 3, 1), 0).Box(12, 2, 2, 18, White, 4).Add(Red, Poly(14, 2, 28, 6.6, 14, 12)).Add(White, Disc(21, 19, 2.3), 4).Done();

    static Pixmap TownHall()
    {
        var hall = new Layer(36, 23).Add(Cream, Rect(3, 11, 33, 20), 4).Add(Teal, Poly(18, 3, 34, 11.6, 2, 11.6)).Add(Stone, Rect(1, 20, 35, 22), 4).Box(16, 14, 4, 6, Wood, 3);
        // The columns mirror each other in a width of 36: 5 and 28, 11 and 22. The third pixel of
        // each is painted over in a darker tone as its shaded side.
        foreach (int x in new[] { 5, 11, 22, 28 })
            hall.Box(x, 12, 3, 8, White, 4).Box(x + 2, 12, 1, 8, White, 2);
        return hall.Flat(Yellow, Disc(18, 8.6, 1.8), 4).Box(18, 0, 1, 4, Wood, 2).Box(19, 0, 4, 2, Red, 3).Done();
    }

    static Pixmap Tab(Action<Pixmap> scene, bool selected)
    {
        var picture = new Pixmap(57, 24);
        picture.Fill(0, 0, 57, 9, Glass[3]).Fill(0, 9, 57, 9, Glass[4]).Fill(0, 15, 57, 9, Glass[5]);
        // The scene has to come before the label's strip, which covers rows 14 to 23. Only what a
        // scene draws in the top 14 rows can be seen.
        scene(picture);
        // The label stands on it.
        picture.Fill(0, 14, 57, 10, Wood[0]).Fill(0, 14, 57, 1, Wood[selected ? 3 : 2]);
        // A selected tab sticks out six pixels further, and the picture moves with it: it starts
        // at right - 60, which is 20 or 14.
        int right = selected ? 80 : 74;
        var p = new Pixmap(80, 31);
        p.Fill(0, 30, right - 2, 1, Shadow);
        // Starting at -6 pushes the left border out of the pixmap, so the tab seems to grow out of
        // the screen's edge.
        Ui.Frame(p, -6, 0, right + 6, 30, selected ? Orange : Wood);
        p.Put(picture, right - 60, 3);
        // Doubling 80 x 31 gives 160 x 62, the cell size that MainMenu passes to the sheet. The
        // two must change together.
        return p.Scale(2);
    }

    static Pixmap Book() => new Layer(28, 22).Add(Blue, Rect(1, 3, 27, 21)).Add(White, Poly(3, 3, 13, 5, 13, 19, 3, 17).Or(Poly(25, 3, 15, 5, 15, 19, 25, 17)), 4)
        .Box(5, 7, 6, 1, Blue, 3).Box(5, 10, 6, 1, White, 1).Box(5, 13, 5, 1, White, 1).Box(17, 7, 2, 8, Red, 3).Box(20, 10, 2, 5, Orange, 3).Box(23, 6, 1, 9, Leaf, 3).Done();

    static Pixmap Gears()
    {
        static Shape Gear(double cx, double cy, double r, double turn) => (x, y) =>
        {
            double d = Math.Sqrt((x - cx) * (x - cx) + (y - cy) * (y - cy));
            // Nothing is filled within .3 of the radius, which makes the hole. The cosine changes
            // sign eight times around, giving eight teeth at full radius with gaps at .78; turn
            // shifts them. With r = 9 the hole is 2.7 and the gaps reach 7.02.
            return d > r * .3 && d < (Math.Cos(Math.Atan2(y - cy, x - cx) * 8 + turn) > 0 ? r : r * .78);
        };
        return new Layer(32, 24).Add(Orange, Gear(21.5, 14.4, 9, .4)).Add(Teal, Gear(9.6, 9.4, 8, 0), 4).Done();
    }
}
