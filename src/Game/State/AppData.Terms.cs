namespace main;

// Conditions of events and table rows: [negate, term, arguments...].
partial class AppData
{
    /// <summary>All conditions hold; without any, too.</summary>
    public bool CheckTermScript(int[][] script)
    {
        foreach (var term in script)
        {
            if (!CheckTerm(term))
                return false;
        }
        return true;
    }

    // Only the plain terms can be turned round. The tables write a 1 in front of these too, and mean nothing by it.
    bool CheckTerm(int[] term) => term[1] switch
    {
        EventData.TERM_TOWN_POPULAR => udat_.storePopuarPoint_ >= term[2],
        EventData.TERM_TENANT_EXIST => tenantData_[term[2]].work_isExist_,
        EventData.TERM_EVENT_EXECUTE => CheckAlreadyEvent(term[2]),
        EventData.TERM_ACT_BUILD => udat_.paramI_[UserData.PARAMI_ACTBUILD_NUM] >= term[2],
        EventData.TERM_GENERATION_LV => generationData_[term[2]].Get_lv() >= term[3],
        EventData.TERM_EXTEND => extendData_[term[2]].Is_finsh(),
        EventData.TERM_PRESENT_NUM or EventData.TERM_BUILD_MYHOMENUM => false,
        _ => CheckPlainTerm(term) != (term[0] == 1),
    };

    bool CheckPlainTerm(int[] term) => term[1] switch
    {
        EventData.TERM_NG => false,
        EventData.TERM_MONEY => IsInRange(save_.lngs[SAVEL_MONEY], term, 2),
        EventData.TERM_EVENT => CheckAlreadyEvent(term[2]) && IsInRange(0, term, 3),
        EventData.TERM_YEAR => IsInRange(save_.ints[SAVEI_YEAR] + 1, term, 2),
        EventData.TERM_MONTH => IsInRange(save_.ints[SAVEI_MONTH] + 1, term, 2),
        EventData.TERM_WEEK => IsInRange(save_.ints[SAVEI_WEEK] + 1, term, 2),
        _ => IsInRange(0, term, 2),
    };

    /// <summary>From the element at <paramref name="first"/> to the next one. A missing bound is no bound.</summary>
    static bool IsInRange(long value, int[] term, int first) =>
        (term.Length <= first || value >= term[first]) && (term.Length <= first + 1 || value <= term[first + 1]);
}
