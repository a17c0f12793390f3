/*
 * Checks the content packs and the rules that guard them. Some tests hold the shipped packs
 * against a second build, pictures drawn afresh, the letters a font needs and the shared atlas
 * page. The others put a mistake into a copy of the registry or of the event table, run rules from
 * IRule.All over it and look for the fault that should be told. xUnit makes a new instance for
 * each test case, so each has its own temporary folder, which Dispose removes.
 */
using Larkmoor.ArtKit;
using Larkmoor.ContentCheck;
using Larkmoor.PackBuilder;

namespace Larkmoor.Tests;

public sealed class ContentTest : IDisposable
{
    static readonly string sources = Path.Combine(Repository.Root, "content"), shipped = Path.Combine(AppContext.BaseDirectory, "Data");

    readonly string folder = Directory.CreateTempSubdirectory("larkmoor-test-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    [Fact]
    public void Two_builds_give_the_same_bytes()
    {
        new Workshop(sources, folder).Build();
        string[] names = File.ReadAllLines(Path.Combine(shipped, "filelist"));
        Assert.Equal(names, File.ReadAllLines(Path.Combine(folder, "filelist")));
        Assert.All(names, name => Assert.True(File.ReadAllBytes(Path.Combine(shipped, name)).AsSpan().SequenceEqual(File.ReadAllBytes(Path.Combine(folder, name))), name));
    }

    /// <summary>The build keeps what it has drawn once: only a picture drawn afresh shows whether time or chance have a say.</summary>
    [Fact]
    public void A_picture_drawn_again_is_the_same()
    {
        var content = new Content(Path.Combine(sources, "registry.tsv"), shipped);
        var catalog = Workshop.ReadCatalog();
        // Takes pictures 0, 9, 18 and so on, counted after the filter, so a row added to the
        // registry can shift which ones are drawn. The fresh drawing must equal the packed file
        // byte for byte once it is encoded.
        Assert.All(content.Of("img").Where((_, i) => i % 9 == 0), row =>
            Assert.True(PictureFile.Encode(catalog.Pictures[row.Constant].Draw()).AsSpan().SequenceEqual(content.Pack(row.Pack).GetData(row.File)), row.Constant));
    }

    /// <summary>Else they would come from some font of the machine, in another size and weight than the letters beside them.</summary>
    [Theory]
    [InlineData("fr", "ÀÂÆÇÉÈÊËÎÏÔŒÙÛÜŸàâæçéèêëîïôœùûüÿ«»’")]
    [InlineData("es, pt, it", "ÁÃÀÂÇÉÊÈÍÌÑÓÕÔÒÚÜÙáãàâçéêèíìñóõôòúüù¿¡")]
    [InlineData("de, tr", "ÄÖÜßäöüÇĞİŞçğış„“")]
    [InlineData("pl, cs, hu, sv, da, ro", "ĄĆĘŁŃÓŚŹŻąćęłńóśźżČĎĚŇŘŠŤŮÝŽčďěňřšťůýžŐŰőűÅåØøÆæĂÂÎȘȚăâîșț")]
    public void Texts_of_all_sizes_have_the_letters_of_every_language_in_dots(string languages, string letters) =>
        Assert.All(new[] { "default", "default-small" }.SelectMany(name => Larkmoor.Host.DotFont.Read(Path.Combine(shipped, "Fonts", name + ".dots"))), font =>
            Assert.True(letters.All(letter => font.Find(letter) >= 0), $"{languages}, {font.Height} dots: {string.Concat(letters.Where(letter => font.Find(letter) < 0))}"));

    [Fact]
    public void The_shared_page_shows_the_same_pictures_as_their_files()
    {
        var files = new Content(Path.Combine(sources, "registry.tsv"), shipped).Pack("imageElse");
        var atlas = ImageAtlasManager.GetInstance();
        var pack = new ResourceManager();
        try
        {
            atlas.LoadImageAtlas(0, Load(File.ReadAllBytes(Path.Combine(shipped, "atlas/ImageAtlas0.png"))), File.ReadAllText(Path.Combine(shipped, "atlas/ImageAtlas0.txt")), []);
            pack.Load(files, 3);
            Assert.All(pack.img.Where(image => image != null), image =>
            {
                var alone = Load(files.GetData(image.GetName()));
                // Without this, an image loaded from its own file would be compared with that same
                // file, and the test would pass without touching the page.
                Assert.NotNull(image.atlasRegion_);
                Assert.Equal((alone.Width, alone.Height, alone.GetAlphaType()), (image.Width, image.Height, image.GetAlphaType()));
                Assert.Equal(Pixels(alone), Pixels(image));
            });
        }
        finally
        {
            pack.Dispose();
            // The manager is a shared instance that outlives this test, so its page and flag are
            // reset even when an assertion fails.
            atlas.Dispose();
            atlas.loadAtlas_ = false;
        }

        static Image Load(byte[] file) => Image.Load(file, Image.Format.Default, Image.Filter.Default);
        static int[] Pixels(Image image) => image.GetNativePixels(0, 0, image.Width, image.Height);
    }

    /// <summary>
    /// A case gives the row's constant, the cell to change counted from 0, the new value and a part
    /// of the expected message. Moving the sea from number 19 to 999 upsets two things that refer
    /// to 19, so it has two cases.
    /// </summary>
    [Theory]
    [InlineData("RESCOM_IMG_FINGER_R", 2, "2", "belongs to RESCOM_IMG_ARROW02 already")]
    [InlineData("RESCOM_IMG_ARROW02", 4, "50", "the picture is 48 x 12, not 50 x 12")]
    [InlineData("RESCOM_IMG_ARROW02", 3, "RESCOM_IMG_FINGER_R", "the file name common_finger_r.png belongs to")]
    [InlineData("REVIEW", 2, "5", "the game asks for 30")]
    [InlineData("RESMAPCHIP_IMG_SEA", 2, "999", "names img 19 of image")]
    [InlineData("RESMAPCHIP_IMG_SEA", 2, "999", "frame 0 is cut from picture 19, which image doesn't have")]
    public void A_mistake_in_the_registry_is_told(string constant, int cell, string value, string fault)
    {
        string registry = Path.Combine(folder, "registry.tsv");
        File.WriteAllLines(registry, File.ReadLines(Path.Combine(sources, "registry.tsv")).Select(line =>
        {
            string[] cells = line.Split('\t');
            if (cells[3] == constant)
                cells[cell] = value;
            return string.Join('\t', cells);
        }));
        // The changed registry is read with the untouched packs. One matching fault is enough,
        // since a single change may upset several rules.
        Assert.Contains(IRule.All.SelectMany(rule => rule.Check(new Content(registry, shipped))), found => found.What.Contains(fault));
    }

    /// <summary>
    /// The last cell holds the commands, parted by '&amp;', and the one before it the conditions.
    /// In the third case event 1 calls 2 and 2 calls 1, so both are named. In the fourth, 6,5
    /// stands before event 1's call to itself and no fault is expected: faults is then an empty
    /// array.
    /// </summary>
    [Theory]
    [InlineData("1\t\t0\t0,0\t2,99999", "a command leads nowhere: 2,99999")]
    [InlineData("1\t\t0\t0,20,99999\t", "a condition leads nowhere: 0,20,99999")]
    [InlineData("1\t\t0\t0,0\t8,1&1,2\n2\t\t0\t0,0\t1,1", "event 1 calls itself without a pause", "event 2 calls itself without a pause")]
    [InlineData("1\t\t0\t0,0\t6,5&1,1")]
    public void A_story_that_would_end_the_game_is_told(string events, params string[] faults)
    {
        string registry = Path.Combine(sources, "registry.tsv");
        var pack = new Content(registry, shipped).Pack("xls");
        ContentFolder.Write(folder, "xls.dat", PackWriter.Write(pack.GetFiles().Select(name =>
            (name, name.EndsWith("events.txt") ? System.Text.Encoding.UTF8.GetBytes(events) : pack.GetData(name)))));
        // The rules are picked by the name of their type, so a rule that is renamed must be
        // renamed here too.
        var rules = IRule.All.Where(rule => rule.GetType().Name is "EventsRunToTheirEnd" or "ScriptsFindTheirTargets");
        // Any packed file whose name ends in events.txt was replaced, those in subfolders too, so
        // the filter keeps the faults of just one. Equal then wants exactly these faults, in this
        // order.
        Assert.Equal(faults, rules.SelectMany(rule => rule.Check(new Content(registry, folder))).Where(found => found.File == "events.txt").Select(found => found.What));
    }
}
