/*
 * Lays out folders as an earlier installation could have left them, lets PhoneDataPath.Choose pick
 * the data folder, and checks the path and what happened on disk. Each test has a temporary root
 * of its own, which Dispose deletes. The Config values are static and are put back in finally.
 */
namespace Larkmoor.Tests.Framework.App;

public sealed class PhoneDataPathTest : IDisposable
{
    readonly string root = Directory.CreateTempSubdirectory("larkmoor").FullName;
    string Persistent => root + "/Documents";
    string Local => root + "/Application Support";

    string Choose() => PhoneDataPath.Choose(Persistent, root + "/Caches", "Game");

    [Fact]
    public void Records_of_an_earlier_version_move_to_the_new_place()
    {
        // The old place has a level named after the game, Documents/Game/rs; the new one has rs
        // directly under Application Support.
        Directory.CreateDirectory(Persistent + "/Game/rs");
        File.WriteAllText(Persistent + "/Game/rs/0000", "save");
        var iCloud = Config.ICLOUD;
        Config.ICLOUD = false;
        try
        {
            Assert.Equal(Local, Choose());
            Assert.Equal("save", File.ReadAllText(Local + "/rs/0000"));
            Assert.False(Directory.Exists(Persistent + "/Game"));
        }
        finally
        {
            Config.ICLOUD = iCloud;
        }
    }

    [Theory]
    [InlineData("Old", "Old")]
    [InlineData("Other", "gm25")]
    public void A_lost_name_is_found_by_the_folder_that_is_there(string folder, string expected)
    {
        Directory.CreateDirectory(Persistent + "/" + folder);
        // The noted name has no folder. If the one named by OLD_SAVENAME exists, it is taken; the
        // folder "Other" is not recognised, so the name becomes "gm" with the PID, gm25.
        File.WriteAllText(Persistent + "/ppName.inf", "Gone");
        var (iCloud, oldName, id) = (Config.ICLOUD, Config.OLD_SAVENAME, Config.PID);
        (Config.ICLOUD, Config.OLD_SAVENAME, Config.PID) = (true, "Old", 25);
        try
        {
            Assert.Equal(Persistent + "/" + expected, Choose());
            // The choice is also written back, in place of the name that led nowhere.
            Assert.Equal(expected, File.ReadAllText(Persistent + "/ppName.inf"));
        }
        finally
        {
            (Config.ICLOUD, Config.OLD_SAVENAME, Config.PID) = (iCloud, oldName, id);
        }
    }

    public void Dispose() => Directory.Delete(root, recursive: true);
}
