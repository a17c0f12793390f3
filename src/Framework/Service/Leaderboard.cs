namespace vanto.nexa.system.social;

/// <summary>Score boards of the phones' game services, by the keys that these know them by.</summary>
public static class Leaderboard
{
    // How loading the rankings goes. A positive number: they are there.
    public const int RESULT_CONNECTING = -1;
    public const int RESULT_ERROR = -2;
    public const int RESULT_ERROR_OS = -3;
    public const int RESULT_ERROR_NODATA = -4;
    public const int RESULT_ERROR_CLOSE = -5;

    public class LeaderboardData
    {
        public int id_;
        public string key_ = "", title_ = "";
        public int score_, ranking_;
        public long date_ = -1;
        public bool enable_ = true;

        public LeaderboardData() { }

        /// <param name="row">Id and key, perhaps "0" for one that is off, and a title, with tabs between them.</param>
        public LeaderboardData(string row)
        {
            var cells = row.Split('\t');
            id_ = int.Parse(cells[0]);
            key_ = cells.ElementAtOrDefault(1) ?? "";
            enable_ = cells.ElementAtOrDefault(2) != "0";
            title_ = cells.ElementAtOrDefault(3) ?? "";
        }
    }

    static LeaderboardData[] leaderboardDatas_;

    public static void SetData(string[] rows)
    {
        if (rows != null)
            leaderboardDatas_ = Array.ConvertAll(rows, row => new LeaderboardData(row));
    }

    public static LeaderboardData[] GetData() => leaderboardDatas_;

    public static bool IsLogin() => VantoPlugin.IsAuthenticateNativeUser();
    public static void Show() => VantoPlugin.ShowScores();

    /// <summary>"" for a board that isn't there or is off.</summary>
    public static string GetKey(int leaderboardId)
    {
        if (leaderboardDatas_ == null)
            Log.Print($"Leaderboard.GetKey( {leaderboardId} )    [ERROR]Not Set Data");
        else if (leaderboardId < 0 || leaderboardId >= leaderboardDatas_.Length)
            Log.Print($"Leaderboard.GetKey( {leaderboardId} )    [ERROR]Array Over({leaderboardId}/{leaderboardDatas_.Length})");
        else if (!leaderboardDatas_[leaderboardId].enable_)
            Log.Print($"Leaderboard.GetKey( {leaderboardId} )    [ERROR]Flag Disable");
        else
            return leaderboardDatas_[leaderboardId].key_;
        return "";
    }

    /// <summary>The keys of all boards that are on, each behind a "|" but that of board 0.</summary>
    public static string GetAllKey()
    {
        if (leaderboardDatas_ == null)
            return "";
        var keys = string.Concat(leaderboardDatas_.Select((board, i) => !board.enable_ || board.key_ == "" ? "" : i == 0 ? board.key_ : "|" + board.key_));
        Log.Print($"GetAllKey({keys})");
        return keys;
    }

    /// <returns>False: there is no board to load.</returns>
    public static bool StartRankingLoad()
    {
        var keys = GetAllKey();
        Log.Info($"StartRankingLoad({keys})", null);
        if (keys != "")
            VantoPlugin.StartRankingLoad(keys);
        return keys != "";
    }

    public static int IsEndRankingLoad() => VantoPlugin.IsEndRankingLoad();
    public static string GetResultRankingLoad() => VantoPlugin.GetResultRankingLoad();

    public static void Send(int leaderboardId, long score)
    {
        var key = GetKey(leaderboardId);
        if (key == "")
            return;
        Log.Print($"Leaderboard.SendS( {key} / {score} )");
        VantoPlugin.SendScore(key, score);
    }
}
