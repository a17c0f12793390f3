namespace game;

/// <summary>A running advertising campaign.</summary>
public partial class Advertise
{
    public void Serialize(OutputStream os) { }
    public void Deserialize(InputStream stream) { }
    public void Deserialize_final() { }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }
}
