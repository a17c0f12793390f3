/*
 * Wraps an ElementList, which holds the array, the size and a counter of changes, and adds index
 * tests and an element type. Read and Write choose the way to the array by its kind: T[] for a
 * value type, object[] for other types, and Array's own GetValue and SetValue when a plain Vector
 * stands on a list of numbers. Converting to Vector and comparing vectors concern the list object
 * itself, not its elements. The enumerator checks the change counter as it goes, so changes made
 * through another handle stop it too.
 */
using System.Collections;

namespace java.util;

/// <summary>A growable list that tests every index. It is a handle: turned into a plain <see cref="Vector"/>, both share their elements.</summary>
public class Vector<T> : IVector, IList<T>
{
    protected ElementList list_;

    public Vector() : this(0) { }

    public Vector(int initialCapacity)
    {
        ArgumentOutOfRangeException.ThrowIfNegative(initialCapacity);
        list_ = new ElementList(typeof(T).IsValueType ? new T[initialCapacity] : new object[initialCapacity]);
    }

    /// <param name="capacityIncrement">Has no effect: a full list doubles.</param>
    public Vector(int initialCapacity, int capacityIncrement) : this(initialCapacity) { }

    internal Vector(ElementList list) => list_ = list;

    ElementList IVector.List => list_;

    public int Size() => list_.size_;
    public bool IsEmpty() => list_.size_ == 0;
    public int Capacity() => list_.slots_.Length;

    public T ElementAt(int index)
    {
        // As uint a negative index turns into a huge number, -1 into 4294967295, so one comparison
        // refuses both ends.
        if ((uint)index >= (uint)list_.size_)
            throw OutOfRange();
        return Read(index);
    }

    public T Get(int index) => ElementAt(index);
    /// <summary>
    /// An empty vector doesn't throw here as it does in ElementAt; in a vector of int the 0 it
    /// gives looks the same as a stored 0.
    /// </summary>
    public T FirstElement() => IsEmpty() ? default : Read(0);
    public T LastElement() => IsEmpty() ? default : Read(list_.size_ - 1);

    T Read(int index)
    {
        if (typeof(T).IsValueType)
            return ((T[])list_.slots_)[index];
        // The cast throws when a plain Vector on the same list has put in an object that is no T.
        return list_.slots_ is object[] objects ? (T)objects[index] : (T)list_.slots_.GetValue(index);
    }

    void Write(int index, T obj)
    {
        if (typeof(T).IsValueType)
            ((T[])list_.slots_)[index] = obj;
        else if (list_.slots_ is object[] objects)
            objects[index] = obj;
        else
            list_.slots_.SetValue(obj, index);
    }

    public void AddElement(T obj) => InsertElementAt(obj, list_.size_);
    public void Add(T obj) => AddElement(obj);
    public void Add(int index, T obj) => InsertElementAt(obj, index);

    public void InsertElementAt(T obj, int index)
    {
        if ((uint)index > (uint)list_.size_)
            throw new ArgumentOutOfRangeException(nameof(index), "Index must be within the bounds of the List.");
        // Before there is room for it: what a list of numbers can't hold must not leave a gap.
        if (!typeof(T).IsValueType && list_.slots_ is not object[])
            Array.CreateInstance(list_.slots_.GetType().GetElementType(), 1).SetValue(obj, 0);
        // Open makes the slot and already counts it, so Write has to follow at once to replace the
        // old element there. A full list doubles in this call: 4, 8, 16.
        list_.Open(index);
        Write(index, obj);
    }

    public void SetElementAt(T obj, int index)
    {
        if ((uint)index >= (uint)list_.size_)
            throw OutOfRange();
        Write(index, obj);
        // Replacing an element counts as a change, so a foreach that sets elements fails at its
        // next step. A Write that throws isn't counted.
        list_.changes_++;
    }

    public void Set(T obj, int index) => SetElementAt(obj, index);

    public void RemoveElementAt(int index)
    {
        if ((uint)index >= (uint)list_.size_)
            throw OutOfRange();
        list_.Remove(index);
    }

    /// <summary>
    /// In a vector of int this overload wins over Remove(T), so the number is an index;
    /// RemoveElement takes it as a value.
    /// </summary>
    public void Remove(int index) => RemoveElementAt(index);

    public bool RemoveElement(T obj)
    {
        var index = IndexOf(obj);
        if (index < 0)
            return false;
        list_.Remove(index);
        return true;
    }

    public bool Remove(T obj) => RemoveElement(obj);

    public void RemoveAllElements() => list_.Clear();
    public void Clear() => list_.Clear();

    public void SetSize(int newSize)
    {
        // Each round is an ordinary addition or removal: going from 2 to 5 adds three default
        // values and raises changes_ by 3.
        while (list_.size_ < newSize)
            AddElement(default);
        while (list_.size_ > newSize)
            RemoveElementAt(list_.size_ - 1);
    }

    public void EnsureCapacity(int minCapacity)
    {
        // A new array is no change of the elements: changes_ stays as it is, and a running
        // enumeration goes on, since Read takes slots_ from the list each time.
        if (Capacity() < minCapacity)
            list_.SetCapacity(minCapacity);
    }

    public void TrimToSize() => list_.SetCapacity(list_.size_);

    public bool Contains(T elem) => IndexOf(elem) >= 0;
    public int IndexOf(T elem) => IndexOf(elem, 0);

    public int IndexOf(T elem, int index)
    {
        // An index equal to the size is allowed and finds nothing; the search from 0 in an empty
        // vector needs that.
        if ((uint)index > (uint)list_.size_)
            throw OutOfRange();
        for (var i = index; i < list_.size_; i++)
            if (EqualityComparer<T>.Default.Equals(Read(i), elem))
                return i;
        return -1;
    }

    public int LastIndexOf(T elem) => IsEmpty() ? -1 : LastIndexOf(elem, list_.size_ - 1);

    public int LastIndexOf(T elem, int index)
    {
        if (IsEmpty() && index == -1)
            return -1;
        if ((uint)index >= (uint)list_.size_)
            throw OutOfRange();
        while (index >= 0 && !EqualityComparer<T>.Default.Equals(Read(index), elem))
            index--;
        return index;
    }

    /// <summary>Copies as many elements as fit, from the first on.</summary>
    public void CopyInto(T[] anArray)
    {
        // Array.Copy converts between the kinds of array: from object[] it casts each element to
        // T, and from int[] to object[] it boxes each number.
        if (anArray != null)
            Array.Copy(list_.slots_, anArray, Math.Min(anArray.Length, list_.size_));
    }

    public T[] ToArray()
    {
        var array = new T[list_.size_];
        CopyInto(array);
        return array;
    }

    /// <summary>Walks the elements. A change of the vector makes the next step fail.</summary>
    public Enumerator GetEnumerator() => new(this);
    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator(Vector<T> vector) : IEnumerator<T>
    {
        ElementList list_;
        int changes_, position_;

        public T Current { get; private set; }
        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            // The position is negative after the end and after Dispose; from then on each step
            // answers false, even if the vector has changed.
            if (position_ < 0)
                return false;
            if (list_ == null)
                (list_, changes_) = (vector.list_, vector.list_.changes_);
            // Comes before the test for the end, so a removal made while the last element is
            // current throws as well.
            if (changes_ != list_.changes_)
                throw new InvalidOperationException("Collection was modified; enumeration operation may not execute.");
            if (position_ < list_.size_)
            {
                Current = vector.Read(position_++);
                return true;
            }
            position_ = -1;
            return false;
        }

        public readonly void Reset() => throw new NotSupportedException();
        public void Dispose() => position_ = -1;
    }

    public static implicit operator Vector(Vector<T> vector) => vector is null ? null : new Vector(vector.list_);

    /// <summary>Whether both hold the same element list, not equal elements.</summary>
    public static bool operator ==(Vector<T> a, Vector b) => a is null || b is null ? a is null && b is null : a.list_ == b.list_;
    public static bool operator !=(Vector<T> a, Vector b) => !(a == b);

    public override bool Equals(object obj) => obj is IVector other && other.List == list_;
    /// <summary>
    /// Taken from the list object: equal handles give the same number, and it stays the same while
    /// elements come and go.
    /// </summary>
    public override int GetHashCode() => list_.GetHashCode();
    /// <summary>
    /// ElementList doesn't override ToString, so this gives the name of its type and no elements.
    /// </summary>
    public override string ToString() => list_.ToString();

    static ArgumentOutOfRangeException OutOfRange() =>
        new("index", "Index was out of range. Must be non-negative and less than the size of the collection.");

    // What arrays, lists and vectors have in common: ArrayUtil sorts and searches all of them through it.
    int ICollection<T>.Count => list_.size_;
    bool ICollection<T>.IsReadOnly => false;
    T IList<T>.this[int index] { get => ElementAt(index); set => SetElementAt(value, index); }
    void IList<T>.Insert(int index, T item) => InsertElementAt(item, index);
    void IList<T>.RemoveAt(int index) => RemoveElementAt(index);
    /// <summary>
    /// Throws when the elements don't fit behind arrayIndex, where CopyInto would copy fewer.
    /// </summary>
    void ICollection<T>.CopyTo(T[] array, int arrayIndex) => Array.Copy(list_.slots_, 0, array, arrayIndex, list_.size_);
}

/// <summary>A vector of any objects, or a second handle on the elements of a typed one.</summary>
public class Vector : Vector<object>
{
    public Vector() { }
    public Vector(int initialCapacity) : base(initialCapacity) { }
    public Vector(int initialCapacity, int capacityIncrement) : base(initialCapacity, capacityIncrement) { }

    internal Vector(ElementList list) : base(list) { }
}
