/*
 * Checks the streams that gather bytes or single bits in memory, and the one that reads bits back.
 */
namespace Larkmoor.Tests.Framework.Storage;

public class BitStreamTest
{
    [Fact]
    public void Bytes_cross_the_blocks_in_which_they_are_kept()
    {
        var data = Enumerable.Range(0, 700).Select(i => (byte)i).ToArray();
        using var os = new ByteListOutputStream();
        os.Write(data[0]);
        os.Write(data, 1, 255);
        os.Write(data, 256, 444);
        Assert.Equal(data, os.ToByteArray());
        Assert.Equal(data[250..270], os.ToByteArray(250, 20));
        // A range that starts behind the 700 bytes gives zeros, not an error.
        Assert.Equal(0, os.ToByteArray(760, 20)[0]);
        os.Reset();
        os.Write(5);
        Assert.Equal([5], os.ToByteArray());
    }

    [Fact]
    public void Bits_fill_a_byte_from_below()
    {
        var os = new BitArrayOutputStream();
        foreach (var bit in new[] { 1, 0, 1 })
            os.Write(bit);
        Assert.Equal(3, os.BitCount());
        // The first bit has the value 1 and the third 4, which makes 5. Asking twice shows that
        // ToByteArray leaves the stream unchanged.
        Assert.Equal([5], os.ToByteArray());
        Assert.Equal([5], os.ToByteArray());

        var bits = new BitArrayInputStream([5]);
        Assert.Equal([1, 0, 1], new[] { bits.Read(), bits.Read(), bits.Read() });
        // Three of the eight bits are read, so only five are left to skip, and the next read
        // reports the end.
        Assert.Equal(5, bits.Skip(9));
        Assert.Equal(-1, bits.Read());
    }
}
