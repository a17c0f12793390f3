/*
 * Pins down how Property writes its five kinds of values, and what Load does with shorter, longer
 * and damaged data. Saves of players have this form, so a change that breaks the expected bytes
 * also breaks loading them.
 */
using java.io;

namespace Larkmoor.Tests.Framework.Storage;

public class PropertyTest
{
    [Fact]
    public void The_bytes_of_a_record_are_the_save_format()
    {
        // The number of sections, then a type from 0 to 4 with the count 0 for each: 4 + 5 * 8 =
        // 44 bytes.
        Assert.Equal("00000005" + "0000000000000000" + "0000000100000000" + "0000000200000000" + "0000000300000000" + "0000000400000000",
            Convert.ToHexString(new Property().ToByteArray()));

        // One value of each kind. The inner record is preceded by its size, 0x2C, which is the 44
        // bytes of an empty one. Text and byte arrays have their length in front, and a null array
        // is written as the length -1.
        var record = new Property([new Property()], [7], [-1], ["abc"], [[9], null]);
        Assert.Equal("00000005" + "00000000000000010000002C" + Convert.ToHexString(new Property().ToByteArray())
            + "000000010000000100000007" + "0000000200000001FFFFFFFFFFFFFFFF" + "000000030000000100000003616263"
            + "00000004000000020000000109FFFFFFFF",
            Convert.ToHexString(record.ToByteArray()));

        var loaded = new Property();
        loaded.Load(record.ToByteArray());
        Assert.Equal(record.ToByteArray(), loaded.ToProperty().ToByteArray());
    }

    [Fact]
    public void Defaults_stay_behind_the_end_of_an_older_save()
    {
        var save = new Property(null, [1, 2, 3], null, null, null).ToByteArray();
        var newer = new Property(null, [10, 20, 30, 40, 50], null, null, null);
        newer.Load(save);
        // The save has three numbers, so 40 and 50 stay as they were.
        Assert.Equal([1, 2, 3, 40, 50], newer.ints);

        var older = new Property([new Property(null, [5, 6], null, null, null)], [10], null, null, null);
        // The other way round, an array that exists keeps its length and drops what the save has
        // beyond it: one number of three, one record of two. A null array takes over the saved one
        // whole. The rule holds inside the inner record too, where [5, 6] becomes [1, 6].
        older.Load(new Property([new Property(null, [1], null, null, null), new Property()], [1, 2, 3], [4], null, null).ToByteArray());
        Assert.Equal([1], older.ints);
        Assert.Equal([4], older.lngs);
        Assert.Equal([1, 6], Assert.Single(older.pros).ints);
    }

    [Fact]
    public void A_copy_shares_nothing()
    {
        var record = new Property([new Property(null, [1], null, null, null)], [2], null, null, [[3], null]);
        var copy = record.ToProperty();
        // Changes the source at three depths, so a copy that shared any of these arrays would show
        // a 9.
        record.pros[0].ints[0] = record.ints[0] = record.bins[0][0] = 9;
        Assert.Equal(1, copy.pros[0].ints[0]);
        Assert.Equal(2, copy.ints[0]);
        Assert.Equal([3], copy.bins[0]);
        Assert.Null(copy.bins[1]);
    }

    [Fact]
    public void Damaged_records_end_in_an_error()
    {
        // Two thousand million numbers that never come.
        Assert.Throws<EOFException>(() => new Property().Load(Convert.FromHexString("00000005" + "00000001" + "7FFFFFFF" + "00000007")));

        // Such depth must end in an exception, as a stack overflow can't be caught and would end
        // the whole test run.
        Assert.Throws<IllegalFileException>(() => new Property().Load(Nest(5000)));
    }

    /// <summary>Records inside one another.</summary>
    static byte[] Nest(int depth)
    {
        var os = new ByteArrayOutputStream();
        // Each level is a header of 16 bytes, and size is what still follows it. For a depth of
        // 5000 it falls from 80000 to 0, where the innermost record is empty.
        for (var size = depth * 16; size >= 0; size -= 16)
        {
            StreamUtil.WriteInt(os, 1);
            StreamUtil.WriteInt(os, Property.TYPE_PRO);
            StreamUtil.WriteInt(os, 1);
            StreamUtil.WriteInt(os, size);
        }
        return os.ToByteArray();
    }
}
