/*
 * Writes the game's data to disk: the map once, each table and story file in Japanese and again in
 * English, and the word files in English only. Write takes the tables from All and asks each for
 * its text in both languages.
 */
namespace Larkmoor.Tables;

public static class TableFiles
{
    /// <summary>The text table translates everywhere, so English wording must lie where only English finds it.</summary>
    const string EnglishFolder = "english.lproj";

    /// <summary>Fills the folders <c>xls</c> and <c>map</c>; each becomes a pack of the same name.</summary>
    public static void Write(string target)
    {
        Directory.CreateDirectory(Path.Combine(target, "map"));
        File.WriteAllText(Path.Combine(target, "map", "resort.gamemap"), ResortMap.Write());

        string folder = Path.Combine(target, "xls");
        // Creates xls on the way, and does nothing if the folders exist.
        Directory.CreateDirectory(Path.Combine(folder, EnglishFolder));
        foreach (var table in All())
        {
            File.WriteAllText(Path.Combine(folder, table.File), table.Write(Language.Japanese));
            File.WriteAllText(Path.Combine(folder, EnglishFolder, table.File), table.Write(Language.English));
        }
        // The events are built when this loop starts. Each file comes with a function that is
        // called once for each language.
        foreach (var (file, write) in Story.Story.Files())
        {
            File.WriteAllText(Path.Combine(folder, file), write(Language.Japanese));
            File.WriteAllText(Path.Combine(folder, EnglishFolder, file), write(Language.English));
        }
        foreach (var (file, content) in Words.Files())
            File.WriteAllText(Path.Combine(folder, EnglishFolder, file), content);
    }

    /// <summary>
    /// Builds the whole list before the first table is written. A new table must be added here,
    /// under a file name of its own.
    /// </summary>
    public static IEnumerable<Table> All() =>
    [
        Tiles.Build(), Facilities.Build(), Guests.Build(), Items.Build(), Ranks.Build(), Figures.Parts(), Figures.Sets(),
        Features.Build(), Balloons.Build(), Hints.Build(), Popups.Build(), Manual.Build(), Combinations.Build(), Land.Build(),
        Comments.Build(), Ages.Build(), Competitions.Build(), Campaigns.Build(), Groups.Build(), Awards.Build(), CourseNames.Build(),
    ];
}
