namespace vanto.nexa.graph;

/// <summary>What a search knows of a cell.</summary>
public class PassNode
{
    public const sbyte FLAG_FIX = 1;
    public const sbyte FLAG_QUEUE = 2;
    public const sbyte FLAG_GOAL = 4;
    public const sbyte FLAG_GOAL_GROUP = 8;

    /// <summary>From the start to here, in tenths of a cost unit.</summary>
    public int Cost;

    /// <summary>The cost with an estimate of the rest of the way. The lowest is looked at next.</summary>
    public int Hcost;

    public short Xi, Yi;

    /// <summary>Steps from the start.</summary>
    public short Dist;

    public PassNode From;
    public sbyte Flag;

    public PassNode() { }

    public PassNode(int xi, int yi)
    {
        (Xi, Yi) = ((short)xi, (short)yi);
        Reset();
    }

    public bool IsFix => (Flag & FLAG_FIX) != 0;
    public bool IsQueue => (Flag & FLAG_QUEUE) != 0;
    public bool IsGoal => (Flag & FLAG_GOAL) != 0;
    public bool IsGoalGroup => (Flag & FLAG_GOAL_GROUP) != 0;

    internal void Reset()
    {
        Cost = Hcost = int.MaxValue;
        (From, Dist, Flag) = (null, 0, 0);
    }
}
