namespace game;

// While the player builds, a panel shows the hole under the cursor. Its values change at once; what the panel shows follows
// step by step: a gain jumps in beside the value, then flows into it.
partial class Course
{
    public const int BUILDEFF_INDEX_TYPE = 0;
    public const int BUILDEFF_INDEX_COURSEPARAMINDEX = 1;

    /// <summary>Ticks since the gain came in; below 0 it still waits.</summary>
    public const int BUILDEFF_INDEX_WAIT = 2;
    public const int BUILDEFF_INDEX_ADD = 3;
    public const int BUILDEFF_INDEX_OLD_POINT = 4;
    public const int BUILDEFF_INDEX_NOW_POINT = 5;

    public const int BUILDEFF_EFF_JUMPTIME = 6;
    public const int BUILDEFF_EFF_INDEX_00_JUMP = 0;
    public const int BUILDEFF_EFF_INDEX_01_WAIT = 1;
    public const int BUILDEFF_EFF_INDEX_02_COUNT = 2;
    public const int BUILDEFF_EFF_INDEX_03_WAIT2 = 3;
    public const int BUILDEFF_EFF_INDEX_04_WAIT3 = 4;

    /// <summary>When each phase ends.</summary>
    static readonly int[] BUILDEFF_EFF_TIME = [BUILDEFF_EFF_JUMPTIME, 16, 46, 56, 76];

    const int CountTime = 30;

    /// <summary>One for each value at most.</summary>
    public Vector<int[]> buildEffList_;

    /// <summary>Values when the last gains were counted.</summary>
    public float[] courseParam_old_;

    /// <summary>The player begins to build.</summary>
    public void Init_buildEff()
    {
        foreach (var i in COURSEPARAM_ARY)
        {
            courseParam_old_[i] = paramI_[PARAMI_BUILDEFF_EFF_PARAM1 + i] = Get_courseParam(i);
            paramI_[PARAMI_BUILDEFF_REST_ADD1 + i] = 0;
        }
        buildEffList_.RemoveAllElements();
    }

    /// <summary>Something was built. Shows what that has changed.</summary>
    public void Regist_buildEffAll()
    {
        foreach (var i in COURSEPARAM_ARY)
        {
            var gain = Get_courseParam(i) - (int)courseParam_old_[i];
            if (gain == 0)
                continue;
            Regist_buildEff(i, 0, gain);
            courseParam_old_[i] = Get_courseParam(i);
        }
    }

    public void Regist_buildEff(int courseParamIndex, int wait, int add)
    {
        var shown = add;
        for (var i = buildEffList_.Size() - 1; i >= 0; i--)
        {
            if (buildEffList_.Get(i)[BUILDEFF_INDEX_COURSEPARAMINDEX] != courseParamIndex)
                continue;
            shown += buildEffList_.Get(i)[BUILDEFF_INDEX_ADD];
            buildEffList_.Remove(i);
        }
        buildEffList_.Add([0, courseParamIndex, -wait, shown, 0, 0]);
        paramI_[PARAMI_BUILDEFF_REST_ADD1 + courseParamIndex] += add;
        paramI_[PARAMI_BUILDEFF_ADD1 + courseParamIndex] += add;
        if (courseParamIndex != COURSEPARAM_DIFFICULT || add <= 0)
            return;
        // Guests know a harder hole less well.
        var difficulty = Get_courseParam(COURSEPARAM_DIFFICULT);
        foreach (var guest in apdat_.characterData_)
        {
            if (guest.state_ != CharacterData.STATE_UNFINDED)
                guest.Proc_updateCourseTacticsValue(this, Math.Max(difficulty - add, 0), difficulty);
        }
    }

    /// <summary>Once in every tick of building.</summary>
    public void Update_buildEff()
    {
        for (var i = buildEffList_.Size() - 1; i >= 0; i--)
        {
            if (++buildEffList_.Get(i)[BUILDEFF_INDEX_WAIT] >= BUILDEFF_EFF_TIME[BUILDEFF_EFF_INDEX_04_WAIT3])
                buildEffList_.Remove(i);
        }
        foreach (var i in COURSEPARAM_ARY)
        {
            var step = GetCountStep(i);
            paramI_[PARAMI_BUILDEFF_EFF_PARAM1 + i] += step;
            paramI_[PARAMI_BUILDEFF_REST_ADD1 + i] -= step;
        }
        CountDown(PARAMI_BUILD_EFFCNT);
    }

    /// <summary>A loss is taken off at once, the more the larger it is. A gain waits for its phase.</summary>
    int GetCountStep(int courseParamId)
    {
        var rest = paramI_[PARAMI_BUILDEFF_REST_ADD1 + courseParamId];
        if (rest < 0)
            return Math.Max(rest / CountTime - 1, rest);
        if (rest == 0 || !IsCounting(courseParamId))
            return 0;
        return GameUtil.Clamp(paramI_[PARAMI_BUILDEFF_ADD1 + courseParamId] / CountTime + 1, 1, rest);
    }

    bool IsCounting(int courseParamId) => FindBuildEff(courseParamId) is not { } effect
        || effect[BUILDEFF_INDEX_WAIT] >= BUILDEFF_EFF_TIME[BUILDEFF_EFF_INDEX_01_WAIT]
        && effect[BUILDEFF_INDEX_WAIT] < BUILDEFF_EFF_TIME[BUILDEFF_EFF_INDEX_02_COUNT];

    int[] FindBuildEff(int courseParamId)
    {
        foreach (var effect in buildEffList_)
        {
            if (effect[BUILDEFF_INDEX_COURSEPARAMINDEX] == courseParamId)
                return effect;
        }
        return null;
    }
}
