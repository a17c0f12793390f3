/*
 * Checks that an Id knows the class and field that hold it, as in "IdTest.DoorBell(5)", and that
 * name, key and value survive being written to a stream and read into an empty Id.
 */
namespace Larkmoor.Tests.Framework.App;

public class IdTest
{
    static readonly Id DoorBell = new(5);

    [Fact]
    public void An_id_knows_its_field_and_keeps_the_name_in_a_stream()
    {
        Assert.Equal("IdTest.DoorBell(5)", DoorBell.ToString());
        Assert.Equal(3, CommonControl.EVT_BROWSER.Value);

        var stream = new java.io.ByteArrayOutputStream();
        DoorBell.Serialize(stream);
        var copy = new Id();
        copy.Deserialize(new java.io.ByteArrayInputStream(stream.ToByteArray()));
        Assert.Equal("IdTest.DoorBell(5)", copy.ToString());
        Assert.Same(DoorBell.Key, copy.Key);
        Assert.True(copy == DoorBell && copy == 5 && copy.GetHashCode() == DoorBell.GetHashCode());
    }
}
