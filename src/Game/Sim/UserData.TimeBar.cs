namespace game;

// Campaigns and other things that run for a while.
partial class UserData
{
    /// <summary>Kind, number of the campaign, time steps so far, time steps in all, state.</summary>
    public Vector<int[]> timeBarList_ = new();
}
