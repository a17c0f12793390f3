namespace Larkmoor.Tables;

/// <summary>Registry rows for the pictures of facilities: a picture and a set for each tile, one frame a rotation.</summary>
public static class PictureRows
{
    public static IEnumerable<(Place Place, int Tiles, string Row)> All() =>
        from facility in Tiles.FacilityPictures
        where facility.Picture >= Tiles.FirstFreePicture
        from row in Make(facility.Place, facility.Picture, facility.Tiles)
        select (facility.Place, facility.Tiles, row);

    static IEnumerable<string> Make(Place place, int picture, int tiles)
    {
        string constant = place.ToString().ToUpperInvariant();
        // Room above the tile for roofs; big buildings tower over their rear tiles.
        int height = tiles == 4 ? 106 : 76;
        yield return $"image\timg\t{500 + picture}\tRESMAPCHIP_IMG_{constant}_SMALL\t228\t66\t3 cells 76x66 in a line\tbottom in the middle\t{place}, small, for windows";
        for (int tile = 0; tile < tiles; tile++)
        {
            int number = picture + tile;
            string name = constant + (tiles > 1 ? $"_{tile + 1}" : "");
            string what = place + (tiles > 1 ? $", tile {tile + 1} of {tiles}" : "");
            yield return $"image\timg\t{number}\tRESMAPCHIP_IMG_{name}\t240\t{height}\t4 cells 60x{height} in a line\ttop left\tsheet of set {number}: {what}";
            yield return $"image\tseb\t{number}\tRESMAPCHIP_SEB_{name}\t60\t{height}\t4 frames: by rotation 0 to 3\ttop left of the tile box, {height - 30} higher\t{what}";
        }
    }
}
