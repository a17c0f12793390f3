namespace vanto.nexa.util;

// Loading goes over what the record already holds. Arrays that are there keep their length: an old save leaves the newer
// defaults behind its end, and a newer save loses what this version has no place for.
partial class Property
{
    /// <summary>More records inside one another than any save has. Damaged data must not exhaust the stack.</summary>
    const int MAX_DEPTH = 32;

    int depth_;

    public void Load(byte[] data)
    {
        using var stream = new ByteArrayInputStream(data);
        Load(stream);
    }

    public void Load(InputStream stream)
    {
        for (var types = StreamUtil.ReadInt(stream); types > 0; types--)
            ReadSection(stream);
    }

    /// <summary>For records of an old build, which may end behind any section.</summary>
    public void Load_iOS_OLD(byte[] data)
    {
        using var stream = new ByteArrayInputStream(data);
        Load_iOS_OLD(stream);
    }

    /// <inheritdoc cref="Load_iOS_OLD(byte[])"/>
    public void Load_iOS_OLD(InputStream stream)
    {
        for (var types = StreamUtil.ReadInt(stream); types > 0 && stream.Available() > 0; types--)
            ReadSection(stream);
    }

    void ReadSection(InputStream stream)
    {
        var type = StreamUtil.ReadInt(stream);
        Read(stream, type, StreamUtil.ReadInt(stream), null);
    }

    public void Read_iOS_OLD(InputStream stream, int type, int size, byte[] ids) => Read(stream, type, size, ids);

    /// <param name="ids">Not used.</param>
    public void Read(InputStream stream, int type, int size, byte[] ids)
    {
        switch (type)
        {
            case TYPE_PRO: ReadItems(ref pros, size, i => ReadRecord(stream, i)); break;
            case TYPE_INT: ReadItems(ref ints, size, _ => StreamUtil.ReadInt(stream)); break;
            case TYPE_LNG: ReadItems(ref lngs, size, _ => StreamUtil.ReadLong(stream)); break;
            case TYPE_STR: ReadItems(ref strs, size, _ => StringUtil.GetString(StreamUtil.Read(stream, true))); break;
            case TYPE_BIN: ReadItems(ref bins, size, _ => StreamUtil.Read(stream, true)); break;
        }
    }

    static void ReadItems<T>(ref T[] items, int size, Func<int, T> read)
    {
        // A new array grows with what arrives: a damaged size must not claim memory.
        var isNew = items == null;
        if (isNew)
            items = new T[Math.Min(size, 1024)];
        for (var i = 0; i < size; i++)
        {
            var item = read(i);
            if (isNew && i == items.Length)
                Array.Resize(ref items, (int)Math.Min(size, items.Length * 2L));
            if (i < items.Length)
                items[i] = item;
        }
    }

    Property ReadRecord(InputStream stream, int index)
    {
        if (depth_ == MAX_DEPTH)
            throw new IllegalFileException($"More than {MAX_DEPTH} records lie inside one another.");
        var record = new Property(index < pros.Length ? pros[index] : null) { depth_ = depth_ + 1 };
        record.Load(StreamUtil.Read(stream, true));
        return record;
    }
}
