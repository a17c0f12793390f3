namespace data;

// What a competition brings to its host and to the resort.
partial class CompeData
{
    static readonly Vector<CharacterData> work_charaDataList = new();

    // By age group, made when the table is there.
    static int[] WORK_GENERATIONUPARY = [], WORK_GENERATIONUPARY_RATE = [];

    /// <summary>How the holes were received, up to 1000.</summary>
    public int Get_compe_coursePlayEva()
    {
        var sum = 0;
        foreach (var course in udat_.compeCourseList_)
            sum += course.Get_compeScore();
        return GameUtil.RateConvert(sum, 0, 500, 0, 1000, true);
    }

    /// <summary>Experience for the host: a tenth more or less by chance.</summary>
    public int Get_compe_groupExp()
    {
        var exp = GameUtil.RateConvert(Get_compe_coursePlayEva(), 0, 1000, 5, 240, true);
        var spread = Math.Max(exp / 10, 1);
        return exp + GameUtil.Random(2 * spread) - spread + 1;
    }

    /// <summary>How much fonder each age group grows: as its share of the host's members is. The next call reuses the array.</summary>
    public int[] Get_compe_generationUpAry()
    {
        var group = Get_groupData();
        var level = GameUtil.RateConvert(group.Get_lv(), 1, 10, 0, 1000, true);
        var members = GameUtil.RateConvert(group.Get_findCharaDataList(false).Size(), 1, 8, 0, 1000, true);
        var renown = (int)(level * 0.7f + members * 0.3f);
        var total = GameUtil.RateConvert((int)(Get_compe_coursePlayEva() * 0.7f + renown * 0.3f), 0, 1000, 5, 80, true);

        var ages = apdat_.generationData_.Length;
        if (WORK_GENERATIONUPARY.Length != ages)
            (WORK_GENERATIONUPARY, WORK_GENERATIONUPARY_RATE) = (new int[ages], new int[ages]);
        var weights = WORK_GENERATIONUPARY_RATE;
        Array.Fill(weights, group.memberDataIds_.Length == 0 ? 1 : 0);
        foreach (var member in group.Get_charaDataList())
            weights[member.xls_generationDataId_]++;
        var weightSum = weights.Sum();
        for (var age = 0; age < ages; age++)
            WORK_GENERATIONUPARY[age] = total * weights[age] / weightSum;
        return WORK_GENERATIONUPARY;
    }

    /// <summary>The host's new level lets the player meet more of its members, the plainest first.</summary>
    public void Proc_lvUp_findChara()
    {
        var group = Get_groupData();
        work_charaDataList.RemoveAllElements();
        foreach (var member in group.Get_charaDataList())
            work_charaDataList.Add(member);
        GameUtil.ExchangeSort(work_charaDataList, (a, b) => a.xlsEva_ < b.xlsEva_);

        var allowed = group.memberOkAry_[Math.Min(group.Get_lv(), group.memberOkAry_.Length) - 1];
        var rest = allowed - group.Get_findCharaDataList(false).Size();
        if (rest < 1)
            return;
        group.Speak(AppData.EVENT_GROUPLVUP_NEWGUEST_COMMENT, group.name_);
        foreach (var member in work_charaDataList)
        {
            if (member.state_ == CharacterData.STATE_FINDED)
                continue;
            apdat_.Push(new SubForm(SubForm.TYPE_APPEAR_NEWCHARA) { charaData_ = member });
            if (--rest == 0)
                break;
        }
        apdat_.ExecOnce(AppData.EVENT_INIT_GROUPLVUP_NEWGUEST, group.name_);
    }
}
