/*
 * Keeps nine floats and composes moves, scales and turns in place, returning itself so that calls
 * can be chained. The concat methods go through SetProduct, while the translate, scale and rotate
 * methods work on the entries directly. Pivots are built from the two translate methods, the Set
 * methods from Reset and a Post method, and the static factories from the Set methods. MapPoints
 * applies the result to points.
 */
namespace vanto.nexa.ui;

/// <summary>
/// A transform of the plane. A point stands on the left of the product, so "post" operations act after what the matrix
/// does already, "pre" operations before it. Angles are degrees, clockwise on a screen whose y points down.
/// </summary>
public partial class Matrix
{
    static readonly float[] identityMatrix_ = [1, 0, 0, 0, 1, 0, 0, 0, 1];
    static readonly Matrix RotateTempMatrix_ = new(), ScaleTemporaryMatrix_ = new(), TranslateTempMatrix_ = new();

    /// <summary>Row by row; the last row moves.</summary>
    readonly float[] mtx_ = new float[9];

    public Matrix() => Reset();
    public Matrix(Matrix m) => Set(m);

    public Matrix Reset() => SetValues(identityMatrix_);
    public Matrix Set(Matrix m) => SetValues(m.mtx_);

    /// <summary>
    /// Copies as many values as v holds: a shorter array leaves the remaining entries as they were,
    /// and one longer than nine throws.
    /// </summary>
    public Matrix SetValues(float[] v)
    {
        Array.Copy(v, mtx_, v.Length);
        return this;
    }

    public void GetValues(float[] v) => Array.Copy(mtx_, v, v.Length);
    /// <summary>
    /// Compares without tolerance, so rounding left over from a turn and its reverse can make this
    /// false.
    /// </summary>
    public bool IsIdentity() => mtx_.AsSpan().SequenceEqual(identityMatrix_);

    public Matrix PostConcat(Matrix t) => PostConcat(t.mtx_);
    public Matrix PostConcat(float[] t) => SetProduct(mtx_, t);
    public Matrix PreConcat(Matrix t) => PreConcat(t.mtx_);
    public Matrix PreConcat(float[] t) => SetProduct(t, mtx_);
    public Matrix SetConcat(Matrix a, Matrix b) => SetProduct(a.mtx_, b.mtx_);
    public Matrix SetConcat(float[] a, float[] b) => SetProduct(a, b);

    Matrix SetProduct(float[] a, float[] b)
    {
        // One of the factors can be mtx_ itself, as in PostConcat, so the product is completed
        // apart before it overwrites entries that are still being read.
        Span<float> product = stackalloc float[9];
        for (var row = 0; row < 9; row += 3)
            for (var column = 0; column < 3; column++)
                product[row + column] = a[row] * b[column] + a[row + 1] * b[3 + column] + a[row + 2] * b[6 + column];
        product.CopyTo(mtx_);
        return this;
    }

    public Matrix PostTranslate(float x, float y)
    {
        CheckNumber(x, y);
        // The third column says how far a row takes part in the move: in a plain transform it is
        // 0, 0 and 1, so only the last row changes.
        for (var row = 0; row < 9; row += 3)
        {
            mtx_[row] += mtx_[row + 2] * x;
            mtx_[row + 1] += mtx_[row + 2] * y;
        }
        return this;
    }

    public Matrix PreTranslate(float x, float y)
    {
        CheckNumber(x, y);
        // The move passes through the transform already there: after a scale by 2, PreTranslate(5,
        // 0) adds 10 to the last row, not 5.
        for (var column = 0; column < 3; column++)
            mtx_[6 + column] += x * mtx_[column] + y * mtx_[3 + column];
        return this;
    }

    /// <summary>
    /// With a pivot, the pivot is moved to the origin, the scale applied and the pivot moved back.
    /// Scaling by 2 about x = 10 takes 15 to 5, then to 10, then to 20.
    /// </summary>
    public Matrix PostScale(float x, float y, float px, float py)
    {
        CheckNumber(x, y);
        // NaN differs from 0, so a NaN pivot counts as one and PostTranslate rejects it before any
        // entry changes.
        var hasPivot = px != 0 || py != 0;
        if (hasPivot)
            PostTranslate(-px, -py);
        for (var row = 0; row < 9; row += 3)
        {
            mtx_[row] *= x;
            mtx_[row + 1] *= y;
        }
        return hasPivot ? PostTranslate(px, py) : this;
    }

    public Matrix PreScale(float x, float y, float px, float py)
    {
        CheckNumber(x, y);
        var hasPivot = px != 0 || py != 0;
        // The signs are the reverse of PostScale, because among pre operations the one called last
        // acts first on a point.
        if (hasPivot)
            PreTranslate(px, py);
        for (var column = 0; column < 3; column++)
        {
            mtx_[column] *= x;
            mtx_[3 + column] *= y;
        }
        return hasPivot ? PreTranslate(-px, -py) : this;
    }

    public Matrix PostRotate(float angle, float px, float py)
    {
        CheckNumber(angle, 0);
        var (sin, cos) = (FastMath.Sin(angle), FastMath.Cos(angle));
        var hasPivot = px != 0 || py != 0;
        if (hasPivot)
            PostTranslate(-px, -py);
        for (var row = 0; row < 9; row += 3)
        {
            // Both old values are read before either is overwritten. At 90 degrees the row (1, 0)
            // becomes (0, 1): a point to the right of the origin ends up below it.
            var (x, y) = (mtx_[row], mtx_[row + 1]);
            mtx_[row] = x * cos - y * sin;
            mtx_[row + 1] = x * sin + y * cos;
        }
        return hasPivot ? PostTranslate(px, py) : this;
    }

    public Matrix PreRotate(float angle, float px, float py)
    {
        CheckNumber(angle, 0);
        var (sin, cos) = (FastMath.Sin(angle), FastMath.Cos(angle));
        var hasPivot = px != 0 || py != 0;
        if (hasPivot)
            PreTranslate(px, py);
        // Mixes the first two rows with each other instead of the columns, since this turn has to
        // act before the rest of the matrix.
        for (var column = 0; column < 3; column++)
        {
            var (x, y) = (mtx_[column], mtx_[3 + column]);
            mtx_[column] = cos * x + sin * y;
            mtx_[3 + column] = cos * y - sin * x;
        }
        return hasPivot ? PreTranslate(-px, -py) : this;
    }

    /// <summary>
    /// Runs before any entry changes, because a NaN would spread through later sums into the mapped
    /// points. Infinities pass.
    /// </summary>
    static void CheckNumber(float x, float y)
    {
        if (float.IsNaN(x) || float.IsNaN(y))
            throw new ArgumentException("A matrix can't be moved, scaled or turned by something that is not a number.");
    }

    /// <summary>
    /// Reset comes first, so a rejected argument leaves the identity behind, not the former values.
    /// </summary>
    public Matrix SetTranslate(float x, float y) => Reset().PostTranslate(x, y);
    public Matrix SetScale(float x, float y, float px, float py) => Reset().PostScale(x, y, px, py);
    public Matrix SetRotate(float angle, float px, float py) => Reset().PostRotate(angle, px, py);

    public static Matrix Translate(float x, float y) => new Matrix().SetTranslate(x, y);
    public static Matrix Scale(float x, float y, float px, float py) => new Matrix().SetScale(x, y, px, py);
    public static Matrix Rotate(float angle, float px, float py) => new Matrix().SetRotate(angle, px, py);

    // One shared matrix of each kind, valid until the next call of that kind. Whoever pushes a matrix copies it.
    public static Matrix TranslateTemporary(float x, float y) => TranslateTempMatrix_.SetTranslate(x, y);
    public static Matrix ScaleTemporary(float x, float y, float px, float py) => ScaleTemporaryMatrix_.SetScale(x, y, px, py);
    public static Matrix RotateTemporary(float angle, float px, float py) => RotateTempMatrix_.SetRotate(angle, px, py);

    public void MapPoints(ref float x, ref float y)
    {
        // Both results are computed before either is stored, so the new y still uses the old x.
        // The third column is ignored: there is no perspective division.
        var m = mtx_;
        (x, y) = (x * m[0] + y * m[3] + m[6], x * m[1] + y * m[4] + m[7]);
    }

    /// <summary>The array holds x, y, x, y ...</summary>
    public void MapPoints(float[] pts) => MapPoints(pts, pts);

    public void MapPoints(float[] src, float[] dst)
    {
        // Each pair is read before it is written, so src and dst can be the same array. The length
        // of src must be even, and dst must be at least as long.
        for (var i = 0; i < src.Length; i += 2)
        {
            var (x, y) = (src[i], src[i + 1]);
            MapPoints(ref x, ref y);
            (dst[i], dst[i + 1]) = (x, y);
        }
    }
}
