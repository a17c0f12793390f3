/*
 * Numbers the kinds of array in a record and gives each a short tag.
 */
namespace vanto.nexa.util;

public abstract class PropertyBase
{
    // These numbers are the save format. Never renumber.
    public const int TYPE_PRO = 0;
    public const int TYPE_INT = 1;
    public const int TYPE_LNG = 2;
    public const int TYPE_STR = 3;
    public const int TYPE_BIN = 4;
    /// <summary>
    /// Also the number of kinds, which Property writes first and loops up to.
    /// </summary>
    public const int TYPE_END = 5;

    /// <summary>
    /// Indexed by the TYPE_ numbers, so the order must match: 3 gives "str".
    /// </summary>
    static readonly string[] tags = ["pro", "int", "lng", "str", "bin"];

    public byte[][] bins;

    public abstract byte[] ToByteArray();
    public abstract Property ToProperty();

    public static int GetTypeNum() => TYPE_END;
    public static string GetTypeTag(int type) => type is >= 0 and < TYPE_END ? tags[type] : null;
}
