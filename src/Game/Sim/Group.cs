namespace game;

/// <summary>A party of guests on the map.</summary>
public partial class Group
{
    public void Serialize(OutputStream os) { }
    public void Deserialize(InputStream stream) { }
    public void Deserialize_final() { }
}
