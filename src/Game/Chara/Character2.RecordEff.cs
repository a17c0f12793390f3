namespace game;

// The gauge of stars that a hole's result fills or empties, one by one. A full one puts the guest in high spirits. It is saved,
// but runs only while its panel shows.
partial class Character2
{
    public const int RECORDEFF_STATE = 0;
    public const int RECORDEFF_STATECNT = 1;

    /// <summary>Result of the hole, and its points.</summary>
    public const int RECORDEFF_RECORD_ID = 2;
    public const int RECORDEFF_COURSE_SCORE = 3;

    /// <summary>1 to fill, -1 to empty, and the star that changes.</summary>
    public const int RECORDEFF_ADDEFF_ADD = 4;
    public const int RECORDEFF_ADDEFF_INDEX = 5;
    public const int RECORDEFF_VALUE_NOW = 6;
    public const int RECORDEFF_VALUE_GOAL = 7;
    public const int RECORDEFF_MAX = 8;

    const int RECORDEFF_IDX_0_NONE = 0;
    const int RECORDEFF_IDX_1_WAIT = 1;
    const int RECORDEFF_IDX_2_ADDEFF_SET = 2;
    const int RECORDEFF_IDX_3_ADDEFF_UPDATE = 3;
    const int RECORDEFF_IDX_4_WAIT = 4;

    /// <summary>Ticks before the first star moves, for each star, and after the last.</summary>
    const int RecordStart = 20, RecordStep = 8, RecordEnd = 30;

    public int Get_recordEffValueMax() => paramI_[PARAMI_RECORDEFF_VALUEMAX];

    /// <summary>Counts a hole's points and shows them.</summary>
    public void Regist_recordEff(int recordId, int courseScore, int effWait)
    {
        var before = Math.Max(paramI_[PARAMI_GOLF_TOTAL_SCORE], 0);
        var after = paramI_[PARAMI_GOLF_TOTAL_SCORE] = Math.Max(before + courseScore, 0);
        ReadOnlySpan<int> gauge = [RECORDEFF_IDX_1_WAIT, 0, recordId, courseScore, 0, 0, before, after];
        gauge.CopyTo(recordEffAry_);
        Add_effectGetRecord(effWait);
    }

    /// <returns>It has come to its end.</returns>
    public bool Update_recordEff()
    {
        var gauge = recordEffAry_;
        var (ticks, most) = (++gauge[RECORDEFF_STATECNT], Get_recordEffValueMax());
        var now = Math.Clamp(gauge[RECORDEFF_VALUE_NOW], 0, most);
        var goal = Math.Clamp(gauge[RECORDEFF_VALUE_GOAL], 0, most);
        switch (gauge[RECORDEFF_STATE])
        {
            case RECORDEFF_IDX_0_NONE:
                return true;
            case RECORDEFF_IDX_1_WAIT when ticks >= RecordStart:
                ChangeState(RECORDEFF_IDX_2_ADDEFF_SET);
                break;
            case RECORDEFF_IDX_2_ADDEFF_SET:
                var add = gauge[RECORDEFF_ADDEFF_ADD] = Math.Sign(goal - now);
                gauge[RECORDEFF_ADDEFF_INDEX] = add > 0 ? now : now - 1;
                ChangeState(RECORDEFF_IDX_3_ADDEFF_UPDATE);
                break;
            case RECORDEFF_IDX_3_ADDEFF_UPDATE when ticks >= RecordStep:
                now = Math.Clamp(gauge[RECORDEFF_VALUE_NOW] += gauge[RECORDEFF_ADDEFF_ADD], 0, most);
                ChangeAura(now >= most);
                ChangeState(now == goal ? RECORDEFF_IDX_4_WAIT : RECORDEFF_IDX_2_ADDEFF_SET);
                break;
            case RECORDEFF_IDX_4_WAIT when ticks >= RecordEnd:
                ChangeState(RECORDEFF_IDX_0_NONE);
                return true;
        }
        return false;

        void ChangeState(int state) => (gauge[RECORDEFF_STATE], gauge[RECORDEFF_STATECNT]) = (state, 0);
    }

    void ChangeAura(bool isFull)
    {
        if (!isFull)
        {
            Off_gameFlag(GAMEFLAG_AURA);
            return;
        }
        On_gameFlag(GAMEFLAG_AURA | GAMEFLAG_AURA_ONCE);
        apdat_.ExecOnce(AppData.EVENT_INIT_AURA_GUEST);
    }
}
