/*
 * Paints the framework's pictures in code and registers each one under its name, as a delegate
 * rather than as a finished picture. Register ties the class together: it names each picture and
 * chooses the method that draws it. Methods that return a Layer leave it unfinished, and the
 * caller closes it with Done; methods that return a Pixmap deliver the finished cell or sheet.
 * Sheets hold several frames at fixed places, so sizes and offsets inside a method depend on each
 * other and have to be changed together. The class keeps no state, and the drawing methods can run
 * in any order.
 */
namespace Larkmoor.Pictures;

/// <summary>The framework's own pack. What is drawn at half size is painted in double pixels, to match its surroundings.</summary>
public sealed class FrameworkPictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        // The layer is finished first and doubled last, so a 36 x 36 button comes out as 72 x 72.
        // Methods passed here must therefore return the layer without calling Done or Scale
        // themselves.
        void Half(string name, Func<Layer> draw) => catalog.Picture($"IMG_{name}", () => draw().Done().Scale(2));
        // Nothing is painted on these, yet the name still gets a picture with a real size: 8 x 8
        // by default, 56 x 8 for IPHONEX.
        void Blank(string name, int w = 8, int h = 8) => catalog.Picture($"IMG_{name}", () => new Pixmap(w, h));

        Half("BUTTON_LANGUAGE", Globe);
        catalog.Picture("IMG_CONNECTING_BG", TitledPlate);
        catalog.Picture("IMG_CONNECTING_ANIM", Wheel);
        catalog.Picture("IMG_BALLOON", Balloon);
        Blank("BUTTON_CANCEL");
        Half("RANKING", Podium);
        Half("LINKED", () => Padlock(false));
        Half("UNLINKED", () => Padlock(true));
        catalog.Picture("IMG_SAFEAREA", () => new Pixmap(8, 8).Fill(0, 0, 8, 8, Ink[0]));
        Blank("IPHONEX", 56);
        catalog.Picture("IMG_SCREEN_CURSOR", Cursor);
        Half("BUTTON_MIGRATION", Migration);
        catalog.Picture("IMG_DATA_TRANSFER", () => Brush.Row(Transfer(true), Transfer(false)));
        // The height is the sum of the parts: 48 for the window cells, 21 for the title, then
        // buttons of 16, 16 and 20, which makes 121. The review window further down has only 48 +
        // 20 = 68.
        catalog.Picture("IMG_WINDOW", () => WindowSheet(21, 121));
        catalog.Picture("IMG_PRIVACY_POLICY", () => Brush.Row(Small(60, Blue, false, "PRIVACY"), Small(60, Blue, true, "PRIVACY")));
        catalog.Picture("IMG_LANGUAGE_NAMES", LanguageNames.Sheet);
        catalog.Picture("IMG_AUTO_SAVE", AutoSave);
        catalog.Picture("IMG_VANTOKUN", () => Brush.Row([.. Enumerable.Range(0, 4).Select(Mascot.Stand)]));
        Blank("EMOJI");
        catalog.Picture("IMG_NEW", () => Brush.Row([.. Enumerable.Range(0, 16).Select(New)]));
        catalog.Picture("IMG_STEAM_BG", Wallpaper);
        Half("BUTTON_GAMEPAD", () => GamePad(24, 24));
        catalog.Picture("IMG_SPLASH", Splash);
        catalog.Picture("IMG_TOUCH_EFFECT", Ripple);
        catalog.Picture("IMG_BUTTON_REVIEW", Review);
        catalog.Picture("IMG_RIGHT_CLICK", Mouse);
        Blank("BUTTON_STORAGE_DELETE");
        catalog.Picture("IMG_REVIEW", ReviewFigures);
        catalog.Picture("IMG_CURRENCY_POLICY", () => Brush.Row(Small(100, Cream, false), Small(100, Cream, true), Small(100, White, false), Small(100, White, true)));
        Half("BUTTON_KEYBOARD", Keyboard);
        Blank("BLANK");
        catalog.Picture("IMG_REVIEW_WINDOW", () => WindowSheet(20, 68));
        // One look for all makes of controller: the place of a button says more than any maker's sign.
        foreach (string make in new[] { "SWITCH", "PS4", "XBOX" })
            catalog.Picture($"IMG_BUTTONS_{make}", ControllerGlyphs.Sheet);
    }

    /// <summary>
    /// The second disc is one tone darker and sits one pixel lower, so a thin light crescent of the
    /// first stays visible along the upper edge.
    /// </summary>
    static Layer RoundButton(Ramp ramp) => new Layer(36, 36).Add(ramp, Disc(18, 18, 16.6)).Flat(ramp, Disc(18, 18, 14.5), 4).Flat(ramp, Disc(18, 19, 14.4), 3);

    static Layer Globe()
    {
        var layer = RoundButton(Teal).Add(Water, Disc(18, 18, 10.5), 4);
        // Both pieces of land are cut to a disc of radius 10, half a pixel less than the water, so
        // that no corner of a polygon sticks out over the rim.
        layer.Flat(Leaf, Poly(9, 14, 13, 9, 18, 9, 17, 13, 14, 15, 15, 19, 12, 21, 9, 18).Or(Poly(20, 17, 25, 13, 28, 17, 26, 23, 22, 26, 20, 21)).And(Disc(18, 18, 10)), 4);
        // The meridian is a narrow ellipse with a slightly smaller one taken out of it, which
        // leaves a line about one pixel wide.
        layer.Flat(White, Ring(18, 18, 11, 10).Or(Disc(18, 18, 5, 10.5).Without(Disc(18, 18, 4, 10))).Or(Rect(8, 17.5, 28, 18.5)), 5);
        return layer;
    }

    /// <summary>
    /// The steps share the lower edge at 27 and differ only in their tops: 16 in the middle, 20 on
    /// the left, 22 on the right.
    /// </summary>
    static Layer Podium() => RoundButton(Orange)
        .Add(Cream, Rect(14, 16, 22, 27).Or(Rect(7, 20, 14, 27)).Or(Rect(22, 22, 29, 27)), 4)
        .Add(Yellow, Star(18, 11.5, 4.8, 2.2), 4).Box(17, 19, 2, 5, Red, 3).Box(10, 22, 2, 3, Blue, 3).Box(25, 23, 2, 3, Teal, 3);

    static Layer Padlock(bool open)
    {
        // Opening raises the bow by three pixels. The left leg still reaches down to 17, behind
        // the body that starts at 15, while the right leg ends at 13 and leaves a gap of two
        // pixels.
        double lift = open ? -3 : 0;
        var bow = Ring(16, 12 + lift, 7, 4).And((_, y) => y < 12 + lift).Or(Rect(9, 12 + lift, 12, 17)).Or(Rect(20, 12 + lift, 23, open ? 13 : 17));
        return new Layer(32, 32).Add(Metal, bow, 4).Add(Yellow, Rect(6, 15, 26, 29)).Flat(Wood, Disc(16, 20.5, 2.4).Or(Rect(15, 21, 17, 26)), 0);
    }

    static Layer Migration()
    {
        var layer = RoundButton(Blue);
        // With a width of 7, places 7 and 22 leave the same margin of 7 on both sides of the 36
        // pixel button. The test for 7 further on gives the two screens different colours.
        foreach (int x in new[] { 7, 22 })
            layer.Box(x, 9, 7, 12, Ink, 1).Box(x + 1, 10, 5, 9, x == 7 ? Glass : Leaf, 4).Box(x + 3, 20, 1, 1, White, 4);
        return layer.Flat(Yellow, Poly(13, 23, 21, 23, 21, 20.5, 26, 25, 21, 29.5, 21, 27, 13, 27), 4);
    }

    /// <summary>
    /// Only the canvas follows w and h. The shapes stand at fixed coordinates that reach to about
    /// 22 across and 20 down, so a canvas below 24 x 24 leaves them little or no room.
    /// </summary>
    static Layer GamePad(int w, int h) => new Layer(w, h)
        .Add(White, Disc(6.5, 14, 4.8, 5.8).Or(Disc(17.5, 14, 4.8, 5.8)).Or(Rect(6, 8.5, 18, 15.5)), 4)
        .Box(4, 12, 5, 1, Ink, 1).Box(6, 10, 1, 5, Ink, 1).Box(15, 12, 2, 2, Red, 3).Box(18, 10, 2, 2, Blue, 3);

    static Layer Keyboard()
    {
        var layer = new Layer(24, 24).Add(White, Rect(1, 6, 23, 19), 4);
        // The middle row is shifted by one pixel. Its last key starts at 3 + 15 + 1 = 19 and ends
        // at 21, still inside the body, which ends at 23.
        for (int row = 0; row < 3; row++)
            for (int i = 0; i < 6; i++)
                layer.Box(3 + i * 3 + row % 2, 8 + row * 3, 2, 2, i == 2 && row == 1 ? Orange : Metal, 2);
        return layer.Box(7, 17, 10, 1, Metal, 2);
    }

    public static Pixmap ConnectingPlate() => Plate(100, 60).Scale(2);

    /// <summary>The framework writes above its wheel.</summary>
    static Pixmap TitledPlate()
    {
        // Eighteen rows more than the plain plate make room for the title bar, which ends at row
        // 19. The bar is drawn before the doubling, so its pixels are as coarse as the plate's.
        var p = Plate(100, 78);
        Ui.Bar(p, 3, 3, 94, 16, Teal);
        return p.Scale(2);
    }

    /// <summary>
    /// Returns the plate at half size, so that callers can still draw on it before they scale it.
    /// </summary>
    static Pixmap Plate(int w, int h)
    {
        var p = new Pixmap(w, h);
        Ui.Plate(p, 0, 0, w, h);
        return p;
    }

    /// <summary>Code turns it by 30 degrees at a time, so that the bright spoke seems to run.</summary>
    public static Pixmap Wheel()
    {
        var p = new Pixmap(64, 64);
        for (int i = 0; i < 12; i++)
        {
            // The angle starts at the top and runs clockwise; the cosine is negated because y
            // grows downwards. Spoke 3 gives sin 1 and cos 0 and so points to the right.
            double angle = i * Math.Tau / 12, sin = Math.Sin(angle), cos = -Math.Cos(angle);
            Shape Spoke(double pen) => Stroke(pen, 32 + sin * 14, 32 + cos * 14, 32 + sin * 26, 32 + cos * 26);
            // The wider dark stroke goes first and remains as a rim around the narrower coloured
            // one. Spoke 0 is yellow, 11 bright white, 9 and 10 duller, the rest grey, so the
            // trail lies behind the bright spoke when the wheel turns clockwise.
            p.Fill(Spoke(4), Ink[0]).Fill(Spoke(2.8), i == 0 ? Yellow[4] : i > 8 ? White[i == 11 ? 4 : 3] : Metal[2]);
        }
        return p;
    }

    /// <summary>Nine parts as one balloon, and the tail below it.</summary>
    static Pixmap Balloon()
    {
        var p = new Pixmap(32, 36);
        Ui.Bubble(p, 0, 0, 20, 27);
        // It hangs four pixels deep in the body, and must not be seen there.
        Ui.Tail(p, 2, 31, 6, 3);
        return p;
    }

    /// <summary>The help window, then the hand free and pressed, then the mascot with the hand.</summary>
    static Pixmap Cursor()
    {
        // Below the 170 rows of the window lies a row of four cells of 64 x 64, which gives the
        // height of 234. Hands take the cells at 0 and 64, mascots those at 128 and 192.
        var p = new Pixmap(320, 234);
        Ui.Plate(p, 0, 0, 310, 170);
        // A dark line directly above a light one reads as a groove. It keeps 14 pixels from either
        // side: 14 + 282 = 296 = 310 - 14.
        p.Fill(14, 104, 282, 1, Cream[2]).Fill(14, 105, 282, 1, Cream[4]);
        for (int pressed = 0; pressed < 2; pressed++)
        {
            var hand = Hand(pressed == 1);
            p.Put(hand.Scale(2), pressed * 64, 170);
            // The mascot stands 16 pixels to the right and 8 down, which leaves the corner of the
            // cell to the finger tip. The hand is drawn after it, at single size, so that it lies
            // on top.
            p.Draw(Mascot.Stand(pressed), 128 + pressed * 64 + 16, 170 + 8).Draw(hand.Part(0, 0, 22, 22), 128 + pressed * 64, 170);
        }
        return p;
    }

    /// <summary>The tip of the finger is the upper left corner of the cell.</summary>
    static Pixmap Hand(bool pressed)
    {
        var layer = new Layer(32, 32)
            .Add(White, Stroke(2.2, 3.6, 3.6, 10, 12).Or(Disc(13, 15, 6)).Or(Stroke(2, 15, 8.5, 17, 13)).Or(Stroke(2, 18.5, 11, 19, 15)), 4)
            .Add(Red, Poly(14, 21, 20, 16, 25, 21, 19, 27));
        // Pressing adds only four sparks, mirrored across the diagonal of the finger. The hand
        // itself does not move, so the tip stays on the same pixel in both frames.
        if (pressed)
            layer.Box(9, 1, 1, 3, Yellow, 4).Box(1, 9, 3, 1, Yellow, 4).Box(6, 0, 1, 1, Yellow, 4).Box(0, 6, 1, 1, Yellow, 4);
        return layer.Done();
    }

    static Pixmap Transfer(bool send)
    {
        var layer = new Layer(40, 16).Box(2, 4, 10, 9, Metal, 4).Box(3, 5, 8, 6, Glass, 3).Add(White, Disc(31, 9, 4).Or(Disc(27, 10, 3)).Or(Disc(35, 10, 3)), 4);
        // x1 is the tip of the arrow, x0 its tail, and d leads from the tip back to the wings.
        // Sending runs from 14 to 24 with wings at 20; receiving swaps the ends and the sign, so
        // one polygon serves both.
        double x0 = send ? 14 : 24, x1 = send ? 24 : 14, d = send ? -4 : 4;
        return layer.Add(send ? Orange : Blue, Poly(x1, 8.5, x1 + d, 4.5, x1 + d, 7, x0, 7, x0, 10, x1 + d, 10, x1 + d, 12.5)).Done();
    }

    /// <summary>Window in nine cells of 16, its title bar, and three buttons if there is room.</summary>
    static Pixmap WindowSheet(int titleHeight, int height)
    {
        var p = new Pixmap(48, height);
        Ui.Plate(p, 0, 0, 48, 48);
        Ui.Frame(p, 0, 48, 48, titleHeight, Wood);
        Ui.Bar(p, 2, 50, 44, titleHeight - 4, Teal);
        // Only the sheet of 121 rows gets buttons. Their start at 69 is 48 + 21 and does not
        // follow titleHeight, so another title height here needs another start.
        if (height > 100)
            for (int i = 0; i < 3; i++)
                // The last one looks out all around the others.
                Ui.Button(p, 0, 69 + 16 * i, 48, i < 2 ? 16 : 20, i switch { 0 => Blue, 1 => Orange, _ => Teal }, false);
        return p;
    }

    static Pixmap Small(int w, Ramp ramp, bool pressed, string text = "")
    {
        var p = new Pixmap(w, 16);
        Ui.Button(p, 0, 0, w, 16, ramp, pressed);
        Lettering.Small.Centre(p, w / 2 + 1, pressed ? 6 : 5, text, White[5], text == "" ? 0 : ramp[0]);
        return p;
    }

    static Pixmap AutoSave()
    {
        var p = new Pixmap(61, 34);
        p.Put(Lettering.Bold.Word(61, 9, "AUTO", White, Ink), 0, 3);
        // The second word starts at 3 + 9 = 12, right where the first ends. The rows from 21 down
        // stay empty.
        p.Put(Lettering.Bold.Word(61, 9, "SAVE", White, Ink), 0, 12);
        return p;
    }

    static Pixmap New(int step)
    {
        var p = Lettering.Bold.Word(26, 10, "NEW", Yellow, Red);
        // A diagonal shine, four pixels wide, moves on by four with each step. It paints only
        // pixels that are neither clear nor the dark red of the rim. Step 1 covers x + y from -2
        // to 1, step 10 starts at 34, the last corner; step 0 and steps 11 to 15 show the plain
        // word, as a pause.
        for (int y = 0; y < 10; y++)
            for (int x = 0; x < 26; x++)
                if (p[x, y] >> 24 != 0 && p[x, y] != Red[0] && x + y - step * 4 + 6 is >= 0 and < 4)
                    p[x, y] = White[5];
        return p;
    }

    /// <summary>Balls, flags and leaves, tone on tone: seen at the sides of the game all day long, so it stays quiet.</summary>
    static Pixmap Wallpaper()
    {
        var p = new Pixmap(128, 128);
        // Two diagonal counts of 32 pixel bands give the chequered rhombs. The 128 keeps x - y
        // from going below zero, where integer division would round the wrong way. A move by 128
        // changes the sum by 8 or by 0, so the picture repeats without a seam.
        for (int y = 0; y < 128; y++)
            for (int x = 0; x < 128; x++)
                p[x, y] = Teal[((x + y) / 32 + (x - y + 128) / 32) % 2 == 0 ? 1 : 0];
        uint lit = Mix(Teal[1], Teal[2], .6), dim = Mix(Teal[0], Teal[1], .8);
        for (int i = 0; i < 16; i++)
        {
            // Sixteen places in a 4 x 4 grid: number 5 is column 1, row 1, and lands at 48, 48.
            // Motifs stay within ten pixels of their centre, so none is cut at the border of the
            // tile.
            int cx = i % 4 * 32 + 16, cy = i / 4 * 32 + 16;
            bool light = ((cx + cy) / 32 + (cx - cy + 128) / 32) % 2 == 0;
            Shape motif = ((cx + cy * 3) / 32 % 3) switch
            {
                0 => Disc(cx, cy, 6).Without(Disc(cx - 2, cy - 2, .9)).Without(Disc(cx + 2, cy - 1, .9)).Without(Disc(cx, cy + 2, .9)),
                1 => Rect(cx - 4, cy - 8, cx - 3, cy + 8).Or(Poly(cx - 3, cy - 8, cx + 6, cy - 4, cx - 3, cy)).Or(Disc(cx - 3, cy + 8, 5, 1.4)),
                _ => Disc(cx - 3, cy - 2, 3).Or(Disc(cx + 3, cy - 2, 3)).Or(Disc(cx, cy - 5, 3)).Or(Disc(cx, cy + 1, 3)).Or(Rect(cx - .5, cy, cx + .5, cy + 8)),
            };
            p.Fill(motif, light ? lit : dim);
        }
        return p;
    }

    static Pixmap Splash()
    {
        var p = new Pixmap(240, 60);
        // The cream covers the whole picture first, so everything after it stands on an opaque
        // ground.
        p.Fill(0, 0, 240, 60, Cream[5]).Draw(Mascot.Stand(0), 10, 2);
        const double unit = 2.1, pen = 2, gap = 2;
        p.Fill(BigLetters.Text("VANTOWARE", 70, 20, unit, 2.6, pen, gap), Teal[2]);
        return p.Scale(2);
    }

    /// <summary>A soft ring: added onto the picture while it grows and fades.</summary>
    static Pixmap Ripple() => Brush.Paint(80, 80, (x, y) =>
    {
        // This is the distance from a circle of radius 30, not from the centre. 39.5 is the middle
        // of the pixels 0 to 79.
        double distance = Math.Abs(Math.Sqrt((x - 39.5) * (x - 39.5) + (y - 39.5) * (y - 39.5)) - 30);
        // Alpha is 230 on the circle and about 81 halfway out, at 3.5. The test has to come first:
        // beyond 7 the base is negative, and its power of 1.5 is not a number.
        return distance > 7 ? 0 : WithAlpha(White[5], 230 * Math.Pow(1 - distance / 7, 1.5));
    });

    static Pixmap Review()
    {
        var p = new Pixmap(240, 80);
        Ui.Button(p, 0, 0, 240, 80, Orange);
        // Stars of 40 pixels at steps of 41: the last starts at 182 and ends at 222, which leaves
        // 18 on the right as on the left.
        for (int i = 0; i < 5; i++)
            p.Put(new Layer(40, 40).Add(Yellow, Star(20, 21, 17, 7.5), 4).Done(), 18 + i * 41, 18);
        return p;
    }

    /// <summary>
    /// The red key is a smaller copy of the upper disc, cut to the part right of the middle and
    /// above row 11. The white lines are drawn over it afterwards to divide the keys.
    /// </summary>
    static Pixmap Mouse() => new Layer(24, 24).Add(White, Disc(12, 10, 7.4, 8.6).Or(Disc(12, 14, 7.4, 8.4)), 4)
        .Flat(Red, Disc(12, 10, 6.6, 7.8).And(Rect(12.5, 0, 24, 11)), 3).Box(11, 2, 1, 10, White, 0).Box(5, 11, 14, 1, White, 0).Box(11, 5, 2, 4, Metal, 1).Done();

    static Pixmap ReviewFigures()
    {
        // Figures use the upper 56 rows, the bubble the lower 24.
        var p = new Pixmap(180, 80);
        p.Put(Mascot.Stand(0), 0, 0);
        p.Put(Mascot.Stand(3), 48, 0);
        p.Put(CommonPictures.Finger(0).Part(2, 0, 16, 14), 100, 1);
        Ui.Bubble(p, 0, 56, 180, 24);
        return p;
    }
}
