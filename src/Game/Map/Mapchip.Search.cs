namespace game;

// Notes of the path search. They stay until the next one, and guests read their route and its cost from them.
partial class Mapchip
{
    public const int NODESTATE_NONE = 0;
    public const int NODESTATE_OPEN = 1;
    public const int NODESTATE_CLOSE = 2;

    /// <summary>The way here is settled.</summary>
    public bool done_;

    /// <summary>What the way here costs; <see cref="int.MaxValue"/> when there is none.</summary>
    public int cost_;

    /// <summary>The tile before this one on the way from the start.</summary>
    public Mapchip from_;

    /// <summary>What the step off this tile costs.</summary>
    public int addCost_;

    // Of searches for one goal: the estimate from here on, and what the whole way would cost.
    public int cost_h_, cost_s_, nodeState_;
}
