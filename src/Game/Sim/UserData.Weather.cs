namespace game;

// The weather: one for each month, chosen for a whole season at a time. Holes turn it by what they are known for.
partial class UserData
{
    public const int WEATHERID_CLEAR_SUNNY = 0;
    public const int WEATHERID_SUNNY = 1;
    public const int WEATHERID_CLOUD = 2;
    public const int WEATHERID_RAIN = 3;
    public const int WEATHERID_HEAVY_RAIN = 4;
    public const int WEATHERID_SNOW = 5;

    // The choice falls first on one of these, then on a weather of the kind.
    const int KindSunny = 0;
    const int KindCloudy = 1;
    const int KindRainy = 2;

    /// <summary>All that the game knows of a weather.</summary>
    /// <param name="Guests">Percent of guests who come.</param>
    /// <param name="Curve">How far it drives a ball from its line.</param>
    /// <param name="RainRate">Chance of rain in a forecast that begins with this weather, and in one that turns to it.</param>
    /// <param name="FirstEvent">What its first month tells; 0 = nothing.</param>
    /// <param name="Sky">A picture behind the map.</param>
    /// <param name="Back">Clouds before the sky.</param>
    /// <param name="Front">What falls or shines before the map, by the ticks since it began.</param>
    /// <param name="IsUsual">In a month of a year. Extreme weather waits for its time of the year, and for players who know the game.</param>
    /// <param name="Falls">It changes the whole picture all the time.</param>
    sealed record Weather(
        string Name, int Kind, int Guests, float Curve, int[] RainRate, int FirstEvent, int Sky,
        Action<Graphics> Back, Action<Graphics, int> Front, Func<int, int, bool> IsUsual = null, bool Falls = false);

    // By their numbers. Whoever adds one also draws its icon: Icons.Weather.
    static readonly Weather[] weathers =
    [
        new("快晴", KindSunny, 120, 1, [0, 0], AppData.EVENT_INIT_WEATHER_CLEAR_SUNNY, AppData.RESWEATHER_IMG_SKY_CLEAR, null, DrawGlare,
            (month, year) => year >= 1 && month is >= 5 and <= 7),
        new("晴れ", KindSunny, 100, 1, [0, 0], 0, AppData.RESWEATHER_IMG_SKY_SUNNY, DrawFairClouds, null),
        new("曇り", KindCloudy, 85, 1.3f, [10, 5], 0, AppData.RESWEATHER_IMG_SKY_CLOUD,
            g => DrawBand(g, AppData.RESWEATHER_IMG_CLOUD_CLOUD), (g, _) => DrawVeil(g, 0, 12)),
        new("雨", KindRainy, 70, 1.6f, [40, 20], AppData.EVENT_INIT_WEATHER_RAIN, AppData.RESWEATHER_IMG_SKY_RAIN,
            g => DrawBand(g, AppData.RESWEATHER_IMG_CLOUD_RAIN), DrawRain, Falls: true),
        new("大雨", KindRainy, 20, 2.4f, [80, 40], AppData.EVENT_INIT_WEATHER_HEAVY_RAIN, AppData.RESWEATHER_IMG_SKY_HEAVYRAIN,
            g => DrawBand(g, AppData.RESWEATHER_IMG_CLOUD_HEAVYRAIN), DrawHeavyRain, (month, year) => year >= 2 && month is >= 5 and <= 8, Falls: true),
        new("雪", KindRainy, 50, 1.3f, [60, 30], AppData.EVENT_INIT_WEATHER_SNOW, AppData.RESWEATHER_IMG_SKY_SNOW,
            null, DrawSnow, (month, year) => year >= 2 && apdat_.GetSeason(month) == Winter, Falls: true),
    ];

    public static readonly int WEATHERID_MAX = weathers.Length;
    public static readonly string[] WEATHER_NAME = [.. weathers.Select(weather => weather.Name)];
    public static readonly float[] WEATHER_CURVE_RATE = [.. weathers.Select(weather => weather.Curve)];
    static readonly int[] WEATHER_APPEAREVA_RATE = [.. weathers.Select(weather => weather.Guests)];
    static readonly int[][] RAINRATE_INFO = [.. weathers.Select(weather => weather.RainRate)];

    /// <summary>What matters most in a forecast.</summary>
    static readonly int[] WEAHTER_PRIORITY = [.. Enumerable.Range(WEATHERID_SUNNY, WEATHERID_MAX - 1).Reverse()];

    const int LeastRate = 100;
    const int Winter = 3;

    static readonly int[] WEATHER_ADDRATE = [1400, 400, 200];
    static readonly int[] WEATHER_INITVALUE = [50000, 2000, 1000];

    /// <summary>Percent of snow by season.</summary>
    static readonly int[] snowRate = [70, 30, 70, 120];

    // The next question overwrites the answer.
    static readonly int[] WORK_WEATHER_ADDRATE = new int[3];
    static readonly int[] WORK_WEATHER_DETAIL = new int[WEATHERID_MAX];

    /// <summary>What was chosen for each month, and from which rates: year, month, weather, 3 rates of the state, 3 of kinds, then those of weathers.</summary>
    public Vector<int[]> weatherLogList_ = new();

    /// <summary>What the first month of a weather tells; 0 = nothing.</summary>
    public static int GetFirstEvent(int weather) => weathers[weather].FirstEvent;

    /// <summary>It changes the whole picture all the time.</summary>
    public bool IsFalling => weathers[Get_weatherId()].Falls;

    public void Init_weather()
    {
        Change_weather(WEATHERID_SUNNY);
        paramI_[PARAMI_WEATHER_NEXTID2] = paramI_[PARAMI_WEATHER_NEXTID3] = WEATHERID_SUNNY;
        WEATHER_INITVALUE.CopyTo(paramI_, PARAMI_WEATHER_RATE_SUNNY);
    }

    public void Change_weather(int weatherId) => (paramI_[PARAMI_WEATHER_ID], paramI_[PARAMI_WEATHER_CNT]) = (weatherId, 0);

    /// <summary>Chooses the weather of the next three months, and what the forecast says about it.</summary>
    public void Proc_weather_manage()
    {
        var (month, year) = (apdat_.save_.ints[AppData.SAVEI_MONTH], apdat_.save_.ints[AppData.SAVEI_YEAR]);
        for (var i = 0; i < 3; i++)
        {
            Proc_changeWeather_month(month, year, i);
            (month, year) = GetNextMonth(month, year);
        }
        var first = paramI_[PARAMI_WEATHER_NEXTID];
        var second = paramI_[PARAMI_WEATHER_NEXTID_AFTER] = GetSecondWeather();
        var chance = weathers[first].Kind == KindSunny ? RAINRATE_INFO[second][1] : RAINRATE_INFO[first][0];
        paramI_[PARAMI_WEATHER_RAINRATE] = GetRainRate(chance);
    }

    static (int Month, int Year) GetNextMonth(int month, int year) => month == Months - 1 ? (0, year + 1) : (month + 1, year);

    /// <summary>Of the later two months the weather that matters most. A clear sky counts as sun.</summary>
    int GetSecondWeather()
    {
        var first = Math.Max(paramI_[PARAMI_WEATHER_NEXTID], WEATHERID_SUNNY);
        var (second, third) = (Math.Max(paramI_[PARAMI_WEATHER_NEXTID2], WEATHERID_SUNNY), Math.Max(paramI_[PARAMI_WEATHER_NEXTID3], WEATHERID_SUNNY));
        foreach (var weather in WEAHTER_PRIORITY)
        {
            if (weather != first && (weather == second || weather == third))
                return weather;
        }
        return first;
    }

    /// <summary>Lies between what the weather lets expect and what the holes do to it, with a little luck.</summary>
    int GetRainRate(int chance)
    {
        var rates = Get_weatherRateBase();
        var sum = rates[KindSunny] + rates[KindCloudy] + rates[KindRainy];
        var usual = RoundToFive(sum == 0 ? 0 : rates[KindRainy] * 100 / sum);
        chance = Math.Max(chance + 5 * (GameUtil.Random(3) - 1), 0);
        var luck = 5 * GameUtil.Random(3);
        return chance < usual ? Math.Max(usual - luck, chance) : Math.Min(chance + luck, 100);
    }

    static int RoundToFive(int percent) => (percent + 2) / 5 * 5;

    /// <summary>Chooses the weather of the month after this one.</summary>
    /// <param name="monthIndex">Its place in the season, 0 to 2.</param>
    public int Proc_changeWeather_month(int month, int year, int monthIndex)
    {
        var kinds = Get_weatherRateBase();
        var kind = GameUtil.GetAryRateIndex2(kinds);
        var details = Get_weatherRateDetil(kind, month, year);
        var weather = GameUtil.GetAryRateIndex2(details);
        // The player learns about ordinary rain first.
        if (weathers[weather].Kind == KindRainy && !apdat_.CheckAlreadyEvent(AppData.EVENT_INIT_WEATHER_RAIN))
            weather = WEATHERID_RAIN;
        paramI_[PARAMI_WEATHER_NEXTID + monthIndex] = weather;
        Add_weatherLog(month, year, weather, paramI_[PARAMI_WEATHER_RATE_SUNNY..(PARAMI_WEATHER_RATE_RAIN + 1)], kinds, details);
        return weather;
    }

    /// <summary>How likely sun, clouds and rain are.</summary>
    public int[] Get_weatherRateBase()
    {
        var rates = WORK_WEATHER_ADDRATE;
        WEATHER_ADDRATE.CopyTo(rates, 0);
        AddRatesOfHoles(rates, static attribute => attribute.weatherRateBase_, 100);
        for (var i = 0; i < rates.Length; i++)
            rates[i] = Math.Max(rates[i], LeastRate);
        var age = apdat_.save_.ints[AppData.SAVEI_YEAR] * Months + apdat_.save_.ints[AppData.SAVEI_MONTH];
        // The first year stays dry, and two more are kind.
        if (age < 12)
            rates[KindRainy] = 0;
        else if (age < 36)
            rates[KindSunny] = (int)(rates[KindSunny] * GameUtil.RateConvert(age, 0f, 36, 5, 1, true));
        SpareThePoor(rates);
        if (age >= 36)
            Balance(rates);
        return rates;
    }

    /// <summary>Rain costs guests: it does not fall on those who can hardly pay the upkeep.</summary>
    void SpareThePoor(int[] rates)
    {
        if (apdat_.save_.lngs[AppData.SAVEL_MONEY] >= Math.Max(Get_oldMonthUpKeep() * 3L / 10, 2000))
            return;
        var clouds = GameUtil.Random(11);
        (rates[KindSunny], rates[KindCloudy], rates[KindRainy]) = (100 - clouds, clouds, 0);
    }

    static void Balance(int[] rates)
    {
        var most = rates[KindSunny] * 50 / 100;
        rates[KindCloudy] = Math.Min(rates[KindCloudy], most);
        rates[KindRainy] = Math.Min(rates[KindRainy], most);
        var least = Math.Max(rates[KindSunny], Math.Max(rates[KindCloudy], rates[KindRainy])) * 12 / 100;
        for (var i = 0; i < rates.Length; i++)
            rates[i] = Math.Max(rates[i], least);
    }

    /// <param name="snowPercent">Of what holes do to snow.</param>
    static void AddRatesOfHoles(int[] rates, Func<AttributeData, int[]> getRates, int snowPercent)
    {
        foreach (var hole in apdat_.courseList_)
        {
            if (hole.Is_creatingCourse())
                continue;
            foreach (var element in hole.attributeList_)
            {
                var add = getRates(apdat_.attributeData_[element[AttributeData.ELEMENTINDEX_00_DATAID]]);
                // What a feature doesn't name, it doesn't change.
                for (var i = 0; i < add.Length; i++)
                {
                    var points = element[AttributeData.ELEMENTINDEX_04_POINT] * add[i];
                    rates[i] += i == WEATHERID_SNOW ? points * snowPercent / 100 : points;
                }
            }
        }
    }

    /// <summary>How likely each weather of a kind is in the month after this one.</summary>
    public int[] Get_weatherRateDetil(int weatherBaseType, int month, int year)
    {
        (month, year) = GetNextMonth(month, year);
        var rates = WORK_WEATHER_DETAIL;
        Array.Clear(rates);
        AddRatesOfHoles(rates, static attribute => attribute.weatherRateDetail_, snowRate[apdat_.GetSeason(month)]);
        for (var i = 0; i < rates.Length; i++)
            rates[i] = weathers[i].Kind != weatherBaseType ? 0 : Math.Max(rates[i], 0) + (weathers[i].IsUsual?.Invoke(month, year) ?? true ? 100 : 0);
        if (weatherBaseType == KindRainy)
        {
            var least = rates.Max() * 50 / 100;
            for (var i = 0; i < rates.Length; i++)
                rates[i] = rates[i] > 0 ? Math.Max(rates[i], least) : 0;
        }
        return rates;
    }

    /// <param name="nowRate">Three of the state.</param>
    /// <param name="addRate">Three of the kinds.</param>
    /// <param name="rateDetail">One for each weather.</param>
    public void Add_weatherLog(int month, int year, int weatherId, int[] nowRate, int[] addRate, int[] rateDetail)
    {
        (month, year) = GetNextMonth(month, year);
        weatherLogList_.Add([year + 1, month + 1, weatherId, .. nowRate, .. addRate, .. rateDetail]);
        while (weatherLogList_.Size() > LogMonths)
            weatherLogList_.RemoveElementAt(0);
    }
}
