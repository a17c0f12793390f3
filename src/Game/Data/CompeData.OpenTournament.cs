namespace data;

// The association's own tournament. With each victory of the resort's guests it comes back harder.
partial class CompeData
{
    public const int OPENTOURNAMENT_RANK_MIN = 0;
    public const int OPENTOURNAMENT_RANK_MAX = 6;

    // By rank.
    public static readonly int[] OPENTOURNAMENT_RIVALNUM = [3, 3, 4, 4, 5, 5, 6];

    /// <summary>Golf skills of the best rival.</summary>
    public static readonly int[] OPENTOURNAMENT_RIVALEVA = [80, 150, 200, 250, 300, 400, 500];

    static readonly int[][] work_termScript = [new int[4], new int[4], new int[4]];
    static readonly Vector<CharacterData> rivalDataList = new();

    public int Get_openTournamentRank() => paramI_[PARAMI_OPENTOURNAMENT_RANK];

    public void Add_openTournamentRank() => paramI_[PARAMI_OPENTOURNAMENT_RANK] =
        GameUtil.Clamp(Get_openTournamentRank() + 1, OPENTOURNAMENT_RANK_MIN, OPENTOURNAMENT_RANK_MAX);

    /// <summary>The theme of the rank, scenery and difficulty. The table gives only the kinds. The next call reuses the arrays.</summary>
    int[][] Get_openTournamentTerms()
    {
        var rank = Get_openTournamentRank();
        SetTerm(0, GetWorld(rank).id_, GameUtil.RateConvert(rank, 0, 6, 100, 400, true));
        SetTerm(1, Course.COURSEPARAM_VIEW, GameUtil.RateConvert(rank, 0, 6, 200, 800, true));
        SetTerm(2, Course.COURSEPARAM_DIFFICULT, GameUtil.RateConvert(rank, 0, 6, 200, 800, true));
        return work_termScript;
    }

    void SetTerm(int index, int data, int target)
    {
        var term = work_termScript[index];
        (term[Kind], term[Data], term[Target]) = (data_openTournament.termsScript_[index][Kind], data, target);
    }

    static AttributeData GetWorld(int rank) => rank switch
    {
        0 => AttributeData.data_world_japan,
        1 => AttributeData.data_world_water,
        2 => AttributeData.data_world_ranch,
        3 => AttributeData.data_world_desert,
        4 => AttributeData.data_world_south,
        5 => AttributeData.data_world_snow,
        _ => AttributeData.data_world_universe,
    };

    public void Proc_openTournamentRankUp(bool isOpenTournamentWin)
    {
        if (!isOpenTournamentWin || !Is_openTournament() || Get_openTournamentRank() == OPENTOURNAMENT_RANK_MAX)
            return;
        Add_openTournamentRank();
        apdat_.Push(new SubForm(SubForm.TYPE_REPORT)
        {
            reportId_ = SubForm.REPORTID_OPENTOURNAMENT_LVUP, compeData_ = this, groupData_ = Get_groupData(),
        });
    }

    public int Get_rivalNum() => OPENTOURNAMENT_RIVALNUM[data_openTournament.Get_openTournamentRank()];

    /// <summary>The next call reuses the list.</summary>
    public Vector<CharacterData> Get_rivalDataList()
    {
        rivalDataList.RemoveAllElements();
        foreach (var id in GroupData.data_association.memberDataIds_.AsSpan(0, Get_rivalNum()))
            rivalDataList.Add(apdat_.characterData_[id]);
        return rivalDataList;
    }

    /// <summary>Makes the rivals as strong as the rank wants, the last of them strongest, and lets them study the holes.</summary>
    public static void Set_rivalParam()
    {
        var best = OPENTOURNAMENT_RIVALEVA[data_openTournament.Get_openTournamentRank()];
        var rivals = data_openTournament.Get_rivalDataList();
        for (var i = 0; i < rivals.Size(); i++)
        {
            var skill = GameUtil.RateConvert(i, 0, rivals.Size() - 1, best / 2, best, true);
            var rival = rivals.Get(i);
            Array.Fill(rival.golfParam_, skill);
            rival.tacticsList_.RemoveAllElements();
            foreach (var course in apdat_.courseList_)
            {
                if (course.Is_compeAvailable())
                    rival.Add_courseTacticsValue(course, skill / 10);
            }
        }
    }
}
