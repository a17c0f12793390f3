/*
 * Looks up the picture and set numbers in the raw text of some tables and reports those that the
 * registry doesn't list. The references say which cell of which file holds numbers, and for which
 * pack and kinds. Check splits each file into lines, cells and numbers by itself, so it doesn't
 * depend on the rows that Tables makes.
 */
using System.Text;

namespace Larkmoor.ContentCheck.Rules;

/// <summary>A row of a table that names a picture or set which its pack doesn't have stops the game when it is drawn.</summary>
sealed class TablesNameExistingPictures : IRule
{
    /// <param name="Cell">Holds one number for each kind, between "&amp;". -1 means none.</param>
    sealed record Reference(string File, int Cell, string Pack, params string[] Kinds);

    /// <summary>
    /// Cells count from 0. The order of the kinds is the order of the numbers in the cell, so
    /// swapping "img" and "seb" would look each number up as the wrong kind.
    /// </summary>
    static readonly Reference[] references =
    [
        new("mapchip_main.txt", 2, "image", "img"),
        new("mapchip_main.txt", 3, "image", "seb"),
        new("mapchip_main.txt", 8, "imageElse", "img", "seb"),
        new("mapchip_main.txt", 9, "imageElse", "img", "seb"),
        new("mapchip_main.txt", 10, "imageElse", "img", "seb"),
        new("mapchip_main.txt", 11, "common", "img"),
        new("mapchip_main.txt", 13, "imageElse", "seb"),
        new("item.txt", 8, "golf_com", "seb"),
        new("attributeData.txt", 10, "golf_com", "img", "seb"),
        new("character.txt", 7, "chara_head", "img"),
        new("character.txt", 8, "chara_body", "img"),
        new("character.txt", 8, "chara_hand", "img"),
    ];

    public IEnumerable<Fault> Check(Content content)
    {
        var known = content.Rows.Select(row => (row.Pack, row.Kind, row.Number)).ToHashSet();
        foreach (var (file, cell, pack, kinds) in references)
        {
            string[] lines = Encoding.UTF8.GetString(content.Pack("xls").GetData(file)).Split('\n');
            for (int line = 0; line < lines.Length; line++)
            {
                string[] numbers = lines[line].Split('\t')[cell].Split('&');
                // With the kinds img and seb, "12&-1" looks for picture 12 and skips the set.
                // Numbers without a kind, kinds without a number and text that is no number are
                // passed over.
                for (int i = 0; i < Math.Min(kinds.Length, numbers.Length); i++)
                    if (int.TryParse(numbers[i], out int number) && number >= 0 && !known.Contains((pack, kinds[i], number)))
                        yield return new Fault(file, line + 1, $"names {kinds[i]} {number} of {pack}, which the registry doesn't have");
            }
        }
    }
}
