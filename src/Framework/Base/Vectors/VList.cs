namespace java.util;

/// <summary>A platform list that also answers to the names of <see cref="Vector{T}"/>. Its ends must exist to be read.</summary>
public class VList<T> : List<T>
{
    public VList() { }
    public VList(int initialCapacity) : base(initialCapacity) { }

    /// <param name="capacityIncrement">Has no effect: a full list doubles.</param>
    public VList(int initialCapacity, int capacityIncrement) : base(initialCapacity) { }

    public VList(IEnumerable<T> list) : base(list) { }

    public int Size() => Count;
    public bool IsEmpty() => Count == 0;

    public T ElementAt(int index) => this[index];
    public T Get(int index) => this[index];
    public T FirstElement() => this[0];
    public T LastElement() => this[Count - 1];

    public void AddElement(T obj) => Add(obj);
    public void InsertElementAt(T obj, int index) => Insert(index, obj);
    public void SetElementAt(T obj, int index) => this[index] = obj;
    public void Set(T obj, int index) => this[index] = obj;

    public void RemoveElementAt(int index) => RemoveAt(index);
    public void Remove(int index) => RemoveAt(index);
    public bool RemoveElement(T obj) => base.Remove(obj);
    public void RemoveAllElements() => Clear();
}
