/*
 * Checks Java-style streams layered over byte arrays, and the platform stream that each input
 * stream can hand out. Data streams wrap byte streams, so typed values are written to one array
 * and read back from another. The tests cover end of data, mark and reset, the version stack, byte
 * order and truncated input.
 */
using java.io;

namespace Larkmoor.Tests.Framework.Base;

public class StreamsTest
{
    [Fact]
    public void The_end_of_a_byte_array_shows_as_minus_one()
    {
        // Offset 2 and length 3 expose just the bytes 2, 3 and 4.
        var stream = new ByteArrayInputStream([0, 1, 2, 3, 4, 5], 2, 3);
        Assert.Equal(3, stream.Available());
        Assert.Equal([2, 3, 4, -1], [stream.Read(), stream.Read(), stream.Read(), stream.Read()]);
        Assert.Equal(-1, stream.Read(new byte[4], 0, 4));
        // The end is -1 on the Java side but 0 on the platform side, so the wrapper has to
        // translate it.
        Assert.Equal(0, stream.GetWrappedStream().Read(new byte[4], 0, 4));
    }

    [Fact]
    public void Reset_goes_back_to_the_mark_any_number_of_times()
    {
        InputStream stream = new DataInputStream(new ByteArrayInputStream([0, 1, 2, 3]));
        Assert.Equal(1, stream.Skip(1));
        // The limit of 0 does not expire the mark, although three bytes are passed before each
        // reset.
        stream.Mark(0);
        for (var i = 0; i < 2; i++)
        {
            Assert.Equal(3, stream.Skip(10));
            stream.Reset();
            Assert.Equal(3, stream.Available());
        }
    }

    [Fact]
    public void A_platform_reader_seeks_in_what_others_have_read_from()
    {
        var stream = new ByteArrayInputStream([0, 1, 2, 3]);
        stream.Skip(3);
        var platform = new DataInputStream(stream).GetWrappedStream();
        // The platform view counts from the start of the array, including bytes skipped before it
        // was created.
        Assert.Equal(3, platform.Position);
        Assert.Equal(0, platform.Seek(0, SeekOrigin.Begin));
        Assert.Equal(0, platform.ReadByte());
        Assert.Throws<NotSupportedException>(() => platform.Seek(0, SeekOrigin.End));
    }

    [Fact]
    public void Versions_come_back_in_reverse_order()
    {
        var stream = new ByteArrayInputStream([]) { Version = 5 };
        // With nothing pushed, a pop leaves the version alone. Once 3 and 7 have been pushed, the
        // pops give 3 and then 0, not the earlier 5.
        stream.PopVersion();
        Assert.Equal(5, stream.Version);
        stream.PushVersion(3);
        stream.PushVersion(7);
        stream.PopVersion();
        Assert.Equal(3, stream.Version);
        stream.PopVersion();
        Assert.Equal(0, stream.Version);
    }

    [Fact]
    public void Written_bytes_outlive_the_stream_but_not_a_reset()
    {
        var stream = new ByteArrayOutputStream();
        stream.Write([1, 2]);
        stream.Reset();
        // One byte is stored, the low eight bits: 0x1FF becomes 0xFF.
        stream.Write(0x1FF);
        stream.Dispose();
        Assert.Equal([0xFF], stream.ToByteArray());
        Assert.Equal(1, stream.Size());
    }

    [Fact]
    public void Typed_values_are_stored_highest_byte_first()
    {
        var bytes = new ByteArrayOutputStream();
        var data = new DataOutputStream(bytes);
        data.WriteBoolean(true);
        // Only the low 16 bits are kept: 65537 is 0x10001 and is stored as 0001.
        data.WriteShort(65537);
        data.WriteInt(258);
        data.WriteLong(-2);
        data.WriteFloat(1);
        data.WriteDouble(-2);
        data.WriteUTF("é");
        Assert.Equal(
            "01" + "0001" + "00000102" + "FFFFFFFFFFFFFFFE" + "3F800000" + "C000000000000000" + "0002C3A9",
            Convert.ToHexString(bytes.ToByteArray()));

        var read = new DataInputStream(new ByteArrayInputStream(bytes.ToByteArray()));
        Assert.True(read.ReadBoolean());
        Assert.Equal([1, 258, -2, 1, -2], new double[] { read.ReadShort(), read.ReadInt(), read.ReadLong(), read.ReadFloat(), read.ReadDouble() });
        Assert.Equal("é", read.ReadUTF());
        Assert.Equal(0, read.Available());
    }

    public static TheoryData<string, Action<DataInputStream>> Reads => new()
    {
        { "short", s => s.ReadShort() },
        { "int", s => s.ReadInt() },
        { "float", s => s.ReadFloat() },
        { "double", s => s.ReadDouble() },
        { "text", s => s.ReadUTF() },
    };

    [Theory, MemberData(nameof(Reads))]
    public void A_value_that_is_cut_off_fails(string name, Action<DataInputStream> read)
    {
        // The text announces three bytes and supplies one; the single byte is too short for any of
        // the numeric reads.
        var stream = new DataInputStream(new ByteArrayInputStream(name == "text" ? [0, 3, 65] : [1]));
        Assert.Throws<EndOfStreamException>(() => read(stream));
    }

    [Fact]
    public void A_text_too_long_for_its_length_field_is_refused_whole()
    {
        var bytes = new ByteArrayOutputStream();
        // The length field has two bytes and ends at 65535. The check must come before the first
        // write, or a stray length would stay in the output.
        Assert.Throws<IOException>(() => new DataOutputStream(bytes).WriteUTF(new string('a', 65536)));
        Assert.Equal(0, bytes.Size());
    }
}
