/*
 * Turns triangles into draws, either at once in GUI mode or added to a batched mesh. The public
 * DrawPolygons copies its input into the static polygonCorners and polygonParts; other methods of
 * the class fill these themselves and call the private one. That one converts the parts to texture
 * coordinates, moves and transforms the corners in place, and runs DrawPolygonPass for each pass
 * that GetRenderPass gives. As buffers, colours and passes are shared, one polygon must be
 * finished before the next is prepared.
 */
using System.Numerics;

namespace vanto.nexa.ui;

// Triangles of any kind, with or without a picture on them.
partial class Graphics
{
    /// <summary>
    /// Both arrays have the same length and are replaced together, so checking one is enough. They
    /// only grow, which lets callers with up to 16 corners skip the check.
    /// </summary>
    static Vector3[] polygonCorners = new Vector3[16];
    static Vector2[] polygonParts = new Vector2[16];

    /// <summary>By their number, as passes take whole arrays.</summary>
    static readonly Dictionary<int, Rgba[]> polygonColors = [];

    /// <param name="image">Null: plain shapes.</param>
    /// <param name="verticies">x, y and z of each corner.</param>
    /// <param name="texCoords">x and y of each corner in pixels of the image.</param>
    /// <param name="colors">One for each corner. Null: as it is, or the current colour without an image.</param>
    /// <param name="indicies">Three corners for each triangle.</param>
    /// <param name="pivot">The point around which pushed matrices act; null: the upper left one.</param>
    public void DrawPolygons(Image image, float[] verticies, float[] texCoords, int[] colors, int[] indicies, float[] pivot)
    {
        var count = verticies.Length / 3;
        if (count == 0)
            return;
        if (polygonCorners.Length < count)
            (polygonCorners, polygonParts) = (new Vector3[count], new Vector2[count]);
        var first = new Vector2(float.MaxValue);
        for (var i = 0; i < count; i++)
        {
            polygonCorners[i] = new Vector3(verticies[3 * i], verticies[3 * i + 1], verticies[3 * i + 2]);
            polygonParts[i] = texCoords == null ? default : new Vector2(texCoords[2 * i], texCoords[2 * i + 1]);
            // The smallest x and the smallest y may come from different corners: (5, 0) and (0, 5)
            // give (0, 0).
            first = Vector2.Min(first, new Vector2(polygonCorners[i].X, polygonCorners[i].Y));
        }
        DrawPolygons(image, count, colors, indicies, pivot == null ? first + new Vector2(imageExpand_ / 2) : new Vector2(pivot[0], pivot[1]));
    }

    /// <summary>Draws the first <see cref="polygonCorners"/>, which change on the way, with their parts of the image.</summary>
    void DrawPolygons(Image image, int count, int[] colors, ReadOnlySpan<int> triangles, Vector2 pivot)
    {
        using var sample = Profiler.BeginSample("DrawPolygons");
        image?.CheckUse();
        var source = image;
        var corner = default(Vector2);
        if (image?.atlasRegion_ is { Valid: true } region)
        {
            // The pixels lie in the atlas, but the alpha type must be the image's own, because
            // GetRenderPass reads it from the source to decide whether to split the picture into
            // two passes.
            source = region.Atlas.imgAtlas_;
            source.SetAlphaType(image.GetAlphaType());
            corner = new Vector2(region.X, region.Y);
        }
        if (image != null && source.image_ == null)
            return;

        var corners = polygonCorners.AsSpan(0, count);
        var parts = polygonParts.AsSpan(0, count);
        // Has to come before the conversion below, as the area is measured in pixels of the image.
        CountPolygons(parts, triangles, image);
        if (source != null)
            foreach (ref var part in parts)
                part = new Vector2((part.X + corner.X) / source.image_.Width, 1 - (part.Y + corner.Y) / source.image_.Height);

        var (x, y) = (pivot.X, pivot.Y);
        // May change x and y; the difference to the pivot then moves all corners, before
        // GetTransPointGL transforms them.
        BeginRenderMatrix(ref x, ref y);
        var queue = renderQueue_;
        try
        {
            var move = new Vector3(x - pivot.X, y - pivot.Y, 0);
            foreach (ref var c in corners)
                c += move;
            GetTransPointGL(corners);
            UpdateGLClip();
            // The image's own queue is added to the context's for this draw only; the finally
            // block restores it.
            SetRenderQueue(queue + (image?.renderQueue_ ?? 0));
            foreach (var pass in GetRenderPass(source, GetPolygonColors(image, colors, count)))
                DrawPolygonPass(pass, source, corners, parts, triangles);
        }
        finally
        {
            SetRenderQueue(queue);
            EndRenderMatrix();
        }
        if (image != null)
            source.checkCount_ = image.checkCount_ = Config.checkCount_;
    }

    Rgba[] GetPolygonColors(Image image, int[] colors, int count)
    {
        if (colors == null)
        {
            // One colour stands for all corners: white leaves a picture as it is.
            singleColor[0] = image != null ? Rgba.White : drawColor_;
            return singleColor;
        }
        // The length must be exactly count, since a pass sizes its result by the array's length.
        // Arrays are kept for each count and overwritten by the next polygon with as many corners.
        if (!polygonColors.TryGetValue(count, out var result))
            polygonColors[count] = result = new Rgba[count];
        for (var i = 0; i < count; i++)
            result[i] = ArgbToColor(colors[i]);
        return result;
    }

    void DrawPolygonPass(RenderPass pass, Image source, ReadOnlySpan<Vector3> corners, ReadOnlySpan<Vector2> parts, ReadOnlySpan<int> triangles)
    {
        // Comes before the material is chosen, as it puts the pass's render mode into this
        // context, which GetMaterial receives. BeginShape also mixes a colour tint into the
        // colours, which for a picture is left to the material.
        var colors = source != null ? pass.Begin() : pass.BeginShape();
        var material = pass.Material != null
            ? mateMan_.GetMaterial(pass.Material, source)
            : mateMan_.GetMaterial(this, source, colors, MaterialManager.GetAlpha(colors), false, pass.opaqueTransOrder_);
        if (IsRenderGUIMode())
            UseNow(material).Add(corners, parts, colors, triangles);
        else
        {
            var mesh = meshManager_.GetMeshBuilder(material);
            mesh.ReadyAddition();
            // Batched corners are added one by one; a single colour is used for all of them.
            for (var i = 0; i < corners.Length; i++)
                mesh.AddVertex(corners[i], parts[i].X, parts[i].Y, colors[colors.Length == 1 ? 0 : i]);
            mesh.AddIndicies(triangles, triangles.Length);
        }
        // Puts back the modes that Begin or BeginShape pushed, so that the next pass starts from
        // the context's own state.
        pass.End();
    }

    static void CountPolygons(ReadOnlySpan<Vector2> parts, ReadOnlySpan<int> triangles, Image image)
    {
        if (!Config.COUNT_ENABLE)
            return;
        if (image == null)
        {
            // A plain shape counts once, whatever its number of triangles, and adds no area.
            Config.drawShapeCount_++;
            return;
        }
        Config.drawImageCount_++;
        CountSource(image);
        for (var i = 0; i + 2 < triangles.Length; i += 3)
        {
            var (a, b, c) = (parts[triangles[i]], parts[triangles[i + 1]], parts[triangles[i + 2]]);
            // Each triangle is cut to whole pixels on its own, so an area of 4.5 adds 4. Triangles
            // that overlap in the picture count twice.
            Config.drawImageArea_ += (int)VantoMath.GetTriangleArea(a.X, a.Y, b.X, b.Y, c.X, c.Y);
        }
    }
}
