namespace vanto.nexa.util;

/// <summary>A number for every value of an enumeration. Stored data may hold more or fewer than there are now.</summary>
public class EnumInts<T> : EnumArray<T, int> where T : struct, Enum
{
    public EnumInts() { }
    public EnumInts(int[] values) : base(values) { }
    public EnumInts(ref int[] values) : base(ref values) { }

    public void Serialize(OutputStream stream)
    {
        StreamUtil.WriteInt(stream, Length);
        foreach (var value in ary_)
            StreamUtil.WriteInt(stream, value);
    }

    public void Deserialize(InputStream stream)
    {
        var count = StreamUtil.ReadInt(stream);
        for (var i = 0; i < count; i++)
        {
            var value = StreamUtil.ReadInt(stream);
            if (i < Length)
                ary_[i] = value;
        }
    }
}
