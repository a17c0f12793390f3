/*
 * Pins down the arithmetic, comparison and conversion rules of the small value types. Many of them
 * carry an empty state that differs from all-zero, and the tests show which operations keep it and
 * which turn it into a real value. The rest covers integer division, edges, directions, colour
 * channels and fixed-point hundredths. Each test builds its own values, so order does not matter.
 */
namespace Larkmoor.Tests.Framework.Base;

public class ValueTypesTest
{
    [Fact]
    public void Nothing_equals_nothing_and_not_the_origin()
    {
        // The fourth argument marks the point as empty. The == operator treats two empty points as
        // equal whatever their coordinates, while Equals also compares the coordinates.
        Assert.True(Point.Null == new Point(1, 0, 0, true));
        Assert.False(Point.Null.Equals(new Point(1, 0, 0, true)));
        Assert.True(Point.Null != new Point(0, 0, 0) && default(Point) == new Point(0, 0, 0));
        Assert.True(Point.Null == (object)null && new Point(0, 0, 0) != (object)null);
        Assert.False(new Point(1, 2, 3) == (object)new PointF(1, 2, 3));
        // A value serves as a condition: a size of zero still counts as present, and an empty
        // rectangle as absent.
        Assert.True(new Size(0, 0) ? !RectF.Null : false);
        Assert.Equal("null", Padding.Null.ToString());
    }

    [Fact]
    public void Arithmetic_gives_a_real_place_while_counting_and_setting_keep_nothing()
    {
        Assert.Equal(new Point(1, 2, 3), Point.Null + new Point(1, 2, 3));
        Assert.Equal(new Point(0, 0, 0), +Point.Null);
        var none = Point.Null;
        // Neither the increment nor Set brings an empty point to life, whereas + and unary + yield
        // a real one.
        none++;
        none.Set(5, 5, 5);
        Assert.True(none.IsEmpty);
        Assert.True(((PointF)none).IsEmpty && ((Location)none).IsEmpty);
        // The conversion from PointF to Point drops the empty state, unlike the two conversions
        // above.
        Assert.False(((Point)PointF.Null).IsEmpty);
    }

    [Fact]
    public void Whole_numbers_never_fail_and_cut_toward_zero()
    {
        // Division works per coordinate and gives 0 for a zero divisor: 7/2 = 3, 9/0 = 0, 4/4 = 1.
        Assert.Equal(new Point(3, 0, 1), new Point(7, 9, 4) / new Point(2, 0, 4));
        // int.MinValue / -1 does not fit an int and would throw in plain C#; here it stays
        // int.MinValue.
        Assert.Equal(new Location(-3, 3, int.MinValue), new Location(-7, 7, int.MinValue) / new Location(2, 2, -1));
        Assert.Equal(new Rect(0, 0, 0, 0), new Rect(1, 2, 3, 4) / 0);
        Assert.Equal(new Rect(-1, 2, 3, 0), (Rect)new RectF(-1.5f, 2.5f, 3.9f, -0.2f));
        Assert.Equal(new Point(0, 0, 0), new Rect(-1, -1, 3, 3).Center);
    }

    [Fact]
    public void A_new_length_keeps_the_direction()
    {
        var place = new PointF(3, 4, 2) { Length = 10 };
        // Length is measured in X and Y: (3, 4) has length 5 and is doubled. Z is multiplied by
        // the new length itself, 2 * 10 = 20, in line with Normalize, which leaves Z as it is.
        Assert.Equal(new PointF(6, 8, 20), place);
        Assert.Equal(new PointF(0.6f, 0.8f, 9), new Point(3, 4, 9).Normalize());
        // X and Y have length 0, so there is no direction to scale and the point comes back
        // unchanged.
        Assert.Equal(new PointF(0, 0, 5), new Point(0, 0, 5).Normalize());
    }

    [Fact]
    public void The_right_and_bottom_edges_lie_outside()
    {
        var rect = new Rect(10, 20, 30, 40);
        Assert.True(rect.Contains(10, 20) && rect.Contains(39, 59));
        Assert.False(rect.Contains(40, 20) || rect.Contains(10, 60));
        Assert.False(new Rect(10, 20, -5, 8).Contains(8, 22));
        // Setting Right changes the width, 50 - 10 = 40; setting Left then moves the rectangle and
        // keeps that width.
        rect.Right = 50;
        rect.Left = 0;
        Assert.Equal(new Rect(0, 20, 40, 40), rect);
    }

    [Fact]
    public void A_circle_on_no_place_is_still_a_circle()
    {
        var circle = new Circle(Point.Null, 5);
        Assert.True(circle == new Circle(0, 0, 0, 5));
        Assert.False(Circle.Null.Position.IsEmpty);
        var cylinder = new Cylinder(1, 2, 3, 4, 5) { X = 9 };
        Assert.Equal(9, cylinder.Circle.Position.X);
        // The constructor takes the radius before the height, but the text prints the height
        // first.
        Assert.Equal("( X:9 Y:2 H:3 Height:5 Radius:4 )", cylinder.ToString());
    }

    /// <summary>
    /// 0 leads to smaller Y, 1 to larger X, 2 to larger Y and 3 to smaller X. The result is -1 for
    /// a diagonal, for the same cell, and for more than one step when adjacentOnly is set. The
    /// differing third coordinate plays no part.
    /// </summary>
    [Theory]
    [InlineData(5, 1, false, 0)]
    [InlineData(5, 1, true, -1)]
    [InlineData(6, 5, true, 1)]
    [InlineData(5, 9, false, 2)]
    [InlineData(2, 5, false, 3)]
    [InlineData(6, 6, false, -1)]
    [InlineData(5, 5, false, -1)]
    public void Only_straight_ways_have_a_direction(int xi, int yi, bool adjacentOnly, int direction) =>
        Assert.Equal(direction, Dir.GetDirect(new Location(5, 5, 0), new Location(xi, yi, 7), adjacentOnly));

    [Fact]
    public void Colour_channels_are_limited_when_set_together_and_cut_when_set_alone()
    {
        var color = new Color(300, -5, 128);
        Assert.Equal(0xFFFF0080, (uint)(int)color);
        // A single setter keeps the low eight bits, 300 - 256 = 44, while the constructor above
        // limits 300 to 255 and -5 to 0.
        color.A = 300;
        Assert.Equal("ARGB(44,255,0,128)", color.ToString());
        Assert.Equal("ARGB(255,255,127,0)", new Color(new Rgba(1, 0.5f, 0, 1)).ToString());
    }

    /// <summary>
    /// The digits behind the point are read as a whole number of hundredths, not as a fraction:
    /// "1.5" is 1 and 5 hundredths. Of longer digits the last two count, so 234 gives 34. A third
    /// part is ignored, and text that cannot be parsed leaves zero.
    /// </summary>
    [Theory]
    [InlineData("1.5", "1.05")]
    [InlineData("1.234", "1.34")]
    [InlineData("7", "7.00")]
    [InlineData("1.2.3", "1.02")]
    [InlineData("-1.50", "-1.50")]
    [InlineData("-0.50", "-0.50")]
    [InlineData("1.", "0.00")]
    [InlineData("abc", "0.00")]
    [InlineData("99999999999", "0.00")]
    [InlineData("", "0.00")]
    public void Behind_the_point_stand_whole_hundredths(string text, string number)
    {
        FixedFloat.TryParse(text, out var result);
        Assert.Equal(number, result.ToString());
    }

    [Fact]
    public void Hundredths_survive_single_precision()
    {
        // 0.53f lies just below 0.53. The implicit conversion still arrives at 53, while the
        // constructor cuts 52.99... to 52.
        FixedFloat made = 0.53f;
        Assert.Equal(53, made.Value);
        Assert.Equal(52, new FixedFloat(0.53f).Value);
        Assert.True(made != 0.53f);
        Assert.Equal(50, (new FixedFloat(1) - 0.5f).Value);
        Assert.Equal(225, (new FixedFloat(1, 50) * new FixedFloat(1, 50)).Value);
        // Division by zero gives 0 in both operand orders instead of throwing.
        Assert.Equal(0, (5 / new FixedFloat(0)) + (new FixedFloat(5) / new FixedFloat(0)).Value);
        // The 50 hundredths take on the sign of the new integer part: -3.50.
        Assert.Equal(-350, new FixedFloat(0, 50) { Integer = -3 }.Value);
        Assert.Equal(150, new FixedFloat(-1, 25) { Decimal = 50 }.Value);
    }
}
