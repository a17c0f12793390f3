/*
 * Checks each distinct cell of the map's layers against the tile table and the frames of that
 * tile's sprite set.
 */
using System.Text;

namespace Larkmoor.ContentCheck.Rules;

/// <summary>The map names a tile row and a frame for each place.</summary>
sealed class MapLaysExistingTiles : IRule
{
    const string File = "resort.gamemap";
    const int FirstLayer = 1, LastLayer = 5;

    public IEnumerable<Fault> Check(Content content)
    {
        // Without readable tables no cell could be looked up, so nothing is reported here.
        if (content.Japanese is not { Unreadable: [] } tables)
            return [];
        string[] lines = Encoding.UTF8.GetString(content.Pack("map").GetData(File)).Split('\n');
        return from line in Enumerable.Range(FirstLayer, LastLayer)
               from cell in lines[line].Split('\t', ',').Select(cell => cell.Trim()).Distinct()
               where cell != "-1" && !IsTile(cell)
               select new Fault(File, line + 1, $"\"{cell}\" is no frame of a tile");

        bool IsTile(string cell) =>
            cell.Split('&') is [var row, var frame] && int.TryParse(row, out int id) && id >= 0 && id < tables.Tiles.Rows.Length
            && int.TryParse(frame, out int number) && number >= 0 && number < content.FramesOf("image", tables.Tiles.Rows[id].seb_);
    }
}
