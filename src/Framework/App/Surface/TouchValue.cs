namespace vanto.nexa.surface;

/// <summary>A number that a form or component keeps for its touch areas; inactive when nobody keeps it.</summary>
public struct TouchValue
{
    public static readonly TouchValue Empty = new(false);

    public int Value;
    public bool Active;

    public TouchValue(int value) => (Value, Active) = (value, true);
    public TouchValue(bool active) => (Value, Active) = (0, active);

    public static implicit operator TouchValue(int value) => new(value);
    public static implicit operator TouchValue(bool active) => new(active);
    public static implicit operator int(TouchValue value) => value.Value;
    public static bool operator true(TouchValue value) => value.Active;
    public static bool operator false(TouchValue value) => !value.Active;

    public override readonly string ToString() => Value.ToString();
}

/// <summary>
/// Where touch areas read and write what they steer: the first shown row of a list, the chosen tab. A type is a
/// multiple of 65536.
/// </summary>
public interface TouchValueAccessor
{
    int GetTouchValue(int type, int index);
    void SetTouchValue(int type, int value);
}
