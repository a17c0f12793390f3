/*
 * Turns the billing state into two byte blocks and back. Write and Load carry the products, the
 * tasks outside a game, the purchase log and the receipts; WriteGame and LoadGame carry confirm_,
 * grants and the tasks of one game. The blocks hold no field names, so each reader must take the
 * values in the writer's order and widths. Load replaces the whole task list and therefore has to
 * run before LoadGame.
 */
namespace system.billing.ui;

// Two blocks: what belongs to the player goes into the system save, what belongs to one game into that game's.
partial class BillingManager
{
    public virtual byte[] Write() => Write(os =>
    {
        StreamUtil.WriteShort(os, (short)itemList_.Count);
        foreach (var item in itemList_)
        {
            StreamUtil.WriteShort(os, (short)item.GetId());
            item.Serialize(os);
        }
        WriteList(os, GetApplyTaskList(false));
        WriteList(os, purchaseLog_);
        Save(os);
    });

    public virtual byte[] WriteGame() => Write(os =>
    {
        StreamUtil.WriteBoolean(os, confirm_);
        var items = GetItemList(true);
        StreamUtil.WriteInt(os, items.Count);
        foreach (var item in items)
        {
            StreamUtil.WriteInt(os, item.GetId());
            StreamUtil.WriteBoolean(os, item.provision_);
        }
        WriteList(os, GetApplyTaskList(true));
    });

    static byte[] Write(Action<OutputStream> write)
    {
        using var stream = new ByteArrayOutputStream();
        write(stream);
        return stream.ToByteArray();
    }

    static void WriteList<T>(OutputStream os, List<T> list) where T : ISerializable
    {
        // A short counts up to 32767 entries.
        StreamUtil.WriteShort(os, (short)list.Count);
        foreach (var entry in list)
            entry.Serialize(os);
    }

    /// <summary>
    /// A subclass that serializes more than BillingItem needs the generic Load with its own type,
    /// or Forgotten reads too few bytes.
    /// </summary>
    public virtual void Load(byte[] data) => Load<BillingItem>(data, true);

    /// <param name="baseLoad">With the receipts.</param>
    public virtual void Load<T>(byte[] data, bool baseLoad) where T : BillingItem, new()
    {
        using var stream = new ByteArrayInputStream(data);
        var count = StreamUtil.ReadShort(stream);
        for (var i = 0; i < count; i++)
            (items_[StreamUtil.ReadShort(stream)] ?? Forgotten<T>(i)).Deserialize(stream);
        applyTaskList_ = ReadTasks(stream);
        purchaseLog_ = ReadList<PurchaseRecord>(stream);
        // They are last in the block, so leaving them unread disturbs nothing.
        if (baseLoad)
            Load(stream);
    }

    /// <summary>Takes the place of a product that is no longer sold while its record is read.</summary>
    static T Forgotten<T>(int id) where T : BillingItem, new()
    {
        // The id is only the record's position: the item is thrown away once its Deserialize has
        // moved the stream to the next record.
        var item = new T();
        item.Init(id, 0, "", "", "", BillingItem.TYPE_INAPP, "");
        return item;
    }

    public virtual void LoadGame(byte[] data)
    {
        using var stream = new ByteArrayInputStream(data);
        confirm_ = StreamUtil.ReadBoolean(stream);
        // Tasks of the game loaded before must not run in this one; those outside a game stay.
        applyTaskList_.RemoveAll(task => task.IsGameApply());
        for (var rest = StreamUtil.ReadInt(stream); rest > 0; rest--)
        {
            // Both values are read before the lookup, so an id that is gone doesn't shift the
            // records after it.
            var (id, isGranted) = (StreamUtil.ReadInt(stream), StreamUtil.ReadBoolean(stream));
            GetItem(id)?.SetProvision(isGranted);
        }
        applyTaskList_.AddRange(ReadTasks(stream));
    }

    static List<ApplyTask> ReadTasks(InputStream stream) => ReadList<ApplyTask>(stream).FindAll(task => task.Enable());

    static List<T> ReadList<T>(InputStream stream) where T : ISerializable, new()
    {
        var list = new List<T>();
        for (var rest = StreamUtil.ReadShort(stream); rest > 0; rest--)
        {
            var entry = new T();
            entry.Deserialize(stream);
            list.Add(entry);
        }
        return list;
    }
}
