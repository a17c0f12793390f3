/*
 * Tests how a replay puts its own record files in place of the player's and gives those back, and
 * that it rejects file names that lead out of the record folder. The constructor points Machine at
 * a temporary folder with one save. Dispose deletes that folder and restores the old folder and
 * input, since Machine's state is shared by the whole process.
 */
using java.io;
using Directory = System.IO.Directory;

namespace Larkmoor.Tests.Framework.App;

public sealed class ActionReplayTest : IDisposable
{
    /// <summary>
    /// Field initialisers run before the constructor's body, so these two still catch the values
    /// from before the test.
    /// </summary>
    readonly string dataFolder = Machine.DataFolder;
    readonly Input input = Machine.Input;
    readonly string save;

    public ActionReplayTest()
    {
        Machine.DataFolder = Directory.CreateTempSubdirectory("replay").FullName;
        save = Path.Combine(Directory.CreateDirectory(Path.Combine(Machine.DataFolder, "rs")).FullName, "save");
        System.IO.File.WriteAllText(save, "recorded");
    }

    public void Dispose()
    {
        Directory.Delete(Machine.DataFolder, true);
        Machine.DataFolder = dataFolder;
        Machine.Input = input;
    }

    [Fact]
    public void A_replay_lends_its_records_and_gives_the_players_own_ones_back()
    {
        Machine.Input = new Input();
        Machine.Input.MoveMouse(12, 34);
        Machine.Input.SetButton(1, true);
        Machine.Input.NextFrame();
        ActionReplay.Push(true);
        // The replay carries the record files too, so Load can bring "recorded" back after the
        // file has changed.
        var replay = ActionReplay.Save();

        System.IO.File.WriteAllText(save, "played since");
        ActionReplay.Load(replay);
        Assert.Equal("recorded", System.IO.File.ReadAllText(save));
        var record = ActionReplay.Pop();
        Assert.Equal((12, 34, false, true, true), (record.position_[0], record.position_[1], record.button_[0], record.buttonDown_[1], record.capture_));
        Assert.Null(ActionReplay.Pop());

        // As the next start does after a crash.
        ActionReplay.Create();
        Assert.Equal("played since", System.IO.File.ReadAllText(save));
    }

    [Theory]
    [InlineData("../save")]
    [InlineData("/save")]
    [InlineData("..")]
    public void A_replay_writes_nothing_outside_the_record_folder(string name)
    {
        var stream = new ByteArrayOutputStream();
        // The replay is put together by hand, so that the file name in it can be any text.
        foreach (var number in (int[])[1, 0, 1])
            StreamUtil.WriteInt(stream, number);
        StreamUtil.WriteString(stream, name);
        StreamUtil.Write(stream, [1], true);
        Assert.Throws<InvalidDataException>(() => ActionReplay.Load(stream.ToByteArray()));
        Assert.Equal("recorded", System.IO.File.ReadAllText(save));
        // "../save" would land beside rs, so rs must still be the only entry.
        Assert.Single(Directory.GetFileSystemEntries(Machine.DataFolder));
    }
}
