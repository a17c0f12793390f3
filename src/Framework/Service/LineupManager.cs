namespace vanto.nexa.system.lineup.ui;

/// <summary>
/// Adverts for other games by the same publisher. The list comes with the game and grows by the service; which one shows is
/// left to chance, but games that the player has never seen come first.
/// </summary>
public partial class LineupManager
{
    const string Archive = "lineup.dat", ListFile = "list.bin", TimeFile = "update.txt";

    protected static LineupManager instance_;

    static readonly ServiceFiles files = new("lineup/");

    /// <summary>Page of a game in the store, with "&lt;0&gt;" for its package.</summary>
    string appliLinkUrl_;

    /// <summary>In the player's language, as far as they may show in this game.</summary>
    LineupData[] lineupList_ = [];

    /// <summary>How often the game of each product id was shown.</summary>
    int[] showCount_ = [];

    /// <summary>What shows now.</summary>
    public LineupData[] showLineups_ = [];

    public static LineupManager GetInstance() => instance_;

    public static bool ExistPreferences(string key) => files.Exists(key);
    public static byte[] GetPreferences(string key) => files.Read(key);
    public static void PutPreferences(string key, byte[] data) => files.Write(key, data);

    /// <summary>Null: the game came without one.</summary>
    internal static JarInflater OpenArchive() => Storage.Read(Storage.MEDIA_RESOURCE, false, Archive) is { } data ? new JarInflater(data) : null;

    public virtual void Init() { }

    public bool CheckShowableLineup() => showLineups_.Length > 0;
    public LineupData[] GetShowableLineups() => showLineups_;

    /// <summary>All adverts that this machine knows.</summary>
    public LineupData[] GetLineups()
    {
        if (lineupList_.Length == 0)
        {
            using var archive = OpenArchive();
            LoadNewestList(archive);
        }
        return lineupList_;
    }

    public void UnloadImage()
    {
        foreach (var lineup in lineupList_)
            lineup.UnloadImage();
    }

    public virtual void Load(byte[] data)
    {
        var stream = new ByteArrayInputStream(data ?? []);
        var counts = new List<int>();
        try
        {
            for (var left = StreamUtil.ReadShort(stream); left > 0; left--)
                // Earlier versions wrote higher counts, which come out negative.
                counts.Add(StreamUtil.ReadByte(stream) is >= 0 and var count ? count : sbyte.MaxValue);
        }
        catch (IOException e)
        {
            Log.Info(e);
        }
        showCount_ = [.. counts];
    }

    public virtual byte[] Write()
    {
        using var os = new ByteArrayOutputStream();
        StreamUtil.WriteShort(os, (short)showCount_.Length);
        foreach (var count in showCount_)
            StreamUtil.WriteByte(os, (sbyte)Math.Min(count, sbyte.MaxValue));
        return os.ToByteArray();
    }

    /// <summary>Fetches the newest list and chooses what shows: either as many as are asked for, or what showed before.</summary>
    public virtual void Start(int num)
    {
        using var archive = OpenArchive();
        if (archive == null)
            return;
        UpdateList(archive);
        LoadNewestList(archive);
        Array.Resize(ref showCount_, Math.Max(showCount_.Length, lineupList_.Select(lineup => lineup.gameId_ + 1).DefaultIfEmpty().Max()));

        var (candidates, chosen, random) = (lineupList_.ToList(), new List<LineupData>(), new JRandom());
        while (chosen.Count < num && candidates.Count > 0)
        {
            var lineup = Choose(candidates, random);
            candidates.Remove(lineup);
            if (lineup.FetchImage())
                chosen.Add(lineup);
        }
        if (chosen.Count < num)
        {
            UnloadImage();
            return;
        }
        showLineups_ = [.. chosen];
        foreach (var lineup in chosen)
            showCount_[lineup.gameId_]++;
    }

    LineupData Choose(List<LineupData> candidates, JRandom random)
    {
        var unseen = candidates.FindAll(lineup => lineup.priority_ >= 1 && showCount_[lineup.gameId_] == 0);
        var pool = unseen.Count > 0 ? unseen : candidates;
        var place = random.NextInt((int)Math.Min(int.MaxValue, pool.Sum(lineup => (long)lineup.GetRatio())));
        return pool.Find(lineup => (place -= lineup.GetRatio()) < 0) ?? pool[^1];
    }

    /// <summary>Without a network the old list serves.</summary>
    static void UpdateList(JarInflater archive)
    {
        try
        {
            var time = StringUtil.GetString(GetPreferences(TimeFile) is { Length: > 0 } own ? own : archive.GetData(TimeFile) ?? []);
            if (VantoBase.GetInstance().ConnectLineupList(time) is not [var list, var newTime, ..])
                return;
            PutPreferences(ListFile, list);
            PutPreferences(TimeFile, newTime);
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info(e);
        }
    }

    void LoadNewestList(JarInflater archive)
    {
        var name = IApplication.GetCurrentApp()?.GetPackageName() ?? "";
        appliLinkUrl_ = "market://details?id=<0>&referrer=utm_source%3Dappli%26utm_medium%3Dhouse_ad%26utm_content%3D"
            + name[(name.LastIndexOf('.') + 1)..] + "_title%26utm_campaign%3Dbanner";
        if ((GetPreferences(ListFile) ?? archive?.GetData(ListFile)) is { } data)
            LoadLineupList(data);
    }

    /// <summary>A list that can't be read changes nothing.</summary>
    public void LoadLineupList(byte[] data)
    {
        try
        {
            var rows = StringUtil.GetString(Compressor.Expand(data)).Split('\n').Where(line => line != "").Select(line => line.Split('\t')).ToArray();
            LineupData[] found = [];
            for (var language = Language.Get(); language >= 0 && found.Length == 0; language--)
                found = [.. rows.Select(cells => ReadEntry(cells, language + 1)).Where(lineup => lineup?.GetRatio() > 0)];
            lineupList_ = found;
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info(e);
        }
    }

    /// <summary>Null where a game has none for the language.</summary>
    LineupData ReadEntry(string[] cells, int column)
    {
        // Counts are saved up to this number.
        if (int.Parse(cells[0]) is not (>= 0 and < short.MaxValue and var gameId) || cells.Length <= column || cells[column].Trim() == "")
            return null;
        var lineup = new LineupData();
        lineup.Load(gameId, cells[column].Trim());
        if (!lineup.url_.StartsWith("http://") && !lineup.url_.StartsWith("https://") && lineup.url_ != "")
            lineup.url_ = StringUtil.Replace(appliLinkUrl_, lineup.url_);
        return lineup;
    }
}
