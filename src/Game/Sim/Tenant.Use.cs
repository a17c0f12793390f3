namespace game;

// Guests and what they do here.
partial class Tenant
{
    /// <summary>Where guests sit or stand, from the corner of the base tile: by seat, then by rotation.</summary>
    public Vector3D[][] useGPosAry_ = [];

    /// <summary>A tick of the open facility.</summary>
    public void Update_state_normal() { }
}
