/*
 * Holds the pack format in place from both sides: PackWriter must produce the bytes of example,
 * and JarInflater must read them. Damage in the table stops the constructor, while damage to a
 * single entry only shows when that entry is asked for.
 */
using Larkmoor.PackBuilder;
using java.io;

namespace Larkmoor.Tests.Framework.Storage;

public class PackTest
{
    /// <summary>
    /// One entry: size of the contents (7), number of entries (1), then the name with its length,
    /// the place and the size 3. The contents are a length and "abc", 4 + 3 = 7 bytes. The array is
    /// shared, so tests change a copy.
    /// </summary>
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

    [Fact]
    public void An_entry_comes_in_the_current_language()
    {
        using var pack = new JarInflater(PackWriter.Write([("img/a.png", [1]), ("img/Japanese.lproj/a.png", [2]), ("img/English.lproj/b.png", [3])]));
        Assert.Equal([2], pack.GetData("img/a.png"));
        // The file exists only in English, and another language isn't used in its place.
        Assert.Null(pack.GetData("img/b.png"));
    }

    [Theory]
    [InlineData(8, 0xFF)] // the number of entries
    [InlineData(4, 0x70)] // the size of all contents
    [InlineData(12, 0x80)] // the length of a name
    public void A_damaged_table_ends_in_an_error(int position, byte value)
    {
        var damaged = example.ToArray();
        damaged[position] = value;
        Assert.ThrowsAny<Exception>(() => new JarInflater(damaged));
    }

    [Theory]
    [InlineData(26)] // its place
    [InlineData(35)] // its length
    public void A_damaged_entry_counts_as_missing(int position)
    {
        var damaged = example.ToArray();
        // The place becomes 127, behind the 7 bytes of contents, or the length becomes 127 with
        // only 3 bytes left.
        damaged[position] = 0x7F;
        Assert.Null(new JarInflater(damaged).GetData("img.inf"));
    }
}
