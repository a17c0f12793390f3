/*
 * Checks angles, hits between shapes, grid lines, transforms and curves against results that can
 * be worked out by hand. The cases are independent of each other and share only P, which makes a
 * point with z 0. Some functions work in the plane of x and y, others in that of x and z, and the
 * expected values show which. Input without a sensible answer gives NaN, a plain no or an
 * exception, depending on the function.
 */
using vanto.nexa.graph;
using vanto.nexa.m3d4.util3d;
using vanto.nexa.math;

namespace Larkmoor.Tests.Framework.Base;

public class GeometryTest
{
    static PointF P(float x, float y) => new(x, y, 0);

    /// <summary>
    /// Degrees count from plus z towards plus x, and a vector without length gives 0.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 0)]
    [InlineData(1, 0, 90)]
    [InlineData(1, -1, 135)]
    [InlineData(0, -1, 180)]
    [InlineData(-1, 0, 270)]
    [InlineData(-1, 1, 315)]
    [InlineData(0, 0, 0)]
    public void Directions_go_round_from_plus_z(float x, float z, float angle) => Assert.Equal(angle, VantoMath.VecToAngle(x, z));

    [Fact]
    public void Angles_between_vectors_go_one_way_round()
    {
        // The order of the two vectors matters: a quarter turn one way is 90, the other way 270.
        // Unlike the form with one vector, this one answers NaN when a vector has no length.
        Assert.Equal(90, VantoMath.VecToAngle(1, 0, 0, 2), 1e-4);
        Assert.Equal(270, VantoMath.VecToAngle(0, 1, 1, 0), 1e-4);
        Assert.Equal(float.NaN, VantoMath.VecToAngle(0, 0, 1, 0));
        Assert.Equal(20, VantoMath.GetDifferenceAngle(350, 10));
    }

    [Fact]
    public void Circles_of_a_triangle()
    {
        // A 3-4-5 triangle with its right angle at the origin; each result is x, y and radius. The
        // inner radius is (3 + 4 - 5) / 2 = 1, and the outer centre is the middle of the long
        // side.
        Assert.Equal([1, 1, 1], VantoMath.GetInscribedCircle(0, 0, 4, 0, 0, 3));
        Assert.Equal([2, 1.5f, 2.5f], VantoMath.GetCircumscribedCircle(0, 0, 4, 0, 0, 3));
        // The last number picks the side that the circle touches from outside: 0 is the one
        // between the first two corners, 1 the one between the second and third. With area 6 and
        // half the perimeter 6 the radii are 6 / (6 - 4) = 3 and 6 / (6 - 5) = 6.
        Assert.Equal([3, -3, 3], VantoMath.GetEscribedCircle(0, 0, 4, 0, 0, 3, 0));
        Assert.Equal([6, 6, 6], VantoMath.GetEscribedCircle(0, 0, 4, 0, 0, 3, 1));
    }

    [Fact]
    public void A_segment_hits_a_circle_only_where_it_enters()
    {
        var circle = new CircleF(0, 0, 0, 2);
        // A segment that starts inside does not hit, even if it leaves the circle.
        Assert.False(VantoMath.CheckHitLineCircle(P(0, 0), P(9, 0), circle).IsHit);
        Assert.False(VantoMath.CheckHitLineCircle(P(1, 0), P(1, 0), circle).IsHit);
        // This form measures in x and y and carries z along: x falls from 8 to 2 after 6 / 8 =
        // 0.75 of the way.
        var hit = VantoMath.CheckHitLineCircle(new PointF(8, 0, 8), P(0, 0), circle);
        Assert.Equal((new PointF(2, 0, 2), 0.75f), (hit.CrossPoint, hit.DeltaTime));
        var place = new Vector3D();
        // This form measures in x and z. The height on the way would be 3.125 there, but the
        // result has y 0.
        Assert.True(VantoMath.CheckHitLineCircle(new(0, 5, 8), new(0, 0, -8), new(), 2, place));
        Assert.Equal((0, 0, 2), (place.x_, place.y_, place.z_));
    }

    [Fact]
    public void Segments_cross_also_at_their_ends_but_not_on_one_line()
    {
        Assert.Equal(P(1, 1), VantoMath.CheckHitLine(P(0, 0), P(2, 2), P(0, 2), P(2, 0)).CrossPoint);
        Assert.Equal(P(1, 0), VantoMath.CheckHitLine(P(0, 0), P(1, 0), P(1, 0), P(1, 5)).CrossPoint);
        Assert.False(VantoMath.CheckHitLine(P(0, 0), P(2, 0), P(1, 0), P(3, 0)).IsHit);
        // The first line would meet x = 3 only at (3,3), beyond its end.
        Assert.False(VantoMath.CheckHitLine(P(0, 0), P(2, 2), P(3, 0), P(3, 9)).IsHit);
        var cross = new int[2];
        // The lines cross at (1.5, 0.5), and whole numbers cut that down to (1, 0).
        Assert.True(VantoMath.CheckHitLine(0, 0, 3, 1, 0, 1, 3, 0, cross));
        Assert.Equal([1, 0], cross);
    }

    [Fact]
    public void A_segment_touches_a_rectangle_from_inside_and_across_it()
    {
        Assert.True(VantoMath.CheckHitLineRect(P(2, 2), P(3, 3), 0, 0, 5, 5));
        Assert.True(VantoMath.CheckHitLineRect(P(-1, 2), P(9, 3), 0, 0, 5, 5));
        Assert.True(VantoMath.CheckHitLineRect(P(5, -1), P(5, 9), 0, 0, 5, 5));
        // The segment passes x = 0 at height 6, just above the corner, although the box around it
        // overlaps the rectangle.
        Assert.False(VantoMath.CheckHitLineRect(P(-1, 5), P(5, 11), 0, 0, 5, 5));
    }

    [Fact]
    public void Polygons_and_triangles_hold_points_whichever_way_round_they_go()
    {
        // Points on the border are not treated alike: one on the first edge is outside, one on the
        // second inside.
        PointF[] square = [P(0, 0), P(4, 0), P(4, 4), P(0, 4)];
        Assert.Equal([true, false, false, true], new[]
        {
            VantoMath.IsContainPoint(square, 2, 2),
            VantoMath.IsContainPoint(square, 5, 2),
            VantoMath.IsContainPoint(square, 2, 0), // on the line of the first edge
            VantoMath.IsContainPoint(square, 4, 2),
        });
        // Both orders of the corners are tried. (2,2) lies exactly on the long side and counts as
        // inside.
        foreach (var (b, c) in new[] { (P(4, 0), P(0, 4)), (P(0, 4), P(4, 0)) })
        {
            Assert.True(VantoMath.CheckHitPointTriangle(P(2, 2), P(0, 0), b, c));
            Assert.False(VantoMath.CheckHitPointTriangle(P(3, 3), P(0, 0), b, c));
        }
    }

    [Fact]
    public void A_line_takes_one_cell_in_each_column_or_row()
    {
        Point[] flat = [new(0, 0, 0), new(1, 0, 0), new(2, 1, 0), new(3, 1, 0)];
        Assert.Equal(flat, VantoMath.GetLine(0, 0, 3, 1, out var isXInc));
        Assert.True(isXInc);
        // Swapping and negating the axes must give the same steps. The line is now steeper than
        // wide, so it takes one cell in each row and isXInc is false.
        Assert.Equal(flat.Select(p => new Point(-p.Y, -p.X, 0)), VantoMath.GetLine(0, 0, -1, -3, out isXInc));
        Assert.False(isXInc);
        Assert.Single(VantoMath.GetLine(2, 2, 2, 2));
    }

    [Fact]
    public void Rows_sorted_downward_come_in_a_new_array()
    {
        // Rows are compared by the column given, here 0, and false asks for falling order.
        int[][] rows = [[3], [1], [2]];
        Assert.Equal([[3], [2], [1]], VantoMath.QSort(rows, 0, false));
        Assert.Equal([[1], [2], [3]], rows);
        Assert.Empty(VantoMath.QSort([], 0, true));
    }

    [Fact]
    public void Transforms_act_in_the_space_of_the_earlier_ones()
    {
        var transform = new Transform();
        transform.Translate(1, 0, 0);
        transform.Scale(2, 2, 2);
        transform.Rotate(0, 0, 5, 90);
        var place = new Vector3D();
        // The step added last acts first: the turn makes (0,1,0), the scale (0,2,0), the shift
        // (1,2,0). The length of the axis does not matter unless it is 0.
        transform.TransVector(new Vector3D(1, 0, 0), place);
        Assert.Equal([1, 2, 0], [place.x_, place.y_, place.z_]);
        Assert.Throws<ArithmeticException>(() => transform.Rotate(0, 0, 0, 0));
        Assert.Throws<ArgumentException>(() => transform.Rotate(0, 0, 0, 30));
        Assert.Throws<ArgumentException>(() => transform.Translate(float.PositiveInfinity, 0, 0));
    }

    [Fact]
    public void A_view_shows_what_it_looks_at_straight_ahead()
    {
        var view = new Transform();
        view.LookAt(new Vector3D(1, 2, 3), new Vector3D(1, 2, 13), new Vector3D(0, 5, 0));
        var place = new Vector3D();
        // Seen from the eye the point lies 1 higher and 5 ahead. In the view y grows downward and
        // z forward, so it becomes (0,-1,5).
        view.TransVector(new Vector3D(1, 3, 8), place);
        Assert.Equal([0, -1, 5], [place.x_, place.y_, place.z_]);
    }

    [Fact]
    public void The_cross_product_may_overwrite_its_own_factor()
    {
        var a = new Vector3D(1, 0, 0);
        // The target is also a factor, so the result must not depend on parts that are already
        // overwritten.
        a.Cross(a, new Vector3D(0, 1, 0));
        Assert.Equal((0, 0, 1), (a.x_, a.y_, a.z_));
        Assert.Throws<ArithmeticException>(new Vector3D().Normalize);
    }

    /// <summary>
    /// Opposite vectors lie on the same line, so (1,1) and (-1,-1) both give 45.
    /// </summary>
    [Theory]
    [InlineData(1, 1, 45)]
    [InlineData(-1, 1, 135)]
    [InlineData(1, -1, 135)]
    [InlineData(-1, -1, 45)]
    public void The_angle_of_a_line_forgets_which_way_the_vector_points(float a, float b, float angle) =>
        Assert.Equal(angle, FastMath.Atan2(a, b));

    [Fact]
    public void The_arc_sine_refuses_what_no_angle_has()
    {
        // Math.Asin would return NaN here, whereas this one throws and names the value.
        var error = Assert.Throws<ArithmeticException>(() => FastMath.Asin(1.5f));
        Assert.Equal("asin OutOfRange:1.5 / [-1, 1]", error.Message);
        Assert.Equal(-1, FastMath.FloatToInnerInt(-0.0003f));
        Assert.Throws<ArgumentException>(() => FastMath.FloatToInnerInt(float.PositiveInfinity));
    }

    [Fact]
    public void Eased_values_stay_between_their_ends()
    {
        // Strength 0 is a straight line. Frames before the start or past the end give the nearer
        // end value, and even a strength of 5000 must not overshoot.
        Assert.Equal(50, Graph.Easing(0, 100, 10, 5, 0));
        Assert.Equal((10, 0), (Graph.Easing(10, 0, 5, -1, 50), Graph.Easing(10, 0, 5, 5, 50)));
        for (var frame = 0; frame < 10; frame++)
            Assert.InRange(Graph.Easing(10, 0, 10, frame, 5000), 0, 10);
        Assert.True(Graph.Easing(0f, 1, 10, 3, 100) > 0.3f);
    }

    [Fact]
    public void Curves_start_and_end_where_they_should()
    {
        // The position runs from 0 to 4096, so 2048 is the middle: 0.5 * 100 + 0.25 * 200 = 100.
        Assert.Equal([100, 7], Graph.Bezier(0, 7, 100, 7, 200, 7, 2048, null));
        Assert.Equal([200, 9], Graph.BezierF(0, 7, 100, 8, 200, 9, 4096, null));
        Assert.Equal([0, 40, 70, 90, 90], Enumerable.Range(0, 5).Select(frame => Graph.Lerp(0, 100, 4, frame)));
    }
}
