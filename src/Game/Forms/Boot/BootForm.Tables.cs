/*
 * Fills the data tables of AppData from one packed record and then lets the classes work with
 * them. LoadTables opens the pack and reads file after file through LoadRows, one object per line,
 * or LoadRecords, texts split at bars. Each file that is read adds a step to loadCnt_, which
 * LoadSteps must match. A missing file or a bad line throws and ends the loading, except in the
 * news. Setting must run after the tables are in place.
 */
using System.Text;

namespace form;

partial class BootForm
{
    /// <summary>Steps that are done and steps in all, for the bar that shows how far the game is.</summary>
    public int loadCnt_, loadMax_;

    /// <summary>Reads the data tables and the texts of the story.</summary>
    public void LoadTables()
    {
        // Open only while the tables are read: they are complete when the inner LoadTables
        // returns, so the pack can be disposed here.
        using var pack = new JarInflater(RecordStore.ReadRecord(AppData.RS_RESOURCE, AppData.RSRES_XLS));
        loadCnt_++;
        LoadTables(pack);
    }

    /// <summary>
    /// Takes a pack that the caller opened and still has to dispose. Tables are assigned one by
    /// one, so after an exception the earlier ones are new and the later ones as they were before.
    /// </summary>
    public void LoadTables(JarInflater pack)
    {
        var hub = AppData.GetInstance();
        hub.mapchipData_ = LoadRows(pack, "mapchip_main.txt", line => new MapchipData(line));
        hub.tenantData_ = LoadRows(pack, "tenantData.txt", line => new TenantData(line));
        hub.characterData_ = LoadRows(pack, "character.txt", line => new CharacterData(line));
        hub.itemData_ = LoadRows(pack, "item.txt", line => new ItemData(line));
        hub.rankUpTermData_ = LoadRows(pack, "rankUpTerm.txt", line => new RankUpTermData(line));
        hub.charaSebData_ = LoadRows(pack, "charaSebData.txt", line => new CharaSebData(line));
        hub.charaSebSetData_ = LoadRows(pack, "charaSebSetData.txt", line => new CharaSebSetData(line));
        hub.attributeData_ = LoadRows(pack, "attributeData.txt", line => new AttributeData(line));
        hub.charaFukidashiData_ = LoadRows(pack, "charaFukidashiData.txt", line => new CharaFukidashiData(line));
        hub.tutorialData_ = LoadRows(pack, "tutorialData.txt", line => new TutorialData(line));
        hub.popupData_ = LoadRows(pack, "popupData.txt", line => new PopupData(line));
        hub.manualData_ = LoadRows(pack, "myManual.txt", line => new ManualData(line));
        hub.courseCombiData_ = LoadRows(pack, "courseCombiData.txt", line => new CourseCombiData(line));
        hub.extendData_ = LoadRows(pack, "extendData.txt", line => new ExtendData(line));
        hub.guestCommentData_ = LoadRows(pack, "guestCommentData.txt", line => new GuestCommentData(line));
        hub.generationData_ = LoadRows(pack, "generationData.txt", line => new GenerationData(line));
        hub.compeData_ = LoadRows(pack, "compeData.txt", line => new CompeData(line));
        hub.advertiseData_ = LoadRows(pack, "advertiseData.txt", line => new AdvertiseData(line));
        hub.groupData_ = LoadRows(pack, "groupData.txt", line => new GroupData(line));
        hub.yearRankingData_ = LoadRows(pack, "yearRankingData.txt", line => new YearRankingData(line));
        hub.courseNameData_ = LoadRows(pack, "courseNameData.txt", line => new CourseNameData(line));
        // A static field, unlike the others, which belong to the instance.
        AppData.talks_ = LoadRecords(pack, "talk.txt");
        LoadNews(hub, pack);
        hub.eventMsgs_ = LoadRecords(pack, "evtmsgs.txt");
        // The rows pass through AdjustDataList before they are stored. It must hand back an
        // EventData[], or the cast throws.
        hub.eventData_ = (EventData[])hub.AdjustDataList(LoadRows(pack, "events.txt", line => new EventData(line)), AppData.DATA_EVENT);
    }

    /// <summary>
    /// Row i comes from line i, so the order in the file decides the index in the table. A file
    /// without lines gives an empty array and still counts as a step.
    /// </summary>
    T[] LoadRows<T>(JarInflater pack, string file, Func<string, T> make)
    {
        var lines = StringUtil.LoadStringArray(pack, file) ?? throw new IllegalFileException($"{file} is missing.");
        var rows = new T[lines.Length];
        for (var i = 0; i < lines.Length; i++)
        {
            try
            {
                rows[i] = make(lines[i]);
            }
            catch (Exception e) when (e is not ThreadEnd)
            {
                throw new InvalidDataException($"{file}, line {i + 1}: {e.Message}", e);
            }
        }
        loadCnt_++;
        return rows;
    }

    /// <summary>Texts of any length, with bars between them.</summary>
    string[] LoadRecords(JarInflater pack, string file)
    {
        // Missing files throw before the step is counted. LoadNews catches that, the other callers
        // let it through.
        using var stream = pack.GetInputStream(file) ?? throw new IllegalFileException($"{file} is missing.");
        loadCnt_++;
        return StringUtil.Split(Encoding.UTF8.GetString(StreamUtil.Read(stream)), "|");
    }

    /// <summary>The game can do without its newsletter.</summary>
    void LoadNews(AppData hub, JarInflater pack)
    {
        // Catches a missing file as well as a bad record, so that neither reaches Run and stops
        // the start.
        try
        {
            var records = LoadRecords(pack, "news.txt");
            // The three arrays run in parallel: one index is one piece of news. They are replaced
            // only once the file is read, so a missing file leaves the former ones.
            hub.newsTypes_ = new int[records.Length];
            hub.newsTitles_ = new string[records.Length];
            hub.newsTexts_ = new string[records.Length];
            for (var i = 0; i < records.Length; i++)
            {
                // A record is type, title and text with tabs between them. The three cells are
                // evaluated before anything is stored, so a bad record leaves its own entry and
                // those after it at 0 and null, while the earlier ones stay.
                var cells = StringUtil.Split(records[i], "\t");
                (hub.newsTypes_[i], hub.newsTitles_[i], hub.newsTexts_[i]) = (JInteger.ParseInt(cells[0]), cells[1], cells[2]);
            }
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Error("news.txt", e);
        }
    }

    /// <summary>Lets each class pick what it needs from the tables. Some need those before them.</summary>
    public void Setting()
    {
        // The order of these calls matters, so a new class goes behind those it builds on. The
        // first exception skips the rest and leaves Load. They add no steps to the bar.
        Ball.Setting();
        GolfTest.Setting();
        Character2.Setting();
        Course.Setting();
        Advertise.Setting();
        CompeData.Setting();
        CourseNameData.Setting();
        CharacterData.Setting();
        CharaSebSetData.Setting();
        CharaFukidashiData.Setting();
        MapchipData.Setting();
        TenantData.Setting();
        ItemData.Setting();
        AttributeData.Setting();
        GroupData.Setting();
        SubForm.Setting();
        UserData.GetInstance().Setting();
        Tenant.Setting();
        Group.Setting();
        GameUtil.Setting();
        AppData.GetInstance().SetEffectData();
    }
}
