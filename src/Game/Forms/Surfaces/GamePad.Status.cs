namespace surface;

// Clock, battery and version.
partial class GamePad
{
    const int MinuteMillis = 60_000;

    /// <summary>The title shows the version, the other screens do not.</summary>
    public static bool versionVisible_;

    static readonly string versionText = $"ver {Config.APPLI_VERSION / 100}.{Config.APPLI_VERSION % 100:00}";
    static readonly int versionEdgeColor = Graphics.GetColorOfRGB(30, 30, 30);

    /// <summary>What the clock shows, and the milliseconds for which that is right.</summary>
    static JCalendar drawWatch_calendar;
    static long drawWatch_rangeMin, drawWatch_rangeMax;

    /// <param name="x">Right edge of a clock with room for seconds.</param>
    public void DrawWatch(Graphics g, int x, int y)
    {
        var now = JSystem.CurrentTimeMillis();
        if (now < drawWatch_rangeMin || now >= drawWatch_rangeMax)
        {
            var calendar = drawWatch_calendar ??= JCalendar.GetInstance();
            calendar.SetTimeInMillis(now);
            drawWatch_rangeMin = now - calendar.Get(JCalendar.SECOND) * 1000 - calendar.Get(JCalendar.MILLISECOND);
            drawWatch_rangeMax = drawWatch_rangeMin + MinuteMillis;
        }
        var (hour, minute) = (drawWatch_calendar.Get(JCalendar.HOUR_OF_DAY), drawWatch_calendar.Get(JCalendar.MINUTE));
        if (hour >= 10)
            DrawImage(g, x - 70, y, TEX_0 + hour / 10);
        DrawImage(g, x - 61, y, TEX_0 + hour % 10);
        DrawImage(g, x - 52, y, TEX_COLON);
        DrawImage(g, x - 47, y, TEX_0 + minute / 10);
        DrawImage(g, x - 38, y, TEX_0 + minute % 10);
    }

    public void DrawBattery(Graphics g, int x, int y)
    {
        var app = IApplication.GetCurrentApp();
        DrawImage(g, x, y, app.IsBatteryCharging()
            ? TEX_BATTERY_CHARGE
            : TEX_BATTERY0 + Math.Min(app.GetBattery() * BATTERY_LEVELS / 100, BATTERY_LEVELS - 1));
    }

    /// <param name="bold">With an outline: it lies over the view.</param>
    public void DrawVersion(Graphics g, int softX, int softY, bool bold)
    {
        if (!versionVisible_ || Config.DEBUG && FormManagerBase.GetInstance() is { capturing_: true })
            return;
        g.SetColor(AppData.COLOR_WHITE);
        if (bold)
            g.DrawStringBold(versionText, softX, softY, versionEdgeColor, Graphics.ANCHOR_CENTER);
        else
            g.DrawString(versionText, softX, softY, Graphics.ANCHOR_CENTER);
    }
}
