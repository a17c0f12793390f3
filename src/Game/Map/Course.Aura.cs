/*
 * Runs the glow from one counter: starting it sets the counter to the last end in the table, 36,
 * and the frame and balloon offset are worked out afresh from what is left of it.
 */
namespace game;

// The hole glows while the player reads of a new combination.
partial class Course
{
    /// <summary>When each picture of the glow ends.</summary>
    static readonly int[] TENANTAURA_ANIME = [4, 8, 12, 16, 20, 24, 28, 32, 36];
    static readonly int[] TENANTAURA_SEBF = [0, 0, 0, 0, 0, 1, 2, 3, 0];

    public void Start_courseAroundEffect() => paramI_[PARAMI_EFF_AURACNT] = TENANTAURA_ANIME[^1];

    public void Set_tenantAuraInfo(out int sebF, out int balloonAy)
    {
        // A full counter and one at 0 both give time 0, hence the first picture. At 16 left, time
        // is 20, the picture is 5, sebF is 1 and balloonAy is -3.
        var time = (TENANTAURA_ANIME[^1] - paramI_[PARAMI_EFF_AURACNT]) % TENANTAURA_ANIME[^1];
        var picture = Math.Max(Array.FindIndex(TENANTAURA_ANIME, end => time < end), 0);
        (sebF, balloonAy) = (TENANTAURA_SEBF[picture], Math.Abs(4 - picture) - 4);
    }

    /// <summary>Describes the hole to developers.</summary>
    public void LogOut_courseInfo()
    {
        Log.Println("■Course " + Get_courseNumberName());
        Log.Println($"GAMEFLAG_OVERLAP = {Check_gameFlag(GAMEFLAG_OVERLAP)}");
        Log.Println($"GAMEFLAG_CREATING = {Check_gameFlag(GAMEFLAG_CREATING)}");
        Log.Println($"GAMEFLAG_ROUTENG_OUT_START = {Check_gameFlag(GAMEFLAG_ROUTENG_OUT_START)}");
        Log.Println($"GAMEFLAG_ROUTENG_START_PIN = {Check_gameFlag(GAMEFLAG_ROUTENG_START_PIN)}");
        Log.Println($"GAMEFLAG_NONE_PIN = {Check_gameFlag(GAMEFLAG_NONE_PIN)}");
    }
}
