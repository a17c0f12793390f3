/*
 * Keeps objects in one list whose first count_ slots are in use and whose remaining slots are
 * null. Add fills the next empty slot before it lengthens the list. Removals go through Free,
 * which closes the gap at once, and Reset empties the slots and starts again at 0. How many
 * objects there are is told by count_, not by the length of the list.
 */
namespace ext.util;

/// <summary>A list that keeps its slots when it is emptied, to be filled again without growing.</summary>
public class CacheArray<T> where T : class
{
    // The objects come first, then the empty slots.
    readonly List<T> array_ = [];
    int count_;

    public int Count => count_;
    public int Size() => count_;
    public bool IsEmpty() => count_ == 0;

    public T this[int index]
    {
        get => index < count_ && index < array_.Count ? array_[index] : throw new Exception("array out ");
        set => array_[index] = value;
    }

    public T ElementAt(int index) => this[index];
    public T FirstElement() => this[0];
    public void SetElementAt(T obj, int index) => this[index] = obj;

    public void AddElement(T obj) => Add(obj);

    public void Add(T obj)
    {
        if (count_ < array_.Count)
            array_[count_] = obj;
        else
            array_.Add(obj);
        count_++;
    }

    public void InsertElementAt(T obj, int index) => Insert(index, obj);

    public void Insert(int index, T obj)
    {
        // Empty slots move along with the objects, so the list gets one slot longer even when some
        // were free.
        array_.Insert(index, obj);
        count_++;
    }

    public void RemoveElement(T obj) => Remove(obj);

    public void Remove(T obj)
    {
        var index = array_.IndexOf(obj);
        if (index >= 0)
            Free(index);
    }

    public void RemoveElementAt(int index) => RemoveAt(index);

    public void RemoveAt(int index)
    {
        if (index < count_)
            Free(index);
    }

    void Free(int index)
    {
        // Sort knows a gap by its null, so the slot is emptied first. With [a, b, c], freeing 1
        // gives [a, null, c] and then [a, c, null].
        array_[index] = null;
        count_--;
        Sort();
    }

    /// <summary>Closes the gaps. The objects keep their order.</summary>
    void Sort()
    {
        var used = 0;
        for (var i = 0; i < array_.Count; i++)
            if (array_[i] != null)
                (array_[used++], array_[i]) = (array_[i], array_[used - 1]);
    }

    public void Clear() => Reset();
    public void RemoveAllElements() => Reset();

    public void Reset()
    {
        ArrayUtil.Init(array_, null);
        count_ = 0;
    }

    public void Reverse() => array_.Reverse(0, count_);

    /// <summary>With the empty slots behind the objects.</summary>
    public Vector<T> ToVector()
    {
        var vector = new Vector<T>(array_.Count);
        foreach (var obj in array_)
            vector.AddElement(obj);
        return vector;
    }
}
