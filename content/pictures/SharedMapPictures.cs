/*
 * Registers the marks, bubbles and effects that the map shows, each as a function that draws when
 * called. Animations and rotations are strips: Brush.Row joins the frames, and small helpers draw
 * one frame from its step number. Flat marks come from Marks, speech bubbles from Ui, and the
 * building site is a rendered Model. Glint is public because the service screens use it as well.
 */
using Larkmoor.Pictures.Models;

namespace Larkmoor.Pictures;

/// <summary>The shared pack, first half: what appears on the map.</summary>
public sealed class SharedMapPictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        void Picture(string name, Func<Pixmap> draw) => catalog.Picture($"RESQUILLONCOM_IMG_{name}", draw);

        // A square looks the same in all four rotations, so one frame is repeated. Oblong ones go
        // through Turned, which swaps the sides.
        Picture("SELECT_1_1", () => Brush.Row([.. Enumerable.Repeat(Marks.Frame(1, 1, Orange), 4)]));
        Picture("SELECT_1_2", () => Turned(1, 2));
        Picture("SELECT_2_2", () => Brush.Row([.. Enumerable.Repeat(Marks.Frame(2, 2, Orange), 4)]));
        Picture("SELECT_2_3", () => Turned(2, 3));
        foreach (var (side, name) in new[] { (3, "LEFT"), (0, "UP"), (2, "DOWN"), (1, "RIGHT") })
            Picture($"AURA_{name}", () => Brush.Row([.. new[] { 9, 12, 16, 12 }.Select(height => Aura(side, height))]));
        Picture("SELECT_CHARA", () => new Layer(20, 10).Add(Orange, Disc(10, 5, 9, 4).Without(Disc(10, 5, 6.6, 2.6)), 4).Done());
        Picture("SELECT_CHARA_ARROW", () => Brush.Row([.. Enumerable.Range(0, 3).Select(ArrowOverHead)]));

        Picture("PARAMETERBACK_DOWN", () => Brush.Row(ValueBubble(Blue, false), ValueBubble(Blue, true)));
        Picture("PARAMETERBACK_UP", () => Brush.Row(ValueBubble(Orange, false), ValueBubble(Orange, true)));
        Picture("PARAMETER_DOWN01", () => Brush.Row([.. Enumerable.Range(0, 3).Select(s => ValueArrow(Blue, s, false))]));
        Picture("PARAMETER_UP01", () => Brush.Row([.. Enumerable.Range(0, 3).Select(s => ValueArrow(Red, s, true))]));
        Picture("EFFECT_SPARKLE01", () => Brush.Row(Glint(9, 4), Glint(9, 2)));

        Picture("BUILD_SITE", () => Brush.Row([.. Enumerable.Range(0, 3).Select(BuildingSite)]));
        Picture("DESTRUCT_MARK", () => Brush.Row(Marks.Cross(Red, true), Marks.Cross(Red, false)));
        Picture("DESTRUCT_TILE", () => Marks.OnTiles(1, 1, (x, y, border) => Red[border < 1.5 ? 1 : border < 3 ? 4 : ((int)(x + y) / 5 & 1) == 0 ? 3 : 2]));
        // The 60 keeps x - y positive. Without it, whole-number division would round towards zero
        // from both sides, and the stripe where x equals y would come out nearly twice as wide as
        // the others. Between the stripes the colour is 0.
        Picture("BUILD_ROAD", () => Marks.OnTiles(1, 1, (x, y, border) => border < 2 ? Blue[1] : border < 4 ? Blue[5] : ((int)(x - y + 60) / 6 & 1) == 0 ? Blue[4] : 0));
        Picture("BUILD_BUILDABLE_ENTRANCE01", () => Brush.Row([.. Enumerable.Range(0, 4).Select(direction => Marks.Arrow(direction, Orange))]));
        Picture("LVUP_TENANT", () => Brush.Row(LevelUp(0), LevelUp(1)));

        Picture("FUKIDASHI", () => Bubble(White));
        Picture("FUKIDASHI_TAIL", () => Tail(White));
        // The second white shape is painted after the outline and wipes out its line at the right,
        // so that the tail opens into the bubble it is attached to.
        Picture("FUKIDASHI_YOKO_TAIL", () => new Layer(6, 7).Flat(White, Poly(0, 3.5, 6, 0, 6, 7), 5).Outline().Flat(White, Rect(4, 1, 6, 6), 5).ToPixmap());
        Picture("ATTENTION", () => Bubble(Cream));
        Picture("GET2", () => Tail(Cream));
    }

    /// <summary>Rotations 0 and 2 lie along y, 1 and 3 along x.</summary>
    static Pixmap Turned(int w, int d)
    {
        Pixmap alongY = Marks.Frame(w, d, Orange), alongX = Marks.Frame(d, w, Orange);
        return Brush.Row(alongY, alongX, alongY, alongX);
    }

    /// <summary>A curtain of light over one edge of a tile that lies 16 pixels down in the cell. It fades in four clean steps.</summary>
    static Pixmap Aura(int side, int height)
    {
        var p = new Pixmap(60, 46);
        for (int i = 0; i < 30; i++)
        {
            // Sides 0 and 1 take the right half of the cell, 2 and 3 the left. The feet run along
            // the tile's diamond: rows 16 to 30 for the two upper edges, 31 to 45 for the lower
            // ones. The tallest curtain, 16 pixels, thus still ends at row 1.
            int x = side is 0 or 1 ? 30 + i : i;
            int foot = 16 + side switch { 3 => 14 - i / 2, 0 => i / 2, 2 => 15 + i / 2, _ => 29 - i / 2 };
            // Three neighbouring columns share one cut of 0 to 3 pixels, which frays the upper
            // edge.
            int reach = height - (int)(Noise.Hash(x / 3, side, height) % 4);
            // The foot is solid. Above it up * 4 / reach runs from 0 to 3 in whole numbers, which
            // gives the alpha values 200, 147, 94 and 40. A division in doubles would turn these
            // steps into a smooth fade.
            for (int up = 0; up < reach; up++)
                p[x, foot - up] = up == 0 ? Yellow[5] : WithAlpha(Yellow[up < 3 ? 5 : 4], 200 - 160 * (up * 4 / reach) / 3);
        }
        return p;
    }

    /// <summary>The steps run 0, 1, 2, 1: the arrow sinks and grows flat on landing.</summary>
    static Pixmap ArrowOverHead(int step) => new Layer(12, 12)
        .Add(Orange, Poly(6, 11, 1.4, 5 + step * .5, 4, 5 + step * .5, 4, 1 + step, 8, 1 + step, 8, 5 + step * .5, 10.6, 5 + step * .5), 4).Done();

    static Pixmap ValueBubble(Ramp frame, bool full)
    {
        var p = new Pixmap(60, 24);
        // Both sizes end at row 20 and are centred, so the bubble grows upwards from its tail: 44
        // x 15 starts at 8, 5 and 60 x 20 at 0, 0. The tail comes last and overlaps the lower edge
        // by one row.
        int w = full ? 60 : 44, h = full ? 20 : 15, x = (60 - w) / 2, y = 20 - h;
        Ui.Frame(p, x, y, w, h, frame, 4, 3);
        p.Fill(x + 2, y + 2, w - 4, h - 4, frame == Blue ? Glass[5] : Cream[5]);
        Ui.Tail(p, 26, 19, 8, 5, frame);
        return p;
    }

    static Pixmap ValueArrow(Ramp ramp, int step, bool up)
    {
        // One polygon serves both directions, described from its tip. The tail end stays fixed
        // while the tip moves out: upwards it stands at 5, 3, 1, downwards at 7, 9, 11.
        double top = up ? 1 + (2 - step) * 2 : 1, bottom = up ? 11 : 11 - (2 - step) * 2, tip = up ? top : bottom, neck = up ? top + 4.6 : bottom - 4.6, end = up ? bottom : top;
        return new Layer(10, 12).Add(ramp, Poly(5, tip, 9, neck, 6.8, neck, 6.8, end, 3.2, end, 3.2, neck, 1, neck), step == 2 ? 3 : 4).Done();
    }

    /// <summary>
    /// A cross whose outer third is dimmer, with a white square over its middle, painted last. Arm
    /// 9 gives a square of 7 x 7, arm 2 a single pixel. The arm must stay below half the size, or
    /// the cross leaves the picture: size 9 allows 4.
    /// </summary>
    public static Pixmap Glint(int size, int arm)
    {
        int middle = size / 2;
        var p = new Pixmap(size, size);
        for (int i = -arm; i <= arm; i++)
        {
            uint colour = Yellow[Math.Abs(i) > arm * 2 / 3 ? 4 : 5];
            p[middle + i, middle] = colour;
            p[middle, middle + i] = colour;
        }
        for (int i = -arm / 3; i <= arm / 3; i++)
            for (int j = -arm / 3; j <= arm / 3; j++)
                p[middle + i, middle + j] = White[5];
        return p;
    }

    /// <summary>0 stakes and string, 1 timber frame, 2 walls with a scaffold.</summary>
    static Pixmap BuildingSite(int step)
    {
        var m = new Model(1, 1);
        m.Plinth((ref Hit h) =>
        {
            h.Ramp = h.Side == Side.Top ? Sand : Wood;
            if (h.Side == Side.Top)
                h.Tone = Noise.Hash((int)h.X / 3, (int)h.Y / 3, 5) % 5 == 0 ? 2 : 3;
        });
        if (step == 0)
        {
            foreach (var (x, y) in new[] { (4, 4), (24, 4), (24, 24), (4, 24) })
                m.Next().Box(x, y, 1, x + 2, y + 2, 9, Plain(Wood));
            // Each string begins and ends inside the stakes, which are 2 thick, so that no gap
            // shows at the corners.
            foreach (var (x0, y0, x1, y1) in new[] { (5.0, 4.6, 25.0, 5.2), (5.0, 24.6, 25.0, 25.2), (4.6, 5.0, 5.2, 25.0), (24.6, 5.0, 25.2, 25.0) })
                m.Next().Box(x0, y0, 6, x1, y1, 7, Plain(White, 1)).Thin = true;
            m.Next().Ball(15, 15, 2, 5, 4, Plain(Sand, -1)).Round = true;
        }
        else
        {
            // Only the walls set step 2 apart. Posts, beams and the plank at height 9 are the same
            // in steps 1 and 2, so the house seems to grow inside its frame.
            if (step == 2)
                m.Next().Box(6, 7, 1, 25, 26, 18, Siding(Cream, 99)).Put(Side.Front, 6, 0, "kkkkkkkk/kiiiiiik/kiiiiiik/kiiiiiik/kiiiiiik/kiiiiiik/kiiiiiik/kiiiiiik/kiiiiiik/kiiiiiik").Put(Side.Right, 6, 6, "small window");
            foreach (var (x, y) in new[] { (4, 4), (24, 4), (24, 26), (4, 26) })
                m.Next().Box(x, y, 1, x + 1.6, y + 1.6, 23, Plain(Wood));
            m.Next().Box(3, 3.6, 21, 27, 5, 23, Plain(Wood, 1));
            m.Next().Box(24, 4, 21, 25.6, 27, 23, Plain(Wood, 1));
            m.Next().Box(3, 26, 21, 27, 27.6, 23, Plain(Wood, 1));
            m.Next().Box(4, 4, 21, 5.6, 27, 23, Plain(Wood, 1));
            m.Next().Box(3, 2, 9, 27, 4.4, 10, Boards(Wood, 4));
        }
        return new Pixmap(60, 46).Draw(m.Render(groundShadow: false), 0, 31);
    }

    /// <summary>Hops above a facility until it is opened, so it leaves most of the house in sight.</summary>
    static Pixmap LevelUp(int step)
    {
        // Arrow, plate and text all hang on y, so they hop together by two pixels. The plate
        // starts two rows above the end of the arrow's stem and is drawn over it, which joins the
        // two.
        var (y, ramp) = (13 - 2 * step, step == 0 ? Orange : Yellow);
        var p = new Layer(81, 42).Add(ramp, Shapes.Poly(40.5, y - 11, 51, y, 45, y, 45, y + 5, 36, y + 5, 36, y, 30, y), 4).Done();
        Ui.Frame(p, 13, y + 3, 55, 14, ramp, 3);
        Lettering.Normal.Centre(p, 41, y + 7, "LEVEL UP", White[5], Red[0]);
        return p;
    }

    static Pixmap Bubble(Ramp ramp)
    {
        var p = new Pixmap(52, 18);
        Ui.Bubble(p, 0, 0, 52, 18, ramp);
        return p;
    }

    static Pixmap Tail(Ramp ramp)
    {
        var p = new Pixmap(7, 6);
        Ui.Tail(p, 0, 0, 7, 6, ramp);
        return p;
    }
}
