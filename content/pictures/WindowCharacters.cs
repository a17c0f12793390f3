/*
 * Draws one sheet of cells for each speaker, from a Look for the clothes and a text picture of the
 * thing that person holds up. Register names the sheets, and Sheet fills them row by row. Step
 * fetches walking and standing figures by set, facing and step, while Drawn builds a figure from a
 * pose made here and can add something to its hand. Both end in Cell, which puts the feet at the
 * same spot in each cell, so figures do not jump when the cell changes.
 */
namespace Larkmoor.Pictures;

/// <summary>The seven people who speak in windows. All share one layout of 8 x 8 cells of 24 x 32.</summary>
public sealed class WindowCharacters : IDrawings
{
    const int CellWidth = 24, CellHeight = 32;

    /// <summary>The cell's lower edge lies this far below the soles: code draws these figures 3 pixels lower than asked.</summary>
    const int BelowFeet = 3;

    public static readonly Look HeadCaddie = new() { Hair = HairRed, Style = "pony", Hat = "cap", HatColour = Teal, Trim = Yellow, Shirt = White, Vest = false, Legs = Teal, Shoes = Red };
    public static readonly Look OwnerMan = new() { Hair = HairBrown, Shirt = Blue, Vest = true, Legs = Cream, Shoes = Wood };
    /// <summary>
    /// Differs from OwnerMan only in Style, Skirt and Shoes, and Register gives both the same item;
    /// a change to the shared colours belongs in both.
    /// </summary>
    public static readonly Look OwnerWoman = new() { Hair = HairBrown, Style = "long", Shirt = Blue, Vest = true, Legs = Cream, Skirt = true, Shoes = Red };
    public static readonly Look Chair = new() { Hair = HairGrey, Style = "old", Shirt = Leaf, Vest = true, Trim = Cream, Legs = Wood, Shoes = Ink };
    public static readonly Look Merchant = new() { Hair = HairGrey, Style = "beard", Hat = "sun", HatColour = Yellow, Trim = Purple, Skin = Tan, Shirt = Purple, Legs = Wood, Shoes = Orange };
    public static readonly Look ViceChair = new() { Hair = HairBlack, Glasses = true, Shirt = Metal, Vest = true, Trim = Red, Legs = Metal, Shoes = Ink };
    public static readonly Look Advertiser = new() { Hair = HairBlond, Style = "spiky", Shirt = Orange, Trim = Yellow, Legs = Purple, Shoes = White };

    public void Register(Catalog catalog)
    {
        // The number is padded to two digits, so 1 ends in 01. It does not follow the order of the
        // looks above: 3 is Chair and 6 is OwnerWoman.
        void Person(int number, Look look, string item) => catalog.Picture($"RESQUILLONCOM_IMG_NPC_{number:00}", () => Sheet(look, item));

        Person(1, HeadCaddie, "....W/....W/....W/....W/....W/....W/..WWWWW/..M.M.M");
        Person(2, OwnerMan, "..YY/.YYY/..YY/..WW");
        Person(3, Chair, ".WW/W..W/...W/...W/...W/...W/...W/...W");
        Person(4, Merchant, "..kk../.oWWo./oWWWWo/oWYYWo/oWWWWo/.oooo.");
        Person(5, ViceChair, ".mm./WZZZW/WxxZW/WZZZW/WxxxW/WWWWW");
        Person(6, OwnerWoman, "..YY/.YYY/..YY/..WW");
        Person(7, Advertiser, "....RR/.zzzRR/rzzzRR/.zzzRR/..k.RR");
    }

    /// <summary>
    /// The poses in Sheet are copies made using "with", so this shared one stays unchanged.
    /// </summary>
    static readonly Pose rest = Poses.Get(1, false, 0);

    static Pixmap Sheet(Look look, string item)
    {
        // Rows may be shorter than eight: rows 3 and 6 hold six cells and row 7 four. The cells
        // after them are left undrawn.
        var rows = new Pixmap[8][];
        rows[0] = [.. Enumerable.Range(0, 8).Select(i => Step(look, 1, i / 2, i % 2))];
        // This row and the next share one count from 0 to 15, four steps to a facing: i = 13 is
        // facing 3, step 1.
        rows[1] = [.. Enumerable.Range(0, 8).Select(i => Step(look, 0, i / 4, i % 4))];
        rows[2] = [.. Enumerable.Range(8, 8).Select(i => Step(look, 0, i / 4, i % 4))];
        rows[3] = [Step(look, 2, 1, 0, Face.Smiling), Step(look, 2, 1, 1, Face.Smiling), .. Both(s => Step(look, 9, 1, s, Face.Smiling), s => Step(look, 9, 2, s, Face.Smiling))];
        rows[4] = [.. Pair(s => rest with { Bob = -s, FarHand = (6, -18 - 2 * s) }, Face.Smiling), .. Pair(s => Poses.Get(2, false, s), Face.Smiling)];
        // Step 1 lifts the hand by one pixel, from -13 to -14, as y grows downwards from the feet.
        var good = (int s) => rest with { FarHand = (6, -13 - s), Joined = true };
        var thumb = ".S./SS./ss.";
        // Unlike the sets of four, this one has a single cell to the left, then three to the right
        // that lift the hand in the middle one.
        rows[5] = [Drawn(good(0), Face.Smiling, true, thumb), .. new[] { 0, 1, 0 }.Select(s => Drawn(good(s), Face.Smiling, false, thumb)),
            .. Pair(s => rest with { Bob = s, FarHand = (4, -16 + s), NearHand = (-2, -16 + s), Joined = true }, Face.Crying)];
        // These three poses do not move, so each gets just one cell to the left and one to the
        // right.
        var special = rest with { FarHand = (6, -12), Joined = true };
        var pass = rest with { FarHand = (6, -10), NearHand = (3, -9), Joined = true };
        var think = rest with { FarHand = (4, -14), NearHand = (0, -9), Joined = true };
        rows[6] = [Drawn(special, Face.Talking, true, item), Drawn(special, Face.Talking, false, item), Drawn(pass, Face.Smiling, true, "ZZZZZ/ZRZRZ/ZZRZZ"), Drawn(pass, Face.Smiling, false, "ZZZZZ/ZRZRZ/ZZRZZ"),
            Drawn(think, Face.Normal, true), Drawn(think, Face.Normal, false)];
        rows[7] = [.. Both(s => Step(look, 1, 1, s, Face.Smiling), s => Step(look, 1, 2, s, Face.Smiling))];

        var sheet = new Pixmap(8 * CellWidth, 8 * CellHeight);
        for (int y = 0; y < rows.Length; y++)
            for (int x = 0; x < rows[y].Length; x++)
                sheet.Put(rows[y][x], x * CellWidth, y * CellHeight);
        return sheet;

        // Sets of four hold two steps to the left, then two to the right.
        static Pixmap[] Both(Func<int, Pixmap> right, Func<int, Pixmap> left) => [left(0), left(1), right(0), right(1)];

        // Uses one pose for both directions and has Drawn turn the finished figure for the left.
        Pixmap[] Pair(Func<int, Pose> pose, Face face) => Both(s => Drawn(pose(s), face, false), s => Drawn(pose(s), face, true));

        Pixmap Drawn(Pose pose, Face face, bool left, string? held = null)
        {
            var figure = Figure.Make(look, pose, false, face, "bfh");
            var whole = figure.Whole();
            if (held != null)
            {
                // The art's last row lies level with the hand: for three rows and a hand at -13,
                // the first goes to -15. It is added before the turn, so that it changes sides
                // together with the hand.
                var item = new Layer(Figure.Width, Figure.Height).Art(Figure.FootX + (int)pose.FarHand.X, Figure.FootY + (int)pose.FarHand.Y - held.Split('/').Length + 1, held);
                whole.Put(item.Outline());
            }
            return Cell(Figure.Turned(whole, left));
        }
    }

    static Pixmap Step(Look look, int set, int facing, int step, Face face = Face.Normal) => Cell(Figure.Draw(look, set, facing, step, face));

    /// <summary>
    /// Places the figure at x = 12, y = 29, the middle of the cell and 3 above its lower edge.
    /// </summary>
    static Pixmap Cell(Sprite figure) => new Pixmap(CellWidth, CellHeight).Draw(figure, CellWidth / 2, CellHeight - BelowFeet);
}
