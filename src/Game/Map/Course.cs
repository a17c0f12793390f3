namespace game;

/// <summary>A golf hole.</summary>
public partial class Course
{
    public const int PARAMI_START_ADDRESS_X = 3;
    public const int PARAMI_START_ADDRESS_Y = 4;

    public int[] paramI_ = new int[47];

    public void Serialize(OutputStream os) { }
    public void Deserialize(InputStream stream) { }
    public void Deserialize_final() { }
    public static void Proc_checkPerValue() { }

    /// <summary>Runs once, when all tables are there.</summary>
    public static void Setting() { }

    /// <param name="usable">Holes that count.</param>
    /// <param name="limit">How many the resort may have at its rank.</param>
    public static void Set_courseCreateInfo(out int usable, out int limit) => (usable, limit) = (0, 0);
}
