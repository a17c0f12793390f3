/*
 * Damages a stored game and checks that it can still be played or is refused in an orderly way.
 * The constructor puts a stored file in the data folder and keeps its first save as the intact
 * base. Each round starts from that base, so damage does not pile up, then loads the changed game
 * and lets PlayOn run it. PlayOn asserts nothing: an exception on the way is what fails a test.
 */
using Larkmoor.Helpers;
using Larkmoor.Tests.Game.Forms;

namespace Larkmoor.Tests.Game.State;

/// <summary>Saves with a right checksum and wrong contents.</summary>
public sealed class DamagedSavesTest : IDisposable
{
    readonly GameStage game = new GameStage().ToTitle();
    readonly byte[] record;
    /// <summary>
    /// The fixed seed gives the same damage on each run, so a failure can be repeated.
    /// </summary>
    readonly System.Random random = new(1);

    static AppData Hub => GameStage.Hub;

    public DamagedSavesTest()
    {
        File.WriteAllBytes(Path.Combine(Machine.DataFolder, "rs/0001"), StoredSavesTest.Read("7e4f346-first-year"));
        record = RecordStore.ReadRecord(0, AppData.RSSYS_SAVE1);
    }

    public void Dispose() => game.Dispose();

    static void Load(byte[] save)
    {
        RecordStore.WriteRecord(0, AppData.RSSYS_SAVE1, save);
        Hub.LoadGame(0, false);
    }

    void PlayOn()
    {
        GameUtil.random = new JRandom(1);
        new SensiblePlayer(Hub).GoOn(10, second => second == 25);
        game.Frame();
    }

    [Fact]
    public void A_game_goes_on_though_numbers_are_impossible()
    {
        for (var i = 0; i < 60; i++)
        {
            Load(record);
            // Each row holds the live arrays of one kind of object, so writing to them changes the
            // running game. A row must not be empty, because the slot is chosen from the length of
            // its first array.
            int[][][] kinds =
            [
                [Hub.save_.ints], [UserData.GetInstance().paramI_],
                [.. Hub.guestList_.Select(guest => guest.paramI_)], [.. Hub.ballList_.Select(ball => ball.paramI_)],
                [.. Hub.groupList_.Select(party => party.paramI_)], [.. UserData.GetInstance().tenantList_.Select(shop => shop.paramI_)],
                [.. Hub.courseList_.Select(hole => hole.paramI_)], [.. Hub.characterData_.Select(guest => guest.paramI_)],
                [.. Hub.groupData_.Select(circle => circle.paramI_)], [.. Hub.compeData_.Select(competition => competition.paramI_)],
            ];
            foreach (var kind in kinds)
            {
                // One slot per kind is spoilt in all its objects, with a small negative number or
                // with one so near the int limit that sums may overflow.
                var (slot, value) = (random.Next(kind[0].Length), random.Next(2) == 0 ? -7 : 0x7fff0000);
                foreach (var numbers in kind)
                    numbers[slot] = value;
            }
            // The damage must pass through saving and loading too. A refusal is not caught here
            // and fails the test.
            Hub.OnSaveGame(false);
            Hub.LoadGame(0, false);
            PlayOn();
        }
    }

    [Fact]
    public void A_game_with_a_few_wrong_bytes_goes_on_or_is_refused()
    {
        var refused = 0;
        for (var i = 0; i < 60; i++)
        {
            var save = new Property();
            save.Load(record);
            // One to eight bytes are hit. A draw that falls on an empty section changes nothing
            // but still counts.
            for (var wrong = random.Next(1, 9); wrong > 0; wrong--)
            {
                var section = save.bins[random.Next(AppData.SAVEB_SAVELAST)];
                if (section.Length > 0)
                    section[random.Next(section.Length)] = (byte)random.Next(256);
            }
            try
            {
                Load(save.ToByteArray());
            }
            catch (IOException)
            {
                refused++;
                continue;
            }
            PlayOn();
        }
        // Both outcomes must occur often: at least 10 of the 60 games are refused and at least 10
        // are played on.
        Assert.InRange(refused, 10, 50);
    }
}
