/*
 * Takes stored saves through a whole round: load, compare with a written description, play on,
 * save and load again. Read unpacks a record, which is put in the data folder as slot 0 before the
 * hub looks for saves. Describe turns the loaded state into text, and that text is what gets
 * compared, both with the file beside the save and across the final save and load.
 */
using System.IO.Compression;
using Larkmoor.Helpers;
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.State;

/// <summary>Games of past versions, in the folder Saves.</summary>
public class StoredSavesTest
{
    static readonly string folder = Path.Combine(Repository.Root, "tests/Game/State/Saves");

    /// <summary>
    /// Every .gz file in the folder is a case of its own, so adding a save needs no change here.
    /// </summary>
    public static TheoryData<string> Names => [.. Directory.GetFiles(folder, "*.gz").Select(file => Path.GetFileNameWithoutExtension(file)).Order()];

    [Theory]
    [MemberData(nameof(Names))]
    public void A_game_of_a_past_version_goes_on(string name)
    {
        using var game = new GameStage().ToTitle();
        var hub = GameStage.Hub;
        File.WriteAllBytes(Path.Combine(Machine.DataFolder, "rs/0001"), Read(name));
        // The record was laid down without an entry in the system record, so LoadSystem has to
        // find it by itself.
        Assert.True(hub.LoadSystem());
        Assert.NotEqual(-1, hub.GetSaveDate(0, false));
        hub.LoadGame(0, false);
        var seen = Path.Combine(folder, name + ".txt");
        // A new save gets its description from this first run, and the comparison below then holds
        // by itself. Read the new text before keeping it.
        if (!File.Exists(seen))
            File.WriteAllText(seen, Describe(hub));
        Assert.Equal(File.ReadAllText(seen), Describe(hub));

        var (month, money) = (hub.save_.ints[AppData.SAVEI_MONTH], hub.save_.lngs[AppData.SAVEL_MONEY]);
        var guests = 0;
        // A fixed seed, so that chance in the play is the same on each run.
        GameUtil.random = new JRandom(1);
        // The callback ends the play once the month changes, and on the way notes the largest
        // number of guests seen.
        new SensiblePlayer(hub).GoOn(10, _ =>
        {
            guests = Math.Max(guests, hub.guestList_.Size());
            return hub.save_.ints[AppData.SAVEI_MONTH] != month;
        });
        // Tuples differ when one part does, so this fails only if month and money both stood
        // still.
        Assert.NotEqual((month, money), (hub.save_.ints[AppData.SAVEI_MONTH], hub.save_.lngs[AppData.SAVEL_MONEY]));
        Assert.InRange(guests, 5, 200);

        // First: money that still flies over the heads is booked by it.
        hub.OnSaveGame(false);
        var later = Describe(hub);
        hub.LoadGame(0, false);
        Assert.Equal(later, Describe(hub));
    }

    /// <summary>The file of the record.</summary>
    internal static byte[] Read(string name)
    {
        using var stored = new GZipStream(File.OpenRead(Path.Combine(folder, name + ".gz")), CompressionMode.Decompress);
        var record = new MemoryStream();
        stored.CopyTo(record);
        return record.ToArray();
    }

    /// <summary>No texts of the tables: those may be reworded.</summary>
    static string Describe(AppData hub)
    {
        // Changing a line or its format below makes the stored .txt files differ, so they have to
        // be changed with it. Year, month and week are stored from 0 and shown from 1.
        var (state, calendar) = (UserData.GetInstance(), hub.save_.ints);
        return $"""
            {hub.save_.strs[AppData.SAVES_NAME]}, year {calendar[AppData.SAVEI_YEAR] + 1}, month {calendar[AppData.SAVEI_MONTH] + 1}, week {calendar[AppData.SAVEI_WEEK] + 1}
            {hub.save_.lngs[AppData.SAVEL_MONEY]} G, {state.researchPoint_[0]} hearts, {state.researchPoint_[1]} nature, rank {state.townRank_}, popularity {state.Get_storePopular()}
            holes: {string.Join(", ", hub.courseList_.Select(hole => hole.Get_courseName()))}
            shops and their levels: {string.Join(", ", state.tenantList_.Where(shop => shop.Get_tenantData().type_ == TenantData.TYPE_TENANT).Select(shop => $"{shop.tenantDataId_}:{shop.Get_lv()}"))}
            guests known: {string.Join(", ", hub.characterData_.Where(guest => guest.state_ == CharacterData.STATE_FINDED).Select(guest => guest.id_))}
            land: {string.Join(", ", hub.extendData_.Where(land => land.Is_finsh()).Select(land => land.id_))}

            """;
    }
}
