using System.Numerics;

namespace vanto.nexa.ui;

// One rectangle of one picture: the road that every sprite, icon and tile takes.
partial class Graphics
{
    /// <summary>
    /// What a picture was last drawn with. While the state of the context stays the same, the next time costs only the
    /// corners.
    /// </summary>
    internal sealed class RenderCache
    {
        /// <summary>Of the state that the rest belongs to.</summary>
        public int State;
        public int AlphaType;
        public int Count;
        public readonly Material[] Materials = new Material[4];
        public readonly MeshBuilder[] Meshes = new MeshBuilder[4];
        public readonly Rgba[] Colors = new Rgba[4];

        // The part of the texture, in pixels and in texture coordinates.
        ITexture texture;
        float x, y, width, height;
        public float U, V, Width, Height;

        public bool HasSource(ITexture texture, float x, float y, float width, float height) =>
            this.texture == texture && this.x == x && this.y == y && this.width == width && this.height == height;

        public void SetSource(ITexture texture, float x, float y, float width, float height)
        {
            (this.texture, this.x, this.y, this.width, this.height) = (texture, x, y, width, height);
            // A hair inwards, or rounding would show a line of the neighbours in an atlas.
            U = (x + 0.005f) / texture.Width;
            V = 1 - (y + height - 0.01f) / texture.Height;
            Width = (x + width - 0.01f) / texture.Width - U;
            Height = 1 - (y + 0.005f) / texture.Height - V;
        }
    }

    static int lastRenderState;
    static readonly Vector3[] bitmapCorners = new Vector3[4];
    static readonly RectangleF gravityRect = new();

    /// <summary>Number of the present state: pictures drawn under it find their materials again. No context has the same.</summary>
    int renderState_;

    void ForgetRenderCache() => renderState_ = ++lastRenderState;

    /// <param name="mirror">Flip modes up to <see cref="FLIP_ROTATE"/>.</param>
    void _drawBitmap(Image image, float dx, float dy, float width, float height, float sx, float sy, float swidth, float sheight, int mirror)
    {
        if (image.optimizePass_ == 0 || image.optimizeSeb_ != null)
        {
            ToPixels(image.width_, image.standardWidth_, ref sx, ref swidth);
            ToPixels(image.height_, image.standardHeight_, ref sy, ref sheight);
        }
        if (!CutToSize(image.width_, ref sx, ref swidth) || !CutToSize(image.height_, ref sy, ref sheight))
            return;

        var source = image;
        if (blendMode_ == BLEND_GRAYSCALE && image.image_ is not { IsTarget: true })
        {
            source = GetGrayscaleImage(image, (int)(sx + 0.1f), (int)(sy + 0.1f), (int)(swidth + 0.1f), (int)(sheight + 0.1f));
            sx = sy = 0;
        }
        else if (image.atlasRegion_ is { Valid: true } region)
        {
            source = region.Atlas.imgAtlas_;
            sx += region.X;
            sy += region.Y;
        }
        if (source.image_ is not { } texture)
            return;

        var cache = image.renderCache_;
        if (!cache.HasSource(texture, sx, sy, swidth, sheight))
            cache.SetSource(texture, sx, sy, swidth, sheight);
        // Each part of a picture has a grey copy of its own.
        if (cache.State != renderState_ || cache.AlphaType != image.alphaType_ || blendMode_ == BLEND_GRAYSCALE)
            PrepareBitmap(cache, image, source);

        var (x, y) = (dx, dy);
        BeginRenderMatrix(ref x, ref y);
        try
        {
            var corners = GetBitmapCorners(x, y, width, height);
            var (u, v, uWidth, vHeight) = (cache.U, cache.V, cache.Width, cache.Height);
            if ((mirror & FLIP_HORIZONTAL) != 0)
                (u, uWidth) = (u + uWidth, -uWidth);
            if ((mirror & FLIP_VERTICAL) != 0)
                (v, vHeight) = (v + vHeight, -vHeight);
            for (var i = 0; i < cache.Count; i++)
            {
                if (cache.Meshes[i] is { } mesh)
                    mesh.AddQuad(corners, u, v, uWidth, vHeight, cache.Colors[i]);
                else
                    UseNow(cache.Materials[i]).AddQuad(corners, cache.Colors[i], u, v, uWidth, vHeight);
            }
        }
        finally
        {
            EndRenderMatrix();
        }
        if (isGUI_ && !image.AreTasksApart && (image.textRenderTasksNum_ | image.balloonRenderTasksNum_ | image.touchTasksNum_) != 0)
            DrawImageTasks(image, dx, dy, width, height, sx, sy, swidth, sheight);
        if (Config.COUNT_ENABLE)
        {
            Config.drawImageCount_++;
            Config.drawImageArea_ += (int)(swidth * sheight);
            CountSource(image);
        }
        source.checkCount_ = image.checkCount_ = Config.checkCount_;
    }

    /// <summary>Each picture once in a frame.</summary>
    static void CountSource(Image image)
    {
        if (image.checkCount_ != Config.checkCount_)
            Config.drawSourceImageArea_ += image.width_ * image.height_;
    }

    static void ToPixels(int pixels, int standard, ref float s, ref float size)
    {
        if (standard <= 0 || standard == pixels)
            return;
        var ratio = (float)pixels / standard;
        s *= ratio;
        size *= ratio;
    }

    /// <summary>What lies outside the picture is left out, and the rest still fills the whole place.</summary>
    static bool CutToSize(int pixels, ref float s, ref float size)
    {
        if (s < 0)
        {
            size += s;
            s = 0;
        }
        if (s + size > pixels)
            size = pixels - s;
        return size > 0;
    }

    /// <summary>Finds the materials for the present state, and the meshes that gather them.</summary>
    void PrepareBitmap(RenderCache cache, Image image, Image source)
    {
        UpdateGLClip();
        if (source != image)
            source.SetAlphaType(image.GetAlphaType());
        var queue = renderQueue_;
        renderQueue_ += image.renderQueue_;
        var passes = GetRenderPass(source);
        for (var i = 0; i < passes.Length; i++)
        {
            var pass = passes[i];
            var color = pass.Begin()[0];
            var material = pass.Material != null
                ? mateMan_.GetMaterial(pass.Material, source)
                : mateMan_.GetMaterial(this, source, color.A, false, pass.opaqueTransOrder_);
            pass.End();
            cache.Colors[i] = color;
            cache.Materials[i] = material;
            cache.Meshes[i] = IsRenderGUIMode() ? null : meshManager_.GetMeshBuilder(material);
        }
        renderQueue_ = queue;
        cache.Count = passes.Length;
        cache.AlphaType = image.alphaType_;
        cache.State = renderState_;
    }

    Vector3[] GetBitmapCorners(float x, float y, float width, float height)
    {
        var expand = imageExpand_ / 2;
        if (!beginFill_)
            return GetTransRectGL(x - expand, y - expand, width + imageExpand_, height + imageExpand_, bitmapCorners, true, null);
        gravityRect.Set(x, y, x + width, y + height);
        callDrawBitmap_ = true;
        GetTransRectGL(x - expand, y - expand, width + imageExpand_, height + imageExpand_, bitmapCorners, true, gravityRect);
        callDrawBitmap_ = false;
        return bitmapCorners;
    }

    /// <summary>Where shapes of this material go that are drawn at once.</summary>
    ShapeBatch UseNow(Material material)
    {
        if (Log.IsLoggingDrawCall)
            Log.AddLogDrawCall(material, 1);
        var shapes = Machine.Gpu.Shapes;
        shapes.Use(material.GetBrush(this));
        return shapes;
    }
}
