/*
 * Paints the current weather in two passes, sky and clouds under the map, then rain, snow or light
 * over it. Both passes look up the current id in the weathers table, whose rows hold the drawing
 * methods as delegates. The effects keep no state: each picture follows from the tick count in
 * PARAMI_WEATHER_CNT, which Change_weather sets back to 0.
 */
namespace game;

partial class UserData
{
    /// <summary>The window may end in the midst of a pixel.</summary>
    static int CoveredWidth => GameView.GetInstance().GetGameWidth() + 1;
    static int CoveredHeight => GameView.GetInstance().GetGameHeight() + 1;

    /// <summary>The sky behind the map.</summary>
    public void Draw_weather_back(Graphics g)
    {
        var weather = weathers[Get_weatherId()];
        var sky = apdat_.resWeather_.img[weather.Sky];
        g.DrawScaledImage(sky, 0, 0, GameForm.VIEW_W, GameForm.VIEW_H, 0, 0, sky.width_, sky.height_);
        weather.Back?.Invoke(g);
    }

    static void DrawFairClouds(Graphics g)
    {
        DrawBand(g, AppData.RESWEATHER_IMG_CLOUD_SUNNY_TOP);
        var low = apdat_.resWeather_.img[AppData.RESWEATHER_IMG_CLOUD_SUNNY_BOTTOM];
        DrawBand(g, low, 0, GameView.GetInstance().GetGameHeight() - low.height_);
    }

    /// <summary>Along the upper edge.</summary>
    static void DrawBand(Graphics g, int picture) => DrawBand(g, apdat_.resWeather_.img[picture], 0, 0);

    /// <summary>The picture again and again, to the right edge.</summary>
    static void DrawBand(Graphics g, Image image, int x, int y)
    {
        // Steps by whole pictures from x, which may be negative: a width of 241 and a picture of
        // 100 give 0, 100 and 200. A picture of width 0 would never end the loop.
        for (var width = CoveredWidth; x < width; x += image.width_)
            g.DrawImage(image, x, y);
    }

    /// <summary>And to the lower edge.</summary>
    static void DrawBands(Graphics g, Image image, int x, int y)
    {
        for (var height = CoveredHeight; y < height; y += image.height_)
            DrawBand(g, image, x, y);
    }

    /// <summary>Sun, rain or snow in front of the map.</summary>
    public void Draw_weather_front(Graphics g)
    {
        weathers[Get_weatherId()].Front?.Invoke(g, paramI_[PARAMI_WEATHER_CNT]);
        if (MyConfig.DEBUG_CHECK_WEATHER)
            Draw_weather_name(g, 5, 25);
    }

    static void DrawGlare(Graphics g, int time)
    {
        g.PushRenderMode(Graphics.OP_ADD, 255, 255);
        g.DrawImage(apdat_.resWeather_.img[AppData.RESWEATHER_IMG_SUN_GLARE], 0, 0);
        // Sixteen steps of five ticks: tick 37 shows step 7, tick 80 begins again at 0.
        apdat_.DrawSeb(g, 0, 0, apdat_.resWeather_, AppData.RESWEATHER_SEB_SUN_RAY, time % 80 / 5);
        g.PopRenderMode();
        DrawVeil(g, 255, 25);
    }

    static void DrawRain(Graphics g, int time)
    {
        DrawBand(g, AppData.RESWEATHER_IMG_RAIN_EDGE);
        // One height of the picture in 20 ticks.
        var rain = apdat_.resWeather_.img[AppData.RESWEATHER_IMG_RAIN];
        // The start stays above the screen, so no gap opens at the top. With a height of 200, tick
        // 5 gives 50 - 200 = -150.
        DrawBands(g, rain, 0, time % 20 * rain.height_ / 20 - rain.height_);
        DrawVeil(g, 0, 25);
    }

    static void DrawHeavyRain(Graphics g, int time)
    {
        // Slides left from 0 to -52 within eight ticks; tick 3 gives -180 / 8 = -22. It is never
        // positive, so the left edge stays covered.
        DrawBands(g, apdat_.resWeather_.img[AppData.RESWEATHER_IMG_HEAVYRAIN], time % 8 * -60 / 8, 0);
        DrawVeil(g, 0, 38);
    }

    static void DrawSnow(Graphics g, int time)
    {
        // The steps of its fall stand under each other.
        const int Steps = 8;
        var flakes = apdat_.resWeather_.img[AppData.RESWEATHER_IMG_SNOW];
        // The picture must be at least 8 high, or y would stand still.
        for (var y = 0; y < CoveredHeight; y += flakes.height_ / Steps)
            for (var x = 0; x < CoveredWidth; x += flakes.width_)
                apdat_.DrawSeb(g, x, y, apdat_.resWeather_, AppData.RESWEATHER_SEB_SNOW, time % 40 / 5);
        DrawVeil(g, 255, 25);
    }

    static void DrawVeil(Graphics g, int grey, int alpha)
    {
        g.SetColor(grey, grey, grey, alpha);
        g.FillRect(0, 0, CoveredWidth, CoveredHeight);
        // The colour stays set on g, so the veil's must not be left to whoever draws next.
        g.SetColor(0, 0, 0);
    }

    public void Draw_weather_name(Graphics g, int ox, int oy) =>
        SubForm.DrawString_colorAndFontSize(g, $"id={Get_weatherId()}, name={Language.LT(WEATHER_NAME[Get_weatherId()])}", ox, oy, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT);
}
