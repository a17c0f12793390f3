/*
 * Helpers for arrays: reading them from table text, packing them into bytes and back, sorting and
 * searching. ToBytes and FromBytes are a pair and must keep the same layout, a count followed by
 * the values. The last method makes the game forget its downloaded packs.
 */
namespace main;

partial class AppData
{
    /// <summary>
    /// "3,5,8" gives [3, 5, 8]. GetInt2Array calls this for each row, so "1,2&amp;3" gives rows of
    /// different lengths.
    /// </summary>
    public static int[] GetIntArray(string text) => Array.ConvertAll(StringUtil.Split(text, ","), JInteger.ParseInt);

    /// <summary>Rows with "&amp;" between them.</summary>
    public static int[][] GetInt2Array(string text) => Array.ConvertAll(StringUtil.Split(text, "&"), GetIntArray);

    public byte[] BooleanToByteArray(bool[] bools) => ToBytes(bools, (os, value) => StreamUtil.WriteBoolean(os, value));
    public byte[] IntToByteArray(int[] ints) => ToBytes(ints, (os, value) => StreamUtil.WriteInt(os, value));

    /// <param name="size">Length of the result; -1 = as stored.</param>
    public bool[] SbyteArrayToBoolean(byte[] bytes, int size = -1) => FromBytes(bytes, size, StreamUtil.ReadBoolean);

    /// <inheritdoc cref="SbyteArrayToBoolean"/>
    public int[] SbyteArrayToInt(byte[] bytes, int size = -1) => FromBytes(bytes, size, StreamUtil.ReadInt);

    static byte[] ToBytes<T>(T[] values, Action<OutputStream, T> write)
    {
        using var os = new ByteArrayOutputStream();
        StreamUtil.WriteInt(os, values.Length);
        foreach (var value in values)
            write(os, value);
        return os.ToByteArray();
    }

    static T[] FromBytes<T>(byte[] bytes, int size, Func<InputStream, T> read)
    {
        using var stream = new ByteArrayInputStream(bytes);
        var count = SaveStream.ReadCount(stream, 1);
        // A given size wins over the stored count. Three stored values read with size 5 leave two
        // at their default; with size 2 the third is not read.
        var values = new T[size == -1 ? count : size];
        for (var i = 0; i < Math.Min(count, values.Length); i++)
            values[i] = read(stream);
        return values;
    }

    public static void Sort(int[] list) => Array.Sort(list);

    /// <summary>The largest first.</summary>
    public void BubbleSort(int[] list)
    {
        // Works in the caller's own array: [2, 9, 4] becomes [2, 4, 9], then [9, 4, 2].
        Array.Sort(list);
        Array.Reverse(list);
    }

    /// <summary>
    /// -1 stands for a missing key and for a null array alike.
    /// </summary>
    public static int SearchInteger(int[] array, int key) => array == null ? -1 : Array.IndexOf(array, key);
    public int GetStockTotal(int[] stock) => stock?.Sum() ?? 0;
    public int GetAllStock(int itemId) => 0;
    public int GetMainBGM() => 0;

    public static void Gc()
    {
        JSystem.Gc();
        JThread.Yield();
        JThread.Sleep(100);
    }

    /// <summary>Forgets the packs that were loaded from the net, so that the next start fetches them again.</summary>
    public void ResourceReDownload()
    {
        // Clears this flag alone; the others in the same number stay as they are.
        sysSave_.ints[SYSSAVEI_FLAG] &= ~SYSSAVE_FLAG_RES_DOWNLOADED;
        sysSave_.ints[SYSSAVEI_DLCNT] = 0;
        using var store = RecordStore.OpenRecordStore(RS_RESOURCE);
        store.RemoveAllRecord();
    }
}
