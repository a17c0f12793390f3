/*
 * Fixes the byte layout of the value types, so that stored data stays readable. Bytes captures
 * what a writer produces as hex, and From turns hex back into a stream for the readers. Empty
 * values travel as marker numbers in each field, which the readers recognise when all fields hold
 * them.
 */
using java.io;
using vanto.nexa.m3d4.util3d;

namespace Larkmoor.Tests.Framework.Base;

public class ValueEncodingTest
{
    const string I = "075BCD15", F = "4CEB79A3";

    static string Bytes(Action<OutputStream> write)
    {
        var stream = new ByteArrayOutputStream();
        write(stream);
        return Convert.ToHexString(stream.ToByteArray());
    }

    static ByteArrayInputStream From(string hex) => new(Convert.FromHexString(hex));

    [Fact]
    public void An_empty_value_is_stored_as_markers_and_comes_back_empty()
    {
        Assert.Equal(I + I + I, Bytes(s => StreamUtil.WritePoint(s, Point.Null)));
        Assert.Equal(F + F + F, Bytes(s => StreamUtil.WritePointF(s, PointF.Null)));
        Assert.Equal(I + I + I, Bytes(s => StreamUtil.WriteLocation(s, Location.Null)));
        Assert.Equal(F + F + F + F, Bytes(s => StreamUtil.WriteCircleF(s, CircleF.Null)));
        Assert.Equal(I + I + I + I + I, Bytes(s => StreamUtil.WriteCylinder(s, Cylinder.Null)));
        Assert.Equal(F + F + F + F, Bytes(s => StreamUtil.WriteRectF(s, RectF.Null)));
        Assert.Equal(I + I, Bytes(s => StreamUtil.WriteSize(s, Size.Null)));

        Assert.True(StreamUtil.ReadPoint(From(I + I + I)).IsEmpty);
        Assert.True(StreamUtil.ReadPointF(From(F + F + F)).IsEmpty);
        Assert.True(StreamUtil.ReadLocation(From(I + I + I)).IsEmpty);
        Assert.True(StreamUtil.ReadCircleF(From(F + F + F + F)).IsEmpty);
        Assert.True(StreamUtil.ReadCylinder(From(I + I + I + I + I)).IsEmpty);
        Assert.True(StreamUtil.ReadRectF(From(F + F + F + F)).IsEmpty);
        Assert.True(StreamUtil.ReadSize(From(I + I)).IsEmpty);
    }

    [Fact]
    public void One_real_number_among_markers_makes_a_real_place()
    {
        // Two markers and a zero are an ordinary point, so the marker number stays usable as a
        // coordinate as long as another field differs.
        Assert.Equal(new Point(123456789, 123456789, 0), StreamUtil.ReadPoint(From(I + I + "00000000")));
        Assert.Equal(new Rect(123456789, 123456789, 123456789, 1), StreamUtil.ReadRect(From(I + I + I + "00000001")));
    }

    [Fact]
    public void Numbers_follow_one_another_in_their_order()
    {
        const string One = "00000001", Two = "00000002", Three = "00000003", Four = "00000004", Five = "00000005";
        Assert.Equal(One + Two + Three, Bytes(s => StreamUtil.WritePoint(s, new Point(1, 2, 3))));
        Assert.Equal(One + Two + Three + Four + Five, Bytes(s => StreamUtil.WriteCylinder(s, new Cylinder(1, 2, 3, 4, 5))));
        Assert.Equal(new Cylinder(1, 2, 3, 4, 5), StreamUtil.ReadCylinder(From(One + Two + Three + Four + Five)));
        Assert.Equal(One + Two + Three + Four, Bytes(new Padding(1, 2, 3, 4).Serialize));
        // Alpha comes first although the constructor takes it last: 128, 255, 0, 1.
        Assert.Equal("80FF0001", Bytes(new Color(255, 0, 1, 128).Serialize));
        // A FixedFloat is stored as its count of hundredths in eight bytes, here -5.
        Assert.Equal("FFFFFFFFFFFFFFFB", Bytes(s => StreamUtil.WriteFixedFloat(s, new FixedFloat(0, -5))));
        Assert.Equal(-5, StreamUtil.ReadFixedFloat(From("FFFFFFFFFFFFFFFB")).Value);
        Assert.Equal("3F800000" + "00000000" + "C0000000", Bytes(s => StreamUtil.WriteVector3D(s, new Vector3D(1, 0, -2))));
        // The old layout holds integers in ten-thousandths: 0x2710 is 10000 and reads as 1, and
        // FFFFD8F0 is -10000 and reads as -1.
        var old = StreamUtil.ReadVector3D_iOS_OLD(From("00002710" + "00000000" + "FFFFD8F0"));
        Assert.Equal((1, 0, -1), (old.x_, old.y_, old.z_));
    }

    [Fact]
    public void An_empty_value_is_no_object_to_write()
    {
        // Empty values must go through StreamUtil, which writes the markers; Serialize on the
        // value itself throws. A default SizeF is not empty and writes its zeros.
        Assert.Throws<NullReferenceException>(() => Bytes(Point.Null.Serialize));
        Assert.Equal("00000000" + "00000000", Bytes(default(SizeF).Serialize));
    }

    [Fact]
    public void A_value_cut_off_in_the_middle_fails()
    {
        // The first float uses up all four bytes, so the second asks for 4 and gets 0.
        var error = Assert.Throws<EOFException>(() => StreamUtil.ReadSizeF(From("00000000")));
        Assert.Equal("request[4] read[0]", error.Message);
    }
}
