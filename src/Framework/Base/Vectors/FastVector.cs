/*
 * Stores elements in a plain array that callers may also reach directly. elementCount says how
 * many slots count as elements, bufSize_ repeats the length of the array, and elementData is null
 * as long as there is none. Adding and inserting call Resize when the array is full, and SetBuffer
 * sets the array and bufSize_ together so that they agree. Removals by value search first and then
 * share RemoveElementAt. The enumerator keeps the array and the count that it found at its first
 * step.
 */
using System.Collections;

namespace vanto.nexa.util;

/// <summary>The lean list of pools and per-frame code: it tests no index against the count and notices no changes.</summary>
public class FastVector<T> : IList<T>
{
    /// <summary>Slots added at each growth, at least 1.</summary>
    public int capacityIncrement = 2;

    public int elementCount;
    public T[] elementData;
    public int bufSize_;

    public FastVector() { }

    public FastVector(int initialCapacity)
    {
        if (initialCapacity > 0)
            SetBuffer(new T[initialCapacity]);
    }

    public FastVector(int initialCapacity, int capacityIncrement) : this(initialCapacity) => this.capacityIncrement = capacityIncrement;

    public int Size() => elementCount;
    public bool IsEmpty() => elementCount == 0;
    public int Capacity() => bufSize_;

    /// <summary>
    /// The index is checked only against the array: a slot past elementCount gives what lies in it,
    /// and without an array the read throws.
    /// </summary>
    public T ElementAt(int index) => elementData[index];
    public T FirstElement() => elementData[0];
    public T LastElement() => elementData[elementCount - 1];

    void SetBuffer(T[] buffer)
    {
        elementData = buffer;
        bufSize_ = buffer?.Length ?? 0;
    }

    void Resize(int length)
    {
        var buffer = new T[length];
        // SetSize may ask for fewer slots than there are elements; the smaller number keeps the
        // copy inside the new array.
        if (elementData != null)
            Array.Copy(elementData, buffer, Math.Min(elementCount, length));
        SetBuffer(buffer);
    }

    public void AddElement(T obj)
    {
        // Grows by a fixed step: with 2, ten additions to an empty vector make five arrays, of 2,
        // 4, 6, 8 and 10 slots. EnsureCapacity(10) beforehand makes one.
        if (bufSize_ < elementCount + 1)
            Resize(bufSize_ + capacityIncrement);
        elementData[elementCount] = obj;
        elementCount++;
    }

    public void Add(T obj) => AddElement(obj);

    public void InsertElementAt(T obj, int index)
    {
        if (bufSize_ < elementCount + 1)
            Resize(bufSize_ + capacityIncrement);
        // An index equal to elementCount appends. A larger one makes the length negative, and
        // Array.Copy throws before the count changes.
        Array.Copy(elementData, index, elementData, index + 1, elementCount - index);
        elementData[index] = obj;
        elementCount++;
    }

    public void SetElementAt(T obj, int index) => elementData[index] = obj;

    public void RemoveElementAt(int index)
    {
        Array.Copy(elementData, index + 1, elementData, index, elementCount - index - 1);
        // The freed slot is emptied so that the array doesn't keep a removed object alive.
        elementData[--elementCount] = default;
    }

    /// <summary>
    /// In a vector of int this overload wins over Remove(T): Remove(3) takes out the element at
    /// index 3, RemoveElement(3) the value 3.
    /// </summary>
    public void Remove(int index) => RemoveElementAt(index);

    public bool RemoveElement(T obj) => RemoveFound(IndexOf(obj));
    public bool Remove(T obj) => RemoveElement(obj);
    public bool RemoveElementFast(T obj) => RemoveFound(IndexOfFast(obj));

    bool RemoveFound(int index)
    {
        if (index < 0)
            return false;
        RemoveElementAt(index);
        return true;
    }

    public void RemoveAllElements()
    {
        // Clears the whole array, as slots past the count may hold elements left by
        // RemoveAllElementsKeep. An enumerator still walking this array reads default values from
        // here on.
        if (elementData != null)
            Array.Clear(elementData);
        SetBuffer(null);
        elementCount = 0;
    }

    public void RemoveAll() => RemoveAllElements();
    public void Clear() => RemoveAllElements();

    /// <summary>Empties a pool and keeps its array. The old elements stay in it until others replace them.</summary>
    public void RemoveAllElementsKeep() => elementCount = 0;

    public void SetSize(int newSize)
    {
        // With 4 elements in 10 slots, 7 only raises the count and shows whatever the slots hold,
        // while 2 makes a new array of exactly 2.
        if (newSize > bufSize_ || newSize < elementCount)
            Resize(newSize);
        elementCount = newSize;
    }

    public void TrimToSize()
    {
        if (elementCount == 0)
            SetBuffer(null);
        else if (elementCount < bufSize_)
            Resize(elementCount);
    }

    public void EnsureCapacity(int minCapacity)
    {
        if (bufSize_ < minCapacity)
            Resize(minCapacity);
    }

    public bool Contains(T elem) => IndexOf(elem) >= 0;
    public int IndexOf(T elem) => IndexOf(elem, 0);

    public int IndexOf(T elem, int index)
    {
        for (; index < elementCount; index++)
            if (EqualityComparer<T>.Default.Equals(elem, elementData[index]))
                return index;
        return -1;
    }

    public int LastIndexOf(T elem) => LastIndexOf(elem, elementCount - 1);

    public int LastIndexOf(T elem, int index)
    {
        while (index >= 0 && !EqualityComparer<T>.Default.Equals(elem, elementData[index]))
            index--;
        return Math.Max(index, -1);
    }

    // The "Fast" searches accept only the very same object and never ask an element for its own equality.
    public bool ContainsFast(T elem) => IndexOfFast(elem) >= 0;
    public int IndexOfFast(T elem) => IndexOfFast(elem, 0);

    public int IndexOfFast(T elem, int index)
    {
        // Numbers are never found: each side is boxed into an object of its own.
        for (; index < elementCount; index++)
            if (ReferenceEquals(elem, elementData[index]))
                return index;
        return -1;
    }

    public int LastIndexOfFast(T elem) => LastIndexOfFast(elem, elementCount - 1);

    public int LastIndexOfFast(T elem, int index)
    {
        while (index >= 0 && !ReferenceEquals(elem, elementData[index]))
            index--;
        return Math.Max(index, -1);
    }

    public void CopyInto(T[] anArray)
    {
        for (var i = 0; i < elementCount; i++)
            anArray[i] = elementData[i];
    }

    public override string ToString() => $"{GetType()}:size={bufSize_}";

    /// <summary>Walks the elements that are there at its first step.</summary>
    public Enumerator GetEnumerator() => new(this);
    IEnumerator<T> IEnumerable<T>.GetEnumerator() => GetEnumerator();
    IEnumerator IEnumerable.GetEnumerator() => GetEnumerator();

    public struct Enumerator(FastVector<T> vector) : IEnumerator<T>
    {
        T[] elements_;
        int count_, position_ = -1;

        public T Current { get; private set; }
        readonly object IEnumerator.Current => Current;

        public bool MoveNext()
        {
            // Later removals still move elements in the same array. With [a, b, c], removing index
            // 0 after a was read puts b in slot 0: the walk goes on at slot 1 with c and ends with
            // a default value.
            if (position_ < 0)
                (elements_, count_, position_) = (vector.elementData, vector.elementCount, 0);
            if (position_ >= count_)
                return false;
            Current = elements_[position_++];
            return true;
        }

        public readonly void Reset() => throw new NotSupportedException();
        /// <summary>
        /// Position 0 and not -1, or the next MoveNext would start over with the vector.
        /// </summary>
        public void Dispose() => (count_, position_) = (0, 0);
    }

    // What arrays, lists and vectors have in common: ArrayUtil sorts and searches all of them through it.
    int ICollection<T>.Count => elementCount;
    bool ICollection<T>.IsReadOnly => false;
    T IList<T>.this[int index] { get => elementData[index]; set => elementData[index] = value; }
    void IList<T>.Insert(int index, T item) => InsertElementAt(item, index);
    void IList<T>.RemoveAt(int index) => RemoveElementAt(index);
    void ICollection<T>.CopyTo(T[] array, int arrayIndex) => elementData?.AsSpan(0, elementCount).CopyTo(array.AsSpan(arrayIndex));
}

public class FastVector : FastVector<object>;
