/*
 * Checks the byte format of StreamUtil in both directions, with hex strings standing for the
 * stream. Write runs an action on an empty stream and returns what it wrote, and Read makes a
 * stream from such a string. Further tests cover data that ends early or states a wrong length,
 * the version mark that a stream carries for a while, and the final steps that are collected
 * during reading and run later.
 */
using java.io;

namespace Larkmoor.Tests.Framework.Storage;

public class StreamUtilTest
{
    static string Write(Action<OutputStream> write)
    {
        var os = new ByteArrayOutputStream();
        write(os);
        return Convert.ToHexString(os.ToByteArray());
    }

    static InputStream Read(string hex) => new ByteArrayInputStream(Convert.FromHexString(hex));

    [Fact]
    public void Numbers_put_their_highest_byte_first()
    {
        Assert.Equal("FFFE" + "00000001" + "FFFFFFFFFFFFFFFE" + "3F800000" + "3FF0000000000000" + "01", Write(os =>
        {
            StreamUtil.WriteShort(os, -2);
            StreamUtil.WriteInt(os, 1);
            StreamUtil.WriteLong(os, -2);
            StreamUtil.WriteFloat(os, 1);
            StreamUtil.WriteDouble(os, 1);
            StreamUtil.WriteBoolean(os, true);
        }));
        // The tail differs from what was written above: a boolean byte of 02 reads as false, 0100
        // with its low byte first is 1, and FFFFD8F0 is the integer -10000, which the old float
        // format reads as -1.
        var stream = Read("FFFE" + "00000001" + "FFFFFFFFFFFFFFFE" + "3F800000" + "3FF0000000000000" + "02" + "0100" + "FFFFD8F0");
        Assert.Equal(-2, StreamUtil.ReadShort(stream));
        Assert.Equal(1, StreamUtil.ReadInt(stream));
        Assert.Equal(-2, StreamUtil.ReadLong(stream));
        Assert.Equal(1, StreamUtil.ReadFloat(stream));
        Assert.Equal(1, StreamUtil.ReadDouble(stream));
        Assert.False(StreamUtil.ReadBoolean(stream));
        Assert.Equal(1, StreamUtil.ReadShortLE(stream));
        Assert.Equal(-1, StreamUtil.ReadFloat_iOS_OLD(stream));
    }

    /// <summary>
    /// The length counts UTF-8 bytes, not letters: one for a and three for あ make 4. Null has the
    /// length -1, which keeps it apart from the empty text.
    /// </summary>
    [Theory]
    [InlineData(null, "FFFFFFFF")]
    [InlineData("", "00000000")]
    [InlineData("aあ", "0000000461E38182")]
    public void A_text_is_a_block(string? text, string bytes)
    {
        Assert.Equal(bytes, Write(os => StreamUtil.WriteString(os, text)));
        Assert.Equal(text, StreamUtil.ReadString(Read(bytes)));
    }

    [Fact]
    public void Data_that_ends_early_tells_how_much_is_missing()
    {
        Assert.Equal("request[4] read[2]", Assert.Throws<EOFException>(() => StreamUtil.ReadInt(Read("0000"))).Message);
        // The length of a damaged block claims no memory.
        Assert.Equal("request[2147483647] read[1]", Assert.Throws<EOFException>(() => StreamUtil.Read(Read("7FFFFFFF00"), true)).Message);
        // FFFFFFFE is the length -2. Only -1 stands for null, so this one throws.
        Assert.Throws<OverflowException>(() => StreamUtil.Read(Read("FFFFFFFE00"), true));
    }

    [Fact]
    public void A_large_block_comes_back_from_a_stream_that_gives_it_in_pieces()
    {
        // Random bytes show a piece that is lost or out of place, which zeros would hide. The
        // fixed seed repeats them in each run.
        var data = new byte[300_000];
        new System.Random(1).NextBytes(data);
        InputStream stream = new BufferedStream(new MemoryStream(data), 1000);
        Assert.Equal(data, StreamUtil.Read(stream, data.Length));
    }

    /// <summary>
    /// A mark takes seven bytes, three fixed ones and a four-byte version. Version 2 is accepted
    /// and leaves one byte. The number 1001, other leading bytes or only six bytes mean no mark:
    /// the version is 0 and nothing is consumed.
    /// </summary>
    [Theory]
    [InlineData("56455200000002" + "AA", 2, 1)]
    [InlineData("564552000003E9" + "AA", 0, 8)]
    [InlineData("00000000000000" + "AA", 0, 8)]
    [InlineData("564552000000", 0, 6)]
    public void A_version_mark_is_read_only_where_there_is_one(string data, int version, int left)
    {
        var stream = Read(data);
        using (StreamUtil.ReadVersion(stream))
        {
            Assert.Equal(version, stream.Version);
            Assert.Equal(left, stream.Available());
        }
        Assert.Equal(0, stream.Version);
    }

    [Fact]
    public void Last_steps_run_with_those_that_they_add()
    {
        var log = "";
        StreamUtil.AddFinalDeserialize(() => log += "outer");
        // Push opens a list of its own, so Pop runs a, then the b that a added, and leaves outer
        // waiting for the last call.
        StreamUtil.PushFinalDeserialize();
        StreamUtil.AddFinalDeserialize(() =>
        {
            log += "a";
            StreamUtil.AddFinalDeserialize(() => log += "b");
        });
        StreamUtil.PopFinalDeserialize();
        Assert.Equal("ab", log);
        StreamUtil.ExecuteFinalDeserialize();
        Assert.Equal("abouter", log);
    }
}
