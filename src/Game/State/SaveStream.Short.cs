namespace game;

// Arrays and lists behind an int16 count, as table rows and objects of the map save them.
partial class SaveStream
{
    public static void WriteInts16(OutputStream os, int[] values)
    {
        StreamUtil.WriteShort(os, (short)values.Length);
        PutInts(os, values);
    }

    public static void WriteInts16(OutputStream os, Vector<int> values)
    {
        StreamUtil.WriteShort(os, (short)values.Size());
        foreach (var value in values)
            StreamUtil.WriteInt(os, value);
    }

    public static int[] ReadInts16(InputStream stream)
    {
        var values = new int[ReadCount16(stream, sizeof(int))];
        FillInts(stream, values);
        return values;
    }

    public static void ReadInts16(InputStream stream, Vector<int> list)
    {
        list.RemoveAllElements();
        foreach (var value in ReadInts16(stream))
            list.Add(value);
    }

    /// <summary>An array of this length; the saved values fill it from its beginning.</summary>
    public static int[] ReadInts16(InputStream stream, int length) => Fill16(stream, new int[length], sizeof(int), StreamUtil.ReadInt);

    static T[] Fill16<T>(InputStream stream, T[] values, int itemSize, Func<InputStream, T> read)
    {
        var count = ReadCount16(stream, itemSize);
        if (count > values.Length)
            throw new IllegalFileException($"A save holds {count} values where {values.Length} are known.");
        for (var i = 0; i < count; i++)
            values[i] = read(stream);
        return values;
    }

    public static void WriteFloats16(OutputStream os, float[] values)
    {
        StreamUtil.WriteShort(os, (short)values.Length);
        foreach (var value in values)
            StreamUtil.WriteFloat(os, value);
    }

    /// <inheritdoc cref="ReadInts16(InputStream, int)"/>
    public static float[] ReadFloats16(InputStream stream, int length) => Fill16(stream, new float[length], sizeof(float), StreamUtil.ReadFloat);

    public static void WriteTexts16(OutputStream os, string[] texts)
    {
        StreamUtil.WriteShort(os, (short)texts.Length);
        foreach (var text in texts)
            StreamUtil.WriteString(os, text);
    }

    /// <summary>Texts that the save doesn't know stay as they are.</summary>
    public static void FillTexts16(InputStream stream, string[] texts) => Fill16(stream, texts, sizeof(int), StreamUtil.ReadString);

    /// <summary>Each number in two bytes.</summary>
    public static void WriteShorts16(OutputStream os, int[] values)
    {
        StreamUtil.WriteShort(os, (short)values.Length);
        PutShorts(os, values);
    }

    public static int[] ReadShorts16(InputStream stream)
    {
        var values = new int[ReadCount16(stream, sizeof(short))];
        FillShorts(stream, values);
        return values;
    }

    /// <summary>Each entry behind a count of its own. Of a log that has grown too long for its count, the newest entries are kept.</summary>
    public static void WriteIntLists16(OutputStream os, Vector<int[]> list)
    {
        var count = Math.Min(list.Size(), short.MaxValue);
        StreamUtil.WriteShort(os, (short)count);
        for (var i = list.Size() - count; i < list.Size(); i++)
            WriteInts16(os, list.ElementAt(i));
    }

    /// <param name="length">Of every entry; -1 = as saved.</param>
    public static Vector<int[]> ReadIntLists16(InputStream stream, int length = -1)
    {
        var list = new Vector<int[]>();
        for (var rest = ReadCount16(stream, sizeof(short)); rest > 0; rest--)
            list.Add(length < 0 ? ReadInts16(stream) : ReadInts16(stream, length));
        return list;
    }
}
