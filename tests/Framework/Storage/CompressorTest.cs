using System.Text;

namespace Larkmoor.Tests.Framework.Storage;

public class CompressorTest
{
    [Theory]
    [InlineData("a", "00000015861906")]
    [InlineData("aaaa", "00000018861906")]
    [InlineData("aab", "00000017862946")]
    public void Stored_data_depends_on_every_bit(string text, string expected)
    {
        var packed = Compressor.Compress(Encoding.ASCII.GetBytes(text));
        Assert.Equal(expected, Convert.ToHexString(packed));
        Assert.Equal(text, Encoding.ASCII.GetString(Compressor.Expand(packed)));
    }

    [Fact]
    public void Any_bytes_come_back()
    {
        var random = new System.Random(1);
        // The third power makes small values frequent and codes of very different length.
        var data = Enumerable.Range(0, 20_000).Select(i => (byte)(Math.Pow(random.NextDouble(), 3) * 256)).ToArray();
        Assert.Equal(data, Compressor.Expand(Compressor.Compress(data)));
        Assert.Empty(Compressor.Compress([]));
        Assert.Null(Compressor.Compress(null));
    }

    [Fact]
    public void Damaged_data_gives_null_at_once()
    {
        // The root is a leaf: its code has no bits, and the bytes would never end.
        Assert.Null(Compressor.Expand(Convert.FromHexString("0000002001000000")));
        // A tree that only goes down.
        Assert.Null(Compressor.Expand([0, 0x7F, 0, 0, .. new byte[0x7F0000 / 8]]));

        var packed = Compressor.Compress("a golfer walks over the moor"u8.ToArray());
        for (var length = 4; length < packed.Length; length++)
            Assert.Null(Compressor.Expand(packed[..length]));
        var random = new System.Random(2);
        for (var round = 0; round < 2000; round++)
        {
            var damaged = packed.ToArray();
            damaged[random.Next(damaged.Length)] ^= (byte)(1 << random.Next(8));
            Assert.True((Compressor.Expand(damaged)?.Length ?? 0) <= packed.Length * 8);
        }
    }
}
