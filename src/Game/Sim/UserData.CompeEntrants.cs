namespace game;

// Who takes part in a competition.
partial class UserData
{
    const int EntrantsAtLeast = 4;
    const int EntrantsOfOpenTournament = 8;

    /// <summary>Of the resort's best players, as many are sure of a place in the open tournament.</summary>
    const int SurePlaces = 2;

    /// <summary>The bus is here: chooses who sat in it.</summary>
    public void Create_compeMember()
    {
        var compe = Get_compeData();
        compeCharaDataList_.RemoveAllElements();
        var isOpen = compe.Is_openTournament();
        var least = isOpen ? EntrantsOfOpenTournament : EntrantsAtLeast;
        var count = GetEntrantNum(compe.Get_groupData().Get_customerNum(), least);
        if (isOpen)
            InviteOpenTournament(compe, count);
        else
            InviteCircle(compe.Get_groupData(), count);
        ReplaceRepeats(compe.Get_groupData().memberDataIds_, least);
        if (compeCharaDataList_.IsEmpty())
            CloseWithoutFinishers();
        else
            Init_openTournamentScore();
    }

    int GetEntrantNum(int customers, int least)
    {
        var usual = Math.Clamp(8 + 8 * (customers - 20) / 80, 8, 25);
        var more = GameUtil.Random(Math.Max(customers * 15 / 100, 5));
        return Math.Max(WEATHER_APPEAREVA_RATE[Get_weatherId()] * (usual + more) / 100, least);
    }

    /// <summary>Half of them rivals, then the resort's best players, then anybody.</summary>
    void InviteOpenTournament(CompeData compe, int count)
    {
        CompeData.Set_rivalParam();
        var rivals = compe.Get_rivalDataList();
        var guests = FindGuests();
        var best = CharacterData.Get_orderParamList();
        var sure = 0;
        for (var i = 0; i < count; i++)
        {
            if (i < count / 2 && i < rivals.Size())
                compeCharaDataList_.Add(rivals.Get(i));
            else if (sure < SurePlaces && sure < best.Size())
                compeCharaDataList_.Add(best.Get(sure++));
            else if (!guests.IsEmpty())
                compeCharaDataList_.Add(guests.Get(GameUtil.Random(guests.Size())));
        }
    }

    static Vector<CharacterData> FindGuests()
    {
        var guests = new Vector<CharacterData>();
        foreach (var guest in apdat_.characterData_)
        {
            if (!guest.Is_rivalData() && guest.state_ == CharacterData.STATE_FINDED)
                guests.Add(guest);
        }
        return guests;
    }

    /// <summary>Members of the circle that holds the competition, perhaps more than once. A circle that nobody knows leaves it to the resort's guests.</summary>
    void InviteCircle(GroupData circle, int count)
    {
        var members = circle.memberDataIds_;
        if (!Array.Exists(members, id => MayCome(apdat_.characterData_[id])))
        {
            var guests = FindGuests();
            for (; count > 0 && !guests.IsEmpty(); count--)
                compeCharaDataList_.Add(guests.Get(GameUtil.Random(guests.Size())));
            return;
        }
        while (compeCharaDataList_.Size() < count)
        {
            var guest = apdat_.characterData_[members[GameUtil.Random(members.Length)]];
            if (guest.state_ == CharacterData.STATE_FINDED || GameUtil.Random(100) < guest.compe_unFindAppearRate_)
                compeCharaDataList_.Add(guest);
        }
    }

    /// <summary>
    /// Nobody plays against himself: whoever is drawn again lets another member play, or else a guest of the resort. When all are
    /// there, fewer play, unless there would be no competition.
    /// </summary>
    void ReplaceRepeats(int[] members, int least)
    {
        var entrants = compeCharaDataList_;
        var waiting = FindGuests().Where(guest => !entrants.Contains(guest)).ToList();
        for (var i = entrants.Size() - 1; i > 0; i--)
        {
            if (entrants.IndexOf(entrants.Get(i)) == i)
                continue;
            if (waiting.Count > 0)
            {
                var choice = waiting.FindAll(guest => members.Contains(guest.id_)) is { Count: > 0 } friends ? friends : waiting;
                var substitute = choice[GameUtil.Random(choice.Count)];
                entrants.Set(substitute, i);
                waiting.Remove(substitute);
            }
            else if (entrants.Size() > least)
                entrants.RemoveElementAt(i);
        }
    }

    static bool MayCome(CharacterData guest) => guest.state_ == CharacterData.STATE_FINDED || guest.compe_unFindAppearRate_ > 0;

    /// <summary>An entrant steps off the bus.</summary>
    void AddEntrant(Character2 guest)
    {
        guest.On_gameFlag(Character2.GAMEFLAG_COMPE_JOIN);
        guest.paramI_[Character2.PARAMI_COMPE_DRAWBTM_PX] = guest.paramI_[Character2.PARAMI_COMPE_DRAWBTM_STARTX] = 0;
        var isRival = guest.Get_characterData().Is_rivalData();
        if (!IsSideHere(isRival))
            SetLeader(isRival, guest.Get_characterData().id_, 0, guest.Get_objId());
        compeCharaList_.Add(guest);
        paramI_[PARAMI_COMPE_APPEARNUM]++;
    }

    bool IsSideHere(bool isRival)
    {
        foreach (var guest in compeCharaList_)
        {
            if (guest.Get_characterData().Is_rivalData() == isRival)
                return true;
        }
        return false;
    }
}
