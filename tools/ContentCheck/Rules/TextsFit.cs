using System.Text.RegularExpressions;
using data;
using Larkmoor.Host;

namespace Larkmoor.ContentCheck.Rules;

/// <summary>
/// Texts shrink until they fit their place. These sizes are the smallest that a player reads with pleasure; names stay at
/// full size.
/// </summary>
sealed partial class TextsFit : IRule
{
    const int FullSize = 12, SmallSize = 8;

    /// <summary>Pixels of a unit, as in a window of 1280 x 720.</summary>
    const int Scale = 3;

    [GeneratedRegex("<pic=[^>]*>")]
    private static partial Regex Picture { get; }

    [GeneratedRegex("<[^>]*>")]
    private static partial Regex Tag { get; }

    public IEnumerable<Fault> Check(Content content)
    {
        // A machine without the game's letters builds it all the same.
        return Typeface.Load("default-ja") is { } japanese && Typeface.Load("default") is { } latin
            ? Check(content.Japanese, japanese).Concat(Check(content.English, latin)).Concat(Check(content.German, latin)) : [];
    }

    static IEnumerable<Fault> Check(Tables t, Typeface letters)
    {
        return t.Unreadable.Count > 0 ? [] :
        [
            .. Fit(t.Facilities, row => row.name_, 80, FullSize), .. Fit(t.Facilities, row => row.explain_, 170, SmallSize),
            .. Fit(t.Guests, row => row.xls_name_, 96, FullSize),
            .. Fit(t.Items, row => row.name_, 96, FullSize),
            .. Fit(t.Features, row => row.name_, 85, FullSize),
            .. Fit(t.Combinations, row => row.name_, 117, FullSize),
            .. Fit(t.Campaigns, row => row.name_, 117, FullSize),
            .. Fit(t.Circles, row => row.name_, 117, FullSize),
            .. Fit(t.Competitions, row => row.name_, 100, FullSize),
            .. Fit(t.Ages, row => row.name_, 40, 10),
            .. Fit(t.Hints, row => row.explain_, 194, SmallSize),
            .. Fit(t.Manual, row => row.text_.Replace("<br>", "\n"), 174, FullSize),
            .. Fit(t.Popups, row => row.str_, 191, FullSize),
            .. FitPages("talk.txt", t.Talks, '\t', 4, 171, 4), .. FitPages("evtmsgs.txt", t.Messages, '&', 1, 182, 3),
        ];

        IEnumerable<Fault> Fit<T>(Table<T> table, Func<T, string> get, int room, int size) where T : BaseData =>
            from row in table.Rows
            let width = Width(get(row), size)
            where width > room
            select table.Fault(row, $"\"{get(row).ReplaceLineEndings(" ")}\" is {width} wide, and has {room}");

        // Faults name the record in place of the line.
        IEnumerable<Fault> FitPages(string file, string[] records, char separator, int first, int room, int lines) =>
            from record in records.Index()
            from page in record.Item.Split(separator).Skip(first)
            let needed = page.Replace("<br>", "\n").Split('\n').Sum(line => CountLines(line, room))
            where needed > lines
            select new Fault(file, record.Index + 1, $"\"{page.ReplaceLineEndings(" ")}\" needs {needed} lines, and has {lines}");

        // Between words, or anywhere in a text without any.
        int CountLines(string text, int room)
        {
            var (lines, used) = (1, 0);
            foreach (string word in text.Split(' '))
            {
                int width = Width(word, FullSize);
                if (used > 0 && used + width > room)
                    (lines, used) = (lines + 1, 0);
                for (used += width; used > room; used -= room)
                    lines++;
                used += Width(" ", FullSize);
            }
            return lines;
        }

        // What is filled in later counts nothing.
        int Width(string text, int size) => (int)Math.Ceiling(letters.Measure(Tag.Replace(Picture.Replace(text, "絵"), ""), size * Scale) / Scale);
    }
}
