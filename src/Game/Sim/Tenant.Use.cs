namespace game;

// What guests do here.
partial class Tenant
{
    /// <summary>A tick of the open facility.</summary>
    public void Update_state_normal() { }
}
