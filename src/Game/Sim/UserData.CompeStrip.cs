/*
 * Keeps the progress strip of a running competition: how far it has slid in, how long its line is,
 * where each hole lies on it and how each entrant's marker moves. Update_tournamentRecordOrder is
 * the tick: it counts, lets Update_compePos hand out new goals, moves the markers, then picks one
 * waiting entrant per hole. A marker's place, start, goal, wait and move counter live in the
 * entrant's own paramI_, and GAMEFLAG_COMPE_ISDRAW tells which markers to show.
 */
namespace game;

// The strip below the map during a competition: its holes in a line, and the entrants on their way along it.
partial class UserData
{
    public const int COMPE_DRAWBTM_HEIGHT = 50;

    /// <summary>Ticks that the strip slides, and that a marker moves.</summary>
    public const int COMPE_DRAWBTM_APPEARTIME = 10;
    public const int COMPE_DRAWBTM_MOVETIME = 20;

    const int COMPEBTMANIME_COURSELINE_BASEONELEN = 50;
    const int COMPEBTMANIME_COURSELINE_LEN = 188;

    /// <summary>How much of the strip shows.</summary>
    int GetCompeStripHeight() => Get_compeState() switch
    {
        COMPESTATE_02_MAIN => GameUtil.RateConvert(paramI_[PARAMI_COMPE_STATECNT], 0, COMPE_DRAWBTM_APPEARTIME, 0, COMPE_DRAWBTM_HEIGHT, true),
        COMPESTATE_03_CLOSE => GameUtil.RateConvert(paramI_[PARAMI_COMPE_STATECNT], 0, COMPE_DRAWBTM_APPEARTIME, COMPE_DRAWBTM_HEIGHT, 0, true),
        _ => 0,
    };

    /// <summary>
    /// Each gap between two holes takes 50 until the line reaches 188. Three holes give 100; five
    /// would give 200 and get 188, so the holes then lie closer together.
    /// </summary>
    public int Get_compeBtmAnime_lineLen() =>
        Math.Min(COMPEBTMANIME_COURSELINE_BASEONELEN * (compeCourseList_.Size() - 1), COMPEBTMANIME_COURSELINE_LEN);

    /// <summary>Where on the line a hole lies.</summary>
    public int Get_compeBtmAnime_offPos(int index) => GameUtil.RateConvert(index, 0, compeCourseList_.Size() - 1, 0, Get_compeBtmAnime_lineLen(), true);

    /// <summary>Moves the markers, and ends the competition when the strip has slid away.</summary>
    public void Update_tournamentRecordOrder()
    {
        // Counted before the state test, so the counter also runs in states where nothing else
        // happens here.
        paramI_[PARAMI_COMPE_STATECNT]++;
        if (!Is_compeState(COMPESTATE_02_MAIN) && !Is_compeState(COMPESTATE_03_CLOSE))
            return;
        Update_compePos();
        foreach (var guest in compeCharaList_)
            MoveMarker(guest);
        // Must follow the loop above: MoveMarker clears the flag on each entrant, so a flag set
        // here any earlier would be wiped.
        foreach (var hole in compeCourseList_)
            FindWaitingEntrant(hole)?.On_gameFlag(Character2.GAMEFLAG_COMPE_ISDRAW);
        if (!Is_compeState(COMPESTATE_03_CLOSE) || paramI_[PARAMI_COMPE_STATECNT] < COMPE_DRAWBTM_APPEARTIME)
            return;
        End_compe_closeFinish();
        Change_compeState(COMPESTATE_00_NONE);
        Course.Set_selectSideLine_compe();
    }

    /// <summary>Sends the markers after the entrants. They never go back.</summary>
    public void Update_compePos()
    {
        foreach (var guest in compeCharaList_)
        {
            var p = guest.paramI_;
            var index = FindHole(guest);
            var goal = Get_compeBtmAnime_offPos(index);
            // The second test holds a marker where it is when its entrant turns up at an earlier
            // hole, or at none, for which FindHole gives 0. The stored index is left alone too, so
            // the next tick compares again.
            if (index == p[Character2.PARAMI_COMPE_DRAWBTM_COURSEINDEX] || goal < p[Character2.PARAMI_COMPE_DRAWBTM_PX])
                continue;
            // The new leg begins at the marker's present place, not at the last hole, so a goal
            // that changes halfway causes no jump.
            p[Character2.PARAMI_COMPE_DRAWBTM_STARTX] = p[Character2.PARAMI_COMPE_DRAWBTM_PX];
            p[Character2.PARAMI_COMPE_DRAWBTM_GOALX] = goal;
            p[Character2.PARAMI_COMPE_DRAWBTM_MOVECNT] = 0;
            p[Character2.PARAMI_COMPE_DRAWBTM_COURSEINDEX] = index;
        }
    }

    int FindHole(Character2 guest)
    {
        for (var i = 0; i < compeCourseList_.Size(); i++)
        {
            foreach (var party in compeCourseList_.Get(i).groupList_)
            {
                foreach (var member in party.memberList_)
                {
                    if (member.Is_equalObj(guest))
                        return i;
                }
            }
        }
        return 0;
    }

    static void MoveMarker(Character2 guest)
    {
        var p = guest.paramI_;
        guest.Off_gameFlag(Character2.GAMEFLAG_COMPE_ISDRAW);
        // An entrant without a group goes on, as null is not true. One whose group has holed out
        // stops here with the flag cleared.
        if (guest.Get_group()?.Check_gameFlag(Group.GAMEFLAG_COMPE_HOLEOUT) == true)
            return;
        // MOVECNT stands still during the wait, so the whole way still lies ahead when it ends.
        if (p[Character2.PARAMI_COMPE_DRAWBTM_WAIT] > 0)
        {
            p[Character2.PARAMI_COMPE_DRAWBTM_WAIT]--;
            return;
        }
        p[Character2.PARAMI_COMPE_DRAWBTM_PX] = GameUtil.RateConvert(++p[Character2.PARAMI_COMPE_DRAWBTM_MOVECNT], 0, COMPE_DRAWBTM_MOVETIME,
            p[Character2.PARAMI_COMPE_DRAWBTM_STARTX], p[Character2.PARAMI_COMPE_DRAWBTM_GOALX], true);
        // A marker under way is always drawn. One that has arrived is left to FindWaitingEntrant,
        // so that faces at the same hole do not pile up.
        if (!HasArrived(guest))
            guest.On_gameFlag(Character2.GAMEFLAG_COMPE_ISDRAW);
    }

    static bool HasArrived(Character2 guest) =>
        guest.paramI_[Character2.PARAMI_COMPE_DRAWBTM_PX] == guest.paramI_[Character2.PARAMI_COMPE_DRAWBTM_GOALX];

    static bool IsPlaying(Group party) => party.Check_gameFlag(Group.GAMEFLAG_JOINCOMPE) && !party.Check_gameFlag(Group.GAMEFLAG_COMPE_HOLEOUT);
    static bool IsWaiting(Character2 guest) => guest.Check_gameFlag(Character2.GAMEFLAG_COMPE_JOIN) && HasArrived(guest);

    /// <summary>One face stands for all who are at a hole. Null when nobody is.</summary>
    static Character2 FindWaitingEntrant(Course hole)
    {
        foreach (var party in hole.groupList_)
        {
            if (!IsPlaying(party))
                continue;
            foreach (var member in party.memberList_)
            {
                if (IsWaiting(member))
                    return member;
            }
        }
        return null;
    }
}
