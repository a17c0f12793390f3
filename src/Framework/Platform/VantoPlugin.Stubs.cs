/*
 * Answers with constants or does nothing, on a phone as well, since no method here goes through
 * Ask or Tell. Several operations are split into a start and a later query; no start records
 * anything, so the query answers the same with or without it. What a caller hands over to be saved
 * or sent is dropped without an error.
 */
namespace vanto.nexa.native;

// What other platforms bring along: saves in a cloud, a sign-in, score boards, achievements. Here each answers at once, so
// that whoever waits for it goes on.
partial class VantoPlugin
{
    public static void iCloudLoadStart(string key) { }
    public static int iCloudLoadingCount() => 0;
    public static void iCloudLoadEnded() { }
    public static void iCloudSave(string key, byte[] dat) { }
    public static void iCloudSaveAsset(string key, string url) { }
    public static bool iCloudCheckUpdateSync() => false;

    public static void StartArcadeSplash(int type, uint color1, uint color2, bool skipEnable) { }
    public static bool IsEndArcadeSplash() => true;

    public static void AuthenticateNativeUser() { }
    public static bool IsAuthenticateNativeUser() => false;
    public static string GetAuthenticateNativeUserName() => null;
    public static Image GetAuthenticateNativeUserImage() => null;

    public static void ShowScores() { }
    public static void SendScore(string scoreID, long score) { }
    public static void StartRankingLoad(string scoreIDs) { }
    /// <summary>
    /// The same -1 comes before and after StartRankingLoad, and the result beside it is an empty
    /// text, not null.
    /// </summary>
    public static int IsEndRankingLoad() => -1;
    public static string GetResultRankingLoad() => "";

    public static void AchievementShow() { }
    public static void AchievementSend(string achievementID, int progress) { }
    public static void AchievementLoad() { }

    /// <summary>
    /// Returns normally although it logs a failure; the two log lines are its whole effect.
    /// </summary>
    public static void AchievementResetAll()
    {
        Log.Info("AchievementResetAll failed", null);
        Log.Info("[AchievementResetAll]End", null);
    }

    public static void TrophyInitialise() { }
    public static void TrophyTerminate() { }
    public static void TrophyUnlock(int trophyId) { }
    public static bool TrophyIsUnlock(int trophyId) => false;

    public static void BackupCreate() { }
    public static bool BackupExists() => false;
    /// <summary>
    /// Agrees with BackupExists, as BackupCreate keeps nothing to restore.
    /// </summary>
    public static bool BackupRestore() => false;

    public static long GetServerResponseTime() => 0;
    /// <summary>No text is refused.</summary>
    public static bool CheckNgWord(string text) => false;
    public static bool IsTapjoyRestriction() => false;

    public static void startInputPanel(string title, string text, int maxLength) { }
    public static bool isEndInputPanel() => true;
    /// <summary>
    /// Null even when startInputPanel was given a text, so callers must accept null once
    /// isEndInputPanel is true.
    /// </summary>
    public static string getResultInputPanel() => null;
}
