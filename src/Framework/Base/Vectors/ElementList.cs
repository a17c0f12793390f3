namespace java.util;

/// <summary>The elements of one or more vectors. What one of them changes, all of them see.</summary>
/// <remarks>
/// Numbers and other value types lie in an array of their own type, so that reading them makes no garbage.
/// Everything else lies in an <c>object[]</c>, because a <see cref="Vector"/> may put any object among them.
/// </remarks>
public sealed class ElementList
{
    internal Array slots_;
    internal int size_;

    /// <summary>Counts the changes of the elements, so that an enumeration notices them.</summary>
    internal int changes_;

    internal ElementList(Array slots) => slots_ = slots;

    internal void SetCapacity(int capacity)
    {
        var slots = slots_ is object[] ? new object[capacity] : Array.CreateInstance(slots_.GetType().GetElementType(), capacity);
        Array.Copy(slots_, slots, size_);
        slots_ = slots;
    }

    /// <summary>Makes room for one more element at the index. The slot still holds an old element.</summary>
    internal void Open(int index)
    {
        if (size_ == slots_.Length)
            SetCapacity(size_ == 0 ? 4 : (int)Math.Min(size_ * 2L, Array.MaxLength));
        Array.Copy(slots_, index, slots_, index + 1, size_ - index);
        size_++;
        changes_++;
    }

    internal void Remove(int index)
    {
        size_--;
        Array.Copy(slots_, index + 1, slots_, index, size_ - index);
        Array.Clear(slots_, size_, 1);
        changes_++;
    }

    internal void Clear()
    {
        Array.Clear(slots_, 0, size_);
        size_ = 0;
        changes_++;
    }
}
