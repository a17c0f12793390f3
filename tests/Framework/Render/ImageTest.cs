/*
 * Checks the life of an Image: loading from a file or bytes, leaving memory when unused, reading
 * and changing pixels, and reading the tables that cut it into pieces. Much of the state is
 * global, namely the log listener, the content folder, the limit on loaded pictures and the frame
 * counter. The constructor sets the first two, and Dispose puts back everything but the counter,
 * which only grows. Frame plays one frame of the program, and log lines are gathered in told.
 */
namespace Larkmoor.Tests.Framework.Render;

public sealed class ImageTest : LogListener, IDisposable
{
    /// <summary>
    /// White with an alpha of 0x40, so neither solid nor empty.
    /// </summary>
    const int Soft = 0x40FFFFFF;

    readonly Drawing drawing = new();
    /// <summary>
    /// Field initialisers run before the constructor body, so this still holds the folder that was
    /// set before the test.
    /// </summary>
    readonly string content = Machine.ContentFolder;
    readonly string folder = Directory.CreateTempSubdirectory("larkmoor-test-").FullName;
    readonly List<string> told = [];

    public ImageTest()
    {
        Log.SetListener(this);
        Machine.ContentFolder = folder;
    }

    void LogListener.OnRecvLog(string log) => told.Add(log);

    public void Dispose()
    {
        // One test sets this limit to 2, which would make pictures of later tests leave early.
        Image.SetSourceImageMaxCount(0);
        Log.SetListener(null);
        // The old folder is put back before the temporary one is deleted, so the setting does not
        // point to a folder that is gone.
        Machine.ContentFolder = content;
        Directory.Delete(folder, recursive: true);
        drawing.Dispose();
    }

    /// <summary>
    /// Colours repeat along the pixel index, row by row: two colours on a width of 5 give a
    /// chequered pattern.
    /// </summary>
    static byte[] MakePng(int width, int height, params int[] colors) =>
        new Picture(width, height, [.. Enumerable.Range(0, width * height).Select(i => colors[i % colors.Length])]).ToPng();

    static Image MakeImage(int width, int height, params int[] colors) =>
        new(MakePng(width, height, colors), Image.Format.Default, Image.Filter.Default);

    /// <summary>A drawn frame, as the form manager counts them.</summary>
    static void Frame(Action draw = null)
    {
        // The counter moves before drawing, so a picture drawn here counts as used in this very
        // frame when the expiry check follows.
        Config.checkCount_++;
        draw?.Invoke();
        Image.UnuseExpirationImages();
    }

    [Fact]
    public void A_packaged_picture_knows_its_size_when_it_is_drawn()
    {
        File.WriteAllBytes(Path.Combine(folder, "green.png"), MakePng(30, 20, Graphics.GREEN));
        var image = new Image("green.png", Image.Format.Default, Image.Filter.Default);
        Assert.Equal((240, 240), (image.GetWidth(), image.GetHeight()));
        drawing.G.DrawImage(image, 0, 0);
        Assert.Equal((30, 20), (image.GetWidth(), image.GetHeight()));
        Assert.Single(drawing.Take());
        image.Dispose();
    }

    [Fact]
    public void An_unused_picture_leaves_and_comes_back()
    {
        var image = MakeImage(8, 8, Graphics.RED);
        image.SetExpiration(true, 40);
        Frame(() => drawing.G.DrawImage(image, 0, 0));
        // After 40 frames without use the picture is exactly 40 frames old and stays. The next
        // frame makes it 41 and it leaves.
        for (var i = 0; i < 40; i++)
            Frame();
        Assert.NotNull(image.GetImage());
        Frame();
        Assert.Null(image.GetImage());

        // Throws away the call of the first drawing, so that only the one after the return is
        // counted.
        drawing.Take();
        Frame(() => drawing.G.DrawImage(image, 0, 0));
        Assert.Same(image.GetImage(), Assert.Single(drawing.Take()).Brush.Texture);
        image.Dispose();
    }

    [Fact]
    public void A_damaged_picture_is_told_once_and_draws_nothing()
    {
        var whole = MakePng(64, 64, Graphics.RED, Graphics.BLUE, Graphics.LIME);
        // Half of the bytes begin like a proper PNG and then break off. The constructor does not
        // complain; the damage shows only when the picture is drawn.
        var image = new Image(whole[..(whole.Length / 2)], Image.Format.Default, Image.Filter.Default);
        image.SetName("torn.png");
        for (var i = 0; i < 3; i++)
            Frame(() => drawing.G.DrawImage(image, 0, 0));
        Assert.Empty(drawing.Take());
        // Three frames tried to draw it, but one message is logged. This is checked before the
        // loads below, which may log too.
        Assert.Contains("torn.png", Assert.Single(told));
        // Load answers null for bytes it cannot decode, where the constructor has already handed
        // out an object.
        Assert.Null(Image.Load(whole[..(whole.Length / 2)], Image.Format.Default, Image.Filter.Default));
        Assert.Null(Image.Load("no picture"u8.ToArray(), Image.Format.Default, Image.Filter.Default));
        image.Dispose();
    }

    [Fact]
    public void Among_equally_old_pictures_small_ones_leave_first()
    {
        var (small, large, next) = (MakeImage(10, 10, Graphics.RED), MakeImage(1000, 1000, Graphics.RED), MakeImage(10, 10, Graphics.RED));
        // Other tests may have left some.
        foreach (var image in Image.All)
            image.Unuse();
        // Both are used under the same counter value, so they are equally old. Large goes first,
        // so the order of use alone would make it leave before small.
        large.Use();
        small.Use();
        Config.checkCount_ += 5;
        Image.SetSourceImageMaxCount(2);
        // The third loaded picture exceeds the limit of 2. Of the two older ones, the one with 100
        // pixels leaves and the one with 1000000 stays.
        next.Use();
        Assert.Equal((true, false, false), (small.GetImage() == null, large.GetImage() == null, next.GetImage() == null));
        foreach (var image in (Image[])[small, large, next])
            image.Dispose();
    }

    /// <summary>
    /// The colours alternate over 25 pixels. Full alpha alone is OPAQUE, full and zero ALPHATEST,
    /// partial without any full TRANSPARENT, and full together with partial OPATRANS.
    /// </summary>
    [Theory]
    [InlineData(Image.ALPHATYPE_OPAQUE, Graphics.RED, Graphics.BLACK)]
    [InlineData(Image.ALPHATYPE_ALPHATEST, Graphics.RED, 0)]
    [InlineData(Image.ALPHATYPE_TRANSPARENT, Soft, 0)]
    [InlineData(Image.ALPHATYPE_OPATRANS, Graphics.RED, Soft)]
    public void The_kind_of_pixels_is_known_after_decoding(int kind, params int[] colors)
    {
        var image = MakeImage(5, 5, colors);
        image.Use();
        Assert.Equal(kind, image.GetAlphaType());
        image.Dispose();
    }

    [Fact]
    public void Pixels_count_from_the_top_left()
    {
        var image = MakeImage(2, 2, Graphics.RED, Graphics.LIME, Soft, 0);
        // Nothing is decoded before Use, so there are no pixels to give.
        Assert.Null(image.GetARGBPixels(0, 0, 2, 2, null, 1));
        image.Use();
        Assert.Equal(Graphics.ArgbToColor(Graphics.RED), image.GetPixel(0, 0));
        // Without an array to fill, one is made with room for the offset: 1 + 4 = 5 entries, the
        // first left at 0.
        Assert.Equal([0, Graphics.RED, Graphics.LIME, Soft, 0], image.GetARGBPixels(0, 0, 2, 2, null, 1));

        // The area is one column wide and two rows high, starting at column 1, so the two values
        // go down the right side.
        image.SetARGBPixels(1, 0, 1, 2, [Graphics.BLUE, Graphics.GRAY], 0);
        Assert.Equal([Graphics.RED, Graphics.BLUE, Soft, Graphics.GRAY], image.GetARGBPixels(0, 0, 2, 2, null, 0));
        // The value is a percentage, so 2 by 2 becomes 4 by 4. Each pixel turns into a block of
        // two by two, and row 1 still shows the old row 0.
        image.Resize(200f);
        Assert.Equal((4, 4), (image.GetWidth(), image.GetHeight()));
        Assert.Equal([Graphics.RED, Graphics.RED, Graphics.BLUE, Graphics.BLUE], image.GetARGBPixels(0, 1, 4, 1, null, 0));
        image.Dispose();
    }

    [Fact]
    public void A_key_colour_becomes_transparent_in_a_solid_picture()
    {
        var image = Image.Load(MakePng(2, 1, Graphics.FUCHSIA, Graphics.RED), Image.Format.RGB24, Image.Filter.Default);
        image.SetTransparentColor(Graphics.FUCHSIA);
        image.SetTransparentEnabled(true);
        // Only the alpha of the key colour is cleared; its red, green and blue stay.
        Assert.Equal([Graphics.FUCHSIA & 0xFFFFFF, Graphics.RED], image.GetARGBPixels(0, 0, 2, 1, null, 0));
        Assert.Equal(Image.ALPHATYPE_ALPHATEST, image.GetAlphaType());
        image.Dispose();
    }

    /// <summary>
    /// Writes one cell: a byte with the number of pieces, then each value in two bytes, high byte
    /// first. 300 becomes 1, 44 and -1 becomes 255, 255. Without pieces only a 0 remains.
    /// </summary>
    static byte[] Pieces(params int[][] pieces) =>
        [(byte)pieces.Length, .. pieces.SelectMany(piece => piece).SelectMany(value => (byte[])[(byte)(value >> 8), (byte)value])];

    [Fact]
    public void A_table_gives_back_the_pieces_of_each_cell()
    {
        // The values of small fit into single bytes, while large holds -1 and 300, which do not,
        // so both sign and high byte must survive.
        int[] small = [5, 0, 0, 10, 20, 255, 255], large = [-1, 0, 0, 300, 0, 16, 16], far = [200, 0, 0, 0, 0, 8, 8];
        var image = new Image();
        image.LoadOptimize([16, 16, 3, 1, .. Pieces(), .. Pieces(small, large), .. Pieces(far)], null);
        // The fullest cell has two pieces, and that sets the number of passes.
        Assert.Equal(2, image.optimizePass_);
        // Each answer is copied at once, so the comparison holds even if the same array is handed
        // out again. A place beyond the pieces of a cell gives null.
        int[] Get(int cell, int place) => (int[])image.GetOptimize(cell, 0, place)?.Clone();
        Assert.Equal([null, null, small, large, far, null], new[] { Get(0, 0), Get(0, 1), Get(1, 0), Get(1, 1), Get(2, 0), Get(2, 1) });

        // This form starts with 255 and the number of cells. Each cell then has its number of
        // pieces, four bytes of its own and the pieces. The number is already written before the
        // four bytes, so it is cut off from Pieces.
        image.LoadOptimize([255, 2, 1, 3, 4, 50, 60, .. Pieces(small)[1..], 0, 255, 7, 8, 9], null);
        Assert.Equal([3, 4, 50, 60], image.GetOptimizeSeb(0));
        Assert.Equal([255, 7, 8, 9], image.GetOptimizeSeb(1));

        // A torn table changes nothing.
        Assert.ThrowsAny<Exception>(() => image.LoadOptimize([16, 16, 3, 1, 1, 0], null));
        Assert.Equal([3, 4, 50, 60], image.GetOptimizeSeb(0));
        image.Dispose();
    }

    [Theory]
    [InlineData(127)]
    [InlineData(128)]
    public void Long_tables_keep_their_last_piece(int count)
    {
        // Each cell has one piece whose second value is the number of the cell, so the last cell
        // can be recognised by it.
        var cells = Enumerable.Range(0, count).SelectMany(i => Pieces([[0, i, 0, 0, 0, 8, 8]]));
        var image = new Image();
        // More than 127 cells need two rows.
        image.LoadOptimize(count <= 127 ? [8, 8, (byte)count, 1, .. cells] : [8, 8, (byte)(count / 2), 2, .. cells], null);
        // With 128 cells the table has 64 columns, and the last cell is column 127 % 64 = 63 in
        // row 127 / 64 = 1. With 127 cells it is column 126 in row 0.
        Assert.Equal(count - 1, image.GetOptimize((count - 1) % image.optimizeWidthNum_, (count - 1) / image.optimizeWidthNum_, 0)[Image.OPT_X]);
        Assert.Equal(count <= 127, image.optimizeAccess_ != null);
        image.Dispose();
    }

    [Fact]
    public void A_palette_recolours_as_many_colours_as_it_has()
    {
        // A GIF of 4 by 2 pixels. The flags 0xF0 announce a palette, and their three lowest bits
        // are 0, which means 2 colours. The palette follows the 6 bytes of signature and 7 of
        // screen data, so it begins at 13 and ends before 19.
        byte[] gif = [.. "GIF89a"u8, 4, 0, 2, 0, 0xF0, 0, 0, 1, 1, 1, 2, 2, 2, 0x3B];
        Assert.Equal([13, 2], Image.GetPaletteInfo(gif));
        Assert.Equal([4, 2], Image.GetAreaSize(gif));
        // The bytes are changed in place. One colour is given for a palette of two, so the second
        // stays as it is.
        Image.OverwritePaletteData(gif, [7, 8, 9]);
        Assert.Equal([7, 8, 9, 2, 2, 2], gif[13..19]);
    }
}
