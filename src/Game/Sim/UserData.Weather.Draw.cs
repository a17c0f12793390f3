namespace game;

partial class UserData
{
    static readonly int[] skyImages =
    [
        AppData.RESWEATHER_IMG_SKY_CLEAR, AppData.RESWEATHER_IMG_SKY_SUNNY, AppData.RESWEATHER_IMG_SKY_CLOUD,
        AppData.RESWEATHER_IMG_SKY_RAIN, AppData.RESWEATHER_IMG_SKY_HEAVYRAIN, AppData.RESWEATHER_IMG_SKY_SNOW,
    ];

    /// <summary>The window may end in the midst of a pixel.</summary>
    static int CoveredWidth => GameView.GetInstance().GetGameWidth() + 1;
    static int CoveredHeight => GameView.GetInstance().GetGameHeight() + 1;

    /// <summary>The sky behind the map.</summary>
    public void Draw_weather_back(Graphics g)
    {
        var (images, view) = (apdat_.resWeather_.img, GameView.GetInstance());
        var sky = images[skyImages[Get_weatherId()]];
        g.DrawScaledImage(sky, 0, 0, GameForm.VIEW_W, GameForm.VIEW_H, 0, 0, sky.width_, sky.height_);
        switch (Get_weatherId())
        {
            case WEATHERID_SUNNY:
                var low = images[AppData.RESWEATHER_IMG_CLOUD_SUNNY_BOTTOM];
                DrawBand(g, images[AppData.RESWEATHER_IMG_CLOUD_SUNNY_TOP], 0, 0);
                DrawBand(g, low, 0, view.GetGameHeight() - low.height_);
                break;
            case WEATHERID_CLOUD:
                DrawBand(g, images[AppData.RESWEATHER_IMG_CLOUD_CLOUD], 0, 0);
                break;
            case WEATHERID_RAIN:
                DrawBand(g, images[AppData.RESWEATHER_IMG_CLOUD_RAIN], 0, 0);
                break;
            case WEATHERID_HEAVY_RAIN:
                DrawBand(g, images[AppData.RESWEATHER_IMG_CLOUD_HEAVYRAIN], 0, 0);
                break;
        }
    }

    /// <summary>The picture again and again, to the right edge.</summary>
    static void DrawBand(Graphics g, Image image, int x, int y)
    {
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
        var (pack, time) = (apdat_.resWeather_, paramI_[PARAMI_WEATHER_CNT]);
        switch (Get_weatherId())
        {
            case WEATHERID_CLEAR_SUNNY:
                g.PushRenderMode(Graphics.OP_ADD, 255, 255);
                g.DrawImage(pack.img[AppData.RESWEATHER_IMG_SUN_GLARE], 0, 0);
                apdat_.DrawSeb(g, 0, 0, pack, AppData.RESWEATHER_SEB_SUN_RAY, time % 80 / 5);
                g.PopRenderMode();
                DrawVeil(g, 255, 25);
                break;
            case WEATHERID_CLOUD:
                DrawVeil(g, 0, 12);
                break;
            case WEATHERID_RAIN:
                DrawBand(g, pack.img[AppData.RESWEATHER_IMG_RAIN_EDGE], 0, 0);
                // One height of the picture in 20 ticks.
                var rain = pack.img[AppData.RESWEATHER_IMG_RAIN];
                DrawBands(g, rain, 0, time % 20 * rain.height_ / 20 - rain.height_);
                DrawVeil(g, 0, 25);
                break;
            case WEATHERID_HEAVY_RAIN:
                DrawBands(g, pack.img[AppData.RESWEATHER_IMG_HEAVYRAIN], time % 8 * -60 / 8, 0);
                DrawVeil(g, 0, 38);
                break;
            case WEATHERID_SNOW:
                // The steps of its fall stand under each other.
                const int Steps = 8;
                var flakes = pack.img[AppData.RESWEATHER_IMG_SNOW];
                for (var y = 0; y < CoveredHeight; y += flakes.height_ / Steps)
                    for (var x = 0; x < CoveredWidth; x += flakes.width_)
                        apdat_.DrawSeb(g, x, y, pack, AppData.RESWEATHER_SEB_SNOW, time % 40 / 5);
                DrawVeil(g, 255, 25);
                break;
        }
        if (MyConfig.DEBUG_CHECK_WEATHER)
            Draw_weather_name(g, 5, 25);
    }

    static void DrawVeil(Graphics g, int grey, int alpha)
    {
        g.SetColor(grey, grey, grey, alpha);
        g.FillRect(0, 0, CoveredWidth, CoveredHeight);
        g.SetColor(0, 0, 0);
    }

    public void Draw_weather_name(Graphics g, int ox, int oy) =>
        SubForm.DrawString_colorAndFontSize(g, $"id={Get_weatherId()}, name={Language.LT(WEATHER_NAME[Get_weatherId()])}", ox, oy, AppData.COLOR_BLACK, 12, Graphics.ANCHOR_LEFT);
}
