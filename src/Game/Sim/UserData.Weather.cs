namespace game;

// The weather.
partial class UserData
{
    public const int WEATHERID_CLEAR_SUNNY = 0;
    public const int WEATHERID_SUNNY = 1;
    public const int WEATHERID_CLOUDY = 2;
    public const int WEATHERID_RAIN = 3;
    public const int WEATHERID_HEAVY_RAIN = 4;
    public const int WEATHERID_SNOW = 5;

    public Vector<int[]> weatherLogList_ = new();

    void Init_weather()
    {
        (paramI_[PARAMI_WEATHER_ID], paramI_[PARAMI_WEATHER_CNT]) = (WEATHERID_SUNNY, 0);
        paramI_[PARAMI_WEATHER_NEXTID2] = paramI_[PARAMI_WEATHER_NEXTID3] = WEATHERID_SUNNY;
        paramI_[PARAMI_WEATHER_RATE_SUNNY] = 50000;
        paramI_[PARAMI_WEATHER_RATE_CLOUD] = 2000;
        paramI_[PARAMI_WEATHER_RATE_RAIN] = 1000;
    }
}
