/*
 * Tests the player's state, a singleton that holds points, records, weather and the lists of a
 * running game. Save and Load pass it through its own byte format, and most round trips are judged
 * by saving again and comparing the bytes. Since a load writes into the same object, tests alter
 * or reset it in between, so that an old value can't pass for a loaded one. The other tests cover
 * payments, yearly sales and what one finished game hands on to the next.
 */
using java.io;

namespace Larkmoor.Tests.Game.Sim;

public sealed class PlayerStateTest : IDisposable
{
    readonly HubStage stage = new();
    AppData Hub => stage.Hub;

    static UserData State => UserData.GetInstance();

    public PlayerStateTest() => stage.StartGame();
    public void Dispose() => stage.Dispose();

    static byte[] Save()
    {
        using var os = new ByteArrayOutputStream();
        State.Serialize(os);
        return os.ToByteArray();
    }

    static void Load(byte[] record)
    {
        using var stream = new ByteArrayInputStream(record);
        State.Deserialize(stream);
        // The second step must follow the first before the state is used or compared.
        State.Deserialize_final();
    }

    [Fact]
    public void A_new_game_begins_small_and_sunny()
    {
        (State.townRank_, State.storePopuarPoint_) = (3, 70);
        // Leaves a popularity change waiting, which the new game has to throw away.
        State.Add_popular_regist(5, true, UserData.TPPID_CHARA);
        State.NewGame(true);
        Assert.Equal([20, 10], State.researchPoint_);
        Assert.Equal((50, 0, UserData.WEATHERID_SUNNY), (State.storePopuarPoint_, State.townRank_, State.Get_weatherId()));
        int[] empty = [15, 16, 17, 18, 19, 20, 23, 31, 59];
        // Lists the slots that hold -1 and compares the whole list, so a slot too many fails as
        // much as one missing.
        Assert.Equal(empty, Enumerable.Range(0, UserData.PARAMI_MAX).Where(slot => State.paramI_[slot] == -1));
        Assert.True(State.addTPPList_.IsEmpty());
    }

    [Fact]
    public void The_record_of_a_new_game_comes_back()
    {
        State.NewGame(true);
        var record = Save();
        // This change and the next must be undone by the load; otherwise the comparison would
        // prove nothing.
        State.paramI_[UserData.PARAMI_SORT_ID] = 7;
        State.Add_popular_regist(-3, true, UserData.TPPID_BOSSQUEST);
        Load(record);
        Assert.Equal(record, Save());
    }

    [Fact]
    public void A_busy_resort_comes_back_in_the_same_order()
    {
        // The numbers fall on purpose: if saving or loading sorted the holes, 4 and 2 would come
        // back as 2 and 4.
        foreach (var number in new[] { 4, 2 })
        {
            var hole = Course.Generate_course();
            hole.Set_objId(number);
            State.compeCourseList_.Add(hole);
            State.endMonthCourseList_.Add(hole);
        }
        State.Regist_bonusReport(UserData.BONUSREPORTTYPE_GUEST_RANKUP, 3, [3, 2]);
        State.Regist_timeBar(UserData.TIMEBAR_TYPE_ADVERTISE, 5);
        State.Add_popular_regist(-300, true, UserData.TPPID_EVENT);
        State.Add_userStoreSaleInfo(50, 1234567);
        State.Change_weather(UserData.WEATHERID_SNOW);
        State.Proc_changeWeather_month(11, 2, 0);
        State.compeCharaDataList_.Add(Hub.characterData_[1]);
        State.compeHoleOutInfoList_.Add([1, -2, 0, 9, -200, 0]);
        (State.paramS_[UserData.PARAMS_ATTRIBUTE_NAME], State.courseParam_old_[2]) = ("さびれたｸﾗﾌﾞ", 12.5f);
        var record = Save();
        // Clears the state, so that what is found afterwards came from the record.
        State.Init();
        Load(record);
        Assert.Equal([4, 2], State.compeCourseList_.Select(hole => hole.Get_objId()));
        Assert.Equal(record, Save());
    }

    [Fact]
    public void Of_a_log_that_outgrew_the_save_the_newest_lines_stay()
    {
        // Runs from 0 to 32767, which is one line more than short.MaxValue. The line with 0 is
        // dropped, and the list begins with 1 after loading.
        for (var i = 0; i <= short.MaxValue; i++)
            State.townAttributeTrendList_.Add([1, i, 0]);
        Load(Save());
        Assert.Equal((short.MaxValue, 1), (State.townAttributeTrendList_.Size(), State.townAttributeTrendList_.Get(0)[1]));
    }

    [Fact]
    public void Rows_that_no_table_has_are_refused()
    {
        // The id equals the length of the table and so points just past its last row.
        State.compeCharaDataList_.Add(new CharacterData { id_ = Hub.characterData_.Length });
        Assert.Throws<IllegalFileException>(() => Load(Save()));
    }

    [Fact]
    public void Who_can_not_pay_keeps_everything_and_is_told()
    {
        // Holds the array itself, not a copy, so payments made later show up in it.
        var shop = State.records_[0][Hub.save_.ints[AppData.SAVEI_MONTH]][UserData.RECORD_ID_SHOP];
        int Pay(int costType, int value) => State.CheckPay_costType_value(costType, value, true, true, UserData.RECORD_ID_SHOP);

        Hub.save_.lngs[AppData.SAVEL_MONEY] = -5;
        // Something that costs nothing can be had even in debt, and no event is raised. From a
        // cost of 1 on, the payment is refused and announced.
        Assert.Equal(1, Pay(UserData.COSTTYPE_MONEY, 0));
        Assert.Equal(0, Hub.eventNum_[AppData.EVENT_NONE_MONEY]);
        Assert.Equal(0, Pay(UserData.COSTTYPE_MONEY, 1));
        Assert.Equal(1, Hub.eventNum_[AppData.EVENT_NONE_MONEY]);
        Assert.Equal([0, 0], shop);

        Hub.save_.lngs[AppData.SAVEL_MONEY] = 100;
        // Spending everything down to exactly 0 is allowed. The same goes for the 20 points below,
        // while 11 of 10 points are refused.
        Assert.Equal(1, Pay(UserData.COSTTYPE_MONEY, 100));
        Assert.Equal(0, Pay(UserData.COSTTYPE_RP_NATURE, 11));
        Assert.Equal(1, Pay(UserData.COSTTYPE_RP_SATISFY, 20));
        // Only the money is in the shop's record; the points spent leave no trace there.
        Assert.Equal((0L, 100), (Hub.save_.lngs[AppData.SAVEL_MONEY], shop[1]));
        Assert.Equal([0, 10], State.researchPoint_);
    }

    [Fact]
    public void In_the_first_month_the_yearly_sales_are_those_of_the_year_that_ended()
    {
        Hub.Add_money(700, UserData.RECORD_ID_GOLF);
        Hub.Add_money(50, UserData.RECORD_ID_SHOP);
        // The 50 from the shop are left out: of these two incomes only golf counts here.
        Assert.Equal(700, State.Get_yearSales(false));
        // The month is set to the first by hand and the records are reset after it, which makes
        // the 700 those of the year that ended.
        Hub.save_.ints[AppData.SAVEI_MONTH] = 0;
        State.RecordReset();
        Assert.Equal((700L, 0L), (State.Get_yearSales(true), State.Get_yearSales(false)));
    }

    [Fact]
    public void A_finished_game_leaves_its_skills_to_the_next_though_tables_have_grown()
    {
        Hub.characterData_[2].Set_golfParam(CharacterData.GOLFPARAM_PAT, 77);
        Hub.tenantData_[3].Set_haveNum(9);
        State.Set_researchPoint(UserData.RESEARCHP_SATISFY, 6);
        State.Set_researchPoint(UserData.RESEARCHP_NATURE, 55);
        State.Set_continueGameData();
        var blocks = Hub.sysSave_.bins;
        // Written when the tables had one row less.
        blocks[AppData.SYSSAVEB_CONTINU_GUEST_PARAM] = blocks[AppData.SYSSAVEB_CONTINU_GUEST_PARAM][..^12];
        // Four bytes less are one count less. Row 3, checked below, lies before the cut and must
        // still be read.
        blocks[AppData.SYSSAVEB_CONTINU_TENANT_HAVENUM] = blocks[AppData.SYSSAVEB_CONTINU_TENANT_HAVENUM][..^4];
        // The new game resets points and skills first, and what was handed on is laid over it
        // afterwards. The other way round it would be lost.
        State.NewGame(true);
        State.Reflect_continueGameData(false);
        Assert.Equal((77, 9), (Hub.characterData_[2].Get_golfParam(CharacterData.GOLFPARAM_PAT), Hub.tenantData_[3].Get_haveNum()));
        // A new game has 20 hearts by itself.
        Assert.Equal([20, 55], State.researchPoint_);
    }
}
