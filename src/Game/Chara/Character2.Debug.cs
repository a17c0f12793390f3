/*
 * Writes a guest's state to the log when Set_goTenant has a goal but cannot lay the route to it,
 * and adds the time of each measured route search to a text in the user data.
 */
namespace game;

// For developers: why a guest does not get on.
partial class Character2
{
    public static readonly string[] CH_LINE_STR = ["true", "アドレス領域外", "ルート情報out", "MAAエリアの範囲外の場合"];

    public void LogOut_charaInfo()
    {
        if (!MyConfig.DEBUG_WORK)
            return;
        // An empty script shows as -, and a missing ball or group as -1.
        Log.Println($"""
            ■Character2 {Get_characterData().Get_name()}, objId = {Get_objId()}, pos = {pos_.x_}, {pos_.z_}, address = {address_[0]}, {address_[1]}
              state = {Get_state()} ({paramI_[PARAMI_STATECNT]}), flag = {flag_}, gameFlag = {paramI_[PARAMI_GAMEFLAG]}, {paramI_[PARAMI_GAMEFLAG2]}
              script = {(GetFirstScript() is { } command ? SCR_NAME[command[0]] : "-")} of {script_.Size()}, seb = {Get_seb()}
              golf = {Get_golfState()}, {Get_golfStep()}, {GOTYPE_NAME[paramI_[PARAMI_GOTYPE]]}, route = {routeData_.Size()}
              ball = {ball_?.Get_objId() ?? -1}, group = {group_?.Get_objId() ?? -1}
            """);
    }

    /// <summary>
    /// A search of 100 ms stays plain; 101 gets the star.
    /// </summary>
    static void LogSearchTime(int goType, long millis) =>
        udat_.paramS_[UserData.PARAMS_TEST_ROUTESEARCH_LOG] += $"{GOTYPE_NAME[goType]}: {millis}{(millis > 100 ? " ★" : "")}\n";
}
