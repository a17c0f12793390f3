/*
 * Registers the ground tiles and the things that stand on them, and draws those that need no
 * painter of their own elsewhere. Flat ground is computed point by point: Marks.OnTiles asks a
 * function for the colour at x and y, which run over 30 units per tile. Standing things are built
 * as a Model in the same units, then rendered and set into a cell 60 pixels wide by OnTile, or cut
 * into single tiles by Slice. Register lines up the variants of a picture in a row, by number or
 * by edge frame.
 */
using Larkmoor.Pictures.Models;

namespace Larkmoor.Pictures;

/// <summary>Ground tiles, and what the map itself puts on them: trees, fences, gate, pier and bridge.</summary>
public sealed class GroundPictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        void Picture(string name, Func<Pixmap> draw) => catalog.Picture($"RESMAPCHIP_IMG_{name}", draw);
        // Draws one frame for each entry of Ground.EdgeFrames, in that order, and passes the entry
        // on as the joined edges.
        void Edges(string name, Func<int, Pixmap> ground) => Picture(name, () => Brush.Row([.. Ground.EdgeFrames.Select(ground)]));
        // Calls the painter with 0 up to count - 1, so count has to agree with the variants the
        // painter tells apart.
        void Cells(string name, int count, Func<int, Pixmap> cell) => Picture(name, () => Brush.Row([.. Enumerable.Range(0, count).Select(cell)]));

        Cells("PLAIN", 24, Plain);
        // Strips of 7.5 units make four to a tile. As that is an even number, light and dark go on
        // alternating across the border to the next tile.
        Picture("STANDPLAIN", () => Marks.OnTiles(1, 1, (x, _, _) => Grass[((int)(x / 7.5) & 1) == 0 ? 3 : 4]));
        Cells("EXTENDPLAIN", 8, Wild);
        Cells("CLUBHOUSE_PLAIN", 2, Floor);
        Edges("FAIRWAY", Ground.Fairway);
        Edges("GREEN", joined => Ground.Green(joined));
        Edges("GREEN2", joined => Ground.Green(joined, Leaf));
        Edges("BUNKER", joined => Ground.Bunker(joined));
        Edges("BUNKER2", joined => Ground.Bunker(joined, White));
        Edges("ROUGH", joined => Ground.Rough(joined));
        Edges("ROUGH2", joined => Ground.Rough(joined, Purple));
        Edges("LAKE1", joined => Ground.Pond(joined));
        Edges("LAKE2", joined => Ground.Pond(joined, 1));
        Edges("LIGHTLAKE1", joined => Ground.Pond(joined, 0, true));
        Edges("LIGHTLAKE2", joined => Ground.Pond(joined, 1, true));
        Edges("PUBLICROAD", Ground.CartPath);
        Edges("ROAD", Ground.Path);
        // Junctions must use the same colour as the tiles they join, here the white of BUNKER2.
        // They go straight to the catalogue because their names have another prefix.
        catalog.Picture("RESCOM_IMG_ROADBLOCK_BUNKER2", () => Ground.Joint(joined => Ground.Bunker(joined, White), Ground.BunkerDepth));
        catalog.Picture("RESCOM_IMG_ROADBLOCK_ROUGH2", () => Ground.Joint(joined => Ground.Rough(joined, Purple)));

        Cells("GOLF_START", 4, Tee);
        Cells("AUTODOOR", 2, Threshold);
        Picture("SEA", () => Brush.Sheet(60, 30, 16, [.. Enumerable.Range(0, 256).Select(Ground.Sea)]));
        Cells("PIER", 4, Pier);
        Cells("BRIDGE", 4, turn => OnTile(Bridge(), turn, 46));
        Cells("FENCE", 6, Fence);
        // The gate is rendered whole for each tile, and Slice keeps 30 units of it. Each further
        // tile shifts the picture 30 pixels left and 15 up: tile 1 is drawn at -30, 46 and tile 2
        // at -60, 31.
        Cells("ENTRANCE", 3, tile => Slice(Gate(), tile, 76));
        Picture("WILDTREE01", () => OnTile(Nature.Tree(seed: 7), 0, 76));
        Picture("WILDTREE02", () => OnTile(Nature.Fir(), 0, 76));
        Picture("WILDTREE03", () => OnTile(Thicket(), 0, 76));
    }

    /// <summary>A model of one tile in its cell; the tile's box lies at the lower edge.</summary>
    public static Pixmap OnTile(Model model, int turns, int height) => new Pixmap(60, height).Draw(model.Render(turns), 0, height - 15);

    /// <summary>One tile out of a run along x.</summary>
    public static Pixmap Slice(Model run, int tile, int height, bool shadow = false, double past = 0) =>
        new Pixmap(60, height).Draw(run.Render(groundShadow: shadow, keep: p => p.X >= 30 * tile && p.X < 30 * tile + 30 + past), -30 * tile, height - 15 - 15 * tile);

    /// <summary>The map picks a variant for every tile by its place: mostly calm grass, now and then something to look at.</summary>
    static Pixmap Plain(int variant)
    {
        var p = Ground.Grass(variant, tufts: variant switch { 0 or 6 or 12 or 18 => 8, 3 or 15 => 14, _ => 4 });
        // Only variants 1, 2, 5 and 14 get something extra; the other 20 differ just in their
        // grass.
        switch (variant)
        {
            case 1:
                // A flower is two bright pixels with a dark one below it, which sets it off from
                // the grass.
                foreach (var (x, y, ramp) in new[] { (24, 9, White), (35, 14, Yellow), (28, 19, White), (40, 17, Blossom) })
                    p.Fill(x, y, 2, 1, ramp[5]).Fill(x, y + 1, 1, 1, Grass[1]);
                break;
            case 2:
                p.Draw(new Layer(10, 7).Add(Metal, Shapes.Disc(5, 4, 3.8, 2.6), 3).Done(), 27, 11);
                break;
            case 14:
                foreach (var (x, y) in new[] { (21, 12), (26, 15), (34, 10), (38, 14) })
                    p.Fill(x, y, 2, 1, Yellow[4]).Fill(x, y + 1, 1, 1, Grass[1]);
                break;
            case 5:
                foreach (var (x, y) in new[] { (22, 13), (26, 11), (30, 14), (36, 16), (33, 10) })
                    p.Fill(x, y, 2, 1, Leaf[3]).Fill(x + 1, y - 1, 1, 1, Leaf[4]);
                break;
        }
        return p;
    }

    /// <summary>Long grass, darker than the land in use. Heather stands in it here and there.</summary>
    static Pixmap Wild(int variant) => Marks.OnTiles(1, 1, (x, y, border) =>
    {
        // i and j are the column and row in the finished picture, so the blades stand upright
        // there instead of lying along the ground's axes. The 30 keeps j from going negative.
        int i = (int)(x + y), j = (int)((x - y + 30) / 2);
        // One number from 0 to 13 for each block of 3 x 2 pixels. Below 5 it lights one column of
        // the block, 13 darkens the middle one, and the rest stays plain.
        uint blade = Hash(i / 3, j / 2, 31 + variant) % 14;
        // Heather grows only in variants 1 and 5, around 11, 18 and 15, 14. Its radius changes
        // from block to block, which frays the edge, and only blades above 7 turn purple, so grass
        // shows between them.
        double away = Math.Sqrt((x - 10 - variant) * (x - 10 - variant) + (y - 19 + variant) * (y - 19 + variant));
        if (variant % 4 == 1 && away < 3 + 5 * Unit(i / 6, j / 4, variant) && blade > 7)
            return Purple[i % 3 == 1 ? 4 : j % 2 == 0 ? 3 : 2];
        return Palette.Rough[blade < 5 && i % 3 == blade % 3 ? 5 : blade == 13 && i % 3 == 1 ? 3 : 4];
    });

    /// <summary>Half-tile checks; the second frame shifts them, so that four tiles form a large board.</summary>
    static Pixmap Floor(int variant) => Marks.OnTiles(1, 1, (x, y, _) =>
        x % 15 < 1 || y % 15 < 1 ? Stone[3] : (((int)(x / 15) + (int)(y / 15) + variant) & 1) == 1 ? Cream[3] : Stone[4]);

    static Pixmap Tee(int rotation)
    {
        var p = Ground.Tee();
        // The two marks stand across the line of play.
        bool alongX = rotation % 2 == 1;
        foreach (int side in new[] { -7, 7 })
        {
            double x = 15 + (alongX ? 4 : side), y = 15 + (alongX ? side : -4);
            // Turns a point on the tile into a pixel: 8, 11 becomes 19, 13. The mark of 5 x 5 is
            // then moved by 2 and 4, so that it is centred on the point and its lowest row stands
            // there.
            p.Draw(new Layer(5, 5).Add(Blue, Shapes.Disc(2.5, 2.5, 1.6), 4).Done(), (int)(x + y) - 2, (int)((x - y) / 2 + 15) - 4);
        }
        return p;
    }

    /// <summary>
    /// The darker border is left out where the two tiles meet: tile 0 has it below x 2, tile 1
    /// above x 28. Side by side they form one strip.
    /// </summary>
    static Pixmap Threshold(int tile) => Marks.OnTiles(1, 1, (x, y, _) => y < 6 || y > 24 ? Stone[3] : Teal[x % 4 < 1 ? 2 : (tile == 0 ? x < 2 : x > 28) || y < 8 || y > 22 ? 1 : 3]);

    static Pixmap Pier(int rotation)
    {
        bool alongX = rotation % 2 == 1;
        return Marks.OnTiles(1, 1, (x, y, _) =>
        {
            // Swapping the axes lets one rule paint both directions, so rotations 0 and 2 are
            // alike, as are 1 and 3.
            double along = alongX ? x : y, across = alongX ? y : x;
            // Outside 4 to 26 the tile stays clear. Planks are 5 units long, six to a tile, so
            // their two tones keep alternating on the next tile. At 12 along, plank 2 is even and
            // gets tone 4.
            return across is < 4 or > 26 ? 0 : Wood[across < 5.4 || across > 24.6 ? 1 : along % 5 < 1 ? 2 : ((int)(along / 5) & 1) == 0 ? 4 : 3];
        });
    }

    /// <summary>Planks with a rope on either side, along y.</summary>
    static Model Bridge()
    {
        var m = new Model(1, 1);
        // The deck fills the whole 30 units along y, so that bridge tiles join without a gap. Each
        // fifth unit is one tone darker and reads as the joint between planks.
        m.Box(5, 0, 2, 25, 30, 4, (ref Hit h) =>
        {
            h.Ramp = Wood;
            if (Wrap(Whole(h.Y), 5) == 0)
                h.Tone--;
        });
        // Posts are 1.4 thick, so 23.6 ends at 25, flush with the deck. They stand on its top at
        // 4, and the rope hangs below their heads at 11.
        foreach (double x in new[] { 5.0, 23.6 })
        {
            foreach (double y in new[] { 1.0, 14, 27.6 })
                m.Next().Box(x, y, 4, x + 1.4, y + 1.4, 11, Materials.Plain(Wood));
            m.Next().Box(x + .4, 1, 8.6, x + 1, 29, 9.6, Materials.Plain(Cream)).Thin = true;
        }
        return m;
    }

    /// <summary>Corners top, bottom, right, left, then straight along y and along x.</summary>
    static Pixmap Fence(int frame)
    {
        var m = new Model(1, 1);
        // Takes its ends in either order. The post goes halfway, at 7.5 or 22.5, so posts on a
        // straight run stay 15 apart from tile to tile.
        void Arm(double x0, double y0, double x1, double y1)
        {
            foreach (int z in new[] { 4, 8 })
                m.Next().Box(Math.Min(x0, x1) - .4, Math.Min(y0, y1) - .4, z, Math.Max(x0, x1) + .4, Math.Max(y0, y1) + .4, z + 1.4, Materials.Plain(Wood, 1));
            m.Next().Box((x0 + x1) / 2 - .9, (y0 + y1) / 2 - .9, 0, (x0 + x1) / 2 + .9, (y0 + y1) / 2 + .9, 11, Materials.Plain(Wood));
        }

        // Up and down run along y, right and left along x. Each frame has exactly two arms: frame
        // 0 goes right and down, frame 3 right and up, frame 5 left and right.
        bool right = frame is 0 or 3 or 5, left = frame is 1 or 2 or 5, up = frame is 1 or 3 or 4, down = frame is 0 or 2 or 4;
        if (right)
            Arm(15, 15, 30, 15);
        if (left)
            Arm(0, 15, 15, 15);
        if (up)
            Arm(15, 15, 15, 30);
        if (down)
            Arm(15, 0, 15, 15);
        // Only at corners do the arms meet at an angle, and there a thicker, taller post covers
        // the joint.
        if (frame < 4)
            m.Next().Box(13.8, 13.8, 0, 16.2, 16.2, 12, Materials.Plain(Wood));
        return OnTile(m, 0, 46);
    }

    /// <summary>A post on the first tile, a beam with the resort's ball over the next two, where guests walk in.</summary>
    static Model Gate()
    {
        var m = new Model(3, 1);
        // Neither post crosses a tile border at 30 or 60, so Slice cuts only the beam, which fills
        // the space from 25 to 80 between them.
        foreach (var (x0, x1) in new[] { (14, 25), (80, 88) })
        {
            m.Next().Box(x0, 10, 0, x1, 20, 34, Brick(Stone));
            m.Next().Box(x0 - 1, 9, 34, x1 + 1, 21, 37, Materials.Plain(Teal));
        }
        m.Next().Box(25, 13, 24, 80, 17, 35, Materials.Plain(Wood)).Put(Side.Front, 7, 2, Lettering.Normal.Stencil("LARKMOOR", 'Z'));
        m.Next().Box(25, 12, 35, 80, 18, 37, Materials.Plain(Teal));
        // Stands over the middle of the first post: (14 + 25) / 2 = 19.5.
        m.Next().Ball(19.5, 15, 41, 5, 5, Materials.Plain(White)).Round = true;
        return m;
    }

    static Model Thicket()
    {
        var m = new Model(1, 1);
        foreach (var (x, y, r) in new[] { (10, 19, 8.0), (19, 20, 9), (15, 12, 8), (22, 11, 6.5), (8, 10, 6) })
            m.Bush(x, y, r, Leaf);
        m.Next();
        foreach (var (x, y, z) in new[] { (13, 10, 12), (20, 16, 15), (9, 17, 13), (22, 9, 9) })
            m.Ball(x, y, z, 1.4, 1.4, Materials.Plain(Red)).Round = true;
        return m;
    }
}
