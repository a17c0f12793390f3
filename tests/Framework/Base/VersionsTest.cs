/*
 * Checks data that carries a version and arrays indexed by an enumeration. VersionCode writes its
 * number ahead of the data and takes on the stored number while a reader is open. EnumInts and
 * EnumStrs must cope with stored lengths that differ from the present enumeration.
 */
using java.io;
using vanto.common.ver;

namespace Larkmoor.Tests.Framework.Base;

public class VersionsTest
{
    /// <summary>
    /// The highest value, 3, sets the length to 4. Index 2 is a slot without a name, and None has
    /// no slot.
    /// </summary>
    enum Prize { None = -1, Cup, Medal, Crown = 3 }

    static byte[] Write(int version)
    {
        using var stream = new VersionCode(version).OpenWrite();
        stream.Write(77);
        stream.Dispose();
        return stream.ToByteArray();
    }

    [Fact]
    public void A_reader_knows_the_version_of_its_data_until_it_is_done()
    {
        var code = new VersionCode(5);
        using (var outer = code.OpenRead(Write(3)))
        {
            // Readers nest: closing the inner one brings back 3, and closing the outer one brings
            // back 5.
            using (code.OpenRead(Write(-1)))
                Assert.Equal(-1, code.Version);
            Assert.Equal(3, code);
            Assert.Equal(77, outer.Read());
        }
        Assert.Equal(5, code.Version);
    }

    [Fact]
    public void Data_of_a_newer_build_is_refused()
    {
        var code = new VersionCode(5);
        var error = Assert.Throws<Exception>(() => code.OpenRead(Write(6)));
        Assert.EndsWith("アップデートが必要です。データバージョン[6] > アプリバージョン[5]", error.Message);
        Assert.Equal(5, code.Version);
        Assert.Throws<EOFException>(() => code.OpenRead([0, 0]));
    }

    [Fact]
    public void Stored_slots_survive_a_change_of_the_enumeration()
    {
        var prizes = new EnumInts<Prize>([7, 8, 9]);
        Assert.Equal(4, prizes.Length);
        prizes.Deserialize(Stored(1, 2));
        // Two stored values replace the first two slots, and the third keeps its 9.
        Assert.Equal((1, 2, 9), (prizes[Prize.Cup], prizes[Prize.Medal], prizes[2]));
        var longer = Stored(1, 2, 3, 4, 5);
        prizes.Deserialize(longer);
        // Five values meet four slots: Crown gets the fourth, and the fifth is read and dropped so
        // that the stream stands behind the array.
        Assert.Equal((4, 0), (prizes[Prize.Crown], longer.Available()));

        static ByteArrayInputStream Stored(params int[] values)
        {
            var stream = new ByteArrayOutputStream();
            StreamUtil.WriteInt(stream, values.Length);
            foreach (var value in values)
                StreamUtil.WriteInt(stream, value);
            return new ByteArrayInputStream(stream.ToByteArray());
        }
    }

    [Fact]
    public void A_missing_text_comes_back_missing()
    {
        string[] own = ["a", null, "", "d"];
        var names = new EnumStrs<Prize>(ref own);
        var stream = new ByteArrayOutputStream();
        names.Serialize(stream);
        var read = new EnumStrs<Prize>();
        read.Deserialize(new ByteArrayInputStream(stream.ToByteArray()));
        // Null and the empty string must be stored differently to come back distinct.
        Assert.Equal(own, read.ToArray());
        names[Prize.Medal] = "b";
        // The wrapper works on the caller's own array, so the write shows there.
        Assert.Equal("b", own[1]);
    }
}
