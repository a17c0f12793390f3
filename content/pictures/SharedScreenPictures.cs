/*
 * Offers the catalog a pack of small pictures, drawn in code, for icons, bars, plates, words and
 * build tools. Register passes a name and a drawing delegate for each picture, and the static
 * helpers below it build the pixels once such a delegate runs. Pictures with several looks are
 * strips: frames stand side by side, and their order in the call is their frame number. The
 * helpers work on pixmaps and layers of their own and share no changing state, only the Grades
 * table, whose order two of the strips rely on.
 */
using Larkmoor.Pictures.Models;

namespace Larkmoor.Pictures;

/// <summary>The shared pack, second half: bars, plates, labels and icons of the screens.</summary>
public sealed class SharedScreenPictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        // Puts the common prefix before the name, so the names below are only endings: "LOCK" is
        // registered as "RESQUILLONCOM_IMG_LOCK".
        void Picture(string name, Func<Pixmap> draw) => catalog.Picture($"RESQUILLONCOM_IMG_{name}", draw);

        // Icons
        Picture("ICON_PARAMETER_02", () => Icons.Row(Icons.FlyingBall(), Icons.Target(), Icons.Cup(), Icons.Heart(), Icons.Clover(), Icons.Dumbbell(), Icons.Crown()));
        Picture("ICON_RIBBON", () => Icons.Row([.. new[] { Red, Blue, Leaf, Yellow, Purple }.Select(Rosette)]));
        // Ranks 0 to 6 are indexes into Grades, which has seven entries; a longer range here would
        // run past its end.
        Picture("ICON_RANK", () => Brush.Row([.. Enumerable.Range(0, 7).Select(RankBadge)]));
        Picture("RANK_GRADE", () => Brush.Row([.. Grades.Select(g => Emblem(g.Letter, g.Ramp))]));
        Picture("ICON_STAR", () => Brush.Row(Star(11, 10, 5, false), Star(11, 10, 5, true)));
        Picture("STAR_SMALL", () => Brush.Row(Star(7, 7, 3.4, false), Star(7, 7, 3.4, true)));
        Picture("ICON_ELEMENT", () => Icons.Row(Flame(), Drop(), Icons.OneLeaf(), Gust(), Icons.Mountain()));
        Picture("ICON_TUTORIAL", () => Icons.Bulb().Done());
        Picture("GET_POINT", () => Lettering.Small.Word(16, 12, "GET", Yellow, Red));
        Picture("BUILD_SIZE", () => Brush.Row(Footprint(1, 1), Footprint(2, 1), Footprint(2, 2)));
        Picture("ICONBACK_EQUIP", () => Brush.Row([.. new[] { Cream, Glass, Blossom, Yellow }.Select(Backing)]));
        Picture("ICON_PLACE", () => Icons.Row(Icons.Flag(), Icons.ClubHouse(), Icons.Road(), Icons.Gate()));

        // Bars and plates
        Picture("POPUPBER02", () => Plate(60, 24, Teal));
        Picture("POPUPBER03", () => SpeakerBar(Teal));
        Picture("POPUPBER04", () => SpeakerBar(Orange));
        Picture("GAGE_REVIEW02", () => Gauge(52, 8));
        Picture("BTMBAR_CHARA", GuestBar);
        Picture("BTMBAR_TENANT", FacilityBar);
        Picture("BONUSREPORT_END", () => new Layer(28, 16).Add(Leaf, Disc(7, 10, 5, 2.6).Or(Disc(14, 6, 5, 2.6)), 4).Add(Blossom, Disc(21, 8, 4.4), 4).Flat(Yellow, Disc(21, 8, 1.6), 4).Done());
        Picture("NEWS_PAPER", Newspaper);
        // The ring is cut off at y = 7 and the body begins at y = 6, so the two overlap by a row
        // and no gap shows between them.
        Picture("LOCK", () => new Layer(12, 14).Add(Metal, Ring(6, 5, 3.8, 2.2).And((_, y) => y < 7), 4).Add(Yellow, Rect(1.4, 6, 10.6, 13)).Box(5, 8, 2, 3, Wood, 0).Done());
        Picture("HIGHSCORE_PLATE", ScorePlate);
        Picture("TOURNAMENTENTRYABLE_BACK", () => new Layer(14, 14).Add(Yellow, Disc(7, 7, 5.8)).Done());
        Picture("TITLE_ORNAMENT", () => new Layer(16, 12).Add(Leaf, Poly(1, 6, 4, 3.4, 7, 6, 4, 8.6).Or(Poly(15, 6, 12, 3.4, 9, 6, 12, 8.6)), 4)
            .Add(Blossom, Disc(8, 3.4, 2).Or(Disc(5.6, 5.4, 2)).Or(Disc(10.4, 5.4, 2)).Or(Disc(6.6, 8.4, 2)).Or(Disc(9.4, 8.4, 2)), 3).Flat(Yellow, Disc(8, 6, 1.3), 4).Done());

        // Words
        Picture("LEVEL01", () => Brush.Row(LevelLabel(Orange), LevelLabel(Purple)));
        Picture("MAX01", () => Lettering.Small.Word(20, 8, "MAX", Yellow, Red));
        Picture("GET", () => Signs.Blinking(26, 10, "GET", Lettering.Bold));
        Picture("NEW01", () => Signs.Blinking(18, 10, "NEW", Lettering.Small));
        Picture("LEVELUP01", () => Brush.Row(Signs.LevelUp(0), Signs.LevelUp(1)));
        Picture("ARROW02", () => Brush.Row(Chevron(Wood, 2), Chevron(Orange, 4)));
        Picture("CURSOR_NEXT", () => Brush.Row(Next(0), Next(1)));

        // Tools of the build menu
        Picture("MOVE", Crane);
        Picture("DESTRUCT00", Bulldozer);
    }

    /// <summary>
    /// The order is data: it is the frame order of RANK_GRADE, and RankBadge takes its colour by
    /// index. Rank 1 gets Wood and rank 6 Yellow. An entry put in between shifts both strips.
    /// </summary>
    static readonly (char Letter, Ramp Ramp)[] Grades = [('F', Metal), ('E', Wood), ('D', Leaf), ('C', Teal), ('B', Blue), ('A', Red), ('S', Yellow)];

    /// <summary>
    /// The two tails mirror each other about x = 8 (4 and 12, 6.6 and 9.4) and go in first, so that
    /// the ten-pointed star and the discs cover the place where they meet.
    /// </summary>
    static Layer Rosette(Ramp ramp) => new Layer(16, 16).Add(ramp, Poly(4, 8, 8, 8, 6.6, 14.6, 4.8, 13, 2.4, 14).Or(Poly(12, 8, 8, 8, 9.4, 14.6, 11.2, 13, 13.6, 14)), 2)
        .Add(ramp, Shapes.Star(8, 6.4, 5.8, 4.6, 10)).Flat(White, Disc(8, 6.4, 2.8), 5).Flat(ramp, Disc(8, 6.4, 1.4), 4);

    static Pixmap RankBadge(int rank)
    {
        // Rank 0 has no badge but still returns an empty cell of full size: without it the badge
        // of rank 1 would slide into frame 0.
        if (rank == 0)
            return new Pixmap(8, 8);
        var badge = new Layer(8, 8).Box(1, 1, 6, 6, Grades[rank].Ramp, 2).Outline();
        // Written after Outline, so the outline runs round the box and not round the digit. A 1
        // starts one column further right than the other digits.
        Lettering.Small.Write(badge, rank == 1 ? 3 : 2, 1, $"{rank}", White, 5);
        return badge.ToPixmap();
    }

    static Pixmap Emblem(char letter, Ramp ramp)
    {
        // The rectangle gives the shield its square top, the lower half of the disc its round foot
        // down to y = 13.
        var shield = new Layer(14, 14).Add(ramp, Rect(1, 1, 13, 8).Or(Disc(7, 7, 6, 6).And((_, y) => y > 6)), 3);
        string[] rows = Lettering.Bold[letter];
        var sign = new Layer(14, 14);
        // Copies the letter dot by dot from its rows of text, where '#' is a set dot. Each row is
        // centred by its own length, and an odd rest goes to the left: a row of 7 starts at (14 -
        // 7 + 1) / 2 = 4 and leaves 3 columns at the right.
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
                if (rows[y][x] == '#')
                    sign.Dot(x + (14 - rows[y].Length + 1) / 2, y + 3, White, 5);
        // The letter sits on a layer of its own so that it gets its own edge, in a tone of the
        // shield's ramp, before it is put on the outlined shield.
        return shield.Outline().Put(sign.Outline(ramp, 1)).ToPixmap();
    }

    /// <summary>
    /// The inner radius is .48 of the outer one, so radius 5 gives 2.4. The centre lies .6 below
    /// the middle of the cell.
    /// </summary>
    static Pixmap Star(int w, int h, double radius, bool filled) =>
        new Layer(w, h).Add(filled ? Yellow : Cream, Shapes.Star(w / 2.0, h / 2.0 + .6, radius, radius * .48), filled ? 4 : 2).Outline(Wood, filled ? 0 : 1).ToPixmap();

    static Layer Flame() => new Layer(16, 16).Add(Orange, Disc(8, 10, 5, 4.6).Or(Poly(3.4, 9, 8, 1, 12.6, 9))).Add(Yellow, Disc(8, 11.4, 2.6, 2.8).Or(Poly(5.6, 11, 8, 6, 10.4, 11)), 4);

    static Layer Drop() => new Layer(16, 16).Add(Water, Disc(8, 10, 4.6).Or(Poly(3.8, 8, 8, 1.4, 12.2, 8))).Box(6, 9, 1, 3, White, 5);

    static Layer Gust() => new Layer(16, 16).Flat(Glass, Stroke(.9, 2, 6, 10, 6, 12, 4, 10, 2.6).Or(Stroke(.9, 2, 9, 13, 9, 14, 11, 12, 12.4)).Or(Stroke(.9, 4, 12, 8, 12)), 5);

    /// <summary>Tiles as they lie on the map, each for itself.</summary>
    static Pixmap Footprint(int w, int d)
    {
        const int W = 22, H = 14, TileW = 6, TileH = 4, StepX = 5, StepY = 3;
        // The two wooden fills both miss the four corner pixels, which stay clear and make the
        // card look rounded.
        var p = new Pixmap(W, H).Fill(1, 0, W - 2, H, Wood[1]).Fill(0, 1, W, H - 2, Wood[1]).Fill(1, 1, W - 2, H - 2, Cream[5]);
        // Centres the whole group. Both axes span w + d - 2 steps: 2 x 2 gives left = (22 - 6 -
        // 10) / 2 = 3 and top = (14 - 4 - 6) / 2 = 2, and a single tile gives 8 and 5.
        var (left, top) = ((W - TileW - StepX * (w + d - 2)) / 2, (H - TileH - StepY * (w + d - 2)) / 2);
        for (int x = 0; x < w; x++)
            for (int y = 0; y < d; y++)
            {
                // One step along x goes right and down, one along y right and up. Adding d - 1
                // keeps the topmost tile at offset 0: in 2 x 2, tile (0, 1) lands at (8, 2) and
                // tile (1, 0) at (8, 8).
                var (px, py) = (left + StepX * (x + y), top + StepY * (x - y + d - 1));
                // Two crossed bars make a lozenge of 6 x 4. With steps of 5 and 3 the lozenges
                // don't touch, so single tiles can be counted.
                p.Fill(px + 2, py, 2, TileH, Orange[2]).Fill(px, py + 1, TileW, 2, Orange[2]);
            }
        return p;
    }

    static Pixmap Backing(Ramp ramp)
    {
        var p = new Pixmap(16, 16);
        Ui.Frame(p, 0, 0, 16, 16, ramp, 4);
        return p;
    }

    static Pixmap Plate(int w, int h, Ramp frame)
    {
        var p = new Pixmap(w, h);
        Ui.Plate(p, 0, 0, w, h, frame);
        return p;
    }

    /// <summary>The speaker stands in the niche at the left; the text runs over the paper.</summary>
    static Pixmap SpeakerBar(Ramp ramp)
    {
        // The niche is painted over the finished plate: columns 2 to 22, getting darker at y = 12
        // and y = 18. A dark and a light column then part it from the paper.
        var p = Plate(77, 24, ramp);
        for (int y = 2; y < 22; y++)
            p.Fill(2, y, 21, 1, ramp[y < 12 ? 5 : y < 18 ? 4 : 3]);
        return p.Fill(23, 2, 1, 20, ramp[0]).Fill(24, 2, 1, 20, ramp[4]);
    }

    static Pixmap Gauge(int w, int h)
    {
        var p = new Pixmap(w, h);
        Ui.Gauge(p, 0, 0, w, h);
        return p;
    }

    static Pixmap Bar()
    {
        // Common ground of the guest and facility bars: three rows of wooden edge, then teal that
        // darkens downwards. Both paint their paper on top of it.
        var p = new Pixmap(240, 22);
        p.Fill(0, 0, 240, 1, Wood[0]).Fill(0, 1, 240, 1, Wood[4]).Fill(0, 2, 240, 1, Wood[2]);
        for (int y = 3; y < 22; y++)
            p.Fill(0, y, 240, 1, Teal[y == 3 ? 4 : y < 6 ? 3 : y < 19 ? 2 : 1]);
        return p;
    }

    /// <summary>Paper under numbers, which are dark.</summary>
    static Pixmap WithPaper(Pixmap p, int left, int right) =>
        p.Fill(left, 5, right - left, 15, Teal[0]).Fill(left + 1, 6, right - left - 2, 13, Cream[5]).Fill(left + 1, 6, right - left - 2, 1, Cream[3]);

    /// <summary>White name and label on teal; skill and stars at the right.</summary>
    static Pixmap GuestBar() => WithPaper(WithPaper(Bar(), 154, 189), 191, 238);

    /// <summary>Black name on paper at the left, white stock on teal, money at the right.</summary>
    static Pixmap FacilityBar()
    {
        // The name's paper ends in a slanting edge. Its width is 104 + (22 - y) / 2 in whole
        // numbers, so it loses a pixel every second row, from 113 at y = 3 to 104 at y = 21. The
        // dark line and the orange stripe use the same term and must change with it.
        var p = WithPaper(Bar(), 178, 238);
        for (int y = 3; y < 22; y++)
            p.Fill(0, y, 104 + (22 - y) / 2, 1, Cream[y == 3 ? 3 : 5]).Fill(104 + (22 - y) / 2, y, 1, 1, Wood[0]).Fill(105 + (22 - y) / 2, y, 2, 1, Orange[3]);
        return p;
    }

    static Pixmap Newspaper()
    {
        // The page takes 205 x 149 of this; the 3 pixels left at the right and below are room for
        // its shadow.
        var p = new Pixmap(208, 152);
        const int Curl = 13;
        // Tells whether a pixel belongs to the page, whose lower right corner is cut off along a
        // diagonal. Curl also sets the size of the flap drawn there further down.
        static bool Covers(int x, int y) => x is >= 0 and < 205 && y is >= 0 and < 149 && x + y < 205 + 149 - Curl;
        // A page pixel is inner paper if its left, upper and lower right neighbours are page too,
        // otherwise it is edge. A pixel off the page is shadow if the page covers the place 3 up
        // and 3 left of it: (206, 100) is, (206, 1) is clear.
        for (int y = 0; y < p.Height; y++)
            for (int x = 0; x < p.Width; x++)
                p[x, y] = Covers(x, y) ? Covers(x - 1, y) && Covers(x, y - 1) && Covers(x + 1, y + 1) ? Cream[5] : Cream[1] : Covers(x - 3, y - 3) ? Shadow : 0;
        // Rules, icons and folds have to follow the loop, which sets every pixel of the picture.
        p.Fill(6, 5, 193, 1, Wood[1]).Fill(6, 7, 193, 1, Cream[2]).Fill(6, 26, 193, 1, Cream[2]).Fill(6, 28, 193, 1, Wood[1]);
        // A lark and a flag beside the title, folds and a curled corner.
        p.Draw(Icons.Flag().Done(), 10, 9).Draw(Icons.Ball().Done(), 179, 9);
        p.Fill(102, 30, 1, 116, Cream[4]).Fill(1, 74, 203, 1, Cream[4]);
        // The corner is turned up: its back lies on the page.
        for (int i = 0; i < Curl; i++)
            p.Fill(204 - Curl + 1, 149 - Curl + i, Curl - i - 1, 1, Cream[i == 0 ? 1 : 3]).Fill(204 - Curl, 149 - Curl + i, 1, 1, Cream[1]);
        return p;
    }

    static Pixmap ScorePlate()
    {
        // The plate leaves 8 columns free at both ends. The trophies are drawn after it, so they
        // lie on top where they meet it.
        var p = new Pixmap(130, 20);
        Ui.Plate(p, 8, 0, 114, 20, Orange);
        foreach (int x in new[] { 0, 114 })
            p.Draw(Icons.Trophy().Done(), x, 2);
        return p;
    }

    static Pixmap LevelLabel(Ramp ramp)
    {
        // Both letters go into one layer before it is outlined, so a single outline encloses the
        // pair.
        var label = new Layer(12, 9);
        Lettering.Normal.Write(label, 1, 1, "L", ramp, 4);
        Lettering.Normal.Write(label, 6, 1, "v", ramp, 5);
        return label.Outline(ramp).ToPixmap();
    }

    static Pixmap Chevron(Ramp ramp, int tone) => new Layer(6, 9).Flat(ramp, Poly(1, 1, 2.6, 1, 5.2, 4.5, 2.6, 8, 1, 8, 3, 4.5), tone).Done();

    /// <summary>
    /// Step 1 sits a pixel lower and is brighter, so the two frames bob when shown in turn. The tip
    /// moves by only .9, to 8.9, and stays inside the cell of 10.
    /// </summary>
    static Pixmap Next(int step) => new Layer(12, 10).Add(step == 0 ? Orange : Yellow, Poly(1.4, 1 + step, 10.6, 1 + step, 6, 8 + step * .9), step == 0 ? 3 : 4).Done();

    static Pixmap Crane()
    {
        var p = new Pixmap(60, 36);
        var crane = new Layer(60, 36)
            .Add(Yellow, Stroke(1.6, 12, 24, 34, 4)).Box(37, 5, 1, 9, Metal, 1)
            .Add(Orange, Rect(3, 17, 18, 27)).Box(11, 19, 6, 5, Glass, 4).Add(Ink, Stroke(3.2, 5, 30, 20, 30), 1).Flat(Metal, Disc(5, 30, 1.4).Or(Disc(20, 30, 1.4)).Or(Disc(12.5, 30, 1.4)), 4)
            .Line(34, 4, 37, 5, 1, Metal, 1).Outline();
        var hut = new Layer(60, 36).Add(Cream, Rect(32, 21, 48, 31), 4).Add(Red, Poly(40, 12.6, 51, 21.5, 29, 21.5)).Box(35, 24, 4, 7, Wood, 3).Box(42, 24, 4, 4, Glass, 4).Outline();
        // Crane and hut are outlined apart, so the hut keeps its own edge where it stands before
        // the crane. It is drawn last for that reason.
        return p.Draw(crane.ToPixmap(), 0, 1).Draw(hut.ToPixmap(), 4, 0);
    }

    /// <summary>
    /// Built from back to front: track and wheels, body and cab, then blade and arm. The heap of
    /// earth is clipped at y = 34, which gives it a flat foot.
    /// </summary>
    static Pixmap Bulldozer() => new Layer(60, 36)
        .Add(Ink, Stroke(4.6, 14, 28, 36, 28), 1).Flat(Metal, Disc(14, 28, 2.4).Or(Disc(25, 28, 2.4)).Or(Disc(36, 28, 2.4)), 4)
        .Add(Orange, Rect(10, 14, 38, 24)).Add(Yellow, Rect(14, 4, 28, 15), 4).Box(17, 7, 9, 7, Glass, 4).Box(32, 8, 2, 6, Metal, 2)
        .Add(Metal, Poly(46, 12, 50, 12, 53, 33, 44, 33, 47, 24), 4).Line(38, 24, 46, 24, 2, Orange, 2)
        .Flat(Wood, Disc(54, 32, 4.4, 3).And(Rect(0, 0, 60, 34)), 3).Done();
}
