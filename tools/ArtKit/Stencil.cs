/*
 * Turns short texts into pixel pictures by way of two tables that are filled once and then only
 * read. Rows swaps a known name for its drawing, or takes the text as the drawing itself, and
 * splits it at the slashes. Solid.Put sizes its layer from those rows, the longest one giving the
 * width and their number the height. Colour then answers for a single letter.
 */
using static Larkmoor.ArtKit.Palette;

namespace Larkmoor.ArtKit;

/// <summary>
/// Small things drawn as rows of letters, parted by slashes: windows, doors, signs, marks. One letter is one pixel and
/// stands for the same ramp and tone everywhere; a point is empty.
/// </summary>
public static class Stencil
{
    /// <summary>
    /// Case matters: 'w' and 'W' are two tones of Wood, while 'a' is Orange and 'A' is Water. A
    /// letter entered twice raises no error here, the later entry simply wins, so check that a new
    /// one is free. Changing an entry recolours every stencil that uses the letter.
    /// </summary>
    static readonly Dictionary<char, (Ramp Ramp, int Tone)> colours = new()
    {
        ['#'] = (Ink, 0), ['i'] = (Ink, 2),
        ['k'] = (Wood, 0), ['w'] = (Wood, 2), ['W'] = (Wood, 3), ['V'] = (Wood, 4),
        ['g'] = (Glass, 1), ['G'] = (Glass, 3), ['H'] = (Glass, 5),
        ['c'] = (Cream, 2), ['C'] = (Cream, 4), ['Z'] = (Cream, 5),
        ['x'] = (White, 2), ['X'] = (White, 4), ['z'] = (White, 5), ['v'] = (White, 1),
        ['r'] = (Red, 2), ['R'] = (Red, 3), ['q'] = (Red, 4),
        ['d'] = (Yellow, 2), ['y'] = (Yellow, 3), ['Y'] = (Yellow, 4), ['n'] = (Yellow, 5),
        ['b'] = (Blue, 2), ['B'] = (Blue, 3), ['h'] = (Blue, 4),
        ['t'] = (Teal, 2), ['T'] = (Teal, 3),
        ['a'] = (Orange, 2), ['o'] = (Orange, 3), ['O'] = (Orange, 4),
        ['j'] = (Leaf, 1), ['l'] = (Leaf, 2), ['J'] = (Leaf, 3), ['L'] = (Leaf, 4),
        ['e'] = (Metal, 1), ['m'] = (Metal, 2), ['M'] = (Metal, 4),
        ['p'] = (Blossom, 3), ['P'] = (Blossom, 4), ['Q'] = (Blossom, 2),
        ['s'] = (Skin, 3), ['S'] = (Skin, 4), ['f'] = (Skin, 2),
        ['u'] = (Purple, 2), ['U'] = (Purple, 3),
        ['A'] = (Water, 3), ['D'] = (Water, 4), ['N'] = (Water, 2),
        ['F'] = (Green, 3), ['E'] = (Green, 2),
        ['K'] = (Stone, 3), ['I'] = (Stone, 2),
    };

    /// <summary>
    /// Rows run from top to bottom, and each letter is one pixel: "small window" has 5 rows of 6
    /// letters, so it becomes 6 wide and 5 high. The points in the last row of the curtains leave
    /// gaps in their hem. Letters used here need an entry in the colour table.
    /// </summary>
    static readonly Dictionary<string, string> named = new()
    {
        ["window"] = "kkkkkkk/kHGkGGk/kGGkGgk/kkkkkkk/kGGkGgk/kGgkggk/kkkkkkk/CCCCCCC",
        ["small window"] = "kkkkkk/kHGGGk/kHGGgk/kGGggk/kkkkkk",
        ["shop window"] = "kkkkkkkkkkkk/kHHGGkGGGGgk/kHGGGkGGGggk/kGGPPkoGTTgk/kGRPPkooTTgk/kkkkkkkkkkkk/VVVVVVVVVVVV",
        ["door"] = "kkkkkkkkkk/kVWWWWWWWk/kVkkkkkkWk/kVkHGGGkWk/kVkGGGgkWk/kVkGGggkWk/kVkkkkkkWk/kVWWWWWWWk/kVwwwwwwWk/kVwVVWWwYk/kVwVWWWwYk/kVwVWWWwWk/kVwVWWWwWk/kVwwwwwwWk/kVWWWWWWWk/kVWWWWWWWk/kwwwwwwwwk",
        ["glass door"] = "kkkkkkkkkk/kHGGkHGGGk/kHGGkHGGgk/kGGGkGGGgk/kGGGkGGggk/kGGMkMGggk/kGGMkMGggk/kGGgkGgggk/kGGgkGgggk/kGggkggggk/kGggkggggk/kMMMkMMMMk/kkkkkkkkkk",
        ["sliding door"] = "wwwwwwwwwwwww/wCCwCCwCCwCCw/wCCwCCwCCwCCw/wwwwwwwwwwwww/wCCwCCwCCwCCw/wCCwCCwCCwCCw/wwwwwwwwwwwww/wCCwCCwCCwCCw/wCCwCCwCCwCCw/wCCwCCwCCwCCw/wwwwwwwwwwwww/wVVVVVwVVVVVw/wVWWWVwVWWWVw/wVVVVVwVVVVVw/wwwwwwwwwwwww",
        ["red curtain"] = "rRRRrRRRrRRR/rRXRrXXRrXRR/rXXXrXRRrXXR/rRXRrXXRrXRR/rRRRrRRRrRRR/.RR..RR..RR.",
        ["blue curtain"] = "bBBBBBBBBBBb/bBBXXBBXXBBb/bXXBBXXBBXXb/bBBBBBBBBBBb/bBXXBBXXBBBb/.BBB.BBB.BBB",
        ["restaurant"] = "YYYYYYYYYYYYYYYY/YkYkYYXXXXYYkkYY/YkYkYXXxxXXYkkYY/YkkkYXxXXxXYkkYY/YYkYYXxXXxXYkkYY/YYkYYXXxxXXYYkYY/YYkYYYXXXXYYYkYY/YYkYYYYYYYYYYkYY/YYYYYYYYYYYYYYYY",
        ["bath"] = "XXXXXXXXXXX/XXrXXrXXrXX/XrXXrXXrXXX/XXrXXrXXrXX/XrXXrXXrXXX/XRXXXXXXXRX/XRRXXXXXRRX/XXRRRRRRRXX/XXXXXXXXXXX",
        ["notice board"] = "kkkkkkkk/kCCCCCCk/kCrCCtCk/kCCCCCCk/kCbbbbCk/kkkkkkkk",
        ["vent"] = "mmmmmmmm/mMMMMMMm/mmmmmmmm/mMMMMMMm/mmmmmmmm",
        ["back door"] = "kkkkkkkkk/kTTTTTTTk/kTtttttTk/kTtTTTtTk/kTtTTTtTk/kTtttttTk/kTTTTTYTk/kTTTTTTTk/kTtttttTk/kTtTTTtTk/kTtTTTtTk/kTtTTTtTk/kTtttttTk/kTTTTTTTk/kttttttttk",
    };

    /// <summary>
    /// A letter without an entry throws KeyNotFoundException. That includes the point, so empty
    /// pixels must be skipped before asking.
    /// </summary>
    public static (Ramp Ramp, int Tone) Colour(char letter) => colours[letter];

    /// <summary>The rows of a named stencil, or of the text itself.</summary>
    public static string[] Rows(string stencil) => named.GetValueOrDefault(stencil, stencil).Split('/');
}
