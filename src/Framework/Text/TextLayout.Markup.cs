using System.Globalization;
using System.Text.RegularExpressions;

namespace vanto.nexa.ui;

// The tags of texts. One that is not known, or not closed, is text and drawn as it stands.
partial class TextLayout
{
    /// <summary>Longer tags are none.</summary>
    const int LongestTag = 33;

    /// <summary>In the order of <see cref="Tag"/>. Those with "=" have a value behind it.</summary>
    static readonly string[] TAG =
    [
        "<co=>", "</co>", "<si=>", "</si>", "<st=>", "</st>", "<bl=>", "</bl>", "<po=>", "<pic=>", "<bo=>", "</bo>", "<btn=>",
        "<ff>", "<kr=>", "<em>", "</em>", "<ruby=>", "</ruby>",
    ];

    enum Tag
    {
        None = -1,
        Color, EndColor,
        Size, EndSize,
        Style, EndStyle,
        Blink, EndBlink,
        Position,
        Picture,
        Border, EndBorder,
        Button,
        PageFeed,
        KoreanParticle,
        Emphasis, EndEmphasis,
        Ruby, EndRuby,
    }

    /// <param name="run">From "&lt;" to "&gt;".</param>
    static Tag FindTag(ReadOnlySpan<char> run, out string value)
    {
        var equals = run.IndexOf('=');
        value = equals < 0 ? "" : run[(equals + 1)..^1].ToString();
        for (var i = 0; i < TAG.Length; i++)
            if (run.SequenceEqual(TAG[i]) || equals >= 0 && TAG[i].AsSpan(0, TAG[i].Length - 1).SequenceEqual(run[..(equals + 1)]))
                return (Tag)i;
        return Tag.None;
    }

    /// <summary>0 for what is no number.</summary>
    static int ReadNumber(string value) => int.TryParse(value, CultureInfo.InvariantCulture, out var number) ? number : 0;

    /// <summary>RRGGBB in hexadecimal, or three decimals with commas. Anything else is black.</summary>
    static int ReadColor(string value)
    {
        if (!int.TryParse(value, NumberStyles.AllowHexSpecifier, CultureInfo.InvariantCulture, out var color) || color == 0)
        {
            var channels = value.Contains(',') ? value.Split(',') : [];
            int Channel(int i) => i < channels.Length ? ReadNumber(channels[i]) & 0xFF : 0;
            color = Channel(0) << 16 | Channel(1) << 8 | Channel(2);
        }
        return BLACK | color & 0xFFFFFF;
    }

    [GeneratedRegex("</?(co|si|st|bl|po|pic|bo|br)(=[a-zA-Z0-9-+,]+)?>")]
    private static partial Regex AnyTag { get; }

    [GeneratedRegex("<(po=[a-zA-Z0-9]+|/po)>")]
    private static partial Regex PositionTag { get; }

    [GeneratedRegex("<(co=[a-zA-Z0-9,]+|/co)>")]
    private static partial Regex ColorTag { get; }

    public static string RemoveTag(string text) => text == null ? null : AnyTag.Replace(text, "");
    public static string RemovePositionTag(string text) => text == null ? null : PositionTag.Replace(text, "");

    /// <summary>Outlines and shadows ask for the same texts in every frame.</summary>
    static readonly Dictionary<string, string> withoutColors = [];

    public static string RemoveColorTag(string text)
    {
        const int MostTexts = 500;
        if (text == null || !text.Contains("co"))
            return text;
        if (withoutColors.TryGetValue(text, out var plain))
            return plain;
        if (withoutColors.Count == MostTexts)
            withoutColors.Clear();
        return withoutColors[text] = ColorTag.Replace(text, "");
    }

    /// <summary>Page feeds stand in lines of their own. At the beginning, at the end and behind another one they mean nothing.</summary>
    static string WithPageFeedsInLines(string text)
    {
        if (!text.Contains("<ff>", StringComparison.OrdinalIgnoreCase))
            return text;
        var pages = text.Split(["<ff>", "<FF>"], StringSplitOptions.RemoveEmptyEntries);
        for (var i = 0; i < pages.Length; i++)
        {
            if (i > 0 && !pages[i].StartsWith('\n') && !pages[i].StartsWith("<br>", StringComparison.OrdinalIgnoreCase))
                pages[i] = "<br>" + pages[i];
            if (i < pages.Length - 1 && !pages[i].EndsWith('\n') && !pages[i].EndsWith("<br>", StringComparison.OrdinalIgnoreCase))
                pages[i] += "<br>";
        }
        return string.Join("<ff>", pages);
    }

    /// <summary>Korean particles depend on how the word before them ends.</summary>
    /// <param name="before">Last character of the word; 0 without one.</param>
    static string GetKoreanParticle(int particle, char before)
    {
        var endsInConsonant = before switch
        {
            >= '\uAC00' and <= '\uD7A3' => (before - '\uAC00') % 28 > 0,
            // As these digits are spoken.
            >= '2' and <= '9' => before is '3' or '6' or '7' or '8',
            _ => true,
        };
        return particle switch
        {
            0 => endsInConsonant ? "은" : "는",
            1 => endsInConsonant ? "이" : "가",
            2 => endsInConsonant ? "을" : "를",
            3 => endsInConsonant ? "으로" : "로",
            4 => endsInConsonant ? "과" : "와",
            _ => "",
        };
    }
}
