namespace data;

// Who belongs to a circle, and how it becomes known. Lists that are returned are reused by the next call.
partial class GroupData
{
    /// <summary>Ticks that are left.</summary>
    public const int DELAYEVENT_00_WAIT = 0;
    public const int DELAYEVENT_ARY_MAX = 1;

    /// <summary>Ticks from the last member that it takes to the circle's own introduction.</summary>
    const int IntroductionWait = 170;

    /// <summary>A circle speaks through the one who stands for it.</summary>
    public const int SpeakerKind = 8;

    static readonly Vector<CharacterData> work_findCharaDataList = new();
    static readonly Vector<CompeData> work_compeDataList = new();

    readonly Vector<CharacterData> work_charaDataList = new();

    public Vector<int[]> delayEventList_ = new();

    public Vector<CharacterData> Get_charaDataList()
    {
        work_charaDataList.RemoveAllElements();
        foreach (var id in memberDataIds_)
            work_charaDataList.Add(apdat_.characterData_[id]);
        return work_charaDataList;
    }

    /// <param name="isSize0Add">The first member when the player knows none.</param>
    public Vector<CharacterData> Get_findCharaDataList(bool isSize0Add)
    {
        work_findCharaDataList.RemoveAllElements();
        foreach (var id in memberDataIds_)
        {
            if (IsFound(id))
                work_findCharaDataList.Add(apdat_.characterData_[id]);
        }
        if (isSize0Add && work_findCharaDataList.IsEmpty())
            work_findCharaDataList.Add(apdat_.characterData_[memberDataIds_[0]]);
        return work_findCharaDataList;
    }

    static bool IsFound(int characterId) => apdat_.characterData_[characterId].state_ == CharacterData.STATE_FINDED;

    int FoundCount => memberDataIds_.Count(IsFound);
    public bool Is_existFindChara() => Array.Exists(memberDataIds_, IsFound);
    public bool Is_allMemberFind() => Array.TrueForAll(memberDataIds_, IsFound);

    public CharacterData Get_drawIconChara()
    {
        var found = Array.FindIndex(memberIconIds_, IsFound);
        return apdat_.characterData_[memberIconIds_[Math.Max(found, 0)]];
    }

    /// <summary>Guests that come along when the circle plays. The first members bring the most friends.</summary>
    public int Get_customerNum()
    {
        var members = Is_associationData() ? CompeData.data_openTournament.Get_rivalNum() : FoundCount;
        var sum = 0;
        for (var i = 0; i < members; i++)
            sum += Get_lv() + i switch { 0 => 7, 1 => 5, 2 => 4, _ => 3 };
        return sum;
    }

    /// <summary>The first competition of the circle, or null.</summary>
    public CompeData Get_compeData() =>
        Array.Find(apdat_.compeData_, row => row.groupDataId_ == id_ && !row.Check(CompeData.FLAG_NOTUSE));

    /// <summary>Any competition of the circle that is not open now, or null.</summary>
    public CompeData Get_compeData_kari()
    {
        work_compeDataList.RemoveAllElements();
        foreach (var row in apdat_.compeData_)
        {
            if (row.groupDataId_ == id_ && !row.Check(CompeData.FLAG_NOTUSE)
                && (row.state_ == CompeData.STATE_UNFINDED || row.Check_gameFlag(CompeData.GAMEFLAG_ACT_COMPE)))
                work_compeDataList.Add(row);
        }
        return Pick(work_compeDataList);
    }

    /// <summary>Draws no number for an empty list.</summary>
    static T Pick<T>(Vector<T> list) where T : class => list.IsEmpty() ? null : list.Get(GameUtil.Random(list.Size()));

    public void Regist_delayEvent(int wait) => delayEventList_.Add([wait]);

    /// <summary>A guest was found: circles with enough known members will introduce themselves.</summary>
    public static void Proc_createGroupAll()
    {
        if (!udat_.Is_menuOpenFlag(UserData.MENUOPENID_09_COMPE, false))
            return;
        foreach (var row in apdat_.groupData_)
        {
            if (row.state_ != STATE_FINDED && row.FoundCount >= row.needFindNum_ && row.delayEventList_.IsEmpty())
                row.Regist_delayEvent(IntroductionWait);
        }
    }

    public void Update_delayEvent()
    {
        for (var i = delayEventList_.Size() - 1; i >= 0; i--)
        {
            if (--delayEventList_.Get(i)[DELAYEVENT_00_WAIT] > 0)
                continue;
            if (Get_compeData_kari() is { } competition)
                Introduce(competition);
            delayEventList_.Remove(i);
        }
    }

    void Introduce(CompeData competition)
    {
        var args = $"{name_}\t{competition.Get_name()}\t{apdat_.save_.strs[AppData.SAVES_NAME]}";
        Speak(AppData.EVENT_GROUP_GENERATIONLVUP_COMPE_TEMPLATE1, args);
        Speak(AppData.EVENT_GROUP_GENERATIONLVUP_COMPE_TEMPLATE2, args);
        Speak(AppData.EVENT_GROUP_GENERATIONLVUP_COMPE_TEMPLATE3, args);
        competition.Find_compe();
    }

    /// <summary>Runs an event with the circle as the one who speaks.</summary>
    internal void Speak(int eventId, string args)
    {
        if (apdat_.ExecEvent(eventId, args, null) is { } talk)
            (talk.humanCharaType_, talk.humanCharaIndex_) = (SpeakerKind, [id_]);
    }

    /// <summary>Each circle celebrates once that the player knows all of it.</summary>
    public static void Check_allMemberBonus()
    {
        foreach (var row in apdat_.groupData_)
        {
            if (row.Check_gameFlag(GAMEFLAG_GET_ALLMEMBERBONUS) || !row.Is_allMemberFind())
                continue;
            apdat_.Push(new SubForm(SubForm.TYPE_EVNET_GROUPALLMEMBER) { groupData_ = row });
            row.On_gameFlag(GAMEFLAG_GET_ALLMEMBERBONUS);
        }
    }
}
