/*
 * Checks how ImageAtlasManager packs pictures into shared pages and takes them out again. The
 * manager is a singleton that outlives each test, so the constructor and Dispose both empty it,
 * and a test never starts with pages from another. Pictures come from Make, which gathers them for
 * release, and enter a page one by one through SetImageAtlasId or together through ImageToAtlas.
 * Results are read from the region each picture is given, from its pixels, and from the draw calls
 * that Drawing collects.
 */
namespace Larkmoor.Tests.Framework.Render;

public sealed class ImageAtlasTest : IDisposable
{
    readonly Drawing drawing = new();
    readonly ImageAtlasManager atlases = ImageAtlasManager.GetInstance();
    /// <summary>
    /// Filled by Make and released in Dispose, so tests need not release these pictures themselves.
    /// </summary>
    readonly List<Image> images = [];

    // A game that an earlier test has started leaves its own.
    public ImageAtlasTest() => atlases.Dispose();

    public void Dispose()
    {
        atlases.Dispose();
        // The flag sits on the shared manager, so it would otherwise carry over into the next
        // test.
        atlases.loadAtlas_ = false;
        images.ForEach(image => image.Dispose());
        drawing.Dispose();
    }

    static byte[] MakePng(int width, int height, int color)
    {
        var pixels = new int[width * height];
        Array.Fill(pixels, color);
        return new Picture(width, height, pixels).ToPng();
    }

    /// <summary>
    /// The name matters: the lines of a hint begin with it, and AssertApart reads the expected
    /// colour out of it.
    /// </summary>
    Image Make(string name, int width, int height, int color = Graphics.RED)
    {
        var image = new Image(MakePng(width, height, color), Image.Format.Default, Image.Filter.Default);
        image.SetName(name);
        images.Add(image);
        return image;
    }

    static (int X, int Y) Place(Image image) => (image.atlasRegion_.X, image.atlasRegion_.Y);

    /// <summary>Pictures of many sizes, each in its own colour.</summary>
    Image[] MakeMany()
    {
        // A fixed seed gives the same 120 sizes on every run. The upper bound is exclusive, so
        // sides go from 3 to 59. The number i stays below 256 and changes only the lowest byte of
        // the colour: p7 is black with 7 in blue.
        var random = new Random(3);
        return [.. Enumerable.Range(1, 120).Select(i => Make("p" + i, random.Next(3, 60), random.Next(3, 60), Graphics.BLACK | i))];
    }

    [Fact]
    public void Pictures_lie_side_by_side_with_a_gap()
    {
        atlases.CheckAtlas(0, 2048);
        var (first, second) = (Make("a", 100, 50), Make("b", 100, 50, Graphics.BLUE));
        Assert.Equal(Image.Result.Success, first.SetImageAtlasId(0));
        Assert.Equal(Image.Result.Success, second.SetImageAtlasId(0));
        // The second picture starts at 101: 100 columns of the first and one column of gap.
        Assert.Equal(((0, 0), (101, 0)), (Place(first), Place(second)));
        // Inside a page the picture has no texture of its own, yet its pixels are still read by
        // its own coordinates.
        Assert.Null(second.GetImage());
        Assert.Equal(Graphics.BLUE, second.GetARGBPixel(0, 0));

        drawing.G.DrawImage(first, 0, 0);
        drawing.G.DrawImage(second, 100, 0);
        // Two pictures on one page share a texture, so both drawings join into one call.
        var call = Assert.Single(drawing.Take());
        Assert.Same(atlases.GetAtlas(0).GetImage().GetImage(), call.Brush.Texture);

        // An id of -1 takes the picture out and gives it its own texture again. The pixel at 99,
        // 49 is its last, which shows that the copy is complete.
        Assert.Equal(Image.Result.Success, second.SetImageAtlasId(-1));
        Assert.Equal((100, 50, Graphics.BLUE), (second.GetImage().Width, second.GetImage().Height, second.GetARGBPixel(99, 49)));
    }

    [Fact]
    public void Places_that_were_written_down_are_taken_again()
    {
        var many = MakeMany();
        atlases.ImageToAtlas(0, 512, many, null);
        AssertApart(many);
        var places = many.Select(Place).ToArray();
        var hint = atlases.GetAtlas(0).GetHint();
        // Line breaks separate the lines and do not end the last one.
        Assert.False(hint.EndsWith('\n'));

        // With the pages gone, the second packing can know the old places only from the hint.
        atlases.Dispose();
        atlases.ImageToAtlas(0, 512, many, hint);
        AssertApart(many);
        var again = images.ToDictionary(image => image.GetName(), Place);
        // Both sides are sorted, so this proves only that the same places are in use. The lines
        // compared next carry names as well, which ties each picture to its old place.
        Assert.Equal(places.Order(), again.Values.Order());
        Assert.Equal(hint.Split('\n').Order(), atlases.GetAtlas(0).GetHint().Split('\n').Order());
    }

    /// <summary>Each shows its own colour in every corner.</summary>
    static void AssertApart(Image[] many)
    {
        foreach (var image in many)
        {
            // The number behind the first letter is the colour: p17 expects black with 17 in blue.
            // All pixels are read, so an overlap at any spot shows a foreign colour.
            var color = Graphics.BLACK | int.Parse(image.GetName()[1..]);
            Assert.True(image.atlasRegion_.Valid, image.GetName());
            Assert.All(image.GetARGBPixels(0, 0, image.GetWidth(), image.GetHeight(), null, 0), pixel => Assert.Equal(color, pixel));
        }
    }

    [Fact]
    public void Pictures_survive_when_the_page_is_packed_anew()
    {
        var many = MakeMany();
        atlases.ImageToAtlas(0, 512, many, null);
        // Every second picture leaves, beginning with the first. The 60 at odd indexes stay and
        // are the ones checked after packing.
        for (var i = 0; i < many.Length; i += 2)
            many[i].SetImageAtlasId(-1);
        atlases.Compaction(0);
        AssertApart([.. many.Where((_, i) => i % 2 == 1)]);
        atlases.GetAtlas(0).GetAtlasInfo(out _, out var used, out var free, out var all, out var inside);
        Assert.Equal((60, 60, 0, true), (all, inside, free, used > 0));
    }

    /// <summary>
    /// The damage, row by row: b begins at column 99 while a reaches to 99, x is negative, 500 +
    /// 100 goes beyond 512, a comma in the name adds a field, two lines are announced but one
    /// follows, and there is no number at all. The picture must then lie at 0, 0, as if no hint had
    /// been given.
    /// </summary>
    [Theory]
    [InlineData("0\n2\na,0,0,100,50,0\nb,99,0,100,50,0")]
    [InlineData("0\n1\na,-5,0,100,50,0")]
    [InlineData("0\n1\na,500,0,100,50,0")]
    [InlineData("0\n1\na,b,0,0,100,50,0")]
    [InlineData("0\n2\na,40,40,100,50,0")]
    [InlineData("many")]
    public void Damaged_places_are_refused_as_a_whole(string hint)
    {
        var image = Make("a", 100, 50);
        atlases.ImageToAtlas(0, 512, [image], hint);
        Assert.Equal((0, 0), Place(image));
        Assert.True(image.atlasRegion_.Valid);
    }

    [Fact]
    public void What_does_not_fit_goes_to_the_next_page_or_stays_alone()
    {
        // With the gap, a page of 512 holds two squares of 200 in a row and two rows, so four of
        // the five fit and the last needs a second page. The picture of 600 is wider than any page
        // and keeps its own texture.
        var many = Enumerable.Range(1, 5).Select(i => Make("p" + i, 200, 200, Graphics.BLACK | i)).ToArray();
        many = [.. many, Make("p6", 600, 20, Graphics.BLACK | 6)];
        foreach (var image in many)
            image.imageAtlasId_ = 0;
        atlases.ImageToAtlas(0, 2, 512, many, null);
        // Numbers of other tests' pages stay, without a page.
        Assert.Equal(2, Enumerable.Range(0, atlases.GetAtlasCount()).Count(id => atlases.GetAtlas(id) != null));
        Assert.Equal(5, many.Count(image => image.atlasRegion_.Valid));
        Assert.NotNull(many.Single(image => image.GetWidth() == 600).GetImage());
    }

    [Fact]
    public void A_picture_of_a_loaded_page_has_its_own_size()
    {
        var file = MakePng(30, 20, Graphics.LIME);
        var page = Image.Load(MakePng(256, 256, Graphics.LIME), Image.Format.Default, Image.Filter.Default);
        atlases.LoadImageAtlas(0, page, "0\n3\nmap/tree.png,64,32,30,20,1\nmap/chip.png,0,0,30,20,0\nout.png,-1,-1,30,20,0", ["chip"]);
        // The picture is plain lime without holes, yet ALPHATEST is expected below, so the kind
        // must come from the list and not from the pixels.
        var tree = atlases.LoadImageFromAtlas("map/tree.png", file);
        Assert.Equal((30, 20, Image.ALPHATYPE_ALPHATEST), (tree.GetWidth(), tree.GetHeight(), tree.GetAlphaType()));
        // The three fail for different reasons: chip.png is named by the last argument of
        // LoadImageAtlas, out.png has a negative place, and tree.png lacks its folder.
        foreach (var name in (string[])["map/chip.png", "out.png", "tree.png"])
            Assert.Null(atlases.LoadImageFromAtlas(name, file));

        drawing.G.PushImageExpand(0);
        drawing.G.DrawImage(tree, 10, 10);
        var call = Assert.Single(drawing.Take());
        // Texture coordinates run from 0 to 1 and count rows from below. Times 256 they are pixels
        // of the page: a Y of 0.875 gives (1 - 0.875) * 256 = 32.
        Assert.Equal((64, 32), (MathF.Round(call.Texcoords[0].X * 256), MathF.Round((1 - call.Texcoords[0].Y) * 256)));
        Assert.Equal(30, call.Positions[1].X - call.Positions[0].X);

        // The next owner of the pack finds it again.
        tree.Dispose();
        var again = atlases.LoadImageFromAtlas("map/tree.png", file);
        Assert.Equal(Graphics.LIME, again.GetARGBPixel(5, 5));
    }
}
