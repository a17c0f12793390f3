using Larkmoor.PackBuilder;
using java.io;
using vanto.nexa.util;

namespace Larkmoor.Tests.Framework.Storage;

public class PackTest
{
    static readonly byte[] example = Convert.FromHexString(
        "00000000" + "00000007" + "00000001" + "00000007696D672E696E66" + "00000000" + "00000003" + "00" + "00000003616263");

    [Fact]
    public void The_builder_writes_what_the_reader_reads()
    {
        Assert.Equal(example, PackWriter.Write([("IMG.inf", "abc"u8.ToArray())]));

        using var pack = new JarInflater(example);
        Assert.Equal("abc"u8, pack.GetData("IMG.INF "));
        Assert.Equal(3, pack.GetSize("img.inf"));
        Assert.Null(pack.GetData("seb.inf"));
    }

    [Fact]
    public void A_pack_cut_short_ends_in_an_error()
    {
        for (var length = 0; length < example.Length; length++)
            Assert.Throws<EOFException>(() => new JarInflater(example[..length]));
    }
}
