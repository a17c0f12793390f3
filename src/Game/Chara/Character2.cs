namespace game;

/// <summary>A guest or a vehicle.</summary>
public partial class Character2
{
    public void Serialize(OutputStream os) { }
    public void Deserialize(InputStream stream) { }
    public void Deserialize_final() { }

    public void Draw_chara(Graphics g, int x, int y, int layer) { }
    public static void Draw_vehicle(Graphics g, int ox, int oy, int vehicleId, int direct, int updateCnt, int vehicleParam) { }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }
}
