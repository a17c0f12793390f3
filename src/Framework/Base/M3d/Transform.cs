/*
 * Holds a mutable transformation that is built up step by step and then applied to points.
 * Translate, Scale and Rotate each build a matrix and multiply it on the right, so the step added
 * last acts on a point first. Set, SetIdentity and LookAt replace what was there, so they belong
 * before such steps. The TransVector methods only read the matrix. They treat it as affine: the
 * bottom row is ignored and nothing is divided by w.
 */
namespace vanto.nexa.m3d4.util3d;

/// <summary>A 4 × 4 matrix, stored row by row, for points that stand as columns. Each step acts in the space of the earlier ones.</summary>
public class Transform
{
    /// <summary>
    /// Shared by all instances and only copied from, so it must never be written to.
    /// </summary>
    static readonly float[] identityMatrix_ = [1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1, 0, 0, 0, 0, 1];

    readonly float[] mtx_ = new float[16];

    public Transform() => SetIdentity();
    public Transform(Transform transform) => Set(transform);

    public void SetIdentity() => Set(identityMatrix_);
    public void Set(Transform transform) => Set(transform.mtx_);
    /// <summary>
    /// Copies as many elements as the argument has: a shorter array leaves the remaining elements
    /// as they were, and one longer than 16 throws.
    /// </summary>
    public void Set(float[] matrix) => Array.Copy(matrix, mtx_, matrix.Length);
    /// <summary>
    /// The index is 4 * row + column, so 3, 7 and 11 hold the translation.
    /// </summary>
    public void Set(int index, float value) => mtx_[index] = value;
    public void Get(float[] matrix) => Array.Copy(mtx_, matrix, matrix.Length);
    public float Get(int index) => mtx_[index];

    public void Multiply(Transform transform) => Multiply((ReadOnlySpan<float>)transform.mtx_);

    /// <summary>
    /// Sets this matrix to itself times b. After Translate(10, 0, 0) and Scale(2, 2, 2), x = 1 goes
    /// to 2 * 1 + 10 = 12; in the opposite order it goes to 2 * (1 + 10) = 22.
    /// </summary>
    void Multiply(ReadOnlySpan<float> b)
    {
        var a = mtx_;
        // The product needs its own buffer: the old row is still read while the new one is formed,
        // and b is the same array when a transform is multiplied by itself.
        Span<float> product = stackalloc float[16];
        for (var i = 0; i < 4; i++)
            for (var j = 0; j < 4; j++)
                product[4 * i + j] = a[4 * i] * b[j] + a[4 * i + 1] * b[4 + j] + a[4 * i + 2] * b[8 + j] + a[4 * i + 3] * b[12 + j];
        product.CopyTo(a);
    }

    public void Translate(Vector3D v) => Translate(v.x_, v.y_, v.z_);

    public void Translate(float x, float y, float z)
    {
        // Checked before the matrix changes, so a refused call leaves it as it was.
        RefuseInfinity(x, y, z);
        Multiply([
            1, 0, 0, x,
            0, 1, 0, y,
            0, 0, 1, z,
            0, 0, 0, 1]);
    }

    public void Scale(Vector3D v) => Scale(v.x_, v.y_, v.z_);

    public void Scale(float x, float y, float z)
    {
        RefuseInfinity(x, y, z);
        Multiply([
            x, 0, 0, 0,
            0, y, 0, 0,
            0, 0, z, 0,
            0, 0, 0, 1]);
    }

    public void Rotate(Vector3D v, float angle) => Rotate(v.x_, v.y_, v.z_, angle);

    /// <summary>Turns about the axis (x, y, z), which may have any length.</summary>
    public void Rotate(float x, float y, float z, float angle)
    {
        RefuseInfinity(x, y, z);
        // && binds tighter than ||: an infinite angle is always refused, a zero axis only when the
        // angle is not 0.
        if (float.IsInfinity(angle) || x == 0 && y == 0 && z == 0 && angle != 0)
            throw new ArgumentException("A rotation needs an axis and a finite angle.");
        // The formula below holds only for an axis of length 1. Normalizing a new vector leaves
        // the caller's own untouched.
        var axis = new Vector3D(x, y, z);
        axis.Normalize();
        (x, y, z) = (axis.x_, axis.y_, axis.z_);
        var (s, c) = (FastMath.Sin(angle), FastMath.Cos(angle));
        var t = 1 - c;
        // About the axis (0, 0, 1) by 90 degrees, s = 1, c is about 0 and t about 1, so the point
        // (1, 0, 0) turns to (0, 1, 0).
        Multiply([
            c + x * x * t, x * y * t - s * z, s * y + x * z * t, 0,
            s * z + x * y * t, c + y * y * t, y * z * t - s * x, 0,
            x * z * t - s * y, s * x + y * z * t, c + z * z * t, 0,
            0, 0, 0, 1]);
    }

    /// <summary>Becomes the view from a position toward a point. Brings the caller's <paramref name="up"/> to length 1.</summary>
    public void LookAt(Vector3D position, Vector3D look, Vector3D up)
    {
        var forward = look - position;
        forward.Normalize();
        up.Normalize();
        var side = new Vector3D();
        side.Cross(forward, up);
        var top = new Vector3D();
        top.Cross(side, forward);
        // The rows are the view's axes. The negated top makes y grow downward, and forward makes z
        // grow with the distance ahead.
        Set([
            side.x_, side.y_, side.z_, 0,
            -top.x_, -top.y_, -top.z_, 0,
            forward.x_, forward.y_, forward.z_, 0,
            0, 0, 0, 1]);
        // Must follow Set, which would overwrite it. Points are thus moved first and then turned,
        // which puts the position at the origin.
        Translate(-position.x_, -position.y_, -position.z_);
    }

    public void Transpose()
    {
        // Starting right of the diagonal swaps each pair once, such as 1 with 4; a full loop would
        // swap everything back.
        for (var row = 0; row < 4; row++)
            for (var column = row + 1; column < 4; column++)
                (mtx_[4 * row + column], mtx_[4 * column + row]) = (mtx_[4 * column + row], mtx_[4 * row + column]);
    }

    public void TransVector(ref float x, ref float y, ref float z)
    {
        // The right side is computed completely before anything is assigned, so all three sums use
        // the old x, y and z.
        var m = mtx_;
        (x, y, z) = (
            m[3] + (m[0] * x + m[1] * y + m[2] * z),
            m[7] + (m[4] * x + m[5] * y + m[6] * z),
            m[11] + (m[8] * x + m[9] * y + m[10] * z));
    }

    /// <summary>
    /// Works on local copies, so v and result may be the same object.
    /// </summary>
    public void TransVector(Vector3D v, Vector3D result)
    {
        var (x, y, z) = (v.x_, v.y_, v.z_);
        TransVector(ref x, ref y, ref z);
        result.Set(x, y, z);
    }

    /// <summary>For points on the plane z = 0.</summary>
    public void TransVectorXY(ref float x, ref float y)
    {
        var m = mtx_;
        (x, y) = (m[3] + (m[0] * x + m[1] * y), m[7] + (m[4] * x + m[5] * y));
    }

    /// <summary>For points on the ground, y = 0.</summary>
    public void TransVectorXZ(ref float x, ref float z)
    {
        var m = mtx_;
        (x, z) = (m[3] + (m[0] * x + m[2] * z), m[11] + (m[8] * x + m[10] * z));
    }

    /// <summary>
    /// Despite its name it throws nothing and only answers whether a component is infinite, of
    /// either sign.
    /// </summary>
    public static bool _checkArgumentException(float x, float y, float z) => float.IsInfinity(x) || float.IsInfinity(y) || float.IsInfinity(z);
    public static bool _checkArgumentException(Vector3D v) => _checkArgumentException(v.x_, v.y_, v.z_);

    static void RefuseInfinity(float x, float y, float z)
    {
        if (_checkArgumentException(x, y, z))
            throw new ArgumentException($"Infinite argument: {x}, {y}, {z}.");
    }
}
