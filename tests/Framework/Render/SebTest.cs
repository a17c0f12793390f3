/*
 * Checks Seb, which reads, plays and draws sprite sets, on files that SpriteSource compiles in
 * memory. A test lists layers of keys with their frames, places and sizes, compiles them to bytes
 * and hands these to a new Seb. What the set returns or draws is then compared with figures worked
 * out from the keys. Playing also depends on static state of Seb and Config, which NextPicture
 * moves on between two screen pictures. Adding 10000 to a frame number asks for that frame
 * mirrored.
 */
using Larkmoor.ArtKit;
using static Larkmoor.ArtKit.SpriteSource;

namespace Larkmoor.Tests.Framework.Render;

public class SebTest
{
    /// <summary>Four steps of a walk on picture 3, each 6 x 8 around the foot point.</summary>
    static Seb Walk() => new(new SpriteSource(4).Layer(Enumerable.Range(0, 4).Select(i => Cut(3, i * 6, 0, 6, 8).At(-3, -8).From(i))).Compile());

    /// <summary>
    /// Ends one screen picture and begins the next. A playing set steps on between pictures and not
    /// between two draws, so a test has to call this before the draws of each picture.
    /// </summary>
    static void NextPicture()
    {
        Config.checkCount_++;
        Seb.ThisFrameRenderAnimation();
        Seb.ResetThisFrameRender();
    }

    [Fact]
    public void Any_set_survives_compiling_and_reading()
    {
        // The fixed seed gives the same sets on every run, so a failure can be repeated.
        var random = new Random(7);
        for (int round = 0; round < 60; round++)
        {
            // Some sets have more large sprites than a byte can count.
            int frames = random.Next(1, round % 10 == 0 ? 900 : 40);
            var source = new SpriteSource(frames);
            for (int layer = random.Next(1, 4); layer > 0; layer--)
                source.Layer(Enumerable.Range(0, frames).Where(f => f == 0 || f == frames - 1 || random.Next(2) == 0).Select(f => MakeKey(random).From(f)));
            source.Box(-200, 5, 300, 7);

            var set = new Seb(source.Compile());
            Assert.Equal((frames, source.Layers.Count), (set.GetMaxFrame(), set.GetLayersNum()));
            Assert.Equal(new vanto.nexa.type.Rect(-200, 5, 300, 7), set.GetPixelRect(0));
            for (int layer = 0; layer < source.Layers.Count; layer++)
                foreach (var key in source.Layers[layer])
                    Assert.Equal(Describe(key), Describe(set.GetSprite(key.Frame, layer), key));
        }
    }

    static SpriteSource.Key MakeKey(Random random)
    {
        // About half of the numbers stay below 100 and the rest go up to 2999, so both values that
        // fit in a byte and values that don't turn up in every field.
        int Number() => random.Next(random.Next(2) == 0 ? 100 : 3000);
        var place = (X: Number() - 50, Y: 50 - Number());
        return (random.Next(6) switch
        {
            0 => Nothing(),
            1 => Fill((uint)random.Next(), Number(), Number()),
            2 => Line((uint)random.Next(), Number(), Number()),
            3 => Cut(Number(), Number(), Number(), Number(), Number()).Translucent(random.Next(255)).Mirror(),
            _ => Cut(Number(), Number(), Number(), Number(), Number()).Mirror(random.Next(2) == 0),
        }).At(place.X, place.Y);
    }

    /// <summary>
    /// Both Describe methods return boxed tuples, which are equal only if the types of their
    /// elements match too; hence the cast to uint and the comparison with 1 in the other one.
    /// Source place and mirroring count only for a real picture, and the colour only where
    /// HasColour says that it matters.
    /// </summary>
    static object Describe(SpriteSource.Key key) =>
        (key.Frame, key.Picture, key.X, key.Y, key.W, key.H, key.Picture >= 0 ? (key.U, key.V, key.Mirrored) : default, key.Blend, HasColour(key) ? key.Colour : 0);

    static object Describe(int[] sprite, SpriteSource.Key key) =>
        (sprite[0], sprite[1], sprite[6], sprite[7], sprite[4], sprite[5], key.Picture >= 0 ? (sprite[2], sprite[3], sprite[8] == 1) : default, sprite[10], HasColour(key) ? (uint)sprite[11] : 0);

    static bool HasColour(SpriteSource.Key key) => key.Blend != 0 || key.Picture is Filled or Ruled;

    [Fact]
    public void A_frame_in_the_mirror_turns_around_the_point_it_is_drawn_at()
    {
        // Mirrored, x becomes -(x + width): the first layer, 4 wide at 0, goes to -4. The second
        // has the odd width 5 at -2 and is expected at -2 again, one more than the -3 of that sum.
        var set = new Seb(new SpriteSource(8).Layer(Cut(1, 0, 0, 4, 5)).Layer(Cut(1, 0, 0, 5, 5).At(-2, 0)).Compile());
        set.SetCacheSize(2);
        // Frame 5 is asked for again after its mirror image, so the small cache must keep the two
        // apart.
        foreach (var (frame, x, isMirrored) in new[] { (5, 0, 0), (10005, -4, 1), (5, 0, 0) })
            Assert.Equal((x, isMirrored), (set.Get(frame, 0).X, set.Get(frame, 0).ReverseU));
        Assert.Equal(-2, set.Get(10005, 1).X);
        Assert.Equal(-4, set.GetBRect(10005).X);

        // Reversing the whole set swaps the two results. Sprites that were fetched before must not
        // come back with their old places.
        set.Reverse(true, false);
        Assert.Equal((-4, 0), (set.Get(5, 0).X, set.Get(10005, 0).X));
    }

    [Fact]
    public void Between_two_keys_a_sprite_moves_and_beyond_the_last_it_is_gone()
    {
        // By hand: the compiler would carry the last key on to the end.
        byte[] file = new SpriteSource(3).Layer(Cut(1, 0, 0, 4, 4), Cut(1, 8, 0, 4, 4).At(-3, 0).From(2)).Compile();
        file[4] = 4;
        var set = new Seb(file);
        // Frame 1 is halfway from x 0 to x -3, and -1.5 is cut to -1. The source doesn't move
        // along: U stays at the 0 of the first key until the second key is reached.
        Assert.Equal((-1, 0), (set.Get(1, 0).X, set.Get(1, 0).U));
        Assert.True(set.Get(3, 0).IsEmpty);
        // An empty sprite compares equal to null, although IsEmpty could just be read from it.
        Assert.True(set.Get(3, 0) == null);
    }

    [Fact]
    public void A_walk_plays_while_it_is_drawn_and_starts_again_after_a_pause()
    {
        using var drawing = new Drawing();
        var walk = Walk();
        var seen = new List<int>();
        foreach (bool isDrawn in new[] { true, true, true, true, true, true, false, true, true })
        {
            NextPicture();
            if (!isDrawn)
                continue;
            walk.Draw(drawing.G, 50, 50);
            // A second one on the same screen keeps step.
            walk.Draw(drawing.G, 80, 50);
            seen.Add(walk.GetCurFrame());
        }
        // Six pictures in a row run through the four frames and on to 0 and 1. The seventh has no
        // draw, so the next one shows 0 instead of 2.
        Assert.Equal([0, 1, 2, 3, 0, 1, 0, 1], seen);
    }

    [Fact]
    public void Marks_among_the_layers_give_those_after_them_a_depth()
    {
        var set = new Seb(new SpriteSource(1).Layer(Cut(0, 0, 0, 10, 10)).Layer(Depth(12)).Layer(Cut(0, 0, 0, 10, 10)).Layer(Cut(0, 0, 0, 4, 4).At(2, 3)).Compile());
        // The second argument multiplies the depths and the third is the depth of layers before
        // any mark: 10 * 5 = 50, then 10 * 12 = 120 after the mark. The mark is itself layer 1 and
        // belongs to no group, so the second group starts at 2.
        var groups = set.GetDepthInfo(0, 10, 5);
        Assert.Equal([(0, 1, 50), (2, 2, 120)], groups.Select(group => (group.start, group.length, group.depth)));
        Assert.Equal([(0, 1, 14), (2, 2, 24)], set.GetDepthInfo(0, 2, 7).Select(group => (group.start, group.length, group.depth)));
    }

    [Fact]
    public void A_box_grows_from_nine_parts_and_never_below_its_corners()
    {
        // Parts run row by row in a 3 x 3 grid with corners of 5 x 4. Two corners side by side
        // need 10 x 8, which is what the box of 3 x 3 below grows to.
        var parts = Enumerable.Range(0, 9).Select(i => Fill(0xff000000 + (uint)i, i % 3 == 1 ? 10 : 5, i / 3 == 1 ? 10 : 4).From(i));
        var set = new Seb(new SpriteSource(9).Layer(parts).Compile());
        using var drawing = new Drawing();

        set.DrawRect(drawing.G, 20, 30, 47, 33, 0);
        Assert.Equal((20, 30, 67, 63), drawing.TakeBounds());
        set.DrawRect(drawing.G, 20, 30, 3, 3, 0);
        Assert.Equal((20, 30, 30, 38), drawing.TakeBounds());
        // The corners leave 15 x 4 for the middle, no multiple of the 10 x 10 part, and the box
        // must still end exactly at its edge.
        set.DrawRect(drawing.G, 20, 30, 25f, 12f, 4, Seb.WrapModes.Repeat, Seb.WrapModes.Clamp);
        Assert.Equal((20, 30, 45, 42), drawing.TakeBounds());
    }

    [Fact]
    public void Drawing_a_set_makes_no_garbage()
    {
        using var drawing = new Drawing();
        // Without this, keeping a record of the draws could add its own memory to the count.
        drawing.Gpu.Drawn = null;
        var walk = Walk();
        // The walk cuts from picture 3, so the image has to be at index 3; four steps of 6 x 8
        // make it 24 x 8.
        walk.Resource = new ResourceManager { img = [null, null, null, Drawing.MakeImage(24, 8)] };
        void DrawMany()
        {
            for (int i = 0; i < 200; i++)
            {
                walk.Draw(drawing.G, i, 50);
                walk.DrawAnchor(drawing.G, i, 50, 10002, Graphics.ANCHOR_CENTER | Graphics.ANCHOR_BOTTOM);
                walk.RenderLayer(drawing.G, i, 50, 7, 3, -1);
            }
        }

        // The first rounds make the buffers that all later ones use.
        long least = long.MaxValue;
        for (int round = 0; round < 5; round++)
        {
            long before = GC.GetAllocatedBytesForCurrentThread();
            DrawMany();
            drawing.Gpu.Shapes.Flush();
            // The smallest round counts, so memory that is taken once, in whichever round, doesn't
            // fail the test, while garbage in every round does.
            least = Math.Min(least, GC.GetAllocatedBytesForCurrentThread() - before);
        }
        Assert.Equal(0, least);
    }

    [Fact]
    public void A_damaged_file_is_refused()
    {
        byte[] file = Walk_();
        // The range copies the array, so the file is still whole when its first byte is spoilt
        // below. ThrowsAny also accepts types derived from IOException; Throws wants exactly the
        // named one.
        Assert.ThrowsAny<IOException>(() => new Seb(file[..^3]));
        file[0] = 0xfe;
        Assert.Throws<IllegalFileException>(() => new Seb(file));

        static byte[] Walk_() => new SpriteSource(2).Layer(Cut(0, 0, 0, 1, 1)).Compile();
    }
}
