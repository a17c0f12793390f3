/*
 * Builds small packs in memory, loads them into a ResourceManager and checks which image and
 * sprite numbers get filled. Pack turns names and contents into the bytes that Load takes, where
 * img.inf and seb.inf say which file belongs to which number. While a test lives, the test object
 * is the log listener, so load errors collect in its list until Dispose takes it out. The last
 * test uses no pack and runs jobs on a ResourceLoader directly.
 */
using System.Text;
using Larkmoor.ArtKit;
using Larkmoor.PackBuilder;

namespace Larkmoor.Tests.Framework.Storage;

public sealed class ResourceManagerTest : LogListener, IDisposable
{
    static readonly byte[] picture = PictureFile.Encode(new Pixmap(6, 4));
    static readonly byte[] set = new SpriteSource(2).Layer(SpriteSource.Cut(3, 0, 0, 3, 4)).Compile();

    readonly List<string> errors = [];
    readonly ResourceManager pack = new();

    public ResourceManagerTest() => Log.SetListener(this);
    void LogListener.OnRecvLog(string log) => errors.Add(log);

    public void Dispose()
    {
        pack.Dispose();
        Log.SetListener(null);
    }

    /// <summary>
    /// Content may be bytes, which go in unchanged, or a string, which is written as UTF-8. Another
    /// type fails in the cast.
    /// </summary>
    static byte[] Pack(params (string Name, object Content)[] entries) =>
        PackWriter.Write(entries.Select(e => (e.Name, e.Content as byte[] ?? Encoding.UTF8.GetBytes((string)e.Content))));

    [Fact]
    public void Lines_without_a_number_take_the_free_ones()
    {
        // Free numbers are given out after the fixed ones are known: b.png stands before the line
        // that claims 0, yet gets 1. Number 2 stays null.
        pack.Load(Pack(("img.inf", "3\ta.png\nb.png\n0\tc.png"), ("a.png", picture), ("b.png", picture), ("c.png", picture)), 3);
        Assert.Equal(["c.png", "b.png", null, "a.png"], pack.img.Select(image => image?.GetName()));
        Assert.Equal((6, 4), (pack.img[0].GetWidth(), pack.img[0].GetHeight()));
    }

    [Fact]
    public void Two_lines_can_share_one_set_and_mirror_it_apart()
    {
        // The options of the second line move X from 0 to -2 for that number alone, though both
        // read the same file.
        pack.Load(Pack(("seb.inf", "0\twalk.seb\n1\twalk.seb,u,c4"), ("walk.seb", set)), 3);
        Assert.Equal((0, -2), (pack.seb[0].Get(0, 0).X, pack.seb[1].Get(0, 0).X));
    }

    [Fact]
    public void A_damaged_file_is_told_by_its_name_and_leaves_its_number_empty()
    {
        pack.Load(Pack(("img.inf", "0\tbad.png\n1\tgone.png\n2\tgood.png"), ("seb.inf", "0\tbad.seb\n1\tgood.seb"),
            ("bad.png", picture[..20]), ("good.png", picture), ("bad.seb", set[..9]), ("good.seb", set)), 3);
        Assert.Equal([false, false, true], pack.img.Select(image => image != null));
        Assert.Equal([false, true], pack.seb.Select(seb => seb != null));
        foreach (string name in new[] { "loadImageに失敗:bad.png", "loadImageに失敗:gone.png", "loadSebに失敗:bad.seb" })
            Assert.Contains(errors, error => error.EndsWith(name, StringComparison.Ordinal));
    }

    [Fact]
    public void A_second_pack_fills_what_the_first_names_from_elsewhere()
    {
        // The size 12x8 overrides the picture's own width of 6.
        pack.Load(Pack(("img.inf", "0\town.png,12x8\n1\t../extra/more.png"), ("own.png", picture)), 3);
        Assert.Null(pack.img[1]);
        var own = pack.img[0];
        Assert.Equal(12, own.standardWidth_);

        // This pack has no img.inf. Its file is matched by the bare name to the entry
        // ../extra/more.png.
        pack.Load(Pack(("more.png", picture)), 3);
        Assert.Equal("more.png", pack.img[1].GetName());
        Assert.Same(own, pack.img[0]);
    }

    [Fact]
    public void A_picture_of_the_game_takes_the_place_of_the_packs_while_it_lives()
    {
        pack.Load(Pack(("img.inf", "0\ta.png"), ("a.png", picture)), 3);
        var custom = new Image(picture, Image.Format.Default, Image.Filter.Default);
        pack.CustomImages[0] = custom;
        Assert.Same(custom, pack.GetImage(0));
        custom.Dispose();
        Assert.Same(pack.img[0], pack.GetImage(0));
    }

    [Fact]
    public void One_failed_job_lets_the_others_finish_and_is_then_told()
    {
        var done = new List<string>();
        var loader = new ResourceLoader();
        loader.Add(done.Add, "first");
        loader.Add(name => throw new IOException(name), "second");
        loader.Add(done.Add, "third");
        // The exception comes out only after the third job has run. Two of three jobs done give
        // 66, rounded down.
        Assert.Equal("second", Assert.Throws<IOException>(loader.StartLoading).Message);
        Assert.Equal(["first", "third"], done);
        Assert.Equal(66, loader.Progress);

        loader.Add(done.Add, "second");
        loader.StartLoading();
        Assert.Equal(["first", "third", "second"], done);
        Assert.Equal(100, loader.Progress);
    }
}
