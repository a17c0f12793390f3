/*
 * Draws lines as filled shapes and closes the bends of a line graph. DrawLine sends straight lines
 * of width 1 to FillRect; for others it sets four corners beside the two ends and draws them
 * inside a render-matrix bracket. It then keeps the line in lastLine, so that the next one can
 * have DrawJoin fill the gap between them. The corner and crossing arrays are scratch, overwritten
 * by each shape.
 */
using System.Numerics;

namespace vanto.nexa.ui;

partial class Graphics
{
    /// <summary>A thick line: its ends, and how far its two sides lie beside it.</summary>
    readonly record struct ThickLine(Vector2 Start, Vector2 End, Vector2 A, Vector2 B);

    static readonly float[] crossing = new float[2];

    bool beginLineGraph_, hasLastLine;
    ThickLine lastLine;

    public void DrawLine(float x1, float y1, float x2, float y2) => DrawLine(x1, y1, x2, y2, 1);

    public void DrawLine(float x1, float y1, float x2, float y2, float lineWidth)
    {
        if (lineWidth == 1 && !beginLineGraph_ && (x1 == x2 || y1 == y2))
        {
            // Both ends belong to the line, whichever comes first.
            FillRect(Math.Min(x1, x2), Math.Min(y1, y2), Math.Abs(x2 - x1) + 1, Math.Abs(y2 - y1) + 1);
            return;
        }

        var way = new Vector2(x2 - x1, y2 - y1);
        var length = way.Length();
        // A line without length gets a zero normal instead of a division by zero, and its quad has
        // no area.
        var normal = length > 0.00001f ? new Vector2(way.Y, -way.X) / length : default;
        // The odd unit lies on the B side.
        var half = (int)(lineWidth / 2);
        // For width 3 from left to right the normal is (0, -1) and half is 1, so A is (0, 1) and B
        // is (0, -2).
        var line = new ThickLine(new Vector2(x1, y1), new Vector2(x2, y2), -normal * half, normal * (lineWidth - half));

        var (x, y) = (x1, y1);
        BeginRenderMatrix(ref x, ref y);
        try
        {
            UpdateGLClip();
            var start = new Vector2(x, y);
            var end = start + way;
            shapeCorners[0] = new Vector3(start + line.A, 0);
            shapeCorners[1] = new Vector3(end + line.A, 0);
            shapeCorners[2] = new Vector3(end + line.B, 0);
            shapeCorners[3] = new Vector3(start + line.B, 0);
            GetTransPointGL(shapeCorners.AsSpan(0, 4));
            DrawShape(shapeCorners.AsSpan(0, 4), quadIndices, drawColor_);
            // Both lines are compared in the caller's coordinates, before any matrix, and the ends
            // must be exactly equal. The last argument is the way from there to the local frame.
            if (beginLineGraph_ && hasLastLine && IsRenderGUIMode() && lastLine.End == line.Start)
                DrawJoin(line, start - line.Start);
        }
        finally
        {
            EndRenderMatrix();
        }
        lastLine = line;
        hasLastLine = true;
    }

    public void DrawLine(float x1, float y1, float x2, float y2, float lineWidth, int color)
    {
        var old = color_;
        SetColor(color);
        DrawLine(x1, y1, x2, y2, lineWidth);
        SetColor(old);
    }

    /// <summary>Fills the gap on the outer side of the bend.</summary>
    /// <param name="move">Into the local frame.</param>
    void DrawJoin(ThickLine line, Vector2 move)
    {
        Vector2 inner, outer, lastOuter;
        // The sides that cross lie on the inside of the bend, so the gap is between the other two.
        // If neither pair crosses, nothing is filled.
        if (Cross(line, line.A, lastLine.A) is { } crossA)
            (inner, outer, lastOuter) = (crossA, line.B, lastLine.B);
        else if (Cross(line, line.B, lastLine.B) is { } crossB)
            (inner, outer, lastOuter) = (crossB, line.A, lastLine.A);
        else
            return;
        // The triangle runs from the crossing to the outer corners where this line starts and the
        // last one ends.
        shapeCorners[0] = new Vector3(inner + move, 0);
        shapeCorners[1] = new Vector3(line.Start + outer + move, 0);
        shapeCorners[2] = new Vector3(lastLine.End + lastOuter + move, 0);
        GetTransPointGL(shapeCorners.AsSpan(0, 3));
        DrawShape(shapeCorners.AsSpan(0, 3), triangleIndices, drawColor_);
    }

    /// <summary>Where this side of the line meets that side of the last one; null: nowhere.</summary>
    Vector2? Cross(ThickLine line, Vector2 side, Vector2 lastSide)
    {
        var (a, b) = (line.Start + side, line.End + side);
        var (c, d) = (lastLine.Start + lastSide, lastLine.End + lastSide);
        return VantoMath.CheckHitLine(a.X, a.Y, b.X, b.Y, c.X, c.Y, d.X, d.Y, crossing) ? new Vector2(crossing[0], crossing[1]) : null;
    }
}
