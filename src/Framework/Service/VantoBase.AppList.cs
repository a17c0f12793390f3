using vanto.nexa.system.appli;

namespace vanto.nexa.system;

// The publisher's games. The list that the game is shipped with grows old; the service gives a newer one.
partial class VantoBase
{
    /// <summary>Numbers of columns stay below this.</summary>
    const int ColumnMax = 50;

    /// <summary>Takes the newest list that is on this machine.</summary>
    public void LoadAppList()
    {
        LoadAppList(Storage.MEDIA_RESOURCE, APPLIST_RESOURCE, false);
        LoadAppList(Storage.MEDIA_DATAFOLDER, APPLIST_FILE, true);
    }

    void LoadAppList(int media, string file, bool isScrambled)
    {
        try
        {
            var data = Storage.Read(media, false, file);
            if (data == null)
                return;
            if (isScrambled)
                Encrypter.Decode(data);
            var list = LoadAppList(data, out var date);
            if (date > appListDate_)
                (appList_, appListDate_) = (list, date);
        }
        catch (Exception e) when (e is IOException or FormatException or OverflowException or UnauthorizedAccessException)
        {
            Log.Info(file, e);
        }
    }

    /// <param name="date">-1 for an empty list.</param>
    public GameAppli[] LoadAppList(byte[] data, out int date)
    {
        date = -1;
        if (data is null or [])
            return [];
        var stream = new ByteArrayInputStream(data);
        date = StreamUtil.ReadInt(stream);
        var lines = (StreamUtil.ReadString(stream) ?? "").Split('\n');
        var columns = new int[ColumnMax];
        Array.Fill(columns, -1);
        var header = lines[0].Split(',');
        for (var i = 0; i < header.Length; i++)
        {
            var id = int.Parse(header[i]);
            columns[id is >= 0 and < ColumnMax ? id : throw new FormatException($"The list of games has no column {id}.")] = i;
        }
        return Array.ConvertAll(lines[1..], line => ReadAppli(line.Split(','), columns));
    }

    static GameAppli ReadAppli(string[] cells, int[] columns)
    {
        return new()
        {
            Pid = Number(0),
            Language = Text(1)?.ToLowerInvariant().Trim(),
            Name = Text(2),
            AndPkg = Text(10),
            AndPrice = Number(11),
            AndDate = Date(12),
            IOSId = Text(20),
            IOSPrice = Number(21),
            IOSDate = Date(22),
            IOSPkg = Text(23),
        };

        string Text(int id) => columns[id] == -1 ? null
            : columns[id] < cells.Length ? cells[columns[id]]
            : throw new FormatException("A line in the list of games is too short.");
        int Number(int id) => Text(id) is { } text ? int.Parse(text) : 0;
        int Date(int id) => Text(id) is not { } text ? -1 : long.Parse(text) is >= -1 and <= int.MaxValue and var date ? (int)date : 0;
    }

    /// <summary>A newer list than that of the date, null when there is none.</summary>
    public byte[] ConnectAppList(int localFileDate) =>
        IsUpdateAppList && Connect(GetCommonServer() + "com/cgi/appli.php?mode=update&date=" + localFileDate) is { Length: > 0 } list ? list : null;

    /// <summary>Fetches a newer list. Without one the old list serves.</summary>
    void UpdateAppList()
    {
        try
        {
            if (ConnectAppList(appListDate_) is not { } data)
                return;
            (appList_, appListDate_) = (LoadAppList(data, out var date), date);
            Encrypter.Encode(data);
            Storage.Write(Storage.MEDIA_DATAFOLDER, false, APPLIST_FILE, data);
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info("The list of games", e);
        }
    }

    /// <param name="languageOnly">Leaves out those in a language that the player does not use.</param>
    /// <param name="releaseOnly">Leaves out those that this machine's store does not have.</param>
    public GameAppli[] GetAppList(bool languageOnly, bool releaseOnly)
    {
        if (appList_.Length == 0)
            LoadAppList();
        return Array.FindAll(appList_, game => (!languageOnly || IsReadable(game)) && (!releaseOnly || IsReleased(game)));
    }

    static bool IsReadable(GameAppli game) => string.IsNullOrEmpty(game.Language)
        || (Language.Japanese() ? game.Language == "ja" : !Language.English() || game.Language == "en");

    static bool IsReleased(GameAppli game) => Config.APPLI_TYPE switch
    {
        Config.APPLITYPE_ANDROID => game.IsReleaseAndroid(),
        Config.APPLITYPE_IPHONE => game.IsReleaseIOS(),
        Config.APPLITYPE_STEAM => false,
        _ => true,
    };
}
