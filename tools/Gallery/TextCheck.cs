using form;
using game;
using vanto.nexa.form;
using vanto.nexa.type;
using vanto.nexa.ui;
using vanto.nexa.util;

namespace Larkmoor.Gallery;

/// <summary>Finds texts that are wider than their place.</summary>
public static class TextCheck
{
    /// <param name="frame">Draws the screens once.</param>
    public static IEnumerable<string> Find(Action frame)
    {
        var faults = new SortedSet<string>();
        var lines = new List<(string Text, RectF Place)>();
        TextWatch.Shrunk = (text, size, fittingSize) =>
        {
            // Letters of 10 dots may stand in for those of 12. Smaller ones look squeezed beside their neighbours.
            if (fittingSize * 6 < size * 5)
                faults.Add($"\"{Language.LT(text)}\" has no room in size {size}: it shrinks to {fittingSize}");
        };
        TextWatch.Cut = text => faults.Add($"\"{text}\" is cut off by its box");
        TextWatch.Drawn = (text, place, shown) =>
        {
            // Guests on the map may talk all at once.
            if (FormManagerBase.GetInstance().currentForm_ is null or GameForm || string.IsNullOrWhiteSpace(text))
                return;
            if (place.X < shown.X || place.X + place.Width > shown.X + shown.Width)
                faults.Add($"\"{text}\" is cut off");
            foreach (var other in lines)
                if (other.Text != text && Math.Abs(other.Place.Y - place.Y) < place.Height / 4 && other.Place.X < place.X + place.Width && place.X < other.Place.X + other.Place.Width)
                    faults.Add($"\"{text}\" and \"{other.Text}\" run into each other");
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
}
