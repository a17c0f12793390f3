/*
 * Reads the game's tables of one language into typed rows and keeps the lines that fail as faults
 * instead of stopping at the first. The constructor does all the work: it passes each file through
 * Read, which hands every line to the constructor of the row's class, and then splits three files
 * of texts into records. Rules should look at Unreadable before they trust the place of a row,
 * because a line that failed has no row.
 */
using data;

namespace Larkmoor.ContentCheck;

/// <summary>A table file and its rows.</summary>
public sealed record Table<T>(string File, T[] Rows) where T : BaseData
{
    public Fault Fault(T row, string what) => new(File, Array.IndexOf(Rows, row) + 1, what);
}

/// <summary>All data tables in one language, read by the game's own rows.</summary>
public sealed class Tables
{
    /// <summary>
    /// Called once for each file, in the constructor, with the bare name, without the folder.
    /// </summary>
    readonly Func<string, string> read;
    /// <summary>
    /// Set before the first call of Read, which puts it before the file's name as it is. It must
    /// therefore bring its own separator.
    /// </summary>
    readonly string folder;

    /// <summary>
    /// Rules use ids such as tenantDataId_ as an index into the Rows of these tables, so the order
    /// of the lines must be kept.
    /// </summary>
    public Table<MapchipData> Tiles { get; }
    public Table<TenantData> Facilities { get; }
    public Table<CharacterData> Guests { get; }
    public Table<ItemData> Items { get; }
    public Table<RankUpTermData> Ranks { get; }
    public Table<CharaSebData> FigureParts { get; }
    public Table<CharaSebSetData> Figures { get; }
    public Table<AttributeData> Features { get; }
    public Table<CharaFukidashiData> Balloons { get; }
    public Table<TutorialData> Hints { get; }
    public Table<PopupData> Popups { get; }
    public Table<ManualData> Manual { get; }
    public Table<CourseCombiData> Combinations { get; }
    public Table<ExtendData> Land { get; }
    public Table<GuestCommentData> Comments { get; }
    public Table<GenerationData> Ages { get; }
    public Table<CompeData> Competitions { get; }
    public Table<AdvertiseData> Campaigns { get; }
    public Table<GroupData> Circles { get; }
    public Table<YearRankingData> Awards { get; }
    public Table<CourseNameData> CourseNames { get; }
    public Table<EventData> Events { get; }

    /// <summary>Records of the story's texts.</summary>
    public string[] Talks { get; }
    /// <summary>
    /// Split at "|" like the other two texts, with no check: an empty record stays in the array and
    /// keeps the places of those after it.
    /// </summary>
    public string[] News { get; }
    public string[] Messages { get; }

    /// <summary>Lines that the game could not start with. While there are any, the rows say nothing.</summary>
    public List<Fault> Unreadable { get; } = [];

    /// <param name="read">Gives the text of a file.</param>
    /// <param name="folder">Of the language's variants: stands before the names of files that have faults.</param>
    public Tables(Func<string, string> read, string folder)
    {
        (this.read, this.folder) = (read, folder);
        // Read adds to Unreadable, which its initializer has already made when the constructor's
        // body begins.
        Tiles = Read("mapchip_main.txt", line => new MapchipData(line));
        Facilities = Read("tenantData.txt", line => new TenantData(line));
        Guests = Read("character.txt", line => new CharacterData(line));
        Items = Read("item.txt", line => new ItemData(line));
        Ranks = Read("rankUpTerm.txt", line => new RankUpTermData(line));
        FigureParts = Read("charaSebData.txt", line => new CharaSebData(line));
        Figures = Read("charaSebSetData.txt", line => new CharaSebSetData(line));
        Features = Read("attributeData.txt", line => new AttributeData(line));
        Balloons = Read("charaFukidashiData.txt", line => new CharaFukidashiData(line));
        Hints = Read("tutorialData.txt", line => new TutorialData(line));
        Popups = Read("popupData.txt", line => new PopupData(line));
        Manual = Read("myManual.txt", line => new ManualData(line));
        Combinations = Read("courseCombiData.txt", line => new CourseCombiData(line));
        Land = Read("extendData.txt", line => new ExtendData(line));
        Comments = Read("guestCommentData.txt", line => new GuestCommentData(line));
        Ages = Read("generationData.txt", line => new GenerationData(line));
        Competitions = Read("compeData.txt", line => new CompeData(line));
        Campaigns = Read("advertiseData.txt", line => new AdvertiseData(line));
        Circles = Read("groupData.txt", line => new GroupData(line));
        Awards = Read("yearRankingData.txt", line => new YearRankingData(line));
        CourseNames = Read("courseNameData.txt", line => new CourseNameData(line));
        Events = Read("events.txt", line => new EventData(line));
        // These calls stand outside the catch in Read, as does the reading of each table's text: a
        // file that can't be read ends the constructor with its exception.
        Talks = read("talk.txt").Split('|');
        News = read("news.txt").Split('|');
        Messages = read("evtmsgs.txt").Split('|');
    }

    Table<T> Read<T>(string file, Func<string, T> make) where T : BaseData
    {
        var rows = new List<T>();
        // Empty lines count too: a line break at the end of the file gives one more line, "",
        // which goes to make like the others.
        foreach (var (i, line) in read(file).Split('\n').Index())
        {
            try
            {
                rows.Add(make(line));
            }
            catch (Exception e)
            {
                // The number comes from the text and not from the rows made so far, so it stays
                // right after earlier failures.
                Unreadable.Add(new Fault(folder + file, i + 1, e.Message));
            }
        }
        return new Table<T>(folder + file, [.. rows]);
    }
}
