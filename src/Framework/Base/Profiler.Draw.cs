namespace vanto.nexa.util;

// The overlay: one line per sample over the darkened game.
partial class Profiler
{
    /// <summary>Between the names and their times.</summary>
    const int ColumnGap = 30;
    const int Margin = 10;

    public static void Draw(Graphics g, int x, int y, int width, int height)
    {
        // The overlay itself isn't measured.
        var wasEnabled = enabled_;
        var timer = stacks_.Count > 0 && stacks_[^1].timer_.IsRunning ? stacks_[^1].timer_ : null;
        enabled_ = false;
        timer?.Stop();

        var scale = Math.Min((float)height / (10 * Logs.Length + 10), IApplication.GetCurrentApp().GetScaleRatio(false) / 100);
        var fontSize = (int)(scale * 9);
        g.SetColor(0, 0, 0, 128);
        g.FillRect(x, y, width, height);
        g.PushFont(fontSize);
        DrawHeader(g, x, y, width, wasEnabled);
        DrawRows(g, x, y, width, fontSize, scale, wasEnabled ? 255 : 230);
        g.PopFont();

        timer?.Start();
        enabled_ = wasEnabled;
    }

    static void DrawHeader(Graphics g, int x, int y, int width, bool isMeasuring)
    {
        g.SetColor(255, 128, 255);
        g.DrawString(mode_ + (isMeasuring ? "" : " [stop]"), x + Margin, y + 1, Graphics.ANCHOR_LEFT);
        var runtime = JRuntime.GetRuntime();
        g.SetColor(Graphics.WHITE);
        g.DrawString($"{runtime.FreeMemory() / 1024}/{runtime.TotalMemory() / 1024} kb", x + width, y + 1, Graphics.ANCHOR_RIGHT);
    }

    static void DrawRows(Graphics g, int x, int y, int width, int fontSize, float scale, int grey)
    {
        var column = 0;
        foreach (var row in Logs)
            column = Math.Max(column, g.StringWidth(row[1]));
        column = Math.Min(column, width - g.StringWidth("000.00 ms") - ColumnGap) + ColumnGap;

        var step = (int)scale + fontSize;
        var border = (int)(scale / 2);
        for (var i = 0; i < Logs.Length; i++)
        {
            var row = Logs[i];
            var top = y + 1 + (i + 1) * step;
            if (i % 2 == 0)
            {
                g.SetColor(0, 0, 0, 64);
                g.FillRect(x, top - border, width, fontSize + 2 * border);
            }
            // Samples of the top level stand out where the others are part of them.
            if (row[0] == "" && mode_ == Modes.Normal)
                g.SetColor(0, 255, 255);
            else if (row[0] == "" && mode_ == Modes.Unit)
                g.SetColor(255, 255, 0);
            else
                g.SetColor(grey, grey, grey);
            g.DrawString(row[1], x + Margin, top, Graphics.ANCHOR_LEFT);
            g.DrawString(row[2], x + column, top, Graphics.ANCHOR_LEFT);
        }
    }
}
