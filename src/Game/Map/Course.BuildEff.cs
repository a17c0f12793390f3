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

    /// <summary>One for each value at most.</summary>
    public Vector<int[]> buildEffList_;

    /// <summary>Values when the last gains were counted.</summary>
    public float[] courseParam_old_;

    BuildCounter BuildCounter => new(paramI_, PARAMI_BUILDEFF_ADD1, PARAMI_BUILDEFF_REST_ADD1 - PARAMI_BUILDEFF_ADD1, buildEffList_);

    /// <summary>The player begins to build.</summary>
    public void Init_buildEff()
    {
        foreach (var i in COURSEPARAM_ARY)
        {
            courseParam_old_[i] = Get_courseParam(i);
            BuildCounter.Reset(i, Get_courseParam(i));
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
        BuildCounter.Add(courseParamIndex, wait, add);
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
        BuildCounter.Update();
        CountDown(PARAMI_BUILD_EFFCNT);
    }
}
