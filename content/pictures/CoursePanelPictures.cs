/*
 * Draws the panels, plates, speech bubbles and trophies of the golf pack, mostly as blank
 * backgrounds with room for text. Register binds names to drawing functions; many of them pass
 * sizes and colours to a few shared builders such as Paper, Dark, Headed and Speech. These make a
 * new Pixmap, let Ui draw the frame, and paint details over it, so later calls cover earlier ones.
 * Sizes are fixed in pixels, and inner offsets are worked out from the width and height given.
 */
using Larkmoor.Pictures.Models;

namespace Larkmoor.Pictures;

/// <summary>Golf pack: panels and plates. Code writes yellow or white titles on teal, dark text on paper.</summary>
public sealed class CoursePanelPictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        void Picture(string name, Func<Pixmap> draw) => catalog.Picture($"RESGOLFCOM_IMG_{name}", draw);
        // Shorthand for pictures that are nothing but a plate. A paper left out goes on to
        // Ui.Plate as null.
        void Plate(string name, int w, int h, Ramp frame, Ramp? paper = null) => Picture(name, () => Paper(w, h, frame, paper));

        Plate("COMPE_GRADE", 110, 56, Wood);
        Plate("BUILD_PANEL_COURSE", 106, 68, Leaf);
        Plate("BUILD_PANEL_CLUBHOUSE", 130, 70, Teal);
        Plate("BUILD_PRICE", 64, 15, Orange);
        Plate("SLIDEMSG", 134, 20, Orange);
        Plate("AROUND_BONUS_PLATE", 36, 18, Red);
        Plate("REWARD_FRAME", 32, 32, Orange, Yellow);
        Picture("COURSE_INFO", () => Pointing(70, 46, Leaf));
        Picture("RESULT_PANEL", () => Pointing(94, 44, Orange));
        Picture("ENDMONTH_BOARD", Board);

        Picture("COMPE_PREPARE", () => Dark(100, 26).Draw(Icons.Trophy().Done(), 1, 5));
        Picture("COMPE_NUM", () => Dark(96, 18));
        Picture("COURSES_BACK", () => Dark(56, 28));
        // Narrower than its picture: the next hole's badge begins there.
        Picture("COMPE_SCORE", () => new Pixmap(56, 16).Draw(Paper(48, 16, Teal), 4, 0));
        Picture("VEHICLE_NUM", () => Paper(48, 18, Teal).Draw(SmallBus(), 3, 3));
        Picture("COMPE_INFO", () => Headed(108, 42, 17, Cream).Draw(Icons.Trophy().Done(), 10, 1));
        Picture("COMPE_INFO_OPEN", () => Headed(108, 68, 17, Purple).Draw(Icons.Trophy().Done(), 10, 1));
        Picture("BONUSREPORT_COMPE", () => Headed(112, 74, 15, Cream));
        Picture("BONUSREPORT_GUEST", () => Headed(112, 74, 30, Cream));
        Picture("BONUSREPORT_STRIP", () =>
        {
            var p = new Pixmap(108, 14);
            Ui.Bar(p, 0, 0, 108, 14, Teal);
            return p;
        });

        Picture("REQUEST_FUKIDASHI", () => Speech(164, 44));
        Picture("SPEECH_PANEL", () => Speech(141, 37));
        Picture("COMPE_FACE", () =>
        {
            var p = new Pixmap(16, 16);
            Ui.Frame(p, 0, 0, 16, 16, Orange, 3, 0);
            return p.Fill(Rect(1, 1, 15, 15), Glass[5]);
        });
        Picture("ENDMONTH_SCALE", () => Lettering.Small.Word(12, 8, "G", Wood, Cream, 5, 1));
        // Six cells: 0 to 4 are filled slots, and the last is the empty one.
        Picture("COURSE_SLOT", () => Brush.Row([.. Enumerable.Range(0, 6).Select(i => Slot(i < 5))]));
        Picture("EXTEND_SIGN", ForSale);
        Picture("LVUP_FRAME", LevelFrame);
        Picture("TROPHY", () => Brush.Row(Trophy(Orange, false), Trophy(Metal, false), Trophy(Yellow, false), Trophy(Yellow, true)));
    }

    static Pixmap Paper(int w, int h, Ramp frame, Ramp? paper = null)
    {
        var p = new Pixmap(w, h);
        Ui.Plate(p, 0, 0, w, h, frame, paper);
        return p;
    }

    /// <summary>A plate over a place on the map: its tail points down to it.</summary>
    static Pixmap Pointing(int w, int h, Ramp frame)
    {
        var p = new Pixmap(w, h);
        Ui.Plate(p, 0, 0, w, h - 5, frame);
        // The plate ends at row h - 6. This wipes its last two rows above the tail, so that the
        // border does not cut the tail off from the paper.
        p.Fill(w / 2 - 4, h - 7, 9, 2, Cream[5]);
        // Each row is 2 narrower than the one above: frame colour 11, 9, 7, 5, 3, 1 wide, with
        // paper 2 narrower on top, which leaves one pixel of frame on either side. For w = 70 the
        // tip is at x = 35. In the last row the paper width comes to -1, so only the frame pixel
        // is meant to show there.
        for (int i = 0; i < 6; i++)
            p.Fill(w / 2 - 5 + i, h - 6 + i, 11 - 2 * i, 1, frame[0]).Fill(w / 2 - 4 + i, h - 6 + i, 9 - 2 * i, 1, Cream[5]);
        return p;
    }

    static Pixmap Dark(int w, int h)
    {
        var p = new Pixmap(w, h);
        Ui.Frame(p, 0, 0, w, h, Wood);
        for (int y = 2; y < h - 2; y++)
            p.Fill(2, y, w - 4, 1, Teal[y == 2 ? 2 : 1]);
        return p;
    }

    /// <summary>A teal head for the title over a body of another colour.</summary>
    static Pixmap Headed(int w, int h, int head, Ramp body)
    {
        var p = new Pixmap(w, h);
        Ui.Frame(p, 0, 0, w, h, Wood);
        Ui.Bar(p, 2, 2, w - 4, head - 2, Teal);
        // From top to bottom: divider at row head, body down to row h - 3, then a darker first row
        // laid over the body. With h = 42 and head = 17 the bar takes rows 2 to 16, the divider 17
        // and the body 18 to 39, which leaves two rows of frame. Cream uses higher entries of its
        // ramp than other bodies, since dark text stands on it.
        p.Fill(2, head, w - 4, 1, Wood[0]).Fill(2, head + 1, w - 4, h - head - 3, body[body == Cream ? 5 : 2]).Fill(2, head + 1, w - 4, 1, body[body == Cream ? 3 : 1]);
        return p;
    }

    static Pixmap Board()
    {
        var p = new Pixmap(200, 178);
        // The board starts at row 6 because the clip, from row 4, and its two studs, from row 0,
        // stick out above it.
        Ui.Frame(p, 0, 6, 200, 172, Wood, 3, 3);
        // The dark rectangle is one pixel larger on each side, so a thin line stays round the
        // sheet.
        p.Fill(4, 10, 192, 164, Wood[0]).Fill(5, 11, 190, 162, Cream[5]);
        // A clip holds the sheet; the title stands on it.
        Ui.Frame(p, 42, 4, 116, 26, Orange, 4, 3);
        p.Fill(46, 8, 108, 18, Yellow[5]);
        foreach (int x in new[] { 50, 144 })
            p.Draw(new Layer(8, 8).Add(Metal, Disc(4, 4, 3), 4).Done(), x - 2, 0);
        return p;
    }

    static Pixmap SmallBus() => new Layer(24, 12).Add(Cream, Rect(1, 1, 23, 10), 4).Box(1, 7, 22, 2, Red, 3).Box(3, 3, 4, 3, Glass, 4).Box(8, 3, 4, 3, Glass, 4).Box(13, 3, 4, 3, Glass, 4).Box(18, 3, 4, 3, Glass, 5)
        .Flat(Ink, Disc(6, 9.6, 1.9).Or(Disc(18, 9.6, 1.9)), 1).Done();

    /// <summary>The speaker is at the left.</summary>
    static Pixmap Speech(int w, int h)
    {
        var p = new Pixmap(w, h);
        Ui.Bubble(p, 6, 0, w - 6, h, White, 4);
        int middle = h / 2;
        // The dark tail first. Column i starts a strip that runs to x = 7, inside the bubble, and
        // the whole division makes it 2 taller every second column: 3 rows at i = 0, 9 at i = 6.
        // For h = 44 the tip covers rows 21 to 23.
        for (int i = 0; i < 7; i++)
            p.Fill(i, middle - i / 2 - 1, 8 - i, i / 2 * 2 + 3, White[0]);
        // The white inside starts one column later and is lower, so a dark rim remains. It runs on
        // to x = 8 and thereby opens the bubble's border towards the tail.
        for (int i = 1; i < 8; i++)
            p.Fill(i, middle - (i - 1) / 2, 9 - i, (i - 1) / 2 * 2 + 1, White[5]);
        return p;
    }

    static Pixmap Slot(bool filled)
    {
        var p = new Pixmap(20, 18);
        Ui.Frame(p, 0, 0, 20, 18, filled ? Orange : Wood);
        return p.Fill(2, 2, 16, 14, filled ? Yellow[5] : Cream[2]);
    }

    static Pixmap ForSale()
    {
        var p = new Pixmap(40, 18);
        // Low: the question stands above it.
        p.Fill(8, 13, 2, 5, Wood[1]).Fill(30, 13, 2, 5, Wood[1]);
        // Drawn after the posts, so it hides their tops in rows 13 and 14.
        Ui.Plate(p, 0, 4, 40, 11, Wood);
        Lettering.Small.Centre(p, 20, 7, "FOR SALE", Red[2]);
        return p;
    }

    /// <summary>Only the border: the picture shows through.</summary>
    static Pixmap LevelFrame()
    {
        const int W = 75, H = 84, Edge = 3;
        var p = new Pixmap(W, H);
        Ui.Frame(p, 0, 0, W, H, Orange, 4, 3);
        // Empties everything within 3 pixels of the edge, leaving pixels with no alpha. This has
        // to come after the frame and before the stars, which are 12 wide and reach into the
        // cleared area.
        for (int y = Edge; y < H - Edge; y++)
            for (int x = Edge; x < W - Edge; x++)
                p[x, y] = 0;
        foreach (var (x, y) in new[] { (0, 0), (W - 12, 0), (0, H - 12), (W - 12, H - 12) })
            p.Draw(new Layer(12, 12).Add(Yellow, Star(6, 6.4, 5.2, 2.4), 4).Done(), x, y);
        return p;
    }

    static Pixmap Trophy(Ramp ramp, bool special)
    {
        // Painted from back to front: the handles first, so the cup covers their inner halves. The
        // cup is a tall ellipse cut off at y = 7; a light ellipse then forms the rim and a smaller
        // dark one the opening.
        var cup = new Layer(40, 50)
            .Flat(ramp, Ring(8.6, 15, 7, 4.4).Or(Ring(31.4, 15, 7, 4.4)), 2)
            .Add(ramp, Disc(20, 8, 11.4, 20).And(Rect(0, 7, 40, 30)), special ? 4 : 3).Flat(ramp, Disc(20, 7, 11.6, 2.8), 4).Flat(ramp, Disc(20, 7.4, 9, 1.6), 1)
            .Add(ramp, Rect(18, 27, 22, 34)).Add(ramp, Disc(20, 35.4, 7, 2.6))
            .Add(Wood, Rect(9, 37, 31, 47)).Flat(ramp, Rect(14, 40, 26, 44), 4).Box(13, 11, 2, 9, ramp, 5).Box(16, 11, 1, 6, ramp, 5);
        // A ball for a crown on the special one, a star on all.
        cup.Flat(White, Star(20.4, 17.4, 5.4, 2.5), 5);
        // Ribbons at both sides and a ball above the rim turn the plain cup into the special one.
        if (special)
            cup.Add(Red, Poly(9, 24, 2, 34, 6, 33, 8, 37, 13, 28).Or(Poly(31, 24, 38, 34, 34, 33, 32, 37, 27, 28))).Add(White, Disc(20, 4.4, 3.6), 4);
        return cup.Done();
    }
}
