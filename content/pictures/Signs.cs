namespace Larkmoor.Pictures;

/// <summary>Words that pop up, and the small plates behind them.</summary>
static class Signs
{
    /// <summary>Cut-out letters in two looks that blink in turn.</summary>
    public static Pixmap Blinking(int w, int h, string text, Lettering font) =>
        Brush.Row(font.Word(w, h, text, Yellow, Red), font.Word(w, h, text, White, Red));

    /// <summary>LEVEL UP of a report, 60 x 24: a ribbon that changes its colour.</summary>
    public static Pixmap LevelUp(int step)
    {
        var ramp = step == 0 ? Red : Orange;
        return new Layer(60, 24)
            .Add(ramp, Shapes.Poly(1, 8, 9, 8, 9, 22, 1, 22, 4, 15).Or(Shapes.Poly(59, 8, 51, 8, 51, 22, 59, 22, 56, 15)), 2)
            .Add(ramp, Shapes.Rect(3, 4, 57, 19)).Done().Draw(Lettering.Bold.Word(60, 23, "LEVEL UP", step == 0 ? Yellow : White, ramp), 0, 0);
    }
}
