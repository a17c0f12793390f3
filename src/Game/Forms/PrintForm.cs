namespace form;

/// <summary>
/// For developers: a strip over everything with frame rate, memory and what the last picture drew, in hundredths of a
/// screen. <see cref="FormManagerBase.SetPrintForm"/> shows it.
/// </summary>
public class PrintForm() : MyFormBase(AppData.FORMID_PRINT)
{
    const long ScreenArea = 240 * 240;

    static readonly int green = Graphics.GetColorOfRGB(0, 200, 0), blue = Graphics.GetColorOfRGB(0, 0, 255), red = Graphics.GetColorOfRGB(255, 0, 0);

    /// <summary>Keys and touches stay with the screen below.</summary>
    public override bool Init() => true;

    public override void Draw(Graphics g)
    {
        g.FillRect(0, 0, 240, 20, Graphics.WHITE);
        var x = 2;
        if (Config.SHOW_FPS)
            Add(FormManagerBase.GetInstance().GetFps(), 21, Graphics.BLACK);
        if (Config.SHOW_MEM)
            Add(JRuntime.GetRuntime().FreeMemory() / 1024, 42, Graphics.BLACK);
        if (!Config.COUNT_ENABLE)
            return;
        Add(Config.drawImageCount_, 28, blue);
        Add(Config.drawImageArea_ * 100 / ScreenArea, 35, green, 20);
        Add(Config.drawSourceImageArea_ * 100 / ScreenArea, 35, green, 20);
        Add(Config.createImageArea_ * 100 / ScreenArea, 49, red, 34);

        // The point that parts whole screens from hundredths.
        void Add(long value, int w, int color, int point = 0)
        {
            g.DrawRect(x - 1, 3, w + 1, 13, color);
            if (point > 0)
                g.FillRect(x + point, 14, 1, 1, Graphics.BLACK);
            DrawNum(g, value, x, 10, w);
            x += w + 5;
        }
    }

    /// <summary>Ends at the right of its box. Before the packs are there, as text.</summary>
    static void DrawNum(Graphics g, long value, int x, int y, int w)
    {
        var hub = AppData.GetInstance();
        if (hub.resComNumber_?.seb is { Length: > AppData.RESCOMNUMBER_SEB_NUMBER01 })
        {
            hub.DrawNumImage(g, AppData.RESCOMNUMBER_SEB_NUMBER01, value, x + w, y - 5, 0, Graphics.ANCHOR_RIGHT);
            return;
        }
        g.SetColor(Graphics.BLACK);
        g.DrawString(JLong.ToString(value), x + w, y, Graphics.ANCHOR_RIGHT | Graphics.ANCHOR_MIDDLE);
    }

    public override bool CheckMainWindow() => false;
}
