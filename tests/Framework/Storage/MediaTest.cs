/*
 * Checks named files in Storage and the values of PreferenceStore, both inside a PlayerFolder that
 * each test gets for itself. The same file test runs on the data folder and on the heap, so both
 * media must keep the same rules.
 */
namespace Larkmoor.Tests.Framework.Storage;

using Storage = vanto.nexa.io.Storage;

public sealed class MediaTest : IDisposable
{
    readonly PlayerFolder player = new();

    public void Dispose() => player.Dispose();

    [Theory]
    [InlineData(Storage.MEDIA_DATAFOLDER)]
    [InlineData(Storage.MEDIA_HEAP)]
    public void Files_are_written_listed_and_deleted(int media)
    {
        var storage = Storage.Open(media, false);
        Assert.Empty(storage.GetFiles());
        Assert.False(storage.Exists("news/b.bin"));
        storage.Write("news/b.bin", [1]);
        // A second write replaces the first, so the size is 2 and not 3.
        storage.Write("news/b.bin", [1, 2]);
        // The .gif is kept as a.png, and null is written as an empty file. An empty file reads as
        // an empty array, a missing one as null with size -1.
        storage.Write("a.gif", null!);
        Assert.Equal([1, 2], storage.Read("news/b.bin"));
        Assert.Empty(storage.Read("a.png"));
        Assert.Equal(2, storage.GetSize("news/b.bin"));
        Assert.Equal(-1, storage.GetSize("c"));
        Assert.Null(storage.Read("c"));
        Assert.Equal(["a.png", "news/b.bin"], storage.GetFiles().Order());
        storage.Delete("a.png");
        storage.Delete("news/b.bin");
        Assert.Empty(storage.GetFiles());
    }

    /// <summary>
    /// Covers steps to the parent, absolute paths, a drive letter, the folder itself and the empty
    /// name.
    /// </summary>
    [Theory]
    [InlineData("../0001")]
    [InlineData("news/../../0001")]
    [InlineData("/tmp/0001")]
    [InlineData("C:/0001")]
    [InlineData("./")]
    [InlineData("")]
    public void No_name_leaves_the_folder(string name)
    {
        var storage = Storage.Open(Storage.MEDIA_DATAFOLDER, false);
        Assert.Throws<IOException>(() => storage.Write(name, [1]));
        Assert.Throws<IOException>(() => storage.Read(name));
        Assert.Throws<IOException>(() => storage.Delete(name));
        // A refused write must not leave a folder such as news behind either.
        Assert.Empty(Directory.EnumerateFileSystemEntries(player.Path));
    }

    [Fact]
    public void A_name_with_a_slash_at_its_end_is_a_folder()
    {
        var storage = Storage.Open(Storage.MEDIA_DATAFOLDER, false);
        // With a slash at the end, null makes a folder and not an empty file. Deleting it also
        // removes the 0.png inside.
        storage.Write("atlas/", null!);
        Assert.True(storage.Exists("atlas/"));
        storage.Write("atlas/0.png", [1]);
        storage.Delete("atlas/");
        Assert.False(storage.Exists("atlas/"));
    }

    [Fact]
    public void Preferences_survive_a_restart_and_damage()
    {
        // The text ends in a real backslash and an n, which must not come back as a line break
        // like the one before it.
        PreferenceStore.SetString("log", "a\tb\nc\\n");
        PreferenceStore.SetInt("rooms", -3);
        PreferenceStore.SetFloat("volume", 0.1f);
        PreferenceStore.Save();
        Restart();
        Assert.Equal("a\tb\nc\\n", PreferenceStore.GetString("log"));
        Assert.Equal(-3, PreferenceStore.GetInt("rooms"));
        Assert.Equal(0.1f, PreferenceStore.GetFloat("volume"));
        // The text under "log" is no number, so the given default comes back.
        Assert.Equal(7, PreferenceStore.GetInt("log", 7));

        File.WriteAllBytes(Path.Combine(player.Path, "preferences.txt"), [0, 255, 10, 10, 9, 9, 9, 10]);
        Restart();
        Assert.False(PreferenceStore.HasKey("rooms"));
    }

    /// <summary>Another player's folder in between makes the preferences read theirs again.</summary>
    static void Restart()
    {
        // The other folder must really be asked for a key while it is current. Its disposal at the
        // end of the method then puts this test's folder back.
        using var other = new PlayerFolder();
        Assert.False(PreferenceStore.HasKey("rooms"));
    }
}
