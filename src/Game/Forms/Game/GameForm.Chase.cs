namespace form;

// The view moves by itself until it has reached somebody or something.
partial class GameForm
{
    /// <summary>Places in map pixels: the facility that the view moves to, and where a story wants it.</summary>
    public readonly int[] chasePos_ = new int[2], cameraMoveGoalSpos = new int[2];

    /// <summary>The tile that the view moves to.</summary>
    public readonly int[] chaseAddress_ = new int[2];
}
