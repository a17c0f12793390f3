/*
 * Registers a second game beside the staged one and checks what ApplicationManager does with it:
 * booting it, coming back to the root game, asking for its data and storing its records. The
 * current game and Config.ROOT_FOLDER are static, so the tests look at both after each change. The
 * record test works in a data folder of its own and has to set up RecordStore again whenever that
 * folder changes.
 */
using java.io;
using vanto.nexa.plugin;

namespace Larkmoor.Tests.Framework.App;

public class ModulesTest
{
    sealed class Plugin : IContainerPlugin
    {
        /// <summary>
        /// Gives back ROOT_FOLDER as it is during the call, which lets a test see which folder a
        /// query runs in.
        /// </summary>
        public Dictionary<string, object> GetGamePlayData(string[] args) => new() { ["folder"] = Config.ROOT_FOLDER };
        public byte[] GetEncryptionKey() => [1, 2, 3, 4, 5, 6, 7, 8];
    }

    static readonly GameModule hosted = new("Hosted", typeof(ModulesTest).Assembly, () => new LoopStage.Game(), () => new Plugin());

    /// <summary>
    /// A static constructor runs once, while xUnit makes a new instance for each test, so the
    /// module is registered a single time.
    /// </summary>
    static ModulesTest() => ApplicationManager.Register(hosted);

    [Fact]
    public void A_hosted_game_runs_in_its_own_folder_until_the_first_one_comes_back()
    {
        using var stage = new LoopStage();
        var root = stage.App;
        // Hands out the same object each time, so its count of updates goes on after the return.
        ApplicationManager.RegisterRoot(() => root);
        ApplicationManager.Boot("Hosted", 7, BootFlags.Default);
        Assert.Equal((hosted, "Hosted/", 7), (ApplicationManager.Current, Config.ROOT_FOLDER, ApplicationManager.BootArg));
        stage.Frame();
        // The frame went to the hosted game, so the root game has not moved.
        Assert.Equal(0, root.Updates);

        // A name that is not registered throws; it is not used as a path.
        Assert.ThrowsAny<Exception>(() => ApplicationManager.Boot("../elsewhere", BootFlags.Default));
        // The empty name leads back to the root game, and BackToRoot is added to the given flags.
        ApplicationManager.Boot("", BootFlags.Default);
        Assert.Equal((true, "", BootFlags.Default | BootFlags.BackToRoot),
            (ApplicationManager.IsRootApplication, Config.ROOT_FOLDER, ApplicationManager.BootFlag));
        stage.Frame();
        Assert.Equal(1, root.Updates);
    }

    [Fact]
    public void A_cut_off_bundle_of_records_changes_nothing()
    {
        var folder = Machine.DataFolder;
        Machine.DataFolder = Directory.CreateTempSubdirectory("larkmoor").FullName;
        try
        {
            using var stage = new LoopStage();
            RecordStore.Setup();
            var bundle = new ByteArrayOutputStream();
            // The bundle is a count followed by that many byte arrays, here two.
            StreamUtil.WriteInt(bundle, 2);
            StreamUtil.Write(bundle, [10, 11], true);
            StreamUtil.Write(bundle, [20], true);
            ApplicationManager.WriteSystemRecord("Hosted", bundle.ToByteArray());
            Assert.Equal(bundle.ToByteArray(), ApplicationManager.ReadSystemRecord("Hosted"));

            var changed = bundle.ToByteArray();
            // If anything were stored before the missing last byte is noticed, this changed byte
            // would show up in the read below.
            changed[8] = 99;
            Assert.ThrowsAny<Exception>(() => ApplicationManager.WriteSystemRecord("Hosted", changed[..^1]));
            Assert.Equal(bundle.ToByteArray(), ApplicationManager.ReadSystemRecord("Hosted"));
            Assert.Equal("Hosted/", ApplicationManager.GetGamePlayData("Hosted", [])["folder"]);
            // The query saw "Hosted/", and afterwards the folder is that of the root game again.
            Assert.Equal("", Config.ROOT_FOLDER);
        }
        finally
        {
            Directory.Delete(Machine.DataFolder, recursive: true);
            Machine.DataFolder = folder;
            // Only now does DataFolder name the old place again, so the store has to be set up
            // after it.
            RecordStore.Setup();
        }
    }
}
