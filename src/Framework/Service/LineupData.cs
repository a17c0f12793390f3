using System.Text.RegularExpressions;

namespace vanto.nexa.system.lineup.ui;

/// <summary>An advert for another game, in one language.</summary>
public partial class LineupData
{
    const int Explain = 0, Url = 1, File = 2, Priority = 3, Ratio = 4;

    public int gameId_;
    public string explain_ = "", url_ = "";

    /// <summary>End of the banner's name, where a game has several.</summary>
    public string file_ = "";

    /// <summary>From 1 on the advert comes first until the player has seen one for this game.</summary>
    public int priority_;

    /// <summary>How often it shows compared with others, in the game of each product id. The first pair is for all games without one.</summary>
    public int[][] ratio_ = [];

    /// <summary>Null until it is loaded.</summary>
    public Image image_;

    public int GetGameId() => gameId_;
    public string GetExplain() => explain_;
    public string GetURL() => url_;
    public int GetPriority() => priority_;
    public Image GetImage() => image_;
    public string GetFileName() => $"gm{gameId_}{file_}.png";

    public void Load(int gameId, string text)
    {
        var fields = text.Split('@');
        gameId_ = gameId;
        (explain_, url_, file_) = (TagsButBreaks.Replace(fields[Explain], ""), fields[Url], fields[File]);
        priority_ = int.Parse(fields[Priority]);
        ratio_ = [.. fields[Ratio].Split('&').Select(pair => Array.ConvertAll(pair.Split(','), int.Parse))];
    }

    /// <summary>0: it does not show in this game.</summary>
    public int GetRatio()
    {
        if (explain_ == "" || url_ == "" || !Array.Exists(VantoBase.GetInstance().GetAppList(true, true), game => game.Pid == gameId_))
            return 0;
        var own = ratio_.Skip(1).FirstOrDefault(pair => pair[0] == Config.PID && pair[1] != -1);
        return Math.Max(0, (own ?? ratio_[0])[1]);
    }

    /// <summary>From this machine only.</summary>
    /// <returns>The banner is there.</returns>
    public bool LoadImage()
    {
        try
        {
            using var archive = LineupManager.OpenArchive();
            image_ ??= ServiceFiles.DecodeBanner(archive?.GetData(GetFileName()) ?? LineupManager.GetPreferences(GetFileName()));
        }
        catch (Exception e)
        {
            Log.Info(e);
        }
        return image_ != null;
    }

    /// <summary>Asks the service for what this machine does not have.</summary>
    internal bool FetchImage()
    {
        if (LoadImage())
            return true;
        try
        {
            if (VantoBase.GetInstance().ConnectLineupImage(GetFileName()) is [var banner, ..] && ServiceFiles.DecodeBanner(banner) is { } image)
            {
                image_ = image;
                LineupManager.PutPreferences(GetFileName(), banner);
            }
        }
        catch (Exception e) when (e is not ThreadEnd)
        {
            Log.Info(e);
        }
        return image_ != null;
    }

    public void UnloadImage()
    {
        image_?.Dispose();
        image_ = null;
    }

    [GeneratedRegex("<(?!br>)[^>]*>")]
    private static partial Regex TagsButBreaks { get; }
}
