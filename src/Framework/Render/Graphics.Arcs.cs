/*
 * Draws filled slices and ring segments of ellipses as triangles. FillArc and DrawArc open the
 * render matrix, bring the clip up to date, step through the angles with ArcWalk and write corners
 * and indices into two static arrays. DrawArcShape transforms and draws them in the current colour
 * while the matrix is still open. The arrays are shared by all contexts, so one arc has to be
 * finished before the next begins.
 */
using System.Numerics;

namespace vanto.nexa.ui;

// Pieces of ellipses that fit into a box. 0 degrees point right, 90 up.
partial class Graphics
{
    /// <summary>
    /// Room for 64 angles of a ring, with two corners and six indices each. FillArc relies on this
    /// size without a check: a whole turn in steps of 8 degrees takes fewer than 50 corners.
    /// </summary>
    static Vector3[] arcCorners = new Vector3[128];
    static int[] arcIndices = new int[384];

    /// <summary>The angles at whole steps from the start to the end, both included. The first step may be up to two long.</summary>
    ref struct ArcWalk
    {
        readonly float end, step;
        float next;
        public float Angle { get; private set; }

        public ArcWalk(float startAngle, float arcAngle, float step)
        {
            var sweep = Math.Clamp(arcAngle, -360, 360);
            var start = startAngle % 360;
            // The remainder keeps the sign of the angle, so -90 has to be turned into 270 here.
            if (start < 0)
                start += 360;
            // MoveNext only counts up, so a backward sweep becomes the same arc walked forwards:
            // start 30 with sweep -90 turns into start -60 with sweep 90.
            if (sweep < 0)
                (start, sweep) = (start + sweep, -sweep);
            this.step = step;
            end = start + sweep;
            Angle = start;
            // Angles between start and end are multiples of the step, not offsets from the start.
            // Start 10, sweep 20 and step 8 give 24 here, so the walk visits 10, 24 and 30.
            next = step + step * (int)((start + step) / step);
            if (next < start)
                next += step;
        }

        /// <summary>
        /// Angle holds the start before the first call, which is why callers loop with do-while. A
        /// sweep of 0 yields the start alone.
        /// </summary>
        public bool MoveNext()
        {
            if (Angle >= end)
                return false;
            Angle = Math.Min(next, end);
            next += step;
            return true;
        }
    }

    /// <summary>
    /// The sine is subtracted because y grows downwards: 90 degrees gives the top of the ellipse.
    /// </summary>
    static Vector3 GetArcPoint(float x, float y, float rx, float ry, float angle) =>
        new(x + rx * FastMath.Cos(angle), y - ry * FastMath.Sin(angle), 0);

    public void FillArc(float x, float y, float width, float height, float startAngle, float arcAngle)
    {
        BeginRenderMatrix(ref x, ref y);
        try
        {
            UpdateGLClip();
            var (rx, ry) = (width / 2, height / 2);
            var walk = new ArcWalk(startAngle, arcAngle, 8);
            var corners = 0;
            arcCorners[corners++] = new Vector3(x + rx, y + ry, 0);
            do
                arcCorners[corners++] = GetArcPoint(x + rx, y + ry, rx, ry, walk.Angle);
            while (walk.MoveNext());

            var indices = 0;
            // A fan around corner 0, the centre. A single angle leaves two corners and thus no
            // triangle.
            for (var i = 2; i < corners; i++)
            {
                arcIndices[indices++] = 0;
                arcIndices[indices++] = i - 1;
                arcIndices[indices++] = i;
            }
            DrawArcShape(corners, indices);
        }
        finally
        {
            EndRenderMatrix();
        }
    }

    public void FillArc(float x, float y, float width, float height, float startAngle, float arcAngle, int color)
    {
        var old = color_;
        SetColor(color);
        FillArc(x, y, width, height, startAngle, arcAngle);
        SetColor(old);
    }

    /// <summary>A part of a ring. Its outer edge touches the box.</summary>
    /// <param name="lineWidth">0: one dot of the screen, where shapes are drawn at once.</param>
    public void DrawArc(float x, float y, float width, float height, float startAngle, float arcAngle, float lineWidth)
    {
        BeginRenderMatrix(ref x, ref y);
        try
        {
            UpdateGLClip();
            if (lineWidth == 0 && IsRenderGUIMode())
                lineWidth = 100f / GetScale();
            var (rx, ry) = (width / 2, height / 2);
            // Steps of a whole turn, more for larger boxes: width and height of 50 each give (4 +
            // 1) * 8 + 8 = 48, or 7.5 degrees a step.
            var steps = (int)(((width + height) * 2 / 50 + 1) * 8 + 8);
            if (arcCorners.Length < 2 * (steps + 2))
            {
                arcCorners = new Vector3[2 * (steps + 2)];
                arcIndices = new int[6 * (steps + 2)];
            }
            var walk = new ArcWalk(startAngle, arcAngle, 360f / steps);
            var corners = 0;
            do
            {
                arcCorners[corners++] = GetArcPoint(x + rx, y + ry, rx - lineWidth, ry - lineWidth, walk.Angle);
                arcCorners[corners++] = GetArcPoint(x + rx, y + ry, rx, ry, walk.Angle);
            }
            while (walk.MoveNext());

            var indices = 0;
            // Even corners lie on the inner edge, odd ones on the outer. Two triangles join each
            // pair to the next, so the last pair starts none.
            for (var i = 0; i < corners - 2; i += 2)
            {
                arcIndices[indices++] = i;
                arcIndices[indices++] = i + 1;
                arcIndices[indices++] = i + 3;
                arcIndices[indices++] = i;
                arcIndices[indices++] = i + 3;
                arcIndices[indices++] = i + 2;
            }
            DrawArcShape(corners, indices);
        }
        finally
        {
            EndRenderMatrix();
        }
    }

    /// <summary>
    /// The outer edge ends one unit short of the box: a size of 10 gives radii of 4.5 outside and
    /// 3.5 inside.
    /// </summary>
    public void DrawArc2(float x, float y, float width, float height, float startAngle, float arcAngle) =>
        DrawArc(x, y, width - 1, height - 1, startAngle, arcAngle, 1);

    void DrawArcShape(int corners, int indices)
    {
        // Changes the corners in place. Only the counted part is passed on, as the rest may hold
        // an earlier, longer arc.
        GetTransPointGL(arcCorners.AsSpan(0, corners));
        DrawShape(arcCorners.AsSpan(0, corners), arcIndices.AsSpan(0, indices), drawColor_);
    }
}
