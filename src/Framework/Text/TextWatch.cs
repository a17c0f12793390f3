namespace vanto.nexa.ui;

/// <summary>Tells a check which texts are drawn, and which don't fit. In the game nobody listens.</summary>
public static class TextWatch
{
    /// <summary>Hears of each line: its place, and the area that shows of it, in pixels from the top.</summary>
    public static Action<string, RectF, RectF> Drawn;

    /// <summary>Hears of each text that has to get smaller: the size that was meant, and the one that fits.</summary>
    public static Action<string, int, int> Shrunk;

    /// <summary>Hears of each text that its box cuts off.</summary>
    public static Action<string> Cut;

    public static void Tell(string text, int size, int fittingSize)
    {
        if (fittingSize < size)
            Shrunk?.Invoke(text, size, fittingSize);
    }
}
