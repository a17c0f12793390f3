namespace vanto.nexa.util;

/// <summary>A text for every value of an enumeration. Stored data may hold more or fewer than there are now.</summary>
public class EnumStrs<T> : EnumArray<T, string> where T : struct, Enum
{
    public EnumStrs() { }
    public EnumStrs(string[] values) : base(values) { }
    public EnumStrs(ref string[] values) : base(ref values) { }

    /// <summary>The array itself, not a copy.</summary>
    public string[] ToArray() => ary_;

    public void Serialize(OutputStream stream)
    {
        StreamUtil.WriteInt(stream, Length);
        foreach (var value in ary_)
            StreamUtil.WriteString(stream, value);
    }

    public void Deserialize(InputStream stream)
    {
        var count = StreamUtil.ReadInt(stream);
        for (var i = 0; i < count; i++)
        {
            var value = StreamUtil.ReadString(stream);
            if (i < Length)
                ary_[i] = value;
        }
    }
}
