/*
 * Holds the table of achievements and passes progress on to VantoPlugin. SetData must come first:
 * until then Unlock only logs an error and sends nothing. The id that callers pass is a position
 * in the table, so the rows have to come in that order. Unlock lets GetKey check the id, notes the
 * time of completion in the table, then sends key and percentage.
 */
namespace vanto.nexa.system.social;

/// <summary>Achievements of the phones' game services, by the keys that these know them by.</summary>
public static class Achievement
{
    public const int ACHIEVEMENT_GRADE_BRONZE = 0;
    public const int ACHIEVEMENT_GRADE_SILVER = 1;
    public const int ACHIEVEMENT_GRADE_GOLD = 2;
    public const int ACHIEVEMENT_GRADE_MAX = 3;

    public class AchievementData
    {
        public int id_;
        public string key_ = "";
        /// <summary>When it was completed, in milliseconds since 1970; -1: not yet.</summary>
        public long getDate_ = -1;

        public AchievementData() { }

        /// <param name="row">Id and key, with a tab between them.</param>
        public AchievementData(string row)
        {
            // "3", a tab and "boss" give id 3 and key "boss". Without a tab the key is "", which
            // Unlock treats like a missing achievement. A first cell that is no number throws, and
            // SetData then keeps its former table.
            var cells = row.Split('\t');
            id_ = int.Parse(cells[0]);
            key_ = cells.ElementAtOrDefault(1) ?? "";
        }
    }

    static AchievementData[] achievementDatas_;

    public static void SetData(string[] rows)
    {
        // Null leaves the table as it is. New rows start as not completed, whatever was noted
        // before.
        if (rows != null)
            achievementDatas_ = Array.ConvertAll(rows, row => new AchievementData(row));
    }

    public static AchievementData[] GetData() => achievementDatas_;

    public static bool IsLogin() => VantoPlugin.IsAuthenticateNativeUser();
    public static void Show() => VantoPlugin.AchievementShow();
    public static void LoadAll() => VantoPlugin.AchievementLoad();

    public static void ResetAll()
    {
        foreach (var achievement in achievementDatas_ ?? [])
            achievement.getDate_ = -1;
        VantoPlugin.AchievementResetAll();
    }

    /// <param name="progress">Percent.</param>
    /// <param name="checkOnetime">Says nothing more about a completed one.</param>
    public static void Unlock(int achievementId, int progress, bool checkOnetime)
    {
        var key = GetKey(achievementId);
        if (key == "")
            return;
        // GetKey returned a key, so the table is there and the id is in range.
        var achievement = achievementDatas_[achievementId];
        if (checkOnetime && achievement.getDate_ != -1)
        {
            Log.Print($"Achievement.Unlock( {key} )    ALREADY");
            return;
        }
        // 150 counts as 100 and completes the achievement; -5 is sent as 0.
        progress = Math.Clamp(progress, 0, 100);
        // Only the first completion sets the time; a later 100 leaves it, and lower progress
        // doesn't take it back.
        if (achievement.getDate_ == -1 && progress == 100)
            achievement.getDate_ = JSystem.CurrentTimeMillis();
        Log.Print($"Achievement.Unlock( {key} / {progress} )");
        VantoPlugin.AchievementSend(key, progress);
    }

    /// <summary>"" for an achievement that isn't there.</summary>
    public static string GetKey(int achievementId)
    {
        if (achievementDatas_ == null)
            Log.Print($"Achievement.GetKey( {achievementId} )    [ERROR]Not Set Data");
        else if (achievementId < 0 || achievementId >= achievementDatas_.Length)
            Log.Print($"Achievement.GetKey( {achievementId} )    [ERROR]Array Over({achievementId}/{achievementDatas_.Length})");
        else
            return achievementDatas_[achievementId].key_;
        return "";
    }

    // They bring no points.
    public static int GetUnlockPoint() => GetUnlockPoint(-1);

    public static int GetUnlockPoint(int achievementId)
    {
        if (achievementDatas_ == null)
            Log.Print($"Achievement._getUnlockPoint({achievementId})    [ERROR]Not Set Data");
        return 0;
    }
}
