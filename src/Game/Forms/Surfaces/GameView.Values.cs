namespace surface;

// Touch areas read and write numbers of the top screen. What a number means is its type, in the high half of a touch value;
// each screen knows where it keeps the types it has.
partial class GameView
{
    const int TypeBits = ~0xFFFF;

    public TouchValueAccessor GetTouchValueAccessor() => FormManagerBase.GetInstance().GetTopForm();

    public int Get(int type) => Get(GetTouchValueAccessor(), type);
    public int Get(TouchValueAccessor va, int type) => va.GetTouchValue(type & TypeBits, 0);

    /// <param name="value">Type and number in one.</param>
    public void Set(int value, TouchComponent c) => Set(GetTouchValueAccessor(), value, c);
    public void Set(TouchValueAccessor va, int value, TouchComponent c) => Set(va, value & TypeBits, (short)value, c);
    public void Set(int type, int value, TouchComponent c) => Set(GetTouchValueAccessor(), type, value, c);

    /// <param name="c">Its option may hold more values to set along with this one.</param>
    public void Set(TouchValueAccessor va, int type, int value, TouchComponent c)
    {
        if ((type & TypeBits) == 0)
            return;
        va.SetTouchValue(type & TypeBits, value);
        foreach (var extra in c?.option?.extendValues ?? [])
            va.SetTouchValue(extra & TypeBits, (short)extra);
    }

    /// <param name="type">As a constant, or its number.</param>
    public int Join(int type, int v) => (type == (short)type ? type : type >> 16) << 16 | v & 0xFFFF;

    /// <summary>The key that a touch of the area presses.</summary>
    public int GetKey(TouchComponent c, int defaultKey) => c.option?.keys is [var key, ..] ? key : defaultKey;
}
