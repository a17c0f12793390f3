namespace game;

/// <summary>A party of guests on the map.</summary>
public partial class Group
{
    public void Serialize(OutputStream os) { }
    public void Deserialize(InputStream stream) { }
    public void Deserialize_final() { }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }
}
