namespace Larkmoor.ArtKit;

/// <summary>
/// Round, fat capitals for logos and signs of any size. A letter is a few strokes on a grid 4 wide and 6 high; the
/// pen's width does the rest.
/// </summary>
public static class BigLetters
{
    // Points as digit pairs xy, strokes parted by blanks.
    static readonly Dictionary<char, string> strokes = new()
    {
        ['A'] = "060210304246 0444", ['B'] = "06003041423303 033344453606", ['C'] = "4130100105163645", ['D'] = "06003041453606",
        ['E'] = "40000646 0333", ['F'] = "400006 0333", ['G'] = "41301001051636454323", ['H'] = "0006 4046 0343",
        ['I'] = "0006", ['J'] = "4045361605", ['K'] = "0006 4003 0346", ['L'] = "000646",
        ['M'] = "0600234046", ['N'] = "06004640", ['O'] = "103041453616050110", ['P'] = "06003041423303",
        ['Q'] = "103041453616050110 3446", ['R'] = "06003041423303 2346", ['S'] = "413010010213334445361605", ['T'] = "0040 2026",
        ['U'] = "000516364540", ['V'] = "002640", ['W'] = "0016233640", ['X'] = "0046 4006",
        ['Y'] = "002340 2326", ['Z'] = "00400646", ['!'] = "0004 0606",
    };

    static double Advance(char c) => c is 'I' or '!' ? 0 : c == ' ' ? 2 : 4;

    /// <summary>Width in pixels; one grid step is <paramref name="unit"/> pixels wide.</summary>
    public static double Width(string text, double unit, double pen, double gap = 1) =>
        text.Sum(c => Advance(c) * unit + (c == ' ' ? 0 : 2 * pen + gap)) - gap;

    /// <summary>The shapes of all letters with their left ends, the first letter's box beginning at x, y.</summary>
    public static IEnumerable<(Shape Shape, double X, double Width)> Layout(string text, double x, double y, double unitX, double unitY, double pen, double gap = 1)
    {
        foreach (char c in text)
        {
            double width = Advance(c) * unitX + (c == ' ' ? 0 : 2 * pen);
            if (c != ' ')
                yield return (Letter(c, x + pen, y + pen, unitX, unitY, pen), x, width);
            x += width + (c == ' ' ? 0 : gap);
        }
    }

    static Shape Letter(char c, double x, double y, double unitX, double unitY, double pen)
    {
        Shape? all = null;
        foreach (string stroke in strokes[c].Split(' '))
        {
            var points = new double[stroke.Length / 2 * 2];
            for (int i = 0; i < points.Length; i += 2)
                (points[i], points[i + 1]) = (x + (stroke[i] - '0') * unitX, y + (stroke[i + 1] - '0') * unitY);
            var part = Shapes.Stroke(pen, points);
            all = all == null ? part : all.Or(part);
        }
        return all!;
    }

    public static Shape Text(string text, double x, double y, double unitX, double unitY, double pen, double gap = 1)
    {
        Shape? all = null;
        foreach (var (shape, _, _) in Layout(text, x, y, unitX, unitY, pen, gap))
            all = all == null ? shape : all.Or(shape);
        return all!;
    }

    /// <summary>A word with lit upper half and a dark line around it, centred on x.</summary>
    public static void Write(Pixmap p, string text, double cx, double top, double unitX, double unitY, double pen, Ramp fill, Ramp line, double gap = 1, double border = 1.3)
    {
        double x = cx - Width(text, unitX, pen, gap) / 2, height = 6 * unitY + 2 * pen;
        Shape face = Text(text, x, top, unitX, unitY, pen, gap), edge = Text(text, x - border, top - border, unitX, unitY, pen + border, gap - 2 * border);
        for (int j = (int)(top - border) - 1; j <= top + height + border + 1; j++)
            for (int i = 0; i < p.Width; i++)
                if (face(i + .5, j + .5))
                    p[i, j] = fill[!face(i + .5, j - .5) ? 5 : j + .5 < top + height * .45 ? 4 : j + .5 < top + height * .8 ? 3 : 2];
                else if (edge(i + .5, j + .5))
                    p[i, j] = line[0];
    }
}
