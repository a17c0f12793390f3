/*
 * Makes the materials that colour a model's faces. Each method only binds its ramp and sizes and
 * returns a delegate; the renderer's Light runs it on a Hit that already holds the lit tone, the
 * side and the place on the surface. The delegate sets the ramp and may shift or replace the tone,
 * which can pass 0 or 5 because Ramp clamps it.
 */
using static Larkmoor.ArtKit.Noise;

namespace Larkmoor.ArtKit;

/// <summary>Surfaces of models. Seams are one tone darker than what they part, never more.</summary>
public static class Materials
{
    public static Material Plain(Ramp ramp, int lighter = 0) => (ref Hit h) =>
    {
        h.Ramp = ramp;
        h.Tone += lighter;
    };

    public static Material Siding(Ramp ramp, int step = 4) => (ref Hit h) =>
    {
        h.Ramp = ramp;
        if (h.Side != Side.Top && Wrap(Whole(h.V), step) == 0)
            h.Tone--;
    };

    public static Material Boards(Ramp ramp, int step = 4) => (ref Hit h) =>
    {
        h.Ramp = ramp;
        if (Wrap(Whole(h.Side == Side.Top ? h.Y : h.U), step) == 0)
            h.Tone--;
    };

    public static Material Brick(Ramp ramp) => (ref Hit h) =>
    {
        h.Ramp = ramp;
        int row = Whole(h.V);
        // Courses are 3 high, and odd ones move their upright joints by half a brick: row 1 has
        // them at U 0 and 6, row 4 at 3 and 9.
        if (h.Side != Side.Top && (Wrap(row, 3) == 0 || Wrap(Whole(h.U) + (row / 3 & 1) * 3, 6) == 0))
            h.Tone--;
    };

    public static Material RoofTiles(Ramp ramp, int row = 4, int column = 6) => (ref Hit h) =>
    {
        h.Ramp = ramp;
        int v = Whole(h.V), line = Wrap(v, row), place = Wrap(Whole(h.U) + (v / row & 1) * (column / 2), column);
        if (line == 0 || place == 0)
            h.Tone--;
        else if (line == row - 1 && h.Tone >= 4 && place == 1)
            h.Tone = 5;
    };

    public static Material Stripes(Ramp first, Ramp second, int width = 4) => (ref Hit h) =>
        h.Ramp = Wrap(Whole(h.U), width * 2) < width ? first : second;

    public static Material Paving(Ramp ramp, int size = 6) => (ref Hit h) =>
    {
        h.Ramp = ramp;
        if (h.Side != Side.Top)
            return;
        int a = Whole(h.X), b = Whole(h.Y);
        // Replaces the lit tone instead of shifting it. The hash takes the slab's number, so a
        // whole slab is light or not, about one in eight.
        h.Tone = Wrap(a, size) == 0 || Wrap(b, size) == 0 ? 2 : (Hash(a / size, b / size) & 7) == 0 ? 4 : 3;
    };
}
