/*
 * Puts the sprites of a frame on a Graphics, one layer or the whole frame. Drawing by frame goes
 * through _draw, which looks the sprites up in arrays of the calling thread and hands them to the
 * Draw that takes an int[]; there offset, matrix and blend are applied before DrawSprite paints.
 * Overloads without a frame number enter the set in the animation clock and then show
 * currentFrame_. DrawAnchor hands its shift on through offsetX_ and offsetY_, which stay in force
 * for the set until they are cleared.
 */
namespace vanto.nexa.ui;

// Frames and layers at a point. A layer of -1 means all.
partial class Seb
{
    /// <summary>Moves every sprite while an anchored drawing runs.</summary>
    float offsetX_, offsetY_;

    public void SetOffset(float x, float y) => (offsetX_, offsetY_) = (x, y);
    public void ClearOffset() => SetOffset(0, 0);

    // The current frame. It runs from picture to picture of the screen.

    public void Draw(Graphics g, float x, float y) => Draw(g, x, y, img, Resource?.CustomImages, -1);
    public void Draw(Graphics g, float x, float y, Image[] img, int lineNo) => Draw(g, x, y, img, null, lineNo);

    public void Draw(Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, int lineNo)
    {
        // Has to come before currentFrame_ is read: for a set that was not drawn lately it puts
        // the frame back to 0.
        PushThisFrameRender();
        _draw(g, x, y, img, customImages, currentFrame_, lineNo);
    }

    // A given frame.

    /// <summary>Frames beyond the last start again from the first; the mirror stays.</summary>
    public void Draw(Graphics g, float x, float y, int frame, int layer) =>
        _draw(g, x, y, img, Resource?.CustomImages, WrapFrame(frame), layer);

    /// <summary>
    /// Takes off whole runs of maxFrame_ below MIRRORED. With 10 frames, 23 gives 23 - 10 * 2 = 3,
    /// and MIRRORED + 23 gives MIRRORED + 3. Without frames there is nothing to divide by, so the
    /// number stays.
    /// </summary>
    int WrapFrame(int frame) => maxFrame_ == 0 ? frame : frame - maxFrame_ * (frame % MIRRORED / maxFrame_);

    public void DrawFrame(Graphics g, float x, float y, Image[] img, int frame, int lineNo) => _draw(g, x, y, img, null, frame, lineNo);
    public void DrawFrame(Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, int frame, int lineNo) =>
        _draw(g, x, y, img, customImages, frame, lineNo);

    public void _draw(Graphics g, float x, float y, Image[] img, int frame, int lineNo) => _draw(g, x, y, img, null, frame, lineNo);

    /// <summary>
    /// The frame is not wrapped here. Past the last key of a layer the lookup gives null, and that
    /// layer is skipped.
    /// </summary>
    public void _draw(Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, int frame, int lineNo)
    {
        if (lineNo != -1)
            Draw(g, x, y, img, customImages, GetSpriteLocal(frame, lineNo));
        else
            foreach (var sprite in GetSpritesLocal(frame))
                Draw(g, x, y, img, customImages, sprite);
    }

    public void Draw(Graphics g, float x, float y, Image[] img, int[] sp) => Draw(g, x, y, img, null, sp);

    /// <param name="customImages">Take the place of the pictures with their numbers.</param>
    public void Draw(Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, int[] sp)
    {
        if (sp == null)
            return;
        var (dx, dy) = (offsetX_ + sp[SP_TRANS_X], offsetY_ + sp[SP_TRANS_Y]);
        // Pushed matrices turn the set around the point it is drawn at, so the sprite's own place goes into them.
        var isMoved = g.CheckLocalMatrix();
        if (isMoved)
            g.PushMatrix(Matrix.TranslateTemporary(dx, dy));
        else
            (x, y) = (x + dx, y + dy);
        var isBlended = PushBlend(g, sp);
        DrawSprite(g, x, y, img, customImages, sp);
        if (isBlended)
            g.PopRenderMode();
        if (isMoved)
            g.PopMatrix();
    }

    /// <summary>
    /// True: a render mode was pushed, and the caller has to pop it after drawing.
    /// </summary>
    static bool PushBlend(Graphics g, int[] sp)
    {
        if (sp[SP_BLEND] is not (1 or 2 or 3))
            return false;
        // The colour's alpha is the strength of the blend. A replacing mode that is already active
        // weakens it: 128 under a ratio of 128 gives 128 * 128 / 255 = 64, and blend 1 then pushes
        // 64 and 255 - 64 = 191.
        var ratio = sp[SP_COLOR] >>> 24;
        if (g.GetRenderModeOperator() == Graphics.OP_REPL && g.GetRenderModeSrcRatio() != 255)
            ratio = ratio * g.GetRenderModeSrcRatio() / 255;
        g.PushRenderMode(sp[SP_BLEND] == 3 ? Graphics.OP_SUB : Graphics.OP_ADD, ratio, sp[SP_BLEND] == 1 ? 255 - ratio : 255);
        return true;
    }

    void DrawSprite(Graphics g, float x, float y, Image[] img, Dictionary<int, Image> customImages, int[] sp)
    {
        var (texture, w, h) = (sp[SP_TEX_ID], sp[SP_W], sp[SP_H]);
        // Negative numbers are shapes and marks, not pictures. Three of them paint; the rest, such
        // as the depth marks, end here without a trace.
        if (texture < 0)
        {
            if (texture is TEXID_FRECT or TEXID_RECT or TEXID_LINE)
                SetColor(g, sp);
            switch (texture)
            {
                case TEXID_LINE:
                    g.DrawLine(x, y, x + w, y + h, 1);
                    break;
                case TEXID_RECT:
                    g.DrawRect(x, y, w, h);
                    break;
                case TEXID_FRECT:
                    g.FillRect(x, y, w, h);
                    break;
            }
            return;
        }
        // A custom picture that is null or disposed counts as missing, and the set's usual one is
        // drawn.
        if (customImages == null || !customImages.TryGetValue(texture, out var image) || image is not { IsDisposed: false })
            image = GetImage(img, texture);
        // 1 turns left and right, 2 top and bottom, 3 both. The mode stays in g, so it is taken
        // back after the picture, or later pictures would be turned too.
        var flip = sp[SP_REVERS_U] + 2 * sp[SP_REVERS_V];
        if (flip != 0)
            g.SetFlipMode(flip);
        g.DrawImage(image, x, y, sp[SP_U], sp[SP_V], w, h);
        if (flip != 0)
            g.SetFlipMode(Graphics.FLIP_NONE);
    }

    /// <summary>
    /// Forces alpha to 255, because PushBlend has already turned the colour's alpha into a ratio.
    /// </summary>
    static void SetColor(Graphics g, int[] sp) => g.SetColor(sp[SP_COLOR] | 255 << 24);

    /// <summary>
    /// The set's own array is told by reference and goes through Resource; a foreign one is indexed
    /// directly. Null for a negative number, a missing array or a number past its end, which is
    /// also logged.
    /// </summary>
    public Image GetImage(Image[] imgs, int texId)
    {
        if (texId < 0 || imgs == null)
            return null;
        if (texId < imgs.Length)
            return imgs == img ? Resource.GetImage(texId) : imgs[texId];
        Log.Error(name_ + " のテクスチャIDが画像配列の範囲外を指しています。" + texId + "/" + imgs.Length, null);
        return null;
    }

    // By an anchor of the frame's rectangle.

    public float[] GetAnchorPosition(float x, float y, int frame, int anchor)
    {
        // The rectangle need not begin at the set's origin. With r.X = -10, x = 0 is passed on as
        // 10, which makes up for the edge at -10. An axis without an anchor bit keeps the origin
        // as its reference.
        var r = GetBRect(frame);
        if ((anchor & (Graphics.ANCHOR_LEFT | Graphics.ANCHOR_CENTER | Graphics.ANCHOR_RIGHT)) != 0)
            x -= r.X;
        if ((anchor & (Graphics.ANCHOR_TOP | Graphics.ANCHOR_MIDDLE | Graphics.ANCHOR_BOTTOM)) != 0)
            y -= r.Y;
        return Graphics.GetAnchorPositionF(x, y, r.Width, r.Height, anchor);
    }

    public float[] GetAnchorPositionF(float x, float y, int frame, int anchor) => GetAnchorPosition(x, y, frame, anchor);

    public void DrawAnchor(Graphics g, float x, float y, int anchor)
    {
        PushThisFrameRender();
        DrawAnchor(g, x, y, currentFrame_, -1, anchor);
    }

    public void DrawAnchor(Graphics g, float x, float y, int frame, int anchor) => DrawAnchor(g, x, y, frame, -1, anchor);

    public void DrawAnchor(Graphics g, float x, float y, int frame, int layer, int anchor)
    {
        // Neither GetAnchorPosition nor _draw is given a wrapped number otherwise, so the frame is
        // folded here, and its mirror is put back on afterwards.
        if (maxFrame_ != 0)
            frame = GetFlipFrame(frame % MIRRORED % maxFrame_, IsFlipFrame(frame));
        var offset = GetAnchorPosition(0, 0, frame, anchor);
        // The shift goes into the offset and not into x and y: under a pushed matrix, x and y are
        // the point the set turns around, and that has to stay the anchor point.
        SetOffset(offset[0], offset[1]);
        try
        {
            _draw(g, x, y, img, Resource?.CustomImages, frame, layer);
        }
        finally
        {
            // Runs after an exception too, or the shift would move later drawings of this set. It
            // sets zero, so an offset given through SetOffset before is gone as well.
            ClearOffset();
        }
    }
}
