namespace vanto.nexa.ui;

/// <summary>
/// Saved values of one piece of drawing state. Slots are used again, so saving allocates nothing once the stack was that
/// deep before.
/// </summary>
sealed class StateStack<T>
{
    T[] slots = new T[4];

    public int Count { get; private set; }

    /// <summary>The slot for the value to save. It still holds an old one.</summary>
    public ref T Push()
    {
        if (Count == slots.Length)
            Array.Resize(ref slots, Count * 2);
        return ref slots[Count++];
    }

    // Both only while Count is above 0.
    public ref T Pop() => ref slots[--Count];
    public ref T Peek() => ref slots[Count - 1];

    public void Clear() => Count = 0;
}
