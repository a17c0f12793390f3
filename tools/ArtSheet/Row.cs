/*
 * Splits a registry line at its tabs into one record.
 */
namespace Larkmoor.ArtSheet;

/// <summary>One line of the registry.</summary>
sealed record Row(string Pack, string Kind, int Number, string Constant, int Width, int Height, string Frames, string Shows)
{
    public static Row Parse(string line)
    {
        string[] cells = line.Split('\t');
        // Sizes that aren't numbers become 0; cell 7 is skipped, so nine cells are needed.
        return new(cells[0], cells[1], int.Parse(cells[2]), cells[3], int.TryParse(cells[4], out int w) ? w : 0, int.TryParse(cells[5], out int h) ? h : 0, cells[6], cells[8]);
    }
}
