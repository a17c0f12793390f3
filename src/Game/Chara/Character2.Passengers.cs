/*
 * Lets the passengers of a bus appear one after another, each with a longer delay than the one
 * before. A competition bus takes the whole entrant list after ShuffleEntrants; another bus gets
 * its number from GetPassengerNum and draws that many from FindPassengers. The circle's index has
 * to stand in paramI_ beforehand, and the list in udat_ stays shuffled afterwards.
 */
namespace game;

// Who sits in a bus, and how they get off.
partial class Character2
{
    /// <summary>Ticks between two passengers, at least.</summary>
    const int GetOffInterval = 6;

    /// <summary>Ticks in which all of them get off.</summary>
    public static int Get_getOffGuestTime(bool isCompe) => isCompe ? 8 * udat_.compeCharaDataList_.Size() + 3 : 83;

    public void Proc_vehicle_appearGuest()
    {
        var isCompe = Is_busEventType_compe();
        if (isCompe)
            ShuffleEntrants();
        var circle = apdat_.groupData_[paramI_[PARAMI_BUS_GROUP_DATAID]];
        var count = isCompe ? udat_.compeCharaDataList_.Size() : GetPassengerNum(circle.Get_customerNum());
        var guests = isCompe ? udat_.compeCharaDataList_ : FindPassengers(circle);
        if (guests.IsEmpty())
            return;
        // The first appears after 3 ticks and the next 6 to 8 later, at 9 to 11. Eight ticks per
        // entrant plus 3, as in Get_getOffGuestTime, therefore cover even the slowest draw of a
        // competition bus.
        var (wait, isTargetFound) = (3, false);
        for (var i = 0; i < count; i++)
        {
            // Entrants come once each, in list order; ordinary passengers are drawn anew each
            // time, so the same row may come up twice.
            var row = guests.Get(isCompe ? i : GameUtil.Random(guests.Size()));
            var guest = udat_.Appear_guestFromBus(row.id_, wait, isCompe);
            udat_.SetInitPosData(address_, guest);
            guest.pos_.z_ += 35;
            guest.paramI_[PARAMI_COMPE_COURSEINDEX] = -1;
            // The stored index counts in the shuffled list, so shuffling has to come first. Only
            // the first match is stored.
            if (isCompe && !isTargetFound && udat_.Get_compeData().Get_charaData() == row)
                (isTargetFound, udat_.paramI_[UserData.PARAMI_COMPE_MAINTARGET_INDEX]) = (true, i);
            wait += GetOffInterval + GameUtil.Random(3);
        }
    }

    static void ShuffleEntrants()
    {
        var entrants = udat_.compeCharaDataList_;
        for (var i = 0; i < entrants.Size(); i++)
        {
            var other = GameUtil.Random(entrants.Size());
            var entrant = entrants.Get(i);
            entrants.Set(entrants.Get(other), i);
            entrants.Set(entrant, other);
        }
    }

    /// <summary>
    /// 300 customers give 15 + 7 * 200 / 200 = 22, and the random -1 to 1 makes it 21 to 23.
    /// </summary>
    internal static int GetPassengerNum(int customers) => GameUtil.Random(3) - 1
        + (customers < 100 ? GameUtil.RateConvert(customers, 20, 100, 5, 15, true) : 15 + 7 * (customers - 100) / 200);

    /// <summary>Known members of the circle; if there are none, all known guests.</summary>
    static Vector<CharacterData> FindPassengers(GroupData circle)
    {
        var guests = new Vector<CharacterData>();
        foreach (var id in circle.memberDataIds_)
        {
            if (apdat_.characterData_[id].state_ == CharacterData.STATE_FINDED)
                guests.Add(apdat_.characterData_[id]);
        }
        if (!guests.IsEmpty())
            return guests;
        foreach (var guest in apdat_.characterData_)
        {
            if (guest.state_ == CharacterData.STATE_FINDED)
                guests.Add(guest);
        }
        return guests;
    }
}
