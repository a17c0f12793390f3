namespace game;

// What the small screens share with the player's state.
partial class UserData
{
    // Who leads the running competition: guests first, rivals second.
    public const int PARAMI_OPENTOURNAMENT_LT_DATAID1 = 85;
    public const int PARAMI_OPENTOURNAMENT_LT_DATAID2 = 86;
    public const int PARAMI_OPENTOURNAMENT_LT_SCORE1 = 87;
    public const int PARAMI_OPENTOURNAMENT_LT_SCORE2 = 88;
    public const int PARAMI_OPENTOURNAMENT_LT_OBJID1 = 89;
    public const int PARAMI_OPENTOURNAMENT_LT_OBJID2 = 90;

    /// <summary>World ticks of the bar at the bottom of the main screen. Each new small screen sets it to 6.</summary>
    public static int drawAbleBtmBarCnt;

    /// <summary>The bar of the town's popularity does not move.</summary>
    public bool townPopularBarLock_;
}
