/*
 * Checks the two sources of TextTable: texts registered at run time, with numbers from 1000000 up,
 * and texts loaded from strtbl.txt in a pack. The table is static, so the first test empties it by
 * deserializing an empty stream before it counts on certain numbers.
 */
using java.io;
using Larkmoor.PackBuilder;

namespace Larkmoor.Tests.Framework.Storage;

public class TextTableTest
{
    [Fact]
    public void Registered_texts_keep_their_numbers_through_a_save()
    {
        TextTable.Deserialize(new ByteArrayInputStream([]));
        TextTable.SetTag("a");
        Assert.Equal(1000000, TextTable.Regist("golfer"));
        TextTable.SetTag("b");
        // A number belongs to tag and text together, so the same word under another tag gets a new
        // one.
        Assert.Equal(1000001, TextTable.Regist("golfer"));
        Assert.Equal(1000001, TextTable.Regist("golfer"));
        Assert.Equal(1000002, TextTable.Regist("caddie"));
        TextTable.SetTag("a");
        TextTable.Clear();

        var os = new ByteArrayOutputStream();
        TextTable.Serialize(os);
        TextTable.Deserialize(new ByteArrayInputStream([]));
        Assert.Null(TextTable.Get(1000001));
        TextTable.Deserialize(new ByteArrayInputStream(os.ToByteArray()));
        Assert.Null(TextTable.Get(1000000));
        Assert.Equal("caddie", TextTable.Get(1000002));
        // Clear dropped the text of tag a alone, and its number is given out again.
        Assert.Equal(1000000, TextTable.Regist("driver"));
    }

    [Fact]
    public void Lines_of_a_pack_without_number_tag_and_text_are_skipped()
    {
        // A backslash with n becomes a line break, and tabs after the second belong to the text.
        // The lines need not be in order.
        var lines = "2\tmenu\tone\\ntwo\tthree\n-1\tmenu\tx\n1\tmenu\n0\tmenu\tzero"u8.ToArray();
        TextTable.Load(new JarInflater(PackWriter.Write([("strtbl.txt", lines)])));
        Assert.Equal("one\ntwo\tthree", TextTable.Get(2));
        Assert.Equal("zero", TextTable.Get(0));
        Assert.Null(TextTable.Get(1));
        Assert.Null(TextTable.Get(-1));
        Assert.Null(TextTable.Get(3));
    }
}
