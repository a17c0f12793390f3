/*
 * Checks how StreamUtil stores arrays and single values by their type. The stream holds no type
 * names, so the reader must ask for the same types in the same order as the writer. Arrays start
 * with their length in a width that the caller chooses, and writer and reader must agree on it.
 */
using java.io;

namespace Larkmoor.Tests.Framework.Storage;

public class TypedValueTest
{
    enum Season { Spring, Summer }

    static string Write(Array array, int width)
    {
        var os = new ByteArrayOutputStream();
        StreamUtil.WriteArray(os, array, width);
        return Convert.ToHexString(os.ToByteArray());
    }

    [Fact]
    public void The_width_of_the_length_goes_down_to_inner_arrays()
    {
        int[][] rows = [[1], []];
        // Width 2 holds for the outer length 2 and the inner lengths 1 and 0, while the element
        // keeps its four bytes.
        Assert.Equal("0002" + "0001" + "00000001" + "0000", Write(rows, 2));
        Assert.Equal(rows, StreamUtil.ReadArray<int[][]>(new ByteArrayInputStream(Convert.FromHexString("000200010000000100" + "00")), 2));
        Assert.Equal("FF", Write(null!, 1));
        Assert.Equal("FFFFFFFFFFFFFFFF", Write(null!, 8));
        // In one byte FF means null, and 127 is already refused, so 126 is the longest array.
        Assert.Equal("StreamUtil.WriteArray : out of range 127 >= 127", Assert.Throws<ArgumentException>(() => Write(new int[127], 1)).Message);
        Assert.Equal("StreamUtil.WriteArray : unsupported by System.Decimal", Assert.Throws<ArgumentException>(() => Write(new decimal[1], 1)).Message);
    }

    [Fact]
    public void Values_of_every_kind_come_back()
    {
        object[] values =
        [
            true, (byte)200, (sbyte)-3, (short)-300, (ushort)60000, -5, 4000000000u, -6L, ulong.MaxValue, 1.5f, 2.5, "text",
            new FixedFloat(1, 5), Season.Summer, new Point(1, 2, 0), new[] { "a", null }, new Point[] { new(3, 4, 0) }, new int[][] { [1], null },
        ];
        var os = new ByteArrayOutputStream();
        foreach (var value in values)
            Assert.True(StreamUtil.WriteObject(os, value, value.GetType()));
        // An unsupported type returns false and writes nothing, or bytes would be left over at the
        // end.
        Assert.False(StreamUtil.WriteObject(os, 1m, typeof(decimal)));

        var stream = new ByteArrayInputStream(os.ToByteArray());
        foreach (var value in values)
            Assert.Equal(value, StreamUtil.ReadObject(stream, value.GetType()));
        Assert.Equal(0, stream.Available());
    }

    [Fact]
    public void A_given_array_keeps_what_the_data_does_not_fill()
    {
        // One byte of length, then three values. Five places keep their last two nines, two places
        // take the first two values, and an empty stream changes nothing.
        var stored = Convert.FromHexString("03" + "01" + "02" + "03");
        Assert.Equal([1, 2, 3, 9, 9], (byte[])StreamUtil.ReadArray(new ByteArrayInputStream(stored), new byte[] { 9, 9, 9, 9, 9 }, 1));
        Assert.Equal([1, 2], (byte[])StreamUtil.ReadArray(new ByteArrayInputStream(stored), new byte[2], 1));
        Assert.Equal([9], (byte[])StreamUtil.ReadArray(new ByteArrayInputStream([]), new byte[] { 9 }, 1));
        Assert.Throws<EOFException>(() => StreamUtil.ReadArray<int[]>(new ByteArrayInputStream(Convert.FromHexString("7FFFFFFF00")), 4));
    }
}
