namespace Larkmoor.Tables;

/// <summary>Registry rows for the pictures of facilities: a picture and a set for each tile, one frame a rotation.</summary>
static class PictureRows
{
    public static IEnumerable<string> All()
    {
        foreach (var (place, picture, tiles) in Tiles.FacilityPictures.Where(p => p.Picture >= 140))
        {
            // Room above the tile for roofs; big buildings tower over their rear tiles.
            int height = tiles == 4 ? 106 : 76;
            for (int tile = 0; tile < tiles; tile++)
            {
                int number = picture + tile;
                string name = place.ToString().ToUpperInvariant() + (tiles > 1 ? $"_{tile + 1}" : "");
                string what = place + (tiles > 1 ? $", tile {tile + 1} of {tiles}" : "");
                yield return $"image\timg\t{number}\tRESMAPCHIP_IMG_{name}\t240\t{height}\t4 cells 60x{height} in a line\ttop left\tsheet of set {number}: {what}";
                if (tile == 0)
                    yield return $"image\timg\t{500 + number}\tRESMAPCHIP_IMG_{place.ToString().ToUpperInvariant()}_SMALL\t228\t66\t3 cells 76x66 in a line\tbottom in the middle\t{place}, small, for windows";
                yield return $"image\tseb\t{number}\tRESMAPCHIP_SEB_{name}\t60\t{height}\t4 frames: by rotation 0 to 3\ttop left of the tile box, {height - 30} higher\t{what}";
            }
        }
    }
}
