namespace vanto.nexa.util;

/// <summary>
/// Writes and reads its fields in one fixed order with <see cref="StreamUtil"/>. Has a constructor without arguments:
/// readers make the object first and then fill it.
/// </summary>
public interface ISerializable
{
    void Serialize(OutputStream stream);
    void Deserialize(InputStream stream);
}
