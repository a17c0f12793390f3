namespace vanto.nexa.util;

/// <summary>A place in a <see cref="FastLinkedList{T}"/>. After its removal the list uses it again for another value.</summary>
public class FastLinkedListNode<T>
{
    public T Value;
    public FastLinkedListNode<T> Next, Previous;

    public FastLinkedListNode() { }
    public FastLinkedListNode(T value) => Value = value;
}

/// <summary>A linked list that owns its nodes and makes none while it keeps its size. It trusts its caller to name only nodes in it.</summary>
public class FastLinkedList<T>
{
    const int EXPAND = 50;

    FastLinkedListNode<T>[] buf_ = [];
    int bufIndex_;

    // Removed nodes, the last one on top.
    FastLinkedListNode<T>[] invalidList_ = new FastLinkedListNode<T>[10];
    int invalidListNum_;

    int count_;
    public FastLinkedListNode<T> First, Last;

    public FastLinkedList() => Expand(10);

    public int Count => count_;

    void Expand(int slots)
    {
        var used = buf_.Length;
        Array.Resize(ref buf_, used + slots);
        for (var i = used; i < buf_.Length; i++)
            buf_[i] = new FastLinkedListNode<T>();
    }

    /// <summary>Takes the same time however long the list is: the nodes keep their values until they are used again.</summary>
    public void Clear()
    {
        bufIndex_ = invalidListNum_ = count_ = 0;
        First = Last = null;
    }

    public FastLinkedListNode<T> AddFirst(T value) => Link(null, value, First);
    public FastLinkedListNode<T> AddLast(T value) => Link(Last, value, null);

    /// <summary>Without a node the value goes to the end.</summary>
    public FastLinkedListNode<T> AddAfter(FastLinkedListNode<T> node, T value) =>
        count_ == 0 || node == null ? AddLast(value) : Link(node, value, node.Next);

    /// <summary>Without a node the value goes to the start.</summary>
    public FastLinkedListNode<T> AddBefore(FastLinkedListNode<T> node, T value) =>
        count_ == 0 || node == null ? AddFirst(value) : Link(node.Previous, value, node);

    FastLinkedListNode<T> Link(FastLinkedListNode<T> previous, T value, FastLinkedListNode<T> next)
    {
        var node = Take();
        (node.Previous, node.Value, node.Next) = (previous, value, next);
        if (previous != null)
            previous.Next = node;
        else
            First = node;
        if (next != null)
            next.Previous = node;
        else
            Last = node;
        count_++;
        return node;
    }

    FastLinkedListNode<T> Take()
    {
        if (invalidListNum_ > 0)
            return invalidList_[--invalidListNum_];
        if (bufIndex_ == buf_.Length)
            Expand(EXPAND);
        return buf_[bufIndex_++];
    }

    public void Remove(FastLinkedListNode<T> node)
    {
        if (node == null)
            return;
        if (node.Previous != null)
            node.Previous.Next = node.Next;
        if (node.Next != null)
            node.Next.Previous = node.Previous;
        if (node == First)
            First = node.Next;
        if (node == Last)
            Last = node.Previous;
        if (invalidListNum_ == invalidList_.Length)
            Array.Resize(ref invalidList_, invalidListNum_ + EXPAND);
        invalidList_[invalidListNum_++] = node;
        count_--;
    }

    public void RemoveFirst() => Remove(First);
    public void RemoveLast() => Remove(Last);

    public FastLinkedListNode<T> Find(T value)
    {
        var node = First;
        while (node != null && !node.Value.Equals(value))
            node = node.Next;
        return node;
    }

    public FastLinkedListNode<T> FindLast(T value)
    {
        var node = Last;
        while (node != null && !node.Value.Equals(value))
            node = node.Previous;
        return node;
    }
}
