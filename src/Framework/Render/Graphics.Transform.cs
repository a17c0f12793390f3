using System.Numerics;

namespace vanto.nexa.ui;

// From a drawing position to a pixel of the target: the pushed matrices from the latest to the first, then the origin is
// added, then the scale applies, then the corner of the render rectangle is added. Pixels count from the top; the
// graphics card counts from below.
partial class Graphics
{
    /// <summary>
    /// Pictures grow by half of this on each side, in drawing units, so that neighbours leave no gap when they are scaled.
    /// </summary>
    public const float DefaultImageExpand = 0.24f;
    static float imageExpand_ = DefaultImageExpand;

    /// <summary>Where in the target the drawing area lies, in pixels.</summary>
    Rect renderRect_;

    /// <summary>Percent.</summary>
    public float scale_ = 100;
    float originX_, originY_;

    /// <summary>Read back by callers. Whether a picture is smoothed is its own matter.</summary>
    bool linearFilter_;

    /// <summary>Origin, scale and render rectangle.</summary>
    readonly Matrix worldMatrix_ = new();

    /// <summary>The whole way.</summary>
    readonly Matrix screenMatrix_ = new();
    readonly Matrix backupMatrix_ = new();

    readonly StateStack<(float X, float Y)> originStack_ = new();
    readonly StateStack<float> imageExpandStack_ = new();

    public float GetScale() => scale_;

    /// <param name="scaleRatio">Percent.</param>
    public void Scale(float scaleRatio)
    {
        scale_ = scaleRatio;
        UpdateWorldMatrix();
    }

    public void SetOrigin(float x, float y)
    {
        (originX_, originY_) = (x, y);
        UpdateWorldMatrix();
    }

    public int GetOriginX() => (int)originX_;
    public int GetOriginY() => (int)originY_;
    public float GetOriginFX() => originX_;
    public float GetOriginFY() => originY_;
    public void PushOrigin() => originStack_.Push() = (originX_, originY_);

    /// <param name="concat">Adds to the present origin.</param>
    public void PushOrigin(float x, float y, bool concat)
    {
        PushOrigin();
        if (concat)
            SetOrigin(originX_ + x, originY_ + y);
        else
            SetOrigin(x, y);
    }

    public void PopOrigin()
    {
        if (originStack_.Count == 0)
            return;
        var (x, y) = originStack_.Pop();
        SetOrigin(x, y);
    }

    /// <summary>Draws into this part of the target. In units of the present scale.</summary>
    public void SetRenderRect(int x, int y, int w, int h)
    {
        ClearRenderRect();
        renderRect_ = new Rect(ToPixels(x), ToPixels(y), ToPixels(w), ToPixels(h));
        SetOrigin(0, 0);
        ClearClip();
    }

    int ToPixels(int units) => (int)(units * scale_ / 100 + 0.01f);

    public void ClearRenderRect()
    {
        renderRect_ = new Rect(0, 0, width_, height_);
        SetOrigin(0, 0);
        ClearClip();
    }

    /// <summary>Darkens the target and puts a drawing area of this size into its middle.</summary>
    public void Screen(int w, int h)
    {
        var (width, height) = render_ != null ? (render_.GetWidth(), render_.GetHeight()) : (1024, 1024);
        backupMatrix_.Set(worldMatrix_);
        SetMatrix(null);
        SetRenderMode(OP_ADD, 128, 127);
        SetColor(BLACK);
        FillRect(0, 0, width, height);
        SetRenderMode();
        SetMatrix(backupMatrix_);
        SetRenderRect((width - w) / 2, (height - h) / 2, w, h);
    }

    public void LinearFilter(bool filter) => linearFilter_ = filter;
    public bool IsLinearFilter() => linearFilter_;

    public void UpdateWorldMatrix()
    {
        worldMatrix_.SetTranslate(originX_, originY_).PostScale(scale_ / 100, scale_ / 100, 0, 0).PostTranslate(renderRect_.X, renderRect_.Y);
        UpdateScreenMatrix();
    }

    public Matrix GetScreenMatrix(Matrix dst) => (dst ?? new Matrix()).Set(screenMatrix_);

    /// <summary>{x, y} in pixels of the target.</summary>
    /// <param name="output">Takes the result; null makes a new array. So for all of these.</param>
    public float[] GetTransPoint(float x, float y, float[] output)
    {
        output ??= new float[2];
        screenMatrix_.MapPoints(ref x, ref y);
        (output[0], output[1]) = (x, y);
        return output;
    }

    /// <summary>The same from below.</summary>
    public float[] GetTransPointGL(float x, float y, float[] output)
    {
        output = GetTransPoint(x, y, output);
        output[1] = glHeight_ - output[1];
        return output;
    }

    public void GetTransPointGL(Span<Vector3> vertices)
    {
        foreach (ref var v in vertices)
        {
            screenMatrix_.MapPoints(ref v.X, ref v.Y);
            v.Y = glHeight_ - v.Y;
        }
    }

    /// <summary>The same from the corner of the clip.</summary>
    public float[] GetTransPointGUI(float x, float y, float[] output)
    {
        output = GetTransPoint(x, y, output);
        output[0] -= clipRegion_.left;
        output[1] -= clipRegion_.top;
        return output;
    }

    /// <summary>Maps the upper left and the lower right corner. Turned matrices turn the rectangle inside out.</summary>
    public RectangleF GetTransRect(RectangleF rect, RectangleF output)
    {
        output ??= new RectangleF();
        var (left, top, right, bottom) = (rect.left, rect.top, rect.right, rect.bottom);
        screenMatrix_.MapPoints(ref left, ref top);
        screenMatrix_.MapPoints(ref right, ref bottom);
        output.Set(left, top, right, bottom);
        return output;
    }

    public RectangleF GetTransRect(float x, float y, float width, float height, RectangleF dst)
    {
        dst ??= new RectangleF();
        dst.Set(x, y, x + width, y + height);
        return GetTransRect(dst, dst);
    }

    public RectangleF GetTransRectGUI(RectangleF rect, RectangleF output)
    {
        output = GetTransRect(rect, output);
        output.Set(output.left - clipRegion_.left, output.top - clipRegion_.top, output.right - clipRegion_.left, output.bottom - clipRegion_.top);
        return output;
    }

    public RectangleF GetTransRectGUI(float x, float y, float width, float height, RectangleF dst)
    {
        dst ??= new RectangleF();
        dst.Set(x, y, x + width, y + height);
        return GetTransRectGUI(dst, dst);
    }

    /// <summary>The four corners of a rectangle for the graphics card, going around from the upper left one.</summary>
    public Vector3[] GetTransRectGL(RectangleF rect, Vector3[] output, RectangleF gravityPoints) =>
        GetTransRectGL(rect.left, rect.top, rect.Width(), rect.Height(), output, true, gravityPoints);

    /// <param name="transform">False: the rectangle is given in pixels of the target.</param>
    /// <param name="gravityPoints">The rectangle by whose corners neighbours find each other in a fill bracket; null: this one.</param>
    public Vector3[] GetTransRectGL(float x, float y, float width, float height, Vector3[] output, bool transform, RectangleF gravityPoints)
    {
        output ??= new Vector3[4];
        output[0] = new Vector3(x, y, 0);
        output[1] = new Vector3(x + width, y, 0);
        output[2] = new Vector3(x + width, y + height, 0);
        output[3] = new Vector3(x, y + height, 0);
        if (transform)
            GetTransPointGL(output);
        else
            for (var i = 0; i < 4; i++)
                output[i].Y = glHeight_ - output[i].Y;

        if (beginFill_ && callDrawBitmap_)
        {
            if (gravityPoints != null)
                (x, y, width, height) = (gravityPoints.left, gravityPoints.top, gravityPoints.Width(), gravityPoints.Height());
            SnapToGravityPoint(x, y, ref output[0]);
            SnapToGravityPoint(x + width, y, ref output[1]);
            SnapToGravityPoint(x + width, y + height, ref output[2]);
            SnapToGravityPoint(x, y + height, ref output[3]);
        }
        return output;
    }

    public static void SetImageExpand(float expand) =>
        imageExpand_ = Config.NEXA_EDITOR && expand == DefaultImageExpand ? 0.2f : expand;

    static void ResetImageExpand() => SetImageExpand(DefaultImageExpand);
    public float GetImageExpand() => imageExpand_;
    public void PushImageExpand() => imageExpandStack_.Push() = imageExpand_;

    public void PushImageExpand(float expand)
    {
        PushImageExpand();
        imageExpand_ = expand;
    }

    public void PopImageExpand()
    {
        if (imageExpandStack_.Count > 0)
            imageExpand_ = imageExpandStack_.Pop();
    }
}
