using form;
using game;
using main;
using vanto.nexa.form;
using vanto.nexa.type;
using vanto.nexa.ui;
using vanto.nexa.util;

namespace Larkmoor.Helpers;

/// <summary>Finds texts that are wider than their place, or in the wrong language.</summary>
public static class TextCheck
{
    /// <param name="frame">Draws the screens once.</param>
    public static IEnumerable<string> Find(Action frame)
    {
        var faults = new SortedSet<string>();
        var lines = new List<(string Text, RectF Place)>();
        // How much smaller a text got than it was meant.
        var shrunk = new Dictionary<string, float>();
        TextWatch.Shrunk = (text, size, fittingSize) =>
        {
            shrunk[Language.LT(text)] = (float)size / fittingSize;
            // Letters of 10 dots may stand in for those of 12. Smaller ones look squeezed beside their neighbours.
            // Below 8, dots are finer than those of the pictures and digits beside them.
            if (fittingSize * 6 < size * 5 || fittingSize < 8 && size >= 8)
                faults.Add($"\"{Language.LT(text)}\" has no room in size {size}: it shrinks to {fittingSize}");
        };
        TextWatch.Cut = text => faults.Add($"\"{text}\" is cut off by its box");
        TextWatch.Drawn = (text, place, shown) =>
        {
            // Guests on the map may talk all at once.
            if (FormManagerBase.GetInstance().currentForm_ is null or GameForm || string.IsNullOrWhiteSpace(text))
                return;
            if (!Language.Japanese() && text.Any(letter => letter is >= 'ぁ' and <= 'ヺ' or >= '一' and <= '龥' or >= 'ｦ' and <= 'ﾝ'))
                faults.Add($"\"{text}\" is still Japanese");
            if (place.X < shown.X || place.X + place.Width > shown.X + shown.Width)
                faults.Add($"\"{text}\" is cut off");
            foreach (var (otherText, other) in lines)
            {
                var shared = Math.Min(place.X + place.Width, other.X + other.Width) - Math.Max(place.X, other.X);
                // Outlines are the same text, and parts of a line may share a dot.
                if (otherText != text && Math.Abs(other.Y - place.Y) < place.Height / 8 && shared > place.Height / 8)
                    faults.Add($"\"{text}\" and \"{otherText}\" run into each other");
                if (AreRowsOfAList(place, other) && place.Height != other.Height
                    && Math.Abs(place.Height * shrunk.GetValueOrDefault(text, 1) - other.Height * shrunk.GetValueOrDefault(otherText, 1)) < 0.1f)
                    faults.Add($"\"{text}\" and \"{otherText}\" stand in one list in two sizes");
            }
            lines.Add((text, place));
        };
        try
        {
            frame();
        }
        finally
        {
            (TextWatch.Shrunk, TextWatch.Cut, TextWatch.Drawn) = (null, null, null);
        }
        return faults;
    }

    /// <summary>One stands below the other, and they begin, end or have their middle at the same place.</summary>
    static bool AreRowsOfAList(RectF a, RectF b)
    {
        var (pitch, left, right) = (Math.Abs(a.Y - b.Y), a.X - b.X, a.X + a.Width - b.X - b.Width);
        return pitch > a.Height && pitch < 2 * Math.Max(a.Height, b.Height)
            && Math.Min(Math.Abs(left + right) / 2, Math.Min(Math.Abs(left), Math.Abs(right))) < a.Height / 12;
    }
}
