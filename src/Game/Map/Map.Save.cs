/*
 * Writes and reads the tiles in the same order, row by row, with no position stored here, so the
 * loops must stay alike.
 */
namespace game;

partial class Map
{
    public void Serialize(OutputStream os)
    {
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
                tile.Serialize(os);
        }
    }

    /// <summary>Into the tiles of the map file: the save knows no size.</summary>
    public void Deserialize(InputStream stream)
    {
        // Checked before the first tile is read, so a wrong length leaves the map as it was.
        // Nothing may follow the tiles in the stream.
        if (stream.Available() != MAPCHIP_WNUM * MAPCHIP_HNUM * Mapchip.SAVE_SIZE)
            throw new IllegalFileException($"A saved map of {stream.Available()} bytes is not {MAPCHIP_WNUM} by {MAPCHIP_HNUM} tiles.");
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
                tile.Deserialize(stream);
        }
    }

    public void Deserialize_final()
    {
        foreach (var row in apdat_.mapchip_)
        {
            foreach (var tile in row)
                tile.Deserialize_final();
        }
    }
}
