/*
 * Keeps the running time of campaigns and popularity boosts in timeBarList_, one small int array
 * per bar, read by the TIMEBAR_IDX places. Regist_timeBar adds a bar, and Update_timeBar moves
 * them all on and drops those that are over. A campaign goes through two states in the same array:
 * 900 steps of Preparing, then 3600 of Running, with BeginCampaign called between them and
 * FindGuest from the middle of the run. The other type just counts to its goal once.
 */
namespace game;

// What runs for a while, with a meter over the map: above all campaigns, which prepare, run and end.
partial class UserData
{
    public const int TIMEBAR_TYPE_ADVERTISE = 0;
    public const int TIMEBAR_TYPE_STOREPOPULARUP = 1;

    public const int TIMEBAR_IDX_DATATYPE = 0;

    /// <summary>Number of the campaign.</summary>
    public const int TIMEBAR_IDX_DATAID = 1;

    /// <summary>Time steps of the present state.</summary>
    public const int TIMEBAR_IDX_TIME_SEC = 2;
    /// <summary>
    /// The time at which the present state ends: 900 at first, and CampaignTime once a campaign
    /// runs.
    /// </summary>
    public const int TIMEBAR_IDX_TIME_GOAL = 3;
    public const int TIMEBAR_IDX_STATE = 4;
    public const int TIMEBAR_IDX_MAX = 5;

    const int Preparing = 0;
    const int Running = 1;
    const int CampaignTime = 3600;
    const int CampaignPopular = 30;

    /// <summary>Time steps that a campaign prepares.</summary>
    public const int TIMEBAR_STOREPOPULARUP_TIME = 900;

    public Vector<int[]> timeBarList_ = new();

    /// <summary>
    /// The order of the values must match the TIMEBAR_IDX places. Both types start with the same
    /// goal and state.
    /// </summary>
    public void Regist_timeBar(int dataType, int dataId) => timeBarList_.Add([dataType, dataId, 0, TIMEBAR_STOREPOPULARUP_TIME, Preparing]);

    /// <summary>
    /// Several steps may pass in one call, so times are compared with &gt;= and may jump over a
    /// goal.
    /// </summary>
    public void Update_timeBar(int updateCnt)
    {
        // From the end, because removing a bar moves those behind it forward, and these have had
        // their turn.
        for (var i = timeBarList_.Size() - 1; i >= 0; i--)
        {
            var bar = timeBarList_.ElementAt(i);
            bar[TIMEBAR_IDX_TIME_SEC] += updateCnt;
            var isOver = bar[TIMEBAR_IDX_DATATYPE] switch
            {
                TIMEBAR_TYPE_ADVERTISE => UpdateCampaign(bar),
                TIMEBAR_TYPE_STOREPOPULARUP => bar[TIMEBAR_IDX_TIME_SEC] >= bar[TIMEBAR_IDX_TIME_GOAL],
                _ => false,
            };
            if (!isOver)
                continue;
            // Whatever ends here, of either type, brings the main music back.
            // Proc_removeTimeBarElement takes bars away without touching the music.
            timeBarList_.RemoveElementAt(i);
            apdat_.PlayBgmMain();
        }
    }

    /// <returns>The campaign is over.</returns>
    bool UpdateCampaign(int[] bar)
    {
        // Its hole may be gone, and the campaign with it.
        if (GetCampaign(bar) is not { } campaign)
            return true;
        // Half of 3600 is 1800. From then on this holds at every update; it is the flag cleared in
        // FindGuest that keeps a guest from being sought again.
        if (bar[TIMEBAR_IDX_STATE] == Running && bar[TIMEBAR_IDX_TIME_SEC] >= bar[TIMEBAR_IDX_TIME_GOAL] / 2)
            FindGuest(campaign);
        if (bar[TIMEBAR_IDX_TIME_SEC] < bar[TIMEBAR_IDX_TIME_GOAL])
            return false;
        // The time starts again from 0 and what went over the goal is lost: 898 + 5 gives 903, and
        // the run still begins at 0. State and goal must change together with it, or the next
        // update would measure the run by the goal of the preparation.
        if (bar[TIMEBAR_IDX_STATE] == Preparing)
        {
            (bar[TIMEBAR_IDX_TIME_SEC], bar[TIMEBAR_IDX_STATE], bar[TIMEBAR_IDX_TIME_GOAL]) = (0, Running, CampaignTime);
            BeginCampaign(campaign);
            return false;
        }
        apdat_.ExecOnce(AppData.EVENT_NEWS_FIRST_ADVERTISE);
        Advertise.Delete_advertise(campaign);
        return true;
    }

    /// <summary>
    /// Runs once per campaign, when its preparation ends, so PARAMI_ADVERTISENUM counts campaigns
    /// that began and not those that were ordered. Without a main feature only the general
    /// popularity grows.
    /// </summary>
    void BeginCampaign(Advertise campaign)
    {
        var kind = campaign.Get_advertiseData();
        Log.Print($"■UserData Update_timeBar() advertise = {campaign.Get_name()}, advertiseObjId = {campaign.Get_objId()}, dataId = {kind.id_}");
        apdat_.ExecEvent(AppData.EVENT_ADVERTISEPRIPARE_FINISH, kind.name_, null);
        if (campaign.Get_mainAttributeData() is { } attribute)
            GenerationData.Push_generationPopularUp(attribute, campaign.paramI_[Advertise.PARAMI_ATTRIBUTE_SCORE], kind);
        paramI_[PARAMI_ADVERTISENUM]++;
        Add_popular_regist(CampaignPopular, false, TPPID_CHARA);
    }

    /// <summary>Half-way a campaign may interest somebody who has never been here. It gets one chance.</summary>
    static void FindGuest(Advertise campaign)
    {
        if (!campaign.Check_gameFlag(Advertise.GAMEFLAG_BUSBONUS) || campaign.attributeList_.IsEmpty())
            return;
        // Cleared before the search, so a search that finds nobody uses up the chance too. It also
        // takes the mark off the meter.
        campaign.Off_gameFlag(Advertise.GAMEFLAG_BUSBONUS | Advertise.GAMEFLAG_BUSBONUS_GUEST);
        if (campaign.Get_mainAttributeData() is not { } attribute || FindUnknownGuest(attribute) is not { } guest)
            return;
        var eventId = campaign.Is_baseCourse() ? AppData.EVENT_ADVERTISE_APPEARCHARA_COURSE : AppData.EVENT_ADVERTISE_APPEARCHARA_CLUBHOUSE;
        guest.Speak(eventId, attribute.Get_drawIconPic() + attribute.name_);
        apdat_.Push(new SubForm(SubForm.TYPE_APPEAR_NEWCHARA) { charaData_ = guest });
        apdat_.ExecOnce(AppData.EVENT_NEWS_ADVERTISE_ATTRIBUTE);
    }

    /// <summary>Somebody whom the player has yet to meet and whom this feature would bring, or null.</summary>
    public static CharacterData FindUnknownGuest(AttributeData attribute)
    {
        // The first match in the order of characterData_ wins, so that order decides who comes
        // when several guests share a feature.
        foreach (var guest in apdat_.characterData_)
        {
            if (guest.state_ != CharacterData.STATE_FINDED && guest.advertiseAttributeDataId_ == attribute.id_)
                return guest;
        }
        return null;
    }

    /// <summary>
    /// Ends a campaign's meter early, and removes every bar with that number. Other types are left
    /// alone, whatever number is given.
    /// </summary>
    public void Proc_removeTimeBarElement(int dataType, int dataId)
    {
        for (var i = timeBarList_.Size() - 1; i >= 0; i--)
        {
            var bar = timeBarList_.ElementAt(i);
            if (dataType == TIMEBAR_TYPE_ADVERTISE && bar[TIMEBAR_IDX_DATATYPE] == dataType && bar[TIMEBAR_IDX_DATAID] == dataId)
                timeBarList_.RemoveElementAt(i);
        }
    }
}
