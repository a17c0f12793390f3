/*
 * Compares a picture with its registry row and the palette, and yields a sentence for each kind of
 * fault, or nothing when it fits.
 */
using Larkmoor.ArtKit;

namespace Larkmoor.Gallery;

/// <summary>What makes a picture look foreign among the others.</summary>
static class PaletteCheck
{
    static readonly HashSet<uint> colours = [.. Palette.All.SelectMany(ramp => Enumerable.Range(0, 6).Select(tone => ramp[tone]))];

    public static IEnumerable<string> Faults(RegistryRow row, Pixmap picture)
    {
        if (picture.Width != row.Width || picture.Height != row.Height)
            yield return $"is {picture.Width} x {picture.Height}, not {row.Width} x {row.Height}";
        // A fully transparent picture is accepted if its description says blank, empty or nothing.
        if (picture.Pixels.All(c => c >> 24 == 0) && !row.Shows.Contains("blank") && !row.Shows.Contains("empty") && !row.Shows.Contains("nothing"))
            yield return "is empty";
        // Opaque pixels must match a palette tone exactly, and half-transparent ones must equal
        // Palette.Shadow.
        int strange = picture.Pixels.Count(c => c >> 24 == 255 && !colours.Contains(c));
        int soft = picture.Pixels.Count(c => c >> 24 is not (0 or 255) && c != Palette.Shadow);
        if (strange + soft > 0)
            yield return $"{strange} pixels off the palette, {soft} half-transparent";
    }
}
