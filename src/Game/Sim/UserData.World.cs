namespace game;

// Questions about the world, and new vehicles.
partial class UserData
{
    /// <returns>Null when no vehicle of this kind can come.</returns>
    public Character2 Create_vehicleObj(int vehicleId, int vehicleImgId, int appearWait) => new();
}
