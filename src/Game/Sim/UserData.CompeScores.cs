namespace game;

// Who leads, and who has finished. There are two sides: the resort's guests and their rivals.
partial class UserData
{
    // What is kept of each finisher.
    public const int COMPE_HOLEOUTINFO_DATAID = 0;
    public const int COMPE_HOLEOUTINFO_SCORE = 1;

    /// <summary>Always 0.</summary>
    public const int COMPE_HOLEOUTINFO_ISMAINTARGET = 2;
    public const int COMPE_HOLEOUTINFO_OBJID = 3;

    /// <summary>The lowest comes first. At equal scores guests come before rivals.</summary>
    public const int COMPE_HOLEOUTINFO_SCORE_ORDER = 4;
    public const int COMPE_HOLEOUTINFO_COURSEINDEX = 5;
    public const int COMPE_HOLEOUTINFO_MAX = 6;

    const int NoLeaderYet = -1;

    /// <summary>Scores below each bound get the icon beside it.</summary>
    static readonly int[][] COMPESCORE_ICON_DATA = [[15, 4], [30, 3], [50, 2], [70, 1], [100, 0]];

    /// <summary>The first to finish comes first.</summary>
    public Vector<int[]> compeHoleOutInfoList_ = new();

    void SetLeader(bool isRival, int charaDataId, int score, int objId)
    {
        var side = isRival ? 1 : 0;
        paramI_[PARAMI_OPENTOURNAMENT_LT_DATAID1 + side] = charaDataId;
        paramI_[PARAMI_OPENTOURNAMENT_LT_SCORE1 + side] = score;
        paramI_[PARAMI_OPENTOURNAMENT_LT_OBJID1 + side] = objId;
    }

    /// <summary>Until the bus is empty, the first on each side leads.</summary>
    public void Init_openTournamentScore()
    {
        for (var i = compeCharaDataList_.Size() - 1; i >= 0; i--)
        {
            var entrant = compeCharaDataList_.Get(i);
            SetLeader(entrant.Is_rivalData(), entrant.id_, 0, NoLeaderYet);
        }
    }

    public void Regist_compeHoleOutInfo(Character2 guest)
    {
        var (row, score) = (guest.Get_characterData(), guest.Get_tournamentScore());
        compeHoleOutInfoList_.Add([row.id_, score, 0, guest.Get_objId(), score * 100 + (row.Is_rivalData() ? 50 : 0), 0]);
    }

    /// <summary>The guest has finished a hole.</summary>
    public void Regist_openTournamentScore(Character2 guest)
    {
        ReplaceLostLeader(false);
        ReplaceLostLeader(true);
        var row = guest.Get_characterData();
        var (isRival, score) = (row.Is_rivalData(), guest.Get_tournamentScore());
        var side = isRival ? 1 : 0;
        var best = paramI_[PARAMI_OPENTOURNAMENT_LT_SCORE1 + side];
        if (score < best)
        {
            SetLeader(isRival, row.id_, score, guest.Get_objId());
        }
        else if (score > best && row.id_ == paramI_[PARAMI_OPENTOURNAMENT_LT_DATAID1 + side])
        {
            var (charaDataId, bestScore, objId) = (0, 0, 0);
            Set_compeRecord(isRival, ref charaDataId, ref bestScore, ref objId);
            SetLeader(isRival, charaDataId, bestScore, objId);
        }
    }

    /// <summary>Leaders who have gone home lead no more.</summary>
    void ReplaceLostLeader(bool isRival)
    {
        var leader = Character2.Get_charaObj(Character2.OBJTYPE_GUEST, paramI_[PARAMI_OPENTOURNAMENT_LT_OBJID1 + (isRival ? 1 : 0)]);
        if (leader != null && IsInCompe(leader.Get_group()))
            return;
        Character2 best = null;
        foreach (var guest in compeCharaList_)
        {
            if (guest.Get_characterData().Is_rivalData() == isRival && apdat_.guestList_.Contains(guest)
                && (guest.Get_group() == null || IsInCompe(guest.Get_group()))
                && (best == null || guest.Get_tournamentScore() < best.Get_tournamentScore()))
                best = guest;
        }
        if (best != null)
            SetLeader(isRival, best.Get_characterData().id_, best.Get_tournamentScore(), best.Get_objId());
    }

    /// <summary>The best of a side among those who play or have finished. Nothing changes when there is nobody.</summary>
    public void Set_compeRecord(bool isRival, ref int charaDataId, ref int score, ref int objId)
    {
        var guests = new Vector<Character2>();
        foreach (var guest in apdat_.guestList_)
        {
            if (guest.Check_gameFlag(Character2.GAMEFLAG_COMPE_JOIN) || guest.Get_group()?.Check_gameFlag(Group.GAMEFLAG_COMPE_HOLEOUT) == true)
                guests.Add(guest);
        }
        GameUtil.ExchangeSort(guests, static (a, b) => a.Get_tournamentScore() < b.Get_tournamentScore());
        foreach (var guest in guests)
        {
            var row = guest.Get_characterData();
            if (row.Is_rivalData() != isRival)
                continue;
            (charaDataId, score, objId) = (row.id_, guest.Get_tournamentScore(), guest.Get_objId());
            return;
        }
    }

    public void Set_openTournamentWinInfo(bool isWin) => paramI_[PARAMI_OPENTOURNAMENT_WININFO] = isWin ? 1 : 0;
    public bool Is_openTournamentWin() => paramI_[PARAMI_OPENTOURNAMENT_WININFO] == 1;

    /// <param name="isMiniIcon">The small set has one more, for a full score.</param>
    public int Get_compeScoreIconIndex(int score, bool isMiniIcon)
    {
        if (isMiniIcon && score == 100)
            return 0;
        var icon = COMPESCORE_ICON_DATA[^1][1];
        foreach (var bound in COMPESCORE_ICON_DATA)
        {
            if (score >= bound[0])
                continue;
            icon = bound[1];
            break;
        }
        return isMiniIcon ? icon + 1 : icon;
    }
}
