/*
 * Reads files from a temporary content folder, loose or packed, through AssetReader, RecordStore
 * and JarInflater. The constructor points the static settings at that folder and Dispose puts them
 * back, so a test only has to write its files and read them. Tests that change more static state,
 * such as the list of resource files, must undo that themselves.
 */
using Larkmoor.PackBuilder;

namespace Larkmoor.Tests.Framework.Storage;

public sealed class AssetReaderTest : IDisposable
{
    /// <summary>
    /// Set before the constructor's body runs, so it still holds the folder that Dispose has to
    /// restore.
    /// </summary>
    readonly string previous = Machine.ContentFolder;
    readonly string folder = Directory.CreateTempSubdirectory("larkmoor-test-").FullName;

    public AssetReaderTest()
    {
        Machine.ContentFolder = folder;
        AssetReader.SetSecurity(null!, true);
        Encrypter.SetEncryptionKey(RecordKey.Make());
    }

    public void Dispose()
    {
        Machine.ContentFolder = previous;
        AssetReader.SetSecurity(null!, false);
        Encrypter.SetEncryptionKey(new byte[1]);
        Directory.Delete(folder, recursive: true);
    }

    void Put(string name, string text) => ContentFolder.Write(folder, name, System.Text.Encoding.ASCII.GetBytes(text));
    /// <summary>
    /// A missing file gives "none", which can't be mistaken for an empty file, whose text is "".
    /// </summary>
    static string Get(string name) => AssetReader.GetData(name) is { } data ? System.Text.Encoding.ASCII.GetString(data) : "none";

    [Fact]
    public void The_language_and_the_density_of_a_file_are_tried_first()
    {
        Put("img/a.png", "plain");
        Put("img/Japanese.lproj/a.png", "japanese");
        Put("img/English.lproj/a.png", "english");
        Put("img/b.png", "plain");
        Put("img/drawable-xhdpi/b.png", "fine");
        Put("img/drawable-ldpi/b.png", "coarse");
        Put("load.dat", "plain");
        Put("Japanese.lproj/load.dat", "japanese");
        // The file in Japanese.lproj wins over the plain one, and the English one is passed over.
        Assert.Equal("japanese", Get("img/a.png"));
        // Case doesn't matter and a .gif is found as .png. Of the three candidates, xhdpi wins
        // over ldpi and the plain file.
        Assert.Equal("fine", Get("IMG/B.gif"));
        Assert.Equal("none", Get("img/c.png"));
        Assert.Equal("japanese", Get("load.dat"));
    }

    [Fact]
    public void A_pack_beside_the_folders_is_scrambled_on_disk_and_read_by_number()
    {
        var pack = PackWriter.Write([("img.inf", "0\ta.png"u8.ToArray())]);
        ContentFolder.Write(folder, "rankUp.dat", pack);
        Assert.NotEqual(pack, File.ReadAllBytes(Path.Combine(folder, "rankUp.dat")));

        // The second number of ReadRecord is a place in this list: 1 is "rankup", found as
        // rankUp.dat, while 0 is "test", which has no file and gives null.
        RecordStore.SetResourceFiles(["test", "rankup"]);
        try
        {
            // The reader unscrambles in place: a second read must not get the first one's array.
            Assert.Equal(pack, RecordStore.ReadRecord(1, 1));
            Assert.Equal(pack, RecordStore.ReadRecord(1, 1));
            Assert.Null(RecordStore.ReadRecord(1, 0));
            // A write to a resource file has no effect, as the next read shows.
            RecordStore.WriteRecord(1, 1, [1]);
            Assert.Equal(pack, RecordStore.ReadRecord(1, 1));
        }
        finally
        {
            RecordStore.SetResourceFiles(null!);
        }
    }

    [Fact]
    public void The_file_list_decides_what_exists()
    {
        Put("img/a.png", "");
        Put("map.dat", "");
        // The list must be written before late.png is put on disk, and Refresh called after that.
        // The file is then there but not in the list, and so doesn't exist for the reader.
        ContentFolder.WriteFileList(folder);
        Put("img/late.png", "");
        AssetReader.Refresh();
        Assert.True(AssetReader.Exist("img/a.png"));
        // Found through img/a.png: the extension is exchanged here as well.
        Assert.True(AssetReader.Exist("img/a.jpg"));
        Assert.True(AssetReader.Exist("Map.dat"));
        Assert.False(AssetReader.Exist("img/late.png"));
        Assert.False(AssetReader.Exist("img/b.png"));
    }

    [Fact]
    public void A_folder_reads_loose_files_before_its_pack()
    {
        Put("sound/snd.txt", "0\tcoin.ogg");
        ContentFolder.Write(folder, "sound.dat", PackWriter.Write([("snd.txt", [1]), ("note.txt", [2])]));
        using var sounds = new JarInflater("sound");
        // Asking for snd.inf finds snd.txt. Both folder and pack have one, and the loose text wins
        // over the pack's [1]; note.txt is only in the pack and comes from there.
        Assert.Equal("0\tcoin.ogg"u8, sounds.GetData("snd.inf"));
        Assert.Equal([2], sounds.GetData("note.txt"));
        Assert.True(sounds.Exist("snd.inf"));
        Assert.Null(sounds.GetData("other.txt"));
    }
}
