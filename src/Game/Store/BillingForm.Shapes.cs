/*
 * Builds richer shapes from simpler ones: a filled frame paints its own outline and passes the
 * area inside, two units smaller each way, to the shape with one colour less. The size given to a
 * Fill method includes its outlines. Each call sets the colour of the Graphics and leaves it set,
 * so callers can't count on an earlier colour. The advert button is the exception, as it needs the
 * picture pack and reports where it was painted.
 */
namespace system.form;

// Frames, bands and lines for screens of the store. Outlines are one unit wide, each inside the one before.
partial class BillingForm
{
    const int BandHeight = 4;

    static readonly int[] adOffArea = new int[4];

    public static void DrawLine(Graphics g, int x1, int y1, int x2, int y2, int color)
    {
        g.SetColor(color);
        g.DrawLine(x1, y1, x2, y2);
    }

    /// <summary>
    /// Dots begin every three units: from 0 to 9 they start at 0, 3 and 6. It only runs to the
    /// right, so with x1 at or beyond x2 nothing is painted.
    /// </summary>
    public static void DrawDotLine(Graphics g, int x1, int y1, int x2, int y2, int color)
    {
        for (var x = x1; x < x2; x += 3)
            DrawLine(g, x, y1, x + 1, y2, color);
    }

    public static void DrawRect(Graphics g, int x, int y, int width, int height, int color)
    {
        g.SetColor(color);
        g.DrawRect(x, y, width, height);
    }

    public static void DrawRect2(Graphics g, int x, int y, int w, int h, int c1, int c2)
    {
        DrawRect(g, x, y, w, h, c1);
        DrawRect(g, x + 1, y + 1, w - 2, h - 2, c2);
    }

    public static void DrawRect3(Graphics g, int x, int y, int w, int h, int c1, int c2, int c3)
    {
        DrawRect2(g, x, y, w, h, c1, c2);
        DrawRect(g, x + 2, y + 2, w - 4, h - 4, c3);
    }

    public static void FillRect(Graphics g, int x, int y, int w, int h, int color)
    {
        g.SetColor(color);
        g.FillRect(x, y, w, h);
    }

    public static void FillRect2(Graphics g, int x, int y, int w, int h, int c1, int c2)
    {
        // An outline ends at its start plus its width, hence the one less. With w = 10 it runs
        // from x to x + 9, and the fill takes the 8 units between.
        DrawRect(g, x, y, w - 1, h - 1, c1);
        FillRect(g, x + 1, y + 1, w - 2, h - 2, c2);
    }

    public static void FillRect3(Graphics g, int x, int y, int w, int h, int c1, int c2, int c3)
    {
        DrawRect(g, x, y, w - 1, h - 1, c1);
        FillRect2(g, x + 1, y + 1, w - 2, h - 2, c2, c3);
    }

    public static void FillRect4(Graphics g, int x, int y, int w, int h, int c1, int c2, int c3, int c4)
    {
        DrawRect(g, x, y, w - 1, h - 1, c1);
        FillRect3(g, x + 1, y + 1, w - 2, h - 2, c2, c3, c4);
    }

    /// <summary>With a shade along the lower and the right edge.</summary>
    public static void FillRectShadow(Graphics g, int x, int y, int w, int h, int c1, int c2, int c3)
    {
        DrawRect(g, x, y, w - 1, h - 1, c1);
        DrawLine(g, x + 1, y + h - 2, x + w - 2, y + h - 2, c2);
        DrawLine(g, x + w - 2, y + 1, x + w - 2, y + h - 2, c2);
        // Leaves room for the shade: with w = 10 the fill covers x + 1 to x + 7, the shade x + 8
        // and the outline x + 9.
        FillRect(g, x + 1, y + 1, w - 3, h - 3, c3);
    }

    public static void DrawObi(Graphics g, int x, int y, int w, int h, int c1, int c2)
    {
        FillRect(g, x, y, w, h, c1);
        // Covers all but the first and last row, so c1 remains as a line above and below, while
        // the sides stay open.
        FillRect(g, x, y + 1, w, h - 2, c2);
    }

    /// <summary>From one colour at the top to another, in bands.</summary>
    /// <param name="sy">How many units above <paramref name="dy"/> the colours begin.</param>
    public static void DrawGradation(Graphics g, int dx, int dy, int sx, int sy, int w, int h, int sr, int sg, int sb, int dr, int dg, int db)
    {
        if (w < 1 || h < 1)
            return;
        // A height of 20 gives 6 bands. The added one keeps the divisor in Channel above zero when
        // h is less than a band.
        var bands = h / BandHeight + 1;
        // From 0 to 60 in 6 bands, band 3 gets 30. Counting starts at sy / BandHeight and may pass
        // the last band, so the result is held within the range of a colour.
        int Channel(int from, int to, int band) => (int)Math.Clamp(from + (float)(to - from) / bands * band, 0, 255);

        var height = sy % BandHeight != 0 ? sy % BandHeight : BandHeight;
        // The last band is cut at the lower edge: with h = 10 and sy = 0 the heights are 4, 4 and
        // 2.
        for (var (y, band) = (dy, sy / BandHeight); y < dy + h; y += height, height = BandHeight, band++)
            FillRect(g, dx, y, w, Math.Min(height, dy + h - y), Graphics.GetColorOfRGB(Channel(sr, dr, band), Channel(sg, dg, band), Channel(sb, db, band)));
    }

    public static new string Comma(long value) => MyFormBase.Comma(value);

    /// <summary>The button that offers to remove adverts, stretched into a rectangle.</summary>
    /// <returns>The rectangle, overwritten by the next call; null without the picture.</returns>
    public static int[] DrawAdOffButtoan(Graphics g, int dx, int dy, int dw, int dh, int frame)
    {
        // Static callers may come before any form of the store has been opened, so the pack is
        // loaded here if Init hasn't done so.
        resBilling_ ??= LoadPack("billing.dat");
        if (resBilling_?.seb[AppData.RESBILLING_SEB_AD_OFF] is not { } button)
            return null;
        // The sprite names its texture and the part of it to show, which is then stretched to the
        // wanted size.
        var sprite = button.GetSpriteLocal(frame, 0);
        g.DrawScaledImage(button.GetImage(sprite[Seb.SP_TEX_ID]), dx, dy, dw, dh, sprite[Seb.SP_U], sprite[Seb.SP_V], sprite[Seb.SP_W], sprite[Seb.SP_H]);
        (adOffArea[0], adOffArea[1], adOffArea[2], adOffArea[3]) = (dx, dy, dw, dh);
        return adOffArea;
    }
}
