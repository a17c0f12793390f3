namespace game;

/// <summary>An object of the map that a save holds in a list.</summary>
public interface ISavedObject : ISerializable
{
    /// <summary>Turns the numbers of other objects into references. Runs when all of them are there.</summary>
    void Deserialize_final();
}

partial class Advertise : ISavedObject;
partial class Ball : ISavedObject;
partial class Character2 : ISavedObject;
partial class Course : ISavedObject;
partial class Group : ISavedObject;
partial class Tenant : ISavedObject;
