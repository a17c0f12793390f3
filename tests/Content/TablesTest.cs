/*
 * Tests the rules for the content tables and the tools around them. The shipped packs must pass
 * all rules; then one cell is spoilt, the tables are packed again and the rules must tell of it.
 * Further tests trace a fault in a table back to its source line, ask for a text that lacks its
 * English, and add picture rows to a registry. Check joins the registry from the sources with
 * whichever data folder it is given, so shipped and spoilt tables go the same way.
 */
using Larkmoor.ContentCheck;
using Larkmoor.PackBuilder;
using Larkmoor.Tables;

namespace Larkmoor.Tests;

public sealed class TablesTest : IDisposable
{
    static readonly string shipped = Path.Combine(AppContext.BaseDirectory, "Data");

    readonly string folder = Directory.CreateTempSubdirectory("larkmoor-test-").FullName;

    public void Dispose() => Directory.Delete(folder, recursive: true);

    static IEnumerable<Fault> Check(string data, IEnumerable<IRule> rules)
    {
        var content = new Content(Path.Combine(Repository.Root, "content", "registry.tsv"), data);
        return rules.SelectMany(rule => rule.Check(content));
    }

    [Fact]
    public void The_shipped_content_passes_the_check() => Assert.Empty(Check(shipped, IRule.All));

    /// <summary>
    /// Row and cell count from 0, while the message for extendData.txt counts from 1: cell 8 is
    /// told as cell 9. Frames count from 0 too, so "215&amp;99" needs 100 of them.
    /// </summary>
    [Theory]
    [InlineData("tenantData.txt", 20, 12, "999", "names row 999 of mapchip_main.txt")]
    [InlineData("tenantData.txt", 20, 1, "いちばん長い名前のお店", "is 132 wide, and has 80")]
    [InlineData("tenantData.txt", 20, 47, "0,0", "has 1 values for a hole, not 3 to 4")]
    [InlineData("attributeData.txt", 3, 3, "0", "no row is the one for bit 32")]
    [InlineData("generationData.txt", 2, 0, "3", "is row 2, but says 3")]
    [InlineData("extendData.txt", 1, 8, "cheap", "cell 9 \"cheap\"")]
    [InlineData("character.txt", 4, 15, "#0,22,20#0,22,25", "has 2 requests, not 3")]
    [InlineData("character.txt", 4, 15, "0,22,200#0,22,20#0,22,25", "a condition leads nowhere: 0,22,200")]
    [InlineData("events.txt", 4, 4, "2,0&1,11&6,20", "event 11 calls itself without a pause")]
    [InlineData("events.txt", 5, 3, "", "event 12 is started by code, but can start by itself")]
    [InlineData("item.txt", 3, 8, "215&99", "needs 100 frames of set 215")]
    public void A_mistake_in_a_table_is_told(string file, int row, int cell, string value, string fault)
    {
        TableFiles.Write(folder);
        string path = Path.Combine(folder, "xls", file);
        string[] lines = File.ReadAllText(path).Split('\n');
        string[] cells = lines[row].Split('\t');
        cells[cell] = value;
        lines[row] = string.Join('\t', cells);
        File.WriteAllText(path, string.Join('\n', lines));

        string data = Path.Combine(folder, "Data");
        Directory.CreateDirectory(data);
        foreach (string pack in Directory.GetFiles(shipped))
            File.CreateSymbolicLink(Path.Combine(data, Path.GetFileName(pack)), pack);
        // The link has to go first, as writing through it would change the shipped pack that other
        // tests read. Deleting it leaves its target alone.
        File.Delete(Path.Combine(data, "xls.dat"));
        ContentFolder.Write(data, "xls.dat", PackWriter.WriteFolder(Path.Combine(folder, "xls")));
        // Those of pictures look at every single one.
        var rules = IRule.All.Where(rule => rule.GetType().Name is not ("PicturesHaveTheirSize" or "SetsLieOnTheirPicture"));
        Assert.Contains(Check(data, rules), found => found.What.Contains(fault));
    }

    [Fact]
    public void A_text_without_its_English_half_stops_the_build()
    {
        // The conversion from a string accepts a text without English; the exception comes only
        // when In asks for that language.
        Text forgotten = ("働き者の店");
        Assert.Contains("\"働き者の店\"", Assert.Throws<InvalidDataException>(() => forgotten.In(Larkmoor.Tables.Language.English)).Message);
    }

    [Theory]
    [InlineData("tenantData.txt", 63, "names row 99 of item.txt", "Facilities.ClubHouse.cs", "Goods(Place.Florist")]
    [InlineData("English.lproj/events.txt", 1, "event 3 calls itself", "Story.Years.cs", "On(3,")]
    [InlineData("English.lproj/talk.txt", 2, "\"I'm in!\" needs 5 lines", "Story.Years.cs", "")]
    [InlineData("mapchip_main.txt", 1, "needs 4 frames", "Tiles.cs", "new Table(")]
    [InlineData("de.csv/item.txt", 1, "\"Limonade\" is 99 wide", "de.csv", "Limonade")]
    public void A_mistake_in_a_table_leads_to_the_line_that_a_person_mends(string table, int row, string what, string file, string line)
    {
        string sources = Path.Combine(Repository.Root, "content");
        // The fault is made up and need not be in the shipped tables. Its row counts from 0, as in
        // the cases above.
        var fault = new Origins(sources, new Content(Path.Combine(sources, "registry.tsv"), shipped)).Trace(new Fault(table, row, what));
        Assert.Equal(file, Path.GetFileName(fault.File));
        // Fault.Line counts from 1, ElementAt from 0. An empty text is found in any line, so the
        // case that has one checks just the file and that the line exists.
        Assert.Contains(line, File.ReadLines(fault.File).ElementAt(fault.Line - 1));
        // The message must speak of the source, so a table name such as item.txt has to be gone
        // from it.
        Assert.DoesNotContain(".txt", fault.What);
    }

    [Fact]
    public void Pictures_of_a_new_facility_get_their_rows_and_those_of_old_ones_never_move()
    {
        string known = Path.Combine(Repository.Root, "content", "registry.tsv"), registry = Path.Combine(folder, "registry.tsv");
        File.WriteAllLines(registry, File.ReadLines(known).Where(line => !line.Contains("_TINYTHEATRE")));
        // Add returns how many rows it put in. The whole file is compared next, so they must come
        // back with their old numbers and in their old places.
        Assert.Equal(9, FacilityRows.Add(registry));
        Assert.Equal(File.ReadAllText(known), File.ReadAllText(registry));

        // One old picture now has number 209 in place of 208, and Add must refuse the registry.
        File.WriteAllText(registry, File.ReadAllText(known).Replace("image\timg\t208\t", "image\timg\t209\t"));
        Assert.Contains("Florist has moved", Assert.Throws<InvalidDataException>(() => FacilityRows.Add(registry)).Message);
    }
}
