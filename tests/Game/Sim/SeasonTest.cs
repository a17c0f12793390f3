/*
 * Checks the weather weights and weather choices of UserData and the timing and scale of its
 * end-of-season report. Each test gets a started game without holes from the constructor, sets
 * year and month straight in the save numbers with SetDate, and then calls the UserData step it
 * wants. The stage and the UserData instance are shared state, so Dispose has to run after each
 * test.
 */
namespace Larkmoor.Tests.Game.Sim;

/// <summary>Weather and the report at the end of a season.</summary>
public sealed class SeasonTest : IDisposable
{
    static readonly int[] wet = [UserData.WEATHERID_RAIN, UserData.WEATHERID_HEAVY_RAIN, UserData.WEATHERID_SNOW];

    readonly HubStage stage = new();
    AppData Hub => stage.Hub;
    static UserData State => UserData.GetInstance();

    public SeasonTest()
    {
        stage.StartGame();
        Hub.courseList_.RemoveAllElements();
        Hub.save_.lngs[AppData.SAVEL_MONEY] = 1000000;
    }

    public void Dispose() => stage.Dispose();

    void SetDate(int year, int month) => (Hub.save_.ints[AppData.SAVEI_YEAR], Hub.save_.ints[AppData.SAVEI_MONTH]) = (year, month);

    /// <summary>
    /// The numbers are weights, not percentages: the first row adds up to 1800, the second to 5733.
    /// Rain weighs nothing in year 0. The sunny weights of years 1 to 3 fit a straight fall over 24
    /// months, about 155 a month, from 5133 to 1400.
    /// </summary>
    [Theory]
    [InlineData(0, 3, 1400, 400, 0)]
    [InlineData(1, 0, 5133, 400, 200)]
    [InlineData(2, 11, 1555, 400, 200)]
    [InlineData(3, 0, 1400, 400, 200)]
    public void The_sun_is_kind_to_beginners(int year, int month, int sunny, int cloudy, int rainy)
    {
        SetDate(year, month);
        Assert.Equal([sunny, cloudy, rainy], State.Get_weatherRateBase());
    }

    [Fact]
    public void The_first_year_stays_dry()
    {
        for (var round = 0; round < 100; round++)
        {
            foreach (var month in new[] { 4, 7, 10 })
            {
                SetDate(0, month);
                State.Proc_weather_manage();
                // The end of a range is exclusive, so the + 1 takes in the third of the coming
                // weathers.
                Assert.All(State.paramI_[UserData.PARAMI_WEATHER_NEXTID..(UserData.PARAMI_WEATHER_NEXTID3 + 1)], weather => Assert.DoesNotContain(weather, wet));
            }
        }
    }

    [Fact]
    public void Winter_rain_turns_to_snow_once_players_know_rain()
    {
        State.weatherLogList_.RemoveAllElements();
        // Intersect drops duplicates, so 500 random draws shrink to the sorted set of wet weathers
        // that came up at all.
        int[] ChooseWet() => [.. Enumerable.Range(0, 500).Select(_ => State.Proc_changeWeather_month(11, 3, 0)).Intersect(wet).Order()];

        SetDate(4, 11);
        Assert.Equal([UserData.WEATHERID_RAIN], ChooseWet());
        // Counts the rain event as having run once; only then may snow be drawn.
        Hub.eventNum_[AppData.EVENT_INIT_WEATHER_RAIN] = 1;
        Assert.Equal([UserData.WEATHERID_RAIN, UserData.WEATHERID_SNOW], ChooseWet());
        Assert.Equal([5, 1], State.weatherLogList_.Get(0)[..2]);
    }

    [Fact]
    public void The_report_opens_near_the_end_of_a_season_and_closes_by_itself()
    {
        for (var month = 0; month < 12; month++)
        {
            SetDate(0, month);
            Assert.Equal(month % 3 == 1 ? (1398, 297) : (-1, 0), RunMonth());
        }
    }

    /// <summary>Steps that had passed when the report opened, and the ticks that it showed.</summary>
    static (int Opened, int Length) RunMonth()
    {
        // A month has 1600 frames, and the loop runs 200 steps further with the frame wrapped to
        // 0. A report that opens at step 1398 and shows for 297 ticks ends at step 1694, which is
        // past the wrap.
        var (opened, length) = (-1, 0);
        for (var step = 0; step < AppData.MONTH_FRAME + 200; step++)
        {
            State.paramI_[UserData.PARAMI_MONTHFRAME] = step % AppData.MONTH_FRAME;
            State.Proc_checkStartEndMonth();
            if (State.paramI_[UserData.PARAMI_ENDMONTH_STATE] == UserData.ENDMONTHSTATE_NONE)
                continue;
            opened = opened < 0 ? step : opened;
            length++;
            State.Update_endMonth();
        }
        return (opened, length);
    }

    /// <summary>
    /// The top is the next step of the leading digit: 1000 gives 2000 and 9999 gives 10000. No
    /// income still gives 1000, and the largest int stays as it is because the next step would
    /// overflow.
    /// </summary>
    [Theory]
    [InlineData(0, 1000)]
    [InlineData(1000, 2000)]
    [InlineData(9999, 10000)]
    [InlineData(20000, 30000)]
    [InlineData(2147483647, 2147483647)]
    public void The_scale_ends_above_the_highest_bar(int income, int top)
    {
        SetDate(1, 1);
        State.records_[1][11][UserData.RECORD_ID_GOLF][0] = income;
        State.Start_endMonth(UserData.ENDMONTHSTATE_FADEIN);
        Assert.Equal((income, top), (State.endMonthIncomeRecordList_.LastElement()[0], State.paramI_[UserData.PARAMI_ENDMONTH_SET_TOPVALUE]));
    }
}
