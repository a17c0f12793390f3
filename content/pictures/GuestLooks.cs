/*
 * Describes how people look as Look records, and paints nothing itself. Head fills in hair, hat
 * and skin, Dressed fills in the clothes, and a complete figure needs one of each. With adds a
 * small drawing for the front and back of the head, and Band is a ready-made use of it. The arrays
 * of heads carry no names, so a head is known only by its place; the outfits carry the names of
 * their body pictures.
 */
namespace Larkmoor.Pictures;

/// <summary>Heads of all guests in the order of the guest table, and the clothes of each age group.</summary>
static class GuestLooks
{
    /// <summary>
    /// Colours left out arrive as null, because a ramp cannot be a default value in C#. They then
    /// become white for hat and trim and the usual skin tone for the face. Hair is the only thing
    /// that must be given.
    /// </summary>
    static Look Head(Ramp hair, string style = "short", string hat = "none", Ramp? colour = null, Ramp? trim = null, Ramp? skin = null, bool glasses = false) =>
        new() { Hair = hair, Style = style, Hat = hat, HatColour = colour ?? White, Trim = trim ?? White, Skin = skin ?? Palette.Skin, Glasses = glasses };

    /// <summary>
    /// Returns a changed copy and leaves the look it was called on as it was. Extra holds a single
    /// drawing, so a second call, or Band after With, replaces the first instead of adding to it.
    /// In the strings a slash begins the next row and a dot leaves a pixel free; x and y place the
    /// drawing.
    /// </summary>
    static Look With(this Look look, int x, int y, string front, string back = "") => look with { Extra = (x, y, front, back) };

    /// <summary>
    /// The star only holds the place for a colour letter. Band('R') turns the first into twelve R
    /// and the second into ten R with a free pixel at either end, so the ribbon is narrower at the
    /// back. Both are twelve characters long and share one offset.
    /// </summary>
    const string band = "************", bandBack = ".**********.";

    /// <summary>A ribbon round the forehead.</summary>
    static Look Band(this Look look, char colour) => look.With(-6, -22, band.Replace('*', colour), bandBack.Replace('*', colour));

    /// <summary>
    /// Six groups of eight, 48 heads in all. The number of a guest divided by 8 gives the group and
    /// the remainder the place in it: 17 is group 2, place 1, the fair-haired man with the white
    /// top hat. A head added or removed within a group shifts everyone after it, so replace heads
    /// in place.
    /// </summary>
    public static readonly Look[] Guests =
    [
        // boys
        Head(HairBrown, hat: "cap", colour: Red).With(1, -17, "CC"),
        Head(HairBlond, hat: "helmet", colour: Orange, trim: Yellow).With(-6, -27, "oo........oo/Oo........oO", "oo........oo/Oo........oO"),
        Head(HairBlack).With(-6, -22, "bbbkHGGkHGGk/bbbkGGGkGGGk/o.........../o...........", "bbbbbbbbbbbb/bbbbbbbbbbbb"),
        Head(HairBlond, "spiky").With(2, -16, "RXX/RR."),
        Head(HairBrown, hat: "sun", colour: Yellow, trim: Red).With(-2, -27, "jl/lj"),
        Head(HairRed, "spiky").Band('R'),
        Head(HairBlack).With(-6, -23, "......kYYk../iiiiiikYnkii", "............/iiiiiiiiiiii"),
        Head(HairBrown, hat: "helmet", colour: Metal),
        // girls
        Head(HairBrown, "pony").With(4, -20, "ww/wW/ww/RR", ""),
        Head(HairBlack, "bob", "sun", Blue, Yellow),
        Head(HairBlack, "bob").With(-5, -25, "Y.Y/.Y./Y.Y", ""),
        Head(HairBlond, "long").With(-6, -24, ".pyPRpyPRpy/PRpyPRpyPRpP", ".pyPRpyPRpy/PRpyPRpyPRpP"),
        Head(HairRed, "pony").With(-1, -16, "B....y/b....."),
        Head(HairBlack, "long", "beanie", Red, White).With(-6, -19, "......iiiiii/.........##./.........##.", ""),
        Head(HairBlack, "long").With(-6, -25, "uU.Uu/UuuuU", "...uU.Uu/...UuuuU"),
        Head(HairRed, "pony", "sun", Palette.Leaf, Yellow),
        // men
        Head(HairBrown, hat: "cap", colour: Blue, trim: Yellow).With(0, -16, "XXXXX/XXrXX"),
        Head(HairBlond, hat: "top", colour: White),
        Head(HairBlack, "beard", "sun", Yellow, Orange),
        Head(HairBrown, "old", "cap", Ink, Yellow).With(-1, -25, "yy"),
        Head(HairBrown, "beard", "sun", Wood, Cream),
        Head(HairBlack, "curly", glasses: true),
        Head(HairBlack, "bald", skin: Palette.Tan).Band('X'),
        Head(HairBrown, hat: "helmet", colour: Red, trim: Yellow).With(-1, -26, ".yy/yYy", ""),
        // women
        Head(HairBrown, "bun").With(-4, -27, "XXXXXXXX/XXXRRXXX/.XXRRXX.", "XXXXXXXX/XXXXXXXX"),
        Head(HairBlond, "bob", "top", Blossom, White),
        Head(HairBrown, "bob", "cap", White, Blue),
        Head(HairRed, "bun").With(-6, -24, "YYYYYR", "...YYYYYR"),
        Head(HairBrown, "pony").Band('L'),
        Head(HairBlack, "bob", "beanie", Purple, Yellow),
        Head(HairBlack, "pony", skin: Palette.Tan).Band('R'),
        Head(HairBlack, "bob").With(-3, -19, "########/..##.##."),
        // gentlemen
        Head(HairGrey, "beard", "cap", Blue, Yellow),
        Head(HairGrey, "bald").With(3, -15, "www/.ww"),
        Head(HairGrey, "old", "cap", Wood, Cream),
        Head(HairGrey, "old", "top", Red, Yellow),
        Head(HairGrey, "short", "sun", Sand, Orange),
        Head(HairGrey).Band('X'),
        Head(HairGrey, "old", "helmet", Cream),
        Head(HairGrey, "short", "top", Ink, Red, glasses: true),
        // ladies
        Head(HairGrey, "bun").With(-6, -22, "pppppppppppp", ".pppppppppp."),
        Head(HairGrey, "bun", glasses: true).With(-6, -24, "RRRRRy", ""),
        Head(HairGrey, "bun").With(-1, -25, "pP.Pp/.PyP./pP.Pp", ""),
        Head(HairGrey, "curly", "beanie", White, Red),
        Head(HairGrey, "bob", "sun", Blossom, White),
        Head(HairGrey, hat: "helmet", colour: Water),
        Head(HairBlond, "curly").With(-4, -27, "y..yy..y/yYyRRyYy/yyyyyyyy", "y..yy..y/yYyyyyYy"),
        Head(HairGrey, "bob", "sun", Purple, Yellow, glasses: true),
    ];

    /// <summary>Seven who are not quite people: ball, sheep, mowing robot, fairy, surfer, pig baron, ghost.</summary>
    public static readonly Look[] Specials =
    [
        Head(White, "bald", skin: White).With(-4, -27, "..L..L/..lLlL./...x..x./.x..x.../...x..x.", "..L..L/..lLlL./...x..x./.x..x..x/...x..x."),
        Head(White, "curly", skin: Palette.Tan).With(-7, -21, "ff/.f", "ff.........ff"),
        Head(Metal, "bald", skin: Metal).With(-6, -27, "......R...../.....mm...../..MMMMMMMM../............/............/............/............/............/....##kkkkk#/....#YYkkYY#/....#YYkkYY#/....########", "......R...../.....mm....."),
        Head(Palette.Leaf, "long").With(-6, -25, ".RyPRyPRyPR./LlLlLlLlLlLl", ".RyPRyPRyPR./LlLlLlLlLlLl"),
        Head(HairBlond, "long", skin: Palette.Tan).With(-6, -24, "............/.....pP...../....PyPp....", ""),
        Head(Blossom, "bald", "top", Ink, Red, Blossom).With(0, -17, "PPPP/PrPr"),
        Head(White, "long", skin: Glass).With(-3, -25, ".Yy/YyY", ""),
    ];

    /// <summary>
    /// Six heads, as many as there are RIVAL outfits below. The array counts from 0 while the
    /// outfit names count from 1, so mind the step of one when matching them.
    /// </summary>
    public static readonly Look[] Rivals =
    [
        Head(HairBlond, "long").Band('T'),
        Head(White, "bob", "sun", Purple, Ink),
        Head(HairGrey, "curly", glasses: true),
        Head(HairRed, "spiky").With(-5, -24, "Y.Y/.Y./Y.Y"),
        Head(HairGrey, "bun", glasses: true).Band('m'),
        Head(HairBlond, "beard").With(-5, -27, "y.y.yy.y.y/yYyYyyYyYy/yLyyRRyyLy", "y.y.yy.y.y/yYyYyyYyYy/yyyyyyyyyy"),
    ];

    /// <summary>
    /// Both have brown hair and no hat, and differ only in style: the man has the default short
    /// hair, the woman long.
    /// </summary>
    public static readonly Look OwnerMan = Head(HairBrown), OwnerWoman = Head(HairBrown, "long");

    /// <summary>
    /// Trim is the one property that Head sets as well: there it belongs to the hat, here to the
    /// clothes. Whoever joins a head and an outfit has to decide which of the two counts. Vest,
    /// skirt and shorts are independent switches; GENE5_3 has both vest and skirt. The last outfit,
    /// HERO, does not come from here: it takes the look of WindowCharacters.OwnerMan, not the
    /// OwnerMan of this class, so a change to the field above does not reach it directly.
    /// </summary>
    static Look Dressed(Ramp shirt, Ramp legs, Ramp shoes, Ramp? trim = null, bool vest = false, bool skirt = false, bool shorts = false) =>
        new() { Shirt = shirt, Legs = legs, Shoes = shoes, Trim = trim ?? White, Vest = vest, Skirt = skirt, Shorts = shorts };

    /// <summary>Three outfits for each age group, in the order of the body pictures.</summary>
    public static readonly (string Name, Look Look)[] Outfits =
    [
        ("GENE0_1", Dressed(Red, Blue, White, shorts: true)), ("GENE0_2", Dressed(Orange, Palette.Leaf, White, Yellow, shorts: true)), ("GENE0_3", Dressed(Blue, Cream, Red, Yellow, shorts: true)),
        ("GENE1_1", Dressed(Blossom, White, Red, skirt: true)), ("GENE1_2", Dressed(White, Blue, Red, Red, skirt: true)), ("GENE1_3", Dressed(Purple, Yellow, White, skirt: true)),
        ("GENE2_1", Dressed(Blue, Cream, White)), ("GENE2_2", Dressed(White, Blue, Wood, Red)), ("GENE2_3", Dressed(Yellow, Palette.Leaf, Wood)),
        ("GENE3_1", Dressed(White, Blossom, Red, Blossom, skirt: true)), ("GENE3_2", Dressed(Teal, White, White)), ("GENE3_3", Dressed(Red, Purple, Wood, Yellow, skirt: true)),
        ("GENE4_1", Dressed(Teal, Metal, Wood, vest: true)), ("GENE4_2", Dressed(Wood, Cream, Ink, vest: true)), ("GENE4_3", Dressed(Blue, Metal, White, Yellow, vest: true)),
        ("GENE5_1", Dressed(Purple, Purple, White, skirt: true)), ("GENE5_2", Dressed(Palette.Leaf, Cream, Wood, skirt: true)), ("GENE5_3", Dressed(Blossom, Wood, Wood, White, vest: true, skirt: true)),
        ("RIVAL1", Dressed(Teal, White, Yellow, Yellow)), ("RIVAL2", Dressed(Purple, Ink, Ink, Metal, vest: true)), ("RIVAL3", Dressed(White, Palette.Leaf, Wood, Teal, vest: true)),
        ("RIVAL4", Dressed(Yellow, Red, White, Red)), ("RIVAL5", Dressed(Metal, Wood, Ink, Red, skirt: true)), ("RIVAL6", Dressed(Palette.Leaf, White, Yellow, Yellow, vest: true)),
        ("HERO", WindowCharacters.OwnerMan),
    ];
}
