namespace vanto.nexa.bsp;

/// <summary>Something with a rectangle that a <see cref="BspMap{T}"/> can find.</summary>
public interface IBspObject
{
    /// <returns>False while it has no place.</returns>
    bool GetBspRect(out RectF rect);

    /// <summary>What the map gave to <see cref="SetBspKey"/>; null outside a map.</summary>
    BspKey GetBspKey();

    void SetBspKey(BspKey key);
}
