using static Larkmoor.ArtKit.SpriteSource;

namespace Larkmoor.Pictures;

/// <summary>The sets that their registry rows can't describe: several layers, cells of different sizes, places by frame.</summary>
public sealed class SpriteSets : IDrawings
{
    public void Register(Catalog catalog)
    {
        // The bar of the date has its middle a pixel below theirs.
        Key Date(int u, int v, int w) => Cut(0, u, v, w, 9).At(0, 1);
        IEnumerable<Key> Units(int u, int v) => Enumerable.Range(0, 3).Select(i => Date(u + i * 12, v, 12));
        catalog.Set("RESCOMNUMBER_SEB_NUMBER01", OneLayer([.. Enumerable.Range(0, 10).Select(i => Date(i * 7, 0, 7)), .. Units(70, 0), .. Units(0, 9), .. Units(36, 9), Nothing(), Date(72, 9, 8), Nothing()]));
        foreach (var (picture, name, w, h) in new[] { (1, "NUMBER02", 8, 10), (2, "NUMBER03", 8, 10), (5, "NUMBER05", 9, 11), (6, "NUMBER05_2", 9, 11), (7, "NUMBER06", 8, 10),
            (101, "QUILLON1_NUMBER03", 8, 10), (102, "QUILLON1_NUMBER03_2", 8, 10), (107, "QUILLON1_NUMBER09", 10, 13) })
            catalog.Set($"RESCOMNUMBER_SEB_{name}", Numbers(picture, w, h));
        catalog.Set("RESCOM2_SEB_SCROLL_ARROW", OneLayer([.. Enumerable.Range(0, 4).Select(i => Cut(6, i * 20, 0, 20, 20).At(i % 2 == 0 ? -10 : 0, i % 2 == 0 ? 0 : -10))]));

        // The second one stands at the very end of its tab.
        catalog.Set("RESGOLFCOM_SEB_TAB_ARROW", OneLayer([Cut(218, 0, 0, 5, 7), Cut(218, 5, 0, 5, 7).At(-4, 0)]));

        catalog.Set("RESQUILLONCOM_SEB_SELECT_1_2", Footprint(5, 90, 45, (0, -15), (0, 0), (-30, 0), (-30, -15)));
        catalog.Set("RESQUILLONCOM_SEB_SELECT_2_2", Footprint(6, 120, 60, (-30, -30), (-30, -30), (-30, -30), (-30, -30)));
        catalog.Set("RESQUILLONCOM_SEB_SELECT_2_3", Footprint(50, 150, 75, (-30, -45), (0, -15), (-90, -15), (-60, -45)));

        catalog.Set("CONNECTING_BG", OneLayer([Cut(1, 0, 0, 200, 156).At(-100, -96)]));
        catalog.Set("BALLOON", OneLayer([.. NineParts(3, 0, 0, [5, 10, 5], [9, 10, 8]), Cut(3, 0, 28, 10, 6)]));
        catalog.Set("WINDOW", Window());
        catalog.Set("SCREEN_CURSOR", new SpriteSource(2).Layer(Cut(10, 0, 0, 310, 170))
            .Layer(Steps(Cut(10, 0, 170, 64, 64), Cut(10, 64, 170, 64, 64)))
            .Layer(Steps(Cut(10, 128, 170, 64, 64), Cut(10, 192, 170, 64, 64)))
            .Layer(Steps(Cut(10, 128, 170, 64, 64), Cut(10, 192, 170, 64, 64))));
        catalog.Set("REVIEW", Review());
    }

    static IEnumerable<Key> Steps(params IEnumerable<Key> cells) => cells.Select((cell, frame) => cell.From(frame));

    static SpriteSource OneLayer(Key[] cells) => new SpriteSource(cells.Length).Layer(Steps(cells));

    static SpriteSource Numbers(int picture, int w, int h) => OneLayer([.. Enumerable.Range(0, 22).Select(i => i == 10
        ? Cut(picture, 2 * w, h, NumberPictures.CommaWidth, NumberPictures.CommaHeight).At(0, h - 2) : Cut(picture, i % 20 * w, i / 20 * h, w, h))]);

    /// <summary>By rotation, the corner of the whole footprint from the corner of the tile that the facility is placed by.</summary>
    static SpriteSource Footprint(int picture, int width, int height, params (int X, int Y)[] corners) =>
        OneLayer([.. corners.Select((corner, rotation) => Cut(picture, rotation * width, 0, width, height).At(corner.X, corner.Y))]);

    /// <summary>In reading order.</summary>
    static IEnumerable<Key> NineParts(int picture, int u, int v, int[] widths, int[] heights) =>
        from row in Enumerable.Range(0, 3)
        from column in Enumerable.Range(0, 3)
        select Cut(picture, u + widths[..column].Sum(), v + heights[..row].Sum(), widths[column], heights[row]);

    /// <summary>
    /// Frame 0: layers 0 to 8 the window, 9 to 11 its title bar. Frames 1 to 3: layers 0 to 2 a button, normal, chosen and
    /// in use. The parts of the window lie where a small window has them: edges and centre grow from there.
    /// </summary>
    static SpriteSource Window()
    {
        var window = new SpriteSource(4);
        Key[] frame0 = [.. NineParts(14, 0, 0, [16, 16, 16], [16, 16, 16]).Select(part => part.At(part.U, part.V)), .. Enumerable.Range(0, 3).Select(i => Cut(14, i * 16, 48, 16, 21))];
        for (int layer = 0; layer < frame0.Length; layer++)
            window.Layer(Steps([frame0[layer], .. Enumerable.Range(0, 3).Select(i => layer < 3 ? Cut(14, layer * 16, 69 + i * 16, 16, i < 2 ? 16 : 20) : Nothing())]));
        return window;
    }

    /// <summary>The mascot in layers 12 and 13 stands on the place it is drawn at; balloon and pointer hang from theirs.</summary>
    static SpriteSource Review()
    {
        var review = new SpriteSource(1);
        for (int layer = 0; layer < 12; layer++)
            review.Layer(Nothing());
        return review.Layer(Cut(30, 0, 0, 48, 56).At(0, -56)).Layer(Cut(30, 48, 0, 48, 56).At(0, -56)).Layer(Cut(30, 0, 56, 180, 24)).Layer(Cut(30, 100, 0, 16, 16));
    }
}
