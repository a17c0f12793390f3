namespace game;

// A step of the whole world.
partial class UserData
{
    /// <summary>Ticks of the world; no save holds them.</summary>
    public int frame_;
}
