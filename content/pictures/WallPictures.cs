using Larkmoor.Pictures.Models;

namespace Larkmoor.Pictures;

/// <summary>Club-house walls with their doors, the map's front edge, and what lies under buildings.</summary>
public sealed class WallPictures : IDrawings
{
    public void Register(Catalog catalog)
    {
        void Cells(string name, int count, Func<int, Pixmap> cell) => catalog.Picture($"RESIMAGEELSE_IMG_{name}", () => Brush.Row([.. Enumerable.Range(0, count).Select(cell)]));

        // Left corner, plain and window in turn, four tiles of doorway, right corner
        Cells("WALL_UP", 8, tile => GroundPictures.Slice(ClubHouse.BackWall(), tile, 76));
        Cells("WALL_DOWN", 8, tile => GroundPictures.Slice(ClubHouse.Planter(), tile, 76, past: tile == 7 ? ClubHouse.Corner : 0));
        Cells("WALL_LEFT", 2, tile => SliceAlongY(ClubHouse.SideWall(), tile + 1, 76));
        Cells("WALL_RIGHT", 3, tile => SliceAlongY(ClubHouse.SidePlanter(), tile + 1, 46, ClubHouse.Corner));
        Cells("AUTODOOR", 1, _ => new Pixmap(24, 46).Draw(ClubHouse.Leaf().Render(groundShadow: false), 0, 33));

        Cells("FLOOR_MARK", 1, _ => Marks.OnTiles(1, 1, (x, y, border) => border < 1 ? 0 : border < 2 ? Teal[1] : border < 4 ? Teal[3] : ((int)(x / 6) + (int)(y / 6) & 1) == 0 ? Cream[4] : Cream[3]));
        Cells("GROUND_PAVED", 4, _ => Marks.OnTiles(1, 1, (x, y, border) => border < .6 ? Stone[2] : x % 6 < 1 || y % 6 < 1 ? Stone[2] : Hash((int)x / 6, (int)y / 6) % 8 == 0 ? Stone[4] : Stone[3]));
        Cells("BRIDGE_END", 4, Ramp);
        Cells("CRIFF", 2, side => Cliff(side, false));
        Cells("CRIFF_ROAD", 4, side => Cliff(side % 2, true));
    }

    /// <summary>One tile out of a run along y.</summary>
    static Pixmap SliceAlongY(Model run, int tile, int height, double past = 0) =>
        new Pixmap(60, height).Draw(run.Render(groundShadow: false, keep: p => p.Y >= 30 * tile - past && p.Y < 30 * tile + 30), -30 * tile, height - 15 + 15 * tile);

    /// <summary>Planks that lead onto a bridge over side 0 +y, 1 +x, 2 -y, 3 -x.</summary>
    static Pixmap Ramp(int side) => Marks.OnTiles(1, 1, (x, y, _) =>
    {
        double to = side switch { 0 => 30 - y, 1 => 30 - x, 2 => y, _ => x }, across = side % 2 == 0 ? x : y;
        return to > 9 || across is < 5 or > 25 ? 0 : Wood[across < 6.4 || across > 23.6 ? 1 : to % 4 < 1 ? 2 : 4];
    });

    /// <summary>Earth below the lower left or the lower right edge of a tile whose box begins at the top of the cell.</summary>
    static Pixmap Cliff(int side, bool road)
    {
        var p = new Pixmap(60, 76);
        for (int i = 0; i < 30; i++)
        {
            int x = side == 0 ? i : 30 + i, top = side == 0 ? 15 + i / 2 : 29 - i / 2, end = 62 + (int)(Hash(x / 4, 9) % 5) - (side == 0 ? (30 - i) / 3 : i / 3);
            for (int y = top; y < end; y++)
            {
                int depth = y - top, layer = depth + (int)(2 * Math.Sin(x * .35));
                bool stone = Hash(x / 4, depth / 3, 12) % 11 == 0;
                int tone = layer < 14 ? 3 : layer < 28 ? 2 : 1;
                var ramp = road && depth < 3 ? Palette.Road : depth < 3 ? Grass : Wood;
                p[x, y] = ramp == Wood ? stone ? Stone[side == 0 ? 3 : 2] : Wood[Math.Max(0, tone - side)] : ramp[depth == 2 ? 1 : side == 0 ? 3 : 2];
            }
            p[x, end] = Wood[0];
        }
        return p;
    }
}
