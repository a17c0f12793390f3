namespace game;

/// <summary>A golf ball in play.</summary>
public partial class Ball
{
    public void Serialize(OutputStream os) { }
    public void Deserialize(InputStream stream) { }
    public void Deserialize_final() { }

    public static void Draw_yardNum(Graphics g, int ox, int oy, int value, int anchor, int sebId, int padding) { }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }
}
