namespace data;

// Which circle comes by bus when an age group has grown fonder of the resort.
partial class GroupData
{
    static readonly Vector<GroupData> work_bonusGroupDataList = new();
    static readonly Vector<GroupData> work_bonusGroupDataList2 = new();
    static readonly Vector<GroupData> work_bonusGroupDataList3 = new();

    /// <summary>Sort key of the list at work.</summary>
    public int value1_;

    /// <summary>A known circle with a known member of that age, or null.</summary>
    public static GroupData Get_bonusGroupData_newVer(GenerationData generationData)
    {
        work_bonusGroupDataList.RemoveAllElements();
        foreach (var row in apdat_.groupData_)
        {
            if (row.state_ == STATE_FINDED && Array.Exists(row.memberDataIds_, id => IsFound(id) && IsOfAge(id, generationData)))
                work_bonusGroupDataList.Add(row);
        }
        return Pick(work_bonusGroupDataList);
    }

    static bool IsOfAge(int characterId, GenerationData age) => apdat_.characterData_[characterId].xls_generationDataId_ == age.id_;

    /// <summary>One of the plainer circles of that age, first those with members to discover. Nothing calls it.</summary>
    public static GroupData Get_bonusGroupData(GenerationData generationData)
    {
        var (all, open, plain) = (work_bonusGroupDataList, work_bonusGroupDataList2, work_bonusGroupDataList3);
        FillByEva(id => IsOfAge(id, generationData));
        open.RemoveAllElements();
        plain.RemoveAllElements();
        var count = GameUtil.RateConvert(generationData.Get_lv(), 1, 20, 3, all.Size(), true);
        for (var i = 0; i < Math.Min(count, all.Size()); i++)
        {
            var row = all.Get(i);
            plain.Add(row);
            if (Array.Exists(row.memberDataIds_, id => IsOfAge(id, generationData) && !IsFound(id)))
                open.Add(row);
        }
        return Pick(open) ?? Pick(plain) ?? Pick(all);
    }

    /// <summary>A circle of any age, known or one of the three plainest unknown ones. Nothing calls it.</summary>
    public static GroupData Get_bonusGroupData_regular()
    {
        var (all, known, unknown) = (work_bonusGroupDataList, work_bonusGroupDataList2, work_bonusGroupDataList3);
        FillByEva(_ => true);
        known.RemoveAllElements();
        unknown.RemoveAllElements();
        for (var i = 0; i < all.Size() && unknown.Size() < 3; i++)
            (all.Get(i).state_ == STATE_FINDED ? known : unknown).Add(all.Get(i));
        return !unknown.IsEmpty() && GameUtil.Random(100) <= 49 ? Pick(unknown) : Pick(known);
    }

    /// <summary>Circles with a known member, by their most remarkable member of those that count, the plainest first.</summary>
    static void FillByEva(Predicate<int> counts)
    {
        work_bonusGroupDataList.RemoveAllElements();
        foreach (var row in apdat_.groupData_)
        {
            if (!row.Is_existFindChara() || !Array.Exists(row.memberDataIds_, counts))
                continue;
            row.value1_ = row.memberDataIds_.Where(id => counts(id)).Max(id => apdat_.characterData_[id].xlsEva_);
            work_bonusGroupDataList.Add(row);
        }
        GameUtil.ExchangeSort(work_bonusGroupDataList, (a, b) => a.value1_ < b.value1_);
    }

    public bool Is_groupBonusCompe() => udat_.Is_menuOpenFlag(UserData.MENUOPENID_09_COMPE, false) && GameUtil.Random(100) < 50;
    public static void Proc_monthCompeBonus() { }
}
