/*
 * Splits a text once and hands out its items from front to back through one cursor. The number and
 * array readers all go through GetString, so the caller must read values in the order in which
 * they stand in the text. Nothing is looked up by name or position.
 */
namespace ext.util;

/// <summary>Reads values one after another from a text with separators.</summary>
public class StringArrayStream
{
    string[] stream_;
    int pos_;

    public StringArrayStream(string str) : this(str, "\t") { }
    public StringArrayStream(string str, string split) => Init(str, split);

    public void Init(string str, string split) => (stream_, pos_) = (StringUtil.Split(str, split, false, false, false), 0);
    public void Close() => (stream_, pos_) = (null, 0);

    /// <summary>Something is left.</summary>
    public bool IsRead() => stream_ != null && pos_ < stream_.Length;

    public StringArrayStream GetStringArrayStream() => GetStringArrayStream("\t");

    /// <summary>The next item as a stream of its own.</summary>
    public StringArrayStream GetStringArrayStream(string split) => new(GetString(), split);

    /// <summary>
    /// Each call uses up one item. Past the end, or after Close, it throws, so ask IsRead where the
    /// number of items isn't known.
    /// </summary>
    public string GetString() => stream_[pos_++];
    public int GetInt() => JInteger.ParseInt(GetString().Trim());
    public sbyte GetByte() => (sbyte)GetInt();
    public short GetShort() => short.Parse(GetString().Trim());

    // Arrays begin with their length. A negative one stands for null.
    public int[] GetIntArray() => Read(GetInt);
    public short[] GetShortArray() => Read(GetShort);
    public sbyte[] GetByteArray() => Read(GetByte);
    public string[] GetStringArray() => Read(GetString);
    /// <summary>
    /// Rows bring their own lengths: the items 2, 1, 7, 2, 8, 9 become {7} and {8, 9}. Only the
    /// outer length may be negative.
    /// </summary>
    public int[][] GetDoubleArray() => Read(() => ReadRow(GetInt));
    public short[][] GetShortDoubleArray() => Read(() => ReadRow(GetShort));
    public sbyte[][] GetByteDoubleArray() => Read(() => ReadRow(GetByte));

    T[] Read<T>(Func<T> read)
    {
        // The length has to be read first, as it comes from the same cursor as the items.
        var length = GetInt();
        return length < 0 ? null : ReadItems(length, read);
    }

    T[] ReadRow<T>(Func<T> read) => ReadItems(GetInt(), read);

    static T[] ReadItems<T>(int length, Func<T> read)
    {
        var items = new T[length];
        for (var i = 0; i < length; i++)
            items[i] = read();
        return items;
    }

    public void Show()
    {
        if (!Config.DEBUG || stream_ == null)
            return;
        Log.Println($"size={stream_.Length}:");
        for (var i = 0; i < stream_.Length; i++)
            Log.Println($"{i} [ {stream_[i]} ]");
        Log.Println("");
    }
}
