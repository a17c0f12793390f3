namespace vanto.nexa.util;

/// <summary>
/// Trophies of consoles and achievements of the desktop store. They are marked here only, while the program runs: no such
/// service is connected.
/// </summary>
public static partial class Trophy
{
    public const int TROPHY_GRADE_BRONZE = 0;
    public const int TROPHY_GRADE_SILVER = 1;
    public const int TROPHY_GRADE_GOLD = 2;
    public const int TROPHY_GRADE_PLATINUM = 3;
    public const int TROPHY_GRADE_MAX = 4;

    public const int PLATINUM_UNKNOWN = -1;
    public const int PLATINUM_DISABLE = 0;
    public const int PLATINUM_ENABLE = 1;

    /// <summary>A game with a platinum trophy has 18 others.</summary>
    const int PlatinumTable = 19;

    public class TrophyData
    {
        public int id_, grade_;
        public bool hide_;
        public string title_ = "", explain_ = "";
        /// <summary>When it was unlocked, in milliseconds since 1970; -1: not yet.</summary>
        public long getDate_ = -1;

        public TrophyData() { }

        /// <param name="row">Id, grade, "1" for a hidden one, title and explanation, with tabs between them.</param>
        public TrophyData(string row)
        {
            var cells = row.Split('\t');
            id_ = int.Parse(cells[0]);
            if (cells.Length > 1)
                grade_ = int.Parse(cells[1]);
            hide_ = cells.ElementAtOrDefault(2) == "1";
            title_ = cells.ElementAtOrDefault(3) ?? "";
            explain_ = cells.ElementAtOrDefault(4) ?? "";
        }
    }

    static TrophyData[] trophyDatas_;
    static int[] trophyPoints_ = [3, 6, 18, 36];
    static int platinumState_ = PLATINUM_UNKNOWN;
    /// <summary>The desktop store's names, by the numbers of the trophies.</summary>
    static readonly string[] STEAM_ACHIEVEMENT_IDS = new string[100];

    /// <summary>Trophies from this number on don't exist, and count as unlocked.</summary>
    public static int LimitNum => IsPlatinum(false) ? 128 : Config.IsXbox() ? 100 : 6;

    public static bool IsPlatinum(bool reCheck)
    {
        if (reCheck || platinumState_ == PLATINUM_UNKNOWN)
            platinumState_ = trophyDatas_?.Length == PlatinumTable || STEAM_ACHIEVEMENT_IDS is [null, { Length: > 0 }, ..]
                ? PLATINUM_ENABLE
                : PLATINUM_DISABLE;
        return platinumState_ == PLATINUM_ENABLE;
    }

    public static void Initialise() => VantoPlugin.TrophyInitialise();
    public static void Terminate() => VantoPlugin.TrophyTerminate();

    /// <summary>Makes as many locked trophies. Less than one: leaves those that there are.</summary>
    public static void SetData(int trophyMax)
    {
        if (trophyMax < 1)
            return;
        trophyDatas_ = [.. Enumerable.Range(0, trophyMax).Select(i => new TrophyData(i.ToString()))];
        IsPlatinum(true);
    }

    public static TrophyData[] GetData() => trophyDatas_;

    /// <param name="points">One number for each grade.</param>
    public static void SetPoints(int[] points)
    {
        if (points.Length == TROPHY_GRADE_MAX)
            trophyPoints_ = points;
        else
            Log.Print($"Trophy.SetPoints[ERROR]    points.Length = {points.Length}(MISMATCH)");
    }

    public static bool IsEnable() => Config.Platform is Platforms.PS4 or Platforms.x86;

    /// <summary>Null for a trophy that isn't there, which is logged.</summary>
    static TrophyData Find(int trophyId, string operation)
    {
        if (trophyDatas_ == null)
            Log.Print($"Trophy.{operation}({trophyId})    [ERROR]Not Set Data");
        else if (trophyId < 0 || trophyId >= trophyDatas_.Length)
            Log.Print($"Trophy.{operation}({trophyId})    [ERROR]Array Over({trophyId}/{trophyDatas_.Length})");
        else
            return trophyDatas_[trophyId];
        return null;
    }

    /// <param name="checkOnetime">Tells the platform only once.</param>
    public static void Unlock(int trophyId, bool checkOnetime)
    {
        if (trophyId >= LimitNum || !IsEnable() || Find(trophyId, "Unlock") is not { } trophy)
            return;
        if (checkOnetime && trophy.getDate_ != -1)
        {
            Log.Print($"Trophy.Unlock({trophyId})    ALREADY");
            return;
        }
        if (trophy.getDate_ == -1)
            trophy.getDate_ = JSystem.CurrentTimeMillis();
        Log.Print($"Trophy.Unlock({trophyId})");
        VantoPlugin.TrophyUnlock(trophyId);
    }

    public static bool IsUnlock(int trophyId) =>
        trophyId >= LimitNum || IsEnable() && Find(trophyId, "IsUnlock") is { getDate_: not -1 };

    public static bool shouldUnlock(int trophyId) => IsEnable() && !IsUnlock(trophyId);

    public static int GetGradePoint(int grade) => trophyPoints_[grade & 3];

    public static int GetUnlockPoint(int trophyId) =>
        trophyId < LimitNum && Find(trophyId, "_getUnlockPoint") is { getDate_: not -1 } trophy ? GetGradePoint(trophy.grade_) : 0;

    /// <summary>Of all trophies together.</summary>
    public static int GetUnlockPoint() => Enumerable.Range(0, trophyDatas_?.Length ?? 0).Sum(GetUnlockPoint);

    /// <param name="ids">The desktop store's names.</param>
    public static void StartAchievementSystem(string[] ids)
    {
        if (ids != null)
            Array.Copy(ids, STEAM_ACHIEVEMENT_IDS, Math.Min(ids.Length, STEAM_ACHIEVEMENT_IDS.Length));
        IsPlatinum(true);
    }

    /// <summary>The desktop store's name, or null.</summary>
    public static string GetAchievementId(int trophyId) =>
        STEAM_ACHIEVEMENT_IDS.ElementAtOrDefault(trophyId) is { Length: > 0 } id ? id : null;

    /// <summary>-1: no trophy has this name.</summary>
    public static int GetAchievementIndex(string id) => Array.IndexOf(STEAM_ACHIEVEMENT_IDS, id);

    public static void Clear() { }
    public static void Lock(int trophyId) { }
    /// <summary>Once in every frame.</summary>
    public static void Update() { }
}
