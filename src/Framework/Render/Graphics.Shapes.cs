/*
 * Turns rectangles, triangles and outlines into corners and triangle lists and hands them to
 * DrawShape, which sends them out at once or adds them to the mesh of their material. Shapes in
 * the caller's units first open the render matrix, which may shift their position, then update the
 * clip, convert the corners into the shared scratch arrays and close the matrix in a finally
 * block. FillRoundRect is put together from arcs and rectangles. Forms with a colour set it, call
 * the plain form and set the old one again.
 */
using System.Numerics;

namespace vanto.nexa.ui;

// Shapes without texture, in the current colour. Those with a colour of their own leave the current one as it was.
partial class Graphics
{
    static readonly int[] triangleIndices = [0, 1, 2];
    /// <summary>
    /// Two triangles that share the diagonal from corner 0 to corner 2, so the four corners have to
    /// follow one another around the rectangle.
    /// </summary>
    static readonly int[] quadIndices = [0, 1, 2, 0, 2, 3];

    /// <summary>Four bands between an outer and an inner rectangle, their corners cut aslant.</summary>
    static readonly int[] frameIndices = [0, 1, 5, 0, 5, 4, 1, 2, 6, 1, 6, 5, 2, 3, 7, 2, 7, 6, 3, 0, 4, 3, 4, 7];

    /// <summary>
    /// Scratch space shared by all contexts: a shape fills it and passes it to DrawShape before the
    /// next one overwrites it. An outline keeps its outer corners at 0 to 3 and its inner ones at 4
    /// to 7, as frameIndices counts them.
    /// </summary>
    static readonly Vector3[] shapeCorners = new Vector3[8], innerCorners = new Vector3[4];

    /// <summary>Draws triangles, at once or with the others of the batched section.</summary>
    /// <param name="corners">For the graphics card already.</param>
    void DrawShape(ReadOnlySpan<Vector3> corners, ReadOnlySpan<int> triangles, Rgba color)
    {
        // The render mode may need several passes, and the whole shape is drawn again in each,
        // with that pass's colour and material.
        foreach (var pass in GetRenderPass(color))
        {
            var c = pass.BeginShape()[0];
            // A pass without a material of its own gets one chosen from the state of this context
            // and the alpha of the pass's colour.
            var material = pass.Material != null
                ? mateMan_.GetMaterial(pass.Material, null)
                : mateMan_.GetMaterial(this, null, c.A, false, -1);
            if (IsRenderGUIMode())
                UseNow(material).Add(corners, c, triangles);
            else
            {
                var mesh = meshManager_.GetMeshBuilder(material);
                // ReadyAddition comes first, then the corners, then the indices. The indices count
                // from this shape's own first corner, not from the start of the mesh.
                mesh.ReadyAddition();
                foreach (var corner in corners)
                    mesh.AddVertex(corner, c);
                mesh.AddIndicies(triangles, triangles.Length);
            }
            pass.End();
        }
        if (Config.COUNT_ENABLE)
            Config.drawShapeCount_++;
    }

    public void FillRect(float x, float y, float width, float height)
    {
        // May change x and y, so the corners must be worked out after it. The finally block closes
        // the matrix even when drawing throws.
        BeginRenderMatrix(ref x, ref y);
        try
        {
            UpdateGLClip();
            GetTransRectGL(x, y, width, height, shapeCorners, true, null);
            DrawShape(shapeCorners.AsSpan(0, 4), quadIndices, drawColor_);
        }
        finally
        {
            EndRenderMatrix();
        }
    }

    public void FillRect(float x, float y, float width, float height, int color)
    {
        // DrawShape gets drawColor_, not color_, so both the change and the way back go through
        // SetColor.
        var old = color_;
        SetColor(color);
        FillRect(x, y, width, height);
        SetColor(old);
    }

    /// <summary>Fills with the canvas's background.</summary>
    public virtual void ClearRect(float x, float y, float width, float height) => FillRect(x, y, width, height, canvas_.background_);

    /// <summary>
    /// Right and bottom are edges, not the last covered unit: left 10 and right 30 give a width of
    /// 20.
    /// </summary>
    public void FillRectPoint(float left, float top, float right, float bottom) => FillRect(left, top, right - left, bottom - top);
    public void FillRectPoint(float left, float top, float right, float bottom, int color) =>
        FillRect(left, top, right - left, bottom - top, color);

    /// <summary>A white rectangle in pixels of the target, as part of a clip.</summary>
    public void FillClipRect(float x, float y, float width, float height)
    {
        // Leaves out the render matrix and the clip update that the other shapes make, and passes
        // false where they pass true.
        GetTransRectGL(x, y, width, height, shapeCorners, false, null);
        DrawShape(shapeCorners.AsSpan(0, 4), quadIndices, Rgba.White);
    }

    /// <summary>The corners are quarters of a circle.</summary>
    public void FillRoundRect(float x, float y, float width, float height, float r)
    {
        // Each arc is given the box of its full circle, but fills only one quarter of it. Twice r
        // must not exceed width or height, or the rectangles below get negative sizes.
        var d = 2 * r;
        FillArc(x, y, d, d, 90, 90);
        FillArc(x + width - d, y, d, d, 0, 90);
        FillArc(x + width - d, y + height - d, d, d, 270, 90);
        FillArc(x, y + height - d, d, d, 180, 90);
        // Two side strips between the arcs and a middle part of full height, which meet without
        // overlapping: 100 by 40 with r 10 gives strips of 10 by 20 and a middle of 80 by 40.
        FillRect(x, y + r, r, height - d);
        FillRect(x + r, y, width - d, height);
        FillRect(x + width - r, y + r, r, height - d);
    }

    public void FillRoundRect(float x, float y, float width, float height, float r, int color)
    {
        var old = color_;
        SetColor(color);
        FillRoundRect(x, y, width, height, r);
        SetColor(old);
    }

    public void FillTriangle(float x1, float y1, float x2, float y2, float x3, float y3)
    {
        var (x, y) = (x1, y1);
        BeginRenderMatrix(ref x, ref y);
        try
        {
            UpdateGLClip();
            // Only the first corner went through BeginRenderMatrix, so the other two are moved by
            // the same distance. If x1 goes from 10 to 0, an x2 of 30 becomes 20.
            var (dx, dy) = (x - x1, y - y1);
            shapeCorners[0] = new Vector3(x, y, 0);
            shapeCorners[1] = new Vector3(x2 + dx, y2 + dy, 0);
            shapeCorners[2] = new Vector3(x3 + dx, y3 + dy, 0);
            GetTransPointGL(shapeCorners.AsSpan(0, 3));
            DrawShape(shapeCorners.AsSpan(0, 3), triangleIndices, drawColor_);
        }
        finally
        {
            EndRenderMatrix();
        }
    }

    public void FillTriangle(float x1, float y1, float x2, float y2, float x3, float y3, int color)
    {
        var old = color_;
        SetColor(color);
        FillTriangle(x1, y1, x2, y2, x3, y3);
        SetColor(old);
    }

    /// <summary>An outline one unit wide: it covers one unit more than the size, to the right and below.</summary>
    public void DrawRect(float x, float y, float width, float height)
    {
        BeginRenderMatrix(ref x, ref y);
        try
        {
            UpdateGLClip();
            // The inner rectangle lies one unit inside the outer one on all sides: x 10 and width
            // 20 give 10 to 31 outside and 11 to 30 inside. It needs its own array, as the
            // conversion writes from index 0.
            GetTransRectGL(x + 1, y + 1, width - 1, height - 1, innerCorners, true, null);
            GetTransRectGL(x, y, width + 1, height + 1, shapeCorners, true, null);
            innerCorners.CopyTo(shapeCorners, 4);
            DrawShape(shapeCorners, frameIndices, drawColor_);
        }
        finally
        {
            EndRenderMatrix();
        }
    }

    public void DrawRect(float x, float y, float width, float height, int color)
    {
        var old = color_;
        SetColor(color);
        DrawRect(x, y, width, height);
        SetColor(old);
    }

    /// <summary>An outline that covers exactly the size.</summary>
    public void DrawRect2(float x, float y, float width, float height) => DrawRect(x, y, width - 1, height - 1);
    public void DrawRect2(float x, float y, float width, float height, int color) => DrawRect(x, y, width - 1, height - 1, color);
    /// <summary>
    /// One is taken off because DrawRect covers one unit more than its size: left 10 and right 30
    /// cover exactly 10 to 30.
    /// </summary>
    public void DrawRectPoint(float left, float top, float right, float bottom) => DrawRect(left, top, right - left - 1, bottom - top - 1);
    public void DrawRectPoint(float left, float top, float right, float bottom, int color) =>
        DrawRect(left, top, right - left - 1, bottom - top - 1, color);
}
