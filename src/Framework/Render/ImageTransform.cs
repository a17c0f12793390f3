namespace vanto.nexa.ui;

/// <summary>
/// Position, size and turn of a picture, and what they come to: two rows of three numbers in units of 1/4096.
/// </summary>
public sealed class ImageTransform
{
    const int One = 4096;

    static float cacheRotate = float.NaN, cacheSin, cacheCos;
    static readonly int[] getPoint_result = new int[2];
    static readonly ImageTransform getPoint_transform = new();

    public int x, y;
    public float scaleX, scaleY;

    /// <summary>Degrees.</summary>
    public float rotate;

    /// <summary>A point inside the picture that counts as its corner.</summary>
    public int localX, localY;
    public int imageTransX_, imageTransY_;
    public float imageScaleX_, imageScaleY_;
    readonly int[] transform = new int[6];

    public ImageTransform() => Init();

    public void Init() => Set(0, 0, 1, 1, 0);
    public void Copy(ImageTransform from) => Set(from.x, from.y, from.scaleX, from.scaleY, from.rotate, from.localX, from.localY,
        from.imageTransX_, from.imageTransY_, from.imageScaleX_, from.imageScaleY_);

    public void Set(int x, int y, float scaleX, float scaleY, float rotate) => Set(x, y, scaleX, scaleY, rotate, 0, 0);
    public void Set(int x, int y, float scaleX, float scaleY, float rotate, int localX, int localY) =>
        Set(x, y, scaleX, scaleY, rotate, localX, localY, 0, 0, 1, 1);

    public void Set(int x, int y, float scaleX, float scaleY, float rotate, int localX, int localY,
        int imageTransX, int imageTransY, float imageScaleX, float imageScaleY)
    {
        SetPosition(x, y);
        SetScale(scaleX, scaleY);
        SetRotate(rotate);
        SetLocalOffset(localX, localY);
        (imageTransX_, imageTransY_) = (imageTransX, imageTransY);
        (imageScaleX_, imageScaleY_) = (imageScaleX, imageScaleY);
    }

    public void SetPosition(int x, int y) => (this.x, this.y) = (x, y);
    public void SetScale(float s) => SetScale(s, s);
    public void SetScale(float sx, float sy) => (scaleX, scaleY) = (sx, sy);
    public void SetRotate(float angle) => rotate = angle;
    public void SetLocalOffset(int x, int y) => (localX, localY) = (x, y);

    public int[] GetTransform() => GetTransform(false);

    /// <param name="translate">Only the position is asked for; the rest keeps its old values.</param>
    public int[] GetTransform(bool translate)
    {
        if (rotate != cacheRotate)
            (cacheRotate, cacheSin, cacheCos) = (rotate, FastMath.Sin(rotate), FastMath.Cos(rotate));
        var (s, c) = (cacheSin, cacheCos);
        if (!translate)
        {
            transform[0] = ToUnits(c * scaleX * imageScaleX_);
            transform[1] = ToUnits(-s * scaleY * imageScaleY_);
            transform[3] = ToUnits(s * scaleX * imageScaleX_);
            transform[4] = ToUnits(c * scaleY * imageScaleY_);
        }
        var (px, py) = (scaleX * (localX + imageTransX_), scaleY * (localY + imageTransY_));
        transform[2] = ToUnits(x + c * px - s * py);
        transform[5] = ToUnits(y + s * px + c * py);
        return transform;
    }

    /// <summary>What is infinitely far to the right lies as far to the left as can be.</summary>
    static int ToUnits(float value) => float.IsPositiveInfinity(value * One) ? int.MinValue : (int)(value * One);

    /// <summary>{x, y} where the corner lies. The next call, on any transform, reuses the array.</summary>
    public int[] GetPoint()
    {
        var t = GetTransform(true);
        (getPoint_result[0], getPoint_result[1]) = (t[2] / One, t[5] / One);
        return getPoint_result;
    }

    public static int[] GetPoint(int x, int y, float scaleX, float scaleY, float rotate, int localX, int localY)
    {
        getPoint_transform.Set(x, y, scaleX, scaleY, rotate, localX, localY);
        return getPoint_transform.GetPoint();
    }
}
