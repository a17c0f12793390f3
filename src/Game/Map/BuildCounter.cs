namespace game;

/// <summary>
/// Values that change at once when something is built, while the panel follows step by step: a gain jumps in beside the
/// value, waits, then flows into it. All of it lies in the owner's saved numbers.
/// </summary>
/// <param name="slots">From <paramref name="first"/> on, for each value: all that building has ever added, what the panel still has to count in, and what it shows.</param>
/// <param name="effects">One for each value at most.</param>
readonly struct BuildCounter(int[] slots, int first, int values, Vector<int[]> effects)
{
    const int JumpTime = Course.BUILDEFF_EFF_JUMPTIME;

    // Ticks at which a gain begins to flow, is in, no longer shows, and makes room for previews.
    const int CountStart = 16;
    const int CountEnd = 46;
    const int ShowEnd = 56;
    const int End = 76;

    ref int Added(int value) => ref slots[first + value];
    ref int Rest(int value) => ref slots[first + values + value];
    public ref int Shown(int value) => ref slots[first + 2 * values + value];

    public void Reset(int value, int now) => (Rest(value), Shown(value)) = (0, now);

    /// <summary>Gains of one value that come soon after each other show as one.</summary>
    public void Add(int value, int wait, int gain)
    {
        var shown = gain;
        for (var i = effects.Size() - 1; i >= 0; i--)
        {
            if (effects.Get(i)[Course.BUILDEFF_INDEX_COURSEPARAMINDEX] != value)
                continue;
            shown += effects.Get(i)[Course.BUILDEFF_INDEX_ADD];
            effects.Remove(i);
        }
        effects.Add([0, value, -wait, shown, 0, 0]);
        Rest(value) += gain;
        Added(value) += gain;
    }

    public void Update()
    {
        for (var i = effects.Size() - 1; i >= 0; i--)
        {
            if (++effects.Get(i)[Course.BUILDEFF_INDEX_WAIT] >= End)
                effects.Remove(i);
        }
        foreach (var value in Course.COURSEPARAM_ARY)
        {
            var step = GetStep(value);
            Shown(value) += step;
            Rest(value) -= step;
        }
    }

    /// <summary>A loss is taken off at once, the more the larger it is. A gain waits for its phase.</summary>
    int GetStep(int value)
    {
        const int CountTime = CountEnd - CountStart;
        var rest = Rest(value);
        if (rest < 0)
            return Math.Max(rest / CountTime - 1, rest);
        if (rest == 0 || Find(value) is [_, _, < CountStart or >= CountEnd, ..])
            return 0;
        return GameUtil.Clamp(Added(value) / CountTime + 1, 1, rest);
    }

    int[] Find(int value)
    {
        foreach (var effect in effects)
        {
            if (effect[Course.BUILDEFF_INDEX_COURSEPARAMINDEX] == value)
                return effect;
        }
        return null;
    }

    /// <summary>What was built is shown first, and no preview as long as anything of it is left.</summary>
    public (int Gain, int Lift) GetLabel(int value, int preview)
    {
        if (effects.IsEmpty())
            return (preview, 0);
        if (Find(value) is not { } effect || effect[Course.BUILDEFF_INDEX_WAIT] is not (< ShowEnd and var time))
            return (0, 0);
        return (effect[Course.BUILDEFF_INDEX_ADD], time < JumpTime ? (int)GameUtil.GetParabolaValue(4, JumpTime, time, true) : 0);
    }

    public void DrawLabel(Graphics g, int x, int y, int value, int preview)
    {
        var hub = AppData.GetInstance();
        var (gain, lift) = GetLabel(value, preview);
        if (gain > 0)
            hub.Draw_plusValue(g, x, y - lift, gain, AppData.RESCOMNUMBER_SEB_NUMBER15, Graphics.ANCHOR_LEFT, 0, AppData.NUMF_SMALL_PLUS);
        else if (gain < 0)
            hub.Draw_minusValue(g, x, y, -gain, AppData.RESCOMNUMBER_SEB_NUMBER16, Graphics.ANCHOR_LEFT, 0, AppData.NUMF_SMALL_MINUS);
    }
}
