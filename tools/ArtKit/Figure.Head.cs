/*
 * Draws a figure's head into a layer, seen from the front or from behind. DrawHead picks a skull
 * by hair style, lays further hair over it, then beard, face, hat and extra, so the order of the
 * calls decides what covers what. Art turns stencil letters into single pixels by way of Colour,
 * which takes hair, skin and hat colours from the Look. DrawFace repaints pixels of the finished
 * front by fixed rows and columns, so stencils and face must stay aligned.
 */
using static Larkmoor.ArtKit.Palette;

namespace Larkmoor.ArtKit;

/// <summary>Heads are stencils of 12 x 12: any model this small turns to mush.</summary>
public sealed partial class Figure
{
    /// <summary>
    /// Rows are parted by "/", and a dot leaves the pixel as it was. Eyes sit in rows 7 and 8 at
    /// columns 6 and 9, counted from 0; baldFront and the front hair of "bob" keep to this, because
    /// DrawFace relies on it.
    /// </summary>
    const string front = "...DDDDDD.../.DDhHHHhhDD./.DhHGHHhhhhD/DdhHHhhhhhhD/DdhhhhhshhsD/DdhhsshssssT/DqdtSSSSSSST/DqdsSSeSSeST/.DtsSSeSSeST/.DTtSrSSSSrT/..TTtssssST./....TTTTTT..";
    const string behind = "...DDDDDD.../.DDhHHHhhDD./DhhHGHHhhhhD/DhHHHhhhhhhD/DhHHhhhhhhhD/DhhhhhhhhhdD/DhhhhhhhhhdD/DdhhhhhhhdsT/DqdhhhhhdtsT/.DqdhdhddtT./..DDqdqddTT../....DTttT...";
    const string baldFront = "...TTTTTT.../.TTsSSSssTT./.TsSSSSssssT/TtsSSSsssssT/TtssssssssST/TttssssssssT/TqdtSSSSSSST/TqdsSSeSSeST/.DtsSSeSSeST/.DTtSrSSSSrT/..TTtssssST./....TTTTTT..";
    const string baldBehind = "...TTTTTT.../.TTsSSSssTT./TssSSSSssssT/TsSSSssssssT/TsSSsssssssT/TsssssssssdT/DhhsssssshdD/DdhhhhhhhdsT/DqdhhhhhdtsT/.DqdhdhddtT./..DDqdqddTT../....DTttT...";

    /// <summary>
    /// X is the hat's left edge on the scale where the skull covers -6 to 5. "sun" is 14 wide and
    /// starts at -7, so its brim stands out by one pixel on both sides.
    /// </summary>
    static readonly Dictionary<string, (string Front, string Back, int X)> hats = new()
    {
        ["cap"] = ("...XXXXXX.../.XXcCCCccXX./.XcCKCCccccX/XxcCCccccccXX/XxccccccxccCX/XxxXXXXXXXXXX", "...XXXXXX.../.XXcCCCccXX./XccCKCCccccX/XcCCCccccccX/XcCcccccccxX/XxccccccccxX/.XXbbbbbbXX.", -6),
        ["sun"] = ("....XXXXXX..../...XcCKCCcX.../...XbbbbbbX.../.XXccccccccXX./XcCCCcccccccCX/XXxxxxxxxxxxXX/..XXXXXXXXXX..", "....XXXXXX..../...XcCKCCcX.../...XbbbbbbX.../.XXccccccccXX./XcCCCcccccccCX/XXxxxxxxxxxxXX/..XXXXXXXXXX..", -7),
        ["visor"] = ("............/............/............/XcCCCccccccXX/XxcccccccccCX/.XXXXXXXXXXXX", "............/............/............/XcCCCccccccX/XxccccccccxX/.XXXXXXXXXX.", -6),
        ["top"] = ("..XXXXXXXX../.XcCKCccccX./.XcCCCccccX./.XbbbbbbbbX./XcCCCccccccX/XXXXXXXXXXXX", "..XXXXXXXX../.XcCKCccccX./.XcCCCccccX./.XbbbbbbbbX./XcCCCccccccX/XXXXXXXXXXXX", -6),
        ["beanie"] = ("....XbbX..../..XXcbbcXXX./.XcCCCcccccX/XxcCKCCccccxX/XbbbbbbbbbbbX/.XXXXXXXXXXX.", "....XbbX..../..XXcbbcXXX./.XcCCCcccccX/XxcCKCCccccxX/XbbbbbbbbbbbX/.XXXXXXXXXXX.", -6),
        ["helmet"] = ("...XXXXXX.../.XXCCKCccXX./.XCCKCCccccX/XxCCCcccccccX/XxcccccccccxX/XXXXXXXXXXXXX", "...XXXXXX.../.XXCCKCccXX./XCCCKCCccccX/XCCCccccccccX/XxcccccccccxX/.XXXXXXXXXXX.", -6),
    };

    /// <summary>The head with hair, hat and face, in the figure's box. It keeps within 14 x 14, the size of a guest's head picture.</summary>
    public static Layer DrawHead(Look k, bool back, Face face = Face.Normal)
    {
        // The skull's top left corner. DrawFace repeats both numbers, so they have to change
        // together.
        const int x = -6, y = -26;
        var head = Empty;
        // Only "bald" has skulls of its own; the other styles build on the common hair.
        string skull = k.Style == "bald" ? back ? baldBehind : baldFront : back ? behind : front;
        switch (k.Style)
        {
            // Has to stand before the plain "pony", which would match both views. From behind the
            // tail hangs down the middle, from the front it shows at the left edge.
            case "pony" when back:
                Art(head, x, y, skull, k);
                Art(head, -3, -20, ".DDD./DhHhD/DhHhD/DdhhD/DdhdD/.DhD./..D..", k);
                break;
            case "pony":
                Art(head, x, y, skull, k);
                Art(head, x - 1, y + 5, ".DD/DhH/DhH/DhH/DdD/.D.", k);
                break;
            case "bob":
            case "long":
                Art(head, x, y, skull, k);
                // Replaces the skull from row 6 down, so the front version has to draw eyes and
                // cheeks again.
                Art(head, x, y + 6, back ? "DhhhhhhhhhhD/DhhhhhhhhhdD/DdhhhhhhhhdD/DdhhhhhhhddD/.DhdhhdhhdD./..DDDDDDDD.." : "DhhtSSSSSSST/DhhsSSeSSeST/DhhsSSeSSeST/DdhtSrSSSSrT/DdhdtssssstT/.DDDDTTTTTT.", k);
                // Starts on the last row of the "bob" piece and paints over its lower hair edge,
                // so the hair runs on without a seam.
                if (k.Style == "long")
                    Art(head, x, y + 11, back ? "DdhhhhhhhhdD/DdhhdhhdhhdD/.DhdhhdhhdD./..DDDDDDDD.." : "DdhhD/DdhdD/.DhdD/..DD.", k);
                break;
            case "bun":
                Art(head, x, y, skull, k);
                Art(head, back ? -3 : -7, y - 1, ".DDDD./DhGHhD/DhhhdD/.DDDD.", k);
                break;
            case "curly":
                Art(head, x, y, skull, k);
                Art(head, x - 1, y - 1, "...DDD.DDDD.../..DhHhDhHHhD../.DhHhhdhhHhhD./DhhdhhhhdhhdhD/DhHhhdhhhhhhhD/DhhhdhhdhhdhD./DhdhhD......../DhhhD........./.DhhD........./..DD..........", k);
                break;
            case "spiky":
                Art(head, x, y, skull, k);
                Art(head, x - 1, y - 1, "....D..D..D.../..DDhDDhDDhD../.DhhHhhHhhhhhD/DDhHHhhhhhhhD.", k);
                break;
            default:
                Art(head, x, y, skull, k);
                break;
        }
        // Beards come before the face, so that a mouth from DrawFace stays visible on top of them.
        if (!back)
        {
            if (k.Style == "old")
                Art(head, -2, -17, "HGGhGGH/dH.d.Hd", k);
            else if (k.Style == "beard")
                Art(head, x + 2, y + 9, "hGHHHHHHH./dHHHrrHHHh/.DhHHHHHhD/..DDhHhDD./....DDD...", k);
            DrawFace(head, k, face);
        }
        if (k.Hat != "none")
        {
            // Hats start one row above the skull. Names other than "none" must be in the table, or
            // the lookup throws.
            var hat = hats[k.Hat];
            Art(head, hat.X, y - 1, back ? hat.Back : hat.Front, k);
        }
        if (k.Extra is { } extra)
            head.Art(FootX + extra.X, FootY + extra.Y, back ? extra.Back : extra.Front);
        return head;
    }

    /// <summary>
    /// Alters the open-eyed face already in the stencil; Face.Normal has no case and leaves it as
    /// it is. Skin wipes one row of both eyes with the tone of the letter S.
    /// </summary>
    static void DrawFace(Layer head, Look k, Face face)
    {
        const int x = -6, y = -26;
        void Skin(int row) => Both(row, 6, 9, k.Skin, 4);
        void Both(int row, int a, int b, Ramp ramp, int tone)
        {
            Box(head, x + a, y + row, 1, 1, ramp, tone);
            Box(head, x + b, y + row, 1, 1, ramp, tone);
        }

        switch (face)
        {
            case Face.Talking:
                Box(head, x + 7, y + 10, 2, 1, Red, 1);
                break;
            case Face.Smiling:
                // With the lower eye row moved outwards to columns 5 and 10, and the upper one
                // left at 6 and 9, the eyes become arches.
                Skin(8);
                Both(8, 5, 10, Ink, 0);
                Box(head, x + 7, y + 9, 2, 1, Red, 2);
                Box(head, x + 7, y + 10, 2, 1, Red, 4);
                break;
            case Face.Asleep:
                // Here the upper row goes and the lower one is widened, which leaves flat, closed
                // lids.
                Skin(7);
                Both(8, 5, 10, Ink, 0);
                break;
            case Face.Surprised:
                // Adds a third row above the two of the stencil, for wide eyes.
                Both(6, 6, 9, Ink, 0);
                Box(head, x + 7, y + 10, 1, 1, Red, 0);
                break;
            case Face.Crying:
                Skin(7);
                Both(8, 5, 10, Ink, 0);
                Both(9, 6, 10, Water, 4);
                Both(10, 6, 10, Water, 3);
                Box(head, x + 8, y + 10, 1, 1, Red, 1);
                break;
        }
        if (k.Glasses)
        {
            // The glass stands on either side of the eye columns 6 and 9, which stay visible.
            // Being drawn last, it covers the outer lid pixels at 5 and 10 in row 8.
            Box(head, x + 5, y + 6, 6, 1, Ink, 1);
            foreach (int column in new[] { 5, 7, 8, 10 })
                Box(head, x + column, y + 7, 1, 2, Glass, 5);
        }
    }

    /// <summary>
    /// Letter i of row j lands at x + i, y + j: the G in row 2, column 4 of the front skull goes to
    /// -2, -24 in hair tone 5. Rows may differ in length. A letter unknown to Colour is skipped
    /// like a dot, so a slip in a stencil leaves a hole and raises no error.
    /// </summary>
    static void Art(Layer layer, int x, int y, string stencil, Look k)
    {
        string[] rows = stencil.Split('/');
        for (int j = 0; j < rows.Length; j++)
            for (int i = 0; i < rows[j].Length; i++)
                if (Colour(rows[j][i], k) is { } colour)
                    Box(layer, x + i, y + j, 1, 1, colour.Ramp, colour.Tone);
    }

    /// <summary>Letters of the head stencils: D q d h H G hair, T u t s S skin, X x c C K hat, b its trim.</summary>
    static (Ramp Ramp, int Tone)? Colour(char letter, Look k) => letter switch
    {
        'D' => (k.Hair, 0), 'q' => (k.Hair, 1), 'd' => (k.Hair, 2), 'h' => (k.Hair, 3), 'H' => (k.Hair, 4), 'G' => (k.Hair, 5),
        'T' => (k.Skin, 0), 'u' => (k.Skin, 1), 't' => (k.Skin, 2), 's' => (k.Skin, 3), 'S' => (k.Skin, 4),
        'X' => (k.HatColour, 0), 'x' => (k.HatColour, 2), 'c' => (k.HatColour, 3), 'C' => (k.HatColour, 4), 'K' => (k.HatColour, 5),
        'b' => (k.Trim, 3), 'e' => (Ink, 0), 'r' => (Red, 4), _ => null,
    };
}
