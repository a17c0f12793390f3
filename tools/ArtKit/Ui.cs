using static Larkmoor.ArtKit.Palette;

namespace Larkmoor.ArtKit;

/// <summary>Frames, plates, buttons, gauges and bubbles of the screens.</summary>
public static class Ui
{
    /// <summary>A filled box: one dark line, light edge above and left, shade below and right, corners cut.</summary>
    public static void Frame(Pixmap p, int x, int y, int w, int h, Ramp ramp, int tone = 3, int cut = 2)
    {
        for (int j = 0; j < h; j++)
            for (int i = 0; i < w; i++)
            {
                int ex = Math.Min(i, w - 1 - i), ey = Math.Min(j, h - 1 - j);
                if (ex + ey < cut)
                    continue;
                bool line = ex == 0 || ey == 0 || ex + ey == cut, shade = j == h - 2 || i == w - 2;
                bool light = j == 1 || i == 1 || ex + ey == cut + 1 && i < w / 2 && j < h / 2;
                p.Blend(x + i, y + j, ramp[line ? 0 : shade ? Math.Max(1, tone - 1) : light ? Math.Min(5, tone + 1) : tone]);
            }
    }

    /// <summary>A wooden frame round cream paper.</summary>
    public static void Plate(Pixmap p, int x, int y, int w, int h, Ramp? frame = null, Ramp? paper = null)
    {
        paper ??= Cream;
        Frame(p, x, y, w, h, frame ?? Wood);
        p.Fill(x + 2, y + 2, w - 4, h - 4, paper[5]);
        p.Fill(x + 2, y + 2, w - 4, 1, paper[3]);
    }

    /// <summary>Ground for white or yellow text: light only along its upper edge.</summary>
    public static void Bar(Pixmap p, int x, int y, int w, int h, Ramp ramp)
    {
        for (int j = 0; j < h; j++)
            p.Fill(x, y + j, w, 1, ramp[j == 0 ? 4 : j < 3 ? 3 : j < h - 2 ? 2 : 1]);
    }

    /// <summary>The face stays dark enough for a white label without an outline.</summary>
    public static void Button(Pixmap p, int x, int y, int w, int h, Ramp ramp, bool pressed = false)
    {
        if (!pressed)
            p.Fill(x + 2, y + h - 1, w - 4, 1, Shadow);
        Frame(p, x, y + (pressed ? 1 : 0), w, h - 1, ramp, pressed ? 1 : 2);
        if (pressed)
            return;
        p.Fill(x + 2, y + h - 4, w - 4, 1, ramp[1]);
        p.Fill(x + 3, y + 1, w - 6, 1, ramp[4]);
    }

    /// <summary>A light face in two halves within a frame, for a dark label.</summary>
    public static void LightButton(Pixmap p, int x, int y, int w, int h, Ramp frame, Ramp face)
    {
        p.Fill(x + 2, y + h - 1, w - 4, 1, Shadow);
        Frame(p, x, y, w, h - 1, frame);
        int middle = h / 2 - 2;
        p.Fill(x + 3, y + 3, w - 6, middle - 3, face[5]).Fill(x + 3, y + middle, w - 6, h - 4 - middle, face[4]);
    }

    /// <summary>An empty trough; <see cref="GaugeFill"/> lies inside.</summary>
    public static void Gauge(Pixmap p, int x, int y, int w, int h, int line = 1)
    {
        p.Fill(x, y, w, h, Wood[0]);
        p.Fill(x + line, y + line, w - 2 * line, h - 2 * line, Cream[2]);
        p.Fill(x + line, y + line, w - 2 * line, 1, Cream[1]);
    }

    public static void GaugeFill(Pixmap p, int x, int y, int w, int h, Ramp ramp)
    {
        p.Fill(x, y, w, h, ramp[3]);
        p.Fill(x, y, w, 1, ramp[5]);
        p.Fill(x, y + h - 1, w, 1, ramp[2]);
    }

    /// <summary>The body of a speech bubble, without its tail.</summary>
    public static void Bubble(Pixmap p, int x, int y, int w, int h, Ramp? ramp = null, int cut = 3)
    {
        ramp ??= White;
        Frame(p, x, y, w, h, ramp, 5, cut);
        p.Fill(x + 2, y + 2, w - 4, h - 4, ramp[5]);
    }

    /// <summary>A tail that points down, open at the top so that it grows out of the bubble.</summary>
    public static void Tail(Pixmap p, int x, int y, int w, int h, Ramp? ramp = null)
    {
        ramp ??= White;
        for (int j = 0; j < h; j++)
        {
            int inset = j * (w / 2) / Math.Max(1, h - 1), left = x + inset, right = x + w - 1 - inset;
            p.Fill(left, y + j, right - left + 1, 1, ramp[5]);
            p.Blend(left, y + j, ramp[0]);
            p.Blend(right, y + j, ramp[0]);
        }
    }
}
