namespace Larkmoor.Pictures;

/// <summary>Names of two languages whose scripts the game's font does not have, written with a round pen.</summary>
static class LanguageNames
{
    const double Pen = 1.9;

    /// <summary>Thai lies at 104, 210 and Hindi at 104, 252, each 152 x 42. Code shows them at a third of the size.</summary>
    public static Pixmap Sheet()
    {
        var p = new Pixmap(256, 294);
        p.Put(Write(Thai), 104, 210);
        p.Put(Write(Hindi), 104, 252);
        return p;
    }

    static Pixmap Write(double[][] strokes)
    {
        Shape all = (_, _) => false;
        foreach (double[] stroke in strokes)
            all = all.Or(Stroke(Pen, stroke));
        return new Pixmap(152, 42).Fill(all, Ink[0]);
    }

    static readonly double[][] Thai =
    [
        // mai malai, tho thahan, yo yak
        [50, 33, 50, 12, 46, 8, 46, 4, 50, 3, 53, 6, 58, 4], [60, 17, 63, 15, 65, 18, 63, 20, 61, 19, 63, 22, 63, 33], [63, 27, 70, 15, 75, 15, 77, 19, 77, 33],
        [88, 17, 91, 15, 93, 18, 90, 20, 87, 19, 86, 22, 90, 25, 87, 28, 87, 31, 90, 33, 103, 33, 103, 15],
    ];

    static readonly double[][] Hindi =
    [
        // the head line, then ha with its short i, nda, and the long i
        [36, 11, 112, 11],
        [42, 11, 42, 34], [42, 11, 42, 6, 46, 3, 53, 3, 58, 7, 58, 11], [58, 11, 58, 15, 51, 17, 51, 20, 56, 20, 60, 23, 58, 27, 52, 27, 55, 31, 60, 34],
        [68, 16, 68, 19, 77, 19], [80, 11, 80, 15, 74, 17, 74, 22, 79, 24, 83, 21, 86, 25, 82, 30, 87, 35],
        [97, 11, 97, 34], [97, 11, 97, 6, 93, 3, 87, 4, 85, 8],
    ];
}
